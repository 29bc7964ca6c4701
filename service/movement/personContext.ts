import { personExercises } from '../catalogue/personExercises'
import { observations } from '../health/observations'
import { TargetMetric } from '@/contract/records/target'
import type { Workspace } from '../workspace'
import type { SessionContext } from './movementSession'

/** The latest weighing is never further back than this in the list. */
const latestReadings = 200

/** What a read of training needs to know about the person, where no snapshot has gathered it already. */
export function personContext(workspace: Workspace): SessionContext {
  const weighing = observations
    .list(workspace, { newestFirst: true, limit: latestReadings })
    .find(({ body }) => body.data.metricCode === TargetMetric.BodyWeight)
  return {
    locale: workspace.person().locale,
    exercises: personExercises(workspace),
    weight: weighing?.body.data.value ?? null,
  }
}
