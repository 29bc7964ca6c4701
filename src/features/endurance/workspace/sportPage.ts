import { computed, type ComputedRef } from 'vue'
import type { EnduranceActivityDetail, EnduranceActivityRow } from '@/contract/endurance/activities'
import type { EnduranceSportDefinition } from '@/contract/endurance/sports'
import type { ExerciseDefinition } from '@/contract/exercises/exerciseDefinition'
import { PlanReadDomain } from '@/contract/records/vocabulary'
import { useCompanionStore } from '@/core/store/companionStoreKey'
import { useExerciseFormatting } from '@/features/library/exercises/useExerciseFormatting'
import type { WorkoutPort } from '@/features/recording/workout/session/workoutSessionController'
import { workoutStorageKey } from '@/features/recording/workout/workoutResume'
import type { Formatter } from '@/foundation/formatting/formatter'
import type { HistoryReader } from '@/foundation/history/pagedHistorySearch'
import { activityRecorderSource } from '../recorder/recorderSources'

/** What the page of every sport works with. The sport, the account and the functions stay while it is shown. */
export interface SportPage {
  readonly sport: EnduranceSportDefinition
  /** The one of the address, which may be a form of the sport with a guide of its own. */
  readonly exercise: ExerciseDefinition | null
  readonly accountId: string
  readonly timezone: string
  readonly formatting: Formatter
  readonly now: () => string
  /** Changes with the person's movement data. */
  readonly version: unknown
  readonly activities: HistoryReader<EnduranceActivityRow>
  readonly workout: (instanceId: number) => Promise<EnduranceActivityDetail>
  /** This device has a GPS recorder. */
  readonly canRecord: boolean
  readonly workoutRepository: WorkoutPort
  readonly workoutStorageKey: string
}

/** Null until the snapshot is there. */
export function useSportPage(
  sport: EnduranceSportDefinition,
  exerciseCode = sport.exerciseCode,
): ComputedRef<SportPage | null> {
  const store = useCompanionStore()
  const fixed = {
    sport,
    formatting: useExerciseFormatting(),
    now: () => store.guidedSessionInstant(),
    activities: (query) => store.loadEnduranceHistory(sport.sport, query),
    workout: store.loadEnduranceWorkout,
    canRecord: activityRecorderSource !== undefined,
    workoutRepository: store.workouts,
  } satisfies Partial<SportPage>

  const accountId = computed(() => store.state.bootstrap?.account.id)
  const timezone = computed(() => store.state.bootstrap?.timezone)
  const version = computed(() => store.readVersion(PlanReadDomain.Movement))
  return computed(() =>
    accountId.value && timezone.value
      ? {
          ...fixed,
          exercise: store.exercise(exerciseCode),
          accountId: accountId.value,
          timezone: timezone.value,
          version: version.value,
          workoutStorageKey: workoutStorageKey(accountId.value),
        }
      : null,
  )
}
