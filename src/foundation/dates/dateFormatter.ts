/*
 * Turns day keys and instants into text in the language that is current at each call. Single
 * values pass through `format`, which treats a plain day differently from an instant and gives a
 * dash for what is no date; ranges accept day keys only.
 */
import { contentLanguages, supportedLanguages } from '@/contract/exercises/contentLanguage'
import { cachedDateTimeFormat } from './formatterCache'
import { isDayKey, noonOf, parseInstant, type DateValue } from './instants'

const invalid = '-'

export class DateFormatter {
  /** The locale is a language code or a language tag. */
  constructor(private readonly locale: () => string) {}

  /**
   * The locale is asked for each time, so a change of language needs no new formatter. A supported
   * code maps to its tag, as 'en' to 'en-GB'; anything else is passed on as a tag.
   */
  get language(): string {
    const locale = this.locale()
    const supported = supportedLanguages.find((language) => language === locale)
    return supported === undefined ? locale : contentLanguages[supported].languageTag
  }

  parse(value: DateValue): Date {
    return parseInstant(value)
  }

  format(value: DateValue, options: Intl.DateTimeFormatOptions = {}): string {
    const isDay = isDayKey(value)
    const date = isDay ? noonOf(value) : parseInstant(value)
    // Checked first, because `Intl.DateTimeFormat` throws a `RangeError` on an invalid date.
    if (Number.isNaN(date.getTime())) return invalid
    // A day shows its own date, whatever zone the caller asks for.
    return cachedDateTimeFormat(this.language, isDay ? { ...options, timeZone: 'UTC' } : options).format(date)
  }

  date(value: DateValue, options: Intl.DateTimeFormatOptions = { dateStyle: 'medium' }): string {
    return this.format(value, options)
  }

  dateRange(fromDayKey: string, throughDayKey: string): string {
    // Day keys start with the year and are zero-padded, so comparing them as text orders them by
    // date. Equal days pass.
    if (!isDayKey(fromDayKey) || !isDayKey(throughDayKey) || fromDayKey > throughDayKey) return invalid
    const format = cachedDateTimeFormat(this.language, {
      day: 'numeric',
      month: 'short',
      year: 'numeric',
      timeZone: 'UTC',
    })
    // `formatRange` writes shared parts once: 5 to 9 March 2024 becomes '5 – 9 Mar 2024'.
    return format.formatRange(noonOf(fromDayKey), noonOf(throughDayKey))
  }

  time(value: DateValue, options: Intl.DateTimeFormatOptions = { hour: '2-digit', minute: '2-digit' }): string {
    return this.format(value, options)
  }

  /**
   * With no zone given, an instant shows in the runtime's own zone.
   */
  dateTime(value: DateValue, timeZone?: string): string {
    return this.format(value, { month: 'short', day: 'numeric', hour: '2-digit', minute: '2-digit', timeZone })
  }
}
