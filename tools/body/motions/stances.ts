import { cos, sin } from '../math/numbers'
import { freeArm, holding } from '../rig/arms'
import { onFoot, pelvisOver, type Footing } from '../rig/legs'
import { legBones } from '../rig/limb'
import type { Pose } from '../rig/pose'
import { solve } from '../rig/solve'

export const hipWidth: Footing = { x: 125, z: 0, toesOut: 6 }
/** How far the middle of the foot lies ahead of the ankle. */
export const midFoot = 60

export const hangingArms = freeArm({ from: 'room', out: 8, forward: 1, elbow: 12 })
export const dumbbellsAtSides = holding({ from: 'room', out: 11, forward: -1 })

export type Upper = Omit<Pose, 'pelvis' | 'legs'>

/** On both feet, with the hips `z` ahead of the ankles. */
export function stance(upper: Upper, z: number, knee = 5, feet = hipWidth): Pose {
  return { ...upper, pelvis: pelvisOver(feet, knee, feet.z + z), legs: onFoot(feet), standing: true }
}

/** The same with the hips wherever they must be for balance. */
export function balanced(upper: Upper, knee = 5, feet = hipWidth, over = midFoot): Pose {
  return solve(
    [0],
    ([z]) => stance(upper, z, knee, feet),
    (figure) => [figure.centreOfMass()[2] - feet.z - over],
  )
}

/** The legs as a coach describes them: the shin slants forwards and the thigh back, both from the vertical. */
export function crouch(upper: Upper, shin: number, thigh: number, feet: Footing): Pose {
  const z = (legBones.lower * sin(shin) - legBones.upper * sin(thigh)) * cos(feet.toesOut ?? 0)
  return stance(upper, z, shin + thigh, feet)
}
