/*
 * Follows one pointer from a press on a handle to its release, and tells a drag from a tap.
 * `start` hands a fitting press to `follow`, whose window listeners keep the pointer's place, the
 * mark in `insertion` and a scroll loop up to date. The release calls `reorder` after a drag that
 * would change the order, or `toggle` after a tap. All ways out go through `end`, which each press
 * replaces with its own clean-up, so at most one gesture runs at a time.
 */
import { onScopeDispose, readonly, ref, shallowRef, type Ref } from 'vue'
import { clamp } from '@/foundation/numbers/statistics'

export interface DropArea {
  readonly left: number
  readonly top: number
  readonly right: number
  readonly bottom: number
}

/**
 * `bounds` has to be in client coordinates, as it is compared with `clientX` and `clientY`.
 */
export interface ReorderViewport {
  bounds(): DropArea
  scrollBy(pixels: number): void
}

export interface ReorderItem {
  readonly code: string
  readonly element: Element
}

export interface ReorderInsertion {
  /** The neighbour of the place where a drop would go. */
  readonly code: string
  readonly edge: 'before' | 'after'
}

export interface ReorderDrag {
  readonly activeCode: Readonly<Ref<string | null>>
  readonly insertion: Readonly<Ref<ReorderInsertion | null>>
  /** For the pointer going down on a handle. */
  start(event: PointerEvent, code: string): void
  cancel(): void
  /** Whether the last press was already answered, so that its click is to be ignored. */
  consumeClick(): boolean
}

interface Point {
  readonly x: number
  readonly y: number
}

/**
 * In pixels from the press: a move by (3, 4) is 5 and still a tap, one by (4, 5) is 6.4 and a
 * drag.
 */
const dragThreshold = 6
const edgeZone = 48
const longestScrollStep = 12

const pointOf = (event: PointerEvent): Point => ({ x: event.clientX, y: event.clientY })
const isWithin = (value: number, low: number, high: number) => value >= low && value <= high

function viewportOf(target: Element | ReorderViewport): ReorderViewport {
  if (!(target instanceof Element)) return target
  return {
    bounds: () => target.getBoundingClientRect(),
    scrollBy(pixels) {
      target.scrollTop += pixels
    },
  }
}

/**
 * With wrapping, items are compared in reading order. For a box from (0, 100) to (200, 140), the
 * point (50, 120) lies before it and (150, 120) does not; at a height of 90 any x does.
 */
function liesBefore(point: Point, box: DropArea, wrapping: boolean): boolean {
  if (!wrapping) return point.y < (box.top + box.bottom) / 2
  return point.y < box.top || (point.y <= box.bottom && point.x < (box.left + box.right) / 2)
}

/** How far to scroll while the pointer is held near an edge. */
function scrollStep({ x, y }: Point, { left, top, right, bottom }: DropArea): number {
  if (!isWithin(x, left, right)) return 0
  // Negative near the top, positive near the bottom. With the top at 100, a pointer at 120 gives
  // 120 - 148 = -28, a step of -7; from 100 upwards the step stays at -12.
  const distance = Math.min(0, y - (top + edgeZone)) || Math.max(0, y - (bottom - edgeZone))
  return clamp(distance / 4, -longestScrollStep, longestScrollStep)
}

/** Moves an item of a list by dragging its handle. The list stays as it is until the drop; only a mark moves. */
export function useReorderDrag(
  groupItems: (code: string) => readonly ReorderItem[],
  reorder: (code: string, position: number) => void,
  toggle: (code: string) => void,
  viewport: () => Element | ReorderViewport | null | undefined,
  wrapping: () => boolean = () => false,
): ReorderDrag {
  const activeCode = ref<string | null>(null)
  const insertion = shallowRef<ReorderInsertion | null>(null)
  let handled = false
  let end = () => {}

  function start(event: PointerEvent, code: string): void {
    if (!event.isPrimary || event.button !== 0 || groupItems(code).length < 2) return
    // A gesture still running gives up its listeners and capture before the new one takes `end`
    // over.
    end()
    handled = false
    const target = viewport()
    const handle = event.currentTarget
    if (!target || !(handle instanceof HTMLElement)) return
    follow(event, code, handle, viewportOf(target))
  }

  function follow(down: PointerEvent, code: string, handle: HTMLElement, view: ReorderViewport): void {
    const { pointerId } = down
    const origin = pointOf(down)
    let point = origin
    /** Where a drop would go among the other items; none outside of the list. */
    let position: number | null = null
    let frame = 0

    function updatePosition(): void {
      // Measured anew each time, because scrolling moves the boxes under the pointer.
      const items = groupItems(code).map((item) => ({ code: item.code, box: item.element.getBoundingClientRect() }))
      const bounds = view.bounds()
      const top = Math.max(bounds.top, Math.min(...items.map(({ box }) => box.top)))
      const bottom = Math.min(bounds.bottom, Math.max(...items.map(({ box }) => box.bottom)))
      position = null
      insertion.value = null
      if (!isWithin(point.x, bounds.left, bounds.right) || !isWithin(point.y, top, bottom)) return

      const others = items.filter((item) => item.code !== code)
      // The position counts without the dragged item. Dragging B in A B C D over the upper half of
      // D finds index 2 of A C D, which gives A C B D.
      const next = others.findIndex(({ box }) => liesBefore(point, box, wrapping()))
      position = next < 0 ? others.length : next
      // The item would land where it is: no mark, and `drop` takes the missing mark as nothing to
      // do.
      if (items[position]?.code === code) return
      const neighbour = others[position] ?? others.at(-1)
      if (neighbour) insertion.value = { code: neighbour.code, edge: next < 0 ? 'after' : 'before' }
    }

    function scroll(): void {
      const step = scrollStep(point, view.bounds())
      if (step) {
        view.scrollBy(step)
        // The pointer may rest while the list moves below it, so no `pointermove` would correct
        // the mark.
        updatePosition()
      }
      frame = requestAnimationFrame(scroll)
    }

    function move(event: PointerEvent): void {
      point = pointOf(event)
      if (activeCode.value === null) {
        if (Math.hypot(point.x - origin.x, point.y - origin.y) < dragThreshold) return
        activeCode.value = code
        handled = true
        frame = requestAnimationFrame(scroll)
      }
      updatePosition()
    }

    function drop(event: PointerEvent): void {
      // The release point counts too, and may even be the one that passes the threshold.
      move(event)
      const wasDragged = activeCode.value !== null
      const isMoved = insertion.value !== null
      const box = handle.getBoundingClientRect()
      // Clears `activeCode` and `insertion`, so both are read before it.
      end()
      handled = true
      if (wasDragged) {
        if (isMoved && position !== null) reorder(code, position)
      } else if (isWithin(point.x, box.left, box.right) && isWithin(point.y, box.top, box.bottom)) toggle(code)
    }

    const listening = new AbortController()
    const options = { capture: true, signal: listening.signal }
    const ofThisPointer = (answer: (event: PointerEvent) => void) => (event: PointerEvent) => {
      if (event.pointerId === pointerId) answer(event)
    }
    end = () => {
      // Comes first, so that a further call during or after the clean-up does nothing.
      end = () => {}
      listening.abort()
      cancelAnimationFrame(frame)
      activeCode.value = null
      insertion.value = null
      // Releasing throws for a pointer that is no longer active, hence the question before.
      if (handle.hasPointerCapture(pointerId)) handle.releasePointerCapture(pointerId)
    }
    const abandon = () => end()

    // On the window, because the handle may leave the page in the middle of a drag.
    window.addEventListener('pointermove', ofThisPointer(move), options)
    window.addEventListener('pointerup', ofThisPointer(drop), options)
    window.addEventListener('pointercancel', ofThisPointer(abandon), options)
    // While capturing, the window also hears elements lose focus, as `handle.focus` below can
    // cause; only its own blur ends the drag.
    window.addEventListener('blur', ({ target }) => target === window && abandon(), options)
    window.addEventListener(
      'keydown',
      (event) => {
        if (event.key !== 'Escape') return
        event.preventDefault()
        // Escape is used up here, before a listener further in can close something with it.
        event.stopImmediatePropagation()
        abandon()
      },
      options,
    )
    handle.addEventListener('lostpointercapture', abandon, options)
    // The mouse events that follow a tap would take the focus back from what the tap has opened.
    down.preventDefault()
    // With the mouse events suppressed, the browser no longer focuses the handle itself.
    handle.focus({ preventScroll: true })
    handle.setPointerCapture(pointerId)
  }

  const cancel = () => end()
  onScopeDispose(cancel)

  return {
    activeCode: readonly(activeCode),
    insertion,
    start,
    cancel,
    // Answers true once per press, so a later click from the keyboard is not swallowed.
    consumeClick() {
      const wasHandled = handled
      handled = false
      return wasHandled
    },
  }
}
