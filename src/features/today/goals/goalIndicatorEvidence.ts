/*
 * Presents one indicator of a goal: its current value, its rule, its progress and the records
 * behind it. The definition says what is asked, the evaluation what was reached, and the getters
 * combine the two without changing either. Related records are wrapped once in the constructor,
 * while texts are written at each read. The measurement getter gathers several of these texts into
 * one row, and currentSummary joins the value with its label and dates.
 */
import { ContentLanguage } from '@/contract/exercises/contentLanguage'
import {
  type GoalEvaluation,
  type GoalIndicator,
  IndicatorAggregation,
  IndicatorKind,
  type WorkspaceGoal,
} from '@/contract/records/goal'
import { type IndicatorPeriod, ThresholdOperator } from '@/contract/records/target'
import { dotted } from '@/foundation/formatting/dotted'
import { clamp } from '@/foundation/numbers/statistics'
import { goalEvaluationContext } from '@/foundation/targets/goalEvaluation'
import type { MessageKey } from '@/messages/messageKey'
import { GoalContribution } from './goalContribution'
import type { GoalHost } from './goalHost'
import { type GoalMeasurementItem, goalMeasurementItem } from './goalMeasurementItem'
import { RelatedPlanSummary } from './relatedPlanSummary'
import { ValueRangeLabel } from '@/foundation/formatting/valueRangeLabel'

type IndicatorRecords = Omit<WorkspaceGoal['indicatorEvidence'][number], 'indicatorKey'>

const periodKeys: Readonly<Record<IndicatorPeriod, MessageKey>> = {
  day: 'common.day',
  week: 'common.week',
  month: 'goals.period.month',
  year: 'goals.period.year',
  goal: 'goals.period.goal',
}

/** For these the number of days with values says nothing. */
const uncoveredAggregations: ReadonlySet<IndicatorAggregation> = new Set([
  IndicatorAggregation.Sum,
  IndicatorAggregation.Change,
  IndicatorAggregation.Latest,
])

/**
 * Takes the date formatting as functions, so the line can be built without a host.
 */
export function evidenceSummaryLine(
  value: string,
  { label, from, to }: { readonly label: string; readonly from: string | null; readonly to: string },
  date: (dayKey: string) => string,
  range: (from: string, through: string) => string,
): string {
  // Without a start, or when both days are the same, only the end day is named. A start after the
  // end gives an empty period rather than a reversed range. The comparison works on text, which
  // needs day keys that sort by date.
  const period = from !== null && from !== to ? (from < to ? range(from, to) : '') : date(to)
  return dotted(label, value, period)
}

/** How a goal stands by one of its indicators, and the records that say so. */
export class GoalIndicatorEvidence {
  readonly contributions: readonly GoalContribution[]
  readonly relatedPlan: RelatedPlanSummary | undefined

  constructor(
    private readonly host: GoalHost,
    readonly definition: GoalIndicator,
    readonly evaluation: GoalEvaluation,
    records: IndicatorRecords,
  ) {
    this.contributions = records.contributions.map((contribution) => new GoalContribution(host, contribution))
    this.relatedPlan = records.relatedPlan ? new RelatedPlanSummary(host, records.relatedPlan) : undefined
  }

  /**
   * Current and target are passed as finished texts, but the row may replace them with a count
   * when the context holds one.
   */
  get measurement(): GoalMeasurementItem {
    const { definition, evaluation } = this
    const { formatting, dates } = this.host
    return goalMeasurementItem(
      {
        id: definition.indicatorKey,
        label: definition.label,
        current: this.valueDescription,
        target: this.ruleDescription,
        evaluation: evaluation.evaluation,
        context: goalEvaluationContext(definition, evaluation),
        progress: this.progress,
      },
      {
        // The arrows keep each method bound to its own object; handed over bare, it would lose its
        // this.
        number: (value) => formatting.number(value),
        date: (dayKey) => dates.date(dayKey),
        range: (from, through) => dates.dateRange(from, through),
        text: formatting.text,
      },
    )
  }

  /** The reached part of what is to be reached. */
  get progress(): number | undefined {
    const { definition, evaluation } = this
    // Only these kinds have a numerator and denominator that read as a part of a whole. A metric
    // window qualifies just when it measures how often a target was attained.
    const hasProgress =
      definition.kind === IndicatorKind.Recurrence ||
      definition.kind === IndicatorKind.ActivityTarget ||
      (definition.kind === IndicatorKind.MetricWindow &&
        definition.aggregation === IndicatorAggregation.TargetAttainment)
    const { numerator, denominator } = evaluation
    // A denominator of zero or less gives no progress, which also keeps the division below from
    // failing.
    if (!hasProgress || numerator === null || denominator === null || denominator <= 0) return undefined
    // Going past the goal still fills the bar only once: 5 of 4 gives 1, and 3 of 4 gives 0.75.
    return clamp(numerator / denominator, 0, 1)
  }

  get valueDescription(): string {
    const { formatting } = this.host
    const { numerator, denominator, daysRemaining, value, lower, upper, unitCode } = this.evaluation
    // A count goes before a measured value. With 3, 4 and two days remaining, the text tells all
    // three; when the days are null, it tells only the count.
    if (numerator !== null && denominator !== null) {
      const count = { value: formatting.number(numerator), target: formatting.number(denominator) }
      return daysRemaining === null
        ? formatting.text('goals.evidence.count', count)
        : formatting.text('goals.evidence.countDays', { ...count, days: daysRemaining })
    }
    if (value === null) return formatting.text('goals.evidence.noEvidence')
    // Only metric windows carry a metric code, so the kind has to be checked before reading it.
    const metricCode = this.definition.kind === IndicatorKind.MetricWindow ? this.definition.metricCode : null
    return new ValueRangeLabel(formatting, value, lower, upper, unitCode, metricCode).intervalDescription()
  }

  get ruleDescription(): string {
    const { definition } = this
    const { formatting } = this.host
    switch (definition.kind) {
      case IndicatorKind.MetricWindow: {
        // Writes a bound with the unit and metric of the definition. A bound that is not set
        // becomes an empty text, so the sentence around it is still formed.
        const threshold = (value: number | null) =>
          value === null
            ? ''
            : new ValueRangeLabel(
                formatting,
                value,
                value,
                value,
                definition.unitCode,
                definition.metricCode,
              ).valueDescription()
        // A range reads its two bounds, whereas the other operators read the single value and pick
        // their sentence by the operator's name.
        if (definition.operator === ThresholdOperator.Range) {
          const bounds = { lower: threshold(definition.lowerValue), upper: threshold(definition.upperValue) }
          return formatting.text('goals.rule.range', bounds)
        }
        return formatting.text(`goals.rule.${definition.operator}`, { value: threshold(definition.value) })
      }
      case IndicatorKind.Recurrence: {
        const period = formatting.text(periodKeys[definition.period])
        // The required count goes before the required quantity, and 0 is shown when neither is
        // set.
        return formatting.text('goals.rule.recurrence', {
          target: formatting.number(definition.requiredCount ?? definition.requiredQuantity ?? 0),
          // In the middle of a sentence only German keeps the capital of a noun.
          period: formatting.locale() === ContentLanguage.De ? period : period.toLowerCase(),
        })
      }
      case IndicatorKind.PlanProgress:
        return formatting.text('goals.rule.plan')
      case IndicatorKind.Milestone:
        return formatting.text('goals.rule.milestone')
      case IndicatorKind.Reflection:
        return formatting.text('goals.rule.reflection')
      default:
        // The remaining kinds, activity targets among them, are described by the name of their
        // kind.
        return formatting.text(`goals.indicatorKind.${definition.kind}`)
    }
  }

  get remainingDescription(): string | undefined {
    const { definition, evaluation } = this
    // Something remaining makes sense only for a minimum, where more is needed to reach the value.
    if (definition.kind !== IndicatorKind.MetricWindow || definition.operator !== ThresholdOperator.Minimum) {
      return undefined
    }
    // Nothing is told once the minimum is met or when either number is missing. With a minimum of
    // 10 and a value of 7.5, the missing part is 2.5.
    if (definition.value === null || evaluation.value === null || evaluation.value >= definition.value) return undefined
    const { formatting } = this.host
    const missing = new ValueRangeLabel(
      formatting,
      definition.value - evaluation.value,
      null,
      null,
      definition.unitCode,
    ).valueDescription()
    return evaluation.daysRemaining === null
      ? formatting.text('goals.evidence.remaining', { value: missing })
      : formatting.text('goals.evidence.remainingDays', { value: missing, days: evaluation.daysRemaining })
  }

  get coverageDescription(): string | undefined {
    const { definition, evaluation } = this
    // Tells how many of the expected days have values, for aggregations whose result depends on
    // that. With no expected number, or no day with a value, there is no text.
    const { expectedPeriods, periodsWithData } = evaluation.window
    if (definition.kind !== IndicatorKind.MetricWindow || uncoveredAggregations.has(definition.aggregation)) {
      return undefined
    }
    if (expectedPeriods === null || periodsWithData === 0) return undefined
    return this.host.formatting.text('goals.evidence.daysWithValues', {
      days: periodsWithData,
      expected: expectedPeriods,
    })
  }

  /**
   * Unlike measurement, this always gives the evaluation's own window, with no period end for
   * recurrences.
   */
  get currentSummary(): string {
    const { dates } = this.host
    const { startOn, endOn } = this.evaluation.window
    return evidenceSummaryLine(
      this.valueDescription,
      { label: this.definition.label, from: startOn, to: endOn },
      (dayKey) => dates.date(dayKey),
      (from, through) => dates.dateRange(from, through),
    )
  }
}
