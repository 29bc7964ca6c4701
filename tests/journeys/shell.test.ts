/*
 * Tests the frame around the pages: navigation, start, loading and language. Most tests disturb
 * something on purpose, either through the service's fault, which stops or delays its answers, or
 * through routes that hold back single scripts and styles. A second page opened beside the first
 * shares its browser context, so such routes and the stored data apply to it as well. The
 * disturbance is often lifted midway, to see the app recover without losing anything.
 */
import type { Page } from 'playwright-core'
import { expect, it } from 'vitest'
import { messages } from '@/messages/en'
import { demoUsername } from '../../service/demo/people'
import { observations } from '../../service/health/observations'
import { useApp } from '../support/appUnderTest'
import { storedEntries } from '../support/deviceInBrowser'
import { eaten, find, mealsOfToday, tick, uneaten } from '../support/mealsOfToday'

const app = useApp()

const heading = (page: Page) => page.getByRole('heading', { level: 1 })
const tabs = (page: Page) => page.getByRole('navigation', { name: 'Main navigation' })
const loseEverything = () => ({ kind: 'lose-request' }) as const

it('opens every page from its tab or from “More”, reads its heading, and comes back by its button and the browser’s', async () => {
  const page = await app().open()
  await tabs(page).waitFor()
  // The tabs are gone through in order, and the test then goes on from the “More” page, where the
  // last one has to lead.
  for (const tab of await tabs(page).getByRole('link').all()) {
    await tab.click()
    await expect.poll(() => tab.getAttribute('aria-current')).toBe('page')
    await heading(page).waitFor()
  }

  const entries = page.locator('main').getByRole('link')
  const more = page.getByRole('heading', { name: 'More', exact: true })
  await more.waitFor()
  expect(await entries.count()).toBeGreaterThan(0)
  // The entries are looked up anew in each round, because the list leaves the page whenever one of
  // them opens.
  for (let index = 0; index < (await entries.count()); index++) {
    await entries.nth(index).click()
    await more.waitFor({ state: 'detached' })
    // The focus has to move to the new page's heading, so that people using a keyboard or screen
    // reader start there.
    await expect.poll(() => heading(page).evaluate((title) => title === document.activeElement)).toBe(true)
    const back = page.getByRole('button', { name: 'Back', exact: true })
    if (page.url().endsWith('#/mindfulness/practices')) {
      // The practices lie below the mindfulness page, and the way back leads through it.
      await back.click()
      await page.getByRole('heading', { name: 'Mindfulness', level: 1, exact: true }).waitFor()
      await page.waitForURL(/#\/mindfulness$/)
    }
    // The exercise library is a section of the movement tab, and a tab's own page has no way back.
    if (page.url().endsWith('#/exercises')) await tabs(page).getByRole('link', { name: 'More' }).click()
    else await back.click()
    await more.waitFor()
    // The same entry is opened a second time to try the browser's own way back.
    await entries.nth(index).click()
    await more.waitFor({ state: 'detached' })
    await page.goBack()
    await more.waitFor()
  }
})

it('opens the page that an address names as soon as the plan is there', async () => {
  let answer = () => {}
  // The promise's resolver is taken out, so the test decides when the delayed answer may go. Until
  // then the waiting page must be shown.
  const until = new Promise<void>((resolve) => (answer = resolve))
  app().service.fault = (file) => (file === 'companion.php' ? { kind: 'delay', until } : undefined)
  const page = await app().open('#/plans')
  await page.getByRole('heading', { name: 'Getting your day ready' }).waitFor()
  answer()
  await page.getByRole('heading', { name: 'Plans', exact: true }).waitFor()
})

it('leaves an error behind on the page that showed it', async () => {
  app().expectFailedRequests()
  const page = await app().open('#/account')
  const language = page.getByLabel('Language')
  await language.waitFor()
  // The fault starts only when the language field is there; earlier it could have stopped the page
  // itself from loading.
  app().service.fault = loseEverything
  await language.selectOption('de')
  const dismiss = page.getByRole('alert').getByRole('button', { name: 'Close message', includeHidden: true })
  await dismiss.waitFor()
  // The event is sent directly to the link, without the checks a real click makes, such as whether
  // something lies over it.
  await tabs(page).getByRole('link', { name: 'More' }).dispatchEvent('click')
  await page.getByRole('heading', { name: 'More', exact: true }).waitFor()
  // Counting does not wait, so the message has to be gone by the time the new heading is there.
  expect(await dismiss.count()).toBe(0)
})

it('says so when a page could not be fetched, and opens it once it can be', async () => {
  app().expectFailedRequests()
  const before = await app().open()
  const script = /PlanView.*\.js/
  // The route is set on the context before the second page opens, so that page cannot fetch the
  // script from its first moment on.
  await before.context().route(script, (route) => route.abort())
  const page = await app().openBeside(before, '#/plans')
  await heading(page).getByText('Today').waitFor()
  const alert = page.getByRole('alert').getByText('That page could not be opened.')
  await alert.waitFor()
  // The first message is closed and seen to go, so the next one can only come from the new
  // attempt.
  await page.getByRole('button', { name: 'Close message' }).click()
  await alert.waitFor({ state: 'detached' })
  await tabs(page).getByRole('link', { name: 'Plans' }).click()
  await alert.waitFor()
  await page.context().unroute(script)
  await tabs(page).getByRole('link', { name: 'Plans' }).click()
  await heading(page).getByText('Plans').waitFor()
  await alert.waitFor({ state: 'detached' })
})

it('opens a page at the first tap though its script was missed ahead of time', async () => {
  app().expectFailedRequests()
  const before = await app().open()
  const script = /PlanView.*\.js/
  await before.context().route(script, (route) => route.abort())
  // Listening begins before the page opens. The failure has to come without a tap, which shows
  // that the script was asked for ahead of time.
  const missed = before.context().waitForEvent('requestfailed', (request) => script.test(request.url()))
  const page = await app().openBeside(before)
  await missed
  await page.context().unroute(script)
  // A single click must be enough, although the earlier fetch of the script failed.
  await tabs(page).getByRole('link', { name: 'Plans' }).click()
  await heading(page).getByText('Plans').waitFor()
})

it('shows the day in words before the texts of the other pages are there', async () => {
  const { service } = app().service
  const potassium = { metricCode: 'serum_potassium', value: 6.4, unit: 'mmol_l' }
  observations.add(service.workspace(service.accounts.idOf(demoUsername) ?? 0), new Date(), potassium)
  const before = await app().open()
  await before.getByText('See a doctor today').first().waitFor()
  const context = before.context()
  // The handler neither continues nor aborts, so the request for these texts stays open and the
  // page has to manage without them.
  await context.route(/\/assets\/en-.*\.js/, () => undefined)
  const warning = context.waitForEvent('response', (response) => response.url().includes('/UrgentReadings-'))
  const page = await app().openBeside(before)
  await page.getByRole('article', { name: 'Today and tomorrow' }).waitFor()
  await warning
  const shown = await page.locator('body').ariaSnapshot()
  expect(shown).not.toContain('Nutrients')
  // Looks for raw text keys, a group's name followed by a dot and a word: with a group called
  // “mobile”, “mobile.app” would be caught. A global match without any hit gives null.
  expect(shown.match(new RegExp(`\\b(${Object.keys(messages).join('|')})\\.\\w+`, 'g'))).toBeNull()
})

it('opens at the place that an address names, at the first visit, and though the styles come long after the script', async () => {
  const address = '#/about#nutrition-references'
  // Measures the space between the header and the named place. A place at 80 pixels under a header
  // 64 pixels high gives 16.
  const gap = async (page: Page) => {
    const place = page.locator('#nutrition-references')
    await place.waitFor()
    const [header, named] = [await page.getByRole('banner').boundingBox(), await place.boundingBox()]
    return named && header && Math.round(named.y - header.height)
  }
  const before = await app().open(address)
  await expect.poll(() => gap(before)).toBe(16)
  await expect.poll(() => storedEntries(before)).not.toEqual([])
  // The styles arrive two seconds after they are asked for, while the scripts are not held up.
  // Scrolling too early would leave the place at a different distance.
  await before.context().route(/\/assets\/(index|appStartup)-.*\.css$/, async (route) => {
    await new Promise((resolve) => setTimeout(resolve, 2000))
    await route.continue()
  })
  const page = await app().openBeside(before, address)
  await expect.poll(() => gap(page)).toBe(16)
})

it('speaks in every window the language that was chosen in one, and keeps it', async () => {
  const page = await app().open('#/account')
  const beside = await app().openBeside(page)
  await beside.getByRole('heading', { name: 'Today', exact: true }).waitFor()
  await page.getByLabel('Language', { exact: true }).selectOption('de')
  // Both windows must change, though the choice was made in just one.
  for (const window of [page, beside]) await window.locator('html[lang=de]').waitFor()
  await beside.getByRole('heading', { name: 'Aktuell', exact: true }).waitFor()
  await beside.reload()
  await beside.getByRole('heading', { name: 'Aktuell', exact: true }).waitFor()
})

it('says so when the first start finds no service, and starts once there is one', async () => {
  const { service } = app()
  app().expectFailedRequests()
  // The fault is set before the first opening, so the app has nothing from an earlier visit to
  // show.
  service.fault = loseEverything
  const page = await app().open()
  await page.getByText('Nothing is lost. Check your connection and try again.').waitFor()
  service.fault = undefined
  await page.getByRole('button', { name: 'Try again' }).click()
  await page.getByRole('heading', { name: 'Today', exact: true }).waitFor()
})

it('starts without the service with what it showed last, and goes on from there', async () => {
  const { service } = app()
  const [meal] = mealsOfToday(service.service)
  const page = await app().open()
  // The first visit has to show the meal before the service fails, since the next start lives on
  // what was kept from it.
  await find(uneaten(page, meal))

  app().expectFailedRequests()
  service.fault = loseEverything
  await page.reload()
  await tick(uneaten(page, meal))
  await find(eaten(page, meal))
  // The tick shows on the page, yet nothing has reached the service, so the answer is held on the
  // device.
  expect(service.answers()).toEqual([])
  service.fault = undefined
  await page.reload()
  // After the reconnection the kept answer must arrive exactly once, neither lost nor doubled.
  await expect.poll(() => service.answers()).toHaveLength(1)
  await find(eaten(page, meal))
})
