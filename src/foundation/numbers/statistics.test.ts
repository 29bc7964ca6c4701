/*
 * Checks the small statistics helpers, together with health functions for recovery readings,
 * metric series and the progress of a pregnancy.
 */
import { expect, it } from 'vitest'
import { pregnancyProgressPercent } from '../health/pregnancyProgress'
import { flattenMetricSeries, isFreshDate } from '../health/recoverySignals'
import { circularMinuteDistance, clamp, isPositiveNumber, mean, median, sleepTimingDistance } from './statistics'

it('measures the shorter way round the clock', () => {
  // 1430 and 10 lie 1420 minutes apart one way and 1440 - 1420 = 20 the other. 720 is half a day,
  // the greatest distance there can be.
  expect([circularMinuteDistance(1430, 10), circularMinuteDistance(0, 720)]).toEqual([20, 720])
  // Falling asleep differs by 90 minutes across midnight and waking by 30, which makes 60 on
  // average.
  expect(sleepTimingDistance({ start: 1380, end: 420 }, { start: 30, end: 450 })).toBe(60)
})

it('finds the middle of a list and leaves the list alone', () => {
  const numbers = [4, 10, 3, 2]
  // Sorted, the four numbers are 2, 3, 4, 10 with their middle at index 1.5, so the median is the
  // mean of 3 and 4.
  expect([median(numbers), median([3, 1, 2]), median([]), mean([1, 2])]).toEqual([3.5, 2, Number.NaN, 1.5])
  expect(numbers).toEqual([4, 10, 3, 2])
})

it('limits and tests numbers', () => {
  expect([clamp(1.7), clamp(-3), clamp(-0.2, 0, 1), clamp(0.4, 0, 1)]).toEqual([1, -1, 0, 0.4])
  expect([0.5, 0, null, undefined, Number.NaN, Infinity, '5'].filter(isPositiveNumber)).toEqual([0.5])
})

it('takes a reading of today or yesterday as fresh', () => {
  // In a leap year the day before 1 March is 29 February. The day after the reference date isn't
  // fresh.
  const dates = ['2024-02-28', '2024-02-29', '2024-03-01', '2024-03-02']
  expect(dates.filter((date) => isFreshDate(date, '2024-03-01'))).toEqual(['2024-02-29', '2024-03-01'])
})

it('gives the series of each source the span of the whole history', () => {
  const source = (key: string) => ({ key, label: null, connectedService: null, dataOriginPackageName: null })
  const span = { fromOn: '2024-03-01', throughOn: '2024-03-10' }
  const history = { ...span, source: source('all'), points: [] }
  const series = [
    { source: source('watch'), points: [] },
    { source: source('ring'), points: [] },
  ]
  // Without separate series, the history itself stands as the only one.
  expect(flattenMetricSeries({ ...history, series: [] })).toEqual([history])
  expect(flattenMetricSeries({ ...history, series })).toEqual(series.map((entry) => ({ ...span, ...entry })))
})

it('counts a pregnancy as 40 weeks', () => {
  // 20 weeks and 3 days are 143 of 280 days; 41 weeks and 2 days would be 289 and are capped at
  // 100.
  expect([pregnancyProgressPercent(20, 3), pregnancyProgressPercent(41, 2)]).toEqual([(143 / 280) * 100, 100])
})
