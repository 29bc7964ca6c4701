/*
 * Turns a finished track into what is stored of an activity, namely splits by distance and a
 * thinned series of samples, and can cut either a track or such a series to an earlier end. Splits
 * and the cut track use measures interpolated between points, while samples are picked from the
 * points themselves. Rounding comes late, on the values handed out, so errors do not add up along
 * the way.
 */
import {
  type ActivityDetails,
  type ActivitySample,
  type ActivitySplit,
  SplitKind,
} from '@/contract/endurance/activityDetail'
import type { DistanceUnit } from '@/contract/exercises/measurementPreferences'
import { sum } from '@/foundation/numbers/statistics'
import { streamBreakMilliseconds } from '@/foundation/training/activityStream'
import {
  activeTimeAtDistance,
  distanceAtActiveTime,
  elevationGainBetween,
  firstReaching,
  type MeasuredPoint,
  measuredSegment,
} from '@/foundation/training/trackMeasures'
import type { TrackPoint, TrackSummary } from './track'

type FinishedTrack = Pick<TrackSummary, 'points' | 'distanceMetres' | 'activeMilliseconds'>

export const metresPerUnit = { km: 1000, mi: 1609.344 } as const satisfies Record<DistanceUnit, number>

export const toDecimetres = (metres: number): number => Math.round(metres * 10) / 10

export function trackDistanceSplits(
  track: Omit<FinishedTrack, 'points'> & { readonly points: readonly MeasuredPoint[] },
  splitMetres: number,
  kind: SplitKind,
): ActivitySplit[] {
  const splits: ActivitySplit[] = []
  let start = { metres: 0, time: 0 }
  // Closes the split that began at `start` and begins the next one there, so splits join without a
  // gap.
  const endAt = (metres: number, time: number) => {
    const elevationGainMeters = elevationGainBetween(track.points, start.time, time)
    splits.push({ ...measuredSegment(kind, metres - start.metres, time - start.time), elevationGainMeters })
    start = { metres, time }
  }
  // Multiplies instead of adding up, which keeps rounding errors from building along the track.
  for (let count = 1; count * splitMetres <= track.distanceMetres; count++) {
    const time = activeTimeAtDistance(track.points, count * splitMetres)
    if (time === null) break
    endAt(count * splitMetres, time)
  }
  // The rest becomes a split only from 10 m and 1 s on; a shorter one is left out.
  if (track.distanceMetres - start.metres >= 10 && track.activeMilliseconds - start.time >= 1000) {
    endAt(track.distanceMetres, track.activeMilliseconds)
  }
  return splits
}

function trackSamples(points: readonly TrackPoint[], limit: number): ActivitySample[] {
  // 50,000 points under a limit of 20,000 give a stride of 3 and about 16,667 samples. The last
  // point is added regardless of the stride.
  const stride = Math.max(1, Math.ceil(points.length / limit))
  const samples: ActivitySample[] = []
  // Remembers a break at a skipped point until the next sample that is kept.
  let hasBreak = false
  let movedAt = 0
  for (const [index, point] of points.entries()) {
    // A segment's first point has no predecessor, so the gap before it never passes for movement.
    const before = point.breakBefore ? undefined : points[index - 1]
    const hasGrown = before !== undefined && point.distanceMetres > before.distanceMetres
    if (!before || hasGrown) movedAt = point.activeMilliseconds
    hasBreak ||= point.breakBefore
    const elapsedMilliseconds = Math.round(point.activeMilliseconds)
    if (index % stride > 0 && index < points.length - 1) continue
    // Keeps the rounded times strictly rising. A pending break survives, because it is cleared
    // only after a sample was written.
    if (elapsedMilliseconds <= (samples.at(-1)?.elapsedMilliseconds ?? -1)) continue
    // Some receivers report a negative speed for none.
    const speed = point.speed !== null && point.speed >= 0 ? point.speed : null
    // Without a speed, standing is claimed only after 5 s without added distance; before that it
    // stays unknown.
    const stands = point.activeMilliseconds - movedAt >= 5000
    samples.push({
      recordedAt: new Date(point.at).toISOString(),
      elapsedMilliseconds,
      distanceMeters: toDecimetres(point.distanceMetres),
      speedMetersPerSecond: speed,
      heartRate: null,
      cadence: null,
      power: null,
      elevationMeters: point.altitude,
      latitude: point.latitude,
      longitude: point.longitude,
      moving: speed === null ? hasGrown || (stands ? false : null) : speed > 0,
      ...(hasBreak && { breakBefore: true }),
    })
    hasBreak = false
  }
  return samples
}

export function trackSplitsAndSamples(
  track: FinishedTrack,
  unit: DistanceUnit = 'km',
  sampleLimit = 20_000,
): ActivityDetails {
  return {
    splits: trackDistanceSplits(track, metresPerUnit[unit], unit === 'mi' ? SplitKind.Mile : SplitKind.Kilometer),
    samples: trackSamples(track.points, sampleLimit),
  }
}

/** The track as it was at an earlier active time. It keeps one point beyond, which measures are interpolated from. */
export function trackUntil(summary: TrackSummary, activeMilliseconds: number): TrackSummary {
  if (activeMilliseconds >= summary.activeMilliseconds) return summary
  const points = summary.points.slice(0, firstReaching(summary.points, 'activeMilliseconds', activeMilliseconds) + 1)
  // The instants at which the position was known, capped at the cut, and the cut itself. The first
  // is compared with 0, so silence at the beginning and at the end counts like one in the middle.
  const fixed = [...points.map((point) => Math.min(point.activeMilliseconds, activeMilliseconds)), activeMilliseconds]
  return {
    ...summary,
    points,
    activeMilliseconds,
    distanceMetres: distanceAtActiveTime(points, activeMilliseconds),
    elevationGainMetres: elevationGainBetween(points, -1, activeMilliseconds),
    lostSignal: fixed.some((time, index) => time - (fixed[index - 1] ?? 0) > streamBreakMilliseconds),
  }
}

/** Rounded one by one, splits and samples can outlast the activity. */
export function trimSeriesToDuration({ splits, samples }: ActivityDetails, seconds: number): ActivityDetails {
  // Only the last split gives up the excess, and it keeps at least 1 s, so a larger excess is not
  // fully removed.
  const excess = Math.max(0, sum(splits.map(({ elapsedSeconds }) => elapsedSeconds)) - seconds)
  return {
    splits: splits.map((split, index) =>
      index < splits.length - 1 ? split : { ...split, elapsedSeconds: Math.max(1, split.elapsedSeconds - excess) },
    ),
    samples: samples.filter(({ elapsedMilliseconds }) => elapsedMilliseconds <= seconds * 1000),
  }
}
