/*
 * Runs the demo plans through a real test service and looks at them as the app would, through
 * snapshots, and in places directly in the workspace. Time is a variable that the service asks
 * for: a test moves it forward and reads again, and that read comes before any look at what has
 * been stored since. Each test starts its own service and signs in anew.
 */
import { randomUUID } from 'node:crypto'
import { afterEach, beforeEach, expect, it } from 'vitest'
import { type CompanionSnapshot, CompanionSnapshotSchema } from '@/contract/sync/snapshot'
import { TestService } from '@tests/support/testService'
import { trainings } from '../movement/trainings'
import { meals } from '../nutrition/meals'
import { planItemKind } from '../plans/plans'

/** A Wednesday, one o'clock in Zurich. */
let now = new Date()
let running: TestService
let token: string

beforeEach(async () => {
  now = new Date('2026-03-04T12:00:00Z')
  // Passes a function instead of the date, so that a later assignment to now also reaches the
  // running service.
  running = await TestService.start({ now: () => now })
  token = await running.signIn()
})
afterEach(() => running.close())

/**
 * Parsing throws on an answer that breaks the contract, so each read checks the schema as well.
 */
async function read(): Promise<CompanionSnapshot> {
  const { body } = await running.call('companion.php', undefined, token)
  return CompanionSnapshotSchema.parse(body.data)
}

/**
 * Keeps the order of the day's ids, which lets tests take breakfast and lunch as the first two. An
 * unknown day gives an empty list, and an id without an item is dropped.
 */
const onDay = ({ days, items }: CompanionSnapshot, date: string) => {
  const ids = days.find((day) => day.date === date)?.itemIds ?? []
  return ids.flatMap((id) => items.find((item) => item.id === id) ?? [])
}

it('plans a fortnight of meals that have recipes, and a shopping list that covers them', async () => {
  const snapshot = await read()
  const planned = snapshot.items.filter(({ kind }) => kind === 'meal')
  const recipes = new Map(snapshot.recipes.map((recipe) => [recipe.id, recipe]))
  // A recipeId that leads nowhere gives undefined, which equals no title, so a missing recipe
  // fails just like a wrong one.
  expect(planned.every(({ recipeId = '', title }) => recipes.get(recipeId)?.title === title)).toBe(true)

  const listed = new Set(snapshot.shopping?.items.flatMap(({ usedBy }) => usedBy))
  const week = ['2026-03-04', '2026-03-05', '2026-03-06'].flatMap((date) => onDay(snapshot, date))
  expect(week.filter(({ kind, title }) => kind === 'meal' && !listed.has(title))).toEqual([])
  const tomorrow = onDay(snapshot, '2026-03-05').map(({ title }) => title)
  // At least seven different titles over two days; a second day that repeats the first would fall
  // short.
  expect(new Set([...tomorrow, ...onDay(snapshot, '2026-03-06').map(({ title }) => title)]).size).toBeGreaterThan(6)
})

it('counts a training as done only when it was recorded', async () => {
  const { items } = await read()
  const over = items.filter(
    ({ kind, scheduledAt = '' }) => kind === 'training' && Date.parse(scheduledAt) < Date.parse('2026-03-04'),
  )
  // Keeps the next check from passing merely because there is nothing to check.
  expect(over.length).toBeGreaterThan(15)
  // The comparison with 0 binds first, so this finds both kinds of mismatch: completed without a
  // record, and recorded without being completed.
  expect(
    over.filter(({ status, outcomeRecordIds = [] }) => (status === 'completed') !== outcomeRecordIds.length > 0),
  ).toEqual([])
})

it('has not eaten a meal that is still planned, also when the next day tells of the rest', async () => {
  const [breakfast, lunch, ...later] = onDay(await read(), '2026-03-04')
  now = new Date('2026-03-05T04:00:00Z')
  await read()
  const workspace = running.service.workspace(running.service.accounts.idOf('mara') ?? 0)
  const eaten = meals.list(workspace, { from: '2026-03-04T00:00:00.000Z' }).map(({ body }) => body.data.title)
  expect(eaten).toContain(breakfast?.title)
  expect([lunch, ...later].filter((item) => item && eaten.includes(item.title))).toEqual([])
})

it('ticks what it tells of on days without a visit, and yields to what the person says of them', async () => {
  const mara = () => running.service.workspace(running.service.accounts.idOf('mara') ?? 0)
  // Midnight to midnight in Zurich, an hour ahead of UTC in early March: the five days from 5 to 9
  // March.
  const away = { from: '2026-03-04T23:00:00.000Z', before: '2026-03-09T23:00:00.000Z' }
  const [reopened] = mara().list(planItemKind, away)
  if (!reopened) throw new Error('Nothing is planned')
  // Stands for a change by the person; the item must not be among the completed ones later on.
  mara().save(planItemKind, reopened.id, { ...reopened.body, stateVersion: 2 })
  now = new Date('2026-03-10T12:00:00Z')
  const snapshot = await read()

  const told = [...meals.list(mara(), away), ...trainings.list(mara(), away)]
  const items = mara().list(planItemKind, away)
  // A record belongs to an item when it lies less than 30 minutes from it and has its title, or is
  // the pizza eaten in place of the planned meal.
  const isTold = ({ at, body }: (typeof items)[number]) =>
    told.some(
      (record) =>
        [body.title, 'Pizza with friends'].includes(record.body.data.title) &&
        Math.abs(Date.parse(record.at) - Date.parse(at)) < 1_800_000,
    )
  const done = items.filter(({ body }) => body.status === 'completed')
  expect(done).toEqual(items.filter(isTold))
  // Completed meals carry no record ids, completed trainings exactly one.
  expect(new Set(done.map(({ body }) => `${body.kind} ${body.outcomeRecordIds?.length ?? 0}`))).toEqual(
    new Set(['meal 0', 'training 1']),
  )
  expect(done.map(({ id }) => id)).not.toContain(reopened.id)
  expect(onDay(snapshot, '2026-03-10').filter(({ status }) => status !== 'pending')).toEqual([])

  const { body } = await running.call(
    'companion_plan_item_event.php',
    {
      contractVersion: 1,
      clientMutationId: randomUUID(),
      planItemId: String(done[0]?.id),
      eventType: 'skipped',
      expectedStateVersion: 0,
      occurredAt: '2026-03-05T12:00:00Z',
      channel: 'mobile',
    },
    token,
  )
  expect(body).toMatchObject({ data: { status: 'skipped' } })
})

it('rolls on each day, with a new list each week, and leaves what the person did', async () => {
  const before = await read()
  const [breakfast, lunch] = onDay(before, '2026-03-04')
  expect([breakfast?.status, lunch?.status]).toEqual(['completed', 'pending'])

  now = new Date('2026-03-07T12:00:00Z')
  const after = await read()
  expect(after.items.find(({ id }) => id === lunch?.id)).toEqual(lunch)
  expect(onDay(after, '2026-03-28').length).toBeGreaterThan(0)
  const revisionOf = ({ shopping }: CompanionSnapshot) => shopping?.revision
  // 7 March is the Saturday after the first read, so the second list is there before the calendar
  // week ends.
  expect([revisionOf(before), revisionOf(after)]).toEqual([1, 2])
})

it('speaks the language of the account, also after a change', async () => {
  const english = await read()
  await running.call('locale.php', { locale: 'de' }, token)
  const german = await read()
  const labels = ({ plans, items, recipes, shopping }: CompanionSnapshot) => [
    plans.find(({ type }) => type === 'meal')?.title,
    items.find(({ workout }) => workout?.blocks[0]?.notes)?.workout?.blocks[0]?.label,
    recipes.find(({ id }) => id === recipes[0]?.id)?.ingredients[0]?.name,
    shopping?.items[0]?.name,
  ]
  expect(labels(german)).toEqual([
    'Zwei Wochen eisenreich essen',
    'Oberkörper-Kraft',
    expect.any(String),
    expect.any(String),
  ])
  // Needs texts that differ between the languages; a first ingredient named like Quinoa in both
  // would fail here.
  expect(labels(german).filter((label) => label !== undefined && labels(english).includes(label))).toEqual([])
  expect(german.items.map(({ id, status }) => [id, status])).toEqual(
    english.items.map(({ id, status }) => [id, status]),
  )

  await running.call('locale.php', { locale: 'en' }, token)
  // Switching back must restore the items in full, so a change of language may not leave a trace
  // in them.
  expect((await read()).items).toEqual(english.items)
})
