/*
 * Assigns a tone domain to each kind of notification through a partial table; kinds without an
 * entry, such as fact, check_in and the social ones, fall back to Other.
 */
import type { NotificationKind } from '@/contract/sync/notificationVocabulary'
import { ToneDomain } from '@/foundation/kit/layout/toneDomain'

const categories: Readonly<Partial<Record<NotificationKind, ToneDomain>>> = {
  cycle_prediction: ToneDomain.Cycle,
  pre_event_cue: ToneDomain.Plans,
  post_window_review: ToneDomain.Plans,
  morning_preview: ToneDomain.Plans,
  plan_revised: ToneDomain.Plans,
  week_review: ToneDomain.Wellbeing,
  goal_review_due: ToneDomain.Care,
}

/** The area of life that a notification is about. */
export const notificationCategory = (kind: NotificationKind): ToneDomain => categories[kind] ?? ToneDomain.Other
