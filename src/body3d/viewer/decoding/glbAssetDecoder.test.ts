/*
 * Drives the decoder with a fake worker whose replies the test sends by hand, so late, missing and
 * failed answers can be staged in a chosen order. Files that need no worker go through the real
 * gzip and header checks.
 */
import { gzipSync } from 'node:zlib'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { madeUpGlb } from '@tests/support/madeUpGlb'
import type { DecodeReply, DecodeRequest } from './decoderMessages'
import { GlbAssetDecoder } from './glbAssetDecoder'

const glb = madeUpGlb({})
const entry = { compression: 'brotli', glbBytes: glb.byteLength }
const { signal } = new AbortController()
/**
 * Starts like neither gzip nor GLB, so a Brotli record sends it to the worker. A new buffer is
 * made per call because decode takes ownership.
 */
const compressed = () => Uint8Array.of(0x1b, 1, 2).buffer

let workers: FakeWorker[]
let decoder: GlbAssetDecoder

/**
 * Adds itself to the shared list on construction, which lets a test reach the worker that the
 * decoder started. It keeps requests but neither decodes nor transfers anything.
 */
class FakeWorker extends EventTarget {
  readonly requests: DecodeRequest[] = []
  readonly terminate = vi.fn()
  constructor() {
    super()
    workers.push(this)
  }
  postMessage(request: DecodeRequest): void {
    this.requests.push(request)
  }
  reply(data: DecodeReply): void {
    this.dispatchEvent(new MessageEvent('message', { data }))
  }
}

beforeEach(() => {
  workers = []
  decoder = new GlbAssetDecoder()
  // Stubbing after constructing the decoder is early enough, because the worker starts with the
  // first request that needs it.
  vi.stubGlobal('Worker', FakeWorker)
})
afterEach(() => vi.unstubAllGlobals())

it('needs no worker for gzip, or for a file that the transport has decoded', async () => {
  // An already decoded file comes back as the very same buffer, even though its record says
  // Brotli.
  expect(await decoder.decode(glb, entry, signal)).toBe(glb)
  expect(await decoder.decode(new Uint8Array(gzipSync(glb)).buffer, entry, signal)).toEqual(glb)
  expect(workers).toEqual([])
})

/**
 * Words 0, 1 and 2 of the header are magic, version and total length. The with method copies, so
 * the shared file stays intact.
 */
function withWord(index: number, value: number): ArrayBuffer {
  return new Uint32Array(glb).with(index, value).buffer
}

// An empty record declares no size, which leaves the header itself to cause the refusal; one row
// instead declares 4 bytes too many.
it.each([
  ['another magic', withWord(0, 1), {}],
  ['version 1', withWord(1, 1), {}],
  ['a wrong length in its header', withWord(2, 12), {}],
  ['another length than its record', glb, { glbBytes: glb.byteLength + 4 }],
  ['less than a header', glb.slice(0, 8), {}],
])('refuses a file with %s', async (_, bytes, record) => {
  await expect(decoder.decode(bytes, record, signal)).rejects.toThrow('The 3D model could not be decoded.')
})

it.each([undefined, 11, 67_108_865, 12.5])('starts no worker for a declared size of %s', async (glbBytes) => {
  await expect(decoder.decode(compressed(), { ...entry, glbBytes }, signal)).rejects.toThrow('Invalid 3D model size.')
  expect(workers).toEqual([])
})

it('fails an aborted request at once and keeps its late reply from the next', async () => {
  const first = new AbortController()
  // decode runs synchronously as far as posting to the worker, so the request is already out when
  // the abort comes.
  const abandoned = decoder.decode(compressed(), entry, first.signal)
  first.abort(new Error('Left'))
  await expect(abandoned).rejects.toThrow('Left')

  const next = decoder.decode(compressed(), entry, signal)
  expect(workers[0]?.requests).toMatchObject([{ id: 0 }, { id: 1, expectedBytes: glb.byteLength }])
  // Request 0 is no longer pending, so this reply finds nothing to settle.
  workers[0]?.reply({ id: 0, error: 'Late' })
  workers[0]?.reply({ id: 1, buffer: glb })
  expect(await next).toBe(glb)
})

it('fails all waiting requests when the worker breaks, and starts a new one for the next', async () => {
  const waiting = [decoder.decode(compressed(), entry, signal), decoder.decode(compressed(), entry, signal)]
  workers[0]?.dispatchEvent(new Event('error'))
  for (const request of waiting) await expect(request).rejects.toThrow('The 3D model decoder could not be loaded.')
  expect(workers[0]?.terminate).toHaveBeenCalled()

  const next = decoder.decode(compressed(), entry, signal)
  // Ids continue across workers, hence 2. A reply with neither buffer nor error gets the general
  // message.
  workers[1]?.reply({ id: 2 })
  await expect(next).rejects.toThrow('The 3D model could not be decoded.')
})

it('ends waiting and later requests when it is disposed', async () => {
  const closed = { name: 'AbortError', message: 'The viewer was closed.' }
  const waiting = decoder.decode(compressed(), entry, signal)
  decoder.dispose()
  await expect(waiting).rejects.toMatchObject(closed)
  // Even a file that needs no worker is refused after disposal.
  await expect(decoder.decode(glb, entry, signal)).rejects.toMatchObject(closed)
  expect(workers[0]?.terminate).toHaveBeenCalled()
})
