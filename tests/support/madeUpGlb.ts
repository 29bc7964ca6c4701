/**
 * Packs made-up arrays and a glTF description into the bytes of a GLB file. A test puts `Accessor`
 * objects straight into `parts`; `madeUpGlb` swaps each for its index while serialising, then lays
 * the collected arrays one after another in the binary chunk. Accessor, buffer view and array
 * share that index, so the order of collection must hold to the end.
 */
type Numbers = Float32Array | Uint32Array | Uint16Array | Uint8Array

const itemTypes = ['SCALAR', 'VEC2', 'VEC3', 'VEC4']
const padded = (length: number) => Math.ceil(length / 4) * 4

/** Numbers that become an accessor wherever they stand in a file's description. */
export class Accessor {
  readonly values: Numbers

  constructor(
    values: Numbers | readonly number[],
    readonly itemSize = 1,
  ) {
    this.values = ArrayBuffer.isView(values) ? values : new Float32Array(values)
  }

  describe(bufferView: number): object {
    const { values, itemSize } = this
    // Four bytes fit floats as well as unsigned integers, so `Float32Array` is told apart by its
    // class before this is used.
    const integerType = { 1: 5121, 2: 5123, 4: 5125 }[values.BYTES_PER_ELEMENT]
    return {
      bufferView,
      componentType: values instanceof Float32Array ? 5126 : integerType,
      type: itemTypes[itemSize - 1],
      count: values.length / itemSize,
      ...(itemSize === 3 && { min: [-1, -1, -1], max: [1, 1, 1] }),
    }
  }
}

export function bytePlanes({ buffer, length }: Float32Array | Uint32Array): Accessor {
  const bytes = new Uint8Array(buffer)
  // The first bytes of all elements come first, then the second ones: two elements with the bytes
  // 0 to 7 give 0, 4, 1, 5, 2, 6, 3, 7.
  return new Accessor(bytes.map((_, at) => bytes[4 * (at % length) + Math.floor(at / length)] ?? 0))
}

/** A GLB with one scene of all its nodes. */
export function madeUpGlb(extras: object, parts: { nodes?: object[]; [part: string]: unknown } = {}): ArrayBuffer {
  const accessors: Accessor[] = []
  const scenes = [{ nodes: parts.nodes?.map((_, index) => index) }]
  // `push` returns the new length, hence the minus one. `parts` is spread last, so it can replace
  // the scenes made here.
  const description = JSON.stringify({ asset: { version: '2.0', extras }, scene: 0, scenes, ...parts }, (_, value) =>
    value instanceof Accessor ? accessors.push(value) - 1 : value,
  )
  let byteLength = 0
  const views = accessors.map(({ values }) => {
    const byteOffset = byteLength
    byteLength += padded(values.byteLength)
    return { buffer: 0, byteOffset, byteLength: values.byteLength }
  })
  const json = JSON.stringify({
    ...JSON.parse(description),
    accessors: accessors.map((accessor, index) => accessor.describe(index)),
    bufferViews: views,
    buffers: [{ byteLength }],
  })
  const text = new TextEncoder().encode(json.padEnd(padded(json.length)))
  // The 28 bytes are 12 for the file header and 8 for the header of each of the two chunks.
  const file = new Uint8Array(28 + text.length + byteLength)
  const putWords = (at: number, ...words: number[]) => file.set(new Uint8Array(Uint32Array.from(words).buffer), at)
  putWords(0, 0x46546c67, 2, file.length, text.length, 0x4e4f534a)
  file.set(text, 20)
  putWords(20 + text.length, byteLength, 0x004e4942)
  accessors.forEach(({ values }, index) =>
    file.set(new Uint8Array(values.buffer), 28 + text.length + (views[index]?.byteOffset ?? 0)),
  )
  return file.buffer
}
