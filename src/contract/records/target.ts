/*
 * Holds the string values that describe targets, their periods and the evidence counted towards
 * them, each as a constant object with a union type of the same name. Grade and Threshold are
 * inferred from the schemas instead. Those schemas import ThresholdOperator from here at run time,
 * so the import back has to stay type-only to avoid a cycle between the two modules.
 */
import type { z } from 'zod'
import type { GradeSchema, ThresholdSchema } from './targetSchemas'

/**
 * The operator decides which numbers a threshold carries: range needs both bounds and no value,
 * the other three need a value and no bounds.
 */
export const ThresholdOperator = {
  Minimum: 'minimum',
  Maximum: 'maximum',
  Range: 'range',
  Exact: 'exact',
} as const
export type ThresholdOperator = (typeof ThresholdOperator)[keyof typeof ThresholdOperator]

/**
 * These values use hyphens where the other vocabularies here use underscores, so compare through
 * the constant.
 */
export const TargetAttainment = {
  Missing: 'missing',
  OnTarget: 'on-target',
  AroundTarget: 'around-target',
  OutsideTarget: 'outside-target',
} as const
export type TargetAttainment = (typeof TargetAttainment)[keyof typeof TargetAttainment]

export const TargetPeriod = {
  Day: 'day',
  Week: 'week',
  Phase: 'phase',
} as const
export type TargetPeriod = (typeof TargetPeriod)[keyof typeof TargetPeriod]

/**
 * 'fiber' here is a metric, while the supplement catalogue spells its code 'fibre'; the two
 * strings do not match each other.
 */
export const TargetMetric = {
  Energy: 'energy',
  ActiveEnergy: 'active_energy',
  Duration: 'duration',
  ActiveMinutes: 'active_minutes',
  BodyWeight: 'body_weight',
  Distance: 'distance',
  WeeklyDistance: 'weekly_distance',
  PerceivedExertion: 'perceived_exertion',
  Protein: 'protein',
  Iron: 'iron',
  Choline: 'choline',
  Fiber: 'fiber',
  Folate: 'folate',
  Calcium: 'calcium',
} as const
export type TargetMetric = (typeof TargetMetric)[keyof typeof TargetMetric]

export const TargetOrigin = {
  Recommendation: 'recommendation',
  PersonalOverride: 'personal_override',
} as const
export type TargetOrigin = (typeof TargetOrigin)[keyof typeof TargetOrigin]

export const TargetStatus = {
  Active: 'active',
  Paused: 'paused',
  Retired: 'retired',
} as const
export type TargetStatus = (typeof TargetStatus)[keyof typeof TargetStatus]

export const IndicatorPeriod = {
  Day: 'day',
  Week: 'week',
  Month: 'month',
  Year: 'year',
  Goal: 'goal',
} as const
export type IndicatorPeriod = (typeof IndicatorPeriod)[keyof typeof IndicatorPeriod]

/**
 * Has the five values of IndicatorPeriod and since_start. An IndicatorPeriod can therefore be
 * assigned to this type, but not the other way round.
 */
export const ActivityTargetPeriod = {
  Day: 'day',
  Week: 'week',
  Month: 'month',
  Year: 'year',
  Goal: 'goal',
  SinceStart: 'since_start',
} as const
export type ActivityTargetPeriod = (typeof ActivityTargetPeriod)[keyof typeof ActivityTargetPeriod]

export const EvidenceMeasure = {
  Sessions: 'sessions',
  ActiveDays: 'active_days',
  Entries: 'entries',
  Sum: 'sum',
  Best: 'best',
  DistinctProjects: 'distinct_projects',
  GradePyramid: 'grade_pyramid',
} as const
export type EvidenceMeasure = (typeof EvidenceMeasure)[keyof typeof EvidenceMeasure]

export const BestDirection = {
  Higher: 'higher',
  Lower: 'lower',
} as const
export type BestDirection = (typeof BestDirection)[keyof typeof BestDirection]

export const VariantPolicy = {
  All: 'all',
  Default: 'default',
  Exact: 'exact',
} as const
export type VariantPolicy = (typeof VariantPolicy)[keyof typeof VariantPolicy]

export const RuleCoverage = {
  Full: 'full',
  Partial: 'partial',
  Inactive: 'inactive',
  ChangedRule: 'changed_rule',
} as const
export type RuleCoverage = (typeof RuleCoverage)[keyof typeof RuleCoverage]

export const EvidenceGap = {
  MissingField: 'missing_field',
  MissingProject: 'missing_project',
  AmbiguousGrade: 'ambiguous_grade',
  RecordedOnly: 'recorded_only',
} as const
export type EvidenceGap = (typeof EvidenceGap)[keyof typeof EvidenceGap]

export type Grade = z.infer<typeof GradeSchema>
/**
 * This is the type after parsing, so the defaults are filled in and the unused numbers are null,
 * not undefined.
 */
export type Threshold = z.infer<typeof ThresholdSchema>
