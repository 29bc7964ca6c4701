/*
 * Writes a number of seconds as minutes and remaining seconds with the formatter's texts.
 */
import type { Formatter } from '@/foundation/formatting/formatter'

/** "1 min 30 s"; empty for nothing. */
export function runningDurationText(seconds: number, formatting: Formatter): string {
  const minutes = Math.trunc(seconds / 60)
  const rest = seconds - minutes * 60
  // A part of zero is falsy and drops out, so 600 gives minutes alone.
  return [
    minutes && formatting.text('running.minutes', { count: formatting.number(minutes) }),
    rest && formatting.text('running.seconds', { count: formatting.number(rest, { maximumFractionDigits: 1 }) }),
  ]
    .filter(Boolean)
    .join(' ')
}
