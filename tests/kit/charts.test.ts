/*
 * Checks in a browser that the charts can be read by keys, taps and slides, and that they fit a
 * narrow screen. To the page a chart is a slider: `says` reads the value text meant for screen
 * readers, while a `status` element shows the same choice to the eye. Touches are aimed with
 * positions from `boxOf`, which scrolls the chart into view before it measures, so nothing may
 * move between the measuring and the touch.
 */
import type { Locator, Page } from 'playwright-core'
import { expect, it } from 'vitest'
import { hasFocus, seriousFaults, useKit } from './openKit'

const open = useKit()
const chart = (page: Page, name: string | RegExp) => page.getByRole('slider', { name })
const says = (slider: Locator) => slider.getAttribute('aria-valuetext')

async function boxOf(locator: Locator) {
  await locator.scrollIntoViewIfNeeded()
  // The box counts from the corner of the viewport, and it is null for an element that is not
  // visible.
  const box = await locator.boundingBox()
  if (!box) throw new Error('It is not on the page.')
  return box
}

async function swipe(page: Page, from: { x: number; y: number }, by: { x: number; y: number }): Promise<void> {
  const session = await page.context().newCDPSession(page)
  await session.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [from] })
  // Ten equal steps, as a finger moves: with `by.y` at -150 each one is 15 pixels.
  for (let step = 1; step <= 10; step++) {
    const touchPoints = [{ x: from.x + (by.x * step) / 10, y: from.y + (by.y * step) / 10 }]
    await session.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints })
  }
  await session.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] })
}

it('is one tab stop, read by the keys, and stays in its place', async () => {
  const page = await open('section=Columns')
  const protein = chart(page, /^Protein a day/)
  await protein.locator('svg').waitFor()
  await page.keyboard.press('Tab')
  expect(await hasFocus(protein)).toBe(true)
  // Measured before a day is chosen, to show below that the readout does not push the chart away.
  const before = await boxOf(protein)

  await page.keyboard.press('Home')
  // Home chooses day 1, and the arrow goes on to day 2.
  await page.keyboard.press('ArrowRight')
  expect(await says(protein)).toBe('Day 2, 105 g, 80% plausible range')
  await page.getByRole('status').getByText('105 g').waitFor()
  await page.keyboard.press('End')
  expect(await says(protein)).toContain('Day 30')
  expect(await boxOf(protein)).toEqual(before)
  // One Tab leads to the next chart, so the 30 days are not tab stops of their own.
  await page.keyboard.press('Tab')
  expect(await hasFocus(chart(page, 'Distance each week'))).toBe(true)
})

it('is read by a tap and a sideways slide, while an upward swipe scrolls and chooses nothing', async () => {
  const page = await open('section=Columns')
  const distance = chart(page, 'Distance each week')
  const { x, y, width, height } = await boxOf(distance)
  // The middle of one of eight equal columns: week 2 lies at 1.5/8 of the width.
  const week = (number: number) => ({ x: x + (width * (number - 0.5)) / 8, y: y + height / 2 })
  const readout = page.getByRole('article', { name: 'Distance' }).getByRole('status')

  await page.touchscreen.tap(week(2).x, week(2).y)
  await expect.poll(() => readout.textContent()).toContain('Week 2')
  // A second tap on the chosen column takes the choice back.
  await page.touchscreen.tap(week(2).x, week(2).y)
  await expect.poll(() => readout.textContent()).toBe('')
  // From 0.5/8 of the width, half a width further is 4.5/8, the middle of week 5.
  await swipe(page, week(1), { x: width / 2, y: 0 })
  await expect.poll(() => readout.textContent()).toContain('Week 5')

  const scrolled = await page.evaluate(() => scrollY)
  await swipe(page, week(1), { x: 0, y: -150 })
  await expect.poll(() => page.evaluate(() => scrollY)).toBeGreaterThan(scrolled)
  // The swipe began on week 1, so a swipe that chooses would have changed the readout.
  expect(await readout.textContent()).toContain('Week 5')
})

it('shows the newest of more columns than fit, and follows the choice', async () => {
  const page = await open('section=Columns')
  const year = chart(page, 'A year of weeks')
  const shows = async (label: string) => {
    const [frame, text] = [await boxOf(year), await year.getByText(label, { exact: true }).boundingBox()]
    // Only a label that lies wholly between the left and right edges of the chart counts as shown.
    return text !== null && text.x >= frame.x && text.x + text.width <= frame.x + frame.width
  }
  await expect.poll(() => shows('52')).toBe(true)
  await year.press('Home')
  await expect.poll(() => shows('1')).toBe(true)
  expect(await shows('52')).toBe(false)
})

it.each(['Tracks', 'Columns', 'Lines'])(
  '%s can be used by everyone, also with large text on a narrow screen',
  async (section) => {
    const page = await open(`section=${section}&theme=dark`)
    expect(await seriousFaults(page)).toEqual([])
    await page.setViewportSize({ width: 320, height: 640 })
    await page.addStyleTag({ content: 'html { font-size: 200% }' })
    // A scroll width equal to the window's 320 pixels means that nothing sticks out at the side,
    // even with text twice as large.
    await expect.poll(() => page.evaluate(() => document.documentElement.scrollWidth)).toBe(320)
  },
)
