/*
 * Runs single mutations and whole updates on small hand-built sessions and compares the session
 * that comes back. The helpers build a session, a command that mirrors it apart from the changes
 * under test, and instants on one fixed morning, so the expected times are exact. Results are
 * often fed into the next call to play out a sequence such as start, pause and resume, while the
 * same starting session also serves several outcomes. That works because a call leaves its input
 * untouched, which one of the tests checks directly.
 */
import { describe, expect, it } from 'vitest'
import { applyWorkoutMutation } from './workoutMutation'
import { applyWorkoutUpdate } from './workoutRules'
import type { WorkoutMutation, WorkoutUpdateCommand } from './workoutCommand'
import type { WorkoutExercise, WorkoutSession, WorkoutSet } from './workoutSession'

/**
 * Instants are counted in minutes and seconds after ten o'clock UTC, so at(6, 30) is 10:06:30. The
 * expected values compare as plain ISO strings.
 */
const at = (minutes: number, seconds = 0) => new Date(Date.UTC(2026, 2, 1, 10, minutes, seconds)).toISOString()
const repetitions = (value: number) => [{ fieldCode: 'repetitions', value }]

/**
 * Each call makes a new key, so two sets never match by accident. A test that needs the same set
 * in both session and command has to hold on to the object.
 */
const openSet = (change: Partial<WorkoutSet> = {}): WorkoutSet => ({
  key: crypto.randomUUID(),
  values: repetitions(8),
  completedAt: null,
  ...change,
})
const doneSet = () => openSet({ completedAt: at(1) })

const exercise = (exerciseCode: string, change: Partial<WorkoutExercise> = {}): WorkoutExercise => ({
  key: crypto.randomUUID(),
  exerciseCode,
  values: [],
  sets: [],
  skipped: false,
  ...change,
})

/**
 * By default the workout is active, began at at(0) and has an empty snapshot, so nothing is
 * planned. Tests that depend on a prescription must pass their own snapshot entry under the
 * exercise's key.
 */
const workout = (exercises: WorkoutExercise[], change: Partial<WorkoutSession> = {}): WorkoutSession => ({
  sessionId: crypto.randomUUID(),
  version: 1,
  status: 'active',
  source: { kind: 'exercises', title: 'Gym', exercises: [] },
  title: 'Gym',
  startedAt: at(0),
  updatedAt: at(0),
  pausedAt: null,
  exercises,
  snapshot: [],
  rest: null,
  serverTime: at(0),
  definitions: [],
  previous: [],
  bests: [],
  scales: [],
  ...change,
})

/**
 * The exercises are cloned, so a command shares no exercise objects with the session it updates.
 * Without a change it asks for the same status and rest, but it carries no title or notes.
 */
const updateOf = (session: WorkoutSession, change: Partial<WorkoutUpdateCommand> = {}): WorkoutUpdateCommand => ({
  action: 'update',
  requestId: crypto.randomUUID(),
  sessionId: session.sessionId,
  expectedVersion: session.version,
  exercises: structuredClone(session.exercises),
  status: session.status === 'paused' ? 'paused' : 'active',
  rest: session.rest,
  ...change,
})

/**
 * Uses the entry kind 'set', which counts as repetitions and so can earn a rest. Tests that call
 * applyWorkoutMutation directly leave that argument out on purpose.
 */
const mutate = (session: WorkoutSession, mutation: WorkoutMutation, now = at(5)) =>
  applyWorkoutMutation(session, mutation, now, 'set')

describe('completing a set', () => {
  const first = openSet({ prescriptionIndex: 0 })
  const last = openSet({ prescriptionIndex: 1 })
  const bench = exercise('bench_press', { sets: [first, last] })
  // Plans two entries for the two open sets, so completing one leaves the exercise unfinished and
  // completing both finishes the whole workout.
  const planned = (restSeconds?: number) =>
    workout([bench], {
      snapshot: [
        {
          key: bench.key,
          exerciseCode: 'bench_press',
          prescription: { restSeconds, entries: [{ values: [] }, { values: [] }] },
        },
      ],
    })
  const complete = (set: WorkoutSet, restSeconds?: number, values = repetitions(9)): WorkoutMutation => ({
    kind: 'complete_set',
    exerciseKey: bench.key,
    setKey: set.key,
    values,
    restSeconds,
  })

  // The set is completed at 10:05. A prescribed 120 seconds ends at 10:07, no prescription falls
  // back to the usual 90 seconds and ends at 10:06:30, and an asked 30 seconds beats the
  // prescribed 120 and ends at 10:05:30.
  it.each([
    { prescribed: 120, asked: undefined, endsAt: at(7) },
    { prescribed: undefined, asked: undefined, endsAt: at(6, 30) },
    { prescribed: 120, asked: 30, endsAt: at(5, 30) },
  ])('starts the rest that was asked for, prescribed or usual: $endsAt', ({ prescribed, asked, endsAt }) => {
    const session = mutate(planned(prescribed), complete(first, asked))
    expect(session.rest).toEqual({ endsAt, exerciseKey: bench.key, setKey: first.key })
    expect(session.exercises[0]?.sets[0]).toMatchObject({
      completedAt: at(5),
      values: repetitions(9),
      prescriptionIndex: 0,
    })
  })

  it('needs no rest after the last prescribed set, nor for what has no repetitions', () => {
    const almost = mutate(planned(), complete(first))
    // The target set counts as done before it is stamped: one for the target plus one for the
    // first set reaches the two planned entries. With no exercise left to do, the rest is zero
    // seconds and none is stored.
    expect(mutate(almost, complete(last)).rest).toBeNull()
    // Without an entry kind the default is not a repetition kind, so even the first of two sets
    // earns no rest.
    expect(applyWorkoutMutation(planned(), complete(first), at(5)).rest).toBeNull()
  })

  it('keeps the stamp and the running rest when a completed set is corrected', () => {
    const done = mutate(planned(), complete(first))
    // The correction arrives a minute later, at 10:06. Since the set already has a stamp, it stays
    // at 10:05 and the rest is not started afresh; just the values change from nine to seven
    // repetitions.
    const corrected = mutate(done, complete(first, undefined, repetitions(7)), at(6))
    expect(corrected.rest).toEqual(done.rest)
    expect(corrected.exercises[0]?.sets[0]).toMatchObject({ completedAt: at(5), values: repetitions(7) })
  })

  it('leaves the session and the change as they were', () => {
    const session = planned()
    const mutation = complete(first)
    const before = structuredClone({ session, mutation })
    const [changed] = mutate(session, mutation).exercises
    // Pushing into the returned values would show up in the session or the mutation if the result
    // still shared that array with either of them.
    changed?.sets[0]?.values.push({ fieldCode: 'weight', value: 60 })
    expect({ session, mutation }).toEqual(before)
  })
})

describe('a rest', () => {
  it('freezes with the workout and moves on by the length of the pause', () => {
    const paused = workout([exercise('bench_press')], { status: 'paused', pausedAt: at(3) })
    const resting = mutate(paused, { kind: 'start_rest', seconds: 60 })
    // The call happens at at(5), but the workout has been paused since at(3). The 60 seconds count
    // from the pause, which gives at(4), an instant already past on the wall clock.
    expect(resting.rest?.endsAt).toBe(at(4))
    // Resuming at 10:03:30 ends a pause of 30 seconds. The rest moves by the same amount, from
    // 10:04 to 10:04:30, so the time left to rest is unchanged.
    const resumed = mutate(resting, { kind: 'status', status: 'active' }, at(3, 30))
    expect(resumed).toMatchObject({ rest: { endsAt: at(4, 30) }, pausedAt: null, pausedMilliseconds: 30_000 })
  })

  it('is anchored to a completed set and goes with it', () => {
    const [done, open] = [doneSet(), openSet()]
    const bench = exercise('bench_press', { sets: [done, open] })
    const other = exercise('squat')
    const session = workout([bench, other])
    const restAfter = (set: WorkoutSet): WorkoutMutation => ({
      kind: 'rest',
      rest: { endsAt: at(9), exerciseKey: bench.key, setKey: set.key },
    })
    // An open set cannot carry a rest, because the rest is dropped as soon as its set is no longer
    // a completed one.
    expect(() => mutate(session, restAfter(open))).toThrow('Anchor rest to an existing completed set')

    const resting = mutate(session, restAfter(done))
    // Three ways to lose the anchor: the set is removed, its exercise is skipped, or an update
    // leaves the exercise out. Skipping a different exercise must not touch the rest.
    expect(mutate(resting, { kind: 'remove_set', exerciseKey: bench.key, setKey: done.key }).rest).toBeNull()
    expect(mutate(resting, { kind: 'skip_exercise', exerciseKey: bench.key, skipped: true }).rest).toBeNull()
    expect(applyWorkoutUpdate(resting, updateOf(resting, { exercises: [other] }), at(5)).rest).toBeNull()
    expect(mutate(resting, { kind: 'skip_exercise', exerciseKey: other.key, skipped: true }).rest).toEqual(resting.rest)
  })
})

describe('changing the exercises', () => {
  const bench = exercise('bench_press')
  const session = workout([bench, exercise('squat'), exercise('deadlift')])

  it('moves one to the end when the place lies beyond it', () => {
    // An index past the end is accepted and means the last place, so a caller need not know how
    // many exercises there are.
    const moved = mutate(session, { kind: 'move_exercise', exerciseKey: bench.key, toIndex: 99 })
    expect(moved.exercises.map((each) => each.exerciseCode)).toEqual(['squat', 'deadlift', 'bench_press'])
  })

  it('swaps one that holds no work, and no running phone recording', () => {
    const swap = (change: Partial<WorkoutExercise>) =>
      mutate(workout([{ ...bench, ...change }]), {
        kind: 'swap_exercise',
        exerciseKey: bench.key,
        exerciseCode: 'push_up',
      })
    // Open sets and a recording of null do not count as work. The swap drops those sets, since
    // they belonged to the old exercise, and also brings a skipped exercise back.
    expect(swap({ sets: [openSet()], skipped: true, recording: null }).exercises[0]).toMatchObject({
      exerciseCode: 'push_up',
      sets: [],
      skipped: false,
    })
    // A recording that is running blocks the swap even with zero milliseconds measured, as does
    // one completed set.
    const recording = { elapsedMilliseconds: 0, runningSince: at(2), stoppedAt: null }
    for (const work of [{ sets: [doneSet()] }, { recording }]) expect(() => swap(work)).toThrow('Keep completed work.')
  })
})

describe('the stopwatch of an activity', () => {
  const start = (target: WorkoutExercise, moment: string, running = true): WorkoutMutation => ({
    kind: 'activity',
    exerciseKey: target.key,
    running,
    at: moment,
  })
  // Has an open set and a value so that the first start can show that both are cleared.
  const yoga = exercise('yoga', { sets: [openSet()], values: repetitions(1) })

  it('pauses and resumes a workout of one exercise', () => {
    const running = mutate(workout([yoga]), start(yoga, at(1)), at(1))
    expect(running.exercises[0]).toMatchObject({ sets: [], values: [], activity: { runningSince: at(1) } })
    // The stopwatch ran from 10:01 to 10:03, so pausing the workout banks 120,000 milliseconds and
    // notes the stop.
    const paused = mutate(running, { kind: 'status', status: 'paused' }, at(3))
    const clock = { elapsedMilliseconds: 120_000, runningSince: null, stoppedAt: at(3) }
    expect(paused.exercises[0]?.activity).toEqual(clock)
    // Resuming sets a new running instant but keeps the banked time and the last stop. The five
    // paused minutes are not measured.
    const resumed = mutate(paused, { kind: 'status', status: 'active' }, at(8))
    expect(resumed.exercises[0]?.activity).toEqual({ ...clock, runningSince: at(8) })
    // With no other exercise in the workout, stopping its stopwatch pauses the workout itself, at
    // the moment of the stop.
    expect(mutate(resumed, start(yoga, at(9), false), at(9))).toMatchObject({ status: 'paused', pausedAt: at(9) })
  })

  it('runs for one unskipped exercise at a time, within the session', () => {
    const walk = exercise('walking_session')
    const skipped = exercise('stretching', { skipped: true })
    const running = mutate(workout([yoga, walk, skipped]), start(yoga, at(1)), at(1))
    expect(() => mutate(running, start(walk, at(2)))).toThrow('Stop the current activity')
    const stopped = mutate(running, start(yoga, at(2), false))
    expect(() => mutate(stopped, start(skipped, at(2)))).toThrow('Restore this exercise')
    // The stopwatch last stopped at 10:02, so a start at 10:01:59 would overlap time already
    // measured.
    expect(() => mutate(stopped, start(yoga, at(1, 59)))).toThrow('The activity time is outside this session.')
    // The present is at(5) here. A moment up to one minute ahead is accepted, so 10:06:00 passes
    // and 10:06:01 fails.
    expect(() => mutate(stopped, start(yoga, at(6, 1)))).toThrow('The activity time is outside this session.')
    expect(mutate(stopped, start(yoga, at(6))).exercises[0]?.activity?.runningSince).toBe(at(6))
  })
})

describe('an update', () => {
  const set = openSet({ prescriptionIndex: 0 })
  const clock = { elapsedMilliseconds: 5000, runningSince: null, stoppedAt: at(1) }
  const bench = exercise('bench_press', { sets: [set] })

  it('never changes a stopwatch or the target of a set', () => {
    const yoga = exercise('yoga', { activity: clock })
    const session = workout([yoga, bench])
    const withExercises = (...exercises: WorkoutExercise[]) =>
      applyWorkoutUpdate(session, updateOf(session, { exercises }), at(5))

    // An update may leave the prescription index out, and the stored one is put back. Sending a
    // different index is an error, not something quietly ignored.
    const { prescriptionIndex: _, ...bare } = set
    const next = withExercises(
      { ...yoga, activity: { ...clock, elapsedMilliseconds: 9_000_000 } },
      { ...bench, sets: [bare] },
    )
    // The command claims 9,000,000 milliseconds, but the stored 5,000 stand: measured time changes
    // through activity commands, not through the list of exercises.
    expect(next.exercises[0]?.activity).toEqual(clock)
    expect(next.exercises[1]?.sets[0]?.prescriptionIndex).toBe(0)
    expect(() => withExercises({ ...bench, sets: [{ ...set, prescriptionIndex: 1 }] })).toThrow(
      "Keep this entry's original prescription target.",
    )
  })

  it('stamps a set only through its completion', () => {
    const session = workout([bench])
    const exercises = [{ ...bench, sets: [{ ...set, completedAt: at(2) }] }]
    const completion = { exerciseKey: bench.key, setKey: set.key }
    const stamp = (change: Partial<WorkoutUpdateCommand>) =>
      applyWorkoutUpdate(session, updateOf(session, { exercises, ...change }), at(5), 'set').exercises[0]?.sets[0]
        ?.completedAt
    // Without a completion the stamp in the command is taken as sent, 10:02. With one, that stamp
    // is discarded, and because the completion names no time of its own the set gets the present,
    // 10:05.
    expect(stamp({})).toBe(at(2))
    expect(stamp({ completion })).toBe(at(5))
    expect(() => stamp({ completion, exercises: [{ ...bench, sets: [{ ...set, values: [] }] }] })).toThrow(
      'Enter at least one value',
    )
  })

  it('keeps the running rest when it corrects a completed set', () => {
    const done = doneSet()
    const rest = { endsAt: at(6), exerciseKey: bench.key, setKey: done.key }
    const session = workout([{ ...bench, sets: [done, set] }], { rest })
    const completion = { exerciseKey: bench.key, setKey: done.key }
    // The command asks for no rest, yet the set was completed before and no new rest length is
    // given, so the session's rest survives.
    expect(applyWorkoutUpdate(session, updateOf(session, { rest: null, completion }), at(5), 'set').rest).toEqual(rest)
  })

  it('takes notes, title, start and a clock reset from the command', () => {
    const session = workout([bench], { notes: 'Old' })
    // Ten minutes past the hour plus six is one minute after the present of at(5), the furthest
    // ahead a start may lie; one second more is refused below.
    const update = updateOf(session, { occurredAt: at(6), resetElapsed: true })
    const next = applyWorkoutUpdate(session, update, at(5))
    // The missing title keeps the old one, whereas missing notes clear them. The reset stores the
    // 300 seconds elapsed between at(0) and at(5).
    expect(next).toMatchObject({ title: 'Gym', occurredAt: at(6), elapsedResetSeconds: 300 })
    expect(next.notes).toBeUndefined()
    expect(() => applyWorkoutUpdate(session, { ...update, occurredAt: at(6, 1) }, at(5))).toThrow(
      'Choose a start time that is not in the future.',
    )
  })

  it('starts a phone recording of a route exercise once and for all', () => {
    const run = exercise('trail_run', { recording: null })
    const session = workout([run, bench])
    const record = (from: WorkoutSession, target: WorkoutExercise, next: typeof clock | null) =>
      applyWorkoutUpdate(from, updateOf(from, { recording: { exerciseKey: target.key, clock: next } }), at(5))
    const recording = record(session, run, clock)
    expect(recording.exercises[0]?.recording).toEqual(clock)
    // Once a clock is stored, null no longer clears it through an update. The bench press is
    // refused for another reason: it is not an exercise that records a route.
    expect(() => record(recording, run, null)).toThrow('A started recording must be finished')
    expect(() => record(session, bench, clock)).toThrow('Read the original phone recording')
  })

  it('turns guided observations into the sets of the planned run', () => {
    const entry = { values: [{ fieldCode: 'duration', value: 600 }] }
    const run = exercise('trail_run')
    const session = workout([run, bench], {
      snapshot: [{ key: run.key, exerciseCode: 'trail_run', prescription: { entries: [entry] } }],
    })
    const step = {
      stepKey: 'entry-0',
      entryKey: crypto.randomUUID(),
      outcome: 'completed',
      durationSeconds: 610,
    } as const
    const guide = { recordedAt: at(12), steps: [step] }
    const finish = (target: WorkoutExercise) =>
      applyWorkoutUpdate(session, updateOf(session, { exercises: [{ ...target, guide }] }), at(12))
    // The observed 610 seconds replace the planned 600. The set takes its key from the step's
    // entry key and its stamp from the time the guide was recorded, so the same guide gives the
    // same set again.
    expect(finish(run).exercises[0]?.sets).toEqual([
      {
        key: step.entryKey,
        values: [
          { fieldCode: 'duration', value: 610 },
          { fieldCode: 'segment_role', value: 'work' },
        ],
        completedAt: at(12),
      },
    ])
    // The bench press does not support structured training. The second case keeps the planned key
    // but changes the exercise code, so the snapshot no longer describes it.
    expect(() => finish(bench)).toThrow('Keep the guided observations')
    expect(() => finish({ ...run, exerciseCode: 'easy_run' })).toThrow('The guided prescription changed.')
  })
})

describe('a guided practice', () => {
  const breathing = exercise('box_breathing')
  const session = workout([breathing, exercise('squat')], { startedAt: at(10) })
  // Each call makes a new session id by default, so the second guide sent below is a different
  // practice and not a repeat of the first.
  const guided = (startedAt: string, sessionId = crypto.randomUUID()): WorkoutMutation => ({
    kind: 'complete_guided',
    exerciseKey: breathing.key,
    request: {
      sessionId,
      exerciseCode: 'box_breathing',
      startedAt,
      durationSeconds: 300,
      notes: '',
      breathing: { cycles: 10, phaseSeconds: [4, 4, 4, 4] },
    },
  })

  it('fills its exercise once, until it is cleared', () => {
    // The workout starts at 10:10 and the guide at 10:09:01, which is still accepted, while
    // 10:08:59 is refused in the next test. The 300 seconds are stored as five minutes.
    const done = mutate(session, guided(at(9, 1)), at(15))
    expect(done.exercises[0]?.values).toEqual([{ fieldCode: 'practice_duration', value: 5 }])
    expect(done.guidedCompletions).toHaveLength(1)
    expect(() => mutate(done, guided(at(10)), at(15))).toThrow('Keep completed work.')
    expect(() => mutate(done, { kind: 'skip_exercise', exerciseKey: breathing.key, skipped: true })).toThrow(
      'Clear the completed guide',
    )
    // Clearing removes both the completion and the values it filled in.
    const cleared = mutate(done, { kind: 'clear_guided', exerciseKey: breathing.key })
    expect(cleared).toMatchObject({ guidedCompletions: [], exercises: [{ values: [] }, {}] })
  })

  it('belongs to this workout', () => {
    expect(() => mutate(session, guided(at(8, 59)), at(15))).toThrow('The guide must start within this workout.')
    // The exercise key still matches and the start lies within this workout, so the differing
    // exercise code is what gets the guide refused.
    const other = workout([{ ...breathing, exerciseCode: 'coherent_breathing' }])
    expect(() => mutate(other, guided(at(1)))).toThrow('The completed guide must match')
  })
})
