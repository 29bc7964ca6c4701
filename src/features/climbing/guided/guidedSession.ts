/*
 * Runs one guided exercise from set-up to a request that can be saved. A start builds the plan,
 * waits for the sound and creates a timer; each tick then moves that timer, copies its state into
 * the observable moment and lets the cues follow. Finishing turns what the timer observed into a
 * request and hands it to the draft, which looks after the saving. A meditation has a timer
 * without phases, so code that goes through phaseTimer passes it by.
 */
import { shallowReactive } from 'vue'
import type { HangboardContext } from '@/contract/hangboard/context'
import { type GuidedExerciseCode, isHangboardRepeaters } from '@/contract/workouts/guidedExercises'
import { type GuidedPlanLink, type GuidedSessionRequest, isMeditationExercise } from '@/contract/workouts/guidedSession'
import { Latest } from '@/foundation/async/latest'
import { sum } from '@/foundation/numbers/statistics'
import { deviceStorage } from '@/foundation/storage/deviceStorage'
import { cyclesForMinutes, guidedDefaults, uniformRestSeconds } from '@/foundation/timing/guidedDefaults'
import { ScreenWakeLock } from '@/foundation/timing/screenWakeLock'
import { GuidedCues } from './guidedCues'
import {
  buildGuidedPlan,
  type GuidedPhase,
  type GuidedSettings,
  type HangLoad,
  isStartable,
  recordableLoad,
  summariseHangs,
} from './guidedPlan'
import { GuidedPreferences } from './guidedPreferences'
import { GuidedSessionDraft, type SaveGuidedSession } from './guidedSessionDraft'
import { GuidedSessionTimer, MeditationTimer } from './guidedTimers'

export interface GuidedSessionOptions {
  code: GuidedExerciseCode
  label: string
  variantCode?: string | null
  /** Under which a finished session waits for its save. */
  storageKey: string
  /** Without it no length or count is remembered. */
  preferenceScope?: string
  save: SaveGuidedSession
  /** The planned exercise that a session completes. */
  planOf?: (request: GuidedSessionRequest) => GuidedPlanLink | undefined
  /** The owner's clock, which dates the session. */
  now?: () => string
  initialSettings?: Partial<GuidedSettings>
  initialHangboard?: HangboardContext
}

/** What the screen shows of a running session. */
export interface GuidedMoment {
  readonly running: boolean
  readonly phase?: GuidedPhase
  /** Seconds left, and the share done, of the phase or of the whole meditation. */
  readonly remaining: number
  readonly progress: number
}

/**
 * The meditation timer counts on wall time, the phase timer on the monotonic clock, which setting
 * the device's clock does not move.
 */
const GuidedClock = {
  wall: () => Date.now(),
  monotonic: () => performance.now(),
  /** Does not jump when the device's clock is set. */
  instant: () => new Date(performance.timeOrigin + performance.now()).toISOString(),
  id: () => crypto.randomUUID(),
}

const settleMilliseconds = 3000
/** A sitting that ended longer ago, in a sleeping phone, ends without its bell. */
const latestBellMilliseconds = 3000

/** One opening of the player, from set-up to save. Its owner calls `tick` often; the fields are observable. */
export class GuidedSession {
  stage: 'setup' | 'running' | 'settle' | 'review' | 'saved' = 'setup'
  settings: GuidedSettings
  context: HangboardContext
  moment: GuidedMoment = { running: false, remaining: 0, progress: 0 }
  sound = true
  audioUnavailable = false
  /** The last start was refused. */
  overLimit = false
  /** The review has nothing to save. */
  empty = false
  readonly kind: 'hangboard' | 'breathing' | 'meditation'
  readonly draft: GuidedSessionDraft
  readonly cues: GuidedCues
  /** The timers are not observed: a tick replaces `moment` instead. */
  private timer: GuidedSessionTimer | MeditationTimer | undefined
  private begun = { sessionId: '', startedAt: '' }
  private settling: ReturnType<typeof setTimeout> | undefined
  /**
   * Keyed by the index of the phase in the plan, the same index that the observed times use.
   * Emptied at each start, since a new plan numbers its phases afresh.
   */
  private readonly loads = new Map<number, HangLoad>()
  private readonly starts = new Latest()
  private readonly preferences: GuidedPreferences | undefined
  private readonly wakeLock = new ScreenWakeLock(() => this.moment.running)

  constructor(
    private readonly options: GuidedSessionOptions,
    private readonly onSound: (on: boolean) => void = () => {},
  ) {
    const { code, storageKey, preferenceScope, initialSettings } = options
    this.kind = isHangboardRepeaters(code) ? 'hangboard' : isMeditationExercise(code) ? 'meditation' : 'breathing'
    this.cues = new GuidedCues(this.kind === 'hangboard')
    if (preferenceScope && this.kind !== 'hangboard') this.preferences = GuidedPreferences.forBrowser(preferenceScope)
    // Later spreads win: what the caller passes in overrides the remembered choice, which
    // overrides the defaults. The hangboard has no remembered choice.
    this.settings = cyclesForMinutes(code, {
      ...guidedDefaults(code),
      ...this.preferences?.choice(code),
      ...initialSettings,
    })
    this.context = { ...options.initialHangboard }
    this.draft = new GuidedSessionDraft(
      (request, plan) => options.save(request, plan),
      `corvane-guided:${storageKey}:${code}`,
      deviceStorage,
      options.planOf,
    )
    // A session kept from an earlier opening goes straight to the review, so it is not lost behind
    // a new set-up.
    if (this.draft.restore(code)) this.stage = 'review'
    return shallowReactive(this)
  }

  get isUnderWay(): boolean {
    return this.stage === 'running' || this.stage === 'settle'
  }

  /** How far the whole plan has come. */
  get course() {
    const { phase, remaining } = this.moment
    const timer = this.phaseTimer
    const phases = timer?.phases ?? []
    // Only the set in progress is listed. The preparation has set 0, so the first set is shown
    // during it, as it is before the first phase is known. A hang that has some observed time but
    // is neither complete nor current counts as partial.
    const hangs = phases.flatMap(({ kind, set }, index) => {
      if (!timer || kind !== 'hang' || set !== (phase?.set || 1)) return []
      if (timer.isComplete(index)) return 'done' as const
      return index === timer.index ? 'current' : timer.observed[index] ? 'partial' : 'open'
    })
    return {
      /** Of the current set. */
      hangs,
      completedCycles: timer?.completedCycles ?? 0,
      elapsed: timer?.elapsedSeconds ?? 0,
      remaining: remaining + sum(phases.slice((timer?.index ?? 0) + 1).map(({ seconds }) => seconds)),
    }
  }

  /**
   * The order matters. A plan over the limit is refused before anything is touched, and the old
   * draft is discarded only after the wait for the sound, so a start that was overtaken or closed
   * leaves it alone. The id and the start time are taken after that wait, which therefore does not
   * count as session time.
   */
  async start(): Promise<void> {
    const { code, now = GuidedClock.instant } = this.options
    const { settings } = this
    const plan = buildGuidedPlan(code, settings)
    this.overLimit = !isStartable(plan, settings)
    if (this.overLimit) return
    this.preferences?.remember(code, settings)
    if (!(await this.getReady())) return
    this.draft.discard()
    this.loads.clear()
    this.cues.restart()
    this.begun = { sessionId: GuidedClock.id(), startedAt: now() }
    const isMeditation = this.kind === 'meditation'
    this.timer = isMeditation
      ? new MeditationTimer(settings.minutes * 60, GuidedClock.wall)
      : new GuidedSessionTimer(plan, GuidedClock.monotonic)
    if (isMeditation) this.cues.bells.ring('inhale')
    this.stage = 'running'
    this.run()
  }

  /**
   * The moment is refreshed before the outcome is handled. A phase timer that is still running
   * feeds the cues. One that ran to its end gets the closing sound, unless it was interrupted;
   * then it goes to the review in silence. A breathing timer that has stopped short of its end is
   * finished too, as breathing is not resumed. A meditation 2000 ms overdue still rings, one 3000
   * ms overdue does not.
   */
  tick(): void {
    const { timer } = this
    if (!timer || !this.moment.running) return
    timer.tick()
    this.observe()
    if (timer instanceof MeditationTimer) {
      if (timer.finished && timer.overdueMs < latestBellMilliseconds) this.cues.bells.ring('end')
      if (timer.finished) this.finish()
    } else if (timer.running) this.cues.follow(timer)
    else if (timer.finished && !timer.interrupted) this.runOut()
    else if (timer.finished || this.kind === 'breathing') this.finish()
  }

  /**
   * Does nothing for a meditation, which has no phase timer. The timer may turn out to have
   * finished by the time it is paused, and then the session goes to the review instead of waiting
   * for a resume.
   */
  pause(interrupted = false): void {
    const timer = this.phaseTimer
    if (!timer?.running) return
    timer.pause()
    timer.interrupted = interrupted
    this.observe()
    if (timer.finished) this.finish()
  }

  async resume(): Promise<void> {
    // The session may have been finished during the wait for the sound, so the stage is checked
    // after it.
    if (!(await this.getReady()) || this.stage !== 'running') return
    this.cues.resume()
    this.run()
  }

  skipRest(): void {
    this.phaseTimer?.skipRest()
    this.observe()
  }

  async toggleSound(): Promise<void> {
    this.sound = !this.sound
    await this.applySound()
  }

  /** The app went out of sight. Nobody can follow a breath or a hang from there, but one can sit on. */
  interrupt(): void {
    if (!this.moment.running) return
    if (this.kind === 'breathing') this.finish()
    else this.pause(true)
  }

  comeBack(): void {
    if (this.kind !== 'meditation') return
    // Ticks first, so a sitting that ended out of sight is finished before the screen is asked to
    // stay on.
    this.tick()
    void this.wakeLock.acquire()
  }

  /**
   * Can be reached from a tick, the settling timeout or the owner; the stage check lets only the
   * first of them make a request. Clearing the timeout and cancelling the starts keeps a late
   * callback or a waiting resume from acting on the finished session. The timer is closed before
   * its figures are read.
   */
  finish(): void {
    const { timer } = this
    if (!timer || !this.isUnderWay) return
    clearTimeout(this.settling)
    this.starts.cancel()
    timer.finish()
    this.observe()
    const { code, label, variantCode } = this.options
    const request: GuidedSessionRequest = {
      ...this.begun,
      title: label,
      exerciseCode: code,
      ...(variantCode && variantCode !== 'default' && { variantCode }),
      durationSeconds: Math.floor(timer.elapsedSeconds),
      notes: '',
      ...(timer instanceof GuidedSessionTimer && this.observations(timer)),
    }
    this.draft.open(request)
    // Only the hangboard can be empty by its hangs; without a hangboard part the second test is
    // false and the duration alone decides. 0.9 seconds floor to 0 and count as nothing.
    this.empty = request.durationSeconds < 1 || request.hangboard?.hangs.length === 0
    this.stage = 'review'
  }

  backToSetup(): void {
    this.draft.discard()
    this.stage = 'setup'
  }

  dispose(): void {
    clearTimeout(this.settling)
    this.starts.dispose()
    this.wakeLock.release()
    this.cues.player.dispose()
  }

  private get phaseTimer(): GuidedSessionTimer | undefined {
    return this.timer instanceof GuidedSessionTimer ? this.timer : undefined
  }

  /** False when the player was closed, or asked again, while it waited for the sound. */
  private async getReady(): Promise<boolean> {
    // Taken before the wait: a later call takes a newer ticket, which makes this one out of date.
    const ticket = this.starts.take()
    await this.applySound()
    return ticket.current
  }

  private async applySound(): Promise<void> {
    const { player } = this.cues
    player.enabled = this.sound
    this.onSound(this.sound)
    // Unlocking is tried only with the sound on, so a muted session is not reported as lacking
    // audio.
    const isUnlocked = this.sound && (await player.unlock())
    this.audioUnavailable = this.sound && !isUnlocked
  }

  private run(): void {
    this.timer?.start()
    this.observe()
    void this.wakeLock.acquire()
  }

  /** After every change of the timer. A hang keeps the load with which it began. */
  private observe(): void {
    const { timer, phaseTimer } = this
    if (!timer) return
    // A hang counts as begun once it has observed time. Its load is noted once and not replaced,
    // so changing the context in mid-session affects only hangs still to come.
    phaseTimer?.phases.forEach(({ kind }, index) => {
      const hasBegun = kind === 'hang' && phaseTimer.observed[index]
      if (hasBegun && !this.loads.has(index)) this.loads.set(index, recordableLoad(this.context))
    })
    const running = timer.state === 'running'
    this.moment = { running, phase: phaseTimer?.phase, remaining: timer.remaining, progress: timer.progress }
    if (!running) this.wakeLock.release()
  }

  /**
   * Breathing lingers for 3 seconds after its bell before the review opens. The moment is no
   * longer running by then, so ticks during that time do nothing and the timeout does the
   * finishing.
   */
  private runOut(): void {
    if (this.kind === 'hangboard') {
      this.cues.tones.cue('finish')
      return this.finish()
    }
    this.cues.bells.ring('end')
    this.stage = 'settle'
    this.settling = setTimeout(() => this.finish(), settleMilliseconds)
  }

  private observations(timer: GuidedSessionTimer): Pick<GuidedSessionRequest, 'breathing' | 'hangboard'> {
    const { plan, observed, interruptedRests } = timer
    if (this.kind === 'breathing') {
      return {
        breathing: { cycles: timer.completedCycles, phaseSeconds: plan.breathingPattern.map(({ seconds }) => seconds) },
      }
    }
    const { prepare, hang, rest, setRest, repetitions, sets } = this.settings
    // The weight is taken out of the context and comes back only through recordableLoad. Spreading
    // the context whole would let 600 kg, beyond the limit of 500, into the request.
    const { loadKg: _loadKg, ...setup } = this.context
    return {
      hangboard: {
        ...setup,
        ...recordableLoad(this.context),
        protocol: { prepare, hang, rest, setRest, repetitions, sets },
        restSeconds: rest,
        observedRestSeconds: uniformRestSeconds(plan, observed, interruptedRests),
        setRestSeconds: setRest,
        hangs: summariseHangs(plan, observed, this.loads),
      },
    }
  }
}
