/*
 * Checks an update of the training zones for one metric, valid from a given day. Beyond the limits
 * on single fields, a pass over neighbouring zones demands that each one ascends and starts no
 * lower than the one before it ends.
 */
import { z } from 'zod'
import { dayKey, displayText, trimmed } from '@/contract/records/textFormats'

export const TrainingZoneMetric = { HeartRate: 'heart_rate', Pace: 'pace', Power: 'power' } as const
export type TrainingZoneMetric = (typeof TrainingZoneMetric)[keyof typeof TrainingZoneMetric]

/** Bounds are beats per minute, seconds per kilometre or watts; `lower` belongs to the zone, `upper` to the next one. */
const TrainingZonesSchema = z
  .array(z.object({ label: displayText, lower: z.number().min(0), upper: z.number().positive().nullable() }))
  .max(10)
  .superRefine((zones, context) => {
    // After [0, 130] a zone may start at 130 or at 160, but not at 120. Nothing may follow a zone
    // whose upper bound is null.
    zones.forEach((zone, index) => {
      const previous = zones[index - 1]
      const ascends = zone.upper === null || zone.upper > zone.lower
      const follows = previous === undefined || (previous.upper !== null && previous.upper <= zone.lower)
      if (ascends && follows) return
      // The path holds just the index, and zod puts `zones` in front of it when the list is parsed
      // as part of the update.
      context.addIssue({
        code: 'custom',
        path: [index],
        message:
          'Zones must be ordered by ascending numeric bounds without overlap. Upper bounds are exclusive; null is unbounded. Pace uses seconds per kilometre. An empty zone list disables this metric from the effective date.',
      })
    })
  })

export const TrainingZonesUpdateSchema = z.object({
  metric: z.enum(TrainingZoneMetric),
  effectiveFromOn: dayKey,
  expectedRevisionId: z.int().positive().nullable().default(null),
  zones: TrainingZonesSchema,
  rationale: trimmed(1, 2000),
})
export type TrainingZonesUpdate = z.infer<typeof TrainingZonesUpdateSchema>
