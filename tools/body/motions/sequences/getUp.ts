// The bell is in the left hand, the left foot stays planted, and the right arm props the body up.
import { rackedKettlebell } from '../../equipment/weights'
import { cos, hump, item, mix, sin, smoothStep } from '../../math/numbers'
import { about, chain, facing, inverse, yawed } from '../../math/rotations'
import { add, along, between, cross, distance, mirror, scale, sub, unit, type Vec } from '../../math/vectors'
import { flatHand, freeArm, mixArms } from '../../rig/arms'
import { figureOf, type Figure } from '../../rig/figure'
import { ankleAt, mixLegs, onFoot, pelvisOver, withLooseFoot, type Footing } from '../../rig/legs'
import { armBones, legBones, span } from '../../rig/limb'
import type { Leg, Pose, Trunk } from '../../rig/pose'
import type { Skin } from '../../rig/skin'
import { solve } from '../../rig/solve'
import { mixTrunks } from '../../rig/trunk'
import { check, kneeBend } from '../measures'
import type { Motion, Phase } from '../motion'
import { inFloor, supine } from '../onTheBack'
import { bellOverhead, bellStacked } from './windmill'

/** The nine steps: what each is called on the way up and on the way down, and the effort at its end. */
const steps = [
  ['Press the bell', 'Lower the bell', 0.3],
  ['Roll up to the elbow', 'Roll down to the back', 0.8],
  ['Come up onto the hand', 'Come down to the elbow', 0.6],
  ['Lift the hips', 'Sit down', 1],
  ['Sweep the leg under', 'Sweep the leg through', 0.8],
  ['Come upright', 'Hinge, hand to the floor', 0.5],
  ['Square the back leg', 'Turn the back leg in', 0.5],
  ['Drive up', 'Lower the knee', 0.9],
  ['Step together', 'Step back', 0.3],
] as const

const stepFrames = 60
/**
 * Position 0 has no step behind it and gets effort 0; position 4 gets the 1 of lifting the hips.
 */
const effortAt = (position: number) => steps[position - 1]?.[2] ?? 0
const phase = (frame: number, position: number, label: string): Phase => [
  frame,
  position / steps.length,
  effortAt(position),
  label,
]
/**
 * Nine steps up from frame 25, a pause at the top, then the same steps backwards from 625. Each
 * entry carries the position where its step begins: going up the third starts at 2, coming down it
 * starts at 3.
 */
const phases: Phase[] = [
  phase(1, 0, 'Lie back, bell at the shoulder'),
  ...steps.map(([up], step) => phase(25 + step * stepFrames, step, up)),
  phase(565, 9, 'Stand tall'),
  phase(595, 9, 'Breathe and brace'),
  ...steps.toReversed().map(([, down], step) => phase(625 + step * stepFrames, 9 - step, down)),
  phase(1165, 0, 'Rest'),
]

type Facing = readonly [up: Vec, front: Vec]

/** From the ways that pelvis and chest face; the spine shares what lies between them. */
function trunkFacing(pelvis: Vec, hips: Facing, ribs: Facing, neck: Trunk['neck']): Trunk {
  const turnOf = ([up, front]: Facing) => facing(cross(up, front), up)
  const [x, y, z, w] = chain(inverse(turnOf(hips)), turnOf(ribs))
  // Reads the quaternion as an axis times an angle in degrees; the sign of w picks the shorter way
  // round. With w at 0.707 the arc cosine is a quarter of pi and the angle 90. The shares for
  // lumbar and chest below add up to 1 in each direction, so the whole turn is spent.
  const [forward, twist, side] = scale(unit([x, y, -z]), (Math.sign(w) * 360 * Math.acos(Math.abs(w))) / Math.PI)
  return {
    pelvis,
    tilt: turnOf(hips),
    lumbar: { forward: 0.6 * forward, twist: 0.35 * twist, side: 0.55 * side },
    chest: { forward: 0.4 * forward, twist: 0.65 * twist, side: 0.45 * side },
    neck,
  }
}

const heading = 14
const leftFoot: Footing = { x: 235, z: 450, toesOut: 18 }
const rightKnee = { x: 130, z: 20 }

/** Toes tucked, with the knee at its place and the shin turned `toesOut`. */
function kneeling(toesOut: number, heel = 76, lift = 0): Footing {
  // Steps 570 back from the knee, so turning moves the foot while the knee stays. At 0 the foot is
  // at x 130, z -550; at 42 it is at about -251 and -404, across the midline.
  return { x: rightKnee.x - 570 * sin(toesOut), z: rightKnee.z - 570 * cos(toesOut), toesOut, heel, lift }
}
const beside: Footing = { x: 15, z: 512, toesOut: -8 }

const lookingUp = { forward: -8, twist: 38 }
/**
 * Lumbar and chest take back the forward tilt of the pelvis: a tilt of 20 is met by -12 and -8,
 * which leaves the chest upright.
 */
const upright = (pelvis: Vec, tilt: number): Trunk => ({
  pelvis,
  tilt: chain(yawed(heading), about([1, 0, 0], tilt)),
  lumbar: -0.6 * tilt,
  chest: -4 - tilt / 5,
})

// prettier-ignore
const sketches = {
  onElbow: trunkFacing([-40, 115, 0], [[-0.35, 0.5, -0.8], [-0.3, 0.75, 0.6]], [[-0.45, 0.72, -0.52], [-0.42, 0.35, 0.84]], { forward: -2, twist: 30 }),
  onHand: trunkFacing([-40, 115, 0], [[-0.2, 0.85, -0.5], [-0.25, 0.45, 0.85]], [[-0.3, 0.95, -0.12], [-0.2, 0.05, 1]], { forward: -20, twist: 30 }),
  bridge: trunkFacing([-130, 410, 150], [[-0.6, 0.5, -0.62], [-0.3, 0.6, 0.75]], [[-0.72, 0.58, -0.4], [-0.3, 0.25, 0.92]], lookingUp),
  swept: trunkFacing([-10, 530, 10], [[-0.68, 0.7, 0.15], [-0.1, -0.3, 0.95]], [[-0.9, 0.42, 0], [0, -0.05, 1]], lookingUp),
  halfKneeling: upright([-5, 490, 50], 6),
  split: upright([60, 735, 85], 20),
}

type Measure = (figure: Figure) => number

function getUp(skin: Skin) {
  const bellTurned = [35, 35, 45, 60, 70, 85, 72, 72, 72, 72]
  const bell = (position: number) => {
    const pressed = Math.min(1, position)
    // Each whole position has its own entry, and 2.5 gives 52.5, midway from 45 to 60. At 9 floor
    // and ceiling agree, so the list isn't read past its end.
    const turned = mix(item(bellTurned, Math.floor(position)), item(bellTurned, Math.ceil(position)), position % 1)
    return bellOverhead(turned, mix(84, 178, pressed), mix(94, 6, pressed))
  }

  const lying = supine(skin, { legs: onFoot(leftFoot), arms: bell(1) })
  const elbow: Vec = [438, 48.5, -309]
  // Elbow and wrist are written for the left side and mirrored for the right arm. The hand keeps
  // this one spot from the elbow prop to the straight arm, so the forearm can rise without the
  // hand sliding.
  const wrist = along([elbow[0], 31, elbow[2]], [sin(45), 0, cos(45)], armBones.lower - 1)
  const propping = (straightened: number) =>
    flatHand({
      x: wrist[0],
      z: wrist[2],
      fingersOut: 38,
      elbow: { towards: between(elbow, [520, 300, -420], straightened) },
      shrug: -5,
      rhythm: 0.5,
    })
  const hanging = freeArm({ from: 'room', out: 20, elbow: 14 })

  /** Long, with its heel gliding on the floor as the hips move. */
  const extended =
    (ankleY: number): Leg =>
    (hip, torso) => {
      // Pythagoras: the leg's span is the long side and the height of the hip over the ankle the
      // upright one, so raising the hips draws the heel in. That height must not exceed the span,
      // or the root is not a number.
      const way = Math.sqrt(span(legBones, 13) ** 2 - (hip[1] - ankleY) ** 2)
      return ankleAt(along([hip[0], ankleY, hip[2]], [sin(22), 0, cos(22)], way), [0.6, 1, 0], 12)(hip, torso)
    }

  // The stages have to join. At 5 the share falls back to 0, so the sweep's branch stops just
  // before it and the next one starts with the same kneeling foot, turned 42. From 6 to 7 the shin
  // swings to -14, then the heel value drops to 50, and from 8 the foot steps in beside the left.
  function rightLeg(position: number, ankleY: number): Leg {
    const share = position % 1
    if (position <= 4) return extended(ankleY)
    if (position < 5) return withLooseFoot(mixLegs(extended(ankleY), onFoot(kneeling(42)), share, 88), 0, hump(share))
    if (position < 7) {
      const swivel = Math.max(0, position - 6)
      return onFoot(kneeling(mix(42, -heading, swivel), 76, 14 * hump(swivel)))
    }
    const behind = (heel: number) => onFoot(kneeling(-heading, heel))
    return position <= 8 ? behind(mix(76, 50, position - 7)) : mixLegs(behind(50), onFoot(beside), position - 8, 70)
  }

  const posed = (position: number, trunk: Trunk, ankleY: number): Pose => ({
    ...trunk,
    legs: { L: onFoot(leftFoot), R: rightLeg(position, ankleY) },
    arms: {
      L: bell(position),
      R: mixArms(propping(smoothStep(2, 3, position)), hanging, smoothStep(5, 5.8, position), 40),
    },
  })

  const seat: Measure = (figure) => Math.min(skin.lowest(figure, 'seat'), skin.lowest(figure, 'trunk')) + inFloor
  const knee: Measure = (figure) => skin.lowest(figure, 'knee.R') + inFloor
  // A plain height, not an error; blended turns it into one by subtracting the height wanted at
  // that moment.
  const hipHeight: Measure = (figure) => figure.at('root')[1]
  const onElbow: Measure = (figure) => distance(figure.at('upperarm01.R'), mirror(elbow)) - armBones.upper
  const onHand: Measure = (figure) => figure.armExcess(14, 'R')
  const heel: Measure = (figure) => skin.lowest(figure, 'foot.R') + 1

  /** Raises the trunk and leans it towards the propping arm until both conditions hold; the long leg's heel finds the floor. */
  function settled(position: number, sketch: Trunk, height?: Measure, arm?: Measure, ankleY = 66) {
    const trunk = mixTrunks(sketch, sketch, 0)
    const shoulder = figureOf(posed(position, trunk, ankleY)).at('upperarm01.R')
    // Perpendicular to the plane of pelvis, shoulder and prop, so a turn about it carries the
    // shoulder towards or away from the prop instead of sideways.
    const axis = cross(sub(shoulder, trunk.pelvis), sub(mirror(arm === onElbow ? elbow : wrist), shoulder))
    // Three unknowns need three conditions. Where a step sets none, the unknown is its own error
    // and stays at its start: no raise, no lean, the ankle at the given height. Up to position 4
    // the heel's contact with the floor decides the ankle instead.
    return solve(
      [0, 0, ankleY],
      ([raised, lean, y]) =>
        posed(
          position,
          { ...trunk, pelvis: add(trunk.pelvis, [0, raised, 0]), tilt: chain(about(axis, lean), trunk.tilt) },
          y,
        ),
      (figure, [raised, lean, y]) => [
        height?.(figure) ?? raised,
        arm?.(figure) ?? lean,
        position <= 4 ? heel(figure) : y - ankleY,
      ],
    )
  }

  const flat = settled(1, lying, seat, onElbow)
  // Indexed by position, 0 to 9; the first two share one pose because pressing the bell leaves the
  // trunk where it lies.
  const positions = [
    flat,
    flat,
    settled(2, sketches.onElbow, seat, onElbow),
    settled(3, sketches.onHand, seat, onHand),
    settled(4, sketches.bridge, undefined, onHand),
    settled(5, sketches.swept, knee, onHand),
    settled(6, sketches.halfKneeling, knee),
    settled(7, sketches.halfKneeling, knee),
    settled(8, sketches.split),
    settled(9, upright(pelvisOver(leftFoot, 10, 505, 118), 0)),
  ]
  // What must keep holding during each step.
  const held: (readonly [height?: Measure, arm?: Measure])[] = [
    [],
    [seat, onElbow],
    [seat, onHand],
    [hipHeight, onHand],
    [hipHeight, onHand],
    [knee],
    [knee],
    [],
    [],
  ]

  return (progress: number): Pose => {
    // Multiplying a ninth back can land a hair off a whole number, and rightLeg and settled branch
    // at whole positions.
    const position = Math.round(progress * steps.length * 1e9) / 1e9
    // Position 9 belongs to the last step with a share of 1, as no step starts there.
    const step = Math.min(steps.length - 1, Math.floor(position))
    const share = position - step
    const [from, to] = [item(positions, step), item(positions, step + 1)]
    const [height, arm] = item(held, step)
    // The measures at both ends are mixed into the target, so a step starts and ends on its solved
    // positions without a jerk. While the leg sweeps under, the hips also rise in a hump to make
    // room. onElbow passes through unwrapped because settled compares it by identity to choose the
    // prop; a wrapped one would aim the lean at the wrist.
    const blended = (measure?: Measure): Measure | undefined => {
      if (!measure || measure === onElbow) return measure
      const wanted =
        mix(measure(figureOf(from)), measure(figureOf(to)), share) +
        (measure === hipHeight && step === 4 ? 64 * hump(share) : 0)
      return (figure) => measure(figure) - wanted
    }
    return settled(position, mixTrunks(from, to, share), blended(height), blended(arm), from.values[2])
  }
}

/**
 * The bell is checked at frames 85 to 385, where the second to seventh steps up begin, and at 565
 * when standing. These frames are written out, so a change of stepFrames has to be carried over to
 * them.
 */
export const turkishGetUp: Motion = {
  timing: { lastFrame: 1195, phases },
  cues: {
    erector_spinae: [0.1, 0.45],
    rectus_abdominis: [0.15, 0.65],
    external_oblique: [0.15, 0.8],
    'pectoralis_major.L': [0.25, 0.4],
    'pectoralis_major.R': [0.05, 0.2],
    'anterior_deltoid.L': [0.35, 0.7],
    'anterior_deltoid.R': [0.05, 0.35],
    'triceps_brachii.L': [0.3, 0.6],
    'triceps_brachii.R': [0.05, 0.5],
    'quadriceps_femoris.L': [0.05, 0.65],
    'quadriceps_femoris.R': [0.05, 0.4],
    'hamstrings.L': [0.05, 0.4],
    'hamstrings.R': [0.05, 0.25],
    'gluteus_maximus.L': [0.05, 0.8],
    'gluteus_maximus.R': [0.05, 0.45],
    'gastrocnemius.L': [0.05, 0.25],
    'gastrocnemius.R': [0.05, 0.2],
    'posterior_deltoid.L': [0.15, 0.5],
    'posterior_deltoid.R': [0.05, 0.45],
  },
  technique: [
    ...[85, 145, 205, 265, 325, 385, 565].map(bellStacked),
    check('the get-up ends standing', 'turn', kneeBend, 0, 14),
  ],
  // The positions are solved once here; each pose then runs one more solve between two of them.
  stage: (skin) => ({ props: [rackedKettlebell()], pose: getUp(skin) }),
}
