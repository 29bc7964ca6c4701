import { z } from 'zod'

/** A text that loses its surrounding white space before its length counts. */
export const trimmed = (min: number, max: number) => z.string().trim().min(min).max(max)

export const identifier = trimmed(1, 120)
export const displayText = trimmed(1, 80)
export const longText = trimmed(1, 3000)

/** A calendar date, YYYY-MM-DD. */
export const dayKey = z.iso.date()

/** An ISO 8601 instant in UTC, ending in Z. */
export const instant = z.iso.datetime()

/** An ISO 8601 instant ending in Z or in a numeric offset. */
export const instantWithOffset = z.iso.datetime({ offset: true })

export const code = z.string().regex(/^[a-z][a-z0-9_]{0,79}$/)

export const inAppPath = z.string().startsWith('/').max(300)
