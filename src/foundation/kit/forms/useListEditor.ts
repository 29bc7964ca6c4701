/*
 * Turns adding, removing and moving into new arrays that go to the owner through `setItems`; the
 * list itself is read afresh through `getItems` for each edit. A removal is also passed to
 * `useUndoOffer`, which holds the entry and its index until it is undone, replaced or expired.
 */
import { useUndoOffer, type UndoOffer } from '../feedback/useUndoOffer'

export interface RemovedEntry<Entry> {
  readonly entry: Entry
  readonly index: number
}

export interface ListEditor<Entry> {
  add(entry: Entry): void
  remove(index: number): void
  move(index: number, delta: number): void
  readonly removal: UndoOffer<RemovedEntry<Entry>>
}

/** Edits a list by handing over a new one each time; a removed entry can be taken back for a while. */
export function useListEditor<Entry>(
  getItems: () => readonly Entry[],
  setItems: (items: Entry[]) => void,
): ListEditor<Entry> {
  const removal = useUndoOffer<RemovedEntry<Entry>>(({ entry, index }) =>
    setItems(getItems().toSpliced(index, 0, entry)),
  )

  return {
    removal,
    add: (entry) => setItems([...getItems(), entry]),
    remove(index) {
      const items = getItems()
      // Keeps out -1 as well, which `splice` would count from the end.
      if (!(index in items)) return
      const rest = [...items]
      const removed = rest.splice(index, 1)
      setItems(rest)
      for (const entry of removed) removal.offer({ entry, index })
    },
    move(index, delta) {
      const items = [...getItems()]
      const target = index + delta
      if (!(index in items) || !(target in items)) return
      // The inner splice runs first, so the target counts in the shortened list: moving a by 2 in
      // a, b, c leaves b, c and inserts at 2, giving b, c, a.
      items.splice(target, 0, ...items.splice(index, 1))
      setItems(items)
    },
  }
}
