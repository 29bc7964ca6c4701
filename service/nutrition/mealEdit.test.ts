/*
 * Checks that an edit changes what it names in a stored meal and keeps the rest. One service and
 * one workspace are shared by all tests, so each test records its own meal and finds it by its id.
 * Most edits go straight to `editMeal`, while refusals and repeated sending are tried through the
 * running service. The time is set to noon UTC on 5 March 2026, which is 13:00 for the person.
 */
import { randomUUID } from 'node:crypto'
import { afterAll, beforeAll, expect, it } from 'vitest'
import type { MealEdit, MealItem } from '@/contract/records/nutritionLog'
import type { CompanionSnapshot } from '@/contract/sync/snapshot'
import { TestService } from '@tests/support/testService'
import { guessedMeal, snack } from '../demo/demoDishes'
import type { Workspace } from '../storage/workspace'
import { editMeal, mealEditDraft } from './mealEdit'
import { type MealData, meals } from './meals'
import { recordMeal } from './recordMeal'

let running: TestService
let workspace: Workspace

beforeAll(async () => {
  running = await TestService.start({ now: () => new Date('2026-03-05T12:00:00Z') })
  workspace = running.service.workspace(running.service.accounts.idOf('nora') ?? 0)
})
afterAll(() => running.close())

/**
 * Leaving out the energy makes a food of unknown value; 0 would be a known amount.
 */
const food = (name: string, quantity: number, energy?: number, unit = 'kcal'): MealItem => ({
  food: { provider: 'open_food_facts', foodId: '96385074' },
  name,
  quantity,
  unit: 'g',
  nutrients: energy === undefined ? [] : [{ code: 'energy', amount: energy, unit }],
})
const occurredAt = { date: '2026-03-05', time: '07:30' }
const record = (...items: MealItem[]) =>
  recordMeal(workspace, { requestId: randomUUID(), occurredAt, title: 'Breakfast', notes: '', items }).recordId
const stored = (id: number) => meals.find(workspace, id)?.body.data
const add = (meal: MealData) => meals.add(workspace, '2026-03-05T08:00:00Z', meal)

/**
 * Every call makes a new mutation id and so counts as an edit of its own. What comes back is read
 * from the store again.
 */
function edited(recordId: number, edit: MealEdit) {
  editMeal(workspace, { recordId, mutationId: randomUUID(), edit })
  return stored(recordId)
}

it('keeps the known part of a total and names the gap, until the food without values is taken out', () => {
  const id = record(food('Unknown', 300), food('Skyr', 100, 60))
  expect(stored(id)).toMatchObject({ energyKcal: 60, details: { partial: ['energy'], nutrients: {} } })
  // Index 0 is not listed, which takes the unknown food out and closes the gap. Skyr goes from 100
  // to 250 g, so 60 becomes 150, and the oats add 190.
  expect(edited(id, { products: [{ index: 1, quantity: 250 }], addedItems: [food('Oats', 50, 190)] })).toMatchObject({
    description: 'Skyr, Oats',
    energyKcal: 340,
    details: { partial: [], components: [{ quantity: 250 }, { quantity: 50 }] },
  })
})

it('changes name, notes and time without touching the foods', () => {
  const id = record(food('Skyr', 100, 60))
  expect(mealEditDraft(workspace, id)).toMatchObject({ occurredAt, notes: '' })
  const change = { title: 'Supper', notes: 'Cold', occurredAt: { date: '2026-03-04', time: '20:00' } }
  expect(edited(id, change)?.energyKcal).toBe(60)
  expect(mealEditDraft(workspace, id)).toMatchObject(change)
})

it('shows a meal at the time that it was moved to', async () => {
  const id = record(food('Skyr', 100, 60))
  const token = await running.signIn('nora')
  // Reads the time from the snapshot that the app gets, where the id of a meal is text.
  const shownAt = async () => {
    const { data } = (await running.call('companion.php', undefined, token)).body
    const { workspace: read } = data as CompanionSnapshot
    return read?.nutrition.meals.find((meal) => meal.id === String(id))?.occurredAt
  }
  // The person's clock is an hour ahead of UTC on this day, so 07:30 is shown as 06:30.
  expect(await shownAt()).toBe('2026-03-05T06:30:00.000Z')
  edited(id, { occurredAt: { ...occurredAt, time: '09:15' } })
  expect(await shownAt()).toBe('2026-03-05T08:15:00.000Z')
})

it('scales one food of the table, and leaves what the assistant estimated as it was', () => {
  const weighed = add(snack('Snack', { 'Rolled oats': 100, Banana: 100 }, 'en'))
  const products = [{ index: 0, quantity: 50 }]
  // The banana is not listed and goes, so the energy must equal that of a snack of 50 g of oats
  // alone.
  expect(edited(weighed, { products })?.energyKcal).toBe(snack('', { 'Rolled oats': 50 }, 'en').energyKcal)

  const estimate = guessedMeal('Porridge', { 'Rolled oats': 60, Banana: 120 }, 'One bowl', 'en')
  const guessed = add(estimate)
  // An estimate belongs to the dish as a whole, so one of its foods can't be given another
  // quantity.
  expect(() => edited(guessed, { products })).toThrow('changed')
  // The empty list takes nothing out of an estimate: its energy stays, and the 60 kcal of the new
  // food come on top.
  expect(edited(guessed, { products: [], addedItems: [food('Skyr', 100, 60)] })).toMatchObject({
    energyKcal: Number(estimate.energyKcal) + 60,
    details: { assumptions: ['One bowl'], nutrients: estimate.details.nutrients },
  })
})

it('changes the foods of a meal and leaves what else was recorded of it', () => {
  const meal = snack('Snack', { 'Rolled oats': 100 }, 'en')
  const extra = { place: 'Canteen', energyKcalLower: 1, energyKcalUpper: 9, details: { ...meal.details, dish: 'soup' } }
  // For weighed foods the same empty list takes the oats out. Only tea is left, whose energy
  // nobody knows, so the total becomes null instead of 0.
  const after = edited(add({ ...meal, ...extra }), { products: [], addedItems: [food('Tea', 100)] })
  expect(after).toMatchObject({ place: 'Canteen', energyKcal: null, details: { dish: 'soup' } })
  // The old bounds were recorded for other foods and must not outlive them.
  expect(after).not.toHaveProperty('energyKcalLower')
})

// Each edit meets a meal with a single food. Index 1 therefore points at nothing, an empty list
// without additions leaves no food, and forty more make 41. 19:00 is still to come at 13:00, and
// energy is refused in kJ.
it.each<[string, MealEdit]>([
  ['changed', { products: [{ index: 1, quantity: 5 }] }],
  ['future', { occurredAt: { date: '2026-03-05', time: '19:00' } }],
  ['noFoods', { products: [] }],
  ['tooManyFoods', { addedItems: Array.from({ length: 40 }, () => food('Nut', 1)) }],
  ['foodData', { addedItems: [food('Oats', 50, 800, 'kJ')] }],
])('refuses with the text "%s", which the app has words for', async (error, edit) => {
  const command = { recordId: record(food('Skyr', 100, 60)), mutationId: randomUUID(), edit }
  expect((await running.call('meal-edit.php', command, await running.signIn('nora'))).body.error).toBe(error)
})

it('adds a food once, however often the edit is sent', async () => {
  const token = await running.signIn('nora')
  const edit = { addedItems: [food('Oats', 50, 190)] }
  // The mutation id is made once and sent twice, which marks both calls as the same edit. The
  // result is 60 + 190 = 250; adding the oats again would give 440.
  const command = { recordId: record(food('Skyr', 100, 60)), mutationId: randomUUID(), edit }
  await running.call('meal-edit.php', command, token)
  await running.call('meal-edit.php', command, token)
  expect(stored(command.recordId)?.energyKcal).toBe(250)
})
