/** Whether the page itself could be had again now. */
export const isReachable = (): Promise<boolean> =>
  fetch(location.pathname, { method: 'HEAD', cache: 'no-store' }).then(
    ({ ok }) => ok,
    () => false,
  )

/** Loads the whole page, at another address of it. */
export function loadAnewAt(href: string): void {
  history.pushState(null, '', href)
  location.reload()
}
