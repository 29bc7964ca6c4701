/*
 * Checks how routines pass the coverage, exercise and metadata filters. One fixture with a primary
 * and a supporting muscle in the same body area serves the coverage cases, and each case names
 * only the filters it changes.
 */
import { expect, it } from 'vitest'
import type { RoutineCoverage } from '@/contract/workouts/routine'
import {
  type CoverageFilter,
  matchesCoverageFilter,
  matchesRoutineMetadata,
  routineHasExercises,
} from './routineFilters'

/**
 * The matching does not look at these numbers; they only complete the coverage type.
 */
const counts = { exerciseCount: 1, plannedSets: 3 }
const coverage: RoutineCoverage = {
  muscles: [
    { code: 'quadriceps', bodyArea: 'upper_legs', role: 'primary', ...counts },
    { code: 'hamstrings', bodyArea: 'upper_legs', role: 'supporting', ...counts },
  ],
  bodyAreas: [{ code: 'upper_legs', role: 'primary', ...counts }],
  unmappedExerciseCount: 0,
  equipment: ['barbell'],
}

// No filter lets even a routine without coverage through, while any chosen muscle shuts it out. In
// the long case one value of each list fits, which is enough; in the next the muscle fits but the
// area does not.
it.each<[Partial<CoverageFilter>, RoutineCoverage | undefined, boolean]>([
  [{}, undefined, true],
  [{ muscles: ['quadriceps'] }, undefined, false],
  [{ muscles: ['hamstrings'] }, coverage, false],
  [{ muscles: ['hamstrings'], supporting: true }, coverage, true],
  [{ muscles: ['neck', 'quadriceps'], areas: ['back', 'upper_legs'], equipment: ['box', 'barbell'] }, coverage, true],
  [{ muscles: ['quadriceps'], areas: ['back'] }, coverage, false],
  [{ equipment: ['no_equipment'] }, { ...coverage, equipment: null }, false],
])('any value of a filter will do, and all filters must hold: %j', (chosen, covered, expected) => {
  const filter = { muscles: [], supporting: false, areas: [], equipment: [], ...chosen }
  expect(matchesCoverageFilter(covered, filter)).toBe(expected)
})

it('asks for all chosen exercises, and for both the goal and the level', () => {
  const routine = { exercises: [{ exerciseCode: 'dip' }], metadata: { goal: 'strength', experience: 'beginner' } }
  expect([[], ['dip'], ['dip', 'row']].map((codes) => routineHasExercises(routine, codes))).toEqual([true, true, false])
  // Goal and level must both hold: the goal fits in both runs, and the level "advanced" alone
  // turns the second into false.
  expect([[], ['advanced']].map((levels) => matchesRoutineMetadata(routine, ['strength'], levels))).toEqual([
    true,
    false,
  ])
})
