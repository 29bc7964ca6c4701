import { z } from 'zod'

// An address carries everything as text.

export const idInAddress = z.coerce.number().int().positive()
export const weeksInAddress = z.coerce.number().int().min(1).max(520)

/** What the app's history reads add to a query. */
export const historyAddress = {
  sourceApps: z.string().optional(),
  includeOlder: z.stringbool().optional(),
}

/** Asks for the apps that a record came from beside its source. */
export const withSourceApps = { sourceApps: '1' }

export type RecordId = string | number
