/*
 * Offers a live workout to the app: one endpoint reads it, the other runs a command on it. A
 * command takes two steps: `execute` applies it and yields a small outcome, and `answerWith`
 * completes that outcome with what is stored into the full answer. Refusals that have no code get
 * one on the way out, where the contract allows for their status.
 */
import { z } from 'zod'
import { operations } from '@/contract/operations/operations'
import { isSameChoice } from '@/contract/workouts/workoutParts'
import { WorkoutSessionError, WorkoutSessionErrorCode } from '@/contract/workouts/workoutSessionError'
import { answering, type Endpoint, type Handler, read, write } from '../../http/endpoint'
import { Refusal } from '../../http/refusal'
import { describeWorkout } from './describeWorkout'
import { currentWorkout, type StoredWorkout, workoutById } from './liveWorkouts'
import { applyWorkoutCommand } from './workoutCommands'

/** What is remembered of an answer for a repeated command: only what the command can have changed. */
interface Outcome {
  /**
   * These three are left out here and taken from the stored workout when the answer is put
   * together.
   */
  workout: Omit<StoredWorkout, 'source' | 'snapshot' | 'instructions'>
  hasNewExercises: boolean
}

const execute = write({
  request: operations.executeWorkoutSession.request,
  answer: z.custom<Outcome>(),
  domains: [],
  snapshot: false,
  // The request id marks a repetition: the same id gets the remembered outcome and doesn't run the
  // command twice.
  clientId: ({ requestId }) => requestId,
  run(workspace, command, _service, alsoChanges) {
    // Has to be read before the command runs, as it is compared with the result. A start finds
    // nothing, so all its exercises count as new.
    const before = workoutById(workspace, command.sessionId)?.body.exercises ?? []
    const { source: _1, snapshot: _2, instructions: _3, ...workout } = applyWorkoutCommand(workspace, command)
    // Only a finish writes a record, so only then are these other domains reported as changed.
    if (command.action === 'finish') alsoChanges(workspace.account, { domains: ['movement', 'nutrition', 'recovery'] })
    return {
      workout,
      hasNewExercises: workout.exercises.some((one) => !before.some((other) => isSameChoice(one, other))),
    }
  },
})

/** The app sets its clock by `serverTime`, so even a repeated answer tells the time of now. */
const answerWith = ({ workout, hasNewExercises }: Outcome): Handler =>
  read({
    answer: operations.executeWorkoutSession.answer,
    run(workspace) {
      const stored = workoutById(workspace, workout.sessionId)?.body
      if (!stored) throw new Refusal(404, 'This workout no longer exists.')
      const { source, snapshot, instructions } = stored
      // Describing is needed only when an exercise was added or swapped; a completed set is
      // answered without it.
      const descriptions = hasNewExercises ? describeWorkout(workspace, workout) : {}
      return { ...workout, source, snapshot, instructions, ...descriptions, serverTime: workspace.now.toISOString() }
    },
  })

export const workoutRead: Endpoint = answering(operations.loadWorkoutSession, (workspace, { sessionId }) => {
  const workout = (sessionId === undefined ? currentWorkout(workspace) : workoutById(workspace, sessionId))?.body
  return {
    session: workout
      ? { ...workout, ...describeWorkout(workspace, workout), serverTime: workspace.now.toISOString() }
      : null,
  }
})

export const workoutCommand: Endpoint = {
  file: operations.executeWorkoutSession.file,
  post(call) {
    try {
      return answerWith(execute(call) as Outcome)(call)
    } catch (error) {
      // A refusal with a code of its own, such as a version conflict, passes unchanged, and so
      // does an error that is no refusal.
      const lacksCode = error instanceof Refusal && !error.code && WorkoutSessionError.matchesStatus(error.status)
      throw lacksCode ? new Refusal(error.status, error.message, WorkoutSessionErrorCode.InvalidInput) : error
    }
  },
}
