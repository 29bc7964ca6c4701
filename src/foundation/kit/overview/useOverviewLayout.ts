/*
 * Holds a layout of `order`, `hidden` and `added` codes, loaded afresh whenever the scope changes.
 * Hiding, showing, moving and resetting each produce a new layout and hand it to `apply`, which
 * keeps the former one for a single undo and records whether saving worked. The visible and the
 * addable cards are computed from the offer and the current layout, so they follow without further
 * calls.
 */
import { computed, ref, shallowRef, watch } from 'vue'
import {
  emptyOverviewLayout,
  type OverviewItem,
  type OverviewLayout,
  type OverviewLayoutMigration,
  OverviewLayoutStore,
} from './overviewLayoutStore'

export interface CardOffer<Item> {
  items: readonly Item[]
  /** Names the arrangement on this device. */
  scope: string
  isEmpty?: (item: Item) => boolean
  defaultVisible?: (item: Item) => boolean
  preferenceMigration?: OverviewLayoutMigration
}

/** The person's arrangement of the cards on offer. Every change is saved at once, and the last one can be undone. */
export function useOverviewLayout<Item extends OverviewItem>(offer: Readonly<CardOffer<Item>>, editing: () => boolean) {
  const store = computed(() => OverviewLayoutStore.forBrowser(offer.scope, offer.preferenceMigration))
  // A shallow ref reacts only to a new object, so a layout is replaced as a whole and not changed
  // in place.
  const layout = shallowRef(emptyOverviewLayout)
  const previous = shallowRef<OverviewLayout | null>(null)
  const unsaved = ref(false)

  watch(
    () => offer.scope,
    () => {
      layout.value = store.value.load()
      // An undo that outlived the change of scope would save the layout of one scope under
      // another.
      previous.value = null
      unsaved.value = false
    },
    { immediate: true },
  )

  const visible = computed(() => {
    const { items, isEmpty, defaultVisible } = offer
    return OverviewLayoutStore.visible(items, layout.value, { editing: editing(), isEmpty, defaultVisible })
  })
  const addable = computed(() =>
    OverviewLayoutStore.arrange(offer.items, layout.value).filter(
      (item) => !OverviewLayoutStore.selected(item.code, layout.value, offer.defaultVisible?.(item)),
    ),
  )

  // The default for `saved` does the saving when `apply` is called with one argument. `reset`
  // passes the outcome of its own store call, so the empty layout isn't saved on top of it.
  function apply(next: OverviewLayout, saved = store.value.save(next)): void {
    previous.value = layout.value
    layout.value = next
    unsaved.value = !saved
  }

  return {
    visible,
    addable,
    unsaved,
    canUndo: computed(() => previous.value !== null),
    hide(code: string): void {
      const { order, hidden, added = [] } = layout.value
      apply({ order, hidden: [...hidden, code], added: without(added, code) })
    },
    show(code: string): void {
      const { order, hidden, added = [] } = layout.value
      apply({ order, hidden: without(hidden, code), added: [...without(added, code), code] })
    },
    /** To a place among the visible cards; false when there is no such place. */
    move(code: string, position: number): boolean {
      const codes = visible.value.map((item) => item.code)
      if (codes[position] === undefined) return false
      const order = without(codes, code).toSpliced(position, 0, code)
      // The visible codes come first in their new order, then the codes that only the old order
      // knows; the set keeps the first of each. With a, b, c visible and the order a, x, b, c,
      // moving c to 0 gives c, a, b, x.
      apply({ ...layout.value, order: [...new Set([...order, ...layout.value.order])] })
      return true
    },
    reset: () => apply(emptyOverviewLayout, store.value.reset()),
    undo(): void {
      if (previous.value) apply(previous.value)
      // `apply` has just made the undone layout the previous one. Clearing it keeps a second undo
      // from bringing that back.
      previous.value = null
    },
  }
}

const without = (codes: readonly string[], code: string) => codes.filter((other) => other !== code)
