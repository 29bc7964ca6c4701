/*
 * Describes an estimated muscle load report and checks its shape at run time. The report holds a
 * list of muscle entries; an entry holds its load over time and the contributions behind it, and a
 * contribution points to its record and exercise instance by id. Coverage counts and the model's
 * assumptions stand beside the entries. Each field is checked by itself: counts are not compared
 * with each other, nor points put in order of time.
 */
import { z } from 'zod'
import { BodyArea, BodyAreaRole } from '@/contract/exercises/guidance'
import { MuscleLoadStatus } from '@/contract/reads/loadVocabulary'
import { instant } from './textFormats'

export const MuscleLoadSupport = {
  None: 'none',
  Limited: 'limited',
  Supported: 'supported',
} as const
export type MuscleLoadSupport = (typeof MuscleLoadSupport)[keyof typeof MuscleLoadSupport]

/**
 * The report schema accepts only these values, so a new model version has to be added here before
 * a report that carries it can be parsed.
 */
export const MuscleLoadModelVersion = {
  V1: 'muscle-load-v1',
  V2: 'muscle-load-v2',
  V3: 'muscle-load-v3',
} as const
export type MuscleLoadModelVersion = (typeof MuscleLoadModelVersion)[keyof typeof MuscleLoadModelVersion]

export const LoadPersonalizationKind = {
  StrengthVolume: 'strength_volume',
  BodyweightRepetitions: 'bodyweight_repetitions',
  HangboardResistance: 'hangboard_resistance',
  ClimbingGrade: 'climbing_grade',
} as const
export type LoadPersonalizationKind = (typeof LoadPersonalizationKind)[keyof typeof LoadPersonalizationKind]

export const ActivityEstimateBasis = {
  InstanceDuration: 'instance_duration',
  SessionDuration: 'session_duration',
  Attempts: 'attempts',
} as const
export type ActivityEstimateBasis = (typeof ActivityEstimateBasis)[keyof typeof ActivityEstimateBasis]

const id = z.int().positive()
/**
 * Zero is a valid count, though not a valid id.
 */
const count = z.int().min(0)
/**
 * Zero and fractions are both valid.
 */
const load = z.number().min(0)
/**
 * Strictly above zero, so a factor or a half-life of 0 is refused.
 */
const positive = z.number().positive()

/**
 * A null load keeps the moment without a value, which is distinct from a load of 0.
 */
export const MuscleLoadPointSchema = z.object({ at: instant, load: load.nullable() })
export type MuscleLoadPoint = z.infer<typeof MuscleLoadPointSchema>

/**
 * The three blocks for personalization, activity and hangboard may each be absent. Within an
 * activity estimate, durationMinutes and attempts must be present but may be null, so one based on
 * attempts can leave its duration null. Its effort runs from 1 to 10, both included, and is
 * required even when effortAssumed is true.
 */
export const MuscleLoadContributionSchema = z.object({
  recordId: id,
  instanceId: id,
  exerciseCode: z.string(),
  variantCode: z.string().nullable(),
  label: z.string(),
  occurredAt: instant,
  role: z.enum(BodyAreaRole),
  recordedSets: count,
  modeledSets: count,
  workingSets: count,
  unclassifiedSets: count,
  effortKnownSets: count,
  personalization: z
    .object({
      applied: z.array(
        z.object({
          kind: z.enum(LoadPersonalizationKind),
          current: positive,
          reference: positive,
          factor: positive,
          sessions: count,
          recordIds: z.array(id),
          gradeCoverage: z.object({ withGrade: count, total: count }).optional(),
        }),
      ),
      withoutBaseline: count,
    })
    .optional(),
  activityEstimate: z
    .object({
      basis: z.enum(ActivityEstimateBasis),
      durationMinutes: positive.nullable(),
      attempts: positive.nullable(),
      assumedAttempts: count.optional(),
      effort: z.number().min(1).max(10),
      effortAssumed: z.boolean(),
      members: z.array(z.object({ instanceId: id, exerciseCode: z.string(), label: z.string() })).optional(),
    })
    .optional(),
  hangboardEstimate: z.object({ assumedRepetitions: count, assumedResistance: count }).optional(),
  initialLoad: load,
  remainingLoad: load,
})
export type MuscleLoadContribution = z.infer<typeof MuscleLoadContributionSchema>

/**
 * The nullable fields must still be present, whereas recordedExercises may be left out. The lists
 * may be empty but not absent. muscleCode accepts any string; it is not checked against a table of
 * muscles here.
 */
export const MuscleLoadEntrySchema = z.object({
  muscleCode: z.string(),
  label: z.string(),
  bodyArea: z.enum(BodyArea),
  vendrelRegions: z.array(z.string()),
  status: z.enum(MuscleLoadStatus),
  support: z.enum(MuscleLoadSupport),
  remainingLoad: load.nullable(),
  recentLoad: load.nullable(),
  recordedExercises: count.optional(),
  recordedSets: count,
  modeledSets: count,
  workingSets: count,
  unclassifiedSets: count,
  lastTrainedAt: instant.nullable(),
  history: z.array(MuscleLoadPointSchema),
  forecast: z.array(MuscleLoadPointSchema),
  contributions: z.array(MuscleLoadContributionSchema),
})
export type MuscleLoadEntry = z.infer<typeof MuscleLoadEntrySchema>

/**
 * The literals are promises to the reader: a report with estimated set to false, or with another
 * load unit, fails to parse.
 */
export const MuscleLoadSchema = z.object({
  modelVersion: z.enum(MuscleLoadModelVersion),
  estimated: z.literal(true),
  asOf: instant,
  windowStartsAt: instant,
  coverage: z.object({
    recordedWorkouts: count,
    workoutsWithoutExercises: count,
    recordedExercises: count,
    modeledExercises: count,
    unmappedExercises: count,
    unsupportedExercises: count,
    recordedSets: count,
    modeledSets: count,
    effortKnownSets: count,
    roleKnownSets: count,
  }),
  muscles: z.array(MuscleLoadEntrySchema),
  assumptions: z.object({
    halfLifeHours: positive,
    lookbackDays: positive,
    defaultEffort: positive,
    supportingWeight: positive,
    moderateThreshold: positive,
    highThreshold: positive,
    loadUnit: z.literal('weighted_set_equivalent'),
    forecastAssumesNoFurtherTraining: z.literal(true),
    loggingCompleteness: z.literal('unknown'),
  }),
})
export type MuscleLoad = z.infer<typeof MuscleLoadSchema>
