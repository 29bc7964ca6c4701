import { clamp } from '@/foundation/numbers/statistics'
import { GuidedPhaseTimer, type PhaseTimerSnapshot } from '@/foundation/timing/phaseTimer'
import type { TimedSetSpec } from './timedSet'

const prepareMilliseconds = 5000

/** Five seconds to get ready, then the work. A stopwatch follows the wall clock, so it counts on while the app is away. */
export class TimedSetClock extends GuidedPhaseTimer {
  constructor(
    readonly spec: TimedSetSpec,
    now: () => number,
    public startedAtMs?: number,
  ) {
    super([{ seconds: prepareMilliseconds / 1000 }, { seconds: spec.seconds }], now)
  }

  get preparing(): boolean {
    return this.index === 0
  }

  get workSeconds(): number {
    const seconds = (this.observed[1] ?? 0) / 1000
    return this.spec.reps ? seconds : Math.floor(seconds)
  }

  /** The share of the current repetition that is done. */
  get repPhase(): number {
    return this.spec.reps && this.index === 1 ? (this.workSeconds / this.spec.reps.repSeconds) % 1 : 0
  }

  /** The repetitions left, or those done when the set names no number. */
  get repDisplay(): number {
    const { reps } = this.spec
    if (!reps) return 0
    const done = Math.floor(this.workSeconds / reps.repSeconds)
    return reps.count === null ? done : Math.max(0, reps.count - done)
  }

  override start(): void {
    if (this.spec.elapsed && this.state === 'ready') this.startedAtMs ??= this.now()
    super.start()
  }

  override tick(): void {
    if (!this.spec.elapsed || this.startedAtMs === undefined) return super.tick()
    if (!this.running) return
    const passed = Math.max(0, this.now() - this.startedAtMs)
    const longest = this.spec.seconds * 1000
    const work = clamp(passed - prepareMilliseconds, 0, longest)
    this.observed = [Math.min(passed, prepareMilliseconds), work]
    this.index = passed < prepareMilliseconds ? 0 : work < longest ? 1 : 2
    if (work >= longest) this.state = 'finished'
  }

  override restore(snapshot: PhaseTimerSnapshot): void {
    super.restore(snapshot)
    if (!this.spec.elapsed || this.startedAtMs === undefined || snapshot.state !== 'running') return
    this.state = 'running'
    this.interrupted = false
    this.tick()
  }
}
