/*
 * Takes one endurance programme from its start through a review and a pause to its end, on a page
 * whose first save loses its answer. The steps build on each other: the review has to wait until
 * that save is confirmed, and the pause needs the programme in its reviewed state.
 */
import { expect, it } from 'vitest'
import { useApp } from '../support/appUnderTest'

const app = useApp()

it('starts a programme once although its answer is lost, then reviews, pauses and ends it', async () => {
  app().expectFailedRequests()
  const page = await app().open('#/exercises/cross_country_skiing?view=workouts&library=programmes')
  const dialog = page.getByRole('dialog')
  const button = (name: string) => page.getByRole('button', { name, exact: true })

  await page
    .getByRole('button', { name: /stages/ })
    .first()
    .click()
  // The start stays locked until the person confirms that the starting point fits.
  expect(await button('Start week 1').isDisabled()).toBe(true)
  await dialog.getByLabel(/This starting point fits me/).check()
  app().service.fault = (file) => (file === 'endurance-programme.php' ? { kind: 'lose-answer' } : undefined)
  await button('Start week 1').click()
  await dialog.getByText(/A save is waiting for confirmation/).waitFor()

  // Lifted before the reload, so that the retry below gets its answer.
  app().service.fault = () => undefined
  await page.reload()
  await page.getByRole('link', { name: 'Activities' }).click()
  // The unconfirmed save has survived the reload and still blocks the review.
  expect(await button('Review week').isDisabled()).toBe(true)
  await button('Try again').click()
  await page.getByText('Program updated').waitFor()
  // One session of week 1 shows that trying again didn't start a second programme.
  expect(await page.getByText(/Week 1 · Session 1/).count()).toBe(1)

  await button('Review week').click()
  await dialog.getByRole('combobox').first().selectOption({ label: 'Demanding' })
  await dialog.getByLabel('What comes next?').selectOption({ label: 'Make it easier' })
  await button('Plan next week').click()
  await dialog.waitFor({ state: 'hidden' })
  await page.getByText('This week has shorter work or fewer repetitions.').waitFor()

  const menu = page
    .getByRole('region', { name: /./ })
    .filter({ hasText: /Week 1 of/ })
    .getByLabel(/^More actions/)
  await menu.click()
  await button('Pause program').click()
  await button('Resume program').waitFor()
  // Pausing takes the planned session off the page.
  await page.getByText(/Week 1 · Session 1/).waitFor({ state: 'hidden' })

  await menu.click()
  await button('End program').click()
  await dialog.getByRole('button', { name: 'End program' }).click()
  await button('Resume program').waitFor({ state: 'hidden' })
})
