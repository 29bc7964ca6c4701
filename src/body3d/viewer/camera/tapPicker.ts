const doubleTapMs = 320
const doubleTapPixels = 12

/** Tells a single tap, which picks a surface muscle after a short wait, from a double tap, which picks a deep one. */
export class TapPicker {
  private waiting: { x: number; y: number; time: number; timer: ReturnType<typeof setTimeout> } | undefined

  constructor(private readonly select: (x: number, y: number, deep: boolean) => void) {}

  tap(x: number, y: number, time: number): void {
    const first = this.waiting
    this.cancel()
    if (first && time - first.time <= doubleTapMs && Math.hypot(x - first.x, y - first.y) <= doubleTapPixels) {
      this.select(x, y, true)
      return
    }
    const timer = setTimeout(() => {
      this.waiting = undefined
      this.select(x, y, false)
    }, doubleTapMs)
    this.waiting = { x, y, time, timer }
  }

  cancel(): void {
    clearTimeout(this.waiting?.timer)
    this.waiting = undefined
  }
}
