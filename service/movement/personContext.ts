import { TargetMetric } from '@/contract/records/target'
import { formatZonedDate } from '@/foundation/dates/dayKeys'
import { personExercises } from '../catalogue/personExercises'
import { readingsOf } from '../health/observations'
import { personBasics } from '../profile/personBasics'
import { workspaceProfile } from '../profile/profileFacts'
import type { Workspace } from '../storage/workspace'
import type { SessionContext } from './movementSession'

/** What a read of training needs to know about the person, where no snapshot has gathered it already. */
export function personContext(workspace: Workspace): SessionContext {
  const { locale, timezone } = workspace.person()
  const [weighing] = readingsOf(workspace, TargetMetric.BodyWeight, { newestFirst: true, limit: 1 })
  const today = formatZonedDate(workspace.now, timezone)
  const { weight } = personBasics(workspaceProfile(workspace), today, weighing?.body.data.value ?? null)
  return { locale, exercises: personExercises(workspace), weight }
}
