/*
 * Checks the whole path from a body and a clip in GLB form to moved vertices, comparing the
 * results with values worked out by hand. Most cases go through one helper that merges a few
 * changes into a valid pair of files, loads it, updates once and reads the positions back from the
 * mesh. That works because loading without a renderer writes into the mesh's own arrays. The
 * groups cover joint blending and normals, the decoding of residuals, and the errors that damaged
 * files have to raise.
 */
import type { WebGLRenderer } from 'three'
import { describe, expect, it } from 'vitest'
import { allCloseTo } from '@tests/support/closeTo'
import {
  channel,
  everyVertex,
  poseClip,
  squareBody,
  squareClip,
  squareCorners,
  surfaceBody,
  surfaceClip,
  turnAboutZ,
} from '@tests/support/madeUpBody'
import { Accessor, bytePlanes } from '@tests/support/madeUpGlb'
import { parseGlb } from '../decoding/parseGlb'
import { angleWeightedNormals } from './angleWeightedNormals'
import { onlyMeshWith } from './gltfData'
import { SurfaceDeformation } from './surfaceDeformation'

interface Changes {
  readonly attributes?: Parameters<typeof squareBody>[1]
  readonly copies?: number
  readonly body?: object
  readonly surface?: object
  readonly pose?: object
  readonly renderer?: WebGLRenderer
}

/**
 * Each call builds and loads new files, so no state passes from one time or case to another.
 */
async function positionsAt(time: number, changes: Changes): Promise<number[]> {
  const bodyExtras = { surfaceBody: { ...surfaceBody, ...changes.body } }
  const body = await parseGlb(squareBody(bodyExtras, changes.attributes, changes.copies))
  const clip = await parseGlb(
    squareClip({ poseClip: { ...poseClip, ...changes.pose }, surfaceClip: { ...surfaceClip, ...changes.surface } }),
  )
  const deformation = await SurfaceDeformation.load(body, clip, changes.renderer)
  deformation?.update(time)
  return [...onlyMeshWith(body.scene, 'position', 'No mesh').geometry.getAttribute('position').array]
}

const shorts = (...values: number[]) => new Accessor(Uint16Array.from(values))
const words = (...values: number[]) => new Accessor(Uint32Array.from(values))
/** The step of pyramid level k among five vertices. */
const step = (level: number) => (0.008 * 1.3 ** level) / (1 + 1.3 + 1.3 ** 2 + 1.3 ** 3) / 8

describe('skinning', () => {
  // The two weights are equal but add up to 4, so the result is right only if skinning divides by
  // the total. The second influence sits in the last of the eight slots, which a loop that stops
  // early would miss.
  const halfAndHalf = (volume: number) => ({
    _POSE_WEIGHTS0: everyVertex(2, 0, 0, 0),
    _POSE_JOINTS1: everyVertex(0, 0, 0, 1),
    _POSE_WEIGHTS1: everyVertex(0, 0, 0, 2),
    _POSE_VOLUME: everyVertex(volume),
  })

  // The joints stand a quarter turn apart and the corner lies √2 from the axis. Plain averaging
  // pulls it in to √2 · cos 45° = 1, the volume-preserving blend keeps √2, and a weight of 0.5
  // lands midway.
  it.each([
    [0, 1],
    [1, Math.SQRT2],
    [0.5, (1 + Math.SQRT2) / 2],
  ])('keeps a corner between two joints, at volume weight %s, %s from the axis', async (volume, distance) => {
    const positions = await positionsAt(1, { attributes: halfAndHalf(volume) })
    expect(positions.slice(3, 6)).toEqual(allCloseTo([distance, 0, 0]))
  })

  it('blends rotations of opposite sign and carries the translation', async () => {
    // Negating all four parts gives the same rotation. Added without a sign check, it would blend
    // the long way round and put the corner on the opposite side of the axis.
    const opposite = turnAboutZ(90).map((part) => -part)
    const channels = [
      ...poseClip.channels,
      channel('translation', 0, [3, 4, 5]),
      channel('volumeRotation', 0, turnAboutZ(0)),
      channel('volumeRotation', 1, opposite),
    ]
    const positions = await positionsAt(1, { attributes: halfAndHalf(1), pose: { version: 1, channels } })
    expect(positions.slice(3, 6)).toEqual(allCloseTo([3 + Math.SQRT2, 4, 5]))
  })

  it.each([
    [2, [1, 0]],
    [1, [Math.SQRT1_2, Math.SQRT1_2]],
  ])('turns the residual of version %i with the first strongest joint or the blend', async (version, direction) => {
    // Control 0 is the overall sum, so it reaches every vertex, and the stored 2000 means 1000
    // steps. With equal weights, version 2 has to keep the first joint's direction, while version
    // 1 turns halfway, by 45°.
    const surface = { version, constants: shorts(0), constantValues: words(2000, 0, 0) }
    const positions = await positionsAt(1, { attributes: halfAndHalf(1), surface })
    expect(positions.slice(12, 14)).toEqual(allCloseTo(direction.map((part) => part * 1000 * step(0))))
  })

  it('weights normals by angle and ignores triangles without area', () => {
    // A right angle facing +Z and half a right angle facing +X meet at vertex 0.
    const positions = Float32Array.of(0, 0, 0, 5, 0, 0, 0, 1, 0, 0, 1, 1, 9, 9, 9)
    // Filled with ones, so that the zeros expected for vertex 4 must have been written.
    const normals = new Float32Array(15).fill(1)
    angleWeightedNormals(positions, Uint32Array.of(0, 1, 2, 2, 3, 0, 0, 4, 4), normals)
    // The angles of 90° and 45° weigh the normals 2 to 1, which gives (1, 0, 2) / √5. The side of
    // length 5 would upset this ratio if area counted.
    expect([...normals.subarray(0, 3)]).toEqual(allCloseTo([1 / Math.sqrt(5), 0, 2 / Math.sqrt(5)]))
    expect([...normals.subarray(12)]).toEqual([0, 0, 0])
  })
})

describe('residuals', () => {
  const still = { channels: [] }
  // Keeps one axis of the positions and subtracts the resting corner, which leaves the residual of
  // each vertex.
  const offsets = (positions: number[], axis: number) =>
    positions.flatMap((value, at) => (at % 3 === axis ? value - (squareCorners[at] ?? 0) : []))

  it('inverts the pyramid with the step of each level and hands the results to the ordered vertices', async () => {
    const surface = {
      constants: shorts(0, 1, 2, 3, 4),
      constantValues: words(200, 0, 0, 199, 0, 0, 200, 0, 0, 200, 0, 0, 400, 0, 0),
    }
    // The stored values decode to 100, -100, 100, 100 and 200 steps, so the controls are a, -b, c,
    // d and 2d. Size 2 gives a - b and a + b. Size 3 splits the first by c and carries a + b
    // along. Size 5 splits the next two by d and 2d. The reversed order then puts a + b, the last
    // position, at vertex 0.
    const [a = 0, b = 0, c = 0, d = 0] = [0, 1, 2, 3].map((level) => 100 * step(level))
    const positions = await positionsAt(0, { pose: still, surface, body: { order: shorts(4, 3, 2, 1, 0) } })
    expect(offsets(positions, 0)).toEqual(
      allCloseTo([a + b, a - b - c - 2 * d, a - b - c + 2 * d, a - b + c - d, a - b + c + d]),
    )
  })

  // Along z the increments are 100 and -400 steps, so the keys hold 100 and -300. Time 0.75 falls
  // halfway between them, at -100, and the times outside the keys take the nearest one.
  const increments = Uint32Array.of(0, 0, 200, 0, 0, 799)
  it.each([
    ['delta-zigzag', new Accessor(increments)],
    ['delta-zigzag-byteplanes', bytePlanes(increments)],
  ])('sums and blends keys stored as %s', async (encoding, values) => {
    const surface = { encoding, values, animated: shorts(0), offsets: words(0, 2), keys: shorts(1, 1) }
    const depthAt = async (time: number) => (await positionsAt(time, { pose: still, surface }))[2]
    expect([await depthAt(0), await depthAt(0.75), await depthAt(2)]).toEqual(
      allCloseTo([100 * step(0), -100 * step(0), -300 * step(0)]),
    )
  })

  it('reads all 32 bits of a zigzag number', async () => {
    // The two large numbers decode to 2^31 - 1 and -2^31 steps. The tiny precision, a millionth of
    // the one in the step helper, keeps the resulting offsets below a metre.
    const surface = { precisionM: 8e-9, constants: shorts(0), constantValues: words(0, 2 ** 32 - 2, 2 ** 32 - 1) }
    const size = (2 ** 31 * step(0)) / 1e6
    expect((await positionsAt(0, { pose: still, surface })).slice(13)).toEqual(allCloseTo([size, -size]))
  })
})

describe('damaged files', () => {
  // Offers an extension test and a texture limit but nothing to draw with, so each case that uses
  // it has to fail before a pass is rendered.
  const gpu = (maxTextureSize: number) =>
    ({ extensions: { has: () => true }, capabilities: { maxTextureSize } }) as unknown as WebGLRenderer
  const animated = { animated: shorts(0), offsets: words(0, 2), keys: shorts(0, 1), values: words(0, 0, 0, 0, 0, 0) }
  const sparse = 'Invalid sparse surface controls.'

  // Several rows expect the same message, so the case number in the title tells them apart.
  // Missing second joints appear twice, because the CPU and GPU paths report them with different
  // words.
  it.each<[string, Changes]>([
    ['Expected one connected native body.', { copies: 2 }],
    ['Expected one connected native body.', { attributes: { _POSE_VOLUME: undefined } }],
    ['Invalid surface motion contract.', { surface: { controlCount: 4 } }],
    ['Invalid surface motion contract.', { surface: { precisionM: 0.01 } }],
    ['Invalid surface motion contract.', { surface: { encoding: 'raw' } }],
    ['Non-finite native body data.', { surface: { times: new Accessor([0, Number.NaN]) } }],
    ['Invalid surface byte planes.', { surface: { ...animated, encoding: 'delta-zigzag-byteplanes' } }],
    [sparse, { body: { order: shorts(0, 1, 2, 3, 3) } }],
    [sparse, { body: { order: shorts(0, 1, 2, 3, 5) } }],
    [sparse, { surface: { ...animated, constants: shorts(0), constantValues: words(0, 0, 0) } }],
    [sparse, { surface: { constants: shorts(0) } }],
    [sparse, { surface: { ...animated, offsets: words(0, 1), keys: shorts(0), values: words(0, 0, 0) } }],
    [sparse, { surface: { ...animated, offsets: words(0, 3) } }],
    [sparse, { surface: { times: new Accessor([1, 0]) } }],
    ['Invalid surface key timeline.', { surface: { ...animated, keys: shorts(1, 0) } }],
    ['Invalid surface key timeline.', { surface: { ...animated, keys: shorts(1, 2) } }],
    ['Degenerate native skin weights.', { attributes: { _POSE_WEIGHTS0: everyVertex(0, 0, 0, 0) } }],
    ['Incomplete native influences.', { attributes: { _POSE_JOINTS1: undefined } }],
    ['Missing native influences.', { attributes: { _POSE_JOINTS1: undefined }, renderer: gpu(2048) }],
    ['Invalid native influence.', { attributes: { _POSE_JOINTS1: everyVertex(2, 0, 0, 0) }, renderer: gpu(2048) }],
    ['Invalid native influence.', { attributes: { _POSE_WEIGHTS1: everyVertex(-1, 0, 0, 0) }, renderer: gpu(2048) }],
    ['Native surface texture exceeds device limits.', { renderer: gpu(0) }],
  ])('fail with “%s” (%#)', async (message, changes) => {
    await expect(positionsAt(0, changes)).rejects.toThrow(message)
  })

  // Either side alone is an error, whichever it is. With neither contract, loading returns
  // undefined instead.
  it.each([
    [{ surfaceBody }, {}],
    [{}, { surfaceClip }],
  ])('fail when only one of them has a surface contract (%#)', async (body, clip) => {
    const loading = SurfaceDeformation.load(await parseGlb(squareBody(body)), await parseGlb(squareClip(clip)))
    await expect(loading).rejects.toThrow('The body and surface motion contracts differ.')
  })
})
