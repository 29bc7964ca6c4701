import type { EnduranceActivityDetail } from '@/contract/endurance/activities'
import type { ActivitySample } from '@/contract/endurance/activityDetail'
import { enduranceSportForExercise, SpeedDisplay } from '@/contract/endurance/sports'
import { BestEffortBasis } from '@/contract/records/vocabulary'
import { streamBreakMilliseconds } from '@/foundation/training/activityStream'
import type { MeasuredPoint } from '@/foundation/training/trackMeasures'
import { numberOf, repeatsIntervals, secondsOf, totalOf } from '../../movement/fieldNumbers'
import type { RecordedExercise } from '../../movement/trainings'

export type BestEffort = EnduranceActivityDetail['bestEfforts'][number]

interface Stretch {
  readonly distanceMeters: number | null
  readonly elapsedSeconds: number | null
}

interface Measurements {
  readonly stretches: readonly BestEffort[]
  readonly splits: readonly Stretch[]
  readonly pausedSeconds: number
  /** No effort over the whole distance goes on after a rest. Shorter stops count with their time. */
  readonly hasRested?: boolean
  /** Some of the time is without its distance, so that only stretches tell how fast it was. */
  readonly lacksStretch?: boolean
}
const nothingMeasured: Measurements = { stretches: [], splits: [], pausedSeconds: 0 }

/** Metres. */
const distances: Readonly<Record<SpeedDisplay, readonly number[]>> = {
  [SpeedDisplay.Pace]: [1000, 1609.344, 3000, 5000, 10_000, 21_097.5, 42_195],
  [SpeedDisplay.Speed]: [5000, 10_000, 20_000, 40_000, 100_000],
  [SpeedDisplay.SwimPace]: [100, 400, 1000, 1500],
}
/** How much longer than a distance a recorded stretch may be, and still stand for it. */
const longestExcess = 1.01
/** Milliseconds. After a longer silence the receiver had lost the sky, or the person rested: no effort goes on. */
export const longestSilence = 60_000

export const progressOf = (samples: readonly ActivitySample[]): MeasuredPoint[] =>
  samples.flatMap(({ elapsedMilliseconds: activeMilliseconds, distanceMeters: distanceMetres }) =>
    distanceMetres === null ? [] : [{ activeMilliseconds, distanceMetres, elevationGainMetres: null }],
  )

/** A point on the way, by the clock on the wall and by the recording's own, which a pause stops. */
interface Place {
  readonly instant: number
  readonly elapsedMilliseconds: number
  readonly metres: number
}

/** The measured way in the parts between which the person rested. `instants` tells when each sample was taken. */
export function unbrokenParts(samples: readonly ActivitySample[], instants: readonly number[]): Place[][] {
  const parts: Place[][] = []
  let before: Place | undefined
  let hasBreak = false
  for (const [index, { elapsedMilliseconds, distanceMeters: metres, breakBefore }] of samples.entries()) {
    hasBreak ||= breakBefore === true
    // A pulse is measured on, also while the receiver sees nothing and in a rest.
    if (metres === null) continue
    const place = { instant: instants[index] ?? elapsedMilliseconds, elapsedMilliseconds, metres }
    const silence = before ? place.instant - before.instant : 0
    const pause = before ? silence - (elapsedMilliseconds - before.elapsedMilliseconds) : 0
    const isLost = hasBreak && (silence > longestSilence || silence - pause > streamBreakMilliseconds)
    if (!before || pause > longestSilence || isLost) parts.push([])
    parts.at(-1)?.push(place)
    before = place
    hasBreak = false
  }
  return parts
}

function fastestStretch(way: readonly Place[], distanceMeters: number): BestEffort[] {
  let best: { startsAt: number; length: number } | undefined
  let behind = 0
  for (const end of way) {
    const startMetres = end.metres - distanceMeters
    // The last moment at that distance: a wait before the start is no part of the effort.
    while ((way[behind + 1]?.metres ?? Infinity) <= startMetres) behind++
    const from = way[behind]
    const to = way[behind + 1]
    if (!from || !to || from.metres > startMetres) continue
    const share = (startMetres - from.metres) / (to.metres - from.metres)
    const between = (clock: 'instant' | 'elapsedMilliseconds') => from[clock] + share * (to[clock] - from[clock])
    const length = end.instant - between('instant')
    if (!best || length < best.length) best = { startsAt: between('elapsedMilliseconds'), length }
  }
  if (!best) return []
  return [
    {
      distanceMeters,
      elapsedSeconds: Math.max(1, Math.round(best.length / 1000)),
      basis: BestEffortBasis.SampleInterpolation,
      startsAtMilliseconds: Math.round(best.startsAt),
    },
  ]
}

/** The fastest time for each distance of the sport within one part of the way. Short stops count with their time. */
export function fastestStretches(
  { exerciseCode }: RecordedExercise,
  parts: readonly (readonly Place[])[],
): BestEffort[] {
  const sport = enduranceSportForExercise(exerciseCode)
  if (!sport) return []
  return distances[sport.speedDisplay].flatMap((distance) => parts.flatMap((way) => fastestStretch(way, distance)))
}

/** The fastest time over each distance, the shortest first. `efforts` are oldest first: of equal ones the earlier counts. */
export const fastestOfEach = <Effort extends Pick<BestEffort, 'distanceMeters' | 'elapsedSeconds'>>(
  efforts: readonly Effort[],
): Effort[] =>
  efforts
    .toSorted((a, b) => a.distanceMeters - b.distanceMeters || a.elapsedSeconds - b.elapsedSeconds)
    .filter(({ distanceMeters }, position, sorted) => distanceMeters !== sorted[position - 1]?.distanceMeters)

/** The fastest time for each distance of the sport, whether samples, a split or the whole activity tell it. */
export function effortsAmong(
  exercise: RecordedExercise,
  { stretches, splits, pausedSeconds, hasRested = false, lacksStretch = false }: Measurements = nothingMeasured,
): BestEffort[] {
  const sport = enduranceSportForExercise(exercise.exerciseCode)
  if (!sport) return []
  const duration = secondsOf(exercise)
  const whole = {
    distanceMeters: totalOf(exercise, 'distance'),
    elapsedSeconds: duration && duration + pausedSeconds,
  }
  const isUnbroken = !lacksStretch && !hasRested && !repeatsIntervals(exercise)
  const sections = exercise.entries.map(({ values }) => ({
    distanceMeters: numberOf(values, 'distance'),
    elapsedSeconds: numberOf(values, 'duration'),
  }))
  return distances[sport.speedDisplay].flatMap((distanceMeters) => {
    // A total that the person has corrected downwards overrules what the receiver measured.
    if (whole.distanceMeters !== null && whole.distanceMeters < distanceMeters) return []
    const recorded = (basis: BestEffortBasis, stretches: readonly Stretch[]) =>
      stretches.flatMap(({ distanceMeters: metres, elapsedSeconds }) =>
        elapsedSeconds && metres && metres >= distanceMeters && metres <= distanceMeters * longestExcess
          ? [{ distanceMeters, elapsedSeconds, basis, startsAtMilliseconds: null }]
          : [],
      )
    const [fastest] = [
      ...recorded(BestEffortBasis.RecordedEntry, isUnbroken ? [whole] : []),
      // Nobody knows in which section a pause lay.
      ...recorded(BestEffortBasis.RecordedSplit, pausedSeconds > 0 || lacksStretch ? splits : [...sections, ...splits]),
      ...stretches.filter((stretch) => stretch.distanceMeters === distanceMeters),
    ]
      .filter(({ elapsedSeconds }) => distanceMeters / elapsedSeconds <= sport.maximumSpeed)
      .sort((one, other) => one.elapsedSeconds - other.elapsedSeconds)
    return fastest ? [fastest] : []
  })
}
