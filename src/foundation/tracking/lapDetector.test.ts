/*
 * Drives the lap detector with circular runs that have passed through the GPS filter, and compares
 * lap times with those the geometry gives. A 400 m round at 4 m/s takes 100 s, so returns fall at
 * 100 s and 200 s.
 */
import { expect, it } from 'vitest'
import { eachSecond, fixAt, trackOf } from '@tests/support/madeUpTracks'
import { LapDetector } from './lapDetector'
import type { LocationFix } from './track'

/** Two and a half rounds of a circle at 4 m/s, each after the first `drift` metres farther out. */
function rounds(metres: number, drift = 0): LocationFix[] {
  const radius = metres / 2 / Math.PI
  return eachSecond(0, Math.round((2.5 * metres) / 4), (second) => {
    const angle = (4 * second) / radius
    // The radius grows during the first half round and then stays, so the start lies `drift`
    // metres inside the later rounds.
    const reach = radius + drift * Math.min(1, angle / Math.PI)
    return fixAt(second, reach * Math.sin(angle), reach * Math.cos(angle))
  })
}

const aroundFirstReturn = ({ at }: LocationFix) => Math.abs(at - 100_000) < 8000

// A 240 m circle is only 76 m across. Where the first return goes unseen, both rounds become one
// lap of 200 s.
it.each([
  ['a track', rounds(400), [100, 100]],
  ['passes 12 m from the start', rounds(400, 12), [100, 100]],
  ['passes 25 m from the start', rounds(400, 25), []],
  ['a loop that never leads 80 m away', rounds(240), []],
  ['a return without signal', rounds(400).filter((fix) => !aroundFirstReturn(fix)), [200]],
  ['an inaccurate return', rounds(400).map((fix) => (aroundFirstReturn(fix) ? { ...fix, accuracy: 25 } : fix)), [200]],
])('times the laps of %s', (_, fixes, seconds) => {
  const laps = new LapDetector()
  laps.update(trackOf(fixes).points)
  const times = laps.splits().map(({ elapsedSeconds }) => elapsedSeconds)
  expect(times).toHaveLength(seconds.length)
  for (const [index, time] of times.entries()) expect(Math.abs(time - (seconds[index] ?? 0))).toBeLessThanOrEqual(1)
})

it('counts a lap once, and starts over with another track', () => {
  const laps = new LapDetector()
  const { points } = trackOf(rounds(400))
  laps.update(points)
  expect(laps.update(points)).toHaveLength(2)
  // A slice is another list, and its 150 points end at 149 s, after the first return only.
  expect(laps.update(points.slice(0, 150))).toHaveLength(1)
})
