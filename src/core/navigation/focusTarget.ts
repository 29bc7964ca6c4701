const focusable = 'a[href], button, input, select, textarea, summary, [tabindex]'

/** Opens every disclosure around the element and puts the focus on it, or on its own summary line. */
export function revealAndFocus(element: HTMLElement): HTMLElement {
  for (let details = element.closest('details'); details; details = details.parentElement?.closest('details') ?? null) {
    details.open = true
  }
  const target = element.querySelector<HTMLElement>(':scope > summary') ?? element
  if (!target.matches(focusable)) target.tabIndex = -1
  target.focus({ preventScroll: true })
  return target
}

/** Focuses the element that an address names after its hash; the router scrolls there. */
export function focusHashTarget(hash: string): void {
  let id: string
  try {
    id = decodeURIComponent(hash.replace(/^#/, ''))
  } catch {
    // Not an id that this app wrote.
    return
  }
  const element = document.getElementById(id)
  if (element) revealAndFocus(element)
}

/** How far below the top of the window a scroll target stays clear of the header. */
export function stickyHeaderOffset(): number {
  const margin = 16
  const header = document.querySelector('.app-header')
  if (!header) return margin
  const { position, top } = getComputedStyle(header)
  if (position !== 'sticky' && position !== 'fixed') return margin
  return header.getBoundingClientRect().height + (Number.parseFloat(top) || 0) + margin
}
