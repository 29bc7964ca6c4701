import { hump, mix, roundedMin } from '../math/numbers'
import { about, chain, facing, pitched, rotate, slerp, toRoom, yawed, type Quat } from '../math/rotations'
import {
  AHEAD,
  along,
  between,
  cross,
  direction,
  distance,
  IN,
  squareTo,
  sub,
  unit,
  UP,
  type Vec,
} from '../math/vectors'
import { barInHand, usualSlant } from './hand'
import { armBones, reach, span, swung, type Swing } from './limb'
import type { Arm, Fingers, Girdle, Torso } from './pose'

/** Lowers a flat hand until its skin is about 2 mm in the floor. */
const flatWristHeight = 31.5

export interface FreeArm extends Swing, Girdle {
  /** What the swing is measured from; the chest unless said. */
  readonly from?: keyof Torso
  readonly elbow?: number
  /** Of the forearm: 0 with the thumb up, positive towards palm down. */
  readonly twist?: number
  readonly wristBack?: number
  readonly fingers?: Fingers
}

/** An arm posed by its angles. */
export function freeArm(arm: FreeArm): Arm {
  const { from = 'chest', elbow = 8, twist = 0, fingers = {}, wristBack = fingers.grip ? 12 : 0 } = arm
  return {
    ...arm,
    fingers,
    place(shoulder, torso) {
      const { end, pole, lower, hinge } = swung(armBones, shoulder, torso[from].turn, arm, elbow, AHEAD)
      const hand = chain(facing(lower, cross(hinge, lower)), pitched(twist), yawed(wristBack))
      return { wrist: end, elbow: pole, hand }
    },
  }
}

/** A free arm with its hand closed round a handle. */
export const holding = (arm: FreeArm) => freeArm({ ...arm, fingers: { grip: 1 } })

export interface Grip extends Girdle {
  /** The frame of `at`, `thumb`, `elbow` and `knuckles`; the room unless said. */
  readonly from?: keyof Torso
  /** The middle of the hand's hold on the bar. */
  readonly at: Vec
  /** The way along the bar to the thumb's side; inwards, as in an overhand grip, unless said. */
  readonly thumb?: Vec
  /** The bar may tip to suit the wrist, as a dumbbell does. */
  readonly loose?: boolean
  readonly elbow: Vec
  readonly wristBack?: number
  readonly slant?: number
  /** The hand's direction outright. Needed with the bar at the shoulder, where the forearm gives no hint. */
  readonly knuckles?: Vec
  readonly loaded?: boolean
}

/** Places the bar first and derives the wrist from it. */
export function grip(held: Grip): Arm {
  const { from = 'room', thumb = IN, wristBack = 12, slant = usualSlant } = held
  return {
    ...held,
    fingers: { grip: 1, slant },
    place(shoulder, torso) {
      const frame = torso[from]
      const bar = toRoom(frame, held.at)
      const elbow = rotate(frame.turn, held.elbow)
      const forearm = held.knuckles ? rotate(frame.turn, held.knuckles) : forearmTowards(shoulder, bar, elbow)
      const wanted = unit(rotate(frame.turn, thumb))
      const axis = held.loose ? squareTo(wanted, unit(forearm)) : wanted
      const hand = chain(facing(squareTo(forearm, axis), axis), yawed(wristBack), about(AHEAD, slant))
      return { wrist: sub(bar, rotate(hand, barInHand)), elbow, hand }
    },
  }
}

/** One solve with a forearm that ends at the bar. Iterating instead would fail on a straight arm. */
function forearmTowards(shoulder: Vec, bar: Vec, elbow: Vec): Vec {
  const toBar = { upper: armBones.upper, lower: armBones.lower + 90 }
  const capped = roundedMin(distance(shoulder, bar), 0.985 * (toBar.upper + toBar.lower), 12)
  return reach(toBar, shoulder, along(shoulder, direction(shoulder, bar), capped), elbow).lower
}

interface FlatHand extends Girdle {
  /** Of the wrist. */
  readonly x: number
  readonly z: number
  readonly floor?: number
  readonly fingersOut?: number
  /** The way the elbow points, or a place that it points at. */
  readonly elbow: Vec | { readonly towards: Vec }
}

export function flatHand(hand: FlatHand): Arm {
  const { x, z, floor = 0, fingersOut = 8, elbow } = hand
  const turn = chain(yawed(fingersOut), facing(AHEAD, IN), pitched(-3))
  return {
    ...hand,
    fingers: { flat: 1 },
    loaded: true,
    planted: true,
    place: (shoulder) => ({
      wrist: [x, floor + flatWristHeight, z],
      elbow: 'towards' in elbow ? sub(elbow.towards, shoulder) : elbow,
      hand: turn,
    }),
  }
}

interface PlacedHand extends Girdle {
  readonly from: keyof Torso
  readonly wrist: Vec
  readonly knuckles: Vec
  readonly thumb: Vec
  readonly elbow: Vec
  readonly fingers?: Fingers
  readonly loaded?: boolean
}

/** A hand that travels with a part of the body. */
export function placedHand(hand: PlacedHand): Arm {
  const turn: Quat = facing(hand.knuckles, hand.thumb)
  return {
    ...hand,
    fingers: hand.fingers ?? {},
    place(_, torso) {
      const frame = torso[hand.from]
      return { wrist: toRoom(frame, hand.wrist), elbow: rotate(frame.turn, hand.elbow), hand: chain(frame.turn, turn) }
    },
  }
}

/** The wrist swings round the shoulder, and `lift` higher halfway, so that the hand comes clear of the floor. */
export function mixArms(first: Arm, second: Arm, share: number, lift = 0): Arm {
  if (share <= 0 || share >= 1) return share <= 0 ? first : second
  const mixed = (read: (arm: Arm) => number | undefined, usual = 0) =>
    mix(read(first) ?? usual, read(second) ?? usual, share)
  return {
    shrug: mixed((arm) => arm.shrug),
    protract: mixed((arm) => arm.protract),
    rhythm: mixed((arm) => arm.rhythm, 1),
    fingers: { ...first.fingers, grip: mixed((arm) => arm.fingers.grip), flat: mixed((arm) => arm.fingers.flat) },
    loaded: first.loaded || second.loaded,
    place(shoulder, torso) {
      const [from, to] = [first.place(shoulder, torso), second.place(shoulder, torso)]
      const way = mix(distance(shoulder, from.wrist), distance(shoulder, to.wrist), share)
      const swung = along(shoulder, direction(shoulder, between(from.wrist, to.wrist, share)), way)
      const lifted = along(swung, UP, lift * hump(share))
      return {
        wrist: along(
          shoulder,
          direction(shoulder, lifted),
          Math.min(way, distance(shoulder, lifted), span(armBones, 6)),
        ),
        elbow: between(unit(from.elbow), unit(to.elbow), share),
        hand: slerp(from.hand, to.hand, share),
      }
    },
  }
}
