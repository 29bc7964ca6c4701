/*
 * Checks the bounded decoder against streams made by Node's own Brotli encoder. One table covers
 * supported windows, the other pairs each kind of bad size or stream with the message it must
 * raise.
 */
import { randomBytes } from 'node:crypto'
import { readFileSync } from 'node:fs'
import { createRequire } from 'node:module'
import { brotliCompressSync, constants } from 'node:zlib'
import { initSync } from 'brotli-dec-wasm/web'
import { expect, it } from 'vitest'
import { decodeBrotliBounded } from './decodeBrotliBounded'

// The decoder expects an initialised module, so the WebAssembly is loaded synchronously from disk
// before any test runs.
initSync({ module: readFileSync(createRequire(import.meta.url).resolve('brotli-dec-wasm/web/bg.wasm')) })

const compress = (bytes: Uint8Array, windowBits = 22) =>
  brotliCompressSync(bytes, {
    params: { [constants.BROTLI_PARAM_LGWIN]: windowBits, [constants.BROTLI_PARAM_QUALITY]: 4 },
  })

// Several steps of input that does not shrink, then several steps of output from almost none.
const file = Buffer.concat([randomBytes(150_000), Buffer.alloc(400_000, 7)])
const stream = compress(file)

// The 550,000 bytes need at least nine steps, as one step yields 65,536 at most.
it.each([10, 16, 17, 22])('decodes a stream with a window of %i bits across many steps', (windowBits) => {
  expect(file.equals(new Uint8Array(decodeBrotliBounded(compress(file, windowBits), file.length)))).toBe(true)
})

// The size is checked before the window, and the window before decoding, so each row keeps the
// earlier checks satisfied. The cut at 100,000 falls inside the 150,000 random bytes, which hardly
// compress.
it.each([
  ['a size below a header', stream, 11, 'Invalid 3D model size.'],
  ['a size above 64 MiB', stream, 67_108_865, 'Invalid 3D model size.'],
  ['a fractional size', stream, 12.5, 'Invalid 3D model size.'],
  ['no input', new Uint8Array(), 12, 'Unsupported 3D model compression window.'],
  ['a window of 23 bits', compress(file, 23), file.length, 'Unsupported 3D model compression window.'],
  ['a window of 24 bits', compress(file, 24), file.length, 'Unsupported 3D model compression window.'],
  ['the large-window marker', Uint8Array.of(0x11, 0), 12, 'Unsupported 3D model compression window.'],
  ['one byte too many', stream, file.length - 1, 'The 3D model exceeds its declared size.'],
  ['one byte too few', stream, file.length + 1, 'The 3D model size does not match its manifest.'],
  ['bytes after the end', Buffer.concat([stream, Buffer.of(0)]), file.length, 'does not match its manifest.'],
  ['a cut stream', stream.subarray(0, 100_000), file.length, 'The 3D model is incomplete.'],
])('refuses %s', (_, input, size, message) => {
  expect(() => decodeBrotliBounded(input, size)).toThrow(message)
})
