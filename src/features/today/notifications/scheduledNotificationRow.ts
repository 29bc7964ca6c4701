import type { DeliveryIntent } from '@/contract/sync/notifications'
import { notificationActionLabelKeys, notificationKindLabelKeys } from '@/core/locale/notificationLabels'
import { compareInstants, type DateValue } from '@/foundation/dates/instants'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import { toneClass } from '@/foundation/kit/layout/toneDomain'
import { notificationCategory } from './notificationCategory'
import { notificationDestinationAction } from './notificationDestinationAction'

export interface NotificationRow {
  readonly id: string
  readonly kindLabel: string
  readonly kindClass: string
  readonly time: string
  readonly date: string
  /** Its time has come. */
  readonly hasPassed: boolean
  readonly unread: boolean
  readonly actionLabel: string
}

interface NotificationDates {
  time(instant: string): string
  date(instant: string, options: Intl.DateTimeFormatOptions): string
}

export function scheduledNotificationRow(
  { id, kind, scheduledFor, readAt, fact, destination }: DeliveryIntent,
  now: DateValue,
  text: TextFunction,
  dates: NotificationDates,
): NotificationRow {
  const hasPassed = compareInstants(scheduledFor, now) <= 0
  return {
    id,
    kindLabel: text(notificationKindLabelKeys[kind]),
    kindClass: toneClass(notificationCategory(kind)),
    time: dates.time(scheduledFor),
    date: dates.date(scheduledFor, { weekday: 'short', day: 'numeric', month: 'short' }),
    hasPassed,
    unread: hasPassed && readAt === null,
    actionLabel:
      fact?.buttonLabel ?? text(notificationActionLabelKeys[notificationDestinationAction(destination.kind)]),
  }
}
