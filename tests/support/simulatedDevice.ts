import { watch } from 'vue'
import { CompanionStore } from '@/app/store/companionStore'
import { AccountController } from '@/core/account/accountController'
import type { DeviceCredential } from '@/core/account/deviceCredential'
import { DeviceSignInTransport } from '@/core/account/deviceSignIn'
import { SnapshotCache } from '@/core/cache/snapshotCache'
import { CompanionRepository } from '@/core/client/companionRepository'
import { phoneStandIns } from './phoneStandIns'
import type { SimulatedServer } from './simulatedServer'
import type { SimulatedTime } from './simulatedTime'

const apiBase = 'https://health.example/api'
const never = new Promise<never>(() => undefined)
const nothing = () => undefined

/** For tests of the store: a browser whose windows share one database, which the test provides as `indexedDB`. */
export class SimulatedDevice {
  /** Whether nothing can be stored this time. */
  isFull: () => boolean = () => false
  /** The ids of the commands, in the order of the taps. */
  readonly commandIds: string[] = []
  /** The commands whose refusal a page has shown, on the item and as a message. */
  readonly shownRefusals = new Set<string>()

  constructor(
    readonly server: SimulatedServer,
    readonly time: SimulatedTime,
  ) {}

  newCommandId(): string {
    const id = `00000000-0000-4000-8000-${String(this.commandIds.length).padStart(12, '0')}`
    this.commandIds.push(id)
    return id
  }
}

/** Its credential outlives its pages. */
export class SimulatedWindow {
  page: OpenPage

  constructor(
    readonly device: SimulatedDevice,
    public credential: DeviceCredential | null = null,
  ) {
    this.page = new OpenPage(this)
  }

  reload(): void {
    this.page.close()
    this.page = new OpenPage(this)
    if (this.credential) void this.page.store.initialize()
  }

  /** The person signs in and tries again until they see their plan. */
  async openPlan(): Promise<CompanionStore> {
    // While the account changes, the page takes no taps.
    while (!this.page.store.state.ready || this.page.account.changing) {
      const { page } = this
      if (!page.account.changing) {
        await Promise.race([page.ended, this.credential ? page.store.initialize() : this.signIn().catch(nothing)])
      }
      await this.device.time.pause(this.page.account.changing ? 100 : 1)
    }
    return this.page.store
  }

  /** The network is back, and the person looks at the plan until nothing waits any more. */
  async settle(): Promise<void> {
    for (;;) {
      const store = await this.openPlan()
      const { page } = this
      page.setNetwork(true)
      await Promise.race([page.ended, store.refreshFromUser()])
      if (page === this.page && !page.account.changing && store.state.pendingCommands.length === 0) return
      await this.device.time.pause(1_000)
    }
  }

  private async signIn(): Promise<void> {
    const { accounts, person } = this.device.server
    const code = accounts.createSignInCode(person)
    await this.page.account.signInWithExternal(() => new DeviceSignInTransport().exchangeLoginCode(apiBase, code))
  }
}

/** One page of the app, built as the app's start does. Once it is closed, nothing in it goes on. */
class OpenPage {
  readonly account: AccountController
  readonly store: CompanionStore
  /** Settles when the page is closed, which leaves everything else in it unsettled. */
  readonly ended: Promise<void>
  closed = false
  private end: () => void = nothing
  private connected = true
  private hearNetwork: (connected: boolean) => void = nothing

  constructor(window: SimulatedWindow) {
    this.ended = new Promise((resolve) => (this.end = resolve))
    const { credential, device } = window
    const scope = credential ? JSON.stringify([apiBase, credential.deviceId]) : 'browser-session'
    const cache = new SnapshotCache(scope, false, apiBase)
    const whileOpen = <Result>(work: () => Promise<Result>) => (this.closed ? never : work())
    const load = () => whileOpen(() => cache.load())
    const storing = (work: () => Promise<void>) =>
      whileOpen(() => (device.isFull() ? Promise.reject(new Error('The storage is full.')) : work()))
    this.account = new AccountController({
      credential,
      credentials: {
        load: async () => window.credential,
        save: (saved) => whileOpen(async () => void (window.credential = saved)),
        clear: () => whileOpen(async () => void (window.credential = null)),
      },
      cache: { load, clear: () => whileOpen(() => cache.clear()) },
      clearExternalSession: async () => undefined,
      hasPendingChanges: () => this.store.state.pendingCommands.length > 0,
      sendPendingChanges: () => this.store.confirmations.flush(),
      endSession: async () => {
        await this.store.endSession()
        cache.retire()
      },
      restart: () => {
        if (!this.closed) window.reload()
      },
    })
    const client = new CompanionRepository({ apiBase, token: () => whileOpen(async () => credential?.token ?? null) })
    this.store = new CompanionStore({
      ...phoneStandIns,
      repository: this.account.guard(client),
      cache: {
        load,
        restorePending: (snapshot) => whileOpen(() => cache.restorePending(snapshot)),
        save: (record) => storing(() => cache.save(record)),
        saveLast: (accountId, changes) => storing(() => cache.saveLast(accountId, changes)),
      },
      network: {
        currentStatus: async () => this.connected,
        subscribe: (callback) => {
          this.hearNetwork = callback
          return nothing
        },
      },
      createMutationId: () => device.newCommandId(),
    })
    watch(
      () => this.store.state.confirmationIssues,
      (issues) => {
        if (this.closed || this.store.state.error === null) return
        for (const { command } of issues) device.shownRefusals.add(command.clientMutationId)
      },
    )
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
