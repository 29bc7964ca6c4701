import { onScopeDispose } from 'vue'

const holdMilliseconds = 600
const longestMove = 10
const controls =
  'button, input, select, textarea, summary, [contenteditable]:not([contenteditable="false"]), a:not(.summary-link)'

export interface LongPress {
  press(event: PointerEvent): void
  move(event: PointerEvent): void
  cancel(): void
  /** For the click in its capture phase: the one that ends a long press does nothing else. */
  click(event: MouseEvent): void
  contextMenu(event: MouseEvent): void
}

/** Answers a finger or mouse button that rests on a card; what is already under way (`isActive`) needs no start. */
export function useLongPress(isActive: () => boolean, start: () => void): LongPress {
  let origin: { readonly x: number; readonly y: number } | null = null
  let timer: ReturnType<typeof setTimeout> | undefined
  let swallowsClick = false

  function cancel(): void {
    clearTimeout(timer)
    origin = null
  }
  function fire(): void {
    cancel()
    swallowsClick = true
    start()
  }
  onScopeDispose(cancel)

  return {
    cancel,
    press({ isPrimary, button, target, clientX, clientY }) {
      cancel()
      swallowsClick = false
      if (!isPrimary || button !== 0 || isActive()) return
      if (target instanceof Element && target.closest(controls)) return
      origin = { x: clientX, y: clientY }
      timer = setTimeout(fire, holdMilliseconds)
    },
    move({ clientX, clientY }) {
      if (origin && Math.hypot(clientX - origin.x, clientY - origin.y) > longestMove) cancel()
    },
    click(event) {
      if (!swallowsClick) return
      swallowsClick = false
      event.preventDefault()
      event.stopPropagation()
    },
    contextMenu(event) {
      // A phone asks for the menu of a resting finger, often before the time is up.
      if (!origin && !swallowsClick && !isActive()) return
      event.preventDefault()
      if (!isActive()) fire()
    },
  }
}
