/**
 * Turns a server's refusal into an error with a known code and the server's own text. A caller
 * first asks whether the status means a refusal, then builds the error from the body.
 */
export const WorkoutSessionErrorCode = {
  InvalidInput: 'invalid_input',
  WorkoutVersionConflict: 'workout_version_conflict',
  WorkoutPlanConflict: 'workout_plan_conflict',
  ConnectionChanged: 'connection_changed',
} as const
export type WorkoutSessionErrorCode = (typeof WorkoutSessionErrorCode)[keyof typeof WorkoutSessionErrorCode]

export class WorkoutSessionError extends Error {
  override readonly name = 'WorkoutSessionError'
  readonly refused = true

  constructor(
    readonly code: WorkoutSessionErrorCode,
    message: string,
  ) {
    super(message)
  }

  static fromResponse(body: unknown): WorkoutSessionError {
    // `Object` turns null or undefined into an empty object, so destructuring can't fail and such
    // a body ends at the check for a text below.
    const { code, error }: { code?: unknown; error?: unknown } = Object(body)
    if (typeof error !== 'string' || error === '') throw new Error('The server refused without a word.')
    // A refusal that names no known reason stays a refusal: retried as a passing fault, it would come back for ever.
    const known = Object.values(WorkoutSessionErrorCode).find((each) => each === code)
    return new WorkoutSessionError(known ?? WorkoutSessionErrorCode.InvalidInput, error)
  }

  static matchesStatus(status: number): boolean {
    return status === 400 || status === 404 || status === 409 || status === 422
  }
}
