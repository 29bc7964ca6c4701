import { createSharedComposable, until, useMousePressed, watchDebounced } from '@vueuse/core'
import { type Ref, ref } from 'vue'

const usePress = createSharedComposable(() => useMousePressed({ touch: false, drag: false, capture: true }))

/**
 * What is said about typed text follows after a pause, since "1" is a fine beginning of "180", or at once when the field
 * is left or its form is sent.
 */
export function useSettled(source: () => string): {
  settled: Readonly<Ref<string>>
  settle: () => void
  leave: () => void
} {
  const settled = ref(source())
  const settle = () => void (settled.value = source())
  watchDebounced(source, settle, { debounce: 800 })

  const { pressed } = usePress()
  /** A button that is being pressed would move away from under the finger. */
  const leave = () => void (pressed.value ? until(pressed).toBe(false).then(settle) : settle())
  return { settled, settle, leave }
}
