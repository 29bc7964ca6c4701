import { useIntersectionObserver } from '@vueuse/core'
import { inject, onBeforeUnmount, ref, type ShallowRef, shallowRef, watch } from 'vue'
import { body3dOutsideWheelKey } from '../assets/body3dKeys'
import { askedFor } from '@/foundation/async/askedFor'
import type { ExerciseAnimationAssets } from '../assets/manifests'
import type { Body3dScene } from './scene/body3dScene'

interface Owner {
  readonly root: Readonly<ShallowRef<HTMLElement | null>>
  readonly canvas: Readonly<ShallowRef<HTMLCanvasElement | null>>
  mode(): string
  suspended(): boolean
  onPick(regionId: string): void
  onAnatomy(deep: boolean): void
  onReady(scene: Body3dScene): void
  onUnavailable(): void
}

/** One scene for a component's life: fetched and built when it first comes into sight, and never tried twice. */
export function useBodyScene(owner: Owner) {
  const onOutsideWheel = inject(body3dOutsideWheelKey, undefined)
  /** Set while the scene is ready. */
  const scene = shallowRef<Body3dScene>()
  const entry = shallowRef<ExerciseAnimationAssets>()
  const progress = ref<number | null>(null)
  const time = ref(0)
  const failed = ref(false)
  const visible = ref(false)
  const life = new AbortController()
  const { signal } = life
  let started = false

  function fail(): void {
    if (signal.aborted) return
    failed.value = true
    scene.value = undefined
    life.abort()
    owner.onUnavailable()
  }

  async function start(canvas: HTMLCanvasElement): Promise<void> {
    started = true
    const [{ Body3dScene }, { exercise3dAssets, neutralBodyUrl, body3dManifest }] = await Promise.all([
      import('./scene/body3dScene'),
      import('../assets/body3dAssets'),
    ])
    if (signal.aborted) return
    entry.value = exercise3dAssets[owner.mode()]
    const showTime = (seconds: number) => (time.value = seconds)
    const created = new Body3dScene(canvas, owner.onPick, showTime, fail, owner.onAnatomy, onOutsideWheel)
    signal.addEventListener('abort', () => created.dispose())

    await created.load(neutralBodyUrl, body3dManifest, !!entry.value, signal, entry.value, false, (fraction) => {
      if (!signal.aborted) progress.value = fraction
    })
    if (signal.aborted) return
    scene.value = created
    owner.onReady(created)
  }

  useIntersectionObserver(owner.root, (entries) => (visible.value = entries.at(-1)?.isIntersecting ?? false))
  watch([visible, owner.suspended, owner.canvas], ([isVisible, isSuspended, canvas]) => {
    if (isVisible && !isSuspended && canvas && !started) askedFor(start(canvas).catch(fail))
  })
  onBeforeUnmount(() => life.abort())

  return { scene, entry, progress, time, failed }
}
