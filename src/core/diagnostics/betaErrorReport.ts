import { z } from 'zod'

/** Counted in 16-bit units, as the phone's side and the storage do; the schema's own `max` counts code points. */
const textUpTo = (units: number) => z.string().refine((text) => text.length <= units)

const BetaErrorReportSchema = z.object({
  id: textUpTo(100).min(1),
  occurredAt: textUpTo(40).refine((text) => !Number.isNaN(Date.parse(text))),
  operation: textUpTo(160),
  details: textUpTo(12_000),
})
export type BetaErrorReport = z.infer<typeof BetaErrorReportSchema>

export const isBetaErrorReport = (value: unknown): value is BetaErrorReport =>
  BetaErrorReportSchema.safeParse(value).success
