/*
 * Keeps planned notifications once they are due, and gives a snapshot both those and the ones
 * still to come. `keepSentNotifications` runs the planners, stores what fell due since a saved
 * moment and moves that moment on. `sendNotification` adds what other people cause to the same
 * store. `deliveryIntents` first brings the store up to date, then reads it back in the person's
 * current language, without what they may no longer see. Times are compared as ISO text in UTC,
 * which sorts in order of time.
 */
import { ContentLanguage } from '@/contract/exercises/contentLanguage'
import { GoalStatus } from '@/contract/records/vocabulary'
import { NotificationDestinationKind, NotificationKind } from '@/contract/sync/notificationVocabulary'
import type { DeliveryIntent } from '@/contract/sync/notifications'
import { formatZonedDate } from '@/foundation/dates/dayKeys'
import { dayMilliseconds } from '@/foundation/dates/instants'
import { startOfDay } from '@/foundation/dates/wallClock'
import { periodToRemindOf } from '../cycle/cycleRead'
import { goalKind, reviewsByGoal } from '../goals/goals'
import { appointments } from '../health/appointments'
import type { PlansInView } from '../plans/planSnapshot'
import { commentsSeenBy, workoutsStillSeen } from '../social/workoutInView'
import { kind, type Workspace } from '../storage/workspace'
import { shownRecording } from '../movement/sessions'
import { hasWeekReview } from '../week/weekReview'
import { weekSleep } from '../week/weekSleep'
import { clip } from '../wording/texts'
import { followedTargets } from './followedTargets'
import type { GoalReviewDate, PlannedNotification, Planning } from './planned'
import { morningPreviews, planReminders } from './planReminders'
import { notificationPreferences } from './preferences'
import { quietHours } from './quietHours'
import { scheduledStages } from './scheduledStages'
import {
  appointmentReminders,
  checkInNotifications,
  goalReviews,
  periodReminders,
  sleepFacts,
  weeklyFacts,
  weekReviews,
} from './regularNotifications'

interface SentNotification extends PlannedNotification {
  /** The reference of the comment that is its body. */
  comment?: string
  /** The same in each language, for a person who changes theirs. Those of others' doing have none. */
  readonly translations?: Readonly<Partial<Record<ContentLanguage, PlannedNotification>>>
}

/** Notifications whose time has come, as they were then. */
const sentKind = kind<SentNotification>('notification')
/**
 * The moment up to which planned notifications have been dealt with, itself included.
 */
export const sentThroughKind = kind<string>('notifications_sent_through')
/** When each notification was read, by its id. */
const readKind = kind<Record<string, string>>('read_notifications')

/**
 * Limits which sent notifications are read back and how long their read times stay. Nothing here
 * deletes the older ones.
 */
const daysKept = 14
const mostAppointments = 20
const upcomingInView = 300
const sentInView = 200

/**
 * Each planner is run again for other languages, so the id of a notification must not depend on
 * the language. The id is also what keeps it from being stored twice.
 */
const planners: readonly ((planning: Planning) => PlannedNotification[])[] = [
  planReminders,
  morningPreviews,
  weekReviews,
  checkInNotifications,
  weeklyFacts,
  sleepFacts,
  goalReviews,
  periodReminders,
  appointmentReminders,
]

const firstKept = ({ now }: Workspace): string => new Date(now.getTime() - daysKept * dayMilliseconds).toISOString()

/** Only the latest review of a goal says when the next one is due. */
function goalReviewDates(workspace: Workspace): GoalReviewDate[] {
  // Keyed by the goal's id as text, hence the `String(id)` below. A goal without a review, without
  // a next date or no longer active gives nothing.
  const reviews = workspace.latestOfEach(reviewsByGoal)
  return workspace.list(goalKind).flatMap(({ id, body }) => {
    const day = reviews.get(String(id))?.body.nextReviewOn
    return day && body.status === GoalStatus.Active ? { goalId: id, title: body.definition.title, day } : []
  })
}

/**
 * Keeps what has become due since the last time, and returns what is still to come. Whatever the plans and preferences
 * decide has to be kept before they change.
 */
export function keepSentNotifications(workspace: Workspace, plans: PlansInView): PlannedNotification[] {
  const person = workspace.person()
  const preferences = notificationPreferences(workspace)
  const now = workspace.now.toISOString()
  // The first time there is no saved moment, and the start of the person's own day stands in:
  // reminders of earlier days are not sent afterwards.
  const from =
    workspace.setting(sentThroughKind) ?? startOfDay(formatZonedDate(workspace.now, person.timezone), person.timezone)
  // Read without a limit, as a missing id would let a notification be stored again. Newest first
  // matters too, since the first check-in found is taken for the last one.
  const sent = workspace.list(sentKind, { from: firstKept(workspace), newestFirst: true })
  const sentIds = new Set(sent.map(({ body }) => body.id))
  const lastCheckIn = sent.find(({ body }) => body.kind === NotificationKind.CheckIn)?.at
  const items = new Map(plans.items.map((item) => [item.id, item]))
  const planning: Planning = {
    plans,
    days: new Map(plans.days.map(({ date, itemIds }) => [date, itemIds.flatMap((id) => items.get(id) ?? [])])),
    preferences,
    afterQuietHours: quietHours(preferences, person.timezone),
    person,
    now: workspace.now,
    from,
    lastCheckIn,
    goalReviews: goalReviewDates(workspace),
    followedTargets: preferences.checkIn ? followedTargets(workspace) : [],
    scheduledStages: preferences.checkIn ? scheduledStages(workspace) : [],
    appointments: appointments
      .list(workspace, { from: now, limit: mostAppointments })
      .map(({ id, at, body: { data } }) => ({ id, at, title: data.title })),
    // Passed as functions, so that a week is only looked up if a planner asks for it.
    hasWeekReview: (monday) => hasWeekReview(workspace, monday),
    averageSleep: (monday) => weekSleep(workspace, monday)?.averageMinutes,
    expectedPeriod: periodToRemindOf(workspace),
  }

  const plannedIn = (locale: ContentLanguage) =>
    planners.flatMap((plan) => plan({ ...planning, person: { ...person, locale } }))
  // With notifications switched off nothing is planned, but the saved moment still moves on below.
  // What would have come in the meantime is therefore not sent once they are switched on again.
  const planned = preferences.enabled ? plannedIn(person.locale) : []
  // Later than `from` here and up to `now` in the next line, so that neighbouring calls neither
  // overlap nor leave a gap. After a call at 12:00, one at 12:05 takes what is due after 12:00 and
  // up to 12:05. A notification whose id was already sent doesn't come back, even if its time has
  // moved.
  const open = planned.filter(({ id, scheduledFor }) => scheduledFor > from && !sentIds.has(id))
  const due = open.filter(({ scheduledFor }) => scheduledFor <= now)
  // Planning in the other languages is only worth its cost when something is about to be stored.
  const others = Object.values(ContentLanguage).filter((locale) => due.length > 0 && locale !== person.locale)
  const translated = others.map(
    (locale) => [locale, new Map(plannedIn(locale).map((each) => [each.id, each]))] as const,
  )
  // The notifications and the new moment are saved together or not at all. If only the moment were
  // saved, those due before it would be lost.
  workspace.database.transaction(() => {
    for (const notification of due) {
      const translations = {
        [person.locale]: notification,
        ...Object.fromEntries(translated.map(([locale, byId]) => [locale, byId.get(notification.id)])),
      }
      // Dated by when it was due rather than by this call, which may come much later. A language
      // in which the planner gave nothing stays undefined, and the reader falls back to the
      // notification itself.
      workspace.add(sentKind, notification.scheduledFor, { ...notification, translations })
    }
    workspace.saveSetting(sentThroughKind, now)
  })
  return open.filter(({ scheduledFor }) => scheduledFor > now)
}

/**
 * Without those about workouts that the person no longer sees. The words of a comment are kept nowhere else: here too
 * they are corrected and deleted.
 */
function stillSeen(workspace: Workspace, sent: readonly SentNotification[]): PlannedNotification[] {
  const seen = commentsSeenBy(
    workspace,
    sent.flatMap(({ comment }) => comment ?? []),
  )
  const workoutOf = ({ destination }: SentNotification) =>
    destination.kind === NotificationDestinationKind.SocialSession ? destination.id : null
  // Only for notifications without a comment: one with a comment is judged by whether that comment
  // is still seen.
  const workouts = workoutsStillSeen(
    workspace,
    sent.flatMap((notification) => (notification.comment ? [] : (workoutOf(notification) ?? []))),
  )
  return sent.flatMap(({ comment, ...notification }) => {
    const workout = workoutOf(notification)
    // Whatever is not about a workout stays.
    if (comment === undefined) return workout === null || workouts.has(workout) ? notification : []
    const body = seen.get(comment)
    // The text is that of the comment as it reads now, cut to 240, and not the one stored when it
    // was sent.
    return body === undefined ? [] : { ...notification, body: clip(body, 240) }
  })
}

/** A recording that was merged into an import since is found there. */
function currentDestination(
  workspace: Workspace,
  destination: PlannedNotification['destination'],
): PlannedNotification['destination'] {
  if (destination.kind !== NotificationDestinationKind.TrainingRecord) return destination
  const training = shownRecording(workspace, Number(destination.id))
  // If no recording is found, the destination stays as it was.
  return training ? { ...destination, id: String(training.id) } : destination
}

/** The notifications of a snapshot: what is to come, soonest first, and what has come, newest first. */
export function deliveryIntents(workspace: Workspace, plans: PlansInView): DeliveryIntent[] {
  // Has to run before the store is read below, or what falls due in this very call would be in
  // neither list.
  const upcoming = keepSentNotifications(workspace, plans).sort((a, b) => (a.scheduledFor < b.scheduledFor ? -1 : 1))
  const sent = workspace.list(sentKind, { from: firstKept(workspace), newestFirst: true, limit: sentInView })
  const read = workspace.setting(readKind) ?? {}
  const items = new Set(plans.items.map(({ id }) => id))
  const { locale } = workspace.person()
  const delivered = stillSeen(
    workspace,
    sent.map(({ body: { translations, ...notification } }) => translations?.[locale] ?? notification),
  )
  // The link to a plan item is dropped when the item is not among these plans, while the
  // notification itself stays.
  return [...upcoming.slice(0, upcomingInView), ...delivered].map((notification) => ({
    ...notification,
    destination: currentDestination(workspace, notification.destination),
    planItemId: notification.planItemId !== null && items.has(notification.planItemId) ? notification.planItemId : null,
    readAt: read[notification.id] ?? null,
  }))
}

/** For what happens by somebody's doing and so is not planned. An id is sent once. */
export function sendNotification(workspace: Workspace, notification: SentNotification): void {
  const { id, scheduledFor } = notification
  // The id is also saved as the record's outside id, which is how a second call finds the first
  // and changes nothing.
  if (workspace.idOfImported(sentKind, id) === undefined) workspace.add(sentKind, scheduledFor, notification, id)
}

/**
 * If "a" was read on Monday and "a" and "b" are marked on Tuesday, "a" keeps Monday and "b" gets
 * Tuesday. Read times older than the days kept are dropped on the way, so the setting doesn't grow
 * without end.
 */
export function markNotificationsRead(workspace: Workspace, ids: readonly string[]): void {
  const now = workspace.now.toISOString()
  const oldest = firstKept(workspace)
  const kept = Object.entries(workspace.setting(readKind) ?? {}).filter(([, readAt]) => readAt >= oldest)
  // The first time stays.
  workspace.saveSetting(readKind, { ...Object.fromEntries(ids.map((id) => [id, now])), ...Object.fromEntries(kept) })
}
