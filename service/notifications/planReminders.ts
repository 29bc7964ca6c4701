/*
 * Turns open plan items into a reminder for each and a preview for mornings with at least two of
 * them. Both go through the same filter, so an item whose category is switched off neither reminds
 * nor counts in a preview. They treat quiet hours differently: a reminder inside them is left out
 * unless the person allows it, while a preview waits for their end. Instants before `from` are not
 * removed here.
 */
import {
  NotificationAction,
  NotificationDestinationKind,
  NotificationKind,
} from '@/contract/sync/notificationVocabulary'
import type { NotificationPreferences } from '@/contract/sync/notifications'
import { PlanItemKind, PlanItemStatus } from '@/contract/records/vocabulary'
import type { PlanItem } from '@/contract/sync/planItem'
import { singleGuidedExercise } from '@/contract/workouts/guidedExercises'
import { addDays, formatZonedDate } from '@/foundation/dates/dayKeys'
import { instantAt } from '@/foundation/dates/wallClock'
import { clip, textOf } from '../wording/texts'
import type { PlannedNotification, Planning } from './planned'

/**
 * Counts the first day too: from 4 March it reaches to the 10th.
 */
const previewedDays = 7

/**
 * The record must name every kind, so a new one does not compile until it has a switch.
 */
const switches: Readonly<Record<PlanItemKind, 'food' | 'movement' | 'care'>> = {
  [PlanItemKind.Meal]: 'food',
  [PlanItemKind.Shopping]: 'food',
  [PlanItemKind.Preparation]: 'food',
  [PlanItemKind.Training]: 'movement',
  [PlanItemKind.Recovery]: 'movement',
  [PlanItemKind.Care]: 'care',
  [PlanItemKind.General]: 'care',
}

/**
 * Keeps the order of the items, on which the preview relies when it names the first.
 */
const remindedItems = (items: readonly PlanItem[], preferences: NotificationPreferences): PlanItem[] =>
  items.filter(({ status, kind }) => status === PlanItemStatus.Pending && preferences[switches[kind]])

/** One for each item still to do: before it or in time a cue, afterwards the question how it went. */
export function planReminders({ plans, preferences, person, afterQuietHours }: Planning): PlannedNotification[] {
  // Without a chosen offset the cue comes at the time of the item itself.
  const offset = preferences.planReminderOffsetMinutes ?? 0
  return remindedItems(plans.items, preferences).flatMap((item) => {
    const scheduledFor = new Date(Date.parse(item.scheduledAt) + offset * 60_000).toISOString()
    // Outside quiet hours the function returns its argument unchanged, so any difference means
    // that the instant is quiet.
    const isQuiet = afterQuietHours(scheduledFor) !== scheduledFor
    if (isQuiet && !preferences.planRemindersDuringQuietHours) return []
    // Zero still counts as a cue; only a positive offset asks afterwards.
    const isReview = offset > 0
    // Starting is offered only ahead of an item whose workout yields a single guided exercise;
    // otherwise the second action is to complete it.
    const canStart = !isReview && singleGuidedExercise(item.workout) !== null
    return {
      // An item that is moved gets a reminder of its new time.
      id: `plan-item-${item.id}-${Date.parse(item.scheduledAt) / 60_000}`,
      kind: isReview ? NotificationKind.PostWindowReview : NotificationKind.PreEventCue,
      planItemId: item.id,
      scheduledFor,
      title: clip(item.title, 120),
      body: isReview ? textOf(person.locale, 'notificationCenter.kinds.review') : clip(item.summary, 240),
      privacy: 'redacted_default' as const,
      actions: [
        isReview ? NotificationAction.Review : NotificationAction.Open,
        canStart ? NotificationAction.Start : NotificationAction.Complete,
      ],
      destination: { kind: NotificationDestinationKind.PlanItem, id: item.id },
    }
  })
}

/**
 * The plural always fits, because a preview needs two items.
 */
const previewBody = {
  en: (count: number, first: string) => `${count} steps are planned. First: ${first}`,
  de: (count: number, first: string) => `${count} Schritte sind geplant. Zuerst: ${first}`,
}

/** For a day with more than one thing to do, as soon as the night is over. */
export function morningPreviews({ days, preferences, person, from, afterQuietHours }: Planning): PlannedNotification[] {
  const { timezone, locale } = person
  // The days are those of the person's time zone, not of UTC.
  const first = formatZonedDate(from, timezone)
  return Array.from({ length: previewedDays }, (_, count) => addDays(first, count)).flatMap((day) => {
    // A day missing from the map counts as empty.
    const items = remindedItems(days.get(day) ?? [], preferences)
    const [next] = items
    if (!next || items.length < 2) return []
    return {
      id: `morning-${day}`,
      kind: NotificationKind.MorningPreview,
      planItemId: null,
      scheduledFor: afterQuietHours(instantAt(day, '06:30', timezone)),
      title: textOf(locale, 'notificationCenter.kinds.preview'),
      body: clip(previewBody[locale](items.length, next.title), 240),
      privacy: 'redacted_default' as const,
      actions: [NotificationAction.Open],
      destination: { kind: NotificationDestinationKind.PlanDay, id: day },
    }
  })
}
