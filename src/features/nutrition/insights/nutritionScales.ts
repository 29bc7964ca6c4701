import type { Formatter } from '@/foundation/formatting/formatter'
import { paddedScaleMaximum, type Percent } from '@/foundation/kit/charts/plot'
import { clamp } from '@/foundation/numbers/statistics'

/** How far a value lies from its target, in percent; the target is in the middle. */
export class AttainmentScale {
  constructor(
    readonly formatting: Formatter,
    readonly maximumDeviationPercent = 30,
  ) {
    if (maximumDeviationPercent <= 0) throw new Error('The attainment scale must have a positive extent.')
  }

  get ticks() {
    return [-1, -0.5, 0, 0.5, 1].map((share) => {
      const deviation = share * this.maximumDeviationPercent
      const isTarget = share === 0
      const label = isTarget
        ? this.formatting.text('nutritionPresentation.targetMark')
        : `${share < 0 ? '−' : '+'}${Math.abs(deviation)}%`
      return { label, position: this.position(deviation), isTarget }
    })
  }

  get accessibleDescription(): string {
    return this.formatting.text('nutritionPresentation.sharedScale', { percent: this.maximumDeviationPercent })
  }

  position(deviation: number): Percent {
    return 50 + clamp(deviation / this.maximumDeviationPercent, -1, 1) * 50
  }

  isBelow(deviation: number | null): boolean {
    return deviation !== null && deviation < -this.maximumDeviationPercent
  }

  isAbove(deviation: number | null): boolean {
    return deviation !== null && deviation > this.maximumDeviationPercent
  }
}

/** How much of a limit is used, in percent, with room beyond the limit. */
export class LimitScale {
  constructor(readonly headroomPercent = 30) {
    if (headroomPercent <= 0) throw new Error('The limit scale must have positive headroom.')
  }

  get extent(): number {
    return 100 + this.headroomPercent
  }

  get limitPosition(): Percent {
    return this.position(100)
  }

  position(utilization: number): Percent {
    return (clamp(utilization, 0, this.extent) / this.extent) * 100
  }

  isAbove(utilization: number | null): boolean {
    return utilization !== null && utilization > this.extent
  }

  /** This scale, or a longer one where it needs that to show all of these. */
  widenedFor(utilizations: readonly (number | null)[]): LimitScale {
    const largest = Math.max(0, ...utilizations.map((utilization) => utilization ?? 0))
    return new LimitScale(Math.max(this.headroomPercent, paddedScaleMaximum(largest) - 100))
  }
}
