/*
 * Takes meals through their whole life in the browser: scanning, searching, correcting, undoing,
 * removing, handing over to an assistant and leaving with unsaved input. The browser's camera is
 * replaced by a film of a barcode, which lies in a temporary folder for as long as the file runs.
 * Several journeys lose an answer on purpose, then check in the service that a repeated save
 * stored one meal. The faults are functions of the requested file and must be cleared before the
 * retry.
 */
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import type { Page } from 'playwright-core'
import sharp from 'sharp'
import { afterAll, expect, it } from 'vitest'
import { meals } from '../../service/nutrition/meals'
import { useApp } from '../support/appUnderTest'
import { picture } from '../support/browser'
import { cameraShowing } from '../support/fakeCamera'

/** Protein quark vanilla: 200 g, with 72 kcal and 11 g of protein in 100 g. */
const quark = '2001010000200'

/**
 * Made when the file is loaded, since the app's setup below needs the path; removed after the last
 * journey.
 */
const folder = mkdtempSync(join(tmpdir(), 'zorvel-camera-'))
afterAll(() => rmSync(folder, { recursive: true }))
const app = useApp(undefined, () => cameraShowing(quark, `${folder}/camera.mjpeg`))

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })
const sheet = (page: Page, name: string) => page.getByRole('dialog', { name, exact: true })

/**
 * Looks at the newest 20 meals and filters them by title. It reads the service directly, so
 * duplicates show up even if the page hides them.
 */
function storedMeals(title: string) {
  const { service } = app().service
  const workspace = service.workspace(service.accounts.idOf('mara') ?? 0)
  return meals
    .list(workspace, { newestFirst: true, limit: 20 })
    .map(({ body }) => body.data)
    .filter((meal) => meal.title === title)
}

async function addPortion(page: Page, amount: string): Promise<void> {
  await page.getByLabel('How much did you have?').fill(amount)
  await button(page, 'Add to meal').click()
}

it('scans half a package, finds the meal in the history, corrects it once despite a lost answer, and takes that back', async () => {
  const page = await app().open('#/nutrition', { permissions: ['camera'] })
  await button(page, 'Add meal').click()
  await button(page, 'Scan barcode').click()
  // Half of the 200 g pack is 100 g, hence the 72 kcal and 11 g of protein expected below.
  await page.getByRole('slider', { name: 'Share of the pack' }).fill('0.5')
  await picture(page, 'meal-portion', false)
  await button(page, 'Add to meal').click()
  await button(page, 'Save without assistant').click()
  // The pattern [^]* also runs across line breaks, which separate the values in the dialog's text.
  expect(await sheet(page, 'Check meal').innerText()).toMatch(/100 g[^]*70\s*kcal[^]*Protein\s*11\s*g/)
  // The second click of the pair must not store a second meal; the single entry expected below
  // proves it.
  await button(page, 'Save meal').dblclick()

  const history = page.getByRole('region', { name: 'Earlier meals' })
  await history.getByText('Protein quark vanilla — 1/2 pack (200 g)').waitFor()
  expect(page.url()).toMatch(/nutrition\?meal=\d+$/)
  expect(storedMeals('Protein quark vanilla')).toMatchObject([{ energyKcal: 72 }])

  await history.getByLabel('More: Protein quark vanilla').click()
  await button(page, 'Edit meal').click()
  // The full 200 g give 144 kcal and the 50 g added below give 36, together the 180 kcal expected
  // after the edit.
  await page.getByLabel('Amount of Protein quark vanilla').fill('200')
  await button(page, 'Add food').click()
  await button(page, 'Scan barcode').click()
  await addPortion(page, '50')
  const saveEdit = sheet(page, 'Edit meal').getByRole('button', { name: /^Save/ })
  app().expectFailedRequests()
  app().service.fault = (file) => (file === 'meal-edit.php' ? { kind: 'lose-answer' } : undefined)
  await saveEdit.click()
  await page.getByText('Your changes may not have been saved.').waitFor()
  // While the outcome is open the amounts are locked, so that the retry carries the same edit.
  expect(await page.getByLabel('Amount of Protein quark vanilla').isDisabled()).toBe(true)
  app().service.fault = undefined
  await saveEdit.click()
  await sheet(page, 'Edit meal').waitFor({ state: 'hidden' })
  await history.getByText('180 kcal').first().waitFor()
  expect(storedMeals('Protein quark vanilla')).toMatchObject([
    { energyKcal: 180, description: 'Protein quark vanilla — 200 g\nProtein quark vanilla — 50 g' },
  ])

  await button(page, 'Undo').click()
  // Undoing goes back to the meal as it was first saved, with half a pack and 72 kcal, and not to
  // a state between the two attempts.
  await expect.poll(() => storedMeals('Protein quark vanilla')).toMatchObject([{ energyKcal: 72 }])
})

it('says why a meal is refused, and offers no undo of an edit once the meal is removed', async () => {
  const page = await app().open('#/nutrition')
  await button(page, 'Add meal').click()
  await page.getByRole('searchbox').first().click()
  await page.keyboard.type('oat biscuits with')
  await page.getByRole('button', { name: /^Oat biscuits with raisins/ }).click()
  // An amount in words is turned down by the form itself, before anything is sent.
  await page.getByLabel('How much did you have?').fill('two')
  await page.getByText('Enter an amount above 0').waitFor()
  await addPortion(page, '2')
  await button(page, 'Save without assistant').click()
  const date = sheet(page, 'Check meal').getByLabel('Date')
  // Kept to put the date back after the refusal; the same form must then save without being filled
  // in again.
  const today = await date.inputValue()
  await date.fill('2999-01-01')
  app().expectFailedRequests()
  await button(page, 'Save meal').click()
  await page.getByText('The time of the meal is in the future.').waitFor()
  await date.fill(today)
  await button(page, 'Save meal').click()

  const menu = page.getByLabel('More: Oat biscuits with raisins')
  await menu.click()
  await button(page, 'Edit meal').click()
  await page.getByLabel('Amount of Oat biscuits with raisins').fill('10')
  await sheet(page, 'Edit meal').getByRole('button', { name: /^Save/ }).click()
  await page.getByText('Meal saved: Oat biscuits with raisins').waitFor()
  // The offer has to be there first, otherwise its absence at the end would prove nothing.
  await button(page, 'Undo').waitFor()
  await menu.click()
  await page.getByRole('button', { name: /^Remove.*Oat biscuits/ }).click()
  await button(page, 'Remove').click()
  // Counting doesn't wait, so the meal has to be gone from the page before the undo button is
  // looked for.
  await menu.waitFor({ state: 'detached' })
  expect(await button(page, 'Undo').count()).toBe(0)
})

it('narrows a search by brand, and stores one meal when the answer is lost and it is sent again', async () => {
  const page = await app().open('#/nutrition')
  await button(page, 'Add meal').click()
  await page.getByRole('searchbox').first().click()
  const search = sheet(page, 'Search foods and products')
  await page.keyboard.type('yoghurt')
  // Plain foods have no brand. They must be visible before the filter, so that their disappearance
  // below shows that it has taken effect.
  await search.getByText('Plain food').first().waitFor()
  await button(page, 'Filters').click()
  await page.getByLabel('Brand', { exact: true }).fill('wies')
  await button(page, 'Wiesmolk').click()
  await button(page, 'Apply filters').click()
  await search.getByText('Plain food').first().waitFor({ state: 'detached' })
  await search.getByRole('button', { name: /^Strawberry yoghurt/ }).click()
  await button(page, '1 serving (180 g)').click()
  await button(page, 'Add to meal').click()
  await button(page, 'Save without assistant').click()

  app().expectFailedRequests()
  app().service.fault = (file) => (file === 'meal-recording.php' ? { kind: 'lose-answer' } : undefined)
  await button(page, 'Save meal').click()
  await page.getByText('The meal may not have been saved.').waitFor()
  expect(await page.getByLabel('Name of the meal').isDisabled()).toBe(true)

  await button(page, 'Back').click()
  // The lock holds on the step before as well; a meal changed there would no longer be the one
  // that may already be stored.
  expect(await button(page, 'Remove Strawberry yoghurt').isDisabled()).toBe(true)
  // The address has no hash, so the app loads anew. The open meal can then come back just from
  // what the device kept.
  await page.goto(app().service.address)
  await button(page, 'Add meal').click()
  await page.getByText('The meal may not have been saved.').waitFor()
  app().service.fault = undefined
  await button(page, 'Save again').click()
  await page.waitForURL(/meal=/)
  // 180 g at 92 kcal in 100 g make 165.6 kcal. The lost save and the repeated one have left a
  // single meal.
  expect(storedMeals('Strawberry yoghurt')).toMatchObject([{ energyKcal: 165.6 }])
})

it('does without a camera, and hands a typed barcode, a photo and a description to the assistant', async () => {
  const page = await app().open('#/nutrition?section=meals')
  const context = page.context()
  // Answers for the assistant's site with an empty page, so the journey needs no outside network
  // and sends nothing there.
  await context.route('https://chatgpt.com/**', (route) => route.fulfill({ contentType: 'text/html', body: '' }))
  // Returns the text handed to the assistant, read from the address of the tab that opens. The
  // wait for the tab starts along with the click, because the tab could otherwise open unnoticed.
  async function sentPrompt(): Promise<string | null> {
    const [opened] = await Promise.all([context.waitForEvent('page'), button(page, 'Send to assistant').click()])
    await opened.waitForURL('https://chatgpt.com/**')
    return new URL(opened.url()).searchParams.get('prompt')
  }

  app().expectFailedRequests()
  await button(page, 'Add meal').click()
  await button(page, 'Scan barcode').click()
  await page.getByText('The camera is not available.').waitFor()
  await page.keyboard.press('Escape')
  // The hyphen is dropped on the way: the prompt below has the bare digits.
  await page.getByLabel('Barcode', { exact: true }).fill('4006381-333931')
  await page.keyboard.press('Enter')
  await page.getByText('Open Food Facts does not know this product.').waitFor()
  // The barcode of an unknown product isn't enough to send; the button works below, after an
  // amount, a photo and a description have been added.
  expect(await button(page, 'Send to assistant').isDisabled()).toBe(true)
  await addPortion(page, '1,5')

  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), button(page, 'Choose photo').click()])
  // Drawn on the spot, larger than the app passes on: the preview must come out 1600 px wide
  // instead of 4000.
  const image = sharp({ create: { width: 4000, height: 3000, channels: 3, background: 'orange' } })
  await chooser.setFiles({ name: 'plate.png', mimeType: 'image/png', buffer: await image.png().toBuffer() })
  const preview = page.getByAltText('Photo of the meal')
  await expect.poll(() => preview.evaluate((shown: HTMLImageElement) => shown.naturalWidth)).toBe(1600)
  await page.getByLabel('What did you eat?').fill('With a pear')
  // The prompt keeps a fixed order of description, barcode, amount and photo. The amount typed as
  // "1,5" arrives as 1.5.
  expect(await sentPrompt()).toMatch(/With a pear\n\nBarcode: 4006381333931\n\nAmount eaten: 1.5 g\n\nUse the attached/)
  // An address can carry text but no picture, so the page says so and offers the photo for saving.
  await page.getByText('the photo was not passed on').waitFor()
  await page.getByRole('link', { name: 'Save photo' }).waitFor()

  await page.keyboard.press('Escape')
  await page
    .getByRole('region', { name: 'Earlier meals' })
    .getByLabel(/^More: /)
    .first()
    .click()
  await button(page, 'Discuss').last().click()
  await button(page, 'Take photo').waitFor()
  expect(await button(page, 'Save without assistant').count()).toBe(0)
  // For a meal already stored, the prompt contains its record as JSON instead of typed details.
  expect(await sentPrompt()).toMatch(/"recordType":"meal"[^]*"status":"ready"/)
})

it('asks before Back or Escape drops what was entered of a meal', async () => {
  const page = await app().open('#/plans')
  // Starting on another page gives the browser's history an entry to go back to; without it, Back
  // would have nowhere to lead within the app.
  await page.getByRole('heading', { name: 'Plans', level: 1 }).waitFor()
  await page.getByRole('link', { name: 'Nutrition', exact: true }).click()
  await page.getByRole('heading', { name: 'Nutrition', level: 1 }).waitFor()
  await button(page, 'Add meal').click()
  await page.getByLabel('What did you eat?').fill('Soup')
  await page.evaluate(() => history.back())
  await button(page, 'Keep editing').click()
  // Back has already been taken when the question appears, so keeping the meal must also restore
  // the address.
  await page.waitForURL(/nutrition/)
  expect(await page.getByLabel('What did you eat?').inputValue()).toBe('Soup')

  // Back within the page leaves the meal open above it.
  await page.evaluate(() => void (location.hash = '/nutrition?section=meals'))
  await page.evaluate(() => history.back())
  await page.waitForURL(/nutrition$/)
  expect(await page.getByLabel('What did you eat?').inputValue()).toBe('Soup')

  await page.keyboard.press('Escape')
  await button(page, 'Discard').click()
  await sheet(page, 'Add meal').waitFor({ state: 'hidden' })
  // After discarding, one step back must reach Plans: the journey's earlier detours may leave no
  // extra entry in the history.
  await page.goBack()
  await page.waitForURL(/plans/)
})
