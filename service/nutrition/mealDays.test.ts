import { expect, it, onTestFinished } from 'vitest'
import { TestService } from '@tests/support/testService'
import { mealDays } from './mealDays'
import { type MealData, meals } from './meals'
import { dailyAmounts } from './nutritionInsights'

const mealOf = (energyKcal: number | null, details: Partial<MealData['details']> = {}): MealData => ({
  title: 'Soup',
  description: 'Soup',
  energyKcal,
  details: { components: [], nutrients: {}, partial: [], spread: 0, assumptions: [], confidence: 'high', ...details },
})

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
  for (const [date, eaten] of Object.entries(days)) {
    for (const [index, meal] of eaten.entries()) meals.add(workspace, `${date}T${10 + index}:00:00Z`, meal)
  }
  const amountsOf = (code: 'energy' | 'hydration') =>
    dailyAmounts(mealDays(workspace), code, '2026-03-06').map(({ excluded, partial }) => ({ excluded, partial }))
  expect(amountsOf('energy')).toEqual([
    { excluded: false, partial: false },
    { excluded: false, partial: true },
    { excluded: false, partial: true },
    { excluded: true, partial: false },
  ])
  expect(amountsOf('hydration')).toMatchObject([{ excluded: false }])
})
