/**
 * Holds a value with its bounds and combines such values on the assumption that their errors are
 * independent. Raw entries, whose bounds may be null, become checked estimates through
 * `estimateOf`; the aggregator then adds values plainly and deviations as a root sum of squares,
 * separately below and above. A coverage survives only where the combined inputs allow it.
 * Estimates are not changed after construction: scaling gives a new one, and totals are plain data
 * without a `scale` method.
 */
export class Estimate {
  constructor(
    readonly value: number,
    readonly lower = value,
    readonly upper = value,
    /** The probability that the true value lies within the bounds. */
    readonly coverageProbability?: number,
  ) {
    if (lower > value || upper < value) throw new Error('Uncertainty bounds must contain the point estimate.')
    // Written as a negation so that NaN, which fails both comparisons, is refused too.
    if (coverageProbability !== undefined && !(coverageProbability >= 0 && coverageProbability <= 1)) {
      throw new Error('Coverage probability must be between zero and one inclusive.')
    }
  }

  scale(factor: number): Estimate {
    if (!Number.isFinite(factor)) throw new Error('An estimate can only be scaled by a finite number.')
    // A negative factor reverses the ends: 4 to 7 times -1 gives -4 and -7, so they are put in
    // order again before the constructor checks them.
    const ends = [this.lower * factor, this.upper * factor]
    return new Estimate(this.value * factor, Math.min(...ends), Math.max(...ends), this.coverageProbability)
  }
}

/** A value with the range in which it plausibly lies, as plain data. */
export type EstimateRange = Omit<Estimate, 'scale'>

export interface AggregatedEstimate {
  readonly value: number
  readonly lower: number
  readonly upper: number
  /**
   * Undefined when the inputs support no common claim, which is not the same as a coverage of
   * zero.
   */
  readonly coverageProbability: number | undefined
  readonly model: 'independent_unbiased'
  readonly assumedCorrelation: number
}

/** Combines estimates whose errors are independent: their deviations add as a root sum of squares. */
export class EstimateAggregator {
  /**
   * Goes into each result as a label. The arithmetic does not read it, so another number here
   * would not change any bounds.
   */
  readonly assumedCorrelation = 0

  sum(estimates: readonly EstimateRange[]): AggregatedEstimate | undefined {
    return this.aggregate(estimates, 1)
  }

  mean(estimates: readonly EstimateRange[]): AggregatedEstimate | undefined {
    // An empty list gives a divisor of zero, but `aggregate` returns before it divides.
    return this.aggregate(estimates, estimates.length)
  }

  /**
   * The divisor applies to value and deviations alike. For 10 (8 to 12) and 20 (17 to 23) the
   * deviation is √13, about 3.61: the sum is 30 ± 3.61, the mean 15 ± 1.80.
   */
  aggregate(estimates: readonly EstimateRange[], divisor: number): AggregatedEstimate | undefined {
    if (estimates.length === 0) return undefined
    const value = estimates.reduce((total, estimate) => total + estimate.value, 0) / divisor
    const below = this.rootSumOfSquares(estimates.map((estimate) => estimate.value - estimate.lower)) / divisor
    const above = this.rootSumOfSquares(estimates.map((estimate) => estimate.upper - estimate.value)) / divisor
    return {
      value,
      lower: value - below,
      upper: value + above,
      coverageProbability: this.compatibleCoverage(estimates),
      model: 'independent_unbiased',
      assumedCorrelation: this.assumedCorrelation,
    }
  }

  rootSumOfSquares(numbers: readonly number[]): number {
    return Math.sqrt(numbers.reduce((total, number) => total + number * number, 0))
  }

  /** A combined coverage is claimed only where all uncertain estimates make the same symmetric claim. */
  compatibleCoverage(estimates: readonly EstimateRange[]): number | undefined {
    // Exact values add no deviation, so their coverage has no say.
    const uncertain = estimates.filter(({ value, lower, upper }) => lower !== value || upper !== value)
    const coverage = uncertain[0]?.coverageProbability
    // A single uncertain estimate passes its coverage on unchanged, even 0 or 1. With no uncertain
    // one the result is undefined.
    if (uncertain.length <= 1 || coverage === undefined) return coverage
    const agree = uncertain.every(({ value, lower, upper, coverageProbability }) => {
      const asymmetry = Math.abs(value - lower - (upper - value))
      // The tolerance absorbs floating-point rounding in the subtractions and grows with the
      // value; an exact comparison could reject ranges meant to be symmetric.
      return coverageProbability === coverage && asymmetry <= 8 * Number.EPSILON * Math.max(1, Math.abs(value))
    })
    return agree && coverage > 0 && coverage < 1 ? coverage : undefined
  }
}

export const estimateAggregator = new EstimateAggregator()

type Amount = number | null | undefined

/**
 * A given value wins, zero included. Otherwise both bounds are needed: 4 and 6 give 5, while 4
 * alone gives null.
 */
export function estimateMidpoint({
  value,
  lower,
  upper,
}: {
  value?: Amount
  lower?: Amount
  upper?: Amount
}): number | null {
  if (typeof value === 'number') return value
  return typeof lower === 'number' && typeof upper === 'number' ? (lower + upper) / 2 : null
}

export interface DatedEstimate {
  readonly date: string
  readonly value: number
  readonly lower?: number | null
  readonly upper?: number | null
  readonly coverageProbability?: number | null
}

/**
 * Null must become undefined so that the constructor's defaults apply; a null bound would count as
 * 0 in the arithmetic.
 */
export const estimateOf = ({ value, lower, upper, coverageProbability }: Omit<DatedEstimate, 'date'>): Estimate =>
  new Estimate(value, lower ?? undefined, upper ?? undefined, coverageProbability ?? undefined)

export function sumEstimatesByDate(entries: readonly DatedEstimate[]): Map<string, AggregatedEstimate> {
  const byDate = new Map<string, Estimate[]>()
  // The map keeps dates in the order in which they first appear, and the result inherits that
  // order.
  for (const entry of entries) byDate.set(entry.date, [...(byDate.get(entry.date) ?? []), estimateOf(entry)])
  const sums = new Map<string, AggregatedEstimate>()
  for (const [date, estimates] of byDate) {
    const sum = estimateAggregator.sum(estimates)
    // Each group holds at least one estimate, so the check serves the type and drops no date.
    if (sum) sums.set(date, sum)
  }
  return sums
}
