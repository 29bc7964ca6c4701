/*
 * Picks the tool names that fit the subject an assistant conversation is about.
 * `relevantAssistantTools` passes the subject to `toolsFor`, which switches on its `kind` and
 * answers with a fixed list or one put together from the shared helpers. Those helpers add
 * endurance or hangboard tools depending on the exercise code. Lists may overlap when combined, so
 * the exported function removes repeats last. Only names are returned; no tool runs here.
 */
import { enduranceSportForExercise, findEnduranceSport, supportsStructuredTraining } from '@/contract/endurance/sports'
import { RecordType } from '@/contract/records/timelineEntity'
import { SocialDomain } from '@/contract/social/social'
import { hangboardExerciseCode } from '@/contract/workouts/guidedExercises'
import type { AssistantContextRequest } from './context'
import { assistantToolNames as tool, hangboardingToolNames, hangboardingTools } from './tools'
import type { AssistantToolName } from './tools'

/**
 * Shared by several subjects. The `planning` case returns this very array, and callers still get
 * their own copy because `relevantAssistantTools` spreads the result into a new one.
 */
const planningTools = [
  tool.getPlan,
  tool.getExerciseRoutines,
  tool.queryHistory,
  tool.upsertPlan,
  tool.upsertExerciseRoutine,
  tool.updatePlanItem,
  tool.getCurrentTime,
]

/**
 * Two tools for every exercise, then extras by code: reading and changing endurance training when
 * the exercise supports structured training, and the whole hangboarding set for the hangboard
 * exercise.
 */
const exerciseTools = (exerciseCode: string): AssistantToolName[] => [
  tool.getExercises,
  tool.queryHistory,
  ...(supportsStructuredTraining(exerciseCode) ? [tool.getEnduranceTraining, tool.updateEnduranceProgramme] : []),
  ...(exerciseCode === hangboardExerciseCode ? hangboardingToolNames : []),
]

/**
 * Narrower than `exerciseTools`: a record gets tools to read around it and to correct it, but none
 * that change a programme.
 */
function recordTools(record: Extract<AssistantContextRequest, { kind: 'record' }>): AssistantToolName[] {
  const tools: AssistantToolName[] = [tool.queryHistory, tool.correctRecord]
  const { exerciseCode } = record
  // Other record types, and training without an exercise code, stop at the two basic tools. Past
  // this line `exerciseCode` is known to be a string, which the checks below rely on.
  if (record.recordType !== RecordType.Training || exerciseCode === undefined) return tools
  tools.push(tool.getExercises)
  if (supportsStructuredTraining(exerciseCode)) tools.push(tool.getEnduranceTraining)
  // Only the reading tool, not all of `hangboardingToolNames`.
  if (exerciseCode === hangboardExerciseCode) tools.push(hangboardingTools.get.name)
  // A single workout is offered only if the record names an instance and its exercise belongs to
  // an endurance sport.
  if (record.instanceId !== undefined && enduranceSportForExercise(exerciseCode)) tools.push(tool.getEnduranceWorkout)
  return tools
}

/**
 * There is no default case: under strict checks, a new `kind` without a case leaves a path without
 * a return, and the compiler reports it.
 */
function toolsFor(subject: AssistantContextRequest): AssistantToolName[] {
  switch (subject.kind) {
    // Without an exercise code there is nothing to specialise on, so general look-up tools take
    // the place of `exerciseTools`.
    case 'exercise_recording':
      return [
        ...(subject.exerciseCode === undefined
          ? [tool.getExercises, tool.queryHistory, tool.getExerciseRoutines]
          : exerciseTools(subject.exerciseCode)),
        tool.getPlan,
        tool.logTraining,
        tool.getCurrentTime,
      ]
    case 'exercise':
      return [
        ...exerciseTools(subject.exerciseCode),
        tool.getPlan,
        tool.upsertPlan,
        tool.logTraining,
        tool.correctRecord,
      ]
    case 'record':
      return recordTools(subject)
    case 'energy_estimates':
      return [tool.queryHistory, tool.getBriefing, tool.correctRecord]
    case 'goal':
    case 'goals':
      return [
        tool.getGoals,
        tool.upsertGoals,
        tool.recordGoalProgress,
        tool.recordGoalReview,
        tool.queryHistory,
        tool.getMovementProgress,
        tool.getMindfulnessProgress,
        tool.getCurrentTime,
      ]
    case 'plan':
      return [tool.getPlan, tool.queryHistory, tool.updatePlanItem, tool.upsertPlan, tool.logTraining]
    case 'programs':
      return [tool.getMovementProgress, tool.getBriefing, tool.setProgram, tool.upsertGoals, tool.upsertMovementTargets]
    case 'exercises':
      return [
        tool.getExercises,
        tool.queryHistory,
        tool.getExerciseRoutines,
        tool.getMovementProgress,
        tool.getPlan,
        tool.getRecovery,
      ]
    case 'custom_exercise':
      return [tool.getExercises, tool.upsertCustomExercise, tool.upsertExerciseVariant]
    case 'muscle_load':
      return [
        tool.getRecovery,
        tool.queryHistory,
        tool.getExercises,
        tool.getExerciseRoutines,
        tool.getPlan,
        tool.upsertPlan,
      ]
    case 'week_review':
      return [
        tool.queryHistory,
        tool.getMovementProgress,
        tool.getMindfulnessProgress,
        tool.getPlan,
        tool.getGoals,
        tool.upsertPlan,
        tool.upsertGoals,
        tool.getCurrentTime,
      ]
    case 'overview':
      // Nutrition has a list of its own. The other domains share the list below, where mindfulness
      // only swaps the progress tool.
      if (subject.domain === SocialDomain.Nutrition) {
        return [
          tool.queryHistory,
          tool.getAggregates,
          tool.getTargets,
          tool.getMealPlan,
          tool.logMeal,
          tool.upsertMealPlan,
        ]
      }
      return [
        subject.domain === SocialDomain.Mindfulness ? tool.getMindfulnessProgress : tool.getMovementProgress,
        tool.queryHistory,
        tool.getExercises,
        tool.getPlan,
        tool.upsertPlan,
      ]
    case 'endurance_training': {
      // A sport that isn't found adds no exercise tools; the workout and planning tools remain.
      const sport = findEnduranceSport(subject.sport)
      return [...(sport ? exerciseTools(sport.exerciseCode) : []), tool.getEnduranceWorkout, ...planningTools]
    }
    case 'hangboarding':
      return [...exerciseTools(hangboardExerciseCode), tool.getPlan, tool.getCurrentTime]
    case 'endurance_programme':
    case 'endurance_review':
      return [...planningTools, tool.getExercises, tool.getRecovery, tool.getEnduranceWorkout]
    case 'planning':
      return planningTools
    case 'meal_recording':
      return [tool.queryHistory, tool.getTargets, tool.logMeal, tool.getCurrentTime]
    case 'profile':
      return [tool.getProfileReview, tool.setProfileFacts]
    case 'target':
      return [tool.getTargets, tool.getAggregates, tool.queryHistory, tool.upsertTargets]
  }
}

/**
 * A Set keeps the first place of each name. For endurance training of a known sport,
 * `query_history` comes from both `exerciseTools` and `planningTools`, and stays second in the
 * list.
 */
export const relevantAssistantTools = (subject: AssistantContextRequest): AssistantToolName[] => [
  ...new Set(toolsFor(subject)),
]
