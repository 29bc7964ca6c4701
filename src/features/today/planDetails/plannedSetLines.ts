/*
 * Writes the planned sets of an exercise as short lines. Each entry becomes one text, its label
 * followed by its entry fields in the order of the schema, and neighbouring entries with the same
 * text are counted as one run. Runs are compared by the finished text, so whatever fieldText
 * leaves out cannot part two sets.
 */
import type { ExerciseDefinition, ExerciseField } from '@/contract/exercises/exerciseDefinition'
import { FieldScope } from '@/contract/exercises/exerciseFields'
import type { Prescription, PrescriptionEntry } from '@/contract/exercises/prescription'
import { FieldDisplay, fieldDisplayStyle } from '@/foundation/formatting/fieldDisplay'
import type { Formatter } from '@/foundation/formatting/formatter'
import { isKnownSetRole, setRoleLabelKeys } from '@/features/recording/fields/setRoleLabels'
import { exerciseIdentity } from '@/foundation/training/exerciseProgressProfile'

type PlannedExerciseDefinition = Pick<ExerciseDefinition, 'code' | 'categoryCode' | 'schema'>

/**
 * An unknown set role is shown as its code, and another value without an option as what follows
 * its first colon: "scale:6a" gives "6a". Without a colon indexOf is -1, so the slice starts at 0
 * and keeps the whole value.
 */
function optionText({ code, options }: ExerciseField, value: string, formatting: Formatter): string {
  if (code === 'set_role') return isKnownSetRole(value) ? formatting.text(setRoleLabelKeys[value]) : value
  // A grade is written as its scale, a colon and its name there.
  return options.find((option) => option.code === value)?.label ?? value.slice(value.indexOf(':') + 1)
}

function fieldText(
  field: ExerciseField,
  { values, ranges = [] }: PrescriptionEntry,
  definition: PlannedExerciseDefinition,
  formatting: Formatter,
): string {
  const range = ranges.find(({ fieldCode }) => fieldCode === field.code)
  const value = values.find(({ fieldCode }) => fieldCode === field.code)?.value
  // A range is enough without a value and wins when both are there. With neither, the blank text
  // is dropped when the line is joined.
  if (!range && value === undefined) return ''
  if (!range && typeof value === 'string') {
    // A working role adds no text, so a set with no label and nothing else planned gives no line.
    return field.code === 'set_role' && value === 'working' ? '' : optionText(field, value, formatting)
  }
  // Counts get no unit from the display; the word rep or reps is added at the end instead.
  const isCount = field.code.startsWith('repetitions')
  const display = new FieldDisplay(
    isCount ? null : (field.unitCode ?? field.unitSymbol),
    field.code,
    formatting.measurements(),
    fieldDisplayStyle(exerciseIdentity(definition), field.code),
  )
  const written = (amount: unknown) => display.value(Number(amount), formatting.locale())
  const text = range ? formatting.range(written(range.lower), written(range.upper)) : written(value)
  return isCount ? `${text} ${formatting.text(`card.ui.value.unit.${value === 1 ? 'rep' : 'reps'}`)}` : text
}

/** What is planned for an exercise, a line for each run of equal sets: "3 × 8 to 12 reps · 60 kg". */
export function plannedSetLines(
  { entries = [] }: Pick<Prescription, 'entries'>,
  definition: PlannedExerciseDefinition,
  formatting: Formatter,
): string[] {
  const fields = (definition.schema?.fields ?? []).filter(({ scope }) => scope === FieldScope.Entry)
  const runs: { text: string; count: number }[] = []
  for (const entry of entries) {
    const facts = fields.map((field) => fieldText(field, entry, definition, formatting))
    const text = [entry.label, ...facts].filter(Boolean).join(' · ')
    const last = runs.at(-1)
    // Only the latest run is compared, so the order of the sets is kept: 60, 60, 70 and 60 kg give
    // three lines, 2 × 60 kg, 70 kg and 60 kg.
    if (last?.text === text) last.count += 1
    else runs.push({ text, count: 1 })
  }
  // Blank runs are dropped after the counting, so a blank entry between two equal ones still keeps
  // them on separate lines.
  return runs.filter(({ text }) => text !== '').map(({ text, count }) => (count > 1 ? `${count} × ${text}` : text))
}
