import { instantAt } from '@/foundation/dates/wallClock'
import { refusalFor } from '../wording/refusalFor'
import type { Workspace } from './workspace'

/** For a day or an instant as ISO 8601 writes it. Near the years 0 and 9999, reckoning with dates breaks down. */
export const isKeptYear = (date: string): boolean => /^(19|2\d)\d\d-/.test(date)

/** Whether that holds for all the dates in a value, which lie under names such as `date` and `startedAt`. */
export function isInKeptYears(value: unknown, name = ''): boolean {
  if (typeof value === 'string') return !/^date$|At$/.test(name) || isKeptYear(value)
  return (
    typeof value !== 'object' ||
    value === null ||
    Object.entries(value).every(([key, part]) => isInKeptYears(part, key))
  )
}

export function inKeptYears(workspace: Workspace, date: string): string {
  if (!isKeptYear(date))
    throw refusalFor(workspace, 422, {
      en: 'Choose a date in the years 1900 to 2999.',
      de: 'Wähle ein Datum in den Jahren 1900 bis 2999.',
    })
  return date
}

/** The instant that a request means by a date and a time on the person's clock. */
export const requestedInstant = (workspace: Workspace, { date, time }: { date: string; time: string }): string =>
  instantAt(inKeptYears(workspace, date), time, workspace.person().timezone, workspace.now.getTime())

/** A device's clock may be ahead. */
const clockTolerance = 3_600_000

export const isStillToCome = (instant: string, now: Date): boolean =>
  Date.parse(instant) > now.getTime() + clockTolerance
