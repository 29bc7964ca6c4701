/*
 * Describes, as Zod schemas, a read of exercise progress: cohorts with weekly counts, numeric
 * fields and grades, next to climbing projects. The schemas nest upwards, from a single grade
 * record through grade progress and cohort to the exported response. The exported types are
 * inferred from the schemas, so a change to a schema reaches the callers' types as well. The
 * objects are plain z.object, so parsing drops unknown keys instead of rejecting them.
 */
import { z } from 'zod'
import { FieldAggregation } from '@/contract/exercises/exerciseFields'
import { GradeDisplaySchema } from '@/contract/exercises/measurementSchemas'
import { MovementVisualization } from '@/contract/records/movementVisualization'
import { dayKey } from '@/contract/records/textFormats'

/**
 * Null has to be written out: a missing key fails unless .optional() is added, as on
 * overrideScaleCode.
 */
const numberOrNull = z.number().nullable()
const textOrNull = z.string().nullable()

/**
 * Used for the overall highest grade and for the highest of each week, so both lead back to the
 * record and instance they came from.
 */
const GradeRecordSchema = z.object({
  value: z.number(),
  label: z.string(),
  gradeDisplay: GradeDisplaySchema.optional(),
  recordId: z.number(),
  instanceId: z.number(),
  date: dayKey,
})

/**
 * highest is neither nullable nor optional, so a field without any grade cannot be expressed here
 * and has to be left out of the cohort's grades array.
 */
const GradeProgressSchema = z.object({
  fieldCode: z.string(),
  familyCode: z.string(),
  scaleCode: z.string(),
  scaleLabel: z.string(),
  scaleLabels: z.record(z.string(), z.string()).optional(),
  overrideScaleCode: textOrNull.optional(),
  outcomeCode: textOrNull,
  outcomeLabel: textOrNull,
  observations: z.number(),
  highest: GradeRecordSchema,
  distribution: z.array(
    z.object({
      label: z.string(),
      value: z.number(),
      count: z.number(),
      gradeDisplay: GradeDisplaySchema.optional(),
    }),
  ),
  weeks: z.array(z.object({ startsOn: dayKey, highest: GradeRecordSchema })),
})

/**
 * In a week, workingSets and repetitions may be null, which is a different answer from 0;
 * sessions, entries and unclassifiedSets need a number.
 */
const CohortSchema = z.object({
  key: z.string(),
  view: z.enum(MovementVisualization),
  exerciseCode: z.string(),
  label: z.string(),
  variantCode: textOrNull,
  variantLabel: textOrNull,
  context: z.array(
    z.object({
      fieldCode: z.string(),
      label: z.string(),
      value: numberOrNull,
      optionCode: textOrNull,
      displayValue: textOrNull,
      unit: textOrNull,
    }),
  ),
  allContexts: z.boolean().optional(),
  comparable: z.boolean(),
  sessions: z.number(),
  entries: z.number(),
  weeks: z.array(
    z.object({
      startsOn: dayKey,
      sessions: z.number(),
      entries: z.number(),
      workingSets: numberOrNull,
      unclassifiedSets: z.number(),
      repetitions: numberOrNull,
    }),
  ),
  numeric: z.array(
    z.object({
      fieldCode: z.string(),
      label: z.string(),
      unit: textOrNull,
      aggregation: z.enum(FieldAggregation).nullable(),
      value: z.number(),
      observations: z.number(),
      weeks: z.array(z.object({ startsOn: dayKey, value: z.number() })),
    }),
  ),
  grades: z.array(GradeProgressSchema),
})
export type ExerciseCohort = z.infer<typeof CohortSchema>

/**
 * completed is a flag of its own and the schema does not tie it to completedOn, so read the flag
 * rather than inferring it from the date.
 */
const ClimbingProjectSchema = z.object({
  projectId: z.number(),
  exerciseCode: z.string(),
  exerciseLabel: z.string(),
  label: textOrNull,
  grade: textOrNull,
  gradeDisplay: GradeDisplaySchema.optional(),
  location: textOrNull,
  section: textOrNull,
  externalUrl: textOrNull,
  completed: z.boolean(),
  setAside: z.boolean().optional(),
  attemptsThroughCompletion: numberOrNull,
  observationsWithoutAttempts: z.number(),
  sessions: z.number(),
  lastOn: dayKey.nullable(),
  completedOn: dayKey.nullable(),
  evidence: z.array(z.object({ recordId: z.number(), date: dayKey, title: z.string() })),
})
export type ClimbingProject = z.infer<typeof ClimbingProjectSchema>

/**
 * Each omitted count travels beside its list, so a reader can tell a shortened list from a
 * complete one.
 */
export const SportsProgressSchema = z.object({
  cohorts: z.array(CohortSchema),
  omittedCohorts: z.number(),
  projects: z.array(ClimbingProjectSchema),
  omittedProjects: z.number(),
  exerciseChoices: z.array(z.object({ exerciseCode: z.string(), label: z.string(), categoryCode: z.string() })),
})
export type SportsProgress = z.infer<typeof SportsProgressSchema>
