import type { EnduranceProgrammeCommand } from '@/contract/endurance/programmes'
import type { RouteImport } from '@/contract/endurance/routeImport'
import type { EnduranceSport } from '@/contract/endurance/sports'
import type {
  CustomExercise,
  EnduranceMergeCommand,
  EnduranceMergePreference,
  ExerciseEditCommand,
  ExerciseProjectCommand,
  ExerciseRecording,
  SessionEditCommand,
} from '@/contract/exercises/exerciseRecords'
import type { HangboardPreferences, HangboardProgrammeCommand } from '@/contract/hangboard/programmes'
import type { ClimbingSessionCommand } from '@/contract/programmes/climbingSessions'
import {
  type TrainingProgrammePlans,
  TrainingProgrammePlansSchema,
  type TrainingProgrammeReview,
} from '@/contract/programmes/trainingProgrammes'
import {
  FoodBrandsSchema,
  type FoodSearchQuery,
  type FoodSearchResult,
  FoodSearchResultSchema,
} from '@/contract/reads/foodSearch'
import { type TrainingHistoryQuery, toQueryParams } from '@/contract/reads/historyQuery'
import type { MealEditCommand, MealLog, NutrientTracking, NutritionTargetUpsert } from '@/contract/records/nutritionLog'
import {
  type GuidedSessionResult,
  GuidedSessionResultSchema,
  type GuidedSessionSubmission,
} from '@/contract/workouts/guidedSession'
import type { PlanCommand, PlanDeleteCommand } from '@/contract/workouts/planCommand'
import type { RoutineCommand } from '@/contract/workouts/routine'
import type { WorkoutSessionAppCommand } from '@/contract/workouts/workoutCommand'
import type { WorkoutSession } from '@/contract/workouts/workoutSession'
import { endpointWith } from './serverOperations'
import { WorkspaceOperations } from './workspaceOperations'

const foodSearchTimeoutMs = 15_000

export interface RoutinesQuery {
  routineId?: number
  scope?: string
  builtInCode?: string
  search?: string
  after?: string
  catalogue?: boolean
}

type RecordId = string | number

/** Every field that is there; unlike `toQueryParams`, null and the empty text are values here. */
function definedParams(query: object): Record<string, string> {
  const defined = Object.entries(query).filter(([, value]) => value !== undefined)
  return Object.fromEntries(defined.map(([key, value]) => [key, String(value)]))
}

/** Records and changes training and meals. */
export abstract class TrainingOperations extends WorkspaceOperations {
  /** Without an id, the workout that runs now; null when there is none. */
  async loadWorkoutSession(sessionId?: string): Promise<WorkoutSession | null> {
    const endpoint = endpointWith('workout-session.php', definedParams({ sessionId }))
    return (await this.request<{ session: WorkoutSession | null }>(endpoint, 'GET')).session
  }

  executeWorkoutSession(command: WorkoutSessionAppCommand): Promise<WorkoutSession> {
    return this.request('workout-session.php', 'POST', command)
  }

  loadRecordingDefaults<Defaults>(exerciseCode: string, variant?: string): Promise<Defaults> {
    return this.request(endpointWith('exercise-recording.php', definedParams({ exerciseCode, variant })), 'GET')
  }

  recordExercise(record: ExerciseRecording): Promise<{ recordId: number }> {
    return this.request('exercise-recording.php', 'POST', record)
  }

  saveCustomExercise(exercise: CustomExercise): Promise<{ exerciseCode: string }> {
    return this.request('custom-exercises.php', 'POST', exercise)
  }

  changeExerciseProject<Answer>(change: ExerciseProjectCommand): Promise<Answer> {
    return this.request('exercise-project.php', 'POST', change)
  }

  planExerciseSession(plan: PlanCommand): Promise<{ planId: number; firstDate: string }> {
    return this.request('exercise-session-plan.php', 'POST', plan)
  }

  removeExerciseSessionPlan<Answer>(removal: PlanDeleteCommand): Promise<Answer> {
    return this.request('exercise-session-plan-remove.php', 'POST', removal)
  }

  async loadTrainingProgrammes(exerciseCode: string): Promise<TrainingProgrammePlans> {
    const endpoint = endpointWith('training-programmes.php', { exerciseCode })
    return TrainingProgrammePlansSchema.parse(await this.request(endpoint, 'GET'))
  }

  reviewTrainingProgramme<Answer>(review: TrainingProgrammeReview): Promise<Answer> {
    return this.request('training-programmes.php', 'POST', review)
  }

  loadSessionRecords<Answer>(recordId: RecordId): Promise<Answer> {
    return this.request(endpointWith('session-records.php', definedParams({ recordId })), 'GET')
  }

  loadSessionEdit<Draft>(recordId: RecordId): Promise<Draft> {
    return this.request(endpointWith('session-edit.php', definedParams({ recordId })), 'GET')
  }

  saveSessionEdit<Answer>(edit: SessionEditCommand): Promise<Answer> {
    return this.request('session-edit.php', 'POST', edit)
  }

  loadMealEdit<Draft>(recordId: RecordId): Promise<Draft> {
    return this.request(endpointWith('meal-edit.php', definedParams({ recordId })), 'GET')
  }

  saveMealEdit<Answer>(edit: MealEditCommand): Promise<Answer> {
    return this.request('meal-edit.php', 'POST', edit)
  }

  loadExerciseEdit<Draft>(recordId: RecordId, instanceId: RecordId): Promise<Draft> {
    return this.request(endpointWith('exercise-edit.php', definedParams({ recordId, instanceId })), 'GET')
  }

  saveExerciseEdit<Answer>(edit: ExerciseEditCommand): Promise<Answer> {
    return this.request('exercise-edit.php', 'POST', edit)
  }

  loadRoutines<Page>(query: RoutinesQuery): Promise<Page> {
    return this.request(endpointWith('routines.php', definedParams(query)), 'GET')
  }

  saveRoutine<Answer>(routine: RoutineCommand): Promise<Answer> {
    return this.request('routines.php', 'POST', routine)
  }

  loadClimbingSessions<Sessions>(): Promise<Sessions> {
    return this.request('climbing-sessions.php', 'GET')
  }

  async saveClimbingSession<Session>(session: ClimbingSessionCommand): Promise<Session> {
    return (await this.request<{ session: Session }>('climbing-sessions.php', 'POST', session)).session
  }

  loadHangboarding<State>(): Promise<State> {
    return this.request('hangboarding.php', 'GET')
  }

  loadHangboardHistory<Page>(query: TrainingHistoryQuery): Promise<Page> {
    return this.request(endpointWith('hangboard-history.php', toQueryParams(query)), 'GET')
  }

  async saveHangboardPreferences(preferences: HangboardPreferences): Promise<void> {
    await this.request('hangboard-preferences.php', 'POST', preferences)
  }

  changeHangboardProgramme<Answer>(change: HangboardProgrammeCommand): Promise<Answer> {
    return this.request('hangboard-programme.php', 'POST', change)
  }

  async recordGuidedSession(session: GuidedSessionSubmission): Promise<GuidedSessionResult> {
    return GuidedSessionResultSchema.parse(await this.request('guided-session.php', 'POST', session))
  }

  loadEnduranceTraining<Training>(sport: EnduranceSport, after?: string): Promise<Training> {
    return this.request(endpointWith('endurance-training.php', definedParams({ sport, after })), 'GET')
  }

  changeEnduranceProgramme<Answer>(change: EnduranceProgrammeCommand): Promise<Answer> {
    return this.request('endurance-programme.php', 'POST', change)
  }

  loadEnduranceMergePreferences(): Promise<EnduranceMergePreference> {
    return this.request('endurance-merge-preferences.php', 'GET')
  }

  saveEnduranceMergePreferences(preferences: EnduranceMergePreference): Promise<EnduranceMergePreference> {
    return this.request('endurance-merge-preferences.php', 'POST', preferences)
  }

  loadEnduranceMergeCandidates<Candidates>(instanceId: RecordId): Promise<Candidates> {
    return this.request(endpointWith('endurance-merge.php', definedParams({ instanceId })), 'GET')
  }

  mergeEndurance(merge: EnduranceMergeCommand): Promise<{ instanceId: number }> {
    return this.request('endurance-merge.php', 'POST', merge)
  }

  importExerciseRoute<Answer>(route: RouteImport): Promise<Answer> {
    return this.request('imported-exercise-route.php', 'POST', route)
  }

  recordMeal(meal: MealLog): Promise<{ recordId: number }> {
    return this.request('meal-recording.php', 'POST', meal)
  }

  async searchFood(query: FoodSearchQuery, signal?: AbortSignal): Promise<FoodSearchResult> {
    const endpoint = endpointWith('food-search.php', definedParams(query))
    return FoodSearchResultSchema.parse(await this.request(endpoint, 'GET', undefined, foodSearchTimeoutMs, signal))
  }

  async searchFoodBrands(text: string, signal?: AbortSignal): Promise<string[]> {
    const endpoint = endpointWith('food-brands.php', { q: text })
    return FoodBrandsSchema.parse(await this.request(endpoint, 'GET', undefined, foodSearchTimeoutMs, signal)).brands
  }

  saveNutrientTracking<Answer>(change: NutrientTracking): Promise<Answer> {
    return this.request('nutrient-tracking.php', 'POST', change)
  }

  saveNutritionTarget<Answer>(target: NutritionTargetUpsert): Promise<Answer> {
    return this.request('nutrition-targets.php', 'POST', target)
  }
}
