/*
 * Turns a growing list of track points into the map's route by appending to one array that is kept
 * between calls, which holds as long as the list only grows at its end.
 */
import type { TrackPoint, TrackSummary } from '@/foundation/tracking/track'
import type { Route, RoutePoint } from '@/features/endurance/maps/routeProjection'

/** Gives the map's route for a growing track, converting only the points that are new. */
export function trackRoute(): (summary: TrackSummary) => Route {
  let known: readonly TrackPoint[] | undefined
  let points: RoutePoint[] = []
  return ({ points: track, lostSignal }) => {
    // Another list instance means another track, so a fresh array is begun and routes handed out
    // earlier keep theirs.
    if (track !== known) [known, points] = [track, []]
    // With 5 points converted and 7 in the track, only the last 2 are read.
    for (const { activeMilliseconds, latitude, longitude, altitude, breakBefore } of track.slice(points.length)) {
      points.push({
        elapsedMilliseconds: activeMilliseconds,
        latitude,
        longitude,
        elevationMeters: altitude,
        breakBefore,
      })
    }
    return { pointCount: points.length, sampleStride: 1, points, lostSignal }
  }
}
