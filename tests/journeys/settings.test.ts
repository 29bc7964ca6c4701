/*
 * Checks the settings from the user's side: that choices last, that failed saves are undone on the
 * page, and that the ways to the settings work. Select values are read through two small helpers,
 * one finding a field by its exact label and one reading its value. A further test goes through
 * several pages in both languages and both themes, looking for accessibility faults and sideways
 * overflow. The last one edits the same profile entry on two devices, one of them offline for a
 * while.
 */
import type { Locator, Page } from 'playwright-core'
import { expect, it } from 'vitest'
import { useApp } from '../support/appUnderTest'
import { picture } from '../support/browser'
import { hasFocus, seriousFaults } from '../kit/openKit'

const app = useApp()

const choice = (page: Page, label: string) => page.getByLabel(label, { exact: true })
/**
 * Gives false for anything but a select element, so a wrong match fails the comparison instead of
 * passing as an empty value.
 */
const chosen = (select: Locator) => select.evaluate((element) => element instanceof HTMLSelectElement && element.value)

it('keeps the language, the appearance and the units', async () => {
  const page = await app().open('#/account')
  const pounds = choice(page, 'Weight')
  await pounds.focus()
  await pounds.selectOption('lb')
  // Saving must not take the focus away from the field that was just changed.
  await expect.poll(() => hasFocus(pounds)).toBe(true)
  await choice(page, 'Distance').selectOption('mi')
  await expect.poll(() => choice(page, 'Climbing grades').isEnabled()).toBe(true)
  await choice(page, 'Climbing grades').selectOption({ index: 1 })
  // The second option is taken whatever it is, and its value is remembered for the comparison
  // after the reload.
  const scale = await chosen(choice(page, 'Climbing grades'))
  await choice(page, 'Appearance').selectOption('dark')
  // The language comes last, because the English labels used above no longer match once it has
  // changed.
  await choice(page, 'Language').selectOption('de')
  await page.getByRole('heading', { name: 'Einstellungen' }).waitFor()

  await page.reload()
  await page.getByRole('heading', { name: 'Einstellungen' }).waitFor()
  const labels = ['Sprache', 'Darstellung', 'Gewicht', 'Strecke', 'Höhe', 'Klettergrade']
  // Height stays at “m” although distance became “mi”: the two units are set independently.
  // Polling gives the saved values time to arrive after the reload.
  await expect
    .poll(() => Promise.all(labels.map((label) => chosen(choice(page, label)))))
    .toEqual(['de', 'dark', 'lb', 'mi', 'm', scale])
  expect(await page.evaluate(() => [document.documentElement.lang, document.documentElement.dataset.theme])).toEqual([
    'de',
    'dark',
  ])

  // The account has them, not this phone alone; the appearance is each phone's own.
  const other = await app().open('#/account')
  await other.getByRole('heading', { name: 'Einstellungen' }).waitFor()
  expect(await chosen(choice(other, 'Gewicht'))).toBe('lb')
  expect(await chosen(choice(other, 'Darstellung'))).toBe('light')
})

it('goes back to what is saved when the server cannot be reached', async () => {
  const page = await app().open('#/account')
  // The settings have to be loaded before the connection goes, or there would be no saved values
  // to return to.
  await expect.poll(() => choice(page, 'Boulder grades').isEnabled()).toBe(true)
  app().expectFailedRequests()
  await page.context().setOffline(true)
  await choice(page, 'Distance').selectOption('mi')
  await page.getByText('We couldn’t save or load your settings.').waitFor()
  // The page must show the kilometres that are still saved, not the miles that were chosen.
  expect(await chosen(choice(page, 'Distance'))).toBe('km')
  await choice(page, 'Language').selectOption('de')
  await page.getByText('The language could not be saved.').waitFor()
  await expect.poll(() => chosen(choice(page, 'Language'))).toBe('en')
})

it('leads from the account menu and from “More” to the settings, and on to the notifications', async () => {
  const page = await app().open()
  await page.getByRole('button', { name: 'Open account menu' }).click()
  await picture(page, 'account-menu', false)
  await page.getByRole('link', { name: 'Settings' }).click()
  await page.getByRole('heading', { name: 'Settings' }).waitFor()
  await page.getByRole('link', { name: 'More', exact: true }).click()
  await page.getByRole('link', { name: 'Settings' }).click()
  await page.getByRole('link', { name: /^Notifications O/ }).click()
  await page.getByRole('heading', { name: 'Notification settings' }).waitFor()
  expect(page.url()).toContain('#/notifications/settings')
})

it.each(['account', 'more', 'explanations/sleep-score'])('everyone can use /%s', async (path) => {
  // The check is a script of the test's own.
  const page = await app().open(`#/${path}`, { bypassCSP: true })
  for (const language of ['en', 'de']) {
    for (const theme of ['light', 'dark']) {
      // The theme is written to the browser's storage and takes effect with the reload that
      // follows.
      await page.evaluate((name) => localStorage.setItem('corvane-theme', name), theme)
      await page.reload()
      await page.locator(`html[lang=${language}] .page-heading`).waitFor()
      await page.waitForLoadState('networkidle')
      expect(await seriousFaults(page)).toEqual([])
      // A page 400 pixels wide in a window of 390 gives 10 and fails; 0 or less means that nothing
      // scrolls sideways.
      const overflow = await page.evaluate(() => document.documentElement.scrollWidth - window.innerWidth)
      expect(overflow).toBeLessThanOrEqual(0)
      // Slashes become hyphens, so the last path gives “explanations-sleep-score-en-light” for its
      // first picture.
      await picture(page, `${path.replaceAll('/', '-')}-${language}-${theme}`)
    }
    // The switch to German is made in the account settings after both English themes are done, and
    // then the loop returns to the page under test for the second round.
    if (language === 'en') {
      await page.goto(`${app().service.address}/#/account`)
      await choice(page, 'Language').selectOption('de')
      await page.getByRole('heading', { name: 'Einstellungen' }).waitFor()
      await page.goto(`${app().service.address}/#/${path}`)
    }
  }
})

it('keeps the allergy that another device adds while this one is offline with the form open', async () => {
  const [phone, laptop] = [await app().open('#/profile'), await app().open('#/profile')]
  const addAllergy = async (page: Page, allergy: string) => {
    await page.getByRole('textbox', { name: 'New entry for Allergies' }).fill(allergy)
    await page.getByRole('button', { name: 'Save', exact: true }).click()
    await page.getByRole('dialog').waitFor({ state: 'hidden' })
  }
  // Both forms are opened before either saves, so the phone's form still shows the list without
  // “Nuts”. Saving “Sesame” from it must add to the list and not replace it.
  for (const page of [phone, laptop]) await page.getByRole('button', { name: 'Edit: Allergies' }).click()
  app().expectFailedRequests()
  await phone.context().setOffline(true)
  await addAllergy(laptop, 'Nuts')
  await phone.context().setOffline(false)
  await addAllergy(phone, 'Sesame')
  for (const allergy of ['Nuts', 'Sesame']) await phone.getByText(allergy).first().waitFor()
})
