/*
 * Loads made-up GLB files and checks the weights that the local deformation uploads, the data it
 * refuses and the vertex layouts it rejects. `load` overrides single contract fields, so a case
 * states just what differs from valid data. `uploadedAt` then runs `compile` and `update` without
 * a renderer and reads the numbers behind the uniform.
 */
import { BufferAttribute, type WebGLProgramParametersWithUniforms } from 'three'
import { expect, it } from 'vitest'
import { allCloseTo } from '@tests/support/closeTo'
import { localBody, localClip, squareBody, squareClip } from '@tests/support/madeUpBody'
import { Accessor } from '@tests/support/madeUpGlb'
import { parseGlb } from '../decoding/parseGlb'
import { LocalDeformation } from './localDeformation'

async function load(bodyChanges: object = {}, clipChanges: object = {}, largestTextureSize = 2048) {
  const body = await parseGlb(squareBody({ localDeformation: { ...localBody, ...bodyChanges } }))
  const clip = await parseGlb(squareClip({ localDeformation: { ...localClip, ...clipChanges } }))
  return LocalDeformation.load(body, clip, largestTextureSize)
}

async function uploadedAt(time: number, clipChanges?: object): Promise<number[]> {
  const deformation = await load({}, clipChanges)
  // `compile` reads and writes just these two fields, so a bare object can stand for the
  // renderer's shader.
  const shader = { uniforms: {}, vertexShader: '' } as WebGLProgramParametersWithUniforms
  deformation?.compile(shader)
  deformation?.update(time)
  return [...(shader.uniforms.deformationValues?.value.image.data.subarray(0, 2) ?? [])]
}

it.each([
  [-1, 0],
  [1, 0.5],
  [2.5, 0.25],
])('wraps at its last key: at %s s the weight is %s', async (time, weight) => {
  expect(await uploadedAt(time)).toEqual([0, weight])
})

it('reads coefficients stored as 16-bit offsets', async () => {
  // 65535 decodes to 1, 1 to -1 and 32768 to 0, so the two rows are (1, -1) and (0, 0), and
  // halfway between them lies (0.5, -0.5).
  const coefficients = new Accessor(Uint16Array.of(65_535, 1, 32_768, 32_768))
  expect(await uploadedAt(1, { coefficients, coefficientEncoding: 'snorm16-offset' })).toEqual(allCloseTo([0.5, -0.5]))
})

const incompatible = 'The shared deformation data is incompatible.'
const invalid = 'The shared deformation data is invalid.'

// The optional number is the device's texture limit.
it.each<[string, object, object, number?]>([
  [incompatible, { maximumModes: 257 }, {}],
  [incompatible, { maximumModes: 0 }, {}],
  [incompatible, {}, { coefficientCount: 1 }],
  [incompatible, {}, { coefficientEncoding: 'float16' }],
  [invalid, { basis: new Accessor([1, 0, 0], 3) }, {}],
  [invalid, {}, { times: new Accessor([1, 1]) }],
  [invalid, {}, { coefficients: new Accessor([0, 0, 0]) }],
  [invalid, {}, { coefficients: new Accessor([0, 0, 0, Number.NaN]) }],
  [invalid, {}, { coefficientEncoding: 'snorm16-offset' }],
  ["The shared deformation data exceeds this device's texture capacity.", {}, {}, 1],
])('fails with “%s” (%#)', async (message, body, clip, largestTextureSize) => {
  await expect(load(body, clip, largestTextureSize)).rejects.toThrow(message)
})

// In order: no modes, a fractional index, a negative index, basis vectors that run past the end (2
// + 2 * 2 = 6) and coefficients that do (1 + 2 = 3).
it.each([
  [0, 0, 0],
  [0.5, 0, 1],
  [0, -1, 1],
  [2, 0, 2],
  [0, 1, 2],
])('refuses the layout %s, %s, %s', async (...layout) => {
  const deformation = await load()
  const validate = (values: number[]) =>
    deformation?.validateLayout(new BufferAttribute(new Float32Array(values), 3), 1)
  expect(() => validate([0, 0, 2])).not.toThrow()
  expect(() => validate(layout)).toThrow('The body deformation layout is invalid.')
})
