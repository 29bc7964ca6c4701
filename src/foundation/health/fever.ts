/** In degrees Celsius. */
const fever = 38

/** A fever that a remedy has brought down is still one. */
export const minutesOfFever = 24 * 60

export const inCelsius = (value: number | null, unit: string): number =>
  value !== null && /f/i.test(unit) ? (value - 32) / 1.8 : (value ?? 0)

export const isFever = (degrees: number): boolean => degrees >= fever
