/**
 * Names the kinds, bands and levels used when speaking of training load. Each type is derived from
 * the constant of the same name, so a new member extends both at once.
 */
export const TrainingStatusKind = {
  Endurance: 'endurance',
  Strength: 'strength',
  Hangboard: 'hangboard',
  Climbing: 'climbing',
} as const
export type TrainingStatusKind = (typeof TrainingStatusKind)[keyof typeof TrainingStatusKind]

export const TrainingLoadBand = {
  MuchLess: 'much_less',
  Less: 'less',
  Usual: 'usual',
  More: 'more',
  MuchMore: 'much_more',
} as const
export type TrainingLoadBand = (typeof TrainingLoadBand)[keyof typeof TrainingLoadBand]

export const MuscleLoadStatus = {
  Unknown: 'unknown',
  Low: 'low',
  Moderate: 'moderate',
  High: 'high',
} as const
export type MuscleLoadStatus = (typeof MuscleLoadStatus)[keyof typeof MuscleLoadStatus]
