// @vitest-environment happy-dom
import { BufferAttribute, BufferGeometry } from 'three'
import { expect, it, vi } from 'vitest'
import { allCloseTo } from '@tests/support/closeTo'
import { bakeProjectionFields, projectionRegions } from './projectionFields'
import { projectionOutlines } from './projectionOutlines'

// vitest moves this call above the imports, so the factory imports the region list itself. All
// regions share one drawing, which lets the expected distances hold for whichever id a test picks.
vi.mock('../../assets/bodyMapProjections', async () => {
  const { bodyRegionsById } = await import('@/contract/records/muscles')
  const drawing = (content: string) =>
    `<svg xmlns="http://www.w3.org/2000/svg"><rect width="384" height="480" fill="#000"/>${content}</svg>`
  // A square of 20 pixels whose centre lies 50 to the right of the map's and 100 above it.
  const square = drawing('<path fill="#fff" filter="url(#blur)" d="M232 130 L252 130 L252 150 L232 150 Z"/>')
  const keys = Object.values(bodyRegionsById).flatMap(({ id, views }) => views.map((view) => `${view}-${id}`))
  return {
    bodyProjectionAtlas: { characterSha256: 'drawn', width: 384, height: 480 },
    bodyMapProjections: { ...Object.fromEntries(keys.map((key) => [key, square])), 'front-blank': drawing('') },
  }
})

/** One region's field at points given in map pixels from the centre, on a body that makes a pixel a millimetre. */
function fieldOf(id: string, points: readonly [right: number, up: number, facing: number][], digest = 'drawn') {
  // The two added vertices set the bounding box: its centre is at x 0 and y 1, and its height is
  // 0.48 / 1.06 m. Times 1.06 and divided by 480 rows, that gives 0.001 m per pixel.
  const all = [...points, [-100, -240 / 1.06, 0], [100, 240 / 1.06, 0]] as const
  const attribute = (values: number[]) => new BufferAttribute(new Float32Array(values), 3)
  const geometry = new BufferGeometry()
    .setAttribute('position', attribute(all.flatMap(([right, up]) => [right / 1000, 1 + up / 1000, 0])))
    .setAttribute('normal', attribute(all.flatMap(([, , facing]) => [0, 0, facing])))
  // Starting at channel 15 puts the first region in the last component of `_muscle3` and the
  // second in the first component of `_muscle4`, so the fields cross a group border.
  bakeProjectionFields(geometry, 15, digest)
  const channel = 15 + projectionRegions.findIndex((region) => region.id === id)
  const group = geometry.getAttribute(`_muscle${Math.floor(channel / 4)}`)
  return points.map((_, vertex) => group.getComponent(vertex, channel % 4))
}

it('measures the distance to a front outline, capped by how far the skin faces front', () => {
  // prettier-ignore
  const field = fieldOf('brachialis', [[50, 100, 1], [60, 100, 1], [63, 114, 1], [69, 100, 1], [50, 83, 1], [50, 81, 1], [50, 100, 0], [50, 100, -1]])
  // The square's centre is 10 pixels from its edges, hence 0.01. The third point lies 3 right of
  // and 4 above a corner, hence -0.005. Seven pixels outside is still measured; nine exceeds the
  // margin of 8 and gives -1, sideways and by row alike. The last two points share the centre but
  // are capped at 0.004 and -0.036.
  expect(field).toEqual(allCloseTo([0.01, 0, -0.005, -1, -0.007, -1, 0.004, -0.036]))
})

// A point 50 left of the centre falls on column 192 + 50 of the back map, inside the square. The
// last point would lie inside a front square, but this region has no front map.
it('reads a back map mirrored', () => {
  // prettier-ignore
  expect(fieldOf('soleus', [[-50, 100, -1], [50, 100, -1], [50, 100, 1]])).toEqual(allCloseTo([0.01, -1, -1]))
})

it('refuses another body, and drawings that are missing or blank', () => {
  // The digest is checked before the geometry is read, so no points are needed here.
  expect(() => fieldOf('neck', [], 'other')).toThrow('The anatomical projections need review for this body version.')
  expect(() => projectionOutlines('front', 'soleus')).toThrow('Missing anatomical projection: front-soleus')
  expect(() => projectionOutlines('front', 'blank')).toThrow('Empty anatomical projection: front-blank')
})
