/*
 * Packs typed arrays and a glTF document into a single GLB file. Each writer gathers bytes, buffer
 * views and accessors as its accessor method is called, and hands back the index by which the
 * document refers to the data. Finish then joins the document with everything gathered, so it has
 * to come last. Helpers convert to metres and rearrange words for better compression.
 */
import { boxAround } from '../math/vectors'

type Numbers = Float32Array | Uint32Array | Uint16Array | Uint8Array

const widths = { SCALAR: 1, VEC3: 3, VEC4: 4 }
const targets = { attribute: 34962, indices: 34963 }

function componentType(values: Numbers): number {
  if (values instanceof Float32Array) return 5126
  return values instanceof Uint32Array ? 5125 : values instanceof Uint16Array ? 5123 : 5121
}

const bytesOf = (values: Numbers) => Buffer.from(values.buffer, values.byteOffset, values.byteLength)
/**
 * Fills up to a multiple of four bytes: for 5 bytes, -5 & 3 is 3, giving 8; for 8 it is 0.
 */
const padded = (bytes: Buffer, filler = 0) => Buffer.concat([bytes, Buffer.alloc(-bytes.length & 3, filler)])
const words = (...values: number[]) => bytesOf(Uint32Array.from(values))

export const inMetres = (millimetres: Iterable<number>) => Float32Array.from(millimetres, (value) => value / 1000)

/** All first bytes of the words, then all second bytes and so on: like bytes side by side compress better. */
export function bytePlanes(values: Float32Array | Uint32Array): Uint8Array {
  const bytes = bytesOf(values)
  // With three words, output byte 4 is read from 4 * 1 + 1 = 5, the second byte of the second
  // word.
  return Uint8Array.from(bytes, (_, at) => bytes.readUInt8(4 * (at % values.length) + Math.floor(at / values.length)))
}

interface AccessorOptions {
  readonly use?: keyof typeof targets
  readonly normalized?: boolean
  /** Positions and the key times of an animation must state their range. */
  readonly bounded?: boolean
}

/** Collects accessors, each distinct one once, and writes them with a glTF document as one GLB file. */
export function glbWriter() {
  const chunks: Buffer[] = []
  const bufferViews: object[] = []
  const accessors: object[] = []
  const known = new Map<string, number>()
  let byteLength = 0

  function rangeOf(values: Numbers, type: keyof typeof widths) {
    // Outside VEC3 there is one minimum and one maximum for all the numbers, which suits SCALAR
    // but not VEC4.
    return type === 'VEC3' ? boxAround(values) : { min: [Math.min(...values)], max: [Math.max(...values)] }
  }

  function accessor(values: Numbers, type: keyof typeof widths = 'SCALAR', options: AccessorOptions = {}): number {
    const { use, normalized, bounded } = options
    const bytes = bytesOf(values)
    // The options are part of the identity: the same bytes with another use or with a stated range
    // get an accessor of their own.
    const identity = JSON.stringify([componentType(values), type, options, bytes.toString('base64')])
    const found = known.get(identity)
    if (found !== undefined) return found
    bufferViews.push({ buffer: 0, byteOffset: byteLength, byteLength: bytes.length, target: use && targets[use] })
    chunks.push(padded(bytes))
    // Offsets count the padding and so stay multiples of four, as glTF requires for floats, while
    // the view's own length leaves it out.
    byteLength += bytes.length + (-bytes.length & 3)
    known.set(identity, accessors.length)
    accessors.push({
      bufferView: bufferViews.length - 1,
      componentType: componentType(values),
      count: values.length / widths[type],
      type,
      normalized,
      ...(bounded && rangeOf(values, type)),
    })
    return accessors.length - 1
  }

  /** Every node stands at the top of the one scene. */
  function finish(document: { nodes: object[]; [key: string]: unknown }, extras?: object): Uint8Array {
    const json = {
      asset: { version: '2.0', generator: 'Zorvel Health', extras },
      scene: 0,
      scenes: [{ nodes: document.nodes.map((_, index) => index) }],
      ...document,
      ...(byteLength > 0 && { buffers: [{ byteLength }], bufferViews, accessors }),
    }
    // GLB wants its JSON chunk padded with spaces; zero bytes would not be valid JSON.
    const text = padded(Buffer.from(JSON.stringify(json)), 0x20)
    const binary = byteLength > 0 ? [words(byteLength), Buffer.from('BIN\0'), ...chunks] : []
    const content = Buffer.concat([words(text.length), Buffer.from('JSON'), text, ...binary])
    // The total length includes the 12 bytes of this header: the magic word, the version and the
    // length itself.
    return Buffer.concat([Buffer.from('glTF'), words(2, 12 + content.length), content])
  }

  return { accessor, finish }
}

export type GlbWriter = ReturnType<typeof glbWriter>
