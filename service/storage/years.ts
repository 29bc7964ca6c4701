import { instantAt } from '@/foundation/dates/wallClock'
import { Refusal } from '../http/refusal'

/** For a day or an instant as ISO 8601 writes it. Near the years 0 and 9999, reckoning with dates breaks down. */
export const isKeptYear = (date: string): boolean => /^(19|2\d)\d\d-/.test(date)

export function inKeptYears(date: string): string {
  if (!isKeptYear(date)) throw new Refusal(422, 'Choose a date in the years 1900 to 2999.')
  return date
}

/** The instant that a request means by a date and a time on the person's clock. */
export const requestedInstant = ({ date, time }: { date: string; time: string }, timezone: string): string =>
  instantAt(inKeptYears(date), time, timezone)

/** A device's clock may be ahead. */
const clockTolerance = 3_600_000

export const isStillToCome = (instant: string, now: Date): boolean =>
  Date.parse(instant) > now.getTime() + clockTolerance
