import type { MeasurementContext } from '@/contract/reads/vitals'
import { RecordType } from '@/contract/records/timelineEntity'
import { groupBy } from '../groupBy'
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
export const byMetric = (list: readonly Observation[]): ReadonlyMap<string, Observation[]> =>
  groupBy(list, ({ body }) => body.data.metricCode)
