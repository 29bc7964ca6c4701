const bodies = new Map<number, { readonly text: string; readonly body: unknown }>()
const mostKept = 20_000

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
  if (bodies.size === mostKept) bodies.clear()
  const body = frozen(JSON.parse(text))
  bodies.set(id, { text, body })
  return body
}
