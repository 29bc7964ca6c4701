let painted: Promise<void> | undefined

/**
 * Settles once the first screen that asks for it has been drawn; for what that screen should not wait for. By the second
 * frame the first is on the screen. A page in the background draws none.
 */
export const firstPaint = (): Promise<void> =>
  (painted ??= new Promise((resolve) => {
    if (document.hidden) return resolve()
    requestAnimationFrame(() => requestAnimationFrame(() => setTimeout(resolve)))
  }))
