let painted: Promise<void> | undefined

/** Settles once the first screen that asks for it has been drawn; for what that screen should not wait for. */
export const firstPaint = (): Promise<void> =>
  (painted ??= new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve))))
