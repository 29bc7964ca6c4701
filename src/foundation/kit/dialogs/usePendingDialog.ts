import { useEventListener } from '@vueuse/core'
import { nextTick, onActivated, onMounted, watch, type Ref } from 'vue'

interface OpenableDialog {
  readonly element: HTMLDialogElement | null
  open(): void
  close(): void
}

/**
 * Keeps a dialog open while something is pending, and afterwards gives the focus back to the control that
 * started the work: by the time the dialog opens, that control is disabled and has lost it.
 */
export function usePendingDialog(
  dialog: Readonly<Ref<OpenableDialog | null>>,
  { busy, pending }: { busy: () => boolean; pending: () => boolean },
): void {
  let origin: HTMLElement | null = null
  let lastFocused: EventTarget | null = null
  useEventListener(document, 'focusin', ({ target }) => (lastFocused = target))

  /** Some browsers take the focus from a control as soon as it is disabled, others with the next frame. */
  function atWork(): HTMLElement | null {
    const { activeElement, body } = document
    const control = activeElement === body ? lastFocused : activeElement
    return control instanceof HTMLElement && (control === activeElement || control.matches(':disabled'))
      ? control
      : null
  }

  const returnFocus = () => {
    if (origin?.isConnected) origin.focus({ preventScroll: true })
  }

  watch(
    busy,
    async (isBusy) => {
      if (isBusy) {
        if (!pending()) origin ??= atWork()
        return
      }
      await nextTick()
      if (busy() || pending()) return
      // The control was still disabled when the dialog closed, and could not take the focus then.
      if (document.activeElement === document.body) returnFocus()
      origin = null
    },
    { flush: 'sync' },
  )

  const follow = () => {
    const handle = dialog.value
    if (!handle?.element || handle.element.open === pending()) return
    if (pending()) {
      handle.open()
      return
    }
    handle.close()
    returnFocus()
    if (!busy()) origin = null
  }
  watch(pending, follow, { flush: 'post' })
  onMounted(follow)
  onActivated(follow)
}
