/*
 * Checks the daily trend: which days count, how amounts are worded, how the scale is rounded and
 * which dates get labels. Most cases use a seven-day week whose last day is still running. Two
 * further cases cover the dates of windows and phases.
 */
import { expect, it } from 'vitest'
import { englishFormatting } from '@tests/support/exerciseHistories'
import { attainmentOf, dayOf } from '@tests/support/nutritionTargets'
import { nutritionPhase, NutritionWindow } from './nutritionWindow'

const today = '2026-03-07'
const week = (target: Parameters<typeof attainmentOf>[0]) => attainmentOf(target).trend('2026-03-01', today, today)

it('shows today and excluded days, but keeps them and unrecorded days out of the average and the counts', () => {
  const trend = week({
    series: [
      dayOf('2026-03-01', 120, { lower: 110, upper: 130, coverageProbability: 0.8 }),
      dayOf('2026-03-03', 60),
      dayOf('2026-03-04', 10, { excluded: true }),
      dayOf(today, 20),
    ],
  })
  // The average is (120 + 60) / 2. The excluded day and today still count as recorded, which makes
  // 4.
  expect([trend.averageDescription, trend.coverageDescription, trend.summary]).toEqual([
    'Average 90 g',
    '4 of 7 days recorded',
    '1 on target · 1 below target.',
  ])
  // The largest amount is the upper end of 130, which gives a scale of 150, so 120 stands at 80%.
  expect(trend.columns).toMatchObject([
    { value: 80 },
    { value: null },
    {},
    { notCounted: true },
    {},
    {},
    { partial: true },
  ])
  expect([0, 1, 3, 6].map((day) => trend.readout(day).description?.split(': ')[1])).toEqual([
    '120 g, 80% plausible range 110 to 130 g, on target',
    'Not recorded, Not enough data',
    '10 g, Only one meal recorded, so not in the average',
    '20 g, Today so far',
  ])
})

it('calls a sum in which some food is missing the least that was eaten', () => {
  const series = [dayOf('2026-03-01', 60, { lower: 50, upper: 70, partial: true }), dayOf('2026-03-02', 80)]
  const average = { average: 70, averageLower: 65, averageUpper: 75, partial: true }
  const attainment = attainmentOf({ series }, average)
  const trend = attainment.trend('2026-03-01', today, today)
  // An incomplete sum shows its lower end as a least amount, while the complete day next to it
  // stays plain.
  expect([0, 1].map((day) => trend.readout(day).value)).toEqual(['≥ 50 g', '80 g'])
  expect([trend.averageDescription, attainment.aggregateUncertaintyDescription('7d')]).toEqual([
    'Average ≥ 70 g',
    '≥ 65 g',
  ])
})

// With 12% of room, 2,450 becomes 2,744 and needs six steps of 500. Without a target or days the
// scale starts from 1.
it.each([
  [2450, 500, 3000],
  [2000, 500, 2500],
  [null, 0.2, 1.2],
])('scales for %s in round steps', (value, step, maximum) => {
  const trend = week({ value, series: [] })
  expect(trend.scaleStep).toBeCloseTo(step)
  expect(trend.scaleMaximum).toBeCloseTo(maximum)
  expect(trend.summary).toBe('No counted values in this period.')
})

it('labels a month by its weeks and its last day', () => {
  const { startDateKey, endDateKey } = new NutritionWindow('30d', '2024-03-31')
  expect(startDateKey).toBe('2024-03-02')
  const { columns } = attainmentOf().trend(startDateKey, endDateKey, null)
  // Day 28 would begin a week but stands right beside the last day, 29, so it gets no label.
  expect(columns.flatMap(({ label }, index) => (label ? index : []))).toEqual([0, 7, 14, 21, 29])
})

it('takes a phase that has not begun for none', () => {
  const phaseFrom = (phaseStart: string) => nutritionPhase({ phaseStart, phaseLabel: 'Base' }, today, englishFormatting)
  // A phase that starts tomorrow gives null, while one that starts today already sets the window's
  // first day.
  expect(phaseFrom('2026-03-08')).toBeNull()
  expect(new NutritionWindow('phase', today, phaseFrom(today)?.startDate).startDateKey).toBe(today)
})
