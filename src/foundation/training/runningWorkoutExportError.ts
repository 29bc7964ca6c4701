/**
 * Reports the steps that keep a workout from being written as FIT, with a code for the reason, so
 * that a catcher can point at them while the message stays general.
 */
export interface FitExportIssue {
  readonly code: 'duration_range' | 'distance_range' | 'goal_precision' | 'heart_rate_precision'
  /** The expanded step that cannot be written. */
  readonly stepKey: string
}

export class RunningWorkoutExportError extends Error {
  override readonly name = 'RunningWorkoutExportError'

  constructor(readonly issues: readonly FitExportIssue[]) {
    super('Choose an exact step duration or distance supported by FIT before downloading this workout.')
  }
}
