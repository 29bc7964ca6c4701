/*
 * Simulates the phone's notifications with browser timers and the Notification API. Two plugins
 * share one in-memory shade, keyed by notification id: one takes plain notifications, the other
 * keeps reminders in step with a feed. Both go through the same schedule and cancel functions, and
 * reminders are recognised by a notificationId in their extra data. A due notification leaves the
 * shade and is shown if permission was granted, and a tap on it is reported over the bridge.
 */
import type { LocalNotificationSchema, PermissionStatus } from '@capacitor/local-notifications'
import type { DeliveryIntent } from '@/contract/sync/notifications'
import type { NotificationSyncPlugin } from '../corvaneNotificationSync'
import type { PhoneBridge } from './phoneBridge'

interface Scheduled {
  notification: LocalNotificationSchema
  /**
   * Undefined for a wait beyond the longest timer, about 24.8 days. The entry is still listed as
   * pending, but nothing in this page will show it.
   */
  timer: ReturnType<typeof setTimeout> | undefined
}

/** Longer waits would overflow the browser's timers and fire at once; no page stays open that long. */
const longestTimer = 2 ** 31 - 1

function display(): PermissionStatus['display'] {
  // A browser without the Notification API is treated as one where the person has refused.
  if (typeof Notification === 'undefined') return 'denied'
  return Notification.permission === 'default' ? 'prompt' : Notification.permission
}

const timeOf = ({ schedule }: LocalNotificationSchema): number | undefined =>
  schedule?.at ? new Date(schedule.at).getTime() : undefined

const intentIdOf = ({ extra }: LocalNotificationSchema): string | undefined => {
  const details: unknown = extra
  if (typeof details !== 'object' || details === null || !('notificationId' in details)) return undefined
  return String(details.notificationId)
}

/** One notification shade for both plugins that fill it. */
export function simulateNotifications(bridge: PhoneBridge) {
  const shade = new Map<number, Scheduled>()
  let copies: Record<string, { title: string; body: string }> = {}
  // Ids for reminders count down from -1, which keeps them apart from positive ids that callers
  // give to other notifications.
  let lastId = 0

  const cancel = (id: number) => {
    clearTimeout(shade.get(id)?.timer)
    return shade.delete(id)
  }

  const show = (notification: LocalNotificationSchema) => {
    // Without permission the notification is dropped and not kept for later.
    if (display() !== 'granted') return
    const { id, title, body } = notification
    // The id serves as the tag, so the browser replaces a shown notification that has the same id
    // instead of adding a second one.
    const shown = new Notification(title, { body, tag: String(id) })
    shown.onclick = () => {
      window.focus()
      bridge.emit('LocalNotifications', 'localNotificationActionPerformed', { actionId: 'tap', notification })
    }
  }

  const schedule = (notification: LocalNotificationSchema) => {
    // The earlier entry goes first. Otherwise its timer would still run and show the old
    // notification as well.
    cancel(notification.id)
    // A missing time counts as 0, which lies in the past, so such a notification is shown at once
    // and does not enter the shade.
    const delay = (timeOf(notification) ?? 0) - Date.now()
    if (delay <= 0) return show(notification)
    const ring = () => {
      shade.delete(notification.id)
      show(notification)
    }
    const timer = delay > longestTimer ? undefined : setTimeout(ring, delay)
    shade.set(notification.id, { notification, timer })
  }

  const reminders = () =>
    [...shade.values()].flatMap(({ notification }) => {
      // Notifications without an intent id are passed over, so cancelling reminders leaves them in
      // place.
      const id = intentIdOf(notification)
      return id === undefined ? [] : [{ id, notification }]
    })

  const cancelReminders = (isCancelled: (id: string) => boolean) => {
    const cancelled = reminders().filter(({ id }) => isCancelled(id))
    cancelled.forEach(({ notification }) => cancel(notification.id))
    return cancelled.length
  }

  const reminderOf = (intent: DeliveryIntent, showDetails: boolean): LocalNotificationSchema => {
    // An intent that is already in the shade keeps its number, so scheduling it again replaces the
    // entry and does not double it.
    const held = reminders().find(({ id }) => id === intent.id)
    // With details hidden, the configured copy for the kind of intent stands in for the text. If
    // there is no copy for that kind, the intent's own title and body are used.
    const { title, body } = (showDetails ? undefined : copies[intent.kind]) ?? intent
    return {
      id: held?.notification.id ?? --lastId,
      title,
      body,
      schedule: { at: new Date(intent.scheduledFor) },
      extra: {
        notificationId: intent.id,
        planItemId: intent.planItemId,
        destinationKind: intent.destination.kind,
        destinationId: intent.destination.id,
        canStart: intent.actions.includes('start'),
      },
    }
  }

  const LocalNotifications = {
    checkPermissions: async () => ({ display: display() }),
    requestPermissions: async () => {
      if (typeof Notification !== 'undefined') await Notification.requestPermission()
      return { display: display() }
    },
    registerActionTypes: async () => {},
    createChannel: async () => {},
    getPending: async () => ({ notifications: [...shade.values()].map(({ notification }) => notification) }),
    schedule: async ({ notifications }: { notifications: LocalNotificationSchema[] }) => {
      notifications.forEach(schedule)
      return { notifications: notifications.map(({ id }) => ({ id })) }
    },
    cancel: async ({ notifications }: { notifications: { id: number }[] }) => {
      notifications.forEach(({ id }) => cancel(id))
    },
  }

  const CorvaneNotificationSync: NotificationSyncPlugin = {
    configure: async (options) => {
      copies = options.copies
    },
    reconcile: async ({ feed, showDetails }) => {
      const { deliveryIntents, notificationPreferences } = feed
      // Only intents still to come count as due. Past ones are left out, because schedule would
      // show them at once on each reconcile.
      const isDue = ({ scheduledFor }: DeliveryIntent) => Date.parse(scheduledFor) > Date.now()
      const due = notificationPreferences.enabled ? deliveryIntents.filter(isDue) : []
      const ids = new Set(due.map(({ id }) => id))
      // Whatever is held but no longer due is cancelled, which is everything when notifications
      // are switched off. Reminders that stay are scheduled afresh with their present text: if a
      // and b are held and the feed has b and c, 1 is cancelled and 2 are scheduled.
      const cancelled = cancelReminders((id) => !ids.has(id))
      due.forEach((intent) => schedule(reminderOf(intent, showDetails)))
      return { scheduled: due.length, cancelled }
    },
    invalidate: async ({ preferences }) => {
      // This can only take reminders away. Preferences that are enabled change nothing until the
      // next reconcile.
      if (!preferences.enabled) cancelReminders(() => true)
    },
    openSettings: async () => {},
    pending: async () => ({
      notifications: reminders().map(({ id, notification }) => ({
        id,
        scheduledFor: new Date(timeOf(notification) ?? 0).toISOString(),
        canStart: notification.extra.canStart === true,
      })),
    }),
    schedule: async ({ notifications }) => notifications.forEach(schedule),
    cancel: async ({ ids }) => void cancelReminders((id) => ids.includes(id)),
  }

  return { LocalNotifications, CorvaneNotificationSync }
}
