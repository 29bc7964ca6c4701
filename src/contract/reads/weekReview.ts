/*
 * Describes the review of one week: steps, activities, plans, meals, sleep, goals and the
 * assistant's changes. The objects are strict, and lists by day are bound to the length of a week.
 * Sections that may have nothing to tell are null as a whole or an empty list.
 */
import { z } from 'zod'
import { code, dayKey, text, trimmed } from '@/contract/records/textFormats'
import { SessionDomain } from '@/contract/records/timelineEntity'
import { CalendarItemType, PlanItemStatus } from '@/contract/records/vocabulary'

const id = z.int().positive()
const count = z.int().min(0)
const amount = z.number().min(0)

/**
 * The bounds may be null when only a value is known. Their order relative to value is not checked.
 */
export const StepsEstimateSchema = z.strictObject({
  value: amount,
  lower: amount.nullable(),
  upper: amount.nullable(),
})
export type StepsEstimate = z.infer<typeof StepsEstimateSchema>

/**
 * partial is either true or absent; false fails the parse. The estimate itself may be null.
 */
const minutesEstimate = StepsEstimateSchema.extend({ partial: z.literal(true).optional() }).nullable()

/**
 * days and nights hold exactly seven entries, so a day without data stays in the list with null.
 * mealDays and the days of an activity list just the days that apply. checkIns uses the id rule
 * and so starts at 1: a goal without check-ins does not belong in goals. sleep needs an average,
 * so a week without one sends sleep as null. The assistant section likewise needs at least one
 * client with at least one day.
 */
export const WeekReviewSchema = z.strictObject({
  from: dayKey,
  to: dayKey,
  days: z.array(z.strictObject({ date: dayKey, steps: StepsEstimateSchema.nullable() })).length(7),
  stepsAverage: StepsEstimateSchema.nullable(),
  stepsRecordedDays: count.max(7),
  activities: z.array(
    z.strictObject({
      code,
      label: trimmed(1, 160),
      domain: z.enum(SessionDomain),
      days: z
        .array(z.strictObject({ date: dayKey, minutes: minutesEstimate }))
        .min(1)
        .max(7),
      minutes: minutesEstimate,
    }),
  ),
  milestones: z.array(z.strictObject({ date: dayKey, title: trimmed(1, 255) })).max(20),
  planned: z
    .array(
      z.strictObject({
        planItemId: id,
        date: dayKey,
        title: text(0, 240),
        kind: code,
        planType: z.enum(CalendarItemType).nullable(),
        status: z.enum(PlanItemStatus),
        recorded: z.boolean(),
      }),
    )
    .max(60),
  mealDays: z.array(dayKey).max(7),
  sleep: z
    .strictObject({
      nights: z.array(z.strictObject({ date: dayKey, minutes: amount.nullable() })).length(7),
      averageMinutes: amount,
      previousAverageMinutes: amount.nullable(),
    })
    .nullable(),
  goals: z.array(z.strictObject({ goalId: id, title: text(0, 255), checkIns: id })).max(20),
  assistant: z
    .strictObject({
      clients: z
        .array(z.strictObject({ name: trimmed(1, 120), days: z.array(dayKey).min(1).max(7) }))
        .min(1)
        .max(10),
      changes: z.strictObject({ plans: count, goals: count, targets: count, sources: count }),
    })
    .nullable(),
  next: z.strictObject({ plansAhead: z.boolean(), activeGoal: z.boolean() }),
})
export type WeekReview = z.infer<typeof WeekReviewSchema>
