import { type MaybeRefOrGetter, toValue, watch } from 'vue'

type Place = MaybeRefOrGetter<HTMLElement | null | undefined>

/** Brings the card that the page was opened for to the top, and gives its heading the focus. */
export function useRevealedCard(isTargeted: () => boolean, card: Place, heading: Place): void {
  watch(
    () => isTargeted() && toValue(heading),
    (target) => {
      if (!target) return
      toValue(card)?.scrollIntoView({ block: 'start' })
      target.focus({ preventScroll: true })
    },
    { immediate: true, flush: 'post' },
  )
}
