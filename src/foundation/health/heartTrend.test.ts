/*
 * Checks the trends of single readings and of daily averages against small histories whose means
 * can be worked out by hand. The helpers list values from the newest day back, while the points of
 * a trend run from the oldest day to today, so `lastTrends` shows the day before yesterday,
 * yesterday and today.
 */
import { expect, it } from 'vitest'
import { daysAgo, heartOf, readingOf, sourceNamed, today } from '@tests/support/recoveryEvidence'
import { dailyTrendSeries, heartTrendSeries } from './heartTrend'

const lastTrends = (series: { points: readonly { trend: number | null }[] } | null) =>
  series?.points.slice(-3).map(({ trend }) => trend)

it('draws a trend from four values within seven days', () => {
  // Yesterday's trend is (50 + 52 + 54 + 56) / 4 = 53, and today's is 272 / 5 = 54.4. The day
  // before has three values and gets none. The range without a value counts as a recorded day but
  // not towards the average.
  const series = heartTrendSeries(heartOf(60, 50, 52, 54, 56, readingOf(20, null, { lower: 40, upper: 50 })), 4)
  expect(series).toMatchObject({ fromOn: daysAgo(27), throughOn: today, recordedDays: 6, averageDays: 5 })
  expect(series.points).toHaveLength(28)
  expect(lastTrends(series)).toEqual([null, 53, 54.4])
  expect(series.average?.value).toBe(54.4)
})

it('breaks the trend where the source changes, and gives no average of two sources', () => {
  const ring = sourceNamed('Ring')
  const ringPoints = [0, 1, 2, 3, 4].map((back) => readingOf(back, 70, { source: ring }))
  const watch = heartOf(50, 50, 50, 50, 50, 50)
  // The ring's points come last and so replace the watch's on today and yesterday. Yesterday
  // breaks the trend; today already has five ring values behind it in that source's own series.
  const series = heartTrendSeries(
    {
      ...watch,
      points: [...watch.points, ...ringPoints.slice(0, 2)],
      series: [
        { source: watch.source, points: watch.points },
        { source: ring, points: ringPoints },
      ],
    },
    1,
  )
  expect(lastTrends(series)).toEqual([50, null, 70])
  expect(series.average).toBeNull()
})

it('follows the daily averages of all sources or of one', () => {
  const source = sourceNamed('Ring')
  const daysOf = (...values: number[]) =>
    values.map((value, back) => ({
      date: daysAgo(back + 1),
      value,
      minimum: 1,
      maximum: 99,
      recordings: 1,
      samples: 1,
      sources: [source],
    }))
  const history = { ...heartOf(), daily: { points: daysOf(50, 52, 54, 56), series: [{ source, points: daysOf(70) }] } }
  // The daily values start yesterday, so today has no point and therefore no trend.
  expect(lastTrends(dailyTrendSeries(history, 4))).toEqual([null, 53, null])
  expect(dailyTrendSeries(history, 4, 'Ring')).toMatchObject({ recordedDays: 1, average: 70 })
  // An unknown source gives an empty trend, whereas a history without daily averages gives null.
  expect(dailyTrendSeries(history, 4, 'Strap')).toMatchObject({ recordedDays: 0, average: null })
  expect(dailyTrendSeries(heartOf(50), 4)).toBeNull()
})
