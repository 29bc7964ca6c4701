/*
 * Gives a still body the regions that its file lacks. Vertices are projected straight onto a front
 * and a back map, their distance to the region's outlines is measured in metres, and the larger of
 * the two results goes into the region's muscle channel. Channels follow the order of
 * `projectionRegions` from `firstChannel` on, so the caller's list of region ids must continue in
 * that same order.
 */
import { Box3, type BufferGeometry, Vector3 } from 'three'
import { bodyRegionsById, type BodyView } from '@/contract/records/muscles'
import { bodyProjectionAtlas } from '../../assets/bodyMapProjections'
import { vertexValues } from '../deformation/skinBinding'
import { farOutside, muscleChannel } from './muscleFields'
import { projectionDistance, rowsNear } from './outlineDistance'
import { projectionOutlines } from './projectionOutlines'

/** The regions that the body file lacks: they are drawn on flat maps of its front and back. */
export const projectionRegions = Object.values(bodyRegionsById).filter(({ source }) => source === 'projection')

/** Keeps a map from painting the far side of the body. */
const capFor = (facing: number) => 0.04 * facing + 0.004

export function bakeProjectionFields(geometry: BufferGeometry, firstChannel: number, bodyDigest: string): void {
  const { characterSha256, width, height } = bodyProjectionAtlas
  // The maps fit only the character they were drawn from; on another body the outlines would land
  // on the wrong places.
  if (bodyDigest !== characterSha256) throw new Error('The anatomical projections need review for this body version.')

  const positions = vertexValues(geometry.getAttribute('position'))
  const normals = vertexValues(geometry.getAttribute('normal'))
  const box = new Box3().setFromArray(positions)
  const size = box.getSize(new Vector3())
  const centre = box.getCenter(new Vector3())
  // The body fits the map with 6% to spare, by whichever side is tighter. On a map of 384 by 480,
  // a body 1.8 m tall and 0.6 m wide is bound by its height: 1.8 * 1.06 / 480, about 4 mm per
  // pixel.
  const metresPerPixel = (Math.max(size.y, size.x / (width / height)) * 1.06) / height

  projectionRegions.forEach(({ id, views }, index) => {
    const outlinesOf = (view: BodyView) => (views.includes(view) ? projectionOutlines(view, id) : [])
    const front = outlinesOf('front')
    const back = outlinesOf('back')
    const { top, bottom } = rowsNear([...front, ...back])
    const { attribute, component } = muscleChannel(geometry, firstChannel + index)
    for (let vertex = 0; vertex < attribute.count; vertex++) {
      // Rows count down from the top of the map while y grows upwards, hence the subtraction.
      const row = height / 2 - ((positions[3 * vertex + 1] ?? 0) - centre.y) / metresPerPixel
      if (row < top || row > bottom) {
        attribute.setComponent(vertex, component, farOutside)
        continue
      }
      const right = ((positions[3 * vertex] ?? 0) - centre.x) / metresPerPixel
      const facing = normals[3 * vertex + 2] ?? 0
      // The cap is 0.044 for skin facing the map, 0.004 for skin seen edge-on and -0.036 for skin
      // facing away, so a vertex turned away stays outside even in the middle of an outline.
      const fromFront = Math.min(projectionDistance(front, width / 2 + right, row, metresPerPixel), capFor(facing))
      // Seen from behind, left and right change places, so the offset is subtracted.
      const fromBack = Math.min(projectionDistance(back, width / 2 - right, row, metresPerPixel), capFor(-facing))
      attribute.setComponent(vertex, component, Math.max(fromFront, fromBack))
    }
    attribute.needsUpdate = true
  })
}
