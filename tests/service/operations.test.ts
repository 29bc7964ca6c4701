import { randomUUID } from 'node:crypto'
import { afterAll, beforeAll, describe, expect, it, vi } from 'vitest'
import type { z } from 'zod'
import { defaultAssistantPreferences } from '@/contract/assistant/providers'
import { EnduranceMergePreviewSchema } from '@/contract/endurance/mergePreview'
import { EnduranceTrainingReadSchema } from '@/contract/endurance/trainingRead'
import { EnduranceMergePreferenceSchema } from '@/contract/exercises/exerciseRecords'
import { HangboardHistoryPageSchema, HangboardingStateSchema } from '@/contract/hangboard/hangboardingState'
import { ClimbingSessionResultSchema, StoredClimbingSessionSchema } from '@/contract/programmes/climbingSessions'
import { FavoriteReferenceSchema } from '@/contract/programmes/favorites'
import { TrainingProgrammeReviewResultSchema } from '@/contract/programmes/trainingProgrammes'
import { SessionRecordsSchema } from '@/contract/reads/movementProgress'
import {
  ExerciseEditDraftSchema,
  MealEditDraftSchema,
  RecordedEditResultSchema,
  SessionEditDraftSchema,
} from '@/contract/reads/recordedEdits'
import type { CompanionSnapshot } from '@/contract/sync/snapshot'
import { RoutineCommandResultSchema, RoutinePageSchema } from '@/contract/workouts/routinePage'
import { RecordingDefaultsSchema } from '@/contract/workouts/workoutSession'
import { CompanionRepository } from '@/core/client/companionRepository'
import { SocialOperations } from '@/core/client/socialOperations'
import { mergeOfTwins, routeToImport } from '../support/recordedActivities'
import { TestService } from '../support/testService'

let running: TestService
let client: CompanionRepository
let snapshot: CompanionSnapshot
/** What the operation under test has asked for. */
let asked: { file: string; method: string }[] = []

beforeAll(async () => {
  running = await TestService.start()
  const token = await running.signIn()
  client = new CompanionRepository({ apiBase: `${running.address}/api`, token: async () => token })
  snapshot = await client.loadBootstrap()
  running.fault = (file, method) => void asked.push({ file, method })
})
afterAll(() => running.close())

/** The operations as the client has them, the two that it adds itself first. */
function operationNames(): string[] {
  const names = ['loadBootstrap', 'loadSocialPhoto']
  for (let part = SocialOperations.prototype; part !== Object.prototype; part = Object.getPrototypeOf(part)) {
    names.push(...Object.getOwnPropertyNames(part).filter((name) => name !== 'constructor'))
  }
  return names
}

const required = <Value>(value: Value | undefined): Value => value ?? expect.fail('The demo account lacks a record.')
const mealId = () => required(snapshot.workspace?.nutrition.meals[0]).id
const sessionId = () => required(snapshot.workspace?.movement.sessions[0]).id
const instanceId = () => Number(required(snapshot.workspace?.movement.sessions[0]?.exercises[0]).id)
const editOfSession = () => ({ recordId: Number(sessionId()), mutationId: randomUUID() })
const runId = async () => required((await client.loadEnduranceActivities(sport)).activities[0]).instanceId
const mara = () => running.service.workspace(running.service.accounts.idOf('mara') ?? 0)
const exerciseCode = 'back_squat'
const sport = 'running'
const sessionPlan = () => ({
  requestId: randomUUID(),
  title: 'Squats',
  scheduledFor: { date: '2026-03-05', time: '07:30' },
  exercises: [{ exerciseCode, prescription: {} }],
})

/** Valid requests. An operation that is not listed is sent an empty command, which no endpoint accepts. */
const requests: Readonly<Record<string, () => Promise<unknown>>> = {
  loadWriteMarker: () => client.loadWriteMarker(),
  loadEventTicket: () => client.loadEventTicket(),
  appendPlanItemEvent: () => {
    const { id, stateVersion } = required(snapshot.items.find(({ status }) => status === 'pending'))
    return client.appendPlanItemEvent({
      contractVersion: 1,
      planItemId: id,
      eventType: 'skipped',
      occurredAt: new Date().toISOString(),
      clientMutationId: randomUUID(),
      expectedStateVersion: stateVersion,
      channel: 'mobile',
    })
  },
  setGoalStatus: () => {
    const { goalId } = required(snapshot.workspace?.goals.find(({ status }) => status === 'active'))
    return client.setGoalStatus({ goalId: String(goalId), action: 'pause' })
  },
  markNotificationsRead: () =>
    client.markNotificationsRead({ notificationIds: snapshot.deliveryIntents.slice(0, 1).map(({ id }) => id) }),
  saveNotificationPreferences: () => client.saveNotificationPreferences(snapshot.notificationPreferences),
  setProgram: async () => {
    const { active } = await client.loadPrograms()
    const mutationId = randomUUID()
    return client.setProgram({ programCode: 'muscle_gain', phaseCode: null, expectedEnrollment: active, mutationId })
  },
  saveTutorial: () => client.saveTutorial({ id: 'meal', status: 'started', step: 1 }),
  saveProfileFacts: () =>
    client.saveProfileFacts({ requestId: randomUUID(), facts: [{ factCode: 'assistant_name', value: 'Ada' }] }),
  connectionCommand: () =>
    client.connectionCommand({ action: 'connect', service: 'garmin', categories: ['sleep'], deviceId: 'phone' }),
  saveLocale: () => client.saveLocale('de'),
  saveMeasurementPreferences: () => client.saveMeasurementPreferences({ distanceUnit: 'mi' }),
  saveAssistantPreferences: () =>
    client.saveAssistantPreferences({ preferences: defaultAssistantPreferences(), onlyIfAbsent: true }),
  loadAssistantContext: () => client.loadAssistantContext({ kind: 'goals' }),
  saveDailyActivityTarget: () =>
    client.saveDailyActivityTarget({
      requestId: randomUUID(),
      metricCode: 'active_minutes',
      mode: 'none',
      target: null,
    }),
  saveCycle: () => client.saveCycle({ kind: 'factors', data: { requestId: randomUUID(), factors: [] } }),
  loadWorkoutSession: () => client.loadWorkoutSession(),
  executeWorkoutSession: () =>
    client.executeWorkoutSession({
      action: 'start',
      requestId: randomUUID(),
      sessionId: randomUUID(),
      source: { kind: 'exercises', title: 'Legs', exercises: [{ exerciseCode }] },
    }),
  saveFavorite: () => client.saveFavorite({ scope: 'exercise', code: exerciseCode, favorite: true }),
  removeRecord: () => {
    const recordId = required(snapshot.workspace?.nutrition.meals[1]).id
    return client.removeRecord({ target: { kind: 'record', recordId }, preview: false })
  },

  loadRecordingDefaults: () => client.loadRecordingDefaults(exerciseCode),
  recordExercise: () =>
    client.recordExercise({
      requestId: randomUUID(),
      occurredAt: { date: '2026-03-05', time: '07:30' },
      exerciseCode,
      values: [],
      entries: [{ values: [{ fieldCode: 'repetitions', value: 5 }] }],
    }),
  changeExerciseProject: () =>
    client.changeExerciseProject({
      action: 'create',
      exerciseCode: 'bouldering',
      label: null,
      grade: 8,
      location: null,
      section: null,
      externalUrl: null,
      notes: null,
    }),
  saveCustomExercise: () =>
    client.saveCustomExercise({
      requestId: randomUUID(),
      name: 'Sandbag squat',
      description: '',
      categoryCode: 'strength',
      schemaCode: 'strength_set',
      entryKind: 'set',
    }),
  loadTrainingProgrammes: () => client.loadTrainingProgrammes(exerciseCode),
  planExerciseSession: () => client.planExerciseSession(sessionPlan()),
  removeExerciseSessionPlan: async () => {
    const { planId } = await client.planExerciseSession(sessionPlan())
    return client.removeExerciseSessionPlan({ requestId: randomUUID(), planId, expectedRevision: 1, scope: 'series' })
  },
  reviewTrainingProgramme: async () => {
    const { planId, revision: expectedRevision } = required((await client.loadTrainingProgrammes('strength'))[0])
    return client.reviewTrainingProgramme({ requestId: randomUUID(), planId, expectedRevision, response: 'demanding' })
  },
  loadSessionRecords: () => client.loadSessionRecords(sessionId()),
  loadSessionEdit: () => client.loadSessionEdit(sessionId()),
  saveSessionEdit: () => client.saveSessionEdit({ ...editOfSession(), edit: { sessionTitle: 'Renamed' } }),
  loadExerciseEdit: () => client.loadExerciseEdit(sessionId(), instanceId()),
  saveExerciseEdit: () =>
    client.saveExerciseEdit({
      ...editOfSession(),
      edit: { instanceId: instanceId(), changes: [], description: 'Easy' },
    }),
  loadMealEdit: () => client.loadMealEdit(mealId()),
  saveMealEdit: () =>
    client.saveMealEdit({ recordId: Number(mealId()), mutationId: randomUUID(), edit: { title: 'Renamed' } }),
  loadRoutines: () => client.loadRoutines({ catalogue: true }),
  saveRoutine: () =>
    client.saveRoutine({
      action: 'create_variation',
      requestId: randomUUID(),
      code: 'quick_full_body',
      expectedVersion: 1,
      locale: 'en',
    }),
  recordGuidedSession: () => {
    const sitting = { sessionId: randomUUID(), startedAt: snapshot.serverTime, durationSeconds: 600, notes: '' }
    return client.recordGuidedSession({ request: { ...sitting, exerciseCode: 'mantra_meditation' } })
  },
  saveClimbingSession: async () => {
    const { sessionId, version, ...session } = required((await client.loadClimbingSessions())[0])
    const edit = { sessionId, expectedVersion: version, session: { ...session, summary: 'Shorter' } }
    return client.saveClimbingSession({ action: 'save', requestId: randomUUID(), ...edit })
  },
  saveHangboardPreferences: () => client.saveHangboardPreferences({ boards: ['grindstone'] }),
  changeEnduranceProgramme: async () => {
    const { planId, revision } = required((await client.loadEnduranceTraining(sport)).programme ?? undefined)
    return client.changeEnduranceProgramme({
      action: 'pause',
      requestId: randomUUID(),
      planId,
      expectedRevision: revision,
    })
  },
  changeHangboardProgramme: () =>
    client.changeHangboardProgramme({
      action: 'start',
      requestId: randomUUID(),
      programmeId: 'strength',
      setup: {},
      sessions: ['2100-01-04', '2100-01-07'].map((date) => ({ date, time: '17:00' })),
    }),
  loadHangboardHistory: () => client.loadHangboardHistory({}),
  loadEnduranceTraining: () => client.loadEnduranceTraining(sport),
  searchFood: () => client.searchFood({ q: 'oats', brand: '', label: '', page: 1, language: 'en' }),
  searchFoodBrands: () => client.searchFoodBrands('oat'),
  recordMeal: () => {
    const food = { provider: 'open_food_facts', foodId: '2001020000108' } as const
    return client.recordMeal({
      requestId: randomUUID(),
      occurredAt: { date: '2026-03-05', time: '07:30' },
      title: 'Breakfast',
      notes: '',
      items: [{ food, name: 'Oat drink', quantity: 200, unit: 'ml', nutrients: [] }],
    })
  },
  saveNutrientTracking: () =>
    client.saveNutrientTracking({ requestId: randomUUID(), metricCode: 'iron', tracked: true }),
  saveNutritionTarget: () =>
    client.saveNutritionTarget({
      requestId: randomUUID(),
      metricCode: 'iron',
      target: { operator: 'minimum', value: 20 },
    }),

  loadTimeline: () => client.loadTimeline({}),
  loadTrainingHistory: () => client.loadTrainingHistory({}),
  loadMealHistory: () => client.loadMealHistory({}),
  loadPlanTrainingSessions: () => client.loadPlanTrainingSessions(required(snapshot.items[0]).id),
  loadSleepArchive: () => client.loadSleepArchive({}),
  loadSleepHistory: () => client.loadSleepHistory(),
  loadSleepTimeline: () => client.loadSleepTimeline([1]),
  loadMindfulnessProgress: () => client.loadMindfulnessProgress(12),
  loadExerciseEvidence: () => client.loadExerciseEvidence(exerciseCode),
  loadMovementProgress: () => client.loadMovementProgress(12),
  saveMovementPreferences: () => client.saveMovementPreferences({ visualizations: null }),
  loadEnduranceProgress: () => client.loadEnduranceProgress(sport, 12),
  loadEnduranceHistory: () => client.loadEnduranceHistory(sport, {}),
  loadEnduranceActivities: () => client.loadEnduranceActivities(sport),
  loadEnduranceWorkout: async () => client.loadEnduranceWorkout(await runId()),
  loadRunningRouteExport: async () => client.loadRunningRouteExport(await runId()),
  loadEnduranceMergeCandidates: async () => client.loadEnduranceMergeCandidates(await runId()),
  mergeEndurance: () => client.mergeEndurance(mergeOfTwins(mara())),
  saveEnduranceMergePreferences: () => client.saveEnduranceMergePreferences({ enabled: true }),
  importExerciseRoute: () => client.importExerciseRoute(routeToImport(mara(), 3)),
  socialRead: () => client.socialRead({ op: 'settings' }),
  socialCommand: () =>
    client.socialCommand({
      op: 'profile',
      idempotencyKey: randomUUID(),
      handle: 'mara',
      displayName: 'Mara',
      enabled: true,
      expectedRevision: 1,
    }),
  saveSocialPhoto: () => client.saveSocialPhoto({ imageBase64: Buffer.from([0xff, 0xd8, 0xff]).toString('base64') }),
}

/** The shapes of the answers that the client passes on unchecked. */
const answers: Readonly<Record<string, z.ZodType>> = {
  loadRecordingDefaults: RecordingDefaultsSchema,
  reviewTrainingProgramme: TrainingProgrammeReviewResultSchema,
  loadSessionRecords: SessionRecordsSchema,
  loadSessionEdit: SessionEditDraftSchema,
  saveSessionEdit: RecordedEditResultSchema,
  loadMealEdit: MealEditDraftSchema,
  saveMealEdit: RecordedEditResultSchema,
  loadExerciseEdit: ExerciseEditDraftSchema,
  saveExerciseEdit: RecordedEditResultSchema,
  loadRoutines: RoutinePageSchema,
  saveRoutine: RoutineCommandResultSchema,
  loadClimbingSessions: StoredClimbingSessionSchema.array(),
  saveClimbingSession: ClimbingSessionResultSchema.shape.session,
  loadHangboarding: HangboardingStateSchema,
  loadHangboardHistory: HangboardHistoryPageSchema,
  loadEnduranceTraining: EnduranceTrainingReadSchema,
  loadEnduranceMergeCandidates: EnduranceMergePreviewSchema,
  loadFavorites: FavoriteReferenceSchema.array(),
  saveFavorite: FavoriteReferenceSchema.array(),
  loadEnduranceMergePreferences: EnduranceMergePreferenceSchema,
  saveEnduranceMergePreferences: EnduranceMergePreferenceSchema,
} satisfies Partial<Record<keyof CompanionRepository, z.ZodType>>

function ask(name: string): Promise<unknown> {
  const request = requests[name]
  if (request) return request()
  const operation: unknown = Reflect.get(client, name)
  if (typeof operation !== 'function') throw new Error(`${name} is no operation of the client.`)
  return Reflect.apply(operation, client, operation.length > 0 ? [{}] : [])
}

const sent = vi.spyOn(globalThis, 'fetch')
const recordCount = () => running.service.database.get('SELECT count(*) AS records FROM record')

describe('each operation of the client is answered in its form, and adds nothing when a browser sends it again', () => {
  it.each(operationNames())('%s', async (name) => {
    asked = []
    const answer = await ask(name)
    expect(asked).not.toEqual([])
    answers[name]?.parse(answer)

    const [address, request] = required(sent.mock.lastCall)
    if (request?.method !== 'POST') return
    const records = recordCount()
    const again = await fetch(address, request)
    expect([await again.json(), recordCount()]).toMatchObject([{ ok: true }, records])
  })
})

it('answers an unknown address, and a known one asked in the wrong way, as not found', async () => {
  for (const [file, method] of [
    ['nothing.php', 'GET'],
    ['companion.php', 'DELETE'],
  ] as const) {
    const response = await fetch(`${running.address}/api/${file}`, { method })
    expect([response.status, await response.json()]).toEqual([404, { ok: false, error: 'Not found.' }])
  }
})
