import { markRaw } from 'vue'

export interface Ticket {
  /** Whether the answer is still wanted; to be asked after every `await`. */
  readonly current: boolean
  /** Aborted as soon as it is not. */
  readonly signal: AbortSignal
}

/** Lets the newest of overlapping operations win, in whatever order their answers arrive. */
export class Latest {
  private round = new AbortController()
  private ended = false

  constructor() {
    // An effect that takes a ticket must not come to depend on it when the owner is reactive.
    markRaw(this)
  }

  get disposed(): boolean {
    return this.ended
  }

  /** A ticket that outdates all earlier ones. */
  take(): Ticket {
    this.cancel()
    return this.join()
  }

  /** A ticket that outdates none and lasts until the next `take` or `cancel`: for a further page, or a save. */
  join(): Ticket {
    const { signal } = this.round
    return {
      signal,
      get current() {
        return !signal.aborted
      },
    }
  }

  /** Outdates all tickets. */
  cancel(): void {
    const { round } = this
    if (!this.ended) this.round = new AbortController()
    round.abort()
  }

  /** Outdates all tickets, future ones too. */
  dispose(): void {
    this.ended = true
    this.cancel()
  }
}
