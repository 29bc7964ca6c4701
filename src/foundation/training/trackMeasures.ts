import type { ActivitySplit, SplitKind } from '@/contract/endurance/activityDetail'

/** A point of a live track: time and distance only grow. */
export interface MeasuredPoint {
  readonly activeMilliseconds: number
  readonly distanceMetres: number
  /** None while the altitude is unknown. */
  readonly elevationGainMetres: number | null
}

type Measure = 'activeMilliseconds' | 'distanceMetres'

/** The index of the first point that has reached a value; the length of the list when none has. */
export function firstReaching(points: readonly MeasuredPoint[], measure: Measure, value: number): number {
  let [low, high] = [0, points.length]
  while (low < high) {
    const middle = (low + high) >> 1
    if ((points[middle]?.[measure] ?? value) >= value) high = middle
    else low = middle + 1
  }
  return low
}

/** What `wanted` was when `known` reached a value, on a straight line between two points. */
function interpolated(points: readonly MeasuredPoint[], known: Measure, value: number, wanted: Measure): number | null {
  const index = firstReaching(points, known, value)
  const point = points[index]
  if (!point) return null
  const before = points[index - 1]
  if (!before) return point[wanted]
  const share = (value - before[known]) / (point[known] - before[known])
  return before[wanted] + share * (point[wanted] - before[wanted])
}

export function activeTimeAtDistance(points: readonly MeasuredPoint[], metres: number): number | null {
  return interpolated(points, 'distanceMetres', metres, 'activeMilliseconds')
}

export function distanceAtActiveTime(points: readonly MeasuredPoint[], activeMilliseconds: number): number {
  return (
    interpolated(points, 'activeMilliseconds', activeMilliseconds, 'distanceMetres') ??
    points.at(-1)?.distanceMetres ??
    0
  )
}

export function elevationGainBetween(
  points: readonly MeasuredPoint[],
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
