import type { ContentLanguage } from '@/contract/exercises/contentLanguage'

export const decimalMarks = { en: '.', de: ',' } as const satisfies Record<ContentLanguage, string>

/** What a text such as "1.800" has to mean where only a whole number will do, or none of a thousand and more. */
export type CertainReading = 'whole' | 'decimal'

/** One to three digits, then groups of three behind the same mark, then perhaps decimals behind another one. */
const grouped = /^([+−-]?[1-9]\d{0,2}([.,\s'’])\d{3}(?:\2\d{3})*)(?:(?!\2)[.,](\d*))?$/

/**
 * What somebody typed, without its thousands marks, so that every reader of numbers takes it as it was meant. What may
 * mean two numbers, such as "1.800" in English, gets a question mark behind it: no reader takes that for a number. Text
 * that the app itself filled in doesn't go through here, since its 1.125 kg are in no doubt.
 */
export function plainNumber(typed: string, language: ContentLanguage, certain?: CertainReading): string {
  const [, whole = '', mark = '', decimals] = grouped.exec(typed.trim()) ?? []
  if (!whole) return typed
  const groups = whole.split(mark)
  const mayBeDecimal = mark === decimalMarks[language] && groups.length === 2 && decimals === undefined
  if (mayBeDecimal && certain !== 'whole') return certain ? whole : `${whole}?`
  return groups.join('') + (decimals ? decimalMarks[language] + decimals : '')
}
