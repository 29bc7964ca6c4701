/*
 * Two journeys through the sleep pages in a browser. The first moves by key presses from the
 * Recovery card to single nights and on to the list of recordings, so later steps rely on the
 * focus and the night that earlier ones left behind. The second reads the home screen before a
 * ring is connected, after that, and again once it is disconnected, and compares the readings. Its
 * steps share one page and one service, so their order matters.
 */
import { expect, it } from 'vitest'
import { seriousFaults } from '../kit/openKit'
import { useApp } from '../support/appUnderTest'

const app = useApp()

it('goes from home through the nights and their stages by keys', async () => {
  const page = await app().open('', { bypassCSP: true })
  const recovery = page.getByRole('article', { name: 'Recovery' })
  // The group has to match six times, so the label must give at least six values out of 100: one
  // of the seven days may lack a score.
  await recovery.getByRole('img', { name: /^Last seven days(.*\/ 100){6}/ }).waitFor()
  await recovery.locator('summary').press('Enter')
  await recovery.getByRole('heading', { name: 'Heart' }).waitFor()
  expect(await seriousFaults(page)).toEqual([])
  await page.getByRole('link', { name: /^Sleep .*Sleep score \d+/ }).press('Enter')

  const night = page.getByRole('article', { name: 'Night in detail' })
  const course = night.getByRole('slider', { name: /^Course of the night/ })
  const strip = page.getByRole('slider', { name: /^Recent nights/ })
  const courseSays = () => course.getAttribute('aria-valuetext')
  // Home moves to the start of the course, which gives the steps below a known position: awake
  // first, then light sleep one step to the right.
  await course.press('Home')
  await expect.poll(courseSays).toMatch(/^Awake · \d\d:\d\d to \d\d:\d\d$/)
  await course.press('ArrowRight')
  await expect.poll(courseSays).toMatch(/^Light sleep · /)

  await strip.press('ArrowLeft')
  await page.getByRole('heading', { name: 'Other sleep that day' }).waitFor()
  // This goes to whatever has the focus, so it also shows that the strip kept it after the first
  // arrow key.
  await page.keyboard.press('ArrowLeft')
  await night.getByText('Not recorded · 25 min').waitFor()
  // Past the night without a recording.
  await page.keyboard.press('ArrowLeft')
  await expect.poll(() => strip.getAttribute('aria-valuenow')).toBe('2')
  await night.getByRole('button', { name: 'Previous night' }).press('Enter')
  await night.getByText('Part of this score is estimated').waitFor()
  // These two presses rely on the focus still being on the button for the previous night, and so
  // go two nights further back.
  await page.keyboard.press('Enter')
  await page.keyboard.press('Enter')
  // A ring recorded this one too.
  await night.locator('summary', { hasText: 'Details' }).first().press('Enter')
  await night.getByText('Recordings (1)').waitFor()

  await page.locator('summary', { hasText: 'All nights' }).press('Enter')
  const recording = page.locator('[data-history-record]').first()
  await recording.locator('summary').press('Enter')
  await recording.getByRole('group', { name: 'Time in each sleep stage' }).waitFor()
  expect(await seriousFaults(page)).toEqual([])
  await page.getByRole('combobox', { name: 'Choose a night' }).selectOption({ index: 0 })
  await night.locator('h2:focus').waitFor()
  expect(await night.getByRole('button', { name: 'Next night' }).isDisabled()).toBe(true)
})

it('keeps the scores and the Recovery card when a ring joins the watch, and when it leaves', async () => {
  const page = await app().open()
  const score = page.getByRole('link', { name: /^Sleep .*Sleep score \d+/ })
  const week = page
    .getByRole('article', { name: 'Recovery' })
    .getByRole('img', { name: /^Last seven days(.*\/ 100){6}/ })
  const home = async () => {
    // Going to another hash of the same address does not load the document again, so the reload is
    // what brings fresh figures.
    await page.goto(`${app().service.address}/#/`)
    await page.reload()
    // Today's estimate is as old as the page.
    const days = (await week.getAttribute('aria-label'))?.replaceAll(/, \d\d:\d\d/g, '')
    // Without a match the score becomes NaN, which is within no tolerance, so a missing score
    // fails the comparison.
    return { score: Number((await score.textContent())?.match(/Sleep score (\d+)/)?.[1]), days }
  }
  const before = await home()
  // The ring knows the night that the watch missed, so the last nights may be a little more or less regular.
  const asBefore = { ...before, score: expect.toSatisfy((score: number) => Math.abs(score - before.score) <= 2) }

  await page.goto(`${app().service.address}/#/connect`)
  await page.getByRole('button', { name: 'Add connection' }).click()
  await page.getByRole('searchbox').fill('whoop')
  await page.getByRole('button', { name: 'WHOOP', exact: true }).click()
  const ring = page.locator('#service-whoop')
  await ring.getByText('Connect directly for more detail').click()
  await ring.getByRole('button', { name: 'Connect', exact: true }).click()
  // Listening begins before the click, since the new page could otherwise open unnoticed.
  const opening = page.context().waitForEvent('page')
  await ring.getByRole('link', { name: 'Approve access' }).click()
  const consent = await opening
  await consent.getByRole('button', { name: 'Allow', exact: true }).click()
  await consent.getByText('Access approved').waitFor()
  await ring.getByRole('button', { name: 'I’ve approved access' }).click()
  await ring.getByText(/^\d+ new · 0 updated/).waitFor()
  expect(await home()).toEqual(asBefore)

  await page.goto(`${app().service.address}/#/sleep`)
  await page.getByRole('slider', { name: /^Recent nights/ }).waitFor()
  await page.locator('summary', { hasText: 'All nights' }).click()
  const nights = await page.getByRole('combobox', { name: 'Choose a night' }).getByRole('option').allTextContents()
  expect(nights).toHaveLength(30)
  // Leaves the options that do not end in a space and digits; an empty list means that all 30
  // nights carry a score.
  expect(nights.filter((night) => !/ \d+$/.test(night))).toEqual([])

  await page.goto(`${app().service.address}/#/connect`)
  const disconnect = ring.getByRole('button', { name: 'Disconnect' })
  await disconnect.click()
  await disconnect.waitFor({ state: 'detached' })
  expect(await home()).toEqual(asBefore)
})
