import { computed, type ComputedRef } from 'vue'
import { ContentLanguage } from '@/contract/exercises/contentLanguage'
import { quickText } from '@/foundation/formatting/quickText'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import { localisation, supportedLocale } from './localisation'

/** The message of a key in the current language; a key without a message comes back as it is. */
export const text: TextFunction = quickText(localisation.global)

export const currentLocale: ComputedRef<ContentLanguage> = computed(
  () => supportedLocale(localisation.global.locale.value) ?? ContentLanguage.En,
)

export function useText(): { readonly locale: ComputedRef<ContentLanguage>; readonly text: TextFunction } {
  return { locale: currentLocale, text }
}
