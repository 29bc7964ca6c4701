/*
 * Enters cycle and training data through the forms and checks what the app makes of it: an
 * estimate that moves and returns, a row in the CSV export, a muscle's load, a refusal beside its
 * field. The tests share one `app` and cover a lost answer, a second window and a new account. The
 * two that call `seriousFaults` open their page with `bypassCSP`, which turns off the page's
 * content security policy.
 */
import { readFileSync } from 'node:fs'
import { parse } from 'csv-parse/sync'
import { expect, it } from 'vitest'
import { seriousFaults } from '../kit/openKit'
import { useApp } from '../support/appUnderTest'
import { signIn } from '../support/signIn'

const app = useApp()

it('adds a period once although the answer is lost, sees the estimate move, and exports it', async () => {
  const page = await app().open('#/cycle', { bypassCSP: true })
  // A function, not a value, so that the estimate is read anew before, after and once the entry is
  // removed.
  const estimate = () =>
    page
      .getByRole('article', { name: /^Cycle day/ })
      .getByRole('definition')
      .innerText()
  const before = await estimate()
  expect(await seriousFaults(page)).toEqual([])

  await page.getByRole('button', { name: 'Add period' }).first().click()
  const dialog = page.getByRole('dialog', { name: 'Add period' })
  // The day the form proposes is kept to find this period's row in the export.
  const firstDay = await dialog.getByLabel('First day').inputValue()
  // The note is awkward on purpose: a leading equals sign, a comma and quotation marks put the
  // export to the test.
  await dialog.getByLabel('Notes').fill('=early, "again"')
  app().expectFailedRequests()
  // `route.fetch()` lets the request reach the service before `abort()` takes the answer from the
  // page, so the period is saved while the form reports a failure. `times: 1` lets the second Save
  // through.
  await page.route('**/cycle-tracking.php', (route) => route.fetch().then(() => route.abort()), { times: 1 })
  await dialog.getByRole('button', { name: 'Save' }).click()
  await dialog.getByRole('alert').waitFor()
  await dialog.getByRole('button', { name: 'Save' }).click()
  await page.getByRole('heading', { name: 'Cycle day 1', exact: true }).waitFor()
  expect(await estimate()).not.toBe(before)

  // The download is awaited together with the click, so that its event can't pass unnoticed.
  const [download] = await Promise.all([
    page.waitForEvent('download'),
    page.getByRole('link', { name: 'Export as CSV' }).click(),
  ])
  // `bom` strips the byte order mark, which would otherwise stick to the first cell.
  const rows: string[][] = parse(readFileSync(await download.path()), { bom: true })
  const added = rows.filter(([entry, start]) => entry === 'Period' && start === firstDay)
  // A single element proves that saving twice added one period. The apostrophe in front keeps a
  // spreadsheet from running the note as a formula; the comma and the quotation marks come back
  // unchanged.
  expect(added.map((row) => row.at(-1))).toEqual([`'=early, "again"`])

  await page.getByRole('button', { name: 'Edit period' }).first().click()
  await page.getByRole('button', { name: 'Remove entry' }).click()
  await page.getByRole('dialog', { name: 'Remove entry' }).getByRole('button', { name: 'Remove entry' }).click()
  // Polled since the page works the estimate out again after the removal; it has to be exactly the
  // earlier one.
  await expect.poll(estimate).toBe(before)
})

it('records a workout and sees its muscles loaded', async () => {
  const page = await app().open('#/recovery', { bypassCSP: true })
  const dialog = page.getByRole('dialog')
  await page.getByRole('button', { name: 'Choose from a list' }).click()
  await dialog.getByRole('button', { name: /^Neck/ }).click()
  await page.getByText('No recent training recorded').waitFor()

  const log = await app().openBeside(page, '#/exercises/lying_neck_curls_weighted')
  await log.getByRole('button', { name: /^Record$/ }).click()
  const form = log.getByRole('dialog')
  await form.getByRole('spinbutton', { name: 'Weight' }).fill('5')
  await form.getByRole('spinbutton', { name: 'Reps' }).fill('10')
  await form.getByRole('button', { name: 'Save', exact: true }).click()
  await form.getByRole('radio', { name: /^7\// }).check()
  await log.getByRole('dialog', { name: 'Effort' }).getByRole('button', { name: 'Save' }).click()

  // The workout was recorded in the other window; this page, last seen without any training, has
  // to pick it up without a reload.
  await page.bringToFront()
  await page.getByText(/^Low · /).waitFor()
  await page.getByRole('button', { name: 'Details' }).click()
  // The End key moves the slider to its last position, where the load is then read.
  await dialog.getByRole('slider', { name: 'Load over time' }).press('End')
  await dialog.getByRole('status').getByText('0.1', { exact: true }).waitFor()
  expect(await seriousFaults(page)).toEqual([])
})

it('leads a woman without any entry from her health data to the cycle, and shows a refusal in the form alone', async () => {
  const page = await app().open('#/sign-in')
  // Takes the last match, because a dialog can repeat the name of a button on the page behind it.
  const press = (name: string) => page.getByRole('button', { name, exact: true }).last().click()
  // Playwright runs this handler whenever the offer shows up during a later action, so the steps
  // below needn't know when it comes.
  await page.addLocatorHandler(page.getByRole('button', { name: 'Not now' }), (offer) => offer.click())
  await signIn(page, 'nora')
  await press('Add details')
  await page.getByLabel('Born').fill('1994-05-17')
  await page.getByLabel('Sex at birth', { exact: true }).selectOption('female')
  await page.getByLabel('Height').fill('171')
  await page.getByLabel('Starting weight').fill('64')
  await press('Save')
  await press('Continue')
  await press('Continue without a handle')
  await page.getByRole('dialog').getByRole('button', { name: 'Continue without a handle' }).click()
  await page.waitForURL(({ hash }) => !hash.startsWith('#/welcome'))

  await page.goto(`${app().service.address}/#/health`)
  await page.getByRole('link', { name: /^Cycle/ }).click()
  await press('Add period')
  app().expectFailedRequests()
  // A complete date as far as the field goes, but in the year 26, so it takes a check beyond the
  // field to turn it down.
  await page.getByLabel('First day').fill('0026-01-01')
  await press('Save')
  await page.getByRole('alert').getByText('Choose a date').waitFor()
  // One dialog means that the form is still open and that no second one was put up for the error.
  expect(await page.getByRole('dialog').count()).toBe(1)
})
