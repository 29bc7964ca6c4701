/*
 * Makes up a night of sleep from a few numbers and imports it as an observation. The time in bed
 * is filled with sleep cycles, the start is counted back from the end, and the minutes asleep are
 * then derived from the finished recording, so value and details agree.
 */
import { SleepStage } from '@/contract/reads/sleepVocabulary'
import type { RecordSource } from '@/contract/records/recordSource'
import type { ConnectedService } from '@/contract/records/vocabulary'
import { minutesAfter } from '@/foundation/dates/instants'
import { zoneOffsetAt } from '@/foundation/dates/wallClock'
import { observations } from '../health/observations'
import { sleepMetric } from '../health/sleepNights'
import { asleepMinutes, type SleepRecording } from '../health/sleepRecording'
import type { Workspace } from '../storage/workspace'

/** One cycle of a night; deep sleep grows shorter and dreaming longer towards the morning. */
const cycle = (index: number): SleepRecording['stages'] => [
  [SleepStage.Light, 24],
  [SleepStage.Deep, Math.max(6, 34 - 9 * index)],
  [SleepStage.Light, 18],
  [SleepStage.Rem, 9 + 7 * index],
  [SleepStage.Awake, 3],
]

/**
 * Lies awake first, then repeats cycles until the minutes are used up, cutting the last one short.
 * With 480 and 12, 468 minutes remain: five cycles take 88 + 86 + 84 + 82 + 88 = 428, and the last
 * 40 become 24 light, 6 deep and 10 light.
 */
function stagesFor(minutes: number, minutesToSleep: number): SleepRecording['stages'] {
  const stages: SleepRecording['stages'] = [[SleepStage.Awake, minutesToSleep]]
  let left = minutes - minutesToSleep
  for (let index = 0; left > 0; index++) {
    for (const [stage, length] of cycle(index)) {
      // Never more than what is left, so left ends at exactly zero; the rest of that cycle then
      // takes nothing and is not pushed.
      const taken = Math.min(length, left)
      if (taken > 0) stages.push([stage, taken])
      left -= taken
    }
  }
  return stages
}

export interface DemoNight {
  readonly service: ConnectedService
  readonly device: string
  readonly source: RecordSource
  readonly endedAt: string
  /** In bed. */
  readonly minutes: number
  readonly minutesToSleep: number
  /** Before waking, as when the sensor slips. */
  readonly minutesWithoutStages?: number
  /** The heart's average over the night. */
  readonly pulse: number
}

export function recordNight(workspace: Workspace, night: DemoNight): void {
  const { timezone } = workspace.person()
  const { endedAt, minutes, minutesToSleep, pulse, service, device, source, minutesWithoutStages = 0 } = night
  const startedAt = minutesAfter(endedAt, -minutes)
  const recording: SleepRecording = {
    startedAt,
    endedAt,
    startZoneOffsetSeconds: zoneOffsetAt(startedAt, timezone),
    endZoneOffsetSeconds: zoneOffsetAt(endedAt, timezone),
    service,
    device,
    stages: stagesFor(minutes - minutesWithoutStages, minutesToSleep),
    heartRate: {
      averageBpm: pulse,
      minimumBpm: pulse - 7,
      maximumBpm: pulse + 19,
      sampleCount: minutes,
      sampledMinutes: minutes,
      coveredFiveMinuteBins: Math.floor(minutes / 5),
    },
  }
  // The last argument is the same whenever the same service reports a night with the same end, and
  // differs between services.
  observations.import(
    workspace,
    endedAt,
    { metricCode: sleepMetric, value: asleepMinutes(recording), unit: 'min', details: { sleep: recording } },
    source,
    `${sleepMetric} ${service} ${endedAt}`,
  )
}
