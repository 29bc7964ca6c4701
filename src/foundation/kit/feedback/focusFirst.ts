import { nextTick } from 'vue'

/** Focuses the first that takes it: one that has gone, or lies inside a closed fold, doesn't. */
export function focusFirst(candidates: readonly (HTMLElement | null | undefined)[]): void {
  for (const candidate of candidates) {
    const target = candidate instanceof HTMLDetailsElement ? candidate.querySelector('summary') : candidate
    // A button that has just been disabled still has the focus for a moment.
    if (!target || target.matches(':disabled')) continue
    if (target.tabIndex < 0) target.tabIndex = -1
    target.focus({ preventScroll: true })
    if (document.activeElement === target) return
  }
}

/** For a press that removes, moves or disables its own button: the focus stays, or goes to the nearest group around it. */
export async function keepFocusNearby(change: () => void): Promise<void> {
  const places: HTMLElement[] = []
  let place = document.activeElement
  while (place instanceof HTMLElement && place !== document.body) {
    places.push(place)
    place = place.parentElement?.closest('section, fieldset, form') ?? null
  }
  change()
  await nextTick()
  focusFirst(places)
}
