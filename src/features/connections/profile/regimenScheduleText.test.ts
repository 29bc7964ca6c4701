/*
 * Checks the wording of a regimen schedule in English: the frequency made from weekday numbers,
 * and the summary line joined from its parts.
 */
import { expect, it } from 'vitest'
import { loadLocaleMessages } from '@/core/locale/localisation'
import { text } from '@/core/locale/textAccess'
import { RegimenScheduleText } from './regimenScheduleText'

// Has to finish before the table below is built, since its expected texts are looked up right
// there.
await loadLocaleMessages('en')
const schedule = new RegimenScheduleText(text, 'en-GB')

// Days run from 1 for Monday to 7 for Sunday. They are sorted, duplicates count once, and 0 and 8
// lead to the general wording.
it.each([
  [[5, 1, 3], text('regimen.onDays', { days: 'Mon, Wed and Fri' })],
  [[7, 7], text('regimen.everyDay', { day: 'Sun' })],
  [[1, 2, 3, 4, 5, 6, 7], text('regimen.daily')],
  [[0, 8], text('regimen.selectedDays')],
])('words the weekdays %j', (weekdays, words) => expect(schedule.frequency(weekdays)).toBe(words))

it('joins what is known with single blanks', () => {
  expect(schedule.summary('1 tablet', 'daily', '08:10')).toBe('1 tablet daily at 08:10')
  expect(schedule.summary(null, 'daily', null)).toBe('daily')
})
