// @vitest-environment happy-dom
import { flushPromises } from '@vue/test-utils'
import { describe, expect, it, vi } from 'vitest'
import { reactive, shallowReactive } from 'vue'
import type { Prescription } from '@/contract/exercises/prescription'
import { templatePrescription } from '@/contract/programmes/climbingTemplates'
import type { WorkoutSet } from '@/contract/workouts/workoutSession'
import { text } from '@/core/locale/textAccess'
import { exerciseProjects } from '@/features/insights/projects/projectService'
import type { RecordingDraft } from '@/features/recording/logging/recordingDraft'
import { boulderProject, englishFormatting, historyOf } from '@tests/support/exerciseHistories'
import { mountWithApp, setUpWithApp } from '@tests/support/mountWithApp'
import { boulderGrades, fieldValues, recordingField } from '@tests/support/recordingFields'
import ClimbingRecordingLog from '../recording/ClimbingRecordingLog.vue'
import { gradeText } from './climbChanges'
import ClimbingSessionLog from './ClimbingSessionLog.vue'
import { type ClimbingLogInputs, useClimbingLog } from './useClimbingLog'
import { projectPrefill } from './useLogProjects'

// Vitest hoists this call above the imports, so englishFormatting may only be read inside the
// inner function, which runs once a component or composable asks for its formatting.
vi.mock('@/features/library/exercises/useExerciseFormatting', () => ({
  useExerciseFormatting: () => englishFormatting,
}))

const fields = [
  recordingField('boulder_grade', { scaleFamilyCode: 'boulder_grade' }),
  recordingField('attempts', { valueKind: 'integer' }),
  recordingField('ascent_outcome', { valueKind: 'categorical' }),
]
/**
 * Open and empty unless told otherwise. A test that needs a planned climb adds its
 * prescriptionIndex, and one that needs a finished climb adds completedAt.
 */
const climb = (key: string, more: Partial<WorkoutSet> = {}): WorkoutSet => ({
  key,
  values: [],
  completedAt: null,
  ...more,
})
/**
 * Without a prescription the origin stays undefined, which makes the session a free one. The clock
 * is fixed, so timestamps do not depend on when the tests run.
 */
const inputsOf = (sets: WorkoutSet[], prescription?: Prescription): ClimbingLogInputs => ({
  exercise: { key: 'wall', exerciseCode: 'bouldering', values: [], sets, skipped: false },
  definition: { entryKind: 'problem', fields },
  origin: prescription && { prescription },
  scales: [boulderGrades],
  now: Date.parse('2026-03-05T18:00:00Z'),
  text,
})

/**
 * Plays the owner of the log. The composable keeps no climbs, so update has to write the exercise
 * back into the reactive inputs, or the next change would start from the old sets. Rests are
 * collected as they are asked for, undefined included.
 */
function openLog(sets: WorkoutSet[], prescription?: Prescription) {
  const inputs = shallowReactive(inputsOf(sets, prescription))
  const rests: unknown[] = []
  const { result } = setUpWithApp(() =>
    useClimbingLog(inputs, {
      update: (exercise) => (inputs.exercise = exercise),
      rest: (seconds) => rests.push(seconds),
    }),
  )
  return { log: result, rests, sets: () => inputs.exercise.sets }
}

/**
 * Two climbs, a and b, of one block. Their stored values already hold the planned number of
 * attempts while completedAt is null, which is the state in which those numbers are a target and
 * not a result.
 */
function openPlan(attempts: number, order?: 'rounds') {
  const plan = templatePrescription({
    blocks: [{ climbs: 2, attempts }],
    restSeconds: 240,
    attemptRestSeconds: 30,
    order,
  })
  const values = fieldValues({ attempts })
  return openLog(
    ['a', 'b'].map((key, prescriptionIndex) => climb(key, { prescriptionIndex, values })),
    plan,
  )
}

describe('a planned session', () => {
  // Six attempts earn five rests. Climb by climb, the 240 seconds come once, between a and b. In
  // rounds they come after each b that has another round to follow, and the 30 seconds lie between
  // a and b.
  it.each([
    { order: undefined, climbed: 'aaabbb', rests: [30, 30, 240, 30, 30] },
    { order: 'rounds' as const, climbed: 'ababab', rests: [30, 240, 30, 240, 30] },
  ])('in the order $climbed rests $rests, and not after the last attempt', ({ order, climbed, rests: expected }) => {
    const { log, rests, sets } = openPlan(3, order)
    let turns = ''
    // Only the first attempt, on a, is a send. It has to survive the two failed ones that follow
    // on a, so a ends as completed and b as attempted.
    for (const sent of [true, false, false, false, false, false]) {
      turns += log.current.value?.key
      log.attempt(sent)
    }
    // A seventh attempt, where two climbs of three have been made, has to change neither the
    // counts nor the rests.
    log.attempt(true)
    expect({ turns, rests }).toEqual({ turns: climbed, rests: expected })
    expect(sets().map(({ values }) => values)).toEqual([
      fieldValues({ attempts: 3, ascent_outcome: 'completed' }),
      fieldValues({ attempts: 3, ascent_outcome: 'attempted' }),
    ])
  })

  it('never takes the planned attempts for made ones, and rests for a send or a skip but not for a grade', () => {
    const { log, rests, sets } = openPlan(3)
    const first = () => sets()[0] ?? climb('missing')
    // textsOf leaves the planned 3 attempts out, so typing a grade stores the grade alone and
    // earns no rest.
    log.type(first(), { ...log.textsOf(first()), boulder_grade: 'font_boulder:6A' })
    expect([first().values, rests]).toEqual([fieldValues({ boulder_grade: 'font_boulder:6A' }), []])
    // With the planned 3 hidden, the climb has no attempts of its own, so the send brings the
    // count to 1.
    log.markSent(first(), true)
    expect(first().values).toContainEqual({ fieldCode: 'attempts', value: 1 })
    log.moveOn()
    // Marking a send names no length, hence the undefined. Moving on passes the plan's 240 seconds
    // and selects b, because leaving a climb counts as being done with it.
    expect([log.current.value?.key, rests]).toEqual(['b', [undefined, 240]])
  })
})

describe('a free session', () => {
  // The new climb takes over the grade only: neither the label "Roof" nor the two attempts and
  // their outcome may come along. Its key is random, so any string will do.
  it('counts typed attempts as tried, asks for no rest and starts the next climb at the same grade', () => {
    const first = climb('a', { label: 'Roof' })
    const { log, rests, sets } = openLog([first])
    log.type(first, { boulder_grade: 'font_boulder:7A', attempts: '2' })
    log.add()
    expect(sets()[0]?.values).toContainEqual({ fieldCode: 'ascent_outcome', value: 'attempted' })
    expect(sets()[1]).toEqual(climb(expect.any(String), { values: fieldValues({ boulder_grade: 'font_boulder:7A' }) }))
    expect(rests).toEqual([])
  })

  // Every climb is completed, so linking finds no blank one and would need a 101st. Removing one
  // leaves 99 and adding makes 100 again, which leaves the undo no room: the list still begins
  // with key 1.
  it('holds a hundred climbs at most, whether one is added, linked or brought back', () => {
    const { log, sets } = openLog(Array.from({ length: 100 }, (_, index) => climb(`${index}`, { completedAt: 'then' })))
    log.add()
    log.link({ projectId: 1, label: null, gradeValue: null }, undefined)
    expect(sets()).toHaveLength(100)
    log.remove(0)
    log.add()
    log.removal.undo()
    expect([sets().length, sets()[0]?.key]).toEqual([100, '1'])
  })

  // The roof replaces grade 2 by 6 on the blank climb. The second project finds a taken and gets a
  // new climb, without a grade since it has none itself. Linking the roof again adds nothing and
  // goes back to a.
  it('gives a project to the blank climb, then only selects it, and gives the next one a climb of its own', () => {
    const { log, sets } = openLog([climb('a', { values: fieldValues({ boulder_grade: 2 }) })])
    const roof = { projectId: 1, label: 'Roof', gradeValue: 6 }
    for (const project of [roof, { projectId: 2, label: null, gradeValue: null }, roof]) log.link(project, undefined)
    expect(sets()).toMatchObject([
      { key: 'a', label: 'Roof', project: { projectId: 1 }, values: fieldValues({ boulder_grade: 6 }) },
      { project: { projectId: 2 }, values: [] },
    ])
    expect(log.current.value?.key).toBe('a')
  })
})

// Step 5 is found on the second scale only, so it is written as V5. No scale has a step 5.8, so it
// falls back to the nearest label of the first scale, 7A.
it('writes a grade on a scale that has its step, and a nameless place as its coordinates', () => {
  const vScale = { scaleCode: 'v_boulder', label: 'V', values: [{ label: 'V5', value: 5 }] }
  const family = { ...boulderGrades, scales: boulderGrades.scales.with(1, vScale) }
  expect([4, 5, 5.8].map((value) => gradeText(family, value))).toEqual([
    'font_boulder:6A',
    'v_boulder:V5',
    'font_boulder:7A',
  ])
  const coordinates = { latitude: 47.1, longitude: 8.25 }
  expect(projectPrefill(undefined, { coordinates }).location).toBe('47.10000, 8.25000')
})

// The address without a scheme marks the field and emits nothing. The valid one clears the mark
// and is handed on without the spaces around it.
it('marks a link that is no web address and hands on only one that is', async () => {
  const log = mountWithApp(ClimbingSessionLog, { props: { ...inputsOf([climb('a')]), detailsOpen: true } })
  const link = log.get('input[type=url]')
  await link.setValue('example.com/route')
  expect([link.attributes('aria-invalid'), log.emitted('update')]).toEqual(['true', undefined])
  await link.setValue(' https://example.com/route ')
  expect(link.attributes('aria-invalid')).toBeUndefined()
  expect(log.emitted('update')).toMatchObject([[{ sets: [{ externalUrl: 'https://example.com/route' }] }, false]])
})

// A browser counts the clicks of a double tap in detail, so 1 and 2 stand for its two halves. If
// both counted, the first case could remove both climbs and the last one record two of the three
// planned attempts.
it.each([
  ['Remove boulder', [climb('a'), climb('b')], undefined],
  ['Mark as sent', [climb('a')], undefined],
  [
    'Attempted',
    [climb('a', { prescriptionIndex: 0 })],
    templatePrescription({ blocks: [{ climbs: 1, attempts: 3 }], restSeconds: 0, attemptRestSeconds: 0 }),
  ],
])('takes a double tap on "%s" for one tap', async (label, climbs, plan) => {
  const log = mountWithApp(ClimbingSessionLog, { props: { ...inputsOf(climbs, plan), live: true } })
  const { element } = log.get(`button[aria-label="${label}"]`)
  for (const detail of [1, 2]) element.dispatchEvent(new MouseEvent('click', { bubbles: true, detail }))
  expect(log.emitted('update')).toHaveLength(1)
})

// The first read fails and the second succeeds, so opening the list shows the retry button and
// pressing that loads the projects. Project 2 is set aside and must not be offered.
it('says that the projects could not be read, and offers the active ones at the next try', async () => {
  const projects = [boulderProject(1, []), boulderProject(2, [], { setAside: true })]
  const read = vi
    .fn()
    .mockRejectedValueOnce(new Error('Offline'))
    .mockResolvedValue({ input: historyOf('bouldering'), projects })
  const log = mountWithApp(ClimbingSessionLog, {
    props: inputsOf([]),
    provide: {
      [exerciseProjects as symbol]: { read, change: vi.fn() },
    },
  })
  for (const label of ['Project', 'Try again']) {
    await log.get(`button[aria-label="${label}"]`).trigger('click')
    await flushPromises()
  }
  expect(log.findAll('li').map((row) => row.text())).toEqual([expect.stringContaining('Project 1')])
  await log.get('li button').trigger('click')
  expect(log.emitted('update')).toMatchObject([[{ sets: [{ label: 'Project 1', project: { projectId: 1 } }] }, true]])
})

// The stored grade 6 is held as the text "6", which is also a label of the digits scale, where it
// means 2. It has to come out as 7A, the step with value 6. The undone entry returns to its old
// place with id 1 and its notes, so the entry added in the meantime needs an id of its own, 2.
it("keeps a draft's numbers and stored grades through removing, adding and undoing", async () => {
  const withDigits = { scaleCode: 'digits', label: 'Digits', values: [{ label: '6', value: 2 }] }
  const scales = [{ ...boulderGrades, scales: [...boulderGrades.scales, withDigits] }]
  const entries: RecordingDraft['entries'] = [
    { id: 0, values: { boulder_grade: '6' } },
    { id: 1, values: {}, notes: 'Wet' },
  ]
  const draft = reactive<RecordingDraft>({
    exerciseCode: 'bouldering',
    values: {},
    entries,
    variant: '',
    description: '',
  })
  const log = mountWithApp(ClimbingRecordingLog, {
    props: { modelValue: draft, fields, scales, text },
  })
  for (const label of [text('exercise.entries.problem.removeLast'), 'Add boulder', 'Undo'])
    await log.get(`button[aria-label="${label}"]`).trigger('click')
  expect(draft.entries).toMatchObject([
    { id: 0, values: { boulder_grade: 'font_boulder:7A' } },
    { id: 1, notes: 'Wet' },
    { id: 2, values: { boulder_grade: 'font_boulder:7A' } },
  ])
})
