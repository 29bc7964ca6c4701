import type { ExerciseOccurrence } from '@/foundation/history/exerciseHistory'
import type { MetricTone } from './fieldTexts'

export interface PerformanceItem {
  readonly code: string
  /** Tells apart items of one code. */
  readonly id?: string
  readonly label: string
  readonly value: string
  readonly note?: string
  /** Where a record was set. */
  readonly recordId?: ExerciseOccurrence['sessionId']
  readonly instanceId?: ExerciseOccurrence['instanceId']
  readonly entryIndex?: number
  readonly date?: string
}

export interface GradeShare {
  readonly label: string
  readonly count: number
  readonly percentage: number
}

export interface PerformancePeriod {
  /** Null reaches back without limit. */
  readonly days: number | null
  readonly label: string
  readonly includeAllTime?: boolean
}

export const defaultPerformanceDays = 30

/** The bests of a strength or a climbing exercise, and the activity behind them. */
export interface ExercisePerformance {
  readonly metricTone?: MetricTone
  readonly period: string
  readonly headline: PerformanceItem | null
  readonly highlights: readonly PerformanceItem[]
  readonly activity: readonly PerformanceItem[]
  readonly details: readonly PerformanceItem[]
  readonly detailsTitle?: string
  readonly distribution: readonly GradeShare[]
  readonly weekly: readonly PerformanceItem[]
}
