/*
 * Holds the split squats and the lunges to the back, the front and the side. In most of them
 * `astride` sets the pelvis between two given feet and limits its height to what the legs can
 * reach. The lunges are described for one leg by tracks over the frame; `onBothLegs` plays that
 * half and then its mirror image, and `changingLegs` swaps the muscle cues to match. The phases,
 * the tracks and the length of a half have to be changed together, as they share the same frames.
 */
import type { AnatomicalRegionId } from '@/body3d/assets/anatomicalRegions'
import { flatBench, still } from '../equipment/furniture'
import { dumbbells } from '../equipment/weights'
import { hump, item, mix, roundedMin, roundTo } from '../math/numbers'
import { pitched } from '../math/rotations'
import { tracks } from '../math/tracks'
import { mirror } from '../math/vectors'
import { freeArm, holding } from '../rig/arms'
import { ofSide } from '../rig/figure'
import { onFoot, pelvisOver, type Footing } from '../rig/legs'
import type { Arm, Leg, Pose } from '../rig/pose'
import { solve } from '../rig/solve'
import { sink } from './bench'
import { check, kneeBend, shinSlant, trunkLean } from './measures'
import type { Cues, Motion, Phase, Staging, Timing } from './motion'
import { hipWidth, type Upper } from './stances'
import { briskRep, steadyRep } from './timings'

/** The hips at the wanted height, or as high as the two legs let them be. */
export function astride(
  left: Footing,
  right: Footing,
  [x, wanted, z]: readonly [number, number, number],
  upper: Upper,
): Pose {
  // A footing has its x measured outwards on its own side, so the right leg is worked out in
  // mirror image, with the pelvis at -x. The lower of the two limits counts, and rounding the
  // minimum keeps the hips from jerking when the other leg takes over as the limit.
  const highest = roundedMin(pelvisOver(left, 6, z, x)[1], pelvisOver(right, 6, z, -x)[1], 2)
  return { ...upper, pelvis: [x, roundedMin(wanted, highest, 6), z], legs: { L: onFoot(left), R: onFoot(right) } }
}

const carrying = holding({ from: 'room', out: 13, forward: -1 })
const legCues: Cues = { quadriceps_femoris: [0.2, 0.8], hamstrings: [0.15, 0.4], gluteus_maximus: [0.2, 0.75] }
const splitLabels = ['Split stance', 'Lower the back knee', 'Bottom', 'Drive through the front foot'] as const
/**
 * The left leg is the front one here, so the knee near the floor is the right one. The lunges use
 * the same checks for their first half.
 */
const lungeTechnique = [
  check('the back knee stops just above the floor', 'turn', (figure, skin) => skin.lowest(figure, 'knee.R'), 15, 90),
  check('the front shin stays nearly upright', 'turn', shinSlant, 0, 22),
  check('the trunk stays tall', 'always', trunkLean, 0, 16),
]

export const dumbbellSplitSquat: Motion = {
  timing: briskRep(...splitLabels),
  cues: legCues,
  technique: lungeTechnique,
  // The feet stay where they are while the hips sink from 850 to 535. The back heel tips up from
  // 48° to 70° to let the knee come down.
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
  // The bench is built once, since the prop and the measurement of the foot must refer to the same
  // shapes.
  stage(skin) {
    const bench = flatBench([0, 400, -770], 1000, true)
    return {
      props: [...dumbbells(), still('bench', bench)],
      pose(progress) {
        const foot = pitched(mix(138, 152, progress))
        // The toes turn with the foot, so they stay in line with it and the top of the foot can
        // lie on the bench.
        const onBench =
          (y: number): Leg =>
          () => ({ ankle: [115, y, -600], knee: [0, -1, 0.6], foot, toes: foot })
        // Moves the back ankle up or down until the skin of the foot is pressed into the bench by
        // `sink`. Aiming for a distance of 0 would leave the foot just touching. This has to be
        // solved for each pose, because the foot's angle changes with the progress.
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

/** Half the loop, in frames: the left leg in front, and then the right one. */
const lungeFrames = 81

/**
 * Each phase of the second half comes 81 frames after its partner: 5 and 86, 38 and 119, 80 and
 * 161. The progress is -1 at the second bottom, which tells the two legs apart. `first` replaces
 * the opening phase and so has to begin at frame 1.
 */
function lungeTiming(step: string, first: readonly Phase[] = [[1, 0, 0, 'Stand tall']]): Timing {
  return {
    lastFrame: 2 * lungeFrames + 1,
    phases: [
      ...first,
      [5, 0, 0.15, step],
      [38, 1, 1, 'Drive through the front foot'],
      [80, 0, 0.1, 'Stand tall'],
      [86, 0, 0.15, step],
      [119, -1, 1, 'Drive through the front foot'],
      [161, 0, 0.1, 'Stand tall'],
    ],
  }
}

/** Plays a pose that ends as it began, and then its mirror image. */
function onBothLegs(frames: number, poseAt: (frame: number) => Pose): Staging['pose'] {
  // Frame 119 of a lunge shows the mirrored pose of frame 38. The last frame, 163, asks for frame
  // 82, so the tracks must have come to rest by then or the loop would jump.
  return (_, frame) => {
    if (frame <= frames) return poseAt(frame)
    // The pelvis is mirrored and the limbs change sides, but the rest of the trunk is passed on as
    // it is. A pose given to this function must therefore not twist or bend the trunk sideways.
    const { pelvis, legs, arms, ...trunk } = poseAt(frame - frames)
    return {
      ...trunk,
      pelvis: mirror(pelvis),
      legs: { L: ofSide(legs, 'R'), R: ofSide(legs, 'L') },
      arms: { L: ofSide(arms, 'R'), R: ofSide(arms, 'L') },
    }
  }
}

type Levels = readonly [low: number, high: number]

/** The cues of a region on both sides, for phases of which the later half belongs to the other leg. */
function changingLegs(region: AnatomicalRegionId, efforts: readonly number[], working: Levels, other: Levels): Cues {
  // With seven efforts, the first four belong to the first leg and the last three to the second.
  // For levels of 0.15 and 0.85 an effort of 0.1 gives 0.22; in the other half, with 0.1 and 0.5,
  // it gives 0.14.
  const levels = (first: Levels, second: Levels) =>
    efforts.map((effort, index) => roundTo(mix(...(index < efforts.length / 2 ? first : second), effort), 100))
  return {
    [`${region}.L`]: { byPhase: levels(working, other) },
    [`${region}.R`]: { byPhase: levels(other, working) },
  }
}

/**
 * These repeat the efforts of the seven phases in `lungeTiming`, in the same order, and have to be
 * kept equal to them.
 */
const lungeEfforts = [0, 0.15, 1, 0.1, 0.15, 1, 0.1]
const lungeCues: Cues = {
  rectus_abdominis: [0.15, 0.3],
  external_oblique: [0.15, 0.3],
  ...changingLegs('quadriceps_femoris', lungeEfforts, [0.15, 0.85], [0.1, 0.5]),
  ...changingLegs('hamstrings', lungeEfforts, [0.1, 0.45], [0.1, 0.25]),
  ...changingLegs('gluteus_maximus', lungeEfforts, [0.15, 0.8], [0.1, 0.3]),
  ...changingLegs('gastrocnemius', lungeEfforts, [0.1, 0.3], [0.1, 0.4]),
}
/**
 * Frame 119 is the bottom of the second half, where the left knee is the one near the floor.
 */
const bothLunges = [
  ...lungeTechnique,
  check('the other leg has its turn', 119, (figure, skin) => skin.lowest(figure, 'knee.L'), 15, 90),
]

/** The arm opposite the front leg swings forwards, as in a stride. */
function striding(swing: number) {
  // Without swing both arms hang alike, with the elbow at 14°. At half swing the left arm is 17°
  // back and the right one 9° forward.
  const arm = (forward: number, elbow: number) =>
    freeArm({ from: 'room', out: 10, forward: forward * swing, elbow: mix(14, elbow, swing) })
  return { L: arm(-34, 85), R: arm(18, 95) }
}

/**
 * The hips shift 55 towards the standing leg by frame 10, while the step is still short, and
 * return to near the middle once the foot is down. Between 38 and 43 the values stand still, which
 * holds the bottom for a moment.
 */
const backwards = tracks({
  step: { 3: 0, 22: 1, 60: 1, 79: 0 },
  heel: { 3: 0, 13: 34, 22: 48, 38: 70, 43: 70, 60: 48, 69: 34, 79: 0 },
  hipX: { 1: 0, 10: 55, 25: 10, 57: 10, 72: 55, 82: 0 },
  hipY: { 2: 975, 22: 800, 38: 535, 43: 535, 59: 795, 80: 975 },
  hipZ: { 3: 28, 22: -290, 38: -360, 43: -360, 59: -290, 79: 28 },
  lean: { 2: 0, 22: 1, 60: 1, 80: 0 },
})

function stepBack(frame: number, arms: (swing: number) => Arm | ReturnType<typeof striding>): Pose {
  const { step, heel, hipX, hipY, hipZ, lean } = backwards(frame)
  // The foot's height follows from the step and not from the frame, so the way out and the way
  // back share one arc. At half a step the foot is 475 behind and its toes still turn out by 3°.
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
  technique: bothLunges,
  stage: () => ({ pose: onBothLegs(lungeFrames, (frame) => stepBack(frame, striding)) }),
}

/**
 * The extra opening phase makes eight phases, while the lists in `lungeCues` have seven values.
 * `legCues` has plain ranges, which fit any number of phases.
 */
export const dumbbellReverseLunge: Motion = {
  timing: lungeTiming('Step back', [
    [1, 0, 0, 'Stand tall'],
    [3, 0, 0.05, 'Shift the weight'],
  ]),
  cues: legCues,
  technique: bothLunges,
  stage: () => ({ props: dumbbells(), pose: onBothLegs(lungeFrames, (frame) => stepBack(frame, () => carrying)) }),
}

/**
 * `toesUp` belongs to the stepping foot and `heel` to the one that stays. The stepping foot leaves
 * with its heel up, at -14, and comes down with its toes up, at 8; the way back has the same two
 * moments in reverse.
 */
const forwards = tracks({
  step: { 3: 0, 22: 1, 60: 1, 79: 0 },
  toesUp: { 3: 0, 10: -14, 18: 8, 22: 0, 60: 0, 64: 8, 72: -14, 79: 0 },
  heel: { 12: 0, 22: 32, 38: 67, 43: 67, 60: 32, 70: 0 },
  hipX: { 1: 0, 10: -55, 25: 0, 57: 0, 72: -55, 82: 0 },
  hipY: { 2: 975, 22: 800, 38: 535, 43: 535, 60: 800, 80: 975 },
  hipZ: { 2: 28, 12: 190, 23: 510, 38: 590, 43: 590, 59: 500, 70: 190, 80: 28 },
  lean: { 2: 0, 22: 1, 60: 1, 80: 0 },
})

export const forwardLunge: Motion = {
  timing: lungeTiming('Step forwards'),
  cues: lungeCues,
  technique: bothLunges,
  stage: () => ({
    pose: onBothLegs(lungeFrames, (frame) => {
      const { step, toesUp, heel, hipX, hipY, hipZ, lean } = forwards(frame)
      // `heel` counts upwards, so the sign changes: a `toesUp` of -14 becomes a heel raised by
      // 14°.
      const front = { ...hipWidth, z: stride * step, heel: -toesUp, lift: 90 * hump(step) }
      return astride(front, { ...hipWidth, heel }, [hipX, hipY, hipZ], {
        tilt: 10 * lean,
        lumbar: -6 * lean,
        arms: striding(lean),
      })
    }),
  }),
}

/**
 * The arms come up in front as the hips go back: half a share gives 33.5° forwards with the elbow
 * at 26°.
 */
export const reachingForBalance = (share: number) =>
  freeArm({
    from: 'room',
    forward: mix(1, 66, share),
    out: mix(9, 2, share),
    rotate: -20 * share,
    elbow: mix(12, 40, share),
  })

const sideFrames = 93
/**
 * `hipY` never asks for less than 900, not even at the bottom. The depth comes from `astride`:
 * with the hips 580 to the side, the far leg is stretched out and lets them be no higher. Moving
 * `hipX` therefore changes the depth as well.
 */
const sideways = tracks({
  step: { 3: 0, 22: 1, 70: 1, 90: 0 },
  hipX: { 1: 0, 9: -25, 25: 320, 44: 580, 48: 580, 69: 330, 85: -25, 94: 0 },
  hipY: { 4: 980, 24: 900, 70: 900, 90: 980 },
  hipZ: { 8: 28, 25: -20, 44: -190, 48: -190, 69: -30, 85: 28 },
  lean: { 2: 0, 25: 0.3, 44: 1, 48: 1, 69: 0.3, 91: 0 },
})
/**
 * One effort for each of the six phases below, three to a side.
 */
const sideEfforts = [0, 0.15, 1, 0, 0.15, 1]

export const lateralLunge: Motion = {
  timing: {
    lastFrame: 2 * sideFrames + 1,
    phases: [
      [1, 0, 0, 'Stand tall'],
      [5, 0, 0.15, 'Step to the left'],
      [46, 1, 1, 'Push back to the centre'],
      [94, 0, 0, 'Stand tall'],
      [98, 0, 0.15, 'Step to the right'],
      [139, -1, 1, 'Push back to the centre'],
    ],
  },
  cues: {
    rectus_abdominis: [0.15, 0.3],
    external_oblique: [0.15, 0.3],
    ...changingLegs('quadriceps_femoris', sideEfforts, [0.15, 0.85], [0.1, 0.25]),
    ...changingLegs('hamstrings', sideEfforts, [0.1, 0.4], [0.1, 0.3]),
    ...changingLegs('gluteus_maximus', sideEfforts, [0.15, 0.8], [0.1, 0.2]),
    ...changingLegs('adductors', sideEfforts, [0.1, 0.5], [0.1, 0.65]),
  },
  technique: [
    check('the far leg stays long', 'turn', (figure) => figure.R.knee, 0, 12),
    check('the working knee bends well', 'turn', kneeBend, 75, 110),
    check('the other leg has its turn', 139, (figure) => figure.R.knee, 75, 110),
  ],
  stage: () => ({
    pose: onBothLegs(sideFrames, (frame) => {
      const { step, hipX, hipY, hipZ, lean } = sideways(frame)
      // The foot lands 800 from the middle, and its toes turn out from 6° to 14° on the way.
      const stepping = { x: mix(125, 800, step), z: 0, toesOut: mix(6, 14, step), lift: 70 * hump(step) }
      const upper = { tilt: 42 * lean, chest: -4 * lean, neck: -18 * lean, arms: reachingForBalance(lean) }
      return astride(stepping, hipWidth, [hipX, hipY, hipZ], upper)
    }),
  }),
}
