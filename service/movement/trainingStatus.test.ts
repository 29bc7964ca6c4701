/*
 * Checks the status from recording to reading: each test writes sessions into a fresh in-memory
 * service and reads back the entry of one kind. The clock stands still at noon and the person
 * lives in UTC, so a number of days ago always falls into a known week. Days 1 to 7 make up the
 * recent week, days 8 to 35 the four it is compared with.
 */
import { afterEach, beforeEach, expect, it } from 'vitest'
import type { HangboardContext } from '@/contract/hangboard/context'
import { hangboardRecordingExercise } from '@/contract/hangboard/recordingExercise'
import type { TrainingStatusKind } from '@/contract/reads/loadVocabulary'
import { demoPeople } from '../demo/people'
import { observations } from '../health/observations'
import { Service } from '../service'
import type { Workspace } from '../storage/workspace'
import { recordSession } from '../workouts/recordSession'
import { recentTrainings } from './movementRead'
import { muscleLoad } from './muscleLoad'
import { personContext } from './personContext'
import { type DoneExercise } from './trainings'
import { trainingStatus } from './trainingStatus'

const today = Date.UTC(2026, 2, 30, 12)
let service: Service
let workspace: Workspace
beforeEach(() => {
  service = new Service({ database: ':memory:', now: () => new Date(today) })
  const person = demoPeople[0] ?? expect.fail('There is nobody to train.')
  workspace = service.workspace(service.accounts.create({ ...person, timezone: 'UTC' }))
  // Hangs with added weight can only be reckoned against a recent body weight, so everybody here
  // has one.
  observations.add(workspace, workspace.now, { metricCode: 'body_weight', value: 70, unit: 'kg' })
})
afterEach(() => service.close())

const before = (days: number) => new Date(today - days * 86_400_000)
const done = (days: number, ...exercises: DoneExercise[]) =>
  recordSession(workspace, { startedAt: before(days), exercises })

/**
 * Reads everything anew on each call, so a test can record more between two expectations.
 */
function statusOf(kind: TrainingStatusKind) {
  const context = personContext(workspace)
  const trainings = recentTrainings(workspace)
  const status = trainingStatus(workspace, trainings, muscleLoad(workspace, trainings, context), context)
  return status?.statuses.find((entry) => entry.kind === kind)
}

const told = (values: Record<string, number | string>) => ({
  values: Object.entries(values).map(([fieldCode, value]) => ({ fieldCode, value })),
})
const lift = (...sets: Record<string, number>[]): DoneExercise => ({
  exerciseCode: 'back_squat',
  values: [],
  entries: sets.map(told),
})

/** As the guide records it, with an edge for each hand. */
function hang(edgeMm: number, seconds: number, loadKg: number): DoneExercise {
  const hand = { edgeMm, fingerCount: 4 }
  const context: HangboardContext = {
    grip: 'half_crimp',
    arms: 'two_arm',
    resistance: 'added_load',
    loadKg,
    leftHand: hand,
    rightHand: hand,
  }
  const protocol = { prepare: 10, hang: seconds, rest: 3, setRest: 120, repetitions: 6, sets: 1 }
  const observation = { ...context, restSeconds: 3, setRestSeconds: 120, hangs: [{ set: 1, seconds, repetitions: 6 }] }
  // The empty entries only fill in: whatever the spread brings replaces them, and the guide's
  // protocol is set last.
  return { entries: [], ...hangboardRecordingExercise(observation), hangGuide: { protocol } }
}

// Day 36 lies in the earlier span of 42 to 29 days ago. The 28 kg hang has no match there, but 5
// kg on 20 mm for 7 seconds does, and so it is shown although it is lighter.
it('compares the heaviest hang with one on the same edge and of the same length, or with none', () => {
  done(36, hang(20, 7, 0))
  done(3, hang(45, 3, 28))
  expect(statusOf('hangboard')?.progress).toMatchObject({ value: 28, previousValue: null, edgeMm: 45 })
  done(2, hang(20, 7, 5))
  expect(statusOf('hangboard')?.progress).toMatchObject({ value: 5, previousValue: 0, edgeMm: 20 })
})

// The session lasted 70 minutes and the run tells 10 of them, which leaves 60 for the squats.
// Rounding removes what the rounded daily average lost.
it('counts of a workout that mixes kinds only what went into each', () => {
  const run = { exerciseCode: 'easy_run', values: [], entries: [told({ duration: 600, distance: 1500 })] }
  const exercises = [run, lift({ repetitions: 5, weight: 60 })]
  recordSession(workspace, { startedAt: before(3), exercises, durationSeconds: 4200 })
  const minutes = (kind: TrainingStatusKind) => 7 * (statusOf(kind)?.activity.duration?.dailyMinutes ?? 0)
  expect([minutes('endurance'), minutes('strength')].map(Math.round)).toEqual([10, 60])
})

// The earlier sets average 5 × 60 = 300, so each counts 1 and the week 2. The recent ones count
// 450 / 300 = 1.5 each, 3 together, and a ratio of exactly 1.5 is still the lower of the two upper
// bands.
it('counts sets by their weight against an average set, where that is what the person records', () => {
  done(10, lift({ repetitions: 5, weight: 60 }, { repetitions: 5, weight: 60 }))
  done(3, lift({ repetitions: 5, weight: 90 }, { repetitions: 5, weight: 90 }))
  expect(statusOf('strength')).toMatchObject({ recent: 3, usual: 2, ratio: 1.5, band: 'more' })
})

// As many sets tell their effort as their weight, so effort decides: 7 counts 1, and 10 counts 1 +
// 3 / 6 = 1.5, whatever was lifted.
it('counts sets by their effort, where that is what the person records', () => {
  done(10, lift({ repetitions: 5, weight: 60, perceived_exertion: 7 }))
  done(3, lift({ repetitions: 5, weight: 90, perceived_exertion: 10 }))
  expect(statusOf('strength')).toMatchObject({ recent: 1.5, usual: 1 })
})

// The session of day 9 has no length and spoils its week, though day 10 is complete. That leaves
// the week of day 17 with 60 × 7 = 420, the same as the recent one. The ratio would be 1 even with
// the spoilt week counted, so baselineWeeks is what shows it left out.
it('takes a week that lacks some of its load for no usual one, and says what is missing', () => {
  const boxing = (values: Record<string, number>): DoneExercise => ({
    exerciseCode: 'boxing',
    values: [],
    entries: [told(values)],
  })
  done(17, boxing({ duration: 3600 }))
  done(10, boxing({ duration: 3600 }))
  done(9, boxing({ perceived_exertion: 8 }))
  done(3, boxing({ duration: 3600 }))
  expect(statusOf('endurance')).toMatchObject({
    ratio: 1,
    coverage: { baselineWeeks: 1, baselineSessions: 3, baselineQuantifiedSessions: 2 },
  })
})

// Half the time in zone 2 and half in zone 3 gives an effort of 2 × 2.5 = 5, and 60 minutes of it
// a load of 300. Effort taken from heart rate counts as estimated.
it('estimates the effort of an activity from its heart rate zones', () => {
  const run = { exerciseCode: 'easy_run', ...told({}), entries: [told({ duration: 3600, distance: 9000 })] }
  const zones = [
    { zone: 2, durationSeconds: 1800 },
    { zone: 3, durationSeconds: 1800 },
  ]
  recordSession(workspace, { startedAt: before(3), exercises: [run], heartRate: { averageBpm: 130, zones } })
  expect(statusOf('endurance')).toMatchObject({ recent: 300, coverage: { estimatedSessions: 1 } })
})
