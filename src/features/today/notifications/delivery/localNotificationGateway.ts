/*
 * Schedules, lists and cancels local notifications through Capacitor and passes taps on. Buttons
 * and channels are registered once, before the first scheduling, since notifications refer to them
 * by id. The phone knows a notification by a number, the app by the intent's text id: listing
 * reads the text id from the payload, while cancelling works out the number again.
 */
import { type Channel, LocalNotifications } from '@capacitor/local-notifications'
import type { DeliveryIntent } from '@/contract/sync/notifications'
import type { PendingReminder } from '@/core/native/corvaneNotificationSync'
import { isAndroidPlatform } from '@/core/native/platform'
import { text } from '@/core/locale/textAccess'
import {
  localNotificationFromIntent,
  notificationActionFromLocal,
  type NotificationTap,
  payloadField,
} from './localNotification'
import {
  type NotificationGateway,
  type NotificationPermission,
  notificationPermissionState,
} from './notificationGateway'
import {
  checkInChannelId,
  discussActionId,
  discussActionType,
  factsChannelId,
  guidedActionType,
  planStepActionType,
  remindersChannelId,
  socialChannelId,
} from './notificationIdentifiers'
import { notificationIdHash } from './notificationIdHash'

/**
 * The type ids must match those that `localNotificationFromIntent` sets, and the button ids those
 * that come back with a tap. Starting and discussing are marked to bring the app to the front;
 * marking as done is not.
 */
function actionTypes() {
  const discuss = { id: discussActionId, title: text('assistantDiscussion.discussShort'), foreground: true }
  return [
    { id: guidedActionType, actions: [{ id: 'start', title: text('guided.start'), foreground: true }, discuss] },
    {
      id: planStepActionType,
      actions: [{ id: 'complete', title: text('mobile.notifications.actions.markDone') }, discuss],
    },
    { id: discussActionType, actions: [discuss] },
  ]
}

/**
 * Reminders and social messages rank above facts and check-ins, with importance 3 against 2. Names
 * are in the language loaded when this runs.
 */
function channels(): Channel[] {
  // Private: a locked screen tells that there is something, not what.
  const visibility = 0
  return [
    { id: factsChannelId, name: text('notificationCenter.settings.facts'), importance: 2, visibility },
    {
      id: remindersChannelId,
      name: text('mobile.notifications.channels.reminders'),
      description: text('mobile.notifications.channels.remindersBody'),
      importance: 3,
      visibility,
    },
    { id: socialChannelId, name: text('mobile.notifications.channels.social'), importance: 3, visibility },
    {
      id: checkInChannelId,
      name: text('notificationCenter.settings.checkIn'),
      description: text('notificationCenter.settings.checkInBody'),
      importance: 2,
      visibility,
    },
  ]
}

/** The notifications of a phone, one by one. */
export class LocalNotificationGateway implements NotificationGateway {
  /**
   * Belongs to this instance, so a new gateway registers everything again.
   */
  private prepared = false

  async permissionState(): Promise<NotificationPermission> {
    return notificationPermissionState(await LocalNotifications.checkPermissions())
  }

  /**
   * May bring up the system's prompt, whereas `permissionState` only reads the current answer.
   */
  async requestPermission(): Promise<NotificationPermission> {
    return notificationPermissionState(await LocalNotifications.requestPermissions())
  }

  async prepare(): Promise<void> {
    if (this.prepared) return
    await LocalNotifications.registerActionTypes({ types: actionTypes() })
    // Channels are an Android concept; other platforms get only the action types.
    if (isAndroidPlatform()) for (const channel of channels()) await LocalNotifications.createChannel(channel)
    // Set last, so that a failed registration is tried again at the next call.
    this.prepared = true
  }

  async pending(): Promise<readonly PendingReminder[]> {
    const { notifications } = await LocalNotifications.getPending()
    return notifications.flatMap((notification) => {
      const id = payloadField(notification, 'notificationId')
      // A notification without a text id comes from no delivery intent, such as a workout's, and
      // is left out.
      if (typeof id !== 'string') return []
      // Parsed anew below because it may arrive as text; without a time `scheduledFor` is null.
      const at = notification.schedule?.at
      return {
        id,
        scheduledFor: at ? new Date(at).toISOString() : null,
        canStart: payloadField(notification, 'canStart') === true,
      }
    })
  }

  async schedule(intents: readonly DeliveryIntent[], options: { showDetails: boolean }): Promise<void> {
    // With nothing to schedule, nothing is registered either.
    if (intents.length === 0) return
    // Must be finished first: the notifications name channels and action types that have to exist
    // by then.
    await this.prepare()
    await LocalNotifications.schedule({
      notifications: intents.map((intent) => localNotificationFromIntent(intent, options)),
    })
  }

  async cancel(intentIds: readonly string[]): Promise<void> {
    if (intentIds.length === 0) return
    // The same hash as in scheduling gives the number, so 'abc' cancels 96,354 without asking the
    // phone what is pending.
    await LocalNotifications.cancel({ notifications: intentIds.map((id) => ({ id: notificationIdHash(id) })) })
  }

  /**
   * Returns the function that stops listening.
   */
  listenForActions(onAction: (tap: NotificationTap) => void, onWorkout?: () => void): () => void {
    const listening = LocalNotifications.addListener('localNotificationActionPerformed', (event) => {
      // Checked first, because a workout's payload need not hold a notification id; read as a
      // reminder it would give null and the tap would be lost.
      if (payloadField(event.notification, 'workout') === true) return onWorkout?.()
      const tap = notificationActionFromLocal(event)
      if (tap) onAction(tap)
    })
    // The listener arrives through a promise, so removal waits for it. Stopping therefore works
    // even before the registration is complete.
    return () => void listening.then((listener) => listener.remove())
  }
}
