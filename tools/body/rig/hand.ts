import { cos, degrees, item, mix, sin } from '../math/numbers'
import { chain, facing, inverse, rotate, shortestArc, slerp, UNTURNED, type Quat } from '../math/rotations'
import { along, cross, direction, distance, nearestOnSegment, sub, unit, UP, type Vec } from '../math/vectors'
import { boneTurn } from './limb'
import type { Fingers } from './pose'
import { jointIndex, joints, restOf } from './skeleton'

export const handAtRest = facing(
  sub(restOf('finger3-1.L'), restOf('wrist.L')),
  sub(restOf('finger2-1.L'), restOf('finger5-1.L')),
)

export const barRadius = 14
/** In the hand's frame, from the wrist. */
export const barInHand: Vec = [98, 0, 31]
export const usualSlant = 4

export const fingerJoints = [1, 2, 3, 4, 5].flatMap((finger) => [1, 2, 3].map((bone) => `finger${finger}-${bone}`))

const phalanxRadii = [10.5, 8, 6.5]
const fingertip = 26

/** In the hand's frame. The last bone has no joint at its end and continues the one before. */
function restingFinger(finger: number) {
  const knuckle = (bone: number) =>
    rotate(inverse(handAtRest), sub(item(joints, jointIndex(`finger${finger}-${bone}.L`)).rest, restOf('wrist.L')))
  const [first, second, third] = [knuckle(1), knuckle(2), knuckle(3)]
  return {
    start: first,
    directions: [direction(first, second), direction(second, third), direction(second, third)],
    lengths: [distance(first, second), distance(second, third), fingertip],
  }
}

/** The turn of each bone against the one before it, from the directions of all fifteen in the hand's frame. */
function shape(thumb: readonly Vec[], fingers: readonly (readonly Vec[])[]): Quat[] {
  return [thumb, ...fingers].flatMap((wanted, index) => {
    let parent = UNTURNED
    return restingFinger(index + 1).directions.map((atRest, bone) => {
      const turn =
        index === 0
          ? chain(shortestArc(rotate(parent, atRest), item(wanted, bone)), parent)
          : boneTurn(atRest, UP, item(wanted, bone), UP)
      const local = chain(handAtRest, inverse(parent), turn, inverse(handAtRest))
      parent = turn
      return local
    })
  })
}

const curled = (angle: number, spread = 0) => unit([cos(angle), spread, sin(angle)])

/** Curls each joint in turn until its bone touches the bar. */
function roundBar(finger: number, slant: number): Vec[] {
  const axis: Vec = [sin(slant), cos(slant), 0]
  // Seen along the bar, the bar is a point.
  const endOn = (point: Vec) => cross(sub(point, barInHand), axis)
  const { start, lengths } = restingFinger(finger)
  let [from, angle] = [start, 0]
  return lengths.map((size, bone) => {
    const gap = () =>
      Math.hypot(...nearestOnSegment([0, 0, 0], endOn(from), endOn(along(from, curled(angle), size)))) -
      (barRadius + item(phalanxRadii, bone))
    // The bone starts where the last one touched, so its start may already be as near as it can come.
    const slack = Math.min(0, gap())
    for (const limit = angle + 85; angle < limit && gap() >= slack - 0.01;) angle += 0.5
    from = along(from, curled(angle), size)
    return curled(angle)
  })
}

const gripThumb: Vec[] = [
  [0.6, 0.42, 0.68],
  [0.72, -0.05, 0.69],
  [0.6, -0.78, 0.16],
]
const flatThumb: Vec[] = [
  [0.6, 0.8, 0.1],
  [0.7, 0.7, 0.16],
  [0.75, 0.65, 0.08],
]
const relaxedThumb: Vec[] = [
  [0.72, 0.48, 0.48],
  [0.92, 0.12, 0.38],
  [0.92, -0.1, 0.36],
]

const flat = shape(
  flatThumb,
  [0.16, 0, -0.14, -0.32].map((spread) => [0.2, 0.18, 0.08].map((drop) => curled(degrees(Math.atan(drop)), spread))),
)
const relaxed = shape(
  relaxedThumb,
  [0, 1, 2, 3].map((finger) =>
    [14, 34, 48].map((angle) => curled(angle * mix(1, 1.1, finger), mix(-0.02, 0.02, finger))),
  ),
)

const grips = new Map<number, Quat[]>()

function gripping(slant: number): Quat[] {
  const fingers = () => [2, 3, 4, 5].map((finger) => roundBar(finger, slant))
  const found = grips.get(slant) ?? shape(gripThumb, fingers())
  grips.set(slant, found)
  return found
}

/** In the order of `fingerJoints`. */
export function fingerTurns({ grip = 0, flat: flatness = 0, slant = usualSlant }: Fingers): Quat[] {
  if (grip === 1) return gripping(slant)
  return relaxed.map((turn, index) =>
    slerp(slerp(turn, item(flat, index), flatness), item(gripping(slant), index), grip),
  )
}
