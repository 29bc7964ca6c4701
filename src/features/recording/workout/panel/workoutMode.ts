import { enduranceSportForExercise, supportsStructuredTraining } from '@/contract/endurance/sports'
import { usesActivityTimer } from '@/contract/workouts/liveExercise'
import { completedSets, definitionOf, isLiveWorkout } from '@/contract/workouts/workoutParts'
import type { WorkoutExercise, WorkoutSession } from '@/contract/workouts/workoutSession'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import { isClimbingSchema } from '../exercises/exerciseList'
import type { WorkoutSessionController } from '../session/workoutSessionController'

/** A workout of one special exercise has a screen of its own in place of the list of cards. */
export type WorkoutMode =
  { kind: 'list' } | { kind: 'recorder' | 'running' | 'activity' | 'climbing'; exercise: WorkoutExercise }

export function workoutMode(session: WorkoutSession, hasSetTimer: boolean, canRecord = false): WorkoutMode {
  // Only the recorder's screen can save its route, whatever else has got into the workout.
  const recorded = isLiveWorkout(session) && session.exercises.find(({ recording, activity }) => recording && !activity)
  if (recorded) return { kind: canRecord ? 'recorder' : 'running', exercise: recorded }
  const [exercise, second] = session.exercises
  if (!exercise || second) return { kind: 'list' }
  const isForRecorder = exercise.guide || completedSets(exercise).length === 0
  if (
    canRecord &&
    isForRecorder &&
    !exercise.activity &&
    enduranceSportForExercise(exercise.exerciseCode)?.recordsRoute
  ) {
    return { kind: 'recorder', exercise }
  }
  if (!exercise.activity && supportsStructuredTraining(exercise.exerciseCode)) return { kind: 'running', exercise }
  const definition = definitionOf(session, exercise)
  // Climbs may be logged without ever starting the clock.
  if (isClimbingSchema(definition?.schemaCode) && !hasSetTimer) return { kind: 'climbing', exercise }
  const isClocked = exercise.activity !== undefined || completedSets(exercise).length === 0
  if (!definition || hasSetTimer || !usesActivityTimer(definition) || !isClocked) return { kind: 'list' }
  return { kind: 'activity', exercise }
}

/** What kept the last command from the server, and what becomes of it. A conflict has a notice of its own. */
export function workoutTrouble(controller: WorkoutSessionController, isLive: boolean, text: TextFunction): string {
  const { pending, failed, closing, finishing, conflict, errorCode, error } = controller
  if (controller.discardPending) return ''
  if (isLive && !closing && finishing) return text('workout.finishWaits')
  const isUnread = error !== '' && !errorCode && !controller.session
  if ((failed || isUnread) && !pending) return text('mobile.feedback.loadFailed')
  if (failed) return text(isLive && pending?.action === 'update' ? 'workout.needsConnection' : 'workout.saveFailed')
  return errorCode && !conflict ? error : ''
}

/** Which controls are disabled when. */
export function workoutLocks(controller: WorkoutSessionController, stageBusy: boolean, hasStarted: boolean) {
  const blocked = controller.editingBlocked || stageBusy
  const closingBlocked = controller.closing || controller.conflict
  const timing = controller.timedSet !== null
  return {
    /** Starting, adding, undoing, the rest overlay and the running set timer. */
    editing: blocked,
    /** The cards, and starting a rest or an activity clock. */
    sets: blocked || timing,
    /** The title, the header's options, discarding and both confirmations. */
    closing: closingBlocked,
    finish: closingBlocked || timing || !hasStarted,
    /** Loading the saved workout, and trying a discard again. */
    server: controller.busy && (controller.conflict || controller.pending?.action === 'discard'),
  }
}
