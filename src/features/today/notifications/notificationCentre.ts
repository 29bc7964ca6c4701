/*
 * Turns delivery intents into what the notification lists show. Both list functions first sort the
 * intents into groups by the local day of the given zone, then pass each one through
 * presentNotification, which builds its display row and attaches the intent itself. The ids of due
 * unread notifications are found apart from this, from the instants alone and without a time zone.
 */
import type { ContentLanguage } from '@/contract/exercises/contentLanguage'
import type { DeliveryIntent } from '@/contract/sync/notifications'
import { text } from '@/core/locale/textAccess'
import { DateFormatter } from '@/foundation/dates/dateFormatter'
import { formatTimeInZone } from '@/foundation/dates/dateTime'
import { formatZonedDate } from '@/foundation/dates/dayKeys'
import { compareInstants } from '@/foundation/dates/instants'
import { groupNotificationsByDay } from './notificationGroups'
import { type NotificationRow, scheduledNotificationRow } from './scheduledNotificationRow'

export interface NotificationEntry extends NotificationRow {
  readonly intent: DeliveryIntent
}

export interface NotificationCentreGroup {
  readonly key: 'today' | 'earlier'
  readonly title: string
  readonly entries: readonly NotificationEntry[]
}

export function presentNotification(
  intent: DeliveryIntent,
  now: Date,
  timeZone: string,
  locale: ContentLanguage,
): NotificationEntry {
  const dates = new DateFormatter(() => locale)
  const row = scheduledNotificationRow(intent, now, text, {
    time: (instant) => formatTimeInZone(instant, timeZone, locale),
    // The zone comes after the spread, so it wins over any timeZone in the options that the row
    // passes.
    date: (instant, options) => dates.date(instant, { ...options, timeZone }),
  })
  return { ...row, intent }
}

const byDay = (intents: readonly DeliveryIntent[], now: Date, timeZone: string) =>
  groupNotificationsByDay(
    intents,
    ({ scheduledFor }) => scheduledFor,
    now,
    (time) => formatZonedDate(time, timeZone),
  )

/** What has come, newest first; a group without entries is left out. */
export function notificationCentreGroups(
  intents: readonly DeliveryIntent[],
  now: Date,
  timeZone: string,
  locale: ContentLanguage,
): NotificationCentreGroup[] {
  const groups = byDay(intents, now, timeZone)
  // The order of this tuple is the order of the groups in the result.
  return (['today', 'earlier'] as const)
    .map((key) => ({
      key,
      title: text(`notificationCenter.groups.${key}`),
      entries: groups[key].map((intent) => presentNotification(intent, now, timeZone, locale)),
    }))
    .filter(({ entries }) => entries.length > 0)
}

/** What is still to come, soonest first. */
export const scheduledNotifications = (
  intents: readonly DeliveryIntent[],
  now: Date,
  timeZone: string,
  locale: ContentLanguage,
): NotificationEntry[] =>
  byDay(intents, now, timeZone).scheduled.map((intent) => presentNotification(intent, now, timeZone, locale))

/**
 * An intent scheduled exactly at now is already due, as in the grouping. At 10:00 an unread one
 * for 10:00 is listed and one for 10:01 is not.
 */
export const dueUnreadNotificationIds = (intents: readonly DeliveryIntent[], now: Date): string[] =>
  intents
    .filter(({ readAt, scheduledFor }) => readAt === null && compareInstants(scheduledFor, now) <= 0)
    .map(({ id }) => id)
