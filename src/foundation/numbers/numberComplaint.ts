import type { ContentLanguage } from '@/contract/exercises/contentLanguage'
import type { TextFunction } from '../formatting/textFunction'
import { decimalText } from './decimalText'
import type { NumberLimits, NumberReading } from './typedNumber'

/** Asks which of two numbers is meant, in forms that answer it when they are typed. Empty where nothing is in doubt. */
export function numberQuestion({ either }: NumberReading, language: ContentLanguage, text: TextFunction): string {
  if (!either) return ''
  const decimal = decimalText(either.decimal, language)
  return text('components.numberQuestion', {
    whole: decimalText(either.whole, language),
    // "1.125" would be in doubt again.
    decimal: /[.,]\d{3}$/.test(decimal) ? `${decimal}0` : decimal,
  })
}

/** What keeps a text from being the number that a field asks for. Empty where nothing does. */
export function numberComplaint(
  typed: string,
  reading: NumberReading,
  { min = -Infinity, max = Infinity, integer = false }: NumberLimits,
  language: ContentLanguage,
  text: TextFunction,
): string {
  const { value, either } = reading
  if (typed.trim() === '') return ''
  if (either) return numberQuestion(reading, language, text)
  const written = (limit: number) => decimalText(limit, language)
  if (value === null) return text('components.numberOnly')
  if (integer && !Number.isInteger(value)) return text('components.numberWhole')
  if (value < min) return text('components.numberLeast', { limit: written(min) })
  return value > max ? text('components.numberMost', { limit: written(max) }) : ''
}
