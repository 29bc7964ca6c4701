import type { ActivityRoute } from '@/contract/endurance/activities'
import type { ActivitySample } from '@/contract/endurance/activityDetail'
import { sum } from '@/foundation/numbers/statistics'
import { type GeographicPoint, haversineMetres } from '@/foundation/training/routeGeometry'

export type RouteSample = ActivitySample & GeographicPoint & { readonly breakBefore: boolean }

/** A route in a few places at even distances along it. */
export type Outline = readonly GeographicPoint[]

const outlinePlaces = 24
/** Metres that two outlines may lie apart on average. */
const sameRouteWithin = 75

/** The samples that have a position. A break on one without is passed on to the next that has. */
export function routeSamples(samples: readonly ActivitySample[]): RouteSample[] {
  const route: RouteSample[] = []
  let isBroken = false
  for (const sample of samples) {
    const { latitude, longitude } = sample
    isBroken ||= sample.breakBefore === true
    if (latitude === null || longitude === null) continue
    route.push({ ...sample, latitude, longitude, breakBefore: isBroken && route.length > 0 })
    isBroken = false
  }
  return route
}

/** Every few points of a long route, and both ends of each of its sections. */
export function routeOf(samples: readonly ActivitySample[], mostPoints = 2000): ActivityRoute | undefined {
  const route = routeSamples(samples)
  if (route.length === 0) return undefined
  const sampleStride = Math.ceil(route.length / mostPoints)
  const points = route
    .filter(
      ({ breakBefore }, index) => index % sampleStride === 0 || breakBefore || (route[index + 1]?.breakBefore ?? true),
    )
    .map(({ elapsedMilliseconds, latitude, longitude, elevationMeters, breakBefore }) => ({
      elapsedMilliseconds,
      latitude,
      longitude,
      elevationMeters,
      breakBefore,
    }))
  return { pointCount: route.length, sampleStride, points }
}

/** The metres covered up to each point; a break adds none. */
export function distancesAlong(route: readonly (GeographicPoint & { readonly breakBefore?: boolean })[]): number[] {
  let covered = 0
  return route.map((point, index) => {
    const previous = route[index - 1]
    if (previous && !point.breakBefore) covered += haversineMetres(previous, point)
    return covered
  })
}

export function outlineOf(route: readonly RouteSample[]): Outline {
  const distances = distancesAlong(route)
  const length = distances.at(-1) ?? 0
  if (length === 0) return []
  return Array.from({ length: outlinePlaces }, (_, place) => (place / (outlinePlaces - 1)) * length).flatMap(
    (metres) => {
      const point = route[distances.findIndex((covered) => covered >= metres)]
      return point ? [{ latitude: point.latitude, longitude: point.longitude }] : []
    },
  )
}

/** The same way in the same direction. */
export function isSameRoute(one: Outline, other: Outline): boolean {
  if (one.length === 0 || one.length !== other.length) return false
  return sum(one.map((place, index) => haversineMetres(place, other[index] ?? place))) / one.length <= sameRouteWithin
}
