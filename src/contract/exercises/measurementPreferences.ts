/*
 * Supplies the units and default preferences for measurements and picks the scale in which a grade
 * is written. `formatGrade` asks `resolveGradeScale` for the scale and then falls back step by
 * step until it finds a label. The schemas are imported as types only, because their module reads
 * the unit objects from here while it loads; a value import would close a cycle.
 */
import type { z } from 'zod'
import type {
  GradeDisplaySchema,
  MeasurementOptionsSchema,
  MeasurementPreferencesSchema,
  MeasurementPreferencesUpdateSchema,
} from './measurementSchemas'

export const WeightUnit = { Kg: 'kg', Lb: 'lb' } as const
export type WeightUnit = (typeof WeightUnit)[keyof typeof WeightUnit]
export const weightUnits = Object.freeze(Object.values(WeightUnit))

export const DistanceUnit = { Km: 'km', Mi: 'mi' } as const
export type DistanceUnit = (typeof DistanceUnit)[keyof typeof DistanceUnit]
export const distanceUnits = Object.freeze(Object.values(DistanceUnit))

export const ElevationUnit = { M: 'm', Ft: 'ft' } as const
export type ElevationUnit = (typeof ElevationUnit)[keyof typeof ElevationUnit]
export const elevationUnits = Object.freeze(Object.values(ElevationUnit))

export type MeasurementPreferences = z.infer<typeof MeasurementPreferencesSchema>
export type MeasurementPreferencesUpdate = z.infer<typeof MeasurementPreferencesUpdateSchema>
export type MeasurementOptions = z.infer<typeof MeasurementOptionsSchema>
export type GradeDisplay = z.infer<typeof GradeDisplaySchema>

/**
 * Frozen because it is shared. The schema states the same defaults itself, so a change here has to
 * be made there too.
 */
export const defaultMeasurementPreferences: Readonly<MeasurementPreferences> = Object.freeze({
  weightUnit: WeightUnit.Kg,
  distanceUnit: DistanceUnit.Km,
  elevationUnit: ElevationUnit.M,
  routeGradeScale: null,
  boulderGradeScale: null,
})

/**
 * Builds a new, complete object from a partial one and leaves the shared defaults untouched. An
 * explicit null for a scale stays null, as that is the default as well.
 */
export function normaliseMeasurementPreferences(
  preferences: MeasurementPreferencesUpdate = {},
): MeasurementPreferences {
  const defaults = defaultMeasurementPreferences
  return {
    weightUnit: preferences.weightUnit ?? defaults.weightUnit,
    distanceUnit: preferences.distanceUnit ?? defaults.distanceUnit,
    elevationUnit: preferences.elevationUnit ?? defaults.elevationUnit,
    routeGradeScale: preferences.routeGradeScale ?? defaults.routeGradeScale,
    boulderGradeScale: preferences.boulderGradeScale ?? defaults.boulderGradeScale,
  }
}

/**
 * Links each grade family to the preference that holds its scale. A further family must also be
 * added to `isGradeFamily`, which names the codes itself.
 */
const gradeScaleFields = { route_grade: 'routeGradeScale', boulder_grade: 'boulderGradeScale' } as const

/**
 * As a type guard it allows the lookup in `gradeScaleFields` without a cast. Null and undefined
 * are simply no grade family.
 */
export function isGradeFamily(familyCode: string | null | undefined): familyCode is keyof typeof gradeScaleFields {
  return familyCode === 'route_grade' || familyCode === 'boulder_grade'
}

/**
 * Null has two meanings here: the family has no preference of its own, or the person has chosen
 * none.
 */
export function preferredGradeScale(
  familyCode: string | null | undefined,
  preferences: Readonly<MeasurementPreferences>,
): string | null {
  return isGradeFamily(familyCode) ? preferences[gradeScaleFields[familyCode]] : null
}

/** A grade family follows the person's preference alone; a scale fixed for the field counts for other families only. */
export function resolveGradeScale(
  familyCode: string | null | undefined,
  preferences: Readonly<MeasurementPreferences>,
  override?: string | null,
): string | null {
  return isGradeFamily(familyCode) ? preferredGradeScale(familyCode, preferences) : (override ?? null)
}

/**
 * Tries the resolved scale, then the default scale, then a dash. With `yds` preferred and only
 * `french_route: 6a` and `uiaa: VII-` as labels, a route grade reads `6a`.
 */
export function formatGrade(grade: GradeDisplay, preferences: Readonly<MeasurementPreferences>): string {
  const scale = resolveGradeScale(grade.familyCode, preferences, grade.overrideScaleCode) ?? grade.defaultScaleCode
  return grade.labels[scale] ?? grade.labels[grade.defaultScaleCode] ?? '-'
}
