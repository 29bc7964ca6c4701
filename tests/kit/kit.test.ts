/*
 * Tests dialogs, popovers, removals, retries and cards in a browser, and follows the focus as
 * closely as what is visible. The tests share the variable `page`: `open` or `openInOwnTime` has
 * to fill it before a helper such as `button` is used, and `afterEach` closes the context of the
 * page that was opened last. Tests that depend on a delay use `openInOwnTime` and move the page's
 * clock themselves.
 */
import type { Locator, Page } from 'playwright-core'
import { afterEach, describe, expect, it } from 'vitest'
import { picture } from '../support/browser'
import { hasFocus, seriousFaults, useKit } from './openKit'

const openKit = useKit()
let page: Page
afterEach(() => page.context().close())

async function open(query: string, prepare?: (page: Page) => Promise<unknown>): Promise<void> {
  page = await openKit(query, prepare)
}

/** The page's time stands still and passes only as the test lets it, however slow the machine is. */
async function openInOwnTime(query: string): Promise<void> {
  // The clock has to be in place before the page starts its timers, so it is installed in the
  // `prepare` step.
  await open(query, (timed) => timed.clock.install({ time: 0 }))
  // One hour after the start at 0, since the clock can only be moved forward. From here on timers
  // wait for `fastForward`, `runFor` or `resume`.
  await page.clock.pauseAt(3_600_000)
}

const button = (name: string) => page.getByRole('button', { name, exact: true })
/**
 * The edges count from the corner of the viewport and are copied into a plain object, which can be
 * handed out of the page.
 */
const boxOf = (locator: Locator) =>
  locator.evaluate((element) => {
    const { left, top, right, bottom } = element.getBoundingClientRect()
    return { left, top, right, bottom }
  })

describe('Escape', () => {
  it('closes the topmost layer only, and gives the focus back to what opened it', async () => {
    await open('section=Dialogs')
    const trigger = button('Session settings')
    const dialog = page.getByRole('dialog', { name: 'Session settings' })
    await trigger.press('Enter')
    await dialog.waitFor()

    const help = dialog.getByRole('button', { name: 'About the title' })
    await help.press('Enter')
    const bubble = dialog.getByText('Friends see the title')
    await bubble.waitFor()
    // The bubble lies over the dialog, so this press may close the bubble alone.
    await page.keyboard.press('Escape')
    await bubble.waitFor({ state: 'hidden' })
    expect(await hasFocus(help)).toBe(true)

    const menu = dialog.getByRole('button', { name: 'Session menu' })
    await menu.press('Enter')
    // Moves the focus from the button into the menu, so Escape has to bring it back and not merely
    // leave it.
    await page.keyboard.press('Tab')
    const copy = dialog.getByRole('button', { name: 'Copy session' })
    expect(await hasFocus(copy)).toBe(true)
    await page.keyboard.press('Escape')
    await copy.waitFor({ state: 'hidden' })
    expect(await hasFocus(menu)).toBe(true)
    expect(await dialog.isVisible()).toBe(true)

    await page.keyboard.press('Escape')
    await dialog.waitFor({ state: 'hidden' })
    expect(await hasFocus(trigger)).toBe(true)
  })

  it('never closes a dialog that refuses, however often it is pressed', async () => {
    await open('section=Dialogs')
    await button('Save to the account').click()
    const dialog = page.getByRole('dialog', { name: 'Saving' })
    for (let presses = 0; presses < 3; presses++) await page.keyboard.press('Escape')
    await page.mouse.click(200, 20)
    // Three presses of Escape and one click beside the dialog make four requests to close, and the
    // dialog has refused them all.
    await dialog.getByText('Asked to close: 4').waitFor()
    await dialog.getByRole('button', { name: 'Finish saving' }).click()
    // Once the saving is finished, the same key closes the dialog.
    await page.keyboard.press('Escape')
    await expect.poll(() => dialog.isVisible()).toBe(false)
  })

  it('leaves a menu open under the dialog that it has opened', async () => {
    await open('section=Popovers')
    await page.getByLabel('More actions').click()
    const item = button('Share with friends')
    await item.click()
    const dialog = page.getByRole('dialog', { name: 'Share with friends' })
    // For the menu this is a press elsewhere, but it falls in the dialog that the menu has opened
    // and must not close it.
    await dialog.getByText('Nobody sees your notes.').click()
    await page.keyboard.press('Escape')
    await dialog.waitFor({ state: 'hidden' })
    expect(await item.isVisible()).toBe(true)
    expect(await hasFocus(item)).toBe(true)
    // With the dialog gone, the menu is the topmost layer.
    await page.keyboard.press('Escape')
    await item.waitFor({ state: 'hidden' })
  })
})

it('closes a dialog by a press beside it, but not by text selected out of it', async () => {
  await open('section=Dialogs')
  await button('Open a plain dialog').click()
  const dialog = page.getByRole('dialog', { name: 'Plain dialog' })
  const field = await boxOf(dialog.getByLabel('Note'))
  // The press starts in the field and is let go outside. The browser then reports a click on an
  // element that holds both places, which on its own looks like a press beside the dialog.
  await page.mouse.move(field.left + 60, field.top + 10)
  await page.mouse.down()
  await page.mouse.move(200, 100, { steps: 4 })
  await page.mouse.up()
  await dialog.getByText('A tap outside').click()
  expect(await dialog.isVisible()).toBe(true)
  // The same spot as before, but now the press also begins there, and that closes the dialog.
  await page.mouse.click(200, 100)
  await dialog.waitFor({ state: 'hidden' })
})

describe('a popover', () => {
  it('stays inside a small window and scrolls what does not fit', async () => {
    await open('section=Popovers', (small) => small.setViewportSize({ width: 320, height: 260 }))
    await button('At the edge').click()
    const panel = page.locator('.action-panel:popover-open')
    // The window is 320 pixels wide, and 308 leaves a margin of 12, the same as at the top.
    await expect.poll(async () => (await boxOf(panel)).right).toBeCloseTo(308, 0)
    const box = await boxOf(panel)
    expect(box.top).toBeGreaterThanOrEqual(12)
    // The panel stands above its button with a gap of exactly 8 pixels.
    expect(box.bottom).toBe((await boxOf(button('At the edge'))).top - 8)
    const last = button('Action number 6')
    await last.scrollIntoViewIfNeeded()
    // The last action can be scrolled into the panel, so what does not fit is still within reach.
    expect((await boxOf(last)).bottom).toBeLessThanOrEqual(box.bottom)
  })

  it('moves above the on-screen keyboard', async () => {
    // A keyboard cannot be opened here; the page learns of one through its visual viewport alone.
    await open('section=Popovers', (phone) =>
      phone.addInitScript(() => {
        const view = Object.assign(new EventTarget(), {
          offsetLeft: 0,
          offsetTop: 0,
          width: 390,
          height: 844,
          scale: 1,
        })
        // Defined in an init script, so the page's own code already finds this object when it
        // starts.
        Object.defineProperty(window, 'visualViewport', { value: view })
      }),
    )
    await button('At the edge').click()
    const panel = page.locator('.action-panel:popover-open')
    // Shows that the panel stands low at first; otherwise the check after the change would prove
    // nothing.
    await expect.poll(async () => (await boxOf(panel)).bottom).toBeGreaterThan(700)
    await page.evaluate(() => {
      // The new height alone tells the page nothing; it learns of it through the `resize` event
      // that follows.
      Object.assign(window.visualViewport ?? {}, { height: 480 })
      window.visualViewport?.dispatchEvent(new Event('resize'))
    })
    // 480 pixels remain above the keyboard, and the margin of 12 leaves 468.
    await expect.poll(async () => (await boxOf(panel)).bottom).toBeLessThanOrEqual(468)
  })

  it('closes on a press elsewhere, and never opens while disabled', async () => {
    await open('section=Popovers')
    await page.getByLabel('More actions').click()
    await button('Edit').click()
    await page.getByText('Chosen: edit').waitFor()
    await page.mouse.click(100, 600)
    await button('Edit').waitFor({ state: 'hidden' })
    // Playwright would wait for the control to become enabled; `force` clicks all the same.
    await page.getByLabel('Unavailable').click({ force: true })
    expect(await button('Never shown').isVisible()).toBe(false)
  })

  it('explains a field after a long press that holds still', async () => {
    await openInOwnTime('section=Popovers')
    const box = await boxOf(button('Resting pulse'))
    const bubble = page.getByText('Measured after waking')
    // Holds the mouse down for 500 ms after moving it by `distance` pixels, and tells whether the
    // bubble was open before the button was let go.
    const hold = async (distance: number) => {
      await page.mouse.move(box.left + 10, box.top + 10)
      await page.mouse.down()
      await page.mouse.move(box.left + 10 + distance, box.top + 10)
      await page.clock.fastForward(500)
      const opened = await bubble.isVisible()
      await page.mouse.up()
      return opened
    }
    expect(await hold(5)).toBe(true)
    // Letting go must not close the bubble again.
    expect(await bubble.isVisible()).toBe(true)
    await page.keyboard.press('Escape')
    // Five pixels still count as holding still and eleven do not, so the limit lies between them.
    // Escape has closed the bubble first, so an old one cannot be taken for a new one.
    expect(await hold(11)).toBe(false)
  })
})

describe('a removal', () => {
  it('can be taken back within its eight seconds', async () => {
    await openInOwnTime('section=Removal')
    const sets = page.getByRole('listitem')
    await button('Remove 82.5 kg').click()
    // Half a second of the eight is left, and "Undo" must still work.
    await page.clock.fastForward(7500)
    await button('Undo').press('Enter')
    // The set returns to its old place, the second, and not to the end of the list.
    await expect.poll(() => sets.nth(1).textContent()).toContain('82.5 kg')

    await button('Remove 82.5 kg').click()
    // The second removal has its own full eight seconds; the 7.5 used before do not count.
    await page.clock.fastForward(8000)
    await button('Undo').waitFor({ state: 'detached' })
    // The next set has moved up into the second place.
    expect(await sets.nth(1).textContent()).toContain('85 kg')
  })

  it('comes back with its failure, and returns the focus to the button that asked for it', async () => {
    await open('section=Removal')
    await page.getByLabel('The server refuses').check()
    const trigger = button('Remove Evening run')
    await trigger.press('Enter')
    const dialog = page.getByRole('dialog', { name: 'Remove this session?' })
    await dialog.getByRole('button', { name: 'Remove' }).press('Enter')
    await dialog.getByRole('alert').waitFor()
    await page.keyboard.press('Escape')
    await dialog.waitFor({ state: 'hidden' })
    // The failed removal has left the button in the page, so the focus can return to it.
    await expect.poll(() => hasFocus(trigger)).toBe(true)

    await page.getByLabel('The server refuses').uncheck()
    await trigger.press('Enter')
    await dialog.getByRole('button', { name: 'Remove' }).press('Enter')
    // This time the removal succeeds, and the button goes together with its session.
    await trigger.waitFor({ state: 'detached' })
    expect(await dialog.isVisible()).toBe(false)
  })
})

describe('after a retry', () => {
  it('the focus goes to the next retry button, then to the page heading', async () => {
    await openInOwnTime('section=Pages')
    const retry = button('Try again')
    await retry.press('Enter')
    // `and` wants the same button to be disabled. The page's time stands still, so this short
    // state cannot pass unseen.
    await retry.and(page.locator(':disabled')).waitFor()
    await page.clock.resume()
    // Has to be enabled and focused at once, which the button that is still waiting for its retry
    // is not.
    await retry.and(page.locator(':focus:enabled')).waitFor()
    await retry.press('Enter')
    await expect.poll(() => hasFocus(page.getByRole('heading', { level: 1 }))).toBe(true)
  })

  it('the focus stays with a person who has moved on', async () => {
    await openInOwnTime('section=Pages')
    await button('Try again').press('Enter')
    // The person moves on while the retry is still under way.
    await page.getByText('Technical details').first().focus()
    // Lets 400 ms pass on the page's clock, so that a retry ending in that time could try to take
    // the focus.
    await page.clock.runFor(400)
    expect(await hasFocus(page.locator('summary', { hasText: 'Technical details' }))).toBe(true)
  })
})

it('marks a favourite', async () => {
  await open('section=Pages')
  await button('Favourite').click()
  await expect.poll(() => button('Favourite').getAttribute('aria-pressed')).toBe('true')
})

it('lets a card act as its main button, except where something else was pressed', async () => {
  await open('section=Pages')
  const card = page.getByRole('article')
  await card.getByText('Opened 0 times').click()
  await card.getByText('Opened 1 times').waitFor()
  // This press must not count as opening the card. If it did, the text with "1 times" on the next
  // line would not be found.
  await card.getByRole('button', { name: 'Remind me' }).click()
  await card.getByText('Opened 1 times').dblclick()
  // The first click of the two acts; the second has selected a word.
  await expect.poll(() => card.textContent()).toContain('Opened 2 times')
})

// A footnote mark and a value row are named by what they mean; the rule wants all that they show in the name.
const namedByMeaning = /^label-content-name-mismatch: <(a|button)[^>]*class="(explanation-link|editable-value-row)/
/**
 * Only this one rule is passed over, and only for these two classes; the same fault on another
 * element still counts.
 */
const faults = async () => (await seriousFaults(page)).filter((fault) => !namedByMeaning.test(fault))

it.each(['light', 'dark'])('has no serious fault of accessibility in the %s theme', async (theme) => {
  await open(`theme=${theme}`)
  await picture(page, `kit-${theme}`)
  expect(await faults()).toEqual([])
  await button('Session settings').click()
  await page.getByRole('dialog', { name: 'Session settings' }).getByLabel('Session menu').click()
  // Colours are not final while something fades in, which would change both the picture and the
  // contrast. Animations that repeat for ever are left out, since waiting for them would never
  // end.
  await page.waitForFunction(() =>
    document
      .getAnimations()
      .every(({ playState, effect }) => playState !== 'running' || effect?.getTiming().iterations === Infinity),
  )
  await picture(page, `kit-dialog-${theme}`, false)
  expect(await faults()).toEqual([])
})
