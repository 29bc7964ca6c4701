import { createHash } from 'node:crypto'
import { brotliCompressSync, constants } from 'node:zlib'
import type { AssetTransferInfo } from '@/body3d/assets/manifests'

export const sha256 = (content: Uint8Array | string) => createHash('sha256').update(content).digest('hex')

interface StoredFile {
  readonly bytes: Uint8Array
  /** Of the decoded file, so that it does not depend on the compressor's version. */
  readonly digest: string
  readonly record: AssetTransferInfo
}

/** `facts` stand in the record between the sizes and the compression. */
export function stored(glb: Uint8Array, facts: Partial<AssetTransferInfo> = {}): StoredFile {
  // The viewer refuses a window over 22 bits.
  const params = { [constants.BROTLI_PARAM_QUALITY]: 11, [constants.BROTLI_PARAM_LGWIN]: 22 }
  const bytes = brotliCompressSync(glb, { params })
  return {
    bytes,
    digest: sha256(glb),
    record: {
      glbBytes: glb.length,
      transferBytes: bytes.length,
      ...facts,
      compression: 'brotli',
      encoder: `brotli/${process.versions.brotli}`,
    },
  }
}
