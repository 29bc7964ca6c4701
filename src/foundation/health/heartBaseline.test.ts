/*
 * Checks which heart readings `heartBaseline` compares with today's, and which reason it gives
 * when it compares none. Readings are built relative to today and judged as of `thisMorning`, in
 * UTC unless a test asks for another zone.
 */
import { expect, it } from 'vitest'
import { daysAgo, heartOf, readingOf, sourceNamed, thisMorning, times, today } from '@tests/support/recoveryEvidence'
import { heartBaseline } from './heartBaseline'

const baselineOf = (...readings: Parameters<typeof heartOf>) => heartBaseline(heartOf(...readings), thisMorning, 'UTC')
const week = times(7, 60)

// The first two rows differ in what comes too late: the observation itself, or only its
// availability. In the last row six earlier days are one too few.
it.each([
  ['missing', [readingOf(0, 50, { observedAt: `${today}T09:01:00Z` })]],
  ['stale', [readingOf(0, 50, { availableAt: `${today}T09:01:00Z` }), ...week]],
  ['incompatible', [readingOf(0, 50, { measurementContext: null }), ...week]],
  ['partial', [readingOf(0, null, { lower: 45, upper: 55 }), ...week]],
  ['baseline', [50, ...times(6, 60)]],
])('compares nothing when the reading is %s', (reason, readings) => {
  expect(baselineOf(...readings)).toMatchObject({ reason, todayDeviation: null })
})

it('compares today with the newest value of each of 28 earlier days that was measured alike', () => {
  const found = baselineOf(
    51,
    56,
    58,
    60,
    62,
    64,
    66,
    readingOf(28, 90),
    readingOf(29, 10),
    readingOf(1, 10, { observedAt: `${daysAgo(1)}T05:00:00Z` }),
    readingOf(8, null, { lower: 5, upper: 15 }),
    readingOf(9, 10, { measurementContext: { device: 'Strap', protocol: 'Standing', conditions: 'Awake' } }),
    readingOf(10, 10, { source: sourceNamed('Ring') }),
  )
  // The median of these seven is 62. Their distances from it, 6, 4, 2, 0, 2, 4 and 28, have a
  // median of 4, and 51 − 62 gives −11.
  expect(found.baseline.map(({ value }) => value)).toEqual([56, 58, 60, 62, 64, 66, 90])
  expect(found).toMatchObject({ reason: 'available', usual: 62, mad: 4, todayDeviation: -11 })
  expect(found.comparisonKey).toBe('["Watch","Strap","Night","Asleep"]')
})

it('takes the newest reading by its instant, whatever offset it is written in', () => {
  const written = (observedAt: string, value: number) => readingOf(0, value, { observedAt })
  // In UTC these are 05:00 and 07:00, so the second is newer although its written hour is smaller.
  expect(baselineOf(written(`${today}T14:00:00+09:00`, 40), written(`${today}T02:00:00-05:00`, 70)).latest?.value).toBe(
    70,
  )
})

it('dates a reading in the zone that is asked for', () => {
  expect(heartBaseline(heartOf(50), thisMorning, 'America/Chicago')).toMatchObject({ reason: 'baseline' })
  expect(heartBaseline(heartOf(50), thisMorning, 'America/Anchorage')).toMatchObject({ reason: 'stale' })
})
