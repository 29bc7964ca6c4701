// @vitest-environment happy-dom
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { h } from 'vue'
import { mountWithApp } from '@tests/support/mountWithApp'
import SwipeActions from './SwipeActions.vue'

beforeEach(() => {
  vi.useFakeTimers()
  // The hint test has to start as somebody who hasn't swiped yet, whatever an earlier test left in
  // storage.
  localStorage.clear()
  // Matches only queries that mention "coarse", as a device with a touch screen would.
  vi.stubGlobal('matchMedia', (query: string) => ({ matches: query.includes('coarse') }))
})
afterEach(() => {
  vi.useRealTimers()
  vi.unstubAllGlobals()
})

type Props = InstanceType<typeof SwipeActions>['$props']
interface Swipe {
  readonly path: readonly (readonly [x: number, y: number])[]
  readonly props?: Props
  readonly width?: number
  readonly from?: string
  readonly pointerType?: string
  readonly ending?: string
}

function mountRow(props?: Props) {
  const pressed = vi.fn<() => void>()
  const row = mountWithApp(SwipeActions, {
    props: { removeLabel: 'Remove', confirmLabel: 'Done', ...props },
    slots: { default: () => [h('button', { onClick: pressed }), h('p', { 'data-swipe-ignore': '' })] },
  })
  return { row, pressed }
}

/**
 * Mounts a row and plays one gesture on it. The pointer goes down at 0, 0, so each point of the
 * path is also the distance moved, and the result lists which of the two actions were emitted.
 */
function swipe({ path, props, width = 320, from = 'button', pointerType = 'touch', ending = 'pointerup' }: Swipe) {
  const { row, pressed } = mountRow(props)
  // Nothing is laid out in happy-dom, so the row is given its width here; the pointer capture is
  // replaced by a function that does nothing.
  Object.assign(row.element, { getBoundingClientRect: () => ({ width }), setPointerCapture: () => {} })
  const send = (type: string, clientX = 0, clientY = 0) =>
    row
      .get(from)
      .element.dispatchEvent(new PointerEvent(type, { bubbles: true, isPrimary: true, pointerType, clientX, clientY }))
  send('pointerdown')
  for (const [x, y] of path) send('pointermove', x, y)
  // The ending event carries 0, 0 as its position, so the outcome has to come from the last move
  // and not from where the pointer was lifted.
  send(ending)
  return { row, pressed, fired: ['remove', 'confirm'].filter((action) => row.emitted(action)) }
}

// The pairs fit 40 % of the width kept between 96 and 160: 320 gives 128, while 80 is raised to 96
// and 200 is lowered to 160.
it.each([
  [200, 96],
  [320, 128],
  [500, 160],
])('acts on a row of %i px from %i px on', (width, threshold) => {
  // For 320 px these are -128, -127, 127 and 128: left removes, right confirms, and one pixel less
  // does neither.
  const fired = [-threshold, 1 - threshold, threshold - 1, threshold].map((x) => swipe({ width, path: [[x, 0]] }).fired)
  expect(fired).toEqual([['remove'], [], [], ['confirm']])
})

const farLeft = [-200, 0] as const
// `farLeft` alone would remove, being past the 128 px of a 320 px row, so each case has to be
// stopped by its own reason. The scroll is told by a first move that is mostly vertical, and the
// finger that came back ends at 20 px.
it.each<[string, Swipe]>([
  ['a finger that began to scroll', { path: [[-2, 11], farLeft] }],
  ['a finger that came back', { path: [farLeft, [-20, 0]] }],
  ['a pointer that the system took', { path: [farLeft], ending: 'pointercancel' }],
  ['a mouse', { path: [farLeft], pointerType: 'mouse' }],
  ['a start on a picker', { path: [farLeft], from: 'p' }],
  ['a side without an action', { path: [[20, 0], farLeft], props: { removeLabel: undefined } }],
  ['a disabled row', { path: [farLeft], props: { disabled: true } }],
])('does nothing for %s', (_name, gesture) => {
  expect(swipe(gesture).fired).toEqual([])
})

it('lets a drag press no button, but the next tap', async () => {
  // 30 px is too short for an action, yet it already counts as a drag whose click must not press
  // the button.
  const { row, pressed } = swipe({ path: [[30, 0]] })
  await row.get('button').trigger('click')
  expect(pressed).not.toHaveBeenCalled()
  // The click that belongs to a drag comes at once; a millisecond later it is a new tap.
  await vi.advanceTimersByTimeAsync(1)
  await row.get('button').trigger('click')
  expect(pressed).toHaveBeenCalledOnce()
})

// Looks at the row 800, 1600 and 2400 ms after mounting: first one side is revealed, then the
// other, then none.
it('shows its hint until the person has swiped once', async () => {
  async function hinted(): Promise<unknown[]> {
    const { row } = mountRow({ hint: true })
    const revealed = []
    for (const wait of [800, 800, 800]) {
      await vi.advanceTimersByTimeAsync(wait)
      revealed.push(row.attributes('data-revealed'))
    }
    return revealed
  }
  expect(await hinted()).toEqual(['confirm', 'remove', undefined])
  // This swipe happens on a row of its own, so what it teaches has to be remembered outside of a
  // single row.
  swipe({ path: [farLeft] })
  expect(await hinted()).toEqual([undefined, undefined, undefined])
})
