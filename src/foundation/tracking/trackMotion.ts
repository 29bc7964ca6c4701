/*
 * Works out the present speed and direction from the newest points of a track. The last half
 * minute of the current segment is gathered first, the speed is taken from it, and a bearing is
 * sought only if that speed is high enough. The bearing is then eased from the previous motion
 * towards the new one, so each result has to be passed into the next call.
 */
import { median } from '@/foundation/numbers/statistics'
import { type GeographicPoint, haversineMetres, toRadians } from '@/foundation/training/routeGeometry'
import type { TrackPoint } from './track'

const windowMilliseconds = 30_000
const settleMilliseconds = 5000
const slowestWithBearing = 0.8

/**
 * The remainder keeps the sign in JavaScript, so -90 needs the second step to become 270.
 */
const onCompass = (degrees: number) => ((degrees % 360) + 360) % 360
const ageOf = (point: TrackPoint, last: TrackPoint) => last.activeMilliseconds - point.activeMilliseconds

/** The last half minute of the current segment, newest first. */
function recentPoints(points: readonly TrackPoint[], last: TrackPoint): TrackPoint[] {
  const recent: TrackPoint[] = []
  // Has no end condition: before the first point the index finds nothing, and that returns.
  for (let index = points.length - 1; ; index--) {
    const point = points[index]
    if (!point || ageOf(point, last) > windowMilliseconds) return recent
    recent.push(point)
    if (point.breakBefore) return recent
  }
}

function speedOf(recent: readonly TrackPoint[], last: TrackPoint, maximumSpeed: number): number | null {
  const isValid = (speed: number | null): speed is number => speed !== null && speed >= 0 && speed <= maximumSpeed
  // A reported 0 holds at once; otherwise the median of the last 5 s evens out single readings.
  if (isValid(last.speed)) {
    if (last.speed === 0) return 0
    const newest = recent.filter((point) => ageOf(point, last) <= settleMilliseconds)
    return median(newest.map(({ speed }) => speed).filter(isValid))
  }
  const settled = recent.find((point) => ageOf(point, last) >= settleMilliseconds)
  if (!settled) return null
  // No distance for at least 5 s means rest, although the average over the half minute would still
  // show movement.
  if (settled.distanceMetres === last.distanceMetres) return 0
  const oldest = recent.at(-1) ?? settled
  // The age is at least 5 s here, so this never divides by zero; 80 m in 20 s give 4 m/s.
  return (last.distanceMetres - oldest.distanceMetres) / (ageOf(oldest, last) / 1000)
}

function initialBearing(from: GeographicPoint, to: GeographicPoint): number {
  const [first, second] = [toRadians(from.latitude), toRadians(to.latitude)]
  const east = toRadians(to.longitude - from.longitude)
  const north = Math.cos(first) * Math.sin(second) - Math.sin(first) * Math.cos(second) * Math.cos(east)
  return onCompass((Math.atan2(Math.sin(east) * Math.cos(second), north) * 180) / Math.PI)
}

function bearingOf(recent: readonly TrackPoint[], last: TrackPoint): number | null {
  // Takes the most recent point at least 8 m away, as the direction between closer points would be
  // mostly noise.
  const from = recent.find((point) => ageOf(point, last) <= 15_000 && haversineMetres(point, last) >= 8)
  return from ? initialBearing(from, last) : null
}

export interface Motion {
  readonly speed: number | null
  readonly bearing: number | null
  readonly activeMilliseconds: number
}

export const noMotion: Motion = { speed: null, bearing: null, activeMilliseconds: 0 }

/** Speed and smoothed bearing at the newest point. */
export function nextMotion(before: Motion, points: readonly TrackPoint[], maximumSpeed: number): Motion {
  const last = points.at(-1)
  if (!last) return noMotion
  const { activeMilliseconds } = last
  const recent = recentPoints(points, last)
  const speed = speedOf(recent, last, maximumSpeed)
  const raw = speed !== null && speed >= slowestWithBearing ? bearingOf(recent, last) : null
  if (raw === null || before.bearing === null) return { speed, bearing: raw, activeMilliseconds }
  // The signed shorter turn: from 350° to 10° it is 20, not -340.
  const turn = onCompass(raw - before.bearing + 180) - 180
  // Depends on the time passed, not on the number of fixes: about 39 % of the turn after 1 s, 63 %
  // after 2 s.
  const share = 1 - Math.exp(-(activeMilliseconds - before.activeMilliseconds) / 2000)
  return { speed, bearing: onCompass(before.bearing + turn * share), activeMilliseconds }
}
