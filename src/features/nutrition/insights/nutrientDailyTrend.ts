/*
 * Spreads a nutrient's recorded days over a period and prepares them as columns, scale labels,
 * spoken text and a summary. The constructor makes a point for each date, judges it against the
 * target and chooses a round scale; the getters only read that result. Shown and counted days
 * differ: columns and coverage use all points, while the average and the summary leave out
 * unrecorded, excluded and running days. A new figure about the period should choose between the
 * two deliberately.
 */
import type { NutritionTargetInsight } from '@/contract/reads/nutrition'
import { TargetAttainment, ThresholdOperator } from '@/contract/records/target'
import { addDays } from '@/foundation/dates/dayKeys'
import type { Formatter } from '@/foundation/formatting/formatter'
import { ValueRangeLabel } from '@/foundation/formatting/valueRangeLabel'
import type { Column } from '@/foundation/kit/charts/columnShapes'
import {
  type AxisLabel,
  type Percent,
  type Readout,
  type Span,
  toTenth,
  withinPlot,
} from '@/foundation/kit/charts/plot'
import { meanOfKnown } from '@/foundation/numbers/statistics'
import { evaluateTarget, isTooMuch, needAndLimit } from '@/foundation/targets/targetEvaluation'
import { formatMetricValue } from '@/foundation/units/formatMetricValue'
import { unitLabel } from '@/foundation/units/unitLabel'
import type { MessageKey } from '@/messages/messageKey'
import { targetColor } from './targetStates'

/**
 * One date of the period, recorded or not. The amounts are null when nothing was recorded, which
 * is different from 0.
 */
export interface TrendPoint {
  readonly date: string
  readonly value: number | null
  readonly lower: number | null
  readonly upper: number | null
  readonly coverageProbability: number | null
  readonly excluded: boolean
  readonly partial?: boolean | undefined
  /** The day is still running. */
  readonly incomplete: boolean
  readonly state: TargetAttainment
}

/**
 * The wording for a single day by kind of target. Too much is worded with the missed maximum,
 * whatever the operator.
 */
const dayStatusKeys: Readonly<Record<ThresholdOperator, { met: MessageKey; missed: MessageKey }>> = {
  minimum: { met: 'nutritionPresentation.onTarget', missed: 'nutritionPresentation.belowTarget' },
  maximum: { met: 'nutritionPresentation.withinLimit', missed: 'nutritionPresentation.aboveLimit' },
  range: { met: 'nutritionPresentation.withinTargetRange', missed: 'nutritionPresentation.outsideTargetRange' },
  exact: { met: 'nutritionPresentation.onTarget', missed: 'nutritionPresentation.outsideTarget' },
}

/**
 * Stands in for a date without a record. It isn't excluded, so it reads as not recorded.
 */
const unrecorded = { value: null, lower: null, upper: null, coverageProbability: null, excluded: false }

/**
 * Formats without the unit, so callers can place the unit themselves. An amount that can't be
 * formatted becomes an empty text.
 */
const numberText = (
  formatting: Formatter,
  { unit, metricCode }: NutritionTargetInsight,
  value: number,
  isLeast = false,
) =>
  formatMetricValue(
    formatting.locale(),
    { value, unit, metricCode },
    { maximumFractionDigits: 1, unitLabel: '', isLeast },
  ) ?? ''

export const nutrientAmountText = (...amount: Parameters<typeof numberText>): string =>
  `${numberText(...amount)} ${unitLabel(amount[1].unit)}`

/** About four steps of 1, 2 or 5 times a power of ten. */
function roundScale(largest: number): { step: number; steps: number } {
  // Leaves 12% of room above the largest amount, so its column doesn't touch the top.
  const reach = largest * 1.12
  const magnitude = 10 ** Math.floor(Math.log10(reach / 4))
  // Squaring avoids roots: the bounds 2, 10 and 50 are the geometric middles between 1, 2, 5 and
  // 10. For 130, the reach is 145.6 and a quarter is 36.4, so the ratio 3.64 squares to about 13.2
  // and picks 5. That makes steps of 50, and three of them reach 150.
  const squared = (reach / 4 / magnitude) ** 2
  const step = magnitude * (squared >= 50 ? 10 : squared >= 10 ? 5 : squared >= 2 ? 2 : 1)
  return { step, steps: Math.ceil(reach / step) }
}

/** One nutrient's total on each day of a period, against its target. */
export class NutrientDailyTrend {
  readonly points: readonly TrendPoint[]
  readonly scaleStep: number
  readonly scaleMaximum: number

  constructor(
    readonly formatting: Formatter,
    readonly target: NutritionTargetInsight,
    readonly startDateKey: string,
    readonly endDateKey: string,
    incompleteOn: string | null,
  ) {
    // Day keys are compared as text, which follows the calendar because year, month and day come
    // in that order with fixed widths.
    if (startDateKey > endDateKey) throw new Error('Nutrition trend start date cannot be after its end date.')
    // If a date occurs twice in the series, the later entry wins.
    const recorded = new Map(target.series.map((day) => [day.date, day]))
    const points: TrendPoint[] = []
    // Both ends are included, and gaps are filled, so a point's index equals its distance in days
    // from the start.
    for (let date = startDateKey; date <= endDateKey; date = addDays(date, 1)) {
      const day = recorded.get(date) ?? unrecorded
      const state = evaluateTarget(day.value, day.lower, day.upper, target)
      // The computed fields come after the spread, since an unrecorded day has no date of its own.
      points.push({ ...day, date, state, incomplete: date === incompleteOn })
    }
    this.points = points
    // The target belongs to the scale too, or its line could lie above days that all fall short.
    // Lower ends can be left out because they don't raise the maximum.
    const amounts = [
      ...points.flatMap(({ value, upper }) => [value, upper]),
      target.value,
      ...(target.operator === ThresholdOperator.Range ? [target.lowerValue, target.upperValue] : []),
    ]
    // Starting at 1 keeps the scale positive when there are no amounts, where a logarithm of 0
    // would break the steps.
    const { step, steps } = roundScale(amounts.reduce<number>((largest, amount) => Math.max(largest, amount ?? 0), 1))
    this.scaleStep = step
    this.scaleMaximum = step * steps
  }

  percent(amount: number): Percent {
    return toTenth(withinPlot((amount / this.scaleMaximum) * 100))
  }

  get columns(): Column[] {
    // Unknown amounts stay null instead of becoming a column of height 0.
    const place = (amount: number | null) => (amount === null ? null : this.percent(amount))
    return this.points.map(({ value, lower, upper, state, incomplete, excluded }, index) => ({
      value: place(value),
      lower: place(lower),
      upper: place(upper),
      // A day that isn't over has missed nothing yet.
      color: incomplete ? undefined : targetColor(state, this.target),
      partial: incomplete,
      notCounted: excluded,
      label: this.weekLabel(index),
    }))
  }

  /** A line, or the band of a range. */
  get targetMark(): Percent | Span | null {
    // A range needs both ends to be drawn as a band; any other target is a line at its value.
    const { operator, value, lowerValue, upperValue } = this.target
    if (operator !== ThresholdOperator.Range) return value === null ? null : this.percent(value)
    return lowerValue === null || upperValue === null
      ? null
      : { from: this.percent(lowerValue), to: this.percent(upperValue) }
  }

  get targetDescription(): string {
    return this.formatting.target(this.target, true)
  }

  get scaleTicks(): AxisLabel[] {
    // Steps run from 0 to just below the maximum, so 150 in steps of 50 gives 100, 50 and 0,
    // highest first. Rounding the quotient protects the count from fractions such as 0.2, which
    // don't divide exactly.
    return Array.from({ length: Math.round(this.scaleMaximum / this.scaleStep) }, (_, steps) => ({
      at: this.percent(steps * this.scaleStep),
      label: steps === 0 ? '0' : nutrientAmountText(this.formatting, this.target, steps * this.scaleStep),
    })).toReversed()
  }

  /**
   * Excluded comes first and running second, because such days are not to be judged however their
   * amount compares. Too much is tested before the operator's own words, so a minimum with an
   * upper limit is not called missed from below.
   */
  pointStatus({ excluded, incomplete, state, value }: TrendPoint): string {
    const { text } = this.formatting
    if (excluded) return text('nutritionPresentation.excludedDay')
    if (incomplete) return text('nutritionPresentation.todaySoFar')
    if (state === TargetAttainment.Missing) return text('common.notRecorded')
    if (state === TargetAttainment.AroundTarget) return text('nutrition.status.aroundTarget')
    if (isTooMuch(value, this.target)) return text(dayStatusKeys.maximum.missed)
    return text(dayStatusKeys[this.target.operator][state === TargetAttainment.OnTarget ? 'met' : 'missed'])
  }

  readout(index: number): Readout {
    const { formatting, target } = this
    const { text } = formatting
    const point = this.points[index]
    // An index outside the period gives an empty title instead of an error.
    if (!point) return { title: '' }
    const { value, lower, upper, coverageProbability, partial } = point
    const range = new ValueRangeLabel(formatting, value, lower, upper, target.unit, target.metricCode)
    const date = formatting.date(point.date)
    const status = this.pointStatus(point)
    // A partial day shows the least amount, its lower end, rather than an interval whose upper end
    // ignores the missing food.
    const shown = { title: date, value: partial ? range.leastDescription() : range.intervalDescription() }
    // Without an amount a running day shows its status, as there may still be something to come;
    // other days say that data is lacking.
    if (value === null) {
      const unknown = text('nutrition.status.notEnoughData')
      const description = text('nutritionPresentation.dayPoint', { date, value: shown.value, status: unknown })
      return { ...shown, context: [point.incomplete ? status : unknown], description }
    }
    // The spoken value is the amount itself, not the lower end, so for a partial day it can differ
    // from the value shown.
    const spoken = { date, status, value: nutrientAmountText(formatting, target, value, partial) }
    if (!range.hasRange || lower === null || upper === null) {
      return { ...shown, context: [status], description: text('nutritionPresentation.dayPoint', spoken) }
    }
    // A probability of 0.8 is spoken as 80%; without one the range is named but not quantified.
    const coverage =
      coverageProbability === null
        ? text('nutritionPresentation.plausibleRange')
        : text('nutritionPresentation.plausibleRangeProbability', {
            probability: Math.round(coverageProbability * 100),
          })
    const bounds = { lower: range.format(lower), upper: range.format(upper), unit: range.displayUnit }
    return {
      ...shown,
      context: [`${status} · ${coverage}`],
      description: text('nutritionPresentation.dayPointRange', { ...spoken, ...bounds, coverage }),
    }
  }

  get averageDescription(): string {
    const { formatting, target } = this
    // Takes the plain mean over counted days, so gaps don't pull it down as zeros would.
    const average = meanOfKnown(this.counted.flatMap(({ value }) => value ?? []))
    if (average === null) return formatting.text('nutritionPresentation.noWindowAverage')
    // One partial day is enough to make the whole average a least amount.
    const isLeast = this.counted.some(({ partial }) => partial)
    const value = numberText(formatting, target, average, isLeast)
    return formatting.text('nutritionPresentation.average', { value, unit: unitLabel(target.unit) })
  }

  get coverageDescription(): string {
    // Excluded and running days are included here, so this number can be higher than the days
    // behind the average.
    const recorded = this.points.filter(({ value }) => value !== null).length
    return this.formatting.text('nutritionPresentation.coverage', { recorded, total: this.points.length })
  }

  get summaryItems(): { state: TargetAttainment; label: string }[] {
    const { text } = this.formatting
    // A target with both a need and a limit can be missed on either side, so it borrows the words
    // of a range, which name no side.
    const { met, missed } = dayStatusKeys[needAndLimit(this.target) ? ThresholdOperator.Range : this.target.operator]
    const around = text('nutrition.status.aroundTarget')
    const words = [
      [TargetAttainment.OnTarget, text(met)],
      // Only its first letter: German nouns keep their capitals.
      [TargetAttainment.AroundTarget, around.charAt(0).toLowerCase() + around.slice(1)],
      [TargetAttainment.OutsideTarget, text(missed)],
    ] as const
    // States without days are dropped, and the others keep the order of the list above.
    return words.flatMap(([state, word]) => {
      const count = this.counted.filter((point) => point.state === state).length
      return count > 0 ? { state, label: text('nutritionPresentation.stateCount', { count, state: word }) } : []
    })
  }

  get summary(): string {
    const labels = this.summaryItems.map(({ label }) => label)
    // No labels means that no counted day had one of the three states, so a sentence takes the
    // place of an empty line.
    return labels.length > 0 ? `${labels.join(' · ')}.` : this.formatting.text('nutritionPresentation.noWindowValues')
  }

  get accessibleDescription(): string {
    const { formatting, target } = this
    return formatting.text('nutritionPresentation.dailyTotalsSummary', {
      metric: formatting.metricLabel(target.metricCode, target.label),
      start: formatting.date(this.startDateKey),
      end: formatting.date(this.endDateKey),
      target: this.targetDescription,
      average: this.averageDescription,
      coverage: this.coverageDescription,
      summary: this.summary,
    })
  }

  /**
   * The days that may be judged. A recorded 0 stays in, since only null means that nothing is
   * known.
   */
  private get counted(): TrendPoint[] {
    return this.points.filter(({ value, excluded, incomplete }) => value !== null && !excluded && !incomplete)
  }

  private weekLabel(index: number): string | undefined {
    const left = this.points.length - index
    // Labels go to the first day, the last and each full week between them. A week's start needs
    // at least seven days left including itself, so it can't crowd the last label: in 30 days,
    // index 21 has nine left and is labelled, but 28 has two and is not.
    const isLabelled = index === 0 || left === 1 || (index % 7 === 0 && left >= 7)
    return isLabelled
      ? this.formatting.date(addDays(this.startDateKey, index), { day: 'numeric', month: 'short' })
      : undefined
  }
}
