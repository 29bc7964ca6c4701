// @vitest-environment happy-dom
import { flushPromises } from '@vue/test-utils'
import { expect, it, vi } from 'vitest'
import type { PlanCommand } from '@/contract/workouts/planCommand'
import { text } from '@/core/locale/textAccess'
import type { ExercisePickerOption } from '@/features/library/picker/exercisePickerList'
import { setUpWithApp } from '@tests/support/mountWithApp'
import { plannedEntry, recentFirstExercises } from './plannedExercises'
import type { PlannerStart } from './plannerSetup'
import { useSessionPlanner } from './useSessionPlanner'

const repetitions = {
  fieldCode: 'repetitions',
  scope: 'entry',
  required: true,
  valueKind: 'integer',
  scaleFamilyCode: null,
}
/**
 * The set has a range but no values. The form has no place for ranges, so they show whether a
 * prescription was sent as it came or rebuilt.
 */
const ranged = {
  exerciseCode: 'back_squat',
  prescription: { entries: [{ values: [], ranges: [{ fieldCode: 'repetitions', lower: 5, upper: 8 }] }] },
}
const recurrence = { frequency: 'weekly' as const, interval: 1, weekdays: [1] }
/**
 * The series and its one session differ in title, time and number of exercises, so each test can
 * tell which of the two filled the form.
 */
const editing: PlannerStart = {
  initialPlan: {
    planId: 4,
    revision: 2,
    command: {
      requestId: '',
      title: 'Series',
      scheduledFor: { date: '2026-03-02', time: '18:00' },
      recurrence,
      exercises: [ranged],
    },
  },
  initialOccurrence: {
    planItemId: 9,
    date: '2026-03-23',
    time: '19:00',
    session: { title: 'One', exercises: [ranged, ranged] },
  },
}

/**
 * Opens a planner whose exercises all load the same definition, by default one with a required
 * repetitions field.
 */
async function planner(start: PlannerStart, definition: object = { entryKind: 'set', fields: [repetitions] }) {
  const saveSession = vi.fn(async (_command: PlanCommand) => ({ planId: 4, firstDate: '' }))
  const repository = {
    saveSession,
    loadRoutines: async () => ({ routines: [], nextCursor: null }),
    loadExercise: vi.fn().mockResolvedValue(definition),
  }
  const setup = {
    repository,
    timezone: 'Europe/Berlin',
    locale: 'en',
    // In Berlin this is 23:30 on Monday 16 March, so one hour later is already the next day.
    now: () => '2026-03-16T22:30:00Z',
    text,
    exerciseLabel: String,
  }
  const { result: opened } = setUpWithApp(() => useSessionPlanner({ ...setup, ...start }, vi.fn()))
  // Lets the definitions load before a test touches the form.
  await flushPromises()
  // sent is a function, so it reads the calls made up to the moment it is asked.
  return { ...opened, saveSession, sent: () => saveSession.mock.calls.map(([command]) => command) }
}

it('proposes the coming hour, and moves a single weekday with the date', async () => {
  // The given date is the 16th, but the coming hour falls on Tuesday the 17th at 00:30, and the
  // weekday goes with it.
  const { form } = await planner({ initialDate: '2026-03-16' })
  expect(form).toMatchObject({ date: '2026-03-17', time: '00:30', weekdays: [2] })
  // The date is emptied on the way, as it may be while someone types. The weekday must still move
  // to Friday, 5, afterwards.
  for (const date of ['', '2026-03-20']) {
    form.date = date
    await flushPromises()
  }
  expect(form.weekdays).toEqual([5])
})

it('says what is missing as long as it can’t be saved', async () => {
  const { form, add, missing, canSave } = await planner({})
  expect(missing.value).toBe('plans.create.needsExercise')
  // Each source has its own requirement, so the message changes with the source alone.
  form.source = 'routine'
  expect(missing.value).toBe('plans.create.needsRoutine')
  form.source = 'exercises'
  // No title is typed here, and yet saving becomes possible once an exercise is there.
  add({ exerciseCode: 'back_squat', label: 'Back squat' } as ExercisePickerOption)
  await flushPromises()
  expect([missing.value, canSave.value]).toEqual([undefined, true])
  // A title of blanks counts as missing.
  form.title = ' '
  expect([missing.value, canSave.value]).toEqual(['plans.create.needsTitle', false])
})

it('edits one session, and rebuilds only the exercise that was changed', async () => {
  const { form, submit, sent } = await planner(editing)
  // Only the second exercise is touched. The first keeps its signature and is sent with its range,
  // the second is rebuilt with the typed '6' as the number 6.
  Object.assign(form.exercises[1]?.entries[0] ?? {}, { values: { repetitions: '6' } })
  await submit()
  expect(sent()[0]).toMatchObject({ planId: 4, expectedRevision: 2, planItemId: 9, title: 'One' })
  // A single session has no rule for repeating, so the command must not carry the one of its
  // series.
  expect(sent()[0]).not.toHaveProperty('recurrence')
  expect(sent()[0]?.exercises.map(({ prescription }) => prescription.entries)).toEqual([
    ranged.prescription.entries,
    [{ values: [{ fieldCode: 'repetitions', value: 6 }] }],
  ])
})

it('keeps a stored grade whose number is the label of another grade', async () => {
  const grade = { ...repetitions, fieldCode: 'route_grade', scaleFamilyCode: 'route_grade' }
  // The stored 9 means 5c, but 9 is also the label of the grade with the value 30. Read as a
  // label, it would turn into that other grade.
  const values = [
    { value: 9, label: '5c' },
    { value: 30, label: '9' },
  ]
  const scales = [{ familyCode: 'route_grade', scales: [{ scaleCode: 'french_route', values }] }]
  const prescription = { entries: [{ values: [{ fieldCode: 'route_grade', value: 9 }] }] }
  const { form, submit, sent } = await planner(
    { initialSession: { title: 'Laps', exercises: [{ exerciseCode: 'climbing', prescription }] } },
    { entryKind: 'route', fields: [grade], scales },
  )
  await submit()
  // Another entry changes the signature, so the second save rebuilds the prescription. The grade
  // then names its scale, while the first save sent the bare 9 as it came.
  form.exercises[0]?.entries.push(plannedEntry())
  await submit()
  expect(sent().map(({ exercises }) => exercises[0]?.prescription.entries?.[0]?.values[0]?.value)).toEqual([
    9,
    'french_route:5c',
  ])
})

it('keeps both rests of a climbing session whose climbs were changed', async () => {
  // One rest lies on the prescription and the other within climbing; the rebuilt prescription
  // needs both.
  const rests = { restSeconds: 240, climbing: { attemptRestSeconds: 20, order: 'rounds' } } as const
  const prescription = { ...rests, entries: [{ values: [] }] }
  const { form, submit, sent } = await planner(
    { initialSession: { title: 'Rounds', exercises: [{ exerciseCode: 'bouldering', prescription }] } },
    { entryKind: 'problem', fields: [] },
  )
  // The added climb forces a rebuild. Without it the stored prescription would be sent unchanged
  // and prove nothing.
  form.exercises[0]?.entries.push(plannedEntry())
  await submit()
  expect(sent()[0]?.exercises[0]?.prescription).toMatchObject({ ...rests, entries: [{}, {}] })
})

it('fills the form from the plan when the whole series is chosen', async () => {
  const { form, submit, sent } = await planner(editing)
  // The form was filled from the session “One” with two exercises. The choice replaces this with
  // the plan's title, rule and single exercise.
  form.applyTo = 'series'
  await flushPromises()
  await submit()
  expect(sent()[0]).toMatchObject({ title: 'Series', recurrence, exercises: [ranged] })
  // A planItemId would limit the change to one session.
  expect(sent()[0]).not.toHaveProperty('planItemId')
})

it('takes back what was changed in a whole series', async () => {
  const interrupted = await planner(editing)
  interrupted.form.applyTo = 'series'
  // Both values differ from those of the plan and of the session, so neither can pass for the
  // restored ones.
  Object.assign(interrupted.form, { title: 'Changed', time: '07:00' })
  const draft = interrupted.draft()
  const { form, draftName, restore } = await planner(editing)
  // The name has to be the same for both planners, or a draft left by the first would not be found
  // by the second.
  expect(draftName).toBe(interrupted.draftName)
  if (draft) restore(draft)
  // Gives reactions to the restored choice time to run; the title and the time must outlast them.
  // The one exercise shows that the series was restored.
  await flushPromises()
  expect(form).toMatchObject({ applyTo: 'series', title: 'Changed', time: '07:00', exercises: [{}] })
})

it('repeats an unconfirmed save under its id, and sends nothing else', async () => {
  const { form, submit, sent, saveSession } = await planner(editing)
  // Every try fails without a clear answer, so the first command may have been carried out.
  saveSession.mockRejectedValue(new Error('offline'))
  for (const title of ['One', 'One', 'Other']) {
    form.title = title
    await submit()
  }
  const [first, ...others] = sent()
  // Three submits give two calls. The second equals the first, request id included, and the one
  // titled “Other” is never sent.
  expect([first?.title, others]).toEqual(['One', [first]])
})

it('offers the exercises of the last 30 days first, and the rest by name', () => {
  // At noon on 16 March, Walk is 1.5 days old and Squat 15.5. Row 2, at 31.5 days, is just too
  // old, and Tomorrow lies ahead, so both join the unused Row 10.
  const used = {
    'Row 10': undefined,
    'Row 2': '2026-02-13',
    Squat: '2026-03-01',
    Tomorrow: '2026-03-17',
    Walk: '2026-03-15',
  }
  const options = Object.entries(used).map(([label, lastUsedAt]) => ({ exerciseCode: label, label, lastUsedAt }))
  // The short labels '+' and '-' let one string show both the group and the order.
  const ordered = recentFirstExercises(options, 'en', '2026-03-16T12:00:00Z', { recent: '+', other: '-' })
  expect(ordered.map(({ groupLabel, label }) => `${groupLabel}${label}`)).toEqual([
    '+Walk',
    '+Squat',
    '-Row 2',
    '-Row 10',
    '-Tomorrow',
  ])
})
