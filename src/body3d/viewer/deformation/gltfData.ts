/*
 * Extracts checked numbers and meshes from loaded glTF files. `readAccessor` has the parser
 * resolve an accessor, lets `rawValues` strip interleaving and rejects NaN and infinities. The
 * remaining helpers check contracts, join byte planes and find meshes; where a check fails, the
 * error carries a message the caller can choose.
 */
import { type BufferAttribute, type InterleavedBufferAttribute, Mesh, type Object3D, type TypedArray } from 'three'
import type { GLTF } from 'three/addons/loaders/GLTFLoader.js'
import { z } from 'zod'

export type VertexAttribute = BufferAttribute | InterleavedBufferAttribute

export const accessorIndex = z.int().nonnegative()

/** One entry of a file's `asset.extras`. */
export const assetExtra = (gltf: GLTF, key: string): unknown => gltf.asset.extras?.[key] ?? undefined

/**
 * Returns the schema's output, not the input, so defaults and transformations in the schema take
 * effect.
 */
export function parseContract<T>(schema: z.ZodType<T>, value: unknown, failure: string): T {
  const result = schema.safeParse(value)
  if (!result.success) throw new Error(failure)
  return result.data
}

export const readAttribute = (gltf: GLTF, index: number): Promise<VertexAttribute> =>
  gltf.parser.getDependency('accessor', index)

/** The stored numbers of an attribute, item after item, without those of interleaved neighbours. */
export function rawValues(attribute: VertexAttribute): TypedArray {
  // A plain attribute hands out its own array, not a copy, so writing to the result changes the
  // attribute.
  if (!('data' in attribute)) return attribute.array
  const { array, count, itemSize, offset, data } = attribute
  // The slice only provides an array of the same type and the right length; the loop overwrites
  // its contents. With stride 8, offset 3 and item size 3, item 2 comes from 19 to 21.
  const values = array.slice(0, count * itemSize)
  for (let item = 0; item < count; item++) {
    const start = item * data.stride + offset
    values.set(array.subarray(start, start + itemSize), item * itemSize)
  }
  return values
}

export function allFinite(values: TypedArray): boolean {
  for (const value of values) if (!Number.isFinite(value)) return false
  return true
}

export async function readAccessor(
  gltf: GLTF,
  index: number | null | undefined,
  nonFinite = 'Non-finite native body data.',
): Promise<TypedArray> {
  // An absent accessor reads as empty, which leaves it to the caller whether that is acceptable.
  if (index === null || index === undefined) return new Uint8Array()
  const values = rawValues(await readAttribute(gltf, index))
  if (!allFinite(values)) throw new Error(nonFinite)
  return values
}

/** Joins 4N bytes into N words; plane k holds byte k of every word, least significant first. */
export function joinBytePlanes(bytes: TypedArray): Uint32Array {
  // The length must be a multiple of 4. The bytes 0, 0, 128, 63 give the single word 0x3F800000,
  // the bits of the float 1. A top byte of 128 or more makes the shifted value negative, which the
  // array stores as the matching unsigned word.
  const count = bytes.length / 4
  return new Uint32Array(count).map(
    (_, word) =>
      (bytes[word] ?? 0) |
      ((bytes[count + word] ?? 0) << 8) |
      ((bytes[2 * count + word] ?? 0) << 16) |
      ((bytes[3 * count + word] ?? 0) << 24),
  )
}

export function meshesOf(root: Object3D): Mesh[] {
  const meshes: Mesh[] = []
  root.traverse((node) => {
    if (node instanceof Mesh) meshes.push(node)
  })
  return meshes
}

export function onlyMeshWith(root: Object3D, attribute: string, failure: string): Mesh {
  const [mesh, ...others] = meshesOf(root).filter(({ geometry }) => geometry.hasAttribute(attribute))
  if (!mesh || others.length > 0) throw new Error(failure)
  return mesh
}
