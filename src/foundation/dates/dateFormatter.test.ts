/*
 * Checks the date texts in English and German, for day keys as well as instants, including the
 * dash for unusable input and the shift of an instant into another time zone.
 */
import { expect, it } from 'vitest'
import { DateFormatter } from './dateFormatter'
import { formatShortDate, formatTimeInZone, formatWeekdayDateTime, languageTag } from './dateTime'

it('follows the current language', () => {
  let locale = 'en'
  const dates = new DateFormatter(() => locale)
  expect([dates.language, dates.date('2024-03-05')]).toEqual(['en-GB', '5 Mar 2024'])
  locale = 'de'
  expect([dates.language, dates.date('2024-03-05')]).toEqual(['de-DE', '05.03.2024'])
  // 'fr-CH' is not among the supported languages, so it is used as the language tag itself.
  locale = 'fr-CH'
  expect(dates.language).toBe('fr-CH')
})

it('shows a dash for what is no date', () => {
  const dates = new DateFormatter(() => 'en')
  expect([dates.date('soon'), dates.time(Number.NaN), dates.date('2024-02-30')]).toEqual(['-', '-', '-'])
  // A reversed range and a range with one bad end both give a single dash.
  expect([dates.dateRange('2024-03-09', '2024-03-05'), dates.dateRange('2024-03-05', 'later')]).toEqual(['-', '-'])
  expect(dates.dateRange('2024-03-05', '2024-03-09')).toMatch(/^5\s?–\s?9 Mar 2024$/)
})

it('shows an instant in the asked zone', () => {
  // Without a zone it is read as UTC: 08:30 on 6 March in Tokyo (+9), 00:30 on 6 March in Berlin
  // (+1).
  const instant = '2024-03-05 23:30:00'
  expect(new DateFormatter(() => 'en').dateTime(instant, 'Asia/Tokyo')).toBe('6 Mar, 08:30')
  expect(formatShortDate(instant, 'en')).toBe('5 Mar 2024')
  expect(formatTimeInZone(instant, 'Europe/Berlin', 'de')).toBe('00:30')
  expect(formatWeekdayDateTime(instant, 'Europe/Berlin', 'de')).toMatch(/^Mittwoch, 6\. März\D+00:30$/)
  expect(languageTag()).toBe('en-GB')
})
