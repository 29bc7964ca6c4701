/** Keeps the worst breach of each limit. */
export function findings() {
  const worst = new Map<string, { excess: number; text: string }>()

  function within(what: string, value: number, [low, high]: readonly [number, number], frame: number) {
    // NaN fails both comparisons and would pass as 0, so it counts as the worst breach there is.
    const excess = Number.isNaN(value) ? Infinity : value < low ? low - value : value > high ? value - high : 0
    // A value within its limits has an excess of 0 and is never stored; on a tie the earlier frame
    // stays.
    if (excess <= (worst.get(what)?.excess ?? 0)) return
    const limit = value < low ? `at least ${low}` : `at most ${high}`
    worst.set(what, { excess, text: `${what}: ${value.toFixed(1)} at frame ${frame} (${limit})` })
  }

  return {
    within,
    atMost: (what: string, value: number, limit: number, frame: number) =>
      within(what, value, [-Infinity, limit], frame),
    faults: () => [...worst.values()].map(({ text }) => text),
  }
}

export type Findings = ReturnType<typeof findings>
