import type { ContentLanguage } from '@/contract/exercises/contentLanguage'
import type { TextFunction } from '../formatting/textFunction'
import { decimalText, parseDecimal } from './decimalText'
import { decimalMarks } from './typedNumber'

/** Asks which number is meant, in forms that answer it when they are typed. Empty where nothing is in doubt. */
export function numberQuestion(plain: string, language: ContentLanguage, text: TextFunction): string {
  const [, units, thousandths] = /^(.+)[.,](\d{3})\?$/.exec(plain) ?? []
  if (!units || !thousandths) return ''
  // "1.125" would be in doubt again.
  const decimals = thousandths.endsWith('0') ? thousandths.replace(/0+$/, '') : `${thousandths}0`
  return text('components.numberQuestion', {
    whole: units + thousandths,
    decimal: units + (decimals && decimalMarks[language] + decimals),
  })
}

export interface NumberLimits {
  readonly min: number
  readonly max: number
  readonly integer?: boolean
}

/** What keeps a text of `plainNumber` from being the number that a field asks for. Empty where nothing does. */
export function numberComplaint(
  plain: string,
  { min, max, integer = false }: NumberLimits,
  language: ContentLanguage,
  text: TextFunction,
): string {
  if (plain.trim() === '') return ''
  const question = numberQuestion(plain, language, text)
  if (question) return question
  const number = parseDecimal(plain)
  const written = (value: number) => decimalText(value, language)
  if (number === null) return text('components.numberOnly')
  if (integer && !Number.isInteger(number)) return text('components.numberWhole')
  if (number < min) return text('components.numberLeast', { limit: written(min) })
  return number > max ? text('components.numberMost', { limit: written(max) }) : ''
}
