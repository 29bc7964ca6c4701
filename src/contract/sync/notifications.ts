/*
 * Defines with zod the shapes in which notifications, their settings and read receipts travel. The
 * reminder feed joins the others: it embeds up to 500 delivery intents and one set of preferences
 * beside the server's time. The intents, preferences and read command refuse unknown fields, while
 * the feed's own top level drops them. The types are inferred from the schemas, so a changed
 * schema changes its type as well.
 */
import { z } from 'zod'
import { identifier, instantWithOffset, trimmed } from '@/contract/records/textFormats'
import {
  NotificationKind,
  NotificationAction,
  NotificationTopic,
  NotificationDestinationKind,
} from './notificationVocabulary'

/**
 * A nullable field such as planItemId must be sent even when it is null, whereas an optional one
 * such as fact may be left out. There must be one or two actions; an empty list is refused.
 */
export const DeliveryIntentSchema = z.strictObject({
  fact: z
    .strictObject({
      topic: z.enum(NotificationTopic),
      metricCode: z.string(),
      source: z.string(),
      buttonLabel: z.string(),
    })
    .optional(),
  id: identifier,
  kind: z.enum(NotificationKind),
  planItemId: identifier.nullable(),
  scheduledFor: instantWithOffset,
  title: trimmed(1, 120),
  body: trimmed(1, 240),
  privacy: z.literal('redacted_default'),
  actions: z.array(z.enum(NotificationAction)).min(1).max(2),
  socialActions: z.strictObject({ kudos: z.boolean(), comment: z.boolean() }).optional(),
  readAt: instantWithOffset.nullable(),
  destination: z.strictObject({ kind: z.enum(NotificationDestinationKind), id: identifier.nullable() }),
})
export type DeliveryIntent = z.infer<typeof DeliveryIntentSchema>

/**
 * The hour needs its leading zero: '07:30' passes and '7:30' does not.
 */
const clockTime = z.string().regex(/^\d{2}:\d{2}$/)

/**
 * Parsing fills in no default for an optional switch, so code that reads one has to decide what
 * undefined means.
 */
export const NotificationPreferencesSchema = z.strictObject({
  factsNutrition: z.boolean().optional(),
  factsMovement: z.boolean().optional(),
  factsSleep: z.boolean().optional(),
  enabled: z.boolean(),
  food: z.boolean(),
  movement: z.boolean(),
  care: z.boolean(),
  quietHoursStart: clockTime,
  quietHoursEnd: clockTime,
  planRemindersDuringQuietHours: z.boolean().optional(),
  /** Relative to the item's time: negative before it, positive after it. */
  planReminderOffsetMinutes: z.int().min(-1440).max(1440).optional(),
  /** 1 Monday to 7 Sunday. */
  weekReviewWeekday: z.int().min(1).max(7),
  weekReviewTime: clockTime,
  checkIn: z.boolean(),
  reactions: z.boolean().optional(),
  comments: z.boolean().optional(),
  commentReplies: z.boolean().optional(),
  followers: z.boolean().optional(),
  followedActivity: z.boolean().optional(),
})
export type NotificationPreferences = z.infer<typeof NotificationPreferencesSchema>

/**
 * One command marks from 1 to 200 notifications; a longer list has to be split.
 */
export const NotificationReadCommandSchema = z.strictObject({
  contractVersion: z.literal(1),
  notificationIds: z.array(identifier).min(1).max(200),
})
export type NotificationReadCommand = z.infer<typeof NotificationReadCommandSchema>

/** What the phone's own reminder scheduler works from while the app is closed. */
export const ReminderFeedSchema = z.object({
  contractVersion: z.literal(1),
  serverTime: instantWithOffset,
  deliveryIntents: z.array(DeliveryIntentSchema).max(500),
  notificationPreferences: NotificationPreferencesSchema,
})
export type ReminderFeed = z.infer<typeof ReminderFeedSchema>
