/**
 * Defines the fixed string values shared by records, plans, goals, metrics and connected services.
 * Each constant object is followed by a type of the same name, the union of its values, so one
 * import serves both as a value and as a type. Adding a member widens the type, any list or set
 * built from the object, and schemas that pass the object to z.enum. TypeScript compares these
 * unions by their strings, so two vocabularies with equal strings can be mixed without a compile
 * error.
 */
export const RecordSourceType = {
  Conversation: 'conversation',
  Document: 'document',
  Integration: 'integration',
  AiInference: 'ai_inference',
  ManualImport: 'manual_import',
} as const
export type RecordSourceType = (typeof RecordSourceType)[keyof typeof RecordSourceType]
/**
 * Follows the order of declaration, so moving a member above also moves it in this list.
 */
export const recordSourceTypes = Object.freeze(Object.values(RecordSourceType))

/**
 * Has the values of RecordSourceType except ai_inference. It is written out by hand, so a new
 * source type has to be added here separately if it counts as direct.
 */
export const DirectSourceType = {
  Conversation: 'conversation',
  Document: 'document',
  Integration: 'integration',
  ManualImport: 'manual_import',
} as const
export type DirectSourceType = (typeof DirectSourceType)[keyof typeof DirectSourceType]

/**
 * EvidenceReferenceSchema requires one of these on each reference; there is no default.
 */
export const EvidenceRelationship = {
  Primary: 'primary',
  Supporting: 'supporting',
  Photo: 'photo',
} as const
export type EvidenceRelationship = (typeof EvidenceRelationship)[keyof typeof EvidenceRelationship]

export const SourceDocumentStatus = {
  Processed: 'processed',
  NeedsReview: 'needs_review',
} as const
export type SourceDocumentStatus = (typeof SourceDocumentStatus)[keyof typeof SourceDocumentStatus]

export const SourceMaterialReason = {
  ProcessedExternal: 'processed_external',
  UserRequestedReference: 'user_requested_reference',
} as const
export type SourceMaterialReason = (typeof SourceMaterialReason)[keyof typeof SourceMaterialReason]

/**
 * The levels run from high to low with unknown at the end, and confidenceLevels keeps that order.
 * The strings themselves do not sort that way, so rank by position in the list.
 */
export const Confidence = {
  High: 'high',
  Moderate: 'moderate',
  Low: 'low',
  Unknown: 'unknown',
} as const
export type Confidence = (typeof Confidence)[keyof typeof Confidence]
export const confidenceLevels = Object.freeze(Object.values(Confidence))

/**
 * Exact and unknown are separate values, so a reading without a known uncertainty need not pass as
 * an exact one.
 */
export const UncertaintyKind = {
  Exact: 'exact',
  EstimatedRange: 'estimated_range',
  MeasurementRange: 'measurement_range',
  StandardDeviation: 'standard_deviation',
  DetectionLimit: 'detection_limit',
  Unknown: 'unknown',
} as const
export type UncertaintyKind = (typeof UncertaintyKind)[keyof typeof UncertaintyKind]
export const uncertaintyKinds = Object.freeze(Object.values(UncertaintyKind))

/**
 * Values outside the detectable range have two reasons, which keeps the direction even though
 * there is no number.
 */
export const MissingValueReason = {
  NotObserved: 'not_observed',
  NotReported: 'not_reported',
  NotApplicable: 'not_applicable',
  Withheld: 'withheld',
  BelowDetection: 'below_detection',
  AboveDetection: 'above_detection',
} as const
export type MissingValueReason = (typeof MissingValueReason)[keyof typeof MissingValueReason]

export const MeasurementOrigin = {
  DeviceMeasured: 'device_measured',
  DeviceEstimated: 'device_estimated',
  AssistantEstimated: 'assistant_estimated',
  UserReported: 'user_reported',
  Derived: 'derived',
} as const
export type MeasurementOrigin = (typeof MeasurementOrigin)[keyof typeof MeasurementOrigin]

export const RelationKind = {
  SuspectedTrigger: 'suspected_trigger',
  CausedBy: 'caused_by',
  LimitedBy: 'limited_by',
  FollowUp: 'follow_up',
  Context: 'context',
} as const
export type RelationKind = (typeof RelationKind)[keyof typeof RelationKind]

/**
 * Close to LifecycleStatus, but its last value is retracted where that one has retired, so the two
 * types cannot replace each other.
 */
export const RecordRevisionStatus = {
  Active: 'active',
  Superseded: 'superseded',
  Retracted: 'retracted',
} as const
export type RecordRevisionStatus = (typeof RecordRevisionStatus)[keyof typeof RecordRevisionStatus]
export const recordRevisionStatuses = Object.freeze(Object.values(RecordRevisionStatus))

/**
 * Confirmed_empty and missing are kept apart: the first says that there is nothing, the second
 * that nothing is known. Code that folds both into null loses that difference.
 */
export const ValueState = {
  Known: 'known',
  ConfirmedEmpty: 'confirmed_empty',
  Missing: 'missing',
} as const
export type ValueState = (typeof ValueState)[keyof typeof ValueState]

export const MetricKind = {
  Nutrient: 'nutrient',
  Biomarker: 'biomarker',
  BodyMeasurement: 'body_measurement',
  Movement: 'movement',
  Derived: 'derived',
} as const
export type MetricKind = (typeof MetricKind)[keyof typeof MetricKind]

/**
 * With a single member the type is the literal string 'number', not the TypeScript type number.
 */
export const MetricValueType = {
  Number: 'number',
} as const
export type MetricValueType = (typeof MetricValueType)[keyof typeof MetricValueType]

export const MetricAliasKind = {
  Common: 'common',
  ClinicalAbbreviation: 'clinical_abbreviation',
  LocalizedLabel: 'localized_label',
} as const
export type MetricAliasKind = (typeof MetricAliasKind)[keyof typeof MetricAliasKind]

/**
 * Both values also occur in EvidenceRelationship, so the compiler accepts a MetricRole where an
 * EvidenceRelationship is expected.
 */
export const MetricRole = {
  Primary: 'primary',
  Supporting: 'supporting',
} as const
export type MetricRole = (typeof MetricRole)[keyof typeof MetricRole]

export const UnmappedReadingKind = {
  UnknownMetric: 'unknown_metric',
  QualitativeValue: 'qualitative_value',
} as const
export type UnmappedReadingKind = (typeof UnmappedReadingKind)[keyof typeof UnmappedReadingKind]

export const ReadingMappingStatus = {
  Pending: 'pending',
  Mapped: 'mapped',
  Dismissed: 'dismissed',
} as const
export type ReadingMappingStatus = (typeof ReadingMappingStatus)[keyof typeof ReadingMappingStatus]

export const SubjectiveKind = {
  Mood: 'mood',
  Energy: 'energy',
  Symptom: 'symptom',
  Sleep: 'sleep',
  Stress: 'stress',
  Journal: 'journal',
} as const
export type SubjectiveKind = (typeof SubjectiveKind)[keyof typeof SubjectiveKind]

/**
 * Both values are also kinds in SubjectiveKind. The other subjective kinds, such as mood and
 * energy, are not accepted as a score kind.
 */
export const WellbeingScoreKind = {
  Sleep: 'sleep',
  Stress: 'stress',
} as const
export type WellbeingScoreKind = (typeof WellbeingScoreKind)[keyof typeof WellbeingScoreKind]

/**
 * Has the same strings as BestDirection in the target vocabulary, so the compiler will not notice
 * if one is used for the other.
 */
export const ScoreDirection = {
  Higher: 'higher',
  Lower: 'lower',
} as const
export type ScoreDirection = (typeof ScoreDirection)[keyof typeof ScoreDirection]

export const QuantityKind = {
  Numeric: 'numeric',
  Distance: 'distance',
  Duration: 'duration',
  Elevation: 'elevation',
} as const
export type QuantityKind = (typeof QuantityKind)[keyof typeof QuantityKind]

export const BestEffortBasis = {
  RecordedEntry: 'recorded_entry',
  RecordedSplit: 'recorded_split',
  SampleInterpolation: 'sample_interpolation',
} as const
export type BestEffortBasis = (typeof BestEffortBasis)[keyof typeof BestEffortBasis]

/**
 * Shares only meal, training and care with PlanItemKind. Turning one into the other needs a
 * mapping for the rest, for instance for shopping or social.
 */
export const CalendarItemType = {
  Meal: 'meal',
  Training: 'training',
  Care: 'care',
  Mindfulness: 'mindfulness',
  Social: 'social',
  Other: 'other',
} as const
export type CalendarItemType = (typeof CalendarItemType)[keyof typeof CalendarItemType]
export const calendarItemTypes = Object.freeze(Object.values(CalendarItemType))

/**
 * Has no string in common with PlanStatus, so a plan can be described by both at once, for example
 * as active and stale.
 */
export const PlanFreshness = {
  Current: 'current',
  Superseded: 'superseded',
  Stale: 'stale',
} as const
export type PlanFreshness = (typeof PlanFreshness)[keyof typeof PlanFreshness]

export const PlanStatus = {
  Draft: 'draft',
  Active: 'active',
  Completed: 'completed',
  Archived: 'archived',
  Cancelled: 'cancelled',
} as const
export type PlanStatus = (typeof PlanStatus)[keyof typeof PlanStatus]
export const planStatuses = Object.freeze(Object.values(PlanStatus))

/**
 * Pending and skipped exist only for items, not in PlanStatus, while draft, active and archived
 * exist only for plans. The status of a plan cannot simply be copied to its items.
 */
export const PlanItemStatus = {
  Pending: 'pending',
  Completed: 'completed',
  Skipped: 'skipped',
  Cancelled: 'cancelled',
} as const
export type PlanItemStatus = (typeof PlanItemStatus)[keyof typeof PlanItemStatus]
export const planItemStatuses = Object.freeze(Object.values(PlanItemStatus))

/**
 * An open appointment is scheduled where an open plan item is pending; completed and cancelled are
 * the strings they share.
 */
export const AppointmentStatus = {
  Scheduled: 'scheduled',
  Completed: 'completed',
  Cancelled: 'cancelled',
} as const
export type AppointmentStatus = (typeof AppointmentStatus)[keyof typeof AppointmentStatus]

export const SessionFocus = {
  Endurance: 'endurance',
  Interval: 'interval',
  Strength: 'strength',
  Mobility: 'mobility',
  Recovery: 'recovery',
  Mixed: 'mixed',
} as const
export type SessionFocus = (typeof SessionFocus)[keyof typeof SessionFocus]

/**
 * 'recovery' is also a SessionFocus, a PlanItemKind and a PlanReadDomain, so the bare string does
 * not tell which vocabulary it comes from.
 */
export const WorkoutBlockKind = {
  Warmup: 'warmup',
  Work: 'work',
  Recovery: 'recovery',
  Cooldown: 'cooldown',
  Circuit: 'circuit',
  Free: 'free',
} as const
export type WorkoutBlockKind = (typeof WorkoutBlockKind)[keyof typeof WorkoutBlockKind]

/**
 * Duration and distance are QuantityKind values too, but repetitions and open are not, so a
 * completion kind cannot stand in for a quantity kind.
 */
export const CompletionKind = {
  Duration: 'duration',
  Distance: 'distance',
  Repetitions: 'repetitions',
  Open: 'open',
} as const
export type CompletionKind = (typeof CompletionKind)[keyof typeof CompletionKind]

export const WorkoutTargetRole = {
  Intensity: 'intensity',
  Load: 'load',
  Technique: 'technique',
} as const
export type WorkoutTargetRole = (typeof WorkoutTargetRole)[keyof typeof WorkoutTargetRole]

export const ProgramCode = {
  Pregnancy: 'pregnancy',
  PostpartumRecovery: 'postpartum_recovery',
  FitnessFoundations: 'fitness_foundations',
  StrengthFoundations: 'strength_foundations',
  MuscleGain: 'muscle_gain',
  WeightLoss: 'weight_loss',
  WeightMaintenance: 'weight_maintenance',
  NutritionFoundations: 'nutrition_foundations',
  RunningFoundations: 'running_foundations',
  RunningEvent: 'running_event',
  ClimbingPerformance: 'climbing_performance',
} as const
export type ProgramCode = (typeof ProgramCode)[keyof typeof ProgramCode]

/**
 * These three strings all occur in PlanStatus, so an enrollment status passes as a plan status,
 * but draft and archived do not pass here.
 */
export const EnrollmentStatus = {
  Active: 'active',
  Completed: 'completed',
  Cancelled: 'cancelled',
} as const
export type EnrollmentStatus = (typeof EnrollmentStatus)[keyof typeof EnrollmentStatus]

export const LifecycleStatus = {
  Active: 'active',
  Superseded: 'superseded',
  Retired: 'retired',
} as const
export type LifecycleStatus = (typeof LifecycleStatus)[keyof typeof LifecycleStatus]

/**
 * Differs from LifecycleStatus only in its first value, current instead of active. A check for
 * 'active' never matches a version status.
 */
export const VersionStatus = {
  Current: 'current',
  Superseded: 'superseded',
  Retired: 'retired',
} as const
export type VersionStatus = (typeof VersionStatus)[keyof typeof VersionStatus]

/**
 * The retract and purge operations are distinct values, and a purge is further split by whether a
 * create or a correction is undone. A switch over this type should treat them separately.
 */
export const UndoOperation = {
  Retract: 'retract',
  RemoveExercise: 'remove_exercise',
  RetractEmptiedSession: 'retract_emptied_session',
  PurgeCreate: 'purge_create',
  PurgeCorrection: 'purge_correction',
  RestoreRetracted: 'restore_retracted',
  DeletePlanItem: 'delete_plan_item',
} as const
export type UndoOperation = (typeof UndoOperation)[keyof typeof UndoOperation]

export const NoteSeverity = {
  Info: 'info',
  Warning: 'warning',
  Urgent: 'urgent',
} as const
export type NoteSeverity = (typeof NoteSeverity)[keyof typeof NoteSeverity]

/**
 * Goes with the numeric id in EvidenceReferenceSchema and says what kind of entity that id refers
 * to. Plan, profile_fact and target are spelled as in TimelineEntityType, but health_record and
 * program do not occur there, so the two need a mapping.
 */
export const EvidenceEntityKind = {
  HealthRecord: 'health_record',
  Plan: 'plan',
  ProfileFact: 'profile_fact',
  Target: 'target',
  Program: 'program',
} as const
export type EvidenceEntityKind = (typeof EvidenceEntityKind)[keyof typeof EvidenceEntityKind]

export const DatePrecision = {
  Date: 'date',
  Minute: 'minute',
} as const
export type DatePrecision = (typeof DatePrecision)[keyof typeof DatePrecision]

/**
 * RecordSourceSchema accepts only these strings as connectedService and refuses any other. The
 * field is optional there, so a source without a listed service leaves it out. Removing a member
 * makes sources that carry it fail to parse.
 */
export const ConnectedService = {
  SamsungHealth: 'samsung_health',
  GoogleFit: 'google_fit',
  Oura: 'oura',
  Whoop: 'whoop',
  Hevy: 'hevy',
  MindfulnessApps: 'mindfulness_apps',
  CycleApps: 'cycle_apps',
  Fitbit: 'fitbit',
  Garmin: 'garmin',
  Zepp: 'zepp',
  Withings: 'withings',
  Wyze: 'wyze',
  Renpho: 'renpho',
  Eufy: 'eufy',
  Polar: 'polar',
  Cronometer: 'cronometer',
  Liftosaur: 'liftosaur',
  Lyfta: 'lyfta',
  Gravl: 'gravl',
  Ultrahuman: 'ultrahuman',
} as const
export type ConnectedService = (typeof ConnectedService)[keyof typeof ConnectedService]

export const AssistantClientKind = {
  Conversation: 'conversation',
  DailyActivity: 'daily_activity',
} as const
export type AssistantClientKind = (typeof AssistantClientKind)[keyof typeof AssistantClientKind]

export const FoodSource = {
  AssistantEstimate: 'assistant_estimate',
  FoodLabel: 'food_label',
  OpenFoodFacts: 'open_food_facts',
  SwissFoodComposition: 'swiss_food_composition',
  SourceDocument: 'source_document',
} as const
export type FoodSource = (typeof FoodSource)[keyof typeof FoodSource]
/**
 * A frozen copy of the values, so a later change to the list by one importer cannot reach another.
 */
export const foodSources = Object.freeze(Object.values(FoodSource))

export const PlanItemKind = {
  Meal: 'meal',
  Training: 'training',
  Preparation: 'preparation',
  Shopping: 'shopping',
  Care: 'care',
  Recovery: 'recovery',
  General: 'general',
} as const
export type PlanItemKind = (typeof PlanItemKind)[keyof typeof PlanItemKind]

/** The domains whose reads are versioned one by one, so that a meal does not make the movement views read again. */
export const PlanReadDomain = { Movement: 'movement', Nutrition: 'nutrition', Recovery: 'recovery' } as const
export type PlanReadDomain = (typeof PlanReadDomain)[keyof typeof PlanReadDomain]

/**
 * Has the values of TargetStatus and achieved. A target status can be assigned to this type, but a
 * goal status that may be achieved does not fit a target.
 */
export const GoalStatus = {
  Active: 'active',
  Paused: 'paused',
  Achieved: 'achieved',
  Retired: 'retired',
} as const
export type GoalStatus = (typeof GoalStatus)[keyof typeof GoalStatus]

/**
 * The key Added stands for 'added_load', so the stored string cannot be derived by lower-casing
 * the key.
 */
export const HangResistance = { Bodyweight: 'bodyweight', Added: 'added_load', Assisted: 'assisted' } as const
export type HangResistance = (typeof HangResistance)[keyof typeof HangResistance]

/**
 * Unspecified is a value of its own here and in ClimbingType, so an unknown setting can be stored
 * without null.
 */
export const ClimbingSetting = { Indoor: 'indoor', Outdoor: 'outdoor', Unspecified: 'unspecified' } as const
export type ClimbingSetting = (typeof ClimbingSetting)[keyof typeof ClimbingSetting]

export const ClimbingType = { Lead: 'lead', TopRope: 'top_rope', Unspecified: 'unspecified' } as const
export type ClimbingType = (typeof ClimbingType)[keyof typeof ClimbingType]

/** The outcomes that count as having climbed it. */
export const SendOutcome = {
  Completed: 'completed',
  Onsight: 'onsight',
  Flash: 'flash',
  Redpoint: 'redpoint',
} as const
export type SendOutcome = (typeof SendOutcome)[keyof typeof SendOutcome]
/**
 * Typed over unknown so that has() takes an unchecked value without a cast; null, undefined or a
 * differently cased 'Flash' simply gives false. The check does not narrow the type of the value it
 * was given.
 */
export const sendOutcomes: ReadonlySet<unknown> = new Set(Object.values(SendOutcome))
