/*
 * Turns touch and pen events on a row into an offset to draw and, on release, an action to fire.
 * `down` remembers the pointer, `move` waits until the direction is clear and then slides the row,
 * and `end` fires if the row went far enough. `click` swallows the click that follows a slide. The
 * hint moves the same `state` by timers, which `down` clears so that the two never compete.
 */
import { computed, onScopeDispose, reactive } from 'vue'
import { clamp } from '@/foundation/numbers/statistics'
import { deviceStorage } from '@/foundation/storage/deviceStorage'
import { storedText } from '@/foundation/storage/storedValue'

export type SwipeAction = 'remove' | 'confirm'

const settleMilliseconds = 180
const swallowMilliseconds = 400
/**
 * The sign of each offset has to fit its action as `actionAt` reads it.
 */
const hintSteps = [
  { action: 'confirm', offset: 40, from: 800, until: 1250 },
  { action: 'remove', offset: -40, from: 1600, until: 2050 },
] as const
const hintSeen = storedText('swipe-actions-hint-seen')

const actionAt = (offset: number): SwipeAction | null => (offset === 0 ? null : offset < 0 ? 'remove' : 'confirm')

function wantsHint(): boolean {
  try {
    const media = (query: string) => matchMedia(query).matches
    // Where nothing can be remembered, the hint would come back on every visit.
    const unseen = deviceStorage() !== undefined && hintSeen.read() === undefined
    return unseen && media('(pointer: coarse)') && !media('(prefers-reduced-motion: reduce)')
  } catch {
    return false // only the hint is lost
  }
}

/** A row that a finger slides to the left to remove it, and to the right to confirm it. */
export function useSwipe(offers: (action: SwipeAction) => boolean, fire: (action: SwipeAction) => void) {
  const state = reactive({
    offset: 0,
    width: 320,
    dragging: false,
    hinting: false,
    revealed: null as SwipeAction | null,
  })
  // 40% of the width within limits: 128 pixels for a row of 320, 96 for one of 200, 160 for one of
  // 500.
  const ready = computed(() => Math.abs(state.offset) >= clamp(0.4 * state.width, 96, 160))
  let pointer: { readonly id: number; readonly x: number; readonly y: number } | null = null
  let moved = false

  const timers: ReturnType<typeof setTimeout>[] = []
  const later = (milliseconds: number, step: () => void) => timers.push(setTimeout(step, milliseconds))
  // `splice(0)` empties the list while handing over its timers.
  const clearTimers = () => timers.splice(0).forEach(clearTimeout)
  onScopeDispose(clearTimers)

  function offeredAt(offset: number): boolean {
    const action = actionAt(offset)
    return action !== null && offers(action)
  }

  function slideTo(offset: number): void {
    state.offset = offset
    state.revealed = actionAt(offset)
  }

  function slideBack(settle: number): void {
    state.offset = 0
    // The action stays revealed while the row slides back. The offset is read only then, as it may
    // have changed meanwhile.
    later(settle, () => (state.revealed = actionAt(state.offset)))
  }

  function down({ pointerType, isPrimary, pointerId, target, currentTarget: row, clientX, clientY }: PointerEvent) {
    if (pointerType === 'mouse' || !isPrimary || !(offers('remove') || offers('confirm'))) return
    if (!(row instanceof Element) || !(target instanceof Element)) return
    // `closest` may find an ancestor outside of the row, which does not count; `contains(null)` is
    // false.
    if (row.contains(target.closest('[popover], [data-swipe-ignore]'))) return
    clearTimers()
    slideTo(0)
    state.dragging = state.hinting = moved = false
    state.width = row.getBoundingClientRect().width || state.width
    pointer = { id: pointerId, x: clientX, y: clientY }
  }

  function move(event: PointerEvent): void {
    if (pointer?.id !== event.pointerId) return
    const across = event.clientX - pointer.x
    if (!state.dragging) {
      const along = Math.abs(event.clientY - pointer.y)
      // Mostly vertical, so it is left to scrolling: 12 along and 8 across drops the pointer for
      // good.
      if (along > 10 && along > Math.abs(across)) pointer = null
      // With 10 along, 15 across are needed; until then the gesture stays undecided.
      if (Math.abs(across) < Math.max(14, 1.5 * along) || !offeredAt(across)) return
      state.dragging = true
      if (event.currentTarget instanceof Element) event.currentTarget.setPointerCapture(event.pointerId)
    }
    event.preventDefault()
    // Crossing to a side that is not offered holds the row at 0.
    slideTo(offeredAt(across) ? clamp(across, -state.width, state.width) : 0)
    moved = true
  }

  /** For `pointerup` and `pointercancel`; with either the browser releases the capture itself. */
  function end({ type, pointerId }: PointerEvent): void {
    if (pointer?.id !== pointerId) return
    // A cancelled pointer slides the row back but never fires.
    const action = type === 'pointerup' && ready.value && offeredAt(state.offset) ? actionAt(state.offset) : null
    pointer = null
    state.dragging = false
    slideBack(settleMilliseconds)
    // Should no click follow, a later one is not swallowed for this slide.
    later(swallowMilliseconds, () => (moved = false))
    if (!action) return
    hintSeen.write('1')
    fire(action)
  }

  function click(event: MouseEvent): void {
    if (!moved) return
    moved = false
    event.preventDefault()
    event.stopPropagation()
  }

  /** Nudges the row to both sides, until the person has swiped once on this device. A press ends it. */
  function hint(): void {
    if (!wantsHint()) return
    for (const { action, offset, from, until } of hintSteps) {
      later(from, () => {
        // Asked when the step is due, since the offers may have changed since `hint` was called.
        if (!offers(action)) return
        state.hinting = true
        slideTo(offset)
      })
      later(until, () => slideBack(200))
    }
  }

  return { state, ready, down, move, end, click, hint }
}
