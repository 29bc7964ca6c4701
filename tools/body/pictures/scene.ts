/*
 * Turns a take at a given frame into surfaces and the surfaces into pixels. `sceneAt` skins the
 * body, colours it by engagement and adds the props; `cameraFor` fits a view round any set of
 * surfaces, and `pictureOf` draws them. Camera and picture share the oversampling factor: the
 * first multiplies the size by it and the second divides it out again.
 */
import sharp from 'sharp'
import { anatomicalRegions } from '@/body3d/assets/anatomicalRegions'
import type { BodyView } from '@/body3d/assets/manifests'
import { engagementLevel, groupEngagementCurves } from '@/body3d/viewer/painting/engagement'
import { finishes, type Placement, type Shape } from '../equipment/shapes'
import { indices, item } from '../math/numbers'
import { rotate } from '../math/rotations'
import { between, pointAt } from '../math/vectors'
import { coverageAt, shortsColour, skinColour } from '../mesh/body'
import { normalsOf } from '../mesh/topology'
import { curvesOf } from '../motions/motion'
import { placed, type Take } from '../motions/take'
import { skinned } from '../rig/skin'
import { cameraOn, render, softEdge, tinted, type Camera, type Surface } from './raster'

/** Pictures are drawn this much larger and then scaled down, which smooths their edges. */
const oversampling = 2

export function shapeSurface(shape: Shape, placement: Placement): Surface {
  const vertices = indices(shape.points.length / 3)
  // Normals are only turned, whereas points are also moved.
  return {
    points: vertices.flatMap((vertex) => placed(placement, pointAt(shape.points, vertex))),
    normals: vertices.flatMap((vertex) => rotate(placement.turn, pointAt(shape.normals, vertex))),
    triangles: shape.triangles,
    colour: () => finishes[shape.finish],
  }
}

export function sceneAt({ motion, skin: { body }, props, playedAt }: Take, frame: number): Surface[] {
  const { frames, placements } = playedAt(frame)
  const points = skinned(body, frames)
  const regionIds = anatomicalRegions.map(({ id }) => id)
  // The index of a curve group also selects its field on the body, so it must be read before
  // groups without curves are dropped.
  const cued = groupEngagementCurves(regionIds, curvesOf(motion)).flatMap((curves, channel) =>
    curves.length > 0 ? [{ field: item(body.fields, channel), level: engagementLevel(curves, frame) }] : [],
  )
  const figure: Surface = {
    points,
    normals: normalsOf(points, body.triangles),
    triangles: body.triangles,
    colour(blend) {
      // Coverage is read at the body's unposed points, so the edge of the shorts stays put on the
      // skin while the figure moves.
      const covered = softEdge(blend((vertex) => Math.min(...coverageAt(pointAt(body.points, vertex)))))
      // Levels of overlapping regions add up; `tinted` caps the sum, so two at 0.7 tint like a
      // single one at 1.
      const tint = cued.reduce(
        (sum, { field, level }) => sum + level * softEdge(blend((vertex) => field[vertex] ?? 0)),
        0,
      )
      return tinted(between(skinColour, shortsColour, covered), tint)
    },
  }
  // The figure must stay first, because the contact sheet takes the first surface of a scene as
  // the figure.
  return [
    figure,
    ...props.flatMap(({ shapes }, prop) => shapes.map((shape) => shapeSurface(shape, item(placements, prop)))),
  ]
}

/** One camera that holds all the surfaces. */
export function cameraFor(surfaces: readonly Surface[], view: BodyView, width: number, height: number): Camera {
  const points = surfaces.flatMap((surface) => {
    // Thins each surface to at most 2000 points: 20000 vertices are 60000 numbers, which gives a
    // stride of 10.
    const stride = Math.ceil(surface.points.length / 6000)
    return indices(Math.floor(surface.points.length / 3 / stride)).flatMap((at) => pointAt(surface.points, at * stride))
  })
  return cameraOn(points, view, oversampling * width, oversampling * height)
}

/** Raw RGBA of the size that `cameraFor` was given. */
export function pictureOf(surfaces: readonly Surface[], camera: Camera): Promise<Buffer> {
  const { width, height } = camera
  return sharp(render(surfaces, camera), { raw: { width, height, channels: 4 } })
    .resize(width / oversampling, height / oversampling, { kernel: 'linear' })
    .raw()
    .toBuffer()
}
