/*
 * Checks how elapsed time is worded, how muscles are ranked, how contributions are joined into
 * sessions and how loads become chart positions. Instants are counted in hours from one fixed
 * start, so no result depends on the current time.
 */
import { expect, it } from 'vitest'
import type { MuscleLoadContribution } from '@/contract/records/muscleLoad'
import { inBerlin } from '@tests/support/healthMetrics'
import { contributingSessions, sortMusclesByRemainingLoad, timeSinceTraining } from './muscleRecovery'
import { recoveryChartGeometry } from './recoveryChart'

/**
 * Months count from 0, so this starts on 1 March 2026 at midnight UTC, and after(12) is noon that
 * day.
 */
const after = (hours: number) => new Date(Date.UTC(2026, 2, 1) + hours * 3_600_000).toISOString()

/**
 * The default recordId is the same each time, so contributions fall into one session unless a test
 * overrides it.
 */
const contribution = (more: Partial<MuscleLoadContribution>): MuscleLoadContribution => ({
  recordId: 1,
  instanceId: 1,
  exerciseCode: 'pull_up',
  variantCode: null,
  label: 'Pull-up',
  occurredAt: after(12),
  role: 'primary',
  recordedSets: 3,
  modeledSets: 3,
  workingSets: 3,
  unclassifiedSets: 0,
  effortKnownSets: 0,
  initialLoad: 3,
  remainingLoad: 1,
  ...more,
})

// The cases sit on the borders: a training after the reference time, the last fraction below one
// hour, and both sides of the change from hours to days at 48.
it.each([
  [-1, 'Just now'],
  [0.9, 'Just now'],
  [47.9, '47h ago'],
  [48, '2d ago'],
])('words %s hours since a training', (hours, words) => {
  expect(timeSinceTraining(after(0), after(hours), inBerlin.text)).toBe(words)
})

it('ranks a muscle without data below a rested one', () => {
  // No data must rank below a load of 0, and b and c tie at 2, so their codes decide.
  const muscles = Object.entries({ a: null, d: 0, c: 2, b: 2 }).map(([muscleCode, remainingLoad]) => ({
    muscleCode,
    remainingLoad,
  }))
  expect(sortMusclesByRemainingLoad(muscles).map(({ muscleCode }) => muscleCode)).toEqual(['b', 'c', 'd', 'a'])
})

it('joins the contributions of a session, says each baseline once, and lists the newest first', () => {
  const applied = [
    { kind: 'strength_volume' as const, current: 11, reference: 10, factor: 1.1, sessions: 4, recordIds: [] },
  ]
  // Used by two contributions: the shared baseline should be told once, while the two missing
  // baselines add up to 2.
  const personalization = { applied, withoutBaseline: 1 }
  const activityEstimate = {
    basis: 'attempts' as const,
    durationMinutes: null,
    attempts: 12,
    effort: 7,
    effortAssumed: true,
  }
  // 13:00 at +09:00 is 04:00 UTC and so earlier than the noon of the others, although its text
  // would sort as later. It comes first in the input and must come out last.
  const sessions = contributingSessions(
    [
      contribution({ recordId: 2, occurredAt: '2026-03-01T13:00:00+09:00', modeledSets: 0, activityEstimate }),
      contribution({ personalization }),
      contribution({ personalization, label: 'Row' }),
    ],
    inBerlin,
  )
  expect(sessions).toMatchObject([
    {
      labels: ['Pull-up', 'Row'],
      sets: 6,
      climbing: false,
      details: [expect.stringContaining('+10%'), expect.stringContaining('for 2 contributions')],
    },
    { climbing: true, details: ['12 estimated or recorded attempts · Effort 7/10 assumed'] },
  ])
})

it('scales the load from the window’s start to the forecast’s end, and never to less than five', () => {
  // The axis runs from 0 to 40 hours, which puts hour 30 at 75. The highest load is 2.5, so the
  // scale stays at 5 and loads of 2.5 and 1 land at 50 and 20.
  const view = { windowStartsAt: after(0), asOf: after(30) }
  const history = [
    { at: after(0), load: null },
    { at: after(30), load: 2.5 },
  ]
  const forecast = [
    { at: after(30), load: 2.5 },
    { at: after(40), load: 1 },
  ]
  expect(recoveryChartGeometry({ history, forecast }, view)).toMatchObject({
    nowX: 75,
    points: [
      { x: 0, y: null },
      { x: 75, y: 50 },
      { x: 100, y: 20 },
    ],
  })
  // Without a forecast the axis ends at the present.
  expect(recoveryChartGeometry({ history, forecast: [] }, view).nowX).toBe(100)
})
