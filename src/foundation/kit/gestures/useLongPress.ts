import { useEventListener, useTimeoutFn } from '@vueuse/core'

const longestMove = 10

export interface LongPress {
  down(event: PointerEvent): void
  move(event: PointerEvent): void
  /** For `pointerup`, `pointercancel` and `pointerleave`. */
  cancel(): void
  /** For the click in its capture phase; true when it ends a long press, and then does nothing else. */
  click(event: MouseEvent): boolean
  context(event: MouseEvent): void
  /** Fires a pending press before its time is up. */
  hasten(): void
}

/** Answers a finger or mouse button that rests on an element. */
export function useLongPress(
  callback: () => void,
  accept: (event: PointerEvent) => boolean = () => true,
  holdMilliseconds = 600,
): LongPress {
  let origin: { readonly x: number; readonly y: number } | null = null
  let fired = false
  const timer = useTimeoutFn(fire, holdMilliseconds, { immediate: false })

  function cancel(): void {
    timer.stop()
    origin = null
  }
  function fire(): void {
    if (!origin) return
    cancel()
    fired = true
    callback()
  }
  useEventListener('scroll', cancel, { capture: true, passive: true })
  useEventListener('blur', cancel)

  return {
    cancel,
    hasten: fire,
    down(event) {
      cancel()
      fired = false
      if (!event.isPrimary || event.button !== 0 || !accept(event)) return
      origin = { x: event.clientX, y: event.clientY }
      timer.start()
    },
    move({ clientX, clientY }) {
      if (origin && Math.hypot(clientX - origin.x, clientY - origin.y) > longestMove) cancel()
    },
    click(event) {
      // A click from the keyboard has no detail, and ends no press.
      const endsPress = fired && event.detail > 0
      fired = false
      if (!endsPress) return false
      event.preventDefault()
      event.stopImmediatePropagation()
      return true
    },
    context(event) {
      if (origin || fired) event.preventDefault()
    },
  }
}
