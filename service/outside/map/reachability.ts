const answerMilliseconds = 1500
const rememberedMilliseconds = 60_000

/** Whether a public site answers from this machine. It is asked at most once a minute, and told nothing of anybody. */
export function reachability(
  address: string,
  request: typeof fetch = (...call) => fetch(...call),
): () => Promise<boolean> {
  let known: { askedAt: number; answer: Promise<boolean> } | undefined
  return () => {
    if (!known || performance.now() - known.askedAt > rememberedMilliseconds) {
      const answer = request(address, { signal: AbortSignal.timeout(answerMilliseconds) })
        .then(async (response) => {
          await response.body?.cancel()
          return response.ok
        })
        .catch(() => false)
      known = { askedAt: performance.now(), answer }
    }
    return known.answer
  }
}
