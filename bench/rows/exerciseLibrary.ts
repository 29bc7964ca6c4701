/*
 * Measures the first render of the exercise library and the work after one typed letter, with and
 * without filters. The filters are part of the address, so they are set before the measured work
 * begins. Each run gets a new page, so each measured letter is the first on its page.
 */
import type { Page } from 'playwright-core'
import type { Cost } from '../cost'
import { firstRenderTime, workTime } from '../firstRender'

const allFilters = 'muscle=quadriceps&muscleRole=supporting&equipment=barbell&area=upper_legs&difficulty=intermediate'

const typeLetter = (page: Page) =>
  page.evaluate(() => {
    const field = document.querySelector<HTMLInputElement>('.filter-bar input')
    if (!field) throw new Error('The library has no search field.')
    field.value += 's'
    // Setting the value from a script fires no event, so listeners hear of the letter only through
    // this one.
    field.dispatchEvent(new Event('input'))
    return new Promise((shown) => requestAnimationFrame(() => setTimeout(shown)))
  })

export default async function (): Promise<Cost[]> {
  return [
    {
      what: 'First render of the exercise library',
      value: await firstRenderTime('/exercises', '.catalogue-category'),
      unit: 'ms',
      aim: 50,
    },
    {
      what: 'One typed letter in the library, with all filters on',
      value: await workTime(`/exercises?${allFilters}`, typeLetter),
      unit: 'ms',
      aim: 16,
    },
    {
      what: 'The first typed letter without filters, which opens everything',
      value: await workTime('/exercises', typeLetter),
      unit: 'ms',
    },
  ]
}
