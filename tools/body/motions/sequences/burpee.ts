/*
 * Strings squat, jump back, push-up, jump in and leap into one motion driven by the frame number
 * instead of the progress. The push-up is solved first and the rest hangs on it: its planted hands
 * fix where the feet stand, and a crouch is solved so that the arms reach those hands. Separate
 * builders then mix between standing, crouch, plank and tiptoe. Each stretch has to begin in the
 * pose where the one before ends, or the body would jump at the seam.
 */
import { clamp, hump, mix, smoothStep } from '../../math/numbers'
import { chain, pitched, toRoom } from '../../math/rotations'
import { track } from '../../math/tracks'
import { add, between, type Vec } from '../../math/vectors'
import { freeArm, mixArms } from '../../rig/arms'
import { onFoot, pelvisOver, type Footing } from '../../rig/legs'
import type { Pose, Trunk } from '../../rig/pose'
import { solve } from '../../rig/solve'
import { anchored, mixTrunks, torsoOf } from '../../rig/trunk'
import { ofSide } from '../../rig/figure'
import { check, hipsOffLine } from '../measures'
import type { Motion } from '../motion'
import { onToes, pushUps } from '../plank'

const [takeOff, touchDown] = [141, 149]
const shoulders: Vec = [0, 1436, 19]

const pushUpDepth = track({ 58: 0, 78: 1, 81: 1, 101: 0 })
/**
 * The arms reach 160 at frame 144 and hold it to 147, inside the flight from 141 to 149.
 */
const armsRaised = track({ 120: 10, 131: 45, 144: 160, 147: 160, 180: 0 })

export const burpeePushUp: Motion = {
  timing: {
    lastFrame: 190,
    phases: [
      [1, 0, 0, 'Stand tall'],
      [8, 0, 0, 'Squat, hands to the floor'],
      [38, 0, 0, 'Jump the feet back'],
      [54, 0, 0, 'Plank'],
      [58, 0, 0, 'Lower the chest'],
      [80, 1, 1, 'Push up'],
      [103, 0, 0, 'Jump the feet in'],
      [121, 0, 0, 'Drive up'],
      [takeOff, 0, 0, 'Jump'],
      [touchDown, 0, 0, 'Land softly'],
    ],
  },
  explosive: true,
  cues: {
    rectus_abdominis: { byPhase: [0.1, 0.1, 0.4, 0.6, 0.6, 0.6, 0.7, 0.3, 0.25, 0.25] },
    external_oblique: { byPhase: [0.1, 0.1, 0.3, 0.4, 0.4, 0.4, 0.5, 0.25, 0.2, 0.2] },
    pectoralis_major: { byPhase: [0, 0, 0.25, 0.3, 0.35, 0.85, 0.35, 0.1, 0, 0] },
    anterior_deltoid: { byPhase: [0, 0.05, 0.4, 0.4, 0.4, 0.65, 0.45, 0.2, 0.4, 0.2] },
    triceps_brachii: { byPhase: [0, 0, 0.3, 0.3, 0.35, 0.75, 0.4, 0.1, 0.1, 0] },
    quadriceps_femoris: { byPhase: [0.1, 0.2, 0.55, 0.25, 0.25, 0.25, 0.3, 0.9, 0.6, 0.7] },
    hamstrings: { byPhase: [0.05, 0.1, 0.3, 0.1, 0.1, 0.1, 0.2, 0.5, 0.4, 0.3] },
    gluteus_maximus: { byPhase: [0.1, 0.15, 0.5, 0.25, 0.25, 0.25, 0.25, 0.85, 0.6, 0.55] },
    gastrocnemius: { byPhase: [0.1, 0.1, 0.4, 0.2, 0.15, 0.15, 0.4, 0.4, 1, 0.7] },
  },
  technique: [
    check('the body is one line in the push-up', 'turn', hipsOffLine(), 0, 25),
    check('the feet leave the floor', 145, (figure, skin) => skin.lowest(figure, 'foot.L'), 60, 250),
  ],
  stage(skin) {
    const pushUp = pushUps(skin)
    const plank = pushUp.at(0)
    const hands = ofSide(plank.arms, 'L')
    // The standing feet are measured back from the solved hands, so they follow if the push-up's
    // hand position changes.
    const z = pushUp.handZ - 470
    const feet = (heel: number, lift = 0): Footing => ({ x: 125, z, toesOut: 6, heel, lift })
    const upright = (knee: number, heel: number, back: number, tilt: number): Trunk => ({
      pelvis: pelvisOver(feet(heel), knee, z + back),
      tilt,
      neck: -tilt / 2,
    })
    const standing = upright(6, 0, 28, 0)
    const onTiptoe = upright(24, 34, 85, 2)
    const landed = upright(62, 0, -70, 26)
    // Pelvis height is the unknown: it settles where the arms, with the elbows bent 16 degrees,
    // reach the hands planted for the push-up.
    const crouched = solve(
      [600],
      ([y]): Pose => ({
        pelvis: [0, y, z - 90],
        tilt: 56,
        lumbar: 32,
        chest: 14,
        neck: -24,
        arms: hands,
        legs: onFoot(feet(24)),
      }),
      (figure) => [figure.armExcess(16)],
    )
    const swinging = (forward: number) =>
      freeArm({
        from: 'room',
        forward,
        out: 10 * (1 - forward / 160),
        across: -forward / 8,
        rotate: -forward / 6,
        elbow: 14,
      })

    // Share 1 has to give the crouch: the extra backward shift of the hips fades out, the arms are
    // fully on the planted hands, and the heel reaches the 24 that the crouch was solved with.
    function lowered(share: number): Pose {
      const trunk = mixTrunks(standing, crouched, share)
      const arms = mixArms(swinging(34 * smoothStep(0, 0.5, share)), hands, smoothStep(0.3, 1, share))
      return {
        ...trunk,
        pelvis: add(trunk.pelvis, [0, 0, -70 * hump(share)]),
        arms,
        legs: onFoot(feet(24 * smoothStep(0.5, 1, share))),
      }
    }

    /** The shoulders stay over the hands while the hips hop up and the feet fly. */
    function kickedBack(share: number): Pose {
      const trunk = mixTrunks(crouched, plank, share)
      // Room positions of the shoulder point in crouch and plank; anchoring the trunk there keeps
      // the extra hip tilt from dragging the shoulders away.
      const over = between(toRoom(torsoOf(crouched).chest, shoulders), toRoom(torsoOf(plank).chest, shoulders), share)
      const hopping = anchored(
        { ...trunk, tilt: chain(trunk.tilt, pitched(27 * hump(share))) },
        shoulders,
        add(over, [0, -6 * hump(share), 0]),
      )
      const far = onToes(pushUp.top)
      // Ends on the plank's own footing so that the push-up can take over: x goes from 125 to 85,
      // z to 0, and the hump terms vanish.
      const flying = {
        x: mix(125, far.x, share),
        z: mix(z, 0, share),
        toesOut: 6 * (1 - share),
        heel: mix(24, far.heel ?? 0, share) + 22 * hump(share),
        lift: 130 * hump(share),
      }
      return { ...hopping, arms: hands, legs: onFoot(flying) }
    }

    function jumping(frame: number): Pose {
      const arms = swinging(armsRaised(frame))
      if (frame < takeOff) {
        // The power delays the rise: halfway, at frame 131, the share is about 0.29.
        const share = clamp((frame - 121) / (takeOff - 121), 0, 1) ** 1.8
        // The heels sink from 24 to 0 by a share of 0.4, stay down until 0.6, then rise to the 34
        // of tiptoe.
        const heel = 24 * (1 - smoothStep(0, 0.4, share)) + 34 * smoothStep(0.6, 1, share)
        return {
          // The chest comes up ahead of the hips.
          ...mixTrunks(crouched, onTiptoe, smoothStep(121, takeOff - 1, frame)),
          pelvis: between(crouched.pelvis, onTiptoe.pelvis, share),
          arms: mixArms(hands, arms, smoothStep(121, 133, frame)),
          legs: onFoot(feet(heel)),
        }
      }
      if (frame < touchDown) {
        // Pelvis and feet rise on the same curve, 95 against 82, so the legs stretch a little in
        // the air.
        const flight = hump((frame - takeOff) / (touchDown - takeOff))
        return {
          ...onTiptoe,
          pelvis: add(onTiptoe.pelvis, [0, 95 * flight, 0]),
          arms,
          legs: onFoot(feet(34, 82 * flight)),
        }
      }
      // Gives way fast and then slower: 0.75 at frame 154 and 1 from 159 on, so the landing is
      // complete before the rise to standing begins at 160.
      const given = 1 - (1 - clamp((frame - touchDown) / 10, 0, 1)) ** 2
      return {
        ...mixTrunks(mixTrunks(onTiptoe, landed, given), standing, smoothStep(160, 184, frame)),
        arms,
        legs: onFoot(feet(34 * (1 - given))),
      }
    }

    return {
      pose(_, frame) {
        // The seams meet: 38 is the crouch, 54 and 103 are the plank at depth 0, and the jump in
        // is back at the crouch by 119, before the drive up starts from it at 121.
        if (frame <= 38) return lowered(smoothStep(8, 38, frame))
        if (frame < 54) return kickedBack(smoothStep(38, 54, frame))
        if (frame <= 103) return pushUp.at(pushUpDepth(frame))
        return frame < 121 ? kickedBack(1 - smoothStep(103, 119, frame)) : jumping(frame)
      },
    }
  },
}
