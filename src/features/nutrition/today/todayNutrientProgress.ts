import { TargetAttainment, ThresholdOperator } from '@/contract/records/target'
import { dotted } from '@/foundation/formatting/dotted'
import type { Formatter } from '@/foundation/formatting/formatter'
import { ValueRangeLabel } from '@/foundation/formatting/valueRangeLabel'
import type { Percent } from '@/foundation/kit/charts/plot'
import { isTooMuch, type TargetBounds, targetMet } from '@/foundation/targets/targetEvaluation'
import { LimitScale } from '../insights/nutritionScales'
import { statusKeys, targetColor, tooMuchKey } from '../insights/targetStates'

export interface NutrientTarget extends TargetBounds {
  readonly metricCode: string
  readonly label: string
  readonly unit: string
  readonly caution?: string | undefined
}

/** What was eaten of one nutrient so far today, against its target. */
export class TodayNutrientProgress {
  /** Null too where the target lacks its number. */
  private readonly goal: {
    readonly target: NutrientTarget
    readonly least: number | null
    readonly reference: number
  } | null

  constructor(
    readonly formatting: Formatter,
    readonly metricCode: string,
    readonly label: string,
    readonly unit: string | null,
    readonly total: { readonly value: number; readonly lower: number; readonly upper: number },
    target: NutrientTarget | null,
    /** Some meal, or some food in one, has no amount of it. */
    readonly partial: boolean,
  ) {
    const [least = null, reference = null] =
      target?.operator === ThresholdOperator.Range
        ? [target.lowerValue, target.upperValue]
        : [target?.value, target?.value]
    this.goal = target && reference !== null ? { target, least, reference } : null
  }

  get valueLabel(): string {
    const { value, lower, upper } = this.total
    return new ValueRangeLabel(this.formatting, value, lower, upper, this.unit, this.metricCode).intervalDescription()
  }

  get targetLabel(): string | null {
    return this.goal && this.formatting.text('nutrition.target', { value: this.formatting.target(this.goal.target) })
  }

  /** What is missing to the target, or the room that is left under a limit. Nobody is to fill up what may harm them. */
  get remainingLabel(): string | null {
    if (this.missing <= 0 || this.caution || this.metricCode === 'alcohol') return null
    const amount = new ValueRangeLabel(this.formatting, this.missing, null, null, this.unit, this.metricCode)
    return this.formatting.text('nutrition.remaining', { amount: amount.valueDescription() })
  }

  /** For a line without room for a caution, which therefore doesn't name a target that needs one. */
  get summary(): string {
    return [dotted(this.valueLabel, this.caution ? null : this.targetLabel), this.remainingLabel]
      .filter(Boolean)
      .join(' ')
  }

  /** What the person has to know beside the target. */
  get caution(): string | undefined {
    return this.goal?.target.caution
  }

  /** All that the row shows, in one sentence. */
  get description(): string {
    const facts = [this.label, this.valueLabel, this.targetLabel, this.statusLabel].filter(Boolean).join('. ')
    return [facts, this.remainingLabel, this.caution].filter(Boolean).join(' ')
  }

  get state(): 'on-target' | 'incomplete' | 'outside-target' | null {
    if (!this.goal) return null
    if (targetMet(this.total.value, this.goal.target)) return 'on-target'
    return this.missing > 0 ? 'incomplete' : 'outside-target'
  }

  get statusLabel(): string | null {
    if (!this.goal) return null
    if (this.state === 'incomplete') return this.formatting.text('nutrition.status.belowTarget')
    if (isTooMuch(this.total.value, this.goal.target)) return this.formatting.text(tooMuchKey)
    return this.formatting.text(statusKeys[this.goal.target.operator][this.state === 'on-target' ? 'met' : 'missed'])
  }

  get track() {
    if (!this.goal) return null
    const { target, least, reference } = this.goal
    const { value, lower, upper } = this.total
    const whole = reference > 0 ? reference : Math.max(upper, value, 1)
    const scale = new LimitScale().widenedFor([(Math.max(value, upper) / whole) * 100])
    const place = (amount: number): Percent => scale.position((amount / whole) * 100)
    const color = targetColor(
      this.state === 'outside-target' ? TargetAttainment.OutsideTarget : TargetAttainment.OnTarget,
      target,
    )
    const isRange = target.operator === ThresholdOperator.Range
    return {
      bars: [
        { to: place(value), lower: place(lower), upper: place(upper), color, partial: this.state === 'incomplete' },
      ],
      target: !isRange ? place(reference) : least === null ? null : { from: place(least), to: place(reference) },
    }
  }

  private get missing(): number {
    const least = this.goal?.least ?? null
    return least === null ? 0 : least - this.total.value
  }
}
