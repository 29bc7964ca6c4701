/*
 * Places daily energy balances as columns around a zero line. The constructor works out the
 * balances once and derives a single symmetric scale from the largest amount or range end. Columns
 * and axis labels are both placed through percent, so they agree only because they share that
 * scale, and it has to be set before either is read.
 */
import type { EnergyBalanceDay as HistoryDay } from '@/contract/reads/energyBalance'
import { type DailyEnergyBalance, energyBalance } from '@/foundation/estimates/energyBalance'
import type { Formatter } from '@/foundation/formatting/formatter'
import type { Column } from '@/foundation/kit/charts/columnShapes'
import { type AxisLabel, paddedScaleMaximum, type Percent, percentOf } from '@/foundation/kit/charts/plot'
import { EnergyBalanceDay, signedEnergy } from './energyBalanceDay'

/** The balance of each day, above or below a middle line. */
export class EnergyBalanceHistoryPresenter {
  /** The kilocalories from the middle to either edge. */
  readonly scale: number
  private readonly balances: readonly DailyEnergyBalance[]

  constructor(
    readonly history: readonly HistoryDay[],
    readonly formatting: Formatter,
  ) {
    this.balances = history.map(energyBalance)
    const reaches = this.balances.flatMap(({ balance, balanceUncertainty: range }) => [
      balance?.value,
      range?.lower,
      range?.upper,
    ])
    // Unknown amounts count as 0. The floor of 1 covers an empty or wholly unknown history, where
    // the logarithm of 0 below would give minus infinity.
    const largest = Math.max(1, ...reaches.map((energy) => Math.abs(energy ?? 0)))
    // The step is the power of ten at or below the largest amount: 2,340 gives 10 ** 3 = 1,000.
    this.scale = paddedScaleMaximum(largest, 10 ** Math.floor(Math.log10(largest)))
  }

  percent(energy: number): Percent {
    return percentOf(energy, -this.scale, this.scale)
  }

  get ticks(): AxisLabel[] {
    // Without a known balance the edges would carry numbers that rest on no data, so only zero is
    // labelled.
    const levels = this.balances.some(({ balance }) => balance) ? [this.scale, 0, -this.scale] : [0]
    return levels.map((energy) => ({ at: this.percent(energy), label: signedEnergy(this.formatting, energy) }))
  }

  get days(): (Column & { readonly description: string })[] {
    const { formatting } = this
    return this.history.map((day) => {
      const shown = new EnergyBalanceDay(day, formatting)
      const { balance, balanceUncertainty: range } = shown.analysis
      // A finished day puts false in the second place, which the filter removes before joining.
      const words = [
        formatting.date(day.date, { dateStyle: 'full' }),
        !day.complete && formatting.text('plans.today'),
        `${formatting.text('energyOverview.balance')}: ${shown.balanceRange() ?? formatting.text('energyOverview.balanceUnavailable')}`,
      ]
      // The balance is tested as an object, so a balance of exactly 0 still gets a position.
      return {
        value: balance && this.percent(balance.value),
        lower: range && this.percent(range.lower),
        upper: range && this.percent(range.upper),
        partial: !day.complete,
        current: !day.complete,
        label: formatting.date(day.date, { day: 'numeric' }),
        description: words.filter(Boolean).join('; '),
      }
    })
  }
}
