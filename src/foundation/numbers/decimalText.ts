/** The number that a person typed, with a decimal point or a decimal comma; null for empty text and for anything else. */
export function parseDecimal(text: string): number | null {
  const plain = text.trim().replace(',', '.').replace('−', '-')
  const number = /^[+-]?(\d+\.?\d*|\.\d+)$/.test(plain) ? Number(plain) : Number.NaN
  return Number.isFinite(number) ? number : null
}

/** A number as it stands in a field: not grouped, so that `parseDecimal` reads it back. */
export function decimalText(value: number | null, locale?: string): string {
  if (value === null) return ''
  return value.toLocaleString(locale, { useGrouping: false, maximumFractionDigits: 10, numberingSystem: 'latn' })
}
