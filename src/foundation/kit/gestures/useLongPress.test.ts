// @vitest-environment happy-dom
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { setUpWithApp } from '@tests/support/mountWithApp'
import { type LongPress, useLongPress } from './useLongPress'

beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

/**
 * Serves for moves too, since `move` reads nothing but the coordinates.
 */
const pointer = (clientX = 0) => new PointerEvent('pointerdown', { isPrimary: true, button: 0, clientX })
/**
 * `detail` counts the presses of a pointer click and is 0 for a click from the keyboard.
 */
const click = (detail = 1) => new MouseEvent('click', { detail, cancelable: true })

/**
 * Sets the composable up within an app and presses at 0, 0, leaving the 600 ms still to run.
 */
async function hold(accept?: () => boolean) {
  const callback = vi.fn<() => void>()
  const { result: press, unmount } = setUpWithApp(() => useLongPress(callback, accept))
  await vi.advanceTimersByTimeAsync(0)
  press.down(pointer())
  return { press, callback, unmount }
}

it('fires after 600 ms, and swallows the one click that ends the press', async () => {
  const { press, callback } = await hold()
  // Exactly the longest move allowed; only more than 10 px gives the press up.
  press.move(pointer(10))
  vi.advanceTimersByTime(599)
  expect(callback).not.toHaveBeenCalled()
  vi.advanceTimersByTime(1)
  expect(callback).toHaveBeenCalledOnce()
  const ending = click()
  // The order counts: `click` has to run before `defaultPrevented` is read, and it forgets the
  // finished press, so a second click gets through.
  expect([press.click(ending), ending.defaultPrevented, press.click(click())]).toEqual([true, true, false])
})

it('never swallows a click from the keyboard', async () => {
  const { press } = await hold()
  vi.advanceTimersByTime(600)
  expect(press.click(click(0))).toBe(false)
})

// The scroll event doesn't bubble, so the listener on the window hears it only because it
// captures.
it.each<[string, (press: LongPress, unmount: () => void) => unknown]>([
  ['a release', (press) => press.cancel()],
  ['a move of 11 px', (press) => press.move(pointer(11))],
  ['scrolling', () => document.body.dispatchEvent(new Event('scroll'))],
  ['leaving the window', () => window.dispatchEvent(new Event('blur'))],
  ['unmounting', (_press, unmount) => unmount()],
])('is given up by %s', async (_name, interrupt) => {
  const { press, callback, unmount } = await hold()
  interrupt(press, unmount)
  // The whole holding time passes, so a timer that was still running would fire here.
  vi.advanceTimersByTime(600)
  expect(callback).not.toHaveBeenCalled()
  // A press that was given up must not cost the person the next click.
  expect(press.click(click())).toBe(false)
})

// The menu is asked for while the finger is still down, before the press has fired. An accepted
// press has its origin by then, which is enough to prevent the menu; a refused one has none.
it.each([true, false])('keeps the context menu away only from a press that it accepts (%s)', async (accepted) => {
  const { press } = await hold(() => accepted)
  const menu = new MouseEvent('contextmenu', { cancelable: true })
  press.context(menu)
  expect(menu.defaultPrevented).toBe(accepted)
})
