/*
 * Builds notification texts that give away no details, from message keys chosen by kind and, for
 * facts, by topic. One function serves a single notification; the other renders the whole set at
 * once, keyed by name, for use where the app's own text lookup is not running. Both use the brand
 * label as the title.
 */
import { brandLabel } from '@/contract/sync/brand'
import { NotificationKind, NotificationTopic } from '@/contract/sync/notificationVocabulary'
import { text } from '@/core/locale/textAccess'
import type { MessageKey } from '@/messages/messageKey'

export interface NotificationCopy {
  title: string
  body: string
}

/**
 * The Record type demands a key for each kind, so a new kind does not compile until it has a
 * redacted text.
 */
const bodyKeys: Readonly<Record<NotificationKind, MessageKey>> = {
  fact: 'mobile.notifications.redacted.fact',
  cycle_prediction: 'cycle.privateReminder',
  pre_event_cue: 'mobile.notifications.redacted.cue',
  post_window_review: 'mobile.notifications.redacted.review',
  morning_preview: 'mobile.notifications.redacted.preview',
  plan_revised: 'mobile.notifications.redacted.planRevised',
  week_review: 'mobile.notifications.redacted.weekReview',
  goal_review_due: 'mobile.notifications.redacted.goalReview',
  check_in: 'mobile.notifications.redacted.checkIn',
  social_invitation: 'mobile.notifications.redacted.socialInvitation',
  social_request: 'mobile.notifications.redacted.socialRequest',
  social_reaction: 'mobile.notifications.redacted.socialReaction',
  social_comment: 'mobile.notifications.redacted.socialComment',
  social_reply: 'mobile.notifications.redacted.socialReply',
  social_comment_reaction: 'mobile.notifications.redacted.socialCommentReaction',
  social_follower: 'mobile.notifications.redacted.socialFollower',
  social_activity: 'mobile.notifications.redacted.socialActivity',
}

/** What a locked phone may show of a notification: that there is one, and of which sort. */
export function redactedNotificationCopy(kind: NotificationKind, topic?: NotificationTopic): NotificationCopy {
  // A fact with the topic sleep takes 'mobile.notifications.redacted.fact_sleep'. A fact without a
  // topic falls back to the plain fact text, and other kinds ignore the topic.
  const key: MessageKey =
    kind === NotificationKind.Fact && topic ? `mobile.notifications.redacted.fact_${topic}` : bodyKeys[kind]
  return { title: brandLabel, body: text(key, { productName: brandLabel }) }
}

/**
 * The names on the left become keys of the native set; those on the right are the ends of message
 * keys.
 */
const activityKeys = {
  social_activity_summary_private: 'activitySummaryPrivate',
  social_activity_summary_one: 'activitySummaryOne',
  social_activity_summary_many: 'activitySummaryMany',
  social_action_kudos: 'socialActionKudos',
  social_action_comment: 'socialActionComment',
  social_action_sent: 'socialActionSent',
  social_action_waiting: 'socialActionWaiting',
  social_action_failed: 'socialActionFailed',
  social_action_retry: 'socialActionRetry',
  social_action_too_long: 'socialActionTooLong',
} as const

/** The texts that the phone's own scheduler shows while the app is closed, in the language of this moment. */
export function nativeReminderCopies(): Record<string, NotificationCopy> {
  // Topic texts are stored under names such as fact_sleep, beside the plain kind names, so a
  // lookup by kind and one by topic cannot collide over facts.
  const facts = Object.values(NotificationTopic).map(
    (topic) => [`fact_${topic}`, redactedNotificationCopy(NotificationKind.Fact, topic)] as const,
  )
  const kinds = Object.values(NotificationKind).map((kind) => [kind, redactedNotificationCopy(kind)] as const)
  // Passing '{count}' as the value of count puts the same placeholder back into the finished text.
  const activity = Object.entries(activityKeys).map(
    // The phone counts, so the place of the number has to survive.
    ([name, key]) =>
      [name, { title: brandLabel, body: text(`mobile.notifications.${key}`, { count: '{count}' }) }] as const,
  )
  return Object.fromEntries([...facts, ...kinds, ...activity])
}
