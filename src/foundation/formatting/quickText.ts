import { type Ref, toRaw } from 'vue'
import type { MessageTree } from '@/messages/messageTree'
import type { TextFunction } from './textFunction'

interface Translator {
  readonly messages: Readonly<Ref<object>>
  readonly locale: Readonly<Ref<string>>
  readonly t: (key: string, parameters: Record<string, unknown>) => string
}

const placeholder = /\{([a-z]\w*)\}/gi
const messageSyntax = /[{}@|\\]/

/**
 * Most messages are plain words with a name or a number in them, which the library would compile all the same: half the
 * work of opening a long list. It gets only the others.
 */
export const quickText =
  ({ messages, locale, t }: Translator): TextFunction =>
  (key, parameters = {}) => {
    let found = toRaw((messages.value as MessageTree)[locale.value])
    for (const name of key.split('.')) found = typeof found === 'object' ? found[name] : undefined
    if (typeof found !== 'string') return t(key, parameters)
    if (!messageSyntax.test(found)) return found

    let isPlain = !messageSyntax.test(found.replace(placeholder, ''))
    const filled = found.replace(placeholder, (_, name: string) => {
      const value = parameters[name]
      isPlain &&= typeof value === 'string' || typeof value === 'number'
      return String(value)
    })
    return isPlain ? filled : t(key, parameters)
  }
