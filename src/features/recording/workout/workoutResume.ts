import { isUnstartedRouteSession } from '@/contract/workouts/liveExercise'
import { isLiveWorkout } from '@/contract/workouts/workoutParts'
import type { WorkoutSession } from '@/contract/workouts/workoutSession'
import { endingOf, type StoredEnding, unheardFinish } from './session/workoutEnding'

export const workoutStorageKey = (accountId: string | number): string => `workout:mobile:${accountId}`

/** The workout that runs on this device, as other screens show it. All times are the device's own. */
export interface WorkoutResume {
  readonly sessionId: string
  readonly title: string
  /** The label of the exercise that is under way. */
  readonly exercise: string
  readonly restEndsAt: number | null
  /** The running clock shows the time that has passed since then. */
  readonly trainingSince: number
  /** Where the clock stands. */
  readonly stoppedAt?: number
  /** The phone records its route at the moment. */
  readonly isRecording?: true
}

/** The part of the stored workout that is read here. */
interface StoredWorkout extends StoredEnding {
  readonly session?: WorkoutSession
  /** Server time minus device time, in milliseconds. */
  readonly clockOffset?: unknown
  readonly activeExerciseKey?: string | null
}

function shownExercise(
  { exercises, definitions, title }: WorkoutSession,
  activeKey: string | null | undefined,
): string {
  const performed = exercises.filter(({ skipped }) => !skipped)
  const shown =
    performed.find(({ key }) => key === activeKey) ??
    performed.find(({ sets }) => sets.some(({ completedAt }) => completedAt === null)) ??
    performed.at(-1)
  return definitions.find(({ exerciseCode }) => exerciseCode === shown?.exerciseCode)?.label ?? title
}

/** Server times: since when the workout has lasted, and when its clock was stopped. */
function trainingClock(session: WorkoutSession): { since: number; stopped: number | undefined } {
  const [exercise, ...others] = session.exercises
  const timed = others.length === 0 ? (exercise?.recording ?? exercise?.activity) : undefined
  const started = Date.parse(session.startedAt)
  if (!timed) {
    const { pausedAt, pausedMilliseconds = 0, elapsedResetSeconds = 0 } = session
    return {
      since: started + pausedMilliseconds + elapsedResetSeconds * 1000,
      stopped: pausedAt === null ? undefined : Date.parse(pausedAt),
    }
  }
  const { runningSince, stoppedAt, elapsedMilliseconds } = timed
  const last = runningSince ?? stoppedAt
  return {
    since: (last === null ? started : Date.parse(last)) - elapsedMilliseconds,
    stopped: runningSince === null && stoppedAt !== null ? Date.parse(stoppedAt) : undefined,
  }
}

/** Null when no workout is under way, and for a text that no workout can be read from. */
export function parseWorkoutResume(text: string | null | undefined): WorkoutResume | null {
  if (!text) return null
  try {
    const stored: StoredWorkout = JSON.parse(text)
    const { session, clockOffset, activeExerciseKey } = stored
    const ending = endingOf(stored)
    if (!session || ending?.action === 'discard' || !isLiveWorkout(session) || isUnstartedRouteSession(session))
      return null
    const finishing = unheardFinish(ending)
    const offset = typeof clockOffset === 'number' ? clockOffset : 0
    const { since, stopped = finishing ? Date.parse(finishing.at) : undefined } = trainingClock(session)
    return {
      sessionId: session.sessionId,
      title: session.title,
      exercise: shownExercise(session, activeExerciseKey),
      restEndsAt: session.rest && !finishing ? Date.parse(session.rest.endsAt) - offset : null,
      trainingSince: since - offset,
      ...(stopped !== undefined && { stoppedAt: stopped - offset }),
      ...(session.exercises.some(({ recording }) => recording?.runningSince) && { isRecording: true }),
    }
  } catch {
    // The workout itself tells of what it cannot read.
    return null
  }
}
