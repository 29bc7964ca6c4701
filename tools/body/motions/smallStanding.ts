/*
 * Holds small standing exercises: calf raises, neck and trunk turns, and shoulder movements. The
 * calf raises are balanced over the foot, and the others build on a fixed stance in which just a
 * few joints move. The poses are mostly plain multiples of the progress, so a negative progress
 * gives the same movement to the other side. The shoulder roll goes by the frame instead.
 */
import { dumbbells } from '../equipment/weights'
import { mix } from '../math/numbers'
import { twistOf, yawed } from '../math/rotations'
import { tracks } from '../math/tracks'
import { AHEAD, UP, type Vec } from '../math/vectors'
import { freeArm } from '../rig/arms'
import type { Figure } from '../rig/figure'
import type { Arm, Torso } from '../rig/pose'
import { check, kneeBend } from './measures'
import type { Motion } from './motion'
import { balanced, dumbbellsAtSides, hangingArms, hipWidth, midFoot, stance, type Upper } from './stances'
import { untinted } from './standingArms'
import { briskRep, eachSide } from './timings'

/**
 * With `satisfies` the three fields keep their own types and count as present. Declared as
 * `Partial<Motion>`, they would be optional, and spreading them would not make up a whole
 * `Motion`.
 */
const calfRaise = {
  timing: briskRep('Stand tall', 'Rise onto the toes', 'Heels high', 'Lower with control'),
  cues: { gastrocnemius: [0.2, 0.75] },
  technique: [
    check('the knees stay straight', 'always', kneeBend, 0, 8),
    check('the heels rise fully', 'turn', (figure) => figure.at('foot.L')[1], 125, 160),
  ],
} satisfies Partial<Motion>

/**
 * As the heels rise, the point to balance over moves from the middle of the foot to 130, towards
 * the toes that still carry the body. Halfway up, the heel angle is 18°.
 */
const rising = (arms: Arm, load: number) => (progress: number) =>
  balanced({ arms, load }, 5, { ...hipWidth, heel: 36 * progress }, mix(midFoot, 130, progress))

export const standingCalfRaise: Motion = { ...calfRaise, stage: () => ({ pose: rising(hangingArms, 0) }) }
export const dumbbellCalfRaise: Motion = {
  ...calfRaise,
  stage: () => ({ props: dumbbells(), pose: rising(dumbbellsAtSides, 24) }),
}

/**
 * `upper` is spread last, so a movement that brings its own arms replaces the hanging ones.
 */
const atEase = (upper: Partial<Upper>) => stance({ arms: hangingArms, ...upper }, 28)
/**
 * The sign is dropped, so that one range serves for turns to the left and to the right.
 */
const turnOf = (part: keyof Torso, axis: Vec) => (figure: Figure) => Math.abs(twistOf(figure.torso[part].turn, axis))
const shouldersStill = check('the shoulders stay square', 'always', turnOf('chest', UP), 0, 1)
/**
 * Positive when the shoulder joint is in front of the inner end of the collarbone, negative when
 * it is behind.
 */
const shoulderZ = (figure: Figure) => figure.at('upperarm01.L')[2] - figure.at('clavicle.L')[2]

const slowlyToEachSide = (verb: string) =>
  eachSide([46, 61, 106], 120, (side) => [
    `${verb} to the ${side}`,
    `Hold on the ${side}`,
    'Return to the centre',
    'Rest',
  ])

export const neckRotation: Motion = {
  timing: slowlyToEachSide('Turn'),
  cues: untinted,
  view: 'front',
  focus: 'upper-body',
  technique: [shouldersStill, check('the head turns within comfort', 'turn', turnOf('head', UP), 50, 70)],
  stage: () => ({ pose: (progress) => atEase({ neck: { twist: 60 * progress } }) }),
}

export const neckSideTilt: Motion = {
  timing: slowlyToEachSide('Tilt'),
  cues: untinted,
  view: 'front',
  focus: 'upper-body',
  technique: [shouldersStill, check('the head tilts within comfort', 'turn', turnOf('head', AHEAD), 25, 40)],
  stage: () => ({ pose: (progress) => atEase({ neck: { side: 32 * progress } }) }),
}

/**
 * At 0 the forearms simply point ahead, as the torso rotation uses them. At 1 the elbows are drawn
 * back and the shoulders go from 3 forwards to 20 backwards.
 */
const forearmsAhead = (squeeze: number) =>
  freeArm({
    forward: mix(2, -14, squeeze),
    out: 10,
    rotate: mix(0, 32, squeeze),
    elbow: mix(86, 100, squeeze),
    protract: mix(3, -20, squeeze),
  })

export const standingTorsoRotation: Motion = {
  timing: slowlyToEachSide('Turn'),
  cues: untinted,
  view: 'quarter',
  technique: [
    check('the hips stay almost square', 'always', turnOf('pelvis', UP), 0, 10),
    check('the chest turns', 'turn', turnOf('chest', UP), 40, 55),
  ],
  // The twists add up from the hips: 7° at the pelvis, 12° in the lumbar spine and 27° in the
  // chest turn the chest by 46°, inside the range of 40 to 55. A change to one of them moves
  // everything above it.
  stage: () => ({
    pose(progress) {
      const spine = {
        lumbar: { twist: 12 * progress },
        chest: { twist: 27 * progress },
        neck: { twist: 10 * progress },
      }
      return stance({ ...spine, tilt: yawed(7 * progress), arms: forearmsAhead(0) }, 25, 14, {
        x: 170,
        z: 0,
        toesOut: 6,
      })
    },
  }),
}

/**
 * The two tracks are out of step, which makes the circle: the shoulders are furthest forward at
 * 34, highest at 64 and furthest back at 94. Both start and end at 0, so the loop closes.
 */
const circle = tracks({
  shrug: { 1: 0, 34: 10, 64: 25, 94: 10, 124: -3, 145: 0 },
  protract: { 1: 0, 34: 18, 64: 0, 94: -18, 124: -6, 145: 0 },
})

export const shoulderRoll: Motion = {
  timing: {
    lastFrame: 151,
    phases: [
      [1, 0, 0, 'Shoulders forward'],
      [34, 0.5, 0, 'Up towards the ears'],
      [64, 1, 0, 'Back'],
      [94, 0.5, 0, 'Down'],
      [124, 0, 0, 'Relax'],
    ],
  },
  cues: untinted,
  view: 'side',
  focus: 'upper-body',
  technique: [
    check('the shoulders come forward', 34, shoulderZ, 35, 70),
    check('the shoulders go back', 94, shoulderZ, -70, -35),
  ],
  stage: () => ({
    // The progress is 0.5 at frame 34 as well as at 94, where the shoulders are on opposite sides
    // of the circle, so the pose needs the frame.
    pose: (_, frame) => atEase({ arms: freeArm({ from: 'room', out: 9, elbow: 12, ...circle(frame) }) }),
  }),
}

export const shoulderBladeSqueeze: Motion = {
  timing: {
    lastFrame: 151,
    phases: [
      [1, 0, 0, 'Draw the shoulder blades together'],
      [52, 1, 0, 'Hold'],
      [97, 1, 0, 'Release'],
    ],
  },
  cues: untinted,
  view: 'back',
  focus: 'upper-body',
  technique: [
    check('the shoulders go back', 'turn', shoulderZ, -85, -45),
    check(
      'the shoulders stay down',
      'always',
      (figure) => figure.at('upperarm01.L')[1] - figure.at('clavicle.L')[1],
      -60,
      -25,
    ),
  ],
  // The neck bends by as much as the chest does, the other way, so the head keeps its angle.
  stage: () => ({
    pose: (progress) => atEase({ chest: -4 * progress, neck: 4 * progress, arms: forearmsAhead(progress) }),
  }),
}
