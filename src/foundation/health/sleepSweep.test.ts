/*
 * Pins down how overlapping sleep recordings are merged on one time line and how that line is then
 * coarsened into bins. Times are written as minutes after a shared midnight, and only the stage
 * and end of an interval are compared, since it starts where the one before it ended. The binning
 * cases build their intervals by hand, so a failure there does not come from the merge.
 */
import { expect, it } from 'vitest'
import { SleepStage } from '@/contract/reads/sleepVocabulary'
import { midnight, recordingOf } from '@tests/support/recoveryEvidence'
import { binSleepStages, type SleepInterval, sleepStageSweep, stageMinutes } from './sleepSweep'

const { Unknown, Awake, Sleeping, OutOfBed, Light, Deep, Rem, AwakeInBed } = SleepStage

/** Each stage with the minute at which it ends. */
const ends = (intervals: readonly SleepInterval[]) =>
  intervals.map(({ stage, end }) => [stage, (end - midnight) / 60_000])

// The first stage runs over minutes 0 to 30 and the second over 10 to 20, so only the middle third
// is contested. The 9 in the last row is no known stage and has no say, which leaves Deep in one
// piece.
it.each([
  [
    'asleep against awake',
    Light,
    Awake,
    [
      [Light, 10],
      [Unknown, 20],
      [Light, 30],
    ],
  ],
  [
    'two kinds of sleep',
    Deep,
    Rem,
    [
      [Deep, 10],
      [Sleeping, 20],
      [Deep, 30],
    ],
  ],
  [
    'two kinds of waking',
    AwakeInBed,
    Awake,
    [
      [AwakeInBed, 10],
      [Awake, 20],
      [AwakeInBed, 30],
    ],
  ],
  ['the same stage', Deep, Deep, [[Deep, 30]]],
  ['a stage that is none', Deep, 9, [[Deep, 30]]],
])('merges overlapping recordings: %s', (_, first, second, expected) => {
  const { intervals } = sleepStageSweep([recordingOf(0, 30, [first, 0, 30]), recordingOf(10, 20, [second, 10, 20])])
  expect(ends(intervals)).toEqual(expected)
})

// The later recording is passed in first, so the expected order also shows the sorting. Light
// totals 20 + 15 = 35 minutes.
it('totals time without a stage as unknown, and the time between recordings not at all', () => {
  const sweep = sleepStageSweep([recordingOf(45, 60, [Light, 45, 60]), recordingOf(0, 30, [Light, 0, 20])])
  expect(ends(sweep.intervals)).toEqual([
    [Light, 20],
    [Unknown, 30],
    [null, 45],
    [Light, 60],
  ])
  expect(stageMinutes(sweep)).toEqual([
    { stage: Light, minutes: 35 },
    { stage: Unknown, minutes: 10 },
  ])
})

type Ends = [SleepStage | null, number][]

// In the tie case the bin from 10 to 20 holds 5 minutes each of Light and Deep, and Light wins
// because it also won the bin before. In the waking case 3 + 3 minutes of two waking stages
// outweigh 4 of Light.
it.each<[string, Ends, Ends]>([
  ['nothing', [], []],
  [
    'the longest stage wins',
    [
      [Deep, 4],
      [Awake, 6],
      [Deep, 20],
    ],
    [[Deep, 20]],
  ],
  [
    'a tie goes to the bin before',
    [
      [Light, 15],
      [Deep, 30],
    ],
    [
      [Light, 20],
      [Deep, 30],
    ],
  ],
  [
    'or else to the middle',
    [
      [Rem, 10],
      [Light, 15],
      [Deep, 20],
    ],
    [
      [Rem, 10],
      [Deep, 20],
    ],
  ],
  [
    'or else to the first',
    [
      [Light, 4],
      [Rem, 6],
      [Deep, 10],
    ],
    [[Light, 10]],
  ],
  [
    'wakings count together',
    [
      [AwakeInBed, 3],
      [Light, 7],
      [OutOfBed, 10],
    ],
    [[Awake, 10]],
  ],
  [
    'gaps stay exact, and the grid goes on after them',
    [
      [Light, 3],
      [null, 6],
      [Unknown, 7],
      [Rem, 9],
      [Deep, 20],
    ],
    [
      [Light, 3],
      [null, 6],
      [Unknown, 7],
      [Rem, 10],
      [Deep, 20],
    ],
  ],
])('bins stages by ten minutes: %s', (_, given, expected) => {
  // The first interval has no predecessor, so its start arrives as undefined and falls back to
  // minute 0.
  const at = (minute = 0) => midnight + minute * 60_000
  const intervals = given.map(([stage, end], index) => ({ stage, start: at(given[index - 1]?.[1]), end: at(end) }))
  expect(ends(binSleepStages(intervals, 10))).toEqual(expected)
})

it.each([0, 31, 2.5])('refuses bins of %s minutes', (minutes) => {
  expect(() => binSleepStages([], minutes)).toThrow(new RangeError('Invalid sleep timeline interval'))
})
