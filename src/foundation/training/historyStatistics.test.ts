/*
 * Runs historyStatistics over small invented histories and checks its grades, sends, last week,
 * options and added load. The histories are listed in varying time order, so the results also
 * depend on the sorting inside.
 */
import { expect, it } from 'vitest'
import { historyOf, inMarch } from '@tests/support/exerciseHistories'
import { historyStatistics } from './historyStatistics'

const climb = (boulder_grade: number, attempts: number, ascent_outcome: string) => ({
  boulder_grade,
  attempts,
  ascent_outcome,
})

it('sums up the grades, sends and last week of a climbing history', () => {
  const { scaled, completion, week, totalMinutes } = historyStatistics(
    historyOf(
      'bouldering',
      inMarch(11, [climb(9, 4, 'attempted'), climb(6, 1, 'flash')], {}, { durationMinutes: 60 }),
      inMarch(9, [climb(6, 2, 'completed')], {}, { durationMinutes: 30 }),
      inMarch(2, [climb(7.5, 3, 'redpoint')]),
    ),
  )
  // Four climbs at 9, 7.5, 6 and 6 give three steps, the last with a share of 2 / 4. The 9 was
  // only attempted, so the highest completed is the 7.5 of the third session, at index 2.
  expect(scaled[0]).toMatchObject({
    distribution: [
      { label: '6B+', count: 1 },
      { label: '6A+–6B', count: 1 },
      { label: '6A', count: 2, share: 0.5 },
    ],
    highest: { label: '6B+', sessionId: 11 },
    highestCompleted: { value: 7.5, occurrenceIndex: 2 },
    week: { days: 2, lowestDay: { label: '6A' }, average: { value: 7.5 } },
  })
  // The attempts are 4 + 1 + 2 + 3 = 10, and all climbs but the attempted one count as sent.
  expect(completion).toMatchObject({ completed: 3, total: 10 })
  // The week starts on Monday the 9th, which leaves out the session of the 2nd.
  expect(week).toEqual({ startsOn: '2026-03-09', entries: 3, days: 2 })
  expect(totalMinutes).toBe(90)
})

it('says nothing of a field whose latest option is no longer listed', () => {
  expect(
    historyStatistics(historyOf('bouldering', inMarch(2, [climb(6, 1, 'flash'), climb(6, 1, 'dogged')]))).categorical,
  ).toEqual([])
})

it('counts sessions that have no entries', () => {
  expect(historyStatistics(historyOf('bouldering', inMarch(2, [])))).toMatchObject({
    sessions: 1,
    entries: 0,
    week: null,
    completion: null,
  })
})

it('leads with the added load once there is one, plain sets counting as 0', () => {
  const { numeric } = historyStatistics(
    historyOf('pull_up', inMarch(2, [{ repetitions: 8 }]), inMarch(9, [{ repetitions: 5, added_load: 10 }])),
  )
  // The plain set counts as 0, so the average is (0 + 10) / 2 = 5.
  expect(numeric[0]).toMatchObject({
    field: { code: 'added_load' },
    minimum: 0,
    average: 5,
    latest: 10,
    weeks: [{ value: 0 }, { value: 10 }],
  })
})
