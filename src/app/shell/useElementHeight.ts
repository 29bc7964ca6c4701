import { onScopeDispose, readonly, type Ref, ref, watch } from 'vue'

/** The element's height with padding and border, in pixels; 0 while there is no element. */
export function useElementHeight(element: Readonly<Ref<HTMLElement | null>>): Readonly<Ref<number>> {
  const height = ref(0)
  const observer = new ResizeObserver(([entry]) => {
    height.value = entry?.borderBoxSize[0]?.blockSize ?? 0
  })
  watch(
    element,
    (now) => {
      observer.disconnect()
      height.value = 0
      if (now) observer.observe(now)
    },
    { immediate: true, flush: 'post' },
  )
  onScopeDispose(() => observer.disconnect())
  return readonly(height)
}
