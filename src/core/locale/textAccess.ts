import type { Ref } from 'vue'
import type { ContentLanguage } from '@/contract/exercises/contentLanguage'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import { readMessage } from '@/messages/readMessage'
import { shownLanguage, shownMessages } from './localisation'

/** The message of a key in the current language; a key without a message comes back as it is. */
export const text: TextFunction = (key, values = {}) => readMessage(shownMessages(), key, values) ?? key

export const currentLocale: Readonly<Ref<ContentLanguage>> = shownLanguage

export function useText(): { readonly locale: Readonly<Ref<ContentLanguage>>; readonly text: TextFunction } {
  return { locale: currentLocale, text }
}
