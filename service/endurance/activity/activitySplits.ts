/*
 * Builds the list of splits shown for a recording. Recorded splits by distance are preferred, and
 * otherwise cut from the samples; heart rates are filled in from the samples, pauses are added to
 * the times, and the entries of the exercise may follow as sections. The helpers find a split's
 * place by adding up the seconds of those before it, so their input must be in order and without
 * gaps.
 */
import { type ActivitySample, type ActivitySplit, SplitKind, SplitRole } from '@/contract/endurance/activityDetail'
import type { FieldValue } from '@/contract/exercises/exerciseFields'
import type { DistanceUnit } from '@/contract/exercises/measurementPreferences'
import { mostSplits } from '@/contract/records/limits'
import { clamp, meanOfKnown, sum } from '@/foundation/numbers/statistics'
import { metresPerUnit, trackDistanceSplits } from '@/foundation/tracking/trackSeries'
import { measuredSegment } from '@/foundation/training/trackMeasures'
import { numberOf } from '../../movement/fieldNumbers'
import { progressOf } from './bestEfforts'
import { type Pause, pausesOf } from './measuredActivity'
import type { Recording } from './recordings'

const kindsOfUnits = { km: SplitKind.Kilometer, mi: SplitKind.Mile } as const

export const plainLap = (elapsedSeconds: number, distanceMeters: number | null): ActivitySplit => ({
  ...measuredSegment(SplitKind.Lap, 0, 0),
  elapsedSeconds,
  distanceMeters,
})

/** An entry tells one interval, and how often it was done. */
function splitsOfEntry(values: readonly FieldValue[]): ActivitySplit[] {
  // An entry with no duration, or one of zero, gives no split.
  const elapsedSeconds = numberOf(values, 'duration')
  if (!elapsedSeconds) return []
  const role = values.find(({ fieldCode }) => fieldCode === 'segment_role')?.value
  // A missing value stays null and a missing limit changes nothing: 650 moving seconds within 600
  // elapsed become 600.
  const atMost = (most: number | null, value: number | null) => value && Math.min(value, most ?? value)
  const maximumHeartRate = numberOf(values, 'maximum_heart_rate')
  const lap = {
    ...plainLap(elapsedSeconds, numberOf(values, 'distance')),
    role: Object.values(SplitRole).find((known) => known === role) ?? null,
    movingSeconds: atMost(elapsedSeconds, numberOf(values, 'moving_duration')),
    elevationGainMeters: numberOf(values, 'elevation_gain'),
    elevationLossMeters: numberOf(values, 'elevation_loss'),
    averageHeartRate: atMost(maximumHeartRate, numberOf(values, 'average_heart_rate')),
    maximumHeartRate,
    averageCadence: numberOf(values, 'running_cadence'),
    averagePower: numberOf(values, 'average_power'),
  }
  // Four intervals give the same lap object four times, so later steps must copy a split and not
  // alter it. A missing or zero count gives one.
  return Array.from({ length: clamp(numberOf(values, 'intervals') ?? 1, 1, mostSplits) }, () => lap)
}

function distanceSplits(samples: readonly ActivitySample[], unit: DistanceUnit): ActivitySplit[] {
  const points = progressOf(samples)
  const end = points.at(-1)
  // Checked before cutting, so that an overlong distance gives no splits at all instead of a
  // cut-off list.
  if (!end || end.distanceMetres > mostSplits * metresPerUnit[unit]) return []
  return trackDistanceSplits({ ...end, points }, metresPerUnit[unit], kindsOfUnits[unit])
}

/** For splits that follow one another from the start. */
function withHeartRate(splits: readonly ActivitySplit[], samples: readonly ActivitySample[]): ActivitySplit[] {
  let end = 0
  // Shared by all splits: each sample is read once, and one exactly at a split's end belongs to
  // that split.
  let next = 0
  return splits.map((split) => {
    end += split.elapsedSeconds * 1000
    const rates: number[] = []
    for (let sample = samples[next]; sample && sample.elapsedMilliseconds <= end; sample = samples[++next]) {
      if (sample.heartRate) rates.push(sample.heartRate)
    }
    const mean = meanOfKnown(rates)
    // Comes after the loop because a split with its own average must still move `next` past its
    // samples.
    if (mean === null || split.averageHeartRate !== null) return split
    return { ...split, averageHeartRate: Math.round(mean), maximumHeartRate: Math.ceil(Math.max(...rates)) }
  })
}

/** For splits that follow one another from the start: the recording's own clock stands still during a pause. */
function withPauses(splits: readonly ActivitySplit[], pauses: readonly Pause[]): ActivitySplit[] {
  if (pauses.length === 0) return [...splits]
  let end = 0
  return splits.map((split) => {
    const start = end
    // Adds the recorded seconds without the pause, as the pauses are placed on that same clock.
    // With a pause of 40 s at 120 s, a first split of 300 s becomes 340 elapsed and 300 moving; a
    // pause at exactly 300 s falls to the second split.
    end += split.elapsedSeconds * 1000
    const within = pauses.filter(({ elapsedMilliseconds: at }) => at >= start && at < end)
    const paused = sum(within.map(({ seconds }) => seconds))
    return { ...split, elapsedSeconds: split.elapsedSeconds + paused, movingSeconds: split.elapsedSeconds }
  })
}

/** Kilometres or miles, then the laps, then the sections of an activity that has several or nothing else. */
export function splitsOf({ exercise, series, instants }: Recording, unit: DistanceUnit): ActivitySplit[] {
  const laps = series.splits.filter(({ kind }) => kind === SplitKind.Lap)
  const recorded = series.splits.filter(({ kind }) => kind !== SplitKind.Lap)
  const byDistance = recorded.length > 0 ? recorded : distanceSplits(series.samples, unit)
  const pauses = pausesOf(series.samples, instants)
  // Heart rates come first: they need the recorded seconds, which `withPauses` lengthens. Laps are
  // handled apart because they start from zero again.
  const measured = [...withPauses(withHeartRate(byDistance, series.samples), pauses), ...withPauses(laps, pauses)]
  const sections = exercise.entries.flatMap(({ values }) => splitsOfEntry(values))
  // Sections come last, so the limit cuts them first. One entry of several intervals already
  // counts as several sections.
  return measured.length === 0 || sections.length > 1 ? [...measured, ...sections].slice(0, mostSplits) : measured
}
