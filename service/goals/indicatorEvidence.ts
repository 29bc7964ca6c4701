/*
 * Judges a goal by one indicator and lists the records that speak for the result. An indicator
 * with a session rule goes to the movement code and is translated from there. For the others a
 * period is fixed first, then check-ins, measured values or plan items within reach of it are
 * counted, and one shared verdict turns the outcome into a result. Whatever cannot be judged stays
 * unknown instead of counting as missed.
 */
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
import { ActivityTargetPeriod, BestDirection, EvidenceMeasure, ThresholdOperator } from '@/contract/records/target'
import { RecordType } from '@/contract/records/timelineEntity'
import { PlanItemStatus, PlanStatus } from '@/contract/records/vocabulary'
import { brandLabel } from '@/contract/sync/brand'
import { addDays, daysBetween, formatZonedDate } from '@/foundation/dates/dayKeys'
import { startOfDay } from '@/foundation/dates/wallClock'
import { groupBy } from '@/foundation/numbers/groupBy'
import { meanOfKnown, medianOfKnown, sum } from '@/foundation/numbers/statistics'
import { targetMet } from '@/foundation/targets/targetEvaluation'
import { type ActivityRule, judgedByRule } from '../movement/activityRules'
import { trainings } from '../movement/trainings'
import { planItemKind, planItemsByPlan, planKind } from '../plans/plans'
import { listRecords, type StoredRecord } from '../records/records'
import { clip } from '../wording/texts'
import type { Stored, Workspace } from '../storage/workspace'
import { type EvaluatedPeriod, evaluatedPeriod } from './indicatorPeriod'
import { indicatorRule } from './indicatorRule'
import { measuredValues } from './measuredValues'

type Indicator = WorkspaceGoal['definition']['indicators'][number]

export interface IndicatorEvidence {
  readonly evaluation: GoalEvaluation
  readonly contributions: GoalContribution[]
  /**
   * Filled only for an indicator that follows the progress of a plan.
   */
  readonly relatedPlan: GoalRelatedPlan | null
}

/**
 * Caps the list that is shown, not the sums: numerators and values are computed from all matching
 * records before the list is cut.
 */
const mostContributions = 200
const mostPlanItems = 200

/**
 * A number that was stored as text counts as absent, not as its numeric value.
 */
const numberIn = (data: Record<string, unknown>, field: string): number | null => {
  const value = data[field]
  return typeof value === 'number' ? value : null
}
const textIn = (data: Record<string, unknown>, field: string): string => String(data[field] ?? '')

/**
 * The flag `isSession` changes nothing but the source label of a record without a source.
 */
function contributionOf(
  { id, at, body }: Stored<StoredRecord>,
  value: number | null,
  unitCode: string | null,
  isSession = false,
) {
  const { data, source } = body
  return {
    recordId: id,
    createdAt: at,
    title: clip(textIn(data, 'title') || textIn(data, 'label'), 180),
    sourceType: source?.type ?? ('conversation' as const),
    // A session without a source was recorded in the app, not told in a conversation.
    sourceLabel: source ? source.label : isSession ? brandLabel : null,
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

/**
 * Expects the values from oldest to newest, since the first and last positions carry meaning. For
 * 80, 78 and 77 the latest is 77 and the change is -3. No values give null, and a single value
 * gives a change of 0.
 */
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
    // Any aggregation not named above falls back to the mean.
    default:
      return meanOfKnown(values)
  }
}

/** How an indicator stands today by the sessions that its rule counts. */
function sessionEvidence(
  workspace: Workspace,
  { indicatorKey, kind }: Indicator,
  own: ActivityRule,
): IndicatorEvidence {
  const { period, evidence } = own.rule
  const { value, threshold, unitCode, evaluation, window, daysRemaining, contributions } = judgedByRule(
    workspace,
    own,
  ).movement
  // A period that runs since the start has no last day, so the end and the remaining days that the
  // rule reports are withheld.
  const isOpenEnded = period === ActivityTargetPeriod.SinceStart
  const days = {
    start: window.startOn,
    end: window.endOn,
    periodEnd: isOpenEnded ? null : window.periodEndOn,
    daysRemaining: isOpenEnded ? null : daysRemaining,
  }
  const isBest = evidence.measure === EvidenceMeasure.Best
  // Only these two measures give a session an amount of its own. For the others a session merely
  // counts, and its contribution carries no value.
  const isAmount = isBest || evidence.measure === EvidenceMeasure.Sum
  // The app writes "2 of 3" without a unit.
  const isFraction =
    kind === IndicatorKind.Recurrence || (!isAmount && threshold.operator === ThresholdOperator.Minimum)
  // Lower is better for some measures, in which case the smallest part of a session represents it.
  const best = evidence.bestDirection === BestDirection.Lower ? Math.min : Math.max
  // Two sessions on the same day of the account count as one day with data.
  const recordedDays = new Set(contributions.map(({ occurredAt }) => workspace.dayOf(occurredAt)))
  return {
    evaluation: {
      indicatorKey,
      kind,
      evaluation,
      window: windowOf(days, workspace.dayOf(), recordedDays.size),
      value,
      lower: null,
      upper: null,
      unitCode,
      numerator: isFraction ? value : null,
      denominator: isFraction ? threshold.value : null,
      coverage: null,
      daysRemaining: days.daysRemaining,
    },
    contributions: [...groupBy(contributions, ({ recordId }) => recordId)]
      .slice(0, mostContributions)
      .flatMap(([recordId, parts]) => {
        // One session can contribute several parts, which are merged into a single entry. Parts of
        // 3 and 5 become 8 for a sum, and 5 for a best where higher wins. A session that is no
        // longer found drops out of the list, though the evaluation above keeps the value that the
        // rule gave.
        const training = trainings.find(workspace, recordId)
        const amounts = parts.map((part) => part.value)
        const amount = isBest ? best(...amounts) : sum(amounts)
        return training ? contributionOf(training, isAmount ? amount : null, unitCode, true) : []
      }),
    relatedPlan: null,
  }
}

/**
 * How one goal stands by one of its indicators, from the records that count for it. One that goes by check-ins or
 * readings can be asked for the period of another `day`.
 */
export function indicatorEvidence(
  workspace: Workspace,
  goal: { readonly id: number; readonly definition: WorkspaceGoal['definition'] },
  indicator: Indicator,
  day?: string,
): IndicatorEvidence {
  // This has to come first: a recurrence that is tied to sessions yields a rule and must not reach
  // the check-in branch below. The argument `day` has no effect on this path.
  const rule = indicatorRule(workspace, goal.definition, indicator)
  if (rule) return sessionEvidence(workspace, indicator, rule)

  const { timezone } = workspace.person()
  const today = formatZonedDate(workspace.now, timezone)
  // Another day moves only the period. Whether that period is over is still judged against the
  // real today.
  const period = evaluatedPeriod(indicator, goal.definition, day ?? today)
  // Reaches from the start of the first day up to, but not including, the start of the day after
  // the last. Going by day keys instead of adding 24 hours keeps this right on days when the
  // clocks change. Without a first day there is no lower bound.
  const span = {
    ...(period.start !== null && { from: startOfDay(period.start, timezone) }),
    before: startOfDay(addDays(period.end, 1), timezone),
  }
  // Starts from an unknown result with empty values. The result is spread last so that a branch
  // overrides only what it knows, and several records on one day count as one day with data.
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
  // The last day itself still belongs to the period, and a period without an end is never over.
  const isOver = period.periodEnd !== null && period.periodEnd < today
  // A target that is reached counts as met at once, even while the period runs. A miss becomes
  // final only when the period is over.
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
    // Stays parallel to the check-ins, because the contributions look quantities up by index. That
    // is why the list is reversed only after it was mapped.
    const quantities = checkIns.map(({ body }) => numberIn(body.data, 'quantity'))
    // A check-in without a quantity adds 0 to the sum but still appears among the contributions.
    const numerator = isCount ? checkIns.length : sum(quantities.map((value) => value ?? 0))
    // The allowed shortfall is added to the numerator in the comparison only. With 5 required and
    // 1 allowed, 4 check-ins are met and are still shown as 4 of 5.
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
    const measured = measuredValues(workspace, indicator, span)
    const days = measured.map(({ record }) => record.at)
    const evaluation = evaluationWith({ unitCode }, days)
    const { expectedPeriods, periodsWithData } = evaluation.window
    // The share of days with data among the days up to the end of the window, so days still to
    // come do not lower it. From Monday to Wednesday with readings on two days it is 2 / 3. A
    // window without a start, or without any day, has no coverage.
    const coverage = expectedPeriods ? Math.min(1, periodsWithData / expectedPeriods) : null
    const value = aggregated(
      measured.map((entry) => entry.value),
      indicator.aggregation,
    )
    // Too little coverage leaves the verdict unknown, although the value itself is still passed
    // on.
    const isCovered = value !== null && (coverage === null || coverage >= indicator.minimumCoverage)
    return {
      evaluation: {
        ...evaluation,
        value,
        coverage,
        evaluation: isCovered ? verdict(targetMet(value, indicator)) : IndicatorResult.Unknown,
      },
      contributions: measured
        .map((entry) => contributionOf(entry.record, entry.value, unitCode, entry.isSession))
        .reverse()
        .slice(0, mostContributions),
      relatedPlan: null,
    }
  }

  if (indicator.kind === IndicatorKind.PlanProgress) {
    const relatedPlan = relatedPlanOf(workspace, indicator.planId)
    // Cancelled items count neither as done nor as open. Of four items with one cancelled and two
    // completed, the result is 2 of 3.
    const counted = relatedPlan?.items.filter(({ status }) => status !== PlanItemStatus.Cancelled) ?? []
    const numerator = counted.filter(({ status }) => status === PlanItemStatus.Completed).length
    const result = { numerator, denominator: counted.length, evaluation: verdict(numerator >= counted.length) }
    // With nothing to count, 0 >= 0 would read as met, so a missing plan or one with only
    // cancelled items stays unknown.
    return { evaluation: evaluationWith(counted.length > 0 ? result : {}), contributions: [], relatedPlan }
  }

  // The service holds no records yet that the other kinds could be judged by.
  return { evaluation: evaluationWith({}), contributions: [], relatedPlan: null }
}

/**
 * Both end days are included, so 2 to 4 March expects 3 periods. A start after the end, as for a
 * goal that has not begun, gives 0 instead of a negative number.
 */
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
  // Keeps the newest items when there are more than the limit. They are reversed below, so the
  // plan reads from old to new.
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
