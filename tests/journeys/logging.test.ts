/*
 * Follows one person who creates an exercise, records a session with it and a second exercise, and
 * saves again after the first answer is lost. The loss is made in the browser by a route handler,
 * while the service works normally. That makes the repeated save a true duplicate, and the
 * timeline at the end shows whether it was taken as one session.
 */
import { expect, it } from 'vitest'
import { seriousFaults } from '../kit/openKit'
import { useApp } from '../support/appUnderTest'

const app = useApp()

it('makes an own exercise and logs a past session with it, once, although the answer is lost', async () => {
  const page = await app().open('#/exercises', { bypassCSP: true })
  const dialog = page.getByRole('dialog')
  // Dialogs can lie on top of each other with equally named buttons; the last one in the document
  // is pressed.
  const press = (name: string) => dialog.getByRole('button', { name, exact: true }).last().click()

  await page.getByRole('button', { name: 'New exercise' }).click()
  await dialog.getByLabel('Name').fill('Sandbag squat')
  await dialog.getByLabel('Category').selectOption('strength')
  await dialog.getByLabel('What do you want to record?').selectOption('strength_set')
  await press('Save')
  await page.getByRole('heading', { name: 'Sandbag squat' }).waitFor()

  await page.getByRole('button', { name: /^Record$/ }).click()
  const firstSet = dialog.getByRole('group', { name: 'Set 1' })
  // Typed with a decimal comma; after the save and reload the same field reads 32.5.
  await firstSet.getByRole('spinbutton', { name: 'Weight' }).fill('32,5')
  await firstSet.getByRole('spinbutton', { name: 'Reps' }).fill('8')
  await press('Add set')
  await press('Add exercise')
  await dialog.getByRole('combobox', { name: 'Exercise' }).fill('planks')
  await dialog.getByRole('option', { name: 'Plank', exact: true }).click()
  await dialog.getByRole('spinbutton', { name: 'Duration' }).fill('20')
  expect(await seriousFaults(page)).toEqual([])

  app().expectFailedRequests()
  const saves = '**/exercise-recording.php'
  // The request is carried out first and aborted afterwards, so the service has the session while
  // the page sees a failure.
  await page.route(saves, (route) => route.fetch().then(() => route.abort()))
  await press('Save')
  await dialog.getByRole('radio', { name: /^7\// }).check()
  await page.getByRole('dialog', { name: 'Effort' }).getByRole('button', { name: 'Save' }).click()
  await dialog.getByRole('alert').waitFor()
  // A corrected one would be a second session.
  expect(await firstSet.getByRole('spinbutton', { name: 'Weight' }).isDisabled()).toBe(true)
  // Without this, the second save would lose its answer too.
  await page.unroute(saves)
  await press('Save')
  await page.getByRole('dialog', { name: 'Record', exact: true }).waitFor({ state: 'hidden' })

  // The next log starts from the saved sets, and the timeline has one session.
  await page.reload()
  await page.getByRole('button', { name: /^Record$/ }).click()
  expect(await firstSet.getByRole('spinbutton', { name: 'Weight' }).inputValue()).toBe('32.5')
  const timeline = await app().openBeside(page, '#/timeline')
  await expect.poll(() => timeline.getByText('Sandbag squat, Plank').filter({ visible: true }).count()).toBe(1)
  expect(await timeline.getByText('undo its latest change first').count()).toBe(1)
})
