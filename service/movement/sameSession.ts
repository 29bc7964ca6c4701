import { enduranceSportForExercise } from '@/contract/endurance/sports'
import { SessionDomain } from '@/contract/records/timelineEntity'
import { sum, sumOfKnown } from '@/foundation/numbers/statistics'
import { pausedSecondsOf } from '../endurance/activity/measuredActivity'
import { isImported } from '../records/recordOrigin'
import { sha256 } from '../storage/sha256'
import { totalOf } from './fieldNumbers'
import type { RecordedExercise, Training } from './trainings'

/** Of the shorter recording, for both to be of one session. */
const leastOverlap = 0.5
/** A recording shorter than this part of another one has missed some of the session. */
const nearlyWhole = 0.7
/** Of the longer recording, or of one that was only noticed, for both to be of one session under different names. */
const nearlyAll = 0.75
const shortestSession = 60_000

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

/** All that a recording tells about which session it is of, and how well. Instants are epoch milliseconds. */
export interface Report {
  readonly start: number
  readonly end: number
  readonly kinds: readonly string[]
  readonly tellsWhatWasDone: boolean
  /** A device has noticed that something was done, and not what. */
  readonly isOnlyNoticed: boolean
  /** How many there are. */
  readonly values: number
  readonly metres: number | null
  /** Changes with whatever sums are made of. */
  readonly digest: string
}

export interface Recording {
  readonly id: number
  readonly isOwn: boolean
  /** Nobody told of it: a tick wrote it down as planned. */
  readonly isTick?: boolean
  /** As it came, or as its source has changed it. */
  readonly told: Report
  /** As the person has corrected it. */
  readonly corrected?: Report & { readonly since: number }
  /** It is made up of sessions that the person has recorded one by one, and stands for none of them. */
  readonly holdsSeveral?: boolean | undefined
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

type CategoryOf = (exerciseCode: string) => string | undefined

export function reportOf(training: Omit<Training, 'id'>, categoryOf: CategoryOf): Report {
  const [start, end] = timeOf(training)
  const { domain, durationMinutes, energyKcal, details } = training.body.data
  const { exercises } = details
  const told = exercises.map(({ exerciseCode, values, entries, mergedFrom }) => [
    exerciseCode,
    values,
    entries,
    mergedFrom,
  ])
  return {
    start,
    end,
    kinds:
      domain === SessionDomain.Mindfulness
        ? ['meditation']
        : exercises.map(({ exerciseCode }) => {
            const category = categoryOf(exerciseCode) ?? 'strength'
            return alike[exerciseCode] ?? alike[category] ?? category
          }),
    tellsWhatWasDone: exercises.some(tellsWhatWasDone),
    isOnlyNoticed: isImported(training.body) && !exercises.some(tellsWhatWasDone),
    values: exercises.flatMap(valuesOf).length,
    metres: sumOfKnown(exercises.flatMap((exercise) => totalOf(exercise, 'distance') ?? [])),
    digest: sha256(JSON.stringify([training.at, durationMinutes, energyKcal, told])).slice(0, 16),
  }
}

/** What now holds of a recording. */
const latest = ({ told, corrected }: Recording): Report => corrected ?? told

const lengthOf = ({ start, end }: Report) => Math.max(end - start, shortestSession)

const sharedTime = (one: Report, other: Report) => Math.min(one.end, other.end) - Math.max(one.start, other.start)

const overlap = (one: Report, other: Report) =>
  sharedTime(one, other) >= leastOverlap * Math.min(lengthOf(one), lengthOf(other))

/** Nobody does two things at a time. So the names matter only where both recordings tell what was done. */
function areAlike(one: Report, other: Report): boolean {
  if (one.kinds.some((kind) => other.kinds.includes(kind))) return overlap(one, other)
  if (one.tellsWhatWasDone && other.tellsWhatWasDone) return false
  const [shorter, longer] = lengthOf(one) < lengthOf(other) ? [one, other] : [other, one]
  return sharedTime(one, other) >= nearlyAll * lengthOf(shorter.isOnlyNoticed ? shorter : longer)
}

/**
 * The person's own recording was when they say it was. An imported one is also known as its source told it: another
 * source will tell the same.
 */
const reportsOf = (recording: Recording): Report[] =>
  recording.isOwn ? [latest(recording)] : [...new Set([latest(recording), recording.told])]

const pairsOf = (one: Recording, other: Recording) =>
  reportsOf(one).flatMap((first) => reportsOf(other).map((second) => [first, second] as const))

/**
 * How much two recordings have in common, of the longer one: nothing unless they are of one session. What the person has
 * recorded as two is two.
 */
export function likeness(one: Recording, other: Recording): number {
  if (one.isOwn && other.isOwn) return 0
  const shares = pairsOf(one, other)
    .filter(([first, second]) => areAlike(first, second))
    .map(([first, second]) => sharedTime(first, second) / Math.max(lengthOf(first), lengthOf(second)))
  return Math.max(0, ...shares)
}

interface Kept extends Recording {
  readonly isGone?: string | undefined
  /** Until now, as long as it has just gone. */
  readonly counts?: boolean | undefined
}

const isShorter = (one: Report, other: Report) => lengthOf(one) < nearlyWhole * lengthOf(other)

/** Nothing that counts is left of a recording without these parts. */
export const isMadeUpOf = ({ told: whole }: Recording, parts: readonly Recording[]): boolean =>
  [lengthOf, ({ metres }: Report) => metres ?? 0].some((measure) => {
    const ofParts = sum(parts.map(({ told }) => measure(told)))
    return ofParts > 0 && ofParts >= nearlyWhole * measure(whole)
  })

/** In groups that have no moment in common. */
export function overlapping<One extends Recording>(recordings: readonly One[]): One[][] {
  const groups: One[][] = []
  const timed = recordings.map((recording) => {
    const reports = [recording.told, recording.corrected ?? recording.told]
    const [start, end] = [reports.map((report) => report.start), reports.map((report) => report.end)]
    return { recording, start: Math.min(...start), end: Math.max(...end) }
  })
  let until = -Infinity
  for (const { recording, start, end } of timed.sort((one, other) => one.start - other.start)) {
    if (start >= until) groups.push([])
    groups.at(-1)?.push(recording)
    until = Math.max(until, end)
  }
  return groups
}

/**
 * The sessions that these recordings are of. What the person has recorded as two sessions stays two, also where a watch
 * ran on from one to the other; but a warm-up and a cool-down are parts of a run that only the watch has whole.
 */
export function sessionsAmong<One extends Kept>(found: readonly One[]): One[][] {
  const isOwn = (recording: One) => recording.isOwn && recording.isGone !== 'withdrawn'
  const ownWithin = (whole: One) => found.filter((one) => isOwn(one) && likeness(one, whole) > 0)
  const recordings = found.map((one) => {
    const held = ownWithin(one).filter((own) => isShorter(latest(own), latest(one)))
    const holdsSeveral = held.length > 1 && isMadeUpOf(one, held)
    return holdsSeveral === Boolean(one.holdsSeveral) ? one : { ...one, holdsSeveral: holdsSeveral || undefined }
  })
  const partsOf = (whole: One) => {
    const isThere = !whole.isGone || (whole.isGone === 'removed' && whole.counts)
    const own = isThere && !whole.holdsSeveral ? ownWithin(whole) : []
    return own.every((one) => isPartOf(one, whole)) ? own.map(({ id }) => id) : []
  }
  const parts = new Set(recordings.flatMap(partsOf))
  const isWhole = (recording: One) => isOwn(recording) && !parts.has(recording.id)
  const groups = new Map(recordings.map((recording) => [recording, [recording]]))
  const pairs = recordings
    .flatMap((one, index) => recordings.slice(index + 1).map((other) => ({ one, other, alike: likeness(one, other) })))
    .filter(({ alike }) => alike > 0)
    .sort((a, b) => b.alike - a.alike)
  for (const { one, other } of pairs) {
    const [first = [], second = []] = [groups.get(one), groups.get(other)]
    if (first === second || (first.some(isWhole) && second.some(isWhole))) continue
    const united = [...first, ...second]
    for (const recording of united) groups.set(recording, united)
  }
  return [...new Set(groups.values())]
}

/**
 * Has missed some of what another has recorded. A watch left running has not recorded more, and what the person has
 * made shorter, or whole, is no part.
 */
export const isPartOf = (one: Recording, other: Recording): boolean =>
  [one.told, latest(one)].every((report) => {
    const whole = latest(other)
    if (!isShorter(report, whole)) return false
    return whole.metres ? (report.metres ?? 0) < nearlyWhole * whole.metres : !one.isOwn
  })

export const correctedSince = ({ corrected }: Recording) => corrected?.since ?? 0

function bestOf(recordings: readonly Recording[]): Recording | undefined {
  const isMeasured = recordings.some((one) => !one.isTick && latest(one).tellsWhatWasDone)
  // No watch tells of sets: they were probably done as planned. A distance was not.
  const isOnlyPlanned = (one: Recording) => one.isTick && (isMeasured || latest(one).metres !== null)
  const ownTells = recordings.some((one) => one.isOwn && !isOnlyPlanned(one) && latest(one).tellsWhatWasDone)
  const lastCorrected = Math.max(...recordings.map(correctedSince))
  const preferences: ((one: Recording) => boolean)[] = [
    (one) => !isOnlyPlanned(one),
    // The length that a watch has measured is no reason to forget the sets.
    (one) => !ownTells || latest(one).tellsWhatWasDone,
    (one) => !recordings.some((other) => other !== one && isPartOf(one, other)),
    (one) => correctedSince(one) === lastCorrected,
    (one) => latest(one).tellsWhatWasDone,
    ({ isOwn }) => isOwn,
  ]
  const able = preferences.reduce((pool, holds) => {
    const holding = pool.filter(holds)
    return holding.length > 0 ? holding : pool
  }, recordings)
  return able.toSorted((a, b) => latest(b).values - latest(a).values || a.id - b.id)[0]
}

/** Of the recordings of one session those that count: one, unless a source has cut the session into parts. */
export function countingAmong(recordings: readonly Recording[]): Recording[] {
  const best = bestOf(recordings)
  if (!best) return []
  const apart = recordings.filter((one) => one !== best && !pairsOf(one, best).some((pair) => overlap(...pair)))
  return [best, ...countingAmong(apart)]
}

/** Those that have recorded about as long as one does, and so know what it leaves open; the last corrected first. */
export function asLongAs<One extends Recording>(own: Recording, others: readonly One[]): One[] {
  const ownLength = lengthOf(own.told)
  // One whose length nobody told was as long as the longest.
  const isTold = ownLength > shortestSession && !own.isTick
  const length = isTold ? ownLength : Math.max(ownLength, ...others.map(({ told }) => lengthOf(told)))
  return others
    .filter(({ told }) => Math.min(length, lengthOf(told)) >= nearlyWhole * Math.max(length, lengthOf(told)))
    .sort((a, b) => correctedSince(b) - correctedSince(a))
}
