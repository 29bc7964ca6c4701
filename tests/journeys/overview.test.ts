/*
 * Browser journeys across the home screen, the goals, the timeline and the week. Home cards are
 * rearranged by pointer, keys and buttons, and their sequence is read back from the page after the
 * steps. The timeline is searched with and without a connection, then left and re-entered at the
 * same place. The last test gathers accessibility faults over several pages in two themes. The
 * home and goals tests reload the page to prove that a change was kept.
 */
import type { Locator, Page } from 'playwright-core'
import { describe, expect, it } from 'vitest'
import { RecordType } from '@/contract/records/timelineEntity'
import { demoUsername } from '../../service/demo/people'
import { addRecord } from '../../service/records/records'
import { useApp } from '../support/appUnderTest'
import { picture } from '../support/browser'
import { hasFocus, seriousFaults } from '../kit/openKit'

const app = useApp()

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })
const order = (page: Page) =>
  page
    .locator('[data-overview-card]')
    .evaluateAll((cards) => cards.map((card) => (card instanceof HTMLElement ? card.dataset.overviewCard : '')))

/**
 * Gives the middle of an element for raw mouse moves, which neither scroll nor wait as click does.
 * A box at x 10 with width 100 gives x 60. The point is relative to the viewport, so it is out of
 * date once the page scrolls or the layout shifts.
 */
async function centreOf(locator: Locator): Promise<{ x: number; y: number }> {
  const box = await locator.boundingBox()
  if (!box) throw new Error('It is not on the page.')
  return { x: box.x + box.width / 2, y: box.y + box.height / 2 }
}

/**
 * The wait for the focus on the matching Hide button also makes sure that the card has been added
 * before the caller reads the order.
 */
async function addCard(page: Page, title: string): Promise<void> {
  await button(page, 'Add').click()
  await button(page, `Show ${title}`).click()
  await expect.poll(() => hasFocus(button(page, `Hide ${title}`))).toBe(true)
}

describe('the home screen', () => {
  it('is arranged by drag, keys and buttons, and stays so', async () => {
    const page = await app().open()
    await button(page, 'Customise').click()
    expect(await button(page, 'Done').count()).toBe(1)
    // Later expectations are built from this starting order, including the one after Reset.
    const shown = await order(page)
    await addCard(page, 'Goals')
    await addCard(page, 'Upcoming appointments')
    expect(await order(page)).toEqual([...shown, 'goals_summary', 'care'])
    const goals = button(page, 'Move Goals')

    await goals.press('Home')
    expect(await order(page)).toEqual(['goals_summary', ...shown, 'care'])
    await page.getByText('Goals, now at position 1', { exact: true }).waitFor({ state: 'attached' })
    // Goals is already first, so one more step up must leave it there and not wrap round to the
    // end.
    await goals.press('ArrowUp')
    expect((await order(page))[0]).toBe('goals_summary')

    await goals.click()
    await button(page, 'Move Goals down').click()
    expect((await order(page))[1]).toBe('goals_summary')

    // Both cards have to be in view, and neither behind a bar.
    await page.setViewportSize({ width: 390, height: 1600 })
    // Instant, because a smooth scroll would still be moving while the centres are measured.
    await page.evaluate(() => window.scrollTo({ top: 0, behavior: 'instant' }))
    await goals.hover()
    const first = page.locator('[data-overview-card]').first()
    const from = await centreOf(goals)
    const { y } = await centreOf(first)
    await page.mouse.move(from.x, from.y)
    await page.mouse.down()
    // Eight steps give the page a run of pointer moves, as in a real drag, and not a single jump.
    // The goal is 20 pixels above the centre of the first card, so that Goals is dropped in front
    // of it.
    await page.mouse.move(from.x, y - 20, { steps: 8 })
    await picture(page, 'home-drag', false)
    await page.mouse.up()
    await expect.poll(async () => (await order(page))[0]).toBe('goals_summary')

    await button(page, 'Hide Upcoming appointments').click()
    const arranged = ['goals_summary', ...shown]
    await expect.poll(() => order(page)).toEqual(arranged)
    await page.keyboard.press('Escape')
    await expect.poll(() => hasFocus(button(page, 'Customise'))).toBe(true)
    // Read again after editing has ended: this order is compared after the reload, while arranged
    // is compared in the editing view after Undo.
    const visible = await order(page)
    expect(visible[0]).toBe('goals_summary')

    await page.reload()
    await expect.poll(() => order(page)).toEqual(visible)
    await button(page, 'Customise').click()
    await button(page, 'Reset').click()
    await expect.poll(() => order(page)).toEqual(shown)
    await button(page, 'Undo').click()
    await expect.poll(() => order(page)).toEqual(arranged)
  })

  it('is arranged after a long press, which opens nothing', async () => {
    const page = await app().open()
    const heading = page.locator('[data-overview-card="next_plan"] h2').first()
    const { x, y } = await centreOf(heading)
    await page.mouse.move(x, y)
    // On a busy machine the press would be a long one before the pointer has moved.
    await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 30_000)
    await page.mouse.down()
    // The pointer shifts by 11 pixels while held, so the 700 milliseconds that follow must not
    // count as a long press.
    await page.mouse.move(x + 11, y)
    await page.clock.runFor(700)
    await page.clock.resume()
    expect(await page.locator('[data-overview-editing]').count()).toBe(0)
    await page.mouse.up()
    // This time the pointer stays still and the clock runs again, so holding it has to start the
    // editing.
    await page.mouse.down()
    await page.locator('[data-overview-editing]').waitFor()
    await page.mouse.up()
    await button(page, 'Add').click()
    await page.getByRole('dialog', { name: 'Add cards' }).waitFor()
    await page.keyboard.press('Escape')
    // The first Escape may close only the dialog; it takes the second to end the editing.
    expect(await page.locator('[data-overview-editing]').count()).toBe(1)
    await page.keyboard.press('Escape')
    await button(page, 'Customise').waitFor()
  })
})

it('pauses a goal and finds it among the paused ones', async () => {
  const page = await app().open('#/goals')
  const title = 'Lights out before 11 pm'
  const goal = page.locator('.goal-card', { hasText: title })
  await goal.locator('summary').first().click()
  await button(page, 'Pause goal').click()
  // The 2 includes the goal just paused, so the test relies on one goal having been paused
  // beforehand.
  await page.getByText('2 paused goals').click()
  await goal.getByRole('button', { name: 'Resume goal' }).waitFor()
  await page.reload()
  await page.getByText('2 paused goals').click()
  await expect.poll(() => goal.isVisible()).toBe(true)
})

it('finds an entry of last month, and finds it without the service as well', async () => {
  const { service } = app().service
  const workspace = service.workspace(service.accounts.idOf(demoUsername) ?? 0)
  // 35 days is longer than any month, so the entry falls in an earlier month on whatever day the
  // test runs. The workspace's clock is used, not the machine's.
  const lastMonth = new Date(workspace.now.getTime() - 35 * 86_400_000).toISOString()
  const data = { title: 'Climbed the north ridge', notes: 'With Jonas.' }
  addRecord(workspace, RecordType.Milestone, lastMonth, data, { changedAt: lastMonth })

  const page = await app().open('#/timeline?type=highlights&filters=1')
  await page.getByText(data.title).waitFor()
  expect(await page.getByLabel('Category').inputValue()).toBe('highlights')
  await button(page, 'Clear filters').click()

  const search = page.getByRole('searchbox', { name: 'Search timeline' })
  const found = page.locator('.timeline-entry', { hasText: data.title })
  await search.fill('north ridge')
  await found.locator('summary').click()
  await found.getByText(data.notes).waitFor()
  await expect.poll(() => page.url()).toContain('q=north')
  await search.fill('')
  await page.getByText('Past weeks').waitFor()

  app().expectFailedRequests()
  const savedOnly = page.getByText('Only entries saved on this phone are shown')
  // Only the timeline requests fail here while the browser still counts as online, so Try again is
  // what ends the notice. Further down the whole browser goes offline, and the notice must then
  // vanish by itself once the connection is back.
  await page.route('**/companion_timeline.php*', (route) => route.abort())
  await search.fill('the north')
  await savedOnly.waitFor()
  await found.waitFor()
  expect(await page.locator('.timeline-entry').count()).toBe(1)
  await page.unrouteAll()
  await button(page, 'Try again').click()
  await savedOnly.waitFor({ state: 'hidden' })
  await found.waitFor()

  await page.context().setOffline(true)
  await search.fill('ridge')
  await savedOnly.waitFor()
  await found.waitFor()
  await page.context().setOffline(false)
  await savedOnly.waitFor({ state: 'hidden' })
})

it('leads back to the place in a long timeline', async () => {
  const page = await app().open('#/timeline?type=nutrition')
  const entries = page.locator('.timeline-entry')
  const scrolled = () => page.evaluate(() => scrollY)
  await entries.nth(199).waitFor()
  // The click scrolls entry 151 into view, which gives a position far enough down that a return to
  // the top could not pass for it.
  await entries.nth(150).locator('summary').click()
  const place = await scrolled()
  expect(place).toBeGreaterThan(5000)
  await page.getByRole('link', { name: 'Plans' }).click()
  await page.getByRole('heading', { name: 'Plans' }).waitFor()
  await page.goBack()
  await expect.poll(scrolled).toBe(place)
})

// An entry is named by its title; the rest of its row describes it.
const isDescribed = (fault: string) => /^label-content-name-mismatch: <summary[^>]* aria-describedby=/.test(fault)

it('shows pages that everyone can use', async () => {
  const faults: string[] = []
  for (const theme of ['light', 'dark']) {
    const page = await app().open('', { bypassCSP: true })
    const check = async (name: string) => {
      await page.evaluate((value) => (document.documentElement.dataset.theme = value), theme)
      await picture(page, `${name}-${theme}`)
      // Faults are collected and compared once at the end, so one run reports all pages in both
      // themes. The filter drops a name mismatch only on a summary that has aria-describedby; the
      // same fault on a button still counts.
      faults.push(...(await seriousFaults(page)).filter((fault) => !isDescribed(fault)))
    }
    await button(page, 'Customise').click()
    await check('home-editing')
    await page.goto(`${app().service.address}/#/goals`)
    await page.locator('.goal-card summary').first().click()
    await page.getByText('Details, earlier reviews and sources').first().click()
    await check('goals')
    await page.goto(`${app().service.address}/#/timeline?filters=1&type=care`)
    await page.locator('.timeline-entry summary').first().click()
    await check('timeline')
    await page.goto(`${app().service.address}/#/week`)
    await page.getByText('Day by day').click()
    await check('week')
  }
  expect(faults).toEqual([])
})
