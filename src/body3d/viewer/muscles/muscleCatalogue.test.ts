/*
 * Checks how the catalogue treats unknown codes and how extra options merge with its own.
 */
import { expect, it } from 'vitest'
import { muscleCodes, muscleLabel, muscleOptions, prefersFrontView } from './muscleCatalogue'

const text = (key: string) => key.replace('recovery.muscleNames.', 'the ')

// Every plain object inherits “constructor”, so a careless key lookup would take it for a muscle.
it.each(['wing', 'constructor'])('knows no muscle “%s”', (code) => {
  expect([muscleLabel(code, text), muscleLabel(code, text, 'Other')]).toEqual([code, 'Other'])
  expect(prefersFrontView(code)).toBe(false)
})

it('lets extra options replace and join those of the catalogue, sorted by label', () => {
  const replaced = { code: 'biceps_brachii', label: 'Upper arm', regions: [] }
  const added = { code: 'wing', label: 'Äußere Schwinge', regions: [] }
  const options = muscleOptions(text, [replaced, added])
  expect(options).toHaveLength(muscleCodes.length + 1)
  // Labels starting with “the” sort between “Äußere” and “Upper”, which puts the extras at both
  // ends.
  expect([options[0], options.at(-1)]).toEqual([added, replaced])
  expect(options).toContainEqual({ code: 'obliques', label: 'the obliques', regions: ['external_oblique'] })
})
