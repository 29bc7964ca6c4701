/*
 * Supplies the short phrases from which a dosing schedule is put together.
 */
import type { MessageTree } from '../messageTree'

/**
 * The leading space in atTime is needed for appending: "daily" followed by it with 08:00 gives
 * "daily at 08:00".
 */
export const regimen = {
  asNeeded: 'As needed',
  flexibleTime: 'Time flexible',
  daily: 'daily',
  asNeededLower: 'as needed',
  selectedDays: 'on selected days',
  everyDay: 'every {day}',
  onDays: 'on {days}',
  atTime: ' at {time}',
  weekday: {
    monday: 'Mon',
    tuesday: 'Tue',
    wednesday: 'Wed',
    thursday: 'Thu',
    friday: 'Fri',
    saturday: 'Sat',
    sunday: 'Sun',
  },
} satisfies MessageTree
