/** Listeners for an element that tell how far the pointer went between its press and its release. */
export function boardSwipe(onRelease: (dx: number, dy: number) => void) {
  let start: PointerEvent | undefined
  return {
    pointerdown: (event: PointerEvent) => (start = event),
    pointercancel: () => (start = undefined),
    pointerup({ clientX, clientY }: PointerEvent): void {
      if (start) onRelease(clientX - start.clientX, clientY - start.clientY)
      start = undefined
    },
  }
}
