// @vitest-environment happy-dom
import { expect, it, vi } from 'vitest'
import type { RoutineCommand } from '@/contract/workouts/routine'
import { text } from '@/core/locale/textAccess'
import { setUpWithApp } from '@tests/support/mountWithApp'
import { muscleEmphasis } from './muscleEmphasis'
import { useRoutineCommands } from './routineCommands'
import { routineDraftFromWorkout, routineSavePayload } from './routineDraft'
import { routineSummaryText } from './routineTexts'

// The 9 sets of a are the most and give 3. The 6 of b give 6 / 9 × 3 = 2, the 6 of c count as 3
// and give 1, and d has no planned sets and gives 0.
it('measures muscles against the most worked one, a supporting one counting half', () => {
  const muscle = (code: string, role: 'primary' | 'supporting', plannedSets: number | null) => ({
    code,
    role,
    plannedSets,
  })
  const muscles = [
    muscle('a', 'primary', 9),
    muscle('b', 'primary', 6),
    muscle('c', 'supporting', 6),
    muscle('d', 'primary', null),
  ]
  expect(muscleEmphasis(muscles)).toEqual({ a: 3, b: 2, c: 1, d: 0 })
})

// A line holding only a space still separates paragraphs. The point in 2.5 ends no sentence, as no
// space follows it. Sixty words without a full stop are cut at 177 characters, in the middle of
// the 36th word, and that broken word goes too, which leaves 35.
it.each([
  [' First.\n \nSecond.', 'First.'],
  [`Use 2.5 kg! ${'word '.repeat(50)}`, 'Use 2.5 kg!'],
  ['word '.repeat(60), `${'word '.repeat(35).trim()}…`],
  [undefined, ''],
])('summarises notes (%#)', (notes, summary) => expect(routineSummaryText(undefined, notes, text)).toBe(summary))

// The second set of the squats has no values and must leave no row, and the title of 200
// characters is cut to 160. A single exercise with another schema is enough for null.
it('makes a routine only of a workout in sets', () => {
  const values = [{ fieldCode: 'repetitions', value: 5 }]
  const squats = {
    exerciseCode: 'back_squat',
    schemaCode: 'strength_set',
    values: [],
    entries: [{ values }, { values: [] }],
  }
  expect(routineDraftFromWorkout({ title: 'x'.repeat(200), exercises: [squats] })).toEqual({
    title: 'x'.repeat(160),
    exercises: [{ exerciseCode: 'back_squat', prescription: { entries: [{ values }] } }],
  })
  expect(
    routineDraftFromWorkout({ title: 'Mixed', exercises: [squats, { ...squats, schemaCode: 'timed_hold' }] }),
  ).toBeNull()
})

it('sends nothing blank', () => {
  const exercises = [{ exerciseCode: 'plank', notes: ' ', prescription: { supersetGroup: ' ' } }]
  // toStrictEqual also notices keys that are set to undefined, so this shows that the blank ones
  // are really gone.
  expect(routineSavePayload({ title: ' Core ', notes: '', exercises })).toStrictEqual({
    title: 'Core',
    exercises: [{ exerciseCode: 'plank', prescription: {} }],
  })
})

it('repeats a failed command only for the same action, routine and version, and not once it is dropped', async () => {
  // Each call fails with no answer from the service, so the outcome stays unknown and the command
  // stays pending.
  const save = vi.fn((_command: RoutineCommand) => Promise.reject(new Error('offline')))
  const { result: commands } = setUpWithApp(() => useRoutineCommands(save, vi.fn()))
  const routine = { routineId: 1, expectedVersion: 1 }
  await commands.send({ action: 'delete', ...routine })
  await commands.retry()
  // Another action than the pending one, so it must not go out under the id of the delete.
  await commands.send({ action: 'refresh', ...routine })
  commands.drop()
  expect(commands.pending).toBe(false)
  await commands.send({ action: 'refresh', ...routine })
  const ids = save.mock.calls.map(([{ requestId }]) => requestId)
  // indexOf gives the first call that used an id. 'delete 0' twice means that the retry reused the
  // id of the first call, and 'refresh 3' that the same change got a new one after the drop.
  expect(save.mock.calls.map(([{ action, requestId }]) => `${action} ${ids.indexOf(requestId)}`)).toEqual([
    'delete 0',
    'delete 0',
    'refresh 2',
    'refresh 3',
  ])
})
