export interface TimedPhase {
  readonly seconds: number
}

export type PhaseTimerState = 'ready' | 'running' | 'paused' | 'finished'
const states: readonly PhaseTimerState[] = ['ready', 'running', 'paused', 'finished']

export interface PhaseTimerSnapshot {
  readonly state: PhaseTimerState
  readonly index: number
  readonly observed: readonly number[]
  readonly interrupted: boolean
}

/** Longer than this between two ticks means that the phone slept, not that the person went on. */
const longestTickGap = 1500

const isCreditable = (elapsed: number) => elapsed >= 0 && elapsed <= longestTickGap

/**
 * Measures how long a person spent in each of a row of timed phases. It has no clock or timer of its own: the owner
 * calls `tick` often, and time without ticks is never counted.
 */
export class GuidedPhaseTimer<Phase extends TimedPhase = TimedPhase> {
  state: PhaseTimerState = 'ready'
  /** The current phase; the number of phases once all are done. */
  index = 0
  /** Milliseconds counted for each phase. */
  observed: number[]
  /** The last stop was not the person's. */
  interrupted = false
  /** The clock at the last counted tick. */
  last = 0

  constructor(
    readonly phases: readonly Phase[],
    readonly now: () => number,
  ) {
    if (phases.some(({ seconds }) => !Number.isFinite(seconds) || seconds < 0)) {
      throw new RangeError('Phase durations must be finite and nonnegative.')
    }
    this.observed = phases.map(() => 0)
  }

  get phase(): Phase | undefined {
    return this.phases[this.index]
  }
  get running(): boolean {
    return this.state === 'running'
  }
  get finished(): boolean {
    return this.state === 'finished'
  }
  /** Seconds left in the current phase. */
  get remaining(): number {
    return this.phase ? Math.max(0, this.phase.seconds - this.observedAt(this.index) / 1000) : 0
  }
  /** The share of the current phase that is done. */
  get progress(): number {
    return this.phase?.seconds ? 1 - this.remaining / this.phase.seconds : 1
  }

  start(): void {
    if (this.state !== 'ready' && this.state !== 'paused') return
    this.advanceCompleted()
    if (!this.phase) {
      this.state = 'finished'
      return
    }
    const reading = this.now()
    if (!Number.isFinite(reading)) throw new RangeError('The timer requires a finite monotonic clock.')
    this.last = reading
    this.state = 'running'
    this.interrupted = false
  }

  tick(): void {
    if (!this.running) return
    const reading = this.now()
    let elapsed = reading - this.last
    if (!isCreditable(elapsed)) {
      this.pause(false)
      this.interrupted = true
      return
    }
    this.last = reading
    while (elapsed > 0 && this.phase) {
      elapsed -= this.credit(elapsed)
      this.advanceCompleted()
    }
    if (!this.phase) this.state = 'finished'
  }

  pause(countElapsed = true): void {
    if (!this.running) return
    if (countElapsed) {
      this.tick()
      if (!this.running) return
    }
    this.onPause()
    this.state = this.phase ? 'paused' : 'finished'
  }

  finish(): void {
    this.tick()
    this.state = 'finished'
  }

  skipCurrentPhase(): void {
    if (!this.phase || this.finished) return
    if (this.running) {
      const reading = this.now()
      const elapsed = reading - this.last
      if (isCreditable(elapsed)) this.credit(elapsed)
      this.last = reading
    }
    this.index += 1
    if (!this.phase) this.state = 'finished'
  }

  snapshot(): PhaseTimerSnapshot {
    return { state: this.state, index: this.index, observed: [...this.observed], interrupted: this.interrupted }
  }

  /** Snapshots come from storage: nothing in them is taken on trust. */
  validateSnapshot(snapshot: PhaseTimerSnapshot): void {
    const { state, index, observed, interrupted } = snapshot
    const fits =
      states.includes(state) &&
      Number.isInteger(index) &&
      index >= 0 &&
      index <= this.phases.length &&
      typeof interrupted === 'boolean' &&
      Array.isArray(observed) &&
      observed.length === this.phases.length &&
      this.phases.every((phase, position) => {
        const milliseconds: unknown = observed[position]
        const longest = position > index ? 0 : phase.seconds * 1000
        return typeof milliseconds === 'number' && milliseconds >= 0 && milliseconds <= longest
      })
    if (!fits) throw new RangeError('Timer observations must match their original phases.')
  }

  /** Never runs on by itself: the owner starts it again. */
  restore(snapshot: PhaseTimerSnapshot): void {
    this.validateSnapshot(snapshot)
    const wasRunning = snapshot.state === 'running'
    this.index = snapshot.index
    this.observed = [...snapshot.observed]
    this.interrupted = snapshot.interrupted || wasRunning
    if (wasRunning) this.onPause()
    this.state = snapshot.state === 'finished' || !this.phase ? 'finished' : 'paused'
  }

  /** Called on the way from running to paused, when the last tick is counted; an override may move `index` on. */
  onPause(): void {}

  advanceCompleted(): void {
    while (this.phase && this.observedAt(this.index) >= this.phase.seconds * 1000) this.index += 1
  }

  private observedAt(index: number): number {
    return this.observed[index] ?? 0
  }

  /** Adds to the current phase what it has room for, and answers how much that was. */
  private credit(elapsed: number): number {
    const length = (this.phase?.seconds ?? 0) * 1000
    const observed = this.observedAt(this.index)
    const room = Math.max(0, length - observed)
    // Adding the rest to what was observed could miss the full length by a rounding error.
    this.observed[this.index] = elapsed >= room ? length : Math.min(length, observed + elapsed)
    return Math.min(elapsed, room)
  }
}
