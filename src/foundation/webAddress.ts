/** The one gate through which an address from outside becomes a link, a picture or a window. */
export function openableAddress(text: string | null | undefined): string | undefined {
  if (!text) return undefined
  try {
    const { protocol, href } = new URL(text)
    return protocol === 'https:' || protocol === 'http:' ? href : undefined
  } catch {
    return undefined
  }
}
