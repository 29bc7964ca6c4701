import { shallowReactive } from 'vue'
import { Latest } from './latest'

/** What a screen needs to know of a read. */
export interface Loadable<Data> {
  /** The last answer; undefined before the first. It stays while a newer one is read, and when that fails. */
  readonly data: Data | undefined
  readonly loading: boolean
  readonly failed: boolean
  /** Never fails. */
  reload(): Promise<void>
}

/** A read of which only the newest answer counts. Its fields are observable; the answer is not made reactive. */
export class Loader<Data> implements Loadable<Data> {
  data: Data | undefined = undefined
  loading = false
  failed = false
  /** Why the last read failed. */
  error: unknown = undefined
  protected readonly latest = new Latest()

  /** A failed read is repeated when the connection returns, if it is still wanted. */
  constructor(
    private readonly ask: (signal: AbortSignal) => Data | Promise<Data>,
    private readonly isWanted: () => boolean = () => true,
  ) {
    const observed = shallowReactive(this)
    observed.reload = this.reload.bind(observed)
    return observed
  }

  async reload(): Promise<void> {
    const ticket = this.latest.take()
    if (!ticket.current) return
    this.loading = true
    this.failed = false
    this.error = undefined
    try {
      const answer = await this.ask(ticket.signal)
      if (ticket.current) this.data = answer
    } catch (error) {
      if (!ticket.current) return
      this.failed = true
      this.error = error
      const repeat = () => ticket.current && this.isWanted() && this.reload()
      globalThis.addEventListener?.('online', repeat, { once: true })
    } finally {
      if (ticket.current) this.loading = false
    }
  }

  /** Shows what a write answered, or nothing; a read that began before cannot overwrite it. */
  set(data: Data | undefined): void {
    this.latest.cancel()
    this.data = data
    this.loading = false
    this.failed = false
    this.error = undefined
  }

  dispose(): void {
    this.latest.dispose()
  }
}
