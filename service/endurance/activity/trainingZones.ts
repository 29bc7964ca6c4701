/*
 * Turns an activity's samples into time spent in each training zone and into a heart rate summary.
 * Both results rest on heldReadings, which gives each reading the seconds until the next one, and
 * on secondsWithin, which adds up the seconds whose value lies inside a zone. zoneDistributions
 * takes its bounds from the stored zones, while estimatedHeartRate derives them from the person's
 * age and hands them to heartRateOf. Samples must come in order of elapsed time, since every
 * duration is the difference between two neighbours.
 */
import type { EnduranceActivityDetail } from '@/contract/endurance/activities'
import type { ActivitySample } from '@/contract/endurance/activityDetail'
import { TrainingZoneMetric, type TrainingZonesUpdate } from '@/contract/endurance/trainingZones'
import type { WorkoutHeartRate } from '@/contract/reads/movement'
import { sum } from '@/foundation/numbers/statistics'
import { streamBreakMilliseconds } from '@/foundation/training/activityStream'
import { currentBasics } from '../../profile/currentBasics'
import { recordIndex } from '../../storage/recordIndex'
import { kind, type Workspace } from '../../storage/workspace'

type Zone = TrainingZonesUpdate['zones'][number]
type Bounds = Pick<Zone, 'lower' | 'upper'>

/** The person's zones of one metric, dated by when they begin to hold. */
export const trainingZonesKind = kind<Pick<TrainingZonesUpdate, 'metric' | 'zones' | 'rationale'>>('training_zones')
const zonesByMetric = recordIndex(trainingZonesKind, 'metric', ({ metric }) => [metric])

/** Where zones 1 to 5 begin, as shares of the maximum heart rate. */
const zoneShares = [0.5, 0.6, 0.7, 0.8, 0.9]

/**
 * Null means that a sample has no reading for the metric, and heldReadings then passes over it. A
 * power of zero stays a real value, unlike a heart rate of zero.
 */
const readers: Readonly<Record<TrainingZoneMetric, (sample: ActivitySample) => number | null>> = {
  // A strap that has lost contact reports zero.
  heart_rate: ({ heartRate }) => heartRate || null,
  // Seconds per kilometre: 4 metres a second give 1000 / 4 = 250. Standing still has no pace, and
  // the check also keeps a division by zero from yielding Infinity.
  pace: ({ speedMetersPerSecond: speed }) => (speed ? 1000 / speed : null),
  power: ({ power }) => power,
}

/** Each reading holds until the next one, unless the recording broke off or fell silent. */
function heldReadings(samples: readonly ActivitySample[], metric: TrainingZoneMetric) {
  const held: { value: number; seconds: number }[] = []
  let last: { value: number; at: number } | undefined
  for (const sample of samples) {
    // This comes before the value is read, so that a break ends the last reading even if the
    // sample after it has no value for this metric.
    if (sample.breakBefore) last = undefined
    const value = readers[metric](sample)
    if (value === null) continue
    // Measured from the last sample that had a value, so a few samples without one are bridged as
    // long as the whole stretch stays within the limit.
    const length = sample.elapsedMilliseconds - (last?.at ?? -Infinity)
    // The seconds go to the earlier value: 140 at 0 ms followed by 150 at 2000 ms holds 140 for 2
    // seconds. The final reading has no successor and adds no time.
    if (last && length <= streamBreakMilliseconds) held.push({ value: last.value, seconds: length / 1000 })
    last = { value, at: sample.elapsedMilliseconds }
  }
  return held
}

/**
 * The lower bound belongs to the zone and the upper one to the next, so a value on the border of
 * adjoining zones counts once. A zone without an upper bound is open to the top. Rounding comes
 * after the sum, so fractions of a second aren't lost reading by reading.
 */
const secondsWithin = (held: ReturnType<typeof heldReadings>, { lower, upper }: Bounds) =>
  Math.round(sum(held.map(({ value, seconds }) => (value >= lower && value < (upper ?? Infinity) ? seconds : 0))))

/**
 * Looks at all samples whatever the metric, so a missing strap is no gap. The first sample is
 * measured from zero, which makes a late start of the recording a gap too.
 */
function gapSeconds(samples: readonly ActivitySample[]): number {
  const gaps = samples.map(({ elapsedMilliseconds, breakBefore }, index) => {
    const length = elapsedMilliseconds - (samples[index - 1]?.elapsedMilliseconds ?? 0)
    // The same limit as in heldReadings: a stretch of exactly that length still counts as held
    // there and as no gap here.
    return breakBefore || length > streamBreakMilliseconds ? length : 0
  })
  return Math.round(sum(gaps) / 1000)
}

/** The time in the zones that held when the activity began. */
export function zoneDistributions(
  workspace: Workspace,
  startedAt: string,
  samples: readonly ActivitySample[],
  metrics: readonly TrainingZoneMetric[],
): EnduranceActivityDetail['zones'] {
  const total = Math.round((samples.at(-1)?.elapsedMilliseconds ?? 0) / 1000)
  return metrics.flatMap((metric) => {
    const span = { before: startedAt, where: [zonesByMetric.is(metric)], newestFirst: true, limit: 1 }
    // Only zones dated before the start are considered, and the newest of them wins, so zones
    // changed later don't alter an earlier activity.
    const [revision] = workspace.list(trainingZonesKind, span)
    if (!revision) return []
    const held = heldReadings(samples, metric)
    const zones = revision.body.zones.map((zone) => ({ ...zone, seconds: secondsWithin(held, zone) }))
    const classifiedSeconds = sum(zones.map(({ seconds }) => seconds))
    // An activity without readings in any zone gets no entry for the metric, rather than a row of
    // zeros.
    if (classifiedSeconds === 0) return []
    const gaps = gapSeconds(samples)
    // Of 600 seconds with 540 in zones and 30 in gaps, 30 are left over. Each zone is rounded by
    // itself, so their sum can exceed the total slightly; the floor keeps that from going
    // negative.
    const unclassifiedSeconds = Math.max(0, total - classifiedSeconds - gaps)
    const distribution = { zones, classifiedSeconds, unclassifiedSeconds, gapSeconds: gaps }
    return [{ metric, revisionId: revision.id, distribution }]
  })
}

/** What the samples say of an activity that lasted `seconds`; zones 1 to 5 begin at `thresholds`. */
export function heartRateOf(
  samples: readonly ActivitySample[],
  seconds: number,
  thresholds: readonly number[] = [],
): WorkoutHeartRate | undefined {
  const held = heldReadings(samples, TrainingZoneMetric.HeartRate)
  const recorded = sum(held.map((reading) => reading.seconds))
  // Without held time there is no average, and the division below would be by zero.
  if (recorded === 0) return undefined
  const zones = thresholds.map((lower, index) => {
    // The last threshold has no successor, so the highest zone stays open.
    const upper = thresholds[index + 1] ?? null
    return { zone: index + 1, lowerBpm: lower, upperBpm: upper, durationSeconds: secondsWithin(held, { lower, upper }) }
  })
  // The average is weighted by time: 120 for 10 seconds and 150 for 5 give 1950 / 15 = 130. The
  // maximum comes from the raw samples, so it also sees a reading that held for no time. Zones are
  // left out altogether when no time fell into them, which estimatedHeartRate relies on.
  return {
    averageBpm: Math.round(sum(held.map((reading) => reading.value * reading.seconds)) / recorded),
    maximumBpm: Math.ceil(samples.reduce((highest, { heartRate }) => Math.max(highest, heartRate ?? 0), 0)),
    recordedPercent: Math.min(100, Math.round((recorded / seconds) * 100)),
    ...(zones.some(({ durationSeconds }) => durationSeconds > 0) && { zones }),
  }
}

/** With zones from the person's age (Tanaka, 2001), where it is known. */
export function estimatedHeartRate(
  workspace: Workspace,
  samples: readonly ActivitySample[],
  seconds: number,
): WorkoutHeartRate | undefined {
  if (!samples.some(({ heartRate }) => heartRate)) return undefined
  const { age } = currentBasics(workspace)
  if (age === null) return heartRateOf(samples, seconds)
  // At 40 years this is 208 - 28 = 180, and the zones begin at 90, 108, 126, 144 and 162. A pulse
  // below 90 then belongs to no zone.
  const estimatedMaximumBpm = Math.round(208 - 0.7 * age)
  const thresholds = zoneShares.map((share) => Math.round(share * estimatedMaximumBpm))
  const reading = heartRateOf(samples, seconds, thresholds)
  // The estimate is only mentioned where it was used: a reading without zones goes back unmarked.
  return reading?.zones ? { ...reading, estimatedZones: true, estimatedMaximumBpm } : reading
}
