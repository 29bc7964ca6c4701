/*
 * Checks in one mixed list which activity targets are kept, and that the kept ones stay in their
 * order.
 */
import { expect, it } from 'vitest'
import { shownActivityTargets } from './shownActivityTargets'

/**
 * Both periods share the same numbers, so only the period tells a daily target from a weekly one.
 */
const target = (period: 'day' | 'week') =>
  ({ operator: 'minimum', value: 30, lowerValue: null, upperValue: null, period, unit: 'min' }) as const

// Automatic and daily minutes drop out, and so does the energy entry without a target.
it('shows every energy target, and minutes only as a weekly target of their own', () => {
  expect(
    shownActivityTargets([
      { metricCode: 'active_minutes', mode: 'automatic', target: target('week') },
      { metricCode: 'active_energy', mode: 'automatic', target: target('day') },
      { metricCode: 'active_minutes', mode: 'custom', target: target('day') },
      { metricCode: 'active_minutes', mode: 'custom', target: target('week') },
      { metricCode: 'active_energy', mode: 'none', target: null },
    ]),
  ).toEqual([
    { metricCode: 'active_energy', ...target('day') },
    { metricCode: 'active_minutes', ...target('week') },
  ])
})
