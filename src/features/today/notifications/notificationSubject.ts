/*
 * Works out what a notification gives the person to discuss with the assistant. The checks run in
 * a fixed order: a subject drawn from the notification itself, then the kind of its destination,
 * and last the plan item it names. The snapshot supplies the review, goal or item behind an id,
 * and the result is null when it holds no such thing.
 */
import type { WeekReview } from '@/contract/reads/weekReview'
import type { DeliveryIntent } from '@/contract/sync/notifications'
import type { CompanionSnapshot } from '@/contract/sync/snapshot'
import { notificationDiscussionSubject } from '@/core/locale/notificationLabels'
import type { AssistantSubject } from '@/core/assistant/assistantDiscussion'
import { addDays, weekStart } from '@/foundation/dates/dayKeys'
import { notificationItemKey } from '@/foundation/dates/notificationItemKey'

/** The review that the notification speaks of, unless a later one has taken its place. */
export function weekReviewForNotification(
  notificationId: string,
  review: WeekReview | null | undefined,
): WeekReview | null {
  // The id is compared with the key of the week that holds the day after the review's end. A
  // review up to 2026-03-08 is looked up by the week of 2026-03-09.
  return review && notificationId === notificationItemKey.week(weekStart(addDays(review.to, 1))) ? review : null
}

/**
 * Just the parts of a snapshot that the lookups read, so a smaller object will do.
 */
type NamedThings = {
  readonly items: readonly Pick<CompanionSnapshot['items'][number], 'id' | 'planId'>[]
  readonly workspace?:
    | {
        readonly weekReview?: WeekReview | null | undefined
        readonly goals: readonly Pick<
          NonNullable<CompanionSnapshot['workspace']>['goals'][number],
          'goalId' | 'definition' | 'status'
        >[]
      }
    | undefined
}

/** What the person can talk over with their assistant about a notification. */
export function notificationSubject(
  intent: Pick<DeliveryIntent, 'id' | 'kind' | 'planItemId' | 'title' | 'body' | 'destination' | 'fact'>,
  { items, workspace }: NamedThings,
): AssistantSubject | null {
  const { id, kind, planItemId, destination } = intent
  const fact = notificationDiscussionSubject(intent)
  if (fact) return fact
  const note = `${intent.title} ${intent.body}`
  if (destination.kind === 'assistant' && destination.id) return { kind: 'target', metricCode: destination.id, note }
  // Other kinds that lead to a plan fall through to the lookup by plan item at the end.
  if (destination.kind === 'plan' && destination.id && kind === 'check_in') {
    return { kind: 'whole_plan', planId: destination.id, note }
  }
  if (destination.kind === 'week-review') {
    const review = weekReviewForNotification(id, workspace?.weekReview)
    return review && { kind: 'week_review', review }
  }
  if (destination.kind === 'goal') {
    // Ids are compared as text, so a goal 9 matches the destination id "9".
    const goal = workspace?.goals.find((candidate) => String(candidate.goalId) === destination.id)
    return goal
      ? { kind: 'goal', goalId: String(goal.goalId), title: goal.definition.title, status: goal.status }
      : null
  }
  // The notification's own plan item wins over the one its destination names.
  const itemId = planItemId ?? (destination.kind === 'plan-item' ? destination.id : null)
  const item = items.find((candidate) => candidate.id === itemId)
  return item ? { kind: 'whole_plan', planId: item.planId, note } : null
}
