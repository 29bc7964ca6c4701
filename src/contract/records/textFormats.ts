import { z } from 'zod'

// Lengths count 16-bit units, as the server and every text field do; the schema library's own bounds count code points.
const within =
  (minimum: number, maximum: number) =>
  ({ value: input, issues }: z.core.ParsePayload<string>) => {
    if (input.length >= minimum && input.length <= maximum) return
    const issue = { origin: 'string', inclusive: true, input, continue: true } as const
    issues.push(
      input.length < minimum ? { code: 'too_small', minimum, ...issue } : { code: 'too_big', maximum, ...issue },
    )
  }

export const text = (min: number, max: number) => z.string().check(within(min, max))

/** A text that loses its surrounding white space before its length counts. */
export const trimmed = (min: number, max: number) => {
  const check = within(min, max)
  return z.string().check((payload) => {
    payload.value = payload.value.trim()
    check(payload)
  })
}

export const identifier = trimmed(1, 120)
export const displayText = trimmed(1, 80)
export const longText = trimmed(1, 3000)

/** A calendar date, YYYY-MM-DD. */
export const dayKey = z.iso.date()

/** A moment as the clock at the person's place shows it: YYYY-MM-DD and HH:mm. */
export const localDateTime = z.object({ date: dayKey, time: z.iso.time({ precision: -1 }) })

/** An ISO 8601 instant in UTC, ending in Z. */
export const instant = z.iso.datetime()

/** An ISO 8601 instant ending in Z or in a numeric offset. */
export const instantWithOffset = z.iso.datetime({ offset: true })

export const code = z.string().regex(/^[a-z][a-z0-9_]{0,79}$/)

export const inAppPath = text(0, 300).startsWith('/')
