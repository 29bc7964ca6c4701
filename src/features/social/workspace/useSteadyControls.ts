import { useEventListener, useMutationObserver } from '@vueuse/core'
import { type ShallowRef, watch } from 'vue'
import { dropRestOfDoubleTap } from '@/foundation/kit/dialogs/doubleTap'
import { focusFirst } from '@/foundation/kit/feedback/focusFirst'

const groups = 'li, article, section, form, [tabindex="-1"]'

/**
 * For a screen whose buttons are disabled while a command runs, and may be gone or elsewhere after it. The second tap of
 * a double tap hits nothing, and the focus waits on the nearest group around its button until that can take it again.
 */
export function useSteadyControls(root: Readonly<ShallowRef<HTMLElement | null>>, isBusy: () => boolean): void {
  let places: HTMLElement[] = []
  let standIn: Element | null = null

  function remember(focused: EventTarget | null): void {
    places = []
    standIn = null
    let place = focused
    while (place instanceof HTMLElement && root.value?.contains(place)) {
      places.push(place)
      place = place.parentElement?.closest(groups) ?? null
    }
  }

  function restore(): void {
    const focused = document.activeElement
    if (focused !== document.body && focused !== standIn && !focused?.matches(':disabled')) return
    const held = places
    focusFirst(held)
    places = held
    standIn = document.activeElement === held[0] ? null : document.activeElement
  }

  useEventListener(document, 'focusin', ({ target }) => remember(target))
  useEventListener(document, 'pointerdown', ({ target }) => {
    if (!(target instanceof Node && places[0]?.contains(target))) remember(null)
  })
  useMutationObserver(root, restore, { subtree: true, childList: true, attributeFilter: ['disabled'] })
  watch(isBusy, (isRunning) => isRunning && dropRestOfDoubleTap())
}
