/*
 * Turns field values into labelled text in the person's language, units and grade scales, and
 * keeps the number, option and unit beside the text so that other code can still compare and add
 * them up. `climbingEntries` walks a finished workout and sends the values of each climbing
 * exercise, and of each of its completed sets, through `displayFieldValues` with the fields of the
 * exercise's definition and the scales of the session. Nothing is stored between calls.
 */
import { ContentLanguage } from '@/contract/exercises/contentLanguage'
import type { ScaleFamily } from '@/contract/exercises/exerciseDefinition'
import { type FieldValue, FieldValueKind } from '@/contract/exercises/exerciseFields'
import {
  defaultMeasurementPreferences,
  type GradeDisplay,
  type MeasurementPreferences,
} from '@/contract/exercises/measurementPreferences'
import type { Place } from '@/contract/records/place'
import { activityElapsedSeconds } from '@/contract/workouts/workoutClocks'
import type { WorkoutSession } from '@/contract/workouts/workoutSession'
import { climbingOptionLabel } from '@/features/climbing/sessions/climbingOptionLabel'
import { isClimbingKind } from '@/features/recording/fields/entryRules'
import { shownScale } from '@/features/recording/fields/grades'
import type { RecordingField } from '@/features/recording/fields/recordingForm'
import { FieldDisplay } from '@/foundation/formatting/fieldDisplay'
import { nearestScaleLabel, parseScaleValue, scaleFamilyLabels } from '@/foundation/formatting/orderedScale'
import { textForCode, type TextFunction } from '@/foundation/formatting/textFunction'
import { finiteNumber } from '@/foundation/numbers/finiteNumber'
import { formatMinutes } from '@/foundation/units/formatMinutes'

/** One recorded value, ready to be shown. */
export interface ShownMeasurement {
  readonly code: string
  readonly label: string
  readonly text: string
  /**
   * Null when what was given can't be read as a number; `text` then still shows it.
   */
  readonly value?: number | null
  /**
   * The code of the chosen option, while `text` holds its label.
   */
  readonly option?: string | null
  readonly unit?: string | null
  readonly gradeDisplay?: GradeDisplay
}

export interface RecordedMeasurementEntry {
  readonly label?: string | null
  readonly note?: string | null
  readonly externalUrl?: string | null
  readonly values: readonly ShownMeasurement[]
}

export interface ClimbingExerciseResult {
  readonly kind: 'route' | 'problem'
  readonly label: string
  readonly location?: Place | null
  readonly description?: string | null
  readonly values: readonly ShownMeasurement[]
  readonly entries: readonly RecordedMeasurementEntry[]
}

/** Values as a form or a live workout holds them, in the person's words, units and grade scales. */
export function displayFieldValues(
  values: readonly FieldValue[],
  fields: readonly RecordingField[],
  families: readonly ScaleFamily[],
  text: TextFunction,
  preferences: Readonly<MeasurementPreferences> = defaultMeasurementPreferences,
  locale: ContentLanguage = ContentLanguage.En,
): ShownMeasurement[] {
  return values.map(({ fieldCode: code, value: given }) => {
    const field = fields.find(({ fieldCode }) => fieldCode === code)
    // A family without scales counts as no family, so its values are read as plain numbers.
    const family = families.find(({ familyCode, scales }) => familyCode === field?.scaleFamilyCode && scales.length > 0)
    // With a family, a grade told as `font_boulder:7A` becomes a number on the order that the
    // family's scales share, which is what allows it to be shown on another scale.
    const value = (family ? parseScaleValue(family, given) : finiteNumber(given)) ?? null
    const option = field?.valueKind === FieldValueKind.Categorical ? String(given) : null
    const unit = field?.unitCode ?? null

    // The order of these checks matters. Options come first because their codes need not be
    // numbers, and a value that can't be read is returned as it was given before any arithmetic is
    // done on it. Seconds of `duration` are divided by 60 first: 90 becomes 1.5 and is shown as "2
    // min". For a field with a scale family, this text is used only when the scale has no label
    // for the value.
    const plainText = () => {
      if (option !== null) {
        const label = field?.options.find((offered) => offered.code === option)?.label
        return climbingOptionLabel(code, option, text, label ?? option)
      }
      if (value === null) return String(given)
      if (code === 'duration' && unit === 's') return formatMinutes(value / 60)
      if (code === 'attempts') return text('movement.summary.attemptCount', { count: value })
      return new FieldDisplay(unit ?? field?.unitSymbol ?? null, code, preferences).value(value, locale)
    }
    return {
      code,
      value,
      option,
      unit,
      ...(family && value !== null && { gradeDisplay: scaleFamilyLabels(value, family) }),
      label: textForCode(text, `exercise.fieldNames.${code}`) ?? field?.label ?? code,
      text: (family && nearestScaleLabel(shownScale(family, preferences), value)) ?? plainText(),
    }
  })
}

/** The routes and problems of a finished workout. */
export function climbingEntries(
  session: WorkoutSession,
  text: TextFunction,
  preferences?: Readonly<MeasurementPreferences>,
  locale?: ContentLanguage,
): ClimbingExerciseResult[] {
  // A workout that is still running or was ended in another way has no result yet, so the list is
  // empty.
  if (session.status !== 'finished') return []
  return session.exercises.flatMap((exercise) => {
    const definition = session.definitions.find(({ exerciseCode }) => exerciseCode === exercise.exerciseCode)
    // Skipped exercises, those whose definition is not in the session and those of other kinds are
    // left out.
    if (exercise.skipped || !definition || !isClimbingKind(definition.entryKind)) return []
    const shown = (values: readonly FieldValue[]) =>
      displayFieldValues(values, definition.fields, session.scales ?? [], text, preferences, locale)
    const own = exercise.values ?? []
    const seconds = session.finishedAt ? activityElapsedSeconds(exercise, Date.parse(session.finishedAt)) : 0
    // The clocked time fills in for a missing duration only. One among the exercise's own values
    // wins, and 0 seconds, as when the session has no finish time, adds nothing.
    const isClocked = seconds > 0 && !own.some(({ fieldCode }) => fieldCode === 'duration')
    return {
      kind: definition.entryKind,
      label: definition.label,
      location: exercise.location,
      description: exercise.description,
      values: shown(isClocked ? [...own, { fieldCode: 'duration', value: seconds }] : own),
      entries: exercise.sets
        .filter(({ completedAt }) => completedAt)
        .map(({ label, notes, externalUrl, values }) => ({ label, note: notes, externalUrl, values: shown(values) })),
    }
  })
}
