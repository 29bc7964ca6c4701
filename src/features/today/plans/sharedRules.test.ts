/*
 * Checks small rules of climbing, exercises, plans, health and movement, with plain inputs against
 * expected results. The English messages are loaded once beforehand, because some cases compare
 * labels with translated texts. The cases share nothing that changes: each builds its own records,
 * and those that depend on the time pass a fixed instant in.
 */
import { beforeAll, describe, expect, it } from 'vitest'
import { reactive } from 'vue'
import type { LocationQuery } from 'vue-router'
import { defaultMeasurementPreferences } from '@/contract/exercises/measurementPreferences'
import { loadLocaleMessages } from '@/core/locale/localisation'
import { text } from '@/core/locale/textAccess'
import {
  climbingAttempts,
  type ClimbingEntry,
  climbingOutcomeValues,
  isClimbingSend,
  mergeClimbingEntry,
  visibleClimbingValues,
} from '@/features/climbing/sessions/climbingEntry'
import {
  climbingGradeMeasurement,
  climbingValuesFromMeasurements,
} from '@/features/climbing/sessions/climbingMeasurements'
import { climbingOptionLabel } from '@/features/climbing/sessions/climbingOptionLabel'
import { formatCompletionValue } from './formatCompletionValue'
import { isHealthMetricCode } from '@/features/health/measurements/healthMetricCodes'
import { movementSectionFromRoute } from '@/features/insights/movement/movementSectionFromRoute'
import { pendingExerciseOccurrences } from '@/features/library/exercises/pendingExerciseOccurrences'
import { planBlockSummary } from './planBlockSummary'
import { recentExerciseSummaries, recentSummariesMatching } from '@/features/library/exercises/recentExerciseSummaries'

beforeAll(() => loadLocaleMessages('en'))

const value = (fieldCode: string, recorded: string | number) => ({ fieldCode, value: recorded })
const attempted = value('ascent_outcome', 'attempted')
const completed = value('ascent_outcome', 'completed')

describe('a climb', () => {
  it('has no attempts where none were recorded', () => {
    // A count recorded as the text '3' is read as a number. An empty text gives undefined like a
    // missing value, so it is not taken for zero attempts.
    expect([
      climbingAttempts([value('attempts', '3')]),
      climbingAttempts([]),
      climbingAttempts([value('attempts', '')]),
    ]).toEqual([3, undefined, undefined])
    // The word 'sent' is not a recorded outcome that counts as a send: marking a climb as sent
    // records 'completed', as the next test shows.
    expect(['flash', 'attempted', 'sent'].map((outcome) => isClimbingSend([value('ascent_outcome', outcome)]))).toEqual(
      [true, false, false],
    )
  })

  it('is marked as sent after one attempt at least', () => {
    // A count that is already there stays at 2 and only the outcome is replaced. Without a count,
    // a send brings one attempt with it, while a climb that is not sent gets no count at all.
    expect(climbingOutcomeValues([value('attempts', 2), attempted], true)).toEqual([value('attempts', 2), completed])
    expect(climbingOutcomeValues([], true)).toEqual([value('attempts', 1), completed])
    expect(climbingOutcomeValues([], false)).toEqual([attempted])
  })

  it('is complete from when it first holds something', () => {
    const open: ClimbingEntry = { values: [], completedAt: null, notes: null }
    const now = Date.parse('2026-03-02T10:00:00Z')
    const first = mergeClimbingEntry(open, { notes: 'Slippery' }, now)
    expect(first.completedAt).toBe('2026-03-02T10:00:00.000Z')
    // A change one minute later keeps the first completion time. Notes of a single space count as
    // empty, so the entry holds nothing again and its completion goes back to null.
    expect(mergeClimbingEntry(first, { notes: 'Dry now' }, now + 60_000).completedAt).toBe(first.completedAt)
    expect(mergeClimbingEntry(first, { notes: ' ' }, now).completedAt).toBeNull()
    expect(visibleClimbingValues({ values: [attempted, value('route_grade', '6a')], completedAt: null }, true)).toEqual(
      [value('route_grade', '6a')],
    )
  })

  it('is read back from what was recorded of it', () => {
    const grade = { code: 'boulder_grade', option: '6A', value: 12 }
    // Zero attempts are a real value and stay, while null is dropped. The grade is read back by
    // its option '6A', not by the number 12 beside it.
    const entry = { values: [{ code: 'attempts', value: 0 }, { code: 'climbing_type', value: null }, grade] }
    expect(climbingGradeMeasurement(entry)).toBe(grade)
    expect(climbingValuesFromMeasurements(entry).values).toEqual([value('attempts', 0), value('boulder_grade', '6A')])
  })

  it('names its options in the person’s language', () => {
    const label = (fieldCode: string, option: string) => climbingOptionLabel(fieldCode, option, text, 'as recorded')
    expect(label('ascent_outcome', 'sent')).toBe(text('exerciseWorkspace.sent'))
    // Every plain object inherits `toString`, so a lookup by field code that ignored this would
    // find a function there instead of falling back to the recorded text.
    expect([label('climbing_type', ''), label('climbing_type', 'unheard_of'), label('toString', 'x')]).toEqual(
      Array(3).fill('as recorded'),
    )
  })
})

it('finds the latest exercises by instant', () => {
  const row = (exerciseCode: string, lastOccurredAt: string | null, recentCount = 1) => ({
    exerciseCode,
    lastOccurredAt,
    recentCount,
  })
  // The first row is 20:00 UTC on 1 March, two hours before box_breathing, so sorting by text
  // would put them the wrong way round. Row c has no recent use and row d no time, and both are
  // left out.
  const rows = [
    row('a', '2026-03-02T01:00:00+05:00'),
    // Later than the one before, though its text is smaller.
    row('box_breathing', '2026-03-01T22:00:00Z'),
    row('c', '2026-03-03T01:00:00Z', 0),
    row('d', null),
    row('e', '2026-02-01T01:00:00Z'),
  ]
  const codes = (found: readonly { exerciseCode: string }[]) => found.map(({ exerciseCode }) => exerciseCode)
  expect(codes(recentExerciseSummaries(rows))).toEqual(['box_breathing', 'a', 'e'])
  expect(codes(recentExerciseSummaries(rows, 1))).toEqual(['box_breathing'])
  // The callback knows a kind for 'e' alone, so 'a' drops out. The breathing exercise stays
  // although the callback gives null for it.
  expect(codes(recentSummariesMatching(rows, (code) => (code === 'e' ? 'strength_set' : null)))).toEqual([
    'box_breathing',
    'e',
  ])
})

it('keeps what is ahead, and what the person came for', () => {
  const now = Date.parse('2026-03-02T10:00:00Z')
  const planned = (plannedExerciseInstanceId: string, scheduledAt: string | null, status = 'pending') => ({
    plannedExerciseInstanceId,
    scheduledAt,
    status,
  })
  // With the offsets applied, 'past' is 09:30 UTC and 'ahead' is 10:30 UTC, on either side of
  // 10:00. Their clock times alone would suggest the opposite.
  const occurrences = [
    planned('past', '2026-03-02T10:30:00+01:00'),
    planned('ahead', '2026-03-02T09:30:00-01:00'),
    planned('open', null),
    planned('done', null, 'completed'),
  ]
  const ids = (time: number, selected?: string) =>
    pendingExerciseOccurrences(occurrences, time, selected).map((occurrence) => occurrence.plannedExerciseInstanceId)
  // An occurrence without a time counts as ahead, and a selected one stays even when its time is
  // over. Where the current time is not a number, nothing is dropped as past. The completed one is
  // missing from all three results.
  expect([ids(now), ids(now, 'past'), ids(Number.NaN)]).toEqual([
    ['ahead', 'open'],
    ['past', 'ahead', 'open'],
    ['past', 'ahead', 'open'],
  ])
})

it('sums a planned block up without repeating its title', () => {
  // Label and title differ only in case and outer spaces, and a single round is not worth telling,
  // so nothing remains and the result is undefined rather than an empty text.
  expect(planBlockSummary({ itemTitle: 'warm-up', blockLabel: ' Warm-up ', repeatCount: 1 })).toBeUndefined()
  expect(planBlockSummary({ itemTitle: 'Legs', blockLabel: 'Squats', repeatCount: 3, completion: '5 reps' })).toBe(
    'Squats · 3× · 5 reps',
  )
})

// Seconds are rounded before they are split into units: 59.6 becomes 60 and reads '1 min', not '60
// s'. Units that come to zero are left out, as with 3600, and an open end has no text.
it.each([
  ['duration', 125, 's', '2 min 5 s'],
  ['duration', 3600, 's', '1 h'],
  ['duration', 59.6, 's', '1 min'],
  ['duration', 45.4, 's', '45 s'],
  ['distance', 1500, 'm', '1.5 km'],
  ['open', 5, 's', undefined],
] as const)('writes the end of an exercise: %s %s %s', (kind, amount, unit, shown) => {
  expect(formatCompletionValue(kind, amount, unit, 'en', defaultMeasurementPreferences)).toBe(shown)
})

it('leaves the body weight to the body', () => {
  expect([isHealthMetricCode('vo2_max'), isHealthMetricCode('body_weight')]).toEqual([true, false])
})

it('keeps the section of a page that waits behind another', () => {
  // The route is changed in place, as a reactive object. The section follows the query only while
  // the path is that of the movement page, so leaving for an exercise keeps 'sessions', and coming
  // back without a query gives 'overview'.
  const route = reactive<{ path: string; query: LocationQuery }>({ path: '/movement', query: { section: 'sessions' } })
  const section = movementSectionFromRoute(route)
  expect(section.value).toBe('sessions')
  Object.assign(route, { path: '/exercises/squat', query: {} })
  expect(section.value).toBe('sessions')
  route.path = '/movement'
  expect(section.value).toBe('overview')
})
