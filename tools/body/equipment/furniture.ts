import { cos, sin } from '../math/numbers'
import { pitched, toRoom, UNTURNED, type Frame } from '../math/rotations'
import { along, type Vec } from '../math/vectors'
import { barRadius } from '../rig/hand'
import { beam, block, onBothSides, rod, type Prop, type Shape } from './shapes'

export const benchHeight = 430
const padThickness = 60

export const still = (name: string, ...shapes: (Shape | Shape[])[]): Prop => ({ name, shapes: shapes.flat() })

/** `top` is the middle of the upper face, whose normal is the frame's Y. */
export function pad(top: Frame, width: number, length: number): Shape {
  return block('pad', toRoom(top, [0, -padThickness / 2, 0]), [width, padThickness, length], top.turn)
}

/** A post on a crosswise foot, up to `top`. */
export function stand([x, y, z]: Vec, across: Vec = [200, 0, 0]): Shape[] {
  const foot: Vec = [x, 25, z]
  return [beam(along(foot, across, -1), along(foot, across, 1)), beam([x, 50, z], [x, y, z])]
}

/** Lies along Z, or along X when `crosswise`. Its pad comes first. */
export function flatBench([x, top, z]: Vec, length = 1200, crosswise = false): Shape[] {
  const end = (way: number): Vec => (crosswise ? [x + way, top - 85, z] : [x, top - 85, z + way])
  const posts = [-1, 1].flatMap((sign) => stand(end(sign * (length / 2 - 130)), crosswise ? [0, 0, 150] : [170, 0, 0]))
  return [
    pad({ at: [x, top, z], turn: UNTURNED }, crosswise ? length : 280, crosswise ? 280 : length),
    beam(end(60 - length / 2), end(length / 2 - 60)),
    ...posts,
  ]
}

/** Where a leaning back rests: the pad's plane lies `offset` along its normal, and leans back by `lean` from upright. */
interface Backrest {
  readonly lean: number
  readonly offset: number
}

export const backrestNormal = (lean: number): Vec => [0, sin(lean), cos(lean)]

/** A seat of the given depth that runs into a backrest of the given length, on two posts. */
export function chair(
  seatTop: number,
  depth: number,
  { lean, offset }: Backrest,
  length: number,
  width = 280,
): Shape[] {
  const corner: Vec = [0, seatTop, (offset - seatTop * sin(lean)) / cos(lean)]
  const upBack = (way: number) => along(corner, [0, cos(lean), -sin(lean)], way)
  const behindBack = (way: number) => along(upBack(way), backrestNormal(lean), -padThickness - 25)
  const [front, rear] = [corner[2] + depth - 90, behindBack(0.6 * length)[2]]
  return [
    pad({ at: [0, seatTop, corner[2] + depth / 2], turn: UNTURNED }, width, depth),
    pad({ at: upBack(length / 2 + 20), turn: pitched(90 - lean) }, width, length),
    beam(behindBack(-40), behindBack(length - 60)),
    beam([0, seatTop - 85, front + 25], [0, seatTop - 85, behindBack(-40)[2]]),
    ...stand([0, seatTop - 110, front], [170, 0, 0]),
    ...stand(behindBack(0.6 * length)),
    beam([0, 25, front - 25], [0, 25, rear + 25]),
  ]
}

/** Two uprights with hooks that would hold a bar at this height. */
export function rack(hookY: number, z: number): Shape[] {
  return [
    ...onBothSides((side) => [
      ...stand(side([560, hookY + 130, z]), [0, 0, 230]),
      block('iron', side([560, hookY - 20, z + 55]), [44, 12, 60]),
      block('iron', side([560, hookY - 4, z + 90]), [44, 44, 10]),
    ]),
    beam([-535, 25, z], [535, 25, z]),
  ]
}

/** The posts stand behind the bar, where they hide the athlete neither from the quarter view nor from the side. */
export function barOnFrame(height: number, halfWidth = 700): Prop {
  const x = halfWidth - 25
  return still(
    'barFrame',
    rod('steel', [-x, height, 0], [x, height, 0], barRadius),
    beam([25 - x, 25, -625], [x - 25, 25, -625]),
    onBothSides((side) => [
      beam(side([x, 25, -650]), side([x, 25, 450])),
      beam(side([x, 50, -330]), side([x, height - 25, -330])),
      beam(side([x, height, -355]), side([x, height, 40])),
      beam(side([x, height - 250, -330]), side([x, height - 10, -90]), 36),
    ]),
  )
}

export function gantry(height: number, z: number): Shape[] {
  return [
    beam([-625, height, z], [625, height, z]),
    ...onBothSides((side) => stand(side([600, height - 25, z]), [0, 0, 400])),
  ]
}

export function parallelBars(x: number, height: number, halfLength: number): Shape[] {
  return onBothSides((side) => [
    rod('wood', side([x, height, -halfLength]), side([x, height, halfLength]), barRadius),
    ...[-1, 1].flatMap((end) => [
      beam(side([x, 30, end * halfLength]), side([x, height + 18, end * halfLength]), 36),
      block('frame', side([x + 40, 15, end * halfLength]), [Math.max(200, height / 4), 30, 50]),
    ]),
  ])
}

export function wall(z: number, height: number): Shape {
  return block('wall', [0, height / 2, z - 30], [1100, height, 60])
}
