import { z } from 'zod'

export const RouteExportSchema = z.object({
  filename: z.string().min(1).max(200),
  content: z.string().min(1).max(8_000_000),
  pointCount: z.int().min(1).max(20_000),
  segmentCount: z.int().min(1).max(20_000),
  containsTimestamps: z.boolean(),
})
export type RouteExport = z.infer<typeof RouteExportSchema>
