/*
 * Browser journeys through recorded training: a new workout must raise two counts and appear as a
 * record, an edited set must be saved once and then undone, and a share image must be drawn and
 * downloaded. Each test opens its own page through the shared app fixture and finds most controls
 * by role and accessible name, so a renamed label breaks a step. Within a test the steps build on
 * each other and cannot be reordered.
 */
import type { Page } from 'playwright-core'
import { expect, it } from 'vitest'
import { seriousFaults } from '../kit/openKit'
import { useApp } from '../support/appUnderTest'

const app = useApp()

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true })

it('shows a session that was just recorded in the activity, the records and the targets', async () => {
  const page = await app().open('', { bypassCSP: true })
  await page.getByRole('article', { name: 'Training status' }).waitFor()
  await page.getByRole('link', { name: 'Movement', exact: true }).click()
  const card = (name: string) => page.getByRole('article', { name, exact: true })
  // Returns a function, not a number, so that each call reads the card afresh. parseInt takes the
  // leading digits: "12 sessions" gives 12.
  const figure = (name: string) => async () => Number.parseInt(await card(name).locator('.figure').innerText())
  await card('Activity').getByRole('button', { name: 'Sessions' }).click()
  // What lies below the status cards is folded to its main figure.
  await card('Records')
    .getByText(/ · \d+ \w+ \d{4}$/)
    .waitFor()
  for (const name of ['Records', 'Movement targets'])
    await card(name).getByRole('button', { name: 'Show more' }).click()
  const [sessions, strengthSessions] = [figure('Activity'), figure('Strength sessions')]
  // Counted before the recording, so no fixed totals are needed: 4 and 2 here make the later poll
  // wait for 5 and 3.
  const before = [await sessions(), await strengthSessions()]
  expect(await seriousFaults(page)).toEqual([])

  await button(page, 'Record a past workout').click()
  const dialog = page.getByRole('dialog')
  await dialog.getByRole('button', { name: 'Exercises' }).click()
  await dialog.getByRole('combobox').fill('back squat')
  await dialog.getByRole('option', { name: 'Back squat', exact: true }).click()
  await dialog.getByRole('spinbutton', { name: 'Weight' }).last().fill('100')
  await button(page, 'Save').click()
  await dialog.getByRole('radio', { name: /^7\// }).check()
  await page.getByRole('dialog', { name: 'Effort' }).getByRole('button', { name: 'Save' }).click()

  await page
    .getByRole('dialog', { name: 'New records' })
    .getByText(/^100 kg ×/)
    .waitFor()
  await page.keyboard.press('Escape')
  const record = card('Records').getByRole('link', { name: /^100 kg ×/ })
  await record.waitFor()
  await expect.poll(async () => [await sessions(), await strengthSessions()]).toEqual(before.map((count) => count + 1))

  // The reload drops what the page held in memory, so the record has to come back from storage.
  await page.reload()
  await record.waitFor()
})

it('changes a recorded set and undoes it; an untouched dialog sends nothing', async () => {
  const page = await app().open('#/exercises/back_squat?view=history', { bypassCSP: true })
  // Listening starts before the first dialog opens; a request from the untouched one would be an
  // extra entry in the comparison after the save.
  const saves: unknown[] = []
  page.on(
    'request',
    (request) =>
      request.method() === 'POST' && request.url().includes('-edit.php') && saves.push(request.postDataJSON().edit),
  )
  // This week may have no session yet.
  const lastWeek = page.locator('.group', { hasText: /^\d.* to / }).first()
  const session = lastWeek.locator('[data-history-record]').first()
  const dialog = page.getByRole('dialog', { name: /^Edit/ })
  const weight = dialog.getByRole('spinbutton', { name: 'Weight' }).first()
  await lastWeek.locator('summary').first().click()
  await session.locator('summary').first().click()

  await session.getByRole('button', { name: /^More/ }).first().click()
  await button(page, 'Edit session').click()
  await weight.press('Enter')
  expect(await button(page, 'Save').isDisabled()).toBe(true)
  expect(await seriousFaults(page)).toEqual([])
  await page.keyboard.press('Escape')
  await dialog.waitFor({ state: 'hidden' })

  await session.getByRole('group', { name: 'Edit exercise' }).press('Shift+F10')
  // Has to come before the save, so that timers started by it can be moved on with fastForward.
  await page.clock.install()
  await weight.fill('41,5')
  // The second click must not send the edit again; the comparison below allows one entry.
  await button(page, 'Save').dblclick()
  await session.getByText('41.5 kg', { exact: true }).waitFor()
  expect(saves).toEqual([{ instanceId: expect.any(Number), changes: [{ entry: 0, fieldCode: 'weight', value: 41.5 }] }])

  // The offer soon leaves the page free, and stands at its end.
  const undo = button(page, 'Undo')
  // A button without a box counts as y 0, so the poll for false passes only when the button stands
  // further down, not when it is gone.
  const isOnScreen = async () => ((await undo.boundingBox())?.y ?? 0) < 844
  expect(await isOnScreen()).toBe(true)
  await page.clock.fastForward(8000)
  await expect.poll(isOnScreen).toBe(false)
  await undo.click()
  await session.getByText('41.5 kg', { exact: true }).waitFor({ state: 'detached' })
})

it('makes a share image 1080 pixels wide, with the service’s address in its footer', async () => {
  const page = await app().open('#/exercises/back_squat?view=history')
  await page.getByLabel('Compare sets').selectOption({ index: 2 })
  // The wrapper must be in place before Share is clicked. It notes the arguments of each drawn
  // text and whether its font is ready, then calls the original so that the image is still drawn.
  // The handle keeps the array in the page, and jsonValue later copies what has been added since.
  const written = await page.evaluateHandle(() => {
    const texts: unknown[][] = []
    const { fillText } = CanvasRenderingContext2D.prototype
    CanvasRenderingContext2D.prototype.fillText = function (...parameters) {
      texts.push([...parameters, document.fonts.check(this.font, parameters[0])])
      fillText.apply(this, parameters)
    }
    return texts
  })
  await button(page, 'Share').first().click()

  const preview = page.getByRole('img', { name: 'Preview of the image to share' })
  await expect
    .poll(() => preview.evaluate((image: HTMLImageElement) => [image.naturalWidth, image.naturalHeight]))
    .toEqual([1080, 1350])
  const texts = await written.jsonValue()
  expect(texts).toContainEqual(['Back squat', 72, 278, true])
  expect(texts.at(-1)).toEqual([new URL(page.url()).host, 72, 1266, true])

  const [download] = await Promise.all([
    page.waitForEvent('download'),
    page.getByRole('link', { name: 'Download image' }).click(),
  ])
  expect(download.suggestedFilename()).toBe('lithmore-progress.png')
})
