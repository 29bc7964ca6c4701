/*
 * Turns an exercise definition into what a form needs, with names in the person's language. Field
 * labels are looked up by code and fall back to the label of the definition; variants get theirs
 * through the exercise labels.
 */
import type { ExerciseDefinition, ExerciseField } from '@/contract/exercises/exerciseDefinition'
import { isChosenElsewhere } from '@/contract/exercises/exerciseFields'
import { textForCode, type TextFunction } from '@/foundation/formatting/textFunction'
import { ExerciseLabels } from './exerciseLabels'

/** What a form needs to record or to plan an exercise. */
export interface RecordableExercise {
  readonly entryKind: ExerciseDefinition['entryKind']
  readonly fields: readonly (ExerciseField & { readonly fieldCode: string })[]
  readonly scales: ExerciseDefinition['scaleFamilies']
  readonly variants: ExerciseDefinition['variants']
}

export function recordableExercise(exercise: ExerciseDefinition | null, text: TextFunction): RecordableExercise {
  // Both a missing exercise and one without a schema end here, so the code below can rely on the
  // fields.
  if (!exercise?.schema) throw new Error('Exercise unavailable')
  // Fields that are chosen elsewhere would otherwise be asked for in the form as well.
  const fillable = exercise.schema.fields.filter((field) => !isChosenElsewhere(field))
  const fields = fillable.map((field) => {
    const label = textForCode(text, `exercise.fieldNames.${field.code}`) ?? field.label
    return { ...field, fieldCode: field.code, label }
  })
  const { variants } = new ExerciseLabels(text).definition(exercise)
  return { entryKind: exercise.entryKind, fields, scales: exercise.scaleFamilies, variants }
}
