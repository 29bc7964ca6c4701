import { ref, type Ref } from 'vue'
import { type ReorderViewport, useReorderDrag } from '../gestures/useReorderDrag'

/** From this width on, a grid with `columns` has two. */
const twoColumns = 960

const headerHeight = () =>
  Number.parseFloat(getComputedStyle(document.documentElement).getPropertyValue('--app-top-inset'))

const page: ReorderViewport = {
  bounds: () => ({ left: 0, top: (headerHeight() || 0) + 64, right: innerWidth, bottom: innerHeight - 100 }),
  scrollBy: (pixels) => scrollBy(0, pixels),
}

/** A card's handle: dragged, it moves the card; pressed, it reveals buttons that do the same. */
export function useCardDrag(
  grid: Readonly<Ref<HTMLElement | null>>,
  move: (code: string, position: number) => void,
  hasColumns: () => boolean,
) {
  const revealed = ref<string | null>(null)
  const reveal = (code: string) => (revealed.value = revealed.value === code ? null : code)
  const cards = () =>
    [...(grid.value?.querySelectorAll<HTMLElement>('[data-overview-card]') ?? [])].map((element) => ({
      code: element.dataset.overviewCard ?? '',
      element,
    }))
  const drag = useReorderDrag(
    cards,
    move,
    reveal,
    () => page,
    () => hasColumns() && innerWidth >= twoColumns,
  )

  return {
    ...drag,
    revealed,
    cardOf: (code: string) => cards().find((card) => card.code === code)?.element,
    press(event: MouseEvent, code: string): void {
      // A click from the keyboard has no pointer sequence that could have answered it.
      const wasAnswered = drag.consumeClick() && event.detail > 0
      if (!wasAnswered) reveal(code)
    },
    cancel(): void {
      drag.cancel()
      revealed.value = null
    },
  }
}
