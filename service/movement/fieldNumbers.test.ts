/*
 * Checks how recorded distances, durations, intervals and heart-rate zones turn into totals,
 * efforts, records and target progress. Each case records sessions through recordSession in a
 * fresh in-memory service and reads them back through the public readers, so the rules are tested
 * where their results are used. The clock is fixed, and the sessions lie in the same calendar week
 * as that clock, which lets a window of one week find them.
 */
import { afterEach, beforeEach, expect, it } from 'vitest'
import { ActivityTargetRuleSchema } from '@/contract/records/activityTargets'
import { exerciseOf } from '../connections/importedRecords'
import { demoPeople } from '../demo/people'
import { effortsAmong } from '../endurance/activity/bestEfforts'
import { enduranceProgress } from '../endurance/enduranceProgress'
import { Service } from '../service'
import type { Workspace } from '../storage/workspace'
import { recordSession } from '../workouts/recordSession'
import { judgedByRule } from './activityRules'
import { toMovementSession } from './movementSession'
import { readPersonalRecords } from './personalRecords'
import { personContext } from './personContext'
import { trainings } from './trainings'

let service: Service
let workspace: Workspace
beforeEach(() => {
  service = new Service({ database: ':memory:', now: () => new Date('2024-03-13T12:00:00Z') })
  // Index access may give undefined; expect.fail throws, so the person is known to exist from here
  // on.
  const person = demoPeople[0] ?? expect.fail('There is nobody to train.')
  workspace = service.workspace(service.accounts.create({ ...person, timezone: 'UTC' }))
})
afterEach(() => service.close())

it('counts every interval into the totals of a session, but takes them for no unbroken run', () => {
  const values = [
    { fieldCode: 'intervals', value: 5 },
    { fieldCode: 'distance', value: 1000 },
    { fieldCode: 'duration', value: 240 },
  ]
  recordSession(workspace, {
    startedAt: '2024-03-12T10:00:00Z',
    exercises: [{ exerciseCode: 'track_intervals', values: [], entries: [{ values }] }],
  })
  const [training] = trainings.list(workspace)
  if (!training) throw new Error('Nothing was recorded.')
  const context = personContext(workspace)

  // Totals multiply by the interval count: 5 × 240 s are 1200 s or 20 min, and 5 × 1000 m are 5
  // km.
  expect(toMovementSession(training, context).metrics).toMatchObject([
    { code: 'duration', quantity: { value: 20, unit: 'min' } },
    { code: 'distance', quantity: { value: 5, unit: 'km' } },
  ])
  // An effort is one interval alone. Taking 5000 m in 1200 s would claim a run without the rests
  // between the intervals.
  expect(training.body.data.details.exercises.flatMap((exercise) => effortsAmong(exercise))).toMatchObject([
    { distanceMeters: 1000, elapsedSeconds: 240 },
  ])
  expect(readPersonalRecords(workspace, context)).toMatchObject([{ value: 1000, elapsedSeconds: 240 }])
})

it('sums up no distance that nobody covers in that time, and keeps it for the person to correct', () => {
  const run = (distance: number, duration: number) => ({
    values: [
      { fieldCode: 'distance', value: distance },
      { fieldCode: 'duration', value: duration },
    ],
  })
  // The second session claims 300 km in 1800 s, about 167 m/s. Only that entry loses its distance;
  // the 2000 m beside it still count.
  for (const [startedAt, entries] of [
    ['2024-03-11T10:00:00Z', [run(5000, 1800)]],
    ['2024-03-12T10:00:00Z', [run(300_000, 1800), run(2000, 600)]],
  ] as const) {
    recordSession(workspace, {
      startedAt,
      exercises: [{ exerciseCode: 'easy_run', values: [], entries: [...entries] }],
    })
  }
  // 5000 m and 2000 m make 7000 m, and the longest run is 5000 m because the impossible one is
  // left out there too.
  const { progress } = enduranceProgress(workspace, 'running', 1)
  expect(progress.totals).toMatchObject({ recordedDistanceMeters: 7000, longestRunMeters: 5000 })

  const rule = ActivityTargetRuleSchema.parse({
    evidence: { measure: 'sum', exercises: [{ exerciseCode: 'easy_run' }], fieldCode: 'distance' },
    threshold: { value: 30 },
  })
  // The rule adds up the same cleaned distances: 7 km of the 30 wanted, hence still in progress.
  const { movement } = judgedByRule(workspace, { label: 'A week', rule, unitCode: 'km' })
  expect(movement).toMatchObject({ value: 7, evaluation: 'in_progress' })

  // Newest first puts the session with the slip in front. Its own view keeps what was entered, 300
  // km + 2 km = 302 km, so the person can see what to correct.
  const [slip] = trainings.list(workspace, { newestFirst: true })
  expect(slip && toMovementSession(slip, personContext(workspace)).metrics).toContainEqual(
    expect.objectContaining({ code: 'distance', quantity: expect.objectContaining({ value: 302 }) }),
  )
})

const run = (minutes: number) => exerciseOf('easy_run', [{ duration: minutes * 60 }])
const squats = exerciseOf('back_squat', [{ weight: 60, repetitions: 5 }])

// The last column is the zone time expected for running, out of 2400 s. Two runs in one session
// must not each claim the full time, and 10 minutes of running beside squats claim just 600 s.
it.each([
  ['all of a run', [run(40)], 2400],
  ['each part of two runs once', [run(10), run(30)], 2400],
  ['only the run of a workout', [squats, run(10)], 600],
])('counts the time in heart-rate zones of %s', (_, exercises, seconds) => {
  const zones = [1200, 1200].map((durationSeconds, index) => ({
    zone: index + 1,
    lowerBpm: 100 + index * 20,
    upperBpm: 120 + index * 20,
    durationSeconds,
  }))
  recordSession(workspace, {
    startedAt: '2024-03-12T10:00:00Z',
    durationSeconds: 2400,
    exercises,
    heartRate: { averageBpm: 120, maximumBpm: 140, zones, estimatedZones: true },
  })
  const { totals, activities } = enduranceProgress(workspace, 'running', 1).progress
  // The zone number serves as the index, so slot 0 stays empty here. Both zones last equally long
  // and shrink in the same proportion: 600 s of running leave 300 s in each.
  expect(totals?.zoneSeconds).toEqual([0, seconds / 2, seconds / 2, 0, 0, 0])
  expect(activities.every(({ zonesEstimated }) => zonesEstimated)).toBe(true)
})
