import type { InjectionKey } from 'vue'
import { brandLabel } from '@/contract/sync/brand'

export interface PreparedShareImage {
  readonly file: File
  readonly url: string
  readonly title: string
}

export interface ShareImagePort {
  /** The public address of the service. */
  readonly url: string
  /** The phone's share sheet; a browser has none of ours. */
  readonly share?: (image: PreparedShareImage) => Promise<'shared' | 'cancelled'>
}

export const shareImage: InjectionKey<ShareImagePort> = Symbol('share-image')

export const canShareImageFile = (file: File): boolean =>
  typeof navigator.share === 'function' && (navigator.canShare?.({ files: [file] }) ?? false)

export async function shareWithSystemSheet({ file, title, url }: PreparedShareImage): Promise<'shared' | 'cancelled'> {
  try {
    await navigator.share({ files: [file], title, text: `${brandLabel} · ${url}` })
    return 'shared'
  } catch (error) {
    if (error instanceof DOMException && error.name === 'AbortError') return 'cancelled'
    throw error
  }
}
