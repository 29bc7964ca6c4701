/*
 * Builds exercises that hang from a fixed bar. A motion describes only the shape of the body,
 * without a place for the pelvis; `hanging` then finds the height and the z at which the hands
 * stay on the bar and the body balances below it. With long arms the height follows from the
 * reach, while the pulls blend it between a solved bottom and a solved top. Nearly all of this is
 * solved again for each frame, so changing an angle also moves the body.
 */
import { barOnFrame } from '../equipment/furniture'
import { arc, mix, smoothStep } from '../math/numbers'
import { between, OUT, type Vec } from '../math/vectors'
import { grip, type Grip } from '../rig/arms'
import type { Figure } from '../rig/figure'
import { freeLeg } from '../rig/legs'
import type { Leg, Pair, Pose } from '../rig/pose'
import type { Skin } from '../rig/skin'
import { solve } from '../rig/solve'
import { check, elbowBend, hipAboveKnee, kneeBend, trunkLean } from './measures'
import type { Cues, Motion } from './motion'
import { briskRep, repetition } from './timings'

const barHeight = 2350
const frame = () => [barOnFrame(barHeight)]

type Shape = Omit<Pose, 'pelvis'>

/**
 * `held` is spread last, so a caller's elbow or wrist replaces the default.
 */
const onBar = (x: number, held: Partial<Grip> = {}) =>
  grip({ at: [x, barHeight, 0], elbow: [1, 0, 0.7], wristBack: 8, ...held })
export const danglingLegs = (forward: number) => freeLeg({ forward, out: -1.5, knee: 8, point: 28 })

/** Whatever hangs freely has its centre of mass under the bar; `height` says what fixes how high it hangs. */
export function hanging(
  shape: Shape,
  height: (figure: Figure) => number,
  guess: readonly [y: number, z: number] = [1200, 0],
) {
  return solve(
    guess,
    ([y, z]) => ({ ...shape, pelvis: [0, y, z] }),
    (figure) => [height(figure), figure.centreOfMass()[2]],
  )
}

const onLongArms = (shape: Shape, guess?: readonly [number, number]) =>
  hanging(shape, (figure) => figure.armExcess(10), guess)

/**
 * Both ends are solved before the first frame, and the function returned blends between their
 * heights. `lean` is how far the trunk leans back at the bottom.
 */
function pulling(skin: Skin, gripX: number, held: Partial<Grip>, elbowAtTop: Vec, lean = 3) {
  const shape = (progress: number): Shape => ({
    tilt: arc(-lean, -15, -15, progress),
    chest: -10 * progress,
    neck: arc(4, 2, -2, progress),
    legs: danglingLegs(arc(7, 11, 13, progress)),
    arms: onBar(gripX, {
      ...held,
      elbow: between(held.elbow ?? [1, 0, 0.7], elbowAtTop, progress),
      shrug: mix(5, -8, smoothStep(0, 0.5, progress)),
      protract: mix(held.protract ?? 0, -12, progress),
    }),
  })
  // The first value is the height of the pelvis: at the bottom the arms' reach fixes it, at the
  // top the chin, 35 above the bar.
  const [bottom] = onLongArms(shape(0)).values
  const [top] = hanging(shape(1), (figure) => skin.lowest(figure, 'chin') - barHeight - 35, [1850, 0]).values
  return (progress: number) => {
    const y = mix(bottom, top, progress)
    // The wanted height is also the first guess, which starts the search close to its answer.
    return hanging(shape(progress), (figure) => figure.at('root')[1] - y, [y, 0])
  }
}

/**
 * The range from 15 to 80 contains the 35 that `pulling` aims at.
 */
const pullTechnique = [
  check('the chin clears the bar', 'turn', (figure, skin) => skin.lowest(figure, 'chin') - barHeight, 15, 80),
  check('the trunk does not swing', 'always', trunkLean, 0, 22),
]

export const pullup: Motion = {
  timing: {
    lastFrame: 142,
    phases: [
      [1, 0, 0, 'Long hang'],
      [10, 0, 0.3, 'Set the shoulders and pull'],
      [58, 1, 1, 'Chin over the bar'],
      [70, 1, 0.9, 'Lower with control'],
      [130, 0, 0.25, 'Arms long'],
      [136, 0, 0.05, 'Settle'],
    ],
  },
  cues: {
    rectus_abdominis: [0.15, 0.35],
    external_oblique: [0.15, 0.3],
    latissimus_dorsi: [0.2, 0.95],
    biceps_brachii: [0.15, 0.75],
    posterior_deltoid: [0.1, 0.55],
    middle_trapezius: [0.1, 0.65],
  },
  technique: pullTechnique,
  stage: (skin) => ({ props: frame(), pose: pulling(skin, 320, {}, [0.75, -1, 0.35]) }),
}

/**
 * With the thumbs turned out and a narrower grip, the elbows start in front of the body instead of
 * out to the sides. The trunk starts at a lean of 12 and ends at 15, inside the limit of 22.
 */
export const chinUp: Motion = {
  timing: repetition([10, 61, 73, 136], 148, [
    'Long hang',
    'Pull the elbows down',
    'Chin over the bar',
    'Lower with control',
  ]),
  cues: { latissimus_dorsi: [0.2, 1], biceps_brachii: [0.2, 1] },
  technique: pullTechnique,
  stage: (skin) => ({
    props: [barOnFrame(barHeight, 600)],
    pose: pulling(skin, 220, { thumb: OUT, elbow: [0.2, 0, 1], protract: 10 }, [0.05, -1, 0.5], 12),
  }),
}

const longArms = check('the arms stay straight', 'always', elbowBend, 0, 12)

export const scapularPullUp: Motion = {
  timing: briskRep('Passive hang', 'Draw the shoulders down', 'Active hang', 'Let the shoulders rise'),
  cues: { latissimus_dorsi: [0.15, 0.6], middle_trapezius: [0.2, 0.75] },
  technique: [
    longArms,
    check(
      'the shoulders leave the ears',
      'turn',
      (figure) => figure.at('head')[1] - figure.at('upperarm01.L')[1],
      130,
      220,
    ),
  ],
  stage: () => ({
    props: frame(),
    // The height is not given: as the shrug goes from 8 to -20 with the arms long, solving for
    // their reach is what raises the body.
    pose: (progress) =>
      onLongArms({
        tilt: mix(-3, -9, progress),
        chest: -9 * progress,
        neck: mix(4, 6, progress),
        legs: danglingLegs(mix(7, 4, progress)),
        arms: onBar(310, { shrug: mix(8, -20, progress), protract: -9 * progress }),
      }),
  }),
}

const raiseCues: Cues = { rectus_abdominis: [0.2, 0.75], external_oblique: [0.15, 0.55] }

/** The pelvis curls under by `curl` as the legs rise, which is what makes it work for the abdominals. */
const raising = (progress: number, legs: Leg, curl = 27) =>
  onLongArms({
    tilt: mix(-3, -3 - curl, progress ** 1.5),
    lumbar: (curl - 7) * progress ** 2,
    neck: 4,
    legs,
    arms: onBar(290, { shrug: -5 }),
  })

/**
 * Uses a curl of 36, so at the top the pelvis is tilted to -39 and the lower back rounded by 29.
 * Halfway the rounding is only 29 * 0.25 = 7.25, so the legs lead and the curl follows. The
 * check's negative range means knees 240 to 360 above the hips.
 */
export const hangingKneeRaise: Motion = {
  timing: briskRep('Active hang', 'Lift the knees', 'Knees high', 'Lower without swinging'),
  cues: raiseCues,
  technique: [longArms, check('the knees rise towards the chest', 'turn', hipAboveKnee, -360, -240)],
  stage: () => ({
    props: frame(),
    pose: (progress) =>
      raising(
        progress,
        freeLeg({ forward: mix(7, 98, progress), out: -1.5, knee: mix(8, 118, progress), point: 25 }),
        36,
      ),
  }),
}

/**
 * The legs go only to 69, because the default curl of 27 tilts the pelvis back to -30 and carries
 * them the rest of the way up.
 */
export const hangingLegRaise: Motion = {
  timing: briskRep('Active hang', 'Lift the straight legs', 'Legs level', 'Lower without swinging'),
  cues: raiseCues,
  technique: [
    longArms,
    check('the knees stay straight', 'always', kneeBend, 0, 10),
    check('the legs come level', 'turn', hipAboveKnee, -100, 0),
  ],
  stage: () => ({ props: frame(), pose: (progress) => raising(progress, danglingLegs(mix(7, 69, progress))) }),
}

/**
 * Takes `progress` like `tuckedLeg`, so that either can be handed to `lever`.
 */
const straightLeg = (progress: number) => danglingLegs(mix(7, 4, progress))
const tuckedLeg = (progress: number) => {
  // The tuck runs ahead of the lift: at half progress it is 1 - 0.5 ** 1.5 = 0.65, so the knee is
  // already bent by about 87 of its 130.
  const tuck = 1 - (1 - progress) ** 1.5
  return freeLeg({ forward: mix(7, 112, tuck), out: mix(-1.5, 1, tuck), knee: mix(8, 130, tuck), point: 28 })
}

/**
 * Shared by all three levers, which differ in their legs and in how far the lower back rounds.
 */
function lever(legs: (progress: number) => Pair<Leg>, rounding: number): Motion {
  return {
    timing: repetition([13, 61, 109, 157], 169, [
      'Active hang',
      'Press the bar down',
      'Hold level',
      'Lower with control',
    ]),
    cues: {
      rectus_abdominis: [0.2, 0.8],
      external_oblique: [0.15, 0.6],
      latissimus_dorsi: [0.25, 0.95],
      biceps_brachii: [0.1, 0.25],
      pectoralis_major: [0.1, 0.35],
      triceps_brachii: [0.1, 0.5],
    },
    technique: [longArms, check('the trunk is level', 'turn', trunkLean, 85, 95)],
    stage: () => ({
      props: frame(),
      pose: (progress) =>
        onLongArms(
          {
            tilt: mix(-3, -92 - 0.75 * rounding, progress),
            lumbar: rounding * progress,
            neck: mix(4, 10, progress),
            legs: legs(progress),
            arms: onBar(270, { shrug: -5, protract: -8 * progress }),
          },
          [mix(1200, 1700, progress), 0],
        ),
    }),
  }
}

export const frontLever = lever(straightLeg, 3)
export const frontLeverTuck = lever(tuckedLeg, 20)
/**
 * The left leg stays long while the right one tucks, and the rounding of 8 lies between those of
 * the other two.
 */
export const frontLeverSingleLeg = lever((progress) => ({ L: straightLeg(progress), R: tuckedLeg(progress) }), 8)
