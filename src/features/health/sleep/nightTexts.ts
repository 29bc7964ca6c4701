/*
 * Puts a night into words: one line that sums it up, and lists of labelled facts about it and its
 * heart rate. Values that were not measured are left out of the lists instead of being shown as
 * zero, so the lists vary in length. `SleepFormatter` writes the numbers and dates, and the
 * score's figure and window come from the score breakdown module.
 */
import type { SleepScore } from '@/contract/reads/sleep'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import { awakeMinutes, type OverviewNight } from '@/foundation/health/sleepNight'
import { sleepScoreFigure, sleepScoreWindow } from './scoreBreakdown'
import type { SleepFormatter } from './sleepFormatter'

interface Fact {
  readonly label: string
  readonly value: string
  readonly detail?: string
}

export function nightSummary({ date, main, score }: OverviewNight, formatter: SleepFormatter, text: TextFunction) {
  // The figure is a string, so a score of 0 becomes '0', which is truthy and is still shown. Only
  // a null score leads to the text for no score.
  const figure = sleepScoreFigure(score)
  const scoreText = figure ? text('sleep.overview.scoreValue', { score: figure }) : text('sleep.overview.noScore')
  return [formatter.nightDate(date), formatter.periodDuration(main), scoreText].join(' · ')
}

export function nightFacts({ main, score }: OverviewNight, formatter: SleepFormatter, text: TextFunction): Fact[] {
  const facts: Fact[] = []
  const awake = awakeMinutes(main)
  // Compared with null on purpose: zero minutes awake is a measurement and gets its fact.
  if (awake !== null) facts.push({ label: text('sleep.overview.recordedAwake'), value: formatter.duration(awake) })
  if (score.recentAverageMinutes !== null) {
    const { from, through, count } = sleepScoreWindow(score)
    // The count is that of the recorded nights, which can be fewer than the days between the two
    // dates.
    const window = { count, from: formatter.nightDate(from, true), through: formatter.nightDate(through, true) }
    facts.push({
      label: text('sleepScore.average'),
      value: formatter.duration(score.recentAverageMinutes),
      detail: text('sleep.overview.averageWindow', window),
    })
  }
  if (score.heartRate) {
    facts.push({
      label: text('sleepScore.heartRate'),
      value: `${formatter.number(score.heartRate.observed.averageBpm)} bpm`,
      detail: text('sleep.overview.heartRateCoverage', { percent: formatter.number(score.heartRate.coveragePercent) }),
    })
  }
  return facts
}

export function heartRateFacts(
  { observed, coveragePercent, baselineBpm, baselineNights }: NonNullable<SleepScore['heartRate']>,
  formatter: SleepFormatter,
  text: TextFunction,
): Fact[] {
  const range = `${formatter.number(observed.minimumBpm)}–${formatter.number(observed.maximumBpm)} bpm`
  const facts = [
    { label: text('sleepScore.heartRateRange'), value: range },
    { label: text('sleepScore.coverage'), value: `${formatter.number(coveragePercent)}%` },
  ]
  // Without a baseline the range and the coverage still stand on their own.
  if (baselineBpm === null) return facts
  const usual = `${formatter.number(baselineBpm)} bpm · ${baselineNights} ${text('sleepScore.nightsUnit')}`
  return [...facts, { label: text('sleepScore.baseline'), value: usual }]
}
