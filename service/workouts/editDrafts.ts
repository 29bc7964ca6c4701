/*
 * Turns a recorded session into the drafts that fill the edit forms. sessionEditDraft reads the
 * person's catalogue once and has readExerciseEditDraft build a draft for each exercise that is in
 * it; there, rowFields pairs the fields of the exercise's form with the recorded values. The
 * drafts name entries by position, and editedExercise finds them by the same positions when an
 * edit comes back.
 */
import type { ContentLanguage } from '@/contract/exercises/contentLanguage'
import type { ExerciseDefinition, ExerciseField } from '@/contract/exercises/exerciseDefinition'
import { FieldScope, type FieldValue, FieldValueKind, isChosenElsewhere } from '@/contract/exercises/exerciseFields'
import type { ExerciseEditDraft, RecordedEditField, SessionEditDraft } from '@/contract/reads/recordedEdits'
import { mostExercises } from '@/contract/records/limits'
import { zonedDateAndTime } from '@/foundation/dates/zonedDateAndTime'
import { personExercises } from '../catalogue/personExercises'
import { recordedValue } from '../movement/recordedValue'
import { instanceIdOf, type RecordedExercise, type Training } from '../movement/trainings'
import { versionOf } from '../records/records'
import type { Workspace } from '../storage/workspace'
import { requireDefinition } from './recordSession'

/** A hold is chosen on the picture of its board: the form shows the recorded one, and can only take it away. */
function optionsOf(
  definition: ExerciseDefinition,
  field: ExerciseField,
  recorded: FieldValue | undefined,
  locale: ContentLanguage,
): RecordedEditField['options'] {
  return recorded && isChosenElsewhere(field)
    ? [{ code: String(recorded.value), label: recordedValue(definition, recorded, locale).display }]
    : field.options
}

function rowFields(
  definition: ExerciseDefinition,
  scope: FieldScope,
  values: readonly FieldValue[],
  locale: ContentLanguage,
): RecordedEditField[] {
  // A definition without a form gives no fields. Called with no values, this yields the blank
  // fields of its scope, without those that are chosen elsewhere.
  return (definition.schema?.fields ?? []).flatMap((field) => {
    const { code: fieldCode, unitSymbol: unit, unitCode, scaleFamilyCode, required } = field
    const recorded = values.find((value) => value.fieldCode === fieldCode)
    // A value is edited where it was recorded, even if the form would ask for it elsewhere.
    if ((field.scope !== scope || isChosenElsewhere(field)) && !recorded) return []
    const integer = field.valueKind === FieldValueKind.Integer
    const options = optionsOf(definition, field, recorded, locale)
    // A field without a recorded value is still listed, with null, so that it can be filled in.
    return { fieldCode, value: recorded?.value ?? null, unit, unitCode, scaleFamilyCode, required, integer, options }
  })
}

/** An exercise can become any other that is recorded with the same form. */
export const isAlternative = (recorded: ExerciseDefinition, other: ExerciseDefinition): boolean =>
  other.schema?.code === recorded.schema?.code &&
  other.entryKind === recorded.entryKind &&
  other.domain === recorded.domain

/**
 * The row whose entry is null holds the values of the exercise itself, and the rows after it are
 * its entries, counted from 0. The alternatives include the recorded exercise too, as it shares
 * the form, kind and domain with itself. The separate entry fields are the template for an entry
 * that is yet to be added.
 */
export function readExerciseEditDraft(
  catalogue: ReadonlyMap<string, ExerciseDefinition>,
  recordId: number,
  exercise: RecordedExercise,
  locale: ContentLanguage,
): ExerciseEditDraft {
  // sessionEditDraft passes on only exercises that the catalogue has; any other caller must be
  // ready for a code that it lacks.
  const definition = requireDefinition(catalogue, exercise.exerciseCode)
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
      { entry: null, fields: rowFields(definition, FieldScope.Instance, exercise.values, locale) },
      ...exercise.entries.map(({ values, notes, label, externalUrl }, entry) => ({
        entry,
        fields: rowFields(definition, FieldScope.Entry, values, locale),
        notes,
        label,
        externalUrl,
      })),
    ],
    entryFields: rowFields(definition, FieldScope.Entry, [], locale),
    activeEnergy: exercise.activeEnergy ? { value: exercise.activeEnergy.value } : null,
    variant: exercise.variant,
    description: exercise.description,
    location: exercise.location,
  }
}

/**
 * Minutes are given to the form as seconds, so 90 becomes 5400, and a session without a known
 * length stays without one. Exercises missing from the catalogue are left out of the list, yet
 * they still count towards the limit that decides whether more can be added.
 */
export function sessionEditDraft(workspace: Workspace, training: Training): SessionEditDraft {
  const { id, at, body } = training
  const { data } = body
  const catalogue = personExercises(workspace)
  const { exercises } = data.details
  const { locale, timezone } = workspace.person()
  return {
    recordId: id,
    version: versionOf(training),
    occurredAt: zonedDateAndTime(at, timezone),
    sessionTitle: data.title,
    sessionNotes: data.notes,
    durationSeconds: data.durationMinutes && data.durationMinutes * 60,
    exercises: exercises
      .filter(({ exerciseCode }) => catalogue.has(exerciseCode))
      .map((exercise) => readExerciseEditDraft(catalogue, id, exercise, locale)),
    canAddExercises: exercises.length < mostExercises,
  }
}
