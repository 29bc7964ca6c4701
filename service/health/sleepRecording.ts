import { SleepStage } from '@/contract/reads/sleep'
import type { ConnectedService } from '@/contract/records/vocabulary'
import type { HeartRateSummary, SleepSession } from '@/contract/sync/sleepRecord'
import { sum } from '@/foundation/numbers/statistics'

/** One night as a device recorded it. The observation `sleep_duration` that holds it is dated by its end. */
export interface SleepRecording {
  startedAt: string
  endedAt: string
  startZoneOffsetSeconds: number | null
  endZoneOffsetSeconds: number | null
  service: ConnectedService
  device: string
  /** Stages one after the other from the start, each with its minutes. */
  stages: [stage: SleepStage, minutes: number][]
  heartRate: HeartRateSummary | null
}

const asleepStages: ReadonlySet<SleepStage> = new Set([
  SleepStage.Sleeping,
  SleepStage.Light,
  SleepStage.Deep,
  SleepStage.Rem,
])

export function minutesByStage({ stages }: Pick<SleepRecording, 'stages'>): Map<SleepStage, number> {
  const minutes = new Map<SleepStage, number>()
  for (const [stage, length] of stages) minutes.set(stage, (minutes.get(stage) ?? 0) + length)
  return minutes
}

export function asleepMinutes(recording: Pick<SleepRecording, 'stages'>): number {
  return sum(recording.stages.map(([stage, minutes]) => (asleepStages.has(stage) ? minutes : 0)))
}

export function toSleepSession(recording: SleepRecording): SleepSession {
  const { startedAt, endedAt, startZoneOffsetSeconds, endZoneOffsetSeconds } = recording
  let cursor = Date.parse(startedAt)
  return {
    startedAt,
    endedAt,
    startZoneOffsetSeconds,
    endZoneOffsetSeconds,
    title: null,
    notes: null,
    stages: recording.stages.map(([stage, minutes]) => {
      const from = cursor
      cursor += minutes * 60_000
      return { startedAt: new Date(from).toISOString(), endedAt: new Date(cursor).toISOString(), stage }
    }),
    metadata: {
      recordingMethod: 2,
      clientRecordId: null,
      clientRecordVersion: '0',
      device: { type: 1, manufacturer: null, model: recording.device },
    },
  }
}
