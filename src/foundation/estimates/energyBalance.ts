/*
 * Works out a day's intake minus its resting and active energy, with the uncertainty of the
 * result. Used energy is summed first, then negated and added to the intake, so that deviations
 * combine as for independent values. A separate sum over the recorded amounts keeps a spread even
 * when the balance itself has to give up its bounds.
 */
import { sumUncertainValues, type BoundedValue } from './boundedValue'
import { estimateAggregator, estimateOf } from './estimate'

export interface EnergyDay {
  readonly consumed: BoundedValue | null
  /** Resting energy. */
  readonly baseline: BoundedValue | null
  readonly active: BoundedValue | null
  readonly foodComplete: boolean
}

export interface DailyEnergyBalance {
  /**
   * Still present when just the intake is missing; null without resting or active energy.
   */
  readonly used: BoundedValue | null
  /** Intake minus used energy. */
  readonly balance: BoundedValue | null
  /** How wide the known part is uncertain, also on a day whose balance has no bounds. */
  readonly balanceUncertainty: { readonly lower: number; readonly upper: number; readonly partial: boolean } | null
  /**
   * False also when a bound is unknown, so it does not prove a surplus or a deficit.
   */
  readonly overlapsZero: boolean
}

/**
 * The bounds trade places: 1900 within 1800 to 2010 becomes -1900 within -2010 to -1800.
 * Unswapped, they would not contain the value, and `Estimate` would throw.
 */
const negated = (amount: BoundedValue): BoundedValue => ({
  ...amount,
  value: -amount.value,
  lower: amount.upper === null ? null : -amount.upper,
  upper: amount.lower === null ? null : -amount.lower,
})

export function energyBalance({ consumed, baseline, active, foodComplete }: EnergyDay): DailyEnergyBalance {
  const used = baseline && active ? sumUncertainValues([baseline, active]) : null
  if (!consumed || !baseline || !active || !used) {
    return { used, balance: null, balanceUncertainty: null, overlapsZero: false }
  }
  // Marking the intake partial makes the sum below drop both bounds, since unrecorded food could
  // add any amount.
  const intake = foodComplete ? consumed : { ...consumed, partial: true }
  const balance = sumUncertainValues([intake, negated(used)])
  // This sum ignores the partial marks, and an amount without bounds adds no deviation. If none
  // has bounds, both ends coincide and the uncertainty is reported as null.
  const spread = estimateAggregator.sum([
    estimateOf(consumed),
    estimateOf(baseline).scale(-1),
    estimateOf(active).scale(-1),
  ])
  const lower = balance?.lower ?? null
  const upper = balance?.upper ?? null
  return {
    used,
    balance,
    balanceUncertainty:
      spread && spread.lower !== spread.upper
        ? { lower: spread.lower, upper: spread.upper, partial: lower === null || upper === null }
        : null,
    overlapsZero: lower !== null && upper !== null && lower <= 0 && upper >= 0,
  }
}
