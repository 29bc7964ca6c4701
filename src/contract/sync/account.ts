/*
 * Checks the account that is handed to the companion and derives its type.
 */
import { z } from 'zod'
import { ContentLanguage } from '@/contract/exercises/contentLanguage'
import { MeasurementPreferencesSchema } from '@/contract/exercises/measurementSchemas'
import { identifier, trimmed } from '@/contract/records/textFormats'

/**
 * Strict: an unknown key fails the parse instead of being stripped, so a new field must be added
 * here before it is sent.
 */
export const CompanionAccountSchema = z.strictObject({
  id: identifier,
  displayName: trimmed(1, 120),
  initials: trimmed(1, 4),
  locale: z.enum(ContentLanguage),
  measurementPreferences: MeasurementPreferencesSchema.optional(),
  /** Present only until the person has finished the welcome flow. */
  firstRun: z.literal(true).optional(),
})
export type CompanionAccount = z.infer<typeof CompanionAccountSchema>
