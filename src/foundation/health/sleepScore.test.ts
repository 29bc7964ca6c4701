/*
 * Checks which stage codes count as known or asleep, and how scores are laid out by date.
 */
import { expect, it } from 'vitest'
import { dailyScoreSeries } from './sleepScore'
import { isAsleepStage, isKnownSleepStage } from './sleepStages'

it('tells known and asleep stages', () => {
  const stages = [0, 1, 2, 3, 4, 5, 6, 7, 8, '2']
  expect(stages.filter(isKnownSleepStage)).toEqual([1, 2, 3, 4, 5, 6, 7])
  expect(stages.filter(isAsleepStage)).toEqual([2, 4, 5, 6])
})

// The first instant is already 10 March in UTC but counts for the 9th. Of two records for the 8th
// the later in the list wins, and its 0 remains a score.
it('gives each day the score whose own time states that date', () => {
  const series = dailyScoreSeries(
    [
      { recordedAt: '2024-03-09T23:30:00-05:00', score: 40 },
      { recordedAt: '2024-03-08T22:00:00Z', score: 70 },
      { recordedAt: '2024-03-08T23:00:00Z', score: 0 },
    ],
    '2024-03-10T07:30:00+01:00',
  )
  expect(series).toHaveLength(14)
  expect(series[0]).toEqual({ date: '2024-02-26', score: null })
  expect(series.slice(-3)).toEqual([
    { date: '2024-03-08', score: 0 },
    { date: '2024-03-09', score: 40 },
    { date: '2024-03-10', score: null },
  ])
})
