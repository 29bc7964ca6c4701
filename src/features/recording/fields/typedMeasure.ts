import { computed, shallowRef, watch } from 'vue'
import { FieldValueKind, isRepetitionEntryKind, type EntryKind } from '@/contract/exercises/exerciseFields'
import { currentMeasurementPreferences } from '@/core/locale/measurementPreferences'
import { currentLocale } from '@/core/locale/textAccess'
import { FieldDisplay } from '@/foundation/formatting/fieldDisplay'
import { swimmingExerciseCodes } from '@/foundation/history/exerciseCodes'
import { decimalText } from '@/foundation/numbers/decimalText'
import type { MeasurementDisplay } from '@/foundation/units/measurementDisplay'
import { Dimension, isUnitCode, unitTable } from '@/foundation/units/unit'
import type { RecordingField } from './recordingForm'

export type MeasuredField = Pick<RecordingField, 'fieldCode' | 'valueKind' | 'unitCode' | 'unitSymbol'>

/** The person's unit for a field that is stored in kilograms or metres; none for any other field. */
export function measureOf(
  { fieldCode, unitCode, unitSymbol, valueKind }: MeasuredField,
  entryKind: EntryKind,
  exerciseCode = '',
): MeasurementDisplay | undefined {
  const unit = unitCode ?? unitSymbol
  const isMeasured = isUnitCode(unit) && unitTable[unit].definition.dimension !== Dimension.Time
  if (!isMeasured || valueKind !== FieldValueKind.Decimal) return undefined
  // A set, an interval and a swim are told in metres or feet, a run or a ride in kilometres or miles.
  const isShort = isRepetitionEntryKind(entryKind) || swimmingExerciseCodes.has(exerciseCode)
  const distance = isShort ? 'short' : 'long'
  return new FieldDisplay(unit, fieldCode, currentMeasurementPreferences(), { time: 'seconds', distance }).display
}

/** A stored number as it stands in a field. */
export const fieldText = (value: number, measure?: MeasurementDisplay): string =>
  decimalText(measure?.inField(value) ?? value, currentLocale.value)

/** The most that a field takes whose stored value has a limit. */
export const mostTyped = (most: number, measure?: MeasurementDisplay): number =>
  measure && Number.isFinite(most) ? Math.floor(measure.number(most) * 10) / 10 : most

/**
 * A stored number as the person types it. What was typed isn't rounded under the finger, and typing again what the field
 * showed at first brings back the very value that it had.
 */
export function useTypedMeasure(
  stored: () => number | null,
  measure: () => MeasurementDisplay | undefined,
  store: (value: number | null) => void,
) {
  const typed = shallowRef<{ shown: number | null; value: number | null; unit?: string }>()
  const given = shallowRef(stored())
  watch(stored, (value) => {
    if (value !== typed.value?.value) given.value = value
  })
  const inField = (value: number | null) => (value === null ? null : (measure()?.inField(value) ?? value))
  const valueOf = (shown: number | null) => (shown === null ? null : (measure()?.typed(shown) ?? shown))

  return computed({
    get: () => {
      const last = typed.value
      return last?.value === stored() && last.unit === measure()?.unit ? last.shown : inField(stored())
    },
    set(shown) {
      const value = shown === inField(given.value) ? given.value : valueOf(shown)
      typed.value = { shown, value, unit: measure()?.unit }
      store(value)
    },
  })
}
