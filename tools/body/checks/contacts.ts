/*
 * Checks that the skin neither sinks into floor or equipment nor lifts off or slides on what
 * carries it. For each sample the clearance pass fills two arrays, the gap from each vertex to its
 * nearest surface and the prop which that surface belongs to. The support and sliding checks read
 * these arrays, so the clearance pass has to run first. Anchors carry over from one sample to the
 * next, which is why the samples must come in playing order.
 */
import type { Placement, Shape } from '../equipment/shapes'
import { indices, item } from '../math/numbers'
import type { Frame } from '../math/rotations'
import { boxAround, distance, pointAt, type Box, type Vec } from '../math/vectors'
import { placed, unplaced, type Take } from '../motions/take'
import { gripFrame, ofSide, type Figure } from '../rig/figure'
import { barRadius } from '../rig/hand'
import type { Part } from '../rig/parts'
import { joints, sides } from '../rig/skeleton'
import type { Findings } from './findings'

/**
 * `frame` counts from 1 and may lie between two keys; `placements` follows the order of the take's
 * props.
 */
export interface Sample {
  readonly frame: number
  readonly frames: readonly Frame[]
  readonly placements: readonly Placement[]
  readonly points: Float64Array
}

const touching = 4
/**
 * Finger joints keep only what follows their last dot, so those with the same ending share one
 * entry in the findings.
 */
const names = joints.map(({ name }) => name.replace(/^finger.*\./, 'finger.'))
const axes = [0, 1, 2] as const

/**
 * Boxes up to 8 apart still count as overlapping, because the support and sliding checks need the
 * gap of a near miss too.
 */
function overlap(a: Box, b: Box): boolean {
  return axes.every((axis) => a.min[axis] <= b.max[axis] + 2 * touching && b.min[axis] <= a.max[axis] + 2 * touching)
}

function placedBox({ min, max }: Box, placement: Placement): Box {
  // The three bits choose between min and max on X, Y and Z: 5 is binary 101 and gives max X, min
  // Y, max Z. All eight corners are needed, since turning the box can make any of them the extreme
  // one.
  const corner = (bits: number): Vec => [
    (bits & 1 ? max : min)[0],
    (bits & 2 ? max : min)[1],
    (bits & 4 ? max : min)[2],
  ]
  return boxAround(indices(8).flatMap((bits) => placed(placement, corner(bits))))
}

function boxOf(points: Float64Array, vertices: readonly number[]): Box {
  // With a sign of −1 this finds the largest negated coordinate and flips it back, which is the
  // minimum. Without vertices the box is inverted and infinite, so it overlaps nothing and is not
  // in the floor.
  const extreme = (axis: number, sign: number) => {
    let most = -Infinity
    for (const vertex of vertices) most = Math.max(most, sign * (points[3 * vertex + axis] ?? 0))
    return sign * most
  }
  return { min: [extreme(0, -1), extreme(1, -1), extreme(2, -1)], max: [extreme(0, 1), extreme(1, 1), extreme(2, 1)] }
}

function plantedParts(figure: Figure): Part[] {
  return sides.flatMap((side): Part[] => [
    ...(figure.limbs[side].leg.planted ? [`foot.${side}` as const] : []),
    ...(ofSide(figure.pose.arms, side).planted ? [`hand.${side}` as const] : []),
  ])
}

/** Gives a check of floor and equipment against the skin, to be called with the samples of a take in order. */
export function contactCheck({ skin, props, figures }: Take, found: Findings) {
  const vertices = indices(skin.body.volume.length)
  // The first of a vertex's eight joint slots decides its group, so no vertex is tested in two
  // groups.
  const groups = joints.map((_, joint) => vertices.filter((vertex) => skin.body.joints[8 * vertex] === joint))
  const hands = new Set(sides.flatMap((side) => skin.verticesOf(`hand.${side}`)))
  const solids = props.flatMap(({ name, shapes }, prop) =>
    shapes.map((shape) => ({ name, prop, shape, box: boxAround(shape.points) })),
  )
  let anchors = new Map<number, { at: Vec; rolled: boolean }>()

  // Depth measured from vertices cannot exceed a bar's radius, so the limits for bars stay below it.
  const allowedDepth = (shape: Shape, vertex: number) => (shape.finish === 'pad' ? 15 : hands.has(vertex) ? 11 : 6)

  // How far each vertex is from what is nearest, and the prop that this belongs to (−1 for the floor).
  const gaps = new Float64Array(vertices.length)
  const supports = new Int8Array(vertices.length)

  function checkClearances({ frame, points, placements }: Sample) {
    // The floor is the plane y = 0, so the height of a vertex is its first gap; equipment can only
    // lower it.
    for (let vertex = 0; vertex < gaps.length; vertex++) gaps[vertex] = points[3 * vertex + 1] ?? 0
    supports.fill(-1)
    const boxes = groups.map((group) => boxOf(points, group))
    boxes.forEach(
      ({ min }, joint) => min[1] < 0 && found.atMost(`${item(names, joint)} in the floor`, -min[1], touching, frame),
    )
    for (const { name, prop, shape, box } of solids) {
      const placement = item(placements, prop)
      const inRoom = placedBox(box, placement)
      for (const group of groups.filter((_, joint) => overlap(item(boxes, joint), inRoom))) {
        for (const vertex of group) {
          const gap = shape.distance(unplaced(placement, pointAt(points, vertex)))
          // Only a nearer surface takes over: a vertex 3 above the floor and 1 from a pad ends
          // with a gap of 1 and the pad as its support.
          if (gap >= item(gaps, vertex)) continue
          gaps[vertex] = gap
          supports[vertex] = prop
          const allowed = allowedDepth(shape, vertex)
          if (-gap <= allowed) continue
          found.atMost(
            `${name} (${shape.finish}) in ${item(names, item(skin.body.joints, 8 * vertex))}`,
            -gap,
            allowed,
            frame,
          )
        }
      }
    }
  }

  function checkGrips({ frame, frames, placements }: Sample, before: Figure, after: Figure) {
    for (const side of sides) {
      // Between two keys a hand counts only if it grips fully at both, since a bar need not be in
      // place while the hand opens or closes.
      if ([before, after].some(({ pose }) => ofSide(pose.arms, side).fingers.grip !== 1)) continue
      const { at } = gripFrame(frames, side)
      // Adding the radius turns the distance from a bar's surface into that from its axis, away
      // from the bar's ends. With no handle at all the minimum is Infinity, which is reported.
      const ways = solids
        .filter(({ shape }) => shape.handle)
        .map(({ shape, prop }) => shape.distance(unplaced(item(placements, prop), at)) + barRadius)
      found.atMost(`bar from its place in hand ${side}`, Math.min(...ways), 2, frame)
    }
  }

  return (sample: Sample) => {
    const { frame, points, placements } = sample
    // Frames count from 1, figures from 0. Frame 3 gives the same figure twice, whereas 2.5 gives
    // indices 1 and 2, and below only parts that are planted or resting in both are held to it.
    const [before, after] = [item(figures, Math.floor(frame) - 1), item(figures, Math.ceil(frame) - 1)]
    checkClearances(sample)
    checkGrips(sample, before, after)

    const planted = plantedParts(before).filter((part) => plantedParts(after).includes(part))
    const resting = before.pose.rests?.filter((part) => after.pose.rests?.includes(part)) ?? []
    for (const part of [...planted, ...resting]) {
      // The closest vertex speaks for the whole part, so a foot on its toes is still supported.
      const gap = skin.verticesOf(part).reduce((least, vertex) => Math.min(least, item(gaps, vertex)), Infinity)
      found.atMost(`${part} above its support`, gap, touching, frame)
    }

    const stillTouching: typeof anchors = new Map()
    for (const part of planted) {
      const rolling = part.startsWith('foot') && Math.abs(after[part.endsWith('L') ? 'L' : 'R'].toes) > 0.01
      for (const vertex of skin.verticesOf(part).filter((candidate) => item(gaps, candidate) < 1)) {
        const support = placements[item(supports, vertex)]
        // On a prop the point is kept in the prop's own space, so a hand that travels with a
        // moving bar does not slide. A support of −1 finds no placement and leaves the point in
        // the room.
        const at = support ? unplaced(support, pointAt(points, vertex)) : pointAt(points, vertex)
        // A new contact is its own anchor and starts with a slide of 0. Once the foot has rolled
        // over its toes, the wider limit of 10 stays with the anchor for as long as the contact
        // lasts.
        const anchor = anchors.get(vertex) ?? { at, rolled: false }
        anchor.rolled ||= rolling
        stillTouching.set(vertex, anchor)
        found.atMost(`${part} slides`, distance(at, anchor.at), anchor.rolled ? 10 : 2, frame)
      }
    }
    // Vertices that have lifted off drop out here and get a fresh anchor when they land again.
    anchors = stillTouching
  }
}
