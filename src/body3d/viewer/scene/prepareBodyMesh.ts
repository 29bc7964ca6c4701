import { Box3, BufferAttribute, type BufferGeometry, type Mesh, SkinnedMesh, Sphere, Vector3 } from 'three'
import { inputLayer } from '../camera/pixelProbe'
import type { Deformation } from '../deformation/deformation'
import type { VertexAttribute } from '../deformation/gltfData'
import { LocalDeformation } from '../deformation/localDeformation'
import { vertexValues } from '../deformation/skinBinding'
import { anatomyMaterial } from '../painting/anatomyMaterial'
import { groupCountFor, muscleGroup } from '../painting/muscleFields'
import type { RegionPaint } from '../painting/regionPaint'

const boxOf = (attribute: VertexAttribute) => new Box3().setFromArray(vertexValues(attribute))

/** The rest shape, grown by the farthest that all morph targets together can move a vertex. */
function setBounds(geometry: BufferGeometry): void {
  const box = boxOf(geometry.getAttribute('position'))
  const reach = new Vector3()
  for (const { min, max } of geometry.morphAttributes.position?.map(boxOf) ?? []) reach.add(max.max(min.negate()))
  geometry.boundingBox = box.expandByVector(reach)
  geometry.boundingSphere = box.getBoundingSphere(new Sphere())
}

export function prepareBodyMesh(
  mesh: Mesh,
  paint: RegionPaint,
  canvas: HTMLCanvasElement,
  deformation: Deformation | undefined,
): void {
  const { geometry } = mesh
  if (mesh instanceof SkinnedMesh) mesh.frustumCulled = false
  if (deformation instanceof LocalDeformation) {
    const layout = geometry.getAttribute('_deformation')
    if (!(layout instanceof BufferAttribute)) throw new Error('The body deformation layout is unavailable.')
    deformation.validateLayout(layout, geometry.getAttribute('position').count)
  }
  // The GPU reads a missing attribute as (0, 0, 0, 1), which would paint the whole body.
  for (let group = 0; group < groupCountFor(paint.regionIds.length); group++) muscleGroup(geometry, group)
  setBounds(geometry)

  for (const material of [mesh.material].flat()) material.dispose()
  mesh.material = anatomyMaterial(mesh, paint, canvas, deformation)
  mesh.layers.enable(inputLayer)
}
