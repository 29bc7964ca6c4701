/*
 * Moves the resting skin with the joints and measures the result. `skinOf` first sorts the
 * vertices into parts by their resting places; after that, each measurement skins just the
 * vertices of one part with the given frames and keeps the smallest value found. `skinned` turns
 * the frames into a flat table, then blends each vertex twice, linearly and by dual quaternions,
 * and mixes the two by the vertex's own `volume`.
 */
import { indices, item } from '../math/numbers'
import { chain, rotate, type Frame } from '../math/rotations'
import { dot, pointAt, sub, UP, type Vec } from '../math/vectors'
import type { Body } from '../mesh/body'
import { centralParts, sideParts, type Part } from './parts'
import { jointNames, joints, sides } from './skeleton'

interface Posed {
  readonly frames: readonly Frame[]
}

/** For each joint twelve numbers: its turn, the dual part of its dual quaternion, its shift, and one unused. */
function jointTable(frames: readonly Frame[]): Float64Array {
  return Float64Array.from(
    frames.flatMap(({ at, turn }, joint) => {
      // The shift is what remains once the joint has been turned about the origin, so turn and
      // shift together carry any resting point. An unturned joint raised by 10 has the shift (0,
      // 10, 0) and the dual part (0, 5, 0, 0).
      const shift = sub(at, rotate(turn, item(joints, joint).rest))
      return [...turn, ...chain([...shift, 0], turn).map((part) => part / 2), ...shift, 0]
    }),
  )
}

/** The viewer's blend of linear and dual-quaternion skinning, for joints that neither scale nor shear. */
export function skinned(body: Body, frames: readonly Frame[], only?: readonly number[]): Float64Array {
  const table = jointTable(frames)
  const count = only?.length ?? body.volume.length
  // Packed in the order of `only`, so the result is indexed by position in that list and not by
  // vertex number.
  const result = new Float64Array(3 * count)
  for (let index = 0; index < count; index++) {
    const vertex = only ? (only[index] ?? 0) : index
    const px = body.points[3 * vertex] ?? 0
    const py = body.points[3 * vertex + 1] ?? 0
    const pz = body.points[3 * vertex + 2] ?? 0
    // Plain numbers, because this loop runs some thousand million times for the whole catalogue.
    // prettier-ignore
    let lx = 0, ly = 0, lz = 0, rx = 0, ry = 0, rz = 0, rw = 0, dx = 0, dy = 0, dz = 0, dw = 0
    for (let slot = 8 * vertex; slot < 8 * vertex + 8; slot++) {
      const weight = body.weights[slot] ?? 0
      // Relies on used slots coming before empty ones: a weight after a zero would be ignored.
      if (weight === 0) break
      const row = 12 * (body.joints[slot] ?? 0)
      const x = table[row] ?? 0
      const y = table[row + 1] ?? 0
      const z = table[row + 2] ?? 0
      const w = table[row + 3] ?? 0
      const sx = 2 * (y * pz - z * py)
      const sy = 2 * (z * px - x * pz)
      const sz = 2 * (x * py - y * px)
      // The linear blend: the point turned by this joint's quaternion, plus its shift, by weight.
      // It is not normalised, so a vertex's weights must add up to 1.
      lx += weight * (px + w * sx + y * sz - z * sy + (table[row + 8] ?? 0))
      ly += weight * (py + w * sy + z * sx - x * sz + (table[row + 9] ?? 0))
      lz += weight * (pz + w * sz + x * sy - y * sx + (table[row + 10] ?? 0))
      // A quaternion and its negative are the same turn. Flipping those that point away from the
      // sum so far keeps them from cancelling out.
      const signed = rx * x + ry * y + rz * z + rw * w < 0 ? -weight : weight
      rx += signed * x
      ry += signed * y
      rz += signed * z
      rw += signed * w
      dx += signed * (table[row + 4] ?? 0)
      dy += signed * (table[row + 5] ?? 0)
      dz += signed * (table[row + 6] ?? 0)
      dw += signed * (table[row + 7] ?? 0)
    }
    // Dividing by the squared length normalises the blended turn without a square root. A vertex
    // whose first weight is zero would divide by zero here.
    const factor = 2 / (rx * rx + ry * ry + rz * rz + rw * rw)
    const tx = ry * pz - rz * py + rw * px + dx
    const ty = rz * px - rx * pz + rw * py + dy
    const tz = rx * py - ry * px + rw * pz + dz
    // 0 keeps the linear point, 1 the dual-quaternion one. Halfway through a 90 degree twist, a
    // point 10 from the axis sinks to 7.07 linearly but stays at 10 by dual quaternions.
    const volume = body.volume[vertex] ?? 0
    result[3 * index] = lx + volume * (px + factor * (ry * tz - rz * ty + rw * dx - dw * rx) - lx)
    result[3 * index + 1] = ly + volume * (py + factor * (rz * tx - rx * tz + rw * dy - dw * ry) - ly)
    result[3 * index + 2] = lz + volume * (pz + factor * (rx * ty - ry * tx + rw * dz - dw * rz) - lz)
  }
  return result
}

/** Measures contacts on the skinned surface. */
export function skinOf(body: Body) {
  const members = (belongs: (point: Vec, joint: string) => boolean, sign?: number) =>
    indices(body.volume.length).filter((vertex) => {
      const [x, y, z] = pointAt(body.points, vertex)
      const joint = item(jointNames, item(body.joints, 8 * vertex))
      // Taking X without its sign lets one left-sided rule serve both sides. A vertex at X = 0
      // belongs to neither side, but can still be in a central part.
      return (sign === undefined || sign * x > 0) && belongs([Math.abs(x), y, z], joint)
    })
  const parts = new Map([
    ...Object.entries(centralParts).map(([name, belongs]) => [name, members(belongs)] as const),
    ...Object.entries(sideParts).flatMap(([name, belongs]) =>
      sides.map((side) => [`${name}.${side}`, members(belongs, side === 'L' ? 1 : -1)] as const),
    ),
  ])
  const verticesOf = (part: Part) => parts.get(part) ?? []

  // Skins the part anew at each call. A part without vertices gives Infinity.
  function least({ frames }: Posed, part: Part, measure: (point: Vec) => number): number {
    const points = skinned(body, frames, verticesOf(part))
    let found = Infinity
    for (let index = 0; index < points.length / 3; index++) found = Math.min(found, measure(pointAt(points, index)))
    return found
  }

  return {
    body,
    verticesOf,
    least,
    /** The height of a part's lowest point, or the same measure along another direction. */
    lowest: (posed: Posed, part: Part, up: Vec = UP) => least(posed, part, (point) => dot(point, up)),
  }
}

export type Skin = ReturnType<typeof skinOf>
