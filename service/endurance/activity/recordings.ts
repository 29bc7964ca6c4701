/*
 * Places an activity's samples in real time, so that two recordings can be compared and joined.
 * recordingOf works out the instants; samplesWithin uses them to move samples from one recording's
 * clock to another's.
 */
import type { ActivityDetails, ActivitySample } from '@/contract/endurance/activityDetail'
import { totalOf } from '../../movement/fieldNumbers'
import type { Workspace } from '../../storage/workspace'
import type { EnduranceActivity } from '../enduranceActivities'
import { activitySeries, idOfActivity } from './activitySeries'
import { instantsOf } from './sampleChannels'

/** An activity with its series, placed in time. Instants are epoch milliseconds. */
export interface Recording extends EnduranceActivity {
  readonly id: number
  readonly series: ActivityDetails
  /** Of each sample. */
  readonly instants: readonly number[]
  readonly start: number
  readonly end: number
}

export function recordingOf(workspace: Workspace, activity: EnduranceActivity): Recording {
  const { training, exercise } = activity
  const id = idOfActivity(activity)
  const series = activitySeries(workspace, id)
  const instants = instantsOf(training.at, series.samples)
  const start = Date.parse(training.at)
  const { durationMinutes, details } = training.body.data
  // Pauses count: 50 active minutes within 60 elapsed ones last 60. A later last sample still
  // moves the end.
  const seconds = Math.max(
    totalOf(exercise, 'duration') ?? (durationMinutes ?? 0) * 60,
    (details.elapsedMinutes ?? 0) * 60,
  )
  return {
    training,
    exercise,
    id,
    series,
    instants,
    start,
    end: Math.max(start + seconds * 1000, instants.at(-1) ?? 0),
  }
}

/** The samples of one recording on the clock of another, without those from before, after and during its pauses. */
export function samplesWithin(from: Recording, { series, instants, start, end }: Recording): ActivitySample[] {
  // Points to the first target sample after the instant. It only moves forward, so both series
  // must be in order of time.
  let next = 0
  let latest = -1
  return from.series.samples.flatMap((sample, index) => {
    const instant = from.instants[index] ?? Number.NaN
    // Negated so that NaN is dropped too.
    if (!(instant >= start && instant <= end)) return []
    while ((instants[next] ?? Infinity) <= instant) next++
    // After a five-minute pause the origin lies five minutes later, so 16 minutes after the start
    // becomes 660,000.
    const origin = (instants[next - 1] ?? start) - (series.samples[next - 1]?.elapsedMilliseconds ?? 0)
    const elapsedMilliseconds = Math.round(instant - origin)
    const isInPause = elapsedMilliseconds >= (series.samples[next]?.elapsedMilliseconds ?? Infinity)
    // Times must rise strictly, because withChannels keeps one sample for each.
    if (isInPause || elapsedMilliseconds <= latest) return []
    latest = elapsedMilliseconds
    // The old recordedAt would make instantsOf shift the clock.
    return [{ ...sample, elapsedMilliseconds, recordedAt: undefined }]
  })
}
