import type { MessageTree } from './messageTree'

const placeholder = /\{(\w+)\}/g

/** Counted from the end, the plural forms are for more, for one and, where there is a third, for none. */
function formFor(message: string, count: unknown): string {
  const forms = message.split(' | ')
  const place = count === 0 ? -3 : Math.abs(Number(count)) === 1 ? -2 : -1
  return forms.at(place) ?? forms.at(-1) ?? message
}

/**
 * The message of a dotted key with its values filled in, or undefined. A name in braces stands for a value, and ` | ` parts
 * the plural forms, between which `count` chooses. Nothing else in a message has a meaning.
 */
export function readMessage(
  messages: MessageTree,
  key: string,
  values: Readonly<Record<string, unknown>>,
): string | undefined {
  let found: string | MessageTree | undefined = messages
  for (const name of key.split('.')) found = typeof found === 'object' ? found[name] : undefined
  if (typeof found !== 'string') return undefined
  return formFor(found, values.count).replace(placeholder, (_, name: string) => String(values[name] ?? ''))
}
