import { shallowReactive } from 'vue'
import type { ActivityDetails } from '@/contract/endurance/activityDetail'
import { EntryKind, FieldScope, type FieldValue } from '@/contract/exercises/exerciseFields'
import { RecordingVisibility } from '@/contract/social/social'
import type { GuidedSessionRequest } from '@/contract/workouts/guidedSession'
import { GuidedSessionError } from '@/contract/workouts/refusals'
import type { ExerciseDefinition } from '@/contract/exercises/exerciseDefinition'
import type { RoutineCatalogue } from '@/contract/workouts/routinePage'
import { copySession } from '@/contract/workouts/sessionCopy'
import { earliestClockChange } from '@/contract/workouts/workoutClocks'
import type {
  WorkoutMutation,
  WorkoutSessionAppCommand,
  WorkoutStartSource,
  WorkoutUpdateCommand,
} from '@/contract/workouts/workoutCommand'
import { definitionOf, isLiveWorkout, isSameChoice, runningActivity } from '@/contract/workouts/workoutParts'
import { restReference, restSecondsAfterSet } from '@/contract/workouts/workoutRest'
import { applyWorkoutUpdate } from '@/contract/workouts/workoutRules'
import type {
  WorkoutAnswer,
  WorkoutExercise,
  WorkoutExerciseDefinition,
  WorkoutSession,
} from '@/contract/workouts/workoutSession'
import { WorkoutSessionError, WorkoutSessionErrorCode } from '@/contract/workouts/workoutSessionError'
import { WorkoutStatus } from '@/contract/workouts/workoutStatus'
import {
  hasRepsOrLoadField,
  prefillFromPreviousSets,
  withWeightedPullUpWeight,
} from '@/features/recording/fields/previousSets'
import type { DeviceStorage } from '@/foundation/storage/deviceStorage'
import { jsonClone, jsonEqual } from '@/foundation/storage/json'
import { isValidRepSeconds, repSecondsOrDefault } from '../timers/repPace'
import { restoreTimedSet, targetOfTimer, type TimedSet, timedSetValues } from '../timers/timedSet'
import { clockCatchUp } from './clockCatchUp'
import { SharedWorkout } from './sharedWorkout'
import type { AskedFinish, DeviceChoices, FinishCommand } from './storedWorkout'
import { holdsUnsentWork, sourceFor, unsentExercises, withCarriedWork, withoutRefusedTap } from './unsentWork'
import { enqueued, foldedOnto, type QueuedUpdate, updateCommand } from './updateQueue'
import { mergeDevices, mergeSession, sharingUnchanged } from './workoutMerge'

export interface WorkoutPort {
  /** Without an id, the workout that runs now. */
  read(sessionId?: string): Promise<WorkoutSession | null>
  execute(command: WorkoutSessionAppCommand): Promise<WorkoutAnswer>
  loadCatalogue(): Promise<RoutineCatalogue>
  /** From the catalogue that the device holds. */
  exercise?(exerciseCode: string): ExerciseDefinition | undefined
}

/** The clock of a phone recording, in the device's milliseconds. */
export interface RecordingClock {
  elapsedMilliseconds: number
  runningSince: number | null
  stoppedAt: number | null
}

export type RecordingResult =
  { guide: NonNullable<WorkoutExercise['guide']> } | { values: FieldValue[]; completedAt: string }

type Completion = WorkoutUpdateCommand['completion']

const saveDelay = 1200
const firstRetryDelay = 2000
const longestRetryDelay = 30_000

const messageOf = (error: unknown) => (error instanceof Error ? error.message : String(error))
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
const instantOf = (milliseconds: number) => new Date(milliseconds).toISOString()
function ignoreRefusal(error: unknown): void {
  if (!(error instanceof WorkoutSessionError)) throw error
}

/**
 * One account's live workout. Every change is made on the working copy and stored on the device first; one command
 * travels at a time, and later ones wait behind it. The fields are observed, their contents are not: a session is
 * replaced, never changed in place.
 *
 * Windows share the stored copy: each takes it over (`follow`) before a change and after every wait. Both may then
 * send the same command, which the server knows by its request id.
 */
class Controller {
  visibility: RecordingVisibility = RecordingVisibility.Inherit
  /** The working copy, with the edits that the server has not seen yet. */
  session: WorkoutSession | null = null
  /** The command that travels, or waits for its retry. */
  pending: WorkoutSessionAppCommand | null = null
  pendingView: WorkoutSession | null = null
  queued: readonly QueuedUpdate[] = []
  /** The server's last answer. */
  acknowledged: WorkoutSession | null = null
  busy = false
  closing = false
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
  /** The person has given the workout up. What was tapped before goes out first, also after a restart. */
  discardPending = false
  /** The person has finished the workout, at that time. It goes out like a discard. */
  finishing: AskedFinish | null = null
  /** The workouts of starts that were called off. They may have begun all the same, and must not run on unseen. */
  calledOff: readonly string[] = []
  timedSet: TimedSet | null = null
  activeExerciseKey: string | null = null
  /** The server's clock minus the device's. */
  clockOffset = 0
  /** The workout that this device has finished or discarded, until a screen has dealt with that. */
  ended: WorkoutSession | null = null

  private saveTimer: ReturnType<typeof setTimeout> | undefined
  private retryTimer: ReturnType<typeof setTimeout> | undefined
  private retries = 0
  private running: Promise<boolean> | null = null
  private rebased = false
  private rebasing = false
  private loading: Promise<void> | null = null
  /** When a finish was asked for that the server has refused. Unless the person trains on, the workout ended then. */
  private refusedFinish: string | undefined
  private takeovers = 0
  private disposed = false
  private storesLater = false
  private readonly shared: SharedWorkout

  constructor(
    readonly repository: WorkoutPort,
    storage: DeviceStorage | undefined,
    readonly storageKey: string,
    private readonly uuid: () => string,
  ) {
    this.shared = shallowReactive(new SharedWorkout(storage, storageKey))
  }

  get storageUnavailable(): boolean {
    return this.shared.unavailable
  }

  get editingBlocked(): boolean {
    if (this.closing || this.discardPending || this.finishing || this.conflict) return true
    return this.pending ? this.pending.action !== 'update' : this.busy
  }

  get unsynced(): boolean {
    return this.pending !== null || this.queued.length > 0
  }

  get idle(): boolean {
    return !(this.busy || this.unsynced || this.closing || this.discardPending || this.finishing || this.conflict)
  }

  /** Only the page that asked for it waits for this start. One that carries work goes out whatever becomes of the page. */
  private get isMereStart(): boolean {
    return this.pending?.action === 'start' && !this.hasUnsentWork
  }

  /** The working copy has completed sets or clock time that the server has not confirmed. */
  get hasUnsentWork(): boolean {
    return this.session !== null && isLiveWorkout(this.session) && holdsUnsentWork(this.session, this.acknowledged)
  }

  /** The server still has the skips of a finish that did not come. */
  private get hasUntoldSkips(): boolean {
    const told = new Map(this.acknowledged?.exercises.map(({ key, skipped }) => [key, skipped]))
    return this.session?.exercises.some(({ key, skipped }) => !skipped && told.get(key)) ?? false
  }

  get canSaveSeparately(): boolean {
    return this.session?.source.kind === 'plan' && this.errorCode === WorkoutSessionErrorCode.WorkoutPlanConflict
  }

  // Opening and storing

  open(): Promise<void> {
    const isWrittenElsewhere = this.idle && this.saveTimer === undefined && this.shared.isChangedElsewhere
    const hasNothing = this.error !== '' && !this.session && !this.pending && !this.busy
    if (!this.loading || isWrittenElsewhere || hasNothing) this.loading = this.load()
    return this.loading
  }

  async load(): Promise<void> {
    const { timedSet, ...stored } = this.shared.read()
    const kept = stored.session
    Object.assign(this, stored, stored.pending ? {} : { pendingView: null, queued: [] })
    this.timedSet = restoreTimedSet(timedSet, kept)
    this.clearFailures()
    if (this.isMereStart) this.callOff()
    if (this.pending) return

    const unfinished = kept && isLiveWorkout(kept) ? kept : null
    const isOvertaken = this.watchOtherWindows()
    this.session = unfinished
    this.busy = true
    try {
      await this.discardCalledOff()
      const current = await this.repository.read()
      if (isOvertaken()) return
      if (!unfinished) this.show(current)
      else if (current?.sessionId === unfinished.sessionId && current.version === unfinished.version) {
        const { exercises, rest, notes, title, occurredAt } = unfinished
        this.show({ ...current, exercises, rest, notes, title, occurredAt })
      } else this.conflict = true
      // In a conflict, only the copy that the edits started from can tell which sets are unsent.
      if (this.conflict) this.updateClock(current ?? {})
      else this.acknowledge(current)
      if (this.session?.sessionId !== kept?.sessionId) this.visibility = RecordingVisibility.Inherit
      this.timedSet = restoreTimedSet(timedSet, this.session)
      if (this.prefillPreviousSets(kept) || this.hasUnsentWork) this.saveSoon()
      this.persist()
    } catch (error) {
      if (!isOvertaken()) this.session = kept
      this.error = messageOf(error)
      this.retryLater()
    } finally {
      this.busy = false
    }
    await this.end()
  }

  /**
   * Gives up the working copy for the server's, all but its unsent work. In a conflict that takes `force`, and the copy
   * is kept as a backup.
   */
  async reload(force = false): Promise<void> {
    if (this.follow() || (this.conflict && !force)) return
    const { session, acknowledged } = this
    // A start that met a workout of another device leaves an ended one here, which is not the one to come back to.
    const own = session && isLiveWorkout(session) ? session : null
    let unsent: WorkoutSession | null = null
    let saved: WorkoutSession | null
    const isOvertaken = this.watchOtherWindows()
    this.busy = true
    try {
      saved = await this.repository.read(own?.sessionId)
      if (own && !(saved && isLiveWorkout(saved))) {
        const exercises = unsentExercises(own, [acknowledged, saved], this.uuid)
        if (exercises.length > 0) unsent = { ...own, exercises, rest: null }
      }
      if (unsent) saved = await this.repository.read()
    } catch (error) {
      this.error = messageOf(error)
      return
    } finally {
      this.busy = false
    }
    if (isOvertaken()) return
    if (this.conflict && session) this.shared.backUp(this)
    this.timedSet = null
    this.dropCommands()
    this.clearFailures()
    await (unsent ? this.carryOn(unsent, saved) : this.resumeFrom(saved))
  }

  private async resumeFrom(saved: WorkoutSession | null): Promise<void> {
    const { session, acknowledged } = this
    const merges =
      (this.hasUnsentWork || this.hasUntoldSkips) && session && acknowledged && saved && isLiveWorkout(saved)
    this.show(merges ? mergeDevices(acknowledged, session, saved, this.uuid) : saved)
    this.acknowledge(saved)
    if (merges) await this.commit()
    else this.persist()
  }

  /** The workout has ended elsewhere: what it never got joins the one that runs now, or becomes a new one. */
  private async carryOn(unsent: WorkoutSession, current: WorkoutSession | null): Promise<void> {
    this.show(current ? withCarriedWork(current, unsent) : unsent)
    if (current) this.acknowledge(current)
    await (current ? this.commit() : this.startWorkout(sourceFor(unsent)))
  }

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
  private watchOtherWindows(): () => boolean {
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

  private show(session: WorkoutSession | null): void {
    this.session = session && sharingUnchanged(this.session, session)
  }

  private acknowledge(session: WorkoutSession | null): void {
    this.acknowledged = session
    if (session) this.updateClock(session)
  }

  private dropCommands(): void {
    this.pending = null
    this.pendingView = null
    this.queued = []
  }

  /** For a failure beside the commands, such as that of the catalogue. */
  setFailed(failed: boolean): void {
    this.failed = failed
  }

  private clearFailures(): void {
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

  remainingRest(now = Date.now()): number {
    const { session } = this
    if (!session?.rest) return 0
    return Math.max(
      0,
      Math.ceil((Date.parse(session.rest.endsAt) - restReference(session, this.serverNow(now))) / 1000),
    )
  }

  // Editing

  /** Lets `change` work on a copy, which becomes the working copy and is stored. It goes out with the next update. */
  edit<Result>(change: (session: WorkoutSession) => Result): Result | undefined {
    this.follow()
    if (!this.session || !isLiveWorkout(this.session)) return undefined
    const copy = copySession(this.session)
    const result = change(copy)
    this.show(copy)
    this.persist()
    return result
  }

  /** Stores one of the device's own choices. */
  remember(choice: Partial<DeviceChoices & Pick<Controller, 'timedSet' | 'discardPending' | 'finishing'>>): void {
    this.follow()
    Object.assign(this, choice)
    this.persist()
  }

  setVisibility(visibility: RecordingVisibility): void {
    this.follow()
    if (this.editingBlocked) return
    this.visibility = visibility
    this.persist()
  }

  repetitionSeconds(definition: WorkoutExerciseDefinition): number {
    return this.repSeconds[definition.exerciseCode] ?? repSecondsOrDefault(definition)
  }

  setRepetitionSeconds(exerciseCode: string, seconds: number): void {
    if (isValidRepSeconds(seconds)) this.remember({ repSeconds: { ...this.repSeconds, [exerciseCode]: seconds } })
  }

  async completeSet(exerciseKey: string, setKey: string): Promise<boolean> {
    this.follow()
    const { session } = this
    if (!session || this.editingBlocked) return false
    const exercise = session.exercises.find(({ key }) => key === exerciseKey)
    const set = exercise?.sets.find(({ key }) => key === setKey)
    const entryKind = (exercise && definitionOf(session, exercise)?.entryKind) ?? EntryKind.Observation
    const chosenRest = exercise && this.restByExercise[exercise.exerciseCode]
    const restSeconds = restSecondsAfterSet(session, { exerciseKey, setKey }, entryKind, chosenRest)
    if (exercise && set?.completedAt === null) {
      this.setValues(exerciseKey, setKey, withWeightedPullUpWeight(exercise.exerciseCode, set.values))
    }
    return this.save({ exerciseKey, setKey, restSeconds })
  }

  async completeTimedSet(seconds: number): Promise<boolean> {
    this.follow()
    const timer = this.timedSet
    const target = timer && targetOfTimer(timer, this.session)
    const values = target && timedSetValues(timer, target, seconds)
    if (!timer || !values || this.editingBlocked) return false
    this.setValues(timer.exerciseKey, timer.setKey, values)
    this.timedSet = null
    return this.completeSet(timer.exerciseKey, timer.setKey)
  }

  private setValues(exerciseKey: string, setKey: string, values: FieldValue[]): void {
    const setOf = (session: WorkoutSession | null) =>
      session?.exercises.find(({ key }) => key === exerciseKey)?.sets.find(({ key }) => key === setKey)
    if (setOf(this.session)?.values !== values) this.edit((session) => Object.assign(setOf(session) ?? {}, { values }))
  }

  /** `at` is the server's time. */
  async setActivityRunning(exerciseKey: string, running: boolean, at?: number): Promise<boolean> {
    this.follow()
    if (this.editingBlocked || this.timedSet) return false
    return this.commit(undefined, this.activityChange(exerciseKey, running, at))
  }

  private activityChange(
    exerciseKey: string,
    running: boolean,
    at = this.serverNow(),
  ): WorkoutUpdateCommand['activity'] {
    const clock = this.session?.exercises.find(({ key }) => key === exerciseKey)?.activity
    // A slow answer sets the estimate of the server's time back, and a change before the last one would be refused.
    const earliest = this.session && earliestClockChange(this.session, clock)
    return { exerciseKey, running, at: instantOf(Math.max(at, earliest ? Date.parse(earliest) : 0)) }
  }

  async setRecordingClock(exerciseKey: string, clock: RecordingClock | null): Promise<boolean> {
    // Behind a finish that waits for its retry, an update would meet a workout that has ended.
    if (this.conflict || this.closing || this.finishing) return false
    if (!clock && this.session?.exercises.find(({ key }) => key === exerciseKey)?.recording !== undefined) return true
    const onServer = (time: number | null) => (time === null ? null : instantOf(this.serverNow(time)))
    return this.commit(undefined, undefined, {
      exerciseKey,
      clock: clock && {
        elapsedMilliseconds: clock.elapsedMilliseconds,
        runningSince: onServer(clock.runningSince),
        stoppedAt: onServer(clock.stoppedAt),
      },
    })
  }

  /** Gives last time's values to the exercises that `earlier` did not have yet. */
  prefillPreviousSets(earlier: WorkoutSession | null): boolean {
    if (!this.session || !isLiveWorkout(this.session)) return false
    const session = copySession(this.session)
    const known = earlier?.sessionId === session.sessionId ? earlier.exercises : []
    const filled = session.exercises.filter((exercise) => {
      if (exercise.skipped || known.some((old) => old.key === exercise.key && isSameChoice(old, exercise))) return false
      const definition = definitionOf(session, exercise)
      if (definition?.entryKind !== EntryKind.Set) return false
      const codes = definition.fields
        .filter(({ scope }) => scope === FieldScope.Entry)
        .map(({ fieldCode }) => fieldCode)
      const previous = session.previous.find((entry) => isSameChoice(entry, exercise))
      return previous && hasRepsOrLoadField(codes) && prefillFromPreviousSets(exercise.sets, previous.sets)
    })
    if (filled.length > 0) this.show(session)
    return filled.length > 0
  }

  // Saving

  /** True when the update was delivered at once. */
  async save(completion?: Completion): Promise<boolean> {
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
    completion?: Completion,
    activity?: WorkoutUpdateCommand['activity'],
    recording?: WorkoutUpdateCommand['recording'],
  ): Promise<boolean> {
    this.cancelSave()
    this.follow()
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
    if (completion || activity?.running) this.refusedFinish = undefined
    const [first, ...behind] = [...updates, { command, view }]
    if (!pending && first) return this.send(first.command, first.view, behind)
    this.queued = enqueued(this.queued, { command, view })
    this.persist()
    return false
  }

  async send(
    command: WorkoutSessionAppCommand,
    view: WorkoutSession | null = null,
    behind: readonly QueuedUpdate[] = [],
  ): Promise<boolean> {
    this.follow()
    if (this.busy || this.pending || this.conflict) return false
    this.pending = jsonClone(command)
    this.pendingView = view
    this.queued = behind
    this.persist()
    return this.dispatch()
  }

  retry(): Promise<boolean> {
    return this.isToEnd ? this.end() : this.dispatch()
  }

  async dispatch(): Promise<boolean> {
    this.follow()
    if (!(this.pending || this.calledOff[0]) || this.busy || this.conflict || this.disposed) return false
    this.cancelRetry()
    const chain = this.deliver().then((delivered) => (this.rebased ? this.sendRebased() : delivered))
    this.running = chain
    let delivered = false
    try {
      delivered = await chain
    } finally {
      if (this.running === chain) this.running = null
    }
    return this.isToEnd ? this.end() : delivered
  }

  private async deliver(): Promise<boolean> {
    const before = this.acknowledged
    this.busy = true
    this.error = ''
    this.errorCode = null
    let command = this.pending
    try {
      await this.discardCalledOff()
      for (; command && !this.disposed; command = this.pending) {
        const answer = this.decorated(await this.repository.execute(command))
        if (this.isStillPending(command)) this.accept(command, answer)
        if (command.action === 'finish' || command.action === 'discard') this.ended = answer
        if (this.pending) this.persist()
      }
      if (this.calledOff[0]) this.retryIn(0)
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
    if (!isLiveWorkout(answer)) {
      this.discardPending = false
      this.finishing = null
      this.refusedFinish = undefined
    }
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
    this.conflict = isOutdated
    const { session, acknowledged } = this
    // Whoever discards has given the unsent work up: it must not come back with the reload.
    if (this.discardPending && isOutdated) this.show(acknowledged)
    else if (command?.action === 'update' && !isOutdated && session && acknowledged && this.queued.length === 0) {
      this.show(withoutRefusedTap(session, acknowledged, command, this.serverNow()))
    }
    this.dropCommands()
    this.takeEndBack()
  }

  private retryLater(): void {
    if (this.pending || this.calledOff[0])
      this.retryIn(Math.min(longestRetryDelay, firstRetryDelay * 2 ** this.retries++))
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

  private cancelRetry(): void {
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

  // Starting and ending

  async start(source: WorkoutStartSource): Promise<boolean> {
    this.soundEnabled = true
    const sessionId = this.uuid()
    const isSent = await this.send({ action: 'start', requestId: this.uuid(), sessionId, source })
    return isSent && !this.calledOff.includes(sessionId)
  }

  async startWorkout(source: WorkoutStartSource): Promise<boolean> {
    this.failed = false
    const started = await this.start(source)
    if (!started && !this.errorCode && !this.calledOff[0]) this.failed = true
    return started
  }

  /** Gives up a start that has not been answered. Should it get through all the same, its workout is discarded. */
  cancelStart(): void {
    this.follow()
    if (!this.isMereStart) return
    this.cancelRetry()
    this.callOff()
    this.clearFailures()
    if (this.session && !isLiveWorkout(this.session)) this.show(null)
    this.persist()
    void this.dispatch()
  }

  private callOff(): void {
    if (this.pending) this.calledOff = [...this.calledOff, this.pending.sessionId]
    this.dropCommands()
  }

  private async discardCalledOff(): Promise<void> {
    for (const sessionId of this.calledOff) {
      const begun = await this.repository.read(sessionId)
      // Somebody may have found it on another device, and train with it.
      if (begun && isLiveWorkout(begun) && !holdsUnsentWork(begun, null))
        await this.repository.execute({ ...this.addressed(begun), action: 'discard' }).catch(ignoreRefusal)
      this.calledOff = this.calledOff.filter((each) => each !== sessionId)
    }
  }

  async close(
    kind: 'finish' | 'discard',
    detachPlan = false,
    endurance?: FinishCommand['endurance'],
    visibility?: RecordingVisibility,
    leftOut: readonly string[] = [],
  ): Promise<boolean> {
    this.follow()
    if (!this.session || this.conflict || this.closing) return false
    if (kind === 'finish' && !this.finishing) {
      const at = this.refusedFinish ?? instantOf(this.serverNow())
      this.remember({ finishing: { at, ...(detachPlan && { detachPlan }), endurance, visibility, leftOut } })
    }
    this.closing = true
    this.failed = false
    let closed = false
    try {
      closed = await this.sendLast(kind)
      return closed
    } finally {
      this.failed = !closed && !this.errorCode
      this.closing = false
      if (!this.unsynced) this.takeEndBack()
    }
  }

  /** Sends the command that ends the workout, behind everything that is still on its way. */
  private async sendLast(action: 'finish' | 'discard'): Promise<boolean> {
    const finishing = action === 'finish' ? this.finishing : null
    const clocked = finishing && this.session && runningActivity(this.session)
    if (clocked) await this.commit(undefined, this.activityChange(clocked.key, false, Date.parse(finishing.at)))
    await this.running
    await this.dispatch()
    // What was pending may have been this very command, from an earlier try.
    if (this.session?.status === (finishing ? WorkoutStatus.Finished : WorkoutStatus.Discarded)) return true
    if (this.pending || this.conflict || (finishing && !(await this.commit()))) return false
    if (!this.session) return false
    const { leftOut: _, ...finish } = finishing ?? { leftOut: [] }
    return this.send({ ...this.addressed(this.session), action, ...finish })
  }

  private addressed({ sessionId, version }: WorkoutSession, requestId = this.uuid()) {
    return { requestId, sessionId, expectedVersion: version }
  }

  /** Whoever takes it deals with it. */
  takeEnded(): WorkoutSession | null {
    const { ended } = this
    this.ended = null
    return ended
  }

  async discard(): Promise<boolean> {
    if (!this.session || this.closing || this.discardPending) return false
    this.remember({ discardPending: true, finishing: null })
    return this.end()
  }

  /** The person has ended the workout, and nothing is left to be sent before that. */
  private get isToEnd(): boolean {
    return (this.discardPending || this.finishing !== null) && !this.closing && !this.unsynced
  }

  private async end(): Promise<boolean> {
    if (!this.isToEnd) return false
    const hasEnded = await this.close(this.discardPending ? 'discard' : 'finish')
    if (!this.unsynced) this.takeEndBack()
    return hasEnded
  }

  private takeEndBack(): void {
    if (this.finishing) this.refusedFinish = this.finishing.at
    if (this.finishing || this.discardPending) this.remember({ discardPending: false, finishing: null })
  }

  // Results that come from a guide or from the phone's recorder

  async stageGuided(
    exerciseKey: string,
    request: GuidedSessionRequest,
  ): Promise<{ staged: true; sessionId: string; exerciseKey: string }> {
    const isStaged = () =>
      this.session?.guidedCompletions?.some(
        (done) => done.exerciseKey === exerciseKey && jsonEqual(done.request, request),
      )
    const stage = async () => {
      await this.running
      if (isStaged()) return true
      const isOnItsWay = this.pending?.action === 'mutate' && this.pending.requestId === request.sessionId
      if (this.pending && !(await this.retry())) return false
      return isOnItsWay || this.mutate({ kind: 'complete_guided', exerciseKey, request }, request.sessionId)
    }
    if ((await stage()) && this.session) return { staged: true, sessionId: this.session.sessionId, exerciseKey }
    throw this.pending
      ? new Error(this.error || 'Workout save pending.')
      : new GuidedSessionError(this.error || 'Review the workout before saving.')
  }

  clearGuided(exerciseKey: string): Promise<boolean> {
    return this.mutate({ kind: 'clear_guided', exerciseKey })
  }

  /** The answer replaces the working copy, so that is saved first. */
  private async mutate(mutation: WorkoutMutation, requestId?: string): Promise<boolean> {
    if (!(await this.save()) || !this.session) return false
    return this.send({ action: 'mutate', ...this.addressed(this.session, requestId), mutation })
  }

  async finishRecording(
    exerciseKey: string,
    result: RecordingResult,
    details?: ActivityDetails,
    visibility?: RecordingVisibility,
    detachPlan = false,
  ): Promise<boolean> {
    const sessionId = this.session?.sessionId
    await this.running
    if (!this.session || this.session.sessionId !== sessionId || this.conflict) return false
    if (this.finishing) return this.retry()
    if (this.session.status === WorkoutStatus.Finished) return true
    if (this.editingBlocked) return false
    const isTaken = this.edit(({ exercises }) => {
      const exercise = exercises.find(({ key }) => key === exerciseKey)
      if (!exercise || exercise.activity) return false
      if ('guide' in result) exercise.guide = jsonClone(result.guide)
      else exercise.sets = [{ key: exercise.sets[0]?.key ?? this.uuid(), ...jsonClone(result) }]
      exercise.skipped = false
      return true
    })
    return isTaken === true && this.close('finish', detachPlan, details && [{ exerciseKey, details }], visibility)
  }
}

/** Its fields are for everyone to read. What changes them are its own methods. */
export type WorkoutSessionController = Readonly<Controller>
export const WorkoutSessionController: new (
  ...given: ConstructorParameters<typeof Controller>
) => WorkoutSessionController = Controller
