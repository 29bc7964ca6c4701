import type { RealtimeChange } from '@/contract/sync/realtime'
import type { CompanionSnapshot } from '@/contract/sync/snapshot'
import type { SnapshotCache } from '@/core/cache/snapshotCache'
import type { UnsentChanges } from '@/core/cache/unsentChanges'
import type { CompanionRepository } from '@/core/client/companionRepository'
import { WorkspaceEventFeed } from '@/core/events/workspaceEventFeed'
import { snapshotFresh } from '@/foundation/timing/clock'
import type { CompanionStoreState } from './companionStoreKey'
import type { NetworkStatus } from './networkStatus'
import type { PlanItemConfirmations } from './planItemConfirmations'
import { applyPendingCommands } from './planItemCommands'
import { RefreshMutationQueue, type RefreshPolicy } from './refreshMutationQueue'

/** Raised on the window when something has changed that people share. */
export const socialChangedEvent = 'lithmore:social-changed'

export interface SessionDependencies {
  repository: Pick<
    CompanionRepository,
    'loadBootstrap' | 'loadWriteMarker' | 'loadEventTicket' | 'seedExerciseCatalogue'
  >
  cache: Pick<SnapshotCache, 'load' | 'restorePending'>
  network: Pick<NetworkStatus, 'currentStatus' | 'subscribe'>
  state: CompanionStoreState
  confirmations: Pick<PlanItemConfirmations, 'flush' | 'dropSettledIssues'>
  /** Neither of its operations fails. */
  notifications: { initialize: () => Promise<void>; reconcile: () => Promise<void> }
  persist: () => Promise<void>
  reportRefreshError: (error?: unknown) => void
  clearRefreshError: () => void
}

interface RefreshFailure {
  readonly error: unknown
}

/** Starts the session from the device or the server, and keeps its snapshot current while the app is in use. */
export class SessionController {
  private initializing: Promise<void> | null = null
  private removeNetworkListener: (() => void) | null = null
  private disposed = false
  private foreground = true
  private eventPending = false
  private refreshingForEvents = false
  private lifecycleRead: Promise<void> | null = null
  private acceptedAt = 0
  private refreshFailure: RefreshFailure | null = null
  /** What the last change check that refreshed has seen. */
  private applied: { marker: number; day: string } | null = null
  /** The device may hold changes that this session has not taken over yet. */
  private unreadChanges = false
  private readingChanges: Promise<void> | null = null

  private readonly updates = new RefreshMutationQueue<CompanionSnapshot>(
    () => this.read(),
    (snapshot) => this.apply(snapshot),
    (error) => {
      this.refreshFailure = { error }
    },
  )

  private readonly events = new WorkspaceEventFeed({
    ticket: (signal) => this.dependencies.repository.loadEventTicket(signal),
    ready: (_marker, revision) => void this.reconcileReady(revision),
    changed: (change) => this.acceptChange(change),
    fallback: async (signal) => {
      await this.refreshIfChanged({ strict: true, signal })
      if (!signal.aborted) announceSocialChange()
    },
  })

  constructor(private readonly dependencies: SessionDependencies) {}

  mutate<Result>(write: () => Promise<Result>, options: { refresh: RefreshPolicy<Result> }): Promise<Result> {
    return this.updates.mutate(write, options)
  }

  /** One start at a time; after a failed one the next call starts anew. */
  initialize(): Promise<void> {
    this.initializing ??= this.start()
    return this.initializing
  }

  dispose(): void {
    this.disposed = true
    this.events.stop()
    this.ignoreNetwork()
  }

  async resume(): Promise<void> {
    this.foreground = true
    this.watchNetwork()
    const read = this.lifecycleRead ?? this.startLifecycleRead(() => this.reconcileResume())
    this.startEvents()
    await read
  }

  pause(): void {
    this.foreground = false
    this.lifecycleRead = null
    this.events.stop()
    this.ignoreNetwork()
  }

  /** Never fails: the last snapshot stays when there is no newer one to be had. */
  refresh(): Promise<void> {
    return this.updates.refresh()
  }

  async retryRead(): Promise<void> {
    try {
      await this.refreshOpenly()
    } catch (error) {
      this.dependencies.reportRefreshError(error)
    }
  }

  async refreshFromUser(): Promise<void> {
    if (this.dependencies.state.ready) await this.refreshOpenly(() => this.dependencies.confirmations.flush())
  }

  get hasUnreadChanges(): boolean {
    return this.unreadChanges
  }

  /** Joins the changes that the device has kept to this session's own: a save would overwrite them. */
  takeUnreadChanges(): Promise<void> {
    this.readingChanges ??= this.readChanges().finally(() => (this.readingChanges = null))
    return this.readingChanges
  }

  private async start(): Promise<void> {
    this.disposed = false
    try {
      await this.initializeSession()
    } catch (error) {
      this.ignoreNetwork()
      this.initializing = null
      throw error
    }
  }

  private async initializeSession(): Promise<void> {
    const { repository, cache, network, state, confirmations, notifications, persist } = this.dependencies
    // Known before the first screen, or that would ask for a permission which the person gave long ago.
    const permissionKnown = notifications.initialize()
    // Without its database the app still works as long as the server answers.
    const stored = await cache.load().catch(() => null)
    const cached = stored?.bootstrap
    // Changes without a snapshot wait until the server has told whose page this is.
    this.unreadChanges = !cached
    if (cached) {
      this.takeChanges(stored)
      repository.seedExerciseCatalogue(cached)
      state.bootstrap = applyPendingCommands(cached, state.pendingCommands)
      state.ready = true
    }

    state.connected = await network.currentStatus()
    if (!state.bootstrap) {
      const snapshot = await repository.loadBootstrap()
      state.bootstrap = applyPendingCommands(snapshot, state.pendingCommands)
      this.acceptedAt = Date.now()
      // They stay on the device for the next try.
      if (this.unreadChanges) await this.takeUnreadChanges().catch(() => undefined)
    }
    await permissionKnown
    this.watchNetwork()
    // The app works without its copy on the device, and the next write stores all of it.
    await persist().catch(() => undefined)
    if (!cached && state.connected) await confirmations.flush()
    state.ready = true

    if (cached && state.connected) {
      void this.startLifecycleRead(async () => {
        await confirmations.flush()
        if (!this.disposed) await this.refreshIfChanged({ force: true })
      })
    }
    this.startEvents()
    void notifications.reconcile()
  }

  private async readChanges(): Promise<void> {
    const { cache, state } = this.dependencies
    const shown = state.bootstrap
    if (!shown) return
    const stored = await cache.load()
    // The browser's cookie may have stood for somebody else when the entry was written.
    const owner = stored?.bootstrap?.account.id ?? stored?.accountId ?? shown.account.id
    const kept = stored && owner === shown.account.id ? stored : await cache.restorePending(shown)
    this.unreadChanges = false
    if (!kept) return
    this.takeChanges(kept)
    state.bootstrap = applyPendingCommands(state.bootstrap ?? shown, state.pendingCommands)
  }

  private takeChanges(kept: UnsentChanges): void {
    const { state } = this.dependencies
    const known = new Set(kept.pendingCommands.map((command) => command.clientMutationId))
    const newer = state.pendingCommands.filter((command) => !known.has(command.clientMutationId))
    state.pendingCommands = [...kept.pendingCommands, ...newer]
    const items = new Set(state.confirmationIssues.map(({ command }) => command.planItemId))
    const issues = kept.confirmationIssues.filter(({ command }) => !items.has(command.planItemId))
    state.confirmationIssues = [...issues, ...state.confirmationIssues]
  }

  private async read(): Promise<CompanionSnapshot> {
    const { state, repository } = this.dependencies
    return !state.connected && state.bootstrap ? state.bootstrap : repository.loadBootstrap()
  }

  private async apply(snapshot: CompanionSnapshot): Promise<void> {
    if (this.disposed) return
    const { state, confirmations, notifications, persist, clearRefreshError } = this.dependencies
    state.bootstrap = applyPendingCommands(snapshot, state.pendingCommands)
    // Offline the held snapshot was only applied again, which makes it no younger.
    if (state.connected) {
      this.acceptedAt = Date.now()
      confirmations.dropSettledIssues(snapshot)
    }
    void notifications.reconcile()
    await persist()
    this.refreshFailure = null
    if (state.connected) clearRefreshError()
  }

  private async refreshAndReport(): Promise<RefreshFailure | null> {
    this.refreshFailure = null
    await this.refresh()
    return this.refreshFailure
  }

  /** A refresh that the person waits for, and whose failure is shown. */
  private async refreshOpenly(prepare?: () => Promise<void>): Promise<void> {
    const { reportRefreshError } = this.dependencies
    if (!(await this.checkNetwork())) return reportRefreshError()
    await prepare?.()
    const failure = await this.refreshAndReport()
    if (failure && !this.disposed) reportRefreshError(failure.error)
  }

  /** Reads the snapshot when something was written or a new day began; tells whether one was applied. */
  private async refreshIfChanged({
    force = false,
    strict = false,
    signal,
  }: { force?: boolean; strict?: boolean; signal?: AbortSignal } = {}): Promise<boolean> {
    const day = new Date().toDateString()
    let marker: number | null = null
    try {
      marker = await this.dependencies.repository.loadWriteMarker(signal)
    } catch (error) {
      // Not knowing whether something has changed counts as a change.
      if (strict) throw error
    }
    if (signal?.aborted) return false
    if (!force && marker !== null && this.applied?.marker === marker && this.applied.day === day) return false

    const failure = await this.refreshAndReport()
    if (failure && strict) throw failure.error
    if (failure || this.disposed) return false
    this.applied = marker === null ? null : { marker, day }
    return true
  }

  private async reconcileResume(): Promise<void> {
    const { state, confirmations, notifications } = this.dependencies
    if (!state.ready) return
    // Nobody has listened to the network while the app was away.
    if (await this.checkNetwork().catch(() => state.connected)) {
      await confirmations.flush()
      if (await this.refreshIfChanged()) return
    }
    await notifications.reconcile()
  }

  /** Tells the event feed as well: the network's listener ignores what is known already. */
  private async checkNetwork(): Promise<boolean> {
    const { state, network } = this.dependencies
    state.connected = await network.currentStatus()
    if (state.connected) this.startEvents()
    else this.events.stop()
    return state.connected
  }

  private startLifecycleRead(work: () => Promise<unknown>): Promise<void> {
    const end = () => {
      if (this.lifecycleRead === read) this.lifecycleRead = null
    }
    const read: Promise<void> = work().then(end, end)
    this.lifecycleRead = read
    return read
  }

  private watchNetwork(): void {
    if (this.disposed || !this.foreground || this.removeNetworkListener) return
    this.removeNetworkListener = this.dependencies.network.subscribe((connected) => this.acceptNetwork(connected))
  }

  private ignoreNetwork(): void {
    this.removeNetworkListener?.()
    this.removeNetworkListener = null
  }

  private acceptNetwork(connected: boolean): void {
    const { state, confirmations, notifications } = this.dependencies
    if (connected === state.connected) return
    state.connected = connected
    if (!connected) return this.events.stop()
    void this.startLifecycleRead(async () => {
      await confirmations.flush()
      if (await this.refreshAndReport()) await notifications.reconcile()
    })
    this.startEvents()
  }

  private startEvents(): void {
    if (this.isActive() && this.dependencies.state.ready && typeof EventSource !== 'undefined') this.events.start()
  }

  private isActive(): boolean {
    return !this.disposed && this.foreground && this.dependencies.state.connected
  }

  private acceptChange({ workspace, social }: RealtimeChange): void {
    if (social) announceSocialChange()
    if (workspace) void this.refreshForEvents()
  }

  /** A new connection: whatever was pushed while there was none has to be caught up with. */
  private async reconcileReady(revision?: string): Promise<void> {
    await this.lifecycleRead
    if (!this.isActive()) return
    // What was tapped while the server was away has waited for it to answer.
    await this.dependencies.confirmations.flush().catch(() => undefined)
    const snapshot = this.dependencies.state.bootstrap
    const isCurrent =
      revision !== undefined &&
      revision === snapshot?.eventRevision &&
      // One that was moved to a new day is older than it says.
      snapshotFresh(
        this.acceptedAt,
        snapshot.timezone,
        Date.now(),
        Math.min(this.acceptedAt, Date.parse(snapshot.serverTime)),
      )
    if (isCurrent) return
    announceSocialChange()
    await this.refreshForEvents()
  }

  /** Changes that arrive during a refresh lead to one more. */
  private async refreshForEvents(): Promise<void> {
    this.eventPending = true
    if (this.refreshingForEvents) return
    this.refreshingForEvents = true
    while (this.eventPending && this.isActive()) {
      this.eventPending = false
      await this.refresh()
    }
    this.refreshingForEvents = false
  }
}

function announceSocialChange(): void {
  window.dispatchEvent(new Event(socialChangedEvent))
}
