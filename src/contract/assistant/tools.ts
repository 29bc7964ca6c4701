/**
 * Holds the names of the assistant's tools, from which both the name type and the run-time lists
 * are derived. General tools are a plain table of key to name, while hangboarding tools also carry
 * a description. `AssistantToolName` is the union of the names in both tables, and the frozen
 * arrays at the end list the same names for code that needs them at run time. An entry added to
 * either table therefore reaches the type and the full list without further edits. The `as const`
 * on both tables is what keeps the names as literal types.
 */
export const assistantToolNames = {
  getClimbingSessions: 'get_climbing_sessions',
  manageClimbingSessions: 'manage_climbing_sessions',
  correctRecord: 'correct_record',
  createExerciseRoutineVariation: 'create_exercise_routine_variation',
  deleteExerciseRoutine: 'delete_exercise_routine',
  getAggregates: 'get_aggregates',
  getBriefing: 'get_briefing',
  getCurrentTime: 'get_current_time',
  getEnduranceTraining: 'get_endurance_training',
  getEnduranceWorkout: 'get_endurance_workout',
  getExerciseRoutines: 'get_exercise_routines',
  getExercises: 'get_exercises',
  getGoals: 'get_goals',
  getMealPlan: 'get_meal_plan',
  getMeasurementPreferences: 'get_measurement_preferences',
  getMindfulnessProgress: 'get_mindfulness_progress',
  getMovementProgress: 'get_movement_progress',
  getPlan: 'get_plan',
  getProfileReview: 'get_profile_review',
  getRecovery: 'get_recovery',
  getSources: 'get_sources',
  getTargets: 'get_targets',
  getWorkspacePriorities: 'get_workspace_priorities',
  logMeal: 'log_meal',
  logSubjective: 'log_subjective',
  logTraining: 'log_training',
  lookupFood: 'lookup_food',
  prepareMealPlan: 'prepare_meal_plan',
  queryHistory: 'query_history',
  recordCondition: 'record_condition',
  recordGoalProgress: 'record_goal_progress',
  recordGoalReview: 'record_goal_review',
  recordMedicalEvent: 'record_medical_event',
  recordMenstrualPeriod: 'record_menstrual_period',
  recordMilestone: 'record_milestone',
  recordObservations: 'record_observations',
  recordRegimenIntake: 'record_regimen_intake',
  refreshExerciseRoutine: 'refresh_exercise_routine',
  saveSource: 'save_source',
  setExerciseDisplayPreference: 'set_exercise_display_preference',
  setLocale: 'set_locale',
  setMeasurementPreferences: 'set_measurement_preferences',
  setMovementPreferences: 'set_movement_preferences',
  setProfileFacts: 'set_profile_facts',
  setProgram: 'set_program',
  setRegimen: 'set_regimen',
  setTrainingZones: 'set_training_zones',
  setWorkspacePriorities: 'set_workspace_priorities',
  undoRecord: 'undo_record',
  updateEnduranceProgramme: 'update_endurance_programme',
  updatePlanItem: 'update_plan_item',
  upsertActivityTargets: 'upsert_activity_targets',
  upsertCustomExercise: 'upsert_custom_exercise',
  upsertExerciseRoutine: 'upsert_exercise_routine',
  upsertExerciseVariant: 'upsert_exercise_variant',
  upsertGoals: 'upsert_goals',
  upsertMealPlan: 'upsert_meal_plan',
  upsertMovementTargets: 'upsert_movement_targets',
  upsertPlan: 'upsert_plan',
  upsertTargets: 'upsert_targets',
} as const

/**
 * Kept apart from the general names so that the set can be offered as a whole through
 * `hangboardingToolNames`, or one tool by its key, as in `hangboardingTools.get.name`. The names
 * share the prefix `exercise_hangboarding_`; the short keys are for code only.
 */
export const hangboardingTools = {
  get: {
    name: 'exercise_hangboarding_get',
    description: 'Read hangboard routines, programmes, the holds of boards, planned sessions and recorded hangs.',
  },
  matchHolds: {
    name: 'exercise_hangboarding_match_holds',
    description:
      'Find physical holds for asked edge depths and finger counts: exact matches, proposed adjustments or a plain no-match.',
  },
  saveRoutine: {
    name: 'exercise_hangboarding_save_routine',
    description: 'Save or update a reusable hangboard routine with its timings and holds.',
  },
  planSessions: {
    name: 'exercise_hangboarding_plan_sessions',
    description: 'Schedule hangboard sessions from a saved routine or a complete set-up.',
  },
  updateProgramme: {
    name: 'exercise_hangboarding_update_programme',
    description: 'Start, review or end a hangboard programme from recorded sessions and reported recovery.',
  },
  logSession: {
    name: 'exercise_hangboarding_log_session',
    description: 'Record completed hangs, assistance or added weight per set, effort and finger discomfort.',
  },
} as const

/**
 * The first part takes the values of the general table, the second the `name` of each hangboarding
 * entry, so descriptions never enter the union. Without `as const` on the tables this would widen
 * to `string`, and a misspelt name would compile.
 */
export type AssistantToolName =
  | (typeof assistantToolNames)[keyof typeof assistantToolNames]
  | (typeof hangboardingTools)[keyof typeof hangboardingTools]['name']

/**
 * Follows the order in which the table declares its entries, so `exercise_hangboarding_get` comes
 * first. The array is frozen because every importer shares it; spread it to build a longer list.
 */
export const hangboardingToolNames = Object.freeze(Object.values(hangboardingTools).map((tool) => tool.name))

/**
 * General names first, then hangboarding. Nothing removes repeats here, so a name must stand in
 * only one of the two tables.
 */
export const allAssistantToolNames: readonly AssistantToolName[] = Object.freeze([
  ...Object.values(assistantToolNames),
  ...hangboardingToolNames,
])
