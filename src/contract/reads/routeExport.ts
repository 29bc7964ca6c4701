/*
 * Validates an exported route, which needs at least one point and one segment, with 20,000 of
 * either at most.
 */
import { z } from 'zod'
import { text } from '@/contract/records/textFormats'

export const RouteExportSchema = z.object({
  filename: text(1, 200),
  content: text(1, 8_000_000),
  pointCount: z.int().min(1).max(20_000),
  segmentCount: z.int().min(1).max(20_000),
  containsTimestamps: z.boolean(),
})
export type RouteExport = z.infer<typeof RouteExportSchema>
