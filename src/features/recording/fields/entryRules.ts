import { EntryKind, fieldAppliesToEntryKind, FieldScope } from '@/contract/exercises/exerciseFields'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import type { FormTexts, FormValues } from './recordingForm'

export type DurationUnit = 'h' | 'min' | 's'

export const entryKindTexts = (kind: EntryKind, text: TextFunction) => ({
  entry: (number: number) => text(`exercise.entries.${kind}.entry`, { number }),
  add: text(`exercise.entries.${kind}.add`),
  remove: (number: number) => text(`exercise.entries.${kind}.remove`, { number }),
  removeLast: text(`exercise.entries.${kind}.removeLast`),
})

export const isClimbingKind = (kind: EntryKind | undefined): kind is 'route' | 'problem' =>
  kind === EntryKind.Route || kind === EntryKind.Problem

/** The next set is mostly like the last one; the next climb is another climb. */
export const nextEntryValues = (kind: EntryKind, previous: Readonly<FormValues> = {}): FormValues =>
  isClimbingKind(kind) ? {} : { ...previous }

export const prominentClimbingFields = (kind: EntryKind): string[] =>
  isClimbingKind(kind) ? ['duration', 'climbing_setting', 'climbing_type'] : []

/** What is told first of a set: an exercise with a weight of its own is little without it. */
export const prominentSetFields = (exerciseCode: string): string[] =>
  exerciseCode.split('_').includes('weighted') ? ['added_load'] : []

/** The largest part that a duration is typed in. */
export function durationInputUnit(kind: EntryKind, field: { readonly scope: FieldScope }): DurationUnit {
  if (field.scope === FieldScope.Instance) return 'h'
  if (kind === EntryKind.Set) return 's'
  return kind === EntryKind.Interval ? 'min' : 'h'
}

/** A field that holds something stays visible, even where it doesn't apply. */
export function visibleEntryFields<Field extends { readonly fieldCode: string; readonly required: boolean }>(
  kind: EntryKind,
  fields: readonly Field[],
  forms: readonly FormTexts[] = [],
): Field[] {
  const leading = prominentClimbingFields(kind)
  const rank = ({ fieldCode }: Field) => (leading.includes(fieldCode) ? leading.indexOf(fieldCode) : leading.length)
  return fields
    .filter(
      ({ fieldCode, required }) =>
        required || fieldAppliesToEntryKind(kind, fieldCode) || forms.some((form) => form[fieldCode]?.trim()),
    )
    .sort((a, b) => rank(a) - rank(b))
}

export const hasRepetitionField = (fieldCodes: readonly string[]): boolean =>
  ['repetitions', 'repetitions_left', 'repetitions_right'].some((code) => fieldCodes.includes(code))

const setFieldCodes = ['repetitions', 'weight', 'added_load', 'assistance_load', 'set_role'] as const
const setFieldCode = (fieldCode: string) => setFieldCodes.find((code) => code === fieldCode)

/** The columns of a set row have short names of their own. */
export function recordingFieldLabel(fieldCode: string, label: string, text: TextFunction): string {
  const code = setFieldCode(fieldCode)
  return code ? text(`exercise.edit.fields.${code}`) : label
}

/** Empty where there is nothing to explain. */
export function recordingFieldHelp(fieldCode: string, description: string, text: TextFunction): string {
  if (fieldCode === 'attempts') return ''
  const code = hasRepetitionField([fieldCode]) ? 'repetitions' : setFieldCode(fieldCode)
  return code ? text(`exercise.recording.fieldHelp.${code}`) : description
}
