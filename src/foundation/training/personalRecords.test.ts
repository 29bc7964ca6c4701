/*
 * Checks strength records from the single set up to totals over workouts. The first part fixes
 * which sets count and which records they can hold; the later parts use such sets inside workouts
 * to test ties, time limits, improvements and volume.
 */
import { describe, expect, it } from 'vitest'
import type { ExerciseOccurrence, OccurrenceValue } from '../history/exerciseHistory'
import { addedLoadOf, isLoadedRepetitionFields } from './addedLoad'
import { improvedSetRecords, personalRecords } from './personalRecords'
import { setRecordValues } from './setRecordValues'
import { strengthVolumeTotals } from './strengthVolume'

/** Numbers are values, texts are options. */
const set = (recorded: Readonly<Record<string, number | string | null | undefined>>): OccurrenceValue[] =>
  Object.entries(recorded).map(([code, value]) =>
    typeof value === 'string' ? { code, value: null, option: value } : { code, value: value ?? null, option: null },
  )

/**
 * Instance and session share one id, and each set becomes an entry in the order given, which is
 * what entryIndex refers to.
 */
const workout = (sessionId: number, occurredAt: string, ...sets: OccurrenceValue[][]): ExerciseOccurrence => ({
  instanceId: sessionId,
  sessionId,
  occurredAt,
  durationMinutes: null,
  values: [],
  entries: sets.map((values) => ({ values })),
})

describe('a set', () => {
  // A loaded set is judged by weight and volume, one without load by repetitions alone. The
  // estimate for 100 × 5 is 100 × 35 / 30 ≈ 116.67, for a single repetition the weight itself, and
  // at 12 repetitions there is none. A weight on a bodyweight set is ignored. Null stands for sets
  // that can't hold a record: warm-ups, assisted sets, an added load that is not known, and no
  // repetitions.
  it.each([
    [
      { weight: 100, repetitions: 5 },
      { load: 100, reps: 5, heaviest: 100, bestSetVolume: 500, estimatedMax: (100 * 35) / 30 },
    ],
    [
      { weight: 100, repetitions: 1 },
      { load: 100, reps: 1, heaviest: 100, bestSetVolume: 100, estimatedMax: 100 },
    ],
    [
      { weight: 100, repetitions: 12 },
      { load: 100, reps: 12, heaviest: 100, bestSetVolume: 1200 },
    ],
    [{ repetitions: 12 }, { load: null, reps: 12, mostReps: 12 }],
    [
      { repetitions: 12, weight: 20, resistance_mode: 'bodyweight' },
      { load: null, reps: 12, mostReps: 12 },
    ],
    [
      { repetitions: 6, added_load: 10, resistance_mode: 'added_load' },
      { load: 10, reps: 6, heaviest: 10, bestSetVolume: 60 },
    ],
    [{ repetitions: 6, resistance_mode: 'added_load' }, null],
    [{ repetitions: 6, added_load: null, resistance_mode: 'added_load' }, null],
    [{ repetitions: 6, resistance_mode: 'assisted' }, null],
    [{ repetitions: 6, assistance_load: 2 }, null],
    [{ repetitions: 6, set_role: 'warmup' }, null],
    [{ repetitions: 0, weight: 50 }, null],
    [{ weight: 50 }, null],
  ])('of %o holds %o', (recorded, records) => {
    expect(setRecordValues(set(recorded))).toEqual(records)
  })

  it('tells its added load', () => {
    const loads = [
      { added_load: 10 },
      { added_load: null },
      { resistance_mode: 'added_load' },
      { resistance_mode: 'bodyweight' },
      {},
    ]
    // An added load that is expected but empty is unknown and gives null; a set that mentions
    // none, or is marked as bodyweight, has 0.
    expect(loads.map((recorded) => addedLoadOf(set(recorded)))).toEqual([10, null, null, 0, 0])
    expect(isLoadedRepetitionFields(['repetitions', 'added_load'])).toBe(true)
    // One field beyond the known ones, here the hang duration, is enough to make it a different
    // sort of exercise.
    expect(isLoadedRepetitionFields(['repetitions', 'added_load', 'hang_duration'])).toBe(false)
  })
})

it('keeps the earliest best set, by time and not by the text of the time', () => {
  // The second workout is at 22:00 UTC, an hour after the first. The third has an unreadable time,
  // so its 500 must not become a record.
  const occurrences = [
    // 21:00 UTC, although its text sorts after the next one.
    workout(2, '2024-03-10T23:00:00+02:00', set({ weight: 80, repetitions: 6 }), set({ repetitions: 12 })),
    workout(1, '2024-03-10T20:00:00-02:00', set({ weight: 80, repetitions: 5 }), set({ repetitions: 12 })),
    workout(3, 'some day', set({ weight: 500, repetitions: 1 })),
  ]
  const records = personalRecords(occurrences)
  // Both workouts reach 80, and the one with 6 repetitions holds the record. The occurrenceIndex
  // is the position in the list passed in.
  expect(records.heaviest).toEqual({
    value: 80,
    load: 80,
    reps: 6,
    entryIndex: 0,
    occurredAt: '2024-03-10T23:00:00+02:00',
    sessionId: 2,
    occurrenceIndex: 0,
  })
  // Both workouts have a set of 12, so only the time decides, and 21:00 UTC comes first.
  expect(records.mostReps).toMatchObject({ value: 12, sessionId: 2, entryIndex: 1 })
  // At equal weight more repetitions win even when they come later: 80 × 7 replaces the earlier 80
  // × 5.
  expect(
    personalRecords(
      occurrences.slice(1, 2).concat(workout(4, '2024-03-11T08:00:00Z', set({ weight: 80, repetitions: 7 }))),
    ).heaviest,
  ).toMatchObject({ sessionId: 4, reps: 7 })
  // The limit of 20:00 UTC is before both workouts, which leaves every record null. Comparing
  // entries also checks the order of the keys.
  expect(Object.entries(personalRecords(occurrences, Date.parse('2024-03-10T20:00:00Z')))).toEqual([
    ['heaviest', null],
    ['estimatedMax', null],
    ['mostReps', null],
    ['bestSetVolume', null],
  ])
})

it('reports only records that exist and are beaten', () => {
  // Here mostReps is null, meaning that there is no earlier record of this sort to beat.
  const best = { heaviest: { value: 100 }, estimatedMax: { value: 120 }, mostReps: null, bestSetVolume: { value: 800 } }
  // 102.5 beats 100, but the volume of 102.5 × 3 = 307.5 stays below 800. Equalling the 100, as in
  // the next case, is not an improvement.
  expect(improvedSetRecords(best, set({ weight: 102.5, repetitions: 3 }))).toEqual(['heaviest'])
  expect(improvedSetRecords(best, set({ weight: 100, repetitions: 3 }))).toEqual([])
  // However many repetitions there are, a first record is not reported as an improvement.
  expect(improvedSetRecords(best, set({ repetitions: 50 }))).toEqual([])
})

it('adds up workouts, sets and volume', () => {
  const day = '2024-03-10T08:00:00Z'
  // The warm-up must not count, so this workout adds one set.
  const bodyweight = workout(2, day, set({ repetitions: 12 }), set({ repetitions: 8, set_role: 'warmup' }))
  const loaded = workout(1, day, set({ weight: 50, repetitions: 10 }), set({ weight: 50, repetitions: 8 }))
  // 50 × 10 + 50 × 8 = 900; the bodyweight set raises the number of sets but adds no volume.
  expect(strengthVolumeTotals([loaded, bodyweight])).toEqual({ workouts: 2, sets: 3, volume: 900 })
  // Without any loaded set the volume is null, not 0, so it reads as not applicable.
  expect(strengthVolumeTotals([bodyweight])).toEqual({ workouts: 1, sets: 1, volume: null })
})
