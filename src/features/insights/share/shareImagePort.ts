import type { InjectionKey } from 'vue'
import { brandLabel } from '@/contract/sync/brand'
import { shareInBrowser } from '@/foundation/storage/browserFiles'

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

export const shareWithSystemSheet = ({ file, title, url }: PreparedShareImage) =>
  shareInBrowser({ files: [file], title, text: `${brandLabel} · ${url}` })
