/*
 * Checks that a name or coordinates alone make a place, and that an empty object is refused at the
 * root.
 */
import { expect, test } from 'vitest'
import { parseIssues } from './parseIssues'
import { PlaceSchema } from './place'

test('a place needs a point or a name', () => {
  expect(parseIssues(PlaceSchema, { label: 'Gym' })).toEqual([])
  expect(parseIssues(PlaceSchema, { coordinates: { latitude: 47.4, longitude: 8.5 } })).toEqual([])
  expect(parseIssues(PlaceSchema, {})).toEqual(['Choose a point or enter a place name.'])
})
