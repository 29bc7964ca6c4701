import { chain, pitched, toRoom, UNTURNED, type Frame } from '../math/rotations'
import { between, distance, type Vec } from '../math/vectors'
import type { Figure } from '../rig/figure'
import { barRadius } from '../rig/hand'
import { sides, type Side } from '../rig/skeleton'
import { ball, bentBar, onBothSides, rod, type Prop, type Shape } from './shapes'

/** Level and square to the room, midway between the hands. */
export const inBothHands = (figure: Figure): Frame => ({
  at: between(figure.grip('L').at, figure.grip('R').at),
  turn: UNTURNED,
})

export function plates(collarX: number, end: number, radius: number): Shape[] {
  return onBothSides((side) => [
    rod('steel', side([collarX, 0, 0]), side([collarX + 25, 0, 0]), 36),
    rod('iron', side([collarX + 25, 0, 0]), side([collarX + 75, 0, 0]), radius),
    rod('steel', side([collarX + 75, 0, 0]), side([collarX + 100, 0, 0]), 38),
    rod('steel', side([collarX + 100, 0, 0]), side([end, 0, 0]), 25),
  ])
}

/** Lifts from the floor need the full plate of 225 mm radius; elsewhere a smaller one hides less. */
export function barbell(plateRadius = 170, halfLength = 1000): Prop {
  const shapes = [rod('steel', [-655, 0, 0], [655, 0, 0], barRadius), ...plates(655, halfLength, plateRadius)]
  return { name: 'barbell', shapes, place: inBothHands }
}

export function dumbbell(side: Side, radius = 54): Prop {
  const heads = onBothSides((end) => [
    rod('iron', end([72, 0, 0]), end([128, 0, 0]), radius),
    rod('steel', end([128, 0, 0]), end([134, 0, 0]), 22),
  ])
  const shapes = [rod('steel', [-72, 0, 0], [72, 0, 0], barRadius), ...heads]
  return { name: `dumbbell${side}`, shapes, place: (figure) => figure.grip(side) }
}

export const dumbbells = (radius?: number) => sides.map((side) => dumbbell(side, radius))

export const hornX = 76
/** In the kettlebell's frame, whose origin is the middle of the handle. */
const bellMiddle: Vec = [0, -188, 0]
const bellRadius = 86

/** From the bell of a kettlebell to a point; negative inside. */
export const fromBell = (kettlebell: Frame, point: Vec) => distance(toRoom(kettlebell, bellMiddle), point) - bellRadius

/** Hangs from the middle of its handle. */
export function kettlebell(place: NonNullable<Prop['place']>): Prop {
  const half: Vec[] = [
    [52, -142, 0],
    [hornX, -116, 0],
    [hornX, -18, 0],
    [58, 0, 0],
  ]
  const handle = [...half, ...half.map(([x, y, z]): Vec => [-x, y, z]).reverse()]
  return { name: 'kettlebell', shapes: [...bentBar('iron', handle), ball('iron', bellMiddle, bellRadius)], place }
}

/** Held in the left hand with the bell against the back of the forearm. */
export const rackedKettlebell = () =>
  kettlebell((figure) => {
    const { at, turn } = figure.grip('L')
    return { at, turn: chain(turn, pitched(-47)) }
  })
