import { nextTick, watch } from 'vue'

const motion = { duration: 180, easing: 'ease-out' }

/** Lets elements glide to their new places when their order changes. Nothing is measured while that is not wanted. */
export function useGliding(order: () => string, elements: () => readonly Element[], isWanted: () => boolean): void {
  watch(order, async () => {
    if (!isWanted() || matchMedia('(prefers-reduced-motion: reduce)').matches) return
    const places = elements().map((element) => ({ element, from: element.getBoundingClientRect() }))
    await nextTick()
    for (const { element, from } of places) {
      const to = element.getBoundingClientRect()
      const [x, y] = [from.left - to.left, from.top - to.top]
      if (x || y) element.animate({ translate: [`${x}px ${y}px`, '0 0'] }, motion)
    }
  })
}
