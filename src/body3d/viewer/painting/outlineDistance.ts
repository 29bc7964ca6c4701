import type { Box2, Vector2Like } from 'three'
import { farOutside } from './muscleFields'

/** A closed polygon in map pixels. */
export interface Outline {
  readonly points: readonly Vector2Like[]
  readonly box: Box2
}

const marginPixels = 8

/** The distance to the nearest edge, positive inside by the even-odd rule. */
export function signedOutlineDistance({ points }: Outline, x: number, y: number): number {
  let nearest = Infinity
  let inside = false
  let from = points.at(-1)
  if (!from) return -Infinity
  for (const to of points) {
    const edgeX = to.x - from.x
    const edgeY = to.y - from.y
    const offsetX = x - from.x
    const offsetY = y - from.y
    const along = Math.min(1, Math.max(0, (offsetX * edgeX + offsetY * edgeY) / (edgeX * edgeX + edgeY * edgeY || 1)))
    const gapX = offsetX - along * edgeX
    const gapY = offsetY - along * edgeY
    nearest = Math.min(nearest, gapX * gapX + gapY * gapY)
    if (from.y > y !== to.y > y && offsetX < (edgeX * offsetY) / edgeY) inside = !inside
    from = to
  }
  return inside ? Math.sqrt(nearest) : -Math.sqrt(nearest)
}

/** Above and below these rows every point is far outside. */
export function rowsNear(outlines: readonly Outline[]): { top: number; bottom: number } {
  return {
    top: Math.min(...outlines.map(({ box }) => box.min.y)) - marginPixels,
    bottom: Math.max(...outlines.map(({ box }) => box.max.y)) + marginPixels,
  }
}

/** In metres; measured only near an outline, and `farOutside` elsewhere. */
export function projectionDistance(outlines: readonly Outline[], x: number, y: number, metresPerPixel: number): number {
  let largest = -Infinity
  for (const outline of outlines) {
    const { min, max } = outline.box
    const isNear = Math.max(min.x - x, x - max.x, min.y - y, y - max.y) <= marginPixels
    if (isNear) largest = Math.max(largest, signedOutlineDistance(outline, x, y))
  }
  return largest === -Infinity ? farOutside : largest * metresPerPixel
}
