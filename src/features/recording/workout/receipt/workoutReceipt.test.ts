/*
 * Checks the figures and records of the receipt against one finished squat workout. It is built at
 * module level from the loaded English texts and shared by the tests, so a test that needs other
 * sets changes a clone.
 */
import { expect, it, onTestFinished } from 'vitest'
import { later } from '@/contract/workouts/workoutClocks'
import { loadLocaleMessages } from '@/core/locale/localisation'
import { text } from '@/core/locale/textAccess'
import { chooseUnits, poundsAndMiles } from '@tests/support/chosenUnits'
import { at, fieldValues, gymSource, startedWorkout } from '@tests/support/liveWorkout'
import { recordsReachedPerSet } from '../exercises/recordsReached'
import { receiptFigures, receiptRecords } from './workoutReceipt'

await loadLocaleMessages('en')

const session = startedWorkout(gymSource(['back_squat'], 4))
const squats = at(session.exercises)
// Three sets of five repetitions give 5 × (100 + 102.5 + 101) = 1,517.5 kg.
for (const [index, weight] of [100, 102.5, 101].entries()) {
  Object.assign(at(squats.sets, index), {
    values: fieldValues({ repetitions: 5, weight }),
    completedAt: session.startedAt,
  })
}
// The first set only equals the standing 100 kg, and the third beats it but not the 102.5 kg
// before it, so the second alone is marked.
Object.assign(at(session.bests), { heaviest: { value: 100 }, estimatedMax: { value: 117 } })
session.finishedAt = later(session.startedAt, 125_000)
const facts = { session, text, locale: 'en', completedExercises: 1 } as const

it('counts the completed sets, the time and what was lifted', () => {
  expect(receiptFigures(facts)).toEqual([
    { value: '3', label: 'Completed sets' },
    { value: '2:05', label: 'Elapsed time' },
    { value: '1,517.5', unit: 'kg', label: 'Volume' },
  ])
})

it('says when the volume counts warm-up sets, which no record does', () => {
  const withWarmUp = structuredClone(session)
  at(at(withWarmUp.exercises).sets).values.push({ fieldCode: 'set_role', value: 'warmup' })
  expect(receiptFigures({ ...facts, session: withWarmUp }).at(-1)).toMatchObject({
    value: '1,517.5',
    label: 'Volume including warm-up sets',
  })
})

it('marks only a set that beats both a standing record and the sets before it', () => {
  expect(recordsReachedPerSet(squats, at(session.bests)).bySet).toEqual({
    [at(squats.sets, 1).key]: ['heaviest', 'estimatedMax'],
  })
  expect(receiptRecords(facts).map(({ label, value, unit }) => `${label} ${value} ${unit}`)).toEqual([
    'Heaviest 102.5 kg',
    'Estimated max 120 kg',
  ])
})

it('tells the volume and the records in pounds to a person who lifts them', () => {
  // Registered before the units change, so that a failed expectation does not leave pounds to
  // later tests.
  onTestFinished(() => chooseUnits())
  chooseUnits(poundsAndMiles)
  expect(receiptFigures(facts).at(-1)).toEqual({ value: '3,345.5', unit: 'lb', label: 'Volume' })
  // Conversion comes before rounding: the 120 kg shown above would make 264.55 lb, and so 265.
  expect(receiptRecords(facts).map(({ value, unit }) => `${value} ${unit}`)).toEqual(['226 lb', '264 lb'])
})
