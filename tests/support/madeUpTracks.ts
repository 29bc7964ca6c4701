import { type EnduranceSportDefinition, findEnduranceSport } from '@/contract/endurance/sports'
import { GpsTrackFilter } from '@/foundation/tracking/gpsTrackFilter'
import type { ActivityEvent, LocationFix } from '@/foundation/tracking/track'

const metresPerDegree = (6_371_000 * Math.PI) / 180

/** A fix so many metres north and east of where the equator meets the prime meridian. */
export const fixAt = (second: number, north: number, east = 0, more: Partial<LocationFix> = {}): LocationFix => ({
  at: second * 1000,
  latitude: north / metresPerDegree,
  longitude: east / metresPerDegree,
  altitude: null,
  accuracy: 5,
  speed: null,
  ...more,
})

/** One fix a second, both ends included. */
export const eachSecond = (from: number, to: number, fix: (second: number) => LocationFix): LocationFix[] =>
  Array.from({ length: to - from + 1 }, (_, index) => fix(from + index))

/** Due north at 4 m/s. */
export const straightRun = (from: number, to: number, more?: Partial<LocationFix>): LocationFix[] =>
  eachSecond(from, to, (second) => fixAt(second, 4 * second, 0, more))

export const startAtZero: readonly ActivityEvent[] = [{ kind: 'start', at: 0 }]

/** A runner's track at the instant of its last fix. */
export const trackOf = (fixes: readonly LocationFix[], events = startAtZero, now = fixes.at(-1)?.at ?? 0) =>
  new GpsTrackFilter({ maximumSpeed: 12 }).update(events, fixes, now)

export function sportOf(name: string): EnduranceSportDefinition {
  const sport = findEnduranceSport(name)
  if (!sport) throw new Error(`There is no sport "${name}".`)
  return sport
}
