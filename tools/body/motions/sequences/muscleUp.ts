/*
 * Plays a ring muscle-up from one number, the stage, which `stageAt` reads off the frame; the way
 * down runs back through the same stages. `path` turns a stage into values for hands, shoulders
 * and trunk, and `onRings` solves a pose from them. `stage` must first find how far the shoulders
 * are from the rings in the hang and in support, because `path` needs both distances. The rings
 * and straps are then placed from the solved hands, so the props follow the figure and not the
 * other way round.
 */
import { still } from '../../equipment/furniture'
import { beam, bentBar, line, type Prop } from '../../equipment/shapes'
import { cos, indices, mix, sin } from '../../math/numbers'
import { facing, rotate, toRoom, type Frame } from '../../math/rotations'
import { track, tracks } from '../../math/tracks'
import { OUT } from '../../math/vectors'
import { grip } from '../../rig/arms'
import type { Figure } from '../../rig/figure'
import { sides, type Side } from '../../rig/skeleton'
import { solve } from '../../rig/solve'
import { anchored } from '../../rig/trunk'
import { danglingLegs } from '../hang'
import { check, elbowBend } from '../measures'
import type { Motion } from '../motion'

const [gripHeight, beamHeight, ringRadius] = [2350, 3700, 116]
/** The ring is flat for this many degrees on either side of the hand, because the grip is made for a straight bar. */
const flat = 27
/**
 * From the flat side to the middle of the circle: 116 times cos 27° is about 103. Measuring
 * heights from here puts the flat side at y = 0, so the ring's own origin lies where the hand
 * holds it.
 */
const ringCentre = ringRadius * cos(flat)
/**
 * The corners go from 27° to 333° in steps of 17°. The first one is repeated at the end, which
 * closes the outline with the straight side.
 */
const ring = bentBar(
  'wood',
  [...indices(19).map((corner) => mix(flat, 360 - flat, corner / 18)), flat].map((angle) => [
    ringRadius * sin(angle),
    ringCentre - ringRadius * cos(angle),
    0,
  ]),
)

/** 0 in the hang, 100 with the rings at the chest, 200 at the bottom of the dip and 300 in support. */
const stageAt = track({ 13: 0, 55: 100, 85: 200, 115: 300, 130: 300, 158: 200, 182: 100, 212: 0 })

// The shoulders circle the rings: `round` is 0 below them, 90 behind and 180 above, at the distance `away`.
const path = (hang: number, support: number) =>
  tracks({
    round: { 0: 0, 100: 66, 150: 132, 200: 205, 300: 183 },
    away: { 0: hang, 100: 300, 150: 275, 200: 385, 300: support },
    ringX: { 0: 235, 100: 215, 150: 285, 200: 305, 300: 295 },
    thumbTurn: { 0: -55, 100: -30, 150: 0, 200: 45, 300: 80 },
    wristBack: { 0: -42, 100: -36, 150: -15, 200: 14, 300: 16 },
    hips: { 0: 14, 100: 48, 150: 55, 200: 46, 300: 10 },
    elbowOut: { 0: 1.9, 100: 0.35, 200: 0.45 },
    chest: { 0: 0, 100: -4, 150: 16, 200: 10, 300: 0 },
    ringTilt: { 0: 0, 100: 0.1, 150: 0.4, 200: 0.5, 300: 0.45 },
  })

/**
 * The elbow points against the way the shoulders travel round the ring. In the side view that is
 * square to the line from shoulder to hand, whatever `round` is.
 */
function onRings(at: ReturnType<ReturnType<typeof path>>) {
  const { round, away, ringX, thumbTurn, wristBack, hips, chest, elbowOut } = at
  const arms = grip({
    at: [ringX, gripHeight, 0],
    thumb: [-cos(thumbTurn), 0, sin(thumbTurn)],
    elbow: [elbowOut, -sin(round), cos(round)],
    wristBack,
    shrug: -4,
    protract: 4,
  })
  // At stage 100, 66° and 300 put the shoulders about 122 below the hands and 274 behind them. At
  // stage 200, 205° and 385 put them about 349 above and 163 in front.
  const shoulders = [0, gripHeight - away * cos(round), -away * sin(round)] as const
  // The trunk hangs from the shoulder point, so the tilt is the one unknown. It is changed until
  // the centre of mass has z = 0, the plane in which the hands hold the rings.
  return solve(
    [0],
    ([tilt]) => ({
      ...anchored({ tilt, lumbar: 4, chest, neck: -chest / 2 }, [0, 1436, 19], shoulders),
      arms,
      legs: danglingLegs(hips),
    }),
    (figure) => [figure.centreOfMass()[2]],
  )
}

/**
 * A `byPhase` list has one level for each of the nine phases, in their order. A phase added or
 * removed here needs the same change in those lists.
 */
export const ringMuscleUpFalseGrip: Motion = {
  timing: {
    lastFrame: 220,
    phases: [
      [1, 0, 0, 'False-grip hang'],
      [13, 0, 0.2, 'Pull the rings to the chest'],
      [55, 0.3, 0.9, 'Lean through the rings'],
      [85, 0.7, 1, 'Press out'],
      [115, 1, 0.4, 'Support'],
      [130, 1, 0.4, 'Lower into the dip'],
      [158, 0.7, 0.8, 'Lean back through the rings'],
      [182, 0.3, 0.7, 'Lower to the hang'],
      [212, 0, 0.1, 'False-grip hang'],
    ],
  },
  cues: {
    rectus_abdominis: [0.25, 0.6],
    external_oblique: [0.2, 0.45],
    latissimus_dorsi: { byPhase: [0.25, 0.5, 0.95, 0.5, 0.3, 0.3, 0.5, 0.8, 0.35] },
    biceps_brachii: { byPhase: [0.25, 0.45, 0.85, 0.3, 0.15, 0.15, 0.3, 0.7, 0.3] },
    pectoralis_major: { byPhase: [0.1, 0.1, 0.4, 0.9, 0.45, 0.45, 0.8, 0.35, 0.1] },
    anterior_deltoid: { byPhase: [0.05, 0.05, 0.25, 0.8, 0.4, 0.4, 0.7, 0.2, 0.05] },
    triceps_brachii: { byPhase: [0.05, 0.1, 0.35, 0.9, 0.55, 0.5, 0.75, 0.25, 0.05] },
    gluteus_maximus: 0.18,
    posterior_deltoid: { byPhase: [0.1, 0.25, 0.7, 0.35, 0.15, 0.15, 0.3, 0.55, 0.15] },
    middle_trapezius: { byPhase: [0.15, 0.3, 0.7, 0.35, 0.25, 0.25, 0.3, 0.55, 0.2] },
  },
  technique: [
    check('the wrists are over the rings in the hang', 'start', (figure) => figure.L.wristBack, -60, -30),
    check('the arms straighten in support', 'turn', elbowBend, 0, 12),
  ],
  stage() {
    // Finds the distance at which the arm has the wanted elbow bend. The guess goes in as both
    // `hang` and `support`, which does no harm: at stage 0 just the first counts, and at 300 just
    // the second.
    const straightAt = (stage: number, elbow: number) =>
      solve(
        [660],
        ([away]) => onRings(path(away, away)(stage)),
        (figure) => [figure.armExcess(elbow)],
      ).values[0]
    const at = path(straightAt(0, 20), straightAt(300, 10))

    // In support the ring leans outwards, past the forearm.
    function ringFrame(figure: Figure, frame: number, side: Side): Frame {
      const held = figure.grip(side)
      const { ringTilt, thumbTurn } = at(stageAt(frame))
      // This direction is square to the thumb given in `onRings`, whatever the tilt, so the ring
      // leans about the bar in the hand. At stage 300, a tilt of 0.45 and a turn of 80° give about
      // 0.44 sideways and 0.08 ahead for each 1 upwards.
      const lean = [(side === 'L' ? 1 : -1) * ringTilt * sin(thumbTurn), 1, ringTilt * cos(thumbTurn)] as const
      return { at: held.at, turn: facing(rotate(held.turn, OUT), lean) }
    }
    // Each strap ends at the top of its ring, opposite the flat side, and asks for the ring's
    // frame again so that it follows the lean.
    const rings = sides.flatMap((side): Prop[] => [
      { name: `ring${side}`, shapes: ring, place: (figure, frame) => ringFrame(figure, frame, side) },
      line(`strap${side}`, 'strap', 8, (figure, frame) => [
        [side === 'L' ? 340 : -340, beamHeight, 0],
        toRoom(ringFrame(figure, frame, side), [0, ringCentre + ringRadius, 0]),
      ]),
    ])
    return {
      props: [still('beam', beam([-600, beamHeight, 0], [600, beamHeight, 0], 70)), ...rings],
      pose: (_, frame) => onRings(at(stageAt(frame))),
    }
  },
}
