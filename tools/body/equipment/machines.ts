/*
 * Builds parts of training machines, some still and some driven by the figure. Still shapes are
 * laid out once in the room, while moving ones have a `place` function that reads the figure at
 * each frame. The cable station builds on the weight stack and turns the cable that is pulled out
 * into the lift of the plates.
 */
import { indices } from '../math/numbers'
import { pitched, toRoom, UNTURNED, yawed, type Frame } from '../math/rotations'
import { distance, type Vec } from '../math/vectors'
import type { Figure } from '../rig/figure'
import { barRadius } from '../rig/hand'
import { still } from './furniture'
import { beam, block, line, onBothSides, rod, type Prop, type Shape } from './shapes'

const plateHeight = 32
const stackBottom = 90

/** A tower of plates, of which the upper six rise by `lifted`. It faces along Z, or along X when `sideOn`. */
export function weightStack(
  x: number,
  z: number,
  height: number,
  lifted: (figure: Figure) => number,
  sideOn = false,
): Prop[] {
  const base: Frame = { at: [x, 0, z], turn: sideOn ? yawed(90) : UNTURNED }
  const at = (point: Vec) => toRoom(base, point)
  // The 0.5 puts each block in the middle of its slot: plate 0 is centred at 90 + 16 = 106. Blocks
  // are 3 lower than their slot, which leaves a visible gap between plates.
  const plates = (from: number, count: number) =>
    indices(count).map((plate) =>
      block(
        'iron',
        at([0, stackBottom + (from + plate + 0.5) * plateHeight, 0]),
        [250, plateHeight - 3, 100],
        base.turn,
      ),
    )
  // Points are mirrored in the tower's own frame and only then taken to the room; the other way
  // round, a tower off the middle would be torn in two.
  const tower = onBothSides((side) => [
    beam(at(side([180, 50, 0])), at(side([180, height - 25, 0]))),
    beam(at(side([180, 25, -220])), at(side([180, 25, 220]))),
    rod('steel', at(side([75, stackBottom, 0])), at(side([75, height, 0])), 8),
  ])
  // The cable ends on the 7 still and 6 rising plates, at 90 + 13 · 32 = 506 plus the lift, so the
  // 13 must follow the counts below.
  const top = (figure: Figure) => at([0, stackBottom + 13 * plateHeight + lifted(figure), 0])
  // The rising plates are already built at their height in the room, so their placement adds
  // nothing but the lift.
  return [
    still(
      'tower',
      tower,
      beam(at([-205, height, 0]), at([205, height, 0])),
      beam(at([-155, 65, 0]), at([155, 65, 0])),
      plates(0, 7),
    ),
    { name: 'plates', shapes: plates(7, 6), place: (figure) => ({ at: [0, lifted(figure), 0], turn: UNTURNED }) },
    line('stackCable', 'iron', 4, (figure) => [at([0, height, 0]), top(figure)]),
  ]
}

/** A cable from a pulley to the handle, and the stack that it lifts by half of what is pulled out. */
export function cableStation(
  pulley: Vec,
  towerZ: number,
  height: number,
  hook: (figure: Figure) => Vec,
  atRest: Figure,
): Prop[] {
  // Measured against the figure at rest, where it is 0. If the hook goes from 800 to 1100 away
  // from the pulley, 300 is pulled out and the plates stand at 15 + 150 = 165.
  const pulledOut = (figure: Figure) => distance(pulley, hook(figure)) - distance(pulley, hook(atRest))
  const [, y, z] = pulley
  // A pulley within 200 of the tower's top hangs from a boom; a lower one sits on a post from the
  // floor.
  const overhead = y > height - 200
  const arm = overhead
    ? [beam([0, height, towerZ - 25], [0, height, z - 20]), beam([0, height, z + 45], [0, y, z + 45], 22)]
    : [beam([0, 25, z + 45], [0, y, z + 45], 22)]
  return [
    ...weightStack(0, towerZ, height, (figure) => 15 + pulledOut(figure) / 2),
    still('pulley', arm, rod('steel', [-14, y, z + 45], [14, y, z + 45], 46)),
    line('cable', 'iron', 4, (figure) => [pulley, hook(figure)]),
  ]
}

export const roller = (y: number, z: number, radius = 50) => rod('pad', [-230, y, z], [230, y, z], radius)

/**
 * The point is the left handle's; the right one is its mirror image, and the crossbar behind the
 * seat joins them.
 */
export function seatHandles([x, y, z]: Vec): Shape[] {
  return [
    ...onBothSides((side) => [rod('iron', side([x, y, z - 110]), side([x, y, z + 90]), barRadius)]),
    beam([-x - 15, y, z - 125], [x + 15, y, z - 125], 32),
  ]
}

/** Turns about the axis of the knees and carries a roller `ahead` of the lower shins. */
export function legLever(knee: Vec, ahead: number, shinSlant: (figure: Figure) => number): Prop {
  // The shapes are laid out with the axis of the knees as origin and the shins hanging down, so
  // that the pitch in `place` swings the lever about the knees.
  return {
    name: 'lever',
    shapes: [
      rod('steel', [-330, 0, 0], [-240, 0, 0], 45),
      beam([-265, 0, 0], [-265, -385, ahead], 40),
      rod('steel', [-265, -370, ahead], [236, -370, ahead], 12),
      roller(-370, ahead),
    ],
    place: (figure) => ({ at: [0, knee[1], knee[2]], turn: pitched(shinSlant(figure)) }),
  }
}
