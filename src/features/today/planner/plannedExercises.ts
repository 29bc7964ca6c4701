/*
 * Holds a plan's exercises as editable form rows and turns them back into prescriptions. A row
 * starts from a plan exercise, may remember the prescription it came from, and then gets its
 * definition, which decides the visible fields and how stored grades are written. When sent, an
 * untouched row gives back the remembered prescription, while a changed one is rebuilt from its
 * visible fields. For stored grades, rememberLoaded has to run before loadDefinition, which reads
 * the entries from what was remembered. Apart from this, a sort puts recently used exercises
 * first.
 */
import { EntryKind, FieldScope, isRepetitionEntryKind } from '@/contract/exercises/exerciseFields'
import type { Prescription } from '@/contract/exercises/prescription'
import type { PlanExercise } from '@/contract/workouts/planCommand'
import { dayMilliseconds } from '@/foundation/dates/instants'
import type { RecordableExercise } from '@/features/library/exercises/recordableExercise'
import { visibleEntryFields } from '@/features/recording/fields/entryRules'
import { climbFormTexts, gradeFieldOf } from '@/features/climbing/sessions/log/climbChanges'
import { fieldValuesFromForm, type FormValues, formValuesOf } from '@/features/recording/fields/recordingForm'
import { jsonClone } from '@/foundation/storage/json'

export const mostPlannedExercises = 30

export interface PlannedEntry {
  readonly id: number
  values: FormValues
}

/** An exercise as the planner's form holds it. */
export interface PlannedExerciseForm {
  readonly id: number
  readonly code: string
  variant: string
  /** Absent while it loads. */
  definition?: RecordableExercise
  failed: boolean
  values: FormValues
  restSeconds: number | null
  entries: PlannedEntry[]
  /** What came from a plan or a template. It is sent as it came while the form's signature stands. */
  loaded?: { signature: string; prescription: Prescription }
}

/**
 * One counter serves exercises and entries alike, so no two rows of the form share an id. The ids
 * are not sent.
 */
let lastId = 0

export const plannedEntry = (values: FormValues = {}): PlannedEntry => ({ id: ++lastId, values })

export function plannedExerciseForm({ exerciseCode, variant, prescription }: PlanExercise): PlannedExerciseForm {
  return {
    id: ++lastId,
    code: exerciseCode,
    variant: variant ?? '',
    failed: false,
    values: formValuesOf(prescription.values),
    restSeconds: prescription.restSeconds ?? null,
    entries: (prescription.entries ?? []).map(({ values }) => plannedEntry(formValuesOf(values))),
  }
}

/**
 * Entry ids are part of the signature: an equal but new set counts as a change, while putting the
 * same entry back in its place undoes it. The variant is not, because it is sent outside the
 * prescription.
 */
const signatureOf = ({ values, entries, restSeconds }: PlannedExerciseForm) =>
  JSON.stringify([values, entries, restSeconds])

export function visibleFields({ definition, values, entries }: PlannedExerciseForm, scope: FieldScope) {
  const fields = definition?.fields.filter((field) => field.scope === scope) ?? []
  // Entry fields are judged against the values of all entries together, the others against the
  // exercise's own values. Until the definition has loaded, there are no fields to judge.
  const forms = scope === FieldScope.Entry ? entries.map((entry) => entry.values) : [values]
  return visibleEntryFields(definition?.entryKind ?? EntryKind.Observation, fields, forms)
}

export function rememberLoaded(exercise: PlannedExerciseForm, prescription: Prescription): void {
  exercise.loaded = { signature: signatureOf(exercise), prescription: jsonClone(prescription) }
}

export async function loadDefinition(
  exercise: PlannedExerciseForm,
  load: (code: string) => Promise<RecordableExercise>,
): Promise<void> {
  // Cleared first, so that a second try after a failure starts afresh. A failed load leaves the
  // entries as they were.
  exercise.failed = false
  try {
    exercise.definition = await load(exercise.code)
  } catch {
    exercise.failed = true
    return
  }
  // A stored grade can be written only now that its scales are known: its bare number is another scale's label.
  const grade = gradeFieldOf(exercise.definition.fields, exercise.definition.scales)
  // The stored entries, not those in the form, are the source here. The rewritten ones replace the
  // form's and get new ids.
  const planned = exercise.loaded?.prescription.entries
  if (grade && planned) exercise.entries = planned.map(({ values }) => plannedEntry(climbFormTexts(values, grade)))
  const needsEntry = visibleFields(exercise, FieldScope.Entry).some(({ required }) => required)
  // An exercise with a required entry field opens with one empty entry to fill in.
  if (needsEntry && exercise.entries.length === 0) exercise.entries.push(plannedEntry())
  // Neither is the person's change.
  if (exercise.loaded) rememberLoaded(exercise, exercise.loaded.prescription)
}

function prescriptionOf(exercise: PlannedExerciseForm): Prescription {
  const { loaded, definition, values, entries, restSeconds } = exercise
  // Ranges and entry labels have no place in the form, so they survive only on this path. A
  // rebuilt prescription carries plain values.
  if (loaded?.signature === signatureOf(exercise)) return loaded.prescription
  const entryFields = visibleFields(exercise, FieldScope.Entry)
  const climbing = loaded?.prescription.climbing
  // The form doesn't show a climbing session's rest after a climb or a round, and must not lose it.
  const rests = climbing !== undefined || (definition !== undefined && isRepetitionEntryKind(definition.entryKind))
  return {
    ...(climbing && { climbing }),
    values: fieldValuesFromForm(visibleFields(exercise, FieldScope.Instance), values),
    ...(rests && restSeconds !== null && { restSeconds }),
    ...(entries.length > 0 && {
      entries: entries.map((entry) => ({ values: fieldValuesFromForm(entryFields, entry.values) })),
    }),
  }
}

export const planExerciseOf = (exercise: PlannedExerciseForm): PlanExercise => ({
  exerciseCode: exercise.code,
  ...(exercise.variant && { variant: exercise.variant }),
  prescription: prescriptionOf(exercise),
})

const recentMilliseconds = 30 * dayMilliseconds

/** What was done in the last 30 days comes first, the latest on top; the rest follows by name. */
export function recentFirstExercises<Option extends { exerciseCode: string; label: string; lastUsedAt?: string }>(
  options: readonly Option[],
  locale: string,
  now: string,
  labels: { readonly recent: string; readonly other: string },
): (Option & { groupLabel?: string })[] {
  // Numeric order puts “Row 2” before “Row 10”; base sensitivity ignores case and accents.
  const { compare } = new Intl.Collator(locale, { sensitivity: 'base', numeric: true })
  const aged = options.map((option) => {
    // An exercise that was never used gives NaN, which fails both comparisons below and so isn't
    // recent. A future date has a negative age and isn't either.
    const age = Date.parse(now) - Date.parse(option.lastUsedAt ?? '')
    const isRecent = age >= 0 && age <= recentMilliseconds
    // All that isn't recent shares one age just over the limit, so it sorts after the rest, ties,
    // and falls back to the name. NaN never reaches the sort.
    return { option, isRecent, age: isRecent ? age : recentMilliseconds + 1 }
  })
  aged.sort(
    (a, b) =>
      a.age - b.age || compare(a.option.label, b.option.label) || compare(a.option.exerciseCode, b.option.exerciseCode),
  )
  // After the sort a recent option would be in front, so the first tells whether there is a recent
  // group. Without one, no labels are added.
  const isGrouped = aged[0]?.isRecent
  return aged.map(({ option, isRecent }) =>
    isGrouped ? { ...option, groupLabel: isRecent ? labels.recent : labels.other } : option,
  )
}
