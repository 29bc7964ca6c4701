/*
 * Checks how meals add up to days: that a changed meal is noticed, when a total counts as partial,
 * and how the food tables fill what a meal leaves out. Each test starts a service of its own, with
 * the time set to noon UTC on 6 March 2026, and puts meals on the days before. Meals with a
 * made-up body go in through `meals.add`, those made of foods through `recordMeal`. They are read
 * back through `mealDays`, in places also through the functions that build on it.
 */
import { expect, it, onTestFinished } from 'vitest'
import { TestService } from '@tests/support/testService'
import { dailyTotals } from '../assistant/nutritionEvidence'
import type { MealItem } from '@/contract/records/nutritionLog'
import { FoodSource } from '@/contract/records/vocabulary'
import { mealDays } from './mealDays'
import { type MealData, meals } from './meals'
import { dailyAmounts } from './nutritionInsights'
import { recordMeal } from './recordMeal'
import { toWorkspaceMeal } from './workspaceMeal'

/**
 * Without components nothing is looked up in the food tables, so a total holds just what a test
 * writes here. `details` is spread last and replaces the defaults.
 */
const mealOf = (energyKcal: number | null, details: Partial<MealData['details']> = {}): MealData => ({
  title: 'Soup',
  description: 'Soup',
  energyKcal,
  details: { components: [], nutrients: {}, partial: [], spread: 0, assumptions: [], confidence: 'high', ...details },
})

/**
 * Has to be called while a test runs, since `onTestFinished` ties the closing of the service to
 * that test.
 */
async function emptyWorkspace() {
  const running = await TestService.start({ now: () => new Date('2026-03-06T12:00:00Z') })
  onTestFinished(() => running.close())
  return running.service.workspace(running.service.accounts.idOf('nora') ?? 0)
}

it('adds a day up again when a later meal of it comes, changes or goes', async () => {
  const workspace = await emptyWorkspace()
  const energy = () => mealDays(workspace).map(({ totals }) => totals.get('energy')?.value)

  meals.add(workspace, '2026-03-05T08:00:00Z', mealOf(300))
  expect(energy()).toEqual([300])
  const lunch = meals.add(workspace, '2026-03-05T12:00:00Z', mealOf(500))
  expect(energy()).toEqual([800])
  // The day still has two meals and the same first one, by which its totals are kept. Only the
  // comparison of the bodies, one by one, tells that 300 + 500 has become 300 + 600.
  workspace.save(meals.kind, lunch, { data: mealOf(600), source: null })
  expect(energy()).toEqual([900])
  workspace.remove(meals.kind, lunch)
  expect(energy()).toEqual([300])
})

it('marks days on which some food has no energy, and takes water for no meal', async () => {
  const workspace = await emptyWorkspace()
  const water = mealOf(0, { nutrients: { hydration: 250 } })
  const days: Readonly<Record<string, readonly MealData[]>> = {
    '2026-03-01': [mealOf(300), mealOf(500)],
    '2026-03-02': [mealOf(300), mealOf(500, { partial: ['energy'] })],
    '2026-03-03': [mealOf(300), mealOf(500), mealOf(null)],
    '2026-03-04': [mealOf(300), water, water],
  }
  // The hours rise from ten with the index, so the meals of a day stay in the order written above.
  for (const [date, eaten] of Object.entries(days)) {
    for (const [index, meal] of eaten.entries()) meals.add(workspace, `${date}T${10 + index}:00:00Z`, meal)
  }
  const amountsOf = (code: 'energy' | 'hydration') =>
    dailyAmounts(mealDays(workspace), code, '2026-03-06').map(({ excluded, partial }) => ({ excluded, partial }))
  // The last day has three entries like the third, but two of them are water. That leaves one
  // meal, and the day is excluded.
  expect(amountsOf('energy')).toEqual([
    { excluded: false, partial: false },
    { excluded: false, partial: true },
    { excluded: false, partial: true },
    { excluded: true, partial: false },
  ])
  // Hydration is named on one day only, and the match also fixes the number of days that come
  // back.
  expect(amountsOf('hydration')).toMatchObject([{ excluded: false }])
})

it('calls no total a least amount for what drinks lack, or for what hardly any food has', async () => {
  const workspace = await emptyWorkspace()
  const day = '2026-03-05'
  const lunch = mealOf(500, { nutrients: { iron: 4, fiber: 9, caffeine: 10 }, partial: ['fiber', 'caffeine'] })
  const drinks = [mealOf(0, { nutrients: { hydration: 250 } }), mealOf(2, { nutrients: { caffeine: 80 } })]
  for (const meal of [lunch, ...drinks]) meals.add(workspace, `${day}T12:00:00Z`, meal)

  const [eaten] = mealDays(workspace)
  const codes = ['iron', 'fiber', 'caffeine'] as const
  // The drinks have neither iron nor fibre, which makes no gap. Fibre is partial because lunch
  // says so, while caffeine is not, although lunch lists it too.
  expect(codes.map((code) => eaten?.partial.has(code))).toEqual([false, true, false])
  expect(eaten?.meals.map((meal) => toWorkspaceMeal(meal, 'en', [], []).partialNutrientCodes)).toEqual([
    ['fiber'],
    undefined,
    undefined,
  ])
  // `slice(1, -1)` cuts off the braces, so other fields may stand around these, but their order
  // counts. Caffeine is 10 + 80, and the two drinks are not counted as meals.
  expect(JSON.stringify(dailyTotals(workspace, { fromDate: day, toDate: day }, codes))).toContain(
    JSON.stringify({ meals: 1, iron: '4 mg', fiber: 'at least 9 g', caffeine: '90 mg' }).slice(1, -1),
  )
  expect(dailyAmounts(mealDays(workspace), 'iron', '2026-03-06')).toMatchObject([{ excluded: true }])
})

const plain = (foodId: string): MealItem['food'] => ({
  provider: FoodSource.SwissFoodComposition,
  foodId,
  version: '1',
})
const product: MealItem['food'] = { provider: FoodSource.OpenFoodFacts, foodId: '4006381333931' }
/**
 * The energy is 100 whatever the weight, and nothing else is given. Any alcohol or sodium in a
 * total has therefore been filled in later.
 */
const part = (food: MealItem['food'], grams: number, name = 'Food'): MealItem => ({
  food,
  name,
  quantity: grams,
  unit: 'g',
  // A meal that is added from Today comes with these only.
  nutrients: [{ code: 'energy', unit: 'kcal', amount: 100 }],
})
/**
 * These ids have to exist in the table of plain foods, as an unknown one brings no amounts.
 */
const [redWine, soySauce, bread] = [plain('666'), plain('631'), plain('101')]

it('knows all that its food table knows of a food, whatever was asked for when it was recorded', async () => {
  const workspace = await emptyWorkspace()
  const eat = (day: string, ...items: MealItem[]) =>
    recordMeal(workspace, {
      requestId: '',
      title: 'Meal',
      notes: '',
      occurredAt: { date: `2026-03-0${day}`, time: '12:00' },
      items,
    })
  eat('1', part(redWine, 200), part(soySauce, 10))
  eat('2', part(bread, 100))
  eat('2', part(bread, 50))
  eat('3', part(bread, 100), part(product, 50))
  eat('4', part(bread, 100), part(product, 330, 'Pils'))
  // -1 means that the day has no total for alcohol, which is not the same as a known 0. The last
  // two days differ in the name "Pils", which `namesAlcohol` matches.
  const amounts = mealDays(workspace).map(({ totals }) => [
    Math.round(totals.get('alcohol')?.value ?? -1),
    (totals.get('sodium')?.value ?? 0) > 0,
  ])
  // A day without alcohol counts as such, unless something is named that has some, and nobody knows how much.
  expect(amounts).toEqual([
    [21, true],
    [0, true],
    [0, true],
    [-1, true],
  ])
})

// Most drinks are called by their brand, and no product tells its alcohol.
it.each([
  ['a scanned drink', FoodSource.OpenFoodFacts, 'ml', undefined],
  ['a scanned food, which may have fibre', FoodSource.OpenFoodFacts, 'g', 0],
  ['an estimated dish', FoodSource.AssistantEstimate, 'ml', 0],
])('takes energy that nothing explains for alcohol in a drink only: %s', async (_, provider, unit, alcohol) => {
  const workspace = await emptyWorkspace()
  const component = { name: 'Goldkrone', quantity: 330, unit, provider, providerFoodId: '4006381333931' }
  // Protein and carbohydrate explain 4 * 12.1 = 48.4 of the 140 kcal. The other 91.6 are more than
  // a quarter of the energy, 35, so a labelled drink keeps its alcohol unknown. The name gives no
  // hint, so for the other two cases alcohol becomes 0.
  const nutrients = { energy: 140, protein: 1.6, carbohydrate: 10.5, fat: 0 }
  const details = { components: [component], shares: [{ grams: 330, nutrients }], nutrients }
  meals.add(workspace, '2026-03-05T12:00:00Z', mealOf(140, details))
  expect(mealDays(workspace)[0]?.totals.get('alcohol')?.value).toBe(alcohol)
})
