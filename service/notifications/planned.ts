import type { ContentLanguage } from '@/contract/exercises/contentLanguage'
import type { DeliveryIntent, NotificationPreferences } from '@/contract/sync/notifications'
import type { PlanItem } from '@/contract/sync/planItem'
import type { PlansInView } from '../plans/planSnapshot'
import type { Person } from '../storage/workspace'

/** A notification as it is planned; whether it was read is known apart. */
export type PlannedNotification = Omit<DeliveryIntent, 'readAt'>

/** An active goal and the day on which it should be reviewed again. */
export interface GoalReviewDate {
  readonly goalId: number
  readonly title: string
  readonly day: string
}

/** A target for each day that the person or their programme has set, and the last day on which anything was recorded for it. */
export interface FollowedTarget {
  readonly subject: 'nutrition' | 'movement'
  readonly name: (locale: ContentLanguage) => string
  readonly lastEntry: string
}

/** A part of a programme, and the day of its last session. Only the person can schedule the next one. */
export interface ScheduledStage {
  readonly title: string
  readonly lastDay: string
  /** Where it is reviewed. */
  readonly destination: DeliveryIntent['destination']
}

export interface PlannedAppointment {
  readonly id: number
  readonly title: string
  readonly at: string
}

/** What the notifications of an account are planned from. Instants are in UTC with milliseconds. */
export interface Planning {
  readonly plans: PlansInView
  /** The items of each day in view, by its date. */
  readonly days: ReadonlyMap<string, readonly PlanItem[]>
  readonly preferences: NotificationPreferences
  /** Gives for an instant in quiet hours their end, and for any other the instant itself. */
  readonly afterQuietHours: (instant: string) => string
  readonly person: Pick<Person, 'timezone' | 'locale'>
  readonly now: Date
  /** What was due before has been sent already. */
  readonly from: string
  readonly lastCheckIn: string | undefined
  readonly goalReviews: readonly GoalReviewDate[]
  readonly followedTargets: readonly FollowedTarget[]
  readonly scheduledStages: readonly ScheduledStage[]
  readonly appointments: readonly PlannedAppointment[]
  /** Whether the week of a Monday has anything to look back on, what is planned in it included. */
  readonly hasWeekReview: (monday: string) => boolean
  /** Minutes a night in the week of a Monday; it reads the nights, so it is asked only when needed. */
  readonly averageSleep: (monday: string) => number | undefined
  /** The day on which a period is expected, for a person who asked to be reminded. */
  readonly expectedPeriod?: string | undefined
}
