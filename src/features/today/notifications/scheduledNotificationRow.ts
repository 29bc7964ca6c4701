/*
 * Builds the display row of one notification: its labels, tone, time and date, and whether it has
 * come and is unread. The caller passes in the text lookup and the date formatting, so language
 * and time zone are settled there. Two tables turn the destination's kind into an action label and
 * the notification's kind into a tone.
 */
import type { NotificationDestinationKind, NotificationKind } from '@/contract/sync/notificationVocabulary'
import type { DeliveryIntent } from '@/contract/sync/notifications'
import { notificationActionLabelKeys, notificationKindLabelKeys } from '@/core/locale/notificationLabels'
import { compareInstants, type DateValue } from '@/foundation/dates/instants'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import { toneClass, ToneDomain } from '@/foundation/kit/layout/toneDomain'

/**
 * Each destination kind must have an entry for this to compile, whereas a kind missing from the
 * tone table below falls back to Other.
 */
const actions: Readonly<Record<NotificationDestinationKind, keyof typeof notificationActionLabelKeys>> = {
  cycle: 'openCycle',
  'plan-item': 'openPlan',
  plan: 'openPlan',
  'plan-day': 'openPlan',
  goal: 'openGoal',
  'week-review': 'openWeekReview',
  route: 'openAssistant',
  assistant: 'openAssistant',
  'social-invitation': 'openInvitation',
  'endurance-activity': 'openActivity',
  'training-record': 'openActivity',
  'social-session': 'openSession',
  'social-followers': 'openFollowers',
}

/** The area of life that a notification is about. */
const categories: Readonly<Partial<Record<NotificationKind, ToneDomain>>> = {
  cycle_prediction: ToneDomain.Cycle,
  pre_event_cue: ToneDomain.Plans,
  post_window_review: ToneDomain.Plans,
  morning_preview: ToneDomain.Plans,
  plan_revised: ToneDomain.Plans,
  week_review: ToneDomain.Wellbeing,
  goal_review_due: ToneDomain.Care,
}

export interface NotificationRow {
  readonly id: string
  readonly kindLabel: string
  readonly kindClass: string
  readonly time: string
  readonly date: string
  /** Its time has come. */
  readonly hasPassed: boolean
  /**
   * Stays false until the time has come, even though readAt is null before that too.
   */
  readonly unread: boolean
  /**
   * The fact's own button label when it has one, otherwise the label for the destination's kind.
   */
  readonly actionLabel: string
}

/**
 * The row passes only the instant and the date parts to show; the zone is up to the
 * implementation.
 */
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
  // The exact instant counts as passed: for 08:00 this is false at 07:59 and true at 08:00.
  const hasPassed = compareInstants(scheduledFor, now) <= 0
  return {
    id,
    kindLabel: text(notificationKindLabelKeys[kind]),
    kindClass: toneClass(categories[kind] ?? ToneDomain.Other),
    time: dates.time(scheduledFor),
    date: dates.date(scheduledFor, { weekday: 'short', day: 'numeric', month: 'short' }),
    hasPassed,
    unread: hasPassed && readAt === null,
    actionLabel: fact?.buttonLabel ?? text(notificationActionLabelKeys[actions[destination.kind]]),
  }
}
