/*
 * Turns one day's energy figures into the texts and track positions that a chart shows. The
 * constructor works out the balance, the combined target and a common scale; the getters and label
 * methods derive everything else from these on demand. Both tracks pass their energies through
 * `width`, so equal amounts line up. Missing amounts stay null up to the label or track, where
 * they become a placeholder, an omitted bar or no track.
 */
import type { EnergyBalance, EnergyTarget, UnestimatedSession } from '@/contract/reads/energyBalance'
import { ThresholdOperator } from '@/contract/records/target'
import type { BoundedValue } from '@/foundation/estimates/boundedValue'
import { type DailyEnergyBalance, energyBalance } from '@/foundation/estimates/energyBalance'
import type { Formatter } from '@/foundation/formatting/formatter'
import { ValueRangeLabel } from '@/foundation/formatting/valueRangeLabel'
import { paddedScaleMaximum, type Percent, type Span } from '@/foundation/kit/charts/plot'
import type { TrackBar } from '@/foundation/kit/charts/trackPieces'
import { targetAboveBaseline } from '@/foundation/targets/targetBuilders'
import { evaluateTarget } from '@/foundation/targets/targetEvaluation'
import { roundForDisplay } from '@/foundation/units/displayPrecision'
import { formatTargetText } from '@/foundation/units/formatMetricValue'
import { withUnit } from '@/foundation/units/formatNumber'
import { stateColors } from '../insights/targetStates'

type Day = Pick<EnergyBalance, 'consumed' | 'baseline' | 'active' | 'foodComplete' | 'unestimatedSessions'>
type Amount = BoundedValue | null
type Target = EnergyTarget | null | undefined

export const kcal = 'kcal'
export const energyColors = { baseline: 'var(--energy-baseline)', active: 'var(--energy-active)' } as const

/**
 * Gives 400 as '+400' and zero without a sign. The hyphen is swapped for a true minus.
 */
export const signedEnergy = (formatting: Formatter, energy: number): string =>
  formatting.number(energy, { maximumFractionDigits: 0, signDisplay: 'exceptZero' }).replace('-', '−')

/**
 * A bound that is missing counts as the value itself, so 1600 with null bounds is exact, while
 * 2400 with 2300 and 2500 is not.
 */
const isEstimated = ({ estimated, value, lower, upper }: BoundedValue) =>
  estimated === true || (lower ?? value) !== value || (upper ?? value) !== value

/**
 * Gives both ends of a target. A single figure serves as both, so a minimum of 2500 becomes [2500,
 * 2500]; a range that lacks an end gives null.
 */
function targetBounds(target: Target): readonly [number, number] | null {
  if (!target) return null
  const [low, high] =
    target.operator === ThresholdOperator.Range ? [target.lowerValue, target.upperValue] : [target.value, target.value]
  return low === null || high === null ? null : [low, high]
}

/** What was eaten and what was used on one day, on one scale. */
export class EnergyBalanceDay {
  readonly analysis: DailyEnergyBalance
  /** The baseline and the activity target together. */
  readonly usedTarget: EnergyTarget | undefined
  /** The kilocalories at the right end of both tracks. */
  readonly scale: number

  constructor(
    readonly snapshot: Day,
    readonly formatting: Formatter,
    readonly foodTarget?: Target,
    readonly activeTarget?: Target,
  ) {
    const { consumed, baseline, active } = snapshot
    this.analysis = energyBalance(snapshot)
    this.usedTarget = targetAboveBaseline(baseline, activeTarget)
    // Takes the largest figure that either track may have to show, so this has to follow the
    // analysis and the combined target. The active bar starts at the baseline's value, hence that
    // value plus the upper active bound. The 1 keeps the scale above zero on an empty day, as
    // `width` divides by it.
    this.scale = paddedScaleMaximum(
      Math.max(
        1,
        (baseline?.value ?? 0) + (active?.upper ?? 0),
        ...[consumed, this.analysis.used, baseline, active].flatMap((amount) => [
          amount?.value ?? 0,
          amount?.upper ?? 0,
        ]),
        ...[foodTarget, this.usedTarget].flatMap((target) => targetBounds(target) ?? []),
      ),
    )
  }

  get unestimatedSessions(): readonly UnestimatedSession[] {
    return this.snapshot.unestimatedSessions ?? []
  }

  /**
   * Empty when no session lacks an estimate, so that `plotDescription` drops it from its parts.
   */
  get activeQualifier(): string {
    return this.unestimatedSessions.length > 0 ? this.formatting.text('energyOverview.unestimatedExplanation') : ''
  }

  /**
   * The sign '≈' goes only before an estimate without a range, since a range already shows that
   * the amount is uncertain.
   */
  range(amount: Amount, unitLabel = kcal): string {
    if (!amount) return '-'
    const label = this.labelOf(amount, unitLabel)
    return `${amount.estimated && !label.hasRange ? '≈ ' : ''}${label.intervalDescription()}`
  }

  /** What was eaten, or the least of it where some food has no energy. */
  food(unitLabel = kcal): string {
    const { consumed, foodComplete } = this.snapshot
    return consumed && !foodComplete
      ? this.labelOf(consumed, unitLabel).leastDescription()
      : this.range(consumed, unitLabel)
  }

  compactAmount(amount: Amount): string {
    return amount ? this.range(amount, '') : this.formatting.text('common.notRecorded')
  }

  /**
   * Undefined without a balance. Rounding comes before the sign is added: −35.4 becomes −40 and
   * then '−40 kcal'.
   */
  balanceValue(unit = kcal): string | undefined {
    const { balance } = this.analysis
    if (!balance) return undefined
    const signed = signedEnergy(this.formatting, roundForDisplay(balance.value, kcal, null))
    return `${isEstimated(balance) ? '≈ ' : ''}${withUnit(signed, unit)}`
  }

  /** As a deficit or a surplus, where its range is known. */
  balanceRange(unit = kcal): string | undefined {
    const { balance } = this.analysis
    if (!balance) return undefined
    // Null bounds alone don't make a balance open, since an exact one has them too. An exact −400
    // is thus called a deficit of 400 kcal, while an estimate that lacks a bound falls back to the
    // signed form.
    const isOpen = isEstimated(balance) && (balance.lower === null || balance.upper === null)
    return isOpen ? this.balanceValue(unit) : this.labelOf(balance, unit).balanceDescription()
  }

  targetLabel(target: Target, unitLabel = kcal): string | undefined {
    // The target is always formatted as kilocalories; `unitLabel` changes only the unit that is
    // printed, and '' leaves it out.
    return target ? formatTargetText(this.formatting.locale(), { ...target, unit: kcal }, { unitLabel }) : undefined
  }

  /** A bound says by its own sign that it is no exact amount. */
  estimatedTargetLabel(target: Target): string | undefined {
    // Matches the empty spot before a leading digit, so '2,050' becomes '≈ 2,050' and a text that
    // starts with a sign stays as it is.
    return this.targetLabel(target, '')?.replace(/^(?=\d)/, '≈ ')
  }

  /**
   * The spoken counterpart of a bar. An amount of null still gets a description, because the label
   * is built for it too, and parts that don't apply are dropped before joining.
   */
  plotDescription(kind: 'food' | 'used' | 'baseline' | 'active' | 'balance', amount: Amount, target?: Target): string {
    const { text } = this.formatting
    const label = this.labelOf(amount)
    const parts = [
      amount?.estimated && !label.hasRange
        ? text('valueRange.approximate', { value: label.valueDescription() })
        : label.accessibleDescription(),
      target && text('nutrition.target', { value: this.targetLabel(target) }),
      kind === 'active' && this.activeQualifier,
    ]
    return `${text(`energyOverview.${kind}`)}: ${parts.filter(Boolean).join('; ')}`
  }

  get foodTrack() {
    const { consumed, foodComplete } = this.snapshot
    if (!consumed) return null
    // An incomplete total isn't judged, but the target mark below uses `foodTarget` itself and so
    // stays visible.
    const target = foodComplete ? this.foodTarget : null
    // Only today has a target, and a day that isn't over has not yet fallen short of it.
    const isJudged = target && consumed.value >= (targetBounds(target)?.[0] ?? 0)
    // With a range of 1800 to 2200, 500 is below the lower end and gets no state, so the bar has
    // no colour of its own. 3000 passes that check and is evaluated with its bounds.
    const state = isJudged && evaluateTarget(consumed.value, consumed.lower, consumed.upper, target)
    // An incomplete total is described as estimated, even where the amount itself doesn't say so.
    return {
      label: this.plotDescription('food', { ...consumed, ...(!foodComplete && { estimated: true }) }, this.foodTarget),
      bars: [this.bar(consumed, 0, state ? stateColors[state] : undefined)],
      target: this.targetMark(this.foodTarget),
    }
  }

  /**
   * Lays the baseline and the active energy end to end on one track, or shows whichever of the two
   * is known.
   */
  get usedTrack() {
    const { consumed, baseline, active } = this.snapshot
    const { used, balance } = this.analysis
    const bars: TrackBar[] = []
    // Of two joined bars the outer one carries the range of their sum.
    if (baseline)
      bars.push(this.bar(used ? { ...baseline, lower: null, upper: null } : baseline, 0, energyColors.baseline))
    if (active) {
      // The offset is the baseline's value: 1650 and 350 give a bar from 1650 to 2000. Its own
      // bounds leave out how uncertain the baseline is, which is why those of the sum replace them
      // when both are known.
      const bar = this.bar(active, baseline?.value ?? 0, energyColors.active)
      bars.push(
        used && used.lower !== null && used.upper !== null
          ? { ...bar, lower: this.width(used.lower), upper: this.width(used.upper) }
          : bar,
      )
    }
    if (bars.length === 0) return null
    // The bracket runs from eaten to used, so in a surplus `from` lies to the right of `to`. It is
    // left out when the balance rounds to 0, to agree with the figure shown.
    return {
      label: [
        this.plotDescription('used', used, this.usedTarget),
        this.plotDescription('baseline', baseline),
        this.plotDescription('active', active),
      ].join('; '),
      bars,
      target: this.targetMark(this.usedTarget),
      bracket:
        consumed && used && balance && roundForDisplay(balance.value, kcal, null) !== 0
          ? { from: this.width(consumed.value), to: this.width(used.value) }
          : null,
    }
  }

  private width(energy: number): Percent {
    // Negative energies are drawn at the left edge. On a scale of 2700, 1000 kcal lies at about 37
    // percent.
    return (Math.max(0, energy) / this.scale) * 100
  }

  /**
   * The bounds are amounts, not positions, so they are shifted by the offset just like the value.
   * A range is drawn only if both bounds are known.
   */
  private bar({ value, lower, upper }: BoundedValue, offset: number, color: string | undefined): TrackBar {
    const range =
      lower === null || upper === null ? {} : { lower: this.width(offset + lower), upper: this.width(offset + upper) }
    return { from: this.width(offset), to: this.width(offset + value), color, ...range }
  }

  private targetMark(target: Target): Percent | Span | null {
    const bounds = targetBounds(target)
    if (!bounds) return null
    const [from, to] = [this.width(bounds[0]), this.width(bounds[1])]
    // A single figure has two equal ends and becomes one mark; a range becomes a span.
    return from === to ? from : { from, to }
  }

  /**
   * Accepts null, so that `plotDescription` can describe a missing amount without a check of its
   * own.
   */
  private labelOf(amount: Amount, unitLabel?: string): ValueRangeLabel {
    return new ValueRangeLabel(
      this.formatting,
      amount?.value ?? null,
      amount?.lower,
      amount?.upper,
      kcal,
      null,
      unitLabel,
    )
  }
}
