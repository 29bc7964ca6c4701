/*
 * Decodes compressed displacement curves from a glTF clip and evaluates them at a given time as
 * one offset for each vertex. Loading validates the contract and the tables first, then the
 * constructor scales the stored integers and works out the shape with the constant controls alone.
 * Each update blends the keys of the animated controls, undoes a pyramid of sums and differences,
 * and hands the results to the vertices through the body's order table. The buffers are allocated
 * once and reused, so a later update can overwrite the array that an earlier one returned.
 */
import type { TypedArray } from 'three'
import type { GLTF } from 'three/addons/loaders/GLTFLoader.js'
import { z } from 'zod'
import { accessorIndex, assetExtra, joinBytePlanes, parseContract, readAccessor } from './gltfData'
import { blendKeys, isTimeline, keyBefore, keyFraction } from './keyTimes'

const SurfaceClipSchema = z.object({
  version: z.literal([1, 2]),
  encoding: z.enum(['delta-zigzag', 'delta-zigzag-byteplanes']),
  controlCount: z.int(),
  precisionM: z.number().gt(0).lt(0.01),
  times: accessorIndex.nullish(),
  offsets: accessorIndex.nullish(),
  constants: accessorIndex.nullish(),
  constantValues: accessorIndex.nullish(),
  animated: accessorIndex.nullish(),
  keys: accessorIndex.nullish(),
  values: accessorIndex.nullish(),
})
type SurfaceClip = z.infer<typeof SurfaceClipSchema>

type TableName = 'times' | 'offsets' | 'constants' | 'constantValues' | 'animated' | 'keys' | 'values'
type Tables = Record<TableName | 'order', TypedArray>

// Arithmetic instead of shifts, which would lose the highest of the 32 bits.
const fromZigzag = (stored = 0) => (stored % 2 === 1 ? -(stored + 1) / 2 : stored / 2)

async function readTables(clipFile: GLTF, contract: SurfaceClip, order: TypedArray): Promise<Tables> {
  const read = (name: TableName) => readAccessor(clipFile, contract[name])
  const tables = {
    order,
    times: await read('times'),
    offsets: await read('offsets'),
    constants: await read('constants'),
    constantValues: await read('constantValues'),
    animated: await read('animated'),
    keys: await read('keys'),
    values: await read('values'),
  }
  if (contract.encoding === 'delta-zigzag') return tables
  // Three 32-bit values for each key make 12 bytes, so two keys need 24.
  if (tables.values.length !== 12 * tables.keys.length) throw new Error('Invalid surface byte planes.')
  return { ...tables, values: joinBytePlanes(tables.values) }
}

function areDistinctBelow(limit: number, ...lists: TypedArray[]): boolean {
  const seen = new Uint8Array(limit)
  for (const list of lists) {
    for (const index of list) {
      // An index at or past the limit reads undefined here, which also differs from 0, so this one
      // test refuses duplicates and out-of-range indices alike.
      if (seen[index] !== 0) return false
      seen[index] = 1
    }
  }
  return true
}

/**
 * The constructor relies on these relations when it indexes one table by another. An order with
 * vertexCount distinct entries below vertexCount is a permutation, so each vertex receives exactly
 * one result. A control may be constant or animated but not both, and one in neither list stays at
 * zero.
 */
function areConsistent(tables: Tables, vertexCount: number): boolean {
  const { order, times, offsets, constants, constantValues, animated, keys, values } = tables
  return (
    vertexCount <= 65_535 &&
    order.length === vertexCount &&
    areDistinctBelow(vertexCount, order) &&
    areDistinctBelow(vertexCount, constants, animated) &&
    constantValues.length === 3 * constants.length &&
    offsets.length === animated.length + 1 &&
    offsets[0] === 0 &&
    offsets.at(-1) === keys.length &&
    values.length === 3 * keys.length &&
    animated.every((_, entry) => (offsets[entry + 1] ?? 0) - (offsets[entry] ?? 0) >= 2) &&
    isTimeline(times)
  )
}

/**
 * Sizes run from the smallest level up and leave out the single overall sum: 5 vertices give 2, 3,
 * 5, and 1 vertex gives none.
 */
function pyramidSizes(vertexCount: number): number[] {
  const sizes: number[] = []
  for (let size = vertexCount; size > 1; size = Math.ceil(size / 2)) sizes.unshift(size)
  return sizes
}

/** The overall sum is stored most finely, the details of each larger level 1.3 times more coarsely. */
function quantisationSteps(vertexCount: number, sizes: readonly number[], precisionM: number): Float64Array {
  // With 5 vertices the factors add up to 1 + 1.3 + 1.69 + 2.197 = 6.187, so one step from each
  // level together comes to an eighth of precisionM.
  const factorSum = sizes.reduce((sum, _, level) => sum + 1.3 ** (level + 1), 1)
  const finest = precisionM / factorSum / 8
  const steps = new Float64Array(vertexCount).fill(finest)
  // The differences of a level lie behind the sums it takes from the smaller one. For size 5 they
  // are controls 3 and 4, since ceil(5 / 2) = 3.
  sizes.forEach((size, level) => steps.fill(finest * 1.3 ** (level + 1), Math.ceil(size / 2), size))
  return steps
}

/** The displacement of each vertex beyond its skinning, stored as sparse curves over a sum-and-difference pyramid. */
export class SurfaceControlCurves {
  /** Three values for each vertex, in metres. */
  readonly residual: Float32Array
  readonly version: SurfaceClip['version']
  private readonly sizes: readonly number[]
  private readonly controls: Float32Array
  private readonly working: Float32Array
  private readonly level: Float32Array
  private readonly keyTimes: Float32Array
  private readonly values: Float32Array

  private constructor(
    private readonly tables: Tables,
    { controlCount, precisionM, version }: SurfaceClip,
  ) {
    this.version = version
    this.sizes = pyramidSizes(controlCount)
    this.residual = new Float32Array(3 * controlCount)
    this.controls = this.residual.slice()
    this.working = this.residual.slice()
    this.level = this.residual.slice()
    this.keyTimes = new Float32Array(tables.keys.length)
    this.values = new Float32Array(tables.values.length)

    const steps = quantisationSteps(controlCount, this.sizes, precisionM)
    tables.constants.forEach((control, entry) => {
      for (let axis = 0; axis < 3; axis++) {
        // Zigzag numbers alternate in sign: stored 0, 1, 2, 3 mean 0, -1, 1, -2 steps.
        this.controls[3 * control + axis] = fromZigzag(tables.constantValues[3 * entry + axis]) * (steps[control] ?? 0)
      }
    })
    tables.animated.forEach((control, entry) => this.decodeKeys(entry, steps[control] ?? 0))
    // Without animated controls an update skips the inversion, so the constant shape has to be in
    // the residual from the start.
    this.invertPyramid()
  }

  static async load(clipFile: GLTF, order: TypedArray, vertexCount: number): Promise<SurfaceControlCurves> {
    const contract = parseContract(
      SurfaceClipSchema.refine(({ controlCount }) => controlCount === vertexCount),
      assetExtra(clipFile, 'surfaceClip'),
      'Invalid surface motion contract.',
    )
    const tables = await readTables(clipFile, contract, order)
    if (!areConsistent(tables, vertexCount)) throw new Error('Invalid sparse surface controls.')
    return new SurfaceControlCurves(tables, contract)
  }

  update(time: number): Float32Array {
    const { animated, offsets } = this.tables
    for (let entry = 0; entry < animated.length; entry++) {
      // All curves share one key array, so the search is confined to the range of this control.
      const key = keyBefore(this.keyTimes, time, offsets[entry], offsets[entry + 1])
      const fraction = keyFraction(this.keyTimes, key, time)
      for (let axis = 0; axis < 3; axis++) {
        this.controls[3 * (animated[entry] ?? 0) + axis] = blendKeys(this.values, 3, key, fraction, axis)
      }
    }
    if (animated.length > 0) this.invertPyramid()
    return this.residual
  }

  /**
   * Key entries are increments into the shared time table, counted from 0: the entries 1, 1 pick
   * times[1] and times[2]. A zero increment after the first key would repeat a time and is
   * refused, as is an index past the end.
   */
  private decodeKeys(entry: number, step: number): void {
    const { offsets, keys, times, values } = this.tables
    const first = offsets[entry] ?? 0
    const end = offsets[entry + 1] ?? 0
    let timeIndex = 0
    let previous = -Infinity
    for (let key = first; key < end; key++) {
      timeIndex += keys[key] ?? 0
      const time = times[timeIndex]
      if (time === undefined || time <= previous) throw new Error('Invalid surface key timeline.')
      this.keyTimes[key] = previous = time
    }
    for (let axis = 0; axis < 3; axis++) {
      let running = 0
      for (let key = first; key < end; key++) {
        running += fromZigzag(values[3 * key + axis])
        // Summing whole numbers and scaling afterwards keeps rounding errors from building up
        // along the curve.
        this.values[3 * key + axis] = running * step
      }
    }
  }

  private invertPyramid(): void {
    const { working, level, residual } = this
    // Works on a copy, because constant controls are decoded only once and have to survive every
    // inversion.
    working.set(this.controls)
    for (const size of this.sizes) {
      const pairs = Math.floor(size / 2)
      const sums = size - pairs
      // Each pair writes two positions, so without this copy the first pair would overwrite a sum
      // that the second still has to read.
      for (let cell = 0; cell < 3 * size; cell++) level[cell] = working[cell] ?? 0
      for (let axis = 0; axis < 3; axis++) {
        for (let pair = 0; pair < pairs; pair++) {
          const sum = level[3 * pair + axis] ?? 0
          const difference = level[3 * (sums + pair) + axis] ?? 0
          working[6 * pair + axis] = sum + difference
          working[6 * pair + 3 + axis] = sum - difference
        }
        // An odd size leaves the last sum without a partner. At size 5, sums 0 and 1 fill
        // positions 0 to 3, and sum 2 moves to position 4 unchanged.
        if (sums > pairs) working[3 * (size - 1) + axis] = level[3 * pairs + axis] ?? 0
      }
    }
    const { order } = this.tables
    for (let position = 0; position < order.length; position++) {
      const vertex = order[position] ?? 0
      for (let axis = 0; axis < 3; axis++) residual[3 * vertex + axis] = working[3 * position + axis] ?? 0
    }
  }
}
