/*
 * Checks the load model from storage to result: session records a training in a running test
 * service and reads it back, and loadOf runs muscleLoad on it and parses the answer with the
 * contract's schema. The service is shared by all tests and keeps their sessions, but muscleLoad
 * gets just those that a test hands over. The clock stands still, so that ages and decay come out
 * as exact numbers.
 */
import { afterAll, beforeAll, describe, expect, it } from 'vitest'
import { MuscleLoadSchema } from '@/contract/records/muscleLoad'
import { TestService } from '@tests/support/testService'
import { muscleLoad } from './muscleLoad'
import { personContext } from './personContext'
import { type DoneExercise, type Training, trainings } from './trainings'

/**
 * Sessions are dated back from here in steps of exactly 24 hours, which is one half-life of the
 * model.
 */
const now = new Date('2026-03-04T12:00:00Z')
let running: TestService
beforeAll(async () => {
  running = await TestService.start({ now: () => now })
})
afterAll(() => running.close())
const workspace = () => running.service.workspace(running.service.accounts.idOf('nora') ?? 0)

type Fields = Record<string, number | string>
const valuesOf = (fields: Fields) => Object.entries(fields).map(([fieldCode, value]) => ({ fieldCode, value }))
const done = (exerciseCode: string, entries: Fields[], fields: Fields = {}): DoneExercise => ({
  exerciseCode,
  values: valuesOf(fields),
  entries: entries.map((entry) => ({ values: valuesOf(entry) })),
})

/**
 * Days are fixed lengths of 86,400,000 milliseconds, so a fraction or a change of the clocks plays
 * no part. With rpe null, the assumed effort applies unless an entry tells its own.
 */
function session(daysAgo: number, exercises: DoneExercise[], durationMinutes: number | null = null): Training {
  const id = trainings.add(workspace(), new Date(now.getTime() - daysAgo * 86_400_000).toISOString(), {
    title: 'Session',
    notes: null,
    domain: 'movement',
    durationMinutes,
    rpe: null,
    energyKcal: null,
    details: { exercises: exercises.map((exercise, index) => ({ ...exercise, number: index + 1 })) },
  })
  const added = trainings.find(workspace(), id)
  if (!added) throw new Error('The session was not kept')
  return added
}

/**
 * Sessions have to be passed oldest first, as muscleLoad expects; last is then the contribution of
 * the newest. The weight is fixed at 60 because the comparison of hangs adds it to their load.
 */
function loadOf(muscleCode: string, ...sessions: Training[]) {
  const context = { ...personContext(workspace()), weight: 60 }
  const { muscles, coverage } = MuscleLoadSchema.parse(muscleLoad(workspace(), sessions, context))
  const muscle = muscles.find((entry) => entry.muscleCode === muscleCode)
  return { ...muscle, coverage, last: muscle?.contributions.at(-1) }
}

describe('climbing', () => {
  it("counts a session's time once, however many kinds of climbing shared it", () => {
    // 80 minutes at 8 to a set make 10, of which one day leaves half. Counting the time for both
    // exercises would give 20.
    const load = loadOf('forearm_flexors', session(1, [done('bouldering', []), done('climbing', [])], 80))
    expect(load).toMatchObject({ recentLoad: 10, remainingLoad: 5, coverage: { modeledExercises: 2 } })
    expect(load.last?.activityEstimate?.members?.map(({ exerciseCode }) => exerciseCode)).toEqual([
      'bouldering',
      'climbing',
    ])
  })

  it('goes by its own time, or by attempts where the session held other things', () => {
    const problems: Fields[] = [{ attempts: 5 }, { boulder_grade: 8 }]
    // 960 seconds are 16 minutes and so 2 sets; neither the session's 80 minutes nor the attempts
    // are used.
    const timed = loadOf('forearm_flexors', session(0, [done('bouldering', problems, { duration: 960 })], 80))
    expect(timed.last).toMatchObject({ initialLoad: 2, activityEstimate: { basis: 'instance_duration' } })
    // The squat keeps the 80 minutes from counting as climbing. The second problem tells no
    // attempts and counts as one, so 6 attempts make 3 sets.
    const mixed = loadOf('forearm_flexors', session(0, [done('bouldering', problems), done('back_squat', [])], 80))
    expect(mixed.contributions?.[0]).toMatchObject({
      initialLoad: 3,
      activityEstimate: { basis: 'attempts', attempts: 6, assumedAttempts: 1, effortAssumed: true },
    })
  })
})

it('tells what it assumed of hangs', () => {
  // The first hang tells neither repetitions nor resistance, the second lacks the resistance, and
  // the third has both.
  const hangs: Fields[] = [
    { hang_duration: 7 },
    { hang_duration: 7, repetitions: 6 },
    { repetitions: 6, added_load: 5 },
  ]
  const { last } = loadOf('forearm_flexors', session(0, [done('hangboard_repeaters', hangs)]))
  expect(last?.hangboardEstimate).toEqual({ assumedRepetitions: 1, assumedResistance: 2 })
})

describe('a personal baseline', () => {
  const squat = (weight: number) => done('back_squat', [{ weight, repetitions: 5 }])
  const pullUp = (repetitions: number) => done('pull_up', [{ repetitions }])
  const hang = (added_load: number, edge_depth = 20, hang_duration = 7) =>
    done('hangboard_repeaters', [{ hang_duration, repetitions: 6, added_load, edge_depth }])
  // 480 seconds are 8 minutes, which is one set, so the load shows the factor itself.
  const boulders = (...entries: Fields[]) => done('bouldering', entries, { duration: 480 })
  // Three sessions are just enough for a baseline. The days run from the oldest to the newest, and
  // all lie before the seven days that contribute load.
  const weeksOf = (exercise: DoneExercise, days = [30, 20, 10]) => days.map((day) => session(day, [exercise]))

  // Ten times the weight is held at the cap of 1.25. The hangs compare 72 with 60, body weight
  // included, which gives 1.2. Four grades at 0.05 make 0.2, halved because one problem of two has
  // a grade, which gives 1.1.
  it.each([
    ['strength_volume', 1.1, 'quadriceps', squat(100), squat(110)],
    ['strength_volume', 1.25, 'quadriceps', squat(50), squat(500)],
    ['bodyweight_repetitions', 0.8, 'latissimus_dorsi', pullUp(10), pullUp(8)],
    ['hangboard_resistance', 1.2, 'forearm_flexors', hang(0), hang(12)],
    // Four grades harder, but only half of the problems tell theirs.
    ['climbing_grade', 1.1, 'forearm_flexors', boulders({ boulder_grade: 6 }), boulders({ boulder_grade: 10 }, {})],
  ])('of %s makes a set count %s', (kind, factor, muscle, usual, today) => {
    const earlier = weeksOf(usual)
    // Today's single set at the assumed effort weighs 1, so the initial load equals the factor.
    expect(loadOf(muscle, ...earlier, session(0, [today])).last).toMatchObject({
      initialLoad: factor,
      personalization: { applied: [{ kind, factor, recordIds: earlier.map(({ id }) => id) }], withoutBaseline: 0 },
    })
  })

  it('needs three sessions of the last eight weeks, on the same hold and of the same length', () => {
    // The first case has a session 57 days back, one too many, which leaves two. The others differ
    // from today's hang in the edge, 30 against 20, and in the length, 10 seconds against 7.
    for (const earlier of [weeksOf(hang(0), [57, 20, 10]), weeksOf(hang(0, 30)), weeksOf(hang(0, 20, 10))]) {
      expect(loadOf('forearm_flexors', ...earlier, session(0, [hang(12)])).last).toMatchObject({
        initialLoad: 1,
        personalization: { applied: [], withoutBaseline: 1 },
      })
    }
  })
})
