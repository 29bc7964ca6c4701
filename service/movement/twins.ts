import { enduranceSportForExercise } from '@/contract/endurance/sports'
import { SessionDomain } from '@/contract/records/timelineEntity'
import { exercisesByCode } from '../catalogue/exerciseCatalogue'
import { pausedSecondsOf } from '../endurance/activity/measuredActivity'
import { isImported } from '../records/recordOrigin'
import type { Span } from '../storage/selection'
import type { Workspace } from '../storage/workspace'
import { type RecordedExercise, type Training, type TrainingData, trainings } from './trainings'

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

interface Recording {
  readonly training: Training
  readonly start: number
  readonly end: number
  readonly kinds: readonly string[]
}

function kindOf({ exerciseCode }: RecordedExercise): string {
  // Imported strength training has an exercise of the person's own, as have most other things that no catalogue knows.
  const category = exercisesByCode('en').get(exerciseCode)?.categoryCode ?? 'strength'
  return alike[exerciseCode] ?? alike[category] ?? category
}

/** From when to when a session was recorded, in epoch milliseconds. */
export function timeOf({ at, body }: Training): readonly [start: number, end: number] {
  const { durationMinutes, details } = body.data
  const [exercise, another] = details.exercises
  // A live workout is dated by when it was opened, which may be long before the first step.
  const measured = exercise && !another && !isImported(body) ? body.measured?.[exercise.number]?.span : null
  if (measured) return measured
  const paused = exercise && !another ? pausedSecondsOf(body, exercise) / 60 : 0
  const minutes = Math.max((durationMinutes ?? 0) + paused, details.elapsedMinutes ?? 0)
  return [Date.parse(at), Date.parse(at) + Math.max(minutes * 60_000, shortestSession)]
}

function recordingOf(training: Training): Recording {
  const [start, end] = timeOf(training)
  const { domain, details } = training.body.data
  const kinds = domain === SessionDomain.Mindfulness ? ['meditation'] : details.exercises.map(kindOf)
  return { training, start, end, kinds }
}

const lengthOf = ({ start, end }: Recording) => Math.max(end - start, shortestSession)

/** Nobody does the same thing twice at a time. What the person recorded as two sessions stays two. */
function isTwin(one: Recording, other: Recording): boolean {
  const shared = Math.min(one.end, other.end) - Math.max(one.start, other.start)
  return (
    shared >= leastOverlap * Math.min(lengthOf(one), lengthOf(other)) &&
    [one, other].some(({ training }) => isImported(training.body)) &&
    one.training.id !== other.training.id &&
    one.kinds.some((kind) => other.kinds.includes(kind))
  )
}

export const areTwins = (one: Training, other: Training): boolean => isTwin(recordingOf(one), recordingOf(other))

function tellsWhatWasDone({ body }: Training): boolean {
  return body.data.details.exercises.some((exercise) => {
    const sport = enduranceSportForExercise(exercise.exerciseCode)
    // A source knows the sport, and the person which kind of it they did.
    const isSpecific = sport !== undefined && sport.exerciseCode !== exercise.exerciseCode
    const fields = [exercise.values, ...exercise.entries.map(({ values }) => values)].flat()
    return isSpecific || fields.some(({ fieldCode }) => !measuredAnyway.includes(fieldCode))
  })
}

type Holds = (training: Training) => boolean

const valuesIn = ({ body }: Training) =>
  body.data.details.exercises.flatMap(({ values, entries }) => [values, ...entries.map((entry) => entry.values)].flat())
    .length

/** The person's own recording before the imported ones, and of these the one that tells the most. */
const inRank = ({ training: one }: Recording, { training: other }: Recording): number =>
  Number(isImported(one.body)) - Number(isImported(other.body)) || valuesIn(other) - valuesIn(one) || one.id - other.id

function bestOf(recordings: readonly Recording[], isFavoured: Holds): Recording {
  const able = [isFavoured, tellsWhatWasDone].reduce((pool, holds) => {
    const holding = pool.filter(({ training }) => holds(training))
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

/** Of recordings that may be of one session, those that count. */
function counted(recordings: readonly Recording[], isFavoured: Holds): Training[] {
  const isOnlyOwn = recordings.filter(({ training }) => !isImported(training.body)).length === 1
  const kept: Training[] = []
  for (let left = recordings; left.length > 0;) {
    const best = bestOf(left, isFavoured)
    const twins = left.filter((one) => isTwin(one, best)).map(({ training }) => training)
    kept.push(isOnlyOwn && !isImported(best.training.body) ? completed(best.training, twins) : best.training)
    left = left.filter(({ training }) => training !== best.training && !twins.includes(training))
  }
  return kept
}

/**
 * What counts of these recordings, in their order: whatever sums, compares or shows sessions to others asks here. Of
 * one session a single recording counts, of those that are favoured if there are any.
 */
export function withoutTwins(list: readonly Training[], isFavoured: Holds = () => false): Training[] {
  if (!list.some(({ body }) => isImported(body))) return [...list]
  const kept = new Map<number, Training>()
  let together: Recording[] = []
  let end = -Infinity
  const settle = () => {
    for (const training of counted(together, isFavoured)) kept.set(training.id, training)
    together = []
  }
  for (const recording of list.map(recordingOf).sort((one, other) => one.start - other.start)) {
    if (recording.start >= end) settle()
    together.push(recording)
    end = Math.max(end, recording.end)
  }
  settle()
  return list.flatMap(({ id }) => kept.get(id) ?? [])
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
