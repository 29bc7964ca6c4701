import 'fake-indexeddb/auto'
import { IDBFactory } from 'fake-indexeddb'
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterAll, afterEach, beforeAll, beforeEach, expect, it, vi } from 'vitest'
import type { PlanItemStatus } from '@/contract/records/vocabulary'
import type { PlanItem } from '@/contract/sync/planItem'
import { AccountController } from '@/core/account/accountController'
import type { DeviceCredential } from '@/core/account/deviceCredential'
import { DeviceSignInTransport } from '@/core/account/deviceSignIn'
import { SnapshotCache } from '@/core/cache/snapshotCache'
import { CompanionRepository } from '@/core/client/companionRepository'
import { planItemKind, planKind } from '../../../service/plans/plans'
import { Service } from '../../../service/service'
import { copyDatabase } from '@tests/support/testService'
import { CompanionStore } from './companionStore'
import { phoneStandIns } from '@tests/support/phoneStandIns'
import { type NetworkFault, SimulatedServer } from '@tests/support/simulatedServer'
import { SimulatedTime } from '@tests/support/simulatedTime'

// The library of exercises has no part in this, and would take most of the time.
vi.mock('../../../service/catalogue/exerciseCatalogue', async (original) => ({
  ...(await original<object>()),
  exerciseCatalogue: () => ({ version: '1', exercises: [], categories: [] }),
}))

/** A run of its own for each seed, which goes the same way every time; the setting SEEDS asks for more or fewer. */
const seeds = Array.from({ length: Number(process.env.SEEDS ?? 200) }, (_, index) => index + 1)
const steps = 12

type Random = () => number

/** The same numbers between 0 and 1 for the same seed (mulberry32). */
function randomOf(seed: number): Random {
  let state = seed
  return () => {
    state = (state + 0x6d2b79f5) | 0
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state)
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32
  }
}

function pick<Choice>(random: Random, choices: readonly Choice[]): Choice {
  return choices[Math.floor(random() * choices.length)] as Choice
}

const never = new Promise<never>(() => undefined)
const nothing = () => undefined

const apiBase = 'https://health.example/api'
const username = 'kim'
let folder: string
let prepared: Service
let time: SimulatedTime
let server: SimulatedServer
/** What the person did, counted: the ids of the commands are in this order. */
let taps: number
/** Commands that the device has stored. */
const stored = new Set<string>()
/** Whether the device can't store anything this time. */
let storageIsFull: () => boolean

const tapId = () => `00000000-0000-4000-8000-${String(++taps).padStart(12, '0')}`
const isTap = (id: string) => id.startsWith('00000000-')

/** One page of the app, built as the app's start does. Once it is closed, nothing in it goes on. */
class OpenPage {
  readonly account: AccountController
  readonly store: CompanionStore
  /** Settles when the page is closed, which leaves everything else in it unsettled. */
  readonly ended: Promise<void>
  private end: () => void = nothing
  private closed = false
  private connected = true
  private hearNetwork: (connected: boolean) => void = nothing

  constructor(phone: Phone) {
    this.ended = new Promise((resolve) => (this.end = resolve))
    const { credential } = phone
    const scope = credential ? JSON.stringify([apiBase, credential.deviceId]) : 'browser-session'
    const cache = new SnapshotCache(scope, false, apiBase)
    const whileOpen = <Result>(work: () => Promise<Result>) => (this.closed ? never : work())
    this.account = new AccountController({
      credential,
      credentials: {
        load: async () => phone.credential,
        save: async (saved) => void (phone.credential = saved),
        clear: async () => void (phone.credential = null),
      },
      cache,
      clearExternalSession: async () => undefined,
      hasPendingChanges: () => this.store.state.pendingCommands.length > 0,
      sendPendingChanges: () => this.store.confirmations.flush(),
      endSession: async () => {
        await this.store.endSession()
        cache.retire()
      },
      restart: () => phone.reload(),
    })
    const client = new CompanionRepository({ apiBase, token: () => whileOpen(async () => credential?.token ?? null) })
    this.store = new CompanionStore({
      ...phoneStandIns,
      repository: this.account.guard(client),
      cache: {
        load: () => whileOpen(() => cache.load()),
        restorePending: (snapshot) => whileOpen(() => cache.restorePending(snapshot)),
        save: (record) =>
          whileOpen(async () => {
            if (storageIsFull()) throw new Error('The storage is full.')
            await cache.save(record)
            for (const { clientMutationId } of record.pendingCommands) stored.add(clientMutationId)
          }),
      },
      network: {
        currentStatus: async () => this.connected,
        subscribe: (callback) => {
          this.hearNetwork = callback
          return nothing
        },
      },
      createMutationId: tapId,
    })
  }

  setNetwork(connected: boolean): void {
    this.connected = connected
    this.hearNetwork(connected)
  }

  close(): void {
    this.closed = true
    this.store.dispose()
    this.end()
  }
}

/** What it keeps outlives its pages. */
class Phone {
  credential: DeviceCredential | null = null
  page = new OpenPage(this)

  reload(): void {
    this.page.close()
    this.page = new OpenPage(this)
    if (this.credential) void this.page.store.initialize()
  }

  async signIn(): Promise<void> {
    const code = server.accounts.createSignInCode(server.person)
    const transport = new DeviceSignInTransport()
    await this.page.account.signInWithExternal(() => transport.exchangeLoginCode(apiBase, code))
  }

  /** The person signs in and tries again until they see their plan. */
  async openPlan(): Promise<CompanionStore> {
    // While the account changes, the page takes no taps.
    while (!this.page.store.state.ready || this.page.account.changing) {
      const { page } = this
      if (page.account.changing) await time.pause(100)
      else if (this.credential) await Promise.race([page.ended, page.store.initialize()])
      else await this.signIn().catch(nothing)
    }
    return this.page.store
  }
}

/** A person with a plan of four meals. */
function addPerson(service: Service): void {
  const name = { firstName: 'Kim', lastName: 'Sol', email: null, locale: 'en' } as const
  const id = service.accounts.create({ username, password: 'kim-test', ...name, timezone: 'UTC', firstRun: false })
  const workspace = service.workspace(id)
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

type Change = (store: CompanionStore, id: string) => Promise<unknown>
const complete: Change = (store, id) => store.confirmTrainingSession(id)
const skip: Change = (store, id) => store.skipPlanItem(id)
const cancel: Change = (store, id) => store.cancelPlanItem(id)
const reopen: Change = (store, id) => store.reopenPlanItem(id)
const restore: Change = (store, id) => store.restorePlanItem(id)

/** What the screen offers for an item. */
const offered: Readonly<Record<PlanItemStatus, readonly Change[]>> = {
  pending: [complete, complete, skip, cancel],
  completed: [reopen, reopen, cancel],
  skipped: [reopen, complete],
  cancelled: [restore],
}

const faults: readonly NetworkFault[] = ['lose-request', 'lose-answer', 'break-answer', 'delay', 'double', 'overload']
const stateOf = ({ id, status, completedAt, stateVersion }: PlanItem) => ({ id, status, completedAt, stateVersion })

beforeAll(() => {
  folder = mkdtempSync(join(tmpdir(), 'zorvel-'))
  prepared = new Service({ database: join(folder, 'prepared') })
  addPerson(prepared)
})
beforeEach(({ task }) => {
  const file = join(folder, task.id)
  copyDatabase(prepared.database.path, file)
  time = new SimulatedTime()
  server = new SimulatedServer(file, time, username)
  const { setTimeout, clearTimeout, setImmediate } = time
  for (const [name, standIn] of Object.entries({ setTimeout, clearTimeout, setImmediate, fetch: server.fetch })) {
    vi.stubGlobal(name, standIn)
  }
  vi.stubGlobal('indexedDB', new IDBFactory())
  storageIsFull = () => false
  taps = 0
  stored.clear()
})
afterEach(() => {
  vi.unstubAllGlobals()
  server.close()
})
afterAll(() => {
  prepared.close()
  rmSync(folder, { recursive: true })
})

async function live(random: Random, isContested: boolean): Promise<Phone> {
  const items = server.items.map(({ id }) => id)
  const elsewhere = server.accounts.addDevice(server.person, 'Other phone').token
  const phone = new Phone()
  await phone.openPlan()
  server.fault = () => {
    if (isContested && random() < 0.2) changeElsewhere(pick(random, items), elsewhere)
    return random() < 0.5 ? pick(random, faults) : undefined
  }
  storageIsFull = () => isContested && random() < 0.1
  for (let step = 0; step < steps; step++) {
    const id = pick(random, items)
    const choice = random()
    if (choice < 0.55) {
      const store = await phone.openPlan()
      const change = pick(random, offered[store.item(id)?.status ?? 'pending'])
      // The person is told when a change can be neither stored nor sent.
      const changing = change(store, id).catch(nothing)
      if (random() < 0.5) await Promise.race([changing, phone.page.ended])
    } else if (choice < 0.65) phone.reload()
    else if (choice < 0.8) phone.page.setNetwork(random() < 0.6)
    else if (choice < 0.85) void phone.page.store.resume()
    else if (choice < 0.9 && phone.credential) server.accounts.revoke(server.person, phone.credential.deviceId)
    else if (choice < 0.95) server.kill()
    else await time.pause(random() * 60_000)
  }
  server.fault = nothing
  storageIsFull = () => false
  return phone
}

/** The network is back, and the person looks at the plan until nothing waits any more. */
async function settle(phone: Phone): Promise<CompanionStore> {
  for (;;) {
    const store = await phone.openPlan()
    const { page } = phone
    page.setNetwork(true)
    await Promise.race([page.ended, store.refreshFromUser()])
    if (page === phone.page && store.state.pendingCommands.length === 0) return store
  }
}

it.each(seeds)('loses nothing and does nothing twice (seed %i)', async (seed) => {
  // With nobody else at the plan, nothing that the person does may be refused.
  const isContested = seed % 2 === 0
  const store = await time.passDuring(async () => settle(await live(randomOf(seed), isContested)))

  expect(store.state.bootstrap?.items.map(stateOf)).toEqual(server.items.map(stateOf))
  const { carriedOut, refused } = server
  const tapped = carriedOut.map(({ id }) => id).filter(isTap)
  expect(tapped).toEqual([...tapped].sort())
  expect([...stored].filter((id) => !tapped.includes(id) && !refused.has(id))).toEqual([])
  expect(isContested ? [] : [...refused]).toEqual([])
  const changes = (id: string) => carriedOut.filter(({ planItemId }) => planItemId === id).length
  expect(server.items.map(({ stateVersion }) => stateVersion)).toEqual(server.items.map(({ id }) => changes(id)))
})

it('keeps what was tapped while the session was found to have ended', () =>
  time.passDuring(async () => {
    const phone = new Phone()
    const store = await phone.openPlan()
    const { page } = phone
    const tapped: string[] = []
    server.accounts.revoke(server.person, phone.credential?.deviceId ?? 0)
    for (const { id } of server.items) {
      if (page.account.changing) break
      void store.confirmTrainingSession(id)
      tapped.push(id)
      await time.pause(1)
    }
    await page.ended
    await settle(phone)
    expect(server.carriedOut.map(({ planItemId }) => planItemId)).toEqual(tapped)
  }))
