const thisMachine: readonly string[] = ['127.0.0.1', 'localhost', '[::1]']

/**
 * The API base that a page's address may name: a server of the page's own origin or of this machine. Anything else
 * could send a person's records to a stranger who gave them a link.
 */
export function acceptedApiBase(option: string | null | undefined, page: string): string | undefined {
  if (!option) return undefined
  let base: URL
  try {
    base = new URL(option, page)
  } catch {
    return undefined
  }
  const isWeb = base.protocol === 'https:' || base.protocol === 'http:'
  const isNear = base.origin === new URL(page).origin || thisMachine.includes(base.hostname)
  if (!isWeb || !isNear || base.username || base.password) return undefined
  return (base.origin + base.pathname).replace(/\/+$/, '')
}
