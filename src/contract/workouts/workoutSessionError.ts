import { z } from 'zod'

export const WorkoutSessionErrorCode = {
  InvalidInput: 'invalid_input',
  WorkoutVersionConflict: 'workout_version_conflict',
  WorkoutPlanConflict: 'workout_plan_conflict',
  ConnectionChanged: 'connection_changed',
} as const
export type WorkoutSessionErrorCode = (typeof WorkoutSessionErrorCode)[keyof typeof WorkoutSessionErrorCode]

export const WorkoutSessionErrorBodySchema = z.object({
  // A refusal that names no known reason stays a refusal: retried as a passing fault, it would come back for ever.
  code: z.enum(WorkoutSessionErrorCode).catch(WorkoutSessionErrorCode.InvalidInput),
  error: z.string().min(1),
})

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
    const { code, error } = WorkoutSessionErrorBodySchema.parse(body)
    return new WorkoutSessionError(code, error)
  }

  static matchesStatus(status: number): boolean {
    return status === 400 || status === 404 || status === 409 || status === 422
  }
}
