/*
 * Stages bench lifts and a seated leg pull-in, fitting body and furniture to each other for the
 * given skin. The reclined lifts place the trunk once, and their pose function then only swaps in
 * the arms for the current progress. Results of placing the body, such as topZ, backrest or the
 * resting chest, feed the props, so the body has to be worked out before the furniture.
 */
import { benchHeight, chair, flatBench, pad, stand, still } from '../../equipment/furniture'
import { beam, bentBar, onBothSides, rod } from '../../equipment/shapes'
import { barbell, dumbbells, inBothHands, plates } from '../../equipment/weights'
import { cos, mix, sin } from '../../math/numbers'
import { pitched } from '../../math/rotations'
import { add, along, dot, OUT, type Vec } from '../../math/vectors'
import { flatHand, grip, holding } from '../../rig/arms'
import { figureOf } from '../../rig/figure'
import { freeLeg, onFoot } from '../../rig/legs'
import { barPressTechnique, pressBench, pressCues, pressing, pressTiming, reclined, sink } from '../bench'
import { seated } from '../machines'
import { check, elbowBend, upperArmRaise } from '../measures'
import type { Motion } from '../motion'
import { stance } from '../stances'
import { curlCues, curlTiming, palmUp } from '../standingArms'
import { briskRep } from '../timings'

const feet = onFoot({ x: 240, z: 400, toesOut: 14 })

export const smithMachineBenchPress: Motion = {
  timing: pressTiming,
  cues: pressCues,
  technique: barPressTechnique,
  stage(skin) {
    // The rails below stand upright at depth topZ - 35, so they only suit a bar that keeps its
    // depth on the way up; hence the straight path.
    const { pose, topZ } = pressing(skin, { gripX: [420, 420], bottom: [1350, 200], straightPath: true })
    const rails = onBothSides((side) => [
      rod('steel', side([600, 50, topZ - 35]), side([600, 1500, topZ - 35]), 15),
      ...stand(side([600, 1500, topZ - 200]), [0, 0, 330]),
      beam(side([600, 1525, topZ - 225]), side([600, 1525, topZ])),
    ])
    const bar = barbell()
    // The carriages join the bar's own shapes and so travel with it. Their offsets, 600 to the
    // side and -35 in depth, repeat those of the rails and have to change together with them.
    const carriages = onBothSides((side) => [rod('iron', side([600, -70, -35]), side([600, 70, -35]), 30)])
    return {
      props: [
        { ...bar, shapes: [...bar.shapes, ...carriages] },
        still('machine', pressBench(), rails, beam([-575, 1525, topZ - 200], [575, 1525, topZ - 200])),
      ],
      pose,
    }
  },
}

export const bentArmBarbellPullover: Motion = {
  timing: briskRep('Bar over the chest', 'Lower behind the head', 'Full stretch', 'Pull over'),
  cues: { latissimus_dorsi: [0.2, 0.85], pectoralis_major: [0.2, 0.6], triceps_brachii: [0.15, 0.35] },
  technique: [check('the elbows stay bent', 'always', elbowBend, 55, 115)],
  stage(skin) {
    // The bar circles the shoulders, from over the chest to beyond the crown.
    const arms = (angle: number) =>
      grip({
        from: 'chest',
        at: along([215, 1460, 25], [0, sin(angle), cos(angle)], mix(470, 520, angle / 100)),
        elbow: [0.75, -cos(angle), sin(angle)],
        wristBack: 4,
      })
    // The trunk is placed with the arms at angle 0, and this one pose serves the whole motion, so
    // the path of the bar has no effect on the body.
    const { pose } = reclined(skin, 90, benchHeight, { lumbar: -6, chest: -10, legs: feet, arms: arms(0) })
    return {
      props: [barbell(130, 850), still('bench', flatBench([0, benchHeight, -310], 1000))],
      // The angle runs from 2 to 98 degrees, and the bar's distance from the centre of its circle
      // grows from 471 to 519 on the way.
      pose: (progress) => ({ ...pose, arms: arms(mix(2, 98, progress)) }),
    }
  },
}

export const inclineDumbbellCurl: Motion = {
  timing: curlTiming,
  cues: curlCues,
  technique: [check('the upper arms keep hanging', 'always', upperArmRaise, 0, 22)],
  stage(skin) {
    const arms = (progress: number) =>
      holding({
        from: 'room',
        forward: mix(0, 8, progress),
        out: 13,
        rotate: 14,
        elbow: mix(10, 128, progress),
        twist: palmUp,
      })
    // The backrest comes out of the same call as the pose and is passed on to the chair, so the
    // two agree. A new recline angle needs no change to the furniture.
    const { pose, backrest } = reclined(skin, 35, benchHeight, {
      chest: -13,
      legs: onFoot({ x: 170, z: 440, toesOut: 8 }),
      arms: arms(0),
    })
    return {
      props: [...dumbbells(), still('bench', chair(benchHeight, 300, backrest, 880, 250))],
      pose: (progress) => ({ ...pose, arms: arms(progress) }),
    }
  },
}

export const ezBarSpiderCurl: Motion = {
  timing: curlTiming,
  cues: curlCues,
  technique: [check('the upper arms keep hanging', 'always', upperArmRaise, 0, 22)],
  stage(skin) {
    const lean = 52
    // `standing: false` has to follow the spread, since stance sets it to true.
    const leaning = (arms: ReturnType<typeof grip>) => ({
      ...stance({ tilt: lean, neck: -14, arms }, 120, 30, { x: 170, z: 0, toesOut: 8, heel: 12 }),
      standing: false,
    })
    // A figure with hanging arms comes first, because both the elbow point and the pad are
    // measured from it.
    const resting = figureOf(leaning(holding({ from: 'room' })))
    const elbow = add(resting.at('upperarm01.L'), [-25, -283, 35])
    const curling = (progress: number) => {
      // The hands circle the fixed elbow point at a distance of 384, with the angle counted from
      // straight down. At 22 degrees they are 356 below and 144 ahead of it, at 122 degrees about
      // 203 above it. The elbow's direction turns by half that angle, from 11 to 61.
      const angle = mix(22, 122, progress)
      const at = along([190, elbow[1], elbow[2]], [0, -cos(angle), sin(angle)], 384)
      return leaning(grip({ at, thumb: OUT, elbow: [0.05, -sin(angle / 2), -cos(angle / 2)], wristBack: 6 }))
    }
    // Points out of the back at right angles to the leaning trunk: the trunk runs along (0, cos,
    // sin) of the lean, and its dot product with this vector is 0.
    const up: Vec = [0, sin(lean), -cos(lean)]
    const surface = skin.lowest(resting, 'chest', up) + sink
    // Slides the spine point along `up` until it lies in the plane of the pad; the difference is
    // the distance still missing.
    const middle = along(resting.at('spine02'), up, surface - dot(resting.at('spine02'), up))
    const half: Vec[] = [
      [420, 0, 0],
      [330, 0, 0],
      [295, 32, 0],
      [255, 0, 0],
      [130, 0, 0],
      [95, 32, 0],
      [50, 0, 0],
    ]
    // The mirrored half is reversed so that the path runs on from 50 to -50 and out to -420. Left
    // in order, it would leap from 50 straight to -420. `map` returns a new array, so `half`
    // itself is not reversed.
    const corners = [...half, ...half.map(([x, y, z]): Vec => [-x, y, z]).reverse()]
    return {
      props: [
        { name: 'bar', shapes: [...bentBar('steel', corners), ...plates(420, 600, 125)], place: inBothHands },
        still(
          'bench',
          pad({ at: middle, turn: pitched(lean - 90) }, 240, 360),
          stand(add(middle, [0, -110, -60]), [230, 0, 0]),
        ),
      ],
      pose: curling,
    }
  },
}

export const benchLegPullIn: Motion = {
  timing: briskRep('Lean back, legs long', 'Pull the knees in', 'Knees at the chest', 'Reach out with control'),
  cues: { rectus_abdominis: [0.35, 0.9], external_oblique: [0.2, 0.5] },
  technique: [check('the feet stay off the floor', 'always', (figure) => figure.at('foot.L')[1], 300, 800)],
  stage: (skin) => ({
    props: [still('bench', flatBench([0, benchHeight, -90], 1100, true))],
    // The body is seated anew for each frame because trunk and legs move as well as the hips'
    // support. Thigh and knee close together: half way, the thigh is at 123 and the knee at 65.
    pose: (progress) =>
      seated(skin, benchHeight, {
        tilt: mix(-52, -42, progress),
        lumbar: mix(14, 24, progress),
        chest: 6,
        neck: 10,
        legs: freeLeg({
          from: 'room',
          forward: mix(96, 150, progress),
          out: -1,
          knee: mix(12, 118, progress),
          point: 20,
        }),
        arms: flatHand({ x: 330, z: -190, floor: benchHeight, fingersOut: 30, elbow: [0.3, 0, -1] }),
      }),
  }),
}
