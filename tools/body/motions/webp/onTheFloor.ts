/*
 * Stages a one-legged bridge, a side-lying raise and a knee tuck on a ball. Where the body has to
 * touch floor or ball, a pose with a few unknowns is tried until the gaps measured on the skin
 * come out as wanted. How often that happens depends on what moves: the side-lying trunk is solved
 * once for the whole motion, the knee tuck afresh for each frame.
 */
import { ball } from '../../equipment/shapes'
import { dumbbell } from '../../equipment/weights'
import { mix } from '../../math/numbers'
import { rolled, UNTURNED } from '../../math/rotations'
import { distance, type Vec } from '../../math/vectors'
import { flatHand, freeArm, holding } from '../../rig/arms'
import type { Figure } from '../../rig/figure'
import { freeLeg } from '../../rig/legs'
import type { Pose } from '../../rig/pose'
import { solve } from '../../rig/solve'
import { anchored } from '../../rig/trunk'
import { check, elbowBend, hipsOffLine, kneeBend } from '../measures'
import type { Motion } from '../motion'
import { bridging, feetNearSeat, gluteBridge, inFloor } from '../onTheBack'
import { briskRep } from '../timings'

export const singleLegGluteBridge: Motion = {
  timing: briskRep('Lie back', 'Drive through the heel', 'Hips high', 'Lower with control'),
  cues: gluteBridge.cues,
  technique: [check('the hips come up level', 'turn', hipsOffLine('lowerleg01'), 0, 60)],
  // Only the raised right leg depends on progress here, going from 142 to 120; the left keeps its
  // place, and the rest of the pose is left to `bridging`.
  stage: (skin) => ({
    pose: bridging(skin, (progress) => ({
      L: feetNearSeat,
      R: freeLeg({ from: 'room', forward: mix(142, 120, progress), point: 10 }),
    })),
  }),
}

/** Lies on the left side, propped on the forearm, and raises the right arm. */
export const sideLyingLateralRaise: Motion = {
  timing: briskRep('Weight above the thigh', 'Raise the arm', 'Arm high', 'Lower with control'),
  cues: { anterior_deltoid: [0.2, 0.6], posterior_deltoid: [0.2, 0.7] },
  view: 'front',
  technique: [check('the arm stays long', 'always', (figure) => figure.R.elbow, 0, 15)],
  stage(skin) {
    const support = freeArm({ from: 'room', out: 14, elbow: 88, twist: 60, wristBack: 4, fingers: { flat: 1 } })
    // `bend` is shared between lower back and chest, so 20 gives -12 and -8. `legs` moves the two
    // legs against each other: at -3 the left gets -3 and the right -2.
    const lying = (progress: number, y: number, bend: number, legs: number): Pose => ({
      pelvis: [0, y, 0],
      tilt: rolled(80),
      lumbar: { side: -0.6 * bend },
      chest: { side: -0.4 * bend },
      legs: {
        L: freeLeg({ forward: 18, out: legs, knee: 36, point: 15 }),
        R: freeLeg({ forward: 14, out: -5 - legs, knee: 24, point: 15 }),
      },
      arms: { L: support, R: holding({ out: mix(42, 108, progress), forward: 6, elbow: 10 }) },
    })
    // Three unknowns need three conditions: the seat 2 above the floor, the left forearm sunk in
    // by `inFloor`, and the lowest of the left knee, shin and foot just touching. Progress can
    // stay at 0 because the raised arm is in none of them.
    const { values } = solve(
      [190, 20, -3],
      (tried) => lying(0, ...tried),
      (figure) => [
        skin.lowest(figure, 'seat') - 2,
        skin.lowest(figure, 'forearm.L') + inFloor,
        Math.min(...(['knee.L', 'shin.L', 'foot.L'] as const).map((part) => skin.lowest(figure, part))),
      ],
    )
    // Reusing the solved values holds trunk and legs still, so that only the right arm moves.
    return { props: [dumbbell('R', 46)], pose: (progress) => lying(progress, ...values) }
  },
}

const ballRadius = 270

export const stabilityBallKneeTuck: Motion = {
  timing: briskRep('Plank on the ball', 'Roll the ball in', 'Knees under the hips', 'Roll it back'),
  cues: { rectus_abdominis: [0.4, 0.9], external_oblique: [0.25, 0.55], anterior_deltoid: 0.35 },
  technique: [
    check('the arms stay straight', 'always', elbowBend, 0, 14),
    check('the knees tuck well in', 'turn', kneeBend, 100, 140),
  ],
  // The ball follows from the figure, not the figure from the ball. Its centre is one radius up,
  // so it rests on the floor, and its depth depends on the knee: a bend of 4 puts it about 166
  // beyond the foot joint, a bend of 124 only 31.
  stage(skin) {
    // The ball rolls from under the shins to under the ankles.
    const centreOf = (figure: Figure): Vec => [
      0,
      ballRadius,
      figure.at('foot.L')[2] + mix(170, 30, figure.L.knee / 125),
    ]
    // Negative once the skin is inside the ball. The solve below asks for gap + 8 = 0, so the leg
    // sinks 8 into it.
    const gap = (figure: Figure) =>
      Math.min(
        ...(['shin.L', 'foot.L'] as const).map((part) =>
          skin.least(figure, part, (point) => distance(point, centreOf(figure))),
        ),
      ) - ballRadius
    // Built once, so the hands keep the same spot on the floor throughout.
    const arms = flatHand({ x: 230, z: 0, elbow: [0.62, 0.25, -0.8], shrug: -4 })
    return {
      props: [
        {
          name: 'ball',
          shapes: [ball('pad', [0, 0, 0], ballRadius)],
          place: (figure) => ({ at: centreOf(figure), turn: UNTURNED }),
        },
      ],
      // Each frame finds its own height and tilt from two conditions, the reach of the arms and
      // the contact with the ball. The first guess for the tilt moves from 92 to 110 with
      // progress, which starts each solve near its answer.
      pose: (progress) =>
        solve(
          [600, mix(92, 110, progress)],
          ([y, tilt]) => ({
            ...anchored(
              { tilt, lumbar: mix(3, 20, progress), neck: mix(-6, -22, progress) },
              [0, 1436, 19],
              [0, y, -20],
            ),
            arms,
            legs: freeLeg({
              from: 'room',
              forward: mix(-86, 18, progress),
              out: -2,
              knee: mix(4, 124, progress),
              point: 38,
            }),
          }),
          (figure) => [figure.armExcess(10), gap(figure) + 8],
        ),
    }
  },
}
