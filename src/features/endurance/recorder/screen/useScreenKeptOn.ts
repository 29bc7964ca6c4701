import { useDocumentVisibility } from '@vueuse/core'
import { computed, onScopeDispose, ref, watch } from 'vue'
import { ScreenWakeLock } from '@/foundation/timing/screenWakeLock'

/** Keeps the screen lit while the person wants it, there is something to watch and the calling component is shown. */
export function useScreenKeptOn(isNeeded = () => true) {
  const keepsOn = ref(false)
  const failed = ref(false)
  const visibility = useDocumentVisibility()
  const isWanted = computed(() => keepsOn.value && isNeeded() && visibility.value === 'visible')
  const lock = new ScreenWakeLock(
    () => isWanted.value,
    (status) => (failed.value = status.failed),
  )
  watch(isWanted, () => lock.acquire())
  onScopeDispose(() => lock.release())
  return { keepsOn, failed }
}
