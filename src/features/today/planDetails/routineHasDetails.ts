/*
 * Decides whether a planned workout holds anything beyond its name, testing the workout as a whole
 * first and then each exercise's own fields, where one hit is enough.
 */
import { CompletionKind } from '@/contract/records/vocabulary'
import type { PlannedExercise, PlanWorkout } from '@/contract/sync/planItem'
import { isNonDefaultSetRole } from '@/features/recording/fields/setRole'

/**
 * Blank text counts as nothing said: ' ' trims to '' and gives false, as null does.
 */
const isSaid = (text: string | null | undefined): boolean => Boolean(text?.trim())

function exerciseHasDetails(exercise: PlannedExercise): boolean {
  const { prescription, completionKind, completionValue } = exercise
  // A completion value of 0 counts, since it is compared with null, but with an open kind the
  // value is ignored altogether.
  return (
    isSaid(exercise.description) ||
    Boolean(exercise.videoUrl) ||
    Boolean(exercise.hangboard) ||
    exercise.targets.length > 0 ||
    (completionKind !== CompletionKind.Open && completionValue !== null) ||
    (prescription?.values ?? []).some(isNonDefaultSetRole) ||
    (prescription?.entries ?? []).some(
      ({ values, ranges, label }) => values.some(isNonDefaultSetRole) || Boolean(ranges?.length) || isSaid(label),
    )
  )
}

/** Whether a planned workout says more than its name, so that it is worth opening. */
export function routineHasDetails(workout: Pick<PlanWorkout, 'blocks'> | null | undefined): boolean {
  if (!workout) return false
  const { blocks } = workout
  const exercises = blocks.flatMap((block) => block.exercises)
  return (
    exercises.length > 1 ||
    blocks.some(({ notes, repeatCount }) => isSaid(notes) || repeatCount > 1) ||
    exercises.some(exerciseHasDetails)
  )
}
