/*
 * Turns a model's URL into a parsed glTF scene. `readGlb` streams the response while it reports
 * progress, passes the bytes through the asset decoder and stores the decoded buffer under its
 * URL. A later call with the same URL skips download and decoding but parses anew. Buffers stay
 * until `keepOnly` or `dispose` drops them.
 */
import type { GLTF } from 'three/addons/loaders/GLTFLoader.js'
import { GlbAssetDecoder, type GlbEncoding } from './glbAssetDecoder'
import { parseGlb } from './parseGlb'

/** Receives a fraction from 0 to 1, or nothing while the total is unknown. */
export type ProgressCallback = (fraction: number | null) => void

export interface GlbTransfer extends GlbEncoding {
  readonly transferBytes: number
}

function expectedBytes({ headers }: Response, entry: GlbTransfer): number {
  // With a content encoding the transport delivers decoded bytes, which the content length does not count.
  if ((headers.get('Content-Encoding') || 'identity') !== 'identity') return entry.glbBytes ?? 0
  // A missing header becomes 0 and an unreadable one NaN; both fail the test below and fall back
  // to the entry's own size.
  const length = Number(headers.get('Content-Length'))
  return length > 0 ? length : entry.transferBytes
}

async function download(url: string, signal: AbortSignal, entry: GlbTransfer, onProgress: ProgressCallback) {
  const response = await fetch(url, { signal })
  if (!response.ok || !response.body) throw new Error('The 3D model could not be loaded.')

  const total = expectedBytes(response, entry)
  const reader = response.body.getReader()
  const chunks: Uint8Array[] = []
  let received = 0
  for (;;) {
    // Runs before each read, so the first report is 0, or null without a known size. The cap holds
    // when more arrives than expected: 1200 of 1000 bytes gives 1, not 1.2.
    onProgress(total > 0 ? Math.min(1, received / total) : null)
    const { done, value } = await reader.read()
    if (done) break
    chunks.push(value)
    received += value.length
  }
  onProgress(1)

  const bytes = new Uint8Array(received)
  let offset = 0
  for (const chunk of chunks) {
    bytes.set(chunk, offset)
    offset += chunk.length
  }
  return bytes.buffer
}

/** Fetches, decodes and parses a scene's files, and keeps the decoded bytes for a reload. */
export class GlbReader {
  private readonly buffers = new Map<string, ArrayBuffer>()
  private readonly assetDecoder = new GlbAssetDecoder()

  async readGlb(url: string, signal: AbortSignal, entry: GlbTransfer, onProgress: ProgressCallback): Promise<GLTF> {
    let glb = this.buffers.get(url)
    if (glb) onProgress(1)
    else {
      glb = await this.assetDecoder.decode(await download(url, signal, entry, onProgress), entry, signal)
      // An abort during decoding is caught here, so a cancelled load leaves no entry.
      signal.throwIfAborted()
      this.buffers.set(url, glb)
    }
    return parseGlb(glb)
  }

  keepOnly(urls: readonly string[]): void {
    for (const url of this.buffers.keys()) if (!urls.includes(url)) this.buffers.delete(url)
  }

  dispose(): void {
    this.buffers.clear()
    this.assetDecoder.dispose()
  }
}
