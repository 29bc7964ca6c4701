/*
 * Shares a link by the best means at hand: the native share sheet, then the browser's, then the
 * clipboard. A failure moves on to the next means, but a cancelled share ends there, so nothing is
 * copied against the person's choice. A clipboard failure rejects to the caller.
 */
import { Capacitor } from '@capacitor/core'
import { Share } from '@capacitor/share'
import type { InjectionKey } from 'vue'
import { brandLabel } from '@/contract/sync/brand'

export type ShareOutcome = 'shared' | 'cancelled' | 'copied'

/** Hands a link to the person's other apps. */
export const socialShare: InjectionKey<(url: string) => Promise<ShareOutcome>> = Symbol('socialShare')

export async function copyLink(url: string): Promise<ShareOutcome> {
  await navigator.clipboard.writeText(url)
  return 'copied'
}

export async function shareLink(url: string): Promise<ShareOutcome> {
  if (typeof navigator.share !== 'function') return copyLink(url)
  try {
    await navigator.share({ title: brandLabel, url })
    return 'shared'
  } catch (error) {
    // Web Share rejects with AbortError when the person dismisses the sheet.
    return error instanceof DOMException && error.name === 'AbortError' ? 'cancelled' : copyLink(url)
  }
}

export async function shareSocialLink(url: string): Promise<ShareOutcome> {
  if (!Capacitor.isNativePlatform()) return shareLink(url)
  try {
    await Share.share({ title: brandLabel, url })
    return 'shared'
  } catch (error) {
    // Here cancelling is recognised only by the error's message.
    return error instanceof Error && /cancel/i.test(error.message) ? 'cancelled' : shareLink(url)
  }
}
