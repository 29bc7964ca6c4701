/*
 * Accepts a place with a name, with coordinates in degrees, or with both; the rule that one must
 * be present spans both fields, so it sits on the object.
 */
import { z } from 'zod'
import { trimmed } from './textFormats'

export const PlaceSchema = z
  .object({
    label: trimmed(1, 255).optional(),
    coordinates: z
      .object({ latitude: z.number().min(-90).max(90), longitude: z.number().min(-180).max(180) })
      .optional(),
  })
  .refine((place) => place.label !== undefined || place.coordinates !== undefined, {
    message: 'Choose a point or enter a place name.',
  })
export type Place = z.infer<typeof PlaceSchema>
