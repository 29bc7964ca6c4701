/*
 * Looks up a field among the recorded values of one set and gives its total, or null when that
 * cannot be told. Sides take precedence: once one is recorded, neither the unsided value nor the
 * intervals are used.
 */
import { numericValue } from '../numbers/finiteNumber'

export interface FieldAmount {
  readonly fieldCode: string
  readonly value: number | string | null
}

const sidedFields = new Set(['repetitions', 'duration'])
/**
 * Other fields, such as weight, keep their amount whatever the intervals say.
 */
const repeatedFields = new Set(['duration', 'distance', 'moving_duration', 'elevation_gain', 'elevation_loss'])

/** What one recorded set adds to the total of a field: both sides together, or every interval of it. */
export function fieldTotalValue(values: readonly FieldAmount[], fieldCode: string): number | null {
  const find = (code: string) => values.find((value) => value.fieldCode === code)

  if (sidedFields.has(fieldCode)) {
    const right = find(`${fieldCode}_right`)
    const left = find(`${fieldCode}_left`)
    if (right || left) {
      const sides = [numericValue(right), numericValue(left)]
      // One unreadable side makes the total null, so half a set does not pass for a whole one.
      return sides.reduce((sum, side) => (sum === null || side === null ? null : sum + side), 0)
    }
  }

  const amount = numericValue(find(fieldCode))
  const intervals = find('intervals')
  if (amount === null || !intervals || !repeatedFields.has(fieldCode)) return amount
  const times = numericValue(intervals)
  // 60 over 5 intervals gives 300; a count that is unreadable or below one gives null instead of a
  // zero total.
  return times !== null && times >= 1 ? amount * times : null
}
