import type { ActivityDetails } from '@/contract/endurance/activityDetail'
import { instanceIdOf, numberInSession, recordOfInstance, trainings } from '../../movement/trainings'
import { Refusal } from '../../http/refusal'
import { kind, type Workspace } from '../../storage/workspace'
import type { EnduranceActivity } from '../enduranceActivities'
import { type BestEffort, effortsAmong, fastestStretches, type MeasuredEfforts } from './bestEfforts'
import { type Outline, outlineOf, routeSamples } from './activityRoute'

/** What lists and comparisons need of an activity's series, so that they don't have to read it. */
export interface ActivityDigest extends MeasuredEfforts {
  readonly routePoints: number
  readonly outline: Outline
}

const seriesKind = kind<ActivityDetails>('activity_details')
const digestKind = kind<ActivityDigest>('activity_digest')
/** Kept under the id of the correction that replaced it. */
const earlierSeriesKind = kind<{ instanceId: number; series: ActivityDetails }>('earlier_activity_details')

export function findActivity(workspace: Workspace, instanceId: number): EnduranceActivity | undefined {
  const training = trainings.find(workspace, recordOfInstance(instanceId))
  const exercise = training?.body.data.details.exercises.find(({ number }) => number === numberInSession(instanceId))
  return training && exercise && { training, exercise }
}

export function existingActivity(workspace: Workspace, instanceId: number): EnduranceActivity {
  const activity = findActivity(workspace, instanceId)
  if (!activity) throw new Refusal(404, 'This activity no longer exists.')
  return activity
}

export const idOfActivity = ({ training, exercise }: EnduranceActivity): number => instanceIdOf(training.id, exercise)

export function saveActivitySeries(workspace: Workspace, instanceId: number, series: ActivityDetails): void {
  const route = routeSamples(series.samples)
  const digest: ActivityDigest = {
    routePoints: route.length,
    outline: outlineOf(route),
    stretches: fastestStretches(series.samples),
    splits: series.splits.map(({ distanceMeters, elapsedSeconds }) => ({ distanceMeters, elapsedSeconds })),
  }
  workspace.saveSeries(seriesKind, recordOfInstance(instanceId), series, numberInSession(instanceId))
  workspace.saveSeries(digestKind, recordOfInstance(instanceId), digest, numberInSession(instanceId))
}

export const activitySeries = (workspace: Workspace, instanceId: number): ActivityDetails =>
  workspace.series(seriesKind, recordOfInstance(instanceId), numberInSession(instanceId)) ?? { splits: [], samples: [] }

/** Replaces the series as a part of a correction of its record, so that undoing that brings the earlier one back. */
export function correctActivitySeries(
  workspace: Workspace,
  instanceId: number,
  series: ActivityDetails,
  changeId: number,
): void {
  const earlier = { instanceId, series: activitySeries(workspace, instanceId) }
  workspace.saveSeries(earlierSeriesKind, recordOfInstance(instanceId), earlier, changeId)
  saveActivitySeries(workspace, instanceId, series)
}

export function undoSeriesCorrection(workspace: Workspace, recordId: number, changeId: number): void {
  const earlier = workspace.series(earlierSeriesKind, recordId, changeId)
  if (!earlier) return
  saveActivitySeries(workspace, earlier.instanceId, earlier.series)
  workspace.removeSeries(earlierSeriesKind, recordId, changeId)
}

export const activityDigest = (workspace: Workspace, instanceId: number): ActivityDigest | undefined =>
  workspace.series(digestKind, recordOfInstance(instanceId), numberInSession(instanceId))

export const hasRoute = (workspace: Workspace, instanceId: number): boolean =>
  Boolean(activityDigest(workspace, instanceId)?.routePoints)

export const bestEffortsOf = (workspace: Workspace, activity: EnduranceActivity): BestEffort[] =>
  effortsAmong(activity.exercise, activityDigest(workspace, idOfActivity(activity)))
