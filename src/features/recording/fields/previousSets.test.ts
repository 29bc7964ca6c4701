/*
 * Checks how sets take over weights from last time. Warm-ups are matched with warm-ups and all
 * other sets with each other, by their place within that group. The same matching then tells which
 * weights are still last time's and may be swapped when a set changes its kind.
 */
import { expect, it } from 'vitest'
import type { FieldValue } from '@/contract/exercises/exerciseFields'
import { SetRole } from '@/contract/workouts/setEntry'
import { earlierSets, prefillFromPreviousSets, repeatedLoadFields, withValuesOfItsKind } from './previousSets'

/**
 * Without a weight the entry is left out entirely, since prefilling skips a set that already has a
 * load.
 */
const set = (weight?: number, role?: SetRole) => {
  const values: FieldValue[] = weight === undefined ? [] : [{ fieldCode: 'weight', value: weight }]
  return { values: role ? [...values, { fieldCode: 'set_role', value: role }] : values }
}
const { Warmup, Working, Failure } = SetRole

// In the first case the warm-up is skipped, leaving 135 and 140; the third set has no counterpart
// and repeats 140.
it.each([
  ['a working set from a working one', [set(95, Warmup), set(135, Working), set(140, Failure)], [135, 140, 140]],
  ['each from the one at its place, else from the last', [set(60), set(70)], [60, 70, 70]],
  ['nothing from mere warm-ups', [set(95, Warmup)], [undefined, undefined, undefined]],
])('proposes %s', (_, previous, weights) => {
  const sets = [set(), set(), set()]
  prefillFromPreviousSets(sets, previous)
  expect(sets.map(({ values }) => values[0]?.value)).toEqual(weights)
})

it('proposes a warm-up from a warm-up, and knows what is still last time’s', () => {
  const previous = [set(95, Warmup), set(135, Working)]
  const sets = [set(undefined, Warmup), set()]
  prefillFromPreviousSets(sets, previous)
  expect(sets.map(({ values }) => values.find(({ fieldCode }) => fieldCode === 'weight')?.value)).toEqual([95, 135])
  // The list is already matched to the sets by position, which is what repeatedLoadFields expects.
  const earlier = earlierSets(sets, previous)
  expect(sets.map((one, position) => repeatedLoadFields(one, position, earlier))).toEqual([['weight'], ['weight']])
})

// 135 equals last time's working weight, so it gives way to 95; 60 matches nothing and counts as
// typed.
it.each([
  ['the weight of last time’s warm-up', 135, [set(95, Warmup), set(135, Working)], 95],
  ['what was typed', 60, [set(95, Warmup), set(135, Working)], 60],
  ['what there is, without an earlier warm-up', 135, [set(135, Working)], 135],
])('gives a set that becomes a warm-up %s', (_, before, previous, after) => {
  // The stored set keeps its old role while the new values carry Warmup; that difference triggers
  // the exchange.
  const changed = set(before, Warmup).values
  expect(withValuesOfItsKind([set(before, Working)], 0, changed, previous)).toEqual(set(after, Warmup).values)
})
