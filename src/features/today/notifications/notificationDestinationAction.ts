/*
 * Gives each kind of notification destination the key of its action label. The record is keyed by
 * the whole kind type, so a kind added there does not compile until it has an action here; several
 * kinds can share one.
 */
import type { NotificationDestinationKind } from '@/contract/sync/notificationVocabulary'
import type { notificationActionLabelKeys } from '@/core/locale/notificationLabels'

export type NotificationDestinationAction = keyof typeof notificationActionLabelKeys

const actions: Readonly<Record<NotificationDestinationKind, NotificationDestinationAction>> = {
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

export const notificationDestinationAction = (kind: NotificationDestinationKind): NotificationDestinationAction =>
  actions[kind]
