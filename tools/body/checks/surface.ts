/*
 * Watches the skin for lost volume and for arms that sink into the body. The volume at rest is
 * measured once, when the check is made. Each sample then sorts the vertices of trunk and legs
 * into a new grid, where points of the forearms and hands look for their nearest neighbour.
 */
import { item } from '../math/numbers'
import { distance, dot, pointAt, sub, type Vec } from '../math/vectors'
import { faceNormal, normalsOf } from '../mesh/topology'
import { sides } from '../rig/skeleton'
import type { Skin } from '../rig/skin'
import type { Sample } from './contacts'
import type { Findings } from './findings'

function volumeOf(points: Float64Array, triangles: ArrayLike<number>): number {
  const normal = new Float64Array(3)
  let volume = 0
  for (let first = 0; first < triangles.length; first += 3) {
    faceNormal(points, triangles, first, normal)
    // Each triangle spans a tetrahedron with the origin, and this is its signed volume. On a
    // closed skin the parts outside cancel, so the sum does not depend on where the figure stands.
    volume += dot(pointAt(normal, 0), pointAt(points, triangles[first] ?? 0)) / 6
  }
  return volume
}

const cellSize = 40
/**
 * Packs three cell numbers into one key: the point (50, 90, 10) lies in cell (1, 2, 0) and gets 1
 * + 2 · 512 = 1025. Keys stay distinct while the points span fewer than 512 cells along X and
 * along Y.
 */
const cellOf = ([x, y, z]: Vec) =>
  Math.floor(x / cellSize) + 512 * Math.floor(y / cellSize) + 512 * 512 * Math.floor(z / cellSize)
const cellsAround = [-1, 0, 1].flatMap((x) =>
  [-1, 0, 1].flatMap((y) => [-1, 0, 1].map((z) => x + 512 * y + 512 * 512 * z)),
)

/** Gives a check that the body keeps its volume and that no forearm or hand passes into trunk or legs. */
export function surfaceCheck({ body, verticesOf }: Skin, found: Findings) {
  const volumeAtRest = volumeOf(body.points, body.triangles)
  const solid = [...new Set([...verticesOf('trunk'), ...verticesOf('legs')])]

  return ({ frame, points }: Sample) => {
    found.atMost('per cent of volume lost', 100 * (1 - volumeOf(points, body.triangles) / volumeAtRest), 8, frame)
    const normals = normalsOf(points, body.triangles)
    const grid = new Map<number, number[]>()
    for (const vertex of solid) {
      const cell = cellOf(pointAt(points, vertex))
      grid.set(cell, [...(grid.get(cell) ?? []), vertex])
    }
    const depthOf = (point: Vec) => {
      const near = cellsAround.flatMap((offset) => grid.get(cellOf(point) + offset) ?? [])
      if (near.length === 0) return 0
      const ways = near.map((vertex) => distance(point, pointAt(points, vertex)))
      const least = Math.min(...ways)
      const nearest = item(near, ways.indexOf(least))
      // Positive when the point lies behind the surface. The depth counts only if the way to the
      // vertex runs within about 45 degrees of its normal: at a distance of 10, a depth of 8
      // counts and one of 6 does not. Beyond one cell size the 27 cells searched may miss a nearer
      // vertex, hence that limit.
      const depth = dot(sub(pointAt(points, nearest), point), pointAt(normals, nearest))
      // Beside the open edge of the trunk, at the shoulder, the nearest vertex says nothing about inside and outside.
      return least < cellSize && depth > 0.7 * least ? depth : 0
    }
    for (const part of sides.flatMap((side) => [`forearm.${side}`, `hand.${side}`] as const)) {
      const probes = verticesOf(part).filter((_, index) => index % 5 === 0)
      found.atMost(
        `${part} in trunk or legs`,
        Math.max(...probes.map((vertex) => depthOf(pointAt(points, vertex)))),
        5,
        frame,
      )
    }
  }
}
