import type { ActivitySplit, SplitKind } from '@/contract/endurance/activityDetail'

/** A point of a live track: time and distance only grow. */
export interface TrackPoint {
  readonly activeMilliseconds: number
  readonly distanceMetres: number
  /** None while the altitude is unknown. */
  readonly elevationGainMetres: number | null
}

type Measure = 'activeMilliseconds' | 'distanceMetres'

/** What `wanted` was when `known` reached a value, on a straight line between two points. */
function interpolated(points: readonly TrackPoint[], known: Measure, value: number, wanted: Measure): number | null {
  const index = points.findIndex((point) => point[known] >= value)
  const point = points[index]
  if (!point) return null
  const before = points[index - 1]
  if (!before) return point[wanted]
  const share = (value - before[known]) / (point[known] - before[known])
  return before[wanted] + share * (point[wanted] - before[wanted])
}

export function activeTimeAtDistance(points: readonly TrackPoint[], metres: number): number | null {
  return interpolated(points, 'distanceMetres', metres, 'activeMilliseconds')
}

export function distanceAtActiveTime(points: readonly TrackPoint[], activeMilliseconds: number): number {
  return (
    interpolated(points, 'activeMilliseconds', activeMilliseconds, 'distanceMetres') ??
    points.at(-1)?.distanceMetres ??
    0
  )
}

export function elevationGainBetween(
  points: readonly TrackPoint[],
  fromActiveMilliseconds: number,
  toActiveMilliseconds: number,
): number | null {
  let base = 0
  let gain: number | null = null
  for (const point of points) {
    if (point.activeMilliseconds > toActiveMilliseconds) break
    gain = point.elevationGainMetres
    if (point.activeMilliseconds <= fromActiveMilliseconds) base = gain ?? 0
  }
  return gain === null ? null : gain - base
}

export function measuredSegment(kind: SplitKind, metres: number, milliseconds: number): ActivitySplit {
  return {
    kind,
    role: null,
    distanceMeters: Math.round(metres * 10) / 10,
    elapsedSeconds: Math.max(1, Math.round(milliseconds / 1000)),
    movingSeconds: null,
    elevationGainMeters: null,
    elevationLossMeters: null,
    averageHeartRate: null,
    maximumHeartRate: null,
    averageCadence: null,
    averagePower: null,
  }
}
