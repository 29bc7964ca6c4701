/*
 * Supplies the vector arithmetic for points and directions, held as read-only triples. Operations
 * return new values and leave their arguments alone, so the shared axis constants can be passed
 * freely. The last functions read points from flat arrays that store x, y and z in succession.
 */
import { clamp, degrees, mix } from './numbers'

/** Lengths are millimetres throughout the generator. Y is up, the figure faces +Z and its left is +X. */
export type Vec = readonly [x: number, y: number, z: number]

export const ORIGIN: Vec = [0, 0, 0]
export const OUT: Vec = [1, 0, 0]
export const IN: Vec = [-1, 0, 0]
export const UP: Vec = [0, 1, 0]
export const DOWN: Vec = [0, -1, 0]
export const AHEAD: Vec = [0, 0, 1]
export const BEHIND: Vec = [0, 0, -1]

export const add = (a: Vec, b: Vec): Vec => [a[0] + b[0], a[1] + b[1], a[2] + b[2]]
export const sub = (a: Vec, b: Vec): Vec => [a[0] - b[0], a[1] - b[1], a[2] - b[2]]
export const scale = (a: Vec, factor: number): Vec => [a[0] * factor, a[1] * factor, a[2] * factor]
export const dot = (a: Vec, b: Vec) => a[0] * b[0] + a[1] * b[1] + a[2] * b[2]
export const length = (a: Vec) => Math.sqrt(dot(a, a))
export const distance = (a: Vec, b: Vec) => length(sub(a, b))
/**
 * A zero vector comes back as zero, since dividing by its length would give NaN.
 */
export const unit = (a: Vec) => scale(a, 1 / (length(a) || 1))
export const direction = (from: Vec, to: Vec) => unit(sub(to, from))
/**
 * `way` counts in lengths of `towards`, so it is a distance only when `towards` is a unit vector.
 * `nearestOnSegment` passes a whole segment and a share of it instead.
 */
export const along = (from: Vec, towards: Vec, way: number) => add(from, scale(towards, way))
export const mirror = (a: Vec): Vec => [-a[0], a[1], a[2]]

/**
 * Right-handed: OUT crossed with UP gives AHEAD. Swapping the arguments flips the sign.
 */
export function cross(a: Vec, b: Vec): Vec {
  return [a[1] * b[2] - a[2] * b[1], a[2] * b[0] - a[0] * b[2], a[0] * b[1] - a[1] * b[0]]
}

export function between(a: Vec, b: Vec, share = 0.5): Vec {
  return [mix(a[0], b[0], share), mix(a[1], b[1], share), mix(a[2], b[2], share)]
}

/**
 * An empty list gives NaN in all three coordinates, not the origin.
 */
export const mean = (points: readonly Vec[]) => scale(points.reduce(add, ORIGIN), 1 / points.length)

/** The unit vector nearest to `a` that is square to the unit vector `axis`. */
export const squareTo = (a: Vec, axis: Vec) => unit(along(a, axis, -dot(a, axis)))

/**
 * Rounding can push the dot product of two unit vectors just past 1, where the arc cosine is NaN.
 */
export const angleBetween = (a: Vec, b: Vec) => degrees(Math.acos(clamp(dot(unit(a), unit(b)), -1, 1)))

/**
 * Projects the point and clamps the share to the ends. For [4, 3, 0] and a segment from the origin
 * to [10, 0, 0] the share is 40 / 100, giving [4, 0, 0]. A segment of no length yields `from`.
 */
export function nearestOnSegment(point: Vec, from: Vec, to: Vec): Vec {
  const way = sub(to, from)
  return along(from, way, clamp(dot(sub(point, from), way) / (dot(way, way) || 1), 0, 1))
}

export function pointAt(packed: ArrayLike<number>, index: number): Vec {
  return [packed[3 * index] ?? 0, packed[3 * index + 1] ?? 0, packed[3 * index + 2] ?? 0]
}

export interface Box {
  readonly min: Vec
  readonly max: Vec
}

/**
 * Passing `within` grows a copy of that box, so several arrays can be gathered in turn. With no
 * points and no `within`, min stays at Infinity and max at -Infinity.
 */
export function boxAround(packed: ArrayLike<number>, within?: Box): Box {
  const min: [number, number, number] = within ? [...within.min] : [Infinity, Infinity, Infinity]
  const max: [number, number, number] = within ? [...within.max] : [-Infinity, -Infinity, -Infinity]
  for (const axis of [0, 1, 2] as const) {
    for (let index: number = axis; index < packed.length; index += 3) {
      const value = packed[index] ?? 0
      if (value < min[axis]) min[axis] = value
      if (value > max[axis]) max[axis] = value
    }
  }
  return { min, max }
}
