import './inlineLabelFit.css'

const sizeVariable = '--fitted-label-size'

const widthOf = (element: Element) => element.getBoundingClientRect().width

/**
 * Makes the labels of a row as much smaller as the row is too wide; true when it fits afterwards. Labels are never
 * smaller than the smallest text, so the caller may have to change the row and try again.
 */
export function fitInlineLabel(container: HTMLElement, labels: readonly Element[]): boolean {
  const { style } = container
  const available = widthOf(container)
  if (available === 0) return true
  style.removeProperty(sizeVariable)
  const inlineSize = style.inlineSize
  style.inlineSize = 'max-content'

  const overflow = widthOf(container) - available
  const labelsWidth = labels.reduce((total, label) => total + widthOf(label), 0)
  const [first] = labels
  if (overflow > 0 && first && labelsWidth > 0) {
    const fontSize = Number.parseFloat(getComputedStyle(first).fontSize)
    style.setProperty(sizeVariable, `${(fontSize * Math.max(0, labelsWidth - overflow)) / labelsWidth}px`)
  }
  const fits = Math.ceil(widthOf(container)) <= Math.ceil(available)
  style.inlineSize = inlineSize
  return fits
}

/** Runs `fit` now and whenever the row may need it, once a frame at most, until the returned function is called. */
export function observeInlineLabelFit(container: HTMLElement, fit: () => void): () => void {
  container.classList.add('inline-label-fit')
  let frame = 0
  const request = () => {
    cancelAnimationFrame(frame)
    frame = requestAnimationFrame(fit)
  }
  const sizes = new ResizeObserver(request)
  // A row that is already as wide as it may be keeps its size when the text grows: only its buttons tell.
  for (const element of [container, ...container.children, ...container.querySelectorAll('button')])
    sizes.observe(element)
  const content = new MutationObserver(request)
  content.observe(container, { childList: true, characterData: true, subtree: true })
  document.fonts?.addEventListener('loadingdone', request)
  fit()

  return () => {
    sizes.disconnect()
    content.disconnect()
    document.fonts?.removeEventListener('loadingdone', request)
    cancelAnimationFrame(frame)
    container.style.removeProperty(sizeVariable)
    container.classList.remove('inline-label-fit')
  }
}
