/*
 * Ties loading, playing and recovery to the life of a component. Mounting starts the load, the
 * loaded views lead to a player, and a watcher hands that player the wanted playing state. When a
 * view fails during play, `recover` either reloads the set as WebP or carries on without that
 * view. Loaded videos are owned here, so `release` disposes the player first and the videos after
 * it.
 */
import { computed, onMounted, onScopeDispose, type Ref, ref, shallowRef, watch } from 'vue'
import type { AnimationView } from '@/contract/exercises/visualization'
import { type AnimationPlayer, sideBySideSize } from './animationPlayer'
import {
  createAnimationPlayer,
  disposeVideoAnimations,
  haveCompatibilityFiles,
  type LoadedAnimation,
  loadExerciseAnimations,
} from './exerciseAnimations'

interface Playback {
  readonly canvas: Readonly<Ref<HTMLCanvasElement | null>>
  /** Loaded once: other views need another component. */
  readonly views: readonly AnimationView[]
  readonly playing: () => boolean
  readonly onUnavailable: (url: string) => void
  /** Without it, a player that cannot be built is an unhandled failure. */
  readonly onBroken?: () => void
}

/** Plays views on a canvas for as long as the component lives. A video that fails gives way to its WebP copy. */
export function useAnimationPlayback({ canvas, views, playing, onUnavailable, onBroken }: Playback) {
  const life = new AbortController()
  // Shallow, so that Vue does not wrap video elements and players in proxies, and `release` can
  // compare entries by identity.
  const loaded = shallowRef<readonly LoadedAnimation[]>([])
  const player = shallowRef<AnimationPlayer>()
  const busy = ref(true)

  function release(dropped: readonly LoadedAnimation[]): void {
    player.value?.dispose()
    player.value = undefined
    disposeVideoAnimations(dropped)
    loaded.value = loaded.value.filter((view) => !dropped.includes(view))
  }

  function buildPlayer(): void {
    if (!canvas.value || loaded.value.length === 0) return
    try {
      player.value = createAnimationPlayer(canvas.value, loaded.value, recover)
    } catch (error) {
      if (!onBroken) throw error
      onBroken()
    }
  }

  async function load(compatibility: boolean): Promise<void> {
    const arrived = await loadExerciseAnimations(views, life.signal, onUnavailable, compatibility)
    // The component may have ended while the files arrived; nobody else would release the videos
    // then.
    if (life.signal.aborted) return disposeVideoAnimations(arrived)
    loaded.value = arrived
    busy.value = false
    buildPlayer()
  }

  function recover(index: number): void {
    // The index counts within the list the current player was built from, so it must be looked up
    // before `release` shortens that list.
    const failed = loaded.value[index]
    if (!failed) return
    if (failed.kind === 'video' && haveCompatibilityFiles(views)) {
      // Drops the intact videos as well, because a player cannot mix formats.
      release(loaded.value)
      void load(true)
    } else {
      // The old player goes too, and `buildPlayer` makes one for the remaining views with a canvas
      // of the new width.
      release([failed])
      onUnavailable(failed.view.url)
      buildPlayer()
    }
  }

  // Watching the player as well as the flag lets a replacement take up the current playing state.
  watch([player, playing], ([current, on]) => current?.setPlaying(on))
  onMounted(() => load(false))
  onScopeDispose(() => {
    // Abort comes first, so that a load still under way sees it and cleans up after itself.
    life.abort()
    release(loaded.value)
  })

  const aspectRatio = computed(() => {
    // Until something is loaded, each view counts as a square: two views give a ratio of 2.
    if (loaded.value.length === 0) return views.length
    const { width, height } = sideBySideSize(loaded.value.map(({ animation }) => animation))
    return width / height
  })
  return { player, busy, aspectRatio }
}
