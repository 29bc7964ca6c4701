/*
 * Holds the life of one logged exercise, from choice to record. mergePlanTarget may first put a
 * plan's goal into the prescription, then draftFromSelection turns prescription and earlier sets
 * into texts that forms can edit. The form and the session stages share that one draft object and
 * change it in place, the stages through draftStageExercise. recordFromDraft reads it at the end
 * and turns the texts back into values.
 */
import type { ScaleFamily } from '@/contract/exercises/exerciseDefinition'
import { EntryKind, FieldScope, type FieldValue } from '@/contract/exercises/exerciseFields'
import type { ExerciseRecord } from '@/contract/exercises/exerciseRecords'
import { entryPlannedValues, type Prescription } from '@/contract/exercises/prescription'
import type { Place } from '@/contract/records/place'
import { climbFormTexts, gradeFieldOf } from '@/features/climbing/sessions/log/climbChanges'
import { durationUnitSeconds } from '../fields/durationUnitSeconds'
import { isClimbingKind, visibleEntryFields } from '../fields/entryRules'
import { hasRepsOrLoadField, prefillFromPreviousSets } from '../fields/previousSets'
import {
  entriesFromForm,
  fieldValuesFromForm,
  type FormValues,
  formValuesOf,
  hasOtherFieldInput,
  numberInForm,
  type RecordingField,
} from '../fields/recordingForm'
import { setRoleField } from '../fields/setRole'
import type { SessionStageTarget } from '../stages/sessionStage'

/** What a form needs to know of an exercise. */
export interface RecordingDefinition {
  readonly entryKind?: EntryKind
  readonly fields: readonly RecordingField[]
  readonly scales?: readonly ScaleFamily[]
  readonly variants?: readonly { readonly code: string; readonly label: string }[]
}

/** An exercise that was chosen to be logged. */
export interface RecordingSelection extends RecordingDefinition {
  readonly exerciseCode: string
  readonly label: string
  readonly variantCode?: string | null
  readonly prescription?: Prescription
}

export interface DraftEntry {
  /** Keys the row. */
  readonly id: number
  values: FormValues
  notes?: string
  label?: string
  externalUrl?: string
  project?: { projectId: number }
  /** Where they differ from the exercise's. */
  fields?: readonly RecordingField[]
  prominentFieldCodes?: readonly string[]
}

/** What the person has typed about one exercise. Its form and the session stages change it in place. */
export interface RecordingDraft {
  exerciseCode: string
  entryKind?: EntryKind
  values: FormValues
  entries: DraftEntry[]
  /** Empty for the exercise itself. */
  variant: string
  description: string
  location?: Place
  activeEnergy?: string
  prominentFieldCodes?: readonly string[]
}

/** What a plan item asks of one of its exercises. */
export interface CompletionTarget {
  readonly kind: string
  readonly value?: number | null
  readonly unit?: string | null
}

export type LoadPrevious = (
  exerciseCode: string,
  variantCode?: string,
) => Promise<readonly { readonly values: readonly FieldValue[] }[]>

const isEntryField = ({ scope }: RecordingField) => scope === FieldScope.Entry

/**
 * Finds the first field that can take the target, with the value in that field's unit. A duration
 * goes through seconds: 30 min into a field of hours is 30 * 60 / 3600 = 0.5. A target of zero, or
 * one without a unit, counts as none.
 */
function targetOf(fields: readonly RecordingField[], { kind, value, unit }: CompletionTarget) {
  if (!value || !unit) return undefined
  const seconds = kind === 'duration' && durationUnitSeconds[unit]
  for (const field of fields) {
    // A field whose unit has no known length in seconds is passed over, and the search goes on.
    const fieldSeconds = field.fieldCode.endsWith('duration') && durationUnitSeconds[field.unitCode ?? '']
    if (seconds && fieldSeconds) return { field, value: (value * seconds) / fieldSeconds }
    if (kind === 'repetitions' && unit === 'rep' && field.fieldCode === 'repetitions') return { field, value }
  }
  return undefined
}

/** A planned value never overwrites one that the prescription has. */
export function mergePlanTarget(
  fields: readonly RecordingField[],
  prescription: Prescription | undefined,
  completion: CompletionTarget | undefined,
): Prescription | undefined {
  const target = completion && targetOf(fields, completion)
  if (!target) return prescription
  const { fieldCode } = target.field
  const holds = (values: readonly FieldValue[] = []) => values.some((value) => value.fieldCode === fieldCode)
  const withTarget = (values: readonly FieldValue[] = []) => [...values, { fieldCode, value: target.value }]
  if (!isEntryField(target.field)) {
    // A field of the exercise as a whole is filled once, beside the entries.
    return holds(prescription?.values) ? prescription : { ...prescription, values: withTarget(prescription?.values) }
  }
  // Without planned entries, one empty entry is made up, so that the target has a row to stand in.
  const entries = prescription?.entries ?? [{ values: [] }]
  // A single entry that has the field keeps the target out of all of them, so a plan isn't left
  // half its own and half the target's.
  if (entries.some(({ values }) => holds(values))) return prescription
  return { ...prescription, entries: entries.map((entry) => ({ ...entry, values: withTarget(entry.values) })) }
}

/** Starts from what was planned, and fills the gaps of a set from last time. */
export async function draftFromSelection(
  selection: RecordingSelection,
  loadPrevious?: LoadPrevious,
): Promise<RecordingDraft> {
  const { exerciseCode, entryKind = EntryKind.Observation, variantCode, prescription } = selection
  const entryFields = visibleEntryFields(entryKind, selection.fields).filter(isEntryField)
  // With no plan, the form opens with one empty row if an entry field is required, and with no
  // rows otherwise.
  const planned = prescription?.entries ?? (entryFields.some(({ required }) => required) ? [{ values: [] }] : [])
  const grade = isClimbingKind(entryKind) ? gradeFieldOf(entryFields, selection.scales) : undefined
  const entries = planned.map((entry) => ({ values: entryPlannedValues(entry) }))
  if (
    entryKind === EntryKind.Set &&
    loadPrevious &&
    hasRepsOrLoadField(entryFields.map(({ fieldCode }) => fieldCode))
  ) {
    // This fills the entries in place and its result isn't used. It has to run before the values
    // become texts below, or last time's numbers wouldn't reach the form.
    prefillFromPreviousSets(entries, await loadPrevious(exerciseCode, variantCode || undefined))
  }
  // Entry ids count up from 0 in the order of the plan. They key the rows, so an entry added later
  // needs an id that isn't taken.
  return {
    exerciseCode,
    entryKind,
    values: formValuesOf(prescription?.values),
    entries: entries.map(({ values }, id) => ({ id, values: climbFormTexts(values, grade) })),
    variant: variantCode ?? '',
    description: '',
  }
}

/** The fields that a draft's form shows, for the exercise and for each entry. */
export function draftFields(fields: readonly RecordingField[], draft: RecordingDraft) {
  // Which fields show can depend on what is typed, so the exercise's values and those of every
  // entry are passed along.
  const forms = [draft.values, ...draft.entries.map(({ values }) => values)]
  const visible = visibleEntryFields(draft.entryKind ?? EntryKind.Observation, fields, forms)
  return { visible, instance: visible.filter((field) => !isEntryField(field)), entry: visible.filter(isEntryField) }
}

/**
 * Only fields that draftFields returns are read. A text in a field that no longer shows stays in
 * the draft but doesn't reach the record.
 */
export function recordFromDraft(fields: readonly RecordingField[], draft: RecordingDraft): ExerciseRecord {
  const { exerciseCode, variant, location } = draft
  const { instance, entry } = draftFields(fields, draft)
  // Only an empty energy is left out; a typed 0 is sent.
  const energy = numberInForm(draft.activeEnergy)
  const description = draft.description.trim()
  return {
    exerciseCode,
    ...(energy !== null && { activeEnergy: { value: energy } }),
    values: fieldValuesFromForm(instance, draft.values),
    entries: entriesFromForm(entry, draft.entries),
    ...(variant && { variant }),
    ...(description && { description }),
    ...(location && { location }),
  }
}

/** The draft as the session stages read and write it. */
export const draftStageExercise = (
  { exerciseCode, label, fields }: RecordingSelection,
  draft: RecordingDraft,
): SessionStageTarget => ({
  exerciseCode,
  label,
  fields,
  // Location, entries and description are getters so that a stage sees the draft as it is now.
  // Spreading this object would freeze them at that moment.
  get location() {
    return draft.location
  },
  locate(place) {
    draft.location = place
  },
  get entries() {
    // Built anew at each read, and from all entry fields, without the rules on what shows.
    return entriesFromForm(fields.filter(isEntryField), draft.entries)
  },
  get description() {
    return draft.description
  },
  describe(text) {
    draft.description = text
  },
  value: (fieldCode) => draft.values[fieldCode]?.trim() || undefined,
  holds: (fieldCode) => [draft, ...draft.entries].some(({ values }) => values[fieldCode]?.trim()),
  // A field of the exercise is written to the draft itself, an entry field to each filled entry.
  // If no entry is filled, the text goes nowhere, and an unknown field code does nothing.
  write(fieldCode, text) {
    const field = fields.find((candidate) => candidate.fieldCode === fieldCode)
    if (!field) return
    // A role alone doesn't make an entry filled, but a label or a note does. Otherwise a stage
    // would turn untouched rows into recorded sets.
    const filled = draft.entries.filter(
      (entry) => hasOtherFieldInput(entry.values, setRoleField) || entry.label?.trim() || entry.notes?.trim(),
    )
    for (const form of isEntryField(field) ? filled : [draft]) form.values = { ...form.values, [fieldCode]: text }
  },
})
