/*
 * Offers date texts as plain functions for callers that name the locale themselves. Each one
 * builds a `DateFormatter` fixed to that locale and differs only in its options and time zone, so
 * day keys and invalid values are treated as they are there.
 */
import { ContentLanguage, contentLanguages } from '@/contract/exercises/contentLanguage'
import { DateFormatter } from './dateFormatter'
import type { DateValue } from './instants'

const datesIn = (locale: ContentLanguage) => new DateFormatter(() => locale)

const weekdayDate = { weekday: 'long', day: 'numeric', month: 'long' } as const
const clockTime = { hour: '2-digit', minute: '2-digit' } as const

export const languageTag = (locale: ContentLanguage = ContentLanguage.En): string =>
  contentLanguages[locale].languageTag

/**
 * Falls back to UTC, unlike the functions below, which use the runtime's zone when none is given.
 */
export const formatShortDate = (instant: DateValue, locale: ContentLanguage, timeZone = 'UTC'): string =>
  datesIn(locale).format(instant, { day: 'numeric', month: 'short', year: 'numeric', timeZone })

/**
 * Takes no zone: a day key keeps its own date, while an instant may fall on a different date
 * depending on the runtime's zone.
 */
export const formatWeekdayDate = (date: DateValue, locale: ContentLanguage): string =>
  datesIn(locale).format(date, weekdayDate)

export const formatTimeInZone = (instant: DateValue, timeZone: string | undefined, locale: ContentLanguage): string =>
  datesIn(locale).format(instant, { ...clockTime, timeZone })

export const formatWeekdayDateTime = (
  instant: DateValue,
  timeZone: string | undefined,
  locale: ContentLanguage,
): string => datesIn(locale).format(instant, { ...weekdayDate, ...clockTime, timeZone })
