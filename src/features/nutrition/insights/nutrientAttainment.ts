/*
 * Compares a nutrient's average in a window with its target and turns the result into words,
 * positions and bars. Amounts pass through one of two measures: the percentage above or below a
 * reference, for the attainment track, or the share of a limit, for the limit track. Both tracks
 * hand their own placing function to the same bar builder. Rows charted together should first go
 * through forAttainmentChart, which gives them a common scale; a row otherwise keeps the scale it
 * was built with and reports a range that runs past it as clipped.
 */
import type { NutritionTargetInsight, NutritionWindowCode } from '@/contract/reads/nutrition'
import { TargetAttainment, TargetOrigin, ThresholdOperator } from '@/contract/records/target'
import { dotted } from '@/foundation/formatting/dotted'
import type { Formatter } from '@/foundation/formatting/formatter'
import { ValueRangeLabel } from '@/foundation/formatting/valueRangeLabel'
import { paddedScaleMaximum, type Percent, type Span } from '@/foundation/kit/charts/plot'
import { evaluateTarget, isTooMuch } from '@/foundation/targets/targetEvaluation'
import { nutrientAmountText, NutrientDailyTrend } from './nutrientDailyTrend'
import { AttainmentScale, LimitScale } from './nutritionScales'
import { isLimit, statusKeys, targetColor, tooMuchKey } from './targetStates'

type Amount = number | null
type Window = NutritionWindowCode

/**
 * The attainment scale reaches equally far both ways, so a deviation of zero lies in the middle.
 */
const targetPosition = 50
/**
 * Lets optional sentences be written as a condition: false and empty parts vanish without leaving
 * a double space.
 */
const sentences = (...parts: (string | false)[]) => parts.filter(Boolean).join(' ')

/** One nutrient's average in a window, against its target. */
export class NutrientAttainment {
  constructor(
    readonly formatting: Formatter,
    readonly target: NutritionTargetInsight,
    readonly attainmentScale = new AttainmentScale(formatting),
    readonly limitScale = new LimitScale(),
  ) {}

  /** The same attainments on one scale that holds them all. */
  static forAttainmentChart(attainments: readonly NutrientAttainment[], window: Window): NutrientAttainment[] {
    const [first] = attainments
    // Leaves early because the formatter of the first row is needed below.
    if (!first) return []
    const deviations = attainments.flatMap((attainment) => {
      const { value, lower, upper } = attainment.averageRange(window)
      const { operator, lowerValue, upperValue } = attainment.target
      // The ends of a range have to fit as well, since they are drawn as a band even when the
      // average lies close to the middle.
      const ends = operator === ThresholdOperator.Range ? [lowerValue, upperValue] : []
      // An unknown amount or a missing reference adds 0, so it can't widen the scale.
      return [value, lower, upper, ...ends].map((amount) => Math.abs(attainment.deviationPercentFor(amount) ?? 0))
    })
    // The scale never goes below 30%, so small deviations don't look dramatic. A farthest
    // deviation of 45% gives 50%.
    const scale = new AttainmentScale(first.formatting, Math.max(30, paddedScaleMaximum(Math.max(...deviations), 10)))
    // New instances are made and the given ones keep their scales. The limit scale is carried over
    // unchanged.
    return attainments.map(
      ({ formatting, target, limitScale }) => new NutrientAttainment(formatting, target, scale, limitScale),
    )
  }

  get metricCode(): string {
    return this.target.metricCode
  }

  get label(): string {
    return this.formatting.metricLabel(this.metricCode, this.target.label)
  }

  get operator(): ThresholdOperator {
    return this.target.operator
  }

  get hasRecordedValues(): boolean {
    return this.target.series.length > 0
  }

  get isPersonalTarget(): boolean {
    return this.target.origin === TargetOrigin.PersonalOverride
  }

  get targetDescription(): string {
    return this.formatting.target(this.target)
  }

  /**
   * The last argument is the day that is still running, or null to treat the whole period as over.
   */
  trend(startDateKey: string, endDateKey: string, incompleteOn: string | null): NutrientDailyTrend {
    return new NutrientDailyTrend(this.formatting, this.target, startDateKey, endDateKey, incompleteOn)
  }

  averageRange(window: Window): ValueRangeLabel {
    const { average, averageLower, averageUpper } = this.target.windows[window]
    return new ValueRangeLabel(this.formatting, average, averageLower, averageUpper, this.target.unit, this.metricCode)
  }

  /**
   * Tests for null, so an average of 0 counts as known.
   */
  hasAverage(window: Window): boolean {
    return this.target.windows[window].average !== null
  }

  /** The days on which the average rests. */
  averageCoverage(window: Window): Amount {
    // Days are withheld when there is no average, even if the window states a number of them.
    return this.hasAverage(window) ? this.target.windows[window].periodsWithData : null
  }

  /**
   * A partial window is passed on as a least amount, because food is missing from its sum.
   */
  average(window: Window): string {
    const { average, partial } = this.target.windows[window]
    if (average === null) return this.formatting.text('nutritionPresentation.notEnoughData')
    return nutrientAmountText(this.formatting, this.target, average, partial)
  }

  aggregateUncertaintyDescription(window: Window): string {
    const range = this.averageRange(window)
    // With food missing, an upper end would promise too much, so just the lower end is given: 65
    // to 75 g becomes "≥ 65 g".
    return this.target.windows[window].partial ? range.leastDescription() : range.intervalDescription()
  }

  aggregateUncertaintyAccessibleDescription(window: Window): string {
    const range = this.averageRange(window)
    // The full sentence needs both ends; without them the label falls back to its own description.
    if (!range.hasRange || range.lower === null || range.upper === null) return range.accessibleDescription()
    return this.formatting.text('nutritionPresentation.estimatedRange', {
      lower: range.format(range.lower),
      upper: range.format(range.upper),
      unit: range.displayUnit,
      days: this.averageCoverage(window),
    })
  }

  /**
   * The amount that stands for 0% deviation. A range uses its midpoint, 50 for 40 to 60, and has
   * none when either end is missing.
   */
  get comparisonReferenceValue(): Amount {
    const { operator, value, lowerValue, upperValue } = this.target
    if (operator !== ThresholdOperator.Range) return value
    return lowerValue === null || upperValue === null ? null : (lowerValue + upperValue) / 2
  }

  deviationPercentFor(amount: Amount): Amount {
    const reference = this.comparisonReferenceValue
    // A reference of 0 is refused together with null, as dividing by it gives no usable
    // percentage. For 75 against 50 the result is +50.
    return amount === null || !reference ? null : ((amount - reference) / reference) * 100
  }

  deviationDescription(window: Window): string {
    const { text } = this.formatting
    const deviation = this.deviationPercentFor(this.target.windows[window].average)
    if (deviation === null) return text('nutritionPresentation.targetUnavailable')
    // Anything under half a percent would round to "0% above" or "0% below".
    if (Math.abs(deviation) < 0.5) return text('nutritionPresentation.atTarget')
    return text('nutritionPresentation.deviation', {
      percent: Math.round(Math.abs(deviation)),
      direction: text(deviation > 0 ? 'nutritionPresentation.above' : 'nutritionPresentation.below'),
    })
  }

  /**
   * The range is judged along with the average, so uncertainty can affect the state.
   */
  targetState(window: Window): TargetAttainment {
    const { average, averageLower, averageUpper } = this.target.windows[window]
    return evaluateTarget(average, averageLower, averageUpper, this.target)
  }

  /**
   * The order matters. Missing and around target come first, and then too much, since a minimum
   * may also have an upper limit: 500 against 100 with a limit of 400 would otherwise be worded as
   * a missed minimum.
   */
  statusLabel(window: Window): string {
    const { text } = this.formatting
    const state = this.targetState(window)
    if (state === TargetAttainment.Missing) return text('nutrition.status.notEnoughData')
    if (state === TargetAttainment.AroundTarget) return text('nutrition.status.aroundTarget')
    if (isTooMuch(this.target.windows[window].average, this.target)) return text(tooMuchKey)
    return text(statusKeys[this.operator][state === TargetAttainment.OnTarget ? 'met' : 'missed'])
  }

  attainmentPosition(amount: Amount): Percent | null {
    const deviation = this.deviationPercentFor(amount)
    return deviation === null ? null : this.attainmentScale.position(deviation)
  }

  /** A bar that grows from the target towards the average. */
  attainmentTrack(window: Window) {
    const { hasRange, lower, upper } = this.averageRange(window)
    // Clipping is judged on the deviation itself, because a position on the track no longer tells
    // how far beyond the edge the amount lies.
    const clippedLow = this.attainmentScale.isBelow(this.deviationPercentFor(lower))
    const clippedHigh = this.attainmentScale.isAbove(this.deviationPercentFor(upper))
    const facts = [
      this.average(window),
      this.targetDescription,
      this.deviationDescription(window),
      this.statusLabel(window),
    ]
    // The label carries everything the drawing shows, including that a range is cut off. A target
    // without a band is marked at the middle.
    return {
      label: sentences(
        `${this.label}: ${facts.join('; ')}. ${this.attainmentScale.accessibleDescription}.`,
        (clippedLow || clippedHigh) && this.formatting.text('nutritionPresentation.rangeContinues'),
        hasRange && this.aggregateUncertaintyAccessibleDescription(window),
      ),
      bars: this.bars(window, targetPosition, (amount) => this.attainmentPosition(amount)),
      target: this.targetBand ?? targetPosition,
      clippedLow,
      clippedHigh,
    }
  }

  /**
   * The amount as a percentage of the target value: 3,000 of 2,300 mg is about 130. Null when the
   * amount is unknown or the value is missing or 0.
   */
  utilizationFor(amount: Amount): Amount {
    return amount === null || !this.target.value ? null : (amount / this.target.value) * 100
  }

  limitScaleFor(window: Window): LimitScale {
    const { value, lower, upper } = this.averageRange(window)
    // Both ends of the range are included, so the track is long enough for more than the average.
    return this.limitScale.widenedFor([value, lower, upper].map((amount) => this.utilizationFor(amount)))
  }

  limitDescription(window: Window): string {
    const { average } = this.target.windows[window]
    // Must come before the utilization, which is null for a limit of 0 and would wrongly read as
    // too little data.
    if (average !== null && this.allowsNone) return dotted(this.targetDescription, this.statusLabel(window))
    const utilization = this.utilizationFor(average)
    if (utilization === null) return this.formatting.text('nutritionPresentation.notEnoughData')
    // The sentence already speaks of a limit, so the sign is dropped: "130% of the limit of 2,300
    // mg".
    return this.formatting.text('nutritionPresentation.limitUtilization', {
      percent: Math.round(utilization),
      limit: this.targetDescription.replace('≤ ', ''),
    })
  }

  /** Its scale grows with the average, so nothing is ever cut off. */
  limitTrack(window: Window) {
    // Bars and mark must use this same widened scale, or the bar would cross the limit at the
    // wrong amount.
    const scale = this.limitScaleFor(window)
    return {
      label: sentences(
        `${this.label}: ${this.limitDescription(window)}.`,
        this.averageRange(window).hasRange && this.aggregateUncertaintyAccessibleDescription(window),
      ),
      bars: this.bars(window, 0, (amount) => {
        // With a limit of 0 there is no share to draw. Any positive amount gets a bar of fixed
        // length, and 0 gets none.
        if (amount !== null && this.allowsNone) return amount > 0 ? scale.limitPosition : 0
        const utilization = this.utilizationFor(amount)
        return utilization === null ? null : scale.position(utilization)
      }),
      target: this.allowsNone ? 0 : scale.limitPosition,
    }
  }

  /** No amount is a share of a limit of nothing. */
  private get allowsNone(): boolean {
    // The operator is checked too, because a minimum of 0 is met by any amount and is not a ban.
    return isLimit(this.target) && this.target.value === 0
  }

  private get targetBand(): Span | null {
    if (this.operator !== ThresholdOperator.Range) return null
    const from = this.attainmentPosition(this.target.lowerValue)
    const to = this.attainmentPosition(this.target.upperValue)
    // A band without width would be invisible, so equal ends give null and the caller draws its
    // single mark instead.
    return from === null || to === null || from === to ? null : { from, to }
  }

  /**
   * Builds one bar or none. The start and the placing function come from the track, which keeps
   * the rules for unknown amounts and colour the same for both.
   */
  private bars(window: Window, from: Percent, place: (amount: Amount) => Percent | null) {
    const { value, lower, upper } = this.averageRange(window)
    const to = place(value)
    // An unknown average leaves nothing to draw, but an unknown range end stays null beside a
    // valid bar.
    if (to === null) return []
    const color = targetColor(this.targetState(window), this.target)
    return [{ from, to, lower: place(lower), upper: place(upper), color }]
  }
}
