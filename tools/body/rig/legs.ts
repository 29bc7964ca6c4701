import { hump } from '../math/numbers'
import { chain, pitched, rotate, slerp, toRoom, UNTURNED, yawed, type Frame } from '../math/rotations'
import { add, along, BEHIND, between, cross, direction, ORIGIN, OUT, sub, unit, UP, type Vec } from '../math/vectors'
import { boneTurn, legBones, reach, span, swung, type Swing } from './limb'
import type { Leg, Torso } from './pose'
import { restOf } from './skeleton'

const ankleHeight = restOf('foot.L')[1]
const ankleToBall = sub(restOf('toe3-1.L'), restOf('foot.L'))
export const hipX = restOf('upperleg01.L')[0]

export interface Footing {
  /** Of the ankle while the foot is flat. */
  readonly x: number
  readonly z: number
  readonly toesOut?: number
  /** Degrees that the heel is lifted, turning about the ball. The toes stay flat. */
  readonly heel?: number
  /** How far the foot is above its floor, in mid-step. */
  readonly lift?: number
  /** The surface stood on, if not the room's floor. */
  readonly floor?: Frame
  /** The knee points along the toes unless one of these says otherwise. */
  readonly kneesOut?: number
  readonly knee?: Vec
}

export function footFrames({ x, z, toesOut = 0, heel = 0, lift = 0, floor = { at: ORIGIN, turn: UNTURNED } }: Footing) {
  const toes = yawed(toesOut)
  const foot = chain(toes, pitched(heel))
  // The ball is a pad, not a hinge: it rolls up and forwards a little as the heel rises.
  const rolled = 0.072 * Math.max(0, heel)
  const ball = add([x, ankleHeight + lift + rolled, z + 1.3 * rolled], rotate(toes, ankleToBall))
  return {
    ankle: toRoom(floor, sub(ball, rotate(foot, ankleToBall))),
    foot: chain(floor.turn, foot),
    toes: chain(floor.turn, heel < 0 ? foot : toes),
  }
}

export function onFoot(footing: Footing): Leg {
  const frames = footFrames(footing)
  const hinge = rotate(
    chain(footing.floor?.turn ?? UNTURNED, yawed(footing.kneesOut ?? (footing.toesOut ?? 0) + 4)),
    OUT,
  )
  return (hip) => ({
    ...frames,
    knee: footing.knee ?? cross(direction(hip, frames.ankle), hinge),
    planted: !footing.lift,
  })
}

/** The pelvis at `z` whose hip is just so far from the foot that the knee is bent by `knee`. */
export function pelvisOver(footing: Footing, knee: number, z: number, x = 0): Vec {
  const [ankleX, ankleY, ankleZ] = footFrames(footing).ankle
  const rise = span(legBones, knee) ** 2 - (x + hipX - ankleX) ** 2 - (z - ankleZ) ** 2
  return [x, ankleY + Math.sqrt(Math.max(0, rise)), z]
}

function footAfter(shin: Vec, hinge: Vec, point: number) {
  return chain(boneTurn(legBones.lowerAtRest, legBones.hingeAtRest, shin, hinge), pitched(point))
}

interface FreeLeg extends Swing {
  /** What the swing is measured from; the pelvis unless said. */
  readonly from?: keyof Torso
  readonly knee?: number
  /** Degrees that the foot is pointed. */
  readonly point?: number
}

/** A leg posed by its angles. */
export function freeLeg(leg: FreeLeg): Leg {
  const { from = 'pelvis', knee = 4, point = 0 } = leg
  return (hip, torso) => {
    const { end, pole, lower, hinge } = swung(legBones, hip, torso[from].turn, leg, knee, BEHIND)
    const foot = footAfter(lower, hinge, point)
    return { ankle: end, knee: pole, foot, toes: foot }
  }
}

/** The ankle travels in a straight line, but `lift` higher halfway. */
export function mixLegs(first: Leg, second: Leg, share: number, lift = 0): Leg {
  if (share <= 0 || share >= 1) return share <= 0 ? first : second
  return (hip, torso) => {
    const [from, to] = [first(hip, torso), second(hip, torso)]
    return {
      ankle: along(between(from.ankle, to.ankle, share), UP, lift * hump(share)),
      knee: between(unit(from.knee), unit(to.knee), share),
      foot: slerp(from.foot, to.foot, share),
      toes: slerp(from.toes, to.toes, share),
    }
  }
}

/** Lets the foot follow the shin, pointed by `point`, wholly or by a share. */
export function withLooseFoot(leg: Leg, point: number, share = 1): Leg {
  return (hip, torso) => {
    const placed = leg(hip, torso)
    const { lower, hinge } = reach(legBones, hip, placed.ankle, placed.knee)
    const loose = footAfter(lower, hinge, point)
    return { ...placed, foot: slerp(placed.foot, loose, share), toes: slerp(placed.toes, loose, share) }
  }
}

export function ankleAt(ankle: Vec, knee: Vec, point: number): Leg {
  return withLooseFoot(() => ({ ankle, knee, foot: UNTURNED, toes: UNTURNED }), point)
}
