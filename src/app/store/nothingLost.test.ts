import 'fake-indexeddb/auto'
import { IDBFactory } from 'fake-indexeddb'
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { setTimeout as pause } from 'node:timers/promises'
import { afterAll, beforeAll, beforeEach, expect, it, vi } from 'vitest'
import type { PlanItemStatus } from '@/contract/records/vocabulary'
import type { PlanItem } from '@/contract/sync/planItem'
import { PlanItemEventSchema, PlanItemStateSchema } from '@/contract/sync/planItemEvent'
import { AccountController } from '@/core/account/accountController'
import type { DeviceCredential } from '@/core/account/deviceCredential'
import { DeviceSignInTransport } from '@/core/account/deviceSignIn'
import { SnapshotCache } from '@/core/cache/snapshotCache'
import { CompanionRepository } from '@/core/client/companionRepository'
import type { Fault } from '../../../service/faults'
import { planItemKind, planKind } from '../../../service/plans/plans'
import { plansInSnapshot } from '../../../service/plans/planSnapshot'
import { TestService } from '../../../service/testService'
import { CompanionStore } from './companionStore'
import { phoneStandIns } from './phoneStandIns'

// The demo accounts and the library of exercises have no part in this, and would take most of the time.
vi.mock('../../../service/demo/prepareDemo', () => ({ prepareDemo: () => undefined }))
vi.mock('../../../service/catalogue/exerciseCatalogue', async (original) => ({
  ...(await original<object>()),
  exerciseCatalogue: () => ({ version: '1', exercises: [], categories: [] }),
}))

const seeds = Array.from({ length: 200 }, (_, index) => index + 1)
const steps = 7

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

let folder: string
let service: TestService
/** How much faster the app's clock runs than the service's, so that a time-out takes no twenty seconds. */
let hurry = 20
/** What the person did, counted: the ids of the commands are in this order. */
let taps = 0
/** Commands that the device has stored, and those that the service has refused to the app. */
const stored = new Set<string>()
const refused = new Set<string>()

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
    const apiBase = `${service.address}/api`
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
    const code = service.service.accounts.createSignInCode(personId())
    const transport = new DeviceSignInTransport()
    await this.page.account.signInWithExternal(() => transport.exchangeLoginCode(`${service.address}/api`, code))
  }

  /** The person signs in and tries again until they see their plan. */
  async openPlan(): Promise<CompanionStore> {
    // While the account changes, the page takes no taps.
    while (!this.page.store.state.ready || this.page.account.changing) {
      const { page } = this
      if (page.account.changing) await pause(1)
      else if (this.credential) await Promise.race([page.ended, page.store.initialize()])
      else await this.signIn().catch(nothing)
    }
    return this.page.store
  }
}

const username = 'kim'
const personId = () => service.service.accounts.idOf(username) ?? 0
const itemsOfService = () => plansInSnapshot(service.service.workspace(personId())).items

/** A person with a plan of four meals. */
function addPerson(): void {
  const { accounts } = service.service
  const name = { firstName: 'Kim', lastName: 'Sol', email: null, locale: 'en' } as const
  const id = accounts.create({ username, password: 'kim-test', ...name, timezone: 'UTC', firstRun: false })
  const workspace = service.service.workspace(id)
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
const stateOf = ({ id, status, completedAt, stateVersion }: PlanItem) => ({ id, status, completedAt, stateVersion })

/** The person changes an item on another phone. */
async function changeElsewhere(id: string, token: string): Promise<void> {
  const { status, stateVersion } = itemsOfService().find((item) => item.id === id) ?? {}
  const event = {
    contractVersion: 1,
    planItemId: id,
    eventType: status === 'pending' ? 'completed' : status === 'cancelled' ? 'restored' : 'reopened',
    occurredAt: new Date().toISOString(),
    clientMutationId: crypto.randomUUID(),
    expectedStateVersion: stateVersion,
    channel: 'web',
  }
  await service.call('companion_plan_item_event.php', event, token).catch(nothing)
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

const faults: readonly (Fault | undefined)[] = [
  ...Array.from({ length: 6 }, () => undefined),
  { kind: 'lose-request' },
  { kind: 'lose-answer' },
  { kind: 'lose-answer' },
  { kind: 'break-body' },
  { kind: 'refuse', status: 503 },
  { kind: 'delay', milliseconds: 70 },
]
const conflict: Fault = { kind: 'refuse', status: 409 }

const send = globalThis.fetch
/** A network that now and then delivers a command twice. */
const fetchTwice =
  (random: Random): typeof fetch =>
  async (address, options) => {
    const command = options?.body && PlanItemEventSchema.safeParse(JSON.parse(String(options.body))).data
    if (command && random() < 0.2) await send(address, options).then((answer) => answer.text(), nothing)
    const answer = await send(address, options)
    if (command && [404, 409, 422].includes(answer.status)) refused.add(command.clientMutationId)
    return answer
  }

beforeAll(async () => {
  folder = mkdtempSync(join(tmpdir(), 'zorvel-'))
  service = await TestService.start({ database: join(folder, 'zorvel.sqlite') })
  addPerson()
  const wait = globalThis.setTimeout
  // Node's own timers, which pass something on, keep their pace.
  vi.stubGlobal('setTimeout', (run: (...passedOn: unknown[]) => void, milliseconds = 0, ...passedOn: unknown[]) =>
    wait(run, passedOn.length > 0 ? milliseconds : milliseconds / hurry, ...passedOn),
  )
})
beforeEach(() => {
  globalThis.indexedDB = new IDBFactory()
  stored.clear()
  refused.clear()
})
afterAll(async () => {
  vi.unstubAllGlobals()
  await service.close()
  rmSync(folder, { recursive: true })
})

it.each(seeds)('loses nothing and does nothing twice (seed %i)', async (seed) => {
  const random = randomOf(seed)
  // With nobody else at the plan, nothing that the person does may be refused.
  const isContested = seed % 2 === 0
  vi.stubGlobal('fetch', fetchTwice(random))
  const before = new Map(itemsOfService().map((item) => [item.id, item.stateVersion]))
  const answered = service.answers(username).length
  const items = [...before.keys()]
  const elsewhere = service.service.accounts.addDevice(personId(), 'Other phone').token
  const phone = new Phone()
  await phone.openPlan()

  hurry = 400
  const disturb = () => (isContested && random() < 0.1 ? conflict : pick(random, faults))
  service.fault = disturb
  for (let step = 0; step < steps; step++) {
    const id = pick(random, items)
    const choice = random()
    if (choice < 0.55) {
      const store = await phone.openPlan()
      const change = pick(random, offered[store.item(id)?.status ?? 'pending'])
      const changing = change(store, id)
      if (random() < 0.5) await Promise.race([changing, phone.page.ended])
    } else if (choice < 0.65) phone.reload()
    else if (choice < 0.8) phone.page.setNetwork(random() < 0.6)
    else if (choice < 0.85) void phone.page.store.resume()
    else if (choice < 0.9 && isContested) await changeElsewhere(id, elsewhere)
    else if (choice < 0.93 && phone.credential) {
      service.service.accounts.revoke(personId(), phone.credential.deviceId)
    } else if (choice < 0.96) {
      service = await service.restart()
      service.fault = disturb
    } else await pause(random() * 20)
  }

  hurry = 20
  service.fault = undefined
  await vi.waitFor(
    async () => {
      const store = await phone.openPlan()
      const { page } = phone
      page.setNetwork(true)
      await Promise.race([page.ended, store.refreshFromUser()])
      expect(store.state.pendingCommands).toEqual([])
      expect(store.state.bootstrap?.items.map(stateOf)).toEqual(itemsOfService().map(stateOf))
    },
    { timeout: 10_000, interval: 20 },
  )

  const answers = service.answers(username).slice(answered)
  const carriedOut = answers.map(({ clientId }) => clientId).filter(isTap)
  expect(carriedOut).toEqual([...carriedOut].sort())
  expect([...stored].filter((id) => !carriedOut.includes(id) && !refused.has(id))).toEqual([])
  if (!isContested) expect([...refused]).toEqual([])
  for (const { answer } of answers) {
    const { planItemId } = PlanItemStateSchema.parse(answer)
    before.set(planItemId, (before.get(planItemId) ?? 0) + 1)
  }
  expect(itemsOfService().map(({ id, stateVersion }) => [id, stateVersion])).toEqual([...before])
  phone.page.close()
})

it('keeps what was tapped while the session was found to have ended', async () => {
  vi.stubGlobal('fetch', send)
  const phone = new Phone()
  const store = await phone.openPlan()
  const { page } = phone
  const tapped: string[] = []
  service.service.accounts.revoke(personId(), phone.credential?.deviceId ?? 0)
  for (const { id, status } of itemsOfService()) {
    if (page.account.changing) break
    const [change = complete] = offered[status]
    void change(store, id)
    tapped.push(id)
    await new Promise(setImmediate)
  }
  await page.ended
  const before = service.answers(username).length
  await (await phone.openPlan()).refreshFromUser()
  const sent = service.answers(username).slice(before)
  expect(sent.map(({ answer }) => PlanItemStateSchema.parse(answer).planItemId)).toEqual(tapped)
  phone.page.close()
})
