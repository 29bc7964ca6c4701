/*
 * Covers the two ways of narrowing a history, by days and by named records, and the helpers that
 * read field values out of occurrences. The occurrence helper builds records that differ only in
 * time and weights, so results can be compared by those alone.
 */
import { afterEach, expect, it, vi } from 'vitest'
import { numericValue } from '../numbers/finiteNumber'
import { occurrencesForRecords, occurrencesWithinDays, type ExerciseOccurrence } from './exerciseHistory'
import {
  completeRowsByOccurrence,
  completeValueRows,
  finiteFieldValue,
  latestFieldValues,
  valueRowsForField,
} from '../training/fieldValues'

const value = (code: string, amount: number | null, option: string | null = null) => ({ code, value: amount, option })
/**
 * Makes one entry per weight, and none without weights. The duration of 0 is a recorded value
 * although it is falsy, which the reading of latest values below depends on.
 */
const occurrence = (occurredAt: string, ...weights: (number | null)[]): ExerciseOccurrence => ({
  instanceId: 9,
  sessionId: 4,
  occurredAt,
  durationMinutes: null,
  values: [value('duration', 0)],
  entries: weights.map((weight) => ({ values: [value('weight', weight), value('repetitions', 8)] })),
})

afterEach(() => vi.unstubAllEnvs())

it.each(['Pacific/Kiritimati', 'Europe/Zurich', 'America/Los_Angeles'])(
  'keeps the last days up to now on a device in %s',
  (deviceZone) => {
    vi.stubEnv('TZ', deviceZone)
    const times = [
      '2024-03-10T10:00:00Z',
      '2024-03-10T09:00:00Z',
      '2024-03-03T23:00:00Z',
      '2024-03-03T22:30:00Z',
      'soon',
    ]
    const history = { timeZone: 'Europe/Berlin', occurrences: times.map((time) => occurrence(time)) }
    const kept = (days: number | null) =>
      occurrencesWithinDays(history, Date.parse('2024-03-10T09:00:00Z'), days).occurrences.map(
        ({ occurredAt }) => occurredAt,
      )
    // Seven days up to 10 March begin on the 4th. Berlin is one hour ahead of UTC here, so 23:00
    // UTC on the 3rd is midnight of the 4th and just inside, while 22:30 is still the 3rd. The
    // first time lies after now, and 'soon' is no time at all, so both are dropped even without a
    // day count.
    expect(kept(7)).toEqual(times.slice(1, 3))
    expect(kept(null)).toEqual(times.slice(1, 4))
    expect(() => kept(0)).toThrow('Window length must be a positive whole number.')
  },
)

it('narrows a history to the named records', () => {
  const history = { timeZone: 'UTC', occurrences: [occurrence('2024-03-10T09:00:00Z', 50, 60, 70)] }
  const weights = (...references: Parameters<typeof occurrencesForRecords>[1]) =>
    occurrencesForRecords(history, references).occurrences.map(({ entries }) =>
      entries.map(({ values }) => values[0]?.value),
    )
  const record = { sessionId: 4, instanceId: 9 }
  expect(weights({ ...record, entryIndex: 1 })).toEqual([[60]])
  // A reference without an entry index names the whole occurrence and outweighs one that names a
  // single entry.
  expect(weights({ ...record, entryIndex: 1 }, record)).toEqual([[50, 60, 70]])
  // Ids are compared without conversion, so '4' does not find session 4.
  expect(weights({ ...record, sessionId: '4' })).toEqual([])
  expect(history.occurrences[0]?.entries).toHaveLength(3)
})

it('reads the values of a field row by row, and the latest ones', () => {
  const lifted = occurrence('2024-03-10T09:00:00Z', 50, 60, null)
  const fields = [
    { code: 'weight', scope: 'entry' },
    { code: 'repetitions', scope: 'entry' },
    { code: 'duration', scope: 'instance' },
  ] as const
  const rows = valueRowsForField([lifted, occurrence('2024-03-09T09:00:00Z')], { scope: 'entry' })
  // The entry with a null weight still gives a row of two values, and the occurrence without
  // entries gives one empty row.
  expect(rows.map((row) => row.length)).toEqual([2, 2, 2, 0])
  expect(valueRowsForField([lifted], { scope: 'instance' })).toEqual([lifted.values])
  // The result follows the order of the codes asked for. Weight is left out because the last entry
  // has none, even though earlier ones do, and reach because it is not among the fields. The
  // duration of 0 counts.
  expect(latestFieldValues({ fields }, lifted, ['duration', 'weight', 'reach', 'repetitions'])).toEqual([
    { field: fields[2], value: 0, option: null },
    { field: fields[1], value: 8, option: null },
  ])
})

it('takes only finite numbers', () => {
  expect(finiteFieldValue([{ code: 'added_load', value: '10' }], 'added_load')).toBeNull()
  // The first value with the code decides, even when it is null and a later one holds a number.
  expect(finiteFieldValue([value('added_load', null), value('added_load', 5)], 'added_load')).toBeNull()
  expect([numericValue({ value: '3' }), numericValue({ value: null }), numericValue(null)]).toEqual([3, null, null])
})

it('counts complete rows', () => {
  // An empty row counts towards the total but is not complete, so only [1, 2] is.
  expect(completeValueRows([[1, 2], [], [3, null]])).toEqual({ complete: 1, total: 3 })
  const points = [
    { occurrenceIndex: 0, value: 5 },
    { occurrenceIndex: 1, value: 7 },
    { occurrenceIndex: 0, value: null },
  ]
  // Points of one occurrence form one row. Occurrence 0 has a 5 and a null and is incomplete,
  // which leaves one complete row of two.
  expect(completeRowsByOccurrence(points)).toEqual({ complete: 1, total: 2 })
})
