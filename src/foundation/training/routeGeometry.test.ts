/*
 * Checks distances on a sphere against known lengths, in both directions and to within 0.05 m.
 */
import { expect, it } from 'vitest'
import { haversineMetres } from './routeGeometry'

// At latitude 60 a degree of longitude is about half as long as at the equator, since cos 60° is
// 0.5.
it.each([
  [[0, 0], [0, 0], 0],
  [[0, 0], [1, 0], 111194.93],
  [[60, 0], [60, 1], 55596.93],
  [[0, 179.9], [0, -179.9], 22238.99],
  [[0, 0], [0, 180], 20015086.8],
] as const)('measures from %j to %j along the globe', ([latitude, longitude], [toLatitude, toLongitude], metres) => {
  const [a, b] = [
    { latitude, longitude },
    { latitude: toLatitude, longitude: toLongitude },
  ]
  expect(haversineMetres(a, b)).toBeCloseTo(metres, 1)
  expect(haversineMetres(b, a)).toBeCloseTo(metres, 1)
})
