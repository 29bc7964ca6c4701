import { useResizeObserver } from '@vueuse/core'
import { onDeactivated, onScopeDispose, type Ref, watch } from 'vue'

type BarVariable = '--app-top-inset' | '--app-bottom-inset' | '--action-bar-height' | '--receipt-height'

/** Several bars may stand in one place, such as the receipts of two edits; the highest counts. */
const standing = new Map<object, { variable: BarVariable; height: number }>()

/** Tells the page how much of it a bar covers, so that content, toasts and the focus stay clear of it. */
export function useBarHeight(bar: Readonly<Ref<HTMLElement | null>>, variable: BarVariable): void {
  const { style } = document.documentElement

  function tell(height: number): void {
    if (height > 0) standing.set(bar, { variable, height })
    else standing.delete(bar)
    const heights = [...standing.values()].flatMap((other) => (other.variable === variable ? other.height : []))
    if (heights.length > 0) style.setProperty(variable, `${Math.max(...heights)}px`)
    else style.removeProperty(variable)
  }
  const clear = () => tell(0)

  useResizeObserver(
    bar,
    ([entry]) => {
      // The bar of a kept view that has left the page must not overwrite the height of its successor. Asking the bar itself
      // would lay the page out once more for each.
      if (bar.value?.isConnected) tell(Math.round(entry?.borderBoxSize[0]?.blockSize ?? 0))
    },
    { box: 'border-box' },
  )
  watch(bar, (element) => element ?? clear())
  onDeactivated(clear)
  onScopeDispose(clear)
}
