import type { SleepHistory, SleepModel, SleepSessionEntry, SleepTimeline } from '@/contract/reads/sleep'
import { SleepDurationKind } from '@/contract/sync/sleepRecord'
import { addDays, dayOf, startOfDay } from '../days'
import { personBasics } from '../profile/personBasics'
import { workspaceProfile } from '../profile/profileFacts'
import type { Workspace } from '../storage/workspace'
import { observations, readingsOf } from './observations'
import { type RecordedSleep, recordedSleeps, sleepMetric, sleepNights, toSleepPeriod } from './sleepNights'
import { toSleepSession } from './sleepRecording'
import { sleepScore } from './sleepScore'

const nightsInView = 30
/** A score compares its night with up to three weeks before it. */
const daysBefore = 21
const adultAge = 18
const sessionsOnPage = 30
const timelineMinutes = 5

export function sleepOverview(workspace: Workspace): SleepModel {
  const { timezone } = workspace.person()
  const today = dayOf(workspace.now, timezone)
  const from = startOfDay(addDays(today, -nightsInView - daysBefore), timezone)
  const recorded = readingsOf(workspace, sleepMetric, { from })
  const nights = sleepNights(recordedSleeps(recorded), timezone)
  const { age } = personBasics(workspaceProfile(workspace), today, null)
  const isMinor = age !== null && age < adultAge
  return {
    model: 'lithmore_sleep_v2',
    generatedAt: workspace.now.toISOString(),
    timezone,
    ...(isMinor && { knownMinor: true }),
    nights: nights
      .slice(-nightsInView)
      .reverse()
      .map((night) => ({
        date: night.date,
        main: toSleepPeriod(night.main),
        additional: night.additional.map(toSleepPeriod),
        score: sleepScore(night, nights, isMinor),
      })),
    legacyReadings: recorded.flatMap(({ id, at, body }) =>
      body.data.details?.sleep ? [] : [{ recordId: id, observedAt: at, durationMinutes: body.data.value }],
    ),
  }
}

export function toSleepEntry({ id, recording }: RecordedSleep): SleepSessionEntry {
  return {
    recordId: id,
    durationMinutes: toSleepPeriod({ id, recording }).recordedMinutes,
    durationKind: SleepDurationKind.Session,
    service: recording.service,
    session: toSleepSession(recording),
  }
}

/** The recorded sleeps, newest first; `before` is the id of the last one that the app has. */
export function sleepHistory(workspace: Workspace, before: number | undefined): SleepHistory {
  const all = recordedSleeps(readingsOf(workspace, sleepMetric, { newestFirst: true }))
  const start = before === undefined ? 0 : all.findIndex(({ id }) => id === before) + 1
  const page = all.slice(start, start + sessionsOnPage)
  const last = page.at(-1)
  return {
    sessions: page.map(toSleepEntry),
    nextBefore: last && start + page.length < all.length ? String(last.id) : null,
  }
}

export function sleepTimeline(workspace: Workspace, recordIds: readonly number[]): SleepTimeline {
  const wanted = recordIds.flatMap((id) => observations.find(workspace, id) ?? [])
  return { intervalMinutes: timelineMinutes, sessions: recordedSleeps(wanted).map(toSleepEntry) }
}
