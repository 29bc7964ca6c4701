import { newton, type Values } from '../math/newton'
import { figureOf, type Figure } from './figure'
import type { Pose } from './pose'

/** Finds the free values of a pose from what must be true of it: each condition gives 0 when it is met. */
export function solve<const Guess extends readonly number[]>(
  guess: Guess,
  poseAt: (values: Values<Guess>) => Pose,
  conditions: (figure: Figure, values: Values<Guess>) => readonly number[],
): Pose & { readonly values: Values<Guess> } {
  const values = newton(guess, (tried) => conditions(figureOf(poseAt(tried)), tried))
  return { ...poseAt(values), values }
}
