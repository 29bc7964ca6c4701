/*
 * Serves movement progress over a number of weeks and saves the preferences for movement, under
 * two separate addresses.
 */
import { z } from 'zod'
import { MovementProgressSchema } from '@/contract/reads/movementProgress'
import { MovementPreferencesPatchSchema, MovementPreferencesSchema } from '@/contract/records/movementPreferences'
import { type Endpoint, read, write } from '../http/endpoint'
import { saveMovementPreferences } from '../movement/movementPreferences'
import { movementProgress } from '../movement/movementProgress'

/**
 * Turns the text "12" into 12. A missing or empty value fails, as it becomes NaN or 0.
 */
export const weeksInAddress = z.coerce.number().int().min(1).max(520)

/**
 * The text "false" is read as false here, which plain boolean coercion would turn into true; left
 * out, includeRecords is true.
 */
export const movementProgressRead: Endpoint = {
  file: 'movement-progress.php',
  get: read({
    query: z.object({ weeks: weeksInAddress, includeRecords: z.stringbool().default(true) }),
    answer: MovementProgressSchema,
    run: movementProgress,
  }),
}

export const movementPreferencesWrite: Endpoint = {
  file: 'movement-preferences.php',
  post: write({
    request: z.object({ preferences: MovementPreferencesPatchSchema }),
    answer: MovementPreferencesSchema,
    domains: ['movement'],
    run: (workspace, { preferences }) => saveMovementPreferences(workspace, preferences),
  }),
}
