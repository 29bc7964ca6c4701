/** Runs a request whose signal is aborted with the given one, or when its time is up. */
export async function withDeadline<Answer>(
  milliseconds: number,
  signal: AbortSignal,
  request: (signal: AbortSignal) => Promise<Answer>,
): Promise<Answer> {
  const controller = new AbortController()
  const abort = () => controller.abort()
  const timer = setTimeout(abort, milliseconds)
  if (signal.aborted) abort()
  signal.addEventListener('abort', abort)
  try {
    return await request(controller.signal)
  } finally {
    clearTimeout(timer)
    signal.removeEventListener('abort', abort)
  }
}
