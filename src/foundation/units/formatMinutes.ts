/** A duration in every language alike, such as 2 h 5 min. */
export function formatMinutes(minutes: number): string {
  const sign = minutes < 0 ? '-' : ''
  const magnitude = Math.abs(minutes)
  if (magnitude > 0 && magnitude < 1) return `${sign}<1 min`
  const whole = Math.round(magnitude)
  const hours = Math.floor(whole / 60)
  const rest = whole % 60
  if (hours === 0) return `${sign}${rest} min`
  return rest === 0 ? `${sign}${hours} h` : `${sign}${hours} h ${rest} min`
}
