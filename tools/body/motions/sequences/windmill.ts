/*
 * Plays a windmill: the left arm holds a bell overhead while the trunk hinges and the right hand
 * slides down the right leg. A pose is solved in two steps, first the pelvis height from the legs
 * and then the hand's height along the leg, as the hand needs a leg that is already in place. How
 * far the palm must stay off the bones depends on the skin, so `stage` measures that beforehand at
 * eleven points, and `pose` reads between them.
 */
import { rackedKettlebell } from '../../equipment/weights'
import { arc, indices, mix, smoothStep } from '../../math/numbers'
import { chain, pitched, yawed } from '../../math/rotations'
import { track } from '../../math/tracks'
import { along, angleBetween, cross, direction, mirror, squareTo, sub, UP } from '../../math/vectors'
import { holding, placedHand } from '../../rig/arms'
import { figureOf } from '../../rig/figure'
import { barInHand } from '../../rig/hand'
import { onFoot } from '../../rig/legs'
import { solve } from '../../rig/solve'
import { check, kneeBend, palmGap, trunkLean } from '../measures'
import type { Motion, Technique } from '../motion'

/** The left arm straight up; `turned` brings its elbow round from the front to the side. */
export const bellOverhead = (turned: number, forward = 178, elbow = 6) =>
  holding({ from: 'room', forward, across: -turned, elbow, twist: 22, wristBack: 4, shrug: -4 })

/**
 * Zero means that the wrist is straight above the shoulder joint, in whichever direction the trunk
 * leans.
 */
export const bellStacked = (when: Technique['when']) =>
  check(
    'the bell is over the shoulder',
    when,
    (figure) => angleBetween(sub(figure.at('wrist.L'), figure.at('upperarm01.L')), UP),
    0,
    6,
  )

/** Over the knee it is the forearm that touches. */
const armOnLeg: Technique['measure'] = (figure, skin) => palmGap(figure, skin, [-200, -160, -120, -80, -40, 0, 40])

export const windmill: Motion = {
  timing: {
    lastFrame: 205,
    phases: [
      [1, 0, 0, 'Bell locked out'],
      [10, 0, 0.1, 'Look up at the bell'],
      [28, 0, 0.25, 'Push the hip out and hinge'],
      [94, 1, 0.9, 'Shoulders stacked'],
      [112, 1, 1, 'Drive the hip in'],
      [178, 0, 0.3, 'Look ahead'],
      [196, 0, 0.05, 'Bell locked out'],
    ],
  },
  cues: {
    erector_spinae: [0.15, 0.55],
    rectus_abdominis: [0.15, 0.35],
    external_oblique: [0.2, 0.85],
    'pectoralis_major.L': [0.15, 0.25],
    'anterior_deltoid.L': [0.5, 0.6],
    'triceps_brachii.L': [0.4, 0.5],
    'quadriceps_femoris.L': [0.15, 0.25],
    'quadriceps_femoris.R': [0.1, 0.3],
    'hamstrings.L': [0.1, 0.65],
    'hamstrings.R': [0.1, 0.45],
    'gluteus_maximus.L': [0.15, 0.75],
    'gluteus_maximus.R': [0.1, 0.3],
    'gastrocnemius.L': [0.1, 0.2],
    'gastrocnemius.R': [0.1, 0.15],
    'posterior_deltoid.L': [0.3, 0.6],
  },
  technique: [
    bellStacked('always'),
    check('the leg under the bell stays long', 'always', kneeBend, 0, 14),
    check('the trunk tips well over', 'turn', trunkLean, 60, 90),
    check('the free hand slides down the front leg', 'always', armOnLeg, -5, 8),
  ],
  stage(skin) {
    /** The free hand lies `off` millimetres from the front leg's bones: on the thigh at first, inside the shin in the end. */
    function hinging(progress: number, looking: number, off: number) {
      // The elbow turns with the progress because the chest twists under an arm that is set in
      // room directions.
      const overhead = bellOverhead(arc(68, 100, 92, progress))
      // Both feet are planted, so the pelvis height is what gives: it is moved until the legs have
      // the wanted length. The right arm does not matter yet and is replaced further down.
      const standing = solve(
        [930],
        ([y]) => ({
          tilt: chain(yawed(mix(-18, -48, progress)), pitched(66 * progress), yawed(28 * progress)),
          lumbar: { twist: mix(4, 14, progress), side: -5 * progress },
          chest: { forward: -3, twist: mix(8, 30, progress), side: -4 * progress },
          neck: { forward: mix(-26, -6, progress) * looking, twist: mix(25, 58, progress) * looking },
          legs: { L: onFoot({ x: 225, z: -30, toesOut: -25 }), R: onFoot({ x: 250, z: 20, toesOut: 42 }) },
          arms: overhead,
          pelvis: [arc(0, 38, 130, progress), y, mix(20, -130, progress)],
        }),
        (figure) => [figure.legExcess(9)],
      )
      const legs = figureOf(standing)
      // The hand is worked out as a left one, so the right leg's points are mirrored first. The
      // result is then handed over as the right arm.
      const [hip, ankle] = [mirror(legs.at('upperleg01.R')), mirror(legs.at('foot.R'))]
      const upLeg = direction(ankle, hip)
      // The part of this direction that is square to the leg. Its sideways share goes from 0.3
      // outwards to 0.4 inwards, which takes the palm round the front of the leg on its way down.
      const offLeg = squareTo([mix(0.3, -0.4, progress), 0, 1], upLeg)
      const shoulder = mirror(legs.at('upperarm01.R'))
      const slidingHand = (height: number) => {
        const palm = along(along(ankle, upLeg, height), offLeg, off)
        // The knuckles carry on the line of the arm, but without the part that would point into
        // the leg or away from it, so the palm lies flat.
        const knuckles = squareTo(direction(shoulder, palm), offLeg)
        return placedHand({
          from: 'room',
          wrist: along(palm, knuckles, -barInHand[0]),
          knuckles,
          thumb: cross(knuckles, offLeg),
          elbow: [1, 0, -0.9],
          fingers: { flat: 0.6 },
        })
      }
      // Slides the hand along the leg until the arm is nearly straight. The first guess moves from
      // 700 to 200 with the progress, to start near the answer.
      return solve(
        [mix(700, 200, progress)],
        ([height]) => ({ ...standing, arms: { L: overhead, R: slidingHand(height) } }),
        (figure) => [figure.armExcess(12, 'R')],
      )
    }
    // Takes the measured gap off the distance and tries again: with 110 and a gap of 30, the next
    // try is 80. One round is not enough, since another distance also moves the hand along the leg
    // and so changes the gap. The gaze is left at 0, as it plays no part here.
    function touching(progress: number): number {
      let off = 110
      for (let round = 0; round < 5; round++) off -= armOnLeg(figureOf(hinging(progress, 0, off)), skin)
      return off
    }
    // The keys are whole tenths, 0 to 10, which an object keeps in rising order; 0.1 to 0.9 would
    // be listed after 0 and 1. `pose` must therefore ask with ten times the progress.
    const offAt = track(Object.fromEntries(indices(11).map((tenth) => [tenth, touching(tenth / 10)])))
    return {
      props: [rackedKettlebell()],
      // The gaze rises over frames 10 to 34, before the hinge is under way, and comes down over
      // 172 to 196. It goes by the frame because the progress alone cannot tell the way down from
      // the way up.
      pose: (progress, frame) =>
        hinging(progress, smoothStep(10, 34, frame) - smoothStep(172, 196, frame), offAt(10 * progress)),
    }
  },
}
