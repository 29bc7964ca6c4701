/**
 * Whether the server has said no for good: nothing was changed, and sending the same again cannot succeed. After any
 * other failure nobody knows whether the write arrived. An error class declares it by its `refused` field.
 */
export const isRefusal = (error: unknown): error is Error =>
  error instanceof Error && 'refused' in error && error.refused === true

/** The server's own words; null where the error only repeats its code, which is nothing to show to a person. */
export function refusalReason(error: unknown): string | null {
  if (!(error instanceof Error) || ('code' in error && error.code === error.message)) return null
  return error.message || null
}
