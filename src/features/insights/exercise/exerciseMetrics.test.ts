import { expect, it } from 'vitest'
import { englishFormatting, historyOf, inMarch } from '@tests/support/exerciseHistories'
import { ExerciseMetrics } from './exerciseMetrics'
import { valueAxis } from './seriesChart'

const squats = (...weights: number[]) =>
  new ExerciseMetrics(
    historyOf('back_squat', ...weights.map((weight, index) => inMarch(2 ** index, [{ weight, repetitions: 5 }]))),
    englishFormatting,
  )
const firstSetup = (metrics: ExerciseMetrics) =>
  metrics.metric('weight', metrics.metric('weight')?.comparisonOptions[0]?.key)

it.each([
  [[60], null],
  [[60, 60.04], null],
  [[60, 62.5], '+2.5 kg since the first entry'],
  [[62.5, 60], '-2.5 kg since the first entry'],
])('tells the change within one setup from %j', (weights, change) => {
  expect(firstSetup(squats(...weights))?.changeDescription).toBe(change)
  expect(squats(...weights).metric('weight')?.changeDescription).toBeNull()
})

it('tells a change of grade by both grades', () => {
  const history = historyOf('bouldering', inMarch(2, [{ boulder_grade: 6 }]), inMarch(9, [{ boulder_grade: 8 }]))
  const metric = new ExerciseMetrics(history, englishFormatting).initialMetric
  expect(metric?.changeDescription).toBe('6A → 6B')
  expect(metric?.chart.ticks.map(({ label }) => label)).toEqual(['6A', '6A+', '6B'])
})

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
  expect(names).toEqual([expect.stringMatching(/Beastmaker 1000(?!.*__)/)])
})

it('places sets by their turn, sessions by their time, and a single point in the middle', () => {
  const places = (metric: ReturnType<typeof firstSetup>) => metric?.chart.points.map(({ x }) => Math.round(x))
  expect(places(squats(60, 61, 62).metric('weight'))).toEqual([0, 50, 100])
  expect(places(firstSetup(squats(60, 61, 62)))).toEqual([0, 33, 100])
  expect(places(firstSetup(squats(60)))).toEqual([50])
})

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
