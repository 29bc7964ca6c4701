import { rackedKettlebell } from '../../equipment/weights'
import { arc, mix, smoothStep } from '../../math/numbers'
import { chain, pitched, yawed } from '../../math/rotations'
import { angleBetween, sub, UP } from '../../math/vectors'
import { freeArm, holding } from '../../rig/arms'
import { onFoot } from '../../rig/legs'
import { solve } from '../../rig/solve'
import { check, kneeBend, trunkLean } from '../measures'
import type { Motion, Technique } from '../motion'

/** The left arm straight up; `turned` brings its elbow round from the front to the side. */
export const bellOverhead = (turned: number, forward = 178, elbow = 6) =>
  holding({ from: 'room', forward, across: -turned, elbow, twist: 22, wristBack: 4, shrug: -4 })

export const bellStacked = (when: Technique['when']) =>
  check(
    'the bell is over the shoulder',
    when,
    (figure) => angleBetween(sub(figure.at('wrist.L'), figure.at('upperarm01.L')), UP),
    0,
    6,
  )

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
  ],
  stage: () => ({
    props: [rackedKettlebell()],
    pose(progress, frame) {
      const looking = smoothStep(10, 34, frame) - smoothStep(172, 196, frame)
      const shape = {
        tilt: chain(yawed(mix(-18, -48, progress)), pitched(66 * progress), yawed(28 * progress)),
        lumbar: { twist: mix(4, 14, progress), side: -5 * progress },
        chest: { forward: -3, twist: mix(8, 30, progress), side: -4 * progress },
        neck: { forward: mix(-26, -6, progress) * looking, twist: mix(25, 58, progress) * looking },
        legs: { L: onFoot({ x: 225, z: -30, toesOut: -25 }), R: onFoot({ x: 250, z: 20, toesOut: 42 }) },
        arms: {
          L: bellOverhead(arc(68, 100, 92, progress)),
          R: freeArm({
            from: 'room',
            forward: arc(8, 12, 0, progress),
            out: arc(12, 2, 3, progress),
            rotate: 30,
            twist: -30,
            fingers: { flat: 0.6 },
          }),
        },
      }
      return solve(
        [930],
        ([y]) => ({ ...shape, pelvis: [arc(0, 38, 130, progress), y, mix(20, -130, progress)] }),
        (figure) => [figure.legExcess(9)],
      )
    },
  }),
}
