import type { ExerciseDefinition } from '@/contract/exercises/exerciseDefinition'
import type { WorkoutExerciseDefinition } from './workoutSession'

/** What a workout's card needs of an exercise of the catalogue. */
export function cardDefinition({
  code,
  label,
  schema,
  entryKind,
  custom,
  guidance,
  variants,
}: ExerciseDefinition): WorkoutExerciseDefinition {
  const fields = (schema?.fields ?? []).map(({ code: fieldCode, ...field }) => ({ fieldCode, ...field }))
  return { exerciseCode: code, label, schemaCode: schema?.code ?? '', entryKind, fields, custom, guidance, variants }
}
