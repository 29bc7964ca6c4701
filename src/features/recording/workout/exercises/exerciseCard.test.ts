/*
 * Checks how an exercise's card words its planned targets and which fields it puts forward.
 * Workouts are started from a small source, so definition, exercise and plan belong together as
 * they do in a running session. The expected texts are English and depend on the chosen units.
 */
import { expect, it, onTestFinished } from 'vitest'
import { loadLocaleMessages } from '@/core/locale/localisation'
import { text } from '@/core/locale/textAccess'
import { chooseUnits, poundsAndMiles } from '@tests/support/chosenUnits'
import { at, startedWorkout } from '@tests/support/liveWorkout'
import { arrangeFields } from '@/features/recording/fields/fieldGrid'
import { cardFields, prominentFieldCodes, setTargets } from './exerciseCard'

// The expected texts need the English messages before any test runs.
await loadLocaleMessages('en')

/**
 * Each number makes one planned set with a weight range from 50 up to it.
 */
function targetsOf(uppers: number[]) {
  const entries = uppers.map((upper) => ({ values: [], ranges: [{ fieldCode: 'weight', lower: 50, upper }] }))
  const { definitions, exercises, snapshot } = startedWorkout({
    kind: 'exercises',
    title: 'Gym',
    exercises: [{ exerciseCode: 'back_squat', prescription: { entries } }],
  })
  return setTargets({ definition: at(definitions), exercise: at(exercises), origin: at(snapshot), text })
}

it('says a range that all sets share once, and differing ones under their sets', () => {
  expect(targetsOf([60, 60])).toEqual({ headingNotes: { weight: 'Target: 50–60' }, hints: [[], []] })
  // Differing upper bounds leave the heading empty, and each set then names its own range with the
  // unit.
  expect(targetsOf([60, 70])).toEqual({ headingNotes: {}, hints: [['Target 50 to 60 kg'], ['Target 50 to 70 kg']] })
})

it('names a target in the unit of its field', () => {
  // Registered before the change, so that the units are reset even if an expectation fails.
  onTestFinished(() => chooseUnits())
  chooseUnits(poundsAndMiles)
  // The plan holds kilograms: 50 is 110.2 lb, 60 is 132.3 lb and 70 is 154.3 lb.
  expect(targetsOf([60, 60]).headingNotes).toEqual({ weight: 'Target: 110.2–132.3' })
  expect(targetsOf([60, 70]).hints).toEqual([['Target 110.2 to 132.3 lb'], ['Target 110.2 to 154.3 lb']])
})

it.each([
  ['back_squat', ['weight', 'repetitions']],
  ['weighted_pull_up', ['added_load', 'repetitions']],
  ['chest_dip_weighted', ['added_load', 'repetitions']],
  ['pull_up', ['repetitions']],
])('asks in a set of %s for %j', (exerciseCode, codes) => {
  const { definitions, exercises } = startedWorkout({ kind: 'exercises', title: 'Gym', exercises: [{ exerciseCode }] })
  const definition = at(definitions)
  const fields = cardFields(definition, at(exercises)).entry
  const setup = { fields, entryKind: definition.entryKind, compact: true, text }
  const { prominent } = arrangeFields({ ...setup, prominentFieldCodes: prominentFieldCodes(definition) }, false)
  // The order counts as well: the load comes before the repetitions.
  expect(prominent.map(({ fieldCode }) => fieldCode)).toEqual(codes)
})
