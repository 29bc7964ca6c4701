import type { ActivityDetails } from '@/contract/endurance/activityDetail'
import { instanceIdOf, numberInSession, recordOfInstance, trainings } from '../../movement/trainings'
import { Refusal } from '../../http/refusal'
import type { Database } from '../../storage/database'
import { kind, Workspace } from '../../storage/workspace'
import type { EnduranceActivity } from '../enduranceActivities'
import { type Outline, outlineOf, routeSamples } from './activityRoute'
import { fittedSeries, measuredActivity, measuresVersion } from './measuredActivity'

/** What comparisons need of an activity's route, so that they don't have to read it. */
export interface ActivityDigest {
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

/** Tells the record of an activity what its series say; `distanceMeters` is the distance that they came with. */
function keepMeasures(
  workspace: Workspace,
  { training, exercise }: EnduranceActivity,
  series: ActivityDetails,
  distanceMeters?: number | null,
): void {
  const { id, body } = training
  const measured = { ...body.measured, [exercise.number]: measuredActivity(training, exercise, series, distanceMeters) }
  workspace.save(trainings.kind, id, { ...body, measured })
}

export function saveActivitySeries(workspace: Workspace, instanceId: number, series: ActivityDetails): void {
  const route = routeSamples(series.samples)
  const digest: ActivityDigest = { routePoints: route.length, outline: outlineOf(route) }
  workspace.saveSeries(seriesKind, recordOfInstance(instanceId), series, numberInSession(instanceId))
  workspace.saveSeries(digestKind, recordOfInstance(instanceId), digest, numberInSession(instanceId))
  const activity = findActivity(workspace, instanceId)
  if (activity) keepMeasures(workspace, activity, series)
}

/** Fitted to the distance that the activity has since been corrected to. */
export function activitySeries(workspace: Workspace, instanceId: number): ActivityDetails {
  const series = workspace.series(seriesKind, recordOfInstance(instanceId), numberInSession(instanceId))
  if (!series) return { splits: [], samples: [] }
  const activity = findActivity(workspace, instanceId)
  return activity ? fittedSeries(activity.training.body, activity.exercise, series) : series
}

/** After a correction of a session or its undoing. */
export function measureAgain(workspace: Workspace, recordId: number): void {
  const exercises = trainings.find(workspace, recordId)?.body.data.details.exercises ?? []
  for (const exercise of exercises) {
    const instanceId = instanceIdOf(recordId, exercise)
    const activity = findActivity(workspace, instanceId)
    const before = activity?.training.body.measured?.[exercise.number]
    if (activity && before)
      keepMeasures(workspace, activity, activitySeries(workspace, instanceId), before.distanceMeters)
  }
}

/** Of all accounts, what an earlier version has measured otherwise or not at all. */
export function renewMeasures(database: Database, now: Date): void {
  const outdated = database.all(
    `SELECT account, record, part FROM series JOIN record ON id = record
     WHERE name = ? AND record.body ->> format('$.measured.%d.version', part) IS NOT ?`,
    seriesKind.name,
    measuresVersion,
  )
  const renew = (id: number, part: number, account: number) => {
    const workspace = new Workspace(database, account, now)
    // A removed session may be brought back.
    const training = workspace.get(trainings.kind, id)
    const exercise = training?.body.data.details.exercises.find(({ number }) => number === part)
    const series = workspace.series(seriesKind, id, part)
    if (!training || !exercise || !series) return
    const { body } = training
    const fitted = fittedSeries(body, exercise, series)
    keepMeasures(workspace, { training, exercise }, fitted, body.measured?.[part]?.distanceMeters)
  }
  database.transaction(() => {
    for (const row of outdated) {
      try {
        renew(Number(row['record']), Number(row['part']), Number(row['account']))
      } catch (error) {
        // One body of another shape must not keep the service from starting; a failure of the database does.
        if (!(error instanceof TypeError)) throw error
        console.error(`The record ${row['record']} keeps its earlier measures.`, error)
      }
    }
  })
}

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
