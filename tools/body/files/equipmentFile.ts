/*
 * Builds one GLB for a set of props, with a node and a mesh for each prop and a material for each
 * finish in use. Within a mesh, shapes of the same finish are merged into one primitive. Nodes
 * keep the order of the props.
 */
import { finishes, type Prop, type Shape } from '../equipment/shapes'
import { roundTo } from '../math/numbers'
import { glbWriter, inMetres, type GlbWriter } from './glb'

function primitiveOf(glb: GlbWriter, shapes: readonly Shape[], material: number) {
  const points: number[] = []
  const triangles: number[] = []
  for (const shape of shapes) {
    // Corners are shifted by the points gathered so far, so this must come before the shape's own
    // points are pushed. After a shape of 8 points, corner 2 of the next becomes 10.
    triangles.push(...shape.triangles.map((corner) => corner + points.length / 3))
    points.push(...shape.points.map((value) => roundTo(value, 8.192)))
  }
  const normals = shapes.flatMap((shape) => [...shape.normals].map((value) => roundTo(value, 1024)))
  return {
    attributes: {
      POSITION: glb.accessor(inMetres(points), 'VEC3', { use: 'attribute', bounded: true }),
      NORMAL: glb.accessor(Float32Array.from(normals), 'VEC3', { use: 'attribute' }),
    },
    indices: glb.accessor(Uint16Array.from(triangles), 'SCALAR', { use: 'indices' }),
    material,
  }
}

/** Holds no placements: those are the clip's, so that motions can share a file. */
export function equipmentFile(props: readonly Prop[]): Uint8Array {
  const glb = glbWriter()
  if (props.length === 0) return glb.finish({ nodes: [{ name: 'nothing' }] })
  // A finish's position here is its material number. With steel and iron in use, a prop of iron
  // alone gets a single primitive with material 1.
  const used = [...new Set(props.flatMap(({ shapes }) => shapes.map(({ finish }) => finish)))]
  return glb.finish({
    nodes: props.map(({ name }, mesh) => ({ name, mesh })),
    meshes: props.map(({ shapes }) => ({
      primitives: used.flatMap((finish, material) => {
        const finished = shapes.filter((shape) => shape.finish === finish)
        return finished.length > 0 ? [primitiveOf(glb, finished, material)] : []
      }),
    })),
    materials: used.map((finish) => ({
      name: finish,
      // The viewer has no surroundings to mirror, in which metal would look black.
      pbrMetallicRoughness: {
        baseColorFactor: [...finishes[finish], 1],
        metallicFactor: 0,
        roughnessFactor: finish === 'steel' ? 0.4 : 0.75,
      },
    })),
  })
}
