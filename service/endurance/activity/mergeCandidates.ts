/*
 * Finds the imported recordings that overlap an own one in time, and decides whether the two are
 * one activity or the import merely has sensor readings to offer. neighboursOf narrows the stored
 * trainings down, pairingOf judges each couple, and mergePreview describes the outcome for the
 * person. Nothing is written here. The token in the preview lets a later merge check that both
 * recordings are still the ones shown.
 */
import type { EnduranceMergePreview } from '@/contract/endurance/mergePreview'
import { enduranceSportForExercise, enduranceSports } from '@/contract/endurance/sports'
import { totalOf } from '../../movement/fieldNumbers'
import { areOfOneSession } from '../../movement/sessions'
import { type Training, trainings, trainingsByExercise } from '../../movement/trainings'
import { isImported } from '../../records/recordOrigin'
import { sha256 } from '../../storage/sha256'
import type { Workspace } from '../../storage/workspace'
import { routeSamples } from './activityRoute'
import { existingActivity } from './activitySeries'
import { type Recording, recordingOf } from './recordings'
import { type Channel, hasChannel, sensorChannels } from './sampleChannels'

/** An own recording and an imported one of the same time. */
export interface Pairing {
  readonly own: Recording
  readonly imported: Recording
  /** They are not one activity, and the import has readings to add. */
  readonly addsReadings: boolean
}

const enduranceCodes = enduranceSports.flatMap(({ exerciseCodes }) => exerciseCodes)
/**
 * Twelve hours in milliseconds. A recording that began earlier than this before the other isn't
 * found, even if it lasted into it.
 */
const longestHeadStart = 43_200_000
/**
 * The limit applies before the filter by origin, so recordings of the same origin use it up too.
 */
const mostNeighbours = 20
/** Of the longer recording, for one activity; of the shorter one, for readings. */
const leastOverlap = 0.5

/** A session of several exercises doesn't tell when each of them was done. */
const standsAlone = ({ body }: Training) => body.data.details.exercises.length === 1

/**
 * Negative when the two don't touch, which then fails each comparison with leastOverlap.
 */
const overlapOf = (one: Recording, other: Recording) => Math.min(one.end, other.end) - Math.max(one.start, other.start)
/**
 * At least one millisecond, so that a recording without a length doesn't lead to a division by
 * zero.
 */
const lengthsOf = (...recordings: Recording[]) => recordings.map(({ start, end }) => Math.max(1, end - start))
/**
 * 50 minutes within 60 share 0.83 and may be one activity; 25 minutes within 60 share 0.42 and may
 * not.
 */
const sharedPart = (one: Recording, other: Recording): number =>
  overlapOf(one, other) / Math.max(...lengthsOf(one, other))

export const routePointsOf = ({ series }: Recording): number => routeSamples(series.samples).length

/**
 * A single reading in the own series is enough to leave its channel out. Merging calls this with
 * the two swapped, to learn what the own recording can give the import.
 */
export const readingsToAdd = (own: Recording, imported: Recording): Channel[] =>
  sensorChannels.filter(
    (channel) => hasChannel(imported.series.samples, channel) && !hasChannel(own.series.samples, channel),
  )

export function pairingOf(workspace: Workspace, own: Recording, imported: Recording): Pairing | undefined {
  // The order of the arguments matters: own first, then imported. An import that already holds a
  // merged recording takes no further part.
  if (isImported(own.training.body) || !isImported(imported.training.body) || imported.exercise.mergedFrom)
    return undefined
  const [sport, importedSport] = [own, imported].map(({ exercise }) => enduranceSportForExercise(exercise.exerciseCode))
  const isOneSession = areOfOneSession(workspace, [own.training.id, imported.training.id])
  // This stricter case comes first, because a full merge brings the readings along as well.
  // Another sport, another session or too little overlap leaves just the readings to offer.
  if (isOneSession && sport === importedSport && sharedPart(own, imported) >= leastOverlap)
    return { own, imported, addsReadings: false }
  // Measured by the shorter one: a 25-minute import wholly within a 60-minute recording reaches 1
  // and may still add its heart rate.
  const isDuring = overlapOf(own, imported) / Math.min(...lengthsOf(own, imported)) >= leastOverlap
  return isDuring && readingsToAdd(own, imported).length > 0 ? { own, imported, addsReadings: true } : undefined
}

/** The recordings of the other origin that may overlap this one. */
export function neighboursOf(workspace: Workspace, { training, exercise, start, end }: Recording): Recording[] {
  // Without a single exercise of a known endurance sport there is nothing to compare.
  if (!standsAlone(training) || !enduranceSportForExercise(exercise.exerciseCode)) return []
  return trainings
    .list(workspace, {
      from: new Date(start - longestHeadStart).toISOString(),
      before: new Date(end).toISOString(),
      where: [trainingsByExercise.is(...enduranceCodes)],
      newestFirst: true,
      limit: mostNeighbours,
    })
    .filter((other) => standsAlone(other) && isImported(other.body) !== isImported(training.body))
    .flatMap((other) =>
      other.body.data.details.exercises.map((only) => recordingOf(workspace, { training: other, exercise: only })),
    )
}

/**
 * Empty for an import. To start from one, call neighboursOf and give pairingOf the two in its own
 * order, as mergeIfClear does.
 */
export const pairingsOf = (workspace: Workspace, own: Recording): Pairing[] =>
  isImported(own.training.body)
    ? []
    : neighboursOf(workspace, own).flatMap((imported) => pairingOf(workspace, own, imported) ?? [])

/** Changes with either recording, so that nothing is merged that the person hasn't seen. */
export const previewTokenOf = ({ own, imported }: Pairing): string =>
  sha256(JSON.stringify([own, imported].map(({ training, series }) => [training, series])))

const described = (recording: Recording) => ({
  title: recording.training.body.data.title,
  startedAt: new Date(recording.start).toISOString(),
  endedAt: new Date(recording.end).toISOString(),
  distanceMeters: totalOf(recording.exercise, 'distance'),
  routePoints: routePointsOf(recording),
})

/**
 * Instants and samples share their indexes. A position exactly at the start or end counts as
 * inside.
 */
const hasRouteOutside = ({ series, instants }: Recording, { start, end }: Recording) =>
  instants.some((instant, index) => (instant < start || instant > end) && series.samples[index]?.latitude !== null)

export function mergePreview(workspace: Workspace, instanceId: number): EnduranceMergePreview {
  const own = recordingOf(workspace, existingActivity(workspace, instanceId))
  return {
    source: described(own),
    candidates: pairingsOf(workspace, own).map((pairing) => {
      const { imported, addsReadings } = pairing
      const { source } = imported.training.body
      return {
        recording: {
          ...described(imported),
          instanceId: imported.id,
          exerciseCode: imported.exercise.exerciseCode,
          sourceLabel: source?.label,
          connectedService: source?.connectedService,
        },
        previewToken: previewTokenOf(pairing),
        addSensorReadings: addsReadings,
        omittedRoutePoints: hasRouteOutside(own, imported),
      }
    }),
  }
}
