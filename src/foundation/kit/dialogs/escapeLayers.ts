export interface EscapeLayer {
  /** Answers the Escape key while no later layer is open. */
  escape(): void
  /** Answers the phone's back button, where that does something else. */
  back?(): void
}

const layers: EscapeLayer[] = []

function onKeydown(event: KeyboardEvent): void {
  if (event.key !== 'Escape' || event.defaultPrevented || event.isComposing) return
  // The platform empties a search field first; only the next press is for the layer around it.
  if (event.target instanceof HTMLInputElement && event.target.type === 'search' && event.target.value) return
  // Left to the platform, a second press in a row would close a dialog whose owner has refused to close.
  event.preventDefault()
  layers.at(-1)?.escape()
}

/** The phone's back button ends what is open before it leaves the page; false when nothing is. */
export function leaveTopLayer(): boolean {
  const top = layers.at(-1)
  if (top?.back) top.back()
  else top?.escape()
  return top !== undefined
}

/** Makes an opened dialog or panel the one that Escape is for; the returned function takes it off again. */
export function openEscapeLayer(layer: EscapeLayer): () => void {
  if (layers.length === 0) document.addEventListener('keydown', onKeydown)
  layers.push(layer)
  return () => {
    const index = layers.indexOf(layer)
    if (index < 0) return
    layers.splice(index, 1)
    if (layers.length === 0) document.removeEventListener('keydown', onKeydown)
  }
}
