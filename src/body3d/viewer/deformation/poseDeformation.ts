/*
 * Moves the body's vertices on the processor for each time it is given. The pose of the clip
 * drives two things: the skinning of the surface and, through the regional controllers, a shared
 * array of coefficients. Each vertex then sums a short run of basis vectors weighted by those
 * coefficients, and the sum is turned with a joint and added to the skinned position. `load` joins
 * the body, the clip and the mesh and refuses pairs that don't match.
 */
import type { BufferGeometry, TypedArray } from 'three'
import type { GLTF } from 'three/addons/loaders/GLTFLoader.js'
import { z } from 'zod'
import type { Deformation } from './deformation'
import { accessorIndex, assetExtra, onlyMeshWith, parseContract, readAccessor } from './gltfData'
import { JointPoseClip } from './jointPoseClip'
import { matchPoseContracts } from './poseContract'
import { invalidController, PoseRegionSchema, RegionalController } from './regionalController'
import { readSkinBinding, vertexValues } from './skinBinding'
import { SkinnedSurface } from './skinnedSurface'

const PoseBodySchema = z.object({
  basis: accessorIndex,
  coefficientCount: z.int().nonnegative(),
  regions: z.array(z.unknown()),
})
const contractsDiffer = 'The pose body and motion contracts differ.'

/** Skins the body on the processor and adds corrective shapes that follow the pose. */
export class PoseDeformation implements Deformation {
  readonly variant = 'legacy'
  private readonly surface: SkinnedSurface
  /** For each vertex: its first basis vector, its first coefficient, the number of terms, the joint that turns them. */
  private readonly layout: Float32Array

  private constructor(
    geometry: BufferGeometry,
    private readonly pose: JointPoseClip,
    private readonly controllers: readonly RegionalController[],
    private readonly basis: TypedArray,
    private readonly coefficients: Float64Array,
  ) {
    const binding = readSkinBinding(geometry, {
      topology: 'Incomplete pose body topology.',
      influences: 'Incomplete native skin influences.',
    })
    // `false` leaves the linear part undivided, so weights that sum to less than 1 pull a vertex
    // towards the origin.
    this.surface = new SkinnedSurface(geometry, binding, false)
    this.layout = vertexValues(geometry.getAttribute('_pose_layout'))
  }

  static async load(body: GLTF, clip: GLTF): Promise<PoseDeformation | undefined> {
    const stored = assetExtra(body, 'poseDeformation')
    // Without pose data in either file there is nothing to do. With it in just one of them, the
    // contract check below fails.
    if (!stored && !assetExtra(clip, 'poseClip')) return undefined
    matchPoseContracts(stored, clip, contractsDiffer)
    const contract = parseContract(PoseBodySchema, stored, contractsDiffer)

    const read = (accessor: number) => readAccessor(body, accessor, 'Non-finite pose data.')
    const [pose, basis] = await Promise.all([JointPoseClip.load(body, clip, stored), read(contract.basis)])
    const mesh = onlyMeshWith(body.scene, '_pose_layout', 'Expected one connected pose body.')
    const controllers = await Promise.all(
      contract.regions.map(async (entry) => {
        const region = parseContract(PoseRegionSchema, entry, invalidController)
        // The controller looks up its joints in the loaded pose, so the pose has to be ready
        // before any region is built.
        return new RegionalController(region, await read(region.centers), await read(region.weights), pose)
      }),
    )
    // The vertices move without the geometry's bounds being computed anew, so culling by them
    // could hide a body that is in view.
    mesh.frustumCulled = false
    // The array starts at zero, and a coefficient that no region writes stays there and adds
    // nothing.
    return new PoseDeformation(mesh.geometry, pose, controllers, basis, new Float64Array(contract.coefficientCount))
  }

  update(time: number): void {
    const { pose, surface, layout, basis, coefficients } = this
    // The order matters: the controllers and the skinning both read the pose of this moment, and
    // `skin` overwrites the positions, so shifts can be added only after it.
    pose.update(time)
    for (const controller of this.controllers) controller.write(coefficients)
    surface.skin(pose)
    for (let vertex = 0; 4 * vertex < layout.length; vertex++) {
      const firstVector = layout[4 * vertex] ?? 0
      const firstCoefficient = layout[4 * vertex + 1] ?? 0
      let x = 0
      let y = 0
      let z = 0
      for (let term = 0; term < (layout[4 * vertex + 2] ?? 0); term++) {
        const coefficient = coefficients[firstCoefficient + term] ?? 0
        // Vectors and coefficients advance together: a vertex with first vector 1 and first
        // coefficient 1 pairs vector 2, at numbers 6 to 8, with coefficient 2.
        const at = 3 * (firstVector + term)
        x += coefficient * (basis[at] ?? 0)
        y += coefficient * (basis[at + 1] ?? 0)
        z += coefficient * (basis[at + 2] ?? 0)
      }
      // The shapes are stored for the body at rest, so the sum is turned the way the vertex's
      // joint has turned.
      surface.displace(vertex, x, y, z, pose.rotations, layout[4 * vertex + 3] ?? 0)
    }
    surface.finish()
  }
}
