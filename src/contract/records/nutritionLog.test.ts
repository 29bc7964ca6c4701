/*
 * Checks the limits on logged meals, food ids and nutrient targets, and the reading of refusal
 * codes. Most cases start from valid input and change one thing, so a failure points at one rule.
 */
import { describe, expect, it } from 'vitest'
import { FoodReferenceSchema } from './food'
import { MealLogSchema, NutritionTargetUpsertSchema, mealEditRejectionCode } from './nutritionLog'
import { parseIssues } from './parseIssues'

const requestId = crypto.randomUUID()

describe('a meal', () => {
  const item = {
    food: { provider: 'open_food_facts', foodId: '12345678' },
    name: 'Oats',
    quantity: 80,
    unit: 'g',
    nutrients: [],
  }
  const meal = {
    requestId,
    occurredAt: { date: '2026-03-01', time: '23:59' },
    title: 'Breakfast',
    notes: '',
    items: [item],
  }

  // Comparing with the input also shows that parsing a valid meal leaves it unchanged, empty notes
  // included.
  it('needs one food and may do without notes', () => {
    expect(MealLogSchema.parse(meal)).toEqual(meal)
  })

  // Each change breaks a single rule, hence exactly one issue. 51 items is one above the limit,
  // and 24:00 is one minute past the latest valid time, 23:59.
  it.each([
    { items: [] },
    { items: Array.from({ length: 51 }, () => item) },
    { items: [{ ...item, quantity: 0 }] },
    { occurredAt: { date: '2026-03-01', time: '24:00' } },
    { occurredAt: { date: '2026-03-01', time: '08:00:00' } },
    { title: '  ' },
  ])('refuses %j', (change) => {
    expect(parseIssues(MealLogSchema, { ...meal, ...change })).toHaveLength(1)
  })
})

// Tries each length from 7 to 15, so the gap from 9 to 11 is covered as well as both ends. A Swiss
// id is refused with a leading zero.
it('knows the forms of a food id in each database', () => {
  const accepts = (food: object) => FoodReferenceSchema.safeParse(food).success
  const lengths = [7, 8, 9, 10, 11, 12, 13, 14, 15].filter((length) =>
    accepts({ provider: 'open_food_facts', foodId: '4'.repeat(length) }),
  )
  expect(lengths).toEqual([8, 12, 13, 14])
  expect(accepts({ provider: 'swiss_food_composition', foodId: '341', version: '6.5' })).toBe(true)
  expect(accepts({ provider: 'swiss_food_composition', foodId: '0341', version: '6.5' })).toBe(false)
})

it('sets a target for a known nutrient, in the right order, or none', () => {
  const issues = (target: object | null, metricCode = 'protein') =>
    parseIssues(NutritionTargetUpsertSchema, { requestId, metricCode, target })
  // No target at all is valid, and so are equal bounds; only an upper bound below the lower one is
  // refused.
  expect(issues(null)).toEqual([])
  expect(issues({ operator: 'range', lowerValue: 50, upperValue: 50 })).toEqual([])
  expect(issues({ operator: 'range', lowerValue: 50, upperValue: 40 })).toEqual([
    'target: The upper bound must not be below the minimum.',
  ])
  expect(issues(null, 'happiness')).toHaveLength(1)
})

// The match is exact, so another case or a free message gives null.
it('recognises the reasons for which an edit is refused', () => {
  expect(['noFoods', 'NOFOODS', 'The server is away.'].map(mealEditRejectionCode)).toEqual(['noFoods', null, null])
})
