import type { MeasurementContext } from '@/contract/reads/vitals'
import { RecordType } from '@/contract/records/timelineEntity'
import { recordsOf } from '../records/recordsOf'
import type { StoredRecord } from '../records/records'
import type { Stored } from '../workspace'
import type { SleepRecording } from './sleepRecording'

/** One measured value. */
export type ObservationData = {
  metricCode: string
  value: number
  unit: string
  lower?: number
  upper?: number
  details?: {
    context?: MeasurementContext
    /** For an average: what it was taken over. */
    recording?: { startedAt: string; endedAt: string; sampleCount: number; minimum: number; maximum: number }
    sleep?: SleepRecording
  }
}

export const observations = recordsOf<ObservationData>(RecordType.Observation)
export type Observation = Stored<StoredRecord<ObservationData>>

/** The readings of each metric, in the order of the list. */
export function byMetric(list: readonly Observation[]): ReadonlyMap<string, Observation[]> {
  const metrics = new Map<string, Observation[]>()
  for (const observation of list) {
    const { metricCode } = observation.body.data
    const readings = metrics.get(metricCode)
    if (readings) readings.push(observation)
    else metrics.set(metricCode, [observation])
  }
  return metrics
}
