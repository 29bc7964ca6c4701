import { inSixties } from './inSixties'

/** A running clock: minutes and seconds, with hours from the first one on. Only whole seconds that have passed count. */
export function formatClock(seconds: number): string {
  const whole = Math.max(0, Math.floor(seconds)) || 0
  const hours = Math.floor(whole / 3600)
  return hours > 0 ? `${hours}:${inSixties(whole % 3600).padStart(5, '0')}` : inSixties(whole)
}
