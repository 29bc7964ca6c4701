/*
 * Takes the endpoints whose POST side carries a request schema, sends each the largest and the
 * smallest request, and then checks that the snapshot can still be read. extremeOf makes a request
 * out of the schema, and fitting replaces the fields that must name real records or agree with
 * each other. The rows share one service and one account, so stored records pile up during the
 * run. The status of the write itself is printed and not checked; a row passes or fails by the
 * snapshot.
 */
import { randomUUID } from 'node:crypto'
import { afterAll, beforeAll, describe, expect, it } from 'vitest'
import { nutrientCatalogue } from '@/contract/records/nutrients'
import { MealItemSchema } from '@/contract/records/nutritionLog'
import { ProfileFactValueKind } from '@/contract/records/profileFacts'
import { CompanionSnapshotSchema } from '@/contract/sync/snapshot'
import { RoutineExerciseSchema } from '@/contract/workouts/routine'
import { demoUsername } from './demo/people'
import { endpoints } from './endpoints'
import { type Extreme, extremeOf } from './extremeOf'
import { goalKind } from './goals/goals'
import { planItemKind } from './plans/plans'
import { factDefinitions } from './profile/factDefinitions'
import { TestService } from './testService'
import type { Workspace } from './workspace'

let running: TestService
let token: string
let workspace: Workspace
beforeAll(async () => {
  running = await TestService.start()
  token = await running.signIn()
  workspace = running.service.workspace(running.service.accounts.idOf(demoUsername) ?? 0)
})
afterAll(() => running.close())

/**
 * The emoji takes two UTF-16 units, so long(254) repeats it 127 times and has a length of 254, but
 * 508 bytes in UTF-8. Give it an even length: repeat drops the fraction, and an odd one comes out
 * one unit short.
 */
const long = (length: number) => '🧗'.repeat(length / 2)

/** What a schema can't say: which records there are, and what has to fit together. */
const fitting: Readonly<Record<string, (extreme: Extreme) => object>> = {
  'account-profile.php name': () => ({ firstName: long(254), lastName: long(254) }),
  'account-profile.php password': () => ({ password: '~'.repeat(200), passwordCheck: '~'.repeat(200) }),
  'assistant-preferences.php': () => ({
    preferences: {
      defaultId: long(80),
      assistants: [
        { id: long(80), provider: 'custom', name: long(60), template: 'https://a.example/?q={prompt}', projectUrl: '' },
      ],
    },
  }),
  'devices.php': () => ({ deviceId: Number.MAX_SAFE_INTEGER }),
  'goal_status.php': () => ({ goalId: workspace.list(goalKind)[0]?.id, action: 'pause' }),
  'meal-recording.php': (extreme) => ({
    occurredAt: { date: '2026-12-26', time: '05:59' },
    items: Array.from({ length: extreme === 'largest' ? 50 : 1 }, () => ({
      ...(extremeOf(MealItemSchema, extreme) as object),
      nutrients: nutrientCatalogue.map(({ code, unitCode }) => ({
        code,
        amount: extreme === 'largest' ? 1_000_000_000 : Number.MIN_VALUE,
        unit: unitCode,
      })),
    })),
  }),
  'measurement-preferences.php': () => ({
    preferences: { routeGradeScale: 'ewbank_route', boulderGradeScale: 'v_boulder' },
  }),
  'movement-preferences.php': () => ({
    preferences: { visualizations: ['running'], exerciseCodes: Array.from({ length: 6 }, (_, i) => long(78) + i) },
  }),
  'notification-preferences.php': () => ({}),
  'nutrient-tracking.php': () => ({ metricCode: 'iron' }),
  'nutrition-targets.php': (extreme) => ({
    metricCode: 'iron',
    target: { operator: 'minimum', value: extreme === 'largest' ? Number.MAX_VALUE : Number.MIN_VALUE },
  }),
  'companion_plan_item_event.php': () => {
    // Looked up when the row runs, because beforeAll sets workspace long after this table is
    // built. The undefined trainingRecording below overrides what extremeOf made, and JSON then
    // leaves the field out.
    const item = workspace.list(planItemKind).find(({ body }) => body.status === 'pending')
    return {
      planItemId: String(item?.id),
      expectedStateVersion: item?.body.stateVersion,
      eventType: 'completed',
      trainingSessionRecordId: long(120),
      trainingRecording: undefined,
    }
  },
  'profile-facts.php': (extreme) => ({
    facts: factDefinitions.map(({ code, valueType }) => ({
      factCode: code,
      value:
        code === 'sex_at_birth'
          ? 'female'
          : valueType === ProfileFactValueKind.Date
            ? extreme === 'largest'
              ? '9999-12-31'
              : '0001-01-01'
            : valueType === ProfileFactValueKind.Number
              ? extreme === 'largest'
                ? Number.MAX_VALUE
                : Number.MIN_VALUE
              : valueType === ProfileFactValueKind.TextList
                ? extreme === 'largest'
                  ? Array(50).fill(long(512))
                  : []
                : extreme === 'largest'
                  ? long(12_000)
                  : '.',
    })),
  }),
  'programs.php': () => ({}),
  'record_removal.php': () => ({}),
  'routines.php save': (extreme) => ({
    routine: {
      title: long(160),
      notes: long(3000),
      exercises: Array.from({ length: 100 }, () => ({
        ...(extremeOf(RoutineExerciseSchema.omit({ prescription: true }), extreme) as object),
        exerciseCode: 'back_squat',
        variant: undefined,
        prescription: {},
      })),
    },
  }),
}

/**
 * Built while the module loads, since it.each needs its rows before beforeAll runs. A union gives
 * two rows for each of its options, any other schema two in all.
 */
const writes = endpoints.flatMap(({ file, post }) => {
  if (!post?.request) return []
  const def: any = post.request._zod.def
  const options = def.type === 'union' ? def.options : [post.request]
  return options.flatMap((o: any) =>
    (['largest', 'smallest'] as const).map((e) => {
      // The name is also the key into fitting, so the two must agree to the letter. An option of a
      // union adds the first value of its action, as in "routines.php save"; without an action, a
      // blank stays at the end.
      const name = def.type === 'union' ? `${file} ${o._zod.def.shape.action?._zod.def.values[0] ?? ''}` : file
      return [name, e, o] as const
    }),
  )
})

it.each(writes)('%s %s', { timeout: 20000 }, async (name, extreme, schema) => {
  let request
  try {
    // The fitting comes last, so that its fields win. It replaces whole top-level fields and
    // merges nothing within them; a name without a fitting adds nothing.
    request = { ...(extremeOf(schema, extreme) as object), ...fitting[name]?.(extreme) }
  } catch (e) {
    console.log(name, extreme, String(e))
    // Where extremeOf can't make a request, the fitted fields go out alone, or an empty object.
    request = fitting[name]?.(extreme) ?? {}
  }
  const text = JSON.stringify(request)
  // The file is what stands before the first blank of the name; the action already stands in the
  // request.
  const answer = await running.call(name.split(' ')[0], request, token)
  console.log(name, extreme, text.length, answer.status, answer.body.error?.slice(0, 200))
  // The snapshot has to be answered and to fit its schema whether the write was taken or refused.
  // Since earlier writes stay stored, a failure here can stem from a row before this one.
  const { status, body } = await running.call('companion.php', undefined, token)
  expect(status).toBe(200)
  CompanionSnapshotSchema.parse(body.data)
})
