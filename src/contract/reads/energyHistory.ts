import { z } from 'zod'
import { dayKey, instant } from '@/contract/records/textFormats'
import { ReadinessProfile } from './readiness'

export const EnergyHistorySchema = z.object({
  days: z.array(
    z.object({
      date: dayKey,
      asOf: instant,
      timezone: z.string(),
      model: z.string(),
      score: z.int().min(0).max(100),
      profile: z.enum(ReadinessProfile),
      /** Only scores with the same key rest on the same inputs and may be compared. */
      comparisonKey: z.string(),
    }),
  ),
})
export type EnergyHistory = z.infer<typeof EnergyHistorySchema>
