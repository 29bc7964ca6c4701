/** Calls the latest callback once things have been quiet for a while. */
export class Debouncer {
  private timer: ReturnType<typeof setTimeout> | undefined

  constructor(private readonly delay = 400) {}

  get pending(): boolean {
    return this.timer !== undefined
  }

  schedule(callback: () => void): void {
    this.cancel()
    this.timer = setTimeout(() => {
      this.timer = undefined
      callback()
    }, this.delay)
  }

  cancel(): void {
    clearTimeout(this.timer)
    this.timer = undefined
  }
}
