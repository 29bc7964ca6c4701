/*
 * Runs the app's store against a simulated server, device and clock, and checks that what a person
 * tapped is carried out or visibly refused. `tap` performs a tap on a page and notes it in
 * `wishes`; the server keeps its own record in `carriedOut` and `refused`, and the tests compare
 * the two. In the first seeded test `live` acts at random, then makes everything work again and
 * lets the first window settle before anything is judged. The tests after it narrow this down to
 * single situations. `beforeEach` replaces server, device, clock and wishes, so no test sees
 * another's changes.
 */
import 'fake-indexeddb/auto'
import { IDBFactory } from 'fake-indexeddb'
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterAll, afterEach, beforeAll, beforeEach, expect, it, vi } from 'vitest'
import type { PlanItemStatus } from '@/contract/records/vocabulary'
import type { PlanItem } from '@/contract/sync/planItem'
import { planItemKind, planKind } from '../../../service/plans/plans'
import { Service } from '../../../service/service'
import { copyDatabase } from '@tests/support/testService'
import type { CompanionStore } from './companionStore'
import { SimulatedDevice, SimulatedWindow } from '@tests/support/simulatedDevice'
import { type NetworkFault, SimulatedServer } from '@tests/support/simulatedServer'
import { memoryStorage } from '@tests/support/liveWorkout'
import { SimulatedTime } from '@tests/support/simulatedTime'

// The library of exercises has no part in this, and would take most of the time.
vi.mock('../../../service/catalogue/exerciseCatalogue', async (original) => ({
  ...(await original<object>()),
  exerciseCatalogue: () => ({ version: '1', exercises: [], categories: [] }),
}))

/** A run of its own for each seed, which goes the same way every time; the setting SEEDS asks for more or fewer. */
const seeds = Array.from({ length: Number(process.env.SEEDS ?? 200) }, (_, index) => index + 1)
const steps = 14

// `SimulatedTime` ends a test that gets stuck; a limit in real time would only measure the machine.
vi.setConfig({ testTimeout: 0, hookTimeout: 0 })

/**
 * Gives numbers from 0 up to but not including 1; `pick` needs that limit, as a 1 would make it
 * read past the end of its list.
 */
type Random = () => number

/** The same numbers between 0 and 1 for the same seed (mulberry32). */
function randomOf(seed: number): Random {
  let state = seed
  return () => {
    // `| 0` wraps the sum to 32 bits, so the state stays an exact whole number however often the
    // function is called.
    state = (state + 0x6d2b79f5) | 0
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state)
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed
    // `>>> 0` reads the bits as unsigned; a signed value could be negative and would give `pick` a
    // negative index.
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32
  }
}

/**
 * A choice listed twice is twice as likely: two of the four taps for `pending` are `complete`, so
 * it comes up half the time. A draw of 0.6 from four choices gives index floor(2.4) = 2. The list
 * must not be empty, since the cast would hide an undefined result.
 */
function pick<Choice>(random: Random, choices: readonly Choice[]): Choice {
  return choices[Math.floor(random() * choices.length)] as Choice
}

const nothing = () => undefined

/** What the person wanted with one tap, noted apart from anything that the app keeps. */
interface Wish {
  readonly id: string
  readonly planItemId: string
  readonly status: PlanItemStatus
  readonly window: SimulatedWindow
  /** How many changes the server had made by then. */
  readonly after: number
  /** The window showed the item just as the server had it. */
  readonly sawLatest: boolean
  /** Untrue only while the app has had no time to store it, or has said that it could not. */
  isSafe: boolean
}

const username = 'kim'
let folder: string
let prepared: Service
let time: SimulatedTime
let server: SimulatedServer
let device: SimulatedDevice
let wishes: Wish[]
/** Whether the database never answers this time. */
let databaseHangs: () => boolean

/** A person with a plan of four meals. */
function addPerson(service: Service): void {
  const name = { firstName: 'Kim', lastName: 'Sol', email: null, locale: 'en' } as const
  const id = service.accounts.create({ username, password: 'kim-test', ...name, timezone: 'UTC', firstRun: false })
  const workspace = service.workspace(id)
  // The first ten characters are the date in UTC, which is also the person's own day because the
  // account's time zone is UTC.
  const today = workspace.now.toISOString().slice(0, 10)
  const planId = workspace.add(planKind, today, {
    revision: 1,
    type: 'meal',
    title: 'Plan',
    summary: 'Meals',
    validFrom: today,
    validThrough: today,
    freshness: 'current',
    sourceLabel: 'Test',
  })
  // All items start as `pending`, which is why the checks below fall back to that status for an
  // item that nothing has changed.
  for (const title of ['Breakfast', 'Lunch', 'Snack', 'Dinner']) {
    workspace.add(planItemKind, today, {
      planId,
      kind: 'meal',
      title,
      summary: title,
      activeEnergy: null,
      status: 'pending',
      completedAt: null,
      stateVersion: 0,
      confirmationEligible: true,
    })
  }
}

/** The person changes an item on another phone. */
function changeElsewhere(id: string, token: string): void {
  // The version comes straight from the server, so this change is never based on an outdated
  // state. The event follows from the status: `pending` becomes completed, `cancelled` is
  // restored, and `completed` or `skipped` is reopened.
  const { status, stateVersion } = server.items.find((item) => item.id === id) ?? {}
  const event = {
    contractVersion: 1,
    planItemId: id,
    eventType: status === 'pending' ? 'completed' : status === 'cancelled' ? 'restored' : 'reopened',
    occurredAt: new Date().toISOString(),
    clientMutationId: crypto.randomUUID(),
    expectedStateVersion: stateVersion,
    channel: 'web',
  }
  expect(server.answer('companion_plan_item_event.php', 'POST', event, token).status).toBe(200)
}

interface Tap {
  readonly wanted: PlanItemStatus
  readonly run: (store: CompanionStore, id: string) => Promise<unknown>
}
const complete: Tap = { wanted: 'completed', run: (store, id) => store.confirmTrainingSession(id) }
const skip: Tap = { wanted: 'skipped', run: (store, id) => store.skipPlanItem(id) }
const cancel: Tap = { wanted: 'cancelled', run: (store, id) => store.cancelPlanItem(id) }
const reopen: Tap = { wanted: 'pending', run: (store, id) => store.reopenPlanItem(id) }
const restore: Tap = { wanted: 'pending', run: (store, id) => store.restorePlanItem(id) }

/** What the screen offers for an item. */
const offered: Readonly<Record<PlanItemStatus, readonly Tap[]>> = {
  pending: [complete, complete, skip, cancel],
  completed: [reopen, reopen, cancel],
  skipped: [reopen, complete],
  cancelled: [restore],
}

/** Settles when the app is done with the tap, or its page is closed. */
function tap(window: SimulatedWindow, planItemId: string, { wanted, run }: Tap, storageWorks = true): Promise<unknown> {
  // Held once, so that everything below judges the page that took the tap, whatever the window
  // shows later.
  const { page } = window
  const shown = page.store.item(planItemId)
  // Has to be read before the tap runs, because the tap itself may change what the store shows and
  // queues.
  const sawLatest =
    page.store.confirmationState(planItemId) !== 'queued' &&
    shown?.stateVersion === server.items.find(({ id }) => id === planItemId)?.stateVersion
  // The command's id is found by position: with 3 ids noted before, the new one is at index 3.
  // This requires the store to create the id synchronously within `run`, before its first wait.
  const count = device.commandIds.length
  const running = run(page.store, planItemId)
  const id = device.commandIds[count]
  if (!id) throw new Error('What the screen offered was not taken.')
  const wish = { id, planItemId, status: wanted, window, after: server.carriedOut.length, sawLatest, isSafe: false }
  wishes.push(wish)
  // `||=` keeps a wish that was once relied on that way, and a page already closed by then adds
  // nothing.
  const relyOnIt = () => (wish.isSafe ||= !page.closed)
  // With working storage a moment is enough for the tap to count. With storage that may fail, only
  // the store's own success does, through the line below.
  if (storageWorks) void time.pause(1).then(relyOnIt)
  // A rejection means that the app has reported a failure, so it does not mark the wish. The race
  // with `page.ended` keeps a caller from waiting for a page that is gone.
  return Promise.race([running.then(relyOnIt, nothing), page.ended])
}

interface Circumstances {
  windows: 1 | 2
  /** The person also changes the plan on another phone. */
  elsewhere?: true
  storage?: 'full' | 'hangs'
}
/**
 * The seeds take these in turn by remainder: seed 7 gives 7 % 5 = 2, one window with a database
 * that may hang.
 */
const circumstances: readonly Circumstances[] = [
  { windows: 1 },
  { windows: 1, elsewhere: true, storage: 'full' },
  { windows: 1, storage: 'hangs' },
  { windows: 2 },
  { windows: 2, elsewhere: true, storage: 'hangs' },
]

const faults: readonly NetworkFault[] = ['lose-request', 'lose-answer', 'break-answer', 'delay', 'double', 'overload']
/**
 * Reduces an item to the fields in which the window and the server must agree at the end.
 */
const stateOf = ({ id, status, completedAt, stateVersion }: PlanItem) => ({ id, status, completedAt, stateVersion })

beforeAll(() => {
  // Without fake timers switched on this only replaces the date, and it comes first so that the
  // prepared plan is dated on that day.
  vi.setSystemTime('2026-03-02T12:00:00Z')
  folder = mkdtempSync(join(tmpdir(), 'zorvel-'))
  prepared = new Service({ database: join(folder, 'prepared') })
  addPerson(prepared)
})
beforeEach(({ task }) => {
  const file = join(folder, task.id)
  // Copying the prepared database spares each test from creating the account and plan again, and
  // gives it a file of its own to change.
  copyDatabase(prepared.database.path, file)
  time = new SimulatedTime()
  server = new SimulatedServer(file, time, username)
  const { setTimeout, clearTimeout, setImmediate } = time
  for (const [name, standIn] of Object.entries({ setTimeout, clearTimeout, setImmediate, fetch: server.fetch })) {
    vi.stubGlobal(name, standIn)
  }
  // The platform's `AbortSignal.timeout` does not go through the global `setTimeout`, so it needs
  // its own replacement to follow simulated time.
  vi.spyOn(AbortSignal, 'timeout').mockImplementation(time.timeoutSignal)
  // A new factory starts without databases, so nothing stored by an earlier test is found.
  const databases = new IDBFactory()
  // `databaseHangs` is asked at each opening, so a test can change it midway. The bare request
  // belongs to no database and never fires an event.
  const open: IDBFactory['open'] = (name, version) =>
    databaseHangs() ? new IDBOpenDBRequest() : databases.open(name, version)
  vi.stubGlobal('indexedDB', { open })
  databaseHangs = () => false
  device = new SimulatedDevice(server, time)
  wishes = []
})
afterEach(() => {
  vi.unstubAllGlobals()
  vi.restoreAllMocks()
  server.close()
})
afterAll(() => {
  vi.useRealTimers()
  prepared.close()
  rmSync(folder, { recursive: true })
})

async function live(random: Random, { windows: count, elsewhere, storage }: Circumstances): Promise<SimulatedWindow[]> {
  const items = server.items.map(({ id }) => id)
  const otherPhone = server.accounts.addDevice(server.person, 'Other phone').token
  const first = new SimulatedWindow(device)
  await first.openPlan()
  // A duplicated tab has the same credential; a new one signs in by itself.
  const windows = count === 1 ? [first] : [first, new SimulatedWindow(device, random() < 0.5 ? first.credential : null)]
  // Asked anew for each fault, so a change from the other phone can fall between a tap and its
  // arrival. Without `elsewhere` no number is drawn for it, which keeps the sequence of a seed
  // dependent on its circumstances.
  server.fault = () => {
    if (elsewhere && random() < 0.2) changeElsewhere(pick(random, items), otherPhone)
    return random() < 0.5 ? pick(random, faults) : undefined
  }
  device.isFull = () => storage === 'full' && random() < 0.1
  databaseHangs = () => storage === 'hangs' && random() < 0.1
  for (let step = 0; step < steps; step++) {
    const window = pick(random, windows)
    const id = pick(random, items)
    // One draw selects the act by ranges: below 0.55 a tap, then up to 0.65 a reload, and so on. A
    // window without a credential has nothing to revoke, so a draw of 0.88 falls through to
    // killing the server.
    const choice = random()
    if (choice < 0.55) {
      const store = await window.openPlan()
      const tapping = tap(window, id, pick(random, offered[store.item(id)?.status ?? 'pending']), !storage)
      // Half of the taps are not waited for, so the next step can reload, disconnect or tap again
      // while they are still under way.
      if (random() < 0.5) await tapping
    } else if (choice < 0.65) window.reload()
    else if (choice < 0.8) window.page.setNetwork(random() < 0.4)
    else if (choice < 0.84) void window.page.store.resume()
    else if (choice < 0.87) void window.page.account.signOut().catch(nothing)
    else if (choice < 0.91 && window.credential) server.accounts.revoke(server.person, window.credential.deviceId)
    else if (choice < 0.95) server.kill()
    else await time.pause(random() * 60_000)
  }
  // From here on everything works, otherwise settling might never come to an end.
  server.fault = nothing
  device.isFull = () => false
  databaseHangs = () => false
  await time.pause(1)
  // The other window is closed for good, with whatever it could not send.
  for (const other of windows.slice(1)) other.page.close()
  if (count === 1 && storage !== 'hangs') await first.settle()
  else await reopenUntilSettled(first)
  return windows
}

/** Requests of closed pages may still be on their way. */
async function reopenUntilSettled(window: SimulatedWindow): Promise<void> {
  await time.pause(60_000)
  window.reload()
  await window.settle()
}

/** Whether the server held the wanted status at some time since it refused the wish. */
function cameTrueAnyway({ id, planItemId, status }: Wish): boolean {
  // The number of changes made when the wish was refused, used as the place to split `carriedOut`.
  // It is undefined for a wish that was never refused, and the result is then false.
  const refusedAt = server.refused.get(id)
  const statusesIn = (changes: SimulatedServer['carriedOut']) =>
    changes.filter((change) => change.planItemId === planItemId).map((change) => change.status)
  const then = statusesIn(server.carriedOut.slice(0, refusedAt)).at(-1) ?? 'pending'
  // If the item was completed, then a wish was refused at 1, and then the item was reopened, the
  // list is `completed`, `pending`. A refused wish for either came true; one for `skipped` did
  // not.
  return refusedAt !== undefined && [then, ...statusesIn(server.carriedOut.slice(refusedAt))].includes(status)
}

it.each(seeds)('ends as the person wanted, or has told them why not (seed %i)', async (seed) => {
  const given = circumstances[seed % circumstances.length] ?? { windows: 1 }
  const windows = await time.passDuring(() => live(randomOf(seed), given))
  const { carriedOut, refused, items } = server
  // In the server's order, and with a wish listed twice if its command was carried out twice,
  // which the check for doubles relies on. Changes from the other phone match no wish.
  const done = carriedOut.flatMap(({ id }) => wishes.filter((wish) => wish.id === id))
  const idsOf = (list: readonly { id: string }[]) => list.map(({ id }) => id)

  const unanswered = wishes.filter(
    (wish) => wish.isSafe && !done.includes(wish) && !device.shownRefusals.has(wish.id) && !cameTrueAnyway(wish),
  )
  expect(idsOf(unanswered), 'lost without a word').toEqual([])
  expect(idsOf(done), 'done twice').toEqual([...new Set(idsOf(done))])
  expect(
    carriedOut.filter(({ id }) => device.commandIds.includes(id)),
    'done otherwise than wanted',
  ).toEqual(done.map(({ id, planItemId, status }) => ({ id, planItemId, status })))

  // Looks at the changes between the tap and its own arrival: with `after` 3 and the command at
  // index 5, those at 3 and 4. Only the latest one on the same item counts, and only if it is not
  // from this device. A wish made on an outdated view is left out.
  const overwritesUnseen = ({ id, planItemId, after, sawLatest }: Wish) => {
    const since = carriedOut.slice(after, idsOf(carriedOut).indexOf(id))
    const previous = since.findLast((change) => change.planItemId === planItemId)
    return sawLatest && previous !== undefined && !device.commandIds.includes(previous.id)
  }
  expect(idsOf(done.filter(overwritesUnseen)), 'done over a change from elsewhere').toEqual([])

  // What lies in a database that hangs can only be sent later.
  for (const window of given.storage === 'hangs' ? [] : windows) {
    // Sorting compares the ids as strings, so this relies on later commands having ids that sort
    // after earlier ones.
    const order = idsOf(done.filter((wish) => wish.window === window))
    expect(order, 'done out of order').toEqual(order.toSorted())
  }
  // With nothing else at the plan, nothing may be refused, and the last tap on each item stands.
  const isAlone = given.windows === 1 && !given.elsewhere && !given.storage
  // A tap that was neither stored nor carried out is passed over, so the one before it stands.
  const lastWish = (id: string) =>
    wishes.findLast((wish) => wish.planItemId === id && (wish.isSafe || done.includes(wish)))
  const unwanted = items.filter(({ id, status }) => status !== (lastWish(id)?.status ?? 'pending'))
  expect(isAlone ? [...refused.keys(), ...unwanted] : [], 'not as wanted in the end').toEqual([])
  expect(windows[0]?.page.store.state.bootstrap?.items.map(stateOf)).toEqual(items.map(stateOf))
})

it('lets the later of two offline windows have its way with an item', () =>
  time.passDuring(async () => {
    const first = new SimulatedWindow(device)
    await first.openPlan()
    const second = new SimulatedWindow(device, first.credential)
    await second.openPlan()
    await time.pause(1_000)
    const id = server.items[0]?.id ?? ''
    for (const { page } of [first, second]) page.setNetwork(false)
    await tap(first, id, complete)
    await tap(second, id, skip)
    // The first window stores its state once more after the second has tapped, which must not wipe
    // out the second's waiting command.
    await first.page.store.persist()
    second.page.close()
    await reopenUntilSettled(first)
    expect(server.carriedOut.map(({ status }) => status)).toEqual(['completed', 'skipped'])
  }))

it('sends a tick again by itself until it arrives', () =>
  time.passDuring(async () => {
    const window = new SimulatedWindow(device)
    await window.openPlan()
    let lost = 0
    // The first 12 requests vanish and the 13th gets through, so the tick can only arrive by
    // repeated attempts.
    server.fault = () => (++lost <= 12 ? 'lose-request' : undefined)
    await tap(window, server.items[0]?.id ?? '', complete)
    expect([server.carriedOut, window.page.store.state.pendingCommands.length]).toEqual([[], 1])
    await time.pause(10 * 60_000)
    expect(server.carriedOut).toMatchObject([{ status: 'completed' }])
    expect(window.page.store.state.pendingCommands).toEqual([])
  }))

it.each(seeds.slice(0, 20))('claims nothing of an item that is as last tapped in either window (seed %i)', (seed) =>
  time.passDuring(async () => {
    vi.stubGlobal('localStorage', memoryStorage())
    const random = randomOf(seed)
    const first = new SimulatedWindow(device)
    await first.openPlan()
    const windows = [first, new SimulatedWindow(device, first.credential)]
    for (const window of windows) await window.openPlan()
    const items = server.items.slice(0, 2).map(({ id }) => id)
    server.fault = () => (random() < 0.5 ? pick(random, ['lose-request', 'lose-answer', 'overload']) : undefined)
    for (let step = 0; step < 6; step++) {
      // Moves the clock on by a second, so that taps of different steps do not share a time.
      vi.setSystemTime(Date.now() + 1000)
      const window = pick(random, windows)
      const id = pick(random, items)
      await tap(window, id, pick(random, offered[window.page.store.item(id)?.status ?? 'pending']))
      if (random() < 0.5) await Promise.all(windows.map(({ page }) => page.store.refresh()))
    }
    server.fault = nothing
    await time.pause(5 * 60_000)
    for (const { page } of windows) await page.store.refresh()

    // Items that ended otherwise, or were never tapped, are left out, since a window may rightly
    // report something about them.
    const asLastTapped = server.items.filter(
      ({ id, status }) => status === wishes.findLast(({ planItemId }) => planItemId === id)?.status,
    )
    const claims = windows.flatMap(({ page }) => asLastTapped.map(({ id }) => page.store.confirmationState(id)))
    expect(claims).toEqual(claims.map(() => 'synced'))
  }),
)

it('starts and sends a tick though the database never answers', () =>
  time.passDuring(async () => {
    databaseHangs = () => true
    const window = new SimulatedWindow(device)
    await window.openPlan()
    // Waiting here proves that the tap finishes without the database; the server must have it with
    // no further pause.
    await tap(window, server.items[0]?.id ?? '', complete)
    expect(server.carriedOut).toMatchObject([{ status: 'completed' }])
    expect(window.page.store.state.error).toBeNull()
  }))

it('keeps what was tapped while the session was found to have ended', () =>
  time.passDuring(async () => {
    const window = new SimulatedWindow(device)
    await window.openPlan()
    const { page } = window
    server.accounts.revoke(server.person, window.credential?.deviceId ?? 0)
    for (const { id } of server.items) {
      // Once the page has begun to change its account, no more taps are made; those before must
      // all survive.
      if (page.account.changing) break
      void tap(window, id, complete)
      await time.pause(1)
    }
    await page.ended
    await window.settle()
    // Equal lists mean that no tap was lost, doubled or moved out of order.
    expect(server.carriedOut.map(({ id }) => id)).toEqual(device.commandIds)
  }))
