/*
 * Checks how a filtered track becomes splits and samples, and how both are cut to a shorter
 * duration. Runs go at 4 m/s, so a kilometre takes 250 s.
 */
import { expect, it } from 'vitest'
import { ActivityDetailsSchema } from '@/contract/endurance/activityDetail'
import { eachSecond, fixAt, straightRun, trackOf } from '@tests/support/madeUpTracks'
import { trackSplitsAndSamples, trackUntil, trimSeriesToDuration } from './trackSeries'

// 612 s make 2448 m and leave a split of 448 m. 502 s leave only 8 m, under the 10 m that a last
// split needs.
it.each([
  [
    612,
    'km',
    [
      [1000, 250],
      [1000, 250],
      [448, 112],
    ],
  ],
  [
    502,
    'km',
    [
      [1000, 250],
      [1000, 250],
    ],
  ],
  [
    500,
    'mi',
    [
      [1609.3, 402],
      [390.7, 98],
    ],
  ],
] as const)('splits %i s of running by %s', (seconds, unit, expected) => {
  const { splits } = trackSplitsAndSamples(trackOf(straightRun(0, seconds)), unit)
  expect(splits.map((split) => [split.distanceMeters, split.elapsedSeconds])).toEqual(expected)
})

it('thins the samples without losing a break or the end', () => {
  const track = trackOf([...straightRun(0, 3), ...straightRun(50, 53)])
  // Eight points and a limit of 3 give a stride of 3, which keeps indexes 0, 3 and 6 and the last
  // one. The break at 50 s is skipped itself, so the sample at 52 s carries it.
  const { samples } = trackSplitsAndSamples(track, 'km', 3)
  expect(samples.map((sample) => [sample.elapsedMilliseconds / 1000, sample.breakBefore])).toEqual([
    [0, undefined],
    [3, undefined],
    [52, true],
    [53, undefined],
  ])
})

it('tells moving from standing where the receiver gives no usable speed, in a form that can be saved', () => {
  const fixes = eachSecond(0, 6, (second) => fixAt(second, Math.min(second, 1) * 4, 0, { speed: -1 }))
  const series = trackSplitsAndSamples(trackOf(fixes))
  // The last movement is at 1 s; standing is certain only 5 s later, and in between the answer is
  // null.
  expect(series.samples.map(({ moving }) => moving)).toEqual([null, true, null, null, null, null, false])
  expect(ActivityDetailsSchema.safeParse(series).error).toBeUndefined()
})

it('lets neither splits nor samples outlast the activity', () => {
  const { splits, samples } = trimSeriesToDuration(trackSplitsAndSamples(trackOf(straightRun(0, 300))), 298)
  // The splits of 250 s and 50 s exceed 298 s by 2, which the last one gives up.
  expect(splits.map(({ elapsedSeconds }) => elapsedSeconds)).toEqual([250, 48])
  expect(samples.at(-1)?.elapsedMilliseconds).toBe(298_000)
})

it.each([
  ['before the end', 70, true],
  ['at the end', 50, true],
  ['after the end', 40, false],
])('still lacks a stretch that was lost %s of the earlier track', (_, end, isLost) => {
  // The silence begins at 15 s: cut at 50 s it has lasted 35 s, cut at 40 s only 25 s, which is
  // tolerated.
  const track = trackOf([...straightRun(0, 15), ...straightRun(60, 90)])
  expect(trackUntil(track, end * 1000).lostSignal).toBe(isLost)
})
