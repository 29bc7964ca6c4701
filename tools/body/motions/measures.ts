// What the checks of technique measure, in millimetres and degrees.
import { toFrame } from '../math/rotations'
import { angleBetween, distance, DOWN, nearestOnSegment, sub, UP } from '../math/vectors'
import type { Figure } from '../rig/figure'
import { barRadius } from '../rig/hand'
import type { Part } from '../rig/parts'
import type { Skin } from '../rig/skin'
import type { Technique } from './motion'

export const check = (
  claim: string,
  when: Technique['when'],
  measure: Technique['measure'],
  low: number,
  high: number,
): Technique => ({
  claim,
  when,
  measure,
  within: [low, high],
})

export const trunkLean = (figure: Figure) => angleBetween(sub(figure.at('neck01'), figure.at('root')), UP)
export const upperArmRaise = (figure: Figure) =>
  angleBetween(sub(figure.at('lowerarm01.L'), figure.at('upperarm01.L')), DOWN)
export const forearmSlant = (figure: Figure) => angleBetween(sub(figure.at('wrist.L'), figure.at('lowerarm01.L')), UP)
export const shinSlant = (figure: Figure) => angleBetween(sub(figure.at('lowerleg01.L'), figure.at('foot.L')), UP)
export const hipAboveKnee = (figure: Figure) => figure.at('upperleg01.L')[1] - figure.at('lowerleg01.L')[1]
export const handAheadOfAnkle = (figure: Figure) => figure.grip('L').at[2] - figure.at('foot.L')[2]
/** Between the skin of the trunk and a bar that both hands hold level. */
export function barGap(figure: Figure, skin: Skin): number {
  const [, y, z] = figure.grip('L').at
  return skin.least(figure, 'trunk', (point) => Math.hypot(point[1] - y, point[2] - z)) - barRadius
}
/**
 * Between the right leg and the right palm that faces it. `alongArm` names further places, from the middle of the palm
 * towards the fingers, of which the nearest counts.
 */
export function palmGap(figure: Figure, skin: Skin, alongArm: readonly number[] = [0]): number {
  const palm = figure.grip('R')
  const least = (parts: readonly Part[], place: number, outOfPalm: 1 | -1) =>
    Math.min(
      ...parts.map((part) =>
        skin.least(figure, part, (point) => {
          const [x, y, z] = toFrame(palm, point)
          return Math.hypot(x, y - place) < 25 ? outOfPalm * z : Infinity
        }),
      ),
    )
  const gaps = alongArm.map(
    (place) => least(['thigh.R', 'knee.R', 'shin.R'], place, 1) + least(['hand.R', 'forearm.R'], place, -1),
  )
  return Math.min(...gaps)
}
export const elbowBend = (figure: Figure) => figure.L.elbow
export const kneeBend = (figure: Figure) => figure.L.knee

/** How far the pelvis lies off the line from the ankles, or the knees, to the base of the neck. */
export function hipsOffLine(from: 'foot' | 'lowerleg01' = 'foot') {
  return (figure: Figure) => {
    const [left, right] = [figure.at(`${from}.L`), figure.at(`${from}.R`)]
    const start = nearestOnSegment(figure.at('root'), left, right)
    return distance(figure.at('root'), nearestOnSegment(figure.at('root'), start, figure.at('neck01')))
  }
}
