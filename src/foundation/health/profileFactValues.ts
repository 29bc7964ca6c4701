/*
 * Turns stored profile facts into text: dates, amounts with units, labels of codes and the hint
 * for a value out of range. Weights are stored in kilograms and converted only for display, so
 * `unit` and `inShownUnit` must treat the same facts as weights. Locale and weight unit come in as
 * functions.
 */
import type { WeightUnit } from '@/contract/exercises/measurementPreferences'
import { profileFactRanges } from '@/contract/records/profileFactLimits'
import { type ProfileFactCode, ProfileFactValueKind } from '@/contract/records/profileFacts'
import type { CodeKeys } from '@/messages/codes/codeKeys'
import { DateFormatter } from '../dates/dateFormatter'
import { cachedNumberFormat } from '../dates/formatterCache'
import type { TextFunction } from '../formatting/textFunction'
import { unitTable } from '../units/unit'
import { cycleFactorLabelKeys, profileDietLabelKeys, profileSexLabelKeys } from './labelKeys'

/**
 * Facts without a table here are shown with their stored text.
 */
const valueLabelKeys: Partial<Record<ProfileFactCode, CodeKeys>> = {
  sex_at_birth: profileSexLabelKeys,
  dietary_pattern: profileDietLabelKeys,
  cycle_factors: cycleFactorLabelKeys,
}

/** Words the facts of a profile, for the form and for the service that prepares the page's texts. */
export class ProfileFactValues {
  private readonly dates: DateFormatter

  /**
   * The weight unit is asked for on each use, so a changed preference shows without a new
   * instance.
   */
  constructor(
    locale: () => string,
    private readonly text: TextFunction,
    private readonly weightUnit: () => WeightUnit = () => 'kg',
  ) {
    this.dates = new DateFormatter(locale)
  }

  date(value: string): string {
    // Keeps the calendar day and drops a time that may follow, so no time zone can shift it.
    return this.dates.date(value.slice(0, 10), { day: 'numeric', month: 'short', year: 'numeric' })
  }

  unit(unit: string | null): string {
    // Only the exact unit `kg` is swapped; the others keep their name, with a day or week part put
    // into words.
    if (unit === 'kg') return this.weightUnit()
    return (unit ?? '')
      .replace(/[/_]day/, ` ${this.text('common.perDay')}`)
      .replace('/week', ` ${this.text('common.perWeek')}`)
  }

  amount(value: number, unit: string | null): string {
    // Trimming removes the space left over when a fact has no unit.
    return `${this.number(this.inShownUnit(value, unit))} ${this.unit(unit)}`.trim()
  }

  /** A code that has no label is shown as it is. */
  value(code: ProfileFactCode, kind: ProfileFactValueKind, value: string): string {
    if (kind === ProfileFactValueKind.Date) return this.date(value)
    const key = valueLabelKeys[code]?.[value]
    return key ? this.text(key) : value
  }

  /** What to enter in place of a value that cannot be true. */
  expectation({ code, unit }: { code: ProfileFactCode; unit: string | null }): string {
    const range = profileFactRanges[code]
    if (!range) return this.text('profile.editor.birthOutOfRange')
    // Rounding goes inwards so that both bounds shown are themselves allowed: a bound that
    // converts to 44.1 reads 45 as a minimum and 44 as a maximum.
    return this.text('profile.editor.outOfRange', {
      min: this.number(Math.ceil(this.inShownUnit(range.min, unit))),
      max: this.number(Math.floor(this.inShownUnit(range.max, unit))),
      unit: this.unit(unit),
    })
  }

  private inShownUnit(value: number, unit: string | null): number {
    return unit === 'kg' ? unitTable.kg.convert(value, unitTable[this.weightUnit()]) : value
  }

  private number(value: number): string {
    // Shows at most one decimal, so 72.46 becomes 72.5 in a locale with a decimal point.
    return cachedNumberFormat(this.dates.language, { maximumFractionDigits: 1 }).format(value)
  }
}
