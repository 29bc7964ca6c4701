/*
 * Picks the latest exercises from summary rows. Rows without a recent count or a last time are
 * dropped, the rest are sorted by instant, and the limit comes last. The live workout variant
 * filters before it hands over, so unsuitable rows don't use up places in the limit.
 */
import { supportsLiveWorkout } from '@/contract/workouts/liveExercise'
import { compareInstants } from '@/foundation/dates/instants'

export interface SummarisedExercise {
  readonly exerciseCode: string
  readonly recentCount: number
  readonly lastOccurredAt: string | null
}

const shown = 4

/** The exercises done most recently, the latest first. */
export const recentExerciseSummaries = <Row extends SummarisedExercise>(rows: readonly Row[], limit = shown): Row[] =>
  rows
    .filter(({ recentCount, lastOccurredAt }) => recentCount > 0 && lastOccurredAt)
    .sort((a, b) => compareInstants(b.lastOccurredAt ?? '', a.lastOccurredAt ?? ''))
    .slice(0, limit)

/** Only those that can be done as a live workout. */
export const recentSummariesMatching = <Row extends SummarisedExercise>(
  rows: readonly Row[],
  schemaCodeOf: (exerciseCode: string) => string | null | undefined,
  limit = shown,
): Row[] =>
  recentExerciseSummaries(
    rows.filter(({ exerciseCode }) => supportsLiveWorkout(exerciseCode, schemaCodeOf(exerciseCode))),
    limit,
  )
