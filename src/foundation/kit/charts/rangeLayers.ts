import type { Percent, Span } from './plot'

export interface Bounds {
  readonly lower?: Percent | null
  readonly upper?: Percent | null
}

export interface RangeLayer extends Span {
  readonly opacity: number
}

const outerOpacity = 0.28
/** Laid over the outer layer, this makes 62 %. */
const middleOpacity = 0.47

/**
 * A bar from `origin` with its range, in the order of drawing: faint as far as the value may reach, stronger up to the
 * value, solid as far as it reaches for certain. A range that holds the origin has no solid part.
 */
export function rangeLayers(origin: Percent, value: Percent, bounds: Bounds): RangeLayer[] {
  const lower = Math.min(bounds.lower ?? value, value)
  const upper = Math.max(bounds.upper ?? value, value)
  const layer = (to: Percent, opacity: number) => (to === origin ? [] : [{ from: origin, to, opacity }])
  if (lower === upper) return layer(value, 1)
  return [
    ...layer(Math.min(lower, origin), outerOpacity),
    ...layer(Math.max(upper, origin), outerOpacity),
    ...layer(value, middleOpacity),
    ...layer(Math.min(Math.max(origin, lower), upper), 1),
  ]
}
