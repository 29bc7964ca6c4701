/*
 * Recognises how a downloaded file is packed from its first bytes, unpacks it and checks the GLB
 * header before handing it over. Gzip goes through the browser's own stream, while Brotli goes to
 * a single shared worker. Requests to that worker wait in a map under increasing ids, and
 * whichever comes first, reply, abort, worker failure or disposal, removes the entry and settles
 * it. A failed worker is discarded, and the next request starts another.
 */
import { type DecodeReply, type DecodeRequest, undecodableMessage } from './decoderMessages'
import { assertGlbSize, glbHeaderBytes } from './glbSize'

/** What a manifest says about how a file is stored. */
export interface GlbEncoding {
  readonly glbBytes?: number
  readonly compression?: string
}

interface PendingRequest {
  resolve(buffer: ArrayBuffer): void
  reject(reason: unknown): void
  /**
   * Removes the abort listener, so a long-lived signal does not collect one for each request.
   */
  detach(): void
}

const glbMagic = 0x46546c67

const isGlb = (bytes: ArrayBuffer) =>
  bytes.byteLength >= glbHeaderBytes && new DataView(bytes).getUint32(0, true) === glbMagic
/**
 * Read big-endian, so the bytes 1f and 8b appear in file order.
 */
const isGzip = (bytes: ArrayBuffer) => bytes.byteLength >= 2 && new DataView(bytes).getUint16(0) === 0x1f8b

const gunzip = (bytes: ArrayBuffer) =>
  new Response(new Blob([bytes]).stream().pipeThrough(new DecompressionStream('gzip'))).arrayBuffer()

/**
 * Without a declared size the file's own length is used, and only the header can then disagree.
 */
function isWholeGlb(bytes: ArrayBuffer, declaredBytes = bytes.byteLength): boolean {
  if (!isGlb(bytes) || bytes.byteLength !== declaredBytes) return false
  const header = new DataView(bytes)
  return header.getUint32(4, true) === 2 && header.getUint32(8, true) === bytes.byteLength
}

const viewerClosed = () => new DOMException('The viewer was closed.', 'AbortError')
const decoderMissing = () => new Error('The 3D model decoder could not be loaded.')

/** Turns a downloaded file into a verified GLB; Brotli is decoded in a worker that starts when it is first needed. */
export class GlbAssetDecoder {
  private worker: Worker | undefined
  private nextId = 0
  private disposed = false
  private readonly pending = new Map<number, PendingRequest>()

  /** The caller gives up `bytes`: they may move to the worker. */
  async decode(bytes: ArrayBuffer, entry: GlbEncoding, signal: AbortSignal): Promise<ArrayBuffer> {
    signal.throwIfAborted()
    if (this.disposed) throw viewerClosed()

    let glb = bytes
    // The content is tested before the record, because the transport may already have undone the
    // compression that the record names.
    if (isGzip(bytes)) glb = await gunzip(bytes)
    else if (entry.compression === 'brotli' && !isGlb(bytes)) glb = await this.request(bytes, entry.glbBytes, signal)

    // Decompressing gzip does not watch the signal, so an abort meanwhile takes effect here.
    signal.throwIfAborted()
    if (!isWholeGlb(glb, entry.glbBytes)) throw new Error(undecodableMessage)
    return glb
  }

  dispose(): void {
    this.disposed = true
    this.stop(viewerClosed())
  }

  private request(buffer: ArrayBuffer, expectedBytes: number | undefined, signal: AbortSignal): Promise<ArrayBuffer> {
    // Comes before the worker is started, so an invalid size costs nothing.
    assertGlbSize(expectedBytes)
    const worker = (this.worker ??= this.start())
    const id = this.nextId++
    return new Promise((resolve, reject) => {
      // Rejects at once but lets the worker finish; its late reply then finds no entry.
      const abandon = () => this.take(id)?.reject(signal.reason)
      signal.addEventListener('abort', abandon)
      this.pending.set(id, { resolve, reject, detach: () => signal.removeEventListener('abort', abandon) })
      try {
        // The transfer detaches the buffer on this side, which is why the caller must give it up.
        worker.postMessage({ id, buffer, expectedBytes } satisfies DecodeRequest, [buffer])
      } catch (error) {
        this.take(id)?.reject(error)
      }
    })
  }

  private start(): Worker {
    let worker: Worker
    try {
      worker = new Worker(new URL('./BrotliDecoder.worker.ts', import.meta.url), { type: 'module' })
    } catch {
      throw decoderMissing()
    }
    worker.addEventListener('message', ({ data }: MessageEvent<DecodeReply>) => {
      const request = this.take(data.id)
      if (data.buffer) request?.resolve(data.buffer)
      else request?.reject(new Error(data.error ?? undecodableMessage))
    })
    // Neither event says which request failed, so all waiting ones fail together.
    for (const type of ['error', 'messageerror']) worker.addEventListener(type, () => this.stop(decoderMissing()))
    return worker
  }

  /**
   * The one way out of the map: a second call for the same id gets undefined, so a request settles
   * once.
   */
  private take(id: number): PendingRequest | undefined {
    const request = this.pending.get(id)
    this.pending.delete(id)
    request?.detach()
    return request
  }

  private stop(failure: Error): void {
    this.worker?.terminate()
    this.worker = undefined
    // Deleting the current key while iterating a Map does not disturb the iteration.
    for (const id of this.pending.keys()) this.take(id)?.reject(failure)
  }
}
