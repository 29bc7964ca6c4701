// @vitest-environment happy-dom
import { assert, expect, it, vi } from 'vitest'
import { reactive } from 'vue'
import { text } from '@/core/locale/textAccess'
import { measurementPreferences } from '@/foundation/formatting/measurementPreferencesStore'
import { mountWithApp } from '@tests/support/mountWithApp'
import { recordingField } from '@tests/support/recordingFields'
import PlannedExerciseList from './PlannedExerciseList.vue'
import { plannedExerciseForm } from './plannedExercises'

it('takes one set out of the exercise that it belongs to, and puts it back', async () => {
  // Each number becomes one set, and as all five differ, a set taken from the wrong place shows.
  const sets = (...repetitions: number[]) =>
    repetitions.map((value) => ({ values: [{ fieldCode: 'repetitions', value }] }))
  const definition = { entryKind: 'set' as const, fields: [recordingField('repetitions')], scales: [], variants: [] }
  // The list works on this reactive array, so planned() sees its changes. The definition is there
  // from the start, since loadExercise is a bare mock that delivers none.
  const exercises = reactive(
    [
      { exerciseCode: 'back_squat', prescription: { entries: sets(5, 6) } },
      { exerciseCode: 'bench_press', prescription: { entries: sets(7, 8, 9) } },
    ].map((exercise) => ({ ...plannedExerciseForm(exercise), definition })),
  )
  // Number makes the comparison independent of whether the form holds text or numbers.
  const planned = () => exercises.map(({ entries }) => entries.map(({ values }) => Number(values.repetitions)))
  const setup = { repository: { loadExercise: vi.fn() }, locale: 'en', text, exerciseLabel: (code: string) => code }
  const list = mountWithApp(PlannedExerciseList, {
    props: { setup, now: '2026-03-02T12:00:00Z', catalogue: undefined, modelValue: exercises } as never,
    provide: { [measurementPreferences as symbol]: { preferences: {} } },
  })
  const press = async (label: string, position = 0) => {
    // A button is found by its accessible name or by its visible text, and position chooses among
    // equal ones, counted from 0.
    const buttons = list
      .findAll('button')
      .filter((each) => [each.attributes('aria-label'), each.text()].includes(label))
    // A missing button fails here with its label instead of as an unclear error later.
    await (buttons[position] ?? assert.fail(`There is no “${label}”.`)).trigger('click')
  }
  // The fourth of all sets is the second of its exercise.
  await press('Details', 3)
  await press('Remove set 2')
  expect(planned()).toEqual([
    [5, 6],
    [7, 9],
  ])
  // The 8 must return between 7 and 9, not at the end.
  await press('Undo')
  expect(planned()).toEqual([
    [5, 6],
    [7, 8, 9],
  ])
})
