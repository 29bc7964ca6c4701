/**
 * The browser's first formatter takes as long as a hundred later ones. What it sets up serves all threads of the page, so
 * another one makes it while the page starts.
 */
export function prepareFormatters(): void {
  try {
    new Worker(new URL('./firstFormatter.worker.ts', import.meta.url), { type: 'module' })
  } catch {
    // The page then makes the first one itself.
  }
}
