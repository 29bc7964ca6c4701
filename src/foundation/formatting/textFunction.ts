import { keyFromCode, type MessageKey } from '@/messages/messageKey'

/** Looks a message up by its key; a key without a message comes back as it is. A plural form follows `count`. */
export type TextFunction = (key: MessageKey, parameters?: Record<string, unknown>) => string

/** The message of a key that is built from a server's code, if the app has one. */
export function textForCode(text: TextFunction, key: string): string | undefined {
  const message = text(keyFromCode(key))
  return message === key ? undefined : message
}
