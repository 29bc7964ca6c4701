/*
 * Runs whole made-up recordings through the filter and checks the summary that comes out:
 * distance, breaks, climb, present motion and signal loss. The straight runs go at 4 m/s, so
 * expected metres are seconds times four, less whatever the filter must leave out. Most cases need
 * a single pass; the last test keeps one filter over several updates, because it is about what
 * survives between them.
 */
import { describe, expect, it } from 'vitest'
import { eachSecond, fixAt, startAtZero, straightRun, trackOf } from '@tests/support/madeUpTracks'
import { GpsTrackFilter } from './gpsTrackFilter'
import type { ActivityEvent } from './track'

/**
 * Swings between 0 and 1 m each second, which stays under the smallest step of 3 m that counts as
 * movement.
 */
const standing = (from: number, to: number) => eachSecond(from, to, (second) => fixAt(second, second % 2))
const pausedFrom = (from: number, to: number): ActivityEvent[] => [
  ...startAtZero,
  { kind: 'pause', at: from * 1000 },
  { kind: 'resume', at: to * 1000 },
]

describe('distance', () => {
  // The stray fix comes 500 m away but one second after the previous one, so it is too fast;
  // measured over the 200 s since the anchor it would pass as 2.5 m/s. The gap from 10 s to 41 s
  // exceeds 30 s, so its 124 m are left out and two stretches of 40 m remain. In the last two
  // cases half of 30 m is capped at 10 m, so 9 m is jitter and 11 m is a step.
  it.each([
    ['a steady run', straightRun(0, 100), 400],
    ['jitter at a standstill', standing(0, 100), 0],
    ['a jump while running', [...straightRun(0, 9), fixAt(10, 540), ...straightRun(11, 20)], 80],
    ['a stray fix after minutes of standing', [...standing(0, 199), fixAt(200, 500), ...standing(201, 220)], 0],
    ['an inaccurate fix', [...straightRun(0, 9), fixAt(10, 40, 8, { accuracy: 31 }), ...straightRun(11, 20)], 80],
    ['a second fix of the same instant', [...straightRun(0, 10), fixAt(10, 45)], 40],
    ['the way through a gap in the signal', [...straightRun(0, 10), ...straightRun(41, 51)], 80],
    ['steps within half the accuracy', [fixAt(0, 0), fixAt(5, 9, 0, { accuracy: 30 })], 0],
    ['a step beyond the largest threshold', [fixAt(0, 0), fixAt(5, 11, 0, { accuracy: 30 })], 11],
  ])('with %s', (_, fixes, metres) => expect(trackOf(fixes).distanceMetres).toBeCloseTo(metres))

  it('leaves out what was covered in a pause, and breaks the line there', () => {
    const track = trackOf(straightRun(0, 40), pausedFrom(10, 20))
    expect(track).toMatchObject({ activeMilliseconds: 30_000, elapsedMilliseconds: 40_000 })
    // The fix at 20 s has the same active time as the one at 10 s and is dropped. The second
    // segment therefore begins at 21 s and 84 m, and adds 160 - 84 = 76 m.
    expect(track.distanceMetres).toBeCloseTo(40 + 76)
    expect(track.points.filter(({ breakBefore }) => breakBefore).map(({ at }) => at)).toEqual([21_000])
  })

  it('replaces a first fix that was the outlier', () => {
    // The fixes at 1 s and 2 s both lie out of reach of the first one but agree with each other,
    // so the first is thrown away and 1 s to 11 s gives 40 m.
    const { points, distanceMetres } = trackOf([fixAt(0, 900), ...straightRun(1, 11)])
    expect(points[0]).toMatchObject({ at: 1000, breakBefore: false })
    expect(distanceMetres).toBeCloseTo(40)
  })
})

// In the dip the median falls from 20 to 10, which moves the reference without counting, and then
// rises to 16 once three of the last five altitudes are 16: a gain of 6.
it.each([
  ['noise', [10, 12, 10, 12, 11, 12, 10, 12], 0],
  ['a single spike', [10, 10, 10, 40, 10, 10, 10], 0],
  ['a climb out of a dip', [20, 20, 20, 10, 10, 10, 10, 10, 16, 16, 16], 6],
  ['no altitudes', [null, null, null], null],
])('counts the gain of %s', (_, altitudes, gain) => {
  // The person has to move, since altitudes are taken only from fixes that moved the track or
  // began a segment.
  const fixes = altitudes.map((altitude, second) => fixAt(second, 4 * second, 0, { altitude }))
  expect(trackOf(fixes).elevationGainMetres).toBe(gain)
})

describe('the present', () => {
  it('has a speed and a bearing, and comes to rest', () => {
    const east = trackOf(eachSecond(0, 20, (second) => fixAt(second, 0, 4 * second)))
    expect(east.currentSpeed).toBeCloseTo(4)
    expect(east.currentBearing).toBeCloseTo(90)
    // Five seconds of standing just suffice: the point at 20 s is 5 s old at the end and has the
    // same distance.
    const rested = trackOf([...straightRun(0, 20), ...eachSecond(21, 25, (second) => fixAt(second, 80))])
    expect(rested).toMatchObject({ currentSpeed: 0, currentBearing: null })
    // A usable speed from the receiver outranks the 4 m/s that the positions would give.
    expect(trackOf(straightRun(0, 20, { speed: 3.5 })).currentSpeed).toBe(3.5)
  })

  it('turns the short way round through north', () => {
    // The course changes from about 11° west of north to about 11° east of it. Smoothing the plain
    // numbers 349 and 11 would swing through south; a missing bearing becomes 180 and fails as
    // well.
    const fixes = eachSecond(0, 22, (second) => fixAt(second, 5 * second, Math.abs(second - 20)))
    expect(Math.cos(((trackOf(fixes).currentBearing ?? 180) * Math.PI) / 180)).toBeGreaterThan(0.98)
  })

  it('is unknown after a bad fix, and after 15 s without one', () => {
    const lost = { located: false, currentSpeed: null }
    expect(trackOf([...straightRun(0, 10), fixAt(11, 44, 0, { accuracy: 31 })])).toMatchObject(lost)
    expect(trackOf(straightRun(0, 10), startAtZero, 24_999).located).toBe(true)
    expect(trackOf(straightRun(0, 10), startAtZero, 25_000)).toMatchObject({ ...lost, lastFixAgeMilliseconds: 15_000 })
  })
})

// More than 30 s of active time must pass in silence: 10 s to 40 s is still tolerated, 10 s to 41
// s is not. The long pause does not count, because active time stands still in it.
it.each([
  ['a steady run', straightRun(0, 100), startAtZero, 100, false],
  ['an ordinary pause', straightRun(0, 400), pausedFrom(10, 380), 400, false],
  ['a short silence', [...straightRun(0, 10), ...straightRun(40, 50)], startAtZero, 50, false],
  ['a gap in the signal', [...straightRun(0, 10), ...straightRun(41, 51)], startAtZero, 51, true],
  ['a late first fix', straightRun(31, 60), startAtZero, 60, true],
  ['a lost end', straightRun(0, 60), startAtZero, 91, true],
])('tells whether a stretch is missing after %s', (_, fixes, events, now, lostSignal) =>
  expect(trackOf(fixes, events, now * 1000).lostSignal).toBe(lostSignal),
)

it('grows one list poll by poll, and starts another when the past changes', () => {
  const filter = new GpsTrackFilter({ maximumSpeed: 12 })
  const fixes = straightRun(0, 40)
  const { points } = filter.update(startAtZero, fixes, 5000)
  expect(points).toHaveLength(6)
  // Pausing at 10 s only adds to the events known at 5 s, so the list is continued. Moving that
  // pause to 8 s alters an event already processed, and the result must equal that of a fresh
  // filter.
  expect(filter.update(pausedFrom(10, 20), fixes, 40_000).points).toBe(points)
  const rewritten = filter.update(pausedFrom(8, 20), fixes, 40_000)
  expect(rewritten.points).not.toBe(points)
  expect(rewritten).toEqual(trackOf(fixes, pausedFrom(8, 20)))
})
