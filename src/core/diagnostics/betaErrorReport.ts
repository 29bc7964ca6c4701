import { z } from 'zod'

const BetaErrorReportSchema = z.object({
  id: z.string().min(1).max(100),
  occurredAt: z
    .string()
    .max(40)
    .refine((text) => !Number.isNaN(Date.parse(text))),
  operation: z.string().max(160),
  details: z.string().max(12_000),
})
export type BetaErrorReport = z.infer<typeof BetaErrorReportSchema>

export const isBetaErrorReport = (value: unknown): value is BetaErrorReport =>
  BetaErrorReportSchema.safeParse(value).success
