/*
 * Holds the squats, with and without a load. Each hands its feet, its slants at the bottom and its
 * arms to `squat`, which bends the legs by the progress and then solves the trunk's tilt for
 * balance. Nobody sets the lean directly, so a change to the load, the arms or the shins also
 * changes it, and the checks on the trunk show whether it has gone too far. Arms that hold a
 * weight on the body are set from the chest, so that the weight leans with it.
 */
import { barbell, dumbbells, fromBell, hornX, inBothHands, kettlebell } from '../equipment/weights'
import { arc, mix } from '../math/numbers'
import { toRoom, type Frame } from '../math/rotations'
import { UP, type Vec } from '../math/vectors'
import { freeArm, grip, holding } from '../rig/arms'
import type { Figure } from '../rig/figure'
import type { Footing } from '../rig/legs'
import type { Pose } from '../rig/pose'
import type { Skin } from '../rig/skin'
import { solve } from '../rig/solve'
import { check, handAheadOfAnkle, hipAboveKnee, trunkLean, upperArmRaise } from './measures'
import type { Cues, Motion } from './motion'
import { crouch, midFoot, type Upper } from './stances'
import { briskRep, repetition, slowRep } from './timings'

interface Squat {
  /**
   * The left foot's place, used for both feet in mirror image.
   */
  readonly feet: Footing
  /** The slants at the bottom. */
  readonly shin: number
  /**
   * The larger, the deeper: 97 goes with hips below the knees, 73 and 89 with level thighs.
   */
  readonly thigh: number
  /** Where over the foot the weight starts. A load in front starts further forwards, or the trunk would lean back. */
  readonly startsOver?: number
}

/** The trunk leans as far as it must to keep the weight over the middle of the foot. */
function squat(progress: number, { feet, shin, thigh, startsOver = 52 }: Squat, upper: Upper): Pose {
  // `upper` is spread over these values, so a squat can set its own chest or neck, as the front
  // squat does. The tilt comes last and cannot be replaced, because it is what the solver changes.
  const spine = { lumbar: arc(2, 4, 7, progress), chest: -4, neck: arc(0, -13, -14, progress) }
  const shinNow = arc(4, 0.7 * shin, shin, progress)
  // Tries tilts, starting from 20°, until the centre of mass is over the wanted point of the foot.
  // That point moves from `startsOver` when standing to `midFoot` at the bottom.
  return solve(
    [20],
    ([tilt]) => crouch({ ...spine, ...upper, tilt }, shinNow, mix(1, thigh, progress), feet),
    (figure) => [figure.centreOfMass()[2] - mix(startsOver, midFoot, progress)],
  )
}

const shoulderWidth: Squat = { feet: { x: 190, z: 0, toesOut: 20, kneesOut: 25 }, shin: 34, thigh: 97 }
const labels = ['Stand tall', 'Sit down between the heels', 'Bottom', 'Drive up'] as const
const belowParallel = check('the hip ends below the knee', 'turn', hipAboveKnee, -90, -10)
const leansAtMost = (degrees: number) => check('the chest stays up', 'always', trunkLean, 0, degrees)
/**
 * Measured at the hand, which stands in for the bar because the two move together.
 */
const barOverFoot = check('the bar stays over the foot', 'always', handAheadOfAnkle, 10, 130)

const plainCues: Cues = { erector_spinae: [0.15, 0.4], quadriceps_femoris: [0.2, 0.75], gluteus_maximus: [0.2, 0.75] }
export const loadedSquatCues: Cues = {
  erector_spinae: [0.25, 0.5],
  rectus_abdominis: [0.2, 0.35],
  external_oblique: [0.2, 0.35],
  quadriceps_femoris: [0.25, 0.9],
  gluteus_maximus: [0.2, 0.85],
  adductors: [0.1, 0.55],
}
const heldCues: Cues = { ...loadedSquatCues, anterior_deltoid: [0.2, 0.28] }

/**
 * The arms rise from 6° to 84° as the hips go back, and their weight in front lets the trunk stay
 * more upright.
 */
const reachingAhead = (progress: number) =>
  freeArm({ from: 'room', forward: mix(6, 84, progress), out: mix(9, 3, progress), elbow: 14, twist: 50 * progress })

export const bodyweightSquat: Motion = {
  timing: briskRep(...labels),
  cues: plainCues,
  technique: [belowParallel, leansAtMost(45)],
  stage: () => ({ pose: (progress) => squat(progress, shoulderWidth, { arms: reachingAhead(progress) }) }),
}

export const sumoBodyweightSquat: Motion = {
  timing: briskRep('Wide stance', 'Sit down, knees out', 'Bottom', 'Drive up'),
  cues: { quadriceps_femoris: [0.2, 0.7], gluteus_maximus: [0.2, 0.75], adductors: [0.2, 0.75] },
  technique: [check('the thighs end level', 'turn', hipAboveKnee, -30, 50), leansAtMost(35)],
  // The shins slant nearly as in the narrower squats, but the thighs stop at 73, so the hips are
  // checked for level thighs and not for full depth.
  stage: () => ({
    pose: (progress) =>
      squat(
        progress,
        { feet: { x: 350, z: 0, toesOut: 36, kneesOut: 42 }, shin: 33, thigh: 73 },
        { arms: reachingAhead(progress) },
      ),
  }),
}

export const dumbbellSquat: Motion = {
  timing: briskRep(...labels),
  cues: plainCues,
  technique: [check('the thighs end level', 'turn', hipAboveKnee, -30, 40), leansAtMost(50)],
  stage: () => ({
    props: dumbbells(),
    pose: (progress) =>
      squat(
        progress,
        { feet: { x: 135, z: 0, toesOut: 8, kneesOut: 9 }, shin: 34, thigh: 89 },
        { arms: holding({ from: 'room', out: mix(12, 15, progress), forward: -2, protract: -7 }), load: 24 },
      ),
  }),
}

/** Upright against the chest, with a hand round each horn. */
function atChest(figure: Figure): Frame {
  // The place comes from the hands and the angle from the chest. The 68 is measured along the
  // chest's own upward axis, so the bell keeps its height above the hands however far the trunk
  // leans.
  const { turn } = figure.torso.chest
  return { at: toRoom({ at: inBothHands(figure).at, turn }, [0, 68, 0]), turn }
}

/**
 * The smallest distance from the skin of the trunk to the bell. It is negative where the bell
 * presses into the skin.
 */
function bellGap(figure: Figure, skin: Skin): number {
  const bell = atChest(figure)
  return skin.least(figure, 'trunk', (point) => fromBell(bell, point))
}

export const gobletSquat: Motion = {
  timing: slowRep(...labels),
  cues: heldCues,
  technique: [belowParallel, leansAtMost(35), check('the bell touches the breastbone', 'always', bellGap, -5, 1)],
  stage(skin) {
    const stance: Squat = { feet: { x: 220, z: 0, toesOut: 24, kneesOut: 32 }, shin: 35, thigh: 90, startsOver: 80 }
    // `z` is how far in front the hands hold the bell, in the chest's coordinates.
    const squatting = (progress: number, z: number) => {
      const at: Vec = [hornX, 1400, z]
      const arms = grip({
        from: 'chest',
        at,
        thumb: UP,
        elbow: [0.15, -1, 0.1],
        slant: 24,
        wristBack: 18,
        protract: -6,
      })
      return squat(progress, stance, { arms, load: 16 })
    }
    // Finds the `z` at which the bell is pressed 2 into the skin, within the -5 to 1 of the check.
    // Once is enough, in the standing pose: the hands are set from the chest, so the bell goes
    // down with it and the distance hardly changes.
    const [z] = solve(
      [220],
      ([tried]) => squatting(0, tried),
      (figure) => [bellGap(figure, skin) + 2],
    ).values
    return { props: [kettlebell(atChest)], pose: (progress) => squatting(progress, z) }
  },
}

export const barbellBackSquat: Motion = {
  timing: slowRep(...labels),
  cues: heldCues,
  technique: [belowParallel, leansAtMost(42), barOverFoot],
  stage() {
    // The grip is fixed to the chest and does not depend on the progress, so it is made once for
    // the whole motion.
    const arms = grip({
      from: 'chest',
      at: [390, 1497, -71],
      elbow: [0.8, -1, -0.4],
      slant: -7,
      wristBack: 14,
      shrug: 2,
      protract: -14,
    })
    return { props: [barbell()], pose: (progress) => squat(progress, shoulderWidth, { arms, load: 100 }) }
  },
}

export const frontSquat: Motion = {
  timing: repetition([13, 67, 73, 124], 136, ['Braced rack', 'Sit down, elbows high', 'Bottom', 'Drive up']),
  cues: { ...loadedSquatCues, anterior_deltoid: [0.3, 0.45] },
  technique: [
    belowParallel,
    leansAtMost(32),
    barOverFoot,
    check('the elbows stay high', 'always', upperArmRaise, 60, 100),
  ],
  stage: () => ({
    props: [barbell(170, 920)],
    pose(progress) {
      // These arms change with the progress and are made anew for each pose. Halfway down the
      // hands are at 1526.5 and the elbow's upward share is 0.085.
      const arms = grip({
        from: 'chest',
        at: [315, mix(1520, 1533, progress), 100],
        knuckles: [0, mix(-1, -1.3, progress), -1],
        // The arms are set against the chest, which leans: the elbows must rise to stay high.
        elbow: [0.18, mix(-0.05, 0.22, progress), 1],
        wristBack: 0,
        slant: -10,
        protract: 15,
        loaded: true,
      })
      // The bar lies in front of the body, so the balance starts at 78 and not at the usual 52.
      // The chest value of -7 replaces the -4 that `squat` would use.
      return squat(
        progress,
        { ...shoulderWidth, shin: 37, thigh: 99, startsOver: 78 },
        { arms, chest: -7, neck: mix(0, -6, progress), load: 70 },
      )
    },
  }),
}
