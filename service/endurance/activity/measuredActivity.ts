import { type ActivityDetails, type ActivitySample, SplitKind } from '@/contract/endurance/activityDetail'
import { sum } from '@/foundation/numbers/statistics'
import { totalOf } from '../../movement/fieldNumbers'
import type { RecordedExercise, Training } from '../../movement/trainings'
import { isImported } from '../../records/recordOrigin'
import { type BestEffort, effortsAmong, fastestStretches } from './bestEfforts'
import { instantsOf } from './sampleChannels'

/** What an activity's series say of it. It is kept with the record, so that no list has to read them. */
export interface MeasuredActivity {
  /** The recorded distance when the series came, which a later correction is measured by. */
  readonly distanceMeters: number | null
  /** When the first and the last sample were taken, in epoch milliseconds. */
  readonly span: readonly [start: number, end: number] | null
  /** How long the recording stood still in between. */
  readonly pausedSeconds: number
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

export const bestEffortsOf = (body: Training['body'], exercise: RecordedExercise): readonly BestEffort[] =>
  body.measured?.[exercise.number]?.bestEfforts ??
  effortsAmong(exercise, { stretches: [], splits: [], pausedSeconds: pausedSecondsOf(body, exercise) })

/** `distanceMeters` is the distance that the series came with. */
export function measuredActivity(
  training: Pick<Training, 'at' | 'body'>,
  exercise: RecordedExercise,
  { samples, splits }: ActivityDetails,
  distanceMeters = totalOf(exercise, 'distance'),
): MeasuredActivity {
  const instants = instantsOf(training.at, samples)
  const [start, end] = [instants[0], instants.at(-1)]
  const standstill = sum(pausesOf(samples, instants).map(({ seconds }) => seconds))
  const pausedSeconds = Math.max(standstill, toldPause(training.body, exercise))
  return {
    distanceMeters,
    span: start === undefined || end === undefined ? null : [start, end],
    pausedSeconds,
    bestEfforts: effortsAmong(exercise, {
      stretches: fastestStretches(exercise, samples, instants),
      // Those of a clock that stood still don't tell their pauses.
      splits: standstill > 0 ? [] : splits,
      pausedSeconds,
    }),
  }
}

/** The series with the distances that fit a corrected total; without any where too little of it is left. */
export function fittedSeries(
  series: ActivityDetails,
  measured: number | null,
  corrected: number | null,
): ActivityDetails {
  if (measured === null || measured === corrected) return series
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
