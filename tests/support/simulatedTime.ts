import { setImmediate as letPromisesGoOn } from 'node:timers/promises'

/** Far more than any work takes that comes to an end. */
const mostTurns = 300_000

interface Task {
  readonly at: number
  readonly run: () => void
}

/**
 * Stands in for a page's timers in a test. Time jumps from one task to the next, so that waiting takes none, and the
 * same work always happens in the same order.
 */
export class SimulatedTime {
  private now = 0
  private count = 0
  private readonly tasks = new Map<number, Task>()

  readonly setTimeout = <Parameters extends unknown[]>(
    run: (...parameters: Parameters) => void,
    milliseconds = 0,
    ...parameters: Parameters
  ): number => {
    this.tasks.set(++this.count, { at: this.now + milliseconds, run: () => run(...parameters) })
    return this.count
  }

  readonly clearTimeout = (task: number | undefined): void => {
    if (task !== undefined) this.tasks.delete(task)
  }

  readonly setImmediate = (run: () => void): number => this.setTimeout(run)

  /** For `AbortSignal.timeout`, which has a timer of its own. */
  readonly timeoutSignal = (milliseconds: number): AbortSignal => {
    const controller = new AbortController()
    this.setTimeout(() => controller.abort(new DOMException('Timed out.', 'TimeoutError')), milliseconds)
    return controller.signal
  }

  pause(milliseconds: number): Promise<void> {
    return new Promise((resolve) => void this.setTimeout(resolve, milliseconds))
  }

  /** Time passes until the work is done. Work that never ends fails by this count, so a test needs no real time limit. */
  async passDuring<Result>(work: () => Promise<Result>): Promise<Result> {
    let isDone = false
    const working = work().finally(() => {
      isDone = true
    })
    for (let turn = 0; !isDone; turn++) {
      if (turn > mostTurns) throw new Error('The work does not come to an end.')
      await letPromisesGoOn()
      this.runNext()
    }
    return working
  }

  private runNext(): void {
    let next: [number, Task] | undefined
    for (const entry of this.tasks) if (!next || entry[1].at < next[1].at) next = entry
    if (!next) return
    const [id, { at, run }] = next
    this.tasks.delete(id)
    this.now = at
    run()
  }
}
