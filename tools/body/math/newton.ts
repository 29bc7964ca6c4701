/*
 * Finds a root of several equations at once by Newton's method, with slopes measured rather than
 * derived. A round nudges the values one at a time to get the slopes, solves the linear system for
 * a step and tries that step at ever smaller shares. It ends when the combined error drops below
 * `goodEnough`, or throws after 60 rounds.
 */
import { indices, item } from './numbers'

export type Values<Guess extends readonly number[]> = { readonly [Index in keyof Guess]: number }

const probe = 0.01
const goodEnough = 0.002

/**
 * Gauss-Jordan elimination: clears a column above and below its pivot, so the last entry of a row
 * ends as its answer. Columns [2, 0] and [0, 4] with right side [2, 8] give [1, 2].
 */
function solveLinear(columns: readonly (readonly number[])[], right: readonly number[]): number[] {
  let rows = right.map((value, row) => [...columns.map((column) => item(column, row)), value])
  for (const column of indices(right.length)) {
    // Dividing by the largest remaining entry avoids a zero pivot where another row can serve and
    // limits rounding errors.
    const candidates = rows.slice(column).sort((a, b) => Math.abs(item(b, column)) - Math.abs(item(a, column)))
    const largest = item(candidates, 0)
    const pivot = largest.map((value) => value / item(largest, column))
    rows = [...rows.slice(0, column), ...candidates].map((row, index) =>
      index === column ? pivot : row.map((value, at) => value - item(row, column) * item(pivot, at)),
    )
  }
  return rows.map((row) => item(row, right.length))
}

/** Finds the values at which all errors vanish. There must be as many errors as values. */
export function newton<const Guess extends readonly number[]>(
  guess: Guess,
  errorsAt: (values: Values<Guess>) => readonly number[],
): Values<Guess> {
  const asValues = (values: readonly number[]) => values as Values<Guess>
  let values: readonly number[] = guess
  let errors = errorsAt(asValues(values))
  for (let round = 0; round < 60; round++) {
    const size = Math.hypot(...errors)
    if (size < goodEnough) return asValues(values)
    const slopes = values.map((_, free) =>
      errorsAt(asValues(values.map((value, index) => (index === free ? value + probe : value)))).map(
        (error, index) => (error - item(errors, index)) / probe,
      ),
    )
    const step = solveLinear(slopes, errors)
    const start = values
    // A full step can overshoot into a pose of another kind, such as a knee bent the other way.
    for (let share = 1; share > 1e-3; share /= 2) {
      // Shares run 1, ½, ¼ down to 1/512. If none shrinks the error, the last one tried still
      // stands and the next round starts there.
      values = start.map((value, index) => value - share * item(step, index))
      errors = errorsAt(asValues(values))
      if (Math.hypot(...errors) < size) break
    }
  }
  const list = (numbers: readonly number[]) => numbers.map((number) => number.toFixed(2)).join(', ')
  throw new Error(`No solution near ${list(guess)}: at ${list(values)} the errors are ${list(errors)}.`)
}
