/*
 * Carries out what a pairing offers. Either the import's readings go into the own recording and
 * both records stay, or the import takes over what the own recording tells and the own record is
 * removed. mergeRecordings acts on the person's command, after finding the pairing anew and
 * holding it against the preview; mergeIfClear acts unasked on an import. In either case the
 * record is corrected before its series, because the series correction takes the change id that
 * the first one answers.
 */
import type { FieldValue } from '@/contract/exercises/exerciseFields'
import {
  type EnduranceMergeCommand,
  type EnduranceMergePreference,
  EnduranceMergeRoute,
} from '@/contract/exercises/exerciseRecords'
import { meanOfKnown } from '@/foundation/numbers/statistics'
import { Refusal } from '../../http/refusal'
import { refusalFor } from '../../wording/refusalFor'
import { numbersOf, totalOf } from '../../movement/fieldNumbers'
import type { RecordedExercise, TrainingData } from '../../movement/trainings'
import { planItemKind, planItemsByOutcome } from '../../plans/plans'
import { removeRecord } from '../../records/recordRemoval'
import { correctRecord } from '../../records/records'
import { kind, type Workspace } from '../../storage/workspace'
import { correctActivitySeries, findActivity } from './activitySeries'
import {
  neighboursOf,
  type Pairing,
  pairingOf,
  pairingsOf,
  previewTokenOf,
  readingsToAdd,
  routePointsOf,
} from './mergeCandidates'
import { recordingOf, samplesWithin } from './recordings'
import { routeChannels, withChannels } from './sampleChannels'
import { estimatedHeartRate } from './trainingZones'

export const mergePreferenceKind = kind<EnduranceMergePreference>('endurance_merge_preference')

/**
 * Nothing is merged unasked until the person has turned it on.
 */
export const mergePreference = (workspace: Workspace): EnduranceMergePreference =>
  workspace.setting(mergePreferenceKind) ?? { enabled: false }

/** How much two recordings of one session agree on its length and its distance, at least, to be merged unasked. */
const clearShare = 0.9

/**
 * Builds the refusal without throwing it; that is left to the caller.
 */
const recordingChanged = (workspace: Workspace) =>
  refusalFor(workspace, 409, {
    en: 'One of the recordings has changed since you compared them.',
    de: 'Eine der Aufzeichnungen hat sich seit deinem Vergleich geändert.',
  })

function addReadings(workspace: Workspace, { own, imported }: Pairing): void {
  // The import's samples have to be moved to the own clock first, since withChannels matches by
  // the exact millisecond. A reading at 5,400 beside an own sample at 5,000 becomes a sample of
  // its own.
  const samples = withChannels(own.series.samples, samplesWithin(imported, own), readingsToAdd(own, imported))
  const { data } = own.training.body
  const seconds = totalOf(own.exercise, 'duration') ?? (own.end - own.start) / 1000
  // A heart rate that the record already has stays; the joined samples serve to fill a missing
  // one.
  const heartRate = data.details.heartRate ?? estimatedHeartRate(workspace, samples, seconds)
  const changeId = correctRecord(workspace, own.training.id, { ...data, details: { ...data.details, heartRate } })
  correctActivitySeries(workspace, own.id, { ...own.series, samples }, changeId)
}

/** The import's measurements, and whatever only the own recording tells. */
function mergedExercise({ own, imported }: Pairing): RecordedExercise {
  // A field counts as new if the import has it neither on the exercise nor in any entry. Otherwise
  // the merged exercise could tell two values for one field.
  const isNew = ({ fieldCode }: FieldValue) =>
    [imported.exercise, ...imported.exercise.entries].every(({ values }) =>
      values.every((value) => value.fieldCode !== fieldCode),
    )
  // One number for the whole exercise in each field, because the import's first entry alone
  // receives them. Weight and exertion are averaged, as adding them up over entries would mean
  // nothing.
  const ofWhole = Object.entries({
    distance: totalOf(own.exercise, 'distance'),
    elevation_gain: totalOf(own.exercise, 'elevation_gain'),
    elevation_loss: totalOf(own.exercise, 'elevation_loss'),
    weight: meanOfKnown(numbersOf(own.exercise, 'weight')),
    perceived_exertion: meanOfKnown(numbersOf(own.exercise, 'perceived_exertion')),
  }).flatMap(([fieldCode, value]) => (value === null ? [] : [{ fieldCode, value }]))
  // The own energy is left out, so the merged exercise has the import's or none.
  const { activeEnergy: _, ...told } = own.exercise
  return {
    ...told,
    ...imported.exercise,
    // A source knows only the sport; the person has said which kind of it they did.
    exerciseCode: own.exercise.exerciseCode,
    values: [...imported.exercise.values, ...own.exercise.values.filter(isNew)],
    entries: imported.exercise.entries.map((entry, index) =>
      index === 0
        ? { ...own.exercise.entries[0], ...entry, values: [...entry.values, ...ofWhole.filter(isNew)] }
        : entry,
    ),
    mergedFrom: own.id,
  }
}

/**
 * The import's details win over the own ones, and both notes are kept, the import's first. Writing
 * a single exercise loses nothing here, since neighboursOf lets through only sessions that have
 * just one.
 */
function mergedData(pairing: Pairing): TrainingData {
  const own = pairing.own.training.body.data
  const imported = pairing.imported.training.body.data
  return {
    ...imported,
    notes: [imported.notes, own.notes].filter(Boolean).join('\n\n') || null,
    rpe: imported.rpe ?? own.rpe,
    details: { ...own.details, ...imported.details, exercises: [mergedExercise(pairing)] },
  }
}

function mergedSamples({ own, imported }: Pairing, route: EnduranceMergeRoute) {
  // The roles are swapped against addReadings: here the own samples move to the import's clock,
  // and those outside its time fall away.
  const added = samplesWithin(own, imported)
  const withReadings = withChannels(imported.series.samples, added, readingsToAdd(imported, own))
  if (route !== EnduranceMergeRoute.Lithmore) return withReadings
  // Own metres covered before the import began must not count. If the first distance kept is 300
  // m, it becomes 0 and a later 1,300 m becomes 1,000 m.
  const metresBefore = added.find(({ distanceMeters }) => distanceMeters !== null)?.distanceMeters ?? 0
  const fromZero = added.map((sample) => ({
    ...sample,
    distanceMeters: sample.distanceMeters === null ? null : sample.distanceMeters - metresBefore,
  }))
  // This replaces the import's distances and elevations together with its positions, so that they
  // all belong to one route.
  return withChannels(withReadings, fromZero, routeChannels)
}

/** The import stays. It now differs from what its source sent, so that no later sync touches it. */
function mergeIntoImport(workspace: Workspace, pairing: Pairing, route: EnduranceMergeRoute): void {
  const { own, imported } = pairing
  const changeId = correctRecord(workspace, imported.training.id, mergedData(pairing))
  correctActivitySeries(
    workspace,
    imported.id,
    { ...imported.series, samples: mergedSamples(pairing, route) },
    changeId,
  )
  // Plan items fulfilled by the own record have to name the import before that record is removed,
  // or they would be left without an outcome that exists.
  for (const { id, body } of workspace.list(planItemKind, { where: [planItemsByOutcome.is(own.training.id)] })) {
    // The set keeps the import from being listed twice where an item names it already.
    const outcomeRecordIds = [...new Set([...(body.outcomeRecordIds ?? []), String(imported.training.id)])]
    workspace.save(planItemKind, id, { ...body, outcomeRecordIds })
  }
  removeRecord(workspace, { target: { kind: 'record', recordId: own.training.id } })
}

function routeChoices({ own, imported }: Pairing): EnduranceMergeRoute[] {
  const choices = [
    ...(routePointsOf(own) > 0 ? [EnduranceMergeRoute.Lithmore] : []),
    ...(routePointsOf(imported) > 0 ? [EnduranceMergeRoute.Imported] : []),
  ]
  // None is a choice only when neither recording has a route, so it is refused wherever there is
  // one to keep.
  return choices.length > 0 ? choices : [EnduranceMergeRoute.None]
}

/** Answers the instance id of the activity that holds both afterwards. */
export function mergeRecordings(workspace: Workspace, command: EnduranceMergeCommand): number {
  const { sourceInstanceId, targetInstanceId, previewToken, route, addSensorReadings = false } = command
  const source = findActivity(workspace, sourceInstanceId)
  if (!source) {
    // The same command again, after its answer was lost.
    if (findActivity(workspace, targetInstanceId)?.exercise.mergedFrom === sourceInstanceId) return targetInstanceId
    throw recordingChanged(workspace)
  }
  // Searched for in what is stored now. A target that has gone or no longer overlaps enough isn't
  // among the pairings and leads to the refusal below.
  const pairing = pairingsOf(workspace, recordingOf(workspace, source)).find(
    ({ imported }) => imported.id === targetInstanceId,
  )
  // The token covers the trainings and series but not the kind of merge, so that is compared
  // separately.
  if (!pairing || previewTokenOf(pairing) !== previewToken || pairing.addsReadings !== addSensorReadings)
    throw recordingChanged(workspace)
  // The own activity lives on in this case, hence the source's id as the answer. The chosen route
  // plays no part.
  if (pairing.addsReadings) {
    addReadings(workspace, pairing)
    return sourceInstanceId
  }
  if (!routeChoices(pairing).includes(route)) throw new Refusal(422, 'Choose a route that one of the recordings has.')
  mergeIntoImport(workspace, pairing, route)
  return targetInstanceId
}

/**
 * 54 and 60 minutes give 0.9, just enough. Two zeros give NaN, which fails the comparison, so two
 * recordings without a length are never clear.
 */
const share = (one: number, other: number) => Math.min(one, other) / Math.max(one, other)

/** Nothing is left for the person to decide: both tell nearly the same. */
function isClear({ own, imported, addsReadings }: Pairing): boolean {
  // A missing or zero distance on either side doesn't speak against the merge. 10,000 m and 9,200
  // m agree with 0.92; 8,900 m would be too little.
  const [metres, importedMetres] = [own, imported].map(({ exercise }) => totalOf(exercise, 'distance'))
  return (
    !addsReadings &&
    share(own.end - own.start, imported.end - imported.start) >= clearShare &&
    (!metres || !importedMetres || share(metres, importedMetres) >= clearShare)
  )
}

/** Merges a new import where the person allows it. */
export function mergeIfClear(workspace: Workspace, instanceId: number): void {
  const activity = mergePreference(workspace).enabled ? findActivity(workspace, instanceId) : undefined
  if (!activity) return
  const imported = recordingOf(workspace, activity)
  // The search starts from the import here, so the neighbours are the own recordings.
  const [pairing, another] = neighboursOf(workspace, imported).flatMap(
    (own) => pairingOf(workspace, own, imported) ?? [],
  )
  // A second pairing leaves it open which one is meant, even if it could only add readings.
  if (!pairing || another || !isClear(pairing)) return
  const [route, otherRoute] = routeChoices(pairing)
  // With a route on both sides the person has to choose, so nothing happens.
  if (route && !otherRoute) mergeIntoImport(workspace, pairing, route)
}
