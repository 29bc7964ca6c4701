/*
 * Judges a take by its keys and the figures solved for them, without the played samples. Each
 * figure is tested for joint ranges, reach and balance, then neighbouring keys for speed, the two
 * ends for a clean loop, and finally the claims that the motion makes about its technique.
 */
import { item } from '../math/numbers'
import { normalised, turnBetween } from '../math/rotations'
import { distance } from '../math/vectors'
import type { Take } from '../motions/take'
import { ofSide, type Figure } from '../rig/figure'
import { jointNames, sides } from '../rig/skeleton'
import type { Findings } from './findings'

/** Degrees from the rest pose; elbow and knee from straight, the wrist from in line. */
const ranges = [
  ['elbow', 0, 150],
  ['knee', 0, 145],
  ['hip', -25, 135],
  ['ankle', -50, 40],
  ['toes', -10, 80],
  ['wristSideways', -30, 30],
  ['forearmTwist', -105, 75],
  ['upperArmTwist', -125, 60],
] as const

function checkFigure(figure: Figure, frame: number, found: Findings) {
  for (const side of sides) {
    for (const [joint, low, high] of ranges) found.within(`${joint} ${side}`, figure[side][joint], [low, high], frame)
    const arm = ofSide(figure.pose.arms, side)
    // Bending back by 60 passes in a loaded arm but is 30 too much in a free one.
    found.within(`wristBack ${side}`, figure[side].wristBack, [-60, arm.loaded ? 95 : 30], frame)
    found.atMost(`arm ${side} falls short by`, figure.armExcess(0, side), 0.5, frame)
    found.atMost(`leg ${side} falls short by`, figure.legExcess(0, side), 0.5, frame)
  }
  if (figure.pose.standing) {
    // Measured along Z from the midpoint between the ankles; a centre of mass even slightly behind
    // that point is a fault.
    const ankles = (figure.at('foot.L')[2] + figure.at('foot.R')[2]) / 2
    found.within('centre of mass ahead of the ankles', figure.centreOfMass()[2] - ankles, [0, 120], frame)
  }
}

export function checkJoints({ motion, skin, figures, keys, turnFrame }: Take, found: Findings) {
  const apart = (from: number, to: number, joint: number) =>
    turnBetween(normalised(item(item(keys, from).turns, joint)), normalised(item(item(keys, to).turns, joint)))
  const last = keys.length - 1

  figures.forEach((figure, index) => {
    checkFigure(figure, index + 1, found)
    // The first key has no predecessor and is compared with itself, which gives no turn.
    const turns = jointNames.map((_, joint) => apart(Math.max(0, index - 1), index, joint))
    // Only the fastest joint of a key is reported. As its name is part of the message, each joint
    // that leads at some key too fast gets its own entry.
    const fastest = Math.max(...turns)
    found.atMost(
      `${jointNames[turns.indexOf(fastest)]} turns in one frame`,
      fastest,
      motion.explosive ? 24 : 12,
      index + 1,
    )
  })
  // One number covers the shift of the root and the largest turn of a joint, since either would
  // show as a jump when the clip starts over. Distance and degrees can share it because the limit
  // is next to nothing.
  const seam = Math.max(
    distance(item(keys, 0).root, item(keys, last).root),
    ...jointNames.map((_, joint) => apart(0, last, joint)),
  )
  found.atMost('the last key differs from the first by', seam, 0.001, last + 1)

  for (const { claim, when, measure, within } of motion.technique) {
    // Resolves to a frame counted from 1 or to 'always', so a turn at frame 12 measures the figure
    // at index 11.
    const wanted = when === 'start' ? 1 : when === 'turn' ? turnFrame : when
    figures.forEach((figure, index) => {
      if (wanted === 'always' || wanted === index + 1) found.within(claim, measure(figure, skin), within, index + 1)
    })
  }
}
