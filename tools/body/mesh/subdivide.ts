/*
 * Joins each point's position and weights into one row, so that one mean smooths both. Every face
 * gets a centre and a flag for being divided; then its rim of corner and edge points is built and
 * cut into triangles. Points are made on demand by key, so faces that share a corner or an edge
 * also share its number.
 */
import { item } from '../math/numbers'
import { distance, pointAt } from '../math/vectors'
import { edgesOf, facesAround, meanOfRows, neighboursOf, type Face, type Mesh } from './topology'

/**
 * One Catmull-Clark step on the quads that have an edge over `longestEdge`; their neighbours are closed with fans.
 * Gives triangles, with the points numbered in the order of first use, which compresses best.
 */
export function subdivide(mesh: Mesh, longestEdge: number): Mesh {
  const rows = mesh.points.map((point, index) => [...point, ...item(mesh.weights, index)])
  const rowsOf = (corners: readonly number[]) => corners.map((corner) => item(rows, corner))
  const centres = mesh.faces.map((face) => meanOfRows(rowsOf(face)))
  const divided = mesh.faces.map((face) =>
    edgesOf(face).some(([a, b]) => distance(item(mesh.points, a), item(mesh.points, b)) > longestEdge),
  )
  const around = facesAround(mesh)
  const neighbours = neighboursOf(mesh)

  const result: number[][] = []
  const numbers = new Map<string, number>()
  const numbered = (key: string, row: () => number[]) => {
    // `row` runs only at the first use of a key; push returns the new length, so one less is the
    // index.
    const number = numbers.get(key) ?? result.push(row()) - 1
    numbers.set(key, number)
    return number
  }
  const cornerPoint = (corner: number) =>
    numbered(`corner ${corner}`, () => {
      const faces = item(around, corner)
      if (!faces.some((face) => divided[face])) return item(rows, corner)
      const ofFaces = meanOfRows(faces.map((face) => item(centres, face)))
      const ofNeighbours = meanOfRows(rowsOf(item(neighbours, corner)))
      // With four faces around it, the new corner is a quarter face centres, a quarter neighbours
      // and half itself.
      return item(rows, corner).map(
        (own, at) => (item(ofFaces, at) + item(ofNeighbours, at) + (faces.length - 2) * own) / faces.length,
      )
    })
  const edgePoints = (a: number, b: number) => {
    const faces = item(around, a).filter((face) => item(around, b).includes(face))
    // An edge with no divided face stays whole. Both of its faces get the same answer, so no crack
    // opens between them.
    if (!faces.some((face) => divided[face])) return []
    const row = () => meanOfRows([...rowsOf([a, b]), ...faces.map((face) => item(centres, face))])
    return [numbered(`edge ${Math.min(a, b)} ${Math.max(a, b)}`, row)]
  }
  const fan = (hub: number, rim: Face) => edgesOf(rim).map(([from, to]) => [hub, from, to])

  const faces = mesh.faces.flatMap((face, index) => {
    const rim = edgesOf(face).flatMap(([a, b]) => [cornerPoint(a), ...edgePoints(a, b)])
    // No edge was split, so the hub is itself a corner of the rim. The first and last triangles
    // would be flat and are dropped: a quad keeps two of four.
    if (rim.length === face.length) return fan(item(rim, 0), rim).slice(1, -1)
    return fan(
      numbered(`centre ${index}`, () => item(centres, index)),
      rim,
    )
  })
  return { points: result.map((row) => pointAt(row, 0)), weights: result.map((row) => row.slice(3)), faces }
}
