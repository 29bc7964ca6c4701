import { z } from 'zod'

const recording = z.object({
  title: z.string(),
  startedAt: z.string(),
  endedAt: z.string(),
  distanceMeters: z.number().nullable(),
  /** Absent or zero without a route. */
  routePoints: z.int().optional(),
})

export const EnduranceMergeCandidateSchema = z.object({
  recording: recording.extend({
    instanceId: z.number(),
    exerciseCode: z.string(),
    sourceLabel: z.string().nullish(),
    connectedService: z.string().nullish(),
  }),
  /** Issued for this pairing, and sent back with the merge. */
  previewToken: z.string().regex(/^[0-9a-f]{64}$/),
  /** Only its readings are added, in place of a full merge. */
  addSensorReadings: z.boolean().optional(),
  /** Some of the app's route points lie outside the imported activity. */
  omittedRoutePoints: z.boolean().optional(),
})
export type EnduranceMergeCandidate = z.infer<typeof EnduranceMergeCandidateSchema>

/** The app's own recording, and the imported activities that it can be merged with. */
export const EnduranceMergePreviewSchema = z.object({
  source: recording,
  candidates: z.array(EnduranceMergeCandidateSchema),
})
export type EnduranceMergePreview = z.infer<typeof EnduranceMergePreviewSchema>
