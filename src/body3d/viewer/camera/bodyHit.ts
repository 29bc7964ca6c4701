import { type Camera, type Intersection, type Mesh, type Object3D, Raycaster, Vector2 } from 'three'
import { deepMuscleIds } from '../muscles/muscleCatalogue'
import { bodyMeshesOf, muscleChannel } from '../painting/muscleFields'

export type BodyHit = Intersection<Mesh>

/** The nearest point of the body under a point of the window. */
export function bodyHit(root: Object3D, camera: Camera, surface: DOMRect, x: number, y: number): BodyHit | undefined {
  const { left, top, width, height } = surface
  if (width < 1 || height < 1) return undefined
  const raycaster = new Raycaster()
  camera.updateMatrixWorld()
  raycaster.setFromCamera(new Vector2(((x - left) / width) * 2 - 1, 1 - ((y - top) / height) * 2), camera)
  return raycaster.intersectObjects<Mesh>(bodyMeshesOf(root), false)[0]
}

/** The region of one layer in which the hit lies deepest; a hit just outside a soft edge still counts. */
export function regionAt(
  { object, face, barycoord }: BodyHit,
  regionIds: readonly string[],
  deep: boolean,
  feather: number,
): string | undefined {
  if (!face || !barycoord) return undefined
  let best: string | undefined
  let threshold = -0.4 * feather
  regionIds.forEach((id, channel) => {
    if (deepMuscleIds.has(id) !== deep) return
    const { attribute, component } = muscleChannel(object.geometry, channel)
    const at = (vertex: number) => attribute.getComponent(vertex, component)
    const value = barycoord.x * at(face.a) + barycoord.y * at(face.b) + barycoord.z * at(face.c)
    if (value <= threshold) return
    threshold = value
    best = id
  })
  return best
}
