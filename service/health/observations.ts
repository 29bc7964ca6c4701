/*
 * Defines what a stored measurement holds and how readings are found by metric. `readingsByMetric`
 * files a record under its `metricCode`, and `readingsOf` lists through that index, within a span
 * if one is given.
 */
import type { MeasurementContext } from '@/contract/reads/vitals'
import { RecordType } from '@/contract/records/timelineEntity'
import { recordsOf } from '../records/recordsOf'
import type { StoredRecord } from '../records/records'
import { recordIndex } from '../storage/recordIndex'
import type { Span } from '../storage/selection'
import type { Stored, Workspace } from '../storage/workspace'
import type { SleepRecording } from './sleepRecording'

/** One measured value. */
export type ObservationData = {
  metricCode: string
  value: number
  unit: string
  /**
   * Bounds are optional here; `toPoint` in the heart history turns a missing one into null.
   */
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

export const readingsByMetric = recordIndex(observations.kind, 'metric', ({ data }) => [data.metricCode])

/**
 * The condition comes after the spread, so nothing in the span can replace it.
 */
export const readingsOf = (workspace: Workspace, metric: string, span?: Span): Observation[] =>
  observations.list(workspace, { ...span, where: [readingsByMetric.is(metric)] })
