import { TargetMetric } from '@/contract/records/target'
import { lastBirth } from '../health/lastBirth'
import { readingsOf } from '../health/observations'
import type { Workspace } from '../storage/workspace'
import { type PersonBasics, personBasics, type RecordedProfile } from './personBasics'
import { workspaceProfile } from './profileFacts'

/** Of somebody whose child is born the due date says nothing more, however near it is. */
export function basicsFrom(workspace: Workspace, profile: RecordedProfile, latestWeight: number | null): PersonBasics {
  const basics = personBasics(profile, workspace.dayOf(), latestWeight)
  return basics.dueDate !== null && lastBirth(workspace) !== null ? { ...basics, dueDate: null } : basics
}

/** For a read outside the snapshot, which has gathered the profile and the readings already. */
export function currentBasics(workspace: Workspace): PersonBasics {
  const [weighing] = readingsOf(workspace, TargetMetric.BodyWeight, { newestFirst: true, limit: 1 })
  return basicsFrom(workspace, workspaceProfile(workspace), weighing?.body.data.value ?? null)
}
