export interface GeographicPoint {
  readonly latitude: number
  readonly longitude: number
}

const earthRadiusMetres = 6_371_000

export const toRadians = (degrees: number): number => (degrees * Math.PI) / 180

/** The distance along the globe. */
export function haversineMetres(a: GeographicPoint, b: GeographicPoint): number {
  const latitudes = toRadians(b.latitude - a.latitude)
  const longitudes = toRadians(b.longitude - a.longitude)
  const h =
    Math.sin(latitudes / 2) ** 2 +
    Math.cos(toRadians(a.latitude)) * Math.cos(toRadians(b.latitude)) * Math.sin(longitudes / 2) ** 2
  // Between nearly opposite points, rounding can lift h above 1.
  return earthRadiusMetres * 2 * Math.atan2(Math.sqrt(h), Math.sqrt(Math.max(0, 1 - h)))
}

/** When a return to the starting point completes a lap; the phone's own recorder gets the same rules. */
export const loopDetectionThresholds = Object.freeze({
  /** A less accurate point interrupts the detection. */
  accuracyMetres: 20,
  /** The detection waits until the person has been this far away. */
  leaveMetres: 80,
  returnMetres: 20,
  minimumMetres: 200,
  minimumMilliseconds: 30_000,
  /** After a longer silence the detection starts again. */
  gapMilliseconds: 10_000,
  /** So close to the start the lap is complete at once. */
  closeMetres: 5,
  /** Otherwise it is complete once the person is this much farther away again than at the nearest point. */
  departureMetres: 3,
} as const)
