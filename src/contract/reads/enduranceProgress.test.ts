/*
 * Checks two limits of the endurance progress schema through `parseIssues`: how many heart-rate
 * zones an activity carries and how many weeks stand behind an average load. The fixtures are
 * valid apart from the part that a case replaces, so an issue can be traced to that part.
 */
import { expect, it } from 'vitest'
import { parseIssues } from '@/contract/records/parseIssues'
import { EnduranceProgressRecordSchema } from './enduranceProgress'

const activity = {
  recordId: 1,
  instanceIds: [2],
  occurredAt: '2026-03-01T08:00:00Z',
  date: '2026-03-01',
  kind: 'easy',
  distanceMeters: 5000,
  elapsedSeconds: 1800,
  movingSeconds: null,
  elevationGainMeters: null,
  elapsedPaceSecondsPerKm: 360,
  movingPaceSecondsPerKm: null,
  elapsedPaceDistanceMeters: 5000,
  movingPaceDistanceMeters: 0,
  recordedLoad: null,
  loadDurationSeconds: 0,
  incompleteFields: [],
}
const loadComparison = {
  weekStartsOn: '2026-03-02',
  thisWeekLoad: null,
  averageLoad: null,
  averageWeeks: 4,
  sessions: 0,
  sessionsWithLoad: 0,
}

// The array of five is refused as a whole, so there is one issue, and its path ends at
// `zoneSeconds` and not at an element.
it.each([
  { zoneSeconds: null, issues: [] },
  { zoneSeconds: [0, 1, 2, 3, 4, 5], issues: [] },
  { zoneSeconds: [1, 2, 3, 4, 5], issues: [expect.stringMatching(/^activities\.0\.zoneSeconds: /)] },
])('wants all six heart-rate zones or none: $zoneSeconds', ({ zoneSeconds, issues }) => {
  const record = { activities: [{ ...activity, zoneSeconds }], weeks: [] }
  expect(parseIssues(EnduranceProgressRecordSchema, record)).toEqual(issues)
})

it('compares the load with four weeks at most', () => {
  const issues = (averageWeeks: number) =>
    parseIssues(EnduranceProgressRecordSchema, {
      activities: [],
      weeks: [],
      loadComparison: { ...loadComparison, averageWeeks },
    })
  expect(issues(4)).toEqual([])
  expect(issues(5)).toHaveLength(1)
})
