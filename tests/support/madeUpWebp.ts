/*
 * Puts together animated WebP files byte by byte and leaves only the picture of a frame to sharp.
 * `frameChunk` takes the image data out of a still file and wraps it with place, size and
 * duration; `madeUpWebp` sets these chunks behind the header in the order given. File and chunks
 * share one shape: a four-letter tag, a little-endian length, the content.
 */
import sharp from 'sharp'

function littleEndian(value: number, length: number): Buffer {
  const bytes = Buffer.alloc(length)
  bytes.writeUIntLE(value, 0, length)
  return bytes
}

export const webpChunk = (tag: string, ...payload: Uint8Array[]): Buffer => {
  const content = Buffer.concat(payload)
  // The length leaves out the padding byte after odd content: 5 bytes are announced as 5 but take
  // up 6.
  return Buffer.concat([Buffer.from(tag), littleEndian(content.length, 4), content, Buffer.alloc(content.length % 2)])
}

export function webpFile(...chunks: Uint8Array[]): Buffer<ArrayBuffer> {
  const content = Buffer.concat([Buffer.from('WEBP'), ...chunks])
  return Buffer.concat([Buffer.from('RIFF'), littleEndian(content.length, 4), content])
}

/** The chunks with which an animation with transparency begins. */
export const animationHeader = (width: number, height: number): Buffer =>
  Buffer.concat([
    webpChunk('VP8X', littleEndian(0x12, 4), littleEndian(width - 1, 3), littleEndian(height - 1, 3)),
    webpChunk('ANIM', Buffer.alloc(6)),
  ])

export interface MadeUpFrame {
  readonly x?: number
  readonly y?: number
  readonly size?: number
  /** As CSS writes it. */
  readonly colour?: string
  readonly duration?: number
  readonly blend?: boolean
  readonly dispose?: boolean
}

/** A square of one colour. */
export async function frameChunk(frame: MadeUpFrame = {}): Promise<Buffer> {
  const { x = 0, y = 0, size = 8, colour = 'red', duration = 20, blend = true, dispose = false } = frame
  const still = await sharp({ create: { width: size, height: size, channels: 4, background: colour } })
    .webp({ lossless: true })
    .toBuffer()
  // Offsets are stored halved and sizes less one, so `x` and `y` must be even: an `x` of 4 and a
  // size of 8 are written as 2 and 7.
  const header = [x / 2, y / 2, size - 1, size - 1, duration].map((value) => littleEndian(value, 3))
  const flags = Buffer.of((blend ? 0 : 2) + Number(dispose))
  // The still picture starts with a file header of its own, which has no place inside a frame.
  return webpChunk('ANMF', ...header, flags, still.subarray(still.indexOf('VP8L')))
}

export const madeUpWebp = async (size: number, frames: readonly MadeUpFrame[]): Promise<Buffer<ArrayBuffer>> =>
  webpFile(animationHeader(size, size), ...(await Promise.all(frames.map(frameChunk))))
