/*
 * Turns hand-placed outlines into signed distance fields over the skin, one for each muscle
 * region, and uses them to raise the surface. Outlines become dense loops on the mesh, and
 * vertices are measured against them and sorted into inside and outside. The same fields then feed
 * the relief and the checks that report regions that do not fit. Fields follow the order of
 * `anatomicalRegions`, so a field's index identifies its region.
 */
import { CatmullRomCurve3, Triangle, Vector3 } from 'three'
import { anatomicalRegions } from '@/body3d/assets/anatomicalRegions'
import { item, mix, smoothStep } from '../math/numbers'
import {
  along,
  between,
  cross,
  distance,
  dot,
  length,
  mirror,
  nearestOnSegment,
  pointAt,
  sub,
  type Vec,
} from '../math/vectors'
import { grooves, regionOutlines } from './outlines'
import { facesAround, nearestIndex, neighboursOf, normalsOf, patchesOf, type Mesh } from './topology'

const farthest = 50
/**
 * Within this distance of a loop the side is read from the geometry. Farther off the nearest
 * tangent says little, so the side spreads from neighbouring vertices.
 */
const band = 15

type Surface = Pick<Mesh, 'points' | 'faces'>

/** Outlines are laid over the skin freely: joined along mesh edges they could only zigzag. */
function lineOnSkin(mesh: Surface, around: number[][], through: readonly Vec[], closed: boolean): Vec[] {
  const vector = (point: Vec) => new Vector3(...point)
  const curve = new CatmullRomCurve3(through.map(vector), closed, 'centripetal')
  // Samples lie about 4 mm apart. A closed curve ends where it starts, so its first sample is
  // dropped to avoid a duplicate.
  const samples = curve.getSpacedPoints(Math.ceil(curve.getLength() / 4)).slice(closed ? 1 : 0)
  let line = samples.map((sample): Vec => {
    // Only the faces round the nearest vertex are tried, which spares a search of the whole mesh
    // for every sample.
    const candidates = item(around, nearestIndex(mesh.points, sample.toArray())).map((face) =>
      new Triangle(...item(mesh.faces, face).map((corner) => vector(item(mesh.points, corner)))).closestPointToPoint(
        sample,
        new Vector3(),
      ),
    )
    return candidates.reduce((a, b) => (a.distanceTo(sample) <= b.distanceTo(sample) ? a : b)).toArray()
  })
  // Three rounds of moving points halfway to the midpoint of their neighbours even out the loop.
  // Open lines are skipped because their ends lack a neighbour on one side.
  for (let round = 0; closed && round < 3; round++) {
    line = line.map((point, at, all) =>
      between(point, between(item(all, (at + 1) % all.length), item(all, (at + all.length - 1) % all.length))),
    )
  }
  return line
}

/**
 * The closest spot lies on one of the two segments that meet at the nearest loop point, so both
 * are tried. The tangent spans both and changes gradually from point to point.
 */
function nearestOnLoop(loop: readonly Vec[], point: Vec): { foot: Vec; tangent: Vec } {
  const index = nearestIndex(loop, point)
  const before = item(loop, (index + loop.length - 1) % loop.length)
  const after = item(loop, (index + 1) % loop.length)
  const first = nearestOnSegment(point, before, item(loop, index))
  const second = nearestOnSegment(point, item(loop, index), after)
  return { foot: distance(point, first) < distance(point, second) ? first : second, tangent: sub(after, before) }
}

function signedDistances(mesh: Surface, neighbours: number[][], normals: Float64Array, loop: Vec[]): number[] {
  const nearest = mesh.points.map((point) => nearestOnLoop(loop, point))
  const distances = mesh.points.map((point, vertex) => distance(point, item(nearest, vertex).foot))
  const signs = mesh.points.map((point, vertex): number => {
    if (item(distances, vertex) > band) return 0
    const { foot, tangent } = item(nearest, vertex)
    // The cross product lies along the skin and points to one side of the loop. Which side that is
    // depends on the direction in which the outline was drawn.
    return dot(sub(point, foot), cross(tangent, pointAt(normals, vertex))) < 0 ? -1 : 1
  })
  const patches = patchesOf(neighbours, (vertex) => signs[vertex] === 0).sort((a, b) => b.length - a.length)
  // Vertices in a patch still count 0 here, so only the signed ones along its rim vote.
  const votes = patches.map((patch) =>
    Math.sign(patch.flatMap((vertex) => item(neighbours, vertex)).reduce((sum, next) => sum + item(signs, next), 0)),
  )
  // The largest patch far from the loop is taken as the outside, which makes the drawing direction
  // irrelevant. This needs more vertices beyond the band outside the region than inside it.
  const outside = item(votes, 0)
  patches.forEach((patch, index) => patch.forEach((vertex) => (signs[vertex] = item(votes, index) || outside)))
  // A vertex 70 mm outside gets −50 and one 10 mm inside gets 10.
  return distances.map((way, vertex) => Math.min(way, farthest) * (signs[vertex] === outside ? -1 : 1))
}

/** For each region, every vertex's distance to its border: positive inside. */
export function regionFields(mesh: Surface): number[][] {
  const around = facesAround(mesh)
  const neighbours = neighboursOf(mesh)
  const normals = normalsOf(mesh.points.flat(), mesh.faces.flat())
  // The mesh is not exactly symmetric, so the right side copies the nearest mirrored vertex.
  const twins = mesh.points.map((point, vertex) => (point[0] < 0 ? nearestIndex(mesh.points, mirror(point)) : vertex))
  return anatomicalRegions.map(({ id }) => {
    const fields = regionOutlines[id].outlines.map((outline) =>
      signedDistances(mesh, neighbours, normals, lineOnSkin(mesh, around, outline, true)),
    )
    // The maximum joins a region's outlines: a vertex inside any of them is positive.
    return twins.map((twin) => Math.max(...fields.map((field) => item(field, twin))))
  })
}

/** Raises the muscles by 4 mm. */
export function withRelief(mesh: Surface, fields: readonly (readonly number[])[]): Vec[] {
  const around = facesAround(mesh)
  const neighbours = neighboursOf(mesh)
  const normals = normalsOf(mesh.points.flat(), mesh.faces.flat())
  const grooved = grooves.flatMap((groove) => lineOnSkin(mesh, around, groove, false))
  let heights = mesh.points.map(([x, y, z], vertex) => {
    // Folding x onto the left lets one set of grooves serve both sides.
    const onLeft: Vec = [Math.abs(x), y, z]
    const fromGroove = distance(onLeft, item(grooved, nearestIndex(grooved, onLeft)))
    const inside = Math.max(...fields.map((field) => item(field, vertex)))
    // The rise starts 4 mm outside the border and is full 20 mm inside it; a groove keeps a
    // quarter. At 8 mm inside, a vertex rises 2 mm, or 0.5 mm on a groove.
    return 4 * smoothStep(-4, 20, inside) * mix(0.25, 1, smoothStep(0, 16, fromGroove))
  })
  for (let round = 0; round < 2; round++) {
    // `all` is the previous round's list, so vertices already averaged do not influence the rest.
    heights = heights.map((own, vertex, all) => {
      const others = item(neighbours, vertex)
      return mix(own, others.reduce((sum, next) => sum + item(all, next), 0) / others.length, 0.5)
    })
  }
  return mesh.points.map((point, vertex) => along(point, pointAt(normals, vertex), item(heights, vertex)))
}

function areaCm2(mesh: Surface, field: readonly number[]): number {
  let area = 0
  for (const face of mesh.faces) {
    const corner = (index: number) => item(mesh.points, item(face, index))
    // A triangle on the border counts by its corners: two of three inside adds two thirds of its
    // area.
    const share = face.filter((vertex) => item(field, vertex) > 0).length / 3
    area += (share * length(cross(sub(corner(1), corner(0)), sub(corner(2), corner(0))))) / 2
  }
  return area / 100
}

/**
 * Returns one message for each failed check, so an empty list means that the regions fit.
 */
export function regionFaults(mesh: Surface, fields: readonly (readonly number[])[]): string[] {
  const neighbours = neighboursOf(mesh)
  return anatomicalRegions.flatMap(({ id }, channel) => {
    const field = item(fields, channel)
    const expected = regionOutlines[id]
    // Each outline should appear once on the left and once as its mirrored copy on the right.
    const pieces = patchesOf(neighbours, (vertex) => item(field, vertex) > 0).length
    const area = areaCm2(mesh, field)
    const overlaps = fields.some(
      (other) => other !== field && other.some((value, at) => Math.min(value, item(field, at)) > 0),
    )
    // A true distance changes by at most about 1 mm per mm, so a steeper slope reveals a jump.
    // Going from 10 to −10 between vertices 10 mm apart gives 2, over the limit of 1.1.
    const steepest = neighbours.reduce((worst, others, vertex) => {
      const slopes = others.map(
        (next) =>
          (item(field, vertex) - item(field, next)) / distance(item(mesh.points, vertex), item(mesh.points, next)),
      )
      return Math.max(worst, ...slopes)
    }, 0)
    return [
      ...(pieces === 2 * expected.outlines.length ? [] : [`${id} has ${pieces} pieces`]),
      ...(Math.abs(area / expected.areaCm2 - 1) <= 0.1 ? [] : [`${id} covers ${area.toFixed(0)} cm²`]),
      ...(overlaps ? [`${id} overlaps another region`] : []),
      ...(steepest <= 1.1 ? [] : [`${id} changes by ${steepest.toFixed(2)} mm per mm`]),
    ]
  })
}
