/*
 * Produces the diary events that make connected services and an assistant look used. Each function
 * returns events with a time of day and a write function, and nothing is read or stored until that
 * function gets its instant. Sync events move a stored connection forward, while the assistant's
 * evening event is derived from records already written that day, so those have to come first. Two
 * exported lists combine these events for one person and day; one further connection is saved
 * directly.
 */
import { RecordType } from '@/contract/records/timelineEntity'
import { AssistantClientKind, ConnectedService, RecordSourceType } from '@/contract/records/vocabulary'
import { IntegrationTransport } from '@/contract/sync/connectedServices'
import { type HealthConnectCategory, SyncMode } from '@/contract/sync/healthImport'
import { weekdayOf } from '@/foundation/dates/dayKeys'
import { minutesAfter } from '@/foundation/dates/instants'
import { startOfDay } from '@/foundation/dates/wallClock'
import { assistantSessionKind } from '../connections/connectionsRead'
import { findConnection, renewed, saveConnection } from '../connections/storedConnections'
import { listRecords } from '../records/records'
import type { Workspace } from '../storage/workspace'
import { demoSources } from './demoSources'
import { type DiaryEvent } from './diary'

/** Connects on the first day. A source that the person has disconnected since stays so. */
function syncOf(
  workspace: Workspace,
  time: string,
  service: ConnectedService,
  categories: HealthConnectCategory[],
): DiaryEvent {
  const route = { service, transport: IntegrationTransport.HealthConnect }
  return {
    time,
    // The first write creates the connection, and later ones find it and only advance its sync
    // time. A stored sync later than this instant is kept, so writing an older day again never
    // turns the clock back.
    write(at) {
      const connection = findConnection(workspace, route) ?? {
        ...renewed(workspace, route, categories),
        syncMode: SyncMode.Automatic,
        connectedAt: at,
      }
      if (!connection.connected || Date.parse(connection.lastSyncAt ?? at) > Date.parse(at)) return
      saveConnection(workspace, { ...connection, lastSyncAt: at, lastResult: null })
    },
  }
}

/** What the assistant has written down in the course of a day. */
function assistantDay(workspace: Workspace, day: string): DiaryEvent {
  return {
    time: '22:00',
    write(at) {
      // The day starts at midnight in the person's own timezone, not in UTC.
      const span = { from: startOfDay(day, workspace.person().timezone), before: at }
      // Each record that came from a conversation counts as one tool call. Sorting puts the
      // earliest instant first and the latest last.
      const times = Object.values(RecordType)
        .flatMap((type) => listRecords(workspace, type, span))
        .filter(({ body }) => body.source?.type === RecordSourceType.Conversation)
        .map((record) => record.at)
        .sort()
      // A day without such records gets no session. Records at 08:10, 12:30 and 19:00 give one
      // session stored at 19:00, first seen at 08:10, with three calls; a single record serves as
      // both ends.
      const [firstSeenAt] = times
      if (!firstSeenAt) return
      workspace.add(assistantSessionKind, times.at(-1) ?? firstSeenAt, {
        clientName: demoSources.assistant.label,
        kind: AssistantClientKind.DailyActivity,
        firstSeenAt,
        toolCalls: times.length,
      })
    },
  }
}

/** A look back at the week on Sundays, which reads and records nothing. */
function weeklyTalk(workspace: Workspace, day: string, clientName: string): DiaryEvent[] {
  const talk = { clientName, kind: AssistantClientKind.Conversation, toolCalls: 4 }
  // The talk is stored at its end and began twelve minutes before, so 19:40 has 19:28 as its first
  // instant.
  const write = (at: string) => workspace.add(assistantSessionKind, at, { ...talk, firstSeenAt: minutesAfter(at, -12) })
  return weekdayOf(day) === 7 ? [{ time: '19:40', write }] : []
}

export const maraConnectionEvents = (workspace: Workspace, day: string): DiaryEvent[] => [
  syncOf(workspace, '21:55', ConnectedService.Polar, [
    'vo2_max',
    'heart_rate',
    'exercise',
    'sleep',
    'steps',
    'resting_heart_rate',
  ]),
  syncOf(workspace, '08:15', ConnectedService.Withings, ['weight']),
  syncOf(workspace, '08:20', ConnectedService.Oura, ['sleep']),
  assistantDay(workspace, day),
  ...weeklyTalk(workspace, day, demoSources.assistant.label),
]

/** Two of her routines come from there. */
export function connectMaraToHevy(workspace: Workspace): void {
  const route = { service: ConnectedService.Hevy, transport: IntegrationTransport.HevyApi }
  // Saves without looking for an earlier connection, unlike the sync events, so a call replaces
  // the state instead of advancing it.
  saveConnection(workspace, { ...renewed(workspace, route, ['exercise']), lastSyncAt: workspace.now.toISOString() })
}

export const jonasConnectionEvents = (workspace: Workspace, day: string): DiaryEvent[] => [
  syncOf(workspace, '08:15', ConnectedService.Oura, ['sleep']),
  ...weeklyTalk(workspace, day, 'Claude'),
]
