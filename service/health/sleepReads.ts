/*
 * Answers the reads about sleep from the observations of a workspace. The overview scores recent
 * nights, taken from the readings by nightsAmong. The history and the archive instead list
 * recordings as stored, page by page, whichever source counts. The timeline lies between the two:
 * it returns the recordings asked for, but narrows the stages of each to the parts that
 * countedSleeps leaves it.
 */
import type { SleepArchivePage } from '@/contract/reads/historyPage'
import type { HistoryQuery } from '@/contract/reads/historyQuery'
import type { SleepHistory, SleepModel, SleepSessionEntry, SleepTimeline } from '@/contract/reads/sleep'
import type { SleepSession } from '@/contract/sync/sleepRecord'
import { addDays, formatZonedDate } from '@/foundation/dates/dayKeys'
import { inTimeOrder, minutesAfter } from '@/foundation/dates/instants'
import { startOfDay } from '@/foundation/dates/wallClock'
import { groupBy } from '@/foundation/numbers/groupBy'
import { isMinor, personBasics } from '../profile/personBasics'
import { workspaceProfile } from '../profile/profileFacts'
import { historyOf } from '../records/historyPage'
import { recordIndex } from '../storage/recordIndex'
import type { Workspace } from '../storage/workspace'
import { nightsAmong } from './countedReadings'
import { countedSleeps, type RecordedSleep } from './countedSleep'
import { type ObservationData, observations, readingsOf } from './observations'
import { recordedSleeps, sleepMetric } from './sleepNights'
import { recordedDuration, type SleepRecording, toSleepSession } from './sleepRecording'
import { sleepScore } from './sleepScore'
import { sourcesByUse } from './sourceUse'

/**
 * Counts nights and not days: where days are missing the view reaches further back, as far as the
 * loaded readings go.
 */
const nightsInView = 30
/** A score compares its night with up to three weeks before it. */
const daysBefore = 21
const mostDurations = 500
const sessionsOnPage = 30
const timelineMinutes = 5

export function sleepOverview(workspace: Workspace): SleepModel {
  const { timezone } = workspace.person()
  const today = formatZonedDate(workspace.now, timezone)
  // Goes back 30 + 21 = 51 days, so that the older nights in view also have earlier ones to be
  // compared with. Loading just the thirty days would change their scores.
  const from = startOfDay(addDays(today, -nightsInView - daysBefore), timezone)
  const recorded = readingsOf(workspace, sleepMetric, { from })
  // Oldest first, which the slice and the reversal below rely on. sleepScore gets this whole list
  // and not the slice, or the first nights in view would lose their history.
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

/**
 * The index and the archive page share this condition. If they drifted apart, sleepArchivePage
 * could meet a record without a recording and throw.
 */
const isSleep = (data: ObservationData) => data.details?.sleep !== undefined
const onlySleeps = recordIndex(observations.kind, 'sleep', ({ data }) => (isSleep(data) ? ['sleep'] : [])).is('sleep')
const sleepPage = historyOf(observations, isSleep)

/** The recorded sleeps, newest first; `before` is the id of the last one that the app has. */
export function sleepHistory(workspace: Workspace, before: number | undefined): SleepHistory {
  // Without a record to continue from, `olderThan` is left out and the page begins with the newest
  // sleep.
  const olderThan = before === undefined ? undefined : workspace.get(observations.kind, before)
  // One more than a page holds shows whether anything follows: with 31 found, 30 are returned and
  // the id of the thirtieth becomes `nextBefore`; with 30 found it is null.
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

/** What of a recording counts, as one session. */
function countedSession(recording: SleepRecording, parts: readonly RecordedSleep[]): SleepSession {
  // Another recording can take time out of the middle of this one and leave several parts, whose
  // stages must follow each other in time.
  const sessions = inTimeOrder(parts, (part) => part.recording.startedAt).map((part) => toSleepSession(part.recording))
  const [first, last] = [sessions[0], sessions.at(-1)]
  // A recording from which nothing counts is shown whole instead of empty.
  if (!first || !last) return toSleepSession(recording)
  const { startedAt, startZoneOffsetSeconds } = first
  // Spans from the first start to the last end; time lost between the parts shows as a break in
  // the stages.
  return { ...last, startedAt, startZoneOffsetSeconds, stages: sessions.flatMap(({ stages }) => stages) }
}

/** Of recordings that overlap, each has only what the night takes from it, or they would contradict each other. */
export function sleepTimeline(workspace: Workspace, recordIds: readonly number[]): SleepTimeline {
  // Ids that are not found, or whose observation holds no sleep, are left out without an error.
  const wanted = recordedSleeps(recordIds.flatMap((id) => observations.find(workspace, id) ?? []))
  if (wanted.length === 0) return { intervalMinutes: timelineMinutes, sessions: [] }
  // Sorted as text, which is the order in time as long as the instants are all written in the same
  // form.
  const ends = wanted.map(({ recording }) => recording.endedAt).sort()
  // Observations of sleep are dated by their end, so a day on either side of the wanted ends
  // brings in the neighbours that compete with them for the same time.
  const [from, before] = [minutesAfter(ends[0] ?? '', -1440), minutesAfter(ends.at(-1) ?? '', 1440)]
  const around = recordedSleeps(readingsOf(workspace, sleepMetric, { from, before }))
  const counted = groupBy(countedSleeps(around, sourcesByUse(workspace, sleepMetric)), ({ id }) => id)
  return {
    intervalMinutes: timelineMinutes,
    sessions: wanted.map((sleep) => ({
      ...toSleepEntry(sleep),
      session: countedSession(sleep.recording, counted.get(sleep.id) ?? []),
    })),
  }
}
