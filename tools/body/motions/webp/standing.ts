/*
 * Stages exercises done on the feet: the body is placed over its footing, and the arms follow the
 * progress or, for the ropes, the frame. Contacts that no formula gives are solved, the hand on
 * the thigh once per staging and the far foot of the squat once per frame. The kettlebell, the
 * rope handles and the ropes read their place from the finished figure, so the pose comes first
 * and the props follow the hands.
 */
import { still } from '../../equipment/furniture'
import { line, rod } from '../../equipment/shapes'
import { barbell, dumbbells, kettlebell } from '../../equipment/weights'
import { indices, mix, sin, smoothStep } from '../../math/numbers'
import { facing, rotate } from '../../math/rotations'
import { add, between, OUT, scale, UP, type Vec } from '../../math/vectors'
import { grip, holding, placedHand } from '../../rig/arms'
import type { Figure } from '../../rig/figure'
import { barRadius } from '../../rig/hand'
import { onFoot, withLooseFoot } from '../../rig/legs'
import { solve } from '../../rig/solve'
import { sides, type Side } from '../../rig/skeleton'
import { bentOver, plumbForearm, rowCues, rowingArm, rowLabels } from '../hinge'
import { check, elbowBend, kneeBend, palmGap, trunkLean, upperArmRaise } from '../measures'
import type { Motion } from '../motion'
import { astride, reachingForBalance } from '../splitAndStep'
import { balanced } from '../stances'
import { overheadCues, overheadLabels, overheadTechnique, pressedOverhead } from '../standingArms'
import { briskRep, eachSide } from '../timings'

export const behindTheNeckPress: Motion = {
  timing: briskRep(...overheadLabels),
  cues: overheadCues,
  technique: overheadTechnique,
  stage: () => ({
    props: [barbell()],
    pose: pressedOverhead(1600, (progress, height) => {
      // Holds the bar behind the head at -62 until 45% of the lift, then lets it come forward to
      // 5. The neck straightens by the same share, so the head does not come back before the bar
      // has risen. At progress 0.725 the share is 0.5, the bar at -28.5 and the neck at 9.
      const passed = smoothStep(0.45, 1, progress)
      const arms = grip({
        from: 'chest',
        at: [410, height, mix(-62, 5, passed)],
        elbow: between([0.8, -1, 0.15], [1, 0, 0.5], progress),
        protract: -10 * (1 - passed),
      })
      return balanced({ tilt: 4, chest: -2, neck: mix(14, 4, passed), arms, load: 30 })
    }),
  }),
}

export const dumbbellReverseFly: Motion = {
  timing: briskRep('Arms hanging', 'Open the arms', 'Shoulder blades together', 'Lower with control'),
  cues: { posterior_deltoid: [0.2, 0.9], middle_trapezius: [0.15, 0.75], erector_spinae: 0.25 },
  technique: [check('the arms come level', 'turn', upperArmRaise, 75, 95)],
  // The arms open to 84, inside the 75 to 95 of the check, while `protract` runs to -14 in step
  // with them.
  stage: () => ({
    props: dumbbells(46),
    pose: (progress) =>
      bentOver({
        tilt: 68,
        arms: holding({
          from: 'room',
          out: mix(4, 84, progress),
          rotate: -65,
          twist: -60,
          elbow: 20,
          protract: -14 * progress,
        }),
        load: 10,
      }),
  }),
}

/** Rows with the left arm, which is the nearer one, and leans on the right thigh. */
export const oneArmKettlebellRow: Motion = {
  timing: briskRep(...rowLabels),
  cues: rowCues,
  technique: [
    check('the trunk stays still', 'always', trunkLean, 50, 66),
    plumbForearm('always'),
    check('the elbow passes the trunk', 'turn', upperArmRaise, 75, 105),
    check('the free hand rests on the thigh', 'always', (figure, skin) => palmGap(figure, skin), -5, 3),
  ],
  stage(skin) {
    const rowing = (progress: number, height: number) => {
      // `height` is a distance along a slanted line up the thigh, not a plain rise: 30 moves the
      // wrist to about (203, 656.5, 245).
      const onThigh = placedHand({
        from: 'room',
        wrist: add([200, 640, 220], scale([0.1, 0.55, 0.83], height)),
        knuckles: [-0.756, -0.5, 0.4],
        thumb: [-0.62, 0.79, -0.4],
        elbow: [1, 0.1, 0],
        loaded: true,
        fingers: { flat: 0.4 },
      })
      // Only the left arm depends on progress. Feet, hips and trunk stay fixed, which is what lets
      // a single hand position on the thigh hold for the whole row.
      return astride({ x: 130, z: -480, toesOut: 10, heel: 16 }, { x: 140, z: 300, toesOut: 4 }, [0, 790, -90], {
        tilt: 60,
        chest: -4,
        neck: -10,
        arms: { L: rowingArm(progress, 7), R: onThigh },
      })
    }
    // Solves at progress 0 for a palm gap of -1, a light press into the thigh that lies within the
    // -5 to 3 of the check above.
    const [height] = solve(
      [30],
      ([tried]) => rowing(0, tried),
      (figure) => [palmGap(figure, skin) + 1],
    ).values
    // The kettlebell's turn is built from the hand's OUT axis and UP instead of copying the full
    // turn of the hand.
    return {
      props: [
        kettlebell((figure) => ({ at: figure.grip('L').at, turn: facing(rotate(figure.grip('L').turn, OUT), UP) })),
      ],
      pose: (progress) => rowing(progress, height),
    }
  },
}

/**
 * The left side is deepest at frame 36, the right at 76 + 36 = 112. The take's turn frame is the
 * first phase at 1, hence the left one, and there the right leg is the far leg that the first
 * check measures.
 */
export const cossackSquat: Motion = {
  timing: eachSide([36, 42, 74], 76, (side) => [
    `Sit over the ${side} foot`,
    'Bottom',
    'Push back to the centre',
    'Wide stance',
  ]),
  cues: { quadriceps_femoris: [0.15, 0.8], gluteus_maximus: [0.15, 0.7], adductors: [0.2, 0.8] },
  view: 'front',
  technique: [
    check('the far leg stays long', 'turn', (figure) => figure.R.knee, 0, 14),
    check('the working knee bends deeply', 'turn', kneeBend, 110, 145),
  ],
  stage: (skin) => ({
    pose(progress) {
      // Both sides share one shape driven by the depth; the sign of progress only decides which
      // leg works and which way the hips go.
      const depth = Math.abs(progress)
      const working = { x: 545, z: 0, toesOut: 24 }
      const upper = {
        tilt: 38 * depth,
        lumbar: 6 * depth,
        neck: -20 * depth,
        arms: reachingForBalance(mix(0.6, 1.1, depth)),
      }
      // The long leg turns out and rolls onto its heel.
      return solve(
        [0],
        ([lift]) => {
          // Only the long leg gets the `lift`, which the solve adjusts until the lowest skin of
          // that foot is at floor height. Its knee turns out from 28 to 72, so 50 at half depth.
          const long = { ...working, lift, kneesOut: mix(28, 72, depth) }
          const [rolled, planted] = [withLooseFoot(onFoot(long), 4, depth), onFoot(working)]
          // The sign carries the hips over the working foot: 372 to the left at full depth, -372
          // on the right.
          const hips = [372 * progress, 1000, mix(25, -120, depth)] as const
          // `astride` takes the left foot first, so the order swaps with the side. `legs` has to
          // come after the spread, or the legs from `astride` would replace the one with the loose
          // foot.
          return progress < 0
            ? { ...astride(long, working, hips, upper), legs: { L: rolled, R: planted } }
            : { ...astride(working, long, hips, upper), legs: { L: planted, R: rolled } }
        },
        (figure) => [skin.lowest(figure, progress < 0 ? 'foot.L' : 'foot.R')],
      )
    },
  }),
}

const ropeAnchor: Vec = [0, 60, 1900]
const ropeLinks = 22
const wavePeriod = 20

/**
 * Counted in degrees, with one wave per wavePeriod, so frame 21 repeats frame 1 and the loop
 * closes. The left side peaks at frame 6, just when the right, half a wave apart, is lowest. A
 * larger `delay` makes a point lag further behind the hand.
 */
const waveAt = (frame: number, side: Side, delay = 0) =>
  sin((360 * (frame - 1)) / wavePeriod + (side === 'L' ? 0 : 180) - delay)

/** Each wave runs from the hand towards the anchor and dies away. */
function ropeAt(figure: Figure, frame: number, side: Side, share: number): Vec {
  const hand = figure.grip(side).at
  const [x, , z] = between(add(hand, [0, 0, 50]), ropeAnchor, share)
  // The first term is the sagging rest height, the second the swing, which shrinks with distance
  // from the hand. Half way along they are about 293 and 105, with a delay of 310 degrees. The
  // return below starts at the hand's own height and has blended fully into this value by 0.15 of
  // the way, so the rope does not break away from the grip.
  const swinging = mix(ropeAnchor[1], 720, (1 - share) ** 1.5) + 210 * (1 - share) * waveAt(frame, side, 620 * share)
  return [x, mix(hand[1], swinging, smoothStep(0, 0.15, share)), z]
}

export const battleRopes: Motion = {
  timing: {
    lastFrame: wavePeriod + 1,
    phases: [
      [1, 0, 1, 'Left arm up'],
      [11, 1, 1, 'Right arm up'],
    ],
  },
  explosive: true,
  cues: { anterior_deltoid: 0.75, biceps_brachii: 0.45, rectus_abdominis: 0.4, quadriceps_femoris: 0.35 },
  technique: [
    check('the knees stay bent', 'always', kneeBend, 45, 75),
    check('the elbows stay bent', 'always', elbowBend, 25, 100),
  ],
  stage: () => ({
    props: [
      still('anchor', rod('iron', [0, 0, ropeAnchor[2]], [0, 150, ropeAnchor[2]], 55)),
      ...sides.flatMap((side) => [
        {
          name: `handle${side}`,
          shapes: [rod('iron', [-65, 0, 0], [65, 0, 0], barRadius)],
          place: (figure: Figure) => figure.grip(side),
        },
        ...indices(ropeLinks).map((link) =>
          line(`rope${side}${link}`, 'strap', 13, (figure, frame) => [
            ropeAt(figure, frame, side, link / ropeLinks),
            ropeAt(figure, frame, side, (link + 1.1) / ropeLinks),
          ]),
        ),
      ]),
    ],
    // Progress is ignored, as the arms run half a wave apart and take their angles from the frame.
    // The elbows swing between 34 and 70, inside the 25 to 100 of the check.
    pose(_, frame) {
      const arm = (side: Side) =>
        holding({
          from: 'room',
          forward: 12 + 16 * waveAt(frame, side),
          out: 9,
          rotate: -8,
          elbow: 52 + 18 * waveAt(frame, side),
        })
      // The hips are balanced again for each frame as the arms swing, with the knee setting held
      // at 62 in place of the default 5.
      return balanced({ tilt: 34, chest: -4, neck: -16, arms: { L: arm('L'), R: arm('R') } }, 62, {
        x: 220,
        z: 0,
        toesOut: 14,
      })
    },
  }),
}
