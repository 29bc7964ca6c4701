/*
 * Formats numbers for a content language and sets a unit behind them. Plain quantities and signed
 * changes both go through formatNumber and differ in the digits and the sign they ask for.
 */
import { contentLanguages, type ContentLanguage } from '@/contract/exercises/contentLanguage'
import { cachedNumberFormat } from '@/foundation/dates/formatterCache'
import { roundForDisplay } from './displayPrecision'

/**
 * The sign stands before the spread, so callers can replace it; the notation stands after it and
 * is fixed. Asking for at least 2 digits lifts the maximum to 2, since Intl rejects a minimum
 * above the maximum.
 */
export function formatNumber(locale: ContentLanguage, value: number, options: Intl.NumberFormatOptions = {}): string {
  return cachedNumberFormat(contentLanguages[locale].languageTag, {
    // What rounds to zero is 0, not -0.
    signDisplay: 'negative',
    ...options,
    notation: 'standard',
    maximumFractionDigits: options.maximumFractionDigits ?? Math.max(1, options.minimumFractionDigits ?? 0),
  }).format(value)
}

export const withUnit = (text: string, unit: string | null | undefined): string => (unit ? `${text} ${unit}` : text)

export const formatPlainQuantity = (locale: ContentLanguage, value: number, unit?: string | null): string =>
  withUnit(formatNumber(locale, value, { maximumFractionDigits: 5 }), unit)

export function formatSignedChange(
  locale: ContentLanguage,
  value: number,
  unit?: string | null,
  { metricCode, maximumFractionDigits }: { metricCode?: string | null; maximumFractionDigits?: number } = {},
): string {
  // The sign is chosen from the rounded number: a change of -4 kcal becomes 0 and shows none.
  const rounded = roundForDisplay(value, unit, metricCode)
  return withUnit(formatNumber(locale, rounded, { signDisplay: 'exceptZero', maximumFractionDigits }), unit)
}
