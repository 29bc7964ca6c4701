import { computed, type ComputedRef, toRaw } from 'vue'
import { ContentLanguage } from '@/contract/exercises/contentLanguage'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import type { MessageTree } from '@/messages/messageTree'
import { localisation, supportedLocale } from './localisation'

const messageSyntax = /[{}@|\\]/

/** Most messages are plain words, which the library would compile all the same: half the work of opening a long list. */
function plainMessage(key: string): string | undefined {
  const { messages, locale } = localisation.global
  let found: MessageTree | string | undefined = toRaw(messages.value[locale.value])
  for (const name of key.split('.')) found = typeof found === 'object' ? found[name] : undefined
  return typeof found === 'string' && !messageSyntax.test(found) ? found : undefined
}

/** The message of a key in the current language; a key without a message comes back as it is. */
export const text: TextFunction = (key, parameters = {}) => plainMessage(key) ?? localisation.global.t(key, parameters)

export const currentLocale: ComputedRef<ContentLanguage> = computed(
  () => supportedLocale(localisation.global.locale.value) ?? ContentLanguage.En,
)

export function useText(): { readonly locale: ComputedRef<ContentLanguage>; readonly text: TextFunction } {
  return { locale: currentLocale, text }
}
