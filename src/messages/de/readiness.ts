/*
 * Holds three German labels for body readings, without values or units.
 */
import type { MessageTree } from '../messageTree'

/**
 * The small 2 in VO₂max is a Unicode character, so the label needs no markup.
 */
export const readiness: MessageTree = {
  hrv: 'HRV',
  restingHeartRate: 'Ruhepuls',
  vo2Max: 'VO₂max',
}
