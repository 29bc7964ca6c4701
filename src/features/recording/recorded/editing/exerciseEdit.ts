/*
 * Turns a recorded exercise into the draft that the logging form works on, and the draft back into
 * an edit that holds only the differences. In the saved rows, entry null marks the exercise's own
 * values; the other rows are its entries, whose number becomes the id of the draft entry.
 * exerciseEditFromDraft pairs the two sides by that id, so it needs the saved exercise that the
 * draft was made from.
 */
import { EntryKind, fieldAppliesToEntryKind, FieldScope, FieldValueKind } from '@/contract/exercises/exerciseFields'
import type { EntryChange, ExerciseEdit } from '@/contract/exercises/exerciseRecords'
import type { ExerciseEditDraft, RecordedEditField } from '@/contract/reads/recordedEdits'
import { isSetFilled } from '@/contract/workouts/setEntry'
import { recordingFieldLabel, visibleEntryFields } from '@/features/recording/fields/entryRules'
import {
  fieldValuesFromForm,
  type FormField,
  normalizeFieldInput,
  numberInForm,
  type RecordingField,
} from '@/features/recording/fields/recordingForm'
import { setRoleDisplay, setRoleField } from '@/features/recording/fields/setRole'
import type { RecordingDraft } from '@/features/recording/logging/recordingDraft'
import { textForCode, type TextFunction } from '@/foundation/formatting/textFunction'
import { jsonEqual } from '@/foundation/storage/json'

/** An edit lists the entries that stay, and holds no more than these. */
const mostEditedEntries = 100

/**
 * Null and undefined become an empty text, while 0 stays "0".
 */
const asText = (value: RecordedEditField['value'] | undefined) => String(value ?? '')
const ownRow = ({ rows }: ExerciseEditDraft) => rows.find(({ entry }) => entry === null)
const entryRows = ({ rows }: ExerciseEditDraft) =>
  rows.flatMap(({ entry, ...row }) => (entry === null ? [] : { ...row, entry }))
/**
 * An exercise saved without a kind is treated as an observation.
 */
const kindOf = ({ entryKind }: ExerciseEditDraft) => entryKind ?? EntryKind.Observation

/**
 * The row of the exercise itself is not counted, and exactly 100 entries are still allowed.
 */
export const isTooLargeToEdit = (saved: ExerciseEditDraft): boolean => entryRows(saved).length > mostEditedEntries

/**
 * A field without a translated name goes by its code, and one without a unit code by its unit. The
 * options of the set role get the app's own labels instead of the saved ones.
 */
export const editableRecordingFields = (
  fields: readonly RecordedEditField[],
  text: TextFunction,
  scope: FieldScope,
): RecordingField[] =>
  fields.map(({ fieldCode, unit, unitCode, scaleFamilyCode, required, integer, options }) => ({
    fieldCode,
    scope,
    label: recordingFieldLabel(fieldCode, textForCode(text, `exercise.fieldNames.${fieldCode}`) ?? fieldCode, text),
    description: '',
    unitSymbol: unit,
    unitCode: unitCode ?? unit,
    scaleFamilyCode,
    required,
    valueKind: valueKindOf({ options, integer }),
    options: options.map(({ code, label }) => ({
      code,
      label: fieldCode === setRoleField ? setRoleDisplay(code, text).label : label,
      completes: false,
    })),
  }))

/**
 * Options are looked at first, so an integer field with options is still a choice.
 */
function valueKindOf({ options, integer }: Pick<RecordedEditField, 'options' | 'integer'>): FieldValueKind {
  if (options.length > 0) return FieldValueKind.Categorical
  return integer ? FieldValueKind.Integer : FieldValueKind.Decimal
}

/**
 * The fields a new entry starts with. Without a list of their own, the first saved entry serves as
 * the pattern; with no entries either, there are none.
 */
const newEntryFields = (saved: ExerciseEditDraft) => saved.entryFields ?? entryRows(saved)[0]?.fields ?? []

export const exerciseEditFields = (saved: ExerciseEditDraft, text: TextFunction): RecordingField[] => [
  ...editableRecordingFields(ownRow(saved)?.fields ?? [], text, FieldScope.Instance),
  ...editableRecordingFields(newEntryFields(saved), text, FieldScope.Entry),
]

/** A recorded exercise as the form that logs one holds it. */
export function exerciseEditDraft(saved: ExerciseEditDraft, text: TextFunction): RecordingDraft {
  const entryKind = kindOf(saved)
  // A field without a value is kept only if it suits the kind of entry, so the form does not fill
  // up with empty fields that don't belong. Those with a recorded value are the prominent ones.
  const formOf = (fields: readonly RecordedEditField[] = []) => ({
    values: Object.fromEntries(
      fields
        .filter(({ fieldCode, value }) => value !== null || fieldAppliesToEntryKind(entryKind, fieldCode))
        .map(({ fieldCode, value }) => [fieldCode, normalizeFieldInput(fieldCode, asText(value))]),
    ),
    prominentFieldCodes: fields.filter(({ value }) => value !== null).map(({ fieldCode }) => fieldCode),
  })
  return {
    exerciseCode: saved.exerciseCode,
    entryKind,
    ...formOf(ownRow(saved)?.fields),
    activeEnergy: asText(saved.activeEnergy?.value),
    variant: saved.variant ?? '',
    description: saved.description ?? '',
    ...(saved.location && { location: saved.location }),
    entries: entryRows(saved).map(({ entry, fields, notes, label, externalUrl }) => {
      // Built before the fields, because which of them are visible depends on the values.
      const form = formOf(fields)
      return {
        id: entry,
        ...form,
        fields: visibleEntryFields(entryKind, editableRecordingFields(fields, text, FieldScope.Entry), [form.values]),
        notes: notes ?? '',
        ...(label && { label }),
        ...(externalUrl && { externalUrl }),
      }
    }),
  }
}

function valueChanges(saved: ExerciseEditDraft, draft: RecordingDraft): ExerciseEdit['changes'] {
  return saved.rows.flatMap(({ entry, fields }) => {
    // A removed entry is no longer found in the draft and yields no value changes; its absence
    // from the list of entries tells of the removal.
    const typed = entry === null ? draft.values : draft.entries.find(({ id }) => id === entry)?.values
    if (!typed) return []
    return fields.flatMap(({ fieldCode, value, options, scaleFamilyCode }) => {
      // Both sides are normalised: a set without a role is a working set, and showing it as one is no change.
      const edited = normalizeFieldInput(fieldCode, typed[fieldCode])
      if (edited === normalizeFieldInput(fieldCode, asText(value))) return []
      // Choices and grades on a scale stay text even if they look like numbers: "7" on a scale is
      // sent as "7", on a plain field as 7. Input that can't be read as a number is sent as typed,
      // and an emptied value as null.
      const isWord = options.length > 0 || scaleFamilyCode !== null
      return { entry, fieldCode, value: edited === '' ? null : isWord ? edited : (numberInForm(edited) ?? edited) }
    })
  })
}

/** The member of an edit for a text that changed; an emptied one is null. */
export const changedText = <Key extends string>(key: Key, edited?: string | null, saved?: string | null) =>
  (edited ?? '') === (saved ?? '') ? {} : ({ [key]: edited || null } as Partial<Record<Key, string | null>>)

function entryChanges(saved: ExerciseEditDraft, draft: RecordingDraft): EntryChange[] {
  const rows = new Map(entryRows(saved).map((row) => [row.entry, row]))
  // Saved fields have no value kind, which reading the values of a new entry needs.
  const fields = newEntryFields(saved).map((field) => ({ ...field, valueKind: valueKindOf(field) }))
  return draft.entries.flatMap((entry): EntryChange[] => {
    // An entry whose id is not among the saved ones is new: with the entries 0 and 1 saved, id 9
    // finds no row.
    const row = rows.get(entry.id)
    const texts = {
      ...changedText('notes', entry.notes, row?.notes),
      ...changedText('label', entry.label, row?.label),
      ...changedText('externalUrl', entry.externalUrl, row?.externalUrl),
    }
    // An entry that stays is listed even when its texts are the same, because one missing from the
    // list counts as removed. Its changed values travel in `changes` instead.
    if (row) return [{ entry: row.entry, ...texts }]
    const shown = visibleEntryFields<FormField & { required: boolean }>(kindOf(saved), entry.fields ?? fields, [
      entry.values,
    ])
    const added = { entry: null, values: fieldValuesFromForm(shown, entry.values), ...texts }
    // A new entry that was left empty is dropped.
    return isSetFilled(added) ? [added] : []
  })
}

/** Only what the person changed. */
export function exerciseEditFromDraft(saved: ExerciseEditDraft, draft: RecordingDraft): ExerciseEdit {
  const energy = numberInForm(draft.activeEnergy)
  const location = draft.location ?? null
  const entries = entryChanges(saved, draft)
  // What the list looks like when nothing changed, such as entry 0 and entry 1. A removed entry, a
  // new one or a changed note makes it differ, and only then is the whole list sent.
  const savedEntries = entryRows(saved).map(({ entry }) => ({ entry }))
  // Spreading false adds nothing, so an unchanged part is absent from the edit. Null, by contrast,
  // clears what was saved.
  return {
    instanceId: saved.instanceId,
    changes: valueChanges(saved, draft),
    ...(energy !== (saved.activeEnergy?.value ?? null) && { activeEnergy: energy === null ? null : { value: energy } }),
    ...(draft.exerciseCode && draft.exerciseCode !== saved.exerciseCode && { exerciseCode: draft.exerciseCode }),
    ...changedText('description', draft.description, saved.description),
    ...(!jsonEqual(location, saved.location ?? null) && { location }),
    ...changedText('variant', draft.variant, saved.variant),
    ...(!jsonEqual(entries, savedEntries) && { entries }),
  }
}

/**
 * instanceId and changes are in every edit, so the first says nothing and the second counts only
 * when it has items. Any other member is a change by being there, even if it is null.
 */
export const hasExerciseEditChanges = (edit: ExerciseEdit): boolean =>
  edit.changes.length > 0 || Object.keys(edit).some((member) => member !== 'instanceId' && member !== 'changes')
