import type { LoadComponent } from '@/foundation/kit/feedback/onDemand'
import type { CompanionStore } from './store/companionStore'

export interface RootDialog {
  /** A component without properties, which finds its state in the store or by injection. */
  readonly load: LoadComponent
  /** Keeps the dialog's code out of the start: it is mounted when this first holds, and then stays. */
  readonly when?: (store: CompanionStore) => boolean
}

/** The dialogs that any screen can open. They exist while a snapshot is held. */
export const rootDialogs: readonly RootDialog[] = [
  {
    load: () => import('@/features/recording/recorded/RemovalDialog.vue'),
    when: ({ removals }) => removals.state.pending !== null,
  },
  {
    load: () => import('@/features/recording/recorded/editing/RecordedEditDialogs.vue'),
    when: ({ sessionEditor, exerciseEditor }) => sessionEditor.state.open || exerciseEditor.state.open,
  },
  {
    load: () => import('@/features/nutrition/meals/editing/RecordedMealEditHost.vue'),
    when: ({ mealEditor }) => mealEditor.state.open,
  },
  {
    load: () => import('@/features/recording/recorded/celebration/RecordCelebrationHost.vue'),
    when: ({ recordCelebration }) => recordCelebration.state.records.length > 0,
  },
  {
    load: () => import('@/features/today/planOutcome/PlanTrainingSessionPicker.vue'),
    when: ({ trainingCompletion }) => trainingCompletion.itemId !== null,
  },
  {
    load: () => import('@/features/today/planner/SessionPlannerHost.vue'),
    when: ({ sessionPlanner }) => sessionPlanner.opening !== null,
  },
  { load: () => import('@/features/connections/assistant/AssistantDialogs.vue') },
]
