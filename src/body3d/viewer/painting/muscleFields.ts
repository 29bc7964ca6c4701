import { BufferAttribute, type BufferGeometry, type Mesh, type Object3D } from 'three'
import { meshesOf, type VertexAttribute } from '../deformation/gltfData'

// Region n owns channel n: component n mod 4 of the attribute `_muscle` + floor(n / 4). A channel holds each vertex's
// distance to the region's border in metres, positive inside.
export const channelsPerGroup = 4
export const largestGroupCount = 8
export const farOutside = -1

export const groupCountFor = (regionCount: number): number => Math.ceil(regionCount / channelsPerGroup)

export const isBodyMesh = ({ geometry }: Mesh): boolean => geometry.hasAttribute('_muscle0')
export const bodyMeshesOf = (root: Object3D): Mesh[] => meshesOf(root).filter(isBodyMesh)

/** A group that the geometry lacks is created with every vertex outside its regions. */
export function muscleGroup(geometry: BufferGeometry, group: number): VertexAttribute {
  const name = `_muscle${group}`
  if (!geometry.hasAttribute(name)) {
    const values = new Float32Array(channelsPerGroup * geometry.getAttribute('position').count).fill(farOutside)
    geometry.setAttribute(name, new BufferAttribute(values, channelsPerGroup))
  }
  return geometry.getAttribute(name)
}

export function muscleChannel(geometry: BufferGeometry, channel: number) {
  return {
    attribute: muscleGroup(geometry, Math.floor(channel / channelsPerGroup)),
    component: channel % channelsPerGroup,
  }
}
