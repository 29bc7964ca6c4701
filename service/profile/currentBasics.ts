import { TargetMetric } from '@/contract/records/target'
import { readingsOf } from '../health/observations'
import type { Workspace } from '../storage/workspace'
import { type PersonBasics, personBasics } from './personBasics'
import { workspaceProfile } from './profileFacts'

/** For a read outside the snapshot, which has gathered the profile and the readings already. */
export function currentBasics(workspace: Workspace): PersonBasics {
  const [weighing] = readingsOf(workspace, TargetMetric.BodyWeight, { newestFirst: true, limit: 1 })
  const today = workspace.dayOf()
  return personBasics(workspaceProfile(workspace), today, weighing?.body.data.value ?? null)
}
