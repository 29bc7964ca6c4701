/*
 * Writes a value with its optional bounds as a text: alone, as an interval, as a minimum, as an
 * energy balance or as a fuller description. The bounds count only when the `range` getter accepts
 * them, and that choice settles both the wording and the number of decimals. Numbers pass through
 * `display.number` on their way to `formatMetricValue`, so the fields keep the scale they were
 * given in. In each description a null value reads as not recorded, whatever its bounds.
 */
import { isBodyMeasurementCode } from '@/contract/records/bodyMeasurements'
import { unitLabel } from '../units/unitLabel'
import type { Formatter } from './formatter'
import { intervalFractionDigits } from '../units/displayPrecision'
import { formatMetricValue } from '../units/formatMetricValue'

const minusSign = '−'

type Amount = number | null

/** The texts of an uncertain value: the value, and the plausible range around it where one is known. */
export class ValueRangeLabel {
  constructor(
    readonly formatting: Formatter,
    readonly value: Amount,
    readonly lower: Amount = null,
    readonly upper: Amount = null,
    readonly unit: string | null = null,
    readonly metricCode: string | null = null,
    /** Replaces the unit, for one that is translated already. */
    readonly unitLabel?: string,
  ) {}

  get display() {
    return this.formatting.measurement(this.unit, this.metricCode)
  }

  get displayUnit(): string {
    const { unit } = this.display
    if (unit === 'kcal_day' || unit === 'kcal/day') return this.formatting.text('card.ui.value.unit.kcal_day')
    return unitLabel(unit)
  }

  get hasRange(): boolean {
    return this.range !== null
  }

  /**
   * Needs the value and both bounds; one bound alone is dropped. Bounds that both equal the value
   * add nothing, so 7 with 7 and 7 is shown as plain 7, while 7 with 7 and 9 stays a range.
   */
  private get range(): { readonly value: number; readonly lower: number; readonly upper: number } | null {
    const { value, lower, upper } = this
    if (value === null || lower === null || upper === null || (lower === value && upper === value)) return null
    return { value, lower, upper }
  }

  private get shownUnit(): string {
    // Only null or undefined falls back, so an empty label also replaces the unit.
    return this.unitLabel ?? this.displayUnit
  }

  digits(value: number): number {
    const code = this.metricCode ?? ''
    // The limit of 10 applies to the number as passed in, before `display.number`.
    return code === 'body_weight' || isBodyMeasurementCode(code) || Math.abs(value) < 10 ? 1 : 0
  }

  /** One number, by default without its unit. */
  format(value: number, unitLabel = '', isLeast = false): string {
    const { display, range } = this
    // With a range, the decimals come from its two bounds, so that the value and the bounds match
    // within one text.
    const maximumFractionDigits = range
      ? intervalFractionDigits(display.number(range.lower), display.number(range.upper))
      : this.digits(value)
    const shown = { value: display.number(value), unit: display.unit, metricCode: this.metricCode }
    return formatMetricValue(this.formatting.locale(), shown, { maximumFractionDigits, unitLabel, isLeast }) ?? ''
  }

  valueDescription(): string {
    return this.value === null ? this.formatting.text('common.notRecorded') : this.format(this.value, this.shownUnit)
  }

  intervalDescription(): string {
    if (!this.range) return this.valueDescription()
    return this.estimate(this.range, this.formatting.text('common.rangeJoin'))
  }

  /** Of a sum that is known only in part. */
  leastDescription(): string {
    const least = this.range?.lower ?? this.value
    return least === null ? this.valueDescription() : this.format(least, this.shownUnit, true)
  }

  /** Read as an energy balance: a deficit, a surplus, or a range that crosses zero. */
  balanceDescription(): string {
    const { value, formatting } = this
    if (value === null) return formatting.text('common.notRecorded')
    const { lower, upper } = this.range ?? { lower: value, upper: value }
    // A range that touches zero from below still counts as a deficit; the strict test on `lower`
    // keeps a plain zero out.
    if (upper <= 0 && lower < 0) {
      // The wording carries the sign, so the numbers are negated, which swaps the bounds: −500 to
      // −300 becomes 300 to 500.
      return formatting.text('valueRange.deficit', {
        amount: this.estimate({ value: -value, lower: -upper, upper: -lower }),
      })
    }
    if (lower >= 0 && upper > 0) {
      return formatting.text('valueRange.surplus', { amount: this.estimate({ value, lower, upper }) })
    }
    // Equal bounds that get this far are both zero, which is neither a deficit nor a surplus.
    if (lower === upper) return this.valueDescription()
    const signed = (bound: number) => {
      const amount = this.format(Math.abs(bound))
      // Compared as written, after rounding, so that 0.2 shown as 0 gets no sign.
      return amount === this.format(0) ? amount : `${bound < 0 ? minusSign : '+'}${amount}`
    }
    // An empty unit would leave a space at the end.
    return `${signed(lower)} ${formatting.text('common.rangeJoin')} ${signed(upper)} ${this.shownUnit}`.trimEnd()
  }

  accessibleDescription(): string {
    const { formatting, range } = this
    if (this.value === null) return formatting.text('common.notRecorded')
    const value = this.valueDescription()
    if (!range) return formatting.text('valueRange.exact', { value })
    const bounds = { lower: this.format(range.lower), upper: this.format(range.upper) }
    return formatting.text('valueRange.estimated', { value, ...bounds, unit: this.displayUnit }).trim()
  }

  private estimate(range: { value: number; lower: number; upper: number }, rangeJoin?: string): string {
    const { display } = this
    const shown = {
      value: display.number(range.value),
      lower: display.number(range.lower),
      upper: display.number(range.upper),
      unit: display.unit,
      metricCode: this.metricCode,
    }
    // Without a range the digits follow the value itself.
    const digits = this.range ? {} : { maximumFractionDigits: this.digits(range.value) }
    const options = { estimated: true, unitLabel: this.shownUnit, rangeJoin, ...digits }
    return formatMetricValue(this.formatting.locale(), shown, options) ?? ''
  }
}
