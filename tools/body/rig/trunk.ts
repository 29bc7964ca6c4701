/*
 * Turns the few angles that describe a trunk into frames for its joints. `trunkTurns` spreads the
 * bends over the spine and neck, `placeJoints` chains the turns from the root outwards, and
 * `torsoOf` picks out the frames that limbs and other code hang on. `anchored` and `mixTrunks`
 * build new trunks from given ones.
 */
import { item, mix } from '../math/numbers'
import {
  chain,
  pitched,
  rolled,
  rotate,
  slerp,
  toRoom,
  UNTURNED,
  yawed,
  type Frame,
  type Quat,
} from '../math/rotations'
import { between, ORIGIN, sub, type Vec } from '../math/vectors'
import type { Bend, Torso, Trunk } from './pose'
import { jointIndex, joints, restOf, type JointName } from './skeleton'

/** Where every joint is and how it is turned, from the root's place and each joint's turn against its parent. */
export function placeJoints(root: Vec, turns: readonly Quat[]): Frame[] {
  // The root's parent is -1, which finds no frame, so it takes the given place. Other joints need
  // their parent's frame to be there already. The turns may stop early: ten are enough for the
  // trunk.
  const frames: Frame[] = []
  turns.forEach((turn, index) => {
    const { parent, rest } = item(joints, index)
    const above = frames[parent]
    frames.push(
      above
        ? { at: toRoom(above, sub(rest, item(joints, parent).rest)), turn: chain(above.turn, turn) }
        : { at: root, turn },
    )
  })
  return frames
}

function partsOf(bend: Bend = 0) {
  return { forward: 0, side: 0, twist: 0, ...(typeof bend === 'number' ? { forward: bend } : bend) }
}

const tiltOf = ({ tilt = 0 }: Trunk) => (typeof tilt === 'number' ? pitched(tilt) : tilt)

/**
 * Side bend acts first, then the forward bend, then the twist. A forward lumbar bend of 30 becomes
 * 9, 10.5 and 10.5 degrees, as the shares of a region add up to 1.
 */
function shareOf(bend: Bend | undefined, share: number): Quat {
  const { forward, side, twist } = partsOf(bend)
  return chain(yawed(twist * share), pitched(forward * share), rolled(side * share))
}

export function trunkTurns(trunk: Trunk): Quat[] {
  const { lumbar, chest, neck } = trunk
  return [
    tiltOf(trunk),
    ...[0.3, 0.35, 0.35].map((share) => shareOf(lumbar, share)),
    ...[0.5, 0.5].map((share) => shareOf(chest, share)),
    ...[0.25, 0.25, 0.25, 0.25].map((share) => shareOf(neck, share)),
  ]
}

export function torsoOf(trunk: Trunk): Torso {
  const frames = placeJoints(trunk.pelvis, trunkTurns(trunk))
  const carrying = (name: JointName): Frame => {
    const { at, turn } = item(frames, jointIndex(name))
    // Taking off the turned resting place makes the frame carry resting points of the body, not
    // offsets from the joint.
    return { at: sub(at, rotate(turn, restOf(name))), turn }
  }
  return {
    room: { at: ORIGIN, turn: UNTURNED },
    pelvis: carrying('root'),
    chest: carrying('spine01'),
    head: carrying('head'),
  }
}

/** The trunk moved so that a point of the resting chest comes to lie at `place`. */
export function anchored(shape: Omit<Trunk, 'pelvis'>, onChest: Vec, place: Vec): Trunk {
  // Moving the pelvis moves the chest equally, so one trial at the origin is enough. If the point
  // lands at (0, 500, 20) there and belongs at (0, 1500, 0), the pelvis goes to (0, 1000, -20).
  return { ...shape, pelvis: sub(place, toRoom(torsoOf({ ...shape, pelvis: ORIGIN }).chest, onChest)) }
}

/**
 * Bends are mixed angle by angle, tilts as turns, because either tilt may already be a quaternion.
 * Halfway from a lumbar bend of 20 to one of `side: 10` is 10 forwards and 5 sideways.
 */
export function mixTrunks(first: Trunk, second: Trunk, share: number): Trunk & { readonly tilt: Quat } {
  const mixed = (part: 'lumbar' | 'chest' | 'neck') => {
    const [from, to] = [partsOf(first[part]), partsOf(second[part])]
    return {
      forward: mix(from.forward, to.forward, share),
      side: mix(from.side, to.side, share),
      twist: mix(from.twist, to.twist, share),
    }
  }
  return {
    pelvis: between(first.pelvis, second.pelvis, share),
    tilt: slerp(tiltOf(first), tiltOf(second), share),
    lumbar: mixed('lumbar'),
    chest: mixed('chest'),
    neck: mixed('neck'),
  }
}
