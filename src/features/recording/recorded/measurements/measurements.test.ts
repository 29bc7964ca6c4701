/*
 * Checks the path from recorded values to what a person reads: the order of measurements, the
 * table of sets, the climbing totals and the text of grades. Some tests call the functions
 * directly, while others mount the component and read its cells, links and focus from the DOM.
 * `measured` builds the input for most of them, with numbers as values and strings as options.
 */
import { expect, it } from 'vitest'
import { defaultMeasurementPreferences } from '@/contract/exercises/measurementPreferences'
import { text } from '@/core/locale/textAccess'
import { recordableExercise } from '@/features/library/exercises/recordableExercise'
import { revealRecordedSession } from '@/foundation/history/revealRecordedSession'
import { mountWithApp } from '@tests/support/mountWithApp'
import { exercisesByCode } from '../../../../../service/catalogue/exerciseCatalogue'
import { climbingResult, summarizeClimbs } from './climbSummary'
import { displayFieldValues, type ShownMeasurement } from './displayFieldValues'
import { inOrderOfEmphasis, type MeasuredExercise } from './measurementGroups'
import RecordedExerciseMeasurements from './RecordedExerciseMeasurements.vue'

// @vitest-environment happy-dom
const measured = (values: Record<string, number | string>): ShownMeasurement[] =>
  Object.entries(values).map(([code, told]) => ({
    code,
    label: code,
    text: String(told),
    unit: 's',
    ...(typeof told === 'number' ? { value: told } : { option: told }),
  }))
const squat = { exerciseCode: 'back_squat', schemaCode: 'strength_set' }
const run = { exerciseCode: 'easy_run', schemaCode: 'endurance' }

// In the first run the moving time equals the duration and is dropped along with the energy; in
// the second, 1750 differs from 1800 and stays, last. The squat keeps its set role because it has
// repetitions, which the plank lacks.
it.each<[MeasuredExercise, Record<string, number | string>, string[]]>([
  [run, { moving_duration: 1800, distance: 5, duration: 1800, total_energy: 9 }, ['duration', 'distance']],
  [run, { moving_duration: 1750, average_speed: 3, duration: 1800 }, ['duration', 'average_speed', 'moving_duration']],
  [squat, { set_role: 'warmup', repetitions: 5, weight: 60 }, ['weight', 'repetitions', 'set_role']],
  [{ exerciseCode: 'plank', schemaCode: 'timed_hold' }, { set_role: 'warmup', duration: 30 }, ['duration']],
])('orders the measurements of %j', (identity, values, codes) => {
  expect(inOrderOfEmphasis(identity, measured(values)).map(({ code }) => code)).toEqual(codes)
})

it('gives every set the columns of all, and links only web addresses', () => {
  // Only the second set has an exertion, so the first must show "-" in that column for the cells
  // to line up.
  const entries = [
    { values: measured({ weight: 60, repetitions: 5 }), externalUrl: 'javascript:alert(1)' },
    { values: measured({ weight: 70, repetitions: 3, perceived_exertion: 8 }), externalUrl: 'https://video.example/2' },
  ]
  const view = mountWithApp(RecordedExerciseMeasurements, {
    props: { identity: squat, values: [], entries, entryLabel: 'Set', text },
  })
  expect(view.findAll('[role=listitem]').map((row) => row.findAll('dd').map((cell) => cell.text()))).toEqual([
    ['60', '5', '-'],
    ['70', '3', '8 / 10'],
  ])
  // The `javascript:` address of the first set must give no link at all.
  expect(view.findAll('a').map((link) => link.text())).toEqual(['Set 2'])
})

it('says once what all hangs were set up with, and keeps what differs in their rows', () => {
  // Both hangs share the resistance mode and the time; only the edge depth differs, 20 against 15.
  const entries = [20, 15].map((depth) => ({
    values: measured({ hang_duration: 7, resistance_mode: 'added', edge_depth_left: depth }),
  }))
  const identity = { exerciseCode: 'hangboard_repeaters', schemaCode: 'hangboard_repeater_set' }
  const view = mountWithApp(RecordedExerciseMeasurements, {
    props: { identity, values: [], entries, entryLabel: 'Hang', text },
  })
  // "added" appears once, ahead of the rows. The hang time of 7 is equal in both but is no setup
  // code, so each row repeats it.
  expect(view.findAll('dd').map((cell) => cell.text())).toEqual(['added', '7', '20', '7', '15'])
})

it('lets a point of a chart lead to its own set', () => {
  const entries = [60, 70].map((weight) => ({ values: measured({ weight }) }))
  // Attached to the document because an element outside it can't take focus. The two attributes
  // carry the ids that the call below looks for.
  const view = mountWithApp(RecordedExerciseMeasurements, {
    props: { identity: squat, values: [], entries, entryLabel: 'Set', text },
    attrs: { 'data-exercise-session': 4, 'data-exercise-instance': 9 },
    attachTo: document.body,
  })
  // `entryIndex` counts from 0, so 1 means the second set.
  revealRecordedSession({ sessionIds: [4], records: [{ instanceId: 9, entryIndex: 1 }] }, document.body)
  expect(document.activeElement).toBe(view.findAll('[role=listitem]')[1]?.element)
})

it('spreads climbs over their grades, and finds the best that was sent', () => {
  // One climb without a grade, one that was tried but not sent, and two sends of the same grade,
  // of which the last doesn't tell its attempts.
  const climbs: Record<string, number | string>[] = [
    { attempts: 2 },
    { boulder_grade: 9, attempts: 3, ascent_outcome: 'attempted' },
    { boulder_grade: 7, attempts: 1, ascent_outcome: 'flash' },
    { boulder_grade: 7, ascent_outcome: 'redpoint' },
  ]
  // Attempts are 2 + 3 + 1 = 6, incomplete because of the redpoint. The best is 7, since the 9 was
  // not sent. The maximum of 3 comes from grade 9 with 3 other attempts and no sends; grade 7
  // reaches only 0 + 2. Ungraded climbs sort last.
  expect(climbingResult(climbs.map((climb) => ({ values: measured(climb) })))).toMatchObject({
    climbs: 4,
    attempts: 6,
    incompleteAttempts: true,
    sends: 2,
    best: { value: 7 },
    maximum: 3,
    distribution: [
      { key: 'boulder_grade:7', sends: 2, otherAttempts: 0 },
      { key: 'boulder_grade:9', sends: 0, otherAttempts: 3 },
      { key: 'ungraded', otherAttempts: 2 },
    ],
  })
  // No climbs means unknown attempts, not 0, and yet nothing is incomplete.
  expect(summarizeClimbs([])).toEqual({
    climbs: 0,
    attempts: null,
    incompleteAttempts: false,
    sends: 0,
    bestSend: null,
  })
})

it('shows a grade on the preferred scale, whichever it was told on', () => {
  const bouldering = recordableExercise(exercisesByCode('en').get('bouldering') ?? null, text)
  const [family] = bouldering.scales
  // Takes a scale other than the one the grade is told on, so that the text has to be converted.
  const other = family?.scales.find(({ scaleCode }) => scaleCode !== 'font_boulder')?.scaleCode ?? null
  const values = [
    { fieldCode: 'boulder_grade', value: 'font_boulder:7A' },
    { fieldCode: 'duration', value: 90 },
    { fieldCode: 'attempts', value: 2 },
    { fieldCode: 'ascent_outcome', value: 'completed' },
  ]
  const shown = displayFieldValues(values, bouldering.fields, bouldering.scales, text, {
    ...defaultMeasurementPreferences,
    boulderGradeScale: other,
  })
  // 90 seconds are 1.5 minutes, rounded to 2.
  expect(shown.map((value) => value.text)).toEqual(['V6', '2 min', '2 attempts', 'Sent'])
  // The same grade, asked for on its own scale, comes back as it was told.
  expect(summarizeClimbs([{ values }], family, 'font_boulder').bestSend).toBe('7A')
})
