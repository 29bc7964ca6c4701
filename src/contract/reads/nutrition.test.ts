/*
 * Checks the defaults and the uniqueness rules of WorkspaceNutritionSchema. Both cases start from
 * `nutrition`, the smallest answer used here, and the second spreads one faulty list over it at a
 * time. The exact messages are compared, so a change of wording in the schema breaks these cases.
 */
import { expect, test } from 'vitest'
import { parseIssues } from '@/contract/records/parseIssues'
import { WorkspaceNutritionSchema } from './nutrition'

const nutrition = { generalReferenceStatus: 'available', markers: [], meals: [], days: [] }

test('what a nutrition read leaves out is empty, and not shared between two reads', () => {
  const first = WorkspaceNutritionSchema.parse(nutrition)
  expect(first).toMatchObject({ insights: null, recommendations: [], supplements: { current: [], intakes: [] } })
  // Changes the default object itself. If the schema handed out one shared object, this entry
  // would turn up in the next parse.
  first.supplements.intakes.push({ date: '2026-03-01', itemIds: ['1'] })
  expect(WorkspaceNutritionSchema.parse(nutrition).supplements.intakes).toEqual([])
})

test('codes and periods occur once', () => {
  const reading = { period: '7d', current: null, state: 'missing' }
  const iron = { code: 'iron', readings: [reading] }
  const advice = { code: 'iron', targetLabel: '18 mg', generalReference: true }
  expect(parseIssues(WorkspaceNutritionSchema, { ...nutrition, recommendations: [advice, advice] })).toEqual([
    'recommendations: Nutrition recommendation codes must be unique.',
  ])
  expect(parseIssues(WorkspaceNutritionSchema, { ...nutrition, nutrientReadings: [iron, iron] })).toEqual([
    'nutrientReadings: Nutrient reading codes must be unique.',
  ])
  // One nutrient that lists `7d` twice: the codes are unique, so only the rule on periods inside
  // its readings can fail.
  const twice = { ...iron, readings: [reading, reading] }
  expect(parseIssues(WorkspaceNutritionSchema, { ...nutrition, nutrientReadings: [twice] })).toEqual([
    'nutrientReadings.0.readings: Nutrition periods must be unique.',
  ])
})
