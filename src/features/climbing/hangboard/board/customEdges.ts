/*
 * Computes the shapes for drawing the edges of the hands in use, all at one scale so that their
 * depths stay comparable.
 */
import { activeHands, effectiveHand, type HangboardContext } from '@/contract/hangboard/context'

const halfWidth = 115
const top = 150
const bottom = 202

/** Each hand's edge as a block seen from above, in a drawing of 960 by 260; the deepest one is 80 deep at most. */
export function customEdges(context: HangboardContext) {
  const hands = activeHands(context).map((hand) => ({ hand, ...effectiveHand(context, hand) }))
  // Up to 50 mm the scale is 1.6, so 20 mm are drawn 32 deep; a 100 mm edge lowers it to 0.8 and
  // comes out at 80.
  const scale = 80 / Math.max(50, ...hands.map(({ edgeMm = 0 }) => edgeMm))
  return hands.map(({ hand, edgeMm, fingerCount = 0 }, index) => {
    const x = hands.length === 1 ? 460 : 250 + index * 440
    // An edge without a measure is drawn 32 deep, whatever the scale.
    const depth = edgeMm === undefined ? 32 : edgeMm * scale
    const [left, right, slant] = [x - halfWidth, x + halfWidth, depth * 0.55]
    return {
      hand,
      x,
      edgeMm,
      front: { x: left, y: top, width: 2 * halfWidth, height: bottom - top, rx: 6 },
      topFace: `${left},${top} ${left + slant},${top - depth} ${right + slant},${top - depth} ${right},${top}`,
      sideFace: `${right},${top} ${right + slant},${top - depth} ${right + slant},${bottom - depth} ${right},${bottom}`,
      pads: Array.from({ length: fingerCount }, (_, finger) => ({
        x: x - fingerCount * 16 + finger * 32,
        y: 136 - depth,
        width: 22,
        height: depth + 16,
        rx: 10,
      })),
    }
  })
}
