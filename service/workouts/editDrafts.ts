import type { ExerciseDefinition, ExerciseField } from '@/contract/exercises/exerciseDefinition'
import { FieldScope, type FieldValue, FieldValueKind } from '@/contract/exercises/exerciseFields'
import type { ExerciseEditDraft, RecordedEditField, SessionEditDraft } from '@/contract/reads/recordedEdits'
import { mostExercises } from '@/contract/records/limits'
import { zonedDateAndTime } from '@/foundation/dates/zonedDateAndTime'
import { personExercises } from '../catalogue/personExercises'
import { instanceIdOf, type RecordedExercise, type Training } from '../movement/trainings'
import { versionOf } from '../records/records'
import type { Workspace } from '../storage/workspace'
import { requireDefinition } from './recordSession'

function rowFields(
  fields: readonly ExerciseField[],
  scope: FieldScope,
  values: readonly FieldValue[],
): RecordedEditField[] {
  return fields.flatMap(({ code, unitSymbol, unitCode, scaleFamilyCode, required, valueKind, options, ...field }) => {
    const value = values.find(({ fieldCode }) => fieldCode === code)?.value ?? null
    // A value is edited where it was recorded, even if the form would ask for it elsewhere.
    if (field.scope !== scope && value === null) return []
    const integer = valueKind === FieldValueKind.Integer
    return { fieldCode: code, value, unit: unitSymbol, unitCode, scaleFamilyCode, required, integer, options }
  })
}

/** An exercise can become any other that is recorded with the same form. */
export const isAlternative = (recorded: ExerciseDefinition, other: ExerciseDefinition): boolean =>
  other.schema?.code === recorded.schema?.code &&
  other.entryKind === recorded.entryKind &&
  other.domain === recorded.domain

export function readExerciseEditDraft(
  catalogue: ReadonlyMap<string, ExerciseDefinition>,
  recordId: number,
  exercise: RecordedExercise,
): ExerciseEditDraft {
  const definition = requireDefinition(catalogue, exercise.exerciseCode)
  const fields = definition.schema?.fields ?? []
  return {
    recordId,
    instanceId: instanceIdOf(recordId, exercise),
    exerciseCode: definition.code,
    label: definition.label,
    alternatives: [...catalogue.values()]
      .filter((other) => isAlternative(definition, other))
      .map(({ code, label }) => ({ exerciseCode: code, label })),
    scales: definition.scaleFamilies,
    variants: definition.variants?.map(({ code, label }) => ({ code, label })),
    entryKind: definition.entryKind,
    rows: [
      { entry: null, fields: rowFields(fields, FieldScope.Instance, exercise.values) },
      ...exercise.entries.map(({ values, notes, label, externalUrl }, entry) => ({
        entry,
        fields: rowFields(fields, FieldScope.Entry, values),
        notes,
        label,
        externalUrl,
      })),
    ],
    entryFields: rowFields(fields, FieldScope.Entry, []),
    activeEnergy: exercise.activeEnergy ? { value: exercise.activeEnergy.value } : null,
    variant: exercise.variant,
    description: exercise.description,
    location: exercise.location,
  }
}

export function sessionEditDraft(workspace: Workspace, training: Training): SessionEditDraft {
  const { id, at, body } = training
  const { data } = body
  const catalogue = personExercises(workspace)
  const { exercises } = data.details
  return {
    recordId: id,
    version: versionOf(training),
    occurredAt: zonedDateAndTime(at, workspace.person().timezone),
    sessionTitle: data.title,
    sessionNotes: data.notes,
    durationSeconds: data.durationMinutes && data.durationMinutes * 60,
    exercises: exercises
      .filter(({ exerciseCode }) => catalogue.has(exerciseCode))
      .map((exercise) => readExerciseEditDraft(catalogue, id, exercise)),
    canAddExercises: exercises.length < mostExercises,
  }
}
