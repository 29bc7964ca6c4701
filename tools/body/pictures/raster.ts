// A small software renderer with the viewer's camera, lights and tint, so that pictures need no browser.
import type { BodyView } from '@/body3d/assets/manifests'
import { clamp, cos, indices, item, sin, smoothStep } from '../math/numbers'
import { along, between, boxAround, cross, dot, pointAt, sub, unit, UP, type Box, type Vec } from '../math/vectors'

/**
 * Points and normals are flat runs of x, y, z, and each three entries of `triangles` are vertex
 * numbers, not offsets into `points`.
 */
export interface Surface {
  readonly points: ArrayLike<number>
  readonly normals: ArrayLike<number>
  readonly triangles: ArrayLike<number>
  /** Linear RGB. `blend` reads a value that is given for each vertex. */
  colour(blend: (read: (vertex: number) => number) => number): Vec
}

export interface Camera {
  readonly width: number
  readonly height: number
  /** Column, row and the inverse of the depth. */
  project(point: Vec): Vec
}

/**
 * Each points from the subject towards the eye, so the camera looks the opposite way.
 */
const directions: Record<BodyView, Vec> = {
  front: [0, 0.04, 1],
  back: [0, 0.04, -1],
  side: [1, 0.04, 0],
  quarter: [0.8, 0.15, 1],
}

/** Frames the points tightly, with a margin that leaves the corners of the picture empty. */
export function cameraOn(points: ArrayLike<number>, view: BodyView, width: number, height: number): Camera {
  const box = boxAround(points)
  const back = unit(directions[view])
  const right = unit(cross(UP, back))
  const up = cross(back, right)
  // The eye stands about four times half the box's diagonal from its middle, so all the points lie
  // in front of it and no depth reaches zero.
  const eye = along(between(box.min, box.max), back, (Math.hypot(...sub(box.max, box.min)) / 2) * (cos(14) / sin(14)))
  const flat = (point: Vec): Vec => {
    const seen = sub(point, eye)
    // `back` points at the viewer, so a point in front has a negative product here; the minus
    // makes `nearness` positive, and larger means closer.
    const nearness = -1 / dot(seen, back)
    return [dot(seen, right) * nearness, -dot(seen, up) * nearness, nearness]
  }
  // The bounds are measured after perspective, since near parts spread wider than their places in
  // the room suggest.
  const seen: Box = boxAround(indices(points.length / 3).flatMap((index) => flat(pointAt(points, index))))
  // The tighter of the two directions decides, and fills 92% of its side of the picture.
  const zoom = 0.92 * Math.min(width / (seen.max[0] - seen.min[0]), height / (seen.max[1] - seen.min[1]))
  const middle = between(seen.min, seen.max)
  return {
    width,
    height,
    project(point) {
      const [x, y, nearness] = flat(point)
      return [width / 2 + (x - middle[0]) * zoom, height / 2 + (y - middle[1]) * zoom, nearness]
    },
  }
}

const sky: Vec = [2, 1.83, 1.57]
const ground: Vec = [0.32, 0.42, 0.48]
const keyLight = unit([-3, 5, 5])
const rimLight = unit([3, 3, -4])
const rimColour: Vec = [0.9, 1.07, 1.31]

/**
 * Ambient light blends from ground to sky by how far the normal points up: a level normal gets the
 * mean of both. The sum stays linear until the last line, which encodes it as sRGB from 0 to 255.
 */
function lit(colour: Vec, normal: Vec): number[] {
  const ambient = between(ground, sky, (normal[1] + 1) / 2)
  const [key, rim] = [2.8 * Math.max(0, dot(normal, keyLight)), Math.max(0, dot(normal, rimLight))]
  return colour.map((part, axis) => {
    const linear = clamp((part * (item(ambient, axis) + key + rim * item(rimColour, axis))) / Math.PI, 0, 1)
    return 255 * (linear < 0.0031308 ? 12.92 * linear : 1.055 * linear ** (1 / 2.4) - 0.055)
  })
}

const muscleColour: Vec = [0.672, 0.22, 0.07]

/**
 * Levels above 1 count as 1, so at least 12% of the surface's own colour remains.
 */
export const tinted = (colour: Vec, level: number) => between(colour, muscleColour, 0.88 * Math.min(1, level))
export const softEdge = (inside: number) => smoothStep(-1.5, 1.5, inside)

/** RGBA, transparent around the surfaces. */
export function render(surfaces: readonly Surface[], camera: Camera): Uint8ClampedArray {
  const { width, height } = camera
  const pixels = new Uint8ClampedArray(4 * width * height)
  // Zero stands for infinitely far, so the first surface on a pixel wins. Keeping the largest
  // nearness makes the order of overlapping surfaces irrelevant.
  const nearest = new Float64Array(width * height)
  for (const surface of surfaces) {
    const projected = indices(surface.points.length / 3).map((vertex) =>
      camera.project(pointAt(surface.points, vertex)),
    )
    for (let first = 0; first < surface.triangles.length; first += 3) {
      const [i, j, k] = [
        item(surface.triangles, first),
        item(surface.triangles, first + 1),
        item(surface.triangles, first + 2),
      ]
      const [a, b, c] = [item(projected, i), item(projected, j), item(projected, k)]
      // Twice the signed area on screen. Rows grow downwards, so a triangle that runs
      // anticlockwise to the viewer is negative: (0, 0), (10, 0), (0, -10) gives -100. Those
      // facing away are skipped, as are flat ones, which would divide by zero below.
      const area = (b[0] - a[0]) * (c[1] - a[1]) - (b[1] - a[1]) * (c[0] - a[0])
      if (area >= 0) continue
      const right = Math.min(width - 1, Math.max(a[0], b[0], c[0]))
      const bottom = Math.min(height - 1, Math.max(a[1], b[1], c[1]))
      for (let y = Math.max(0, Math.ceil(Math.min(a[1], b[1], c[1]))); y <= bottom; y++) {
        for (let x = Math.max(0, Math.ceil(Math.min(a[0], b[0], c[0]))); x <= right; x++) {
          // The weights of the three corners, which add up to 1; a negative one means that the
          // pixel lies outside. The inverse of depth is linear across the screen, so it can be
          // blended directly.
          const u = ((b[0] - x) * (c[1] - y) - (b[1] - y) * (c[0] - x)) / area
          const v = ((c[0] - x) * (a[1] - y) - (c[1] - y) * (a[0] - x)) / area
          const w = 1 - u - v
          const nearness = u * a[2] + v * b[2] + w * c[2]
          if (u < 0 || v < 0 || w < 0 || nearness <= (nearest[y * width + x] ?? 0)) continue
          nearest[y * width + x] = nearness
          const blend = (read: (vertex: number) => number) => u * read(i) + v * read(j) + w * read(k)
          const normalPart = (axis: number) => blend((vertex) => surface.normals[3 * vertex + axis] ?? 0)
          // Blending unit normals shortens them, which would darken the middle of a triangle.
          const normal = unit([normalPart(0), normalPart(1), normalPart(2)])
          pixels.set([...lit(surface.colour(blend), normal), 255], 4 * (y * width + x))
        }
      }
    }
  }
  return pixels
}
