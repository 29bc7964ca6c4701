import { randomUUID } from 'node:crypto'
import { afterAll, beforeAll, describe, expect, it } from 'vitest'
import { TimelinePageSchema } from '@/contract/reads/timelineQuery'
import { movementVisualizations } from '@/contract/records/movementPreferences'
import { nutrientCatalogue } from '@/contract/records/nutrients'
import type { ProfileFactValueKind } from '@/contract/records/profileFacts'
import { PlanItemStatus } from '@/contract/records/vocabulary'
import { CompanionSnapshotSchema } from '@/contract/sync/snapshot'
import { demoUsername } from '../../service/demo/people'
import { endpoints } from '../../service/endpoints'
import { goalKind } from '../../service/goals/goals'
import { trainings } from '../../service/movement/trainings'
import { meals } from '../../service/nutrition/meals'
import { mostTracked, trackedNutrientsKind } from '../../service/nutrition/nutritionPreferences'
import { planItemKind } from '../../service/plans/plans'
import { factDefinitions } from '../../service/profile/factDefinitions'
import { readPrograms } from '../../service/programmes/programs'
import { TestService } from '../support/testService'
import type { Workspace } from '../../service/storage/workspace'

let running: TestService
let token: string
let workspace: Workspace
beforeAll(async () => {
  running = await TestService.start()
  token = await running.signIn()
  workspace = running.service.workspace(running.service.accounts.idOf(demoUsername) ?? 0)
})
afterAll(() => running.close())

/** A text of this even length whose characters take two places each. */
const long = (length: number) => '🧗'.repeat(length / 2)
const times = <Entry>(length: number, entryOf: (index: number) => Entry) => Array.from({ length }, (_, i) => entryOf(i))
const mostOfNutrients = nutrientCatalogue.map(({ code, unitCode: unit }) => ({ code, amount: 1_000_000_000, unit }))

const largestFacts: Readonly<Record<ProfileFactValueKind, unknown>> = {
  text: long(12_000),
  number: 100_000,
  boolean: true,
  date: '9999-12-31',
  text_list: times(50, () => long(512)),
}

/** The largest requests that each write takes; several where one alone fills nothing. */
const largest: Readonly<Record<string, () => readonly object[]>> = {
  'account-profile.php': () => [
    { action: 'name', firstName: long(254), lastName: long(254) },
    { action: 'password', password: '~'.repeat(200), passwordCheck: '~'.repeat(200) },
  ],
  'assistant-preferences.php': () => {
    const template = `https://chat.example/${'a'.repeat(2000)}?q={prompt}`
    const ids = times(12, (index) => `${long(78)}${10 + index}`)
    const assistants = ids.map((id) => ({ id, provider: 'custom', name: long(60), template, projectUrl: template }))
    return [{ preferences: { defaultId: ids[0], assistants } }]
  },
  'companion_plan_item_event.php': () => {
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
  'devices.php': () => [{ deviceId: Number.MAX_SAFE_INTEGER, action: 'revoke' }],
  'favorites.php': () =>
    times(100, (index) => ({ scope: 'exercise', code: `${long(76)}${1000 + index}`, favorite: true })),
  'goal_status.php': () => workspace.list(goalKind).map(({ id }) => ({ goalId: id, action: 'retire' })),
  'locale.php': () => [{ locale: 'de' }],
  'meal-recording.php': () => {
    const food = { provider: 'swiss_food_composition', foodId: '9999999999', version: long(40) }
    const item = { food, name: long(180), quantity: 100_000, unit: 'serving', nutrients: mostOfNutrients }
    const meal = { title: long(180), notes: long(5000), items: times(50, () => item) }
    const today = workspace.now.toISOString().slice(0, 10)
    return [
      { ...meal, requestId: randomUUID(), occurredAt: { date: today, time: '00:00' } },
      { ...meal, requestId: randomUUID(), occurredAt: { date: today, time: '00:01' }, notes: ' '.repeat(5000) },
    ]
  },
  'measurement-preferences.php': () => [
    { preferences: { routeGradeScale: 'ewbank_route', boulderGradeScale: 'v_boulder' } },
  ],
  'movement-preferences.php': () => [
    {
      preferences: {
        visualizations: movementVisualizations,
        exerciseCodes: times(6, (index) => `${long(78)}${10 + index}`),
      },
    },
  ],
  'notification-preferences.php': () => [
    {
      preferences: {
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
    },
  ],
  'notification_read.php': () => [{ notificationIds: times(200, (index) => `${long(116)}${1000 + index}`) }],
  'nutrient-tracking.php': () => {
    workspace.saveSetting(trackedNutrientsKind, [])
    const codes = nutrientCatalogue.slice(-mostTracked).map(({ code }) => code)
    return codes.map((metricCode) => ({ requestId: randomUUID(), metricCode, tracked: true }))
  },
  'nutrition-targets.php': () =>
    nutrientCatalogue.map(({ code }) => ({
      requestId: randomUUID(),
      metricCode: code,
      target: { operator: 'range', lowerValue: 999_999_999.99, upperValue: 1_000_000_000 },
    })),
  'onboarding.php': () => [{ step: 'welcome' }],
  'profile-facts.php': () => [
    {
      requestId: randomUUID(),
      facts: factDefinitions.map(({ code, valueType }) => ({
        factCode: code,
        value: code === 'sex_at_birth' ? 'intersex' : largestFacts[valueType],
      })),
    },
  ],
  'programs.php': () => [
    {
      programCode: 'climbing_performance',
      phaseCode: 'performance',
      expectedEnrollment: readPrograms(workspace).active,
      mutationId: randomUUID(),
    },
  ],
  'record_removal.php': () =>
    meals.list(workspace, { limit: 1 }).map(({ id }) => ({ target: { kind: 'record', recordId: id } })),
  'routines.php': () => {
    const values = [
      { fieldCode: 'weight', value: Number.MAX_VALUE },
      { fieldCode: 'repetitions', value: Number.MAX_VALUE },
    ]
    const entries = times(100, () => ({ label: long(160), values }))
    const exercises = times(100, () => ({ exerciseCode: 'back_squat', notes: long(3000), prescription: { entries } }))
    return [{ action: 'save', requestId: randomUUID(), routine: { title: long(160), notes: long(3000), exercises } }]
  },
  'social-photo.php': () => {
    const photo = Buffer.alloc(5 * 1024 * 1024)
    photo.write('\xff\xd8\xff', 'latin1')
    return [{ imageBase64: photo.toString('base64') }]
  },
  'social.php': () => {
    const profile = { handle: `m${'a'.repeat(29)}`, displayName: long(80), description: long(280), enabled: true }
    return [{ command: { op: 'profile', idempotencyKey: randomUUID(), expectedRevision: 0, ...profile } }]
  },
  'tutorials.php': () => [{ id: 'goals_plans', status: 'completed', step: 2 }],
}

const signIns = ['device_login_exchange.php', 'device_token.php', 'external_auth.php']
const writes = endpoints.filter(({ file, post }) => post && !signIns.includes(file)).map(({ file }) => file)

describe('the snapshot and the timeline can still be read after the largest requests to', () => {
  it.each(writes)('%s', async (file) => {
    const requests = largest[file]?.() ?? []
    expect(requests).not.toEqual([])
    for (const request of requests) {
      expect(await running.call(file, request, token)).toMatchObject({ status: 200, body: { ok: true } })
    }
    const [snapshot, timeline] = await Promise.all(
      ['companion.php', 'companion_timeline.php'].map((read) => running.call(read, undefined, token)),
    )
    CompanionSnapshotSchema.parse(snapshot?.body.data)
    TimelinePageSchema.parse(timeline?.body.data)
  })
})
