/*
 * Words health values, units, dates and labels, and picks the metrics of the health page.
 * healthLabValueText takes a whole value: it handles energy per day itself, asks formatHealthValue
 * next and leaves the rest to formatWorkspaceValue. An undefined result is thus the sign that
 * another formatter has to take over. The tables hold the written form of units, the factors for
 * durations and the metrics that are shown with a time of day.
 */
import type { ContentLanguage } from '@/contract/exercises/contentLanguage'
import type { WorkspaceValue } from '@/contract/records/workspaceValue'
import type { WorkspaceBody } from '@/contract/sync/workspace'
import { keyedLabel } from '@/core/locale/keyedLabel'
import { currentMeasurementPreferences } from '@/core/locale/measurementPreferences'
import { formatWorkspaceValue } from '@/core/locale/workspaceFormatting'
import { DateFormatter } from '@/foundation/dates/dateFormatter'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import { healthMetricCodes, isHealthMetricCode } from '@/foundation/health/healthMetricCodes'
import { formatMinutes } from '@/foundation/units/formatMinutes'
import { formatNumber, withUnit } from '@/foundation/units/formatNumber'
import { measurementDisplayFor } from '@/foundation/units/measurementDisplay'
import { metricNameKeys } from '@/messages/codes/metricKeys'

export type HealthMetric = WorkspaceBody['labs'][number]

/**
 * Units that aren't listed are written as they come.
 */
const unitWords: ReadonlyMap<string, string> = new Map([
  ['celsius', '°C'],
  ['mg_dl', 'mg/dL'],
  ['percent', '%'],
  ['ml_kg_min', 'ml/kg/min'],
  ['mL/kg/min', 'ml/kg/min'],
  ['breaths_min', 'breaths/min'],
  ['mm_hg', 'mmHg'],
])

/**
 * How many minutes one unit is: 7.5 h become 450, written as 7 h 30 min. The key may be null so
 * that a missing unit can be looked up and finds nothing.
 */
const minutesInUnit: ReadonlyMap<string | null, number> = new Map([
  ['s', 1 / 60],
  ['min', 1],
  ['h', 60],
])

const timedMetrics: ReadonlySet<string> = new Set([
  'interstitial_glucose',
  'blood_glucose',
  'heart_rate',
  'systolic_blood_pressure',
  'diastolic_blood_pressure',
  'body_temperature',
])

export const showsReadingTime = (code: string): boolean => timedMetrics.has(code)

/** Undefined for what it doesn't write: a range, and every metric that is not on the health page. */
export function formatHealthValue(
  code: string,
  value: number | null,
  unit: string | null,
  locale: ContentLanguage,
  lower: number | null = null,
  upper: number | null = null,
): string | undefined {
  if (value === null || !isHealthMetricCode(code)) return undefined
  // A missing bound counts as equal to the value, so 61 with bounds of 61 and 61 is still a single
  // value.
  if ((lower ?? value) !== value || (upper ?? value) !== value) return undefined
  if (code === 'skin_temperature_deviation' && (unit === 'delta_celsius' || unit === 'Δ°C')) {
    // The sign tells a deviation from a temperature: 0.123 becomes +0.12 °C.
    return `${formatNumber(locale, value, { maximumFractionDigits: 2, signDisplay: 'exceptZero' })} °C`
  }
  if (code === 'step_count') return formatNumber(locale, value, { maximumFractionDigits: 0 })
  const minutes = minutesInUnit.get(unit)
  // A duration in an unknown unit has no factor and ends up below as a plain number with its unit.
  if (minutes && (code === 'sleep_duration' || code === 'high_stress_duration')) return formatMinutes(value * minutes)
  const number = formatNumber(locale, value, { maximumFractionDigits: 1 })
  return unit === 'score' || !unit ? number : withUnit(number, unitWords.get(unit) ?? unit)
}

export function healthLabValueText(
  code: string,
  value: WorkspaceValue,
  locale: ContentLanguage,
  text?: TextFunction,
): string {
  // The label of the unit comes from text, so a caller without it gets the ordinary wording.
  if (text && (value.unit === 'kcal_day' || value.unit === 'kcal/day')) {
    const display = measurementDisplayFor(value.unit, currentMeasurementPreferences(), code)
    const unitLabel = text('card.ui.value.unit.kcal_day')
    return display.value(locale, { ...value, metricCode: code }, { estimated: true, unitLabel }) ?? ''
  }
  return (
    formatHealthValue(code, value.value, value.unit, locale, value.lower, value.upper) ??
    formatWorkspaceValue(value, code, locale)
  )
}

export const formatReadingDate = (instant: string, code: string, locale: string, timeZone: string): string =>
  new DateFormatter(() => locale).date(instant, {
    dateStyle: 'medium',
    ...(showsReadingTime(code) && { timeStyle: 'short' }),
    timeZone,
  })

/**
 * A step count has no unit, and for basal_metabolic_rate the caller's wording wins over the stored
 * unit.
 */
export function readingUnitLabel(code: string, unit: string, kilocaloriesPerDay: string): string | undefined {
  if (code === 'step_count') return undefined
  return code === 'basal_metabolic_rate' ? kilocaloriesPerDay : (unitWords.get(unit) ?? unit)
}

export const healthMetricLabel = (code: string, fallback: string, text: TextFunction): string =>
  keyedLabel(text, metricNameKeys, code, fallback)

/**
 * Follows the order of healthMetricCodes and not that of the labs, and drops metrics outside that
 * list. Without a body the result is empty.
 */
export const orderedHealthLabs = (body: Pick<WorkspaceBody, 'labs'> | null | undefined): HealthMetric[] =>
  healthMetricCodes.flatMap((code) => body?.labs.filter((lab) => lab.code === code) ?? [])

/**
 * A range without a single value counts through its lower bound.
 */
export const hasLatestValue = ({ latest: { value } }: HealthMetric): boolean =>
  value.value !== null || value.lower !== null
