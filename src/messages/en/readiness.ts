/*
 * Labels three body measurements, using the subscript character in VO₂ max.
 */
import type { MessageTree } from '../messageTree'

export const readiness = {
  hrv: 'HRV',
  restingHeartRate: 'Resting heart rate',
  vo2Max: 'VO₂ max',
} satisfies MessageTree
