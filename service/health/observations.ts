import type { MeasurementContext } from '@/contract/reads/vitals'
import { RecordType } from '@/contract/records/timelineEntity'
import { countedMetric } from '../storage/database'
import { recordsOf } from '../records/recordsOf'
import type { StoredRecord } from '../records/records'
import type { Span, Stored, Workspace } from '../storage/workspace'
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

export const readingsOf = (workspace: Workspace, metric: string, span?: Span): Observation[] =>
  workspace.list(observations.kind, { ...span, metric })

/** The latest reading of each metric; the metric that was measured first comes first. */
export const latestReadings = (workspace: Workspace): Observation[] =>
  workspace.database
    .all(
      `SELECT ${countedMetric} AS metric FROM record WHERE account = ? AND kind = ? AND ${countedMetric} IS NOT NULL
       GROUP BY metric ORDER BY min(at), min(id)`,
      workspace.account,
      observations.kind.name,
    )
    .flatMap(({ metric }) => readingsOf(workspace, String(metric), { newestFirst: true, limit: 1 }))
