import { enduranceSportForExercise } from '@/contract/endurance/sports'
import { SessionDomain } from '@/contract/records/timelineEntity'
import { sum } from '@/foundation/numbers/statistics'
import { exercisesByCode } from '../catalogue/exerciseCatalogue'
import { pausedSecondsOf } from '../endurance/activity/measuredActivity'
import { isImported } from '../records/recordOrigin'
import { recordIndex } from '../storage/recordIndex'
import type { Span } from '../storage/selection'
import type { Workspace } from '../storage/workspace'
import { type RecordedExercise, type Training, type TrainingData, trainings, trainingsByExercise } from './trainings'

/** Of the shorter recording, for both to be of one session. */
const leastOverlap = 0.5
/** A recording shorter than this part of another one has missed some of the session. */
const nearlyWhole = 0.75
const longestSession = 43_200_000
const shortestSession = 60_000
/** How many recordings of one session there may be. */
const mostSources = 4

/** What one source calls by another's name: categories, and exercises that stand for another one. */
const alike: Readonly<Record<string, string>> = {
  calisthenics: 'strength',
  conditioning: 'strength',
  mobility: 'mind_body',
  breathwork: 'meditation',
  hiking: 'walking',
  open_water_swimming: 'swimming',
  treadmill: 'running',
  spinning: 'cycling',
  rowing_erg: 'rowing',
}

/** What any device measures without knowing what was done. */
const measuredAnyway = [
  'duration',
  'practice_duration',
  'perceived_exertion',
  'average_heart_rate',
  'maximum_heart_rate',
]

/** All that decides which recordings are of one session, and which of these counts. */
interface Recording {
  readonly id: number
  readonly start: number
  readonly end: number
  readonly kinds: readonly string[]
  readonly isImported: boolean
  readonly tellsWhatWasDone: boolean
  /** How many there are. */
  readonly values: number
}

function kindOf({ exerciseCode }: RecordedExercise): string {
  // Imported strength training has an exercise of the person's own, as have most other things that no catalogue knows.
  const category = exercisesByCode('en').get(exerciseCode)?.categoryCode ?? 'strength'
  return alike[exerciseCode] ?? alike[category] ?? category
}

/** From when to when a session was recorded, in epoch milliseconds. */
export function timeOf({ at, body }: Omit<Training, 'id'>): readonly [start: number, end: number] {
  const { durationMinutes, details } = body.data
  const [exercise, another] = details.exercises
  // A live workout is dated by when it was opened, which may be long before the first step.
  const measured = exercise && !another && !isImported(body) ? body.measured?.[exercise.number]?.span : null
  if (measured) return measured
  const paused = exercise && !another ? pausedSecondsOf(body, exercise) / 60 : 0
  const minutes = Math.max((durationMinutes ?? 0) + paused, details.elapsedMinutes ?? 0)
  return [Date.parse(at), Date.parse(at) + Math.max(minutes * 60_000, shortestSession)]
}

const valuesOf = ({ values, entries }: RecordedExercise) => [values, ...entries.map((entry) => entry.values)].flat()

function tellsWhatWasDone(exercise: RecordedExercise): boolean {
  const sport = enduranceSportForExercise(exercise.exerciseCode)
  // A source knows the sport, and the person which kind of it they did.
  const isSpecific = sport !== undefined && sport.exerciseCode !== exercise.exerciseCode
  return isSpecific || valuesOf(exercise).some(({ fieldCode }) => !measuredAnyway.includes(fieldCode))
}

function recordingOf(training: Training): Recording {
  const [start, end] = timeOf(training)
  const { domain, details } = training.body.data
  return {
    id: training.id,
    start,
    end,
    kinds: domain === SessionDomain.Mindfulness ? ['meditation'] : details.exercises.map(kindOf),
    isImported: isImported(training.body),
    tellsWhatWasDone: details.exercises.some(tellsWhatWasDone),
    values: details.exercises.flatMap(valuesOf).length,
  }
}

const lengthOf = ({ start, end }: Recording) => Math.max(end - start, shortestSession)

/** Nobody does the same thing twice at a time. What the person recorded as two sessions stays two. */
function isTwin(one: Recording, other: Recording): boolean {
  const shared = Math.min(one.end, other.end) - Math.max(one.start, other.start)
  return (
    shared >= leastOverlap * Math.min(lengthOf(one), lengthOf(other)) &&
    (one.isImported || other.isImported) &&
    one.id !== other.id &&
    one.kinds.some((kind) => other.kinds.includes(kind))
  )
}

export const areTwins = (one: Training, other: Training): boolean => isTwin(recordingOf(one), recordingOf(other))

type Holds = (recording: Pick<Recording, 'id'>) => boolean

/** The person's own recording before the imported ones, and of these the one that tells the most. */
const inRank = (one: Recording, other: Recording): number =>
  Number(one.isImported) - Number(other.isImported) || other.values - one.values || one.id - other.id

function bestOf(recordings: readonly Recording[], isFavoured: Holds): Recording {
  const tells = (recording: Recording) => recording.tellsWhatWasDone
  const able = [isFavoured, tells].reduce((pool, holds) => {
    const holding = pool.filter(holds)
    return holding.length > 0 ? holding : pool
  }, recordings)
  const longest = able.reduce((best, one) => (lengthOf(one) > lengthOf(best) ? one : best))
  return able
    .filter((one) => isTwin(one, longest) && lengthOf(one) >= nearlyWhole * lengthOf(longest))
    .reduce((best, one) => (inRank(one, best) < 0 ? one : best), longest)
}

const lacksEnergy = ({ energyKcal, energyKcalLower }: TrainingData) =>
  energyKcal === null || energyKcalLower !== undefined

/** A person's own recording, with the time, the energy and the pulse that it leaves open and a device has measured. */
function completed(own: Training, imported: readonly Training[]): Training {
  const { data } = own.body
  const told = imported.map(({ body }) => body.data)
  const length = data.durationMinutes === null && told.find(({ durationMinutes }) => durationMinutes !== null)
  const energy = lacksEnergy(data) && told.find((one) => !lacksEnergy(one))
  const pulse = !data.details.heartRate && told.find(({ details }) => details.heartRate)
  if (!length && !energy && !pulse) return own
  const { energyKcalLower: _lower, energyKcalUpper: _upper, ...exactly } = data
  const more = {
    ...(length && { durationMinutes: length.durationMinutes }),
    ...(energy && { energyKcal: energy.energyKcal }),
    ...(pulse && { details: { ...data.details, heartRate: pulse.details.heartRate } }),
  }
  return { ...own, body: { ...own.body, data: { ...(energy ? exactly : data), ...more } } }
}

/** Of recordings that may be of one session, those that count, each with its twins. */
function counted(recordings: readonly Recording[], isFavoured: Holds = () => false) {
  const kept: { best: Recording; twins: readonly Recording[] }[] = []
  for (let left = recordings; left.length > 0;) {
    const best = bestOf(left, isFavoured)
    const twins = left.filter((one) => isTwin(one, best))
    kept.push({ best, twins })
    left = left.filter((one) => one !== best && !twins.includes(one))
  }
  return kept
}

/** The recordings in groups that have no moment in common. */
function overlapping(recordings: Recording[]): Recording[][] {
  const groups: Recording[][] = []
  let end = -Infinity
  for (const recording of recordings.sort((one, other) => one.start - other.start)) {
    if (recording.start >= end) groups.push([])
    groups.at(-1)?.push(recording)
    end = Math.max(end, recording.end)
  }
  return groups
}

/**
 * What counts of these recordings, in their order: whatever sums, compares or shows sessions to others asks here. Of
 * one session a single recording counts, of those that are favoured if there are any.
 */
export function withoutTwins(list: readonly Training[], isFavoured?: Holds): Training[] {
  if (!list.some(({ body }) => isImported(body))) return [...list]
  const byId = new Map(list.map((training) => [training.id, training]))
  const kept = new Map<number, Training>()
  for (const together of overlapping(list.map(recordingOf))) {
    const isOnlyOwn = together.filter((one) => !one.isImported).length === 1
    for (const { best, twins } of counted(together, isFavoured)) {
      const training = byId.get(best.id)
      const others = twins.flatMap(({ id }) => byId.get(id) ?? [])
      if (training) kept.set(best.id, isOnlyOwn && !best.isImported ? completed(training, others) : training)
    }
  }
  return list.flatMap(({ id }) => kept.get(id) ?? [])
}

const groupOf = (exerciseCode: string, origin: 'own' | 'imported') => `${exerciseCode} ${origin}`

/** What the rule asks of each recording, since to count those of all years nobody can read them all. */
const recordingsByExercise = recordIndex(trainings.kind, 'recording of exercise', (body, at) => {
  const recording = recordingOf({ id: 0, at, body })
  return body.data.details.exercises.map(({ exerciseCode }) => {
    const group = groupOf(exerciseCode, recording.isImported ? 'imported' : 'own')
    return `${group}\t${JSON.stringify({ ...recording, kinds: [exerciseCode] })}`
  })
})

/** How many sessions with an exercise count, of all years. */
export function sessionsWith(workspace: Workspace, exerciseCode: string): number {
  const recordings = (origin: 'own' | 'imported'): Recording[] =>
    workspace
      .ranksIn(recordingsByExercise, groupOf(exerciseCode, origin))
      .map(({ id, rank }) => ({ ...JSON.parse(rank), id }))
  const imported = recordings('imported')
  if (imported.length === 0) return workspace.count(trainings.kind, { where: [trainingsByExercise.is(exerciseCode)] })
  return sum(overlapping([...recordings('own'), ...imported]).map((together) => counted(together).length))
}

/** The newest sessions of a span, each once. */
export const newestSessions = (workspace: Workspace, span: Span, limit: number): Training[] =>
  withoutTwins(trainings.list(workspace, { ...span, newestFirst: true, limit: limit * mostSources })).slice(0, limit)

/** A recording, which may have been removed, among those that may be of the same session. */
export function recordingsAround(workspace: Workspace, training: Training): Training[] {
  const [start, end] = timeOf(training)
  const span = { from: new Date(start - longestSession).toISOString(), before: new Date(end).toISOString() }
  return [training, ...trainings.list(workspace, span).filter(({ id }) => id !== training.id)]
}

export const twinsOf = (workspace: Workspace, training: Training): Training[] =>
  recordingsAround(workspace, training).filter((other) => areTwins(training, other))

/** Whether sums leave a recording out for another one of the same session. */
export const isLeftOut = (workspace: Workspace, training: Training): boolean =>
  withoutTwins(recordingsAround(workspace, training)).every(({ id }) => id !== training.id)
