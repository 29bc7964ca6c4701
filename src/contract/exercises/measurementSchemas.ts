/*
 * Describes the measurement preferences, the scales on offer and a grade ready for display. Full
 * preferences fill their gaps with defaults, while an update leaves them open, so the two schemas
 * need the same fields but must differ in this respect.
 */
import { z } from 'zod'
import { code } from '@/contract/records/textFormats'
import { DistanceUnit, ElevationUnit, WeightUnit } from './measurementPreferences'

/**
 * Parsing an empty object yields complete preferences. A null scale means that no preference is
 * set.
 */
export const MeasurementPreferencesSchema = z.object({
  weightUnit: z.enum(WeightUnit).default(WeightUnit.Kg),
  distanceUnit: z.enum(DistanceUnit).default(DistanceUnit.Km),
  elevationUnit: z.enum(ElevationUnit).default(ElevationUnit.M),
  routeGradeScale: code.nullable().default(null),
  boulderGradeScale: code.nullable().default(null),
})

/** Without defaults: a field that is left out keeps the value saved before. */
export const MeasurementPreferencesUpdateSchema = z.object({
  weightUnit: z.enum(WeightUnit).optional(),
  distanceUnit: z.enum(DistanceUnit).optional(),
  elevationUnit: z.enum(ElevationUnit).optional(),
  routeGradeScale: code.nullable().optional(),
  boulderGradeScale: code.nullable().optional(),
})

const scaleOptions = z.array(z.object({ code: z.string(), label: z.string() }))
export const MeasurementOptionsSchema = z.object({ routeScales: scaleOptions, boulderScales: scaleOptions })

/**
 * `labels` maps scale codes to the written grade. It need not contain the default scale, so
 * readers have to cope with a missing entry.
 */
export const GradeDisplaySchema = z.object({
  familyCode: z.string(),
  defaultScaleCode: z.string(),
  overrideScaleCode: z.string().nullable(),
  labels: z.record(z.string(), z.string()),
})
