/*
 * Writes a value, its range or a target as text with a unit. Numbers take one of two paths:
 * durations that are worth splitting go through formatMinutes, the rest is rounded by metric and
 * unit and then formatted for the locale. A target is first turned into a value or a range,
 * written the same way, and then given the sign or word of its operator.
 */
import type { ContentLanguage } from '@/contract/exercises/contentLanguage'
import { ThresholdOperator } from '@/contract/records/target'
import { needAndLimit } from '@/foundation/targets/targetEvaluation'
import { displayPrecision, intervalFractionDigits, roundForDisplay, roundLeast } from './displayPrecision'
import { formatMinutes } from './formatMinutes'
import { formatNumber, withUnit } from './formatNumber'

type Amount = number | null | undefined

export interface MetricValue {
  readonly value?: Amount
  readonly lower?: Amount
  readonly upper?: Amount
  readonly unit?: string | null
  readonly metricCode?: string | null
}

export interface MetricValueOptions {
  /** Takes the fraction digits from the width of the range. */
  readonly estimated?: boolean
  readonly maximumFractionDigits?: number
  /** Shown in place of the unit; an empty one shows none. */
  readonly unitLabel?: string
  readonly rangeJoin?: string
  /** Of a sum that is known only in part: says so, and rounds down. */
  readonly isLeast?: boolean
}

const minutesPerUnit = new Map([
  ['min', 1],
  ['h', 60],
])

/** The value, or its range where both ends are known and differ; nothing without a number. */
export function formatMetricValue(
  locale: ContentLanguage,
  { value, lower, upper, unit, metricCode }: MetricValue,
  options: MetricValueOptions = {},
): string | undefined {
  // Stands in when the range has an open end or closes through rounding; a lone upper of 4 reads
  // 4.
  const point = value ?? lower ?? upper
  if (typeof point !== 'number') return undefined
  const range = typeof lower === 'number' && typeof upper === 'number' ? [lower, upper] : undefined
  const unitText = options.unitLabel ?? unit
  const join = options.rangeJoin === undefined ? '–' : ` ${options.rangeJoin} `
  const { isLeast = false } = options
  const sign = isLeast ? '≥ ' : ''

  // A label that differs from the unit replaces it as text, so a split into h and min, which
  // brings its own units, is skipped.
  const minutes = unitText === unit ? minutesPerUnit.get(unit ?? '') : undefined
  // Hours are converted whatever their size, so 0.5 h reads 30 min. Minutes need an end that
  // rounds to 60 or more; 45 min goes on as a plain number.
  if (
    minutes !== undefined &&
    (unit === 'h' || (range ?? [point]).some((shown) => Math.round(Math.abs(shown)) >= 60))
  ) {
    // formatMinutes rounds to the nearest minute, which would turn 75.9 into 76 and claim more
    // than is known.
    const whole = isLeast ? Math.floor : (length: number) => length
    // The Set drops an end that reads the same: 60 to 60.3 min is written as 1 h once.
    return sign + [...new Set((range ?? [point]).map((shown) => formatMinutes(whole(shown * minutes))))].join(join)
  }

  // A number of digits that the caller sets wins over the width of the range.
  const digits = options.maximumFractionDigits ?? (options.estimated ? intervalFractionDigits(lower, upper) : undefined)
  const precision = displayPrecision(unit, metricCode)
  // The step of the metric caps the digits. Without a request at most one is shown, even for a
  // distance in km, whose step is 0.001.
  const maximumFractionDigits = precision === undefined ? digits : Math.min(digits ?? 1, Math.max(0, -precision))
  // The lower bound is cut at the digits that will be shown; otherwise formatting could round it
  // up again, such as 10.6 to 11 at no digits.
  const text = (shown: number) =>
    formatNumber(
      locale,
      isLeast
        ? roundLeast(shown, unit, metricCode, maximumFractionDigits ?? 1)
        : roundForDisplay(shown, unit, metricCode),
      { maximumFractionDigits },
    )

  // The ends are compared as written text, not as numbers.
  const ends = new Set(range?.map(text))
  return sign + withUnit(ends.size === 2 ? [...ends].join(join) : text(point), unitText)
}

export interface ShownTarget {
  readonly operator: ThresholdOperator
  readonly value?: Amount
  readonly lowerValue?: Amount
  readonly upperValue?: Amount
  readonly unit?: string | null
  readonly metricCode?: string | null
}

export interface TargetWords {
  readonly rangeJoin?: string
  readonly minimum?: string
  readonly maximum?: string
}

export interface TargetTextOptions {
  readonly words?: TargetWords
  readonly maximumFractionDigits?: number
  readonly unitLabel?: string
}

export function formatTargetText(
  locale: ContentLanguage,
  { operator, value, lowerValue, upperValue, unit, metricCode }: ShownTarget,
  { words = {}, maximumFractionDigits, unitLabel }: TargetTextOptions = {},
): string {
  const both = needAndLimit({ operator, value, upperValue })
  const isRange =
    operator === ThresholdOperator.Range && typeof lowerValue === 'number' && typeof upperValue === 'number'
  // Without both ends a range falls back to the one number it has.
  const shown = both
    ? { lower: both.need, upper: both.limit }
    : isRange
      ? { lower: lowerValue, upper: upperValue }
      : { value: value ?? lowerValue ?? upperValue }
  const text = formatMetricValue(
    locale,
    { ...shown, unit, metricCode },
    { maximumFractionDigits, unitLabel, rangeJoin: words.rangeJoin },
  )
  if (text === undefined) return '-'
  // A need with a limit is already written as a range, and ≥ or ≤ would fit only one of its ends.
  if (both) return text
  if (operator === ThresholdOperator.Maximum) return `${words.maximum ?? '≤'} ${text}`
  if (operator === ThresholdOperator.Minimum) return `${words.minimum ?? '≥'} ${text}`
  return text
}
