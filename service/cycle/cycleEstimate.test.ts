/*
 * Checks the cycle estimate against a fixed today, so every expected date can be worked out by
 * hand. Small builders turn days ago or cycle lengths into periods, newest first as the estimate
 * requires, and each test overrides only the facts it is about. The cases cover the windows, gaps
 * and their answers, merged day entries, long breaks and the reasons for giving no prediction.
 */
import { expect, it } from 'vitest'
import { defaultCyclePreferences } from '@/contract/records/cycle'
import { addDays, daysBetween } from '@/foundation/dates/dayKeys'
import { cycleEstimate, type CycleFacts } from './cycleEstimate'

const today = '2026-12-26'
type Period = CycleFacts['periods'][number]

/**
 * Lasts five days counting both ends, since the end is four days after the start. A period begun
 * 21 days ago runs from 5 to 9 December.
 */
const begun = (daysAgo: number, more: Partial<Period> = {}): Period => ({
  startedOn: addDays(today, -daysAgo),
  endedOn: addDays(today, 4 - daysAgo),
  flow: 'moderate',
  uncertaintyKind: 'exact',
  ...more,
})
const periodsOf = (...daysAgo: number[]) => daysAgo.map((days) => begun(days))
/**
 * Cycles of 28, 30 and 28 days, just enough for a prediction from history. The last start is 5
 * December, so the median of 28 leads to 2 January.
 */
const regular = periodsOf(21, 49, 79, 107)
const estimate = (more: Partial<CycleFacts>) =>
  cycleEstimate({ today, periods: regular, preferences: defaultCyclePreferences, factors: [], ...more })

it('expects the median of the last six cycles, within their spread and two days on each side', () => {
  // The spotting is skipped, so day 22 counts from 21 days ago. The oldest cycle, 48 days, stays
  // just below the gap limit of 1.75 × 28 = 49 but is the seventh, so only six count, from 19 to
  // 30 days. The start window is thus 17 to 32 days after 5 December. Fertile days would begin on
  // 3 December, but are cut off at the last start.
  const periods = [begun(10, { flow: 'spotting' }), ...periodsOf(21, 49, 79, 107, 136, 163, 182, 230)]
  expect(estimate({ periods, preferences: { ...defaultCyclePreferences, fertileWindow: true } })).toMatchObject({
    cycleDay: 22,
    typicalCycleDays: 28,
    typicalPeriodDays: 5,
    cycleRange: { min: 19, max: 30 },
    prediction: {
      expectedOn: '2027-01-02',
      startWindow: { from: '2026-12-22', through: '2027-01-06' },
      periodWindow: { from: '2026-12-22', through: '2027-01-10' },
      fertileWindow: { from: '2026-12-05', through: '2026-12-24' },
      cyclesUsed: 6,
    },
  })
})

/** Cycles of these lengths, the latest last, after which a period began on the first of December. */
function periodsBetween(...lengths: number[]): Period[] {
  let daysAgo = 25
  // The lengths are reversed because the running sum walks back in time from the latest start.
  return periodsOf(daysAgo, ...lengths.toReversed().map((length) => (daysAgo += length)))
}

// In the second case the spread is 38 − 24 = 14, the widest still allowed. In the third, fertile
// days would begin in November and are held at 1 December, the last start.
it.each([
  // Ovulation may fall from two weeks before the earliest start to two weeks before the latest one.
  [[28, 28, 28], '27 to 31', '8 to 18'],
  [[24, 38, 32, 32], '23 to 41', '4 to 28'],
  [[15, 16, 15], '14 to 19', '1 to 6'],
])('after cycles of %j days expects a start on day %s of December, and fertile days on %s', (lengths, ...expected) => {
  const preferences = { ...defaultCyclePreferences, fertileWindow: true }
  const { prediction } = estimate({ today: '2026-12-05', periods: periodsBetween(...lengths), preferences })
  const windows = [prediction?.startWindow, prediction?.fertileWindow]
  const inDecember = (day = '') => daysBetween('2026-11-30', day)
  expect(windows.map((window) => `${inDecember(window?.from)} to ${inDecember(window?.through)}`)).toEqual(expected)
})

// With 56, 28 and 57 days, each long cycle is measured against the lower median of the other two,
// which is 28, so both are found. 50 days among 33, 35 and 45 stays below 1.75 × 35 = 61.25, and
// 28 after 15 is over the ratio but not over 38 days.
it.each<[string, number[], number[], number[], string | null]>([
  ['a forgotten period', [28, 28, 56, 28], [56], [28, 28, 28], null],
  ['a pregnancy that ended early', [28, 95, 30, 27], [95], [27, 30, 28], null],
  ['as many gaps as cycles', [56, 28, 57], [57, 56], [28], 'insufficient_history'],
  ['nothing of long cycles that vary', [35, 45, 33, 50], [], [50, 33, 45, 35], 'variable_cycles'],
  ['no ordinary cycle after a short one', [15, 28], [], [28, 15], 'insufficient_history'],
])('leaves %s out and asks about it', (_name, lengths, gaps, counted, reason) => {
  const read = estimate({ periods: periodsBetween(...lengths) })
  const daysOf = (cycles: readonly { days: number }[] = []) => cycles.map(({ days }) => days)
  expect([daysOf(read.openGaps), daysOf(read.completedCycles), read.predictionReason]).toEqual([gaps, counted, reason])
})

it.each([
  [true, [28, 56, 28, 28], 'variable_cycles'],
  [false, [28, 28, 28], null],
])('takes the answer that a gap was a cycle (%s), and asks no more', (isCycle, counted, reason) => {
  const periods = periodsBetween(28, 28, 56, 28)
  // An answer is matched by the start of the period before the gap, so the test takes that day
  // from the open gap itself.
  const startedOn = estimate({ periods }).openGaps?.[0]?.startedOn ?? ''
  const preferences = { ...defaultCyclePreferences, answeredGaps: [{ startedOn, isCycle }] }
  const read = estimate({ periods, preferences })
  expect([read.openGaps, read.completedCycles.map(({ days }) => days), read.predictionReason]).toEqual([
    [],
    counted,
    reason,
  ])
})

it('goes by the entered length until three cycles are complete', () => {
  const preferences = { ...defaultCyclePreferences, initialCycleDays: 35 }
  // The entered 35 days with two on each side give 33 to 37 days after 26 December. An open period
  // has no length to learn from, hence no period window.
  expect(estimate({ preferences, periods: [begun(0, { endedOn: null })] }).prediction).toMatchObject({
    basis: 'entered_length',
    startWindow: { from: '2027-01-28', through: '2027-02-01' },
    periodWindow: null,
    fertileWindow: null,
  })
  expect(estimate({ preferences }).prediction).toMatchObject({ basis: 'history', expectedOn: '2027-01-02' })
})

it('takes a period that was entered day by day for one', () => {
  // Single-day entries on the first, second and fourth day. The missing third day doesn't split
  // the period, because the fourth still lies within ten days of the start.
  const dayByDay = [21, 49, 79, 107].flatMap((start) =>
    [3, 1, 0].map((day) => begun(start - day, { endedOn: addDays(today, day - start) })),
  )
  expect(estimate({ periods: dayByDay })).toMatchObject({
    cycleDay: 22,
    cycleRange: { min: 28, max: 30 },
    typicalPeriodDays: 4,
    prediction: { expectedOn: '2027-01-02', cyclesUsed: 3 },
  })
})

it('takes a break of more than six months for no cycle', () => {
  expect(estimate({ periods: [...regular, begun(444)] })).toMatchObject({
    cycleRange: { min: 28, max: 30 },
    prediction: { expectedOn: '2027-01-02', cyclesUsed: 3 },
  })
  // With just one interval there is nothing to compare it with, so the gap check can't catch these
  // 337 days; only the six-month limit keeps them out.
  expect(estimate({ periods: periodsOf(21, 358) }).typicalCycleDays).toBeNull()
})

// The order of the checks shows here: pregnancy wins over breastfeeding although it is listed
// second. Starting 30 days ago, the window of 28 + 2 days ends today and still holds; at 31 it
// ended yesterday. Cycles of 24, 40 and 26 days contain no gap, as 40 is below 1.75 × 24 = 42, but
// their spread of 16 is too wide.
it.each<[string | null, Partial<CycleFacts>]>([
  ['disabled', { preferences: { ...defaultCyclePreferences, periodPredictions: false } }],
  ['pregnancy', { factors: ['breastfeeding', 'pregnancy'] }],
  ['hormonal_contraception', { factors: ['hormonal_contraception'] }],
  [null, { factors: ['perimenopause'] }],
  ['insufficient_history', { periods: [] }],
  ['insufficient_history', { periods: regular.slice(0, 3) }],
  ['insufficient_history', { periods: regular.with(3, begun(107, { uncertaintyKind: 'estimated_range' })) }],
  ['uncertain_dates', { periods: regular.with(0, begun(21, { uncertaintyKind: 'estimated_range' })) }],
  ['variable_cycles', { periods: periodsOf(5, 29, 69, 95) }],
  [null, { periods: periodsOf(30, 58, 86, 114) }],
  ['outdated_history', { periods: periodsOf(31, 59, 87, 115) }],
  ['outdated_history', { periods: periodsOf(200, 228, 256, 284) }],
])('gives the reason %s for case %#', (reason, facts) => {
  const { prediction, predictionReason } = estimate(facts)
  // A reason and a prediction exclude each other, and one of them is there in each case.
  expect([predictionReason, prediction === null]).toEqual([reason, reason !== null])
})
