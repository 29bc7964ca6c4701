import { clamp, cos, sin } from '../math/numbers'
import { about, chain, facing, inverse, rotate, UNTURNED, yawed, type Quat } from '../math/rotations'
import { add, along, cross, direction, distance, DOWN, OUT, scale, squareTo, unit, UP, type Vec } from '../math/vectors'
import { restOf } from './skeleton'

interface Bones {
  readonly upper: number
  readonly lower: number
  readonly upperAtRest: Vec
  readonly lowerAtRest: Vec
  readonly hingeAtRest: Vec
}

function bones(root: Vec, middle: Vec, end: Vec, hinge?: Vec): Bones {
  const upperAtRest = direction(root, middle)
  const lowerAtRest = direction(middle, end)
  const hingeAtRest = hinge ?? unit(cross(upperAtRest, lowerAtRest))
  return { upper: distance(root, middle), lower: distance(middle, end), upperAtRest, lowerAtRest, hingeAtRest }
}

// The resting elbow is bent enough to give its own axis; the resting knee is not.
export const armBones = bones(restOf('upperarm01.L'), restOf('lowerarm01.L'), restOf('wrist.L'))
export const legBones = bones(restOf('upperleg01.L'), restOf('lowerleg01.L'), restOf('foot.L'), OUT)

/** The distance between a limb's ends when it is bent this far from straight. */
export function span({ upper, lower }: Pick<Bones, 'upper' | 'lower'>, bend: number): number {
  return Math.sqrt(upper ** 2 + lower ** 2 + 2 * upper * lower * cos(bend))
}

/** The two-bone solver. A target out of reach gives a straight limb that falls short. */
export function reach({ upper, lower }: Pick<Bones, 'upper' | 'lower'>, root: Vec, target: Vec, pole: Vec) {
  const axis = direction(root, target)
  const way = clamp(distance(root, target), Math.abs(upper - lower) + 1, upper + lower)
  const outwards = squareTo(pole, axis)
  const ahead = (upper ** 2 - lower ** 2 + way ** 2) / (2 * way)
  const middle = along(along(root, axis, ahead), outwards, Math.sqrt(Math.max(0, upper ** 2 - ahead ** 2)))
  return {
    upper: direction(root, middle),
    lower: direction(middle, along(root, axis, way)),
    hinge: cross(outwards, axis),
  }
}

/** A bone is turned by its direction and its hinge: the shortest arc would leave its twist to chance. */
export function boneTurn(atRest: Vec, hingeAtRest: Vec, now: Vec, hinge: Vec): Quat {
  return chain(facing(now, hinge), inverse(facing(atRest, hingeAtRest)))
}

/** Degrees from hanging straight down. */
export interface Swing {
  readonly forward?: number
  readonly out?: number
  /** Then round the vertical, from the side towards the front. */
  readonly across?: number
  /** About the limb itself, outwards. */
  readonly rotate?: number
}

/** A limb posed by its angles. `bendsTowards` is the way its lower bone moves when it hangs. */
export function swung(limb: Bones, root: Vec, base: Quat, swing: Swing, bend: number, bendsTowards: Vec) {
  const { forward = 0, out = 0, across = 0, rotate: outwards = 0 } = swing
  const raised = Math.hypot(forward, out)
  const turn = chain(base, yawed(-across), raised ? about([-forward, 0, out], raised) : UNTURNED, about(UP, outwards))
  const upper = rotate(turn, DOWN)
  const towards = rotate(turn, bendsTowards)
  const lower = add(scale(upper, cos(bend)), scale(towards, sin(bend)))
  return {
    end: along(along(root, upper, limb.upper), lower, limb.lower),
    pole: add(scale(upper, sin(bend / 2)), scale(towards, -cos(bend / 2))),
    lower,
    hinge: cross(upper, towards),
  }
}
