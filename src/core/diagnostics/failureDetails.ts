export type Transport = 'timeout' | 'network' | 'invalid_json' | 'response_body'
export type RequestPhase = 'headers' | 'body'

/** What a report tells about a failure beside its name: coded fields only, nothing that a person wrote. */
export interface FailureDetails {
  endpoint?: string
  httpStatus?: number
  transport?: Transport
  requestPhase?: RequestPhase
  elapsedMs?: number
  timeoutMs?: number
  causeType?: string
  code?: string
  runtime?: string
  script?: string
  line?: number
  column?: number
  thrownType?: string
}

const detailsByError = new WeakMap<Error, FailureDetails>()

/** Attaches the details, in place of earlier ones, and returns the same error. */
export function tagTransportError<Failure extends Error>(error: Failure, details: FailureDetails): Failure {
  detailsByError.set(error, details)
  return error
}

export const failureDetailsOf = (error: unknown): FailureDetails | undefined =>
  error instanceof Error ? detailsByError.get(error) : undefined

/** Whether the server could not be reached in time; nobody can repair that by reading a report. */
export function isTransportFailure(error: unknown): boolean {
  const transport = failureDetailsOf(error)?.transport
  return transport === 'timeout' || transport === 'network'
}
