import { type AnimationClip, AnimationMixer, type Material, type Object3D, SkinnedMesh } from 'three'
import type { Deformation } from '../deformation/deformation'
import { meshesOf } from '../deformation/gltfData'

export function releaseGraph(root: Object3D): void {
  const materials = new Set<Material>()
  for (const mesh of meshesOf(root)) {
    mesh.geometry.dispose()
    if (mesh instanceof SkinnedMesh) mesh.skeleton.dispose()
    for (const material of [mesh.material].flat()) materials.add(material)
  }
  for (const material of materials) material.dispose()
}

/** A loaded body with its equipment and what moves them. */
export class BodyModel {
  deformation: Deformation | undefined
  private mixer: AnimationMixer | undefined

  constructor(
    readonly root: Object3D,
    public animations: readonly AnimationClip[],
  ) {}

  startAnimation(): void {
    const [animation] = this.animations
    if (!animation) return
    this.mixer = new AnimationMixer(this.root)
    this.mixer.clipAction(animation).play()
    this.mixer.setTime(0)
  }

  pose(time: number): void {
    this.mixer?.setTime(time)
    this.deformation?.update(time)
  }

  dispose(): void {
    this.deformation?.dispose?.()
    this.mixer?.stopAllAction().uncacheRoot(this.root)
    this.root.removeFromParent()
    releaseGraph(this.root)
  }
}
