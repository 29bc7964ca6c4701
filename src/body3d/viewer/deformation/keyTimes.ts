type Times = ArrayLike<number>

/** At least two times, each later than the one before. */
export function isTimeline(times: Times): boolean {
  for (let key = 1; key < times.length; key++) if (!((times[key] ?? 0) > (times[key - 1] ?? 0))) return false
  return times.length >= 2
}

/** The last of the keys `first` to `end - 1` that lies at or before the time and has a successor. */
export function keyBefore(times: Times, time: number, first = 0, end = times.length): number {
  let low = first
  let high = end - 1
  while (high - low > 1) {
    const middle = (low + high) >>> 1
    if ((times[middle] ?? 0) <= time) low = middle
    else high = middle
  }
  return low
}

/** How far the time lies between a key and the next, from 0 to 1. */
export function keyFraction(times: Times, key: number, time: number): number {
  const start = times[key] ?? 0
  return Math.min(1, Math.max(0, (time - start) / ((times[key + 1] ?? 0) - start)))
}

/** One value of a table of `width` values a key, blended linearly between a key and the next. */
export function blendKeys(values: Times, width: number, key: number, fraction: number, component: number): number {
  const from = values[key * width + component] ?? 0
  return from + ((values[(key + 1) * width + component] ?? 0) - from) * fraction
}
