import { type FieldValue, FieldValueKind } from '@/contract/exercises/exerciseFields'
import { isSetFilled } from '@/contract/workouts/setEntry'
import { normaliseSetRole } from './setRoleLabels'
import { setRoleField, withSetRole } from './setRole'

/** What the person has typed, by the code of the field. */
export type FormTexts = Readonly<Record<string, string | null | undefined>>

export interface FormField {
  readonly fieldCode: string
  readonly valueKind: FieldValueKind
  readonly scaleFamilyCode: string | null
}

export interface FormEntry<Project = unknown> {
  readonly values: FormTexts
  readonly notes?: string | null
  readonly label?: string | null
  readonly externalUrl?: string | null
  readonly project?: Project
}

export interface RecordedFormEntry<Project = unknown> {
  values: FieldValue[]
  notes?: string
  label?: string
  externalUrl?: string
  project?: Project
}

export function normalizeFieldInput(fieldCode: string, text?: string | null): string {
  return fieldCode === setRoleField ? normaliseSetRole(text) : (text?.trim() ?? '')
}

function valueOf({ fieldCode, valueKind, scaleFamilyCode }: FormField, text: string): FieldValue[] {
  if (valueKind === FieldValueKind.Categorical || scaleFamilyCode) return [{ fieldCode, value: text }]
  const value = Number(text.replace(',', '.'))
  return Number.isFinite(value) ? [{ fieldCode, value }] : []
}

/** The typed values of a form, in the order of its fields. */
export function fieldValuesFromForm(fields: readonly FormField[], texts: FormTexts): FieldValue[] {
  const values = fields.flatMap((field) => {
    const text = texts[field.fieldCode]?.trim()
    return text ? valueOf(field, text) : []
  })
  return withSetRole(values, fields)
}

/** The entries that hold anything. */
export function entriesFromForm<Project>(
  fields: readonly FormField[],
  entries: readonly FormEntry<Project>[],
): RecordedFormEntry<Project>[] {
  return entries
    .map(({ values, notes, label, externalUrl, project }) => ({
      values: fieldValuesFromForm(fields, values),
      ...(notes?.trim() && { notes: notes.trim() }),
      ...(label?.trim() && { label: label.trim() }),
      ...(externalUrl?.trim() && { externalUrl: externalUrl.trim() }),
      ...(project !== undefined && project !== null && { project }),
    }))
    .filter(isSetFilled)
}

export const hasOtherFieldInput = (texts: FormTexts, fieldCode: string): boolean =>
  Object.entries(texts).some(([code, text]) => code !== fieldCode && Boolean(text?.trim()))

/** Repetitions that have to be told say little without the weight. */
export function requireWeightWithRepetitions<Field extends { fieldCode: string; required: boolean }>(
  fields: readonly Field[],
): Field[] {
  const countsRepetitions = fields.some(({ fieldCode, required }) => fieldCode === 'repetitions' && required)
  return fields.map((field) =>
    countsRepetitions && field.fieldCode === 'weight' ? { ...field, required: true } : field,
  )
}
