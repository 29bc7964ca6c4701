/*
 * Checks the headline, scale and plot of the activity chart over one fixed week. That week is
 * exactly the seven days that the headline looks at, so headline and bar cover the same sessions.
 */
import { expect, it } from 'vitest'
import type { MovementActivity } from '@/contract/reads/movementProgress'
import { englishFormatting } from '@tests/support/exerciseHistories'
import { ActivityChart, type ActivityMetric } from './activityChart'

import '@tests/support/mountWithApp'

const amount = (value: number | null) => (value === null ? null : { value, lower: null, upper: null })
const session = (date: string, minutes: number | null, energy: number | null) => ({
  recordId: 1,
  date,
  occurredAt: date,
  title: 'Run',
  mixedDomains: false,
  minutes: amount(minutes),
  energy: amount(energy),
})
/**
 * The chart takes no more than the two dates from a week and counts the sessions itself, so these
 * zeros do not affect the results.
 */
const week = {
  startsOn: '2026-03-02',
  endsOn: '2026-03-08',
  sessions: 0,
  activeDays: 0,
  minutes: null,
  energy: null,
  sessionsWithMinutes: 0,
  sessionsWithEnergy: 0,
  recordIds: [],
}
/**
 * Fits the minutes chart only: for energy the chart looks for active_energy by day and finds no
 * target.
 */
const target = {
  targetId: 1,
  metricCode: 'active_minutes',
  label: '',
  unit: 'min',
  unitCode: 'min',
  operator: 'range',
  value: null,
  lowerValue: 150,
  upperValue: 300,
  period: 'week',
} as const
const chartOf = (metric: ActivityMetric, ...sessions: MovementActivity['sessions']) =>
  new ActivityChart(
    { fromOn: week.startsOn, throughOn: week.endsOn, activity: { sessions, weeks: [week] }, scalarTargets: [target] },
    metric,
    englishFormatting,
  )

const twoOnOneDay = [session('2026-03-03', 30, 301), session('2026-03-03', 20, 100)]
const unmeasured = session('2026-03-03', null, null)

// Energy of 301 and 100 on one day makes 401, which needs a scale of 420 in steps of 20. An
// unmeasured session on a second day halves that to 200.5, now a lower bound. For minutes the
// target's 300 sets the scale, not the 50 recorded.
it.each<[ActivityMetric, MovementActivity['sessions'], string, number]>([
  ['energy', twoOnOneDay, '400 kcal', 420],
  ['energy', [...twoOnOneDay, { ...unmeasured, date: '2026-03-04' }], '≥ 200 kcal', 220],
  ['minutes', [...twoOnOneDay, unmeasured], '≥ 50 min', 300],
  ['sessions', [...twoOnOneDay, unmeasured], '3 sessions', 4],
  ['sessions', [unmeasured], '1 session', 1],
])('tells %s of case %# with its scale', (metric, sessions, headline, scale) => {
  expect(chartOf(metric, ...sessions)).toMatchObject({ headline, scale })
})

// The band runs from 150 to 300 on a scale of 300, hence 50 to 100 percent. A week without
// sessions cannot be chosen.
it('draws an unmeasured week as unknown but lets it be chosen, under the band of its target', () => {
  expect(chartOf('minutes', unmeasured).plot).toMatchObject({
    columns: [{ value: null, unknown: 'dash', disabled: false }],
    target: { from: 50, to: 100 },
  })
  expect(chartOf('energy').plot).toMatchObject({ columns: [{ disabled: true }], target: undefined })
})
