import { BrotliDecStream, BrotliStreamResultCode } from 'brotli-dec-wasm/web'
import { assertGlbSize } from './glbSize'

const stepBytes = 65_536

/** Windows of 23 and 24 bits and the large-window marker (RFC 7932, 9.1) let a stream claim far more memory. */
function hasSupportedWindow(header: number | undefined): boolean {
  if (header === undefined) return false
  if ((header & 1) === 0) return true
  return ((header >> 1) & 7) < 6 && (header & 0x7f) !== 0x11
}

function step(stream: BrotliDecStream, input: Uint8Array, room: number) {
  const result = stream.dec(input, room)
  try {
    return { produced: result.buf, consumed: result.input_offset, code: result.code }
  } finally {
    result.free()
  }
}

/** Decodes into a buffer of exactly the declared size. The WebAssembly module must be initialised. */
export function decodeBrotliBounded(input: Uint8Array, expectedBytes: number): ArrayBuffer {
  assertGlbSize(expectedBytes)
  if (!hasSupportedWindow(input[0])) throw new Error('Unsupported 3D model compression window.')

  const output = new Uint8Array(expectedBytes)
  const stream = new BrotliDecStream()
  let read = 0
  let written = 0
  try {
    for (;;) {
      // One byte more than fits, so that an overlong stream shows itself.
      const room = Math.min(stepBytes, expectedBytes - written + 1)
      const { produced, consumed, code } = step(stream, input.subarray(read, read + stepBytes), room)
      if (written + produced.length > expectedBytes) throw new Error('The 3D model exceeds its declared size.')
      output.set(produced, written)
      written += produced.length
      read += consumed

      if (code === BrotliStreamResultCode.ResultSuccess) {
        if (read === input.length && written === expectedBytes) return output.buffer
        throw new Error('The 3D model size does not match its manifest.')
      }
      const starved = code === BrotliStreamResultCode.NeedsMoreInput && read === input.length
      if (starved || (consumed === 0 && produced.length === 0)) throw new Error('The 3D model is incomplete.')
    }
  } finally {
    stream.free()
  }
}
