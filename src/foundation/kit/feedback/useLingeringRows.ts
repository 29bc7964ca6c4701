import { useCurrentElement, useEventListener, usePreferredReducedMotion, useTimeoutFn } from '@vueuse/core'
import { nextTick, type Ref, ref, shallowReactive, watch } from 'vue'
import { focusFirst } from './focusFirst'

const stayMilliseconds = 900
const foldMilliseconds = 180

interface LingeringRowsOptions<Row, Place> {
  /** In the order in which they are shown. */
  readonly rows: () => readonly Row[]
  /** What decides the list that a row belongs in, such as its status. */
  readonly place: (row: Row) => Place
  readonly elementId: (row: Row) => string
  /** What a screen reader is told of a row that has changed. */
  readonly describe: (row: Row) => string
}

export interface LingeringRows<Row, Place> {
  /** Where to list the row: for a moment after a change, where it was. */
  placeOf(row: Row): Place
  lingers(row: Row): boolean
  /** For a live region. */
  readonly announcement: Readonly<Ref<string>>
}

/**
 * A row that leaves its list stays for a moment, so that a second tap can't land on its neighbour. Then it folds away
 * and hands the focus on; until then it has the attribute `data-lingering`. The rows are looked for in the calling component, which has a single root.
 */
export function useLingeringRows<Row, Place>({
  rows,
  place,
  elementId,
  describe,
}: LingeringRowsOptions<Row, Place>): LingeringRows<Row, Place> {
  const root = useCurrentElement<HTMLElement | undefined>()
  const motion = usePreferredReducedMotion()
  const formerPlaces = shallowReactive(new Map<string, Place>())
  const announcement = ref('')
  const find = (id: string) => root.value?.querySelector<HTMLElement>(`[id="${id}"]`) ?? null
  const placeOf = (row: Row) => formerPlaces.get(elementId(row)) ?? place(row)

  // The pressed control may be disabled or gone by the time its row leaves.
  let lastFocused: readonly EventTarget[] = []
  useEventListener(document, 'focusin', (event) => (lastFocused = event.composedPath()))

  // One wait for all rows: nothing moves while the person goes on ticking.
  const stay = useTimeoutFn(fold, stayMilliseconds, { immediate: false })
  const folding = useTimeoutFn(release, foldMilliseconds, { immediate: false })
  let folds: Animation[] = []

  function unfold(): void {
    for (const animation of folds) animation.cancel()
    folds = []
  }

  function fold(): void {
    if (motion.value === 'reduce') return void release()
    folds = [...formerPlaces.keys()].flatMap((id) => {
      const element = find(id)
      if (!element?.offsetHeight) return []
      const open = { height: `${element.offsetHeight}px`, overflow: 'hidden' }
      const closed = { height: 0, paddingBlock: 0, opacity: 0, overflow: 'hidden' }
      return element.animate([open, closed], { duration: foldMilliseconds, easing: 'ease-out', fill: 'forwards' })
    })
    folding.start()
  }

  /** The rows that stay in the same list: first those below, then those above, the nearest first. */
  function neighboursOf(row: Row): string[] {
    const list = rows().filter((other) => placeOf(other) === placeOf(row))
    const index = list.indexOf(row)
    return [...list.slice(index + 1), ...list.slice(0, index).reverse()]
      .map(elementId)
      .filter((id) => !formerPlaces.has(id))
  }

  async function release(): Promise<void> {
    const focused = rows().find((row) => {
      const element = formerPlaces.has(elementId(row)) && find(elementId(row))
      return element && lastFocused.includes(element)
    })
    const neighbours = focused && neighboursOf(focused)
    for (const id of formerPlaces.keys()) find(id)?.removeAttribute('data-lingering')
    formerPlaces.clear()
    await nextTick()
    unfold()
    if (neighbours) focusFirst([...neighbours.map(find), root.value?.querySelector('h1, h2')])
  }

  watch(
    () => new Map(rows().map((row) => [elementId(row), place(row)])),
    (_places, before) => {
      const changed = rows().flatMap((row) => {
        const id = elementId(row)
        const was = before.get(id)
        return was !== undefined && was !== place(row) && find(id) ? [{ row, id, was }] : []
      })
      if (changed.length === 0) return
      for (const { row, id, was } of changed) {
        if (!formerPlaces.has(id)) formerPlaces.set(id, was)
        else if (formerPlaces.get(id) === place(row)) formerPlaces.delete(id)
      }
      for (const { id } of changed) find(id)?.toggleAttribute('data-lingering', formerPlaces.has(id))
      announcement.value = changed.map(({ row }) => describe(row)).join('. ')
      folding.stop()
      unfold()
      stay.start()
    },
  )

  return { placeOf, lingers: (row) => formerPlaces.has(elementId(row)), announcement }
}
