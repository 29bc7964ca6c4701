import {
  type EnduranceActivities,
  EnduranceActivitiesSchema,
  type EnduranceActivityDetail,
  EnduranceActivityDetailSchema,
} from '@/contract/endurance/activities'
import type { EnduranceSport } from '@/contract/endurance/sports'
import { type EnduranceProgress, EnduranceProgressSchema } from '@/contract/reads/enduranceProgress'
import { type EnergyHistory, EnergyHistorySchema } from '@/contract/reads/energyHistory'
import { type ExerciseEvidence, ExerciseEvidenceSchema } from '@/contract/reads/exerciseEvidence'
import {
  type EnduranceHistoryPage,
  EnduranceHistoryPageSchema,
  type MealHistoryPage,
  MealHistoryPageSchema,
  type SleepArchivePage,
  SleepArchivePageSchema,
  type TrainingHistoryPage,
  TrainingHistoryPageSchema,
} from '@/contract/reads/historyPage'
import {
  type HistoryQuery,
  HistoryQuerySchema,
  type TrainingHistoryQuery,
  TrainingHistoryQuerySchema,
  toQueryParams,
} from '@/contract/reads/historyQuery'
import { type MindfulnessProgress, MindfulnessProgressSchema } from '@/contract/reads/mindfulnessProgress'
import { type MovementProgress, MovementProgressSchema } from '@/contract/reads/movementProgress'
import { type RouteExport, RouteExportSchema } from '@/contract/reads/routeExport'
import {
  type SleepHistory,
  SleepHistorySchema,
  type SleepModel,
  SleepModelSchema,
  type SleepTimeline,
  SleepTimelineSchema,
} from '@/contract/reads/sleep'
import {
  type TimelinePage,
  TimelinePageSchema,
  type TimelineQuery,
  TimelineQuerySchema,
  timelineQueryParams,
} from '@/contract/reads/timelineQuery'
import {
  type MovementPreferences,
  type MovementPreferencesPatch,
  MovementPreferencesSchema,
} from '@/contract/records/movementPreferences'
import { type MuscleLoad, MuscleLoadSchema } from '@/contract/records/muscleLoad'
import { type PlanTrainingSessions, PlanTrainingSessionsSchema } from '@/contract/sync/planItemEvent'
import { endpointWith } from './serverOperations'
import { parseQuickly } from '@/contract/sync/parseQuickly'
import { TrainingOperations } from './trainingOperations'

/** Asks for the apps that a record came from beside its source. */
const withSourceApps = { sourceApps: '1' }

/** Reads behind the insight, history and health screens. */
export abstract class InsightOperations extends TrainingOperations {
  async loadTimeline(query: TimelineQuery): Promise<TimelinePage> {
    const params = { ...timelineQueryParams(TimelineQuerySchema.parse(query)), ...withSourceApps }
    return TimelinePageSchema.parse(await this.request(endpointWith('companion_timeline.php', params), 'GET'))
  }

  async loadTrainingHistory(query: TrainingHistoryQuery): Promise<TrainingHistoryPage> {
    const params = { ...toQueryParams(TrainingHistoryQuerySchema.parse(query)), ...withSourceApps }
    const answer = await this.request(endpointWith('companion-training-history.php', params), 'GET')
    return TrainingHistoryPageSchema.parse(answer)
  }

  async loadMealHistory(query: HistoryQuery): Promise<MealHistoryPage> {
    const params = { ...toQueryParams(HistoryQuerySchema.parse(query)), ...withSourceApps }
    return MealHistoryPageSchema.parse(await this.request(endpointWith('companion-meal-history.php', params), 'GET'))
  }

  async loadPlanTrainingSessions(planItemId: string, wholeDay = false): Promise<PlanTrainingSessions> {
    const endpoint = endpointWith('plan-training-sessions.php', { planItemId, wholeDay: wholeDay ? '1' : '0' })
    return PlanTrainingSessionsSchema.parse(await this.request(endpoint, 'GET'))
  }

  async loadSleepOverview(): Promise<SleepModel> {
    return SleepModelSchema.parse(await this.request('sleep-overview.php', 'GET'))
  }

  async loadEnergyHistory(): Promise<EnergyHistory> {
    return EnergyHistorySchema.parse(await this.request('energy-history.php', 'GET'))
  }

  async loadMuscleRecovery(): Promise<MuscleLoad> {
    return MuscleLoadSchema.parse(await this.request('recovery.php', 'GET'))
  }

  async loadSleepArchive(query: HistoryQuery): Promise<SleepArchivePage> {
    const endpoint = endpointWith('sleep-archive.php', toQueryParams(HistoryQuerySchema.parse(query)))
    return SleepArchivePageSchema.parse(await this.request(endpoint, 'GET'))
  }

  async loadSleepHistory(before?: string): Promise<SleepHistory> {
    return SleepHistorySchema.parse(
      await this.request(endpointWith('sleep-history.php', toQueryParams({ before })), 'GET'),
    )
  }

  async loadSleepTimeline(recordIds: readonly (string | number)[]): Promise<SleepTimeline> {
    const endpoint = endpointWith('sleep-timeline.php', { records: recordIds.join(',') })
    return SleepTimelineSchema.parse(await this.request(endpoint, 'GET'))
  }

  async loadMindfulnessProgress(weeks: number): Promise<MindfulnessProgress> {
    const endpoint = endpointWith('mindfulness-progress.php', { weeks: String(weeks) })
    return MindfulnessProgressSchema.parse(await this.request(endpoint, 'GET'))
  }

  async loadExerciseEvidence(exerciseCode: string): Promise<ExerciseEvidence> {
    const endpoint = endpointWith('exercise.php', { code: exerciseCode, view: 'evidence' })
    return parseQuickly(ExerciseEvidenceSchema, await this.request(endpoint, 'GET'))
  }

  async loadMovementProgress(weeks: number, withRecords = true): Promise<MovementProgress> {
    const params = toQueryParams({ weeks, includeRecords: withRecords ? undefined : false })
    return MovementProgressSchema.parse(await this.request(endpointWith('movement-progress.php', params), 'GET'))
  }

  async saveMovementPreferences(preferences: MovementPreferencesPatch): Promise<MovementPreferences> {
    return MovementPreferencesSchema.parse(await this.request('movement-preferences.php', 'POST', { preferences }))
  }

  async loadEnduranceProgress(sport: EnduranceSport, weeks: number): Promise<EnduranceProgress> {
    const endpoint = endpointWith('endurance-progress.php', { sport, weeks: String(weeks) })
    return EnduranceProgressSchema.parse(await this.request(endpoint, 'GET'))
  }

  async loadEnduranceHistory(sport: EnduranceSport, query: HistoryQuery): Promise<EnduranceHistoryPage> {
    const params = { sport, ...toQueryParams(HistoryQuerySchema.parse(query)) }
    return EnduranceHistoryPageSchema.parse(await this.request(endpointWith('endurance-history.php', params), 'GET'))
  }

  async loadEnduranceActivities(sport: EnduranceSport, before?: string): Promise<EnduranceActivities> {
    const endpoint = endpointWith('endurance-activities.php', toQueryParams({ sport, before }))
    return EnduranceActivitiesSchema.parse(await this.request(endpoint, 'GET'))
  }

  async loadEnduranceWorkout(instanceId: string | number): Promise<EnduranceActivityDetail> {
    const endpoint = endpointWith('endurance-workout.php', toQueryParams({ instanceId }))
    return EnduranceActivityDetailSchema.parse(await this.request(endpoint, 'GET'))
  }

  async loadRunningRouteExport(instanceId: string | number): Promise<RouteExport> {
    const endpoint = endpointWith('running-route-export.php', toQueryParams({ instanceId }))
    return RouteExportSchema.parse(await this.request(endpoint, 'GET'))
  }
}
