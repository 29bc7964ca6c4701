/*
 * Writes made-up endurance activities into a workspace through the service's own functions, so
 * that tests of merging and route import start from stored records. `northwards` makes the
 * samples, `recordActivity` stores a session with them, and the last two functions record what a
 * command needs before they return that command. Calling them therefore changes the workspace.
 */
import { randomUUID } from 'node:crypto'
import type { ActivitySample } from '@/contract/endurance/activityDetail'
import type { RouteImport } from '@/contract/endurance/routeImport'
import type { EnduranceMergeCommand } from '@/contract/exercises/exerciseRecords'
import { exerciseOf } from '../../service/connections/importedRecords'
import { demoSources } from '../../service/demo/demoSources'
import { saveActivitySeries } from '../../service/endurance/activity/activitySeries'
import { mergePreview } from '../../service/endurance/activity/mergeCandidates'
import { emptySample } from '../../service/endurance/activity/sampleChannels'
import { type DoneExercise, instanceIdOf } from '../../service/movement/trainings'
import type { Workspace } from '../../service/storage/workspace'
import { recordSession } from '../../service/workouts/recordSession'

/**
 * Divides metres into degrees of latitude: 180 m, reached after 60 seconds, are about 0.0016
 * degrees. It would not do for longitude, which stays fixed.
 */
const metresInDegree = 111_195

/** One sample a second, due north at three metres a second. */
export const northwards = (seconds: number, more: (second: number) => Partial<ActivitySample> = () => ({})) =>
  Array.from({ length: seconds + 1 }, (_, second): ActivitySample => ({
    ...emptySample(second * 1000),
    distanceMeters: second * 3,
    latitude: 47 + (second * 3) / metresInDegree,
    longitude: 8,
    elevationMeters: 400,
    ...more(second),
  }))

interface Activity {
  readonly startedAt: string
  readonly seconds: number
  /**
   * Without them the session is recorded but no series is saved.
   */
  readonly samples?: ActivitySample[]
  /**
   * Replaces single fields of the default run, or adds to them.
   */
  readonly exercise?: Partial<DoneExercise>
  /**
   * Decides whether the session gets the demo watch as its source or none.
   */
  readonly imported?: boolean
  readonly title?: string
  readonly notes?: string
  readonly planItemId?: number
}

/** A run, unless told otherwise; answers its instance id. */
export function recordActivity(
  workspace: Workspace,
  { seconds, samples, exercise, imported, ...session }: Activity,
): number {
  // Three metres a second, as in `northwards`, so that total and samples agree: 60 seconds make
  // 180 m.
  const exercises = [{ ...exerciseOf('running_session', [{ duration: seconds, distance: seconds * 3 }]), ...exercise }]
  const recordId = recordSession(workspace, { ...session, exercises }, { source: imported ? demoSources.watch : null })
  // The session holds a single exercise, hence number 1. The samples hang on this id, so they can
  // be saved only after the session.
  const instanceId = instanceIdOf(recordId, { number: 1 })
  if (samples) saveActivitySeries(workspace, instanceId, { splits: [], samples })
  return instanceId
}

/**
 * Records the same run twice, once by hand and once as imported, and asks for the first to be
 * merged into the second. With 60 samples the last one is at second 59.
 */
export function mergeOfTwins(workspace: Workspace, sampleCount = 60, notes?: string): EnduranceMergeCommand {
  const twin = {
    startedAt: '2020-05-01T06:00:00.000Z',
    seconds: sampleCount,
    samples: northwards(sampleCount - 1),
    notes,
  }
  const sourceInstanceId = recordActivity(workspace, twin)
  const targetInstanceId = recordActivity(workspace, { ...twin, imported: true })
  // Both runs must be stored before the preview can offer one for the other. Without a candidate
  // the token is empty.
  const previewToken = mergePreview(workspace, sourceInstanceId).candidates[0]?.previewToken ?? ''
  return { sourceInstanceId, targetInstanceId, previewToken, route: 'lithmore' }
}

/** The route of a run that was imported without one. */
export function routeToImport(workspace: Workspace, pointCount: number): RouteImport {
  const startedAt = '2020-06-01T06:00:00.000Z'
  const after = (milliseconds: number) => new Date(Date.parse(startedAt) + milliseconds).toISOString()
  const routeSource = { service: 'polar', externalRecordId: randomUUID() } as const
  // The stored exercise and the returned import name the same source record, which ties them
  // together. The random id keeps the routes of several calls apart.
  recordActivity(workspace, { startedAt, seconds: pointCount, imported: true, exercise: { routeSource } })
  const points = northwards(pointCount - 1).map(({ elapsedMilliseconds, latitude }) => ({
    time: after(elapsedMilliseconds),
    latitude: latitude ?? 0,
    longitude: 8,
  }))
  // The end lies one second after the last point: 60 points cover seconds 0 to 59, and the run
  // ends at 06:01:00.
  return { ...routeSource, dataOriginPackageName: 'app', startedAt, endedAt: after(pointCount * 1000), points }
}
