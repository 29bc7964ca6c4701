/*
 * Binds the language, units, time zone and texts of an account to the functions that write dates,
 * numbers, measurements and targets. Nothing is cached here: each call reads the getters again and
 * passes the current values on. Dates need the full language tag, while numbers and measurements
 * take the short language code.
 */
import { contentLanguages, type ContentLanguage } from '@/contract/exercises/contentLanguage'
import { defaultMeasurementPreferences, type MeasurementPreferences } from '@/contract/exercises/measurementPreferences'
import { TargetPeriod } from '@/contract/records/target'
import type { QuantityKind } from '@/contract/records/vocabulary'
import { DateFormatter } from '@/foundation/dates/dateFormatter'
import type { DateValue } from '@/foundation/dates/instants'
import type { ShownTarget } from '@/foundation/units/formatMetricValue'
import { formatNumber } from '@/foundation/units/formatNumber'
import { measurementDisplayFor, type MeasurementDisplay } from '@/foundation/units/measurementDisplay'
import type { TextFunction } from './textFunction'

/** Everything a screen needs to write a value. All inputs are getters, so it follows each change of them. */
export class Formatter {
  /**
   * The arrow function delays reading the locale until a date is written. Passing the tag itself
   * would fix the language at construction.
   */
  readonly dates = new DateFormatter(() => this.localeTag)

  constructor(
    readonly locale: () => ContentLanguage,
    readonly text: TextFunction,
    readonly metricLabel: (metricCode: string, fallback: string) => string,
    readonly label: (key: string, fallback: string) => string = (_key, fallback) => fallback,
    readonly measurements: () => Readonly<MeasurementPreferences> = () => defaultMeasurementPreferences,
    /** The time zone of the account; that of the device while none is known. */
    readonly timeZone: () => string | undefined = () => undefined,
  ) {}

  get localeTag(): string {
    return contentLanguages[this.locale()].languageTag
  }

  measurement(
    unitCode: string | null | undefined,
    code?: string | null,
    kind?: QuantityKind | null,
  ): MeasurementDisplay {
    // The display gets the preferences as they are at this call, so ask for a new one after a
    // change of units instead of keeping an old one.
    return measurementDisplayFor(unitCode, this.measurements(), code, kind)
  }

  number(value: number, options?: Intl.NumberFormatOptions): string {
    return formatNumber(this.locale(), value, options)
  }

  date(value: DateValue, options: Intl.DateTimeFormatOptions = { dateStyle: 'medium' }): string {
    // Options come last, so a zone given by the caller beats that of the account. They also
    // replace the default as a whole: passing only a timeZone drops the medium date style, so the
    // caller must name both.
    return this.dates.date(value, { timeZone: this.timeZone(), ...options })
  }

  /** Joins two texts that are already formatted. */
  range(from: string, through: string): string {
    // The comparison is between finished texts, so two different instants that are written as the
    // same day collapse into one.
    return from === through ? from : `${from} ${this.text('common.rangeJoin')} ${through}`
  }

  time(value: DateValue): string {
    // Takes no options, unlike date, so a time is always in the zone of the account where one is
    // known.
    return this.dates.time(value, { hour: '2-digit', minute: '2-digit', timeZone: this.timeZone() })
  }

  target(target: ShownTarget & { readonly period?: TargetPeriod | null }, withPeriod = false): string {
    const words = { rangeJoin: this.text('common.rangeJoin') }
    // Limits and unit are written together by the display, which takes its joining word from here
    // because it has no access to the messages.
    const text = this.measurement(target.unit).target(this.locale(), target, words)
    if (withPeriod && target.period === TargetPeriod.Day) return `${text} ${this.text('common.perDay')}`
    if (withPeriod && target.period === TargetPeriod.Week) return `${text} ${this.text('common.perWeek')}`
    // A phase, a missing period and a call without withPeriod all end here with the bare target.
    return text
  }
}
