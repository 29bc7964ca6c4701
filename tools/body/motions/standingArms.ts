/*
 * Defines the standing curls, raises, shrug and overhead presses as data: timing, muscle cues,
 * technique checks and a stage that yields props and a pose for each frame. The motions up to the
 * shrug pass a small arm function to withDumbbells, which puts those arms on a body balanced over
 * its feet. The presses hand a pose builder to pressedOverhead instead, which has to solve the top
 * height before a frame can be posed. Cues, labels and checks that several motions need are kept
 * as shared constants, so a change to one of them reaches each motion that uses it.
 */
import { barbell, dumbbells } from '../equipment/weights'
import { arc, mix, smoothStep } from '../math/numbers'
import { track } from '../math/tracks'
import { between } from '../math/vectors'
import { grip, holding, type FreeArm } from '../rig/arms'
import type { Pose } from '../rig/pose'
import { solve } from '../rig/solve'
import { check, elbowBend, handAheadOfAnkle, trunkLean, upperArmRaise } from './measures'
import type { Cues, Motion, Staging } from './motion'
import { balanced } from './stances'
import { briskRep, repetition, squeezedRep, steadyRep } from './timings'

/**
 * The settings from `arm` are spread after `from`, so they win if they name the same key. Each
 * frame is balanced anew, because moving arms and weights shift the centre of mass and the hips
 * have to make up for it.
 */
function withDumbbells(radius: number, arm: (progress: number, frame: number) => FreeArm): () => Staging {
  return () => ({
    props: dumbbells(radius),
    pose: (progress, frame) =>
      balanced({ tilt: 3, chest: -3, arms: holding({ from: 'room', ...arm(progress, frame) }), load: 10 }),
  })
}

const noSwing = check('the trunk does not swing', 'always', trunkLean, 0, 5)
export const palmUp = -82
const palmDown = 72

/**
 * The twist also sets how far the upper arm is rotated: 6 with the palm up, -6 with the palm down,
 * and 6 more by the top of the curl. At twist 0 the share is 82 / 154, about 0.53, so the rotation
 * starts near -0.4. Squaring the progress holds the upper arm back early on: half way, `forward`
 * is 4 + 10 × 0.25 = 6.5 and not 9.
 */
const curling = (progress: number, twist: number): FreeArm => ({
  forward: mix(4, 14, progress ** 2),
  out: mix(11, 7, progress),
  rotate: mix(6, -6, (twist - palmUp) / (palmDown - palmUp)) + 6 * progress,
  elbow: mix(14, 130, progress),
  twist,
})

export const curlCues: Cues = { biceps_brachii: [0.2, 0.75] }
export const curlTiming = briskRep('Arms long', 'Curl', 'Top of curl', 'Lower with control')
const curl = {
  timing: curlTiming,
  cues: curlCues,
  technique: [noSwing, check('the elbows stay at the sides', 'always', upperArmRaise, 0, 20)],
}

export const dumbbellCurl: Motion = {
  ...curl,
  bulge: { region: 'biceps_brachii', height: 9 },
  stage: withDumbbells(54, (progress) => curling(progress, palmUp)),
}
/**
 * Stops at 0.95 of the full curl, so the elbow bends to 14 + 116 × 0.95, about 124 degrees, rather
 * than 130.
 */
export const dumbbellHammerCurl: Motion = {
  ...curl,
  stage: withDumbbells(54, (progress) => curling(0.95 * progress, 0)),
}
export const dumbbellReverseCurl: Motion = {
  ...curl,
  cues: { biceps_brachii: [0.15, 0.55] },
  stage: withDumbbells(48, (progress) => curling(progress, palmDown)),
}

/**
 * Keyed by frame and not by progress, because the palms turn while progress rests at 1 or 0. The
 * frames have to match the phases below: 45 to 65 is the turn at the top, 109 to 129 the turn at
 * the bottom.
 */
const zottmanTwist = track({ 45: palmUp, 65: palmDown, 109: palmDown, 129: palmUp })

export const dumbbellZottmanCurl: Motion = {
  ...curl,
  timing: {
    lastFrame: 137,
    phases: [
      [1, 0, 0, 'Palms forward'],
      [9, 0, 0.27, 'Curl, palms up'],
      [45, 1, 1, 'Turn the palms down'],
      [65, 1, 0.7, 'Lower, palms down'],
      [109, 0, 0.2, 'Turn the palms up'],
      [129, 0, 0.1, 'Palms forward'],
    ],
  },
  stage: withDumbbells(54, (progress, frame) => curling(progress, zottmanTwist(frame))),
}

/**
 * Both raises end at 86, inside this range; a new end angle has to stay within it too.
 */
const toShoulderHeight = check('the arms stop at shoulder height', 'turn', upperArmRaise, 78, 95)

export const dumbbellLateralRaise: Motion = {
  timing: briskRep('Arms at the sides', 'Lead with the elbows', 'Shoulder height', 'Lower with control'),
  cues: { anterior_deltoid: [0.15, 0.7], posterior_deltoid: [0.1, 0.5] },
  technique: [noSwing, toShoulderHeight],
  stage: withDumbbells(46, (progress) => ({
    out: mix(12, 86, progress),
    across: 14 * progress,
    elbow: 16,
    shrug: -5 * progress,
  })),
}

export const dumbbellFrontRaise: Motion = {
  timing: briskRep('Weights at the thighs', 'Raise to the front', 'Shoulder height', 'Lower with control'),
  cues: { pectoralis_major: [0.1, 0.35], anterior_deltoid: [0.2, 0.75] },
  technique: [noSwing, toShoulderHeight],
  stage: withDumbbells(46, (progress) => ({
    forward: mix(12, 86, progress),
    out: 5,
    rotate: -30,
    elbow: 12,
    twist: 58,
    shrug: -5 * progress,
  })),
}

export const untinted: Cues = { middle_trapezius: 0 }

export const dumbbellShrug: Motion = {
  timing: squeezedRep('Shoulders down', 'Lift the shoulders', 'Hold at the top', 'Lower with control'),
  cues: untinted,
  technique: [
    check('the arms stay long', 'always', elbowBend, 0, 10),
    check('the shoulders rise', 'turn', (figure) => figure.at('upperarm01.L')[1] - figure.at('clavicle.L')[1], 20, 70),
  ],
  stage: withDumbbells(62, (progress) => ({ out: 11, shrug: mix(-2, 28, progress) })),
}

export const overheadCues: Cues = {
  rectus_abdominis: 0.25,
  external_oblique: 0.25,
  pectoralis_major: [0.15, 0.3],
  anterior_deltoid: [0.3, 0.9],
  triceps_brachii: [0.2, 0.75],
  gluteus_maximus: 0.2,
}
/**
 * `as const` keeps this a tuple. A plain array of strings could not be spread into steadyRep or
 * briskRep, which expect the fixed positions of `Labels`.
 */
export const overheadLabels = ['Braced rack', 'Press overhead', 'Arms straight', 'Lower with control'] as const
export const overheadTechnique = [
  check('the weight ends over the feet', 'turn', handAheadOfAnkle, 0, 120),
  check('the ribs stay down', 'always', trunkLean, 0, 9),
]

/** Solves the height at which the arms are straight, and runs up to it from `rack`. */
export function pressedOverhead(rack: number, pressing: (progress: number, height: number) => Pose) {
  // Only the height at progress 1 is unknown, so one solve per staging serves the whole motion,
  // and 2130 is just the first guess. Each trial height goes through `pressing`, so a builder that
  // balances the body has its hips settled before the arms are measured.
  const [top] = solve(
    [2130],
    ([height]) => pressing(1, height),
    (figure) => [figure.armExcess(10)],
  ).values
  // With a rack of 1570 and a solved top of, say, 2100, half way gives 1835.
  return (progress: number) => pressing(progress, mix(rack, top, progress))
}

export const dumbbellShoulderPress: Motion = {
  timing: repetition([10, 49, 58, 106], 115, overheadLabels),
  cues: overheadCues,
  technique: overheadTechnique,
  stage: () => ({
    props: dumbbells(),
    pose: pressedOverhead(1570, (progress, height) => {
      const arms = grip({
        from: 'chest',
        at: [arc(255, 270, 215, progress), height, arc(215, 180, 55, progress)],
        thumb: [-0.15, 0, -1],
        loose: true,
        elbow: between([0.25, -1, 0.6], [1, 0, 0.9], progress),
      })
      return balanced({ chest: -2, arms, load: 28 })
    }),
  }),
}

export const barbellOverheadPress: Motion = {
  timing: steadyRep(...overheadLabels),
  cues: overheadCues,
  technique: [
    ...overheadTechnique,
    check(
      'the bar starts at the collarbones',
      'start',
      (figure) => figure.grip('L').at[1] - figure.at('clavicle.L')[1],
      0,
      25,
    ),
  ],
  // The rack height of 1470 has to leave the grip 0 to 25 above the collarbones, or the start
  // check above fails.
  stage: () => ({
    props: [barbell()],
    pose: pressedOverhead(1470, (progress, height) => {
      // The trunk leans back until the bar has passed the face, then comes through under it.
      const through = smoothStep(0.35, 1, progress)
      // The bar moves out from 134 to 208 within the first 17% of the lift, waits there until
      // `through` starts at 35%, and is then drawn back to 35. At progress 0.675 `through` is 0.5
      // and z is 121.5. The inner step has to end before the outer one begins, or the two
      // movements would blur into one.
      const z = mix(mix(134, 208, smoothStep(0, 0.17, progress)), 35, through)
      const arms = grip({
        from: 'chest',
        at: [310, height, z],
        elbow: between([0.5, -1, 0.6], [1, 0, 0.6], progress),
        slant: -5,
        wristBack: mix(30, 16, smoothStep(0, 0.3, progress)),
        loaded: true,
        shrug: -9 * (1 - progress),
        protract: -8 * (1 - progress),
      })
      // Trunk, chest and neck share `through` with the bar, so they straighten in step with its
      // way back.
      return balanced({
        tilt: mix(-5, 1, through),
        chest: mix(-5, -1, through),
        neck: mix(5, 3, through),
        arms,
        load: 40,
      })
    }),
  }),
}
