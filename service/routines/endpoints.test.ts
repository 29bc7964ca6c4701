/*
 * Exercises the routines endpoint through a running service: saving, versioned changes, copying
 * ready-made routines, paging and search. The tests share one service and one signed-in person, so
 * routines saved by one test are still there for the next. Writes go through `command`, reads
 * through `page`.
 */
import { randomUUID } from 'node:crypto'
import { afterAll, beforeAll, expect, it } from 'vitest'
import type { SavedRoutine } from '@/contract/workouts/routine'
import { TestService } from '@tests/support/testService'
import type { RoutinePage } from '@/contract/workouts/routinePage'

let running: TestService
let token: string

beforeAll(async () => {
  running = await TestService.start()
  token = await running.signIn()
})
afterAll(() => running.close())

/**
 * A fresh request id for each command, unless the body brings its own: it is spread last and wins.
 */
const command = (body: object) => running.call('routines.php', { requestId: randomUUID(), ...body }, token)
/**
 * Merely casts, so use it where the command is expected to succeed.
 */
const saved = (answer: { body: { data?: unknown } }) => (answer.body.data as { routine: SavedRoutine }).routine

async function page(query = ''): Promise<RoutinePage> {
  return (await running.call(`routines.php${query}`, undefined, token)).body.data as RoutinePage
}

/**
 * Carries no `occurrenceKey`, which makes it a new exercise wherever it is sent.
 */
const squats = { exerciseCode: 'back_squat', prescription: { entries: [{ values: [] }] } }

it('saves a routine, keeps the keys of its exercises and refuses an older version', async () => {
  const created = saved(await command({ action: 'save', routine: { title: 'Legs', exercises: [squats] } }))
  expect(created).toMatchObject({ version: 1, source: null, exercises: [{ schemaCode: 'strength_set' }] })

  const { routineId, exercises } = created
  const kept = exercises.map(({ exerciseCode, occurrenceKey, prescription }) => ({
    exerciseCode,
    occurrenceKey,
    prescription,
  }))
  // The new squats go in front of the kept ones, so the old exercise moves from index 0 to 1. Its
  // key has to follow it there and not stay with the position.
  const change = { routineId, expectedVersion: 1, title: 'Legs and back', exercises: [{ ...squats }, ...kept] }
  const changed = saved(await command({ action: 'save', routine: change }))
  expect(changed.version).toBe(2)
  expect(changed.exercises[1]?.occurrenceKey).toBe(exercises[0]?.occurrenceKey)
  expect(changed.exercises[0]?.occurrenceKey).not.toBe(exercises[0]?.occurrenceKey)

  // Sent with a new request id, so it counts as a second change and not as a repeat. It still
  // expects version 1 while the routine is at 2.
  expect((await command({ action: 'save', routine: change })).status).toBe(409)
  expect((await command({ action: 'delete', routineId, expectedVersion: 1 })).status).toBe(409)
  expect((await command({ action: 'delete', routineId, expectedVersion: 2 })).status).toBe(200)
  expect((await page(`?routineId=${routineId}`)).routines).toEqual([])
})

it('refuses exercises that a routine can’t hold', async () => {
  const save = (exercise: object) =>
    command({ action: 'save', routine: { title: 'Odd', exercises: [{ ...squats, ...exercise }] } })
  // Each object overrides part of `squats`; the last keeps the valid exercise and spoils just its
  // variant.
  const statuses = await Promise.all(
    [{ exerciseCode: 'moon_walk' }, { exerciseCode: 'box_breathing' }, { variant: 'upside_down' }].map(save),
  )
  expect(statuses.map(({ status }) => status)).toEqual([422, 422, 422])
})

it('copies a ready-made routine once, however often the command arrives', async () => {
  // The fixed request id makes the second sending a repeat, which must answer with the same
  // routine.
  const copy = {
    action: 'create_variation',
    requestId: randomUUID(),
    code: 'quick_full_body',
    expectedVersion: 1,
    locale: 'de',
  }
  const first = saved(await command(copy))
  expect(saved(await command(copy)).routineId).toBe(first.routineId)
  expect(first).toMatchObject({ title: 'Schneller Ganzkörper', source: { provider: 'builtin', version: 1 } })
  expect(first.exercises[2]).toMatchObject({ exerciseCode: 'dumbbell_row', variant: 'bent_over_two_arm' })
  // With a new request id this is a fresh command, refused because the ready-made routine is at
  // version 1.
  expect((await command({ ...copy, requestId: randomUUID(), expectedVersion: 2 })).status).toBe(409)
})

it('pages through a person’s routines without missing or repeating one', async () => {
  await Promise.all(
    Array.from({ length: 35 }, (_, index) =>
      command({ action: 'save', routine: { title: `Set ${index}`, exercises: [squats] } }),
    ),
  )
  const titles: string[] = []
  // The empty start value is sent as 'null' to ask for the first page; a null cursor in the answer
  // ends the loop.
  for (let after: string | null = ''; after !== null;) {
    const { routines, nextCursor } = await page(`?scope=mine&search=set&after=${encodeURIComponent(after || 'null')}`)
    titles.push(...routines.map(({ title }) => title))
    after = nextCursor
  }
  expect(titles).toHaveLength(35)
  // The length alone would accept 34 titles with one of them repeated; the set would then hold 34.
  expect(new Set(titles).size).toBe(35)
})

it('finds ready-made routines by their exercises, and sends the catalogue when asked', async () => {
  const found = await page('?scope=builtin&search=hip+thrusts&catalogue=true')
  expect(found.builtIns?.map(({ code }) => code)).toEqual(['posterior_chain'])
  expect(found.catalogue?.exercises).toContainEqual(
    expect.objectContaining({
      exerciseCode: 'plank',
      domainCode: 'movement',
      schemaCode: 'timed_hold',
      entryKind: 'set',
    }),
  )
  // A blank search among one's own routines yields an empty list of ready-made ones, not a missing
  // one.
  expect(await page('?scope=mine&search=')).toMatchObject({ builtIns: [] })
})
