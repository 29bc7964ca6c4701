import type { ContentLanguage } from '@/contract/exercises/contentLanguage'
import { parseDecimal } from './decimalText'
import type { UsualRange } from './slipNotice'

export const decimalMarks = { en: '.', de: ',' } as const satisfies Record<ContentLanguage, string>

export interface NumberLimits {
  readonly min?: number
  readonly max?: number
  readonly integer?: boolean
  /** Outside of it a number is taken, but isn't what "5.125" means where that may be two numbers. */
  readonly usual?: UsualRange
}

export interface NumberReading {
  /** Null for empty text, for what is no number, and while there are two candidates. */
  readonly value: number | null
  /** The two numbers that the text may mean. */
  readonly either?: { readonly whole: number; readonly decimal: number }
}

/** One to three digits, then groups of three behind the same mark, then perhaps decimals behind another one. */
const grouped = /^([+−-]?[1-9]\d{0,2}([.,\s'’])\d{3}(?:\2\d{3})*)(?:(?!\2)[.,](\d*))?$/

export const isGrouped = (typed: string): boolean => grouped.test(typed.trim())

/**
 * The number that somebody means by what they typed. "1.800" may be 1800 or 1.8: one of them is out where only the other
 * one is within the limits. If both are, a thousands mark of the language is one, and its decimal mark leaves a doubt,
 * since many people type it for thousands. Text that the app itself filled in doesn't go through here.
 */
export function readNumber(typed: string, language: ContentLanguage, limits: NumberLimits = {}): NumberReading {
  const [, digits = '', mark = '', decimals] = grouped.exec(typed.trim()) ?? []
  if (!digits) return { value: parseDecimal(typed) }
  const groups = digits.split(mark)
  const whole = Number(groups.join('').replace('−', '-') + (decimals ? `.${decimals}` : ''))
  const decimal = groups.length === 2 && decimals === undefined ? parseDecimal(digits) : null
  if (decimal === null) return { value: whole }

  const { min = -Infinity, max = Infinity, integer, usual: { least = -Infinity, most = Infinity } = {} } = limits
  const fits = (value: number) =>
    value >= Math.max(min, least) && value <= Math.min(max, most) && (!integer || Number.isInteger(value))
  if (fits(whole) !== fits(decimal)) return { value: fits(whole) ? whole : decimal }
  const looksDecimal = mark === decimalMarks[language] && !integer
  if (looksDecimal && fits(whole)) return { value: null, either: { whole, decimal } }
  return { value: looksDecimal ? decimal : whole }
}
