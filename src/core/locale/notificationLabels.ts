import { NotificationKind } from '@/contract/sync/notificationVocabulary'
import type { DeliveryIntent } from '@/contract/sync/notifications'
import type { MessageKey } from '@/messages/messageKey'

export const notificationKindLabelKeys: Readonly<Record<NotificationKind, MessageKey>> = Object.freeze({
  fact: 'notificationCenter.settings.facts',
  cycle_prediction: 'cycle.title',
  pre_event_cue: 'notificationCenter.kinds.cue',
  post_window_review: 'notificationCenter.kinds.review',
  morning_preview: 'notificationCenter.kinds.preview',
  plan_revised: 'notificationCenter.kinds.planRevised',
  week_review: 'notificationCenter.kinds.weekReview',
  goal_review_due: 'notificationCenter.kinds.goalReview',
  check_in: 'notificationCenter.kinds.checkIn',
  social_invitation: 'notificationCenter.kinds.socialInvitation',
  social_request: 'notificationCenter.kinds.socialRequest',
  social_reaction: 'notificationCenter.kinds.socialReaction',
  social_comment: 'notificationCenter.kinds.socialComment',
  social_reply: 'notificationCenter.kinds.socialReply',
  social_comment_reaction: 'notificationCenter.kinds.socialCommentReaction',
  social_follower: 'notificationCenter.kinds.socialFollower',
  social_activity: 'notificationCenter.kinds.socialActivity',
})

/** By the name of what a notification opens. */
export const notificationActionLabelKeys = Object.freeze({
  openCycle: 'cycle.open',
  openPlan: 'notificationCenter.openPlan',
  openGoal: 'notificationCenter.openGoal',
  openWeekReview: 'notificationCenter.openWeekReview',
  openAssistant: 'notificationCenter.openAssistant',
  openInvitation: 'notificationCenter.openInvitation',
  openActivity: 'notificationCenter.openActivity',
  openSession: 'notificationCenter.openSession',
  openFollowers: 'notificationCenter.openFollowers',
})

/** Their titles say it all in the notification list. */
export const kindsWithoutListedBody: ReadonlySet<NotificationKind> = new Set([
  NotificationKind.PreEventCue,
  NotificationKind.PostWindowReview,
  NotificationKind.PlanRevised,
  NotificationKind.WeekReview,
  NotificationKind.GoalReviewDue,
])

export const notificationListBody = (kind: NotificationKind, body: string): string | null =>
  kindsWithoutListedBody.has(kind) ? null : body

/** What to discuss with the assistant about a notification that tells a fact. */
export function notificationDiscussionSubject({ fact, title, body }: Pick<DeliveryIntent, 'fact' | 'title' | 'body'>) {
  if (!fact) return null
  return { kind: 'target', metricCode: fact.metricCode, note: `${title} ${body}\n${fact.source}` } as const
}
