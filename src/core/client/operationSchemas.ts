import { AssistantContextSchema } from '@/contract/assistant/context'
import { AssistantPreferencesResponseSchema, AssistantPreferencesSchema } from '@/contract/assistant/preferences'
import { EnduranceActivitiesSchema, EnduranceActivityDetailSchema } from '@/contract/endurance/activities'
import { ProgramEnrollmentUpdateSchema, ProgramsSchema } from '@/contract/programmes/enrolment'
import { TrainingProgrammePlansSchema } from '@/contract/programmes/trainingProgrammes'
import { EnduranceProgressSchema } from '@/contract/reads/enduranceProgress'
import { EnergyHistorySchema } from '@/contract/reads/energyHistory'
import { ExerciseEvidenceSchema } from '@/contract/reads/exerciseEvidence'
import { FoodBrandsSchema, FoodSearchResultSchema } from '@/contract/reads/foodSearch'
import {
  EnduranceHistoryPageSchema,
  MealHistoryPageSchema,
  SleepArchivePageSchema,
  TrainingHistoryPageSchema,
} from '@/contract/reads/historyPage'
import { HistoryQuerySchema, TrainingHistoryQuerySchema } from '@/contract/reads/historyQuery'
import { MindfulnessProgressSchema } from '@/contract/reads/mindfulnessProgress'
import { MovementProgressSchema } from '@/contract/reads/movementProgress'
import { RouteExportSchema } from '@/contract/reads/routeExport'
import { SleepHistorySchema, SleepModelSchema, SleepTimelineSchema } from '@/contract/reads/sleep'
import { TimelinePageSchema, TimelineQuerySchema, timelineQueryParams } from '@/contract/reads/timelineQuery'
import { ActivityTargetUpdateSchema, ActivityTargetsSchema } from '@/contract/records/activityTargets'
import { CycleCommandSchema, CycleReadSchema } from '@/contract/records/cycle'
import { MovementPreferencesSchema } from '@/contract/records/movementPreferences'
import { MuscleLoadSchema } from '@/contract/records/muscleLoad'
import { ProfileFactsUpdateSchema } from '@/contract/records/profileFacts'
import { RecordRemovalResultSchema } from '@/contract/records/recordRemoval'
import { IntegrationResultSchema, IntegrationsSchema } from '@/contract/sync/integrations'
import { NotificationPreferencesSchema } from '@/contract/sync/notifications'
import { parseQuickly } from '@/contract/sync/parseQuickly'
import { GuidedSessionResultSchema } from '@/contract/workouts/guidedSession'

/** What the operations check requests and answers with. Making these takes long, and the first screen needs none. */
export const operationSchemas = {
  ActivityTargetsSchema,
  ActivityTargetUpdateSchema,
  AssistantContextSchema,
  AssistantPreferencesResponseSchema,
  AssistantPreferencesSchema,
  CycleCommandSchema,
  EnduranceActivitiesSchema,
  EnduranceActivityDetailSchema,
  EnduranceHistoryPageSchema,
  EnduranceProgressSchema,
  EnergyHistorySchema,
  ExerciseEvidenceSchema,
  FoodBrandsSchema,
  FoodSearchResultSchema,
  GuidedSessionResultSchema,
  HistoryQuerySchema,
  IntegrationResultSchema,
  IntegrationsSchema,
  MealHistoryPageSchema,
  MindfulnessProgressSchema,
  MovementPreferencesSchema,
  MovementProgressSchema,
  MuscleLoadSchema,
  NotificationPreferencesSchema,
  parseQuickly,
  ProfileFactsUpdateSchema,
  ProgramEnrollmentUpdateSchema,
  ProgramsSchema,
  RouteExportSchema,
  SleepArchivePageSchema,
  SleepHistorySchema,
  SleepModelSchema,
  SleepTimelineSchema,
  TimelinePageSchema,
  timelineQueryParams,
  TimelineQuerySchema,
  TrainingHistoryPageSchema,
  TrainingHistoryQuerySchema,
  TrainingProgrammePlansSchema,
  CycleAnswerSchema: CycleReadSchema.nullable(),
  /** A later server may tell more about a removal than this app knows. */
  RemovalAnswerSchema: RecordRemovalResultSchema.strip(),
}
