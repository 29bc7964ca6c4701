import type { SleepArchivePage } from '@/contract/reads/historyPage'
import type { HistoryQuery } from '@/contract/reads/historyQuery'
import type { SleepHistory, SleepModel, SleepSessionEntry, SleepTimeline } from '@/contract/reads/sleep'
import { addDays, formatZonedDate } from '@/foundation/dates/dayKeys'
import { startOfDay } from '@/foundation/dates/wallClock'
import { isMinor, personBasics } from '../profile/personBasics'
import { workspaceProfile } from '../profile/profileFacts'
import { historyOf } from '../records/historyPage'
import { recordIndex } from '../storage/recordIndex'
import type { Workspace } from '../storage/workspace'
import type { RecordedSleep } from './countedSleep'
import { type Observation, type ObservationData, observations, readingsOf } from './observations'
import { recordedSleeps, sleepMetric, type SleepNight, sleepNights } from './sleepNights'
import { recordedDuration, toSleepSession } from './sleepRecording'
import { sleepScore } from './sleepScore'
import { sourceUse } from './sourceUse'

const nightsInView = 30
/** A score compares its night with up to three weeks before it. */
const daysBefore = 21
const mostDurations = 500
const sessionsOnPage = 30
const timelineMinutes = 5

export const nightsAmong = (workspace: Workspace, recorded: readonly Observation[]): SleepNight[] =>
  sleepNights(recordedSleeps(recorded), workspace.person().timezone, sourceUse(workspace, sleepMetric))

export function sleepOverview(workspace: Workspace): SleepModel {
  const { timezone } = workspace.person()
  const today = formatZonedDate(workspace.now, timezone)
  const from = startOfDay(addDays(today, -nightsInView - daysBefore), timezone)
  const recorded = readingsOf(workspace, sleepMetric, { from })
  const nights = nightsAmong(workspace, recorded)
  const knownMinor = isMinor(personBasics(workspaceProfile(workspace), today, null))
  return {
    model: 'lithmore_sleep_v2',
    generatedAt: workspace.now.toISOString(),
    timezone,
    ...(knownMinor && { knownMinor }),
    nights: nights
      .slice(-nightsInView)
      .reverse()
      .map((night) => ({
        date: night.date,
        main: night.main,
        additional: [...night.additional],
        score: sleepScore(night, nights, { timezone, isMinor: knownMinor }),
      })),
    legacyReadings: recorded
      .flatMap(({ id, at, body }) =>
        body.data.details?.sleep ? [] : [{ recordId: id, observedAt: at, durationMinutes: body.data.value }],
      )
      .slice(-mostDurations)
      .reverse(),
  }
}

export function toSleepEntry({ id, recording }: RecordedSleep): SleepSessionEntry {
  return {
    recordId: id,
    ...recordedDuration(recording),
    service: recording.service,
    session: toSleepSession(recording),
  }
}

const isSleep = (data: ObservationData) => data.details?.sleep !== undefined
const onlySleeps = recordIndex(observations.kind, 'sleep', ({ data }) => (isSleep(data) ? ['sleep'] : [])).is('sleep')
const sleepPage = historyOf(observations, isSleep)

/** The recorded sleeps, newest first; `before` is the id of the last one that the app has. */
export function sleepHistory(workspace: Workspace, before: number | undefined): SleepHistory {
  const olderThan = before === undefined ? undefined : workspace.get(observations.kind, before)
  const span = { where: [onlySleeps], newestFirst: true, limit: sessionsOnPage + 1, ...(olderThan && { olderThan }) }
  const rest = recordedSleeps(observations.list(workspace, span))
  const page = rest.slice(0, sessionsOnPage)
  const last = page.at(-1)
  return { sessions: page.map(toSleepEntry), nextBefore: last && rest.length > page.length ? String(last.id) : null }
}

export const sleepArchivePage = (workspace: Workspace, query: HistoryQuery): SleepArchivePage =>
  sleepPage(workspace, query, [onlySleeps], ({ id, at, body }) => {
    const recording = body.data.details?.sleep
    if (!recording) throw new Error(`The record ${id} is no sleep`)
    return { id, occurredAt: at, entry: toSleepEntry({ id, recording }) }
  })

export function sleepTimeline(workspace: Workspace, recordIds: readonly number[]): SleepTimeline {
  const wanted = recordIds.flatMap((id) => observations.find(workspace, id) ?? [])
  return { intervalMinutes: timelineMinutes, sessions: recordedSleeps(wanted).map(toSleepEntry) }
}
