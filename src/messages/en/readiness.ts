import type { MessageTree } from '../messageTree'

export const readiness: MessageTree = {
  hrv: 'HRV',
  restingHeartRate: 'Resting heart rate',
  vo2Max: 'VO₂ max',
}
