import { onMounted, ref, type Ref } from 'vue'
import { useGrowingRows } from '../layout/useGrowingRows'

/** The lowest card is about as high as three rows. */
const rowsInCard = 3

/** Whether a place of the page's grid begins above the bars at the foot of the window, when the page is at its top. */
function isInSight(place: number): boolean {
  const card = document.querySelectorAll('[data-overview-card]')[place]
  const covered = Number.parseFloat(getComputedStyle(document.documentElement).scrollPaddingBottom) || 0
  return !card || card.getBoundingClientRect().top + scrollY < innerHeight - covered
}

/**
 * Whether the card at a place is built yet: those that fill the screen are built first. Of tall cards one fewer often
 * does, so the last is built only if the others have left room for it, and then still before the first paint.
 */
export function useGrowingCards(count: () => number, { areTall = false } = {}): (place: number) => boolean {
  const rows: Readonly<Ref<number>> = useGrowingRows(() => rows.value >= count() * rowsInCard)
  const spared = ref(areTall ? 1 : 0)
  onMounted(() => {
    if (areTall && isInSight(Math.floor(rows.value / rowsInCard) - 1)) spared.value = 0
  })
  return (place) => (place + 1 + spared.value) * rowsInCard <= rows.value
}
