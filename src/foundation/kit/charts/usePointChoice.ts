import type { Ref } from 'vue'
import { clamp } from '@/foundation/numbers/statistics'
import { type Percent, withinPlot } from './plot'

/** A point that can be chosen. A press finds the one whose stretch, from `x` to `until`, is nearest. */
export interface Stop {
  readonly x: Percent
  readonly until?: Percent
  readonly y?: Percent | null
  readonly disabled?: boolean
}

interface Press {
  readonly x: Percent
  readonly y: Percent
  /** The plot's height over its width; 0 where only `x` counts. */
  readonly aspect: number
}

/** The earlier stop wins a tie. */
export function nearestStop(stops: readonly Stop[], press: Press): number | null {
  let nearest: number | null = null
  let least = Infinity
  stops.forEach(({ x, until = x, y, disabled }, index) => {
    const across = Math.max(0, x - press.x, press.x - until)
    const down = ((y ?? press.y) - press.y) * press.aspect
    const distance = across ** 2 + down ** 2
    if (disabled || distance >= least) return
    least = distance
    nearest = index
  })
  return nearest
}

/** Where a key leads from the stop `from`; nothing for a key that doesn't move. */
export function stopAfterKey(stops: readonly Stop[], from: number, key: string, step = 1): number | undefined {
  const first = stops.findIndex(({ disabled }) => !disabled)
  const last = stops.findLastIndex(({ disabled }) => !disabled)
  if (first < 0) return undefined
  if (key === 'Home') return first
  if (key === 'End') return last
  if (key !== 'ArrowLeft' && key !== 'ArrowRight') return undefined
  const direction = key === 'ArrowLeft' ? -1 : 1
  let index = from + direction * step
  while (stops[index]?.disabled) index += direction
  return clamp(index, first, last)
}

interface ChoiceOptions {
  readonly stops: readonly Stop[]
  readonly start?: number
  readonly keyStep?: number
  readonly byDistance?: boolean
  readonly clearable?: boolean
}

/** A finger wobbles; less than this is a press, not a drag. */
const dragDistance = 6

/** The listeners by which a finger, a mouse and the keys choose a point of a plot. */
export function usePointChoice(
  plot: Readonly<Ref<Element | null>>,
  chosen: Ref<number | null>,
  options: ChoiceOptions,
  events: { open(index: number): void; scrub(at: Percent): void },
) {
  let press: { x: number; y: number; before: number | null; dragged: boolean } | null = null

  function chooseAt({ clientX, clientY }: PointerEvent): number | null {
    const box = plot.value?.getBoundingClientRect()
    if (!box?.width) return null
    const x = withinPlot(((clientX - box.left) / box.width) * 100)
    const y = ((box.bottom - clientY) / Math.max(1, box.height)) * 100
    const index = nearestStop(options.stops, { x, y, aspect: options.byDistance ? box.height / box.width : 0 })
    chosen.value = index
    events.scrub(x)
    return index
  }

  function pressAgain(index: number): void {
    if (options.clearable) chosen.value = null
    else events.open(index)
  }

  return {
    pointerdown(event: PointerEvent): void {
      if (event.button !== 0) return
      press = { x: event.clientX, y: event.clientY, before: chosen.value, dragged: false }
      // A finger may be about to scroll the page, so it chooses only when it lifts or slides sideways.
      if (event.pointerType !== 'touch') chooseAt(event)
    },
    pointermove(event: PointerEvent): void {
      if (!press || event.buttons === 0) return
      const across = Math.abs(event.clientX - press.x)
      if (!press.dragged && across >= Math.max(dragDistance, Math.abs(event.clientY - press.y))) {
        press.dragged = true
        plot.value?.setPointerCapture(event.pointerId)
      }
      if (press.dragged) chooseAt(event)
    },
    pointerup(event: PointerEvent): void {
      if (!press) return
      const { before, dragged } = press
      press = null
      const index = chooseAt(event)
      if (!dragged && index !== null && index === before) pressAgain(index)
    },
    pointercancel(): void {
      press = null
    },
    keydown(event: KeyboardEvent): void {
      if (event.altKey || event.ctrlKey || event.metaKey) return
      const { stops, start = stops.length - 1, keyStep } = options
      const current = chosen.value
      const next = stopAfterKey(stops, current ?? start, event.key, keyStep)
      if (next !== undefined) chosen.value = next
      else if (event.key === 'Escape' && options.clearable && current !== null) chosen.value = null
      else if (event.key !== 'Enter' && event.key !== ' ') return
      else if (current !== null) pressAgain(current)
      else if (stops[start] && !stops[start].disabled) chosen.value = start
      event.preventDefault()
      event.stopPropagation()
    },
  }
}
