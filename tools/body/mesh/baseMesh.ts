/*
 * Turns the source mesh into the body's base mesh. Points are scaled, set on the ground and drawn
 * towards the middle at the legs, then checked against the skeleton's rest positions. Only
 * afterwards are unused points dropped, weights gathered onto the kept joints and a few spots
 * smoothed.
 */
import { clamp, item } from '../math/numbers'
import { distance, mean, type Vec } from '../math/vectors'
import { jointIndex, jointNames, restOf } from '../rig/skeleton'
import type { SourceMesh } from './source'
import { neighboursOf, type Mesh } from './topology'

const height = 1800

/**
 * The shift fades with height: 46.2 mm at 80 and below, 24 mm at 450 and none from 850 up. Points
 * on the midline stay, as their sign is 0.
 */
function narrowStance([x, y, z]: Vec): Vec {
  return [x - Math.sign(x) * 0.06 * (850 - clamp(y, 80, 850)), y, z]
}

function smoothed(mesh: Mesh): Vec[] {
  const neighbours = neighboursOf(mesh)
  const points = [...mesh.points]
  const relax = (rounds: number, where: (point: Vec) => boolean, move: (point: Vec, around: Vec) => Vec) => {
    const chosen = points.flatMap((point, index) => (where(point) ? [index] : []))
    for (let round = 0; round < rounds; round++) {
      // All means are taken before any point moves, so the result does not depend on vertex order.
      const means = chosen.map((index) => mean(item(neighbours, index).map((next) => item(points, next))))
      chosen.forEach((index, at) => (points[index] = move(item(points, index), item(means, at))))
    }
  }
  const nipple = ([x, y, z]: Vec) => distance([Math.abs(x), y, z], [99, 1316, 136]) < 28
  const dimple = ([x, y, z]: Vec) => Math.abs(x) < 25 && z < 0 && y > 1110 && y < 1170
  const underShorts = ([x, y, z]: Vec) => Math.abs(x) < 45 && y > 870 && y < 1070 && (z < -30 || (z > 60 && y < 970))
  relax(
    30,
    (point) => nipple(point) || dimple(point),
    (_, around) => around,
  )
  // Only z changes, and only away from the body's middle: hollows fill while bulges stay.
  relax(40, underShorts, ([x, y, z], around) => [x, y, z < 0 ? Math.min(z, around[2]) : Math.max(z, around[2])])
  return points
}

function weightsOf(influences: SourceMesh['influences'][number]): number[] {
  const weights = jointNames.map(() => 0)
  for (const { weight, lineage } of influences) {
    // The lineage runs from the bone up through its ancestors, so weight goes to the nearest joint
    // that is kept. All toes are first folded into one: toe1-2.L is looked up as toe3-1.L.
    const names = lineage.map((name) => name.replace(/^toe\d-\d/, 'toe3-1'))
    const joint = jointIndex(names.find((name) => jointNames.includes(name)) ?? 'root')
    weights[joint] = item(weights, joint) + weight
  }
  return weights
}

/** The shaped body as quads: 1.80 m tall, soles at 0, bound to the joints that the skeleton keeps. */
export function baseMesh(source: SourceMesh): Mesh {
  // Markers and helper shapes belong to no chosen quad, so they must not affect the measured
  // height.
  const used = [...new Set(source.quads.flat())].sort((a, b) => a - b)
  const heights = used.map((index) => item(source.points, index)[1])
  const sole = Math.min(...heights)
  const factor = height / (Math.max(...heights) - sole)
  const placed = source.points.map(([x, y, z]) => narrowStance([x * factor, (y - sole) * factor, z * factor]))

  for (const name of ['head', 'upperarm01.L', 'wrist.L', 'finger3-3.L', 'lowerleg01.L', 'foot.L'] as const) {
    const marked = mean(source.markersOf(name).map((index) => item(placed, index)))
    // Written as a negation so that NaN, which a bone without markers produces, fails the check
    // too.
    if (!(distance(marked, restOf(name)) < 2)) {
      throw new Error(`The skeleton no longer fits the mesh: ${name} belongs at ${marked.map(Math.round).join(', ')}.`)
    }
  }

  // Maps source indices to places in the shortened list: with 3, 7 and 9 in use, 7 becomes 1.
  const renumbered = new Map(used.map((index, at) => [index, at]))
  const mesh = {
    points: used.map((index) => item(placed, index)),
    weights: used.map((index) => weightsOf(item(source.influences, index))),
    faces: source.quads.map((quad) => quad.map((corner) => renumbered.get(corner) ?? 0)),
  }
  return { ...mesh, points: smoothed(mesh) }
}
