/**
 * Defines the content languages with their labels and maps a locale onto one of them.
 */
export const ContentLanguage = { En: 'en', De: 'de' } as const
export type ContentLanguage = (typeof ContentLanguage)[keyof typeof ContentLanguage]
export const supportedLanguages = Object.freeze(Object.values(ContentLanguage))

interface ContentLanguageLabels {
  readonly languageTag: string
  readonly nativeLabel: string
  readonly englishLabel: string
}

/**
 * The Record type makes a language without labels a compile error.
 */
export const contentLanguages: Readonly<Record<ContentLanguage, ContentLanguageLabels>> = Object.freeze({
  en: Object.freeze({ languageTag: 'en-GB', nativeLabel: 'English', englishLabel: 'English' }),
  de: Object.freeze({ languageTag: 'de-DE', nativeLabel: 'Deutsch', englishLabel: 'German' }),
})

/** The content language of a locale such as de-AT; English where there is none. */
export function contentLanguageOf(locale: string): ContentLanguage {
  // The limit of 1 keeps just the part before the first hyphen: de-AT gives `de`, while fr-CH
  // gives `fr`, which is not supported and becomes English.
  const language = locale.toLowerCase().split('-', 1)[0]
  return supportedLanguages.find((supported) => supported === language) ?? ContentLanguage.En
}
