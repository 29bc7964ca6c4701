import type { Ref } from 'vue'
import { useGrowingRows } from '../layout/useGrowingRows'

/** The lowest card is about as high as three rows. */
const rowsInCard = 3

/** Whether the card at a place is built yet: those that fill the screen are built first. */
export function useGrowingCards(count: () => number): (place: number) => boolean {
  const rows: Readonly<Ref<number>> = useGrowingRows(() => rows.value >= count() * rowsInCard)
  return (place) => (place + 1) * rowsInCard <= rows.value
}
