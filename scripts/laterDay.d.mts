/**
 * Declares the shifted test clock for TypeScript, counted in days.
 */
export const daysAhead: number
export function moveClock(days: number): void
