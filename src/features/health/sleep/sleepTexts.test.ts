/*
 * Checks the texts and chart data of the sleep views through their public functions, with an
 * English locale, Berlin as the fallback zone and nights built by the support helpers. The tables
 * hold the edges of each rule, such as the last value before a scale grows. Several cases depend
 * on the helpers' fixed `today`, which is 10 March.
 */
import { expect, it } from 'vitest'
import type { SleepScore } from '@/contract/reads/sleep'
import { type SleepIssue, SleepStage } from '@/contract/reads/sleepVocabulary'
import { englishFormatting } from '@tests/support/exerciseHistories'
import { nightOn, nightsOf, overviewOf, periodOn, recordingOf, times, today } from '@tests/support/recoveryEvidence'
import { selectedNightWithinWeek, sevenNightStrip, sleepChartScale, sleepWeekChart } from './nightStrip'
import { scorePointsText, sleepScoreBreakdown, sleepScoreNotice } from './scoreBreakdown'
import { SleepFormatter } from './sleepFormatter'
import { stageTimeline } from './stageTimeline'

const { text } = englishFormatting
const formatter = new SleepFormatter('en-GB', 'Europe/Berlin')

// The three rows reach the same text by different ways: an offset of −4 h that overrides Berlin, a
// different offset at each end, and no offsets, where Berlin's own rules apply. In the last row
// the clocks go back overnight, so 21:10 UTC is 23:10 and 06:00 UTC is 07:00.
it.each([
  ['in another zone', '2026-07-02T03:10:00Z', -14_400, '2026-07-02T11:00:00Z', -14_400, '23:10 – 07:00'],
  ['over a change of the clocks', '2026-03-28T22:10:00Z', 3600, '2026-03-29T05:00:00Z', 7200, '23:10 – 07:00'],
  ['without offsets', '2026-10-24T21:10:00Z', null, '2026-10-25T06:00:00Z', null, '23:10 – 07:00'],
])(
  'writes the times of a night %s',
  (_, startedAt, startZoneOffsetSeconds, endedAt, endZoneOffsetSeconds, expected) => {
    expect(formatter.times({ startedAt, startZoneOffsetSeconds, endedAt, endZoneOffsetSeconds })).toBe(expected)
  },
)

it('keeps the date of a night in every zone, and marks an estimate', () => {
  // Honolulu is behind UTC, so a date read as an instant in that zone would come out as 9 March.
  expect(new SleepFormatter('en-GB', 'Pacific/Honolulu').nightDate(today, true)).toBe('10 Mar')
  expect(formatter.periodDuration(periodOn(today, 450, { asleepMinutes: 200, issues: ['incomplete_stages'] }))).toBe(
    '≈ 7 h 5 min',
  )
})

it('breaks a score into its points', () => {
  const rowsOf = (score: Partial<SleepScore>) => sleepScoreBreakdown(nightOn(today, undefined, score).score)
  const components = { duration: 80, continuity: 70, regularity: 50, shortNight: 10 }
  expect(rowsOf({ components }).map(({ points }) => scorePointsText(points, formatter, text))).toEqual([
    '36 points',
    '31.5 points',
    '5 points',
    '−10 points',
  ])
  // Three rows, not four: without a deduction the short night drops out. Regularity has the same
  // explanation whether or not the score is estimated.
  expect(rowsOf({ estimated: true }).map(({ explanation }) => explanation)).toEqual([
    'sleepScore.estimatedDurationBasis',
    'sleepScore.estimatedContinuityBasis',
    'sleepScore.regularityBasis',
  ])
  expect(rowsOf({ score: null })).toEqual([])
  // Rounds to zero, so the minus has to go as well.
  expect(scorePointsText(-0.01, formatter, text)).toBe('0 points')
})

// With no issues at all the reason itself is told. The other rows list the gravest issue last,
// which a simple choice of the first would get wrong.
it.each<[SleepIssue[], SleepIssue]>([
  [[], 'incomplete_stages'],
  [['incomplete_stages', 'long_period', 'mixed_devices'], 'mixed_devices'],
  [['duration_mismatch', 'conflicting_stages'], 'conflicting_stages'],
])('explains a missing score by the gravest of %j', (issues, told) => {
  const night = nightOn(today, periodOn(today, 450, { issues }), { score: null, reason: 'incomplete_stages' })
  expect(sleepScoreNotice(night)).toEqual({ key: `sleep.overview.issues.${told}` })
})

// The strip of 10 March begins on 4 March. That first day still belongs to it, while the day
// before and the day after each become a new end.
it.each([
  ['2024-03-04', '2024-03-10'],
  ['2024-03-03', '2024-03-03'],
  ['2024-03-11', '2024-03-11'],
])('ends a strip of 10 March, after %s is chosen, on %s', (selected, end) => {
  expect(selectedNightWithinWeek(selected, '2024-03-10')).toBe(end)
})

it('lists seven dates, with or without a night', () => {
  const strip = sevenNightStrip([nightOn('2024-03-01'), nightOn('2024-02-24')])
  // 2024 is a leap year, so 24 February to 1 March is exactly seven days, the five in the middle
  // without a night.
  expect(strip.map(({ night }) => night?.date)).toEqual(['2024-02-24', ...Array.from({ length: 5 }), '2024-03-01'])
  expect(sevenNightStrip([])).toEqual([])
})

// 450 and 451 lie on either side of the step from 480 to 600. The null beside each length shows
// that a missing night does not disturb the scale.
it.each([
  [null, 480, [0, 120, 240, 360, 480]],
  [450, 480, [0, 120, 240, 360, 480]],
  [451, 600, [0, 120, 240, 360, 480, 600]],
  [700, 840, [0, 240, 480, 720]],
  [930, 960, [0, 240, 480, 720, 960]],
])('scales the strip to a longest night of %s minutes', (longest, maximum, ticks) => {
  expect(sleepChartScale([null, longest])).toEqual({ maximum, ticks })
})

it('draws the week against the usual night once that is known', () => {
  const chartOf = (...minutes: number[]) => sleepWeekChart(overviewOf(nightsOf(...minutes)), formatter, text)
  // The night of 600 minutes sets the top, and the usual 450 stands at 450 / 600, or 75 percent.
  expect(chartOf(600, ...times(14, 450))).toMatchObject({ usual: 75, note: 'Usual night: 7 h 30 min' })
  // Two nights are too few for a usual one. The top is then 480, so 360 and 240 minutes give 75
  // and 50, with the newest night last.
  const short = chartOf(240, 360)
  expect(short.usual).toBeNull()
  expect(short.columns.map(({ value }) => value)).toEqual([null, null, null, null, null, 75, 50])
  expect(short.label).toContain('Sun: Not recorded, Mon: 6 h, Tue: 4 h')
})

it('draws short wakings exactly, other stages binned, and gaps across all lanes', () => {
  const { Awake, Deep, Light } = SleepStage
  // The recordings span minutes 0 to 100, so percentages equal minutes. In bins of 5 the waking
  // from 21 to 23 is lost to deep sleep, which therefore runs on to 40; the waking returns as a
  // bar of its own at the end.
  const first = recordingOf(0, 50, [Deep, 0, 21], [Awake, 21, 23], [Deep, 23, 40], [Light, 40, 50])
  const afterClockChange = { ...recordingOf(70, 100), endZoneOffsetSeconds: 3600 }
  // The later recording is passed first, to show that the order of the sessions does not matter.
  // Its end offset is an hour ahead, which is why minute 100 reads 02:40 and not 01:40.
  const chart = stageTimeline([afterClockChange, first], 5, formatter, text)
  expect(chart?.lanes.map(({ label }) => label)).toEqual(['Awake', 'REM', 'Light sleep', 'Deep sleep', 'Unknown'])
  expect(chart?.bars).toEqual([
    { lane: 3, from: 0, to: 40, joined: false },
    { lane: 2, from: 40, to: 50, joined: true },
    { lane: null, from: 50, to: 70, joined: false },
    { lane: 4, from: 70, to: 100, joined: false },
    { lane: 0, from: 21, to: 23 },
  ])
  expect(chart?.labels.map(({ label }) => label)).toEqual(['00:00', '00:50', '02:40'])
  expect(chart?.readout(2).description).toBe('Not recorded · 00:50 to 01:10')
})
