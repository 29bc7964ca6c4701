/** What a person looks at while it loads. */
const awaited = new Set<Promise<unknown>>()

/** Has what is fetched in advance wait until this has loaded, or failed to. */
export function askedFor(loading: Promise<unknown>): void {
  const end = () => awaited.delete(loading)
  awaited.add(loading)
  loading.then(end, end)
}

export async function nothingAskedFor(): Promise<void> {
  while (awaited.size > 0) await Promise.allSettled(awaited)
}
