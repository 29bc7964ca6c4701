/*
 * Checks how MovementProgressSchema reads an answer with parts left out, and how long a
 * commitment's history may be. The constants make up one valid answer; `progress` joins them and
 * lets a case replace top-level fields. The first case compares the parsed result with the
 * filled-in values, the second compares the issue texts from `parseIssues`, which begin with the
 * path of the refused field.
 */
import { expect, it } from 'vitest'
import { parseIssues } from '@/contract/records/parseIssues'
import { MovementProgressSchema } from './movementProgress'

const week = { startOn: '2026-03-02', endOn: '2026-03-08' }
const threshold = { operator: 'minimum', value: 3, lowerValue: null, upperValue: null }

/**
 * Partway through its week: 2 of at least 3 sessions, so `in_progress`, with 3 days left from 5 to
 * 8 March. It has no `history`, which the last case adds.
 */
const commitment = {
  key: 'goal:4:sessions',
  label: 'Three sessions',
  status: 'active',
  owner: { kind: 'goal', goalId: 4, indicatorKey: 'sessions', latestRevisionId: 2, appliedRevisionId: 2 },
  linkedGoals: [],
  rule: null,
  definition: null,
  movement: {
    value: 2,
    threshold,
    unitCode: null,
    evaluation: 'in_progress',
    window: { ...week, periodEndOn: '2026-03-08', periodComplete: false },
    daysRemaining: 3,
    contributions: [],
    buckets: [],
    issues: [{ code: 'missing_field', count: 1 }],
  },
  goalEvaluation: null,
  effectiveFromOn: null,
  timezone: 'Europe/Zurich',
  userProgramId: null,
  userProgramPhaseId: null,
  scheduled: [],
}
const period = {
  ...week,
  label: 'Three sessions',
  applicability: 'full',
  evaluation: 'met',
  value: 3,
  threshold,
  unitCode: null,
  allowedShortfall: 0,
  recorded: true,
  goalRevisionId: 2,
  targetRevisionId: null,
}
const race = {
  distanceMeters: 10_000,
  goalId: 4,
  title: 'City run',
  status: 'active',
  startsOn: null,
  raceOn: '2026-05-01',
}

/**
 * `change` is spread last, so it replaces whole fields and doesn't merge into them. `activity` and
 * `sports` have to stay absent here, or the first case would no longer test their defaults.
 */
const progress = (change: object = {}) => ({
  contractVersion: 1,
  generatedAt: '2026-03-05T08:00:00Z',
  timezone: 'Europe/Zurich',
  fromOn: '2026-01-05',
  throughOn: '2026-03-05',
  commitments: [commitment],
  preferences: { visualizations: null, exerciseCodes: null },
  presentation: {
    visualizations: ['activity'],
    exerciseCodes: [],
    automaticVisualizations: true,
    automaticExercises: true,
  },
  running: { activities: [], weeks: [], races: [race] },
  trainingZones: [],
  scalarTargets: [],
  ...change,
})

it('reads as empty what the server leaves out', () => {
  const read = MovementProgressSchema.parse(progress())
  expect(read).toMatchObject({
    commitments: [commitment],
    activity: { sessions: [], weeks: [] },
    sports: { cohorts: [], omittedCohorts: 0, projects: [], omittedProjects: 0, exerciseChoices: [] },
    running: { races: [{ targetTimeSeconds: null }] },
  })
})

it('keeps a year of a commitment at most', () => {
  // Each entry is the same `period` object, so only the count differs between the calls: 12
  // entries pass, 13 are refused.
  const issues = (length: number) =>
    parseIssues(
      MovementProgressSchema,
      progress({ commitments: [{ ...commitment, history: Array.from({ length }, () => period) }] }),
    )
  expect(issues(12)).toEqual([])
  expect(issues(13)).toEqual([expect.stringMatching(/^commitments\.0\.history: /)])
})
