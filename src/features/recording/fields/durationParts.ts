/*
 * Splits a duration in seconds into the parts that an input shows, and joins them again. The
 * largest unit decides which parts are used; the others are null.
 */
import type { DurationUnit } from './entryRules'

export type DurationPart = 'hours' | 'minutes' | 'seconds'
export type DurationParts = Readonly<Record<DurationPart, number | null>>

export const shownDurationParts: Readonly<Record<DurationUnit, readonly DurationPart[]>> = {
  h: ['hours', 'minutes', 'seconds'],
  min: ['minutes', 'seconds'],
  s: ['seconds'],
}

export function splitDuration(seconds: number | null, largest: DurationUnit): DurationParts {
  if (seconds === null || largest === 's') return { hours: null, minutes: null, seconds }
  // Rounded before splitting, so that 3599.6 becomes 1 h 0 min 0 s and not 59 min 60 s. Where
  // seconds are the largest unit, the fraction was kept above.
  const whole = Math.round(seconds)
  const hours = largest === 'h' ? Math.floor(whole / 3600) : null
  // Without hours the minutes run past 59: 5400 s are 90 min.
  return { hours, minutes: Math.floor(whole / 60) - (hours ?? 0) * 60, seconds: whole % 60 }
}

/** In seconds; null while every part is empty. */
export const joinDuration = ({ hours, minutes, seconds }: DurationParts): number | null =>
  (hours ?? minutes ?? seconds) === null ? null : (hours ?? 0) * 3600 + (minutes ?? 0) * 60 + (seconds ?? 0)
