/*
 * Loads the animations of an exercise and picks the player that fits them. Each view is fetched as
 * a transparent video or as a WebP, and a failure can send the whole set through a second round
 * with the compatibility files. The result then goes to `createAnimationPlayer`, which accepts one
 * kind at a time. Loaded videos hold resources, so whoever drops them has to pass them to
 * `disposeVideoAnimations`.
 */
import type { AnimationView } from '@/contract/exercises/visualization'
import { type AnimatedWebp, readAnimatedWebp } from './animatedWebp'
import type { AnimationPlayer } from './animationPlayer'
import { downloadAnimation, loadTransparentVideo, type TransparentVideo } from './transparentVideo'
import { VideoAnimationPlayer } from './videoAnimationPlayer'
import { WebpAnimationPlayer } from './webpAnimationPlayer'

export type LoadedAnimation =
  | { readonly view: AnimationView; readonly kind: 'video'; readonly animation: TransparentVideo }
  | { readonly view: AnimationView; readonly kind: 'webp'; readonly animation: AnimatedWebp }

const videosOf = (loaded: readonly LoadedAnimation[]) =>
  loaded.flatMap(({ kind, animation }) => (kind === 'video' ? [animation] : []))

export function disposeVideoAnimations(loaded: readonly LoadedAnimation[]): void {
  for (const video of videosOf(loaded)) video.dispose()
}

/**
 * One view without a fallback is enough to rule the switch out, since the views change format
 * together.
 */
export const haveCompatibilityFiles = (views: readonly AnimationView[]): boolean =>
  views.every(({ fallbackUrl }) => fallbackUrl)

async function loadView(view: AnimationView, signal: AbortSignal, compatibility: boolean): Promise<LoadedAnimation> {
  const isVideo = view.format === 'webm'
  if (isVideo && !compatibility) return { view, kind: 'video', animation: await loadTransparentVideo(view.url, signal) }
  const url = isVideo ? view.fallbackUrl : view.url
  // A video without a fallback fails here and is then reported like a failed download.
  if (!url) throw new Error('No compatibility animation')
  const file = await downloadAnimation(url, signal)
  return { view, kind: 'webp', animation: readAnimatedWebp(await file.arrayBuffer()) }
}

/** Never fails. A device that cannot show one video of a pair gets both as WebP, so that they can play in step. */
export async function loadExerciseAnimations(
  views: readonly AnimationView[],
  signal: AbortSignal,
  onUnavailable: (url: string) => void,
  compatibility = false,
): Promise<LoadedAnimation[]> {
  // Waits for all views even if one fails, so that videos which did load are known and can be
  // released.
  const results = await Promise.allSettled(views.map((view) => loadView(view, signal, compatibility)))
  const loaded = results.flatMap((result) => (result.status === 'fulfilled' ? [result.value] : []))
  const failed = views.filter((_, index) => results[index]?.status === 'rejected')
  // Cancelled downloads also count as rejected, so this check comes first; otherwise leaving the
  // page would report them as unavailable.
  if (signal.aborted) {
    disposeVideoAnimations(loaded)
    return []
  }
  // The second round passes `true`, which keeps this branch from being taken again, so there is
  // one retry at most.
  if (!compatibility && failed.length > 0 && haveCompatibilityFiles(views)) {
    disposeVideoAnimations(loaded)
    return loadExerciseAnimations(views, signal, onUnavailable, true)
  }
  // Reports the address of the view itself, even when it was the fallback that failed.
  for (const { url } of failed) onUnavailable(url)
  return loaded
}

/** `onError` gets the index of a view that failed while it played. */
export function createAnimationPlayer(
  canvas: HTMLCanvasElement,
  loaded: readonly LoadedAnimation[],
  onError: (index: number) => void,
): AnimationPlayer {
  const videos = videosOf(loaded)
  const images = loaded.flatMap(({ kind, animation }) => (kind === 'webp' ? [animation] : []))
  // With a single kind present, a position in `videos` or `images` is also the position in
  // `loaded`, which is what the index given to `onError` relies on.
  if (videos.length > 0 && images.length > 0) throw new Error('Paired animations must share a delivery format')
  return videos.length > 0
    ? new VideoAnimationPlayer(canvas, videos, onError)
    : new WebpAnimationPlayer(canvas, images, onError)
}
