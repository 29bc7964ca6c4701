// @vitest-environment happy-dom
import { expect, it, vi } from 'vitest'
import { setUpWithApp } from '@tests/support/mountWithApp'
import { fieldValues, strengthFields } from '@tests/support/recordingFields'
import { RecordCelebration } from '../recorded/recordCelebration'
import { type ManualLogSetup, useManualLog } from './useManualLog'
import { useRecordingChoice } from './useRecordingChoice'

const definition = { entryKind: 'set', fields: strengthFields } as const
const squat = { ...definition, exerciseCode: 'back_squat', label: 'Back squat' }

/**
 * Opens a log with one squat already in it. A test can replace any part of the setup through
 * change. The celebrate it returns is the injected one; the one handed to useManualLog directly is
 * a separate mock that isn't looked at.
 */
async function openLog(change: Partial<ManualLogSetup> = {}) {
  const save = vi.fn<ManualLogSetup['save']>(async () => ({ recordId: 7 }))
  const ask = vi.fn(async () => true)
  const celebrate = vi.fn()
  const setup = {
    save,
    timezone: 'Europe/Berlin',
    // Half past eleven at night in UTC is already 00:30 on the next day in Berlin, which in
    // March's first weeks is one hour ahead. The saved date and time must be the local ones.
    now: () => '2026-03-05T23:30:00Z',
    // These numbers fill the first set, so a log can be sent without typing anything.
    loadPrevious: async () => [{ values: fieldValues({ repetitions: 5, weight: 60 }) }],
    loadExercise: async () => definition,
    ...change,
  }
  const { result: log } = setUpWithApp(() => useManualLog(setup, { ask, celebrate: vi.fn(), onSaved: vi.fn() }), {
    provide: { [RecordCelebration as symbol]: { celebrate } },
  })
  await log.begin([squat], () => true)
  // Questions asked while the log opens don't count in the tests.
  ask.mockClear()
  return { log, save, ask, celebrate }
}

it('sends what the form holds, once for a double tap', async () => {
  const { log, save, celebrate } = await openLog()
  // Values filled in from last time aren't the person's own input, so they don't make the log
  // touched.
  expect(log.isTouched()).toBe(false)
  // The deadlift comes without fields, which leaves loadExercise to supply them.
  await log.add([{ exerciseCode: 'deadlift', label: 'Deadlift' }], vi.fn())
  Object.assign(log.form, { duration: '90', title: 'Legs' })
  expect(log.isTouched()).toBe(true)
  // The second submit starts before the first has finished, as with a double tap. The 90 minutes
  // typed above arrive as 5400 s.
  await Promise.all([log.submit(), log.submit()])
  const sets = { values: [], entries: [{ values: fieldValues({ repetitions: 5, weight: 60, set_role: 'working' }) }] }
  expect(save).toHaveBeenCalledExactlyOnceWith({
    ...sets,
    exerciseCode: 'back_squat',
    requestId: expect.any(String),
    occurredAt: { date: '2026-03-06', time: '00:30' },
    sessionTitle: 'Legs',
    durationSeconds: 5400,
    additionalExercises: [{ ...sets, exerciseCode: 'deadlift' }],
  })
  expect(celebrate).toHaveBeenCalledExactlyOnceWith(7)
})

it('repeats a lost request under its id without asking again, and sends nothing else', async () => {
  const { log, save, ask } = await openLog()
  save.mockRejectedValue(new Error('No signal'))
  // The first question is answered with no, so nothing is sent. Later ones fall back to yes.
  ask.mockResolvedValueOnce(false)
  await log.submit()
  expect(save).not.toHaveBeenCalled()
  await log.submit()
  await log.submit()
  // The time changes after a request was lost. The next submit still repeats the recording as
  // first sent, because that one may have arrived.
  log.form.time = '00:10'
  await log.submit()
  const [first, ...others] = save.mock.calls.map(([recording]) => recording)
  // Equality covers the request id too. Two questions for four submits means that only the
  // declined one and the first real one asked.
  expect(others).toEqual([first])
  expect(ask).toHaveBeenCalledTimes(2)
})

// Joining a recorded session and logging mindfulness are both saved like any other log; only the
// celebration is left out.
it.each([{ recordId: 3 }, { domain: 'mindfulness' }] as const)('celebrates nothing with %j', async (change) => {
  const { log, celebrate } = await openLog(change)
  await log.submit()
  expect(log.form.saved).toBe(true)
  expect(celebrate).not.toHaveBeenCalled()
})

it('starts no log for a choice that was closed meanwhile, and says when one cannot start', async () => {
  const startLog = vi.fn().mockRejectedValue(new Error('No signal'))
  const { result: choice } = setUpWithApp(() =>
    useRecordingChoice({ loadOptions: async () => [], loadExercise: async () => definition }, startLog),
  )
  // Not awaited yet, so that the reset falls while the exercise is still loading.
  const closed = choice.log([squat])
  choice.reset()
  await closed
  expect(startLog).not.toHaveBeenCalled()
  // This time nothing interrupts, startLog is reached and rejects, and the state has to show the
  // failure without staying in loading.
  await choice.log([squat])
  expect(choice.state).toMatchObject({ failed: true, loading: false })
})

it('logs a saved routine from a later page with its targets, and fails for one that is gone', async () => {
  const prescription = { entries: [{ values: fieldValues({ repetitions: 8 }) }] }
  const legs = { routineId: 2, title: 'Legs', exercises: [{ ...squat, variant: 'paused', prescription }] }
  // The routine is only on the second page, so it can be found only if the cursor of the first
  // page was passed on.
  const loadRoutines = vi
    .fn()
    .mockResolvedValueOnce({ routines: [], nextCursor: 'next' })
    .mockResolvedValueOnce({ routines: [legs], nextCursor: null })
  const startLog = vi.fn()
  const { result: choice } = setUpWithApp(() =>
    useRecordingChoice({ loadOptions: async () => [], loadExercise: async () => definition, loadRoutines }, startLog),
  )
  await choice.listRoutines()
  await choice.listRoutines(true)
  expect(loadRoutines).toHaveBeenLastCalledWith({ scope: 'all', after: 'next' })
  await choice.logRoutine('saved:2')
  // The routine's variant arrives as variantCode, the name that a selection uses, and its
  // prescription is handed on unchanged.
  expect(startLog).toHaveBeenCalledWith([{ ...squat, variantCode: 'paused', prescription }], 'Legs', expect.anything())
  // No page listed a routine 3, so the choice has to fail.
  await choice.logRoutine('saved:3')
  expect(choice.state.failed).toBe(true)
})
