/*
 * Sends the largest requests that the service's writes take through the client, and checks three
 * things for each write: the last request, sent again, is answered in the form its operation
 * declares, the repetition adds no record, and the snapshot and timeline still parse. A table of
 * functions builds the requests; each function runs only inside its test, because many read ids
 * and revisions from the demo account's workspace, which is set up first. The tests share one
 * service and run in the table's order, so each meets what the earlier ones left.
 */
import { randomUUID } from 'node:crypto'
import { afterAll, beforeAll, describe, expect, it, vi } from 'vitest'
import { hangboardBoardIds } from '@/contract/hangboard/boards'
import { type Operations, operations, type ReadMethods } from '@/contract/operations/operations'
import { TimelinePageSchema } from '@/contract/reads/timelineQuery'
import { cycleFactorCodes, cycleSymptomCodes } from '@/contract/records/cycle'
import { movementVisualizations } from '@/contract/records/movementVisualization'
import { nutrientCatalogue } from '@/contract/records/nutrients'
import { earliestBirthDate, profileFactRanges } from '@/contract/records/profileFactLimits'
import type { ProfileFactValueKind } from '@/contract/records/profileFacts'
import { PlanItemStatus } from '@/contract/records/vocabulary'
import { CompanionSnapshotSchema } from '@/contract/sync/snapshot'
import { CompanionRepository } from '@/core/client/companionRepository'
import { muscleAreas } from '../../service/catalogue/muscleAreas'
import { demoUsername } from '../../service/demo/people'
import { goalKind } from '../../service/goals/goals'
import { trainings } from '../../service/movement/trainings'
import { meals } from '../../service/nutrition/meals'
import { mostTracked, trackedNutrientsKind } from '../../service/nutrition/nutritionPreferences'
import { planItemKind } from '../../service/plans/plans'
import { factDefinitions } from '../../service/profile/factDefinitions'
import { skiingLibrary } from '@/contract/endurance/skiingLibrary'
import { planKind, plansByProgramme } from '../../service/plans/plans'
import { readPrograms } from '../../service/programmes/programs'
import { mergeOfTwins, routeToImport } from '../support/recordedActivities'
import { pngHeader } from '../support/pngHeader'
import { TestService } from '../support/testService'
import type { Workspace } from '../../service/storage/workspace'
import { instanceIdOf } from '../../service/movement/trainings'
import { recordSession } from '../../service/workouts/recordSession'

let running: TestService
let token: string
let client: CompanionRepository
let workspace: Workspace
beforeAll(async () => {
  running = await TestService.start()
  token = await running.signIn()
  client = new CompanionRepository({ apiBase: `${running.address}/api`, token: async () => token })
  workspace = running.service.workspace(running.service.accounts.idOf(demoUsername) ?? 0)
})
afterAll(() => running.close())

/** A text of this even length whose characters take two places each. */
const long = (length: number) => '🧗'.repeat(length / 2)
const times = <Entry>(length: number, entryOf: (index: number) => Entry) => Array.from({ length }, (_, i) => entryOf(i))
const mostOfNutrients = nutrientCatalogue.map(({ code, unitCode: unit }) => ({ code, amount: 1_000_000_000, unit }))

/**
 * An edit needs a recording to change, so each call first stores a fresh one directly through the
 * workspace, with one squat and no entries. The 100 sets of the edit therefore carry entry null.
 * The wrap function puts the edit into the shape that the calling operation takes: inside a list
 * of exercises for a session, bare for a single exercise.
 */
function largestEdit(wrap: (edit: object) => object) {
  const exercises = [{ exerciseCode: 'back_squat', values: [], entries: [] }]
  const recordId = recordSession(workspace, { startedAt: workspace.now, exercises })
  const set = {
    entry: null,
    values: [{ fieldCode: 'repetitions', value: 10_000_000 }],
    notes: long(5000),
    label: long(160),
  }
  const entries = times(100, () => ({ ...set, values: [...set.values, { fieldCode: 'weight', value: 10_000_000 }] }))
  const edit = { instanceId: instanceIdOf(recordId, { number: 1 }), changes: [], description: long(5000), entries }
  return {
    recordId,
    mutationId: randomUUID(),
    edit: { ...wrap(edit), sessionTitle: long(300), durationSeconds: 86_400 },
  }
}

const largestFacts: Readonly<Record<ProfileFactValueKind, unknown>> = {
  text: long(12_000),
  number: 100_000,
  boolean: true,
  date: '9999-12-31',
  text_list: times(50, () => long(512)),
}

/**
 * Facts for which the largest value of their kind would not do: one takes a fixed word, and a
 * birth date can't lie in the year 9999.
 */
const oddFacts: Readonly<Record<string, string>> = { sex_at_birth: 'intersex', birth_date: earliestBirthDate }

/**
 * The operations without the read methods. Since the table below is a record over this type, a
 * write added to the operations fails the type check until it has its largest request here.
 */
type WriteName = Exclude<keyof Operations, keyof ReadMethods>

/** The largest requests that each write takes, as the client's method gets them; several where one alone fills nothing. */
const largest: Readonly<Record<WriteName, () => readonly unknown[]>> = {
  // The three requests form one session: start leaves it at version 1, the update raises it to 2,
  // and finish expects 2. The function on() may name sessionId before its declaration because it
  // is called only afterwards.
  executeWorkoutSession: () => {
    const on = (expectedVersion: number) => ({ requestId: randomUUID(), sessionId, expectedVersion })
    const sessionId = randomUUID()
    const source = { kind: 'exercises', title: 'Gym', exercises: [{ exerciseCode: 'back_squat' }] }
    const values = [
      { fieldCode: 'repetitions', value: 1000 },
      { fieldCode: 'weight', value: 1000 },
    ]
    const set = { values, completedAt: workspace.now.toISOString() }
    // The first exercise holds 200 sets and the other 99 hold 2 each, 398 in all. Each set gets
    // its own key.
    const exercises = times(100, (index) => ({
      key: randomUUID(),
      exerciseCode: 'back_squat',
      description: long(5000),
      values: [],
      sets: times(index === 0 ? 200 : 2, () => ({ ...set, key: randomUUID(), label: long(160) })),
      skipped: false,
    }))
    return [
      { action: 'start', requestId: randomUUID(), sessionId, source },
      { action: 'update', ...on(1), exercises, status: 'active', rest: null, title: long(160), notes: long(3000) },
      { action: 'finish', ...on(2) },
    ]
  },
  recordGuidedSession: () => {
    const load = { resistance: 'added_load', loadKg: 500 }
    // Set numbers run from 1 to 30 and begin again: index 29 gives 30, index 30 gives 1. Hanging
    // comes to 200 × 30 × 2 = 12,000 seconds, within the 14,400 of the session.
    const hangs = times(200, (index) => ({ set: (index % 30) + 1, seconds: 2, repetitions: 30, load }))
    const session = { startedAt: '9999-12-31T00:00:00Z', durationSeconds: 14_400, title: long(160), notes: long(2000) }
    const hangboard = { hangs, restSeconds: 600, setRestSeconds: 600 }
    return [{ request: { ...session, sessionId: randomUUID(), exerciseCode: 'hangboard_repeaters', hangboard } }]
  },
  changeEnduranceProgramme: () => {
    const { id: programmeId, frequency } = skiingLibrary.programmes[0] ?? expect.fail('There is no programme.')
    // Gives each session its own day, two apart: index 0 is the 20th, index 4 the 28th. The
    // template holds for up to five sessions, since index 5 would write the day as 210.
    const sessions = times(frequency, (index) => ({ date: `2999-12-2${2 * index}`, time: '23:59' }))
    return [{ action: 'start', requestId: randomUUID(), programmeId, eligibilityConfirmed: true, sessions }]
  },
  saveHangboardPreferences: () => [{ boards: hangboardBoardIds }],
  changeHangboardProgramme: () => {
    const sessions = ['2999-12-27', '2999-12-30'].map((date) => ({ date, time: '23:59' }))
    const setup = { resistance: 'added_load', loadKg: 500, edgeMm: 200 }
    return [{ action: 'start', requestId: randomUUID(), programmeId: 'endurance', setup, sessions }]
  },
  saveSessionEdit: () => [largestEdit((edit) => ({ exercises: [edit], sessionNotes: long(5000) }))],
  saveExerciseEdit: () => [largestEdit((edit) => edit)],
  loadAssistantContext: () => [
    { kind: 'energy_estimates', recordIds: trainings.list(workspace, { limit: 30 }).map(({ id }) => id) },
    { kind: 'overview', domain: 'movement', from: '1900-01-02', through: '2999-12-30' },
  ],
  saveAssistantPreferences: () => {
    const template = `https://chat.example/${'a'.repeat(2000)}?q={prompt}`
    // 78 places and two digits make 80, and the numbers from 10 to 21 keep the twelve ids apart.
    // The first of them also serves as defaultId.
    const ids = times(12, (index) => `${long(78)}${10 + index}`)
    const assistants = ids.map((id) => ({ id, provider: 'custom', name: long(60), template, projectUrl: template }))
    return [{ preferences: { defaultId: ids[0], assistants } }]
  },
  appendPlanItemEvent: () => {
    // The event states the version it expects, so that is read from the item itself. Its time is
    // written in a long form, with microseconds and an offset of hours and minutes.
    const item = workspace.list(planItemKind).find(({ body }) => body.status === PlanItemStatus.Pending)
    const event = {
      contractVersion: 1,
      planItemId: String(item?.id),
      eventType: 'completed',
      occurredAt: '2026-03-05T23:59:59.999999+13:45',
      clientMutationId: randomUUID(),
      trainingSessionRecordId: String(trainings.list(workspace, { limit: 1 })[0]?.id),
      expectedStateVersion: item?.body.stateVersion,
      channel: 'mobile',
    }
    return [event]
  },
  saveCustomExercise: () => [
    {
      requestId: randomUUID(),
      name: long(160),
      description: long(5000),
      categoryCode: 'climbing',
      schemaCode: 'bouldering_session',
      entryKind: 'problem',
      muscles: Object.keys(muscleAreas).map((code) => ({ code, role: 'primary' })),
    },
  ],
  saveCycle: () => {
    const entry = () => ({ requestId: randomUUID(), recordId: null, notes: long(4000) })
    const period = { startedOn: '1900-01-02', endedOn: '1999-12-31', flow: 'varies', exactDates: false }
    const unnoted = { flow: null, mood: null, ovulationTest: null, cervicalMucus: null, sexualActivity: null }
    const details = { ...unnoted, date: '1900-01-02', symptoms: cycleSymptomCodes, basalTemperatureC: 43 }
    return [
      { kind: 'period', data: { ...entry(), ...period } },
      { kind: 'day', data: { ...entry(), details } },
      { kind: 'factors', data: { requestId: randomUUID(), factors: cycleFactorCodes } },
    ]
  },
  // The order matters: connect announces the categories, begin opens the run, and import names the
  // same service, revision and run.
  connectionCommand: () => {
    const run = { service: 'fitbit', revision: 1, runId: randomUUID() }
    const endedAt = workspace.now.toISOString()
    // Seven days back, which is 10,080 minutes, the same as the duration of the sleep record
    // below.
    const startedAt = new Date(workspace.now.getTime() - 7 * 86_400_000).toISOString()
    const base = {
      externalRecordId: long(240),
      dataOriginPackageName: long(240),
      observedAt: endedAt,
      lastModifiedAt: endedAt,
    }
    const week = { ...base, startedAt, endedAt }
    const ride = { exerciseType: long(120), activity: 'cycling', title: long(180), activeEnergyKcal: 100_000 }
    const records = [
      { ...base, recordType: 'weight', kilograms: 1000 },
      { ...base, recordType: 'height', value: 0 },
      { ...week, recordType: 'sleep', durationMinutes: 10_080 },
      {
        ...week,
        ...ride,
        recordType: 'exercise',
        distanceMeters: 10_000_000,
        averageHeartRate: 0.5,
        maxHeartRate: 300,
      },
      { ...week, recordType: 'nutrition', name: long(240), energyKcal: 100_000, nutrientsGrams: { biotin: 100_000 } },
      { ...week, recordType: 'hydration', milliliters: 100_000 },
    ]
    // Taken from the records, so that the import brings no type that the connection did not
    // announce.
    const categories = records.map(({ recordType }) => recordType)
    return [
      { action: 'connect', service: run.service, categories, deviceId: long(240) },
      { action: 'begin', ...run, deviceId: long(240) },
      { action: 'import', ...run, batchId: randomUUID(), records },
    ]
  },
  saveDailyActivityTarget: () => [
    { requestId: randomUUID(), metricCode: 'active_energy', target: { operator: 'minimum', value: 10_000 } },
  ],
  changeExerciseProject: () => {
    const texts = { label: long(160), location: long(254), section: long(160), notes: long(5000) }
    return [
      {
        action: 'create',
        exerciseCode: 'climbing',
        grade: 32,
        externalUrl: `https://a.example/${'a'.repeat(2000)}`,
        ...texts,
      },
    ]
  },
  recordExercise: () => {
    const values = times(30, () => ({ fieldCode: 'duration', value: 10_000_000 }))
    const entry = { values, label: long(160), notes: long(5000) }
    const plank = { exerciseCode: 'plank', values, description: long(5000), activeEnergy: { value: 100_000 } }
    // One exercise and 99 additional ones make 100. The first has 100 full entries, the others one
    // each with a blank label.
    return [
      {
        ...plank,
        requestId: randomUUID(),
        occurredAt: { date: new Date(workspace.now.getTime() - 86_400_000).toISOString().slice(0, 10), time: '00:00' },
        sessionTitle: long(300),
        entries: times(100, () => entry),
        additionalExercises: times(99, () => ({ ...plank, entries: [{ values, label: ' ' }] })),
      },
    ]
  },
  saveFavorite: () =>
    times(100, (index) => ({ scope: 'exercise', code: `${long(76)}${1000 + index}`, favorite: true })),
  setGoalStatus: () => workspace.list(goalKind).map(({ id }) => ({ goalId: id, action: 'retire' })),
  saveLocale: () => ['de'],
  // The edit needs an existing meal. With none, the mapping would yield no request, and the test
  // fails on the empty list instead of passing unnoticed. The same holds for the other writes that
  // map over stored records.
  saveMealEdit: () => {
    const food = { provider: 'open_food_facts', foodId: '2001020000108' }
    const item = { food, name: long(180), quantity: 100_000, unit: 'serving', nutrients: mostOfNutrients }
    const edit = { title: long(180), notes: long(5000), products: [], addedItems: times(30, () => item) }
    return meals.list(workspace, { limit: 1 }).map(({ id }) => ({ recordId: id, mutationId: randomUUID(), edit }))
  },
  recordMeal: () => {
    const food = { provider: 'swiss_food_composition', foodId: '9999999999', version: long(40) }
    const item = { food, name: long(180), quantity: 100_000, unit: 'serving', nutrients: mostOfNutrients }
    const meal = { title: long(180), notes: long(5000), items: times(50, () => item) }
    const today = workspace.now.toISOString().slice(0, 10)
    return [
      { ...meal, requestId: randomUUID(), occurredAt: { date: today, time: '00:00' } },
      { ...meal, requestId: randomUUID(), occurredAt: { date: today, time: '00:01' }, notes: ' '.repeat(5000) },
    ]
  },
  saveMeasurementPreferences: () => [{ routeGradeScale: 'ewbank_route', boulderGradeScale: 'v_boulder' }],
  saveMovementPreferences: () => [
    {
      visualizations: movementVisualizations,
      exerciseCodes: times(6, (index) => `${long(78)}${10 + index}`),
    },
  ],
  saveNotificationPreferences: () => [
    {
      enabled: true,
      food: true,
      movement: true,
      care: true,
      quietHoursStart: '00:00',
      quietHoursEnd: '23:59',
      planRemindersDuringQuietHours: true,
      planReminderOffsetMinutes: 1440,
      weekReviewWeekday: 7,
      weekReviewTime: '23:59',
      checkIn: true,
    },
  ],
  markNotificationsRead: () => [{ notificationIds: times(200, (index) => `${long(116)}${1000 + index}`) }],
  saveNutrientTracking: () => {
    // Empties the stored list first, so that the nutrients added below are exactly as many as
    // mostTracked. Without this, those already tracked would count as well.
    workspace.saveSetting(trackedNutrientsKind, [])
    const codes = nutrientCatalogue.slice(-mostTracked).map(({ code }) => code)
    return codes.map((metricCode) => ({ requestId: randomUUID(), metricCode, tracked: true }))
  },
  // One request per nutrient. The bounds lie 0.01 apart, so both are long numbers and the lower
  // one still stays below the upper.
  saveNutritionTarget: () =>
    nutrientCatalogue.map(({ code }) => ({
      requestId: randomUUID(),
      metricCode: code,
      target: { operator: 'range', lowerValue: 999_999_999.99, upperValue: 1_000_000_000 },
    })),
  completeWelcome: () => [undefined],
  // All facts go into one request. The value comes from oddFacts if the code is listed there, else
  // from the maximum of the fact's range, else from the largest value of its kind.
  saveProfileFacts: () => [
    {
      requestId: randomUUID(),
      facts: factDefinitions.map(({ code, valueType }) => ({
        factCode: code,
        value: oddFacts[code] ?? profileFactRanges[code]?.max ?? largestFacts[valueType],
      })),
    },
  ],
  setProgram: () => [
    {
      programCode: 'climbing_performance',
      phaseCode: 'performance',
      expectedEnrollment: readPrograms(workspace).active,
      mutationId: randomUUID(),
    },
  ],
  removeRecord: () =>
    meals.list(workspace, { limit: 1 }).map(({ id }) => ({ target: { kind: 'record', recordId: id } })),
  // The first request repeats one session of 30 exercises on three weekdays. The second leaves its
  // own exercises empty and gives 100 sessions instead, 3000 exercises in all.
  planExerciseSession: () => {
    const values = [{ fieldCode: 'duration', value: Number.MAX_VALUE }]
    const exercises = times(30, () => ({
      exerciseCode: 'plank',
      prescription: { entries: [{ label: long(160), values }] },
    }))
    const scheduledFor = { date: workspace.now.toISOString().slice(0, 10), time: '23:59' }
    const session = { title: long(160), notes: long(3000), scheduledFor, exercises }
    return [
      { ...session, requestId: randomUUID(), recurrence: { frequency: 'weekly', weekdays: [1, 2, 3] } },
      { ...session, requestId: randomUUID(), exercises: [], sessions: times(100, () => session) },
    ]
  },
  // Reads the plan's id and revision together, so the expected revision is the stored one even if
  // an earlier test changed the plan.
  removeExerciseSessionPlan: () =>
    workspace.list(planKind, { newestFirst: true, limit: 1 }).map(({ id, body }) => ({
      requestId: randomUUID(),
      planId: id,
      expectedRevision: body.revision,
      scope: 'series',
    })),
  reviewTrainingProgramme: () =>
    workspace.list(planKind, { where: [plansByProgramme.is('pull_up_progress')] }).map(({ id, body }) => ({
      requestId: randomUUID(),
      planId: id,
      expectedRevision: body.revision,
      response: 'interrupted',
    })),
  saveClimbingSession: () => {
    const texts = { title: long(160), summary: long(180), description: long(5000), gradeHint: long(160) }
    const entries = times(100, () => ({
      label: long(160),
      values: [{ fieldCode: 'attempts', value: Number.MAX_VALUE }],
    }))
    const session = { ...texts, exerciseCode: 'bouldering', focus: 'power', minutes: 480, prescription: { entries } }
    return [{ action: 'save', requestId: randomUUID(), session }]
  },
  // 100 exercises of 100 entries make 10,000 labels and 20,000 values. Number.MAX_VALUE takes 23
  // characters in JSON, and a label of 160 places takes 320 bytes in UTF-8, so the body grows far
  // larger than the counts suggest.
  saveRoutine: () => {
    const values = [
      { fieldCode: 'weight', value: Number.MAX_VALUE },
      { fieldCode: 'repetitions', value: Number.MAX_VALUE },
    ]
    const entries = times(100, () => ({ label: long(160), values }))
    const exercises = times(100, () => ({ exerciseCode: 'back_squat', notes: long(3000), prescription: { entries } }))
    return [{ action: 'save', requestId: randomUUID(), routine: { title: long(160), notes: long(3000), exercises } }]
  },
  saveSocialPhoto: () => {
    // Only the start is that of a picture, 8192 by 6144; the rest stays zero. 5 MiB are 5,242,880
    // bytes, and base64 makes 6,990,508 characters of them.
    const photo = Buffer.alloc(5 * 1024 * 1024)
    pngHeader(8192, 6144).copy(photo)
    return [{ imageBase64: photo.toString('base64') }]
  },
  socialRead: () => [{ op: 'settings' }],
  socialCommand: () => {
    const profile = { handle: `m${'a'.repeat(29)}`, displayName: long(80), description: long(280), enabled: true }
    return [{ op: 'profile', idempotencyKey: randomUUID(), expectedRevision: 1, ...profile }]
  },
  mergeEndurance: () => [mergeOfTwins(workspace, 20_000, long(5000))],
  saveEnduranceMergePreferences: () => [{ enabled: true }],
  importExerciseRoute: () => [routeToImport(workspace, 20_000)],
  saveTutorial: () => [{ id: 'goals_plans', status: 'completed', step: 2 }],
}

/** Of those that no operation of the client asks. */
const largestOfOthers = {
  'account-profile.php': () => [
    { action: 'name', firstName: long(254), lastName: long(254) },
    { action: 'password', password: '~'.repeat(200), passwordCheck: '~'.repeat(200) },
  ],
  'devices.php': () => [{ deviceId: Number.MAX_SAFE_INTEGER, action: 'revoke' }],
}

/**
 * Both answers must match their schemas, which shows that what was just written doesn't break a
 * later read. A missing answer becomes undefined and fails the parse too.
 */
async function expectReadable() {
  const [snapshot, timeline] = await Promise.all(
    ['companion.php', 'companion_timeline.php'].map((read) => running.call(read, undefined, token)),
  )
  CompanionSnapshotSchema.parse(snapshot?.body.data)
  TimelinePageSchema.parse(timeline?.body.data)
}

/**
 * Without a replacement the spy lets calls through and only notes their arguments, so lastRequest
 * can return the address and options of the last one for sending again.
 */
const sent = vi.spyOn(globalThis, 'fetch')
const lastRequest = () => sent.mock.lastCall ?? expect.fail('Nothing was sent.')
const recordCount = () => running.service.database.get('SELECT count(*) AS records FROM record')
/**
 * Object.keys yields plain strings; the guard narrows them to the names that index the table, the
 * client and the operations alike.
 */
const isWrite = (name: string): name is WriteName => name in largest

describe('the largest requests are answered in their form, add nothing when sent again, and leave all readable', () => {
  it.each(Object.keys(largest).filter(isWrite))('%s', async (name) => {
    const requests = largest[name]()
    // With no request the loop would do nothing, and the repetition below would send the last
    // request of an earlier test.
    expect(requests).not.toEqual([])
    // One after another, since later requests may build on earlier ones, as finish does on start.
    // Reflect.apply serves because the name is a union and no single argument type fits all of its
    // methods; it also passes the client as this.
    for (const request of requests) await Reflect.apply(client[name], client, [request])
    const records = recordCount()
    // The same arguments mean the same body, with any request id in it, so the service has to
    // recognise the repetition. The count was taken after the first sending, and only the last
    // request is repeated.
    const again = await fetch(...lastRequest())
    const { data } = (await again.json()) as { data: unknown }
    operations[name].answer.parse(data)
    expect(recordCount()).toEqual(records)
    await expectReadable()
  })

  it.each(Object.entries(largestOfOthers))('%s', async (file, requestsOf) => {
    // The token from the start is used throughout, so it must still be accepted after the password
    // has changed.
    for (const request of requestsOf()) {
      expect(await running.call(file, request, token)).toMatchObject({ status: 200, body: { ok: true } })
    }
    await expectReadable()
  })
})
