/*
 * Bounds each timing by itself, then refuses sessions whose hangs or computed length exceed the
 * totals.
 */
import { z } from 'zod'

const maximumHangs = 200
const maximumSeconds = 14_400

const timing = z.object({
  prepare: z.int().min(3).max(60),
  hang: z.int().min(1).max(120),
  rest: z.int().min(0).max(600),
  setRest: z.int().min(1).max(600),
  repetitions: z.int().min(1).max(30),
  sets: z.int().min(1).max(30),
})
export type HangboardProtocol = z.infer<typeof timing>

export const HangboardProtocolSchema = timing.refine(
  (protocol) => protocol.sets * protocol.repetitions <= maximumHangs && plannedSeconds(protocol) <= maximumSeconds,
  'Keep the session within 200 hangs and four hours.',
)

/**
 * Rests fall only between hangs and between sets: prepare 10, 3 × 6 hangs of 7, rest 3 and set
 * rest 60 give 10 + 3 × (42 + 15) + 2 × 60 = 301.
 */
export function plannedSeconds({ prepare, hang, rest, setRest, repetitions, sets }: HangboardProtocol): number {
  return prepare + sets * (repetitions * hang + (repetitions - 1) * rest) + (sets - 1) * setRest
}
