/*
 * Poses bodies that a bench carries: presses, a supported row and a hip thrust. For the presses
 * the trunk is first settled into the pads, then the lowest and the highest grip are solved on
 * that trunk, and each frame only blends between the two. The row likewise solves its trunk once
 * and moves one arm. The hip thrust differs, since the back rolls over the edge and its contact
 * must be solved again in each frame. Benches and racks are placed from the solved values where
 * they depend on the body.
 */
import { backrestNormal, benchHeight, chair, flatBench, rack, still } from '../equipment/furniture'
import { barbell, dumbbell, dumbbells } from '../equipment/weights'
import { arc, mix } from '../math/numbers'
import { toRoom } from '../math/rotations'
import { between, type Vec } from '../math/vectors'
import { flatHand, grip } from '../rig/arms'
import { figureOf, type Figure } from '../rig/figure'
import { anchored } from '../rig/trunk'
import { freeLeg, onFoot } from '../rig/legs'
import type { Arm, Pose } from '../rig/pose'
import type { Skin } from '../rig/skin'
import { solve } from '../rig/solve'
import { plumbForearm, rowBracing, rowingArm, rowLabels } from './hinge'
import { barGap, check, elbowBend, forearmSlant, hipsOffLine, shinSlant, trunkLean } from './measures'
import type { Cues, Motion } from './motion'
import { lowerAndPress, repetition, steadyRep } from './timings'

/** How deep a body lies in a pad. */
export const sink = 9

/** Seat, upper back and head against a pad that leans back by `lean`; at 90 they lie on a flat bench. */
export function reclined(skin: Skin, lean: number, seatTop: number, shape: Omit<Pose, 'pelvis'>, depth = sink) {
  // Distances along this normal are measured square to the backrest, so the same conditions serve
  // a flat bench and a leaning one.
  const normal = backrestNormal(lean)
  const pose = solve(
    [seatTop + 100, -lean, 0],
    ([y, tilt, neck]) => ({ ...shape, pelvis: [0, y, 0], tilt, neck, rests: ['seat', 'upperBack'] }),
    (figure) => {
      const back = skin.lowest(figure, 'upperBack', normal)
      // Three unknowns, three conditions: the seat lies `depth` below the seat's top, seat and
      // upper back press equally deep into the backrest, and the head sinks in by only 1. With a
      // depth of 9 the pad's surface is at back + 9 and the head at back + 8.
      return [
        skin.lowest(figure, 'seat') - seatTop + depth,
        skin.lowest(figure, 'seat', normal) - back,
        skin.lowest(figure, 'head', normal) - back - depth + 1,
      ]
    },
  )
  // The pad's surface lies `depth` beyond the lowest skin of the back, so the furniture is fitted
  // to the body and not the other way round.
  return { pose, backrest: { lean, offset: skin.lowest(figureOf(pose), 'upperBack', normal) + depth } }
}

export const pressCues: Cues = {
  rectus_abdominis: [0.15, 0.25],
  external_oblique: [0.15, 0.25],
  pectoralis_major: [0.3, 0.9],
  anterior_deltoid: [0.2, 0.6],
  triceps_brachii: [0.3, 0.7],
}
export const pressTiming = lowerAndPress(61, 67, 100, 112, ['Lower with control', 'At the chest', 'Press', 'Arms long'])
export const pressTechnique = [
  check('the forearms are upright at the chest', 'turn', forearmSlant, 0, 20),
  check('the arms straighten', 'start', elbowBend, 0, 14),
]

/**
 * The range must contain -1, the gap at which `pressing` stops the bar.
 */
export const barPressTechnique = [...pressTechnique, check('the bar touches the chest', 'turn', barGap, -4, 1)]

const feet = onFoot({ x: 300, z: 360, toesOut: 18 })
/**
 * The shoulder blades are drawn back from the start and a little further at the bottom, from -8 to
 * -11.
 */
const setShoulders = (depth: number) => ({ rhythm: 0.3, shrug: -4, protract: mix(-8, -11, depth) })

interface Press {
  readonly lean?: number
  /** Of the grip, at the top and at the bottom. */
  readonly gripX: readonly [top: number, bottom: number]
  /** Where the grip ends, on the resting chest. A bar goes on from there until it touches the skin. */
  readonly bottom: readonly [y: number, z: number]
  readonly dumbbells?: boolean
  /** For a bar that runs on rails. */
  readonly straightPath?: boolean
}

/**
 * `depth` runs from 0 with the arms long to 1 at the chest. The steps build on each other: the
 * trunk must lie still before the chest can place the low grip, and the low grip gives the
 * starting guess for the high one.
 */
export function pressing(skin: Skin, { lean = 90, gripX, bottom, dumbbells: loose, straightPath }: Press) {
  const arms = (depth: number, at: Vec): Arm =>
    grip({
      at,
      elbow: between([1, 0, 0.6], [0.75, -1, 0.55], depth),
      wristBack: 22,
      loose,
      thumb: [-1, 0, loose ? -0.35 * depth : 0],
      ...setShoulders(depth),
    })
  const arch = lean === 90 ? { lumbar: -20, chest: -18 } : { lumbar: -8, chest: -8 }
  // The arms only need a plausible place here, because the conditions look at the seat, the back
  // and the head. The real grips follow below.
  const { pose, backrest } = reclined(skin, lean, benchHeight, {
    ...arch,
    legs: feet,
    arms: arms(0, [gripX[0], 1150, -450]),
  })
  const lying = figureOf(pose)
  // The low grip is given relative to the chest, so it follows the trunk when the bench leans.
  const lowest = (z: number) => toRoom(lying.torso.chest, [gripX[1], bottom[0], z])
  // Dumbbells use the given z as it is. For a bar, z is only the first guess and moves until the
  // gap is -1, a light press into the skin.
  const [chestZ] = loose
    ? [bottom[1]]
    : solve(
        [bottom[1]],
        ([z]) => ({ ...pose, arms: arms(1, lowest(z)) }),
        (figure) => [barGap(figure, skin) + 1],
      ).values
  const [, lowY, lowZ] = lowest(chestZ)
  // On rails both ends share one z, which makes the path upright. Otherwise the top is 15 from the
  // shoulder joint in z.
  const topZ = straightPath ? lowZ : lying.at('upperarm01.L')[2] + 15
  // The height of the top comes from the arms' reach at that z, so it fits the body's own arm
  // length.
  const [topY] = solve(
    [lowY + 400],
    ([y]) => ({ ...pose, arms: arms(0, [gripX[0], y, topZ]) }),
    (figure) => [figure.armExcess(10)],
  ).values
  return {
    backrest,
    topY,
    topZ,
    // Halfway down, z has already covered 1 - 0.5 ** 1.5 = 65% of its way, so the path is a curve.
    // Dumbbells also move sideways by a square: from 200 to 410, x is 357.5 at half depth, since a
    // quarter of the way in remains.
    pose: (depth: number): Pose => ({
      ...pose,
      arms: arms(depth, [
        mix(gripX[1], gripX[0], (1 - depth) ** (loose ? 2 : 1)),
        mix(topY, lowY, depth),
        mix(topZ, lowZ, 1 - (1 - depth) ** 1.5),
      ]),
    }),
  }
}

export const pressBench = () => flatBench([0, benchHeight, -400], 1150)

export const benchPress: Motion = {
  timing: pressTiming,
  cues: pressCues,
  technique: [
    ...barPressTechnique,
    check('the elbows end just below the pad', 'turn', (figure) => figure.at('lowerarm01.L')[1] - benchHeight, -130, 0),
  ],
  stage(skin) {
    const { pose, topY, topZ } = pressing(skin, { gripX: [435, 435], bottom: [1325, 201] })
    // The rack follows the solved top of the press, 70 lower and 270 further towards the head, so
    // it fits whatever reach the arms have.
    return { props: [barbell(), still('bench', pressBench(), rack(topY - 70, topZ - 270))], pose }
  },
}

export const dumbbellBenchPress: Motion = {
  timing: pressTiming,
  cues: pressCues,
  technique: pressTechnique,
  stage: (skin) => ({
    props: [...dumbbells(62), still('bench', pressBench())],
    pose: pressing(skin, { gripX: [200, 410], bottom: [1340, 215], dumbbells: true }).pose,
  }),
}

export const inclineBenchPress: Motion = {
  timing: pressTiming,
  cues: pressCues,
  technique: barPressTechnique,
  stage(skin) {
    const { pose, backrest, topY, topZ } = pressing(skin, { lean: 55, gripX: [395, 395], bottom: [1440, 165] })
    // The chair receives the solved backrest, so its pad meets the back at the depth that
    // `reclined` used.
    return {
      props: [barbell(), still('bench', chair(benchHeight, 300, backrest, 900), rack(topY - 70, topZ - 300))],
      pose,
    }
  },
}

/** Left knee and hand on the bench, right foot on the floor, back level. */
function supportedRow(skin: Skin) {
  // Everything but the right arm is independent of `rowing`, which keeps the trunk still through
  // the whole repetition.
  const posed = (rowing: number, y: number, tilt: number, knee: number): Pose => ({
    pelvis: [0, y, 0],
    tilt,
    lumbar: 2,
    chest: { forward: -3 },
    neck: -10,
    legs: { L: freeLeg({ from: 'room', forward: 24, knee, point: 42 }), R: onFoot({ x: 165, z: -90, toesOut: 6 }) },
    arms: {
      L: flatHand({ x: 150, z: 590, floor: benchHeight, elbow: [0.6, 0, -0.8], shrug: -5 }),
      R: rowingArm(rowing, 4),
    },
    rests: ['knee.L'],
  })
  // Solved once with the rowing arm down: the knee sinks into the pad, the arms get their reach,
  // and the left foot joint stays 62 above the bench.
  const { values } = solve(
    [880, 72, 114],
    (tried) => posed(0, ...tried),
    (figure) => [
      skin.lowest(figure, 'knee.L') - benchHeight + sink,
      figure.armExcess(12),
      figure.at('foot.L')[1] - benchHeight - 62,
    ],
  )
  return {
    bench: still('bench', flatBench([115, benchHeight, 290], 1080)),
    pose: (rowing: number) => posed(rowing, ...values),
  }
}

/**
 * The uneven cues name the right side only, because the left arm props the trunk up.
 */
export const benchDumbbellRow: Motion = {
  timing: steadyRep(...rowLabels),
  cues: {
    ...rowBracing,
    'latissimus_dorsi.R': [0.2, 0.85],
    'biceps_brachii.R': [0.15, 0.55],
    'posterior_deltoid.R': [0.15, 0.7],
  },
  technique: [
    check('the back is almost level', 'always', trunkLean, 65, 90),
    plumbForearm('always', 'R'),
    check(
      'the elbow comes up to the shoulder',
      'turn',
      (figure) => figure.at('lowerarm01.R')[1] - figure.at('upperarm01.R')[1],
      -40,
      60,
    ),
  ],
  stage(skin) {
    const { bench, pose } = supportedRow(skin)
    return { props: [dumbbell('R', 62), bench], pose }
  },
}

export const hipThrust: Motion = {
  timing: repetition([13, 49, 61, 109], 121, [
    'Hips low',
    'Drive through the heels',
    'Hips level',
    'Lower with control',
  ]),
  cues: {
    rectus_abdominis: [0.15, 0.35],
    quadriceps_femoris: [0.15, 0.4],
    hamstrings: [0.15, 0.5],
    gluteus_maximus: [0.25, 0.95],
  },
  technique: [
    check('knees, hips and shoulders end in line', 'turn', hipsOffLine('lowerleg01'), 0, 45),
    check('the shins end upright', 'turn', shinSlant, 0, 12),
  ],
  stage(skin) {
    const top = 390
    const bench = flatBench([0, top, -140], 1100, true)
    // The distance from the trunk's skin to the first pad alone; other parts of the bench do not
    // count. It goes below 0 inside the pad, which the condition in `pose` relies on.
    const gap = (figure: Figure) =>
      skin.least(figure, 'trunk', (point) => Math.min(...bench.slice(0, 1).map((pad) => pad.distance(point))))
    return {
      props: [barbell(), still('bench', bench)],
      // Solves one unknown, `lift`, until the trunk lies `sink` deep in the pad. At the start a
      // lift of 20 also shifts the contact by 20 in z, away from the edge; at the top it acts
      // straight up. The bar is given relative to the pelvis, so it rides along with the hips.
      pose(progress) {
        const shape = { tilt: mix(-50, -96, progress), lumbar: 3, chest: 4, neck: mix(8, 34, progress) }
        const bar: Vec = [330, arc(1100, 1058, 985, progress), 153]
        const arms = grip({ from: 'pelvis', at: bar, elbow: [1, 0.2, -0.6], wristBack: 8, slant: 10, protract: 4 })
        // The back rolls over the bench's edge, just below the shoulder blades.
        return solve(
          [0],
          ([lift]) => ({
            ...anchored(shape, [0, 1310, -88], [0, top + lift, -8 + lift * (1 - progress)]),
            arms,
            legs: onFoot({ x: 175, z: 760, toesOut: 10 }),
            rests: ['upperBack'],
          }),
          (figure) => [gap(figure) + sink],
        )
      },
    }
  },
}
