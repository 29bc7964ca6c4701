/*
 * Runs live workouts from start to finish against one server that all tests share, with a clock
 * that the tests move by hand. The helpers build commands from the last answer: its session id and
 * version go into the next command, so a test has to pass on the newest answer after each change.
 * Since a second workout can't start beside one in progress, whatever a test leaves open is
 * discarded after it. What a finished workout left behind is then read from the records, the plan
 * items and the endurance details.
 */
import { randomUUID } from 'node:crypto'
import { afterAll, afterEach, expect, it } from 'vitest'
import { enduranceTimedStep } from '@/contract/endurance/library'
import type { WorkoutAnswer } from '@/contract/workouts/workoutSession'
import { fieldValues, gymSource, WorkoutServer } from '@tests/support/liveWorkout'
import { northwards } from '@tests/support/recordedActivities'
import { enduranceWorkout } from '../../endurance/activity/activityDetail'
import { instanceIdOf } from '../../movement/trainings'
import { demoWorkout, demoTrainings } from '../../demo/demoTrainings'
import { applyPlanItemEvent } from '../../plans/planItemEvents'
import { planItemKind, type StoredPlanItem } from '../../plans/plans'
import { builtinRoutines } from '../../catalogue/builtinRoutines'
import { applyRoutineCommand } from '../../routines/savedRoutines'
import { recordSession } from '../recordSession'

/**
 * Tests move this clock forward and nothing sets it back, so expected times are built from `now`
 * and not from the date written here.
 */
let now = Date.UTC(2026, 2, 1, 10)
const server = new WorkoutServer(() => new Date(now))

const start = (source: object) =>
  server.execute({ action: 'start', requestId: randomUUID(), sessionId: randomUUID(), source })
/**
 * The fields of the command come last, so a test could also replace the version or an id.
 */
const commandOn = ({ sessionId, version }: WorkoutAnswer, command: object) => ({
  requestId: randomUUID(),
  sessionId,
  expectedVersion: version,
  ...command,
})
const send = (session: WorkoutAnswer, command: object) => server.execute(commandOn(session, command))
const mutate = (session: WorkoutAnswer, mutation: object) => send(session, { action: 'mutate', mutation })
/**
 * Completes a set of the first exercise unless another key is given.
 */
const complete = (session: WorkoutAnswer, told: Record<string, number>, exerciseKey = session.exercises[0]?.key) =>
  mutate(session, { kind: 'complete_set', exerciseKey, values: fieldValues(told) })
const refusal = (code: string) => expect.objectContaining({ code })

// A workout left in progress would make the next test's start fail with a version conflict.
afterEach(() => {
  const open = server.read()
  if (open) send(open, { action: 'discard' })
})
afterAll(() => server.service.close())

/**
 * Stores a pending training with squats, starts it and completes one set of the squats, leaving
 * the other exercises undone. The item is handed back too, so that a test can store a changed copy
 * of it.
 */
function plannedItem() {
  const training = Object.values(demoTrainings).find(({ exercises }) =>
    exercises.some(({ code }) => code === 'back_squat'),
  )
  if (!training) throw new Error('The demo plan has no squats.')
  const item: StoredPlanItem = {
    planId: 1,
    kind: 'training',
    title: 'Legs',
    summary: 'Legs',
    activeEnergy: null,
    workout: demoWorkout(training, 'en', 10),
    status: 'pending',
    completedAt: null,
    stateVersion: 0,
    confirmationEligible: true,
  }
  const planItemId = server.workspace.add(planItemKind, new Date(now), item)
  // The expected version 0 is the `stateVersion` with which the item was stored just above.
  const session = start({ kind: 'plan', planItemId, expectedStateVersion: 0 })
  const squats = session.exercises.find(({ exerciseCode }) => exerciseCode === 'back_squat')
  return { item, planItemId, session: complete(session, { repetitions: 5, weight: 40 }, squats?.key) }
}

it('starts every ready-made routine with its planned sets and their definitions', () => {
  for (const { code, version, exercises } of builtinRoutines('en')) {
    const session = start({ kind: 'builtin', code, version })
    expect(session.exercises.map(({ sets }) => sets.length)).toEqual(
      exercises.map(({ prescription }) => prescription.entries?.length),
    )
    expect(session.definitions?.every(({ fields }) => fields.length > 0)).toBe(true)
    // Discarded inside the loop, as the next routine can't start while this one is live.
    send(session, { action: 'discard' })
  }
})

it('keeps the plan, the steps and the series of a guided run with its record', () => {
  const endurance = { purpose: 'easy', steps: [enduranceTimedStep('run', 'work', 600)] }
  const session = start({
    kind: 'exercises',
    title: 'Run',
    exercises: [{ exerciseCode: 'easy_run', prescription: { endurance } }],
  })
  // The step key repeats the one of the planned step, which ties what was done to what was
  // planned.
  const steps = [
    { stepKey: 'run', entryKey: randomUUID(), outcome: 'completed', durationSeconds: 600, distanceMetres: 1800 },
  ]
  const guide = { recordedAt: new Date(now).toISOString(), steps }
  const exercises = session.exercises.map((exercise) => ({ ...exercise, guide }))
  // The observations reach the workout through an update, while the series of positions comes only
  // with the finish.
  const updated = send(session, { action: 'update', status: 'active', rest: null, exercises })
  const series = [{ exerciseKey: exercises[0]?.key, details: { samples: northwards(600) } }]
  const { recordId = 0 } = send(updated, { action: 'finish', endurance: series })
  expect(enduranceWorkout(server.workspace, instanceIdOf(recordId, { number: 1 }))).toMatchObject({
    guide: { prescription: endurance, observations: guide },
    route: { pointCount: 601 },
  })
})

it('starts a saved routine only in the version that the person saw', () => {
  const exercises = [{ exerciseCode: 'back_squat', notes: 'Slowly', prescription: { restSeconds: 45 } }]
  const routine = { title: 'Legs', notes: 'Warm up first', exercises }
  const { routineId } = applyRoutineCommand(server.workspace, { action: 'save', requestId: randomUUID(), routine })
  // A routine saved for the first time has version 1, so asking for version 2 stands for a person
  // who saw another state of it.
  expect(() => start({ kind: 'routine', routineId, version: 2 })).toThrow(refusal('invalid_input'))
  expect(start({ kind: 'routine', routineId, version: 1 })).toMatchObject({
    title: 'Legs',
    instructions: 'Warm up first',
    snapshot: exercises,
  })
})

it('describes exercises again when one is swapped, with last time and the records before this workout', () => {
  // A deadlift of 100 from the day before is both the last time and the best that the swap has to
  // show.
  const entries = [{ values: fieldValues({ repetitions: 3, weight: 100 }) }]
  recordSession(server.workspace, {
    startedAt: new Date(now - 86_400_000),
    exercises: [{ exerciseCode: 'deadlift', values: [], entries }],
  })
  const first = start(gymSource(['bench_press']))
  const swapped = mutate(first, {
    kind: 'swap_exercise',
    exerciseKey: first.exercises[0]?.key,
    exerciseCode: 'deadlift',
  })
  const described = { definitions: [{ exerciseCode: 'deadlift' }], bests: [{ heaviest: { value: 100 } }] }
  expect(swapped).toMatchObject({ ...described, previous: [{ sets: entries }] })
  const lifted = complete(swapped, { repetitions: 3, weight: 110 })
  // Completing a set brings no new exercise, so the answer leaves the descriptions out.
  expect(lifted.definitions).toBeUndefined()
  send(lifted, { action: 'finish' })
  // The best is still 100 although 110 was lifted in this workout: the comparison is with what
  // came before it.
  expect(server.read(first.sessionId)).toMatchObject({ status: 'finished', ...described })
  // With the workout finished there is no current one, and an unknown id is answered with null as
  // well, not with an error.
  expect([server.read(), server.read(randomUUID())]).toEqual([null, null])
})

it('runs a repeated command once, and tells the time of now with it', () => {
  // The command is built once and sent twice, so both calls carry the same request id.
  const finish = commandOn(complete(start(gymSource(['back_squat'])), { repetitions: 5 }), { action: 'finish' })
  const { recordId } = server.execute(finish)
  now += 60_000
  // The same record id shows that no second record was written, while the server time has moved on
  // by the 60 seconds.
  expect(server.execute(finish)).toMatchObject({ recordId, serverTime: new Date(now).toISOString() })
})

it('names a listed code with every refusal', () => {
  const session = start(gymSource(['back_squat']))
  // All of these go out with the same version. Had a refused command raised it, the next one would
  // fail with a version conflict instead of `invalid_input`.
  for (const command of [
    { action: 'nothing' },
    { action: 'finish' },
    { action: 'mutate', mutation: { kind: 'remove_set', exerciseKey: randomUUID(), setKey: randomUUID() } },
    {
      action: 'mutate',
      mutation: { kind: 'swap_exercise', exerciseKey: session.exercises[0]?.key, exerciseCode: 'no_such' },
    },
  ]) {
    expect(() => send(session, command)).toThrow(refusal('invalid_input'))
  }
  // Version 7 is not the stored one, so even a discard is refused.
  expect(() => send({ ...session, version: 7 }, { action: 'discard' })).toThrow(refusal('workout_version_conflict'))
  expect(() => start(gymSource(['deadlift']))).toThrow(refusal('workout_version_conflict'))
})

it('records only what was done, and completes the plan item', () => {
  const { planItemId, session } = plannedItem()
  const { recordId } = send(session, { action: 'finish' })
  // `toMatchObject` compares the length of arrays, so this also proves that the untouched
  // exercises and sets were left out.
  expect(server.record(recordId)?.details.exercises).toMatchObject([{ exerciseCode: 'back_squat', entries: [{}] }])
  expect(server.workspace.get(planItemKind, planItemId)?.body).toMatchObject({
    status: 'completed',
    outcomeRecordIds: [String(recordId)],
  })
})

// The item is ticked off as planned while its live workout is still open. The tick writes a record
// at once, and the finish has to replace it, or the training would count twice.
it('takes the place of what a tick recorded while it was under way', () => {
  const { planItemId, session } = plannedItem()
  const confirmation = { expectedStateVersion: 0, occurredAt: new Date(now).toISOString() }
  const { workspace } = server
  applyPlanItemEvent(workspace, {
    ...confirmation,
    contractVersion: 1,
    planItemId: String(planItemId),
    eventType: 'completed',
    clientMutationId: randomUUID(),
    channel: 'mobile',
    trainingRecording: { mode: 'as_planned', confirmationId: randomUUID(), ...confirmation },
  })
  // Outcome ids are kept as strings, but records are looked up by number.
  const ticked = Number(workspace.get(planItemKind, planItemId)?.body.outcomeRecordIds?.[0])
  expect(server.record(ticked)).toMatchObject({ title: 'Legs' })
  const { recordId } = send(session, { action: 'finish' })
  expect(server.record(ticked)).toBeUndefined()
  expect(workspace.get(planItemKind, planItemId)?.body).toMatchObject({
    status: 'completed',
    outcomeRecordIds: [String(recordId)],
  })
})

it('finishes only apart from a plan item that has changed meanwhile', () => {
  const { item, planItemId, session } = plannedItem()
  // A skip with a raised state version, as if the person had changed the plan elsewhere during the
  // workout.
  server.workspace.save(planItemKind, planItemId, { ...item, status: 'skipped', stateVersion: 1 })
  expect(() => send(session, { action: 'finish' })).toThrow(refusal('workout_plan_conflict'))
  // The refused finish left the workout live and its version unchanged, so the same answer can be
  // used again. Detached, it finishes and the item stays skipped.
  expect(send(session, { action: 'finish', detachPlan: true }).status).toBe('finished')
  expect(server.workspace.get(planItemKind, planItemId)?.body.status).toBe('skipped')
})

// The columns are the seconds until the set, the seconds from there to the finish, and the minutes
// expected. So 1800 + 300 seconds give 35 minutes, while a finish 50,000 seconds after the set
// counts only the 1800 before it: 30 minutes.
it.each([
  ['a hold of 20 seconds as a minute', 20, 0, 1],
  ['the time until the finish', 1800, 300, 35],
  ['a workout that is finished the next morning up to its last set', 1800, 50_000, 30],
])('counts %s', (_name, untilSet, untilFinish, minutes) => {
  const session = start({ kind: 'exercises', title: 'Core', exercises: [{ exerciseCode: 'plank' }] })
  now += untilSet * 1000
  const held = complete(session, { duration: 20 })
  now += untilFinish * 1000
  expect(server.record(send(held, { action: 'finish' }).recordId)?.durationMinutes).toBe(minutes)
})

it('gives climbs beside a clock that was never started the length of the workout', () => {
  const first = start({ kind: 'exercises', title: 'Wall', exercises: [{ exerciseCode: 'bouldering' }] })
  // A clock that is there but has never run: nothing has elapsed and it isn't running.
  const activity = { elapsedMilliseconds: 0, runningSince: null, stoppedAt: null }
  const exercises = first.exercises.map((exercise) => ({ ...exercise, activity }))
  const ready = send(first, { action: 'update', exercises, status: 'active', rest: null })
  now += 2_700_000
  const climbed = complete(ready, { boulder_grade: 4, attempts: 1 })
  // The clock tells nothing, so the 2,700 seconds between start and finish count, which are 45
  // minutes.
  expect(server.record(send(climbed, { action: 'finish' }).recordId)?.durationMinutes).toBe(45)
})

it('keeps the setting that was chosen before the clock started', () => {
  const first = start({ kind: 'exercises', title: 'Wall', exercises: [{ exerciseCode: 'bouldering' }] })
  const values = fieldValues({ climbing_setting: 'outdoor' })
  const activity = { elapsedMilliseconds: 0, runningSince: null, stoppedAt: null }
  const exercises = first.exercises.map((exercise) => ({ ...exercise, values, activity }))
  const chosen = send(first, { action: 'update', exercises, status: 'active', rest: null })
  const running = mutate(chosen, {
    kind: 'activity',
    exerciseKey: exercises[0]?.key,
    running: true,
    at: new Date(now).toISOString(),
  })
  // The clock is still running at the finish, so its 600 seconds have to be added then, after the
  // setting and without replacing it.
  now += 600_000
  expect(server.record(send(running, { action: 'finish' }).recordId)?.details.exercises[0]?.values).toEqual([
    ...values,
    ...fieldValues({ duration: 600 }),
  ])
})
