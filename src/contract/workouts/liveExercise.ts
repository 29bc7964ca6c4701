/*
 * Decides how an exercise can be carried out live: whether it is supported at all, whether one
 * timer covers it, and whether a route session is still untouched. The decisions are pure and rest
 * on codes, field units and the session's own state. Guided exercises are always supported but
 * never use the activity timer.
 */
import { enduranceSportForExercise } from '@/contract/endurance/sports'
import { isRepetitionEntryKind } from '@/contract/exercises/exerciseFields'
import type { EntryKind } from '@/contract/exercises/exerciseFields'
import { isGuidedExercise } from './guidedExercises'
import type { WorkoutSession } from './workoutSession'

export const liveWorkoutSchemaCodes: ReadonlySet<string> = new Set([
  'strength_set',
  'bodyweight_set',
  'timed_hold',
  'loaded_distance',
  'timed_activity',
  'endurance',
  'interval_activity',
  'stair_climbing',
  'route_climbing_session',
  'bouldering_session',
])

/**
 * A guided code is enough by itself; any other exercise needs a listed schema, and a null or
 * missing one gives false.
 */
export function supportsLiveWorkout(exerciseCode: string, schemaCode?: string | null): boolean {
  return isGuidedExercise(exerciseCode) || (typeof schemaCode === 'string' && liveWorkoutSchemaCodes.has(schemaCode))
}

interface TimedField {
  fieldCode: string
  unitCode?: string | null | undefined
  unitSymbol?: string | null | undefined
}

export function activityDurationField<Field extends TimedField>(definition: {
  fields: readonly Field[]
}): Field | undefined {
  return definition.fields.find((field) => {
    // The symbol counts only when the code is null or undefined, so code 'h' with symbol 'min' is
    // no match.
    const unit = field.unitCode ?? field.unitSymbol
    return field.fieldCode === 'duration' && (unit === 's' || unit === 'min')
  })
}

/** Such an exercise is timed with one stopwatch instead of a timer per set. */
export function usesActivityTimer(definition: {
  exerciseCode: string
  entryKind: EntryKind
  fields: readonly TimedField[]
}): boolean {
  return (
    !isGuidedExercise(definition.exerciseCode) &&
    !isRepetitionEntryKind(definition.entryKind) &&
    activityDurationField(definition) !== undefined
  )
}

export function isUnstartedRouteSession(session: Pick<WorkoutSession, 'exercises'>): boolean {
  const [exercise, second] = session.exercises
  if (!exercise || second) return false
  // The strict null matters: a session without the `recording` key is not waiting for a route. An
  // empty list of sets passes, as none is completed.
  return (
    enduranceSportForExercise(exercise.exerciseCode)?.recordsRoute === true &&
    exercise.recording === null &&
    !exercise.activity &&
    !exercise.guide &&
    exercise.sets.every((set) => set.completedAt === null)
  )
}
