/*
 * Checks the bars, wording and plan comparisons of the progress presenter, and the choice of the
 * week to review. The builders fill a complete record with plain defaults, so a case states just
 * the fields it is about. Most cases go through present, which fixes the window and uses English
 * formatting; the expected texts therefore depend on the English messages too.
 */
import { describe, expect, it } from 'vitest'
import type { EnduranceProgressRecord, EnduranceWeekSummary, RunningPlan } from '@/contract/reads/enduranceProgress'
import { englishFormatting } from '@tests/support/exerciseHistories'
import { sportOf } from '@tests/support/madeUpTracks'
import {
  elapsedPaceLabel,
  EnduranceProgressPresenter,
  type ProgressGrouping,
  type ProgressMetric,
} from './enduranceProgressPresenter'
import { enduranceReviewWeek } from './enduranceReviewWeek'

const lastWeek = '2026-03-02'
const thisWeek = '2026-03-09'
/**
 * One argument makes an exact target, two make a span; the comparison words these differently.
 */
const range = (lower: number, upper = lower) => ({ lower, upper })

/**
 * Three sessions, each with distance, elapsed time and load, so coverage counts as complete unless
 * a case lowers one of the counts.
 */
const week = (startsOn: string, metres: number, change: Partial<EnduranceWeekSummary> = {}): EnduranceWeekSummary => ({
  startsOn,
  sessions: 3,
  activeDays: 3,
  recordedDistanceMeters: metres,
  longestRunMeters: metres,
  recordedElapsedSeconds: 5400,
  recordedMovingSeconds: null,
  recordedElevationGainMeters: null,
  elapsedPaceSecondsPerKm: null,
  movingPaceSecondsPerKm: null,
  recordedLoad: 420,
  sessionsWithDistance: 3,
  sessionsWithElevation: 0,
  sessionsWithMovingTime: 0,
  sessionsWithElapsedTime: 3,
  sessionsWithLoad: 3,
  recordIds: [],
  ...change,
})

function planOf(startsOn: string, change: Partial<RunningPlan['weeks'][number]>): RunningPlan {
  const outcomes = {
    plannedSessions: 1,
    matchedSessions: 0,
    overdueSessions: 0,
    completedWithoutRecord: 0,
    skippedSessions: 0,
  }
  const planWeek = {
    ...outcomes,
    startsOn,
    partialSessions: 0,
    substitutedSessions: 0,
    upcomingSessions: 1,
    distanceMeters: null,
    durationSeconds: null,
    longestRunMeters: null,
    sessionsWithDistance: 1,
    sessionsWithDuration: 0,
    recordedDistanceMeters: null,
    recordedSessions: 0,
    extraRecordedSessions: 0,
    ...change,
  }
  // The presenter compares with a plan only if it has at least one block, so the weeks alone would
  // not be enough here.
  const block = { ...outcomes, planId: 1, title: 'Plan', startsOn, endsOn: null, dueSessions: 0, matchedDueSessions: 0 }
  return { throughOn: '2026-04-01', sessions: [], weeks: [planWeek], blocks: [block], morePlansAvailable: false }
}

function present(
  progress: Partial<EnduranceProgressRecord>,
  metric: ProgressMetric = 'distance',
  grouping: ProgressGrouping = 'week',
) {
  const insights = {
    progress: { activities: [], weeks: [], ...progress },
    fromOn: '2025-12-22',
    throughOn: '2026-03-11',
  }
  return new EnduranceProgressPresenter(insights, englishFormatting, metric, grouping)
}

describe('the bars', () => {
  // The top leaves at least a tenth of headroom and lands on half a power of ten. For 42.3 km the
  // step is 5, and 46.53 rounds up to 50. With 0 m the scale starts from 1 km, so 1.1 rounds up to
  // 1.5.
  it.each([
    [42_300, 50],
    [8000, 9],
    [10_000, 15],
    [50_000, 55],
    [120_000, 150],
    [0, 1.5],
  ])('give %i m a scale up to %d km', (metres, maximum) => {
    expect(present({ weeks: [week(lastWeek, metres)] }).maximum).toBe(maximum)
  })

  // The lower end of the planned range counts, here 10 km. A total stacks it, 20 + 10 = 30, while
  // a longest run of 8 km is topped up by 2 and one of 12 km by nothing.
  it.each([
    ['distance', 20_000, { extension: 10, extent: 30 }],
    ['longest', 8000, { extension: 2, extent: 10 }],
    ['longest', 12_000, { extension: 0, extent: 12 }],
  ] as const)('add what is still planned to a %s of %i m', (metric, metres, bar) => {
    const left = range(10_000, 14_000)
    const plan = planOf(thisWeek, { upcomingDistanceMeters: left, upcomingLongestRunMeters: left })
    expect(present({ weeks: [week(thisWeek, metres)], plan }, metric).periods[0]?.bar).toMatchObject(bar)
  })

  // The recorded week has no sessions and nothing left to do, so it is missing; the coming week
  // has no value either, but its plan keeps it from being missing. The plan gives no duration, so
  // the time metric leaves the coming week out.
  it('reach into coming weeks only where the plan speaks of the metric', () => {
    const progress = {
      weeks: [week(thisWeek, 0, { sessions: 0 })],
      plan: planOf('2026-03-16', { upcomingDistanceMeters: range(5000) }),
    }
    expect(present(progress).periods).toMatchObject([
      { value: null, missing: true, isCurrent: true },
      { value: null, missing: false, bar: { extent: 5 } },
    ])
    expect(present(progress, 'time')).toMatchObject({ comparePlan: false, periods: { length: 1 }, windowWeeks: 12 })
    expect(present(progress, 'distance', 'month')).toMatchObject({ comparePlan: false, periods: [] })
  })

  // A load of 420 divided by 60 gives 7. The zones add up to 1800 + 3600 = 5400 seconds, or 1.5
  // hours, and those without time give no fact.
  it('show load in hours times effort, and zones as parts of a bar', () => {
    const weeks = [week(lastWeek, 0, { zoneSeconds: [0, 1800, 0, 3600, 0, 0], sessionsWithZones: 2 })]
    expect(present({ weeks }, 'load').periods[0]?.recorded).toBe('7 points')
    expect(present({ weeks }, 'zones').periods[0]).toMatchObject({
      value: 1.5,
      facts: ['Zone 1: 0:30', 'Zone 3: 1:00', 'Heart rate on 2 of 3 sessions'],
    })
  })
})

// 9960 m falls 40 m short, which is under the smallest difference named. Exactly 12,000 m still
// counts as within the range. The last two rows lack a measurement on one side, so no difference
// is given.
it.each([
  [week(lastWeek, 9960), range(10_000, 12_000), 1, 'Less than 0.1 km below plan'],
  [week(lastWeek, 13_500), range(10_000, 12_000), 1, '1.5 km above plan'],
  [week(lastWeek, 12_000), range(10_000, 12_000), 1, 'Within the planned range'],
  [week(thisWeek, 10_000), range(10_000), 1, 'As planned so far'],
  [week(lastWeek, 5000, { sessionsWithDistance: 2 }), range(10_000), 1, 'Some sessions lack this measurement'],
  [week(lastWeek, 5000), range(10_000), 2, 'The plan doesn’t give a value for every workout'],
])('compares a week with its plan: %#', (recorded, distanceMeters, plannedSessions, comparison) => {
  const [period] = present({
    weeks: [recorded],
    plan: planOf(recorded.startsOn, { distanceMeters, plannedSessions }),
  }).periods
  expect(period?.comparison).toContain(comparison)
  // Where sessions lack a measurement, the comparison already says so, and the separate note must
  // stay away.
  expect(period?.coverageNote).toBeNull()
})

it.each([
  ['running', 'Pace including pauses'],
  ['cycling', 'Average speed · including pauses'],
])('says of %s that its average holds the pauses', (sport, label) =>
  expect(elapsedPaceLabel(sportOf(sport), englishFormatting.text)).toBe(label),
)

// On 2026-03-11 the week from 2026-03-09 is still running, so the one before it is reviewed. Two
// times for three sessions are not enough to call it measured.
it('reviews the last full week, which is measured only when every session has a time', () => {
  const review = (weeks: EnduranceWeekSummary[]) => enduranceReviewWeek({ weeks }, '2026-03-11')
  expect(review([week('2026-02-23', 1), week(lastWeek, 2), week(thisWeek, 3)])).toMatchObject({
    startsOn: lastWeek,
    endsOn: '2026-03-08',
    week: { recordedDistanceMeters: 2 },
    previous: { recordedDistanceMeters: 1 },
    measured: true,
  })
  expect(review([week(lastWeek, 2, { sessionsWithElapsedTime: 2 })]).measured).toBe(false)
  expect(review([])).toMatchObject({ week: null, measured: false })
})
