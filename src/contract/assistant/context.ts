import { z } from 'zod'
import { EnduranceSport } from '@/contract/endurance/sports'
import { dayKey, identifier, instant } from '@/contract/records/textFormats'
import { RecordType } from '@/contract/records/timelineEntity'
import { SocialDomain } from '@/contract/social/social'

/** Ids reach a request from addresses too, as text. */
const id = z.coerce.number().int().positive()
const exerciseCode = identifier
const variantCode = identifier.optional()

export const AssistantContextRequestSchema = z.discriminatedUnion('kind', [
  z.object({ kind: z.literal('exercise_recording'), exerciseCode: exerciseCode.optional(), variantCode }),
  z.object({ kind: z.literal('exercise'), exerciseCode, variantCode }),
  z.object({
    kind: z.literal('record'),
    recordType: z.enum([RecordType.Meal, RecordType.Training]),
    recordId: id,
    instanceId: id.optional(),
    exerciseCode: exerciseCode.optional(),
  }),
  z.object({ kind: z.literal('plan'), planId: id.optional(), planItemId: id.optional() }),
  z.object({ kind: z.literal('goal'), goalId: id }),
  z.object({
    kind: z.enum([
      'goals',
      'programs',
      'exercises',
      'custom_exercise',
      'muscle_load',
      'week_review',
      'hangboarding',
      'planning',
      'meal_recording',
      'profile',
    ]),
  }),
  z.object({ kind: z.literal('energy_estimates'), recordIds: z.array(id).min(1).max(30) }),
  z.object({
    kind: z.literal('overview'),
    domain: z.enum(SocialDomain),
    from: dayKey.optional(),
    through: dayKey.optional(),
  }),
  z.object({ kind: z.enum(['endurance_training', 'endurance_review']), sport: z.enum(EnduranceSport) }),
  z.object({ kind: z.literal('endurance_programme'), exerciseCode, variantCode }),
  z.object({ kind: z.literal('target'), metricCode: identifier }),
])
export type AssistantContextRequest = z.infer<typeof AssistantContextRequestSchema>

export const EvidenceStatus = { Ready: 'ready', Unavailable: 'unavailable', Omitted: 'omitted' } as const
export type EvidenceStatus = (typeof EvidenceStatus)[keyof typeof EvidenceStatus]

export const AssistantContextSchema = z.object({
  generatedAt: instant,
  handoffHints: z.array(z.string()),
  evidence: z.array(
    z.object({
      source: z.string(),
      arguments: z.record(z.string(), z.unknown()),
      status: z.enum(EvidenceStatus),
      data: z.unknown().optional(),
      note: z.string().optional(),
    }),
  ),
})
export type AssistantContext = z.infer<typeof AssistantContextSchema>
