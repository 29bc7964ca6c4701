/*
 * Walks through exercise pages in a real browser: one journey reads the history chart by keyboard
 * and opens the session behind a point, the other adds a climbing project and marks it as sent.
 * The second sets a fault on the service before a click and clears it before the same button is
 * pressed again. Its outcome is judged by what the page then shows.
 */
import { expect, it } from 'vitest'
import { useApp } from '../support/appUnderTest'
import { seriousFaults } from '../kit/openKit'

const app = useApp()

it('reads a chart by keys, and opens the set behind a point', async () => {
  const page = await app().open('#/exercises/back_squat?view=history', { bypassCSP: true })
  const statistics = page.getByRole('region', { name: 'Statistics' })
  await statistics.getByLabel('Compare sets').selectOption({ index: 2 })
  await statistics.getByText(/^\+[\d.]+ kg since the first entry$/).waitFor()
  expect(await seriousFaults(page)).toEqual([])

  const chart = statistics.getByRole('slider', { name: 'Weight · Highest value per session' })
  // The slider counts points, so with a maximum of 11 the End key stands on 11 and ArrowLeft on
  // 10.
  const last = Number(await chart.getAttribute('aria-valuemax'))
  await chart.press('End')
  await chart.press('ArrowLeft')
  expect(await chart.getAttribute('aria-valuenow')).toBe(String(last - 1))
  await chart.press('Home')
  // The value text has parts joined by " · ", the second being the weight; a missing text leaves
  // an empty string, which fails the match below.
  const [, weight = ''] = (await chart.getAttribute('aria-valuetext'))?.split(' · ') ?? []
  expect(weight).toMatch(/^[\d.]+ kg$/)
  await statistics.getByRole('status').getByText(weight, { exact: true }).waitFor()

  await chart.press('Enter')
  await page.locator('[data-exercise-session]:focus-within').getByText(weight.replace(' kg', '')).first().waitFor()
})

it('takes a project from its making to its send, each tried again after a failure', async () => {
  const page = await app().open('#/exercises/bouldering?view=projects')
  await page.getByRole('button', { name: 'Add project' }).click()
  const dialog = page.getByRole('dialog')
  await dialog.getByLabel('Name').fill('Red roof')
  await dialog.getByLabel('Grade').selectOption({ label: '7A' })
  // A failed request fails a journey unless it is announced, so this comes before the first fault.
  app().expectFailedRequests()
  app().service.fault = (file) => (file === 'exercise-project.php' ? { kind: 'lose-answer' } : undefined)
  await dialog.getByRole('button', { name: 'Save' }).click()
  await dialog.getByRole('alert').waitFor()
  app().service.fault = undefined
  await dialog.getByRole('button', { name: 'Save' }).click()
  await page.getByText('No sessions for this project yet').waitFor()

  await page.getByRole('button', { name: 'Mark as sent' }).click()
  await dialog.getByLabel('Style').selectOption({ label: 'Redpoint' })
  await dialog.getByLabel('Attempts').fill('4')
  // Limited to POST, so that reads of the same file still get through. Here the request itself is
  // lost, whereas above it was the answer.
  app().service.fault = (file, method) =>
    file === 'exercise-recording.php' && method === 'POST' ? { kind: 'lose-request' } : undefined
  await dialog.getByRole('button', { name: 'Mark as sent' }).click()
  await dialog.getByRole('alert').waitFor()
  app().service.fault = undefined
  await dialog.getByRole('button', { name: 'Mark as sent' }).click()
  await page
    .getByRole('article', { name: 'Red roof' })
    .getByText(/^1 session · 4 attempts · sent /)
    .waitFor()
  await page.locator('h2:focus', { hasText: 'Red roof' }).waitFor()

  await page.getByRole('link', { name: 'Projects', exact: true }).first().click()
  await page.getByRole('button', { name: 'Add project' }).waitFor()
  // A count doesn't wait, so the button above must first show that the list is there.
  expect(await page.getByRole('article', { name: 'Red roof' }).count()).toBe(0)

  await page.getByRole('link', { name: 'Records', exact: true }).click()
  await page.getByRole('link', { name: /^Hardest send.*7A$/ }).waitFor()
})
