/*
 * Checks how a workout of three steps advances along a made-up straight run, and what results its
 * progress gives. The expected values fit a steady 4 metres per second, such as 1200 metres in 300
 * seconds.
 */
import { expect, it } from 'vitest'
import { expandEnduranceSteps } from '@/contract/endurance/enduranceSteps'
import { straightRun, trackOf } from '@tests/support/madeUpTracks'
import { workoutStepProgress, workoutStepResults } from './stepProgress'

/**
 * Without presses the warm-up ends at its upper 300 seconds. The work step then aims for 1200 +
 * 398 = 1598 metres, which the run passes at 399.5 seconds; the first point at or beyond it is the
 * one at 400 seconds, where the cool-down starts.
 */
const steps = expandEnduranceSteps({
  steps: [
    { id: 'warm', kind: 'warm_up', activity: 'move', durationSeconds: { lower: 240, upper: 300 } },
    { id: 'work', kind: 'work', activity: 'move', distanceMetres: { lower: 398, upper: 398 } },
    { id: 'cool', kind: 'cool_down', activity: 'move', durationSeconds: { lower: 60, upper: 90 } },
  ],
})

/**
 * Takes the clock and the presses in seconds and hands them on in milliseconds.
 */
function after(seconds: number, presses: number[] = []) {
  const { points } = trackOf(straightRun(0, seconds))
  const progress = workoutStepProgress(
    steps,
    presses.map((second) => second * 1000),
    seconds * 1000,
    points,
  )
  const results = (withDistance: boolean) =>
    workoutStepResults(progress, ['a', 'b', 'c'], seconds * 1000, '', withDistance, 7, points).steps
  return { progress, results }
}

// At 459 seconds the cool-down has run 59 of its 90 seconds, so 31 remain; one second later its
// lower goal of 60 is met and the workout counts as complete. The press at 300 falls on the end of
// the warm-up and must move on by one step, not two.
it.each([
  [100, [], { index: 0, remaining: { seconds: 200 }, complete: false }],
  [350, [], { index: 1, remaining: { metres: expect.closeTo(198) }, complete: false }],
  [459, [], { index: 2, remaining: { seconds: 31 }, complete: false }],
  [460, [], { index: 2, complete: true }],
  [900, [], { index: 2, remaining: { seconds: 0 }, complete: true }],
  [60, [50], { index: 1 }],
  [310, [300], { index: 1 }],
  [420, [410], { index: 2, remaining: null, complete: true }],
])('after %i s with presses at %j', (seconds, presses, expected) =>
  expect(after(seconds, presses).progress).toMatchObject(expected),
)

// The steps really last 0.6, 49.6 and 0.8 seconds, which rounded one by one would make 52.
// Rounding the moments 0.6, 50.2 and 51 to 1, 50 and 51 gives 1, 49 and 1, the 51 of the clock.
it('has the steps add up to the time of the clock', () => {
  const spent = after(51, [0.6, 50.2])
    .results(false)
    .map(({ durationSeconds }) => durationSeconds)
  expect(spent).toEqual([1, 49, 1])
})

it('tells completed, shortened and unreached steps apart', () => {
  expect(after(320).results(true)).toEqual([
    { stepKey: 'warm', entryKey: 'a', outcome: 'completed', durationSeconds: 300, distanceMetres: 1200, effort: 7 },
    { stepKey: 'work', entryKey: 'b', outcome: 'partial', durationSeconds: 20, distanceMetres: 80, effort: 7 },
    { stepKey: 'cool', entryKey: 'c', outcome: 'not_started', durationSeconds: 0 },
  ])
  // Both presses round to 100 seconds, so the middle step lasts 0 and counts as not started, while
  // the last has run 100 seconds and is past its lower goal of 60.
  const indoors = after(200, [100, 100.2]).results(false)
  expect(indoors.map(({ outcome }) => outcome)).toEqual(['partial', 'not_started', 'completed'])
  expect(indoors.some((step) => 'distanceMetres' in step)).toBe(false)
})
