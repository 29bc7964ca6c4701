/**
 * Seconds in one of each unit; a key outside these three yields undefined, despite the number
 * type.
 */
export const durationUnitSeconds: Readonly<Record<string, number>> = Object.freeze({ s: 1, min: 60, h: 3600 })
