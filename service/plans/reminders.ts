/*
 * Derives the reminders for plan items from the person's preferences, without storing them. Items
 * are filtered by status and kind, and each one left becomes an intent whose id is built from the
 * item's id. That fixed id is what ties an intent to its stored read time when the list is built
 * again.
 */
import { type DeliveryIntent, type NotificationPreferences, NotificationKind } from '@/contract/sync/notifications'
import { type PlanItem, PlanItemKind } from '@/contract/sync/planItem'
import { PlanItemStatus } from '@/contract/records/vocabulary'
import { kind, type Workspace } from '../workspace'

export const notificationPreferencesKind = kind<NotificationPreferences>('notification_preferences')
/** When each notification was read, by its id. */
export const readNotificationsKind = kind<Record<string, string>>('read_notifications')

/**
 * These apply only while nothing has been saved. Saved preferences are taken whole and are not
 * filled up from here. No reminder offset is given, so it counts as 0.
 */
const defaultPreferences: NotificationPreferences = {
  enabled: true,
  food: true,
  movement: true,
  care: true,
  quietHoursStart: '22:00',
  quietHoursEnd: '07:00',
  weekReviewWeekday: 1,
  weekReviewTime: '08:00',
  checkIn: true,
}

const intentsInView = 500

export function notificationPreferences(workspace: Workspace): NotificationPreferences {
  return workspace.setting(notificationPreferencesKind) ?? defaultPreferences
}

function wanted(item: PlanItem, preferences: NotificationPreferences): boolean {
  if (item.kind === PlanItemKind.Meal || item.kind === PlanItemKind.Shopping) return preferences.food
  if (item.kind === PlanItemKind.Training || item.kind === PlanItemKind.Recovery) return preferences.movement
  // Every kind not named above falls under care, including one that is added later.
  return preferences.care
}

/** The reminders of the plan items in view, past ones included: the notification centre lists them too. */
export function deliveryIntents(
  workspace: Workspace,
  items: readonly PlanItem[],
  preferences: NotificationPreferences,
): DeliveryIntent[] {
  if (!preferences.enabled) return []
  const read = workspace.setting(readNotificationsKind) ?? {}
  // The offset is added to the time of the item, so -15 turns 18:00 into 17:45 and a positive
  // number reminds afterwards.
  const offset = (preferences.planReminderOffsetMinutes ?? 0) * 60_000
  // The cut comes after the filter, so unwanted items use up no places. It keeps the end of the
  // list, which relies on the caller passing the items in order of time.
  return items
    .filter((item) => item.status === PlanItemStatus.Pending && wanted(item, preferences))
    .slice(-intentsInView)
    .map((item) => {
      const id = `plan-item-${item.id}`
      return {
        id,
        kind: NotificationKind.PreEventCue,
        planItemId: item.id,
        scheduledFor: new Date(Date.parse(item.scheduledAt) + offset).toISOString(),
        title: item.title.slice(0, 120),
        body: item.summary.slice(0, 240),
        privacy: 'redacted_default' as const,
        actions:
          item.kind === PlanItemKind.Training
            ? (['open', 'start'] as const).slice()
            : (['open', 'complete'] as const).slice(),
        readAt: read[id] ?? null,
        destination: { kind: 'plan-item' as const, id: item.id },
      }
    })
}
