/*
 * Collects what skinning needs from a geometry's attributes into flat arrays with a fixed number
 * of values a vertex. `readSkinBinding` checks that the attributes exist and `vertexValues` copies
 * them, so later changes to the geometry don't reach the binding.
 */
import type { BufferGeometry } from 'three'
import type { VertexAttribute } from './gltfData'

export const influencesPerVertex = 8

/** How a mesh at rest hangs on the skeleton. */
export interface SkinBinding {
  readonly vertexCount: number
  readonly rest: Float32Array
  /** For each vertex, 0 for linear and 1 for dual-quaternion skinning. */
  readonly volume: Float32Array
  /**
   * Eight joint indices a vertex, in the same slots as their weights: vertex 2 owns slots 16 to
   * 23.
   */
  readonly joints: Float32Array
  readonly weights: Float32Array
  readonly triangles: Uint32Array
}

/** The values of several attributes, side by side for each vertex. */
export function vertexValues(...attributes: VertexAttribute[]): Float32Array {
  // The first attribute sets the vertex count for all of them.
  const count = attributes[0]?.count ?? 0
  const values = new Float32Array(count * attributes.reduce((width, { itemSize }) => width + itemSize, 0))
  let next = 0
  for (let vertex = 0; vertex < count; vertex++) {
    for (const attribute of attributes) {
      // `getComponent` resolves interleaving and turns normalised integers into fractions, which a
      // copy of the raw array would not.
      for (let part = 0; part < attribute.itemSize; part++) values[next++] = attribute.getComponent(vertex, part)
    }
  }
  return values
}

export function readSkinBinding(
  geometry: BufferGeometry,
  failures: { readonly topology: string; readonly influences: string },
): SkinBinding {
  const { position, _pose_volume, _pose_joints0, _pose_joints1, _pose_weights0, _pose_weights1 } = geometry.attributes
  if (!position || !_pose_volume || !geometry.index) throw new Error(failures.topology)
  if (!_pose_joints0 || !_pose_joints1 || !_pose_weights0 || !_pose_weights1) throw new Error(failures.influences)
  return {
    vertexCount: position.count,
    rest: vertexValues(position),
    volume: vertexValues(_pose_volume),
    joints: vertexValues(_pose_joints0, _pose_joints1),
    weights: vertexValues(_pose_weights0, _pose_weights1),
    triangles: new Uint32Array(geometry.index.array),
  }
}
