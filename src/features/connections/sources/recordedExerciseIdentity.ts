/*
 * Settles which code, schema and fields describe a recorded exercise, choosing each separately, so
 * the code of one source may meet the fields of another.
 */
import type { ExerciseDefinition } from '@/contract/exercises/exerciseDefinition'
import type { MovementSession } from '@/contract/reads/movement'

export interface RecordedExerciseIdentity {
  exerciseCode: string
  schemaCode: string
  fields: readonly { code: string; scaleFamilyCode?: string | null | undefined }[]
}

/** What a recorded exercise says about itself, else what the catalogue says, else what its values show. */
export function recordedExerciseIdentity(
  exercise: MovementSession['exercises'][number],
  definition?: ExerciseDefinition | null,
): RecordedExerciseIdentity {
  // Used only when neither source lists fields; an empty list still counts as one. A code that
  // recurs across entries is repeated here.
  const values = [...exercise.values, ...exercise.entries.flatMap((entry) => entry.values)]
  return {
    exerciseCode: exercise.exerciseCode,
    schemaCode: exercise.schemaCode ?? definition?.schema?.code ?? '',
    fields:
      exercise.schemaFields ??
      definition?.schema?.fields ??
      values.map(({ code, gradeDisplay }) => ({ code, scaleFamilyCode: gradeDisplay?.familyCode })),
  }
}
