/*
 * Checks the placement arithmetic with plain boxes and no DOM: a 44-pixel anchor on a phone-sized
 * view, whose lower edge is raised to 500 to stand for an open keyboard. The table covers the side
 * chosen and the position; the last case covers the size limits.
 */
import { expect, it } from 'vitest'
import { placePopover } from './popoverPlacement'

const phone = { left: 0, top: 0, right: 390, bottom: 844 }
const anchorAt = (left: number, top: number) => ({ left, top, right: left + 44, bottom: top + 44 })

// Near the lower edge, the anchor's top of 780 less the gap of 8 and the height of 200 gives 572.
it.each([
  ['below, its right edge under the anchor’s', anchorAt(330, 100), 200, phone, { left: 174, top: 152 }],
  ['below while the content fits, even with more room above', anchorAt(330, 500), 200, phone, { left: 174, top: 552 }],
  ['above near the lower edge, ending at the gap', anchorAt(330, 780), 200, phone, { left: 174, top: 572 }],
  ['inside the left margin', anchorAt(20, 100), 200, phone, { left: 12, top: 152 }],
  ['above the on-screen keyboard', anchorAt(330, 400), 200, { ...phone, bottom: 500 }, { left: 174, top: 192 }],
  [
    'above an anchor that the keyboard covers',
    anchorAt(330, 700),
    200,
    { ...phone, bottom: 500 },
    { left: 174, top: 288 },
  ],
])('opens %s', (_where, anchor, height, view, expected) => {
  expect(placePopover(anchor, { width: 200, height }, view, 'end')).toMatchObject(expected)
})

it('limits a long menu to the larger room and a wide one to the window', () => {
  // Below there is room for 180, above for 580, so the menu opens upwards and is cut to 580.
  const placed = placePopover(anchorAt(20, 600), { width: 500, height: 2000 }, phone, 'start')
  expect(placed).toEqual({ left: 12, top: 12, maxHeight: 580, maxWidth: 366 })
})
