import { expect, it } from 'vitest'
import type { ZodType } from 'zod'
import { CompanionSnapshotPatchSchema, CompanionSnapshotSchema } from './snapshot'
import { snapshotFixture } from '@tests/support/snapshotFixture'

type Fixture = ReturnType<typeof snapshotFixture>

const issuesOf = (change: (snapshot: Fixture) => void, schema: ZodType = CompanionSnapshotSchema) => {
  const snapshot = snapshotFixture()
  change(snapshot)
  return schema.safeParse(snapshot).error?.issues.map(({ path, message }) => `${path.join('.')}: ${message}`) ?? []
}

const repeat = (list: object[], times: number) => {
  for (let count = 0; count < times; count++) list.push({ ...list[0] })
}

it.each<[string, (snapshot: Fixture) => void, string[]]>([
  ['a sound snapshot', () => {}, []],
  [
    'three equal plans',
    (s) => repeat(s.plans, 2),
    ['plans.1.id: ID must be unique.', 'plans.2.id: ID must be unique.'],
  ],
  ['two equal days', (s) => repeat(s.days, 1), ['days.1.date: Plan day date must be unique.']],
  ['two equal items', (s) => repeat(s.items, 1), ['items.1.id: ID must be unique.']],
  ['two equal recipes', (s) => repeat(s.recipes, 1), ['recipes.1.id: ID must be unique.']],
  ['two equal exercises', (s) => repeat(s.exercises, 1), ['exercises.2.code: ID must be unique.']],
  [
    'an item of no plan, with no recipe',
    (s) => s.items.forEach((item) => Object.assign(item, { planId: 'x', recipeId: 'x' })),
    [
      'items.0.planId: Plan item references an unknown plan.',
      'items.0.recipeId: Plan item references an unknown recipe.',
    ],
  ],
  [
    'a shopping list of an older revision',
    (s) => (s.shopping.revision = 3),
    ['shopping.planId: Shopping list must reference the matching plan revision.'],
  ],
  ['no shopping list', (s) => Object.assign(s, { shopping: null }), []],
  [
    'a day with a repeated, unknown item',
    (s) => s.days.forEach((day) => day.itemIds.push('training', 'x', 'x')),
    [
      'days.0.itemIds.1: A plan item can appear only once in a day.',
      'days.0.itemIds.2: Plan day references an unknown item.',
      'days.0.itemIds.3: A plan item can appear only once in a day.',
      'days.0.itemIds.3: Plan day references an unknown item.',
    ],
  ],
  [
    'a reminder of an unknown item',
    (s) => s.deliveryIntents.forEach((intent) => (intent.planItemId = 'x')),
    ['deliveryIntents.0.planItemId: Delivery intent references an unknown item.'],
  ],
])('%s', (_, change, issues) => {
  expect(issuesOf(change)).toEqual(issues)
})

it('looks for planned exercises in the catalogue only when the snapshot is complete', () => {
  const removePlank = (snapshot: Fixture) => void snapshot.exercises.shift()
  const path = 'items.0.workout.blocks.0.exercises.0.exerciseCode'
  expect(issuesOf(removePlank)).toEqual([`${path}: Planned exercise instance references an unknown exercise.`])
  expect(issuesOf(removePlank, CompanionSnapshotPatchSchema)).toEqual([])
})
