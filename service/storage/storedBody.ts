const bodies = new Map<number, { readonly text: string; readonly body: unknown }>()
/** The parsed bodies take a few times as much memory as their texts. */
export const mostCachedCharacters = 16_000_000
let cachedCharacters = 0

function frozen(value: unknown): unknown {
  if (typeof value === 'object' && value !== null) Object.values(Object.freeze(value)).forEach(frozen)
  return value
}

/**
 * What the text of a record says. Most records are read again and again and never change: each is parsed once for as
 * long as its text stays the same. Frozen, because every later reader gets the same objects.
 */
export function storedBody(id: number, text: string): unknown {
  const known = bodies.get(id)
  if (known?.text === text) return known.body
  const body = frozen(JSON.parse(text))
  bodies.set(id, { text, body })
  cachedCharacters += text.length - (known?.text.length ?? 0)
  if (cachedCharacters > mostCachedCharacters) {
    bodies.clear()
    cachedCharacters = 0
  }
  return body
}
