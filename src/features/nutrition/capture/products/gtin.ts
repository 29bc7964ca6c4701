import { sum } from '@/foundation/numbers/statistics'

/** The digits of a GTIN-8, -12, -13 or -14 whose check digit is right. */
export function validGtin(text: string): string | null {
  const digits = text.replaceAll(/[\s-]/g, '')
  if (!/^(?:\d{8}|\d{12,14})$/.test(digits)) return null
  // From the right, the check digit itself counting once.
  const weighted = [...digits].toReversed().map((digit, place) => Number(digit) * (place % 2 === 0 ? 1 : 3))
  return sum(weighted) % 10 === 0 ? digits : null
}
