/*
 * Builds push-ups, planks, mountain climbers and a strap fly from a straight body that pivots on
 * its toes or knees. One function lays the body on a slope; another solves hand position and slope
 * at the top, then the slope at the bottom with the hands kept there. The push-up variants feed it
 * other bodies, hand heights and distances, while the high plank and the climbers reuse just its
 * top result. The side plank stands apart and solves its own contacts with the floor.
 */
import { benchHeight, flatBench, gantry, still } from '../equipment/furniture'
import { ball, line, rod } from '../equipment/shapes'
import { cos, hump, mix, sin } from '../math/numbers'
import { rolled, toRoom } from '../math/rotations'
import { tracks } from '../math/tracks'
import { along, distance, mirror, type Vec } from '../math/vectors'
import { flatHand, freeArm, holding } from '../rig/arms'
import { figureOf, type Figure } from '../rig/figure'
import { barRadius } from '../rig/hand'
import { footFrames, freeLeg, mixLegs, onFoot, withLooseFoot, type Footing } from '../rig/legs'
import { legBones, span } from '../rig/limb'
import type { Pose } from '../rig/pose'
import { sides } from '../rig/skeleton'
import type { Skin } from '../rig/skin'
import { solve } from '../rig/solve'
import { check, elbowBend, hipsOffLine, upperArmRaise } from './measures'
import type { Cues, Motion } from './motion'
import type { Upper } from './stances'
import { hold, lowerAndPress, repetition } from './timings'

/**
 * The steeper the body, the flatter the foot: a slope of 20 leaves the heel at 58, and from 78 on
 * it stays at 0 instead of turning negative.
 */
export const onToes = (slope: number): Footing => ({ x: 85, z: 0, heel: Math.max(0, 78 - slope) })

/** One straight line from the heels to the head, `slope` degrees above the floor. */
export function plank(slope: number, upper: Upper & Partial<Pick<Pose, 'legs'>>): Pose {
  const feet = onToes(slope)
  const [, y, z] = footFrames(feet).ankle
  // Follows the slope from the ankle for the length that the leg spans with the knee bent 6
  // degrees. The tilt puts the trunk on nearly the same line, 69 for a slope of 20. Upper is
  // spread last, so its fields win, which lets a caller replace the legs.
  const pelvis = along([0, y, z], [0, sin(slope), cos(slope)], span(legBones, 6))
  return { pelvis, tilt: 89 - slope, lumbar: 3, legs: onFoot(feet), ...upper }
}

/** Knees and toes on the floor, and one straight line from the knees to the head. */
function kneelingPlank(skin: Skin, slope: number, upper: Upper): Pose {
  const feet = onToes(0)
  const [, y, z] = footFrames(feet).ankle
  // The shin angle is the unknown: the toes stay fixed, a larger angle lowers the knee, and the
  // solve ends with the knee's skin one unit below the floor. The plank is spread first so that
  // the kneeling tilt, pelvis and legs replace its own.
  return solve(
    [12],
    ([shin]) => {
      const knee = along([0, y, z], [0, -sin(shin), cos(shin)], legBones.lower)
      return {
        ...plank(slope, upper),
        tilt: 92 - slope,
        pelvis: along(knee, [0, sin(slope), cos(slope)], legBones.upper),
        legs: onFoot(feet),
        rests: ['knee.L', 'knee.R'],
      }
    },
    (figure) => [skin.lowest(figure, 'knee.L') + 1],
  )
}

interface PushUp {
  readonly body?: (slope: number, upper: Upper) => Pose
  readonly floor?: number
  readonly handX?: number
  /**
   * Clearance of the chest at the bottom, counted from the surface under the hands.
   */
  readonly chestGap?: number
  /**
   * Measured along z at the top; a negative value, such as the incline's -130, puts the wrist
   * ahead of the shoulder.
   */
  readonly wristBehindShoulder?: number
}

/** Solves where the hands go and how steep the body is at both ends, then gives the pose for any depth between. */
export function pushUps(
  skin: Skin,
  { body = plank, floor = 0, handX = 270, chestGap = 60, wristBehindShoulder = 60 }: PushUp = {},
) {
  const posed = (depth: number, slope: number, z: number) => {
    const arms = flatHand({ x: handX, z, floor, elbow: [0.62, 0.25, -0.8], shrug: -4, protract: mix(5, -8, depth) })
    return body(slope, { arms, neck: mix(-4, -12, depth) })
  }
  // Two unknowns against two conditions: the arm has to fit an elbow bend of 9 degrees, and the
  // shoulder has to be the wanted distance from the wrist. Raised hands need a steeper body, hence
  // a first guess that grows with the floor, from 20 at 0 to 40 at 400.
  const [top, handZ] = solve(
    [20 + floor / 20, 1300],
    ([slope, z]) => posed(0, slope, z),
    (figure, [, z]) => [figure.armExcess(9), figure.at('upperarm01.L')[2] - z - wristBehindShoulder],
  ).values
  // The hands keep the place found for the top, so just the slope is searched; the elbow bend is
  // whatever brings the chest to its gap.
  const [bottom] = solve(
    [top - 15],
    ([slope]) => posed(1, slope, handZ),
    (figure) => [skin.lowest(figure, 'chest') - floor - chestGap],
  ).values
  return { handZ, top, at: (depth: number) => posed(depth, mix(top, bottom, depth), handZ) }
}

export const pushCues: Cues = {
  rectus_abdominis: [0.3, 0.4],
  pectoralis_major: [0.25, 0.85],
  anterior_deltoid: [0.2, 0.6],
  triceps_brachii: [0.25, 0.75],
}
const pushLabels = ['Lower as one piece', 'Chest low', 'Push away', 'Arms long'] as const
const straightBody = check('the body stays in one line', 'always', hipsOffLine(), 0, 25)
const deepEnough = check('the elbows bend past a right angle', 'turn', elbowBend, 90, 140)

export const pushUp: Motion = {
  timing: lowerAndPress(40, 46, 76, 85, pushLabels),
  cues: pushCues,
  technique: [straightBody, deepEnough],
  stage: (skin) => ({ pose: pushUps(skin).at }),
}

export const kneelingPushUp: Motion = {
  timing: repetition([13, 64, 73, 121], 136, ['Arms long', ...pushLabels]),
  cues: pushCues,
  technique: [check('the body stays in one line', 'always', hipsOffLine('lowerleg01'), 0, 35), deepEnough],
  stage: (skin) => ({
    pose: pushUps(skin, {
      // This body runs its own solve for the shin at each trial slope of the outer one.
      body: (slope, upper) => kneelingPlank(skin, slope, upper),
      chestGap: 125,
      wristBehindShoulder: 10,
    }).at,
  }),
}

export const inclinePushUp: Motion = {
  timing: lowerAndPress(52, 60, 103, 115, pushLabels),
  cues: pushCues,
  technique: [straightBody, deepEnough],
  stage(skin) {
    const { handZ, at } = pushUps(skin, { floor: benchHeight, wristBehindShoulder: -130 })
    // The bench is placed from the solved hands, so a change to the push-up's numbers moves both
    // together.
    return { props: [still('bench', flatBench([0, benchHeight, handZ + 95], 1100, true))], pose: at }
  },
}

export const highPlank: Motion = {
  timing: hold,
  cues: { rectus_abdominis: 0.55, anterior_deltoid: 0.275, triceps_brachii: 0.22 },
  technique: [straightBody, check('the hands are under the shoulders', 'always', upperArmRaise, 0, 10)],
  stage(skin) {
    const { handZ, top } = pushUps(skin, { handX: 215, wristBehindShoulder: 0 })
    // Protraction 5 and the neck's -4 below repeat the push-up's values at depth 0, the ones for
    // which the top slope was solved.
    const arms = flatHand({ x: 215, z: handZ, elbow: [0.62, 0.25, -0.8], shrug: -4, protract: 5 })
    return {
      // Breathing bends the chest and shifts the shoulders, so the slope is solved again for each
      // breath to keep the elbows at 9 degrees over fixed hands.
      pose: (breath) =>
        solve(
          [top],
          ([slope]) => plank(slope, { arms, chest: -2.5 * breath, neck: -4 }),
          (figure) => [figure.armExcess(9)],
        ),
    }
  },
}

/** How far each knee is drawn in. The legs change in one quick swap. */
const climbing = tracks({
  left: { 14: 0, 28: 1, 46: 1, 58: 0, 78: 0, 90: 1, 110: 1, 122: 0 },
  right: { 46: 0, 58: 1, 78: 1, 90: 0, 110: 0, 122: 1, 142: 1, 156: 0 },
})

export const mountainClimbers: Motion = {
  timing: {
    lastFrame: 190,
    phases: [
      [1, 0, 0, 'High plank'],
      [14, 0, 0.3, 'Left knee under the chest'],
      [46, 1, 1, 'Change legs'],
      [78, -1, 1, 'Change legs'],
      [110, 1, 1, 'Change legs'],
      [142, -1, 1, 'Right foot back'],
      [164, 0, 0.2, 'High plank'],
    ],
  },
  cues: {
    rectus_abdominis: [0.35, 0.8],
    pectoralis_major: [0.2, 0.3],
    anterior_deltoid: [0.3, 0.45],
    triceps_brachii: [0.25, 0.35],
  },
  explosive: true,
  technique: [
    check('the hips stay level', 'always', (figure) => figure.at('upperarm01.L')[1] - figure.at('root')[1], 95, 130),
    check('the knee comes under the trunk', 'turn', (figure) => figure.L.hip, 100, 135),
    check('the legs change together', 52, (figure) => Math.abs(figure.L.knee - figure.R.knee), 0, 10),
  ],
  stage(skin) {
    const { handZ, top } = pushUps(skin, { handX: 225, wristBehindShoulder: 10 })
    const arms = flatHand({ x: 225, z: handZ, elbow: [0.62, 0.25, -0.8], shrug: -4, protract: 5 })
    const back = onFoot(onToes(top))
    const tucked = onFoot({ x: 95, z: 780, heel: 70, kneesOut: 2 })
    return {
      pose(_, frame) {
        // The frame drives the legs, not the progress, as both tracks are keyed by frame. From 46
        // to 58 one falls while the other rises, so 52, where the technique compares the knees, is
        // the middle of the swap.
        const { left, right } = climbing(frame)
        const leg = (drawnIn: number) => withLooseFoot(mixLegs(back, tucked, drawnIn, 60), 5, 0.5 * hump(drawnIn))
        return plank(top, { arms, neck: -4, legs: { L: leg(left), R: leg(right) } })
      },
    }
  },
}

export const sidePlank: Motion = {
  timing: hold,
  cues: { rectus_abdominis: 0.35, 'external_oblique.L': 0.55, 'anterior_deltoid.L': 0.3 },
  technique: [
    check('the hips do not sag', 'always', hipsOffLine(), 0, 60),
    check('the elbow is under the shoulder', 'always', upperArmRaise, 0, 8),
  ],
  stage(skin) {
    const support = freeArm({ from: 'room', elbow: 88, twist: 72, wristBack: 4, fingers: { flat: 1 }, shrug: -10 })
    const posed = (breath: number, y: number, roll: number): Pose => ({
      pelvis: [0, y, 0],
      tilt: rolled(roll),
      neck: { side: -2 * breath },
      legs: { L: freeLeg({ out: -1 }), R: freeLeg({ out: -6.6 }) },
      arms: {
        L: support,
        R: freeArm({ out: 100 + 2 * breath, twist: -70, fingers: { flat: 0.7 }, protract: -2 * breath }),
      },
      rests: ['forearm.L', 'foot.L'],
    })
    // Height and roll are solved together, since either one moves both forearm and foot. Breath 0
    // suffices: breathing moves just the neck and the free right arm, so the contacts stay as
    // found.
    const [y, roll] = solve(
      [330, 75],
      (values) => posed(0, ...values),
      (figure) => [skin.lowest(figure, 'forearm.L') + 1, skin.lowest(figure, 'foot.L') + 1],
    ).values
    return { pose: (breath) => posed(breath, y, roll) }
  },
}

const strapAnchor: Vec = [330, 2350, -330]
/**
 * The far end of the handle in the grip's frame; the same 92 ends the rod and places the ball, so
 * these have to change together.
 */
const strapEnd = (figure: Figure, side: 'L' | 'R') => toRoom(figure.grip(side), [92, 0, 0])

export const trxChestFly: Motion = {
  timing: repetition([13, 64, 73, 121], 136, [
    'Lean into the straps',
    'Open the arms',
    'Chest wide',
    'Hug the arms together',
  ]),
  cues: {
    rectus_abdominis: [0.3, 0.55],
    external_oblique: [0.25, 0.45],
    biceps_brachii: [0.15, 0.4],
    pectoralis_major: [0.3, 0.9],
    anterior_deltoid: [0.2, 0.6],
    gluteus_maximus: [0.15, 0.25],
  },
  technique: [straightBody, check('the elbows keep their soft bend', 'always', elbowBend, 20, 24)],
  stage() {
    const leaning = (open: number, slope: number) =>
      plank(slope, {
        arms: holding({
          out: 76,
          across: mix(88, 4, open),
          elbow: 22,
          twist: -72,
          protract: mix(0, -6, open),
          shrug: -6,
        }),
        neck: -4,
      })
    const strapLength = (figure: Figure) => distance(strapEnd(figure, 'L'), strapAnchor)
    // The strap can't stretch: its length with closed arms at a slope of 63 is the one each pose
    // has to match. Measuring the left side is enough, as the arms mirror each other.
    const taut = strapLength(figureOf(leaning(0, 63)))
    const anchors = { L: strapAnchor, R: mirror(strapAnchor) }
    const handle = [rod('iron', [-65, 0, 0], [92, 0, 0], barRadius), ball('steel', [92, 0, 0], 18)]
    return {
      props: [
        still('frame', gantry(strapAnchor[1], strapAnchor[2])),
        ...sides.flatMap((side) => [
          { name: `handle${side}`, shapes: handle, place: (figure: Figure) => figure.grip(side) },
          line(`strap${side}`, 'strap', 8, (figure) => [anchors[side], strapEnd(figure, side)]),
        ]),
      ],
      // Opening the arms moves the hands relative to the body, so the slope is solved until the
      // strap has its fixed length again.
      pose: (open) =>
        solve(
          [58],
          ([slope]) => leaning(open, slope),
          (figure) => [strapLength(figure) - taut],
        ),
    }
  },
}
