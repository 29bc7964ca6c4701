/** A final refusal by the server, in its own words. */
export class ExerciseRecordingError extends Error {
  override readonly name = 'ExerciseRecordingError'
  readonly refused = true

  static matchesStatus(status: number): boolean {
    return [400, 409, 422].includes(status)
  }
}

/** The server's refusal of a programme command or of the board list. */
export class HangboardProgrammeError extends Error {
  override readonly name = 'HangboardProgrammeError'
  readonly refused = true

  static matchesStatus(status: number): boolean {
    return [400, 404, 409, 422].includes(status)
  }
}

/** The server's refusal of a finished session: to be reviewed, not retried. */
export class GuidedSessionError extends Error {
  override readonly name = 'GuidedSessionError'
  readonly refused = true

  static matchesStatus(status: number): boolean {
    return [400, 409, 422].includes(status)
  }
}

/** A final refusal by the server, in its own words. */
export class RoutineError extends Error {
  override readonly name = 'RoutineError'
  readonly refused = true

  static matchesStatus(status: number): boolean {
    return [400, 404, 409, 422].includes(status)
  }
}
