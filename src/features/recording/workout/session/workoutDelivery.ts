import { shallowReactive } from 'vue'
import { RecordingVisibility } from '@/contract/social/social'
import type { ExerciseDefinition } from '@/contract/exercises/exerciseDefinition'
import type { RoutineCatalogue } from '@/contract/workouts/routinePage'
import { earliestClockChange } from '@/contract/workouts/workoutClocks'
import type { WorkoutSessionAppCommand, WorkoutUpdateCommand } from '@/contract/workouts/workoutCommand'
import { isLiveWorkout, runningActivity } from '@/contract/workouts/workoutParts'
import { applyWorkoutUpdate } from '@/contract/workouts/workoutRules'
import type { WorkoutAnswer, WorkoutSession } from '@/contract/workouts/workoutSession'
import { WorkoutSessionError, WorkoutSessionErrorCode } from '@/contract/workouts/workoutSessionError'
import { WorkoutStatus } from '@/contract/workouts/workoutStatus'
import type { DeviceStorage } from '@/foundation/storage/deviceStorage'
import { jsonClone, jsonEqual } from '@/foundation/storage/json'
import { targetOfTimer, type TimedSet } from '../timers/timedSet'
import { clockCatchUp } from './clockCatchUp'
import { SharedWorkout } from './sharedWorkout'
import { holdsUnsentWork, withCarriedWork, withoutRefusedTap } from './unsentWork'
import { enqueued, foldedOnto, type QueuedUpdate, type UpdateEvents, updateCommand } from './updateQueue'
import { type AskedFinish, isUnheard, unheardFinish, type WorkoutEnding } from './workoutEnding'
import { mergeDevices, mergeSession, sharingUnchanged } from './workoutMerge'

export interface WorkoutPort {
  /** Without an id, the workout that runs now. */
  read(sessionId?: string): Promise<WorkoutSession | null>
  execute(command: WorkoutSessionAppCommand): Promise<WorkoutAnswer>
  loadCatalogue(): Promise<RoutineCatalogue>
  /** From the catalogue that the device holds. */
  exercise?(exerciseCode: string): ExerciseDefinition | undefined
}

const saveDelay = 1200
const firstRetryDelay = 2000
const longestRetryDelay = 30_000

export const instantOf = (milliseconds: number): string => new Date(milliseconds).toISOString()
const versionOf = (session: WorkoutSession | null) => [session?.sessionId, session?.version]
const withSkips = <Session extends WorkoutSession>(session: Session, keys: readonly string[], skipped: boolean) =>
  keys.length === 0
    ? session
    : {
        ...session,
        exercises: session.exercises.map((exercise) =>
          keys.includes(exercise.key) ? { ...exercise, skipped } : exercise,
        ),
      }
function ignoreRefusal(error: unknown): void {
  if (!(error instanceof WorkoutSessionError)) throw error
}

/**
 * The working copy of a live workout, and its way to the server: one command travels at a time, later ones wait behind
 * it, and the last is the workout's ending. Every change is stored on the device first.
 *
 * Windows share the stored copy: each takes it over (`follow`) before a change and after every wait. Both may then
 * send the same command, which the server knows by its request id.
 */
export abstract class WorkoutDelivery {
  visibility: RecordingVisibility = RecordingVisibility.Inherit
  /** The working copy, with the edits that the server has not seen yet. */
  session: WorkoutSession | null = null
  /** The command that travels, or waits for its retry. */
  pending: WorkoutSessionAppCommand | null = null
  pendingView: WorkoutSession | null = null
  queued: readonly QueuedUpdate[] = []
  /** How the person has ended the workout. What was tapped before goes out first. */
  ending: WorkoutEnding | null = null
  /** The server's last answer. */
  acknowledged: WorkoutSession | null = null
  busy = false
  error = ''
  errorCode: WorkoutSessionErrorCode | null = null
  conflict = false
  /** A start, finish or discard did not get through, without having been refused. */
  failed = false
  restByExercise: Readonly<Record<string, number>> = {}
  soundEnabled = true
  movementHidden = false
  guideCollapsed = false
  dragHintSeen = false
  repSeconds: Readonly<Record<string, number>> = {}
  timedSet: TimedSet | null = null
  activeExerciseKey: string | null = null
  /** The server's clock minus the device's. */
  clockOffset = 0
  /** The workout that this device has finished or discarded, until a screen has dealt with that. */
  ended: WorkoutSession | null = null

  protected disposed = false
  /** The delivery that is under way. */
  protected running: Promise<boolean> | null = null
  protected readonly shared: SharedWorkout
  private saveTimer: ReturnType<typeof setTimeout> | undefined
  private retryTimer: ReturnType<typeof setTimeout> | undefined
  private retries = 0
  private rebased = false
  private rebasing = false
  private takeovers = 0
  private storesLater = false

  constructor(
    readonly repository: WorkoutPort,
    storage: DeviceStorage | undefined,
    readonly storageKey: string,
    protected readonly uuid: () => string,
  ) {
    this.shared = shallowReactive(new SharedWorkout(storage, storageKey))
  }

  abstract get editingBlocked(): boolean
  /** Gives last time's values to the exercises that `earlier` did not have yet. */
  abstract prefillPreviousSets(earlier: WorkoutSession | null): boolean

  get storageUnavailable(): boolean {
    return this.shared.unavailable
  }

  get unsynced(): boolean {
    return this.pending !== null || this.queued.length > 0
  }

  /** The person has finished the workout, and the server has yet to hear of that. */
  get finishing(): AskedFinish | null {
    return unheardFinish(this.ending)
  }

  /** The person has discarded the workout, and the server has yet to hear of that. */
  get discardPending(): boolean {
    return this.ending?.action === 'discard'
  }

  protected get isCalledOff(): boolean {
    return this.ending?.action === 'call_off'
  }

  /** The working copy has completed sets or clock time that the server has not confirmed. */
  get hasUnsentWork(): boolean {
    return this.session !== null && isLiveWorkout(this.session) && holdsUnsentWork(this.session, this.acknowledged)
  }

  /** The server still has the skips of a finish that did not come. */
  protected get hasUntoldSkips(): boolean {
    const told = new Map(this.acknowledged?.exercises.map(({ key, skipped }) => [key, skipped]))
    return this.session?.exercises.some(({ key, skipped }) => !skipped && told.get(key)) ?? false
  }

  /** Only the page that asked for it waits for this start. One that carries work goes out whatever becomes of the page. */
  protected get isMereStart(): boolean {
    return this.pending?.action === 'start' && !this.hasUnsentWork
  }

  protected get hasScheduledSave(): boolean {
    return this.saveTimer !== undefined
  }

  private get hasToSend(): boolean {
    return this.pending !== null || isUnheard(this.ending)
  }

  // Storing

  /** Takes over what another window has stored since this one last read or wrote. True when there was something. */
  follow(): boolean {
    if (this.disposed || !this.shared.hasNews) return false
    // A set timer stays with the window that runs it: a second one would find it interrupted, and end it.
    const { session, timedSet: _, ...stored } = this.shared.read()
    if (!session && !stored.pending && this.hasUnsentWork) return false
    if (stored.pending || !jsonEqual(versionOf(stored.acknowledged), versionOf(this.acknowledged))) this.clearFailures()
    Object.assign(this, stored, stored.pending ? {} : { pendingView: null, queued: [] })
    this.takeovers += 1
    this.show(session)
    if (this.timedSet && !targetOfTimer(this.timedSet, session)) this.timedSet = null
    // The other window may be closed before it gets its command through.
    if (this.pending && !this.isMereStart && this.retryTimer === undefined) this.retryIn(firstRetryDelay)
    return true
  }

  /** To be asked after a wait: has another window changed what was read before it? */
  protected watchOtherWindows(): () => boolean {
    const before = this.takeovers
    return () => this.follow() || this.takeovers !== before
  }

  persist(): void {
    if (!this.disposed && !this.storesLater) this.shared.write(this)
  }

  /** Makes several changes and stores them in one go: at each tap the whole workout is written. */
  together<Result>(changes: () => Result): Result {
    this.storesLater = true
    try {
      return changes()
    } finally {
      this.storesLater = false
      this.persist()
    }
  }

  dispose(): void {
    this.disposed = true
    this.cancelSave()
    this.cancelRetry()
  }

  protected show(session: WorkoutSession | null): void {
    this.session = session && sharingUnchanged(this.session, session)
  }

  protected acknowledge(session: WorkoutSession | null): void {
    this.acknowledged = session
    if (session) this.updateClock(session)
  }

  protected dropCommands(): void {
    this.pending = null
    this.pendingView = null
    this.queued = []
  }

  protected clearFailures(): void {
    this.error = ''
    this.errorCode = null
    this.failed = false
    this.conflict = false
  }

  // Clocks

  serverNow(now = Date.now()): number {
    return now + this.clockOffset
  }

  updateClock({ serverTime }: Partial<Pick<WorkoutSession, 'serverTime'>>): void {
    if (serverTime) this.clockOffset = Date.parse(serverTime) - Date.now()
  }

  protected activityChange(
    exerciseKey: string,
    running: boolean,
    at = this.serverNow(),
  ): WorkoutUpdateCommand['activity'] {
    const clock = this.session?.exercises.find(({ key }) => key === exerciseKey)?.activity
    // A slow answer sets the estimate of the server's time back, and a change before the last one would be refused.
    const earliest = this.session && earliestClockChange(this.session, clock)
    return { exerciseKey, running, at: instantOf(Math.max(at, earliest ? Date.parse(earliest) : 0)) }
  }

  // Saving

  /** True when the update was delivered at once. */
  async save(completion?: UpdateEvents['completion']): Promise<boolean> {
    this.follow()
    return this.editingBlocked ? false : this.commit(completion)
  }

  saveSoon(delay = saveDelay): void {
    this.cancelSave()
    if (!this.disposed) this.saveTimer = setTimeout(() => void this.flush(), delay)
  }

  async flush(): Promise<boolean> {
    if (this.saveTimer === undefined) return true
    this.cancelSave()
    return this.save()
  }

  private cancelSave(): void {
    clearTimeout(this.saveTimer)
    this.saveTimer = undefined
  }

  async commit(
    completion?: UpdateEvents['completion'],
    activity?: UpdateEvents['activity'],
    recording?: UpdateEvents['recording'],
  ): Promise<boolean> {
    this.cancelSave()
    this.follow()
    const waits = this.pending !== null
    // While the server's copy is read, or stands against this one, nothing may be built on either.
    if (this.conflict || (this.busy && !waits)) return false
    return this.enqueue({ completion, activity, recording }) && !waits && this.dispatch()
  }

  /** Puts the whole working copy behind what waits. The rules may refuse it: then they throw, and nothing has changed. */
  private enqueue({ completion, activity, recording }: UpdateEvents = {}): boolean {
    const { session: working, acknowledged, pending } = this
    if (!working || !isLiveWorkout(working)) return false
    const now = instantOf(this.serverNow())
    const { session, updates } = clockCatchUp(working, (!pending && acknowledged) || working, now, this.uuid)
    if (!isLiveWorkout(session)) return false
    const events = { completion: completion && { ...completion, at: now }, activity, recording }
    // A lone exercise pauses its workout by its clock. Once it has company, nothing else would end that pause.
    const goesOn = session.exercises.length > 1 && (completion || activity?.running)
    // The working copy keeps what a finish leaves out, since the workout may yet go on.
    const leftOut = this.finishing?.leftOut ?? []
    const told = withSkips(goesOn ? { ...session, status: WorkoutStatus.Active } : session, leftOut, true)
    const command = updateCommand(told, this.uuid(), events)
    const view = sharingUnchanged(working, applyWorkoutUpdate(session, command, now))
    // Should the workout go on after all, the merge with the answer takes these for edits, and the next update tells them.
    this.session = withSkips(view, leftOut, false)
    if (completion || activity?.running) this.forgetRefusedFinish()
    const [first, ...behind] = [...updates, { command, view }]
    if (pending || !first) this.queued = enqueued(this.queued, { command, view })
    else {
      this.pending = first.command
      this.pendingView = first.view
      this.queued = behind
    }
    this.persist()
    return true
  }

  async send(command: WorkoutSessionAppCommand): Promise<boolean> {
    this.follow()
    if (this.busy || this.pending || this.conflict) return false
    this.dropCommands()
    this.pending = jsonClone(command)
    this.persist()
    return this.dispatch()
  }

  protected addressed({ sessionId, version }: WorkoutSession, requestId = this.uuid()) {
    return { requestId, sessionId, expectedVersion: version }
  }

  retry(): Promise<boolean> {
    return this.dispatch()
  }

  async dispatch(): Promise<boolean> {
    this.follow()
    if (!this.hasToSend || this.busy || this.conflict || this.disposed) return false
    this.cancelRetry()
    const chain = this.deliver().then((delivered) => (this.rebased ? this.sendRebased() : delivered))
    this.running = chain
    try {
      return await chain
    } finally {
      if (this.running === chain) this.running = null
    }
  }

  private async deliver(): Promise<boolean> {
    const before = this.acknowledged
    this.busy = true
    this.error = ''
    this.errorCode = null
    let command = this.pending
    try {
      await this.settleCalledOff()
      for (command = this.nextCommand(); command && !this.disposed; command = this.nextCommand()) {
        const answer = this.decorated(await this.repository.execute(command))
        if (this.isStillPending(command)) this.accept(command, answer)
        if (command.action === 'finish' || command.action === 'discard') this.ended = answer
        if (this.pending) this.persist()
      }
      if (this.isCalledOff) this.retryIn(0)
      if (this.prefillPreviousSets(before) || (!this.finishing && this.hasUntoldSkips)) this.saveSoon(0)
      if (this.timedSet && !targetOfTimer(this.timedSet, this.session)) this.timedSet = null
      this.retries = 0
      this.clearFailures()
      return !this.pending
    } catch (error) {
      await this.recover(command, error)
      return false
    } finally {
      // A rebased copy is stored with the update that carries it, so that it is never found without one.
      if (!this.rebased) this.persist()
      this.busy = false
    }
  }

  /** With an empty queue, it is the ending's turn. */
  private nextCommand(): WorkoutSessionAppCommand | null {
    const { session, finishing } = this
    // A finish that did not get through gives way to a discard.
    if (this.pending?.action === 'finish' && this.discardPending) this.dropCommands()
    if (this.pending || this.rebased || !session || !isLiveWorkout(session)) return this.pending
    if (finishing && !finishing.isTold) this.tellBeforeFinish(finishing)
    else if (finishing) {
      const { leftOut: _1, isTold: _2, ...finish } = finishing
      this.pending = jsonClone({ ...this.addressed(session), ...finish })
    } else if (this.discardPending) this.pending = { ...this.addressed(session), action: 'discard' }
    if (this.pending) this.persist()
    return this.pending
  }

  /** What the record is made of: every edit, and where the clock stood at the press. */
  protected tellBeforeFinish(finishing: AskedFinish): void {
    const clocked = this.session && runningActivity(this.session)
    if (clocked) this.enqueue({ activity: this.activityChange(clocked.key, false, Date.parse(finishing.at)) })
    this.enqueue()
    this.ending = { ...finishing, isTold: true }
  }

  /** False once another window has dealt with the command. */
  private isStillPending(command: WorkoutSessionAppCommand | null): boolean {
    this.follow()
    return this.pending?.requestId === command?.requestId
  }

  private decorated(answer: WorkoutAnswer): WorkoutSession {
    const known = this.session ?? this.acknowledged
    return {
      ...answer,
      definitions: answer.definitions ?? known?.definitions ?? [],
      previous: answer.previous ?? known?.previous ?? [],
      bests: answer.bests ?? known?.bests ?? [],
      scales: answer.scales ?? known?.scales ?? [],
    }
  }

  private accept({ action }: WorkoutSessionAppCommand, answer: WorkoutSession): void {
    const { pendingView: sent, session } = this
    if (action === 'start') this.visibility = RecordingVisibility.Inherit
    if (action === 'start' && session && this.hasUnsentWork) {
      this.show(withCarriedWork({ ...answer, exercises: [] }, session))
      this.rebased = true
    } else this.show(action === 'update' && sent && session ? mergeSession(sent, session, answer) : answer)
    if (!isLiveWorkout(answer)) this.ending = null
    this.acknowledge(answer)
    const [next, ...waiting] = sent ? this.queued.map((entry) => foldedOnto(entry, sent, answer)) : this.queued
    this.pending = next ? { ...next.command, expectedVersion: answer.version } : null
    this.pendingView = next?.view ?? null
    this.queued = waiting
  }

  private async recover(command: WorkoutSessionAppCommand | null, error: unknown): Promise<void> {
    if (!this.isStillPending(command) || !(error instanceof WorkoutSessionError)) return this.retryLater()
    const isOutdated = error.code === WorkoutSessionErrorCode.WorkoutVersionConflict
    if (isOutdated && !this.rebasing) {
      try {
        if (command?.action === 'discard' && (await this.isGone(command))) return
        this.rebased = await this.rebase(command)
      } catch {
        this.follow()
        // The signal went before the newer version could be read. The retry is refused again and rebases then.
        return this.retryLater()
      }
      if (this.rebased) return
      if (!this.isStillPending(command)) return this.retryLater()
    } else if (isOutdated && this.hasUnsentWork) {
      // Overtaken twice in a row, which is no reason to stop someone between two sets.
      return this.retryLater()
    }
    this.error = error.message
    this.errorCode = error.code
    // An earlier try may have found no connection.
    this.failed = false
    this.conflict = isOutdated
    const { session, acknowledged } = this
    // Whoever discards has given the unsent work up: it must not come back with the reload.
    if (this.discardPending && isOutdated) this.show(acknowledged)
    else if (command?.action === 'update' && !isOutdated && session && acknowledged && this.queued.length === 0) {
      this.show(withoutRefusedTap(session, acknowledged, command, this.serverNow()))
    }
    this.dropCommands()
    this.takeEndingBack()
  }

  /** Another device has ended the workout already. */
  private async isGone(discard: WorkoutSessionAppCommand): Promise<boolean> {
    const remote = await this.repository.read(discard.sessionId)
    if (!remote || isLiveWorkout(remote) || !this.isStillPending(discard)) return false
    this.accept(discard, remote)
    this.ended = remote
    return true
  }

  /** The workout goes on. */
  protected takeEndingBack(): void {
    const { finishing } = this
    if (finishing) this.ending = { ...finishing, isTold: false, isRefused: true }
    else if (this.discardPending) this.ending = null
  }

  /** Its time is no longer the workout's end. */
  protected forgetRefusedFinish(): void {
    if (!isUnheard(this.ending)) this.ending = null
  }

  protected retryLater(): void {
    if (this.hasToSend) this.retryIn(Math.min(longestRetryDelay, firstRetryDelay * 2 ** this.retries++))
  }

  private retryIn(delay: number): void {
    this.cancelRetry()
    if (this.disposed) return
    this.retryTimer = setTimeout(() => {
      this.cancelRetry()
      if (this.busy) this.retryIn(delay)
      else void this.dispatch()
    }, delay)
  }

  protected cancelRetry(): void {
    clearTimeout(this.retryTimer)
    this.retryTimer = undefined
  }

  /** Merges the working copy onto the server's newer session. A clock's start or stop is merged only when asked to. */
  private async rebase(refused: WorkoutSessionAppCommand | null): Promise<boolean> {
    const isMergeable = () =>
      [this.pending, ...this.queued.map(({ command }) => command)].every(
        (command) => command?.action === 'update' && !command.activity,
      )
    if (!this.session || !isMergeable()) return false
    const remote = await this.repository.read(this.session.sessionId)
    if (!this.isStillPending(refused)) return false
    const { session, acknowledged } = this
    if (!acknowledged || remote?.sessionId !== session.sessionId || !isLiveWorkout(remote) || !isMergeable())
      return false
    this.show(mergeDevices(acknowledged, session, remote, this.uuid))
    this.acknowledge(remote)
    this.dropCommands()
    return true
  }

  private async sendRebased(): Promise<boolean> {
    this.rebased = false
    this.rebasing = true
    try {
      return await this.commit()
    } finally {
      this.rebasing = false
    }
  }

  // Starts that were called off

  protected callOff(): void {
    // While an earlier one waits to be settled, nothing was sent.
    if (this.pending && !this.isCalledOff) this.ending = { action: 'call_off', sessionId: this.pending.sessionId }
    this.dropCommands()
  }

  protected async settleCalledOff(): Promise<void> {
    const { ending } = this
    if (ending?.action !== 'call_off') return
    const begun = await this.repository.read(ending.sessionId)
    // Somebody may have found it on another device, and train with it.
    if (begun && isLiveWorkout(begun) && !holdsUnsentWork(begun, null))
      await this.repository.execute({ ...this.addressed(begun), action: 'discard' }).catch(ignoreRefusal)
    if (jsonEqual(this.ending, ending)) this.ending = null
  }
}
