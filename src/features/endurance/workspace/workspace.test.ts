/*
 * Covers the small pure functions behind the workspace: which tab and which activity an address
 * opens, and which figures a card shows.
 */
import { expect, it } from 'vitest'
import type { EnduranceActivityRow } from '@/contract/endurance/activities'
import { englishFormatting } from '@tests/support/exerciseHistories'
import { activityFigures } from './activityFigures'
import { openedInstance, shownTab } from './workspaceAddress'

// An old name is translated first, but a tab opens only if it was added. 'constructor' finds an
// inherited member of the alias object, which equals no tab.
it.each([
  ['library', 'workouts'],
  ['train', 'activities'],
  ['progress', 'activities'],
  ['constructor', 'activities'],
  [undefined, 'activities'],
])('opens the view %s of a sport without progress as %s', (view, tab) => {
  expect(shownTab(view, ['workouts'])).toBe(tab)
})

// The detail wins over the recorded number. Zero, leading zeros and words are not taken as ids.
it.each([
  [{ detail: '15', recorded: '3' }, 15],
  [{ recorded: '15' }, 15],
  [{ detail: '0' }, null],
  [{ detail: '007' }, null],
  [{ detail: 'abc' }, null],
])('opens for %j the activity %s', (query, instanceId) => {
  expect(openedInstance(query)).toBe(instanceId)
})

it.each([
  [{ elevationGainMeters: 0, activeEnergyKcal: 0 }, ['5 km', '0 kcal']],
  [{ elapsedSeconds: 1800, elevationGainMeters: 41.6 }, ['5 km', '6:00 /km', '30:00', '42 m']],
  [{ elapsedSeconds: 1800, movingSeconds: 1500 }, ['5 km', '5:00 /km', '25:00']],
])('shows of %j only what is known', (known, values) => {
  // Everything but the distance starts as unknown. With 1800 s the pace is 6:00 /km, and 41.6 m is
  // rounded to 42.
  const activity: EnduranceActivityRow = {
    recordId: 1,
    instanceId: 1001,
    exerciseCode: 'easy_run',
    title: 'Run',
    occurredAt: '2026-03-04T07:00:00Z',
    date: '2026-03-04',
    sourceLabel: null,
    distanceMeters: 5000,
    elapsedSeconds: null,
    movingSeconds: null,
    elevationGainMeters: null,
    activeEnergyKcal: null,
    ...known,
  }
  expect(activityFigures(activity, { speedDisplay: 'pace' }, englishFormatting).map(({ value }) => value)).toEqual(
    values,
  )
})
