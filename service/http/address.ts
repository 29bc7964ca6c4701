import { z } from 'zod'

/** An address carries everything as text. */
export const idInAddress = z.coerce.number().int().positive()
export const weeksInAddress = z.coerce.number().int().min(1).max(520)
