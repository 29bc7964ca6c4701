/*
 * Writes numbers as each language does, with at most two decimals: 1234.567 becomes 1,234.57 or
 * 1.234,57.
 */
import type { ContentLanguage } from '@/contract/exercises/contentLanguage'

const formats = {
  en: new Intl.NumberFormat('en-GB', { maximumFractionDigits: 2 }),
  de: new Intl.NumberFormat('de-DE', { maximumFractionDigits: 2 }),
}

export const numberText = (locale: ContentLanguage, value: number): string => formats[locale].format(value)
