/*
 * Turns one recorded field value into its label, display text, unit and, for grades, the names on
 * the different scales. Text values are looked up as options or hangboard holds, numbers as grades
 * or plain amounts. Each lookup has a fallback, so a value whose field or option is unknown is
 * still shown by its code or number.
 */
import type { z } from 'zod'
import type { ContentLanguage } from '@/contract/exercises/contentLanguage'
import type { ExerciseDefinition, ExerciseField } from '@/contract/exercises/exerciseDefinition'
import type { FieldValue } from '@/contract/exercises/exerciseFields'
import type { GradeDisplay } from '@/contract/exercises/measurementPreferences'
import { hangboardBoards } from '@/contract/hangboard/boards'
import type { RecordedValueSchema } from '@/contract/reads/movement'
import { numberText } from '../wording/numberText'
import { textOf } from '../wording/texts'

type ScaleFamily = ExerciseDefinition['scaleFamilies'][number]

function gradeDisplay({ familyCode, scales }: ScaleFamily, value: number): GradeDisplay | undefined {
  // The first scale is the default one; a family without scales gives no grade, and the value is
  // then shown as a number.
  const [first] = scales
  if (!first) return undefined
  // The values are copied because sort works in place and would reorder the exercise definition.
  // The sort is stable, so for a value of 8 between steps 7 and 9 the one listed first wins. A
  // scale without steps gets no label.
  const labels = scales.flatMap(({ scaleCode, values }) => {
    // The nearest grade: the scales don't have the same steps.
    const nearest = [...values].sort((a, b) => Math.abs(a.value - value) - Math.abs(b.value - value))[0]
    return nearest ? [[scaleCode, nearest.label] as const] : []
  })
  return {
    familyCode,
    defaultScaleCode: first.scaleCode,
    overrideScaleCode: null,
    labels: Object.fromEntries(labels),
  }
}

const fieldOf = (exercise: ExerciseDefinition, code: string): ExerciseField | undefined =>
  exercise.schema?.fields.find((field) => field.code === code)

/** The holds of the boards are no options of their field, and have no label there. */
function holdName(holdId: string, locale: ContentLanguage): string | undefined {
  const hold = hangboardBoards.flatMap(({ holds }) => holds).find(({ id }) => id === holdId)
  if (!hold) return undefined
  const kind = textOf(locale, `guided.holdKind.${hold.kind}`)
  // Without a depth the kind of hold stands alone.
  return hold.depthMm ? `${kind} ${numberText(locale, hold.depthMm)} mm` : kind
}

/** A value as the history shows it, with the words of the exercise's own form. */
export function recordedValue(
  exercise: ExerciseDefinition,
  { fieldCode, value }: FieldValue,
  locale: ContentLanguage,
): z.input<typeof RecordedValueSchema> {
  const field = fieldOf(exercise, fieldCode)
  const label = field?.label ?? fieldCode
  if (typeof value === 'string') {
    const option = field?.options.find(({ code }) => code === value)
    // The option's label comes first, then the name of a hold, then the raw text.
    return { code: fieldCode, label, display: option?.label ?? holdName(value, locale) ?? value, option: value }
  }
  // A field that is unknown or has no grade scale finds no family, and grade stays undefined.
  const family = exercise.scaleFamilies.find(({ familyCode }) => familyCode === field?.scaleFamilyCode)
  const grade = family && gradeDisplay(family, value)
  const number = numberText(locale, value)
  const unit = field?.unitSymbol ?? null
  // The grade's label on the default scale wins over the number, and a unit is added to plain
  // numbers alone: 20 with the symbol kg reads 20 kg.
  return {
    code: fieldCode,
    label,
    display: grade?.labels[grade.defaultScaleCode] ?? (unit ? `${number} ${unit}` : number),
    unit: field?.unitCode ?? null,
    ...(grade && { gradeDisplay: grade }),
    value,
  }
}
