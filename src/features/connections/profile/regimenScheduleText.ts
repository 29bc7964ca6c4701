/*
 * Puts a regimen's dose, weekdays and time of day into short translated phrases. The two methods
 * do not call each other: a text from `frequency` can be handed to `summary`, which leaves out the
 * parts that are missing.
 */
import type { TextFunction } from '@/foundation/formatting/textFunction'

const weekdays = ['monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday', 'sunday'] as const

/** When a medication or a supplement is taken, in one line. */
export class RegimenScheduleText {
  constructor(
    private readonly text: TextFunction,
    private readonly languageTag: string,
  ) {}

  /** Monday is 1. */
  frequency(numbers: readonly number[]): string {
    // Filtering the fixed list instead of the input gives week order and drops repeats and numbers
    // outside 1 to 7: [3, 1, 3] becomes Monday, Wednesday.
    const names = weekdays
      .filter((_, index) => numbers.includes(index + 1))
      .map((weekday) => this.text(`regimen.weekday.${weekday}`))
    const [day, ...others] = names
    if (!day) return this.text('regimen.selectedDays')
    if (others.length === 0) return this.text('regimen.everyDay', { day })
    if (names.length === weekdays.length) return this.text('regimen.daily')
    return this.text('regimen.onDays', { days: new Intl.ListFormat(this.languageTag).format(names) })
  }

  summary(dose: string | null, frequency: string | null, localTime: string | null): string {
    // The text for the time brings its own blank.
    const time = localTime ? this.text('regimen.atTime', { time: localTime }) : ''
    return [dose, frequency].filter(Boolean).join(' ') + time
  }
}
