// The press is dropped too: it would move the focus and select a word.
const parts = ['mousedown', 'click'] as const

/** `detail` counts the taps that follow one another quickly in one place; a key press counts none. */
function onTap(event: MouseEvent): void {
  if (event.detail > 1) {
    event.preventDefault()
    event.stopImmediatePropagation()
  } else if (event.detail === 1) parts.forEach((part) => window.removeEventListener(part, onTap, true))
}

/** For when other controls have come under the finger: the second tap of a double tap was not meant for them. */
export function dropRestOfDoubleTap(): void {
  parts.forEach((part) => window.addEventListener(part, onTap, true))
}
