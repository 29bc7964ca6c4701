/** One line of the table. */
export interface Cost {
  readonly what: string
  readonly value: number
  /** `×` is a ratio to the simplest thing of its kind, measured in the same run. */
  readonly unit: 'ms' | 'kB' | '×'
  /** At most this much would be good. */
  readonly aim?: number
}

export function median(values: readonly number[]): number {
  const middle = [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)]
  if (middle === undefined) throw new Error('There is nothing to take the median of.')
  return middle
}

/** The median time of a piece of work in milliseconds, once it has warmed up. */
export async function timeOf(work: () => unknown, runs = 15): Promise<number> {
  const times: number[] = []
  for (let run = -3; run < runs; run++) {
    const start = performance.now()
    await work()
    if (run >= 0) times.push(performance.now() - start)
  }
  return median(times)
}
