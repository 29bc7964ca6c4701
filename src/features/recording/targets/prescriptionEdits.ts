/*
 * Edits a planned prescription without touching the one passed in. Each change goes through
 * `edited`, which copies the whole prescription, lets a callback alter the copy and returns it.
 * Values and ranges are kept as lists of items with a field code, so setting one first removes the
 * item with the same code.
 */
import { type FieldValue, FieldValueKind } from '@/contract/exercises/exerciseFields'
import type { Prescription, PrescriptionEntry } from '@/contract/exercises/prescription'
import type { FieldDefinition } from '@/contract/workouts/routine'

export const maximumPlannedEntries = 100

export const plannedValue = ({ values }: Partial<PrescriptionEntry>, code: string) =>
  values?.find(({ fieldCode }) => fieldCode === code)?.value

export const plannedRange = ({ ranges }: Partial<PrescriptionEntry>, code: string) =>
  ranges?.find(({ fieldCode }) => fieldCode === code)

/**
 * The default covers an entry that has no such list yet.
 */
const without = <Item extends { fieldCode: string }>(items: readonly Item[] = [], code: string) =>
  items.filter(({ fieldCode }) => fieldCode !== code)

// `structuredClone` refuses the reactive object in which a screen holds a prescription.
function edited(prescription: Prescription, edit: (copy: Prescription) => void): Prescription {
  // A JSON round trip reads through a reactive object, and leaves out properties that are
  // undefined.
  const copy: Prescription = JSON.parse(JSON.stringify(prescription))
  edit(copy)
  return copy
}

/** Without an index the value belongs to the whole exercise. Empty text removes it. */
export const withValue = (prescription: Prescription, index: number | null, field: FieldDefinition, input: string) =>
  edited(prescription, (copy) => {
    const { fieldCode, valueKind, scaleFamilyCode } = field
    const holder: { values?: FieldValue[] } | undefined = index === null ? copy : copy.entries?.[index]
    // An index with no entry gives back an unchanged copy.
    if (!holder) return
    holder.values = without(holder.values, fieldCode)
    // Categorical and scale values stay text; others become numbers, so '3' is stored as 3.
    const isText = valueKind === FieldValueKind.Categorical || scaleFamilyCode
    if (input) holder.values.push({ fieldCode, value: isText ? input : Number(input) })
  })

export const withBound = (
  prescription: Prescription,
  index: number,
  code: string,
  bound: 'lower' | 'upper',
  value: number,
) =>
  edited(prescription, ({ entries }) => {
    // The range found belongs to the copy, so it can be changed in place.
    const range = plannedRange(entries?.[index] ?? {}, code)
    if (range) range[bound] = value
  })

export const withRangeToggled = (prescription: Prescription, index: number, fieldCode: string) =>
  edited(prescription, ({ entries }) => {
    const entry = entries?.[index]
    if (!entry) return
    // A value that is missing, zero or not a number starts the range at 1.
    const start = Number(plannedValue(entry, fieldCode)) || 1
    // Read before the old items are removed. Switching a range off leaves the field with neither
    // range nor value.
    const added = plannedRange(entry, fieldCode) ? [] : [{ fieldCode, lower: start, upper: start }]
    entry.ranges = [...without(entry.ranges, fieldCode), ...added]
    entry.values = without(entry.values, fieldCode)
  })

export function withEntryAdded(prescription: Prescription): Prescription {
  const { entries = [] } = prescription
  // The new entry repeats the last one, and copying in `edited` parts the two. A full list of 100
  // stays as it is, because the slice cuts the addition off.
  const longer = [...entries, entries.at(-1) ?? { values: [] }].slice(0, maximumPlannedEntries)
  return edited({ ...prescription, entries: longer }, () => undefined)
}

export const withEntryRemoved = (prescription: Prescription, index: number) =>
  edited(prescription, (copy) => {
    copy.entries?.splice(index, 1)
    // A prescription without entries has no list at all, not an empty one.
    if (copy.entries?.length === 0) delete copy.entries
  })
