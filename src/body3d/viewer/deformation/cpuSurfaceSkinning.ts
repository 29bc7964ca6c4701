/*
 * Skins a mesh on the CPU. Each `update` has the surface apply the pose, then displaces the
 * vertices that have a residual, and calls `finish` last. The constructor settles whether
 * displacements use the rotation of a vertex's strongest joint or its blended one.
 */
import type { BufferGeometry } from 'three'
import type { SkinPose } from './jointPoseClip'
import { influencesPerVertex, readSkinBinding, type SkinBinding } from './skinBinding'
import { SkinnedSurface } from './skinnedSurface'

/**
 * The strict comparison keeps the earlier slot on a tie: weights 0.2, 0.4, 0.4 select the second.
 */
function dominantJoints({ joints, weights, vertexCount }: SkinBinding): Uint16Array {
  return new Uint16Array(vertexCount).map((_, vertex) => {
    let strongest = vertex * influencesPerVertex
    for (let slot = strongest + 1; slot < (vertex + 1) * influencesPerVertex; slot++) {
      if ((weights[slot] ?? 0) > (weights[strongest] ?? 0)) strongest = slot
    }
    return joints[strongest] ?? 0
  })
}

/** Surface skinning into the mesh's own arrays, for devices that cannot render into float targets. */
export class CpuSurfaceSkinning {
  readonly mode = 'cpu'
  private readonly surface: SkinnedSurface
  private readonly carriers: Uint16Array | undefined

  constructor(geometry: BufferGeometry, carriesByDominantJoint: boolean) {
    const binding = readSkinBinding(geometry, {
      topology: 'Incomplete native surface.',
      influences: 'Incomplete native influences.',
    })
    this.surface = new SkinnedSurface(geometry, binding, true)
    this.carriers = carriesByDominantJoint ? dominantJoints(binding) : undefined
  }

  update(pose: SkinPose, residual: Float32Array): void {
    const { surface, carriers } = this
    surface.skin(pose)
    for (let vertex = 0; 3 * vertex < residual.length; vertex++) {
      const x = residual[3 * vertex] ?? 0
      const y = residual[3 * vertex + 1] ?? 0
      const z = residual[3 * vertex + 2] ?? 0
      if (x === 0 && y === 0 && z === 0) continue
      // The last argument indexes the rotations passed before it: a joint number for
      // `pose.rotations`, a vertex number for `blendedRotations`.
      if (carriers) surface.displace(vertex, x, y, z, pose.rotations, carriers[vertex] ?? 0)
      else surface.displace(vertex, x, y, z, surface.blendedRotations, vertex)
    }
    surface.finish()
  }
}
