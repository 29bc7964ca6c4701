/*
 * Two timers that differ in what a pause or a sleeping device means. The guided one steps through
 * the phases of a plan, sums up the milliseconds observed in each, and remembers which rests a
 * pause has spoilt; its base class calls for the pause rules and holds the index and observations
 * they change. The meditation one has no phases and no pause: it derives everything from its start
 * and the injected clock, and goes from ready to running to finished without a way back.
 */
import { GuidedPhaseTimer, type PhaseTimerSnapshot } from '@/foundation/timing/phaseTimer'
import type { GuidedPhase, GuidedPlan } from './guidedPlan'

interface GuidedTimerSnapshot extends PhaseTimerSnapshot {
  readonly interruptedRests: readonly number[]
}

/** Runs the plan of a hangboard or breathing session. */
export class GuidedSessionTimer extends GuidedPhaseTimer<GuidedPhase> {
  /** Rests that ran into a pause, and so no longer measure the recovery between two hangs. */
  interruptedRests = new Set<number>()

  constructor(
    readonly plan: GuidedPlan,
    now: () => number,
  ) {
    super(plan.phases, now)
  }

  /** Getting ready is no practice. */
  get elapsedSeconds(): number {
    // Observations are milliseconds under the index of their phase, hence the lookup by index and
    // the division at the end.
    const practised = (total: number, time: number, index: number) =>
      this.phases[index]?.kind === 'prepare' ? total : total + time
    return this.observed.reduce(practised, 0) / 1000
  }

  get completedCycles(): number {
    // Starts from every cycle number in the plan and strikes out each one with an incomplete
    // phase, so a cycle counts only when all its phases ran in full. Cycle 0 never counts.
    const cycles = new Set(this.phases.map(({ cycle }) => cycle))
    cycles.delete(0)
    this.phases.forEach(({ cycle }, index) => this.isComplete(index) || cycles.delete(cycle))
    return cycles.size
  }

  isComplete(index: number): boolean {
    // An index outside the plan needs infinite time and is therefore never complete.
    return (this.observed[index] ?? 0) >= (this.phases[index]?.seconds ?? Infinity) * 1000
  }

  skipRest(): void {
    if (this.phase?.kind === 'rest' || this.phase?.kind === 'setRest') this.skipCurrentPhase()
  }

  /** Nobody goes on with half a hang: a pause ends it. */
  override onPause(): void {
    if (this.phase?.kind === 'hang') {
      // A hang already begun is given up, and the index moves to what follows it. A hang not yet
      // begun stays, but the rest before it now runs on into the pause, so that one is marked. At
      // index 0 this asks for -1, which is no rest and does nothing.
      if (this.observed[this.index]) this.index += 1
      else this.interruptRest(this.index - 1)
    }
    // Reads the index after the step above: a pause within hang 1 marks the rest at 2.
    this.interruptRest(this.index)
  }

  override snapshot(): GuidedTimerSnapshot {
    // The set goes out as an array, since JSON would turn a Set into an empty object.
    return { ...super.snapshot(), interruptedRests: [...this.interruptedRests] }
  }

  override restore(snapshot: GuidedTimerSnapshot): void {
    this.validateSnapshot(snapshot)
    const rests = snapshot.interruptedRests
    // Checked before anything is assigned, so a bad list leaves the current set as it was.
    if (!Array.isArray(rests) || !rests.every((index) => Number.isInteger(index) && this.isRest(index))) {
      throw new RangeError('Guided timer restoration requires its interrupted observations.')
    }
    // Must come before the base restores: a snapshot taken while running is restored as paused,
    // which can add a rest to this set. Assigned afterwards, it would wipe that rest out.
    this.interruptedRests = new Set(rests)
    super.restore(snapshot)
  }

  private isRest(index: number): boolean {
    // Set rests do not count here, although they can be skipped like rests.
    return this.phases[index]?.kind === 'rest'
  }

  private interruptRest(index: number): void {
    if (this.isRest(index)) this.interruptedRests.add(index)
  }
}

/** Counts down on the wall clock, so that a sitting goes on while the phone sleeps. */
export class MeditationTimer {
  state: 'ready' | 'running' | 'finished' = 'ready'
  startedAt = 0
  endedAt = 0
  /** How long after the deadline the tick came that finished it. */
  overdueMs = 0

  constructor(
    readonly seconds: number,
    readonly now: () => number,
  ) {
    // Progress divides by the length, so zero must not get through.
    if (!Number.isFinite(seconds) || seconds <= 0) throw new RangeError('A meditation needs a positive length.')
  }

  get deadline(): number {
    return this.startedAt + this.seconds * 1000
  }
  get finished(): boolean {
    return this.state === 'finished'
  }
  get elapsedSeconds(): number {
    // Before the start, startedAt is still 0 and the clock would give a meaningless span.
    if (this.state === 'ready') return 0
    return ((this.finished ? this.endedAt : this.reading()) - this.startedAt) / 1000
  }
  get remaining(): number {
    return this.seconds - this.elapsedSeconds
  }
  get progress(): number {
    return this.elapsedSeconds / this.seconds
  }

  start(): void {
    if (this.state !== 'ready') return
    this.startedAt = this.now()
    this.state = 'running'
  }

  tick(): void {
    const overdue = this.now() - this.deadline
    // The state counts too, as the deadline means nothing before the start. A tick exactly on the
    // deadline finishes.
    if (this.state !== 'running' || overdue < 0) return
    this.overdueMs = overdue
    this.finish()
  }

  finish(): void {
    if (this.state !== 'running') return
    // Ended early, this is the present moment; ended by a late tick, it is the deadline, so the
    // time slept through is not counted.
    this.endedAt = this.reading()
    this.state = 'finished'
  }

  private reading(): number {
    // Keeps the clock between start and deadline, so elapsed time stays within 0 and the full
    // length even if the clock is set back.
    return Math.max(this.startedAt, Math.min(this.now(), this.deadline))
  }
}
