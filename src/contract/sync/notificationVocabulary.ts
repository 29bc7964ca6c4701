/*
 * The fixed words for notifications and their destinations are kept here, along with functions
 * that build routes into the app. Two of these functions take a compound key, split it at the
 * colon and encode both pieces, while the third encodes a whole session id.
 */
import { paths } from './paths'

export const NotificationKind = {
  Fact: 'fact',
  CyclePrediction: 'cycle_prediction',
  PreEventCue: 'pre_event_cue',
  PostWindowReview: 'post_window_review',
  MorningPreview: 'morning_preview',
  PlanRevised: 'plan_revised',
  WeekReview: 'week_review',
  GoalReviewDue: 'goal_review_due',
  CheckIn: 'check_in',
  SocialInvitation: 'social_invitation',
  SocialRequest: 'social_request',
  SocialReaction: 'social_reaction',
  SocialComment: 'social_comment',
  SocialReply: 'social_reply',
  SocialCommentReaction: 'social_comment_reaction',
  SocialFollower: 'social_follower',
  SocialActivity: 'social_activity',
} as const
export type NotificationKind = (typeof NotificationKind)[keyof typeof NotificationKind]

export const NotificationAction = { Open: 'open', Start: 'start', Complete: 'complete', Review: 'review' } as const
export type NotificationAction = (typeof NotificationAction)[keyof typeof NotificationAction]

export const NotificationTopic = { Nutrition: 'nutrition', Movement: 'movement', Sleep: 'sleep' } as const
export type NotificationTopic = (typeof NotificationTopic)[keyof typeof NotificationTopic]

export const NotificationDestinationKind = {
  Route: 'route',
  PlanItem: 'plan-item',
  Plan: 'plan',
  Goal: 'goal',
  PlanDay: 'plan-day',
  WeekReview: 'week-review',
  Assistant: 'assistant',
  SocialInvitation: 'social-invitation',
  EnduranceActivity: 'endurance-activity',
  TrainingRecord: 'training-record',
  SocialSession: 'social-session',
  SocialFollowers: 'social-followers',
  Cycle: 'cycle',
} as const
export type NotificationDestinationKind = (typeof NotificationDestinationKind)[keyof typeof NotificationDestinationKind]

/** The first two pieces of a key such as `running:lap 2`, encoded for a route. */
function routePieces(key: string): [string, string] {
  // Pieces after the second are dropped, so 'anna:17:x' gives anna and 17. Without a colon the
  // second piece would be undefined, and encoding that would put the word "undefined" into the
  // route; the default leaves it empty.
  const [first = '', second = ''] = key.split(':')
  return [encodeURIComponent(first), encodeURIComponent(second)]
}

/**
 * The key 'running:lap 2' becomes running in the path and lap%202 in the query. For 'running'
 * alone the route still ends in an empty detail parameter.
 */
export function exerciseDetailPath(key: string): string {
  const [exerciseCode, detail] = routePieces(key)
  return `${paths.exercises}/${exerciseCode}?detail=${detail}`
}

export function socialSessionPath(key: string): string {
  const [profile, occurrence] = routePieces(key)
  return `${paths.movement}?section=sessions&profile=${profile}&occurrence=${occurrence}`
}

/**
 * The id is not split, so a colon in it survives in encoded form. Encoding also keeps an ampersand
 * from starting a new query parameter.
 */
export const movementSessionPath = (sessionId: string): string =>
  `${paths.movement}?section=sessions&session=${encodeURIComponent(sessionId)}`
