/*
 * Calls the nutrition endpoints over HTTP on one running service and checks their answers, mostly
 * through the snapshot that a client would load. The service and the token are shared by the
 * tests, so meals, tracked nutrients and the locale that one test leaves behind are still there
 * for the next.
 */
import { randomUUID } from 'node:crypto'
import { afterAll, beforeAll, expect, it } from 'vitest'
import { FoodSearchResultSchema } from '@/contract/reads/foodSearch'
import { nutrientCatalogue } from '@/contract/records/nutrients'
import { CompanionSnapshotPatchSchema } from '@/contract/sync/snapshot'
import { TestService } from '@tests/support/testService'

let running: TestService
let token: string

beforeAll(async () => {
  // The clock stands still, which makes 5 March today and lets a meal on 6 March count as future.
  running = await TestService.start({ now: () => new Date('2026-03-05T12:00:00Z') })
  token = await running.signIn('nora')
})
afterAll(() => running.close())

/**
 * Parsing makes the contract part of each test: a snapshot that breaks the schema throws here.
 */
async function nutrition() {
  const { body } = await running.call('companion.php', undefined, token)
  const { workspace } = CompanionSnapshotPatchSchema.parse(body.data)
  if (!workspace) throw new Error('The snapshot has no workspace')
  return workspace.nutrition
}

it('finds a food, records it once however often it is sent, and counts it today', async () => {
  const search = await running.call('food-search.php?q=oats&brand=&label=&language=en&page=1', undefined, token)
  const [food] = FoodSearchResultSchema.parse(search.body.data).products
  if (food?.provider !== 'swiss_food_composition') throw new Error('The search found no oats')
  // The meal has 50 g, half of the 100 g that the found amounts refer to.
  const half = food.nutrition.nutrients.map((nutrient) => ({ ...nutrient, amount: nutrient.amount / 2 }))
  const meal = {
    requestId: randomUUID(),
    occurredAt: { date: '2026-03-05', time: '07:30' },
    title: 'Oats',
    notes: '',
    items: [{ food, name: food.name, quantity: 50, unit: 'g', nutrients: half }],
  }
  // It has a request id of its own, so that it cannot be taken for a repeat of the other meal.
  const tomorrow = { ...meal, requestId: randomUUID(), occurredAt: { date: '2026-03-06', time: '07:30' } }
  const refused = await running.call('meal-recording.php', tomorrow, token)
  expect(refused).toMatchObject({ status: 422, body: { error: expect.stringContaining('in the future') } })
  const first = await running.call('meal-recording.php', meal, token)
  // The same request id is sent again and has to bring the same answer.
  expect((await running.call('meal-recording.php', meal, token)).body.data).toEqual(first.body.data)
  const { meals } = await nutrition()
  // The array must match in length too, so a single meal shows that neither the repeat nor the
  // refused one was kept. 07:30 for this person is 06:30 UTC, as winter time is an hour ahead.
  expect(meals).toMatchObject([
    {
      title: 'Oats',
      occurredAt: '2026-03-05T06:30:00.000Z',
      energy: { value: 191, unit: 'kcal' },
      components: [{ quantity: 50 }],
    },
  ])
})

it('follows a nutrient and a target of the person’s own', async () => {
  const save = (file: string, change: object) => running.call(file, { requestId: randomUUID(), ...change }, token)
  await save('nutrient-tracking.php', { metricCode: 'iron', tracked: true })
  await save('nutrition-targets.php', { metricCode: 'iron', target: { operator: 'minimum', value: 20 } })
  expect((await nutrition()).markers).toMatchObject([{ code: 'iron', targetLabel: '≥ 20 mg', generalReference: false }])
  await save('nutrition-targets.php', { metricCode: 'iron', target: null })
  // Iron is still tracked at this point; what has gone is the target.
  expect((await nutrition()).markers).toEqual([])
  expect((await save('nutrient-tracking.php', { metricCode: 'unheard_of', tracked: true })).status).toBe(422)
  // More than a snapshot may hold.
  const answers = nutrientCatalogue.map(({ code }) =>
    save('nutrient-tracking.php', { metricCode: code, tracked: true }),
  )
  const refused = (words: string) => ({ status: 422, body: { error: expect.stringContaining(words) } })
  expect((await Promise.all(answers)).at(-1)).toMatchObject(refused('up to 35 further nutrients'))
  // With as many nutrients tracked as are allowed, the snapshot must still parse.
  await nutrition()

  await running.call('locale.php', { locale: 'de' }, token)
  // The last nutrient was refused above, so asking for it again meets the same limit, now in
  // German.
  const oneMore = { metricCode: nutrientCatalogue.at(-1)?.code, tracked: true }
  expect(await save('nutrient-tracking.php', oneMore)).toMatchObject(refused('bis zu 35 weitere Nährstoffe'))
  const tooHigh = { metricCode: 'iron', target: { operator: 'minimum', value: 2e9 } }
  expect(await save('nutrition-targets.php', tooHigh)).toMatchObject(refused('zu hoch'))
})

it('answers a scanned barcode as the open product database does', async () => {
  const lookUp = (barcode: string) =>
    fetch(`${running.address}/api/products/api/v2/product/${barcode}.json?fields=brands`)
  const { status, product } = (await (await lookUp('2001020000108')).json()) as {
    status: number
    product: { brands: string; nutriments: Record<string, number> }
  }
  // This status is part of the body and says that the product was found; an unknown barcode is
  // told by the HTTP status below.
  expect(status).toBe(1)
  expect(product).toMatchObject({ brands: 'Havelotta', quantity: '1 l' })
  // Calcium is in grams, as in that database: 0.12 g are 120 mg.
  expect(product.nutriments).toMatchObject({ 'energy-kcal_100g': 44, proteins_100g: 0.9, calcium_100g: 0.12 })
  expect((await lookUp('2009999999993')).status).toBe(404)
})
