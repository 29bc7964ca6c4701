/*
 * Checks a person's names and their email, which may be null.
 */
import { z } from 'zod'

export const AccountProfileSchema = z.object({
  firstName: z.string(),
  lastName: z.string(),
  displayName: z.string(),
  email: z.string().nullable(),
})
