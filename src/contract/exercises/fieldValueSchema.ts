/*
 * Validates a field code paired with a number or text.
 */
import { z } from 'zod'
import { trimmed } from '@/contract/records/textFormats'

export const FieldValueSchema = z.object({
  fieldCode: trimmed(1, 80),
  value: z.union([z.number(), trimmed(1, 80)]),
})
