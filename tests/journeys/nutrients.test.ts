/*
 * Browser journeys through the nutrition pages: a target range and the order of the markers must
 * survive a reload, and a nutrient that is switched to tracked must turn up in the list. The first
 * test edits, reloads and then reads the same target in two places; the second changes one switch
 * and reads the list it feeds.
 */
import type { Page } from 'playwright-core'
import { expect, it } from 'vitest'
import { seriousFaults } from '../kit/openKit'
import { useApp } from '../support/appUnderTest'

const app = useApp()

const card = (page: Page, name: string) => page.getByRole('article', { name, exact: true })

it('keeps an own target and the order of the markers, also after a reload', async () => {
  const page = await app().open('#/nutrition?window=30d', { bypassCSP: true })
  const averages = card(page, 'Daily averages')
  const dialog = page.getByRole('dialog')
  await averages.getByRole('link', { name: 'Protein' }).waitFor()
  expect(await seriousFaults(page)).toEqual([])

  await averages.getByRole('link', { name: 'Protein' }).click()
  await page.getByRole('button', { name: 'Edit: Protein' }).click()
  const save = dialog.getByRole('button', { name: 'Save' })
  expect(await save.isDisabled()).toBe(true)
  await dialog.getByRole('combobox').last().selectOption({ label: 'Range' })
  await dialog.getByLabel('Minimum').fill('120')
  // 90 lies below the minimum of 120, so the dialog has to object; 140 makes the range valid and
  // Save usable.
  await dialog.getByLabel('Maximum').fill('90')
  await dialog.getByText('The maximum must not be below the minimum.').waitFor()
  await dialog.getByLabel('Maximum').fill('140')
  await save.click()
  await dialog.waitFor({ state: 'hidden' })
  await page.getByText('120 to 140 g per day').first().waitFor()
  expect(await seriousFaults(page)).toEqual([])

  await page.getByRole('button', { name: 'Back' }).click()
  await averages.getByRole('button', { name: /^Markers/ }).click()
  // Home moves the marker to the front without a drag, which the first link after the reload
  // confirms.
  await dialog.getByRole('button', { name: /Iron/ }).press('Home')
  await page.keyboard.press('Escape')

  await page.reload()
  await averages.getByRole('button', { name: 'Show more' }).click()
  await averages.getByText('Target 120 to 140 g').waitFor()
  expect(await averages.getByRole('link').first().innerText()).toBe('Iron')
  // The window from the first address has to outlast the visit to Protein, the way back and the
  // reload.
  expect(page.url()).toContain('window=30d')

  await page.getByRole('link', { name: 'Today', exact: true }).click()
  await card(page, 'Nutrients').getByText('Target 120 to 140 g').waitFor()
})

it('finds a nutrient, tracks it and lists it among the tracked ones', async () => {
  const page = await app().open('#/nutrition?section=nutrients')
  await page.getByRole('link', { name: 'All nutrients' }).click()
  await page.getByRole('searchbox').fill('zinc')
  await page.getByRole('link', { name: 'Zinc' }).click()
  // The button's name follows its state, so the wait for a pressed Tracked shows that the switch
  // took effect before the page is left.
  await page.getByRole('button', { name: 'Not tracked' }).click()
  await page.getByRole('button', { name: 'Tracked', pressed: true }).waitFor()

  await page.goto(`${app().service.address}/#/nutrition?section=nutrients`)
  await page.getByRole('link', { name: 'Zinc' }).waitFor()
})
