/*
 * Stages lifts done with the hips back and the trunk leaning: deadlifts, bent-over rows and a
 * triceps kickback. A stage function first settles what stays fixed for the whole repetition, then
 * returns a pose function that turns progress into a body position. Where the result depends on
 * the shape of the body, `solve` varies a few unknowns until as many residuals come to zero; the
 * dumbbell row and the kickback set their arm angles directly. The rows and the kickback share one
 * bent-over stance, and the row cues and labels also serve motions elsewhere.
 */
import { barbell, dumbbells } from '../equipment/weights'
import { arc, degrees, mix, roundedMax, roundTo } from '../math/numbers'
import { angleBetween, DOWN, sub, type Vec } from '../math/vectors'
import { grip, holding } from '../rig/arms'
import type { Figure } from '../rig/figure'
import { barRadius } from '../rig/hand'
import type { Side } from '../rig/skeleton'
import type { Skin } from '../rig/skin'
import { solve } from '../rig/solve'
import { check, elbowBend, handAheadOfAnkle, kneeBend, shinSlant, trunkLean, upperArmRaise } from './measures'
import type { Cues, Motion, Technique } from './motion'
import { balanced, crouch, hipWidth, midFoot, stance, type Upper } from './stances'
import { briskRep, repetition, steadyRep } from './timings'

/** Where a bar at this height must be to stay `gap` in front of the legs. Rounded, so that it glides past the knees. */
function clearOfLegs(skin: Skin, figure: Figure, height: number, gap: number): number {
  // Points below 130 are left out, so the feet cannot push the bar ahead. Any other point counts
  // as further back by its squared height difference over 240: one 60 mm above the bar loses 3600
  // / 240 = 15 mm. Since the depth is negated, the least value belongs to the foremost point, and
  // the bar lands `gap` ahead of it.
  return gap - skin.least(figure, 'legs', ([, y, z]) => (y < 130 ? Infinity : (y - height) ** 2 / 240 - z))
}

const overhand = (at: Vec, protract: number) => grip({ at, elbow: [0.6, 0, -1], shrug: -3, protract, rhythm: 0.6 })
const straightArms = check('the arms stay long', 'always', elbowBend, 0, 12)

const hingeCues = {
  rectus_abdominis: [0.2, 0.35],
  external_oblique: [0.2, 0.35],
  latissimus_dorsi: [0.2, 0.4],
  hamstrings: [0.2, 0.85],
  gluteus_maximus: [0.25, 0.8],
} satisfies Cues

/** With the bar, the muscles work from the first push until it is back, whether the lift begins below or above. */
const barbellHingeCues: Cues = Object.fromEntries(
  Object.entries(hingeCues).map(([region, [low, high]]) => {
    // For the hamstrings this gives 0.2 + 0.6 × 0.65 = 0.59. The points sit at fixed frames, so
    // the efforts in a motion's phases do not shape these curves, and moving a phase does not move
    // them. `curveOf` adds the closing point, equal to the one at frame 1.
    const most = roundTo(mix(low, high, 0.6), 100)
    return [
      region,
      {
        byFrame: [
          [1, low],
          [13, most],
          [37, high],
          [85, high],
          [109, most],
        ],
      },
    ]
  }),
)

export const barbellDeadlift: Motion = {
  timing: {
    lastFrame: 121,
    phases: [
      [1, 0, 0, 'Set the back'],
      [13, 0, 1, 'Push the floor away'],
      [49, 1, 0.6, 'Stand tall'],
      [67, 1, 0.5, 'Hips back, lower the bar'],
      [109, 0, 0.4, 'Bar on the floor'],
    ],
  },
  cues: barbellHingeCues,
  technique: [
    straightArms,
    check('the hips stay below the shoulders', 'always', trunkLean, 0, 72),
    check('the bar stays over the foot', 'always', handAheadOfAnkle, 60, 175),
  ],
  // Two solves are nested: `lifted` fits the body to one moment, and the outer solve repeats it at
  // progress 0 to find the thigh value that brings the hands to 225. That height also appears in
  // the first guess and in the barbell prop, so the three belong together.
  stage(skin) {
    // The three unknowns are the trunk's tilt and the bar's height and depth. They are settled by
    // the length of the arms, by how far the shoulder joint lies ahead of the bar, and by the
    // clearance from the legs. The guesses follow progress so that the search starts near its
    // answer. The cubic term fades early: the second argument of `crouch` is 12 on the floor,
    // 4.125 halfway and 3 at the top.
    const lifted = (progress: number, thigh: number) =>
      solve(
        [mix(60, 0, progress), mix(225, 760, progress), 100],
        ([tilt, y, z]) => {
          const spine = { tilt, lumbar: mix(6, 0, progress), chest: mix(2, -5, progress), neck: mix(-18, 4, progress) }
          const arms = overhand([290, y, z], mix(2, -6, progress))
          return crouch({ ...spine, arms, load: 100 }, 3 + 9 * (1 - progress) ** 3, thigh, {
            ...hipWidth,
            toesOut: 10,
            kneesOut: 9,
          })
        },
        (figure, [, y, z]) => [
          figure.armExcess(7),
          figure.at('upperarm01.L')[2] - z - arc(45, 30, -125, progress),
          z - roundedMax(88, clearOfLegs(skin, figure, y, barRadius + 2)),
        ],
      )
    const [thighAtFloor] = solve(
      [60],
      ([thigh]) => lifted(0, thigh),
      (figure) => [figure.grip('L').at[1] - 225],
    ).values
    // The solved thigh value applies in full only on the floor and gives way to 1 at the top. The
    // bar's height in between is therefore a result, not something set here.
    return { props: [barbell(225)], pose: (progress) => lifted(progress, mix(thighAtFloor, 1, progress)) }
  },
}

/** The hips travel back over soft knees while the weight slides down the legs. */
function romanian(skin: Skin, progress: number, gripX: number, gap: number, load: number) {
  // Progress runs opposite to the deadlift from the floor: 0 is standing and 1 is the lowest
  // point.
  const spine = { tilt: mix(0, 68, progress), lumbar: mix(0, 3, progress), chest: -4, neck: mix(2, -12, progress) }
  // Hip travel, bar height and bar depth are solved together because each shifts the others:
  // moving the hips back moves the legs that the bar must clear, and also the centre of mass,
  // which has to stay over `midFoot`.
  return solve(
    [mix(10, -180, progress), mix(770, 430, progress), 120],
    ([hips, y, z]) => stance({ ...spine, arms: overhand([gripX, y, z], -5), load }, hips, arc(7, 24, 30, progress)),
    (figure, [, y, z]) => [
      figure.centreOfMass()[2] - midFoot,
      figure.armExcess(7),
      z - roundedMax(mix(90, 100, progress), clearOfLegs(skin, figure, y, gap)),
    ],
  )
}

const romanianLabels = ['Stand tall', 'Push the hips back', 'Hamstrings long', 'Drive the hips forward'] as const
const romanianTechnique = [
  straightArms,
  check('the knees stay soft', 'always', kneeBend, 5, 35),
  check('the shins stay upright', 'always', shinSlant, 0, 12),
]

export const barbellRomanianDeadlift: Motion = {
  timing: steadyRep(...romanianLabels),
  cues: barbellHingeCues,
  technique: romanianTechnique,
  // The gap is measured to the middle of the grip, so the bar's radius has to be part of it.
  stage: (skin) => ({ props: [barbell()], pose: (progress) => romanian(skin, progress, 275, barRadius + 3, 60) }),
}

export const romanianDeadlift: Motion = {
  timing: repetition([10, 64, 72], 127, romanianLabels),
  cues: hingeCues,
  technique: romanianTechnique,
  stage: (skin) => ({ props: dumbbells(), pose: (progress) => romanian(skin, progress, 205, 60, 32) }),
}

/**
 * `upper` is spread after the defaults, so a caller can replace any of them, as the kickback does
 * with a tilt of 66.
 */
export const bentOver = (upper: Upper) =>
  balanced({ tilt: 60, lumbar: 2, chest: -4, neck: -10, ...upper }, 38, { ...hipWidth, x: 140 }, midFoot + 10)

export const rowBracing: Cues = {
  rectus_abdominis: 0.25,
  external_oblique: 0.25,
  hamstrings: 0.35,
  gluteus_maximus: 0.3,
  middle_trapezius: [0.15, 0.8],
}
export const rowCues: Cues = {
  ...rowBracing,
  latissimus_dorsi: [0.2, 0.85],
  biceps_brachii: [0.15, 0.55],
  posterior_deltoid: [0.15, 0.7],
}
export const rowLabels = [
  'Arms long',
  'Pull the elbows back',
  'Squeeze the shoulder blades',
  'Return with control',
] as const
/**
 * The range surrounds the default tilt of 60 in `bentOver`; a change to one calls for a look at
 * the other.
 */
const stillTrunk = check('the trunk stays still', 'always', trunkLean, 55, 66)

export const barbellBentOverRow: Motion = {
  timing: steadyRep(...rowLabels),
  cues: rowCues,
  technique: [
    stillTrunk,
    check(
      'the bar comes to the belly',
      'turn',
      (figure, skin) =>
        skin.least(figure, 'trunk', ([, y, z]) => Math.hypot(y - figure.grip('L').at[1], z - figure.grip('L').at[2])),
      14,
      45,
    ),
  ],
  stage() {
    const rowing = (progress: number, drop: number) => {
      // In the frame of the leaning chest, hanging down means both down the trunk and ahead of it.
      // The factors 0.42 and 0.91 form nearly a unit step, so `drop` is close to millimetres: 650
      // gives a height of 1163 and a depth of 610.5. At progress 1 `drop` has no influence left.
      const at: Vec = [285, mix(1436 - 0.42 * drop, 1190, progress), mix(19 + 0.91 * drop, 168, progress)]
      return bentOver({
        arms: grip({
          from: 'chest',
          at,
          elbow: [0.55, -0.6, -0.6],
          protract: mix(2, -10, progress),
          shrug: -3,
          wristBack: 8,
        }),
        load: 50,
      })
    }
    // The arms hang long only at progress 0, so the drop is solved there once and reused for the
    // whole pull.
    const [hanging] = solve(
      [650],
      ([drop]) => rowing(0, drop),
      (figure) => [figure.armExcess(10)],
    ).values
    return { props: [barbell()], pose: (progress) => rowing(progress, hanging) }
  },
}

/** The upper arm swings back, and out, while the forearm hangs plumb below the elbow and the weight points ahead. */
function overPlumbForearm(back: number, out: number) {
  // Bending the elbow by as much as the upper arm has swung away brings the forearm back to plumb.
  // With 76 back and 15 out, the elbow bends about 77.5 and the turn is about -11.2. Adding the
  // two swings as if at right angles is an approximation, for which `plumbForearm` leaves 3
  // degrees.
  const turned = -degrees(Math.atan2(out, back))
  return { from: 'room', forward: -back, out, rotate: turned, twist: turned, elbow: Math.hypot(back, out) } as const
}

/** The elbow is drawn up to just past the trunk. */
export function rowingArm(progress: number, wider = 0) {
  return holding({
    ...overPlumbForearm(mix(9, 88, progress), arc(11, 22, 27, progress) + wider),
    protract: mix(3, -8, progress),
    shrug: -4 * progress,
  })
}

export const plumbForearm = (when: Technique['when'], side: Side = 'L') =>
  check(
    'the forearm hangs plumb',
    when,
    (figure) => angleBetween(sub(figure.at(`wrist.${side}`), figure.at(`lowerarm01.${side}`)), DOWN),
    0,
    3,
  )

export const dumbbellBentOverRow: Motion = {
  timing: repetition([7, 43, 52, 97], 103, rowLabels),
  cues: rowCues,
  technique: [stillTrunk, plumbForearm('always'), check('the elbow passes the trunk', 'turn', upperArmRaise, 75, 105)],
  stage: () => ({ props: dumbbells(), pose: (progress) => bentOver({ arms: rowingArm(progress), load: 28 }) }),
}

export const dumbbellTricepsKickback: Motion = {
  timing: briskRep('Elbows high', 'Straighten the arms', 'Arms straight', 'Bend with control'),
  cues: { triceps_brachii: [0.2, 0.75], posterior_deltoid: [0.25, 0.4] },
  technique: [
    check('the upper arm stays beside the trunk', 'always', upperArmRaise, 72, 85),
    plumbForearm('start'),
    check('the elbow straightens', 'turn', elbowBend, 0, 10),
  ],
  stage: () => ({
    props: dumbbells(46),
    pose(progress) {
      // The upper arm is worked out from constants and so stays put; only the elbow changes, from
      // about 77.5 to 6. It must be written after the spread, or the plumb value would win.
      const arm = overPlumbForearm(76, 15)
      return bentOver({
        tilt: 66,
        arms: holding({ ...arm, elbow: mix(arm.elbow, 6, progress), protract: -3 }),
        load: 10,
      })
    },
  }),
}
