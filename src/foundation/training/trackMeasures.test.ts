/*
 * Checks the lookups between time and distance on a live track, the climb between two times, and
 * the rounding of a measured segment. The points are built from short tuples, in which a gain left
 * out means an unknown altitude.
 */
import { expect, it } from 'vitest'
import { activeTimeAtDistance, distanceAtActiveTime, elevationGainBetween, measuredSegment } from './trackMeasures'

const track = (...points: [metres: number, milliseconds: number, gain?: number | null][]) =>
  points.map(([distanceMetres, activeMilliseconds, elevationGainMetres = null]) => ({
    distanceMetres,
    activeMilliseconds,
    elevationGainMetres,
  }))

// 200 m lies halfway between 100 m at 20 s and 300 m at 60 s, hence 40 s. Past the end the lookups
// differ: 301 m was not reached and gives null, while 70 s gives the last distance.
it('finds when a distance was first reached, and how far a time led', () => {
  const points = track([0, 0], [100, 20_000], [300, 60_000])
  expect([200, 0, 300, 301].map((metres) => activeTimeAtDistance(points, metres))).toEqual([40_000, 0, 60_000, null])
  expect([40_000, 70_000, 0].map((time) => distanceAtActiveTime(points, time))).toEqual([200, 300, 0])
  expect(distanceAtActiveTime([], 5000)).toBe(0)
  // Of a stand at 100 m from 20 s to 30 s, the arrival counts.
  const standing = track([0, 0], [100, 20_000], [100, 30_000], [300, 60_000])
  expect(activeTimeAtDistance(standing, 100)).toBe(20_000)
})

// Gains are not interpolated: up to 25 s the last point is that of 20 s, so the climb is 5 − 0. Up
// to 5 s there is only the point without altitude, hence null.
it.each([
  [10_000, 25_000, 5],
  [20_000, 30_000, 7],
  [0, 30_000, 12],
  [0, 5000, null],
  [30_000, 30_000, 0],
])('climbs between %d and %d by %s', (from, to, gain) => {
  const points = track([0, 0, null], [0, 10_000, 0], [0, 20_000, 5], [0, 30_000, 12])
  expect(elevationGainBetween(points, from, to)).toBe(gain)
})

// 0.4 s would round to 0 and is raised to 1.
it.each([
  ['kilometer', 999.96, 299_600, 1000, 300],
  ['lap', 12.34, 400, 12.3, 1],
  ['mile', 1609.344, 1500, 1609.3, 2],
] as const)('rounds a %s of %d m in %d ms', (kind, metres, milliseconds, distanceMeters, elapsedSeconds) => {
  expect(measuredSegment(kind, metres, milliseconds)).toMatchObject({ kind, distanceMeters, elapsedSeconds })
})
