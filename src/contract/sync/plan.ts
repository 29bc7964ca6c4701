/*
 * Describes a plan and a day of planned items as they are sent to the app. A day refers to its
 * items by identifier and does not contain them. Both shapes refuse unknown fields.
 */
import { z } from 'zod'
import { dayKey, displayText, identifier, trimmed } from '@/contract/records/textFormats'
import { CalendarItemType, PlanFreshness } from '@/contract/records/vocabulary'
import { PlanSessionPlanningSchema } from '@/contract/workouts/planCommand'

/**
 * The revision starts at 1. Optional fields get no default, so a missing recurring stays undefined
 * and is not false.
 */
export const CompanionPlanSchema = z.strictObject({
  id: identifier,
  revision: z.int().positive(),
  type: z.enum(CalendarItemType),
  title: trimmed(1, 255),
  summary: trimmed(1, 10000),
  validFrom: dayKey,
  validThrough: dayKey,
  freshness: z.enum(PlanFreshness),
  sourceLabel: trimmed(1, 160),
  source: z.strictObject({ label: z.string(), recordingClient: z.string().nullable().optional() }).optional(),
  recurring: z.boolean().optional(),
  sessionPlanning: PlanSessionPlanningSchema.optional(),
})
export type CompanionPlan = z.infer<typeof CompanionPlanSchema>

/**
 * A day without items is valid, with an empty list; more than 50 are refused.
 */
export const PlanDaySchema = z.strictObject({
  date: dayKey,
  label: displayText,
  itemIds: z.array(identifier).max(50),
})
export type PlanDay = z.infer<typeof PlanDaySchema>
