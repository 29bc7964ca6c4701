import { readonly, ref, shallowReactive } from 'vue'
import { ContentLanguage, supportedLanguages } from '@/contract/exercises/contentLanguage'
import { storedText } from '@/foundation/storage/storedValue'
import type { MessageTree } from '@/messages/messageTree'

export const localeStorageKey = 'lithmore.mobile.locale'
const lastLocale = storedText(localeStorageKey)

const catalogues: Readonly<Record<ContentLanguage, () => Promise<{ messages: MessageTree }>>> = {
  en: () => import('@/messages/en'),
  de: () => import('@/messages/de'),
}

export const startCatalogues: Readonly<Record<ContentLanguage, () => Promise<{ startMessages: MessageTree }>>> = {
  en: () => import('@/messages/en/start'),
  de: () => import('@/messages/de/start'),
}

const held = shallowReactive<Partial<Record<ContentLanguage, MessageTree>>>({})
const language = ref<ContentLanguage>(ContentLanguage.En)

/** The language that the page is shown in. */
export const shownLanguage = readonly(language)

/** What has arrived of its messages. */
export const shownMessages = (): MessageTree => held[language.value] ?? {}

const loads = new Map<ContentLanguage, Promise<void>>()
let requested: ContentLanguage = ContentLanguage.En
let shown: ContentLanguage | undefined

export const supportedLocale = (value: unknown): ContentLanguage | undefined =>
  supportedLanguages.find((language) => language === value)

export function storedLocale(): ContentLanguage {
  return supportedLocale(lastLocale.read()) ?? ContentLanguage.En
}

/** Fetches a language's texts once; a failed load is forgotten, so that the next call tries again. */
export function loadLocaleMessages(locale: ContentLanguage): Promise<void> {
  const running = loads.get(locale)
  if (running) return running
  const load = catalogues[locale]().then(
    ({ messages }) => void (held[locale] = messages),
    (error: unknown) => {
      loads.delete(locale)
      throw error
    },
  )
  loads.set(locale, load)
  return load
}

/** For everything but the first screen, which is shown with only a part of its language's texts. */
export const loadAllMessages = (): Promise<void> => loadLocaleMessages(shown ?? requested)

function show(locale: ContentLanguage): void {
  shown = locale
  language.value = locale
  document.documentElement.lang = locale
}

/** The latest call wins, also when an earlier one's texts arrive last. */
export async function setLocale(locale: ContentLanguage): Promise<void> {
  requested = locale
  if (locale !== shown) await loadLocaleMessages(locale)
  if (requested !== locale) return
  show(locale)
  lastLocale.write(locale)
}

/** For the first screen any language is better than none; the person's choice is kept for the next time. */
export async function applyStoredLocale(): Promise<void> {
  const chosen = storedLocale()
  try {
    held[chosen] = (await startCatalogues[chosen]()).startMessages
    show(chosen)
  } catch {
    const other = chosen === ContentLanguage.En ? ContentLanguage.De : ContentLanguage.En
    await loadLocaleMessages(other)
    show(other)
  }
}
