import type { CompanionStore } from '@/app/store/companionStore'
import type { TextFunction } from '@/foundation/formatting/textFunction'

type PlanningStore = Pick<
  CompanionStore,
  | 'exercise'
  | 'loadTrainingProgrammes'
  | 'reviewTrainingProgramme'
  | 'planExerciseSession'
  | 'removeExerciseSessionPlan'
> & { readonly routines: Pick<CompanionStore['routines'], 'loadRoutines'> }

/** What planning a training session asks of the store. */
export const sessionPlannerPort = (store: PlanningStore, text: TextFunction) => ({
  loadProgrammes: store.loadTrainingProgrammes,
  reviewProgramme: store.reviewTrainingProgramme,
  loadRoutines: store.routines.loadRoutines.bind(store.routines),
  loadExercise: async (exerciseCode: string) => {
    // Every plan card has this port, also on the first screen, which needs no table of exercises.
    const { recordableExercise } = await import('./recordableExercise')
    return recordableExercise(store.exercise(exerciseCode), text)
  },
  saveSession: store.planExerciseSession,
  removeSession: store.removeExerciseSessionPlan.bind(store),
})
export type SessionPlannerPort = ReturnType<typeof sessionPlannerPort>
