/*
 * Checks what a metric tells about its series: the change since the first entry, the names of
 * setups, the places of the points, the axis and the thinning of long histories. Most cases run on
 * a back squat whose weights are the only thing that varies, so all sets belong to one setup.
 */
import { expect, it } from 'vitest'
import { englishFormatting, historyOf, inMarch } from '@tests/support/exerciseHistories'
import { ExerciseMetrics } from './exerciseMetrics'
import { valueAxis } from './seriesChart'

/**
 * The workouts fall on days 1, 2, 4 and so on. The uneven gaps make spacing by time
 * distinguishable from spacing by turn.
 */
const squats = (...weights: number[]) =>
  new ExerciseMetrics(
    historyOf('back_squat', ...weights.map((weight, index) => inMarch(2 ** index, [{ weight, repetitions: 5 }]))),
    englishFormatting,
  )
/**
 * Asks twice: first for the options of the metric, then for the metric narrowed to the first of
 * them.
 */
const firstSetup = (metrics: ExerciseMetrics) =>
  metrics.metric('weight', metrics.metric('weight')?.comparisonOptions[0]?.key)

// One entry has nothing to compare with, and 0.04 kg is too little to be told as a change.
it.each([
  [[60], null],
  [[60, 60.04], null],
  [[60, 62.5], '+2.5 kg since the first entry'],
  [[62.5, 60], '-2.5 kg since the first entry'],
])('tells the change within one setup from %j', (weights, change) => {
  expect(firstSetup(squats(...weights))?.changeDescription).toBe(change)
  // Without a chosen setup no change is given, even if the weights differ.
  expect(squats(...weights).metric('weight')?.changeDescription).toBeNull()
})

it('tells a change of grade by both grades', () => {
  const history = historyOf('bouldering', inMarch(2, [{ boulder_grade: 6 }]), inMarch(9, [{ boulder_grade: 8 }]))
  const metric = new ExerciseMetrics(history, englishFormatting).initialMetric
  expect(metric?.changeDescription).toBe('6A → 6B')
  // The axis also names 6A+, the grade between the two, though nobody climbed it here.
  expect(metric?.chart.ticks.map(({ label }) => label)).toEqual(['6A', '6A+', '6B'])
})

// The set has no repetitions, which is what makes its setup incomplete.
it('names a setup, and says when it is incomplete', () => {
  const history = historyOf('back_squat', inMarch(2, [{ weight: 60, set_role: 'working' }]))
  const metric = firstSetup(new ExerciseMetrics(history, englishFormatting))
  expect(metric?.pointLabel(0)).toMatch(/2026.* · 60 kg · Standard version · Set type: Normal · Incomplete details$/)
  expect(metric?.comparisonNote).toBe('Details of the setup are missing. Single sets are shown.')
})

it('names a hold by its board, never by its code', () => {
  const board = { hangboard_model: 'beastmaker_1000', hangboard_hold_left: 'beastmaker_1000__four20__0' }
  const metrics = new ExerciseMetrics(
    historyOf('hangboard_repeaters', inMarch(2, [{ hang_duration: 7 }], board)),
    englishFormatting,
  )
  const names = metrics.metric('hang_duration')?.comparisonOptions.map(({ label }) => label)
  // The lookahead rejects a label in which the double underscore of the raw code follows the
  // board's name.
  expect(names).toEqual([expect.stringMatching(/Beastmaker 1000(?!.*__)/)])
})

// By turn, three sets stand at 0, 50 and 100. By time, day 2 lies one third of the way from day 1
// to day 4, hence 33.
it('places sets by their turn, sessions by their time, and a single point in the middle', () => {
  const places = (metric: ReturnType<typeof firstSetup>) => metric?.chart.points.map(({ x }) => Math.round(x))
  expect(places(squats(60, 61, 62).metric('weight'))).toEqual([0, 50, 100])
  expect(places(firstSetup(squats(60, 61, 62)))).toEqual([0, 33, 100])
  expect(places(firstSetup(squats(60)))).toEqual([50])
})

// Equal values still get an axis with some height, 58 to 62 around 60, and values from 0 up never
// push it below 0. Bars start at 0 whatever the values, so 30 and 45 give 0 to 60. Whole steps
// turn a step of 0.5 into 1.
it.each([
  [[88, 99], {}, { low: 85, high: 100, step: 5 }],
  [[60, 60], {}, { low: 58, high: 62, step: 2 }],
  [[0, 5], {}, { low: 0, high: 6, step: 2 }],
  [[0, 0], { bars: true }, { low: 0, high: 0.5, step: 0.5 }],
  [[0, 0], { bars: true, wholeSteps: true }, { low: 0, high: 1, step: 1 }],
  [[30, 45], { bars: true }, { low: 0, high: 60, step: 20 }],
])('finds a round axis for %j %o', (values, options, axis) => {
  expect(valueAxis(values, options)).toEqual(axis)
})

it('draws one mark for a session or a week of a long history, up to the latest set', () => {
  // Sessions are two days apart from the last day of 2021, so 900 of them reach into 2026.
  const day = (index: number) => new Date(Date.UTC(2021, 11, 31) + index * 2 * 86_400_000).toISOString()
  const years = (sessions: number) => {
    const occurrences = Array.from({ length: sessions }, (_, index) => ({
      ...inMarch(1, [
        { weight: 60, repetitions: 5 },
        { weight: 80, repetitions: 5 },
        { weight: 50, repetitions: 5 },
      ]),
      occurredAt: day(index),
      sessionId: index,
    }))
    return new ExerciseMetrics(historyOf('back_squat', ...occurrences), englishFormatting).metric('weight')
  }
  const marks = (sessions: number) => years(sessions)?.drawn.series.points.map(({ value }) => value) ?? []
  // Ten sessions keep a mark for each of their 30 sets, 100 sessions get one mark each, and 900
  // sessions span 1,798 days, which touch 258 weeks.
  expect([marks(10), marks(100), marks(900)].map(({ length }) => length)).toEqual([30, 100, 258])
  // A mark shows the heaviest set, 80, but the last one shows the latest set, 50, so that the line
  // ends at the current value.
  expect([marks(100)[0], marks(100).at(-1)]).toEqual([80, 50])
  expect([years(900)?.firstDateLabel, years(900)?.latestDateLabel].join()).toMatch(/2021.*2026/)
  expect(years(900)?.latestValue).toBe(50)
})
