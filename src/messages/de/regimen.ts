/*
 * Supplies the German pieces from which an intake schedule is put together.
 */
import type { MessageTree } from '../messageTree'

/**
 * atTime starts with a space on purpose, because it is appended to a day phrase: "jeden Mo" plus "
 * um 08:00" gives "jeden Mo um 08:00". Trimming it would join the words. The lowercase variants
 * fit inside a sentence.
 */
export const regimen: MessageTree = {
  asNeeded: 'Bei Bedarf',
  flexibleTime: 'Zeit frei wählbar',
  daily: 'täglich',
  asNeededLower: 'bei Bedarf',
  selectedDays: 'an ausgewählten Tagen',
  everyDay: 'jeden {day}',
  onDays: 'am {days}',
  atTime: ' um {time}',
  weekday: {
    monday: 'Mo',
    tuesday: 'Di',
    wednesday: 'Mi',
    thursday: 'Do',
    friday: 'Fr',
    saturday: 'Sa',
    sunday: 'So',
  },
}
