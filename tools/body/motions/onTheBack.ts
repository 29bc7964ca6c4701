/*
 * Stages exercises done lying on the floor: crunch, dead bug, hollow hold and bridge. `supine`
 * solves the resting pose once per stage. The first three then alter trunk or limbs for each
 * progress and let `grounded` shift the result back onto the floor. The bridge instead solves each
 * moment anew, because it rests on the shoulders and head while the seat rises.
 */
import { mix } from '../math/numbers'
import { toRoom } from '../math/rotations'
import type { Vec } from '../math/vectors'
import { flatHand, freeArm, placedHand } from '../rig/arms'
import { figureOf, type Figure } from '../rig/figure'
import { freeLeg, onFoot } from '../rig/legs'
import type { Leg, Pair, Pose } from '../rig/pose'
import type { Skin } from '../rig/skin'
import { solve } from '../rig/solve'
import { anchored, mixTrunks } from '../rig/trunk'
import { reclined } from './bench'
import { check, hipsOffLine, shinSlant } from './measures'
import type { Cues, Motion } from './motion'
import { eachSide, repetition, squeezedRep } from './timings'

/**
 * The skin is pressed this far below floor level, so that contact leaves no gap.
 */
export const inFloor = 2
const flatBack = { lumbar: 5, chest: -13 }
export const feetNearSeat = onFoot({ x: 135, z: 470, toesOut: 6 })

/** Seat, upper back and head on the floor, the lower back pressed towards it. */
export const supine = (skin: Skin, limbs: Pick<Pose, 'arms' | 'legs'>) =>
  reclined(skin, 90, 0, { ...flatBack, ...limbs }, inFloor).pose

/** Lets the pose down until its trunk lies on the floor. */
function grounded(skin: Skin, pose: Pose): Pose {
  // One measurement is enough, as moving the pelvis carries the trunk along unchanged. If the
  // lowest point is at 12 and the pelvis at 100, the gap is 14 and the pelvis goes to 86, which
  // leaves that point at -2. The limbs are not considered and may end above or below the floor.
  const figure = figureOf(pose)
  const gap = Math.min(skin.lowest(figure, 'seat'), skin.lowest(figure, 'trunk')) + inFloor
  return { ...pose, pelvis: [0, pose.pelvis[1] - gap, 0], rests: [] }
}

const trunkCues: Cues = { rectus_abdominis: [0.2, 0.75], external_oblique: [0.15, 0.5] }
/**
 * The point is given in the chest's frame and read as a height in the room, so it rises as the
 * ribs curl.
 */
const heightOf = (point: Vec) => (figure: Figure) => toRoom(figure.torso.chest, point)[1]
const lowerBackDown = check('the lower back stays down', 'always', (figure) => figure.at('spine04')[1], 0, 85)

export const floorCrunch: Motion = {
  timing: squeezedRep('Lie back', 'Curl the ribs to the hips', 'Shoulder blades off the floor', 'Lower with control'),
  cues: trunkCues,
  technique: [lowerBackDown, check('only the shoulder blades lift', 'turn', heightOf([0, 1400, -90]), 70, 120)],
  stage(skin) {
    // The hands are placed relative to the head, so they stay with it during the curl.
    const arms = placedHand({
      from: 'head',
      wrist: [205, 1630, 115],
      knuckles: [-0.7, 0.55, -0.35],
      thumb: [0, -0.6, -1],
      elbow: [1, -0.3, 0.7],
    })
    const lying = supine(skin, { arms, legs: feetNearSeat })
    // The lumbar value stays at that of the flat back, so the curl comes from chest and neck while
    // the lower back keeps its shape.
    const curled = { ...lying, lumbar: 5, chest: 18, neck: 10 }
    return { pose: (progress) => grounded(skin, { ...lying, ...mixTrunks(lying, curled, progress) }) }
  },
}

export const deadBug: Motion = {
  timing: eachSide([52, 62, 110], 117, (side) => [`Reach the ${side} leg away`, 'Long and low', 'Return', 'Tabletop']),
  cues: trunkCues,
  technique: [
    lowerBackDown,
    check('the heel hovers', 'turn', (figure, skin) => skin.lowest(figure, 'foot.L'), 40, 250),
  ],
  stage(skin) {
    const arm = (reach: number) =>
      freeArm({
        from: 'room',
        forward: mix(180, 256, reach),
        across: -8 * reach,
        rotate: -32 * reach,
        twist: -20 * reach,
      })
    const leg = (reach: number) =>
      freeLeg({ from: 'room', forward: mix(180, 101, reach), knee: mix(90, 5, reach), point: 12 })
    // The sign of progress picks the side: at 0.6 the left leg and right arm reach by 0.6 while
    // the other pair rests, and at -0.6 the roles swap. Passing `right` to the left arm is what
    // makes the opposite limbs work together.
    const limbs = (progress: number) => {
      const [left, right] = [Math.max(0, progress), Math.max(0, -progress)]
      return { arms: { L: arm(right), R: arm(left) }, legs: { L: leg(left), R: leg(right) } }
    }
    const lying = supine(skin, limbs(0))
    return { pose: (progress) => grounded(skin, { ...lying, ...limbs(progress) }) }
  },
}

export const hollowHold: Motion = {
  timing: repetition([13, 55, 151, 193], 205, [
    'Lie long',
    'Lift shoulders and legs',
    'Hold, lower back down',
    'Lower with control',
  ]),
  cues: { rectus_abdominis: [0.1, 0.85], external_oblique: [0.1, 0.6] },
  technique: [
    lowerBackDown,
    check('the heels hover', 'turn', (figure, skin) => skin.lowest(figure, 'foot.L'), 150, 380),
  ],
  stage(skin) {
    const arms = (progress: number) => freeArm({ forward: mix(156, 166, progress), across: -22, rotate: -12 })
    const legs = (raised: number) => freeLeg({ from: 'room', forward: 90 + raised, out: -1, knee: 6, point: 28 })
    const lying = supine(skin, { arms: arms(0), legs: legs(0) })
    // Legs at exactly 90 need not touch the floor, so this finds the lift at which the lowest
    // point of foot or shin is at height 0. `grounded` is part of the trial, because its shift
    // moves the heels too. The motion starts from this value instead of from 0.
    const [heelsDown] = solve(
      [0],
      ([raised]) => grounded(skin, { ...lying, legs: legs(raised) }),
      (figure) => [Math.min(skin.lowest(figure, 'foot.L'), skin.lowest(figure, 'shin.L'))],
    ).values
    const hollow = { ...lying, tilt: -98, lumbar: 20, chest: 10, neck: 12 }
    return {
      pose: (progress) =>
        grounded(skin, {
          ...mixTrunks(lying, hollow, progress),
          arms: arms(progress),
          legs: legs(mix(heelsDown, 19, progress)),
        }),
    }
  },
}

/** The trunk turns about the shoulders, which stay on the floor with the head. */
export function bridging(skin: Skin, legs: (progress: number) => Pair<Leg>) {
  const arms = (shrug: number) => flatHand({ x: 330, z: 85, fingersOut: 14, elbow: [0.55, -1, 0], shrug, protract: 5 })
  const pivot: Vec = [0, 1470, 0]
  const lying = supine(skin, { arms: arms(0), legs: legs(0) })
  // The tilt found for lying is the second solved value. Starting the bridge from it avoids a jump
  // at progress 0.
  const [, restingTilt] = lying.values
  // Keeps the shoulder pivot at the depth it had when lying, so the body turns there without
  // sliding along the floor.
  const pivotZ = toRoom(figureOf(lying).torso.chest, pivot)[2]
  // Tilt and spine follow progress; the pivot's height, the neck and the shrug are solved. They
  // bring the upper back to 2 and the head to 1 below the floor, and keep the arms at their set
  // length as the shoulders turn.
  return (progress: number) =>
    solve(
      [100, 20 * progress, 0],
      ([y, neck, shrug]) => ({
        ...anchored(
          {
            tilt: mix(restingTilt, -123, progress),
            lumbar: mix(flatBack.lumbar, 2, progress),
            chest: mix(flatBack.chest, 6, progress),
            neck,
          },
          pivot,
          [0, y, pivotZ],
        ),
        arms: arms(shrug),
        legs: legs(progress),
        rests: ['upperBack', 'head'],
      }),
      (figure) => [skin.lowest(figure, 'upperBack') + inFloor, skin.lowest(figure, 'head') + 1, figure.armExcess(7)],
    )
}

export const gluteBridge: Motion = {
  timing: repetition([13, 58, 79, 133], 144, [
    'Lie back',
    'Drive through the heels',
    'Hips high',
    'Lower with control',
  ]),
  cues: { rectus_abdominis: [0.1, 0.3], hamstrings: [0.1, 0.45], gluteus_maximus: [0.15, 0.85] },
  technique: [
    check('knees, hips and shoulders end in line', 'turn', hipsOffLine('lowerleg01'), 0, 45),
    check('the shins end nearly upright', 'turn', shinSlant, 0, 20),
  ],
  // The feet do not move, so the function ignores its progress. `bridging` also accepts legs that
  // change during the motion.
  stage: (skin) => ({ pose: bridging(skin, () => feetNearSeat) }),
}
