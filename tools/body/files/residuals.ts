// What a surface does beyond its joints, stored as sparse controls over a pyramid of sums and differences.
import { anatomicalRegions } from '@/body3d/assets/anatomicalRegions'
import { indices, item, smoothStep } from '../math/numbers'
import { rotate, type Frame } from '../math/rotations'
import { add, between, ORIGIN, pointAt, scale, sub, type Vec } from '../math/vectors'
import type { Body } from '../mesh/body'
import { normalsOf } from '../mesh/topology'
import { framesPerSecond, progressAt, type Motion } from '../motions/motion'
import { bytePlanes, type GlbWriter } from './glb'

/**
 * In millimetres; surfaceClip states it in metres.
 */
const precision = 4

/** Descending. */
function pyramidSizes(count: number): number[] {
  // A count of 5 gives 5, 3, 2: each level keeps one mean for each pair and the odd one left over.
  return count > 1 ? [count, ...pyramidSizes(count - Math.floor(count / 2))] : []
}

/** The quantisation step of each position: finest for the overall mean, coarsest for single vertices. */
function stepsOf(count: number): number[] {
  const sizes = pyramidSizes(count).reverse()
  // Dividing by this sum makes the steps of all levels add up to precision / 8, or 0.5 mm.
  // Rounding costs at most half a step on each level, hence 0.25 mm for each axis at full
  // progress.
  const total = indices(sizes.length + 1).reduce((sum, level) => sum + 1.3 ** level, 0)
  return indices(count).map((position) => {
    // For 5 positions the sizes are 2, 3, 5, so the levels are 0, 1, 2, 3, 3.
    const level = position === 0 ? 0 : sizes.findIndex((size) => position < size) + 1
    return (precision * 1.3 ** level) / total / 8
  })
}

function toPyramid(values: readonly Vec[]): Vec[] {
  if (values.length < 2) return [...values]
  const pairs = indices(Math.floor(values.length / 2)).map(
    (at) => [item(values, 2 * at), item(values, 2 * at + 1)] as const,
  )
  // An odd last value moves up unchanged. On one axis, 8, 4, 3 gives the means 6, 3 and the
  // difference 2, and in the end 4.5, 1.5, 2.
  const means = [...pairs.map(([a, b]) => between(a, b)), ...values.slice(2 * pairs.length)]
  return [...toPyramid(means), ...pairs.map(([a, b]) => scale(sub(a, b), 0.5))]
}

function fromPyramid(controls: readonly Vec[]): Vec[] {
  if (controls.length < 2) return [...controls]
  const means = fromPyramid(controls.slice(0, Math.ceil(controls.length / 2)))
  return means.flatMap((mean, at) => {
    // Missing only for the odd value left over, which passes through. From 4.5, 1.5, 2 come first
    // 6, 3 and then 8, 4, 3.
    const difference = controls[means.length + at]
    return difference ? [add(mean, difference), sub(mean, difference)] : [mean]
  })
}

interface Residuals {
  /** The displacement of each vertex at full progress: as designed, and as the file gives it back. */
  readonly designed: readonly Vec[]
  readonly decoded: readonly Vec[]
  /** In steps. */
  readonly controls: readonly Vec[]
}

export function residualsOf(body: Body, { bulge }: Motion): Residuals | undefined {
  if (!bulge) return undefined
  // The fields of the body must stand in the order of anatomicalRegions.
  const channel = anatomicalRegions.findIndex(({ id }) => id === bulge.region)
  const normals = normalsOf(body.points, body.triangles)
  const designed = Array.from(item(body.fields, channel), (inside, vertex) =>
    scale(pointAt(normals, vertex), bulge.height * smoothStep(-12, 32, inside)),
  )
  const steps = stepsOf(designed.length)
  const controls = toPyramid(designed).map(([x, y, z], position): Vec => {
    const inSteps = (value: number) => Math.round(value / item(steps, position))
    return [inSteps(x), inSteps(y), inSteps(z)]
  })
  // Decodes the rounded controls rather than the design, so the result includes the loss from
  // rounding.
  return { designed, controls, decoded: fromPyramid(controls.map((control, at) => scale(control, item(steps, at)))) }
}

const keyFrames = ({ timing }: Motion) => [...timing.phases.map(([frame]) => frame), timing.lastFrame]

/** Residuals run straight from one phase's progress to the next. */
export function residualShare(motion: Motion, frame: number): number {
  const frames = keyFrames(motion)
  // At least 1, so that a key precedes it even on the first frame. With keys 1, 31, 61, frame 46
  // lies between 31 and 61 at share 0.5. The frame must lie within the keys.
  const next = Math.max(
    1,
    frames.findIndex((key) => key >= frame),
  )
  const [from, to] = [item(frames, next - 1), item(frames, next)]
  const share = (frame - from) / (to - from)
  return progressAt(motion.timing, from) * (1 - share) + progressAt(motion.timing, to) * share
}

/** Each displacement turns with the vertex's strongest joint. */
export function displace(
  points: Float64Array,
  body: Body,
  frames: readonly Frame[],
  by: readonly Vec[],
  share: number,
) {
  by.forEach((offset, vertex) => {
    // Each vertex has eight joint slots, and the first is the one used. The points are changed in
    // place.
    const { turn } = item(frames, item(body.joints, 8 * vertex))
    points.set(add(pointAt(points, vertex), rotate(turn, scale(offset, share))), 3 * vertex)
  })
}

/**
 * Maps 0, -1, 1, -2 to 0, 1, 2, 3, so small changes of either sign stay small unsigned numbers
 * with empty upper bytes.
 */
const zigzag = (value: number) => (value < 0 ? -2 * value - 1 : 2 * value)

export function surfaceClip(glb: GlbWriter, body: Body, motion: Motion) {
  const frames = keyFrames(motion)
  const controls = residualsOf(body, motion)?.controls ?? []
  // Controls that are zero on all axes are left out; the positions of the others are stored beside
  // the values.
  const animated = indices(controls.length).filter((position) => item(controls, position).some(Boolean))
  const increments = animated.flatMap((position) => {
    const values = frames.map((frame) => scale(item(controls, position), progressAt(motion.timing, frame)))
    // Both sides are rounded before subtracting, so the increments add up exactly to the rounded
    // values. A control of 10 at progress 0, 0.5, 1 gives 0, 5, 5, stored as 0, 10, 10.
    return values.flatMap((value, key) =>
      value.map((part, axis) => zigzag(Math.round(part) - Math.round(item(values[key - 1] ?? ORIGIN, axis)))),
    )
  })
  // Without a bulge nothing is animated, and null takes the place of an accessor with no bytes.
  const unlessEmpty = (values: Uint16Array | Uint8Array) => (values.length > 0 ? glb.accessor(values) : null)
  return {
    version: 2,
    encoding: 'delta-zigzag-byteplanes',
    controlCount: body.volume.length,
    precisionM: precision / 1000,
    times: glb.accessor(Float32Array.from(frames, (frame) => (frame - 1) / framesPerSecond)),
    offsets: glb.accessor(Uint32Array.from(indices(animated.length + 1), (control) => control * frames.length)),
    constants: null,
    constantValues: null,
    animated: unlessEmpty(Uint16Array.from(animated)),
    keys: unlessEmpty(Uint16Array.from(animated.flatMap(() => frames.map((_, key) => Math.min(key, 1))))),
    values: unlessEmpty(bytePlanes(Uint32Array.from(increments))),
  }
}
