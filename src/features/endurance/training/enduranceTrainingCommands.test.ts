// @vitest-environment happy-dom
import { afterEach, expect, it } from 'vitest'
import { computed, reactive } from 'vue'
import type { EnduranceTrainingRead } from '@/contract/endurance/trainingRead'
import { ExerciseRecordingError, RoutineError } from '@/contract/workouts/refusals'
import type { SavedRoutine } from '@/contract/workouts/routine'
import { CompanionRepositoryError } from '@/core/client/companionRepository'
import { loadLocaleMessages } from '@/core/locale/localisation'
import { type StorageSource, tabStorage } from '@/foundation/storage/deviceStorage'
import { manualAnswers } from '@tests/support/manualAnswers'
import { type EnduranceTrainingCommand, EnduranceTrainingCommands } from './enduranceTrainingCommands'

// The fallback text for a refusal is compared in English, so the messages must be loaded before a
// test runs.
await loadLocaleMessages('en')
afterEach(() => sessionStorage.clear())

const key = 'running:mobile:42'
/**
 * The commands differ in nothing but the request id, which tells them apart in the expectations.
 */
const routine = (requestId: string) =>
  ({ kind: 'routine', requestId, input: { title: 'Hills', exercises: [] } }) satisfies EnduranceTrainingCommand
const saved: SavedRoutine = {
  routineId: 7,
  version: 1,
  title: 'Hills',
  exercises: [],
} as Partial<SavedRoutine> as SavedRoutine
/**
 * The cursor serves as a mark to tell one read from another.
 */
const training = (nextRoutineCursor: string): EnduranceTrainingRead => ({
  routines: [],
  nextRoutineCursor,
  sessions: [],
  programme: null,
  evidence: { linkedSessionCount: 0, skippedSessionCount: 0, recordIds: [] },
})

/**
 * Reads and writes wait until a test answers them, so it decides the order in which they settle. A
 * second call on the same storage acts as the page after a reload.
 */
function start(storage: StorageSource = tabStorage) {
  const reads = manualAnswers<EnduranceTrainingRead>()
  const writes = manualAnswers<SavedRoutine>()
  const repository = { read: reads.ask, saveRoutine: writes.ask, programme: writes.ask, schedule: writes.ask }
  return { reads, writes, commands: new EnduranceTrainingCommands(repository, key, storage) }
}

it('stores a command before it is sent, and stays busy until the new model is there', async () => {
  const { reads, writes, commands } = start()
  const savedRoutine = computed(() => commands.savedRoutine)
  // Nothing is given and nothing is pending, so there is nothing to send. Reading the computed
  // value now also caches its null, so the later check shows that `savedRoutine` is reactive.
  expect([await commands.execute(), savedRoutine.value]).toEqual([false, null])
  const draft = reactive(routine('first'))
  const outcome = commands.execute(draft)
  // The pending and the stored command must be a copy, untouched by edits to the draft after it
  // was handed over.
  draft.input.title = 'Edited meanwhile'
  expect(commands.pending).toEqual(routine('first'))
  expect(sessionStorage.getItem(key)).toBe(JSON.stringify(routine('first')))
  await writes.answer(saved)
  // The write is confirmed but the read after it is still open, and until then a second command is
  // turned away.
  expect(commands.busy).toBe(true)
  expect(await commands.execute(routine('second'))).toBe(false)
  await reads.answer(training('new'))
  expect([await outcome, commands.busy, savedRoutine.value, sessionStorage.getItem(key)]).toEqual([
    true,
    false,
    saved,
    null,
  ])
  expect(writes.calls).toHaveLength(1)
})

// These errors are no refusals, so the command stays stored and has to go out again.
it.each([
  new CompanionRepositoryError('temporarily_unavailable'),
  new CompanionRepositoryError('unauthenticated'),
  new Error('Saved routine was not returned.'),
])('after "%s" and a reload, sends the same command in place of a new one', async (error) => {
  const before = start()
  void before.commands.execute(routine('first'))
  await before.writes.fail(error)
  expect(before.commands).toMatchObject({ failed: true, busy: false, rejection: null, savedRoutine: null })
  const after = start()
  void after.commands.execute(routine('second'))
  // The request id is that of the first command, so the repeated send can be matched with the
  // earlier attempt.
  expect(after.writes.calls).toEqual([[routine('first').input, 'first']])
})

// The first three errors bring their own reason; the last two have none and get the common text.
it.each([
  [new RoutineError('The title is taken.'), 'The title is taken.'],
  [new ExerciseRecordingError('That day has passed.'), 'That day has passed.'],
  [new CompanionRepositoryError('conflict', 'Changed elsewhere.'), 'Changed elsewhere.'],
  [new CompanionRepositoryError('not_found'), 'This was not accepted, so nothing has changed.'],
  [new CompanionRepositoryError('not_eligible'), 'This was not accepted, so nothing has changed.'],
])('drops a command refused with "%s", even when the next read fails', async (error, rejection) => {
  const { reads, writes, commands } = start()
  const outcome = commands.execute(routine('first'))
  await writes.fail(error)
  await reads.fail()
  expect([await outcome, sessionStorage.getItem(key)]).toEqual([false, null])
  // The failed read neither brings the command back nor wipes out the reason for the refusal.
  expect(commands).toMatchObject({ pending: null, rejection, failed: true, busy: false })
})

// Broken JSON, a value that is no object and an unknown kind must each be passed over without
// throwing.
it.each(['{', '7', '{"kind":"unknown","input":{}}'])('starts free with %s in the storage', (text) => {
  sessionStorage.setItem(key, text)
  expect(start().commands.pending).toBeNull()
})

// The storage throws as soon as it is asked for, and the command must still go through.
it('works without a storage, and keeps the newer of two reads', async () => {
  const { reads, writes, commands } = start(() => {
    throw new Error('Forbidden')
  })
  void commands.refresh()
  const outcome = commands.execute(routine('first'))
  await writes.answer(saved)
  await reads.answer(training('newer'))
  // The index picks the first read, which is answered last; its older model must not replace the
  // newer one.
  await reads.answer(training('older'), 0)
  expect([await outcome, commands.data?.nextRoutineCursor, commands.loading]).toEqual([true, 'newer', false])
})
