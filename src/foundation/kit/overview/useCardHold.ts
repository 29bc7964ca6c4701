import { useLongPress } from '../gestures/useLongPress'

const controls =
  'button, input, select, textarea, summary, dialog, [contenteditable]:not([contenteditable="false"]), a:not(.summary-link)'

/** Answers a finger or mouse button that rests on a card; what is already under way (`isActive`) needs no start. */
export function useCardHold(isActive: () => boolean, start: () => void) {
  const { down, move, cancel, click, context, hasten } = useLongPress(
    start,
    ({ target }) => !isActive() && !(target instanceof Element && target.closest(controls)),
  )

  function contextMenu(event: MouseEvent): void {
    if (isActive()) event.preventDefault()
    context(event)
    // A phone asks for the menu of a resting finger, often before the time is up.
    hasten()
  }

  return { press: down, move, cancel, click, contextMenu }
}
