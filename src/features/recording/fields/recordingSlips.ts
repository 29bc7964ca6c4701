/*
 * Turns the typed texts of one row into notices about values that look like mistakes.
 * recordingSlips works out the formatting, the top speed of the exercise's sport and the row's
 * seconds once, and slipOf reads them for each field in turn. Distance is judged by itself first
 * and then together with the time. A field with nothing to say gives an empty string, which the
 * last filter drops.
 */
import { enduranceSportForExercise, SpeedDisplay } from '@/contract/endurance/sports'
import type { EntryKind } from '@/contract/exercises/exerciseFields'
import { mostInSet } from '@/contract/records/limits'
import { personalFormatter } from '@/core/locale/personalFormatter'
import { formatSportSpeed } from '@/features/endurance/training/formatSportSpeed'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import { slipNotice } from '@/foundation/numbers/slipNotice'
import { formatMinutes } from '@/foundation/units/formatMinutes'
import { Dimension, isUnitCode, unitTable } from '@/foundation/units/unit'
import { type FormTexts, numberInForm } from './recordingForm'
import { fieldText, type MeasuredField, measureOf } from './typedMeasure'

interface TypedRow {
  readonly fields: readonly MeasuredField[]
  readonly values: FormTexts
  readonly entryKind: EntryKind
  readonly exerciseCode?: string
  readonly text: TextFunction
}

const limits: Readonly<Record<string, number>> = mostInSet

/**
 * What values of a set or a run will count as that are probably slips, and speeds as people know them. They may be true,
 * and hold nobody up.
 */
export function recordingSlips({ fields, values, entryKind, exerciseCode = '', text }: TypedRow): string[] {
  const formatting = personalFormatter({ text })
  const fastest = enduranceSportForExercise(exerciseCode)?.maximumSpeed
  const speedText = (speed: number) => formatSportSpeed({ speedDisplay: SpeedDisplay.Speed }, speed, formatting)
  // Moving time comes before total time. With neither, distance has no speed to be checked
  // against.
  const seconds = numberInForm(values.moving_duration) ?? numberInForm(values.duration)

  function slipOf(field: MeasuredField): string {
    const { fieldCode, unitCode, unitSymbol } = field
    const value = numberInForm(values[fieldCode])
    const unit = unitCode ?? unitSymbol
    if (value === null) return ''
    if (isUnitCode(unit) && unitTable[unit].definition.dimension === Dimension.Time) {
      // Both sides are put in minutes, whatever unit the field has: 108000 s becomes 1800 min and
      // is told as 30 h.
      const minutes = unitTable[unit].convert(value, unitTable.min)
      return slipNotice(minutes, { most: mostInSet.duration / 60 }, formatMinutes, text)
    }
    if (fieldCode.endsWith('_speed')) {
      // The field takes metres per second, in which hardly anybody thinks.
      const translated = value > 0 ? `${formatting.number(value)} m/s = ${speedText(value)}` : ''
      // A notice comes before the plain translation, so a speed is never told twice.
      return slipNotice(value, { most: fastest }, speedText, text) || translated
    }

    const measure = measureOf(field, entryKind, exerciseCode)
    const written = (amount: number) => {
      if (fieldCode.startsWith('repetitions')) return text('exercise.strength.reps', { count: amount })
      return measure ? `${fieldText(amount, measure)} ${measure.unit}` : formatting.number(amount)
    }
    // Left and right share the limit of the field without the suffix.
    const tooMuch = slipNotice(value, { most: limits[fieldCode.replace(/_(left|right)$/, '')] }, written, text)
    if (tooMuch || fieldCode !== 'distance' || !seconds) return tooMuch
    // Metres by seconds: 55000 m in 1800 s is 30.6 m/s, told as 110.0 km/h. Zero seconds never get
    // here, so nothing is divided by zero.
    return slipNotice(value / seconds, { most: fastest }, (speed) => `${written(value)}, ${speedText(speed)}`, text)
  }
  return fields.map(slipOf).filter(Boolean)
}
