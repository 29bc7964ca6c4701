/*
 * Stores what a source sends of a workout beside its record: laps and sensor samples, and a route
 * that comes separately. Both end up in one series for each activity, and each import replaces its
 * own channels while withChannels carries the other's over. The exercise that names the route has
 * to be stored first, since importRoute finds its activity through that name and refuses
 * otherwise.
 */
import type { ActivityDetails } from '@/contract/endurance/activityDetail'
import type { RouteImport, RouteImportSource } from '@/contract/endurance/routeImport'
import type { WorkoutRecord } from '@/contract/sync/workoutRecord'
import { Refusal } from '../../http/refusal'
import { totalOf } from '../../movement/fieldNumbers'
import { instanceIdOf, trainings } from '../../movement/trainings'
import { recordIndex } from '../../storage/recordIndex'
import type { Workspace } from '../../storage/workspace'
import { distancesAlong } from './activityRoute'
import { activitySeries, hasRoute, saveActivitySeries } from './activitySeries'
import { plainLap } from './activitySplits'
import { longestSilence } from './bestEfforts'
import { mostStretch } from './measuredActivity'
import { emptySample, routeChannels, withChannels } from './sampleChannels'

/**
 * The index and the lookup in importRoute have to build the same key, so both do it here.
 */
const keyOf = ({ service, externalRecordId }: RouteImportSource) => `${service} ${externalRecordId}`

const trainingsByRouteSource = recordIndex(trainings.kind, 'route source', ({ data }) =>
  data.details.exercises.flatMap(({ routeSource }) => (routeSource ? [keyOf(routeSource)] : [])),
)

export function seriesOfWorkout({ sensorSamples = [], laps = [] }: WorkoutRecord): ActivityDetails {
  return {
    samples: sensorSamples.map((sample) => ({ ...emptySample(sample.elapsedMilliseconds), ...sample })),
    splits: laps.flatMap(({ startedAt, endedAt, distanceMeters = null }) => {
      // From 10:00:00 to 10:05:30 makes 330 seconds. An unreadable time gives NaN, which fails the
      // comparison below, so such a lap is dropped like an empty or reversed one.
      const seconds = (Date.parse(endedAt) - Date.parse(startedAt)) / 1000
      return seconds > 0 ? [plainLap(seconds, distanceMeters)] : []
    }),
  }
}

/** A route comes on its own, so a newer version of the workout leaves it in place. */
export function saveImportedSeries(
  workspace: Workspace,
  instanceId: number,
  { splits, samples }: ActivityDetails,
): void {
  const before = activitySeries(workspace, instanceId)
  // An empty import still goes on when something is stored, as it has to clear the old splits and
  // readings.
  if (splits.length + samples.length + before.splits.length + before.samples.length === 0) return
  // Route channels come from the stored series alone; whatever the new samples hold in them is
  // blanked.
  saveActivitySeries(workspace, instanceId, { splits, samples: withChannels(samples, before.samples, routeChannels) })
}

/** Answers the activity's instance id. One that has a route keeps it. */
export function importRoute(workspace: Workspace, route: RouteImport): number {
  const key = keyOf(route)
  // Where several trainings name the same route, the newest gets it.
  const [training] = trainings.list(workspace, { where: [trainingsByRouteSource.is(key)], newestFirst: true, limit: 1 })
  const exercise = training?.body.data.details.exercises.find(
    ({ routeSource }) => routeSource && keyOf(routeSource) === key,
  )
  if (!training || !exercise) throw new Refusal(409, 'The activity of this route no longer exists.')
  const instanceId = instanceIdOf(training.id, exercise)
  if (hasRoute(workspace, instanceId)) return instanceId

  // The first point is compared with its own time, so it never begins with a break.
  const points = route.points.map(({ time, latitude, longitude, altitudeMeters = null }, index) => ({
    ...emptySample(Date.parse(time) - Date.parse(route.startedAt)),
    latitude,
    longitude,
    elevationMeters: altitudeMeters,
    breakBefore: Date.parse(time) - Date.parse(route.points[index - 1]?.time ?? time) > longestSilence,
  }))
  // Raw fixes wander and cut corners: the source's own total gives the scale, unless they cover only a part of it.
  const distances = distancesAlong(points)
  const measured = distances.at(-1) ?? 0
  const total = totalOf(exercise, 'distance') ?? measured
  // With 10,400 m measured and 10,000 m told, each distance shrinks by 0.96. With 12,000 m told,
  // which is beyond 11,440 m, they stay as measured.
  const scale = measured > 0 && total <= measured * mostStretch ? total / measured : 1
  const samples = points.map((point, index) => ({ ...point, distanceMeters: (distances[index] ?? 0) * scale }))
  const series = activitySeries(workspace, instanceId)
  saveActivitySeries(workspace, instanceId, {
    ...series,
    samples: withChannels(series.samples, samples, routeChannels),
  })
  return instanceId
}
