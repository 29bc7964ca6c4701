/*
 * The identity, origin and time fields shared by the health record schemas are defined here, and
 * an unknown key beside them is refused.
 */
import { z } from 'zod'
import { instantWithOffset, trimmed } from '@/contract/records/textFormats'

/** The id that the source itself gave a record. */
export const externalRecordId = trimmed(1, 240)
export const packageName = trimmed(1, 240)

export const HealthRecordBaseSchema = z.strictObject({
  externalRecordId,
  dataOriginPackageName: packageName,
  observedAt: instantWithOffset,
  lastModifiedAt: instantWithOffset,
})
export type HealthRecordBase = z.infer<typeof HealthRecordBaseSchema>
