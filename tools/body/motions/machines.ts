/*
 * Stages cable and lever machines together with equipment that fits the body. Each stage function
 * solves the reach or seat position once, builds a figure of the starting pose, and derives pads,
 * pivots or cable from that figure. The pose function then moves between solved or chosen end
 * values as progress goes from 0 to 1. Moving parts are placed from the current figure, so they
 * follow the hands, knees or feet and need no progress of their own.
 */
import { chair, flatBench, pad, stand, still } from '../equipment/furniture'
import { cableStation, legLever, roller, seatHandles, weightStack } from '../equipment/machines'
import { beam, bentBar, block, onBothSides, rod, type Prop } from '../equipment/shapes'
import { inBothHands } from '../equipment/weights'
import { arc, cos, degrees, mix, sin, smoothStep } from '../math/numbers'
import { pitched, toRoom, UNTURNED, type Frame } from '../math/rotations'
import { add, AHEAD, along, between, sub, type Vec } from '../math/vectors'
import { grip } from '../rig/arms'
import { figureOf, type Figure } from '../rig/figure'
import { barRadius } from '../rig/hand'
import { freeLeg, onFoot } from '../rig/legs'
import type { Pose } from '../rig/pose'
import type { Skin } from '../rig/skin'
import { solve } from '../rig/solve'
import { reclined, sink } from './bench'
import { rowCues, rowLabels } from './hinge'
import { check, elbowBend, kneeBend, trunkLean, upperArmRaise } from './measures'
import type { Motion } from './motion'
import { loadedSquatCues } from './squat'
import { balanced } from './stances'
import { repetition, slowRep, steadyRep } from './timings'

/** Lets the pose down onto a seat. */
export function seated(skin: Skin, top: number, shape: Omit<Pose, 'pelvis'>): Pose {
  // Only the pelvis height is unknown. It settles where the lowest point of the seat lies `sink`
  // below `top`, so the body presses into the pad instead of hovering on it. The search starts 100
  // above the seat.
  return solve(
    [top + 100],
    ([y]) => ({ ...shape, pelvis: [0, y, 0], rests: ['seat'] }),
    (figure) => [skin.lowest(figure, 'seat') - top + sink],
  )
}

/** Solves the one value at which the arms are long. */
const longArmsAt = (guess: number, pose: (value: number) => Pose) =>
  solve(
    [guess],
    ([value]) => pose(value),
    (figure) => [figure.armExcess(10)],
  ).values[0]

/**
 * Taking the parameters of `steadyRep` ties the labels to the same list that it accepts, so both
 * kinds of repetition are called alike.
 */
const cableRep = (...labels: Parameters<typeof steadyRep>) => repetition([13, 49, 55, 109], 121, labels)
/**
 * The cable ends 40 above the middle of the hands, inside the eyelet, which reaches up to 48.
 * Shortening the eyelet below 40 would leave a visible gap.
 */
const hookAbove = (figure: Figure) => add(inBothHands(figure).at, [0, 40, 0])
const eyelet = rod('steel', [0, 0, 0], [0, 48, 0], 9)

export const latPulldown: Motion = {
  timing: cableRep('Arms long', 'Pull the elbows down', 'Bar at the chest', 'Let the bar rise'),
  cues: { latissimus_dorsi: [0.2, 0.9], biceps_brachii: [0.15, 0.6], middle_trapezius: [0.1, 0.6] },
  technique: [
    check('the trunk leans back only a little', 'always', trunkLean, 0, 25),
    check(
      'the bar comes below the chin',
      'turn',
      (figure, skin) => skin.lowest(figure, 'chin') - figure.grip('L').at[1],
      30,
      180,
    ),
  ],
  stage(skin) {
    const seatTop = 450
    // The bar's height comes in from outside, because it is solved at the start and mixed
    // afterwards. Each call also solves the seat height again, since the lean changes how the body
    // meets the pad.
    const pulling = (progress: number, y: number) => {
      // The lean is complete at progress 0.8, and the shoulders are drawn down by 0.5, so the last
      // part of the pull is left to the arms. At progress 0.4 the lean is half done: tilt -9.5 and
      // chest -5.
      const lean = smoothStep(0, 0.8, progress)
      const arms = grip({
        at: [370, y, arc(50, 65, 35, progress)],
        elbow: between([1, 0, 0.6], [0.7, -1, -0.1], progress),
        shrug: mix(3, -7, smoothStep(0, 0.5, progress)),
        protract: -12 * progress,
        wristBack: 6,
        slant: -4,
      })
      return seated(skin, seatTop, {
        tilt: mix(-6, -13, lean),
        chest: -10 * lean,
        neck: 6,
        arms,
        legs: onFoot({ x: 170, z: 420, toesOut: 8 }),
      })
    }
    // The bar starts at the height where the arms are long, whatever the proportions of the skin.
    // This has to come before `start`, from which the thigh roller and the cable station are set
    // up.
    const top = longArmsAt(1720, (y) => pulling(0, y))
    const start = figureOf(pulling(0, top))
    // Finds how high a roller at depth 300 must be to rest on the thigh. A point 50 mm ahead of or
    // behind that depth counts as 2500 / 100 = 25 mm lower, which stands in for the curve of the
    // roller. Half of `sink` is taken off so that the pad presses in slightly.
    const padY = 50 - sink / 2 - skin.least(start, 'thigh.L', ([, y, z]) => (z - 300) ** 2 / 100 - y)
    const corners: Vec[] = [
      [-600, -70, 0],
      [-460, 0, 0],
      [460, 0, 0],
      [600, -70, 0],
    ]
    return {
      props: [
        { name: 'bar', shapes: [...bentBar('steel', corners), eyelet], place: inBothHands },
        still(
          'seat',
          pad({ at: [0, seatTop, 20], turn: UNTURNED }, 340, 330),
          stand([0, seatTop - 60, 0]),
          beam([0, 25, 25], [0, 25, 1000]),
          beam([0, 50, 300], [0, padY, 300], 40),
          roller(padY, 300),
        ),
        ...cableStation([0, 2030, 55], 1000, 2150, hookAbove, start),
      ],
      pose: (progress) => pulling(progress, mix(top, 1050, progress)),
    }
  },
}

export const seatedCableRow: Motion = {
  timing: steadyRep(...rowLabels),
  cues: rowCues,
  technique: [
    check('the trunk stays upright', 'always', trunkLean, 0, 14),
    check('the elbows come back to the sides', 'turn', elbowBend, 85, 130),
  ],
  stage(skin) {
    const seatTop = 400
    // The feet and the drawn plate both use this frame, so changing its place or pitch moves them
    // together.
    const footplate: Frame = { at: [0, 240, 850], turn: pitched(-62) }
    const rowing = (progress: number, z: number) => {
      const arms = grip({
        at: [175, mix(790, 735, progress), z],
        thumb: [0, 1, 0.2],
        elbow: [0.45, -1, -0.5],
        protract: mix(4, -12, progress),
        shrug: -3,
        wristBack: 6,
      })
      // With `floor` given, x and z are measured on the footplate, not in the room; z 0 is the
      // plate's own origin.
      const legs = onFoot({ x: 150, z: 0, toesOut: 5, floor: footplate })
      return seated(skin, seatTop, { tilt: mix(6, -3, progress), lumbar: 2, chest: mix(2, -6, progress), arms, legs })
    }
    // Here the depth is solved and the height is given, the reverse of the pulldown: the handle
    // starts as far ahead as long arms allow.
    const far = longArmsAt(730, (z) => rowing(0, z))
    const corners: Vec[] = [
      [175, -75, -15],
      [175, 75, 15],
      [150, 75, 70],
      [-150, 75, 70],
      [-175, 75, 15],
      [-175, -75, -15],
    ]
    // The crossbar of the handle lies at height 75 and depth 70 in `corners`, so the cable meets
    // it 10 mm beyond its centre line. A new handle shape needs a new offset.
    const hook = (figure: Figure) => add(inBothHands(figure).at, [0, 75, 80])
    return {
      props: [
        { name: 'handle', shapes: bentBar('steel', corners), place: inBothHands },
        still(
          'seat',
          flatBench([0, seatTop, -130], 620),
          beam([0, 25, 75], [0, 25, 1300]),
          block('frame', toRoom(footplate, [0, -10, 70]), [480, 20, 320], footplate.turn),
          beam([0, 50, 940], toRoom(footplate, [0, -35, 90])),
        ),
        ...cableStation([0, 790, 1120], 1300, 1500, hook, figureOf(rowing(0, far))),
      ],
      pose: (progress) => rowing(progress, mix(far, 195, progress)),
    }
  },
}

export const cableTricepsPushdown: Motion = {
  timing: cableRep('Elbows at the sides', 'Press the bar down', 'Arms straight', 'Let the bar rise'),
  cues: { rectus_abdominis: 0.25, anterior_deltoid: 0.2, triceps_brachii: [0.2, 0.85] },
  technique: [
    check('the elbows stay at the sides', 'always', upperArmRaise, 0, 24),
    check('the arms straighten', 'turn', elbowBend, 0, 12),
  ],
  stage() {
    // The hands travel on an arc around a fixed point of the chest frame, which keeps the elbows
    // at the sides. At 118 degrees the direction points ahead and somewhat up; at 27 it points
    // mostly down.
    const pushing = (progress: number, forearm: number) => {
      const angle = mix(118, 27, progress)
      const at = along([185, 1160, 85], [0, -cos(angle), sin(angle)], forearm)
      const arms = grip({ from: 'chest', at, elbow: [0.5, -sin(angle / 2), -cos(angle / 2)], shrug: -2, wristBack: 10 })
      return balanced({ tilt: 14, chest: -3, neck: -2, arms }, 16)
    }
    // Solved at progress 1, unlike the other cable motions, because the arms are long at the end
    // of the press. The same length then serves as the radius of the arc all the way.
    const forearm = longArmsAt(400, (length) => pushing(1, length))
    return {
      props: [
        { name: 'bar', shapes: [rod('steel', [-260, 0, 0], [260, 0, 0], barRadius), eyelet], place: inBothHands },
        ...cableStation([0, 2030, 500], 1000, 2150, hookAbove, figureOf(pushing(0, forearm))),
      ],
      pose: (progress) => pushing(progress, forearm),
    }
  },
}

const onHandles = (at: Vec) => grip({ at, thumb: AHEAD, elbow: [0.4, 0, -1], wristBack: 8, slant: 8 })

/** A chair with a lever at the knees, which bend from `from` to `to`. */
function kneeMachine(skin: Skin, [from, to]: readonly [number, number], rollerAhead: number, thighPad: boolean) {
  // The thigh keeps its angle and only the knee bends, so the seat, the knee pivot and the pads
  // worked out from the starting pose hold for the whole motion.
  const seatTop = 560
  const handle: Vec = [300, seatTop - 60, 10]
  const legs = (knee: number) => freeLeg({ from: 'room', forward: 88, knee, point: 4 })
  const { pose, backrest } = reclined(skin, 14, seatTop, { legs: legs(from), arms: onHandles(handle) })
  const upright: Pose = { ...pose, neck: 8 }
  const start = figureOf(upright)
  const knee = start.at('lowerleg01.L')
  // Lean of the line from foot to knee, 0 when it is upright. It is negative with the foot ahead:
  // a shin pointing straight ahead gives -90.
  const slant = (figure: Figure) => {
    const [, y, z] = sub(figure.at('lowerleg01.L'), figure.at('foot.L'))
    return degrees(Math.atan2(z, y))
  }
  const padZ = knee[2] - 110
  // Works like the thigh roller of the pulldown, but for a depth 110 behind the knee. It is
  // computed for both machines and drawn only when `thighPad` is set.
  const padY = 50 - sink / 2 - skin.least(start, 'thigh.L', ([, y, z]) => (z - padZ) ** 2 / 100 - y)
  // The weight stack rises with the distance of the knee from its starting bend, so it lifts
  // whether the knee opens or closes. From 90 to 7 that is 10 + 3.5 × 83 = 300.5.
  const props: Prop[] = [
    still(
      'chair',
      chair(seatTop, 375, backrest, 620, 380),
      seatHandles(handle),
      beam([-355, 0, knee[2]], [-355, knee[1] + 50, knee[2]]),
      beam([-355, 25, knee[2] - 25], [-355, 25, 100]),
      beam([-560, 25, 125], [-380, 25, 125]),
      thighPad
        ? [
            roller(padY, padZ),
            rod('steel', [-355, padY, padZ], [236, padY, padZ], 12),
            beam([-355, knee[1], knee[2]], [-355, padY + 15, padZ - 15], 40),
          ]
        : [],
    ),
    legLever(knee, rollerAhead, slant),
    ...weightStack(-600, 125, 1400, (figure) => 10 + 3.5 * Math.abs(figure.L.knee - from), true),
  ]
  return { props, pose: (progress: number): Pose => ({ ...upright, legs: legs(mix(from, to, progress)) }) }
}

export const legExtension: Motion = {
  timing: slowRep('Knees bent', 'Straighten the knees', 'Legs long', 'Lower with control'),
  cues: { rectus_abdominis: 0.15, quadriceps_femoris: [0.2, 0.9] },
  technique: [check('the knees straighten without locking', 'turn', kneeBend, 4, 12)],
  // The roller offset is positive here and negative for the curl, because the shin pushes it
  // forwards in one and the calf pulls it back in the other.
  stage: (skin) => kneeMachine(skin, [90, 7], 76, false),
}

export const seatedLegCurl: Motion = {
  timing: slowRep('Legs long', 'Pull the heels down and back', 'Knees bent', 'Return with control'),
  cues: { rectus_abdominis: 0.15, hamstrings: [0.2, 0.9] },
  technique: [check('the knees bend past a right angle', 'turn', kneeBend, 92, 115)],
  stage: (skin) => kneeMachine(skin, [10, 98], -88, true),
}

export const legPress: Motion = {
  timing: slowRep('Legs long', 'Lower the sled', 'Knees at a right angle', 'Press through the whole foot'),
  cues: { ...loadedSquatCues, erector_spinae: [0.1, 0.2] },
  view: 'side',
  technique: [
    check('the knees never lock', 'always', kneeBend, 12, 100),
    check('the knees reach a right angle', 'turn', kneeBend, 85, 100),
  ],
  stage(skin) {
    // A sled position is a distance along a rail that climbs 35 degrees from a point 100 above the
    // seat. At 800 the sled is about 459 higher and 655 further ahead than that point.
    const [seatTop, slope] = [380, 35]
    const handle: Vec = [320, seatTop + 20, 130]
    // Y points from the sled to the hips, Z to the toes.
    const sledAt = (way: number): Frame => ({
      at: along([0, seatTop + 100, 0], [0, sin(slope), cos(slope)], way),
      turn: pitched(-90 - slope),
    })
    const legs = (way: number) => onFoot({ x: 175, z: 170, toesOut: 12, floor: sledAt(way) })
    const arms = grip({ at: handle, thumb: [0, 0.8, 0.6], elbow: [0.6, -1, -0.3], wristBack: 8 })
    // The trunk is laid down once, with the sled at 800. Later poses replace only the legs, so the
    // backrest built from this pose keeps fitting.
    const { pose, backrest } = reclined(skin, 62, seatTop, { chest: -12, legs: legs(800), arms })
    const wayFor = (knee: number) =>
      solve(
        [800],
        ([way]) => ({ ...pose, legs: legs(way) }),
        (figure) => [figure.legExcess(knee)],
      ).values[0]
    // Turns the two wanted knee bends into sled distances. Progress then mixes the distances, so
    // the knee angle does not change evenly; 16 at the far end stays above the 12 that the
    // technique check demands.
    const [far, near] = [wayFor(16), wayFor(90)]
    const onRail = (way: number, x: number) => toRoom(sledAt(way), [x, 0, -190])
    const sled: Prop = {
      name: 'sled',
      shapes: [
        block('frame', [0, -12, 200], [620, 24, 460]),
        rod('steel', [-520, -230, -20], [520, -230, -20], 25),
        ...onBothSides((side) => [
          beam(side([270, -24, -150]), side([270, -360, -150])),
          beam(side([270, -45, -150]), side([270, -45, 380]), 40),
          beam(side([270, -50, 300]), side([270, -340, -140]), 40),
          rod('iron', side([350, -230, -20]), side([410, -230, -20]), 170),
        ]),
      ],
      // Recovers the sled's distance from the foot by projecting it onto the rail, the inverse of
      // `sledAt`. The plate lies 74 beyond the foot joint along the rail, so a change to how the
      // feet stand on it can call for another value.
      place: (figure) =>
        sledAt(74 + (figure.at('foot.L')[1] - seatTop - 100) * sin(slope) + figure.at('foot.L')[2] * cos(slope)),
    }
    // The direction [0, 0.8, 0.6] has length 1, so the distances along the handle are true
    // lengths: the rod reaches 110 below and 80 above the grip. It also matches the thumb
    // direction of `arms`, which keeps the fist in line with the rod.
    const frame = onBothSides((side) => [
      rod('steel', side(onRail(330, 270)), side(onRail(1400, 270)), 18),
      ...[330, 1400].map((way) => beam(side(onRail(way, 270)), side([270, 25, onRail(way, 270)[2]]))),
      beam(side([270, 25, 20]), side([270, 25, onRail(1400, 270)[2] + 25])),
      rod('iron', side(along(handle, [0, 0.8, 0.6], -110)), side(along(handle, [0, 0.8, 0.6], 80)), barRadius),
      beam(side(along(handle, [0, 0.8, 0.6], -115)), side([0, seatTop - 85, 60]), 30),
    ])
    return {
      props: [still('frame', chair(seatTop, 250, backrest, 900, 360), frame), sled],
      pose: (progress) => ({ ...pose, legs: legs(mix(far, near, progress)) }),
    }
  },
}
