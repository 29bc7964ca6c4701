import { spreadWeekdays } from './sessionDates'

/** As people write them in the app's languages, from Monday on. */
const names = [
  /^(mo|mon|mondays?|montags?)$/,
  /^(di|tues?|tuesdays?|dienstags?)$/,
  /^(mi|wed|wednesdays?|mittwochs?)$/,
  /^(do|thu|thurs?|thursdays?|donnerstags?)$/,
  /^(fr|fri|fridays?|freitags?)$/,
  /^(sa|sat|saturdays?|samstags?|sonnabends?)$/,
  /^(so|sun|sundays?|sonntags?)$/,
]
const groups: readonly (readonly [RegExp, readonly number[]])[] = [
  [/^(weekends?|wochenenden?)$/, [6, 7]],
  [/^(weekdays?|workdays?|werktags?|werktagen?|wochentags?)$/, [1, 2, 3, 4, 5]],
]
const through = /^\P{L}*(\p{L}+)\s*(?:-|–|to|through|until|bis)\s*(\p{L}+)\P{L}*$/u
const exclusion = /\b(not?|never|except|nie|nicht|kein\w*|au(ß|ss)er)\b/

const weekdayNamed = (word: string) => names.findIndex((name) => name.test(word)) + 1

/** The weekdays that somebody's own words name, Monday being 1. What names those that don't suit names none. */
export function weekdaysIn(entries: readonly string[]): number[] {
  const days = entries.flatMap((entry) => {
    const text = entry.toLowerCase()
    if (exclusion.test(text)) return []
    const [from = 0, until = 0] = (through.exec(text)?.slice(1) ?? []).map(weekdayNamed)
    if (from && until) {
      return Array.from({ length: ((until - from + 7) % 7) + 1 }, (_, index) => ((from - 1 + index) % 7) + 1)
    }
    return (text.match(/\p{L}+/gu) ?? []).flatMap(
      (word) => groups.find(([name]) => name.test(word))?.[1] ?? (weekdayNamed(word) || []),
    )
  })
  return [...new Set(days)].sort((a, b) => a - b)
}

/** Every choice of so many of the next seven days. */
function choices(count: number, from = 0): number[][] {
  if (count === 0) return [[]]
  return Array.from({ length: Math.max(0, 7 - from) }, (_, index) => from + index).flatMap((first) =>
    choices(count - 1, first + 1).map((rest) => [first, ...rest]),
  )
}

/**
 * Training days from the given weekday on, on as many of the preferred ones as the rest between them allows; without a
 * preference they are spread as usual.
 */
export function suitedWeekdays(
  start: number,
  sessions: number,
  consecutive: boolean,
  preferred: readonly number[],
): number[] {
  const usual = spreadWeekdays(start, sessions, consecutive)
  const rests = (days: readonly number[]) => consecutive || !days.some((day) => days.includes((day % 7) + 1))
  const suited = (days: readonly number[]) => days.filter((day) => preferred.includes(day)).length
  return choices(usual.length)
    .map((offsets) => offsets.map((offset) => ((start - 1 + offset) % 7) + 1))
    .filter(rests)
    .reduce((best, days) => (suited(days) > suited(best) ? days : best), usual)
}
