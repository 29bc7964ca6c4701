import type { SleepPeriod } from '@/contract/reads/sleep'
import { SleepDurationKind } from '@/contract/sync/sleepRecord'
import { formatZonedDate } from '@/foundation/dates/dayKeys'
import { groupBy } from '@/foundation/numbers/groupBy'
import type { Observation } from './observations'
import { asleepMinutes, minutesByStage, type SleepRecording } from './sleepRecording'

export const sleepMetric = 'sleep_duration'

export interface RecordedSleep {
  readonly id: number
  readonly recording: SleepRecording
}

export interface SleepNight {
  /** The day on which it ended. */
  readonly date: string
  readonly main: RecordedSleep
  /** Naps, and whatever else ended on that day. */
  readonly additional: readonly RecordedSleep[]
}

export const recordedSleeps = (observations: readonly Observation[]): RecordedSleep[] =>
  observations.flatMap(({ id, body }) => {
    const recording = body.data.details?.sleep
    return recording ? [{ id, recording }] : []
  })

const minuteLength = ({ startedAt, endedAt }: SleepRecording) => (Date.parse(endedAt) - Date.parse(startedAt)) / 60_000

/** The nights of the recordings, oldest first; the longest sleep of a day is its night. */
export function sleepNights(sleeps: readonly RecordedSleep[], timezone: string): SleepNight[] {
  const days = groupBy(sleeps, ({ recording }) => formatZonedDate(recording.endedAt, timezone))
  return [...days].flatMap(([date, own]) => {
    const [main, ...additional] = own.sort((a, b) => minuteLength(b.recording) - minuteLength(a.recording))
    return main ? [{ date, main, additional }] : []
  })
}

export function toSleepPeriod({ id, recording }: RecordedSleep): SleepPeriod {
  const { startedAt, endedAt, startZoneOffsetSeconds, endZoneOffsetSeconds, service } = recording
  const period = { recordId: id, startedAt, endedAt, startZoneOffsetSeconds, endZoneOffsetSeconds }
  const recordedMinutes = minuteLength(recording)
  return {
    ...period,
    asleepMinutes: asleepMinutes(recording),
    recordedMinutes,
    gapMinutes: 0,
    overlapMinutes: 0,
    stages: [...minutesByStage(recording)].map(([stage, minutes]) => ({ stage, minutes })),
    issues: [],
    sessions: [{ ...period, service, durationMinutes: recordedMinutes, durationKind: SleepDurationKind.Session }],
  }
}
