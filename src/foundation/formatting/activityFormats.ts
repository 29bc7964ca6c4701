/*
 * Turns raw activity figures in metres and seconds into display text, and picks the message keys
 * for activity titles and speed labels. Numbers are converted to the chosen unit first, then
 * rounded, and only then split into sixties. Distance, pace and hours share one text for a missing
 * value, while elapsed seconds require a number.
 */
import type { SpeedDisplay } from '@/contract/endurance/sports'
import type { DistanceUnit } from '@/contract/exercises/measurementPreferences'
import { formatZonedTime } from '@/foundation/dates/dayKeys'
import { inSixties } from '@/foundation/timing/inSixties'
import { MeasurementDisplay } from '@/foundation/units/measurementDisplay'
import { unitTable } from '@/foundation/units/unit'
import { keyFromCode, type MessageKey } from '@/messages/messageKey'
import type { Formatter } from './formatter'
import type { TextFunction } from './textFunction'

type Formatting = Pick<Formatter, 'locale' | 'text' | 'measurements'>

const noData = ({ text }: Formatting) => text('movement.insights.noData')

export function formatDistance(
  metres: number | null,
  formatting: Formatting,
  unit: DistanceUnit = formatting.measurements().distanceUnit,
  digits = 1,
): string {
  const display = MeasurementDisplay.physical(unitTable.m, unitTable[unit])
  return display.value(formatting.locale(), { value: metres }, digits) ?? noData(formatting)
}

export function formatPace(
  secondsPerKilometre: number | null,
  formatting: Formatting,
  unit: DistanceUnit = formatting.measurements().distanceUnit,
): string {
  if (secondsPerKilometre === null) return noData(formatting)
  // A longer unit takes proportionally more time: 307 s/km times 1.609 km per mile is about 494 s,
  // written as 8:14 /mi.
  const seconds = secondsPerKilometre * unitTable[unit].convert(1, unitTable.km)
  return `${inSixties(Math.round(seconds))} /${unit}`
}

/**
 * Rounds to whole minutes before splitting them into hours: 3599 s is 59.98 minutes, so 60, shown
 * as 1:00. Anything under 30 s shows as 0:00.
 */
export const formatHoursMinutes = (seconds: number | null, formatting: Formatting): string =>
  seconds === null ? noData(formatting) : inSixties(Math.round(seconds / 60))

export const formatElapsedSeconds = (seconds: number): string => inSixties(Math.round(seconds))

function partOfDay(hour: number) {
  // Night wraps around midnight, so it is tested first; the later checks then need only an upper
  // limit.
  if (hour < 5 || hour >= 22) return 'night'
  if (hour < 12) return 'morning'
  return hour < 17 ? 'afternoon' : 'evening'
}

/** "Morning run": what an activity without a title of its own is called. */
export function enduranceTimeOfDayTitle(
  activity: { readonly sport: string },
  instant: string | Date,
  timeZone: string,
  text: TextFunction,
): string {
  // The hour is read in the given zone, not that of the device, so the title fits the place of the
  // activity.
  const hour = Number(formatZonedTime(instant, timeZone).slice(0, 2))
  return text(keyFromCode(`endurance.titles.${activity.sport}.${partOfDay(hour)}`))
}

const paceKinds = { overall: '', average: 'Average', current: 'Current' } as const

/**
 * Only the speed display gets speed keys; the others, swim_pace among them, share the pace keys.
 */
export const paceLabelKey = (
  { speedDisplay }: { readonly speedDisplay: SpeedDisplay },
  kind: keyof typeof paceKinds = 'overall',
): MessageKey => `endurance.${speedDisplay === 'speed' ? 'speed' : 'pace'}${paceKinds[kind]}`
