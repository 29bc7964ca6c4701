/*
 * Validates which visualizations and exercises a person has chosen, and the unit for running
 * distances. The full schema and the patch schema share the list rules and the duplicate check.
 * They differ in what an absent list becomes: null in the full schema, still absent in the patch.
 */
import { z } from 'zod'
import { MovementVisualization } from './movementVisualization'
import { trimmed } from './textFormats'

export const RunningDistanceUnit = {
  Kilometers: 'km',
  Miles: 'mi',
} as const
export type RunningDistanceUnit = (typeof RunningDistanceUnit)[keyof typeof RunningDistanceUnit]

export const RecommendationSourceKind = {
  Baseline: 'baseline',
  TrackingProfile: 'tracking_profile',
  Program: 'program',
  Phase: 'phase',
  UserPreference: 'user_preference',
  Applicability: 'applicability',
} as const
export type RecommendationSourceKind = (typeof RecommendationSourceKind)[keyof typeof RecommendationSourceKind]

/**
 * A null or absent list passes, as it has nothing to compare. A Set drops repeats, so ['running',
 * 'running'] has size 1 against length 2 and fails. As a refinement it sees the parsed lists, with
 * the codes already trimmed.
 */
const withoutDuplicates = ({
  visualizations,
  exerciseCodes,
}: {
  visualizations?: readonly string[] | null | undefined
  exerciseCodes?: readonly string[] | null | undefined
}) => [visualizations, exerciseCodes].every((list) => !list || new Set(list).size === list.length)
const duplicates = { message: 'Preference selections must not contain duplicates.' }

const visualizations = z.array(z.enum(MovementVisualization)).max(8).nullable()
const exerciseCodes = z.array(trimmed(1, 80)).max(6).nullable()
const runningDistanceUnit = z.enum(RunningDistanceUnit).optional()

/**
 * An absent unit gets no default, unlike the lists, and stays absent here too.
 */
export const MovementPreferencesSchema = z
  .object({
    visualizations: visualizations.default(null),
    exerciseCodes: exerciseCodes.default(null),
    runningDistanceUnit,
  })
  .refine(withoutDuplicates, duplicates)
export type MovementPreferences = z.infer<typeof MovementPreferencesSchema>

/** A list that is absent stays as it is stored. */
export const MovementPreferencesPatchSchema = z
  .object({
    visualizations: visualizations.optional(),
    exerciseCodes: exerciseCodes.optional(),
    runningDistanceUnit,
  })
  .refine(withoutDuplicates, duplicates)
export type MovementPreferencesPatch = z.infer<typeof MovementPreferencesPatchSchema>
