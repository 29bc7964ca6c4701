/*
 * Decides in which unit and with how many digits a recorded field is shown. The traits of the
 * exercise and the field code give a style; the constructor combines it with the recorded unit and
 * the person's preferences into one fixed display, which then converts and writes each value.
 * Without a style, the general rules for the unit apply.
 */
import type { ContentLanguage } from '@/contract/exercises/contentLanguage'
import type { MeasurementPreferences } from '@/contract/exercises/measurementPreferences'
import { exerciseProgressTraits, type ExerciseIdentity } from '../training/exerciseProgressProfile'
import { MeasurementDisplay, measurementDisplayFor, shortLengthUnit } from '@/foundation/units/measurementDisplay'
import { isUnitCode, unitTable } from '@/foundation/units/unit'

export interface FieldDisplayStyle {
  readonly time: 'minutes' | 'seconds'
  readonly distance: 'short' | 'long'
}

/** Never shown in minutes. */
export const secondsOnlyFieldCodes: ReadonlySet<string> = new Set(['hang_duration', 'rest_duration'])

export function fieldDisplayStyle(exercise: ExerciseIdentity, fieldCode: string): FieldDisplayStyle {
  const { minuteDurations, shortDistances } = exerciseProgressTraits(exercise)
  return {
    time: minuteDurations && !secondsOnlyFieldCodes.has(fieldCode) ? 'minutes' : 'seconds',
    distance: shortDistances ? 'short' : 'long',
  }
}

const wholeUnits = new Set(['bpm', 'kcal', 'rep', 'count'])

/** How the recorded values of one field are shown. */
export class FieldDisplay {
  readonly display: MeasurementDisplay
  /** The most fraction digits that a value shows. */
  readonly digits: number

  constructor(
    unit: string | null,
    readonly fieldCode: string,
    preferences: Readonly<MeasurementPreferences>,
    style?: FieldDisplayStyle,
  ) {
    const source = isUnitCode(unit) ? unitTable[unit] : undefined
    const dimension = source?.definition.dimension
    // The style alone is not enough: a run's heart rate also gets the minutes style, but its unit
    // is no time and must not be converted.
    const inMinutes = style?.time === 'minutes' && dimension === 'time'
    if (source && inMinutes) {
      this.display = MeasurementDisplay.physical(source, unitTable.min)
    } else if (source && style?.distance === 'short' && fieldCode === 'distance' && dimension === 'distance') {
      // Reached only for the field code distance, so other lengths of a swim, for example, keep
      // their usual unit.
      this.display = MeasurementDisplay.physical(source, shortLengthUnit(preferences))
    } else if (unit === 'm_s' || unit === 'm/s') {
      this.display = MeasurementDisplay.numeric('m/s')
    } else {
      this.display = measurementDisplayFor(unit, preferences, fieldCode)
    }
    // Digits depend on the recorded unit, except for minutes. Seconds keep two, so 7.256 shows as
    // 7.26 s, and 141.6 bpm is rounded to 142.
    if (inMinutes || wholeUnits.has(unit ?? '')) this.digits = 0
    else this.digits = unit === 's' ? 2 : 1
  }

  get unit(): string {
    return this.display.unit
  }

  /**
   * Gives the converted number without rounding, in the unit that the unit getter names.
   */
  number(value: number): number {
    return this.display.number(value)
  }

  value(value: number | null | undefined, locale: ContentLanguage, digits = this.digits): string {
    if (typeof value !== 'number') return '-'
    if (this.unit === 'min') {
      // Without this check 20 s would round to 0 min, as if nothing had been recorded. A true zero
      // does not take this path.
      const minutes = this.number(value)
      if (minutes > 0 && minutes < 1) return '<1 min'
    }
    // A score is shown as a bare number, 7 and not 7 score; undefined leaves the usual label in
    // place.
    const options = { maximumFractionDigits: digits, unitLabel: this.unit === 'score' ? '' : undefined }
    return this.display.value(locale, { value, metricCode: this.fieldCode }, options) ?? '-'
  }
}
