/*
 * Keeps the reminders on the device in step with the held snapshot and carries out what the person
 * asks about notifications. Changes to read marks, preferences or permission go into the shared
 * state first, and a reconciliation then brings the device after it where reminders are affected.
 * Reconciliations run one after another through a chain of promises. The held snapshot is
 * replaced, not altered in place, because readSnapshot tells by its identity whether something
 * changed during a request. Failures mostly end as messages or flags in the state instead of
 * rejections.
 */
import {
  NotificationAction,
  NotificationDestinationKind,
  NotificationKind,
} from '@/contract/sync/notificationVocabulary'
import type { DeliveryIntent, NotificationPreferences } from '@/contract/sync/notifications'
import type { PlanItem } from '@/contract/sync/planItem'
import type { CompanionSnapshot } from '@/contract/sync/snapshot'
import type { CompanionRepository } from '@/core/client/companionRepository'
import { text } from '@/core/locale/textAccess'
import type { CompanionStoreState } from '@/core/store/companionStoreKey'
import { applyPendingCommands } from '@/core/store/planItemCommands'
import { nextPendingUpcomingItem } from '@/core/store/planSelectors'
import type { StoreMessages } from '@/core/store/storeMessages'
import { readDeviceShowsDetails, saveDeviceShowsDetails } from './deviceShowsDetails'
import type { NotificationGateway } from './notificationGateway'
import { ReminderReconciler, testReminderPrefix } from './reminderReconciler'

/** As many read marks as the server takes in one request. */
const readMarksAtOnce = 200
/**
 * Milliseconds, so the test reminder is due after ten seconds.
 */
const testReminderDelay = 10_000

export interface NotificationDependencies {
  gateway: NotificationGateway
  repository: Pick<CompanionRepository, 'markNotificationsRead' | 'saveNotificationPreferences' | 'loadBootstrap'>
  state: CompanionStoreState
  messages: Pick<StoreMessages, 'showNotice' | 'showError' | 'showFailure' | 'clearError'>
  /** Never fails. */
  persist: () => Promise<void>
  /**
   * Replaces the clock, as the tests do; without it the real time is used.
   */
  now?: () => Date
}

/**
 * Builds a reminder that exists on the device alone. The time in the id gives two tests of the
 * same item different ids, and the prefix lets the reconciler tell them from planned reminders.
 */
function testReminderFor({ id, title }: PlanItem, at: Date): DeliveryIntent {
  return {
    id: `${testReminderPrefix}${id}:${at.getTime()}`,
    kind: NotificationKind.PreEventCue,
    planItemId: id,
    scheduledFor: at.toISOString(),
    title: text('mobile.feedback.testReminderTitle', { title }),
    body: text('mobile.feedback.testReminderBody'),
    privacy: 'redacted_default',
    actions: [NotificationAction.Open],
    readAt: null,
    destination: { kind: NotificationDestinationKind.PlanItem, id },
  }
}

/** Keeps the device's reminders in line with the account's, and does what the person asks about notifications. */
export class NotificationController {
  private readonly reconciler: ReminderReconciler
  /**
   * The end of the queue: the latest reconciliation, or a settled promise at the start.
   */
  private reconciliations: Promise<void> = Promise.resolve()

  constructor(private readonly dependencies: NotificationDependencies) {
    this.reconciler = new ReminderReconciler(dependencies.gateway)
  }

  get canOpenSettings(): boolean {
    return this.dependencies.gateway.openSettings !== undefined
  }

  /** Never fails. */
  async initialize(): Promise<void> {
    const { gateway, state } = this.dependencies
    // Unknown counts as not yet asked, and asking tells the truth.
    state.notificationPermission = await gateway.permissionState().catch(() => 'prompt' as const)
    state.deviceShowsDetails = readDeviceShowsDetails()
  }

  /** Runs after every earlier one; never fails. */
  reconcile(): Promise<void> {
    // Works as a queue because reconcileNow catches its failures; a rejection left in the chain
    // would skip the passes after it.
    this.reconciliations = this.reconciliations.then(() => this.reconcileNow())
    return this.reconciliations
  }

  /**
   * A single pass, outside the queue. It does nothing before a snapshot is loaded and turns a
   * failure into notificationDeliveryFailed.
   */
  async reconcileNow(): Promise<void> {
    const { gateway, state } = this.dependencies
    if (!state.bootstrap) return
    try {
      // Asked anew each time, because the person can change the permission in the phone's settings
      // while the app holds an old answer.
      const permission = await gateway.permissionState()
      state.notificationPermission = permission
      // Read after the wait for the permission, so the pass uses the snapshot held at that point.
      const { deliveryIntents, notificationPreferences, serverTime } = state.bootstrap
      await this.reconciler.reconcile({
        intents: deliveryIntents,
        preferences: notificationPreferences,
        permission,
        showDetails: state.deviceShowsDetails,
        now: this.now(),
        serverTime,
      })
      state.notificationDeliveryFailed = false
    } catch {
      state.notificationDeliveryFailed = true
    }
  }

  /**
   * A failed request keeps the last known permission. Any answer, even a refusal, is followed by a
   * reconciliation, since it decides which reminders may stay.
   */
  async requestPermission(): Promise<void> {
    const { gateway, state, messages } = this.dependencies
    messages.clearError()
    try {
      state.notificationPermission = await gateway.requestPermission()
    } catch {
      messages.showError(text('mobile.feedback.reminderAccessFailed'))
      return
    }
    const isOn = state.notificationPermission === 'granted'
    messages.showNotice(
      text(isOn ? 'mobile.feedback.remindersEnabled' : 'mobile.feedback.remindersOff'),
      isOn ? 'done' : 'info',
    )
    await this.reconcile()
  }

  async turnOn(): Promise<void> {
    const { gateway, state, messages } = this.dependencies
    if (!state.bootstrap) return
    // Once refused, the permission is left to the phone's settings. The method ends there, as
    // nothing is known yet of what the person does in them.
    if (state.notificationPermission === 'denied') {
      try {
        await gateway.openSettings?.()
      } catch {
        messages.showError(text('mobile.feedback.reminderAccessFailed'))
      }
      return
    }
    if (!(await this.hasPermission())) return
    const { notificationPreferences } = state.bootstrap
    // Skipped when the account already has reminders on; the permission was then all that was
    // missing.
    if (!notificationPreferences.enabled) await this.savePreferences({ ...notificationPreferences, enabled: true })
  }

  async setDeviceShowsDetails(show: boolean): Promise<void> {
    const { gateway, state } = this.dependencies
    state.deviceShowsDetails = show
    saveDeviceShowsDetails(show)
    try {
      const pending = await gateway.pending()
      // Reminders are compared by time and actions, not by text, so they are removed here to have
      // the reconciliation write them again with or without details.
      await gateway.cancel(pending.map(({ id }) => id))
    } catch {
      // The reconciliation tells whether the device can be reached.
    }
    if (state.bootstrap) await this.reconcile()
  }

  async markRead(ids: readonly string[]): Promise<void> {
    const { repository, state, persist } = this.dependencies
    // A set, so repeated ids are sent once and the lookup below stays cheap with many reminders.
    const marked = new Set(ids)
    if (!state.bootstrap || marked.size === 0) return
    const readAt = this.now().toISOString()
    // Marks locally first, so the reminders show as read without the server. An earlier readAt is
    // kept.
    state.bootstrap = {
      ...state.bootstrap,
      deliveryIntents: state.bootstrap.deliveryIntents.map((intent) =>
        marked.has(intent.id) && intent.readAt === null ? { ...intent, readAt } : intent,
      ),
    }
    await persist()

    const notificationIds = [...marked]
    const requests: Promise<void>[] = []
    // With 450 ids the batches start at 0, 200 and 400, and the last slice holds 50. They are sent
    // side by side, so one that fails does not hold back the rest.
    for (let start = 0; start < notificationIds.length; start += readMarksAtOnce) {
      const batch = notificationIds.slice(start, start + readMarksAtOnce)
      requests.push(repository.markNotificationsRead({ notificationIds: batch }))
    }
    // Without the mark the notification only turns up as unread again.
    await Promise.allSettled(requests)
  }

  /** Tells whether the server has the preferences. */
  async savePreferences(
    preferences: NotificationPreferences,
    replaces = this.dependencies.state.bootstrap?.notificationPreferences,
  ): Promise<boolean> {
    const { gateway, repository, state, messages, persist } = this.dependencies
    if (!state.bootstrap) return false
    messages.clearError()
    let saved: NotificationPreferences
    try {
      saved = await repository.saveNotificationPreferences(preferences, replaces)
    } catch {
      messages.showFailure(text('mobile.feedback.reminderSettingsFailed'))
      return false
    }
    // Set before the snapshot is read: this replacement would otherwise look like a foreign change
    // and cause a second request.
    state.bootstrap = { ...state.bootstrap, notificationPreferences: saved }

    let snapshot: CompanionSnapshot
    try {
      snapshot = await this.readSnapshot()
    } catch {
      // Reminders planned for other preferences are worse than none.
      state.bootstrap = { ...state.bootstrap, deliveryIntents: [] }
      await persist()
      // A device that keeps its own reminders is told of the preferences directly. Otherwise
      // reconciling with the emptied list removes the planned ones.
      if (gateway.invalidate) await gateway.invalidate(saved).catch(() => undefined)
      else await this.reconcile()
      // Must follow the reconciliation, which clears the flag when it succeeds.
      state.notificationDeliveryFailed = true
      messages.showError(text('mobile.feedback.reminderRefreshFailed'))
      return true
    }
    // The whole of it: reminders name plan items that an older snapshot may not have.
    state.bootstrap = applyPendingCommands(snapshot, state.pendingCommands)
    await persist()
    await this.reconcile()
    return true
  }

  async scheduleTestReminder(): Promise<void> {
    const { gateway, state, messages } = this.dependencies
    const item = nextPendingUpcomingItem(state.bootstrap, this.now())
    if (!item) {
      messages.showNotice(text('mobile.feedback.noTestReminder'), 'info')
      return
    }
    if (!(await this.hasPermission())) return
    // The clock is read again after the permission request, so the ten seconds do not run while
    // the person is answering.
    const reminder = testReminderFor(item, new Date(this.now().getTime() + testReminderDelay))
    try {
      // Goes straight to the gateway, because the reminder is not part of the snapshot that a
      // reconciliation works from.
      await gateway.schedule([reminder], { showDetails: state.deviceShowsDetails })
      messages.showNotice(text('mobile.feedback.testReminderScheduled'))
    } catch {
      messages.showError(text('mobile.feedback.testReminderFailed'))
    }
  }

  /** Asks for the permission when it is missing. */
  private async hasPermission(): Promise<boolean> {
    const { state } = this.dependencies
    if (state.notificationPermission !== 'granted') await this.requestPermission()
    // Read again from the state, where requestPermission has put the answer; after a failed
    // request it is still the old one.
    return state.notificationPermission === 'granted'
  }

  /** Reads again while something else changes the held snapshot: an older answer would undo the change. */
  private async readSnapshot(): Promise<CompanionSnapshot> {
    const { repository, state } = this.dependencies
    for (;;) {
      const held = state.bootstrap
      const snapshot = await repository.loadBootstrap()
      // For example, a read mark set during the request replaces the held object. The answer may
      // lack that mark, so it is dropped and the loop asks again.
      if (held === state.bootstrap) return snapshot
    }
  }

  private now(): Date {
    return this.dependencies.now?.() ?? new Date()
  }
}
