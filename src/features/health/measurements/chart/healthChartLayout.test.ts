// @vitest-environment happy-dom
import { expect, it } from 'vitest'
import { mountWithApp } from '@tests/support/mountWithApp'
import { healthChartLayout, type HealthChartReading, timeAxisLabels } from './healthChartLayout'
import HealthReadingChart from './HealthReadingChart.vue'

/**
 * The day goes in after a zero, so it must have one digit. Noon in UTC puts neighbouring days
 * exactly 24 hours apart.
 */
const on = (day: number, value: number | null, more: Partial<HealthChartReading> = {}): HealthChartReading => ({
  date: `2026-03-0${day}T12:00:00Z`,
  value,
  description: `Day ${day}: ${value}`,
  ...more,
})

// In the first row a tenth of 64 outweighs the spread of 2, so the step is 5. In the last, the air
// below 0.05 would reach down to -0.5, but values from zero up keep the axis from going below
// zero.
it.each([
  [62, 64, [60, 65]],
  [-0.4, 0.3, [-0.5, 0, 0.5]],
  [0.05, 0.3, [0, 0.5]],
])('gives values from %s to %s a round grid', (low, high, ticks) => {
  expect(healthChartLayout([on(1, low), on(2, high)])?.ticks.map(({ value }) => value)).toEqual(ticks)
})

it('draws a single reading only within a stretch of time', () => {
  expect(healthChartLayout([on(2, 60), on(3, null)])).toBeNull()
  expect(healthChartLayout([on(2, 60)], null, { from: on(1, 0).date, through: on(5, 0).date })?.points).toMatchObject([
    { x: 25 },
  ])
})

it('places a range at its middle, and keeps the reference band in view', () => {
  // The axis runs from 0 to 100 here, so the expected percentages equal the values: 10 to 30 has
  // its middle at 20.
  const layout = healthChartLayout([on(1, null, { lower: 10, upper: 30 }), on(2, 20)], { low: 30, high: 90 })
  expect(layout).toMatchObject({
    reference: { from: 30, to: 90 },
    points: [{ y: 20, lower: 10, upper: 30 }, { lower: null }],
  })
})

it('breaks the trend where a day is missing, and draws it through a day without a value', () => {
  // In time order these are days 1, 2 and 4. The first has nothing before it, the second follows
  // after exactly one day, the third after two.
  const layout = healthChartLayout([on(4, 61, { trend: 61 }), on(1, 60, { trend: 60 }), on(2, null, { trend: 60 })])
  expect(layout?.trend.map(({ breakBefore }) => breakBefore)).toEqual([true, false, true])
  expect(layout?.points).toHaveLength(2)
})

// Berlin is one hour ahead of UTC on these days, so 23:30 on 1 March is already 2 March there.
it.each([
  ['2026-03-01T08:00:00Z', '2026-03-01T20:00:00Z', ['09:00', '21:00']],
  ['2026-03-01T20:00:00Z', '2026-03-01T23:30:00Z', ['1 Mar, 21:00', '2 Mar, 00:30']],
  ['2026-03-01T23:30:00Z', '2026-03-09T12:00:00Z', ['2 Mar', '9 Mar']],
])('labels the time from %s to %s in the person’s zone', (first, last, labels) => {
  expect(timeAxisLabels({ first, last }, 'en-GB', 'Europe/Berlin').map(({ label }) => label)).toEqual(labels)
})

it('keeps the chosen reading while others come, and forgets it when it goes', async () => {
  // Two readings share 2 March. The second has the key 2026-03-02T12:00:00Z-1 in the layout, which
  // stays the same when 1 March is put in front, although its index moves from 1 to 2.
  const props = { points: [on(2, 60), on(2, 62), on(3, 64)], label: 'Pulse', locale: 'en-GB', timezone: 'UTC' }
  const chart = mountWithApp(HealthReadingChart, { props })
  const caption = () => chart.get('[role=status]').text()
  await chart.get('[role=slider]').trigger('keydown', { key: 'ArrowLeft' })
  expect(caption()).toBe('Day 2: 62')
  await chart.setProps({ points: [on(1, 58), ...props.points] })
  expect(caption()).toBe('Day 2: 62')
  await chart.setProps({ points: [on(1, 58), on(3, 64)] })
  expect(caption()).toBe('')
})
