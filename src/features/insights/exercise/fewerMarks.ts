import { FieldAggregation } from '@/contract/exercises/exerciseFields'
import { formatZonedDate, weekStart } from '@/foundation/dates/dayKeys'
import { groupBy } from '@/foundation/numbers/groupBy'
import type { MetricPoint, MetricSeries } from '@/foundation/training/metricSeries'

/** More would lie on top of each other at a phone's width. */
const mostMarks = 150

/** The point that stands for its neighbours: their best, or the one in the middle where only an average says something. */
function standsFor(points: readonly MetricPoint[], aggregation: FieldAggregation): MetricPoint | undefined {
  const sorted = points.toSorted((a, b) => a.value - b.value)
  if (aggregation === FieldAggregation.Minimum) return sorted[0]
  return aggregation === FieldAggregation.Average ? sorted[Math.floor(sorted.length / 2)] : sorted.at(-1)
}

/** Of a long history one point for each session, or else for each week. The latest always stays. */
export function withFewerMarks(series: MetricSeries, timeZone: string): MetricSeries {
  const { points, policy } = series
  const oneFor = (groupOf: (point: MetricPoint) => unknown) =>
    [...groupBy(points, groupOf).values()].flatMap((group) =>
      group.at(-1) === points.at(-1) ? group.slice(-1) : (standsFor(group, policy.aggregation) ?? []),
    )
  if (points.length <= mostMarks) return series
  const sessions = oneFor(({ sessionIds }) => sessionIds[0])
  const fewer =
    sessions.length <= mostMarks
      ? sessions
      : oneFor(({ occurredAt }) => weekStart(formatZonedDate(occurredAt, timeZone)))
  return { ...series, points: fewer }
}
