import { type ActivityDetails, type ActivitySample, SplitKind } from '@/contract/endurance/activityDetail'
import { sum } from '@/foundation/numbers/statistics'
import { streamBreakMilliseconds } from '@/foundation/training/activityStream'
import { totalOf } from '../../movement/fieldNumbers'
import type { RecordedExercise, Training } from '../../movement/trainings'
import { isImported } from '../../records/recordOrigin'
import { type BestEffort, effortsAmong, fastestStretches, longestSilence, unbrokenParts } from './bestEfforts'
import { routeSamples } from './activityRoute'
import { hasChannel, instantsOf } from './sampleChannels'

/** To be raised when the same series are measured otherwise: the next start then measures the older ones anew. */
export const measuresVersion = 1

/** What an activity's series say of it. It is kept with the record, so that no list has to read them. */
export interface MeasuredActivity {
  readonly version: number
  /** The recorded distance when the series came, which a later correction is measured by. */
  readonly distanceMeters: number | null
  /** When the first and the last sample were taken, in epoch milliseconds. */
  readonly span: readonly [start: number, end: number] | null
  /** How long the recording stood still in between. */
  readonly pausedSeconds: number
  /** GPS was lost on the way, which the distance therefore doesn't hold whole. */
  readonly lacksStretch: boolean
  readonly bestEfforts: readonly BestEffort[]
}

export interface Pause {
  /** On the recording's own clock, which stands still meanwhile. */
  readonly elapsedMilliseconds: number
  readonly seconds: number
}

/** By a tenth a receiver may be wrong. Beyond that, the person has told of another way than the recorded one. */
export const mostStretch = 1.1

export function pausesOf(samples: readonly ActivitySample[], instants: readonly number[]): Pause[] {
  return samples.flatMap(({ elapsedMilliseconds }, index) => {
    const before = samples[index - 1]
    if (!before) return []
    const gap = (instants[index] ?? 0) - (instants[index - 1] ?? 0)
    const seconds = Math.round((gap - (elapsedMilliseconds - before.elapsedMilliseconds)) / 1000)
    return seconds > 0 ? [{ elapsedMilliseconds: before.elapsedMilliseconds, seconds }] : []
  })
}

/** A source tells the time from start to end beside the active one. */
function toldPause(body: Training['body'], exercise: RecordedExercise): number {
  const { exercises, elapsedMinutes = 0 } = body.data.details
  if (!isImported(body) || exercises.length > 1) return 0
  return Math.max(0, Math.round(elapsedMinutes * 60 - (totalOf(exercise, 'duration') ?? 0)))
}

export const pausedSecondsOf = (body: Training['body'], exercise: RecordedExercise): number =>
  body.measured?.[exercise.number]?.pausedSeconds ?? toldPause(body, exercise)

export const lacksStretch = (body: Training['body'], exercise: RecordedExercise): boolean =>
  body.measured?.[exercise.number]?.lacksStretch === true

export const bestEffortsOf = (body: Training['body'], exercise: RecordedExercise): readonly BestEffort[] =>
  body.measured?.[exercise.number]?.bestEfforts ??
  effortsAmong(exercise, { stretches: [], splits: [], pausedSeconds: pausedSecondsOf(body, exercise) })

interface Section {
  readonly elapsedMilliseconds: number
  readonly breakBefore: boolean
}

/** Whether time went on without a position. The clock of an own recording stands still in a pause, a source's doesn't. */
export function hasLostSignal(body: Training['body'], exercise: RecordedExercise, route: readonly Section[]): boolean {
  const silences = route.map(({ elapsedMilliseconds, breakBefore }, index) =>
    breakBefore ? elapsedMilliseconds - (route[index - 1]?.elapsedMilliseconds ?? 0) : 0,
  )
  let paused = 0
  if (isImported(body)) paused = pausedSecondsOf(body, exercise) * 1000
  else {
    const end = (totalOf(exercise, 'duration') ?? 0) * 1000
    silences.push(route[0]?.elapsedMilliseconds ?? 0, end - (route.at(-1)?.elapsedMilliseconds ?? end))
  }
  return sum(silences.filter((silence) => silence > streamBreakMilliseconds)) - paused > streamBreakMilliseconds
}

/** Whether the samples know less of the way than was covered. A source measures its distance by other means as well. */
const hasLostStretch = (body: Training['body'], exercise: RecordedExercise, samples: readonly ActivitySample[]) =>
  !isImported(body) && hasChannel(samples, 'distanceMeters') && hasLostSignal(body, exercise, routeSamples(samples))

/** `distanceMeters` is the distance that the series came with. */
export function measuredActivity(
  training: Pick<Training, 'at' | 'body'>,
  exercise: RecordedExercise,
  { samples, splits }: ActivityDetails,
  distanceMeters = totalOf(exercise, 'distance'),
): MeasuredActivity {
  const instants = instantsOf(training.at, samples)
  const [start, end] = [instants[0], instants.at(-1)]
  const pauses = pausesOf(samples, instants).map(({ seconds }) => seconds)
  const standstill = sum(pauses)
  const told = toldPause(training.body, exercise)
  const pausedSeconds = Math.max(standstill, told)
  const parts = unbrokenParts(samples, instants)
  const isRest = (seconds: number) => seconds * 1000 > longestSilence
  const hasGap = hasLostStretch(training.body, exercise, samples)
  // A person who corrects the distance knows the whole way.
  const lostStretch = hasGap && distanceMeters === totalOf(exercise, 'distance')
  return {
    version: measuresVersion,
    distanceMeters,
    span: start === undefined || end === undefined ? null : [start, end],
    pausedSeconds,
    lacksStretch: lostStretch,
    bestEfforts: effortsAmong(exercise, {
      stretches: fastestStretches(exercise, parts),
      // Those of a clock that stood still don't tell their pauses.
      splits: standstill > 0 || hasGap ? [] : splits,
      pausedSeconds,
      // A source tells only the sum of its pauses, which may have been many red lights: its route shows a rest.
      hasRested: pauses.some(isRest) || (isRest(told) && parts.length > 1),
      lacksStretch: lostStretch,
    }),
  }
}

/** The series with the distances that fit a corrected total; without any where too little of it is left. */
export function fittedSeries(
  body: Training['body'],
  exercise: RecordedExercise,
  series: ActivityDetails,
): ActivityDetails {
  const measured = body.measured?.[exercise.number]?.distanceMeters ?? null
  const corrected = totalOf(exercise, 'distance')
  if (measured === null || measured === corrected) return series
  // The metres that the person has added lie where the signal was lost.
  if (corrected !== null && corrected > measured && hasLostStretch(body, exercise, series.samples)) return series
  const scale = (corrected ?? 0) / measured
  const isLikely = scale >= 1 / mostStretch && scale <= mostStretch
  const fitted = (value: number | null | undefined) => (isLikely && typeof value === 'number' ? value * scale : null)
  return {
    samples: series.samples.map((sample) => ({
      ...sample,
      distanceMeters: fitted(sample.distanceMeters),
      speedMetersPerSecond: fitted(sample.speedMetersPerSecond),
    })),
    // Kilometres and miles end elsewhere now: they are made anew from the samples.
    splits: series.splits.flatMap((split) =>
      split.kind === SplitKind.Lap ? [{ ...split, distanceMeters: fitted(split.distanceMeters) }] : [],
    ),
  }
}
