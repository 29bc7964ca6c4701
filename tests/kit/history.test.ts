/*
 * Tests the history in a browser: long lists, search and filters, links to one record, failed
 * reads and presses on a row. The page lists the reads it has made as JSON in `data-reads`, and
 * `reads` returns them, so a test can compare what was asked for with what is shown. `record` and
 * `isOpen` find a row by its id, whatever list it stands in. Each test opens its own page and
 * closes that page's context at the end.
 */
import type { Page } from 'playwright-core'
import { describe, expect, it } from 'vitest'
import { picture } from '../support/browser'
import { hasFocus, seriousFaults, useKit } from './openKit'

const open = useKit()

const records = (page: Page) => page.locator('[data-history-record]')
const record = (page: Page, id: number) => page.locator(`[data-history-record="${id}"]`)
/**
 * Asks the `details` element itself, so a closed row can be told from one whose text has not
 * arrived. The row has to be in the page.
 */
const isOpen = (page: Page, id: number) =>
  record(page, id)
    .locator('details')
    .evaluate((row: HTMLDetailsElement) => row.open)
const searchButton = (page: Page) => page.getByRole('button', { name: 'Search all entries' })
const reads = async (page: Page): Promise<Record<string, unknown>[]> =>
  JSON.parse((await page.locator('[data-reads]').getAttribute('data-reads')) ?? '[]')
const scrolled = (page: Page) => page.evaluate(() => document.documentElement.scrollTop)

/** Empties the field and types letter by letter within one task, so that a slow machine makes no pause in between. */
async function search(page: Page, text: string): Promise<void> {
  const field = page.getByRole('searchbox')
  await field.focus()
  await field.evaluate(async (input: HTMLInputElement, typed) => {
    // Starts at length 0, which empties the field: "slow" becomes "", "s", "sl", "slo", "slow",
    // with one input event for each.
    for (let length = 0; length <= typed.length; length++) {
      input.value = typed.slice(0, length)
      input.dispatchEvent(new Event('input', { bubbles: true }))
      // Lets waiting promise work run between two letters, but no timer, so a timer that waits for
      // a pause cannot run out here.
      await Promise.resolve()
    }
  }, text)
}

it('holds 5,000 records and puts only what is open into the page', async () => {
  const page = await open('section=History&records=5000&page=5000')
  await records(page).first().waitFor()
  // Nine hours apart, seven days have at most 19 of them.
  expect(await records(page).count()).toBeLessThan(20)
  expect(await page.locator('*').count()).toBeLessThan(1500)

  const month = page.locator('.group', { hasText: 'November 2025' })
  await month.getByText('November 2025').click()
  await month.locator('[data-history-record]').first().waitFor()
  // November has 720 hours, and one record every nine hours makes 80.
  expect(await month.locator('[data-history-record]').count()).toBe(80)
  // Closing the month has to take its rows out of the page again, not just hide them.
  await month.locator('summary').first().press('Enter')
  await expect.poll(() => records(page).count()).toBeLessThan(20)
  await page.context().close()
})

describe('a search', () => {
  it('is made once the typing pauses, and drops answers that come too late', async () => {
    const page = await open('section=History')
    await records(page).first().waitFor()
    await searchButton(page).click()
    await expect.poll(() => hasFocus(page.getByRole('searchbox'))).toBe(true)
    await search(page, 'slow')
    // This search must have gone out before the next one is typed. Its answer is held back until
    // the button below is pressed.
    await expect.poll(async () => (await reads(page)).at(-1)).toEqual({ q: 'slow' })
    await search(page, 'breath')
    await page.getByText('22 matching entries').waitFor()
    await page.getByRole('button', { name: 'Answer the slow search' }).click()
    // Nothing should happen now, and that cannot be waited for, so the late answer gets a moment
    // to do harm.
    await page.waitForTimeout(100)
    expect(await records(page).allTextContents()).toEqual(Array(22).fill(expect.stringContaining('Box breathing')))
    // The two reads before the typing are left out. Each word then makes one read, although each
    // letter has sent an event.
    expect((await reads(page)).slice(2)).toEqual([{ q: 'slow' }, { q: 'breath' }])
    await page.context().close()
  })

  it('leads back to the place and the rows that the person had left', async () => {
    const page = await open('section=History')
    await record(page, 88).locator('summary').click()
    await page.getByText('Session 88 went well.').waitFor()
    await page.mouse.wheel(0, 300)
    await expect.poll(() => scrolled(page)).toBe(300)

    // A press by the test itself would scroll to the button first.
    await searchButton(page).evaluate((button) => button.focus({ preventScroll: true }))
    await page.keyboard.press('Enter')
    await search(page, 'breath')
    await page.getByText('22 matching entries').waitFor()
    // Row 88 is among the results but closed there: the search does not take over which rows were
    // open in the list.
    expect(await isOpen(page, 88)).toBe(false)
    await record(page, 84).locator('summary').click()
    await page.getByText('Session 84 went well.').waitFor()

    await page.getByRole('button', { name: 'Close search' }).press('Enter')
    await page.getByText('Session 88 went well.').waitFor()
    // In turn, the row opened during the search is closed in the list that comes back.
    expect(await isOpen(page, 84)).toBe(false)
    expect(await hasFocus(searchButton(page))).toBe(true)
    expect(await scrolled(page)).toBe(300)
    await page.context().close()
  })

  it('refuses days in the wrong order, and takes filters away one by one', async () => {
    const page = await open('section=History')
    await searchButton(page).click()
    await page.getByRole('button', { name: 'Filters' }).click()
    const dialog = page.getByRole('dialog', { name: 'Filters' })
    const apply = dialog.getByRole('button', { name: 'Apply filters' })
    await dialog.getByLabel('From').fill('2026-12-20')
    await dialog.getByLabel('Until').fill('2026-12-01')
    await dialog.getByRole('alert').waitFor()
    // The alert alone would not be enough; the wrong range must not be applied either.
    expect(await apply.isDisabled()).toBe(true)
    await dialog.getByLabel('Until').fill('2026-12-24')
    await dialog.getByLabel('Activity').selectOption('Running')
    await apply.click()
    await dialog.waitFor({ state: 'hidden' })
    // The last read shows what reached the history: "Until" is sent as `through`, and the search
    // text is left out while it is empty.
    await expect
      .poll(async () => (await reads(page)).at(-1))
      .toEqual({ from: '2026-12-20', through: '2026-12-24', activity: 'running' })
    expect(await seriousFaults(page)).toEqual([])

    await page.getByRole('button', { name: 'Remove filter: Running' }).press('Enter')
    await expect.poll(async () => (await reads(page)).at(-1)).toEqual({ from: '2026-12-20', through: '2026-12-24' })
    // The pressed button vanishes with its filter, so the focus has to move to a place that
    // remains.
    expect(await hasFocus(page.getByRole('searchbox'))).toBe(true)
    await page.context().close()
  })
})

it('opens the record of a link, however old it is, and only once', async () => {
  const page = await open('section=History&target=5')
  await page.getByText('Session 5 went well.').waitFor()
  const summary = record(page, 5).locator('summary')
  await expect.poll(() => hasFocus(summary)).toBe(true)
  // The distance from the top of the viewport. Between 200 and 600 the row stands well inside the
  // window and not at its edge.
  const middle = await summary.evaluate((element) => element.getBoundingClientRect().top)
  expect(middle).toBeGreaterThan(200)
  expect(middle).toBeLessThan(600)

  // Goes away from the record, so that a second jump to it would show in the scroll position.
  await page.evaluate(() => scrollTo(0, 0))
  // Clicked from inside the page, because Playwright's own click may scroll to the button and
  // spoil the comparison.
  await page.getByRole('button', { name: 'Read again' }).evaluate((button: HTMLElement) => button.click())
  await expect.poll(async () => (await reads(page)).length).toBe(4)
  // The fourth read has been made; this leaves time for a jump that should not come.
  await page.waitForTimeout(100)
  expect(await scrolled(page)).toBe(0)

  await searchButton(page).click()
  await page.getByRole('button', { name: 'Link to session 7' }).click()
  await page.getByText('Session 7 went well.').waitFor()
  await expect.poll(() => hasFocus(record(page, 7).locator('summary'))).toBe(true)
  // The button is visible again, so the link has also led out of the search.
  expect(await searchButton(page).isVisible()).toBe(true)
  await page.context().close()
})

it('keeps what it shows when a read fails, and offers to try again', async () => {
  const page = await open('section=History')
  await records(page).first().waitFor()
  const shown = await records(page).count()
  await page.getByLabel('The history refuses').check()
  await page.getByRole('button', { name: 'Show more' }).click()
  const retry = page.getByRole('button', { name: 'Try again' })
  await retry.waitFor()
  // The failed read must not take away the rows that were there before.
  expect(await records(page).count()).toBe(shown)
  await page.getByLabel('The history refuses').uncheck()
  await retry.click()
  await retry.waitFor({ state: 'detached' })
  // The first read filled the list. The retry asks with the same `before` as the failed read, so
  // no records are skipped.
  expect((await reads(page)).slice(1)).toEqual([{ before: '30' }, { before: '30' }])
  await page.context().close()
})

it('leaves a row as it is when one of its own buttons is pressed, or missed by a little', async () => {
  const page = await open('section=History')
  const row = record(page, 88)
  await row.getByRole('button').click()
  // Calls `click` on the box around the buttons, so the event starts in the gap and not on a
  // button.
  await row.locator('.actions').evaluate((element: HTMLElement) => element.click())
  await page.waitForTimeout(50)
  expect(await isOpen(page, 88)).toBe(false)
  // A press elsewhere in the same row does open it, so the row was not simply dead.
  await row.locator('time').click()
  await page.getByText('Session 88 went well.').waitFor()
  await page.context().close()
})

it.each(['light', 'dark'])('has no serious fault of accessibility in the %s theme', async (theme) => {
  const page = await open(`section=History&theme=${theme}&target=50`)
  // One record is open, so the check covers its details too.
  await page.getByText('Session 50 went well.').waitFor()
  await picture(page, `history-${theme}`)
  expect(await seriousFaults(page)).toEqual([])
  await page.context().close()
})
