import type { TextFunction } from '@/foundation/formatting/textFunction'
import type { MessageKey } from '@/messages/messageKey'

/** The app's own message for a code, or the label that came with it. What a person made keeps its own label. */
export function keyedLabel(
  text: TextFunction,
  keys: Readonly<Record<string, MessageKey>>,
  code: string,
  fallback: string,
  custom = false,
): string {
  const key = !custom && Object.hasOwn(keys, code) ? keys[code] : undefined
  return key === undefined ? fallback : text(key)
}
