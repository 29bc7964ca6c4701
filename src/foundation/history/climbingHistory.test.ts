/*
 * Runs both climbing filters over one small shared history and compares how many climbs remain per
 * session, so that a dropped session and one kept with no climbs look different.
 */
import { expect, it } from 'vitest'
import { historyOf, inMarch } from '@tests/support/exerciseHistories'
import {
  climbingHistoryFilter,
  type ClimbingHistoryFilter,
  type ClimbingSelection,
  defaultClimbingFilter,
  selectClimbingHistory,
} from './climbingFilter'
import type { ExerciseHistory } from './exerciseHistory'

/**
 * Session 1 names no type, session 2 has a climb without an outcome, and session 3 has no setting,
 * type or climbs. The cases below rely on these missing answers.
 */
const history = historyOf(
  'climbing',
  inMarch(1, [{ ascent_outcome: 'onsight' }, { ascent_outcome: 'attempted' }], { climbing_setting: 'indoor' }),
  inMarch(2, [{ ascent_outcome: 'attempted' }, { attempts: 1 }], {
    climbing_setting: 'outdoor',
    climbing_type: 'lead',
  }),
  inMarch(3, []),
)
/** The number of climbs left in each session. */
const kept = ({ occurrences }: ExerciseHistory) =>
  Object.fromEntries(occurrences.map(({ sessionId, entries }) => [sessionId, entries.length]))

// The empty filter leaves the defaults in force, so only sent climbs count. Session 1 keeps its
// onsight, session 2 loses both climbs and disappears, and session 3 had none to lose.
it.each<[Partial<ClimbingHistoryFilter>, object]>([
  [{}, { 1: 1, 3: 0 }],
  [{ outcome: 'attempted' }, { 1: 1, 2: 1, 3: 0 }],
  [{ outcome: 'all', setting: 'outdoor' }, { 2: 2 }],
  [
    { outcome: 'all', type: 'unspecified' },
    { 1: 2, 3: 0 },
  ],
])('filters by %o', (filter, expected) => {
  expect(kept(climbingHistoryFilter(history, { ...defaultClimbingFilter, ...filter }))).toEqual(expected)
})

// A history without an outcome field is returned before the setting is looked at, so 'outdoor'
// removes nothing.
it('leaves an exercise without outcomes alone', () => {
  const squats = historyOf('back_squat', inMarch(1, [{ repetitions: 5 }]))
  expect(kept(climbingHistoryFilter(squats, { ...defaultClimbingFilter, setting: 'outdoor' }))).toEqual({ 1: 1 })
})

// In the third row session 3 goes although its setting is allowed, because a session without
// climbs counts as an unspecified outcome.
it.each<[ClimbingSelection, object]>([
  [{}, { 1: 2, 2: 2, 3: 0 }],
  [{ outcomes: ['unspecified'] }, { 2: 1, 3: 0 }],
  [{ settings: ['indoor', 'unspecified'], outcomes: ['onsight'] }, { 1: 1 }],
  [{ types: [] }, {}],
])('selects %o', (selection, expected) => {
  expect(kept(selectClimbingHistory(history, selection))).toEqual(expected)
})
