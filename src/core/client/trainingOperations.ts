/*
 * Wraps the training and meal endpoints, with one method for each read or change. Most methods
 * hand on the answer as `request` delivers it, so their return types are declarations that nothing
 * checks at run time; training programmes, guided sessions and the two food searches do validate
 * theirs. Commands are posted just as the caller built them. A read and its matching write often
 * share one endpoint file and differ only in GET or POST, as with the edit drafts and their saves.
 * Some answers come in an envelope that is opened here, so callers get the inner value.
 */
import type { EnduranceMergePreview } from '@/contract/endurance/mergePreview'
import type { EnduranceProgrammeCommand } from '@/contract/endurance/programmes'
import type { RouteImport } from '@/contract/endurance/routeImport'
import type { EnduranceSport } from '@/contract/endurance/sports'
import type { EnduranceTrainingRead } from '@/contract/endurance/trainingRead'
import type {
  CustomExercise,
  EnduranceMergeCommand,
  EnduranceMergePreference,
  ExerciseEditCommand,
  ExerciseProjectAnswer,
  ExerciseProjectCommand,
  ExerciseRecording,
  SessionEditCommand,
} from '@/contract/exercises/exerciseRecords'
import type { HangboardHistoryPage, HangboardingState } from '@/contract/hangboard/hangboardingState'
import type { HangboardPreferences, HangboardProgrammeCommand } from '@/contract/hangboard/programmes'
import type {
  ClimbingSessionCommand,
  ClimbingSessionResult,
  StoredClimbingSession,
} from '@/contract/programmes/climbingSessions'
import type {
  TrainingProgrammePlans,
  TrainingProgrammeReview,
  TrainingProgrammeReviewResult,
} from '@/contract/programmes/trainingProgrammes'
import type { FoodSearchQuery, FoodSearchResult } from '@/contract/reads/foodSearch'
import type { TrainingHistoryQuery } from '@/contract/reads/historyQuery'
import type { SessionRecords } from '@/contract/reads/movementProgress'
import { toQueryParams } from '@/contract/reads/queryParams'
import type {
  ExerciseEditDraft,
  MealEditDraft,
  RecordedEditResult,
  SessionEditDraft,
} from '@/contract/reads/recordedEdits'
import type { MealEditCommand, MealLog, NutrientTracking, NutritionTargetUpsert } from '@/contract/records/nutritionLog'
import type { GuidedSessionResult, GuidedSessionSubmission } from '@/contract/workouts/guidedSession'
import type { PlanCommand, PlanDeleteCommand } from '@/contract/workouts/planCommand'
import type { RoutineCommand } from '@/contract/workouts/routine'
import type { RoutineCommandResult, RoutinePage } from '@/contract/workouts/routinePage'
import type { WorkoutSessionAppCommand } from '@/contract/workouts/workoutCommand'
import type { RecordingDefaults, WorkoutAnswer, WorkoutSession } from '@/contract/workouts/workoutSession'
import { endpointWith } from './serverOperations'
import { WorkspaceOperations } from './workspaceOperations'

/**
 * Fifteen seconds in milliseconds, handed to `request` by both food searches. The other calls here
 * pass no timeout and leave it to `request`.
 */
const foodSearchTimeoutMs = 15_000

/**
 * Every field is optional, and only those that are set reach the query.
 */
export interface RoutinesQuery {
  routineId?: number
  scope?: string
  builtInCode?: string
  search?: string
  after?: string
  /**
   * False is not the same as left out: false is sent as the text 'false', undefined is not sent.
   */
  catalogue?: boolean
}

/**
 * Callers may hold an id in either form. `definedParams` writes 7 and '7' as the same text, so
 * both give the same endpoint.
 */
type RecordId = string | number

/** Every field that is there; unlike `toQueryParams`, null and the empty text are values here. */
function definedParams(query: object): Record<string, string> {
  // Compares with undefined alone. A plain truth test would also drop 0, false and the empty text,
  // which have to reach the server.
  const defined = Object.entries(query).filter(([, value]) => value !== undefined)
  // Makes each value a text, as `endpointWith` needs. From { routineId: 3, search: undefined,
  // catalogue: false } come routineId '3' and catalogue 'false', so the endpoint ends as
  // `routines.php?routineId=3&catalogue=false`.
  return Object.fromEntries(defined.map(([key, value]) => [key, String(value)]))
}

/** Records and changes training and meals. */
export abstract class TrainingOperations extends WorkspaceOperations {
  /** Without an id, the workout that runs now; null when there is none. */
  async loadWorkoutSession(sessionId?: string): Promise<WorkoutSession | null> {
    // An undefined id is dropped, which leaves the bare file name and so asks for the running
    // workout.
    const endpoint = endpointWith('workout-session.php', definedParams({ sessionId }))
    // The session comes inside an object, so that "no workout" is a null field in a normal answer.
    // The type argument describes that envelope but doesn't check it.
    return (await this.request<{ session: WorkoutSession | null }>(endpoint, 'GET')).session
  }

  /**
   * Goes to the same file as `loadWorkoutSession`, but returns the whole answer and not just the
   * session.
   */
  executeWorkoutSession(command: WorkoutSessionAppCommand): Promise<WorkoutAnswer> {
    return this.request('workout-session.php', 'POST', command)
  }

  loadRecordingDefaults(exerciseCode: string, variant?: string): Promise<RecordingDefaults> {
    // Without a variant the parameter is missing; an empty variant is sent as `variant=`.
    return this.request(endpointWith('exercise-recording.php', definedParams({ exerciseCode, variant })), 'GET')
  }

  recordExercise(record: ExerciseRecording): Promise<{ recordId: number }> {
    return this.request('exercise-recording.php', 'POST', record)
  }

  saveCustomExercise(exercise: CustomExercise): Promise<{ exerciseCode: string }> {
    return this.request('custom-exercises.php', 'POST', exercise)
  }

  changeExerciseProject(change: ExerciseProjectCommand): Promise<ExerciseProjectAnswer> {
    return this.request('exercise-project.php', 'POST', change)
  }

  planExerciseSession(plan: PlanCommand): Promise<{ planId: number; firstDate: string }> {
    return this.request('exercise-session-plan.php', 'POST', plan)
  }

  /**
   * Removal has an endpoint of its own, apart from planning. The answer is typed `unknown`, so a
   * caller can't read anything from it without checking it first.
   */
  removeExerciseSessionPlan(removal: PlanDeleteCommand): Promise<unknown> {
    return this.request('exercise-session-plan-remove.php', 'POST', removal)
  }

  async loadTrainingProgrammes(exerciseCode: string): Promise<TrainingProgrammePlans> {
    // Awaited before the request, as the answer is validated here, unlike that of the review
    // posted to the same file.
    const { TrainingProgrammePlansSchema } = await this.schemas()
    const endpoint = endpointWith('training-programmes.php', { exerciseCode })
    return TrainingProgrammePlansSchema.parse(await this.request(endpoint, 'GET'))
  }

  reviewTrainingProgramme(review: TrainingProgrammeReview): Promise<TrainingProgrammeReviewResult> {
    return this.request('training-programmes.php', 'POST', review)
  }

  loadSessionRecords(recordId: RecordId): Promise<SessionRecords> {
    return this.request(endpointWith('session-records.php', definedParams({ recordId })), 'GET')
  }

  /**
   * Delivers the draft that an edit starts from; `saveSessionEdit` posts the finished command back
   * to the same file. Meals and exercises follow the same pair of steps.
   */
  loadSessionEdit(recordId: RecordId): Promise<SessionEditDraft> {
    return this.request(endpointWith('session-edit.php', definedParams({ recordId })), 'GET')
  }

  saveSessionEdit(edit: SessionEditCommand): Promise<RecordedEditResult> {
    return this.request('session-edit.php', 'POST', edit)
  }

  loadMealEdit(recordId: RecordId): Promise<MealEditDraft> {
    return this.request(endpointWith('meal-edit.php', definedParams({ recordId })), 'GET')
  }

  saveMealEdit(edit: MealEditCommand): Promise<RecordedEditResult> {
    return this.request('meal-edit.php', 'POST', edit)
  }

  /**
   * Takes two ids, the record and the instance, and both are required in the query.
   */
  loadExerciseEdit(recordId: RecordId, instanceId: RecordId): Promise<ExerciseEditDraft> {
    return this.request(endpointWith('exercise-edit.php', definedParams({ recordId, instanceId })), 'GET')
  }

  saveExerciseEdit(edit: ExerciseEditCommand): Promise<RecordedEditResult> {
    return this.request('exercise-edit.php', 'POST', edit)
  }

  /**
   * With an empty query object `definedParams` returns no fields, and the request goes to plain
   * `routines.php`.
   */
  loadRoutines(query: RoutinesQuery): Promise<RoutinePage> {
    return this.request(endpointWith('routines.php', definedParams(query)), 'GET')
  }

  saveRoutine(routine: RoutineCommand): Promise<RoutineCommandResult> {
    return this.request('routines.php', 'POST', routine)
  }

  loadClimbingSessions(): Promise<StoredClimbingSession[]> {
    return this.request('climbing-sessions.php', 'GET')
  }

  /**
   * Unwraps the stored session from the answer, while `loadClimbingSessions` gets its list without
   * an envelope.
   */
  async saveClimbingSession(session: ClimbingSessionCommand): Promise<ClimbingSessionResult['session']> {
    return (await this.request<ClimbingSessionResult>('climbing-sessions.php', 'POST', session)).session
  }

  loadHangboarding(): Promise<HangboardingState> {
    return this.request('hangboarding.php', 'GET')
  }

  loadHangboardHistory(query: TrainingHistoryQuery): Promise<HangboardHistoryPage> {
    // Uses `toQueryParams` like the other history reads, so null and empty fields are not treated
    // as values here. The query is not run through its schema first.
    return this.request(endpointWith('hangboard-history.php', toQueryParams(query)), 'GET')
  }

  /**
   * Awaits the request and drops its answer, so callers learn of success or failure and nothing
   * more.
   */
  async saveHangboardPreferences(preferences: HangboardPreferences): Promise<void> {
    await this.request('hangboard-preferences.php', 'POST', preferences)
  }

  changeHangboardProgramme(change: HangboardProgrammeCommand): Promise<unknown> {
    return this.request('hangboard-programme.php', 'POST', change)
  }

  async recordGuidedSession(session: GuidedSessionSubmission): Promise<GuidedSessionResult> {
    // Loading the schema comes first: if that fails, the promise rejects while the session is
    // still unsent, and no session is stored whose result can't be read.
    const { GuidedSessionResultSchema } = await this.schemas()
    return GuidedSessionResultSchema.parse(await this.request('guided-session.php', 'POST', session))
  }

  /**
   * `after` is optional and is left out of the query when undefined; the sport is always sent.
   */
  loadEnduranceTraining(sport: EnduranceSport, after?: string): Promise<EnduranceTrainingRead> {
    return this.request(endpointWith('endurance-training.php', definedParams({ sport, after })), 'GET')
  }

  changeEnduranceProgramme(change: EnduranceProgrammeCommand): Promise<unknown> {
    return this.request('endurance-programme.php', 'POST', change)
  }

  loadEnduranceMergePreferences(): Promise<EnduranceMergePreference> {
    return this.request('endurance-merge-preferences.php', 'GET')
  }

  /**
   * The answer has the same type as the read above, so a caller can replace its copy with it.
   */
  saveEnduranceMergePreferences(preferences: EnduranceMergePreference): Promise<EnduranceMergePreference> {
    return this.request('endurance-merge-preferences.php', 'POST', preferences)
  }

  /**
   * A read that only lists what could be merged with this instance. The change itself is made by
   * `mergeEndurance`, which posts to the same file and resolves to the id of an instance.
   */
  loadEnduranceMergeCandidates(instanceId: RecordId): Promise<EnduranceMergePreview> {
    return this.request(endpointWith('endurance-merge.php', definedParams({ instanceId })), 'GET')
  }

  mergeEndurance(merge: EnduranceMergeCommand): Promise<{ instanceId: number }> {
    return this.request('endurance-merge.php', 'POST', merge)
  }

  importExerciseRoute(route: RouteImport): Promise<unknown> {
    return this.request('imported-exercise-route.php', 'POST', route)
  }

  recordMeal(meal: MealLog): Promise<{ recordId: number }> {
    return this.request('meal-recording.php', 'POST', meal)
  }

  async searchFood(query: FoodSearchQuery, signal?: AbortSignal): Promise<FoodSearchResult> {
    const { FoodSearchResultSchema } = await this.schemas()
    const endpoint = endpointWith('food-search.php', definedParams(query))
    // The undefined holds the place of the body, which a GET doesn't have, so that the timeout and
    // the signal land in their own positions. The signal lets a caller give up a search that newer
    // input has replaced.
    return FoodSearchResultSchema.parse(await this.request(endpoint, 'GET', undefined, foodSearchTimeoutMs, signal))
  }

  async searchFoodBrands(text: string, signal?: AbortSignal): Promise<string[]> {
    const { FoodBrandsSchema } = await this.schemas()
    // The text is sent even when it is empty, as `q=`. `URLSearchParams` encodes spaces and
    // special characters, so callers pass the text as typed.
    const endpoint = endpointWith('food-brands.php', { q: text })
    // Checks the whole envelope, then returns its list alone.
    return FoodBrandsSchema.parse(await this.request(endpoint, 'GET', undefined, foodSearchTimeoutMs, signal)).brands
  }

  saveNutrientTracking(change: NutrientTracking): Promise<unknown> {
    return this.request('nutrient-tracking.php', 'POST', change)
  }

  /**
   * Posts the target as it stands; like nutrient tracking above, the answer is left unread.
   */
  saveNutritionTarget(target: NutritionTargetUpsert): Promise<unknown> {
    return this.request('nutrition-targets.php', 'POST', target)
  }
}
