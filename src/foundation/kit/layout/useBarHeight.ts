import { useResizeObserver } from '@vueuse/core'
import { onDeactivated, onScopeDispose, type Ref, watch } from 'vue'

type BarVariable = '--app-top-inset' | '--app-bottom-inset' | '--action-bar-height' | '--receipt-height'

/** Tells the page how much of it a bar covers, so that content, toasts and the focus stay clear of it. */
export function useBarHeight(bar: Readonly<Ref<HTMLElement | null>>, variable: BarVariable): void {
  const { style } = document.documentElement
  const clear = () => style.removeProperty(variable)

  useResizeObserver(
    bar,
    () => {
      // The bar of a kept view that has left the page must not overwrite the height of its successor.
      if (bar.value?.isConnected) style.setProperty(variable, `${bar.value.offsetHeight}px`)
    },
    { box: 'border-box' },
  )
  watch(bar, (element) => element ?? clear())
  onDeactivated(clear)
  onScopeDispose(clear)
}
