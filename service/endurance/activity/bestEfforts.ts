import type { EnduranceActivityDetail } from '@/contract/endurance/activities'
import type { ActivitySample, ActivitySplit } from '@/contract/endurance/activityDetail'
import { enduranceSportForExercise, SpeedDisplay } from '@/contract/endurance/sports'
import { BestEffortBasis } from '@/contract/records/vocabulary'
import type { MeasuredPoint } from '@/foundation/training/trackMeasures'
import { numberOf, repeatsIntervals, totalOf } from '../../movement/fieldNumbers'
import type { RecordedExercise } from '../../movement/trainings'

export type BestEffort = EnduranceActivityDetail['bestEfforts'][number]

interface Stretch {
  readonly distanceMeters: number | null
  readonly elapsedSeconds: number | null
}

export interface MeasuredEfforts {
  /** For the distances of every sport, since an activity can be corrected to another. */
  readonly stretches: readonly BestEffort[]
  readonly splits: readonly Pick<ActivitySplit, keyof Stretch>[]
}

/** Metres. */
const distances: Readonly<Record<SpeedDisplay, readonly number[]>> = {
  [SpeedDisplay.Pace]: [1000, 1609.344, 5000, 10_000, 21_097.5, 42_195],
  [SpeedDisplay.Speed]: [5000, 10_000, 20_000, 40_000, 100_000],
  [SpeedDisplay.SwimPace]: [100, 400, 1000, 1500],
}
const allDistances = [...new Set(Object.values(distances).flat())]
/** How much longer than a distance a recorded stretch may be, and still stand for it. */
const longestExcess = 1.01

export const progressOf = (samples: readonly ActivitySample[]): MeasuredPoint[] =>
  samples.flatMap(({ elapsedMilliseconds: activeMilliseconds, distanceMeters: distanceMetres }) =>
    distanceMetres === null ? [] : [{ activeMilliseconds, distanceMetres, elevationGainMetres: null }],
  )

function fastestStretch(progress: readonly MeasuredPoint[], distanceMeters: number): BestEffort[] {
  let best: { start: number; length: number } | undefined
  let behind = 0
  for (const end of progress) {
    const startMetres = end.distanceMetres - distanceMeters
    // The last moment at that distance: a wait before the start is no part of the effort.
    while ((progress[behind + 1]?.distanceMetres ?? Infinity) <= startMetres) behind++
    const from = progress[behind]
    const to = progress[behind + 1]
    if (!from || !to || from.distanceMetres > startMetres) continue
    const share = (startMetres - from.distanceMetres) / (to.distanceMetres - from.distanceMetres)
    const start = from.activeMilliseconds + share * (to.activeMilliseconds - from.activeMilliseconds)
    const length = end.activeMilliseconds - start
    if (!best || length < best.length) best = { start, length }
  }
  if (!best) return []
  return [
    {
      distanceMeters,
      elapsedSeconds: Math.max(1, Math.round(best.length / 1000)),
      basis: BestEffortBasis.SampleInterpolation,
      startsAtMilliseconds: Math.round(best.start),
    },
  ]
}

export function fastestStretches(samples: readonly ActivitySample[]): BestEffort[] {
  const progress = progressOf(samples)
  const length = progress.at(-1)?.distanceMetres ?? 0
  return allDistances.filter((distance) => distance <= length).flatMap((distance) => fastestStretch(progress, distance))
}

/** The fastest time for each distance of the sport, whether samples, a split or the whole activity tell it. */
export function effortsAmong(exercise: RecordedExercise, measured?: MeasuredEfforts): BestEffort[] {
  const sport = enduranceSportForExercise(exercise.exerciseCode)
  if (!sport) return []
  const whole = {
    distanceMeters: totalOf(exercise, 'distance'),
    elapsedSeconds: totalOf(exercise, 'duration'),
  }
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
      ...recorded(BestEffortBasis.RecordedEntry, repeatsIntervals(exercise) ? [] : [whole]),
      ...recorded(BestEffortBasis.RecordedSplit, [...sections, ...(measured?.splits ?? [])]),
      ...(measured?.stretches.filter((stretch) => stretch.distanceMeters === distanceMeters) ?? []),
    ]
      .filter(({ elapsedSeconds }) => distanceMeters / elapsedSeconds <= sport.maximumSpeed)
      .sort((one, other) => one.elapsedSeconds - other.elapsedSeconds)
    return fastest ? [fastest] : []
  })
}
