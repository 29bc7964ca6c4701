import {
  CheckInOutcome,
  type GoalContribution,
  type GoalEvaluation,
  type GoalRelatedPlan,
  IndicatorAggregation,
  IndicatorKind,
  IndicatorResult,
  RecurrenceMeasure,
  type WorkspaceGoal,
} from '@/contract/records/goal'
import { RecordType } from '@/contract/records/timelineEntity'
import { PlanItemStatus, PlanStatus } from '@/contract/records/vocabulary'
import { addDays, daysBetween, formatZonedDate } from '@/foundation/dates/dayKeys'
import { startOfDay } from '@/foundation/dates/wallClock'
import { meanOfKnown, medianOfKnown, sum } from '@/foundation/numbers/statistics'
import { targetMet } from '@/foundation/targets/targetEvaluation'
import { readingsOf } from '../health/observations'
import { planItemKind, planItemsByPlan, planKind } from '../plans/plans'
import { listRecords, type StoredRecord } from '../records/records'
import { clip } from '../wording/texts'
import type { Stored, Workspace } from '../storage/workspace'
import { type EvaluatedPeriod, evaluatedPeriod } from './indicatorPeriod'

type Indicator = WorkspaceGoal['definition']['indicators'][number]

export interface IndicatorEvidence {
  readonly evaluation: GoalEvaluation
  readonly contributions: GoalContribution[]
  readonly relatedPlan: GoalRelatedPlan | null
}

const mostContributions = 200
const mostPlanItems = 200

const numberIn = (data: Record<string, unknown>, field: string): number | null => {
  const value = data[field]
  return typeof value === 'number' ? value : null
}
const textIn = (data: Record<string, unknown>, field: string): string => String(data[field] ?? '')

function contributionOf({ id, at, body }: Stored<StoredRecord>, value: number | null, unitCode: string | null) {
  const { data, source } = body
  return {
    recordId: id,
    createdAt: at,
    title: clip(textIn(data, 'title') || textIn(data, 'label'), 180),
    sourceType: source?.type ?? ('conversation' as const),
    sourceLabel: source?.label ?? null,
    sourceExcerpt: source?.quote ?? null,
    occurredAt: at,
    value,
    lower: null,
    upper: null,
    unitCode,
    notes: clip(textIn(data, 'notes'), 3000) || null,
    planMatches: [],
  }
}

function aggregated(values: readonly number[], aggregation: IndicatorAggregation): number | null {
  const latest = values.at(-1)
  const first = values[0]
  if (latest === undefined || first === undefined) return null
  switch (aggregation) {
    case IndicatorAggregation.Latest:
      return latest
    case IndicatorAggregation.Change:
      return latest - first
    case IndicatorAggregation.Sum:
      return sum(values)
    case IndicatorAggregation.Median:
      return medianOfKnown(values)
    default:
      return meanOfKnown(values)
  }
}

/** How one goal stands by one of its indicators in the period of a day (today, if none is given), from the records that count for it. */
export function indicatorEvidence(
  workspace: Workspace,
  goal: { readonly id: number; readonly definition: WorkspaceGoal['definition'] },
  indicator: Indicator,
  day?: string,
): IndicatorEvidence {
  const { timezone } = workspace.person()
  const today = formatZonedDate(workspace.now, timezone)
  const period = evaluatedPeriod(indicator, goal.definition, day ?? today)
  const span = {
    ...(period.start !== null && { from: startOfDay(period.start, timezone) }),
    before: startOfDay(addDays(period.end, 1), timezone),
  }
  const evaluationWith = (result: Partial<GoalEvaluation>, recordedAt: readonly string[] = []): GoalEvaluation => ({
    indicatorKey: indicator.indicatorKey,
    kind: indicator.kind,
    evaluation: IndicatorResult.Unknown,
    window: windowOf(period, today, new Set(recordedAt.map((at) => formatZonedDate(at, timezone))).size),
    value: null,
    lower: null,
    upper: null,
    unitCode: null,
    numerator: null,
    denominator: null,
    coverage: null,
    daysRemaining: period.daysRemaining,
    ...result,
  })
  const isOver = period.periodEnd !== null && period.periodEnd < today
  const verdict = (reached: boolean) =>
    reached ? IndicatorResult.Met : isOver ? IndicatorResult.NotMet : IndicatorResult.InProgress

  if (indicator.kind === IndicatorKind.Recurrence) {
    const checkIns = listRecords(workspace, RecordType.GoalCheckIn, span).filter(
      ({ body: { data } }) =>
        data['goalId'] === goal.id &&
        data['indicatorKey'] === indicator.indicatorKey &&
        data['outcome'] === CheckInOutcome.Completed,
    )
    const isCount = indicator.aggregation === RecurrenceMeasure.CompletedCount
    const quantities = checkIns.map(({ body }) => numberIn(body.data, 'quantity'))
    const numerator = isCount ? checkIns.length : sum(quantities.map((value) => value ?? 0))
    const denominator = indicator.requiredCount ?? indicator.requiredQuantity ?? 0
    const { unitCode } = indicator
    return {
      evaluation: evaluationWith(
        {
          evaluation: verdict(numerator + indicator.allowedShortfall >= denominator),
          numerator,
          denominator,
          unitCode,
        },
        checkIns.map(({ at }) => at),
      ),
      contributions: checkIns
        .map((record, index) => contributionOf(record, isCount ? null : (quantities[index] ?? null), unitCode))
        .reverse()
        .slice(0, mostContributions),
      relatedPlan: null,
    }
  }

  if (indicator.kind === IndicatorKind.MetricWindow) {
    const { unitCode } = indicator
    const readings = readingsOf(workspace, indicator.metricCode, span)
    const days = readings.map(({ at }) => at)
    const evaluation = evaluationWith({ unitCode }, days)
    const { expectedPeriods, periodsWithData } = evaluation.window
    const coverage = expectedPeriods ? Math.min(1, periodsWithData / expectedPeriods) : null
    const value = aggregated(
      readings.map(({ body }) => body.data.value),
      indicator.aggregation,
    )
    const isCovered = value !== null && (coverage === null || coverage >= indicator.minimumCoverage)
    return {
      evaluation: {
        ...evaluation,
        value,
        coverage,
        evaluation: isCovered ? verdict(targetMet(value, indicator)) : IndicatorResult.Unknown,
      },
      contributions: readings
        .map((reading) => contributionOf(reading, reading.body.data.value, unitCode))
        .reverse()
        .slice(0, mostContributions),
      relatedPlan: null,
    }
  }

  if (indicator.kind === IndicatorKind.PlanProgress) {
    const relatedPlan = relatedPlanOf(workspace, indicator.planId)
    const counted = relatedPlan?.items.filter(({ status }) => status !== PlanItemStatus.Cancelled) ?? []
    const numerator = counted.filter(({ status }) => status === PlanItemStatus.Completed).length
    const result = { numerator, denominator: counted.length, evaluation: verdict(numerator >= counted.length) }
    return { evaluation: evaluationWith(counted.length > 0 ? result : {}), contributions: [], relatedPlan }
  }

  // The service holds no records yet that the other kinds could be judged by.
  return { evaluation: evaluationWith({}), contributions: [], relatedPlan: null }
}

function windowOf({ start, end, periodEnd }: EvaluatedPeriod, today: string, periodsWithData: number) {
  return {
    startOn: start,
    endOn: end,
    periodEndOn: periodEnd,
    periodComplete: periodEnd !== null && periodEnd < today,
    expectedPeriods: start === null ? null : Math.max(0, daysBetween(start, end) + 1),
    periodsWithData,
  }
}

function relatedPlanOf(workspace: Workspace, planId: number): GoalRelatedPlan | null {
  const plan = workspace.get(planKind, planId)?.body
  if (!plan) return null
  const items = workspace.list(planItemKind, {
    where: [planItemsByPlan.is(planId)],
    newestFirst: true,
    limit: mostPlanItems,
  })
  return {
    planId,
    title: plan.title,
    status: plan.freshness === 'superseded' ? PlanStatus.Archived : PlanStatus.Active,
    startsAt: plan.validFrom,
    endsAt: plan.validThrough,
    items: items.reverse().map(({ id, at, body }) => ({
      planItemId: id,
      title: body.title,
      status: body.status,
      scheduledAt: at,
      completedAt: body.completedAt,
      recordIds: (body.outcomeRecordIds ?? []).map(Number),
    })),
  }
}
