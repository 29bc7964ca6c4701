/*
 * Works out which points of a mesh belong together and which way its surface faces. The neighbour
 * lists come from the edges of the faces, and patches are grown over such lists. The normals use
 * flat arrays instead, with three numbers per point and three indices per triangle, and add up raw
 * triangle normals before scaling them. No state is kept between calls.
 */
import { item } from '../math/numbers'
import type { Vec } from '../math/vectors'

export type Face = readonly number[]

export interface Mesh {
  readonly points: readonly Vec[]
  /** For each point, one weight for every joint of the skeleton. */
  readonly weights: readonly (readonly number[])[]
  readonly faces: readonly Face[]
}

export function edgesOf(face: Face): [from: number, to: number][] {
  // The remainder closes the loop: [4, 7, 9] gives 4-7, 7-9 and 9-4.
  return face.map((corner, index) => [corner, item(face, (index + 1) % face.length)])
}

export function neighboursOf({ points, faces }: Pick<Mesh, 'points' | 'faces'>): number[][] {
  // Sets, because two faces that share an edge both report it.
  const neighbours = points.map(() => new Set<number>())
  for (const [from, to] of faces.flatMap(edgesOf)) {
    item(neighbours, from).add(to)
    item(neighbours, to).add(from)
  }
  return neighbours.map((set) => [...set])
}

export function facesAround({ points, faces }: Pick<Mesh, 'points' | 'faces'>): number[][] {
  const around = points.map((): number[] => [])
  faces.forEach((face, index) => face.forEach((corner) => item(around, corner).push(index)))
  return around
}

/** The connected groups among the points that pass. */
export function patchesOf(neighbours: readonly (readonly number[])[], passes: (point: number) => boolean): number[][] {
  const seen = new Set<number>()
  const patches: number[][] = []
  for (let start = 0; start < neighbours.length; start++) {
    if (seen.has(start) || !passes(start)) continue
    const patch = [start]
    seen.add(start)
    // The loop also reaches points pushed while it runs, so the patch serves as its own queue.
    // Marking a point as seen when it is pushed keeps it from entering twice.
    for (const point of patch) {
      for (const next of item(neighbours, point)) {
        if (seen.has(next) || !passes(next)) continue
        seen.add(next)
        patch.push(next)
      }
    }
    patches.push(patch)
  }
  return patches
}

/** Unit normals, each face counting by its area. */
export function normalsOf(points: ArrayLike<number>, triangles: ArrayLike<number>): Float64Array {
  const normals = new Float64Array(points.length)
  const face = new Float64Array(3)
  for (let first = 0; first < triangles.length; first += 3) {
    faceNormal(points, triangles, first, face)
    for (let corner = 0; corner < 3; corner++) {
      const at = 3 * (triangles[first + corner] ?? 0)
      // The normal is added unscaled, since its length is what gives a larger face more say.
      for (let axis = 0; axis < 3; axis++) normals[at + axis] = (normals[at + axis] ?? 0) + (face[axis] ?? 0)
    }
  }
  for (let at = 0; at < normals.length; at += 3) {
    // A sum of length 0, as for a point in no triangle, is divided by 1 and stays zero instead of
    // becoming NaN.
    const size = Math.sqrt((normals[at] ?? 0) ** 2 + (normals[at + 1] ?? 0) ** 2 + (normals[at + 2] ?? 0) ** 2) || 1
    for (let axis = 0; axis < 3; axis++) normals[at + axis] = (normals[at + axis] ?? 0) / size
  }
  return normals
}

/** Writes the normal of the triangle whose corners start at `first`; its length is twice the area. */
export function faceNormal(points: ArrayLike<number>, triangles: ArrayLike<number>, first: number, into: Float64Array) {
  const a = 3 * (triangles[first] ?? 0)
  const b = 3 * (triangles[first + 1] ?? 0)
  const c = 3 * (triangles[first + 2] ?? 0)
  const ux = (points[b] ?? 0) - (points[a] ?? 0)
  const uy = (points[b + 1] ?? 0) - (points[a + 1] ?? 0)
  const uz = (points[b + 2] ?? 0) - (points[a + 2] ?? 0)
  const vx = (points[c] ?? 0) - (points[a] ?? 0)
  const vy = (points[c + 1] ?? 0) - (points[a + 1] ?? 0)
  const vz = (points[c + 2] ?? 0) - (points[a + 2] ?? 0)
  // The cross product of a-b and a-c, so the order of the corners sets the direction: (0,0,0),
  // (1,0,0), (0,1,0) gives (0,0,1).
  into[0] = uy * vz - uz * vy
  into[1] = uz * vx - ux * vz
  into[2] = ux * vy - uy * vx
}

export function nearestIndex(points: readonly Vec[], [x, y, z]: Vec): number {
  let nearest = 0
  let least = Infinity
  points.forEach((point, index) => {
    const squared = (point[0] - x) ** 2 + (point[1] - y) ** 2 + (point[2] - z) ** 2
    // On a tie the earlier point stays. An empty list gives 0, which is then no valid index.
    if (squared >= least) return
    least = squared
    nearest = index
  })
  return nearest
}

/**
 * The first row sets the width, so there must be at least one row and none may be shorter than the
 * first.
 */
export function meanOfRows(rows: readonly (readonly number[])[]): number[] {
  return item(rows, 0).map((_, column) => rows.reduce((sum, row) => sum + item(row, column), 0) / rows.length)
}
