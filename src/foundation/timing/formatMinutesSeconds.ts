import { inSixties } from './inSixties'

/** Rounds up, so that a countdown shows its last second until it is over. */
export const formatMinutesSeconds = (seconds: number): string => inSixties(Math.max(0, Math.ceil(seconds)) || 0)
