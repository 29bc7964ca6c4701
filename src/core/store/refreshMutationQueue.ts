import { Latest } from '@/foundation/async/latest'

/** How a write is followed by a read: not at all, without waiting for it, or before the write's caller goes on. */
export type RefreshMode = 'none' | 'background' | 'await'
export type RefreshPolicy<Result = unknown> = RefreshMode | ((result: Result) => RefreshMode)

/**
 * Orders the reads and writes that change what the store shows. A read never overlaps a write, and its value is used
 * only when nothing was written or asked for since it began.
 */
export class RefreshMutationQueue<Value> {
  private readonly latest = new Latest()
  private requested = false
  private writes = 0
  private running: Promise<void> | null = null
  private writesFinished: (() => void) | null = null

  constructor(
    private readonly read: () => Promise<Value>,
    private readonly apply: (value: Value) => Promise<void>,
    private readonly reportError: (error: unknown) => void,
  ) {}

  get busy(): boolean {
    return this.writes > 0 || this.running !== null
  }

  refresh(): Promise<void> {
    this.latest.cancel()
    this.requested = true
    return this.drain()
  }

  async mutate<Result>(write: () => Promise<Result>, options: { refresh: RefreshPolicy<Result> }): Promise<Result> {
    const overtakesRead = this.running !== null
    this.writes += 1
    this.latest.cancel()
    // A failed write is followed by a read too: it takes back what the store changed in advance.
    let mode: RefreshMode = 'background'
    try {
      const result = await write()
      mode = typeof options.refresh === 'function' ? options.refresh(result) : options.refresh
      return result
    } finally {
      this.writes -= 1
      if (this.writes === 0) this.writesFinished?.()
      const refreshed = overtakesRead || mode !== 'none' ? this.refresh() : undefined
      if (mode === 'await') await refreshed
    }
  }

  drain(): Promise<void> {
    this.running ??= this.readRequested()
    return this.running
  }

  private async readRequested(): Promise<void> {
    // The caller goes on first: what it asks for next belongs to the same read.
    await Promise.resolve()
    while (this.requested) {
      while (this.writes > 0) await this.nextPause()
      this.requested = false
      const ticket = this.latest.join()
      try {
        const value = await this.read()
        if (ticket.current) await this.apply(value)
      } catch (error) {
        if (ticket.current) this.reportError(error)
      }
    }
    // In the same turn as the last look at `requested`, or a request made in between would wait for ever.
    this.running = null
  }

  private nextPause(): Promise<void> {
    return new Promise((resolve) => {
      this.writesFinished = resolve
    })
  }
}
