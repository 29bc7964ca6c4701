/*
 * Picks the display for a quantity from its unit and its kind. Distances and durations in a listed
 * unit are converted, and the rest is left to measurementDisplayFor, apart from plain metres.
 */
import {
  defaultMeasurementPreferences,
  DistanceUnit,
  type MeasurementPreferences,
} from '@/contract/exercises/measurementPreferences'
import { QuantityKind } from '@/contract/records/vocabulary'
import { MeasurementDisplay, measurementDisplayFor } from '@/foundation/units/measurementDisplay'
import { unitTable } from '@/foundation/units/unit'

/** How the quantity of a goal or a target is shown. */
export function metricQuantityDisplay(
  unitCode: string | null,
  kind: QuantityKind,
  distanceUnit: DistanceUnit = DistanceUnit.Km,
  preferences: Readonly<MeasurementPreferences> = { ...defaultMeasurementPreferences, distanceUnit },
): MeasurementDisplay {
  // Must stay ahead of the last line, which would take metres as a plain number. With miles as the
  // distance unit, 16,093.44 m is shown as 10 mi.
  if (kind === QuantityKind.Distance && (unitCode === 'm' || unitCode === 'km' || unitCode === 'mi')) {
    return MeasurementDisplay.physical(unitTable[unitCode], unitTable[distanceUnit])
  }
  if (kind === QuantityKind.Duration && (unitCode === 's' || unitCode === 'min' || unitCode === 'h')) {
    // Durations are shown in minutes whatever they were stored in, so 2 h becomes 120 min.
    return MeasurementDisplay.physical(unitTable[unitCode], unitTable.min)
  }
  if (kind === QuantityKind.Elevation) return measurementDisplayFor(unitCode, preferences, 'elevation_gain')
  // Metres that are neither a distance nor an elevation keep their unit regardless of the
  // preferences.
  return unitCode === 'm' ? MeasurementDisplay.numeric('m') : measurementDisplayFor(unitCode, preferences)
}
