/*
 * Plans the notifications that do not belong to a single plan item, such as reviews, questions,
 * appointments and facts. Each function reads the same planning data, reckons in calendar days of
 * the person's time zone and turns the chosen day into an instant. That instant passes through
 * `afterQuietHours`, so a notification in quiet hours is put off, not dropped. The ids are built
 * from dates, subjects or record ids, so planning again from the same data gives the same ids.
 * Nothing is stored here.
 */
import { TargetMetric } from '@/contract/records/target'
import { PlanFreshness, PlanItemKind, PlanItemStatus } from '@/contract/records/vocabulary'
import {
  NotificationAction,
  NotificationDestinationKind,
  NotificationKind,
  NotificationTopic,
} from '@/contract/sync/notificationVocabulary'
import { paths } from '@/contract/sync/paths'
import { DateFormatter } from '@/foundation/dates/dateFormatter'
import { addDays, daysBetween, formatZonedDate, weekdayOf, weekStart } from '@/foundation/dates/dayKeys'
import { minutesAfter } from '@/foundation/dates/instants'
import { notificationItemKey } from '@/foundation/dates/notificationItemKey'
import { instantAt } from '@/foundation/dates/wallClock'
import { formatMinutes } from '@/foundation/units/formatMinutes'
import { sleepMetric } from '../health/sleepNights'
import { clip, textOf } from '../wording/texts'
import type { PlannedNotification, Planning } from './planned'

const weeksAhead = 2
/**
 * An entry on 3 March allows a question on the 7th at the earliest.
 */
const silentDays = 4

/**
 * Spread first into each notification, which then adds its own fields. None of them refers to a
 * plan item.
 */
const common = {
  planItemId: null,
  privacy: 'redacted_default',
  actions: [NotificationAction.Open],
} satisfies Partial<PlannedNotification>

/**
 * Gives up to two coming reviews and leaves out those whose week has nothing to show.
 */
export function weekReviews({
  preferences,
  person,
  from,
  hasWeekReview,
  afterQuietHours,
}: Planning): PlannedNotification[] {
  const { timezone, locale } = person
  const first = formatZonedDate(from, timezone)
  // Days until the chosen weekday. From a Wednesday to Monday it is (1 - 3 + 7) % 7 = 5; adding 7
  // avoids a negative remainder. On the weekday itself it is 0, even if the time of the review has
  // passed.
  const wait = (preferences.weekReviewWeekday - weekdayOf(first) + 7) % 7
  // Each day is then judged by the week before its own: a review on Monday 9 March needs something
  // in the week of the 2nd.
  return Array.from({ length: weeksAhead }, (_, week) => addDays(first, wait + 7 * week))
    .filter((day) => hasWeekReview(addDays(weekStart(day), -7)))
    .map((day) => ({
      ...common,
      // The app finds the review that a notification speaks of by the Monday of its week.
      id: notificationItemKey.week(weekStart(day)),
      kind: NotificationKind.WeekReview,
      scheduledFor: afterQuietHours(instantAt(day, preferences.weekReviewTime, timezone)),
      title: textOf(locale, 'notificationCenter.kinds.weekReview'),
      body: textOf(locale, 'mobile.notifications.redacted.weekReview'),
      destination: { kind: NotificationDestinationKind.WeekReview, id: null },
    }))
}

/**
 * `nutrition` and `movement` are looked up by the subject of a target, so these keys must match
 * the subjects of `FollowedTarget`.
 */
const checkInTexts = {
  en: {
    title: (plan: string) => `How is “${plan}” going?`,
    target: (name: string) => `How is your target going? ${name}`,
    plan: (days: number) => `Nothing of this plan has been ticked off for ${days} days.`,
    stage: 'This part of the program is over. Review it to go on.',
    nutrition: (days: number) => `No meal has been recorded for ${days} days.`,
    movement: (days: number) => `No training has been recorded for ${days} days.`,
  },
  de: {
    title: (plan: string) => `Wie läuft es mit „${plan}“?`,
    target: (name: string) => `Wie läuft es mit deinem Zielwert? ${name}`,
    plan: (days: number) => `Von diesem Plan wurde seit ${days} Tagen nichts abgehakt.`,
    stage: 'Dieser Teil des Programms ist vorbei. Schau auf ihn zurück, dann geht es weiter.',
    nutrition: (days: number) => `Seit ${days} Tagen wurde keine Mahlzeit erfasst.`,
    movement: (days: number) => `Seit ${days} Tagen wurde kein Training erfasst.`,
  },
}
/** Whoever has recorded nothing for longer has let the target or the programme go. */
const mostSilentDays = 28

/**
 * The next question about a plan of which something is overdue and nothing was recorded for days, about a programme that
 * nothing is scheduled of any more, or about a target that nothing was recorded for; at most one a week.
 */
export function checkInNotifications({
  plans,
  preferences,
  person,
  from,
  lastCheckIn,
  followedTargets,
  scheduledStages,
  afterQuietHours,
}: Planning): PlannedNotification[] {
  if (!preferences.checkIn) return []
  const { timezone, locale } = person
  const texts = checkInTexts[locale]
  // A question asked on 7 March rules out another before the 14th, whichever plan or target it
  // would be about.
  const earliest = lastCheckIn === undefined ? '' : addDays(formatZonedDate(lastCheckIn, timezone), 7)
  // Six in the evening, or the end of quiet hours if they cover it.
  const askedAt = (day: string) => afterQuietHours(instantAt(day, '18:00', timezone))
  /** The first evening on which it may be asked. */
  function askedOn(lastEntry: string, firstOverdue = ''): string {
    let day = addDays(lastEntry, silentDays)
    // Moves on day by day until the weekly pause is over, the item is overdue and the evening
    // still lies ahead of `from`. The question therefore slips to the next evening as long as the
    // silence lasts.
    while (day < earliest || day < firstOverdue || askedAt(day) <= from) day = addDays(day, 1)
    return day
  }
  const ofPlans = plans.plans
    .filter(({ freshness }) => freshness === PlanFreshness.Current)
    .flatMap((plan) => {
      // Entries are found by when an item was completed, not by when it was scheduled.
      const entries = plans.items.flatMap(({ planId, completedAt }) =>
        planId === plan.id && completedAt !== null ? Date.parse(completedAt) : [],
      )
      // A plan of which nothing was completed counts its silence from its first day.
      const lastEntry = entries.length > 0 ? formatZonedDate(new Date(Math.max(...entries)), timezone) : plan.validFrom
      // A weekly session leaves six silent days in which nothing is amiss.
      const firstOpen = Math.min(
        ...plans.items.flatMap(({ planId, status, scheduledAt }) =>
          planId === plan.id && status === PlanItemStatus.Pending && formatZonedDate(scheduledAt, timezone) >= lastEntry
            ? Date.parse(scheduledAt)
            : [],
        ),
      )
      // The minimum of an empty list is Infinity: nothing is open from the last entry on, so there
      // is nothing to ask about. A programme that has run out is covered by the stages below.
      if (firstOpen === Infinity) return []
      // An item is overdue from the day after its own, so one open on 10 March allows a question
      // on the 11th.
      const firstOverdue = addDays(formatZonedDate(new Date(firstOpen), timezone), 1)
      const day = askedOn(lastEntry, firstOverdue)
      // No question comes after the plan has ended.
      if (day > plan.validThrough) return []
      return {
        day,
        title: texts.title(clip(plan.title, 80)),
        body: texts.plan(daysBetween(lastEntry, day)),
        destination: { kind: NotificationDestinationKind.Plan, id: plan.id },
      }
    })
  const ofStages = scheduledStages.flatMap(({ title, lastDay, destination }) => {
    // Nothing is open in such a part, so only silence and the weekly pause count. A last session
    // on 9 March leads to the 13th.
    const day = askedOn(lastDay)
    // Exactly 28 days still ask; the 29th does not.
    if (daysBetween(lastDay, day) > mostSilentDays) return []
    return {
      day,
      title: texts.title(clip(title, 80)),
      body: texts.stage,
      destination,
    }
  })
  const ofTargets = followedTargets.flatMap(({ subject, name, lastEntry }) => {
    const day = askedOn(lastEntry)
    // Counted up to the day of the question, not up to today, so the number in the text is right
    // when it arrives.
    const silent = daysBetween(lastEntry, day)
    if (silent > mostSilentDays) return []
    return {
      day,
      title: texts.target(name(locale)),
      body: texts[subject](silent),
      destination: { kind: NotificationDestinationKind.Route, id: paths[subject] },
    }
  })
  // Earliest first. The sort is stable, so on the same day a plan goes before a stage and a stage
  // before a target.
  const due = [...ofPlans, ...ofStages, ...ofTargets].sort((a, b) => a.day.localeCompare(b.day))
  // Only the first is planned, which keeps several silent plans from asking at once.
  return due.slice(0, 1).map(({ day, title, body, destination }) => ({
    ...common,
    id: `check-in-${day}`,
    kind: NotificationKind.CheckIn,
    scheduledFor: askedAt(day),
    title: clip(title, 120),
    body,
    destination,
  }))
}

/**
 * An appointment at 14:00 is announced at noon.
 */
const hoursBefore = 2

/** The evening before an appointment, and shortly before it. */
export function appointmentReminders({
  appointments,
  preferences,
  person,
  afterQuietHours,
}: Planning): PlannedNotification[] {
  // Appointments have no switch of their own and follow the one for care.
  if (!preferences.care) return []
  const { timezone, locale } = person
  return appointments.flatMap(({ id, title, at }) => {
    // The day before is taken from the date of the appointment in the person's time zone, which
    // can differ from that in UTC.
    const eve = instantAt(addDays(formatZonedDate(at, timezone), -1), '18:00', timezone)
    const when = new DateFormatter(() => locale)
    // Waiting for the end of quiet hours can overtake the appointment. At 07:00 with quiet hours
    // until 07:00, the cue of 05:00 would move to 07:00 itself, so it is left out and only the
    // evening before remains.
    return [eve, minutesAfter(at, -60 * hoursBefore)]
      .map(afterQuietHours)
      .filter((scheduledFor) => scheduledFor < at)
      .map((scheduledFor) => ({
        ...common,
        id: `appointment-${id}-${Date.parse(scheduledFor) / 60_000}`,
        kind: NotificationKind.PreEventCue,
        scheduledFor,
        title: clip(title, 120),
        body: when.dateTime(at, timezone),
        destination: { kind: NotificationDestinationKind.Route, id: paths.timeline },
      }))
  })
}

/**
 * The day is part of the id, so a goal whose review is moved gets a new notification.
 */
export const goalReviews = ({ goalReviews: due, person, afterQuietHours }: Planning): PlannedNotification[] =>
  due.map(({ goalId, title, day }) => ({
    ...common,
    id: `goal-review-${goalId}-${day}`,
    kind: NotificationKind.GoalReviewDue,
    scheduledFor: afterQuietHours(instantAt(day, '09:00', person.timezone)),
    title: clip(title, 120),
    body: textOf(person.locale, 'mobile.notifications.redacted.goalReview'),
    destination: { kind: NotificationDestinationKind.Goal, id: String(goalId) },
  }))

/**
 * Without an expected day there is nothing to plan. Otherwise two come, at nine o'clock two days
 * ahead and on the day itself, and both name the expected day.
 */
export function periodReminders({ expectedPeriod, person, afterQuietHours }: Planning): PlannedNotification[] {
  if (!expectedPeriod) return []
  const { timezone, locale } = person
  const expected = new DateFormatter(() => locale).date(expectedPeriod)
  return [addDays(expectedPeriod, -2), expectedPeriod].map((day) => ({
    ...common,
    id: `cycle-${day}`,
    kind: NotificationKind.CyclePrediction,
    scheduledFor: afterQuietHours(instantAt(day, '09:00', timezone)),
    title: textOf(locale, 'cycle.title'),
    body: `${textOf(locale, 'cycle.nextPeriod')}: ${expected}`,
    destination: { kind: NotificationDestinationKind.Cycle, id: null },
  }))
}

/**
 * Ties a topic to the items that are counted for it, the switch that silences it and the page it
 * opens.
 */
interface FactSubject {
  /**
   * Also the key under which the sentence is found in `factTexts`, so a new topic needs a text in
   * each language.
   */
  readonly topic: typeof NotificationTopic.Movement | typeof NotificationTopic.Nutrition
  readonly preference: 'factsMovement' | 'factsNutrition'
  readonly itemKind: PlanItemKind
  readonly metricCode: TargetMetric
  /** 1 Monday to 7 Sunday. */
  readonly weekday: number
  /**
   * The destination that the notification opens.
   */
  readonly route: string
}

/**
 * Training is told of on Tuesday and meals on Thursday. Sleep has Monday, so the facts do not
 * arrive together.
 */
const factSubjects: readonly FactSubject[] = [
  {
    topic: NotificationTopic.Movement,
    preference: 'factsMovement',
    itemKind: PlanItemKind.Training,
    metricCode: TargetMetric.ActiveMinutes,
    weekday: 2,
    route: paths.movement,
  },
  {
    topic: NotificationTopic.Nutrition,
    preference: 'factsNutrition',
    itemKind: PlanItemKind.Meal,
    metricCode: TargetMetric.Energy,
    weekday: 4,
    route: paths.nutrition,
  },
]

/**
 * The keys of the sentences are the topics themselves.
 */
const factTexts = {
  en: {
    movement: (done: number, planned: number) => `You did ${done} of ${planned} planned sessions.`,
    nutrition: (done: number, planned: number) => `You had ${done} of ${planned} planned meals.`,
    sleep: (duration: string) => `You slept ${duration} a night on average.`,
    title: 'Last week',
    ofPlan: 'Your plan',
    ofNights: 'Your recorded nights',
    through: 'to',
  },
  de: {
    movement: (done: number, planned: number) => `Du hast ${done} von ${planned} geplanten Einheiten gemacht.`,
    nutrition: (done: number, planned: number) => `Du hattest ${done} von ${planned} geplanten Mahlzeiten.`,
    sleep: (duration: string) => `Du hast im Schnitt ${duration} pro Nacht geschlafen.`,
    title: 'Letzte Woche',
    ofPlan: 'Dein Plan',
    ofNights: 'Deine erfassten Nächte',
    through: 'bis',
  },
}

/**
 * Names the seven days before a Monday: for 9 March it goes back 7 days and 1 day, which gives “2
 * Mar to 8 Mar”.
 */
function weekBefore(monday: string, locale: Planning['person']['locale']): string {
  const dates = new DateFormatter(() => locale)
  const shown = (daysBack: number) => dates.date(addDays(monday, -daysBack), { day: 'numeric', month: 'short' })
  return `${shown(7)} ${factTexts[locale].through} ${shown(1)}`
}

/** What the week that is over says about a topic, once in the week after it. */
export function weeklyFacts({
  plans,
  days,
  preferences,
  person,
  now,
  afterQuietHours,
}: Planning): PlannedNotification[] {
  const { timezone, locale } = person
  const today = formatZonedDate(now, timezone)
  // The week is fixed by `now`, not by `from`. On 10 March this is the 9th, and the offsets from
  // -7 to -1 below give 2 to 8 March.
  const monday = weekStart(today)
  const week = Array.from({ length: 7 }, (_, count) => addDays(monday, count - 7))
  // A breathing practice is planned like a training, but it is no movement.
  const practices = new Set(plans.plans.filter(({ type }) => type === 'mindfulness').map(({ id }) => id))
  // Days that are not in view add nothing.
  const items = week.flatMap((day) => days.get(day) ?? []).filter(({ planId }) => !practices.has(planId))
  const texts = factTexts[locale]
  return factSubjects.flatMap(({ topic, preference, itemKind, metricCode, weekday, route }) => {
    // A cancelled item does not count as planned, while one left pending does: one done and three
    // pending give 1 of 4.
    const planned = items.filter(({ kind, status }) => kind === itemKind && status !== PlanItemStatus.Cancelled)
    // Only an explicit false switches a fact off, as the default preferences do not mention it. A
    // week without such items gives no fact, which also avoids “0 of 0”.
    if (preferences[preference] === false || planned.length === 0) return []
    const done = planned.filter(({ status }) => status === PlanItemStatus.Completed).length
    return {
      ...common,
      id: `fact-${topic}-${monday}`,
      kind: NotificationKind.Fact,
      scheduledFor: afterQuietHours(instantAt(addDays(monday, weekday - 1), '17:00', timezone)),
      title: texts.title,
      body: texts[topic](done, planned.length),
      fact: {
        topic,
        metricCode,
        source: `${texts.ofPlan}, ${weekBefore(monday, locale)}`,
        buttonLabel: textOf(locale, `notificationCenter.settings.${preference}`),
      },
      destination: { kind: NotificationDestinationKind.Route, id: route },
    }
  })
}

/** On Monday, how long the nights of the week before were. */
export function sleepFacts(planning: Planning): PlannedNotification[] {
  const { preferences, person, now, from, averageSleep, afterQuietHours } = planning
  const { timezone, locale } = person
  const monday = weekStart(formatZonedDate(now, timezone))
  // Unlike the facts above, this one is left out once its time has passed.
  const scheduledFor = afterQuietHours(instantAt(monday, '17:00', timezone))
  // Both checks come before the average is asked for, so the nights are not read in vain on the
  // other days of the week.
  if (preferences.factsSleep === false || scheduledFor <= from) return []
  // The nights are those of the week before, while the id carries the current Monday.
  const minutes = averageSleep(addDays(monday, -7))
  // Without an average there is no fact, instead of one that speaks of zero minutes.
  if (minutes === undefined) return []
  const texts = factTexts[locale]
  const topic = NotificationTopic.Sleep
  return [
    {
      ...common,
      id: `fact-${topic}-${monday}`,
      kind: NotificationKind.Fact,
      scheduledFor,
      title: texts.title,
      body: texts.sleep(formatMinutes(minutes)),
      fact: {
        topic,
        metricCode: sleepMetric,
        source: `${texts.ofNights}, ${weekBefore(monday, locale)}`,
        buttonLabel: textOf(locale, 'notificationCenter.settings.factsSleep'),
      },
      destination: { kind: NotificationDestinationKind.Route, id: paths.sleep },
    },
  ]
}
