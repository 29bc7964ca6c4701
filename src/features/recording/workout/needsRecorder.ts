import type { RouteLocationRaw } from 'vue-router'
import { supportsStructuredTraining } from '@/contract/endurance/sports'
import type { PlanItem } from '@/contract/sync/planItem'
import { exercisePath } from '@/contract/sync/paths'
import type { WorkoutStartSource } from '@/contract/workouts/workoutCommand'
import { activityRecorderSource } from '@/features/endurance/recorder/recorderSources'
import { plannedSessionLink } from '@/features/today/routes'

type Planned = Pick<PlanItem, 'id' | 'workout'>

const guidesByRecorder = (exerciseCodes: readonly string[]): boolean =>
  exerciseCodes.length === 1 && exerciseCodes.every(supportsStructuredTraining)

/** A lone run is guided by the recorder. Without one, its workout would have nothing to do and would go on running. */
export const needsRecorder = ({ workout }: Pick<Planned, 'workout'>): boolean =>
  !activityRecorderSource &&
  guidesByRecorder(workout?.blocks.flatMap(({ exercises }) => exercises.map(({ exerciseCode }) => exerciseCode)) ?? [])

/** Where the steps of such a run are shown instead; nothing for any other workout. */
export function pageWithoutRecorder(
  source: WorkoutStartSource | undefined,
  itemOf: (id: string) => Planned | null,
): RouteLocationRaw | undefined {
  if (source?.kind === 'plan') {
    const item = itemOf(String(source.planItemId))
    return item && needsRecorder(item) ? plannedSessionLink(item.id) : undefined
  }
  const codes = source?.kind === 'exercises' ? source.exercises.map(({ exerciseCode }) => exerciseCode) : []
  return codes[0] !== undefined && !activityRecorderSource && guidesByRecorder(codes)
    ? exercisePath(codes[0])
    : undefined
}
