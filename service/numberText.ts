/**
 * Writes numbers in British or German style, rounded to two decimals at most: 1234.567 becomes
 * 1,234.57 or 1.234,57.
 */
const formats = {
  en: new Intl.NumberFormat('en-GB', { maximumFractionDigits: 2 }),
  de: new Intl.NumberFormat('de-DE', { maximumFractionDigits: 2 }),
}

export const numberText = (locale: 'en' | 'de', value: number): string => formats[locale].format(value)
