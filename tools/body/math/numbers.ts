export const radians = (degrees: number) => (degrees * Math.PI) / 180
export const degrees = (radians: number) => (radians * 180) / Math.PI
export const sin = (angle: number) => Math.sin(radians(angle))
export const cos = (angle: number) => Math.cos(radians(angle))

export const clamp = (value: number, low: number, high: number) => Math.min(high, Math.max(low, value))
export const mix = (from: number, to: number, share: number) => from + (to - from) * share
export const roundTo = (value: number, steps: number) => Math.round(value * steps) / steps + 0

export function smoothStep(from: number, to: number, value: number): number {
  const share = clamp((value - from) / (to - from), 0, 1)
  return share * share * (3 - 2 * share)
}

/** The parabola through three values at progress 0, ½ and 1. */
export function arc(start: number, middle: number, end: number, progress: number): number {
  return mix(start, end, progress) + (middle - (start + end) / 2) * hump(progress)
}

/** 0 at both ends and 1 halfway. */
export const hump = (progress: number) => 4 * progress * (1 - progress)

/** The larger of two values, with the corner rounded off so that what follows it does not jerk. */
export const roundedMax = (a: number, b: number, rounding = 8) => (a + b + Math.hypot(a - b, rounding)) / 2
export const roundedMin = (a: number, b: number, rounding = 8) => -roundedMax(-a, -b, rounding)

export const indices = (count: number) => Array.from({ length: count }, (_, index) => index)

export function item<T>(list: ArrayLike<T>, index: number): T {
  const found = list[index]
  if (found === undefined) throw new RangeError(`No item ${index} among ${list.length}.`)
  return found
}
