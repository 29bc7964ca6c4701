/*
 * Records the same training in three ways, typed in afterwards, done live and ticked off a plan,
 * and compares what the progress reads then answer. Each run makes a new person, records through
 * one of three functions of the same signature, then lets told set a goal, move to the next day
 * and fold time, energy, load, records and goal into one line of text. The expected lines stand in
 * a table; further tests cover a race, an assisted hang and a practice inside a workout. All share
 * one service and one movable clock, so they must run in turn.
 */
import { randomUUID } from 'node:crypto'
import { afterAll, beforeAll, expect, it } from 'vitest'
import { endurancePlanExercise } from '@/contract/endurance/enduranceConversion'
import { coolDown, raceEffort, warmUp } from '@/contract/endurance/library'
import { type ActivityEvidenceSchema, ActivityTargetRuleSchema } from '@/contract/records/activityTargets'
import { CompanionRepository } from '@/core/client/companionRepository'
import { observations } from '../../service/health/observations'
import { activityTargetKind } from '../../service/movement/activityRules'
import { itemsOfPlan } from '../../service/plans/sessionPlans'
import { fieldValues } from '../support/liveWorkout'
import { TestService } from '../support/testService'
import type { z } from 'zod'

const day = '2026-03-10'
/**
 * The service reads its clock through a callback, so assigning to this variable moves its time at
 * once. newPerson sets it back to 08:00 of the test day, and told moves it on.
 */
let now = new Date()
let running: TestService
beforeAll(async () => {
  running = await TestService.start({ now: () => now, timezone: 'UTC' })
})
afterAll(() => running.close())

type Told = Record<string, string | number>
interface Done {
  readonly code: string
  readonly values?: Told
  readonly entries?: readonly Told[]
  /** In minutes, with its rests. */
  readonly length: number
  readonly goal: z.input<typeof ActivityEvidenceSchema>
}

/** Somebody of 70 kg who has recorded nothing else. */
function newPerson() {
  now = new Date(`${day}T08:00:00Z`)
  const { accounts } = running.service
  const account = accounts.create({
    username: randomUUID(),
    password: null,
    firstName: 'Ada',
    lastName: 'Lift',
    email: null,
    locale: 'en',
    timezone: 'UTC',
    firstRun: false,
  })
  const { token } = accounts.addDevice(account, 'Phone')
  const client = new CompanionRepository({ apiBase: `${running.address}/api`, token: async () => token })
  const workspace = () => running.service.workspace(account)
  observations.add(workspace(), now, { metricCode: 'body_weight', value: 70, unit: 'kg' })
  return { client, workspace }
}
type Person = ReturnType<typeof newPerson>

const recordingOf = ({ code, values = {}, entries = [] }: Done) => ({
  exerciseCode: code,
  values: fieldValues(values),
  entries: entries.map((entry) => ({ values: fieldValues(entry) })),
})

/**
 * Sends no length, so time can come only from the values: a squat set answers with a dash, a plank
 * of 60 seconds with 1 minute. The training lies an hour before the clock's 08:00.
 */
async function byHand({ client }: Person, done: Done): Promise<void> {
  const occurredAt = { date: day, time: '07:00' }
  await client.recordExercise({ requestId: randomUUID(), occurredAt, ...recordingOf(done) })
}

/**
 * Plays a session through: start, one mutation per step, finish. Each call waits for the one
 * before it, because it states the version that the service should have reached by then.
 */
async function live({ client }: Person, done: Done): Promise<void> {
  const { exerciseCode, values, entries } = recordingOf(done)
  const source = { kind: 'exercises' as const, title: 'Live', exercises: [{ exerciseCode }] }
  const start = { action: 'start' as const, requestId: randomUUID(), sessionId: randomUUID(), source }
  const { sessionId, exercises } = await client.executeWorkoutSession(start)
  const exerciseKey = exercises[0]?.key ?? ''
  // Time passes before anything is ticked, so the session spans the whole length when it is
  // finished. This is why the interval row answers 14 minutes live but 10 by hand, which is 5 ×
  // 120 seconds without the rests.
  now = new Date(now.getTime() + done.length * 60_000)
  const guided = {
    sessionId: randomUUID(),
    startedAt: `${day}T08:00:00Z`,
    durationSeconds: done.length * 60,
    notes: '',
  }
  // A guided exercise is completed by a single mutation that holds its own request. Otherwise each
  // entry becomes a set, followed by the exercise's own values if there are any; bouldering thus
  // sends one set and then its 3600 seconds.
  const mutations =
    exerciseCode === 'hangboard_repeaters'
      ? [{ kind: 'complete_guided', exerciseKey, request: { ...guided, exerciseCode, hangboard: hangs } } as const]
      : exerciseCode === 'box_breathing'
        ? [{ kind: 'complete_guided', exerciseKey, request: { ...guided, exerciseCode, breathing } } as const]
        : [
            ...entries.map((entry) => ({ kind: 'complete_set', exerciseKey, ...entry }) as const),
            ...(values.length > 0 ? [{ kind: 'exercise_values', exerciseKey, values } as const] : []),
          ]
  // The started session has version 1 and each mutation raises it by one, which on() counts along.
  // Two squat sets go out with versions 1 and 2, and the finish with 3.
  let expectedVersion = 1
  const on = () => ({ requestId: randomUUID(), sessionId, expectedVersion: expectedVersion++ })
  for (const mutation of mutations) await client.executeWorkoutSession({ action: 'mutate', ...on(), mutation })
  await client.executeWorkoutSession({ action: 'finish', ...on() })
}
/**
 * Repeats the numbers of the table's row for hangs, 6 repetitions of 7 seconds, since the guided
 * request doesn't read that row. A change to one has to be made in the other.
 */
const hangs = {
  resistance: 'bodyweight' as const,
  restSeconds: 3,
  setRestSeconds: 60,
  hangs: [{ set: 1, seconds: 7, repetitions: 6 }],
}
const breathing = { cycles: 30, phaseSeconds: [4, 4, 4, 4] }

/** Ticks off what was planned, as the app does: with "as planned" where the service offers it. */
async function ticked(person: Person, done: Done): Promise<void> {
  const { exerciseCode, values, entries } = recordingOf(done)
  const prescription = { ...(values.length > 0 && { values }), ...(entries.length > 0 && { entries }) }
  await tick(person, [{ exerciseCode, prescription }])
}

/**
 * Plans a session for 08:30 and completes its first item. Where the service offers a recording as
 * planned, the confirmation hands back the offered state version and time; where it offers none,
 * the event carries no trainingRecording.
 */
async function tick({ client, workspace }: Person, exercises: ReturnType<typeof endurancePlanExercise>['exercises']) {
  const plan = { title: 'Planned', scheduledFor: { date: day, time: '08:30' }, exercises }
  const { planId } = await client.planExerciseSession({ requestId: randomUUID(), ...plan })
  const planItemId = String(itemsOfPlan(workspace(), planId)[0]?.id)
  const { asPlanned } = await client.loadPlanTrainingSessions(planItemId)
  const confirmation = asPlanned && {
    mode: 'as_planned' as const,
    confirmationId: randomUUID(),
    expectedStateVersion: asPlanned.stateVersion,
    occurredAt: asPlanned.occurredAt,
  }
  await client.appendPlanItemEvent({
    contractVersion: 1,
    planItemId,
    eventType: 'completed',
    clientMutationId: randomUUID(),
    channel: 'mobile',
    occurredAt: now.toISOString(),
    expectedStateVersion: 0,
    ...(confirmation && { trainingRecording: confirmation }),
  })
}

/** What the app tells on the next day: the week's time and energy, the load, the records and how far the goal is. */
async function told({ client, workspace }: Person, code: string, goal: Done['goal']): Promise<string> {
  const evidence = { exercises: [{ exerciseCode: code }], ...goal }
  const rule = ActivityTargetRuleSchema.parse({ evidence, threshold: { value: 1 } })
  // The target is added after the training, so it has to find what is already recorded. The answer
  // reads only the amount reached, not whether the threshold of 1 is met.
  workspace().add(activityTargetKind, now, { label: 'Target', rule })
  now = new Date('2026-03-11T09:00:00Z')
  const movement = await client.loadMovementProgress(1)
  const mindfulness = await client.loadMindfulnessProgress(1)
  const snapshot = await client.loadBootstrap()
  const [week] = movement.activity.weeks
  // A practice alone yields no minutes of movement, so the first mindfulness session fills in. A
  // movement week whose value is null keeps its own object and prints as a dash.
  const minutes = week?.minutes ?? { value: mindfulness.activity.sessions[0]?.minutes, partial: false }
  const statuses = snapshot.workspace?.current.trainingStatus?.statuses ?? []
  // Kinds of load without a session are dropped, so "unknown" in the answer stands for sessions
  // whose load has no figure.
  const loads = statuses.filter(({ coverage }) => coverage.sessions > 0)
  const records = movement.records?.records ?? []
  const [commitment] = [...movement.commitments, ...mindfulness.commitments]
  // For boxing by hand this gives "45 min | 315 kcal | endurance 360 | no record | goal 2700". One
  // test splits the line at the separator, so the order of the parts matters.
  return [
    `${minutes.partial ? '≥ ' : ''}${minutes.value ?? '–'} min`,
    `${Math.round(week?.energy?.value ?? 0)} kcal`,
    loads.map(({ kind, recent }) => `${kind} ${recent ?? 'unknown'}`).join(', ') || 'no load',
    records.map(({ kind, value }) => `${kind} ${value}`).join(', ') || 'no record',
    `goal ${commitment?.movement?.value}`,
  ].join(' | ')
}

/**
 * The code is known only after saving, so the table holds the name in its place and the test swaps
 * in the code that the service returns.
 */
const football = {
  name: 'Football',
  description: '',
  categoryCode: 'conditioning',
  schemaCode: 'timed_activity',
  entryKind: 'observation' as const,
}

const set = { repetitions: 5, weight: 60 }
const sum = (fieldCode: string) => ({ measure: 'sum', fieldCode }) as const
const climb = { boulder_grade: 'font_boulder:6A', attempts: 2, ascent_outcome: 'completed' }
const lifted = 'heaviest 60, estimatedMax 70, bestSetVolume 300'

/**
 * A row gives the recording and the answers expected from it. The loads can be followed by hand:
 * 45 minutes of boxing at exertion 8 give 360, and an easy run of 50 minutes without an exertion
 * gives 350, which is 7 per minute. Unless a row has its own text for the tick, all three ways
 * must tell the same load, records and goal; the time may differ.
 */
interface Row extends Done {
  /** The week's time and energy: by hand, live and ticked off. */
  readonly time: readonly [byHand: string, live: string, ticked: string]
  /** Load, records and goal. */
  readonly tells: string
  /** Where a tick can't tell the same. */
  readonly ticked?: string
}

/** By hand, a set has no length. A tick knows how long the plan takes, and nothing of a pace or of climbs. */
const table: Readonly<Record<string, Row>> = {
  strength: {
    code: 'back_squat',
    entries: [set, set],
    length: 10,
    goal: sum('repetitions'),
    time: ['– min | 0 kcal', '10 min | 47 kcal', '3 min | 14 kcal'],
    tells: `strength 2 | ${lifted} | goal 10`,
  },
  'assisted strength': {
    code: 'pull_up',
    entries: [{ repetitions: 5, resistance_mode: 'assisted' }],
    length: 5,
    goal: sum('repetitions'),
    time: ['– min | 0 kcal', '5 min | 23 kcal', '1 min | 5 kcal'],
    tells: 'strength 1 | no record | goal 5',
  },
  'one-sided strength': {
    code: 'dumbbell_row',
    entries: [{ repetitions_left: 8, repetitions_right: 8, weight: 20 }],
    length: 5,
    goal: sum('repetitions'),
    time: ['– min | 0 kcal', '5 min | 23 kcal', '2 min | 9 kcal'],
    tells: 'strength 1 | no record | goal 16',
  },
  'a hold': {
    code: 'plank',
    entries: [{ duration: 60 }],
    length: 1,
    goal: { measure: 'best', fieldCode: 'duration' },
    time: ['1 min | 5 kcal', '1 min | 5 kcal', '1 min | 5 kcal'],
    tells: 'strength 1 | no record | goal 60',
  },
  'a carry': {
    code: 'farmers_carry',
    entries: [{ distance: 30, weight: 40 }],
    length: 5,
    goal: sum('distance'),
    time: ['– min | 0 kcal', '5 min | 23 kcal', '2 min | 9 kcal'],
    tells: 'strength 1 | no record | goal 30',
  },
  'timed training': {
    code: 'boxing',
    entries: [{ duration: 2700, perceived_exertion: 8 }],
    length: 45,
    goal: sum('duration'),
    time: ['45 min | 315 kcal', '45 min | 315 kcal', '45 min | 315 kcal'],
    tells: 'endurance 360 | no record | goal 2700',
  },
  'an own exercise': {
    code: football.name,
    entries: [{ duration: 3600, perceived_exertion: 8 }],
    length: 60,
    goal: sum('duration'),
    time: ['60 min | 420 kcal', '60 min | 420 kcal', '60 min | 420 kcal'],
    tells: 'endurance 480 | no record | goal 3600',
  },
  stairs: {
    code: 'stair_climber',
    entries: [{ duration: 1200, floors: 40 }],
    length: 20,
    goal: sum('floors'),
    time: ['20 min | 140 kcal', '20 min | 140 kcal', '20 min | 140 kcal'],
    tells: 'endurance 140 | no record | goal 40',
  },
  'a distance': {
    code: 'easy_run',
    entries: [{ duration: 3000, distance: 10_000 }],
    length: 50,
    goal: { measure: 'best', fieldCode: 'distance' },
    time: ['50 min | 630 kcal', '50 min | 630 kcal', '50 min | 630 kcal'],
    tells: 'endurance 350 | distance 10000 | goal 10000',
    ticked: 'endurance 350 | no record | goal 10000',
  },
  intervals: {
    code: 'running_interval',
    entries: [{ intervals: 5, duration: 120, distance: 400, rest_duration: 60 }],
    length: 14,
    goal: sum('distance'),
    time: ['10 min | 126 kcal', '14 min | 126 kcal', '10 min | 126 kcal'],
    tells: 'endurance 70 | no record | goal 2000',
  },
  climbing: {
    code: 'bouldering',
    values: { duration: 3600 },
    entries: [climb],
    length: 60,
    goal: { measure: 'entries', completedOnly: true },
    time: ['60 min | 385 kcal', '60 min | 385 kcal', '– min | 0 kcal'],
    tells: 'climbing 420 | hardestSend 6 | goal 1',
    ticked: 'no load | no record | goal 0',
  },
  hangs: {
    code: 'hangboard_repeaters',
    entries: [{ hang_duration: 7, repetitions: 6, resistance_mode: 'bodyweight' }],
    length: 10,
    goal: sum('repetitions'),
    time: ['– min | 0 kcal', '10 min | 64 kcal', '1 min | 6 kcal'],
    tells: 'hangboard 42 | no record | goal 6',
  },
  'a practice': {
    code: 'box_breathing',
    values: { practice_duration: 10 },
    length: 10,
    goal: { ...sum('practice_duration'), activityDomain: 'mindfulness' },
    time: ['10 min | 0 kcal', '10 min | 0 kcal', '10 min | 0 kcal'],
    tells: 'no load | no record | goal 10',
  },
}

it.each(Object.entries(table))('tells of %s what it was, however it was recorded', async (_, row) => {
  const { time, tells, ticked: whenTicked = tells } = row
  const answers: string[] = []
  // Each way gets its own person, since recordings of one account would add up in the week, the
  // load and the goal.
  for (const record of [byHand, live, ticked]) {
    const person = newPerson()
    const isOwn = row.code === football.name
    // An own exercise is saved again through each new person's client. For other rows this is
    // false, and the row is used as it is.
    const own = isOwn && (await person.client.saveCustomExercise({ requestId: randomUUID(), ...football }))
    const done = own ? { ...row, code: own.exerciseCode } : row
    await record(person, done)
    answers.push(await told(person, done.code, done.goal))
  }
  expect(answers).toEqual([`${time[0]} | ${tells}`, `${time[1]} | ${tells}`, `${time[2]} | ${whenTicked}`])
})

// Warm-up and cool-down state 600 seconds each, which makes 20 minutes; the race has only its
// 10,000 metres. The answer may therefore claim no more than "at least 20 minutes", and neither an
// elapsed time nor a load.
it('makes no time for a race out of its warm-up when it is only ticked off', async () => {
  const person = newPerson()
  const steps = [warmUp(600), raceEffort(10_000), coolDown(600)]
  await tick(person, endurancePlanExercise('easy_run', 'Race', { purpose: 'race', steps }).exercises)
  const { progress } = await person.client.loadEnduranceProgress('running', 1)
  expect(progress.activities).toMatchObject([{ distanceMeters: 10_000, elapsedSeconds: null, recordedLoad: null }])
  expect(await told(person, 'easy_run', sum('distance'))).toBe(
    '≥ 20 min | 630 kcal | endurance unknown | no record | goal 10000',
  )
})

// At 70 kg, an assistance of 35 leaves half the body's weight, and the load falls from the 42 of a
// bodyweight hang, 6 × 7 seconds, to 21. Without that figure the share can't be known, so the load
// must be unknown rather than 42.
it('takes an assisted hang for no hang of the whole body while nobody knows the assistance', async () => {
  const hang = { hang_duration: 7, repetitions: 6, resistance_mode: 'assisted' }
  const loadOf = async (entry: Told) => {
    const person = newPerson()
    const done = { code: 'hangboard_repeaters', entries: [entry], length: 10, goal: sum('repetitions') }
    await byHand(person, done)
    return (await told(person, done.code, done.goal)).split(' | ')[2]
  }
  expect([await loadOf(hang), await loadOf({ ...hang, assistance_load: 35 })]).toEqual([
    'hangboard unknown',
    'hangboard 21',
  ])
})

it('counts a practice within a workout among the practices, and the rest as movement', async () => {
  const person = newPerson()
  const { client } = person
  const breathed = { exerciseCode: 'box_breathing', values: fieldValues({ practice_duration: 5 }), entries: [] }
  // The 2700 seconds cover the whole workout of 45 minutes. With 5 of them spent breathing, 40
  // remain for movement, and no minute counts twice.
  await client.recordExercise({
    requestId: randomUUID(),
    occurredAt: { date: day, time: '07:00' },
    ...recordingOf({ code: 'back_squat', entries: [set], length: 0, goal: sum('repetitions') }),
    additionalExercises: [breathed],
    durationSeconds: 2700,
  })
  const goal = { ...sum('practice_duration'), activityDomain: 'mindfulness' as const }
  expect(await told(person, 'box_breathing', goal)).toMatch(/goal 5$/)
  const { activity } = await client.loadMindfulnessProgress(1)
  expect(activity.sessions).toMatchObject([{ exerciseCodes: ['box_breathing'], minutes: 5 }])
  const history = await client.loadTrainingHistory({ domain: 'mindfulness', exercise: 'box_breathing' })
  expect(history.items).toHaveLength(1)
  // A week later the recorded week is over, and the review can report on it.
  now = new Date('2026-03-17T09:00:00Z')
  // Here workspace is part of the client's snapshot, not the person's function of that name.
  const { workspace } = await client.loadBootstrap()
  expect(workspace?.weekReview?.activities).toMatchObject([
    { domain: 'movement', minutes: { value: 40 } },
    { domain: 'mindfulness', minutes: { value: 5 } },
  ])
})
