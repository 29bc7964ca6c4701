import { flatBench, still } from '../equipment/furniture'
import { dumbbells } from '../equipment/weights'
import { hump, item, mix, roundedMin } from '../math/numbers'
import { pitched } from '../math/rotations'
import { tracks } from '../math/tracks'
import { freeArm, holding } from '../rig/arms'
import { onFoot, pelvisOver, type Footing } from '../rig/legs'
import type { Arm, Leg, Pose } from '../rig/pose'
import { solve } from '../rig/solve'
import { sink } from './bench'
import { check, kneeBend, shinSlant, trunkLean } from './measures'
import type { Cues, Motion, Phase, Timing } from './motion'
import { hipWidth, type Upper } from './stances'
import { briskRep, steadyRep } from './timings'

/** The hips at the wanted height, or as high as the two legs let them be. */
export function astride(
  left: Footing,
  right: Footing,
  [x, wanted, z]: readonly [number, number, number],
  upper: Upper,
): Pose {
  const highest = roundedMin(pelvisOver(left, 6, z, x)[1], pelvisOver(right, 6, z, -x)[1], 2)
  return { ...upper, pelvis: [x, roundedMin(wanted, highest, 6), z], legs: { L: onFoot(left), R: onFoot(right) } }
}

const carrying = holding({ from: 'room', out: 13, forward: -1 })
const legCues: Cues = { quadriceps_femoris: [0.2, 0.8], hamstrings: [0.15, 0.4], gluteus_maximus: [0.2, 0.75] }
const splitLabels = ['Split stance', 'Lower the back knee', 'Bottom', 'Drive through the front foot'] as const
const lungeTechnique = [
  check('the back knee stops just above the floor', 'turn', (figure, skin) => skin.lowest(figure, 'knee.R'), 15, 90),
  check('the front shin stays nearly upright', 'turn', shinSlant, 0, 22),
  check('the trunk stays tall', 'always', trunkLean, 0, 16),
]

export const dumbbellSplitSquat: Motion = {
  timing: briskRep(...splitLabels),
  cues: legCues,
  technique: lungeTechnique,
  stage: () => ({
    props: dumbbells(),
    pose: (progress) =>
      astride(
        { ...hipWidth, z: 430 },
        { x: 125, z: -520, heel: mix(48, 70, progress) },
        [0, mix(850, 535, progress), mix(55, 70, progress)],
        {
          tilt: 10,
          lumbar: -5,
          arms: carrying,
        },
      ),
  }),
}

export const bulgarianSplitSquat: Motion = {
  timing: steadyRep(...splitLabels),
  cues: { 'quadriceps_femoris.L': [0.25, 0.9], 'hamstrings.L': [0.15, 0.4], 'gluteus_maximus.L': [0.2, 0.85] },
  technique: [
    check('the front knee bends to a right angle', 'turn', kneeBend, 88, 110),
    check('the trunk stays tall', 'always', trunkLean, 0, 24),
  ],
  stage(skin) {
    const bench = flatBench([0, 400, -770], 1000, true)
    return {
      props: [...dumbbells(), still('bench', bench)],
      pose(progress) {
        const foot = pitched(mix(138, 152, progress))
        const onBench =
          (y: number): Leg =>
          () => ({ ankle: [115, y, -600], knee: [0, -1, 0.6], foot, toes: foot })
        return solve(
          [490],
          ([y]) => ({
            pelvis: [0, mix(860, 545, progress), mix(40, -5, progress)],
            tilt: mix(15, 24, progress),
            lumbar: -6,
            neck: -6,
            arms: carrying,
            legs: { L: onFoot({ ...hipWidth, z: 340 }), R: onBench(y) },
            rests: ['foot.R'],
          }),
          (figure) => [skin.least(figure, 'foot.R', item(bench, 0).distance) + sink],
        )
      },
    }
  },
}

const stride = 950

function lungeTiming(step: string, first: readonly Phase[] = [[1, 0, 0, 'Stand tall']]): Timing {
  return {
    lastFrame: 163,
    phases: [
      ...first,
      [12, 0, 0.15, step],
      [46, 0.4, 0.5, 'Lower the back knee'],
      [76, 1, 0.9, 'Bottom'],
      [84, 1, 1, 'Drive through the front foot'],
      [114, 0.4, 0.6, 'Step together'],
      [150, 0, 0.1, 'Stand tall'],
    ],
  }
}

const lungeCues: Cues = {
  rectus_abdominis: [0.15, 0.3],
  external_oblique: [0.15, 0.3],
  'quadriceps_femoris.L': [0.15, 0.85],
  'quadriceps_femoris.R': [0.1, 0.5],
  'hamstrings.L': [0.1, 0.45],
  'hamstrings.R': [0.1, 0.25],
  'gluteus_maximus.L': [0.15, 0.8],
  'gluteus_maximus.R': [0.1, 0.3],
  'gastrocnemius.L': [0.1, 0.3],
  'gastrocnemius.R': [0.1, 0.4],
}

/** The arm opposite the front leg swings forwards, as in a stride. */
function striding(swing: number) {
  const arm = (forward: number, elbow: number) =>
    freeArm({ from: 'room', out: 10, forward: forward * swing, elbow: mix(14, elbow, swing) })
  return { L: arm(-34, 85), R: arm(18, 95) }
}

const backwards = tracks({
  step: { 12: 0, 46: 1, 114: 1, 148: 0 },
  heel: { 12: 0, 30: 34, 46: 48, 76: 70, 84: 70, 114: 48, 130: 34, 148: 0 },
  hipX: { 4: 0, 20: 55, 50: 10, 110: 10, 138: 55, 158: 0 },
  hipY: { 8: 975, 46: 800, 76: 535, 84: 535, 114: 795, 152: 975 },
  hipZ: { 10: 28, 46: -290, 76: -360, 84: -360, 114: -290, 152: 28 },
  lean: { 8: 0, 46: 1, 114: 1, 154: 0 },
})

function stepBack(frame: number, arms: (swing: number) => Arm | ReturnType<typeof striding>): Pose {
  const { step, heel, hipX, hipY, hipZ, lean } = backwards(frame)
  const rear = { x: 125, z: -stride * step, toesOut: 6 * (1 - step), heel, lift: 55 * hump(step) }
  return astride(hipWidth, rear, [hipX, hipY, hipZ], {
    tilt: 19 * lean,
    lumbar: -8 * lean,
    neck: -4 * lean,
    arms: arms(lean),
  })
}

export const reverseLunge: Motion = {
  timing: lungeTiming('Step back'),
  cues: lungeCues,
  technique: lungeTechnique,
  stage: () => ({ pose: (_, frame) => stepBack(frame, striding) }),
}

export const dumbbellReverseLunge: Motion = {
  timing: lungeTiming('Step back', [
    [1, 0, 0, 'Stand tall'],
    [5, 0, 0.05, 'Shift the weight'],
  ]),
  cues: legCues,
  technique: lungeTechnique,
  stage: () => ({ props: dumbbells(), pose: (_, frame) => stepBack(frame, () => carrying) }),
}

const forwards = tracks({
  step: { 12: 0, 46: 1, 114: 1, 148: 0 },
  toesUp: { 12: 0, 24: -14, 38: 10, 46: 0, 114: 0, 122: 10, 136: -14, 148: 0 },
  heel: { 28: 0, 46: 32, 76: 67, 84: 67, 114: 32, 132: 0 },
  hipX: { 4: 0, 20: -55, 50: 0, 110: 0, 138: -55, 158: 0 },
  hipY: { 8: 975, 46: 830, 76: 535, 84: 535, 114: 820, 152: 975 },
  hipZ: { 10: 28, 28: 170, 46: 490, 76: 590, 84: 590, 114: 480, 132: 170, 152: 28 },
  lean: { 8: 0, 46: 1, 114: 1, 154: 0 },
})

export const forwardLunge: Motion = {
  timing: lungeTiming('Step forwards'),
  cues: lungeCues,
  technique: lungeTechnique,
  stage: () => ({
    pose(_, frame) {
      const { step, toesUp, heel, hipX, hipY, hipZ, lean } = forwards(frame)
      const front = { ...hipWidth, z: stride * step, heel: -toesUp, lift: 90 * hump(step) }
      return astride(front, { ...hipWidth, heel }, [hipX, hipY, hipZ], {
        tilt: 10 * lean,
        lumbar: -6 * lean,
        arms: striding(lean),
      })
    },
  }),
}

export const reachingForBalance = (share: number) =>
  freeArm({
    from: 'room',
    forward: mix(1, 66, share),
    out: mix(9, 2, share),
    rotate: -20 * share,
    elbow: mix(12, 40, share),
  })

const sideways = tracks({
  step: { 14: 0, 50: 1, 134: 1, 172: 0 },
  hipX: { 4: 0, 20: -30, 50: 330, 88: 580, 100: 580, 134: 340, 166: -30, 182: 0 },
  hipZ: { 20: 28, 50: -20, 88: -190, 100: -190, 134: -30, 168: 28 },
  lean: { 20: 0, 50: 0.25, 88: 1, 100: 1, 134: 0.3, 170: 0 },
})

export const lateralLunge: Motion = {
  timing: {
    lastFrame: 187,
    phases: [
      [1, 0, 0, 'Stand tall'],
      [14, 0, 0.15, 'Step to the side'],
      [50, 0.3, 0.4, 'Sit back over the foot'],
      [88, 1, 0.9, 'Bottom'],
      [100, 1, 1, 'Push back to the centre'],
      [172, 0, 0.1, 'Stand tall'],
    ],
  },
  cues: {
    rectus_abdominis: [0.15, 0.3],
    external_oblique: [0.15, 0.3],
    'quadriceps_femoris.L': [0.15, 0.85],
    'quadriceps_femoris.R': [0.1, 0.25],
    'hamstrings.L': [0.1, 0.4],
    'hamstrings.R': [0.1, 0.3],
    'gluteus_maximus.L': [0.15, 0.8],
    'gluteus_maximus.R': [0.1, 0.2],
    'adductors.L': [0.1, 0.5],
    'adductors.R': [0.1, 0.65],
  },
  technique: [
    check('the far leg stays long', 'turn', (figure) => figure.R.knee, 0, 12),
    check('the working knee bends well', 'turn', kneeBend, 75, 110),
  ],
  stage: () => ({
    pose(_, frame) {
      const { step, hipX, hipZ, lean } = sideways(frame)
      const stepping = { x: mix(125, 800, step), z: 0, toesOut: mix(6, 14, step), lift: 70 * hump(step) }
      const upper = { tilt: 42 * lean, chest: -4 * lean, neck: -18 * lean, arms: reachingForBalance(lean) }
      return astride(stepping, hipWidth, [hipX, 1000, hipZ], upper)
    },
  }),
}
