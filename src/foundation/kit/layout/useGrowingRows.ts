import { onMounted, onScopeDispose, ref, type Ref } from 'vue'

/** Milliseconds that the page has for the person in between. Nobody scrolls faster than the list then grows. */
const pause = 50
/** In pixels, what stands above the list included. */
const roomOfRow = 80

/** For how many rows of a long list there is room: as many as fill the screen, and more after every paint. */
export function useGrowingRows(isWhole: () => boolean): Readonly<Ref<number>> {
  // Not the window's height, for which a phone lays out the half-built page.
  const screenful = Math.ceil(screen.height / roomOfRow)
  const rows = ref(screenful)
  let isGone = false

  function growLater(): void {
    requestAnimationFrame(() => setTimeout(grow, pause))
  }
  function grow(): void {
    if (isGone) return
    rows.value = isWhole() ? Infinity : rows.value + screenful
    if (rows.value < Infinity) growLater()
  }
  onMounted(growLater)
  onScopeDispose(() => {
    isGone = true
  })
  return rows
}
