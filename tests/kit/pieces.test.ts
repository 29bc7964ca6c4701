/*
 * Tries the form controls, the sheet, the swipe and the action bar in a browser, mostly by what a
 * person would see or have focused. The current page is shared: a test assigns `page` first, the
 * helpers look it up when called, and the hook closes its context afterwards. Changes of layout
 * are polled, since they follow a new size or content with a delay.
 */
import type { Page } from 'playwright-core'
import { afterEach, describe, expect, it } from 'vitest'
import { hasFocus, useKit } from './openKit'

const openKit = useKit()
let page: Page
afterEach(() => page.context().close())

const button = (name: string) => page.getByRole('button', { name, exact: true })
const number = (name: string) => page.getByRole('spinbutton', { name })

/**
 * Doubles the root's font size at 320 px width, so that sizes given in `rem` grow with it.
 */
async function narrowWithLargeText(): Promise<void> {
  await page.setViewportSize({ width: 320, height: 640 })
  // The text grows after the page has settled at this width, as when a person changes the phone's setting.
  await page.evaluate(async () => {
    // The wait for fonts and three frames lets measurements made at the normal size finish first;
    // otherwise the growth could merge with the first layout.
    await document.fonts.ready
    for (let frame = 0; frame < 3; frame++) await new Promise(requestAnimationFrame)
  })
  await page.addStyleTag({ content: 'html { font-size: 200% }' })
}

describe('a number field', () => {
  async function keep(): Promise<string | null> {
    await button('Keep meal').click()
    const kept = page.getByLabel('Kept')
    // Counts first, because `textContent()` would wait for an element that a refused form never
    // shows.
    return (await kept.count()) ? kept.textContent() : null
  }

  it('takes a decimal comma as it is typed, and keeps empty apart from 0', async () => {
    page = await openKit('section=Forms')
    await number('Body weight').clear()
    expect(await keep()).toBe('[null,null]')
    // Typed key by key, so the field passes through "70," and "70,0". Rewriting it from the parsed
    // number at each key would lose the comma or the zero.
    await number('Body weight').pressSequentially('70,05')
    expect(await number('Body weight').inputValue()).toBe('70,05')
    expect(await keep()).toBe('[70.05,null]')
  })

  it('lets no form be sent with what is no number or out of its bounds', async () => {
    page = await openKit('section=Forms')
    for (const [name, entry] of [
      ['Body weight', '8o'],
      ['Body weight', '400,5'],
      ['Portions', '1,5'],
      ['Body weight', '-1'],
    ] as const) {
      await number(name).fill(entry)
      // The entry stands on both sides so that a failure names the case. `null` from `keep` means
      // that the form was not sent.
      expect([entry, await keep(), await number(name).getAttribute('aria-invalid')]).toEqual([entry, null, 'true'])
      // An invalid entry left behind would block the form by itself and make the next case pass
      // for the wrong reason.
      await number(name).clear()
    }
    // This field is one that empties itself below its minimum.
    await number('Portions').fill('0')
    expect(await number('Portions').inputValue()).toBe('')
  })

  it('steps within its bounds, in the language’s manner', async () => {
    page = await openKit('section=Forms&language=de')
    await number('Body weight').press('ArrowUp')
    await number('Body weight').press('ArrowUp')
    expect(await number('Body weight').inputValue()).toBe('82,7')

    await button('Increase: Portions').click()
    expect(await number('Portions').inputValue()).toBe('1')
    // One step below 1 would be 0, which is under the minimum, so the field becomes empty instead.
    await button('Decrease: Portions').click()
    expect(await number('Portions').inputValue()).toBe('')
    // 3 is the upper bound of this field, so there is no step left upwards.
    await number('Portions').fill('3')
    expect(await button('Increase: Portions').isDisabled()).toBe(true)
  })
})

it('a segmented control gives way to short labels, then to a select, and comes back', async () => {
  page = await openKit('section=Forms')
  // Found by its accessible name, which keeps the unit even while the visible label is shortened
  // to "Heart rate".
  const heartRate = button('Heart rate (bpm)')
  await expect.poll(() => heartRate.innerText()).toBe('Heart rate')
  await page.setViewportSize({ width: 240, height: 640 })
  const list = page.getByRole('combobox', { name: 'Measure' })
  await list.selectOption('heart')
  expect(await heartRate.isVisible()).toBe(false)
  await page.setViewportSize({ width: 600, height: 640 })
  await expect.poll(() => heartRate.innerText()).toBe('Heart rate (bpm)')
  // The choice was made in the select, so this shows that both forms share one value.
  expect(await heartRate.getAttribute('aria-pressed')).toBe('true')
})

it('a sheet gives the focus back, whether the person or its owner closes it', async () => {
  page = await openKit('section=Forms')
  const sheet = page.getByRole('dialog', { name: 'Check meal' })
  for (const leave of [() => page.keyboard.press('Escape'), () => button('Save meal').press('Enter')]) {
    await button('Review meal').press('Enter')
    await sheet.waitFor()
    await leave()
    await sheet.waitFor({ state: 'detached' })
    await expect.poll(() => hasFocus(button('Review meal'))).toBe(true)
  }
})

it('a real finger swipes a set away, also from inside its field', async () => {
  page = await openKit('section=Gestures')
  const box = await number('Repetitions 2').boundingBox()
  if (!box) throw new Error('The set is not shown.')
  const touch = await page.context().newCDPSession(page)
  // Starts 20 px inside the field and goes left: at 180 the finger is 160 px beyond the field's
  // left edge.
  const at = (distance: number) => [{ x: box.x + 20 - distance, y: box.y + 20 }]
  await touch.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: at(0) })
  for (const distance of [30, 90, 180]) {
    await touch.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: at(distance) })
  }
  await touch.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] })
  // The dot stands for the set's number; two matches are the sets that remain.
  await expect.poll(() => page.getByRole('button', { name: /^Set . done/ }).count()).toBe(2)
  expect(await number('Repetitions 2').count()).toBe(0)
})

it('the focus never hides behind the action bar', async () => {
  page = await openKit('section=Gestures')
  // So low a window cannot show all the fields above the bar, so focusing has to scroll.
  await page.setViewportSize({ width: 390, height: 200 })
  await page.getByRole('switch').click()
  const barTop = async () => (await button('Discard').boundingBox())?.y ?? 0
  // The bar's height has to be on the root element before a field is focused, as the scrolling
  // depends on it.
  await expect.poll(() => page.locator('html').getAttribute('style')).toContain('--action-bar-height')
  await page.evaluate(() => scrollTo(0, 0))
  for (const field of ['Load 1', 'Load 2', 'Load 3']) {
    await number(field).focus()
    const box = await number(field).boundingBox()
    // The field's middle must lie more than 12 px above the bar's button. A missing bar gives 0
    // and fails the comparison.
    expect(box && box.y + box.height / 2).toBeLessThan((await barTop()) - 12)
  }
})

it.each(['Surfaces', 'Forms', 'Gestures'])('%s fit 320 px at twice the text size', async (section) => {
  page = await openKit(`section=${section}`)
  await narrowWithLargeText()
  // Returns the markup of the elements that reach past 320 px, so a failure shows the culprits and
  // not just a number.
  const sticksOut = () =>
    page
      .locator('main *')
      .evaluateAll((all) =>
        all.filter((each) => each.getBoundingClientRect().right > 320).map((each) => each.outerHTML),
      )
  await expect.poll(sticksOut).toEqual([])
})
