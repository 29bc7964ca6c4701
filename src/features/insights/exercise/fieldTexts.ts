/*
 * Helpers that word an exercise's fields, options, name and gaps in its data in one way for the
 * presenters that share them. They keep no state; what they need of language and units comes in
 * with the formatter. `displayOf` settles the unit, and `amountText` then writes a value with it.
 */
import type { ExerciseField } from '@/contract/exercises/exerciseDefinition'
import { isGradeFamily } from '@/contract/exercises/measurementPreferences'
import { FieldDisplay, type FieldDisplayStyle } from '@/foundation/formatting/fieldDisplay'
import type { Formatter } from '@/foundation/formatting/formatter'
import type { Coverage } from '@/foundation/training/fieldValues'
import { type ExerciseIdentity, exerciseProgressProfile } from '@/foundation/training/exerciseProgressProfile'

/**
 * Carries no time zone, so callers add the exercise's own beside it.
 */
export const dayWithYear = { day: 'numeric', month: 'short', year: 'numeric' } as const

export const displayOf = (field: ExerciseField, formatting: Formatter, style?: FieldDisplayStyle): FieldDisplay =>
  new FieldDisplay(field.unitCode ?? field.unitSymbol, field.code, formatting.measurements(), style)

/** For a value that stands beside its field's name, which says already what is counted. */
export function amountText(display: FieldDisplay, value: number | null, formatting: Formatter): string {
  // Repetitions drop their unit: 8 is written as a bare number. Null goes to the display even
  // there.
  return value !== null && display.unit === 'rep' ? formatting.number(value) : display.value(value, formatting.locale())
}

/**
 * The fallback is the label of the matching option, or the code itself where the field or the
 * option is unknown.
 */
export const optionText = (field: ExerciseField | undefined, code: string, formatting: Formatter): string =>
  formatting.label(
    `movement.insights.option.${code}`,
    field?.options.find((option) => option.code === code)?.label ?? code,
  )

export const exerciseName = (code: string, fallback: string, formatting: Formatter): string =>
  formatting.label(`exercise.names.${code}`, fallback)

export type MetricTone = 'metric-climbing' | 'metric-movement'

export const metricToneFor = (scaleFamilyCode: string | null | undefined): MetricTone =>
  isGradeFamily(scaleFamilyCode) ? 'metric-climbing' : 'metric-movement'

/** Says how much of a total is missing; null when nothing is. */
export function metricCoverageNote(
  coverage: Coverage | undefined,
  exercise: ExerciseIdentity,
  metric: string,
  { text }: Formatter,
): string | null {
  // With 5 of 5 complete there is nothing to say; 3 of 5 gives a note.
  if (!coverage || coverage.complete === coverage.total) return null
  const kind = exerciseProgressProfile(exercise) === 'walking' ? 'walks' : 'activities'
  return text(`exercise.progress.coverage.${kind}`, { metric, ...coverage })
}
