import { expect, it, onTestFinished } from 'vitest'
import { TestService } from '@tests/support/testService'
import { mealDays } from './mealDays'
import { type MealData, meals } from './meals'

const mealOf = (energyKcal: number): MealData => ({
  title: 'Soup',
  description: 'Soup',
  energyKcal,
  details: { components: [], nutrients: {}, partial: [], spread: 0, assumptions: [], confidence: 'high' },
})

it('adds a day up again when a later meal of it comes, changes or goes', async () => {
  const running = await TestService.start({ now: () => new Date('2026-03-06T12:00:00Z') })
  onTestFinished(() => running.close())
  const workspace = running.service.workspace(running.service.accounts.idOf('nora') ?? 0)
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
