/*
 * Flattens the blocks of a routine into the plain list of exercises that a workout draft holds,
 * with the variant of each looked up by the caller's function.
 */
import type { Prescription } from '@/contract/exercises/prescription'

interface RoutineOutline {
  readonly blocks: readonly {
    readonly exercises: readonly { readonly exerciseCode: string; readonly prescription?: Prescription | null }[]
  }[]
}

export interface WorkoutDraft {
  title: string
  notes: string
  exercises: { exerciseCode: string; variant: string | undefined; prescription: Prescription }[]
}

/** A workout to start or to plan, with the exercises of a routine. */
export function routineWorkoutDraft(
  title: string,
  notes: string,
  routine: RoutineOutline | null | undefined,
  variantOf: (exerciseCode: string) => string | undefined,
): WorkoutDraft {
  // Blocks and their exercises keep their order, and an exercise that occurs twice stays twice.
  // Without a routine the draft has no exercises.
  const exercises = routine?.blocks.flatMap((block) => block.exercises) ?? []
  return {
    title,
    notes,
    exercises: exercises.map(({ exerciseCode, prescription }) => ({
      exerciseCode,
      variant: variantOf(exerciseCode),
      prescription: prescription ?? { values: [] },
    })),
  }
}
