/*
 * Sorts timeline changes into categories and defines the shape of a timeline entry. Two lookup
 * tables, one by action and one by entity type, feed timelineCategoryOf, which puts the action
 * first, then two special cases, then the entity type. Highlights is kept in a separate constant
 * because it can be filtered by but is never the category of an entry. The entry schema therefore
 * accepts the plain categories, while the filter list adds highlights at its end.
 */
import { z } from 'zod'
import { RecordSourceSchema } from '@/contract/records/recordSource'
import { identifier, inAppPath, instantWithOffset, longText } from '@/contract/records/textFormats'
import { SessionDomain, TimelineChangeAction, TimelineEntityType } from '@/contract/records/timelineEntity'
import { Confidence } from '@/contract/records/vocabulary'

export const TimelineCategory = {
  Nutrition: 'nutrition',
  Medication: 'medication',
  Movement: 'movement',
  Mindfulness: 'mindfulness',
  Measurements: 'measurements',
  Wellbeing: 'wellbeing',
  Cycle: 'cycle',
  Care: 'care',
  Plans: 'plans',
  Profile: 'profile',
  Other: 'other',
} as const
export type TimelineCategory = (typeof TimelineCategory)[keyof typeof TimelineCategory]
/**
 * The frozen array keeps the order of the object above, so reordering the object reorders this
 * list and the filter list built from it.
 */
export const timelineCategories = Object.freeze(Object.values(TimelineCategory))

export const TimelineHighlights = {
  Highlights: 'highlights',
} as const
export type TimelineHighlights = (typeof TimelineHighlights)[keyof typeof TimelineHighlights]

/**
 * Spreading makes a new array, so timelineCategories itself stays without highlights.
 */
export const timelineFilterCategories = Object.freeze([...timelineCategories, TimelineHighlights.Highlights])
export type TimelineFilterCategory = (typeof timelineFilterCategories)[number]

/**
 * Highlights cut across the categories: by the table below these types are filed under wellbeing,
 * cycle, care and plans.
 */
export const highlightEntityTypes = Object.freeze([
  TimelineEntityType.Condition,
  TimelineEntityType.MenstrualPeriod,
  TimelineEntityType.MedicalEvent,
  TimelineEntityType.Milestone,
])

/**
 * An action listed here decides the category alone, whatever entity it touched. Adding an action
 * therefore overrides the entity table for all its entries.
 */
export const timelineActionCategories: Readonly<Partial<Record<TimelineChangeAction, TimelineCategory>>> = {
  [TimelineChangeAction.PlanChange]: TimelineCategory.Plans,
  [TimelineChangeAction.TargetChange]: TimelineCategory.Plans,
  [TimelineChangeAction.ProfileChange]: TimelineCategory.Profile,
  [TimelineChangeAction.ModeChange]: TimelineCategory.Profile,
}

/**
 * Because the record is Partial, a new entity type compiles without a row here and lands in Other.
 * Mindfulness and Medication do not occur as values: they are reached only through the options of
 * timelineCategoryOf.
 */
export const timelineEntityCategories: Readonly<Partial<Record<TimelineEntityType, TimelineCategory>>> = {
  [TimelineEntityType.Meal]: TimelineCategory.Nutrition,
  [TimelineEntityType.DailyIntake]: TimelineCategory.Nutrition,
  [TimelineEntityType.Training]: TimelineCategory.Movement,
  [TimelineEntityType.ExerciseRoutine]: TimelineCategory.Movement,
  [TimelineEntityType.EnduranceMerge]: TimelineCategory.Movement,
  [TimelineEntityType.Observation]: TimelineCategory.Measurements,
  [TimelineEntityType.Subjective]: TimelineCategory.Wellbeing,
  [TimelineEntityType.Condition]: TimelineCategory.Wellbeing,
  [TimelineEntityType.MenstrualPeriod]: TimelineCategory.Cycle,
  [TimelineEntityType.MedicalEvent]: TimelineCategory.Care,
  [TimelineEntityType.Milestone]: TimelineCategory.Plans,
  [TimelineEntityType.Plan]: TimelineCategory.Plans,
  [TimelineEntityType.PlanItem]: TimelineCategory.Plans,
  [TimelineEntityType.Goal]: TimelineCategory.Plans,
  [TimelineEntityType.GoalIndicatorRecord]: TimelineCategory.Plans,
  [TimelineEntityType.GoalReview]: TimelineCategory.Plans,
  [TimelineEntityType.GoalCheckIn]: TimelineCategory.Plans,
  [TimelineEntityType.Target]: TimelineCategory.Plans,
  [TimelineEntityType.MovementTarget]: TimelineCategory.Plans,
  [TimelineEntityType.ProfileFact]: TimelineCategory.Profile,
  [TimelineEntityType.UserProgram]: TimelineCategory.Profile,
  [TimelineEntityType.RegimenDeclaration]: TimelineCategory.Profile,
  [TimelineEntityType.MovementPreferences]: TimelineCategory.Profile,
  [TimelineEntityType.MeasurementPreferences]: TimelineCategory.Profile,
  [TimelineEntityType.TrainingZones]: TimelineCategory.Profile,
}

/**
 * The first match wins, so the order of the checks is part of the result. A 'create' of a training
 * with sessionDomain 'mindfulness' gives mindfulness, and without that option movement; a
 * 'mode_change' with the same option gives profile.
 */
export function timelineCategoryOf(
  action: TimelineChangeAction,
  entityType: TimelineEntityType,
  options: { sessionDomain?: SessionDomain; hasMedication?: boolean } = {},
): TimelineCategory {
  const ofAction = timelineActionCategories[action]
  if (ofAction) return ofAction
  // Has to come before the entity table, which would file the same training under movement.
  if (entityType === TimelineEntityType.Training && options.sessionDomain === SessionDomain.Mindfulness) {
    return TimelineCategory.Mindfulness
  }
  // The flag counts for a daily intake alone: a meal with hasMedication stays under nutrition.
  if (entityType === TimelineEntityType.DailyIntake && options.hasMedication) return TimelineCategory.Medication
  return timelineEntityCategories[entityType] ?? TimelineCategory.Other
}

/**
 * Keys and values are left open because the data differs by entity type; consumers have to narrow
 * the unknown values themselves.
 */
const entityData = z.record(z.string(), z.unknown()).nullable()

/**
 * Unknown keys are rejected. recordId, entityId and recordOccurredAt may be absent or null,
 * whereas fields such as reason and source may be null but must be present. undoable becomes false
 * when left out, so the inferred type has it as a plain boolean.
 */
export const TimelineEntrySchema = z.strictObject({
  id: identifier,
  recordId: identifier.nullable().optional(),
  entityId: identifier.nullable().optional(),
  recordOccurredAt: instantWithOffset.nullable().optional(),
  occurredAt: instantWithOffset,
  category: z.enum(TimelineCategory),
  entityType: z.enum(TimelineEntityType),
  action: z.enum(TimelineChangeAction),
  beforeData: entityData,
  afterData: entityData,
  reason: longText.nullable(),
  confidence: z.enum(Confidence).nullable(),
  destination: inAppPath.nullable(),
  source: RecordSourceSchema.nullable(),
  undoable: z.boolean().default(false),
})
export type TimelineEntry = z.infer<typeof TimelineEntrySchema>
