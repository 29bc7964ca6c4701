/** Listeners of a field in which typing replaces what it holds: the first tap selects that, a second one sets the cursor. */
export function selectingEntry() {
  /** Whether the pointer that is down brings the focus. The cursor that it sets would undo an earlier selection. */
  let isEntering = false
  /** The whole page has lost the focus, and the cursor waits where it was. */
  let isAway = false
  const hasFocus = ({ target }: Event) => document.activeElement === target
  const select = ({ target }: Event) => target instanceof HTMLInputElement && target.select()
  return {
    pointerdown: (event: Event) => void (isEntering = !hasFocus(event)),
    pointercancel: () => void (isEntering = false),
    blur: (event: Event) => void (isAway = hasFocus(event)),
    focus: (event: Event) => void (isEntering || isAway || select(event)),
    click(event: Event) {
      // Whoever has dragged over some digits wants those.
      const { target } = event
      const hasCursor = target instanceof HTMLInputElement && target.selectionStart === target.selectionEnd
      if (isEntering && hasCursor) target.select()
      isEntering = false
    },
  }
}
