/*
 * Checks the merge of keyed lists from a fixed base 'a b', with one row for each way in which the
 * two sides can differ.
 */
import { expect, it } from 'vitest'
import { mergeKeyedList, mergeValue } from './workoutMerge'

/**
 * The first character is the key, the rest its value: 'b1' is item b, changed to 1.
 */
const list = (text: string) => text.split(' ').map((item) => ({ key: item.charAt(0), value: item.slice(1) }))

it.each([
  ['nothing changed here', 'a b', 'b1', 'b1'],
  ['reordered here, added there', 'b a', 'a b c', 'b a c'],
  ['removed here, changed there', 'a', 'a b1', 'a'],
  ['changed here, removed there', 'a1 b', 'a', 'a1 b'],
  ['changed on both sides', 'a1 b', 'a2 b2', 'a1 b2'],
])('merges a list: %s', (_name, local, remote, merged) => {
  expect(mergeKeyedList(list('a b'), list(local), list(remote), mergeValue)).toEqual(list(merged))
})
