import { copySession } from '@/contract/workouts/sessionCopy'
import { clockToleranceMilliseconds, earliestClockChange, stopActivityClock } from '@/contract/workouts/workoutClocks'
import { isLiveWorkout, runningActivity } from '@/contract/workouts/workoutParts'
import { applyWorkoutUpdate } from '@/contract/workouts/workoutRules'
import type { WorkoutExercise, WorkoutSession } from '@/contract/workouts/workoutSession'
import { WorkoutStatus } from '@/contract/workouts/workoutStatus'
import { jsonEqual } from '@/foundation/storage/json'
import { hasRun } from './unsentWork'
import { type QueuedUpdate, updateCommand } from './updateQueue'

const clockIn = ({ exercises }: WorkoutSession, exerciseKey: string) =>
  exercises.find(({ key }) => key === exerciseKey)?.activity
const elapsedIn = (session: WorkoutSession, exerciseKey: string) =>
  clockIn(session, exerciseKey)?.elapsedMilliseconds ?? 0
const startOf = ({ activity }: WorkoutExercise) => Date.parse(activity?.runningSince ?? '')

/** After a merge two clocks may run. The later start ends the other. */
function withOneClockRunning(session: WorkoutSession): WorkoutSession {
  const copy = copySession(session)
  const running = copy.exercises.filter(({ activity }) => activity?.runningSince)
  const [last, ...earlier] = running.toSorted((one, other) => startOf(other) - startOf(one))
  for (const exercise of earlier) stopActivityClock(exercise, last?.activity?.runningSince ?? '')
  return copy
}

/** The working copy with the clocks as the server has them, each of them ready to be started. */
function rewound(session: WorkoutSession, told: WorkoutSession): WorkoutSession {
  const fresh = { elapsedMilliseconds: 0, runningSince: null, stoppedAt: null }
  return {
    ...session,
    status: told.status,
    pausedAt: told.pausedAt,
    pausedMilliseconds: told.pausedMilliseconds,
    exercises: session.exercises.map((exercise) =>
      exercise.activity ? { ...exercise, skipped: false, activity: clockIn(told, exercise.key) ?? fresh } : exercise,
    ),
  }
}

/**
 * An update can't set a clock, only start or stop it. Where such updates were dropped, after a refusal or a conflict,
 * these bring the server's clocks to the time of the working copy. `session` is the working copy after them.
 */
export function clockCatchUp(
  working: WorkoutSession,
  told: WorkoutSession,
  now: string,
  uuid: () => string,
): { updates: QueuedUpdate[]; session: WorkoutSession } {
  const updates: QueuedUpdate[] = []
  const isUntold = ({ key, activity }: WorkoutExercise) => hasRun(activity) && !jsonEqual(activity, clockIn(told, key))
  if (!working.exercises.some(isUntold)) return { updates, session: working }

  const wanted = withOneClockRunning(working)
  const isLone = wanted.exercises.length === 1
  let view = rewound(wanted, told)
  const missing = (key: string) => elapsedIn(wanted, key) - elapsedIn(view, key)

  function tell(exerciseKey: string, running: boolean, time: number): number {
    const earliest = Date.parse(earliestClockChange(view, clockIn(view, exerciseKey)))
    const at = Math.max(earliest, Math.min(time, Date.parse(now) + clockToleranceMilliseconds))
    // A lone exercise pauses and resumes its workout by itself; in any other, a pause would stop the clock again.
    const status = isLone && isLiveWorkout(view) ? view.status : WorkoutStatus.Active
    const activity = { exerciseKey, running, at: new Date(at).toISOString() }
    const command = updateCommand({ ...view, status }, uuid(), { activity })
    view = applyWorkoutUpdate(view, command, now)
    updates.push({ command, view })
    return at
  }

  const open = runningActivity(view)
  if (open) tell(open.key, false, startOf(open) + missing(open.key))
  for (const { key, activity } of wanted.exercises) {
    const time = missing(key)
    if (time > 0) tell(key, false, tell(key, true, Date.parse(activity?.stoppedAt ?? now) - time) + time)
  }
  const running = runningActivity(wanted)
  if (running) tell(running.key, true, startOf(running))

  const { status, pausedAt, pausedMilliseconds } = isLone ? view : wanted
  const exercises = wanted.exercises.map((exercise) => ({ ...exercise, activity: clockIn(view, exercise.key) }))
  return { updates, session: { ...wanted, status, pausedAt, pausedMilliseconds, exercises } }
}
