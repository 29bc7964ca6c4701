/*
 * Describes a sleep as it is stored and derives the forms that other code reads. Stages are stored
 * as bare lengths, so their position follows from the start and from their order; toSleepSession
 * turns them into instants. The duration is the time asleep if the source reported one, otherwise
 * the time from start to end.
 */
import { SleepDurationKind, type SleepStage } from '@/contract/reads/sleepVocabulary'
import type { ConnectedService } from '@/contract/records/vocabulary'
import type { HeartRateSummary, SleepSession } from '@/contract/sync/sleepRecord'
import { minutesBetween } from '@/foundation/dates/instants'
import { isAsleepStage } from '@/foundation/health/sleepStages'
import { sum } from '@/foundation/numbers/statistics'

/** One night as a device recorded it. The observation `sleep_duration` that holds it is dated by its end. */
export interface SleepRecording {
  startedAt: string
  endedAt: string
  /**
   * Seconds ahead of UTC, 3600 for UTC+1. Start and end have their own, since the clocks can
   * change during a night.
   */
  startZoneOffsetSeconds: number | null
  endZoneOffsetSeconds: number | null
  service: ConnectedService
  device: string
  manufacturer?: string
  title?: string
  notes?: string
  /** The time asleep, where the source tells it apart from the stages. */
  reportedAsleepMinutes?: number
  /** Stages one after the other from the start, each with its minutes. */
  stages: [stage: SleepStage, minutes: number][]
  heartRate: HeartRateSummary | null
}

/**
 * Goes by the stages alone and ignores a reported time: 480 minutes of light sleep and 20 awake
 * give 480.
 */
export function asleepMinutes(recording: Pick<SleepRecording, 'stages'>): number {
  return sum(recording.stages.map(([stage, minutes]) => (isAsleepStage(stage) ? minutes : 0)))
}

export const minutesFromStartToEnd = ({ startedAt, endedAt }: Pick<SleepRecording, 'startedAt' | 'endedAt'>): number =>
  minutesBetween(startedAt, endedAt)

/**
 * The kind tells the reader which of the two durations it has. A reported 0 still counts as
 * reported.
 */
export const recordedDuration = (recording: SleepRecording) =>
  recording.reportedAsleepMinutes === undefined
    ? { durationMinutes: minutesFromStartToEnd(recording), durationKind: SleepDurationKind.Session }
    : { durationMinutes: recording.reportedAsleepMinutes, durationKind: SleepDurationKind.Asleep }

export function toSleepSession(recording: SleepRecording): SleepSession {
  const { startedAt, endedAt, startZoneOffsetSeconds, endZoneOffsetSeconds } = recording
  let cursor = Date.parse(startedAt)
  return {
    startedAt,
    endedAt,
    startZoneOffsetSeconds,
    endZoneOffsetSeconds,
    title: recording.title ?? null,
    notes: recording.notes ?? null,
    stages: recording.stages.map(([stage, minutes]) => {
      // Each stage begins exactly where the one before ended: from 22:00, stages of 480 and 20
      // minutes run to 06:00 and 06:20. The cursor keeps fractions, so rounding doesn't add up.
      // Nothing here stretches or cuts the stages to `endedAt`.
      const from = cursor
      cursor += minutes * 60_000
      return { startedAt: new Date(from).toISOString(), endedAt: new Date(cursor).toISOString(), stage }
    }),
    metadata: {
      recordingMethod: 2,
      clientRecordId: null,
      clientRecordVersion: '0',
      device: { type: 1, manufacturer: recording.manufacturer ?? null, model: recording.device },
    },
  }
}
