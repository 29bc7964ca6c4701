/**
 * Names the states of a workout and singles out active and paused as the live ones.
 */
export const WorkoutStatus = {
  Active: 'active',
  Paused: 'paused',
  Finished: 'finished',
  Discarded: 'discarded',
} as const
export type WorkoutStatus = (typeof WorkoutStatus)[keyof typeof WorkoutStatus]

export const liveWorkoutStatuses = [WorkoutStatus.Active, WorkoutStatus.Paused] as const
export type LiveWorkoutStatus = (typeof liveWorkoutStatuses)[number]
