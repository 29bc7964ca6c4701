/*
 * Checks which workout ShownWorkout picks for a given address and the commands it produces, along
 * with the filters of the library. The clock and the time zone are fixed, so that "today" is 4
 * March in Berlin. One saved routine with id 5 is present throughout, while sessions are passed in
 * by the tests that need them.
 */
import { expect, it } from 'vitest'
import { endurancePlanExercise } from '@/contract/endurance/enduranceConversion'
import { enduranceTimedStep } from '@/contract/endurance/library'
import { runningLibrary } from '@/contract/endurance/runningLibrary'
import { findEnduranceSport } from '@/contract/endurance/sports'
import type { EndurancePlannedSession, EnduranceTrainingRead } from '@/contract/endurance/trainingRead'
import { englishFormatting } from '@tests/support/exerciseHistories'
import { builtInEnduranceEntry, filteredGroups, freeRunEntry } from './enduranceLibrary'
import { ShownWorkout, type WorkoutQuery } from './shownWorkout'

const { text } = englishFormatting
const sport = findEnduranceSport('running') ?? expect.fail('There is no running.')
const lasting = (seconds: number) => ({ steps: [enduranceTimedStep('run', 'work', seconds)] })

/**
 * The instance id is ten times the plan item id, so a test that mixed up the two would fail.
 */
const session = (planItemId: number, scheduledAt: string, status = 'pending'): EndurancePlannedSession => ({
  planId: 1,
  status,
  scheduledAt,
  title: `Run ${planItemId}`,
  prescription: lasting(600),
  plan: { planItemId, stateVersion: 2, plannedExerciseInstanceId: planItemId * 10 },
})

/**
 * The clock stands at 07:00 UTC, which is 08:00 in Berlin and therefore a morning.
 */
function shown(query: WorkoutQuery, sessions: EndurancePlannedSession[] = []) {
  const { exercises } = endurancePlanExercise('easy_run', 'Mine', lasting(900))
  const read: EnduranceTrainingRead = {
    routines: [
      {
        routineId: 5,
        version: 3,
        title: 'Mine',
        exercises: exercises.map((exercise) => ({ ...exercise, occurrenceKey: '', label: '', schemaCode: '' })),
      },
    ],
    sessions,
    evidence: { linkedSessionCount: 0, skippedSessionCount: 0, recordIds: [] },
  }
  return new ShownWorkout(query, read, { sport, text, timezone: 'Europe/Berlin', now: () => '2026-03-04T07:00:00Z' })
}

it('starts the oldest session that is due in the person’s time zone, else a free run', () => {
  // 23:30 UTC is already 00:30 on 5 March in Berlin, so this session is not due, although its UTC
  // date is today.
  const tomorrow = session(1, '2026-03-04T23:30:00Z')
  const sessions = [
    tomorrow,
    session(2, '2026-03-04T18:00:00Z'),
    session(3, '2026-03-03T18:00:00Z'),
    session(4, '2026-03-01T18:00:00Z', 'completed'),
  ]
  // Sessions 2 and 3 are both due, and 3 is a day older. Session 4 is older still, but completed.
  expect(shown({}, sessions).startSource()).toEqual({ kind: 'plan', planItemId: 3, expectedStateVersion: 2 })
  expect(shown({}, [tomorrow]).startSource()).toMatchObject({ kind: 'exercises', title: 'Morning run' })
  // The exercise instance wins over the planned value, so session 4 is shown rather than 3. A
  // completed session can be looked at but not started.
  expect(shown({ planned: '30', plannedExerciseInstanceId: '40' }, sessions)).toMatchObject({
    title: 'Run 4',
    canStart: false,
  })
  // Asking for a library workout keeps a due session from taking its place.
  expect(shown({ routine: 'easy-endurance' }, sessions).session).toBeUndefined()
})

it('starts and plans a saved routine by its reference', () => {
  const workout = shown({ routine: 'saved:5' })
  const routine = { routineId: 5, version: 3 }
  expect(workout.isBuiltIn).toBe(false)
  expect(workout.startSource()).toEqual({ kind: 'routine', ...routine })
  // A saved routine is scheduled by id and version, with no copy of its exercises.
  expect(workout.scheduleCommand('id', { date: '2026-03-05', time: '18:00' }).input).toMatchObject({
    routine,
    exercises: [],
  })
})

// A setting that the sport's library does not list is dropped without an error, and the saved
// prescription matches the shown one.
it.each([
  ['trail', 'trail'],
  ['moon', undefined],
])('saves a built-in workout with the setting %s as %s', (setting, saved) => {
  const workout = shown({ routine: 'easy-endurance', setting })
  expect(workout.prescription.setting).toBe(saved)
  expect(workout.saveCommand('id').input).toMatchObject({
    exercises: [{ prescription: { endurance: workout.prescription } }],
  })
})

// The search ignores case and outer spaces. The short filter still takes 1800 s but not 1801 s,
// and an unknown purpose matches nothing instead of everything.
it.each([
  [{ search: ' EASY CONTIN ' }, ['Easy continuous run']],
  [{ short: true, search: 'lasting' }, ['Lasting 1800']],
  [{ short: true, search: 'free run' }, []],
  [{ purpose: 'benchmark' }, ['Benchmark or race']],
  [{ purpose: 'nonsense' }, []],
])('filters the library by %j', (filter, titles) => {
  const free = freeRunEntry('running', text)
  const entries = [
    ...runningLibrary.routines.map((routine) => builtInEnduranceEntry(routine, text)),
    ...[1800, 1801].map((seconds) => ({ ...free, title: `Lasting ${seconds}`, prescription: lasting(seconds) })),
    free,
  ]
  const groups = filteredGroups(
    'running',
    entries,
    { search: '', purpose: '', short: false, ...filter },
    englishFormatting,
  )
  expect(groups.flatMap((group) => group.entries.map(({ title }) => title))).toEqual(titles)
})
