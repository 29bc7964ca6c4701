/*
 * Builds two exercises that start from the same pose on hands and knees. That pose is solved once
 * per stage for the given skin, and the result also hands back the leg builder, the knee bend and
 * the hand, so that the moving limbs start exactly where the resting ones lie. Each frame then
 * replaces only limbs and the resting part; the trunk keeps its solved place.
 */
import { mix } from '../math/numbers'
import { twistOf } from '../math/rotations'
import { OUT } from '../math/vectors'
import { flatHand, freeArm, mixArms } from '../rig/arms'
import { freeLeg } from '../rig/legs'
import type { Pose } from '../rig/pose'
import type { Skin } from '../rig/skin'
import { solve } from '../rig/solve'
import { check, hipAboveKnee } from './measures'
import type { Motion } from './motion'
import { eachSide, squeezedRep } from './timings'

/** Hands under the shoulders, knees under the hips, the tops of the feet on the floor. */
function onAllFours(skin: Skin) {
  // Angles are taken in the room, so a thigh at 0 hangs upright whatever the tilt of the pelvis.
  const leg = (forward: number, knee: number, point = 46) => freeLeg({ from: 'room', forward, out: 1, knee, point })
  const hand = (z: number) => flatHand({ x: 215, z, elbow: [0.6, 0, -0.8], shrug: -8, protract: -4 })
  // Four unknowns against four conditions: the knee sinks 2 into the floor and the foot 1, the
  // arms get their reach, and the hands end 30 ahead of the shoulder joints in z.
  const pose = solve(
    [490, 76, 96, 470],
    ([y, tilt, knee, z]): Pose => ({
      pelvis: [0, y, 0],
      tilt,
      lumbar: 3,
      chest: 2,
      neck: 2,
      legs: leg(0, knee),
      arms: hand(z),
    }),
    (figure, [, , , z]) => [
      skin.lowest(figure, 'knee.L') + 2,
      skin.lowest(figure, 'foot.L') + 1,
      figure.armExcess(14),
      figure.at('upperarm01.L')[2] + 30 - z,
    ],
  )
  const [, , knee, handZ] = pose.values
  return { pose, leg, knee, hand: hand(handZ) }
}

/**
 * Compares the turn of the chest with that of the pelvis about the sideways axis, so a tilt of the
 * whole trunk does not count. Below 0 the back would arch; up to 12 of rounding passes.
 */
const levelBack = check(
  'the lower back does not arch',
  'always',
  (figure) => twistOf(figure.torso.chest.turn, OUT) - twistOf(figure.torso.pelvis.turn, OUT),
  0,
  12,
)

/**
 * The cues hold eight phases, four for each side. In the first four the left leg and the right arm
 * reach, so the left triceps and the right deltoid work harder; the last four mirror this.
 */
export const birdDog: Motion = {
  timing: eachSide([40, 58, 96], 102, (side) => [
    `Reach the ${side} leg and the other arm`,
    'Hold long and level',
    'Return',
    'All fours',
  ]),
  cues: {
    erector_spinae: [0.15, 0.65],
    rectus_abdominis: [0.2, 0.4],
    external_oblique: [0.2, 0.5],
    'anterior_deltoid.L': { byPhase: [0.2, 0.35, 0.35, 0.2, 0.2, 0.55, 0.5, 0.2] },
    'anterior_deltoid.R': { byPhase: [0.2, 0.55, 0.5, 0.2, 0.2, 0.35, 0.35, 0.2] },
    'triceps_brachii.L': { byPhase: [0.2, 0.4, 0.4, 0.2, 0.2, 0.15, 0.15, 0.2] },
    'triceps_brachii.R': { byPhase: [0.2, 0.15, 0.15, 0.2, 0.2, 0.4, 0.4, 0.2] },
    'hamstrings.L': { byPhase: [0.1, 0.45, 0.4, 0.1, 0.1, 0.15, 0.15, 0.1] },
    'hamstrings.R': { byPhase: [0.1, 0.15, 0.15, 0.1, 0.1, 0.45, 0.4, 0.1] },
    'gluteus_maximus.L': { byPhase: [0.1, 0.75, 0.7, 0.1, 0.1, 0.25, 0.25, 0.1] },
    'gluteus_maximus.R': { byPhase: [0.1, 0.25, 0.25, 0.1, 0.1, 0.75, 0.7, 0.1] },
  },
  technique: [levelBack, check('the leg stops at hip height', 'turn', hipAboveKnee, 0, 70)],
  stage(skin) {
    const { pose, leg, knee, hand } = onAllFours(skin)
    const ahead = freeArm({ from: 'room', forward: 92, out: 4, rotate: -35, twist: 15, fingers: { flat: 0.6 } })
    const arm = (reach: number) => mixArms(hand, ahead, reach, 90)
    // The knee opens late, so that the foot lifts clear of the floor.
    const back = (reach: number) => leg(-86 * reach, mix(knee, 4, reach ** 1.6), mix(46, 20, reach))
    return {
      pose(progress) {
        // The sign of progress picks the side: above 0 the left leg and right arm reach, below 0
        // the other two. One of the pair is always 0, so the resting limbs keep the solved pose.
        const [left, right] = [Math.max(0, progress), Math.max(0, -progress)]
        return {
          ...pose,
          legs: { L: back(left), R: back(right) },
          arms: { L: arm(right), R: arm(left) },
          rests: [left ? 'knee.R' : 'knee.L'],
        }
      },
    }
  },
}

/**
 * Only the right leg moves. Its thigh swings to -85, just short of level, while the knee goes to
 * 90, which turns the sole upwards. The check measures hip height less knee height, so 0 is level
 * and a positive value means a knee below the hip.
 */
export const quadrupedHipExtension: Motion = {
  timing: squeezedRep('All fours', 'Press the heel to the ceiling', 'Thigh level', 'Lower with control'),
  cues: { rectus_abdominis: [0.2, 0.35], 'gluteus_maximus.R': [0.15, 0.85] },
  technique: [
    levelBack,
    check(
      'the thigh comes level',
      'turn',
      (figure) => figure.at('upperleg01.R')[1] - figure.at('lowerleg01.R')[1],
      -20,
      50,
    ),
  ],
  stage(skin) {
    const { pose, leg, knee } = onAllFours(skin)
    return {
      pose: (progress) => ({
        ...pose,
        legs: { L: leg(0, knee), R: leg(-85 * progress, mix(knee, 90, progress), mix(46, 0, progress)) },
        rests: ['knee.L'],
      }),
    }
  },
}
