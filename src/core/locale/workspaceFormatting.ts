/*
 * Turns workspace values, dates and times into text for display. Values go through the measurement
 * display that fits their unit and the current preferences; dates and times go through a date
 * formatter made anew for each call. The language is a plain argument with English as the
 * fallback, so a caller that wants another one must pass it.
 */
import { ContentLanguage, contentLanguages } from '@/contract/exercises/contentLanguage'
import type { WorkspaceValue } from '@/contract/records/workspaceValue'
import { DateFormatter } from '@/foundation/dates/dateFormatter'
import type { DateValue } from '@/foundation/dates/instants'
import { measurementDisplayFor } from '@/foundation/units/measurementDisplay'
import { currentMeasurementPreferences } from './measurementPreferences'

const datesIn = (locale: ContentLanguage | undefined) =>
  new DateFormatter(() => contentLanguages[locale ?? ContentLanguage.En].languageTag)

/** A value with its unit as the person likes it; empty without a value. */
export function formatWorkspaceValue(
  value: WorkspaceValue | null | undefined,
  metricCode?: string | null,
  locale: ContentLanguage = ContentLanguage.En,
  isLeast = false,
): string {
  if (!value) return ''
  const display = measurementDisplayFor(value.unit, currentMeasurementPreferences(), metricCode)
  // The `metricCode` argument replaces one that the value may carry, even when it is undefined.
  return display.value(locale, { ...value, metricCode }, { estimated: true, isLeast }) ?? ''
}

export const formatWorkspaceDate = (date: DateValue, locale?: ContentLanguage): string =>
  datesIn(locale).date(date, { weekday: 'long', day: 'numeric', month: 'short', year: 'numeric' })

/**
 * Without a time zone the time is in UTC, not in that of the device.
 */
export const formatWorkspaceTime = (instant: DateValue, locale?: ContentLanguage, timeZone = 'UTC'): string =>
  datesIn(locale).time(instant, { hour: '2-digit', minute: '2-digit', timeZone })
