/**
 * Fixes the strings for readiness profiles, components and states, each as a constant object with
 * a union type derived from its values. Nothing here computes a readiness. The state of the whole
 * and the state of one component are separate sets: `unavailable` belongs only to the first, and
 * `missing` or `stale` only to the second.
 */
export const ReadinessProfile = {
  SleepCheckIn: 'sleep_check_in',
  SleepHeart: 'sleep_heart',
  SleepHeartCheckIn: 'sleep_heart_check_in',
  Full: 'full',
} as const
export type ReadinessProfile = (typeof ReadinessProfile)[keyof typeof ReadinessProfile]

export const ReadinessComponent = {
  Sleep: 'sleep',
  Timing: 'timing',
  Hrv: 'hrv',
  Pulse: 'pulse',
  Energy: 'energy',
  Activity: 'activity',
} as const
export type ReadinessComponent = (typeof ReadinessComponent)[keyof typeof ReadinessComponent]

export const ReadinessState = {
  Limited: 'limited',
  Mixed: 'mixed',
  Favorable: 'favorable',
  Unavailable: 'unavailable',
} as const
export type ReadinessState = (typeof ReadinessState)[keyof typeof ReadinessState]

export const ReadinessComponentState = {
  Missing: 'missing',
  Stale: 'stale',
  Partial: 'partial',
  Incompatible: 'incompatible',
  Baseline: 'baseline',
  Unsupported: 'unsupported',
  Available: 'available',
  Estimated: 'estimated',
} as const
export type ReadinessComponentState = (typeof ReadinessComponentState)[keyof typeof ReadinessComponentState]
