/*
 * Reads a shared set of shape vectors from the body file and a table of weights over time from the
 * clip file, and has the vertex shader add them up. `load` checks both files against each other
 * and puts the vectors into a texture once. `update` blends the two rows of weights around the
 * current time and writes them to a second, small texture. `compile` hands both textures to the
 * shader and inserts the loop that reads them, guided by the `_deformation` attribute that
 * `validateLayout` checks.
 */
import type { BufferAttribute, TypedArray, WebGLProgramParametersWithUniforms } from 'three'
import type { GLTF } from 'three/addons/loaders/GLTFLoader.js'
import { z } from 'zod'
import type { Deformation } from './deformation'
import { FloatTable, floatTableShader } from './floatTable'
import { accessorIndex, allFinite, assetExtra, parseContract, rawValues, readAttribute } from './gltfData'
import { blendKeys, isTimeline, keyBefore, keyFraction } from './keyTimes'

const shared = { version: z.literal(1), coefficientCount: z.int().min(1) }
/**
 * Both contracts are parsed as one object so that their coefficient counts can be compared, and so
 * that data present in just one of the two files fails as well.
 */
const LocalContractsSchema = z
  .object({
    body: z.object({ ...shared, basis: accessorIndex, maximumModes: z.int().min(1).max(256) }),
    clip: z.object({
      ...shared,
      times: accessorIndex,
      coefficients: accessorIndex,
      coefficientEncoding: z.literal('snorm16-offset').optional(),
    }),
  })
  .refine(({ body, clip }) => body.coefficientCount === clip.coefficientCount)

function tableOf(itemCount: number, largestSize: number): FloatTable {
  const tooLarge = "The shared deformation data exceeds this device's texture capacity."
  // A table is no wider than its item count: 10 items on a device that allows 2048 ask for a width
  // of 10, while 10,000 items wrap at 2048.
  return new FloatTable(itemCount, Math.min(4096, largestSize, itemCount), largestSize, tooLarge)
}

/** Adds a few weighted shapes to each vertex on the GPU, before the clip's own animation skins it. */
export class LocalDeformation implements Deformation {
  readonly variant: string
  private readonly basis: FloatTable
  private readonly values: FloatTable
  private readonly basisCount: number
  private readonly sampled: Float32Array

  private constructor(
    readonly maximumModes: number,
    basis: TypedArray,
    private readonly times: TypedArray,
    private readonly coefficients: Float32Array,
    largestTextureSize: number,
  ) {
    // `compile` writes the mode limit into the shader text, so bodies with different limits need
    // different names here.
    this.variant = `legacy-${maximumModes}`
    // Three numbers make a vector. A mode owns two vectors in a row, the shift of the position and
    // then that of the normal.
    this.basisCount = basis.length / 3
    this.sampled = new Float32Array(coefficients.length / times.length)
    this.basis = tableOf(this.basisCount, largestTextureSize).write(basis, 3)
    // Four coefficients share one texel, so 5 of them take 2 texels.
    this.values = tableOf(Math.ceil(this.sampled.length / 4), largestTextureSize)
  }

  static async load(bodyFile: GLTF, clipFile: GLTF, largestTextureSize: number): Promise<LocalDeformation | undefined> {
    const stored = { body: assetExtra(bodyFile, 'localDeformation'), clip: assetExtra(clipFile, 'localDeformation') }
    if (!stored.body && !stored.clip) return undefined
    const { body, clip } = parseContract(LocalContractsSchema, stored, 'The shared deformation data is incompatible.')

    const [basis, times, rows] = await Promise.all([
      readAttribute(bodyFile, body.basis),
      readAttribute(clipFile, clip.times),
      readAttribute(clipFile, clip.coefficients),
    ])
    // The basis count must be even because vectors come in pairs, and the rows must fill the table
    // exactly: 3 keys of 2 coefficients need 6 numbers. `keyBefore` and `keyFraction` rely on the
    // rising times, which rule out a division by zero.
    const isValid =
      basis.itemSize === 3 &&
      basis.count > 0 &&
      basis.count % 2 === 0 &&
      times.itemSize === 1 &&
      rows.itemSize === 1 &&
      rows.count === times.count * body.coefficientCount &&
      (!clip.coefficientEncoding || rows.array instanceof Uint16Array) &&
      isTimeline(rawValues(times)) &&
      [basis, times, rows].every((attribute) => allFinite(rawValues(attribute)))
    if (!isValid) throw new Error('The shared deformation data is invalid.')

    const numbers = new Float32Array(rawValues(rows))
    // Maps 1 to -1, 32768 to 0 and 65535 to 1. A stored 0 lands slightly below -1. The conversion
    // to floats comes first, since a Uint16Array could not hold the results.
    const coefficients = clip.coefficientEncoding ? numbers.map((number) => (number - 32_768) / 32_767) : numbers
    return new LocalDeformation(body.maximumModes, rawValues(basis), rawValues(times), coefficients, largestTextureSize)
  }

  /** Each vertex names its first basis vector, its first coefficient and its number of modes. */
  validateLayout(layout: BufferAttribute, vertexCount: number): void {
    let isValid = layout.itemSize === 3 && layout.count === vertexCount
    for (let vertex = 0; isValid && vertex < vertexCount; vertex++) {
      const [vector, coefficient, modes] = [layout.getX(vertex), layout.getY(vertex), layout.getZ(vertex)]
      // `modes - 1` demands at least one mode. A vertex that starts at vector 2 with 2 modes reads
      // vectors 2 to 5, so the basis must hold at least 6. The shader does no such check itself.
      isValid =
        [vector, coefficient, modes - 1].every((value) => Number.isInteger(value) && value >= 0) &&
        modes <= this.maximumModes &&
        vector + 2 * modes <= this.basisCount &&
        coefficient + modes <= this.sampled.length
    }
    if (!isValid) throw new Error('The body deformation layout is invalid.')
  }

  update(time: number): void {
    const { times, sampled } = this
    const period = times.at(-1) ?? 0
    // The last key's time is the length of the loop: with a last key at 2, time 2.5 reads 0.5 and
    // time 2 reads 0 again. Negative times hold at 0.
    const wrapped = period > 0 ? Math.max(0, time) % period : 0
    const key = keyBefore(times, wrapped)
    const fraction = keyFraction(times, key, wrapped)
    for (let index = 0; index < sampled.length; index++) {
      sampled[index] = blendKeys(this.coefficients, sampled.length, key, fraction, index)
    }
    this.values.write(sampled)
  }

  compile(shader: WebGLProgramParametersWithUniforms): void {
    shader.uniforms.deformationBasis = { value: this.basis.texture }
    shader.uniforms.deformationValues = { value: this.values.texture }
    // `$&` keeps the include itself, which declares `objectNormal`, so the loop has to follow it.
    // Coefficient 5 sits in texel 1 at component 1. `positionDelta` is declared here because the
    // position include comes later in the shader.
    const sumModes = /* glsl */ `$&
      ivec3 modes = ivec3(_deformation);
      vec3 positionDelta = vec3(0.0);
      for (int mode = 0; mode < min(modes.z, ${this.maximumModes}); mode++) {
        float weight = item(deformationValues, (modes.y + mode) / 4)[(modes.y + mode) % 4];
        positionDelta += weight * item(deformationBasis, modes.x + 2 * mode).xyz;
        objectNormal += weight * item(deformationBasis, modes.x + 2 * mode + 1).xyz;
      }`
    // The declarations go in front of the whole shader. `transformed` exists only after its
    // include, so the shift is added behind it and before skinning uses the position.
    shader.vertexShader = /* glsl */ `
      attribute vec3 _deformation;
      uniform highp sampler2D deformationBasis, deformationValues;
      ${floatTableShader}
      ${shader.vertexShader}`
      .replace('#include <beginnormal_vertex>', sumModes)
      .replace('#include <begin_vertex>', '$&\ntransformed += positionDelta;')
  }

  dispose(): void {
    this.basis.texture.dispose()
    this.values.texture.dispose()
  }
}
