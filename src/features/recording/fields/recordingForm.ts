import type { ExerciseField } from '@/contract/exercises/exerciseDefinition'
import { type FieldValue, FieldValueKind } from '@/contract/exercises/exerciseFields'
import { isSetFilled } from '@/contract/workouts/setEntry'
import { normaliseSetRole } from './setRoleLabels'
import { setRoleField, withSetRole } from './setRole'

/** What the person has typed, by the code of the field. */
export type FormTexts = Readonly<Record<string, string | null | undefined>>

export type FormValues = Record<string, string>

/** A field of an exercise's schema as the forms see it. */
export type RecordingField = Omit<ExerciseField, 'code' | 'aggregation'> & { readonly fieldCode: string }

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

export const formValuesOf = (values: readonly FieldValue[] = []): FormValues =>
  Object.fromEntries(values.map(({ fieldCode, value }) => [fieldCode, String(value)]))

/** What can be told once, or for each side. */
export const sidedFieldCodes: readonly string[] = ['repetitions', 'duration']
export const sidesOf = (fieldCode: string): string[] =>
  sidedFieldCodes.includes(fieldCode) ? [`${fieldCode}_right`, `${fieldCode}_left`] : []

function isFilled(field: FormField, input: string | null | undefined): boolean {
  const text = normalizeFieldInput(field.fieldCode, input)
  const value = text ? valueOf(field, text)[0]?.value : undefined
  if (typeof value !== 'number') return value !== undefined
  const isWhole = field.valueKind !== FieldValueKind.Integer || Number.isInteger(value)
  return isWhole && (value >= 0 || field.fieldCode === 'board_angle')
}

/** Whether a set may be confirmed: every required field holds a value, on one side at least. */
export const isRecordingComplete = (
  fields: readonly (FormField & { readonly required: boolean })[],
  texts: FormTexts,
): boolean =>
  requireWeightWithRepetitions(fields).every(
    (field) =>
      !field.required || [field.fieldCode, ...sidesOf(field.fieldCode)].some((code) => isFilled(field, texts[code])),
  )

/** The number that a form holds as a number or as text; null for none. */
export function numberInForm(value: number | string | null | undefined): number | null {
  const number = typeof value === 'string' && value.trim() ? Number(value.replace(',', '.')) : value
  return typeof number === 'number' && Number.isFinite(number) ? number : null
}
