/*
 * Handles rotations as unit quaternions, with angles given and returned in degrees. Turns are
 * built from an axis, from two directions or by chaining others, then applied to points or
 * blended. A frame pairs a turn with a position, and its helpers carry points between that local
 * space and the surrounding one. Much of the arithmetic relies on unit length, which is why the
 * blends normalise their results.
 */
import { clamp, degrees, radians } from './numbers'
import { add, AHEAD, between, cross, dot, OUT, squareTo, sub, unit, UP, type Vec } from './vectors'

export type Quat = readonly [x: number, y: number, z: number, w: number]

export const UNTURNED: Quat = [0, 0, 0, 1]

/**
 * A quaternion holds half the angle: 90 degrees about UP gives about [0, 0.707, 0, 0.707]. The
 * axis may have any length except zero.
 */
export function about(axis: Vec, angle: number): Quat {
  const half = radians(angle) / 2
  const [x, y, z] = unit(axis)
  return [x * Math.sin(half), y * Math.sin(half), z * Math.sin(half), Math.cos(half)]
}

/** Tips the top forwards. */
export const pitched = (angle: number) => about(OUT, angle)
/** Turns the front to the left. */
export const yawed = (angle: number) => about(UP, angle)
/** Tips the top to the left. */
export const rolled = (angle: number) => about(AHEAD, -angle)

/**
 * Order matters: rotating by the product applies `b` first and then `a`.
 */
function product([ax, ay, az, aw]: Quat, [bx, by, bz, bw]: Quat): Quat {
  return [
    aw * bx + ax * bw + ay * bz - az * by,
    aw * by - ax * bz + ay * bw + az * bx,
    aw * bz + ax * by - ay * bx + az * bw,
    aw * bw - ax * bx - ay * by - az * bz,
  ]
}

/** Each turn is taken in the frame that the ones before it leave. */
export const chain = (...turns: Quat[]) => turns.reduce(product)
/**
 * Flipping the axis undoes the turn only when the quaternion has unit length.
 */
export const inverse = ([x, y, z, w]: Quat): Quat => [-x, -y, -z, w]
/**
 * Reflecting X keeps turns about X and reverses those about Y and Z.
 */
export const mirrorTurn = ([x, y, z, w]: Quat): Quat => [x, -y, -z, w]
export const alignment = (a: Quat, b: Quat) => a[0] * b[0] + a[1] * b[1] + a[2] * b[2] + a[3] * b[3]
/**
 * A quaternion and its negative are the same turn, so the sign is dropped and the result lies
 * between 0 and 180. The clamp keeps a rounded cosine above 1 from giving NaN.
 */
export const turnBetween = (a: Quat, b: Quat) => 2 * degrees(Math.acos(clamp(Math.abs(alignment(a, b)), 0, 1)))

export function normalised([x, y, z, w]: Quat): Quat {
  const size = Math.hypot(x, y, z, w)
  return [x / size, y / size, z / size, w / size]
}

export function rotate([x, y, z, w]: Quat, [px, py, pz]: Vec): Vec {
  const sx = 2 * (y * pz - z * py)
  const sy = 2 * (z * px - x * pz)
  const sz = 2 * (x * py - y * px)
  return [px + w * sx + y * sz - z * sy, py + w * sy + z * sx - x * sz, pz + w * sz + x * sy - y * sx]
}

/**
 * Negating the second weight when the cosine is negative takes the shorter way round. Sines need
 * no division, as the result is normalised, but at a zero angle both would vanish and leave 0/0,
 * hence the plain shares for tiny angles.
 */
export function slerp(from: Quat, to: Quat, share: number): Quat {
  const cosine = alignment(from, to)
  const angle = Math.acos(Math.min(1, Math.abs(cosine)))
  const a = angle < 1e-6 ? 1 - share : Math.sin((1 - share) * angle)
  const b = (angle < 1e-6 ? share : Math.sin(share * angle)) * (cosine < 0 ? -1 : 1)
  return normalised([
    a * from[0] + b * to[0],
    a * from[1] + b * to[1],
    a * from[2] + b * to[2],
    a * from[3] + b * to[3],
  ])
}

export function shortestArc(from: Vec, to: Vec): Quat {
  const cosine = dot(unit(from), unit(to))
  // Opposite directions leave no axis in their cross product, so a perpendicular one is made. UP
  // replaces OUT when `from` lies nearly along X, where crossing with OUT would vanish.
  if (cosine < -1 + 1e-12) return about(cross(from, Math.abs(unit(from)[0]) < 0.9 ? OUT : UP), 180)
  // Sine and 1 + cosine stand in the ratio of the half angle's sine and cosine, so normalising
  // yields the turn without trigonometry.
  return normalised([...cross(unit(from), unit(to)), 1 + cosine])
}

/** The turn that takes X to `first`, and Y as near to `second` as it can. */
export function facing(first: Vec, second: Vec): Quat {
  const x = unit(first)
  // The swing settles X. The second turn goes round the new X, so it can bring Y towards `second`
  // without disturbing that.
  const swing = shortestArc(OUT, x)
  const from = rotate(swing, UP)
  const to = squareTo(second, x)
  return chain(about(x, degrees(Math.atan2(dot(cross(from, to), x), dot(from, to)))), swing)
}

/** The part of a turn that goes round the unit vector `axis`, from −180 to 180 degrees. */
export function twistOf([x, y, z, w]: Quat, axis: Vec): number {
  // Flipping the sign when `w` is negative keeps the result in range: a turn of 300 degrees about
  // the axis reads as −60.
  return 2 * degrees(Math.atan2(dot([x, y, z], axis) * (w < 0 ? -1 : 1), Math.abs(w)))
}

export interface Frame {
  readonly at: Vec
  readonly turn: Quat
}

export const toRoom = (frame: Frame, point: Vec) => add(frame.at, rotate(frame.turn, point))
/**
 * Undoes `toRoom` in reverse order: the position comes off before the turn is reversed.
 */
export const toFrame = (frame: Frame, point: Vec) => rotate(inverse(frame.turn), sub(point, frame.at))
export const mirrorFrame = ({ at, turn }: Frame): Frame => ({ at: [-at[0], at[1], at[2]], turn: mirrorTurn(turn) })

export function mixFrames(from: Frame, to: Frame, share: number): Frame {
  return { at: between(from.at, to.at, share), turn: slerp(from.turn, to.turn, share) }
}
