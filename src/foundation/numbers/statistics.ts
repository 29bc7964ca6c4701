export const clamp = (value: number, minimum = -1, maximum = 1): number => Math.min(maximum, Math.max(minimum, value))

const minutesPerDay = 1440

/** The shorter way round the clock between two minutes of the day. */
export function circularMinuteDistance(a: number, b: number): number {
  const distance = Math.abs(a - b)
  return Math.min(distance, minutesPerDay - distance)
}

interface SleepTiming {
  readonly start: number
  readonly end: number
}

/** How far two nights lie apart, from their minutes of falling asleep and of waking. */
export const sleepTimingDistance = (a: SleepTiming, b: SleepTiming): number =>
  mean([circularMinuteDistance(a.start, b.start), circularMinuteDistance(a.end, b.end)])

export const sum = (numbers: readonly number[]): number => numbers.reduce((total, number) => total + number, 0)

/** Not a number for an empty list. */
export const mean = (numbers: readonly number[]): number => sum(numbers) / numbers.length

/** Not a number for an empty list. */
export function median(numbers: readonly number[]): number {
  const sorted = [...numbers].sort((a, b) => a - b)
  const middle = (sorted.length - 1) / 2
  return mean(sorted.slice(Math.floor(middle), Math.ceil(middle) + 1))
}

const orNull =
  (measure: (numbers: readonly number[]) => number) =>
  (numbers: readonly number[]): number | null =>
    numbers.length > 0 ? measure(numbers) : null

/** Null when nothing is known, which is not the same as 0 and, unlike NaN, can be sent and stored. */
export const sumOfKnown = orNull(sum)
export const meanOfKnown = orNull(mean)
export const medianOfKnown = orNull(median)

export const isPositiveNumber = (value: unknown): value is number =>
  typeof value === 'number' && Number.isFinite(value) && value > 0
