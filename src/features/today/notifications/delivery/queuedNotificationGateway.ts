/*
 * Wraps another gateway and puts its writes into one chain of promises, while reads, permission
 * calls and listeners go straight through. Scheduling, cancelling, reconciling and invalidating
 * pass through write, which starts each task after the one before has settled. Once end has run,
 * queued and later writes resolve without touching the device.
 */
import type { DeliveryIntent } from '@/contract/sync/notifications'
import type { PendingReminder } from '@/core/native/corvaneNotificationSync'
import { forgetDeviceShowsDetails } from './deviceShowsDetails'
import type { NotificationTap } from './localNotification'
import type { NotificationGateway, NotificationPermission } from './notificationGateway'

/** Lets the writes of a gateway run one after another, and ends them with the session. */
export class QueuedNotificationGateway implements NotificationGateway {
  /**
   * These three exist only when the wrapped gateway has them. Callers test for their presence to
   * choose a path, so a wrapper that was always defined would mislead them.
   */
  readonly reconcile: NotificationGateway['reconcile']
  readonly invalidate: NotificationGateway['invalidate']
  readonly openSettings: NotificationGateway['openSettings']
  private stopped = false
  private writes: Promise<unknown> = Promise.resolve()

  constructor(private readonly gateway: NotificationGateway) {
    const reconcile = gateway.reconcile?.bind(gateway)
    const invalidate = gateway.invalidate?.bind(gateway)
    // A write skipped after the end yields undefined, which becomes a result with no changes.
    this.reconcile =
      reconcile &&
      (async (feed, options) => (await this.write(() => reconcile(feed, options))) ?? { scheduled: 0, cancelled: 0 })
    this.invalidate = invalidate && ((preferences) => this.write(() => invalidate(preferences)))
    this.openSettings = gateway.openSettings?.bind(gateway)
  }

  permissionState(): Promise<NotificationPermission> {
    return this.gateway.permissionState()
  }

  requestPermission(): Promise<NotificationPermission> {
    return this.gateway.requestPermission()
  }

  prepare(): Promise<void> {
    return this.gateway.prepare()
  }

  pending(): Promise<readonly PendingReminder[]> {
    return this.gateway.pending()
  }

  listenForActions(onAction: (tap: NotificationTap) => void, onWorkout?: () => void): () => void {
    return this.gateway.listenForActions(onAction, onWorkout)
  }

  schedule(intents: readonly DeliveryIntent[], options: { showDetails: boolean }): Promise<void> {
    return this.write(() => this.gateway.schedule(intents, options))
  }

  cancel(intentIds: readonly string[]): Promise<void> {
    return this.write(() => this.gateway.cancel(intentIds))
  }

  /** Runs after every earlier write, whether those succeed or not; skipped once the session has ended. */
  write<Result>(task: () => Promise<Result>): Promise<Result | undefined> {
    // The flag is read when the task's turn comes, not when it is queued, so work already waiting
    // is dropped too.
    const result = this.writes.then(() => (this.stopped ? undefined : task()))
    // The chain keeps a version that cannot reject, so one failure does not block later writes;
    // the caller still receives the rejection through result.
    this.writes = result.catch(() => undefined)
    return result
  }

  /** Nothing of the account may appear on the device after the person has left it. */
  async end(): Promise<void> {
    // The flag is set before waiting, so only a write already under way can still finish. The
    // clean-up then calls the gateway directly, because write would skip it now.
    this.stopped = true
    forgetDeviceShowsDetails()
    await this.writes
    const pending = await this.gateway.pending()
    await this.gateway.cancel(pending.map(({ id }) => id))
  }
}
