/*
 * Pins down how a typed query meets names, descriptions and filters, and which variant a match
 * opens. The first tests take the text helpers alone; the later ones mostly run one front lever
 * fixture with three variants through `matchExerciseSearch`. German words that stand nowhere in
 * the fixtures are found through the table of search terms.
 */
import { describe, expect, it } from 'vitest'
import type { ExerciseGuidance } from './guidance'
import { matchesSearch, matchExerciseSearch, normaliseSearchText, singularSearchWord } from './exerciseSearch'

it('reduces texts to plain words', () => {
  expect(normaliseSearchText('Straße  Überzug – Kurzhantel')).toBe('strasse uberzug kurzhantel')
  // Three-letter words keep their s, since `abs` and `bus` are no plurals; `ups` is the one
  // exception, and `press` is spared by its double s.
  const words = ['rows', 'dips', 'ups', 'press', 'abs', 'bus']
  expect(words.map(singularSearchWord)).toEqual(['row', 'dip', 'up', 'press', 'abs', 'bus'])
})

// Words may stand in any order but all must be found: `kreuzheben sumo` fails on `sumo` alone,
// while an empty query has no word that could fail.
it.each([
  ['pull ups', 'Pull-up', true],
  ['pushup', 'Push-up', true],
  ['', 'Push-up', true],
  ['rumanisches', 'Rumänisches Kreuzheben', true],
  ['kreuzheben sumo', 'Rumänisches Kreuzheben', false],
])('"%s" finds "%s": %s', (query, text, found) => {
  expect(matchesSearch(query, [text])).toBe(found)
})

describe('the search for an exercise', () => {
  const itself = { variantCode: null, variantLabel: null }
  // Lats are primary and abs supporting, the difference on which the muscle filter test rests.
  const guidance: ExerciseGuidance = {
    difficulty: 'advanced',
    bodyAreas: [{ code: 'back', role: 'primary' }],
    muscles: [
      { code: 'lats', bodyArea: 'back', role: 'primary' },
      { code: 'abs', bodyArea: 'core', role: 'supporting' },
    ],
    visualization: null,
    equipment: ['pull_up_bar'],
    instructions: null,
  }
  const frontLever = {
    code: 'front_lever',
    label: 'Front lever',
    description: 'Hold the body level.',
    guidance,
    variants: [
      { code: 'advanced_tuck', label: 'Advanced tuck' },
      { code: 'tuck', label: 'Tuck' },
      {
        code: 'with_band',
        label: 'With band',
        guidance: { equipment: ['pull_up_bar' as const, 'resistance_band' as const] },
      },
    ],
  }

  // `tuck` fits two variants and the first in the list wins; `level` stands in the description
  // only, so it leads to the exercise itself.
  it.each([
    ['front lever', itself],
    ['hangwaage', itself],
    ['level', itself],
    ['tuck', { variantCode: 'advanced_tuck', variantLabel: 'Advanced tuck' }],
    ['lever mit band', { variantCode: 'with_band', variantLabel: 'With band' }],
    ['squat', null],
  ])('"%s"', (query, match) => {
    expect(matchExerciseSearch(frontLever, query)).toEqual(match)
  })

  // The exercise itself lacks the band and drops out, so a variant is opened although the query
  // names none.
  it('opens the variant that alone passes a filter', () => {
    expect(matchExerciseSearch(frontLever, 'front lever', [], ['resistance_band'])?.variantCode).toBe('with_band')
    expect(matchExerciseSearch(frontLever, 'front lever', [], ['barbell'])).toBeNull()
  })

  it('counts supporting muscles only when asked', () => {
    const search = (muscle: string, supporting: boolean, difficulties: string[] = []) =>
      matchExerciseSearch(frontLever, '', ['back'], [], [], [muscle], supporting, difficulties)
    expect(search('lats', false)).toEqual(itself)
    expect(search('abs', false)).toBeNull()
    expect(search('abs', true)).toEqual(itself)
    expect(search('lats', false, ['beginner'])).toBeNull()
  })

  it('takes further texts of the caller into account', () => {
    expect(matchExerciseSearch(frontLever, 'calisthenics lever', [], [], ['Calisthenics'])).toEqual(itself)
    expect(matchExerciseSearch(frontLever, 'calisthenics lever')).toBeNull()
  })

  // Both objects share the code `push_up`, but `custom` cuts off the terms looked up by that code.
  it('knows the names of the service only for its own exercises', () => {
    const pushUp = { code: 'push_up', label: 'Knuckles' }
    expect(matchExerciseSearch(pushUp, 'liegestutz')).toEqual(itself)
    expect(matchExerciseSearch({ ...pushUp, custom: true }, 'liegestutz')).toBeNull()
  })

  it.each([
    ['running_session', 'laufen'],
    ['cross_country_skiing', 'langlauf'],
    ['calisthenics_session', 'eigengewicht'],
    ['suspension_chest_fly', 'fliegende'],
  ])('finds %s by its German name', (code, query) => {
    expect(matchExerciseSearch({ code, label: 'A label' }, query)).toEqual(itself)
  })
})
