import { setImmediate as letPromisesGoOn } from 'node:timers/promises'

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

  pause(milliseconds: number): Promise<void> {
    return new Promise((resolve) => void this.setTimeout(resolve, milliseconds))
  }

  /** Time passes until the work is done. */
  async passDuring<Result>(work: () => Promise<Result>): Promise<Result> {
    let isDone = false
    const working = work().finally(() => {
      isDone = true
    })
    while (!isDone) {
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
