import { type GeographicPoint, haversineMetres } from '@/foundation/training/routeGeometry'

const hiddenMetres = 250
const mostPoints = 64

/**
 * A route without any point within 250 m of its start or its end, as the crow flies: a warm-up round the block, or a
 * lap that passes the door again, would give the address away just as well.
 */
export function sharedRoute(
  samples: readonly { latitude: number | null; longitude: number | null }[],
): [number, number][] | null {
  const points = samples.flatMap(({ latitude, longitude }): GeographicPoint[] =>
    latitude === null || longitude === null ? [] : [{ latitude, longitude }],
  )
  const ends = [...points.slice(0, 1), ...points.slice(-1)]
  const kept = points.filter((point) => ends.every((end) => haversineMetres(point, end) >= hiddenMetres))
  const step = Math.ceil(kept.length / mostPoints)
  const thinned = kept.filter((_, index) => index % step === 0)
  return thinned.length < 2 ? null : thinned.map(({ latitude, longitude }) => [latitude, longitude])
}
