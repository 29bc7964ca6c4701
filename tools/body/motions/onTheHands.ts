/*
 * Poses dips on parallel bars and on a bench, and handstand push-ups at a wall and on low bars.
 * Each stage first solves the body height at the top and at the bottom; the pose it returns mixes
 * those heights by progress, 0 for the top and 1 for the bottom. The hands stay at fixed points,
 * so the elbow bend follows from the height. Both handstands share one builder that also solves
 * the tilt, and differ in their grip and in what stops the body from tipping.
 */
import { benchHeight, flatBench, parallelBars, still, wall } from '../equipment/furniture'
import { arc, mix } from '../math/numbers'
import { chain, pitched, yawed } from '../math/rotations'
import { AHEAD, BEHIND, between, type Vec } from '../math/vectors'
import { flatHand, grip } from '../rig/arms'
import type { Figure } from '../rig/figure'
import { freeLeg, onFoot } from '../rig/legs'
import type { Arm } from '../rig/pose'
import type { Skin } from '../rig/skin'
import { solve } from '../rig/solve'
import { anchored } from '../rig/trunk'
import { pressCues } from './bench'
import { hanging } from './hang'
import { check, elbowBend, hipsOffLine, trunkLean, upperArmRaise } from './measures'
import type { Motion } from './motion'
import { pushCues } from './plank'
import { repetition } from './timings'

const dipLabels = ['Tall support', 'Lower with control', 'Bottom', 'Press up'] as const
/**
 * Shared by both dips; their bottom heights are solved for elbow bends of 104 and 84 degrees,
 * which lie inside the 80 to 110 checked at the turn.
 */
const dipTechnique = [
  check('the shoulders stay above the elbows', 'always', upperArmRaise, 0, 92),
  check('the elbows bend to a right angle', 'turn', elbowBend, 80, 110),
]

export const parallelBarDip: Motion = {
  timing: repetition([10, 64, 72], 127, dipLabels),
  cues: pushCues,
  technique: [...dipTechnique, check('the trunk stays nearly upright', 'always', trunkLean, 0, 23)],
  stage() {
    const [x, height] = [285, 1250]
    const shape = (progress: number) => ({
      tilt: mix(4, 17, progress),
      chest: 2,
      neck: mix(-2, -6, progress),
      legs: freeLeg({ forward: mix(8, 16, progress), out: -1.5, knee: mix(45, 55, progress), point: 25 }),
      arms: grip({
        at: [x, height, 0],
        thumb: AHEAD,
        elbow: [0.25, 0, -1],
        shrug: -4,
        protract: -6 * progress,
        wristBack: 18,
        slant: 10,
      }),
    })
    // Finds the root height at which the arm fits the given elbow bend; only the first of the
    // solved values is kept.
    const heightFor = (progress: number, elbow: number) =>
      hanging(shape(progress), (figure) => figure.armExcess(elbow), [1400, -60]).values[0]
    const [top, bottom] = [heightFor(0, 9), heightFor(1, 104)]
    return {
      props: [still('bars', parallelBars(x, height, 560))],
      // The shape changes along the way, so each progress is solved anew, now with the root held
      // at the mixed height instead of the elbow at a given bend.
      pose(progress) {
        const y = mix(top, bottom, progress)
        return hanging(shape(progress), (figure) => figure.at('root')[1] - y, [y, -60])
      },
    }
  },
}

export const benchDips: Motion = {
  timing: repetition([13, 64, 73, 121], 136, dipLabels),
  cues: { ...pressCues, pectoralis_major: [0.15, 0.45], triceps_brachii: [0.3, 0.9] },
  technique: [
    ...dipTechnique,
    check('the hips stay close to the bench', 'always', (figure) => figure.at('root')[2], 100, 220),
  ],
  stage() {
    // The pelvis moves from 150 to 128 along z as it sinks, inside the 100 to 220 that the
    // technique allows. Feet and hands stay put, so at a given progress y alone decides how far
    // the knees and elbows bend.
    const dipping = (progress: number, y: number) => ({
      pelvis: [0, y, mix(150, 128, progress)] as const,
      tilt: mix(-15, 1, progress),
      chest: -4,
      neck: 6,
      legs: onFoot({ x: 130, z: 690, toesOut: 6 }),
      arms: flatHand({
        x: 255,
        z: -80,
        floor: benchHeight,
        fingersOut: 22,
        elbow: [0.1, 0, -1],
        shrug: -3,
        protract: -6,
      }),
    })
    // The first guess follows the depth, 560 at the top and 330 at the bottom, so that the search
    // starts near its answer.
    const heightFor = (progress: number, elbow: number) =>
      solve(
        [mix(560, 330, progress)],
        ([y]) => dipping(progress, y),
        (figure) => [figure.armExcess(elbow)],
      ).values[0]
    const [top, bottom] = [heightFor(0, 10), heightFor(1, 84)]
    return {
      props: [still('bench', flatBench([0, benchHeight, -110], 1100, true))],
      pose: (progress) => dipping(progress, mix(top, bottom, progress)),
    }
  },
}

interface Handstand {
  readonly arms: (elbow: Vec) => Arm
  /**
   * Used for the first guess of the top height alone; the arms function is what places the hands.
   */
  readonly handHeight: number
  readonly lowestHead: number
  /** How far the shoulders start ahead of the hands. */
  readonly lean?: number
  /** Says by how much the body is off what keeps it from tipping over. */
  readonly tipping: (figure: Figure) => number
}

/**
 * The head comes down ahead of the hands. The chest faces the front, where a wall behind the back hides nothing; the left
 * hand is therefore on the right.
 */
function handstand(skin: Skin, { arms, handHeight, lowestHead, lean = 0, tipping }: Handstand) {
  // Holds the shoulder point at a given height and solves the tilt, starting upside down at 180,
  // until tipping is zero. The shoulders travel along z by way of the mean of both ends: 80, 100,
  // 120 for a lean of 80, and 0, 60, 120 without one.
  const inverted = (progress: number, shoulderY: number) =>
    solve(
      [180],
      ([tilt]) => ({
        ...anchored(
          { tilt: chain(yawed(180), pitched(tilt)), lumbar: 2, neck: mix(-14, -8, progress) },
          [0, 1436, 19],
          [0, shoulderY, -arc(lean, 60 + lean / 2, 120, progress)],
        ),
        legs: freeLeg({ forward: 3, out: -1.5, point: 32 }),
        arms: arms(between([-0.9, 0, 0.7], [-0.55, 0.2, 1], progress)),
      }),
      (figure) => [tipping(figure)],
    )
  // A search inside a search: each trial height gets its own balanced tilt before the error is
  // read.
  const heightFor = (progress: number, guess: number, error: (figure: Figure) => number) =>
    solve(
      [guess],
      ([y]) => inverted(progress, y),
      (figure) => [error(figure)],
    ).values[0]
  const top = heightFor(0, handHeight + 680, (figure) => figure.armExcess(10))
  const bottom = heightFor(1, 400, (figure) => skin.lowest(figure, 'head') - lowestHead)
  // The heights are mixed but the tilt is solved afresh, so the balance holds between the ends
  // too.
  return (progress: number) => inverted(progress, mix(top, bottom, progress))
}

const handstandPushUp = {
  timing: {
    lastFrame: 121,
    phases: [
      [1, 0, 0, 'Tall handstand'],
      [13, 0, 0.27, 'Lower the head ahead of the hands'],
      [67, 1, 1, 'Press up'],
      [103, 0, 0.3, 'Tall handstand'],
    ],
  },
  cues: {
    rectus_abdominis: [0.3, 0.45],
    external_oblique: [0.25, 0.35],
    pectoralis_major: [0.15, 0.45],
    anterior_deltoid: [0.4, 0.95],
    triceps_brachii: [0.35, 0.85],
    quadriceps_femoris: [0.15, 0.2],
    gluteus_maximus: [0.2, 0.3],
  },
  technique: [
    check('the body stays in one line', 'always', hipsOffLine(), 0, 40),
    check('the elbows bend deeply', 'turn', elbowBend, 80, 135),
  ],
} satisfies Partial<Motion>

const wallZ = -330
/**
 * Positive when the toes lie farther from the wall than the foot joint, as the wall stands on the
 * negative z side.
 */
const toesFromWall = (figure: Figure) => figure.at('toe3-1.L')[2] - figure.at('foot.L')[2]

export const handstandPushUpWall: Motion = {
  ...handstandPushUp,
  technique: [
    ...handstandPushUp.technique,
    check('the heels are on the wall, not the toes', 'always', toesFromWall, 30, 150),
  ],
  view: 'side',
  stage(skin) {
    const pose = handstand(skin, {
      arms: (elbow) => flatHand({ x: -290, z: 0, fingersOut: 192, elbow }),
      handHeight: 0,
      lowestHead: 20,
      lean: 80,
      // Zero when the foot reaches z -331, one unit past the wall's surface, so that the skin
      // touches without a gap.
      tipping: (figure) => skin.lowest(figure, 'foot.L', AHEAD) - wallZ + 1,
    })
    return {
      props: [still('wall', wall(wallZ, 2400))],
      pose: (progress) => ({ ...pose(progress), rests: ['foot.L', 'foot.R'] }),
    }
  },
}

/**
 * Serves both as solver target and as check: the solve brings it to zero, the check allows 10
 * either way.
 */
const overTheHands = (figure: Figure) => figure.centreOfMass()[2] - figure.grip('L').at[2]

export const handstandPushUpParallettes: Motion = {
  ...handstandPushUp,
  technique: [
    ...handstandPushUp.technique,
    check('nothing but the hands carries the weight', 'always', overTheHands, -10, 10),
  ],
  stage(skin) {
    const [x, height] = [290, 130]
    return {
      props: [still('parallettes', parallelBars(x, height, 200))],
      pose: handstand(skin, {
        arms: (elbow) => grip({ at: [-x, height, 0], thumb: BEHIND, elbow, wristBack: 20, slant: 8 }),
        handHeight: height + 70,
        lowestHead: 90,
        tipping: overTheHands,
      }),
    }
  },
}
