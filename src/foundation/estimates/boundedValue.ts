import { estimateAggregator, estimateOf } from './estimate'

export interface BoundedValue {
  readonly value: number
  /** Null where no bound is known. */
  readonly lower: number | null
  readonly upper: number | null
  readonly estimated?: boolean
  /** Some contributions are missing. */
  readonly partial?: boolean
}

const marks = (estimated: boolean, partial: boolean) => ({
  ...(estimated && { estimated }),
  ...(partial && { partial }),
})

/** The total of independent values: its deviations are the root sum of squares of theirs. */
export function sumUncertainValues(items: readonly BoundedValue[]): BoundedValue | null {
  const sum = estimateAggregator.sum(items.map(estimateOf))
  if (!sum) return null
  const partial = items.some((item) => item.partial)
  const isOpen = (bound: 'lower' | 'upper') => partial || items.some((item) => item.estimated && item[bound] === null)
  return {
    value: sum.value,
    lower: isOpen('lower') ? null : sum.lower,
    upper: isOpen('upper') ? null : sum.upper,
    ...marks(partial || items.some((item) => item.estimated), partial),
  }
}

/** The total with the widest possible range; a missing item makes it partial. */
export function sumBoundedValues(items: readonly (BoundedValue | null)[]): BoundedValue | null {
  const known = items.filter((item) => item !== null)
  if (known.length === 0) return null
  const total = (amount: (item: BoundedValue) => number) => known.reduce((sum, item) => sum + amount(item), 0)
  const bounded = known.some(({ lower, upper }) => lower !== null || upper !== null)
  return {
    value: total(({ value }) => value),
    lower: bounded ? total(({ lower, value }) => lower ?? value) : null,
    upper: bounded ? total(({ upper, value }) => upper ?? value) : null,
    ...marks(
      known.some((item) => item.estimated),
      known.length < items.length || known.some((item) => item.partial),
    ),
  }
}
