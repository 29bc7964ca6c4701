import { DataTexture, FloatType, RGBAFormat } from 'three'

/** A list of four-float items that a shader reads with `item`. */
export class FloatTable {
  readonly texture: DataTexture
  private readonly data: Float32Array

  constructor(itemCount: number, width: number, largestSize: number, tooLarge: string) {
    const rows = Math.max(1, Math.ceil(itemCount / width))
    if (rows > largestSize) throw new Error(tooLarge)
    this.data = new Float32Array(4 * width * rows)
    this.texture = new DataTexture(this.data, width, rows, RGBAFormat, FloatType)
  }

  /** Writes `perItem` of the values into each item, from `firstComponent` on. */
  write(values: ArrayLike<number>, perItem = 4, firstComponent = 0): this {
    const { data } = this
    for (let from = 0, to = firstComponent; from < values.length; from += perItem, to += 4) {
      for (let part = 0; part < perItem; part++) data[to + part] = values[from + part] ?? 0
    }
    this.texture.needsUpdate = true
    return this
  }
}

export const floatTableShader = /* glsl */ `
  vec4 item(highp sampler2D table, int index) {
    int width = textureSize(table, 0).x;
    return texelFetch(table, ivec2(index % width, index / width), 0);
  }
`
