/**
 * Names the kinds of entity on the timeline, the actions that change them and the domains of a
 * session. The record types form a subset of the entity types, and the types are unions derived
 * from the constant objects. The frozen arrays give the same values in the order of declaration,
 * for code that needs a list at run time.
 */
export const RecordType = {
  Meal: 'meal',
  Training: 'training',
  Observation: 'observation',
  Subjective: 'subjective',
  MedicalEvent: 'medical_event',
  Milestone: 'milestone',
  Condition: 'condition',
  MenstrualPeriod: 'menstrual_period',
  DailyIntake: 'daily_intake',
  GoalCheckIn: 'goal_check_in',
} as const
export type RecordType = (typeof RecordType)[keyof typeof RecordType]

/**
 * Spreading RecordType makes each record type an entity type as well. A type added there also
 * appears here and in timelineEntityTypes, while one added here stays out of RecordType.
 */
export const TimelineEntityType = {
  ...RecordType,
  ProfileFact: 'profile_fact',
  Target: 'target',
  MovementTarget: 'movement_target',
  MovementPreferences: 'movement_preferences',
  MeasurementPreferences: 'measurement_preferences',
  TrainingZones: 'training_zones',
  UserProgram: 'user_program',
  Plan: 'plan',
  PlanItem: 'plan_item',
  ExerciseRoutine: 'exercise_routine',
  EnduranceMerge: 'endurance_merge',
  SourceMaterial: 'source_material',
  RegimenDeclaration: 'regimen_declaration',
  Goal: 'goal',
  GoalIndicatorRecord: 'goal_indicator_record',
  GoalReview: 'goal_review',
} as const
export type TimelineEntityType = (typeof TimelineEntityType)[keyof typeof TimelineEntityType]
/**
 * Freezing keeps a caller from sorting or extending the list that other importers share.
 */
export const timelineEntityTypes = Object.freeze(Object.values(TimelineEntityType))

export const TimelineChangeAction = {
  Create: 'create',
  Correct: 'correct',
  Retract: 'retract',
  ModeChange: 'mode_change',
  TargetChange: 'target_change',
  PlanChange: 'plan_change',
  ProfileChange: 'profile_change',
  GoalDefinitionChange: 'goal_definition_change',
  GoalStatusChange: 'goal_status_change',
  GoalEvidenceChange: 'goal_evidence_change',
  GoalReviewChange: 'goal_review_change',
} as const
export type TimelineChangeAction = (typeof TimelineChangeAction)[keyof typeof TimelineChangeAction]
export const timelineChangeActions = Object.freeze(Object.values(TimelineChangeAction))

export const SessionDomain = { Movement: 'movement', Mindfulness: 'mindfulness' } as const
export type SessionDomain = (typeof SessionDomain)[keyof typeof SessionDomain]
export const sessionDomains = Object.freeze(Object.values(SessionDomain))
