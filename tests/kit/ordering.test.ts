/*
 * Checks reordering by mouse, finger, keys and revealed buttons, and the shrinking of labels in a
 * row. The ordering tests read the outcome from three places that must agree: the rows themselves,
 * the `data-moves` log of the section, and the live region that announces a move. The log counts
 * positions from 0 within the group, the announcement from 1. Tests close their own context as
 * their last step.
 */
import type { Page } from 'playwright-core'
import { describe, expect, it } from 'vitest'
import { picture } from '../support/browser'
import { hasFocus, seriousFaults, useKit } from './openKit'

const open = useKit()

/**
 * Exact, because "Move Energy" would otherwise also match the revealed "Move Energy down".
 */
const handle = (page: Page, name: string) => page.getByRole('button', { name: `Move ${name}`, exact: true })
const moves = (page: Page) => page.locator('[data-moves]').getAttribute('data-moves')
const order = async (page: Page) => (await page.locator('[data-choice]').allTextContents()).map((label) => label.trim())
const said = (page: Page) => page.locator('[aria-live]').textContent()

/**
 * The coordinates are those of the moment. After scrolling or a move they are stale and have to be
 * asked for again.
 */
async function centreOf(page: Page, name: string) {
  const box = await handle(page, name).boundingBox()
  if (!box) throw new Error(`${name} has no handle.`)
  return { x: box.x + box.width / 2, y: box.y + box.height / 2 }
}

/**
 * Leaves the mouse button down; the caller ends the drag with `mouse.up()`.
 */
async function grab(page: Page, name: string): Promise<{ x: number; y: number }> {
  const start = await centreOf(page, name)
  await page.mouse.move(start.x, start.y)
  await page.mouse.down()
  return start
}

describe('a drag', () => {
  it('moves a choice to where the mark is, and says where it now is', async () => {
    const page = await open('section=Ordering')
    const { x } = await grab(page, 'Energy')
    const { y } = await centreOf(page, 'Fibre')
    // Eight pixels below the centre of Fibre is its lower half, so the mark belongs before the
    // next row, Iron.
    await page.mouse.move(x, y + 8, { steps: 5 })
    expect(await page.locator('.drop-before').textContent()).toContain('Iron')
    expect(await order(page)).toEqual(expect.arrayContaining(['Water', 'Energy']))
    await page.mouse.up()
    // Water stands above the group and is not counted: Protein is 0, Fibre 1 and Energy 2, which
    // is announced as position 3.
    expect(await moves(page)).toBe('Energy 2')
    expect((await order(page)).slice(0, 5)).toEqual(['Water', 'Protein', 'Fibre', 'Energy', 'Iron'])
    expect(await said(page)).toBe('Energy, now at position 3')
    expect(await hasFocus(handle(page, 'Energy'))).toBe(true)
    await page.context().close()
  })

  it('scrolls the list near its edge, and ends below the last of its group', async () => {
    const page = await open('section=Ordering')
    const list = page.locator('[data-moves]')
    const box = await list.boundingBox()
    if (!box) throw new Error('There is no list.')
    const { x } = await grab(page, 'Energy')
    // Twenty pixels above the lower edge the pointer rests, and the list has to go on scrolling
    // without further moves.
    await page.mouse.move(x, box.y + box.height - 20, { steps: 5 })
    // Until it stands still at its end, its rows are elsewhere by the time the pointer gets there.
    const left = () => list.evaluate((element) => element.scrollHeight - element.clientHeight - element.scrollTop)
    // `scrollTop` can be fractional while the two heights are rounded, so the end is "less than
    // one pixel left" rather than exactly 0.
    await expect.poll(left).toBeLessThan(1)
    const last = await centreOf(page, 'Vitamin D')
    await page.mouse.move(x, last.y + 15)
    expect(await page.locator('.drop-after').textContent()).toContain('Vitamin D')
    await page.mouse.up()
    expect(await moves(page)).toBe('Energy 5')
    await page.context().close()
  })

  it('changes nothing when it is cancelled, or ends outside of the group', async () => {
    const page = await open('section=Ordering')
    const { x, y } = await grab(page, 'Energy')
    await page.mouse.move(x, y + 120, { steps: 5 })
    // The button is still held here. The later `mouse.up()` must then find no drag that it could
    // finish.
    await page.keyboard.press('Escape')
    expect(await page.locator('.drop-before, .dragged').count()).toBe(0)
    await page.mouse.up()
    await grab(page, 'Energy')
    await page.mouse.move(x, y + 120, { steps: 5 })
    // First into the group, then 60 px above the starting point and so out of it: the earlier
    // valid target must not be used on release.
    await page.mouse.move(x, y - 60, { steps: 5 })
    await page.mouse.up()
    expect(await moves(page)).toBe('')
    // The release must not count as a tap on the handle either, which would reveal the move
    // buttons.
    expect(await page.getByRole('button', { name: 'Move Energy down' }).count()).toBe(0)
    await page.context().close()
  })

  it('works with a finger, and does not scroll the page instead', async () => {
    const page = await open('section=Ordering')
    const { x, y } = await centreOf(page, 'Energy')
    // Playwright's own touchscreen offers taps; a finger that travels needs the browser's
    // protocol.
    const finger = await page.context().newCDPSession(page)
    const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', at?: number) =>
      finger.send('Input.dispatchTouchEvent', { type, touchPoints: at === undefined ? [] : [{ x, y: at }] })
    await touch('touchStart', y)
    // Six steps of 12 px add up to 72 px, which takes Energy one place down.
    for (let step = 1; step <= 6; step++) await touch('touchMove', y + step * 12)
    await touch('touchEnd')
    expect(await moves(page)).toBe('Energy 1')
    await page.context().close()
  })
})

it('moves by the keys, within the group only', async () => {
  const page = await open('section=Ordering')
  // Energy is the first of its group, so this key has nowhere to go and leaves the log empty.
  await handle(page, 'Energy').press('ArrowUp')
  expect(await moves(page)).toBe('')
  await handle(page, 'Energy').press('ArrowDown')
  expect(await said(page)).toBe('Energy, now at position 2')
  // Sent to whatever has the focus, so this works only if the handle kept it through the move.
  await page.keyboard.press('End')
  expect(await said(page)).toBe('Energy, now at position 6')
  // Already last at index 5, so the key adds no entry; the log goes from 5 straight to 0.
  await page.keyboard.press('ArrowDown')
  await page.keyboard.press('Home')
  expect(await moves(page)).toBe('Energy 1,Energy 5,Energy 0')
  expect(await hasFocus(handle(page, 'Energy'))).toBe(true)
  expect(await handle(page, 'Water').count()).toBe(0)
  expect(await handle(page, 'Caffeine').count()).toBe(0)
  await page.context().close()
})

it('moves by buttons that a tap or the keyboard reveals', async () => {
  const page = await open('section=Ordering')
  const up = page.getByRole('button', { name: 'Move Protein up' })
  const down = page.getByRole('button', { name: 'Move Protein down' })
  await handle(page, 'Protein').tap()
  await expect.poll(() => hasFocus(up)).toBe(true)
  await page.keyboard.press('Enter')
  expect(await moves(page)).toBe('Protein 0')
  expect(await up.isDisabled()).toBe(true)
  // At the top "up" is disabled and cannot serve the keyboard any more, so the focus passes to its
  // neighbour.
  expect(await hasFocus(down)).toBe(true)
  await picture(page, 'ordering')
  expect(await seriousFaults(page)).toEqual([])

  await page.keyboard.press('Escape')
  expect(await down.count()).toBe(0)
  expect(await hasFocus(handle(page, 'Protein'))).toBe(true)
  await page.keyboard.press('Enter')
  await expect.poll(() => hasFocus(down)).toBe(true)
  await handle(page, 'Iron').click()
  // Two in all, one pair: opening the buttons of Iron has to put away those of Protein.
  await expect.poll(() => page.getByRole('button', { name: /^Move .* (up|down)$/ }).count()).toBe(2)
  await page.context().close()
})

it('makes the labels of a row smaller until it fits, down to the smallest text', async () => {
  const page = await open('section=Fitting')
  const row = page.locator('[data-fits]')
  const label = row.locator('.label').first()
  const resize = (width: number) => page.setViewportSize({ width, height: 844 })
  const size = () => label.evaluate((element) => Number.parseFloat(getComputedStyle(element).fontSize))
  await resize(600)
  await expect.poll(size).toBe(16)
  await resize(350)
  await expect.poll(size).toBeLessThan(16)
  expect(await size()).toBeGreaterThan(12.5)
  expect(await row.getAttribute('data-fits')).toBe('true')
  await resize(280)
  // 12.5 px is the floor. At 280 px the labels would need to be smaller still, so the row reports
  // that it does not fit.
  await expect.poll(size).toBe(12.5)
  expect(await row.getAttribute('data-fits')).toBe('false')

  // The width stays at 280 px, so the row has to notice the changed content and not just a resize.
  await label.evaluate((element) => (element.textContent = 'Do'))
  await expect.poll(() => row.getAttribute('data-fits')).toBe('true')
  await page.context().close()
})
