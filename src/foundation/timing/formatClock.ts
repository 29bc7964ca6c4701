/** A running clock: minutes and seconds, with hours from the first one on. Only whole seconds that have passed count. */
export function formatClock(seconds: number): string {
  const whole = Math.max(0, Math.floor(seconds)) || 0
  const twoDigits = (value: number) => String(value).padStart(2, '0')
  const hours = Math.floor(whole / 3600)
  const minutes = Math.floor(whole / 60) % 60
  const rest = twoDigits(whole % 60)
  return hours > 0 ? `${hours}:${twoDigits(minutes)}:${rest}` : `${minutes}:${rest}`
}
