export const sum = (numbers: readonly number[]): number => numbers.reduce((total, number) => total + number, 0)

/** What is known together; null when nothing is known, which is not the same as 0. */
export const sumOfKnown = (numbers: readonly number[]): number | null => (numbers.length > 0 ? sum(numbers) : null)

export const mean = (numbers: readonly number[]): number | null =>
  numbers.length > 0 ? sum(numbers) / numbers.length : null

export function median(numbers: readonly number[]): number | null {
  const sorted = [...numbers].sort((first, second) => first - second)
  return mean(sorted.slice((sorted.length - 1) >> 1, (sorted.length >> 1) + 1))
}
