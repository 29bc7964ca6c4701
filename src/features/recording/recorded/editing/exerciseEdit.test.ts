// @vitest-environment happy-dom
import { flushPromises } from '@vue/test-utils'
import { describe, expect, it } from 'vitest'
import type { ExerciseEdit } from '@/contract/exercises/exerciseRecords'
import type { ExerciseEditDraft, RecordedEditField, SessionEditDraft } from '@/contract/reads/recordedEdits'
import { text } from '@/core/locale/textAccess'
import type { RecordingDraft } from '@/features/recording/logging/recordingDraft'
import { mountWithApp } from '@tests/support/mountWithApp'
import { createRecordedExerciseEditor } from '../recordedEditors'
import { exerciseEditDraft, exerciseEditFromDraft, hasExerciseEditChanges, isTooLargeToEdit } from './exerciseEdit'
import RecordedExerciseEditDialog from './RecordedExerciseEditDialog.vue'
import { sessionEditFromForm, sessionForm } from './sessionEdit'

/**
 * With integer false, a field without options is edited as a decimal, and one with options as a
 * choice among them.
 */
const field = (fieldCode: string, value: number | string | null, options: string[] = []): RecordedEditField => ({
  fieldCode,
  value,
  unit: null,
  scaleFamilyCode: null,
  required: false,
  integer: false,
  options: options.map((code) => ({ code, label: code })),
})
/**
 * The role is null, as in a set that was recorded without one.
 */
const setFields = (weight: number | null) => [field('weight', weight), field('set_role', null, ['working', 'warmup'])]
/**
 * The row with entry null holds the values of the exercise itself. The weights become the entries
 * 0, 1 and so on, so by default there are two sets, of 60 and 70.
 */
const exercise = (instanceId = 1, weights = [60, 70]): ExerciseEditDraft => ({
  recordId: 7,
  instanceId,
  exerciseCode: 'back_squat',
  label: 'Back squat',
  entryKind: 'set',
  activeEnergy: null,
  rows: [
    { entry: null, fields: [field('perceived_exertion', 7)] },
    ...weights.map((weight, entry) => ({ entry, fields: setFields(weight) })),
  ],
  entryFields: setFields(null),
})

describe('the edit of an exercise', () => {
  // Stops the test when the set is missing, so that a change cannot silently go nowhere.
  const second = (draft: RecordingDraft) => draft.entries[1] ?? expect.fail('There is no second set.')

  // Each case names a change to the draft and the members it adds to an otherwise empty edit. The
  // id 9 belongs to no saved entry and so marks a new set. In the last but one case it replaces
  // the second set: entry 1 is missing from the list, and the new set gets the role working
  // although only its weight was typed.
  it.each<[string, (draft: RecordingDraft) => unknown, Partial<ExerciseEdit>]>([
    ['nothing, although its sets were recorded without a role', () => undefined, {}],
    ['an empty new set', (draft) => draft.entries.push({ id: 9, values: {} }), {}],
    [
      'a decimal comma',
      (draft) => (second(draft).values.weight = '72,5'),
      { changes: [{ entry: 1, fieldCode: 'weight', value: 72.5 }] },
    ],
    [
      'a role',
      (draft) => (second(draft).values.set_role = 'warmup'),
      { changes: [{ entry: 1, fieldCode: 'set_role', value: 'warmup' }] },
    ],
    [
      'a cleared value',
      (draft) => (draft.values.perceived_exertion = ''),
      { changes: [{ entry: null, fieldCode: 'perceived_exertion', value: null }] },
    ],
    ['a note', (draft) => (second(draft).notes = 'Deep'), { entries: [{ entry: 0 }, { entry: 1, notes: 'Deep' }] }],
    ['a removed set', (draft) => draft.entries.pop(), { entries: [{ entry: 0 }] }],
    [
      'a new set',
      (draft) => draft.entries.splice(1, 1, { id: 9, values: { weight: '80' } }),
      {
        entries: [
          { entry: 0 },
          {
            entry: null,
            values: [
              { fieldCode: 'weight', value: 80 },
              { fieldCode: 'set_role', value: 'working' },
            ],
          },
        ],
      },
    ],
    ['the energy', (draft) => (draft.activeEnergy = '120'), { activeEnergy: { value: 120 } }],
  ])('tells of %s', (_, change, expected) => {
    // exercise() builds a new object on each call, so changing the draft cannot touch the saved
    // side of the comparison.
    const draft = exerciseEditDraft(exercise(), text)
    change(draft)
    const edit = exerciseEditFromDraft(exercise(), draft)
    expect(edit).toEqual({ instanceId: 1, changes: [], ...expected })
    expect(hasExerciseEditChanges(edit)).toBe(Object.keys(expected).length > 0)
  })

  it('is not offered beyond 100 sets', () => {
    expect(
      [100, 101].map((length) =>
        isTooLargeToEdit(
          exercise(
            1,
            Array.from({ length }, () => 20),
          ),
        ),
      ),
    ).toEqual([false, true])
  })
})

describe('the edit of a session', () => {
  // 2710 seconds are 45 minutes and 10 seconds, which matters for the first case below.
  const session = (...exercises: ExerciseEditDraft[]): SessionEditDraft => ({
    recordId: 7,
    occurredAt: { date: '2026-03-05', time: '18:00' },
    sessionTitle: 'Legs',
    durationSeconds: 2710,
    exercises,
    canAddExercises: true,
  })

  // The form shows whole minutes, so an unchanged 45 sends nothing and the odd ten seconds
  // survive. 90 minutes are 5400 seconds, 0 is raised to one minute, 2000 is cut to a day of
  // 86,400 seconds, and an emptied field clears the duration.
  it.each([
    ['45', undefined],
    ['90', 5400],
    ['0', 60],
    ['2000', 86_400],
    ['', null],
  ])('sends %j minutes as %j', (duration, durationSeconds) => {
    // toEqual treats an undefined member as absent, so the first case expects an empty edit.
    expect(sessionEditFromForm(session(), { ...sessionForm(session(), text), duration })).toEqual({ durationSeconds })
  })

  it('keeps what was typed with its exercise when the session is read again in another order', () => {
    const typed = sessionForm(session(exercise(1), exercise(2, [20]), exercise(3), exercise(5, [80])), text)
    // The drafts are found by instance id and not by position, where index 2 would be exercise 3.
    Object.assign(typed.drafts[2] ?? {}, { description: 'Slow' })
    typed.removed.push(1, 3)

    // Exercise 1 is gone, 4 is new, and 5 has another weight than before.
    const again = {
      ...session(exercise(2, [20]), exercise(3), exercise(4), exercise(5, [90])),
      durationSeconds: 3600,
      sessionTitle: 'Squat, Plank',
      sessionNotes: 'Written in another window',
    }
    // Only what was typed is sent. The new weight, duration, title and notes are taken over from
    // the second reading, since the form had not changed them, and the removal of exercise 1 falls
    // away with it.
    expect(sessionEditFromForm(again, sessionForm(again, text, typed))).toEqual({
      exercises: [{ instanceId: 2, changes: [], description: 'Slow' }],
      removeInstanceIds: [3],
    })
  })
})

it('holds the form as it was sent while nobody knows whether it has arrived', async () => {
  // A TypeError is what fetch rejects with when the network fails, which leaves open whether the
  // request arrived.
  const lost = () => Promise.reject(new TypeError('Failed to fetch'))
  const editor = createRecordedExerciseEditor({ load: async () => exercise(), save: lost, undo: lost })
  const dialog = mountWithApp(RecordedExerciseEditDialog, { props: { editor, text } })
  await editor.open(7, 1)
  await flushPromises()
  // Makes a change first, so that there is something to send.
  dialog.findComponent({ name: 'ExerciseRecordingEntry' }).vm.$emit('remove')
  await dialog.get('form').trigger('submit')
  await flushPromises()

  expect(dialog.get('[role="alert"]').text()).toBe(text('common.saveUnconfirmed'))
  expect(dialog.get<HTMLInputElement>('.set-row input').element.disabled).toBe(true)
  // Submitting stays possible while the inputs are locked, so the same edit can be sent again.
  expect(dialog.get<HTMLButtonElement>('button[type="submit"]').element.disabled).toBe(false)
})
