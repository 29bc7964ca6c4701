/*
 * Joins a joint pose and the residual curves into one deformation of the body mesh. Loading checks
 * that body and clip both carry a surface contract, reads pose and curves in parallel, and picks
 * skinning on the GPU or the CPU. Each update then passes the posed joints and the displacements
 * for the same time to that skinning.
 */
import type { WebGLProgramParametersWithUniforms, WebGLRenderer } from 'three'
import type { GLTF } from 'three/addons/loaders/GLTFLoader.js'
import { z } from 'zod'
import { CpuSurfaceSkinning } from './cpuSurfaceSkinning'
import type { Deformation } from './deformation'
import { accessorIndex, assetExtra, onlyMeshWith, parseContract, readAccessor } from './gltfData'
import { GpuSurfaceSkinning, rendersFloats } from './gpuSurfaceSkinning'
import { JointPoseClip } from './jointPoseClip'
import { SurfaceControlCurves } from './surfaceControlCurves'

const SurfaceBodySchema = z.object({ order: accessorIndex.nullish() })
const contractsDiffer = 'The body and surface motion contracts differ.'

/** Skins the body to a joint clip and adds the clip's residual displacements. */
export class SurfaceDeformation implements Deformation {
  private constructor(
    readonly pose: JointPoseClip,
    private readonly curves: SurfaceControlCurves,
    readonly skinning: GpuSurfaceSkinning | CpuSurfaceSkinning,
  ) {}

  /** Without a renderer that can draw into float targets, the mesh's own arrays are written. */
  static async load(body: GLTF, clip: GLTF, renderer?: WebGLRenderer): Promise<SurfaceDeformation | undefined> {
    const contract = assetExtra(body, 'surfaceBody')
    const motion = assetExtra(clip, 'surfaceClip')
    // A pair without any surface contract is no error: undefined tells the caller that this
    // deformation does not apply.
    if (!contract && !motion) return undefined
    if (!motion) throw new Error(contractsDiffer)
    // A clip contract without one on the body fails in this parse, with the same message as the
    // opposite case.
    const { order } = parseContract(SurfaceBodySchema, contract, contractsDiffer)

    const mesh = onlyMeshWith(body.scene, '_pose_volume', 'Expected one connected native body.')
    const { geometry } = mesh
    const vertexCount = geometry.getAttribute('position').count
    const [pose, curves] = await Promise.all([
      JointPoseClip.load(body, clip, contract),
      readAccessor(body, order).then((vertices) => SurfaceControlCurves.load(clip, vertices, vertexCount)),
    ])
    const carriesByDominantJoint = curves.version === 2
    const skinning =
      renderer && rendersFloats(renderer)
        ? new GpuSurfaceSkinning(renderer, geometry, pose.joints.length, carriesByDominantJoint)
        : new CpuSurfaceSkinning(geometry, carriesByDominantJoint)
    // three.js culls by the bounding sphere of the geometry, which is not refreshed here as the
    // vertices move, so a body still in view could vanish.
    mesh.frustumCulled = false
    return new SurfaceDeformation(pose, curves, skinning)
  }

  get mode(): 'gpu' | 'cpu' {
    return this.skinning.mode
  }

  get variant(): string {
    return this.mode
  }

  /**
   * The pose has to be updated first, since the skinning reads it in the next step.
   */
  update(time: number): void {
    this.pose.update(time)
    this.skinning.update(this.pose, this.curves.update(time))
  }

  compile(shader: WebGLProgramParametersWithUniforms): void {
    if (this.skinning.mode === 'gpu') this.skinning.compile(shader)
  }

  dispose(): void {
    if (this.skinning.mode === 'gpu') this.skinning.dispose()
  }
}
