import { BoxGeometry, CapsuleGeometry, CylinderGeometry, Quaternion, SphereGeometry, type BufferGeometry } from 'three'
import { RoundedBoxGeometry } from 'three/examples/jsm/geometries/RoundedBoxGeometry.js'
import { mergeVertices } from 'three/examples/jsm/utils/BufferGeometryUtils.js'
import { indices } from '../math/numbers'
import { facing, shortestArc, toFrame, UNTURNED, type Frame, type Quat } from '../math/rotations'
import { AHEAD, between, distance, length, mirror, OUT, sub, unit, UP, type Vec } from '../math/vectors'
import type { Figure } from '../rig/figure'
import { barRadius } from '../rig/hand'

/** Linear RGB. Nothing is quite black or white, so that all of it shows on a light and on a dark page. */
export const finishes = {
  steel: [0.42, 0.45, 0.47],
  iron: [0.075, 0.083, 0.09],
  frame: [0.16, 0.175, 0.185],
  pad: [0.06, 0.1, 0.115],
  wood: [0.5, 0.34, 0.17],
  strap: [0.2, 0.22, 0.16],
  wall: [0.5, 0.49, 0.45],
} as const satisfies Record<string, Vec>
type Finish = keyof typeof finishes

export interface Shape {
  readonly finish: Finish
  /** Whether a hand may close round it. */
  readonly handle: boolean
  readonly points: Float64Array
  readonly normals: Float64Array
  readonly triangles: readonly number[]
  /** From the surface; negative inside. */
  distance(point: Vec): number
}

/** `stretch` scales along the prop's own Y, for a cable or a strap. */
export type Placement = Frame & { readonly stretch?: number }

export interface Prop {
  readonly name: string
  readonly shapes: readonly Shape[]
  /** Absent for what stands still. */
  readonly place?: (figure: Figure, frame: number) => Placement
}

function shape(finish: Finish, frame: Frame, made: BufferGeometry, inFrame: (point: Vec) => number, handle = false) {
  const geometry = mergeVertices(made.deleteAttribute('uv'))
    .applyQuaternion(new Quaternion(...frame.turn))
    .translate(...frame.at)
  const corners = [...(geometry.index?.array ?? [])]
  return {
    finish,
    handle,
    points: Float64Array.from(geometry.getAttribute('position').array),
    normals: Float64Array.from(geometry.getAttribute('normal').array),
    // Merging the vertices at a pole leaves triangles without an area.
    triangles: indices(corners.length / 3)
      .map((triangle) => corners.slice(3 * triangle, 3 * triangle + 3))
      .filter((triangle) => new Set(triangle).size === 3)
      .flat(),
    distance: (point: Vec) => inFrame(toFrame(frame, point)),
  }
}

/** From how far a point lies beyond each pair of opposite faces. */
function fromFaces(x: number, y: number, z: number): number {
  return length([Math.max(x, 0), Math.max(y, 0), Math.max(z, 0)]) + Math.min(0, Math.max(x, y, z))
}

export function block(finish: Finish, at: Vec, size: Vec, turn: Quat = UNTURNED): Shape {
  const edge = finish === 'pad' ? 18 : 0
  const geometry = edge ? new RoundedBoxGeometry(...size, 2, edge) : new BoxGeometry(...size)
  const beyond = (point: Vec, axis: 0 | 1 | 2) => Math.abs(point[axis]) - size[axis] / 2 + edge
  return shape(finish, { at, turn }, geometry, (p) => fromFaces(beyond(p, 0), beyond(p, 1), beyond(p, 2)) - edge)
}

/** A square tube of a frame. */
export function beam(from: Vec, to: Vec, width = 50): Shape {
  const way = sub(to, from)
  const turn = facing(way, Math.abs(unit(way)[0]) > 0.9 ? AHEAD : OUT)
  return block('frame', between(from, to), [length(way), width, width], turn)
}

const spanning = (from: Vec, to: Vec): Frame => ({ at: between(from, to), turn: shortestArc(UP, sub(to, from)) })

export function rod(finish: Finish, from: Vec, to: Vec, radius: number): Shape {
  const size = distance(from, to)
  const geometry = new CylinderGeometry(radius, radius, size, radius > 100 ? 48 : radius > 30 ? 24 : 12)
  const inFrame = ([x, y, z]: Vec) => fromFaces(Math.hypot(x, z) - radius, Math.abs(y) - size / 2, -Infinity)
  return shape(finish, spanning(from, to), geometry, inFrame, radius === barRadius)
}

/** A bar as thick as the hand's grip is made for, bent at each corner. */
export function bentBar(finish: Finish, corners: readonly Vec[]): Shape[] {
  return corners.flatMap((from, index) => {
    const to = corners[index + 1]
    if (!to) return []
    const half = distance(from, to) / 2
    const inFrame = ([x, y, z]: Vec) => length([x, Math.max(0, Math.abs(y) - half), z]) - barRadius
    return [shape(finish, spanning(from, to), new CapsuleGeometry(barRadius, 2 * half, 2, 10), inFrame, true)]
  })
}

export function ball(finish: Finish, at: Vec, radius: number): Shape {
  return shape(
    finish,
    { at, turn: UNTURNED },
    radius > 100 ? new SphereGeometry(radius, 48, 32) : new SphereGeometry(radius, 24, 14),
    (point) => length(point) - radius,
  )
}

/** Builds the same shapes on the left and on the right; `side` takes a point of the left to the side in hand. */
export function onBothSides(build: (side: (point: Vec) => Vec) => Shape[]): Shape[] {
  return [...build((point) => point), ...build(mirror)]
}

/** A cable or strap, drawn taut between two moving points. */
export function line(
  name: string,
  finish: Finish,
  radius: number,
  ends: (figure: Figure, frame: number) => [Vec, Vec],
): Prop {
  return {
    name,
    shapes: [rod(finish, [0, 0, 0], [0, -1000, 0], radius)],
    place(figure, frame) {
      const [from, to] = ends(figure, frame)
      return { at: from, turn: shortestArc(UP, sub(from, to)), stretch: distance(from, to) / 1000 }
    },
  }
}
