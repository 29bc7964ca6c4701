import type { MovementSession } from '@/contract/reads/movement'
import type { SessionDomain } from '@/contract/records/timelineEntity'
import { domainExercises } from '@/foundation/history/domainExercises'

/** A session as a screen of one domain shows it. */
export type RecordedMovementSession = MovementSession & {
  /** Only when exercises were left out. */
  readonly originalExerciseCount?: number
}

/** The session with some of its exercises alone: what was measured over all of them no longer holds. */
export function narrowSession(
  session: RecordedMovementSession,
  exercises: MovementSession['exercises'],
): RecordedMovementSession {
  if (exercises.length === session.exercises.length) return session
  const { elapsedMinutes: _time, workoutHeartRate: _pulse, activeEnergyExplanation: _reason, ...rest } = session
  return {
    ...rest,
    exercises,
    originalExerciseCount: session.originalExerciseCount ?? session.exercises.length,
    metrics: [],
    durationMinutes: null,
    activeEnergy: null,
    activeEnergyEstimated: false,
  }
}

export const narrowSessions = (
  sessions: readonly RecordedMovementSession[],
  domain: SessionDomain,
): RecordedMovementSession[] =>
  sessions.flatMap((session) => {
    const matching = domainExercises(session.exercises, domain, (exercise) => exercise.domain)
    return matching ? narrowSession(session, matching.exercises) : []
  })
