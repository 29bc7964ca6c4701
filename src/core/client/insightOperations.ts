/*
 * Each method here builds an endpoint text, sends it through the inherited `request`, and hands
 * back the answer only once a contract schema has accepted it. Where a history or timeline query
 * comes in, it is checked first, so a bad query rejects the promise before anything goes out. The
 * schemas come from `schemas()`, awaited ahead of the request; the plan's training sessions use a
 * schema imported with the module instead. Nothing is kept between calls and no error is caught,
 * so a failed schema load, request or check reaches the caller. Movement preferences are the one
 * write among these reads.
 */
import type { EnduranceActivities, EnduranceActivityDetail } from '@/contract/endurance/activities'
import type { EnduranceSport } from '@/contract/endurance/sports'
import type { EnduranceProgress } from '@/contract/reads/enduranceProgress'
import type { EnergyHistory } from '@/contract/reads/energyHistory'
import type { ExerciseEvidence } from '@/contract/reads/exerciseEvidence'
import type {
  EnduranceHistoryPage,
  MealHistoryPage,
  SleepArchivePage,
  TrainingHistoryPage,
} from '@/contract/reads/historyPage'
import type { HistoryQuery, TrainingHistoryQuery } from '@/contract/reads/historyQuery'
import type { MindfulnessProgress } from '@/contract/reads/mindfulnessProgress'
import type { MovementProgress } from '@/contract/reads/movementProgress'
import { toQueryParams } from '@/contract/reads/queryParams'
import type { RouteExport } from '@/contract/reads/routeExport'
import type { SleepHistory, SleepModel, SleepTimeline } from '@/contract/reads/sleep'
import type { TimelinePage, TimelineQuery } from '@/contract/reads/timelineQuery'
import type { MovementPreferences, MovementPreferencesPatch } from '@/contract/records/movementPreferences'
import type { MuscleLoad } from '@/contract/records/muscleLoad'
import { type PlanTrainingSessions, PlanTrainingSessionsSchema } from '@/contract/sync/planItemEvent'
import { endpointWith } from './serverOperations'
import { TrainingOperations } from './trainingOperations'

/** Asks for the apps that a record came from beside its source. */
const withSourceApps = { sourceApps: '1' }

/** Reads behind the insight, history and health screens. */
export abstract class InsightOperations extends TrainingOperations {
  /**
   * The schema, the converter and the parser come from one `schemas()` call, since the timeline
   * has its own way of turning a checked query into parameters instead of `toQueryParams`.
   */
  async loadTimeline(query: TimelineQuery): Promise<TimelinePage> {
    const { TimelinePageSchema, TimelineQuerySchema, timelineQueryParams, parseQuickly } = await this.schemas()
    // Parsing runs first, so the parameters are built from the schema's output, not from the
    // caller's object. The source-app flag is spread last and would win over a parameter of the
    // same name.
    const params = { ...timelineQueryParams(TimelineQuerySchema.parse(query)), ...withSourceApps }
    return parseQuickly(TimelinePageSchema, await this.request(endpointWith('companion_timeline.php', params), 'GET'))
  }

  /**
   * Takes `TrainingHistoryQuery`, which has its own schema; meals, sleep and endurance history
   * share the plainer `HistoryQuery`.
   */
  async loadTrainingHistory(query: TrainingHistoryQuery): Promise<TrainingHistoryPage> {
    const { TrainingHistoryPageSchema, TrainingHistoryQuerySchema, parseQuickly } = await this.schemas()
    const params = { ...toQueryParams(TrainingHistoryQuerySchema.parse(query)), ...withSourceApps }
    const answer = await this.request(endpointWith('companion-training-history.php', params), 'GET')
    return parseQuickly(TrainingHistoryPageSchema, answer)
  }

  async loadMealHistory(query: HistoryQuery): Promise<MealHistoryPage> {
    const { HistoryQuerySchema, MealHistoryPageSchema } = await this.schemas()
    // Adds the source-app flag as the training history does; the sleep archive and the endurance
    // history send the query without it.
    const params = { ...toQueryParams(HistoryQuerySchema.parse(query)), ...withSourceApps }
    return MealHistoryPageSchema.parse(await this.request(endpointWith('companion-meal-history.php', params), 'GET'))
  }

  /**
   * `wholeDay` is sent either way, as '1' or '0', so the server never has to assume a default.
   * Item '42' alone gives `plan-training-sessions.php?planItemId=42&wholeDay=0`.
   */
  async loadPlanTrainingSessions(planItemId: string, wholeDay = false): Promise<PlanTrainingSessions> {
    const endpoint = endpointWith('plan-training-sessions.php', { planItemId, wholeDay: wholeDay ? '1' : '0' })
    return PlanTrainingSessionsSchema.parse(await this.request(endpoint, 'GET'))
  }

  async loadSleepOverview(): Promise<SleepModel> {
    const { SleepModelSchema } = await this.schemas()
    return SleepModelSchema.parse(await this.request('sleep-overview.php', 'GET'))
  }

  async loadEnergyHistory(): Promise<EnergyHistory> {
    const { EnergyHistorySchema } = await this.schemas()
    return EnergyHistorySchema.parse(await this.request('energy-history.php', 'GET'))
  }

  async loadMuscleRecovery(): Promise<MuscleLoad> {
    const { MuscleLoadSchema } = await this.schemas()
    return MuscleLoadSchema.parse(await this.request('recovery.php', 'GET'))
  }

  async loadSleepArchive(query: HistoryQuery): Promise<SleepArchivePage> {
    const { HistoryQuerySchema, SleepArchivePageSchema } = await this.schemas()
    // The checked query becomes parameters before the request, so a query that the schema refuses
    // never reaches the server.
    const endpoint = endpointWith('sleep-archive.php', toQueryParams(HistoryQuerySchema.parse(query)))
    return SleepArchivePageSchema.parse(await this.request(endpoint, 'GET'))
  }

  /**
   * `before` is optional; when it is left out, `endpointWith` gets no parameter to write and
   * returns the bare file name.
   */
  async loadSleepHistory(before?: string): Promise<SleepHistory> {
    const { SleepHistorySchema } = await this.schemas()
    return SleepHistorySchema.parse(
      await this.request(endpointWith('sleep-history.php', toQueryParams({ before })), 'GET'),
    )
  }

  async loadSleepTimeline(recordIds: readonly (string | number)[]): Promise<SleepTimeline> {
    const { SleepTimelineSchema } = await this.schemas()
    // The ids travel as one parameter in the order given, duplicates included. The comma is
    // percent-encoded, so [12, 15] becomes `records=12%2C15`; an empty list still sends
    // `records=`.
    const endpoint = endpointWith('sleep-timeline.php', { records: recordIds.join(',') })
    return SleepTimelineSchema.parse(await this.request(endpoint, 'GET'))
  }

  async loadMindfulnessProgress(weeks: number): Promise<MindfulnessProgress> {
    const { MindfulnessProgressSchema } = await this.schemas()
    // The query takes texts only, hence `String`. The number of weeks is not checked for its range
    // here.
    const endpoint = endpointWith('mindfulness-progress.php', { weeks: String(weeks) })
    return MindfulnessProgressSchema.parse(await this.request(endpoint, 'GET'))
  }

  async loadExerciseEvidence(exerciseCode: string): Promise<ExerciseEvidence> {
    const { ExerciseEvidenceSchema, parseQuickly } = await this.schemas()
    // The `view` value is fixed, because the answer is checked against the evidence schema alone;
    // another view would need its own schema and method.
    const endpoint = endpointWith('exercise.php', { code: exerciseCode, view: 'evidence' })
    return parseQuickly(ExerciseEvidenceSchema, await this.request(endpoint, 'GET'))
  }

  async loadMovementProgress(weeks: number, withRecords = true): Promise<MovementProgress> {
    const { MovementProgressSchema, parseQuickly } = await this.schemas()
    // Records are what the server sends by default, so the flag is passed on only to turn them
    // off: true becomes undefined, which stands for no parameter, and false is sent.
    const params = toQueryParams({ weeks, includeRecords: withRecords ? undefined : false })
    return parseQuickly(
      MovementProgressSchema,
      await this.request(endpointWith('movement-progress.php', params), 'GET'),
    )
  }

  async saveMovementPreferences(preferences: MovementPreferencesPatch): Promise<MovementPreferences> {
    const { MovementPreferencesSchema } = await this.schemas()
    // The patch is wrapped in a `preferences` field and not checked here. The result is the
    // server's answer, not the patch, so callers should take their new state from it.
    return MovementPreferencesSchema.parse(await this.request('movement-preferences.php', 'POST', { preferences }))
  }

  async loadEnduranceProgress(sport: EnduranceSport, weeks: number): Promise<EnduranceProgress> {
    const { EnduranceProgressSchema, parseQuickly } = await this.schemas()
    const endpoint = endpointWith('endurance-progress.php', { sport, weeks: String(weeks) })
    return parseQuickly(EnduranceProgressSchema, await this.request(endpoint, 'GET'))
  }

  async loadEnduranceHistory(sport: EnduranceSport, query: HistoryQuery): Promise<EnduranceHistoryPage> {
    const { EnduranceHistoryPageSchema, HistoryQuerySchema } = await this.schemas()
    // `sport` isn't part of the history query, so it is put beside the checked parameters and is
    // itself guarded by its type only.
    const params = { sport, ...toQueryParams(HistoryQuerySchema.parse(query)) }
    return EnduranceHistoryPageSchema.parse(await this.request(endpointWith('endurance-history.php', params), 'GET'))
  }

  async loadEnduranceActivities(sport: EnduranceSport, before?: string): Promise<EnduranceActivities> {
    const { EnduranceActivitiesSchema } = await this.schemas()
    // Both fields go through `toQueryParams`, so without `before` the query names just the sport.
    const endpoint = endpointWith('endurance-activities.php', toQueryParams({ sport, before }))
    return EnduranceActivitiesSchema.parse(await this.request(endpoint, 'GET'))
  }

  async loadEnduranceWorkout(instanceId: string | number): Promise<EnduranceActivityDetail> {
    const { EnduranceActivityDetailSchema } = await this.schemas()
    const endpoint = endpointWith('endurance-workout.php', toQueryParams({ instanceId }))
    return EnduranceActivityDetailSchema.parse(await this.request(endpoint, 'GET'))
  }

  /**
   * Resolves to the checked route data; turning it into a file or sharing it is left to the
   * caller.
   */
  async loadRunningRouteExport(instanceId: string | number): Promise<RouteExport> {
    const { RouteExportSchema } = await this.schemas()
    const endpoint = endpointWith('running-route-export.php', toQueryParams({ instanceId }))
    return RouteExportSchema.parse(await this.request(endpoint, 'GET'))
  }
}
