import { watch } from 'vue'
import { focusFirst } from '@/foundation/kit/feedback/focusFirst'

/** Work disables or removes the control that began it: the focus goes to the failure, which may be out of sight, or to the fold. */
export function useOutcomeFocus(busy: () => boolean, fold: () => HTMLElement | null | undefined): void {
  watch(
    busy,
    (isBusy) => {
      if (isBusy) return
      const failure = fold()?.querySelector<HTMLElement>('[role=alert]')
      if (failure) failure.focus()
      else if (document.activeElement === document.body) focusFirst([fold()])
    },
    { flush: 'post' },
  )
}
