/*
 * Exercises the formatter against an account whose language, time zone and units change while the
 * formatter lives on. The same instance must follow each change, since its inputs are functions
 * that read the account again on every call.
 */
import { expect, it } from 'vitest'
import type { ContentLanguage } from '@/contract/exercises/contentLanguage'
import { defaultMeasurementPreferences, type MeasurementPreferences } from '@/contract/exercises/measurementPreferences'
import { Formatter } from './formatter'

const words: Record<string, string> = {
  'common.rangeJoin': 'to',
  'common.perDay': 'per day',
  'common.perWeek': 'per week',
}

/**
 * Tests change the returned account in place; the functions given to the formatter close over that
 * object, so no new formatter is needed.
 */
function setUp() {
  const account: { locale: ContentLanguage; preferences: MeasurementPreferences; timeZone: string | undefined } = {
    locale: 'en',
    preferences: defaultMeasurementPreferences,
    timeZone: 'Asia/Tokyo',
  }
  const formatter = new Formatter(
    () => account.locale,
    (key) => words[key] ?? key,
    (_code, fallback) => fallback,
    undefined,
    () => account.preferences,
    () => account.timeZone,
  )
  return { account, formatter }
}

it('shows dates and times in the zone of the account, and days as they are', () => {
  const { account, formatter } = setUp()
  // In Tokyo, nine hours ahead, this is already 08:30 on 6 March; in Los Angeles it is still the
  // afternoon of the 5th.
  const instant = '2024-03-05T23:30:00Z'
  expect([formatter.date(instant), formatter.time(instant)]).toEqual(['6 Mar 2024', '08:30'])
  expect(formatter.date(instant, { dateStyle: 'medium', timeZone: 'UTC' })).toBe('5 Mar 2024')
  // A bare day has no time to shift, so the zone of the account must not move it to a neighbouring
  // date.
  expect(formatter.date('2024-03-05')).toBe('5 Mar 2024')
  account.timeZone = 'America/Los_Angeles'
  account.locale = 'de'
  expect([formatter.date(instant), formatter.number(1234.5), formatter.localeTag]).toEqual([
    '05.03.2024',
    '1.234,5',
    'de-DE',
  ])
})

it('writes a range of equal texts once', () => {
  const { formatter } = setUp()
  expect([formatter.range('5 Mar', '9 Mar'), formatter.range('5 Mar', '5 Mar')]).toEqual(['5 Mar to 9 Mar', '5 Mar'])
})

it('writes targets in the units of the person, with their period when asked', () => {
  const { account, formatter } = setUp()
  const energy = { operator: 'minimum', value: 2000, unit: 'kcal', metricCode: 'energy' } as const
  expect(formatter.target({ ...energy, period: 'day' }, true)).toBe('≥ 2,000 kcal per day')
  expect(formatter.target({ ...energy, period: 'day' })).toBe('≥ 2,000 kcal')
  // Only day and week have a wording; a phase adds nothing even when the period is asked for.
  expect(formatter.target({ ...energy, period: 'phase' }, true)).toBe('≥ 2,000 kcal')
  account.preferences = { ...defaultMeasurementPreferences, weightUnit: 'lb' }
  const weight = { operator: 'range', lowerValue: 70, upperValue: 75, unit: 'kg', metricCode: 'weight' } as const
  // Both limits are converted, 70 kg to 154.32 and 75 kg to 165.35, and the unit is written once
  // after the second.
  expect(formatter.target(weight)).toBe('154.32 to 165.35 lb')
  expect(formatter.target({ operator: 'exact', value: null, unit: 'kg' })).toBe('-')
})
