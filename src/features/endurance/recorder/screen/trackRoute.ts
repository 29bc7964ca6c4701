import type { TrackPoint } from '@/foundation/tracking/track'
import type { Route, RoutePoint } from '@/features/endurance/maps/routeProjection'

/** Gives the map's route for a growing track, converting only the points that are new. */
export function trackRoute(): (track: readonly TrackPoint[]) => Route {
  let known: readonly TrackPoint[] | undefined
  let points: RoutePoint[] = []
  return (track) => {
    if (track !== known) [known, points] = [track, []]
    for (const { activeMilliseconds, latitude, longitude, altitude, breakBefore } of track.slice(points.length)) {
      points.push({
        elapsedMilliseconds: activeMilliseconds,
        latitude,
        longitude,
        elevationMeters: altitude,
        breakBefore,
      })
    }
    return { pointCount: points.length, sampleStride: 1, points }
  }
}
