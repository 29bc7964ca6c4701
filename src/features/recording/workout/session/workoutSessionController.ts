import { EntryKind, FieldScope, type FieldValue } from '@/contract/exercises/exerciseFields'
import { RecordingVisibility } from '@/contract/social/social'
import type { ActivityDetails } from '@/contract/endurance/activityDetail'
import type { GuidedSessionRequest } from '@/contract/workouts/guidedSession'
import { GuidedSessionError } from '@/contract/workouts/refusals'
import { copySession } from '@/contract/workouts/sessionCopy'
import type { WorkoutMutation, WorkoutStartSource } from '@/contract/workouts/workoutCommand'
import { definitionOf, isLiveWorkout, isSameChoice } from '@/contract/workouts/workoutParts'
import { restReference, restSecondsAfterSet } from '@/contract/workouts/workoutRest'
import type { WorkoutExercise, WorkoutExerciseDefinition, WorkoutSession } from '@/contract/workouts/workoutSession'
import { WorkoutSessionErrorCode } from '@/contract/workouts/workoutSessionError'
import { WorkoutStatus } from '@/contract/workouts/workoutStatus'
import {
  hasRepsOrLoadField,
  prefillFromPreviousSets,
  withWeightedPullUpWeight,
} from '@/features/recording/fields/previousSets'
import { Latest } from '@/foundation/async/latest'
import { jsonClone, jsonEqual } from '@/foundation/storage/json'
import { isValidRepSeconds, repSecondsOrDefault } from '../timers/repPace'
import { restoreTimedSet, targetOfTimer, timedSetValues } from '../timers/timedSet'
import { awaitStartHere, isStartAwaited } from './awaitedStart'
import type { DeviceChoices } from './storedWorkout'
import { sourceFor, unsentExercises, withCarriedWork } from './unsentWork'
import { instantOf, WorkoutDelivery } from './workoutDelivery'
import { type AskedFinish, isUnheard } from './workoutEnding'
import { mergeDevices } from './workoutMerge'

export type { WorkoutPort } from './workoutDelivery'

/** The clock of a phone recording, in the device's milliseconds. */
export interface RecordingClock {
  elapsedMilliseconds: number
  runningSince: number | null
  stoppedAt: number | null
}

export type RecordingResult =
  { guide: NonNullable<WorkoutExercise['guide']> } | { values: FieldValue[]; completedAt: string }

/** Whoever has left the page waits no longer than this for its start. */
const startPatience = 8000

const messageOf = (error: unknown) => (error instanceof Error ? error.message : String(error))

/** One account's live workout: what a person does with it, and how it is opened, started and ended. */
class Controller extends WorkoutDelivery {
  /** A finish or discard is running. */
  closing = false
  private loading: Promise<void> | null = null
  private readonly leaves = new Latest()

  get editingBlocked(): boolean {
    if (this.isEnding || this.conflict) return true
    return this.pending ? this.pending.action !== 'update' : this.busy
  }

  get idle(): boolean {
    return !(this.busy || this.unsynced || this.isEnding || this.conflict)
  }

  get canSaveSeparately(): boolean {
    return this.session?.source.kind === 'plan' && this.errorCode === WorkoutSessionErrorCode.WorkoutPlanConflict
  }

  private get isEnding(): boolean {
    return this.closing || this.discardPending || this.finishing !== null
  }

  // Opening

  open(): Promise<void> {
    this.leaves.cancel()
    const isWrittenElsewhere = this.idle && !this.hasScheduledSave && this.shared.isChangedElsewhere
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
    if (this.pending && this.isMereStart && !(await isStartAwaited(this.pending.sessionId))) this.callOff()
    if (this.pending) return

    const unfinished = kept && isLiveWorkout(kept) ? kept : null
    const isOvertaken = this.watchOtherWindows()
    this.session = unfinished
    this.busy = true
    try {
      await this.settleCalledOff()
      const current = await this.repository.read()
      if (isOvertaken()) return
      // What was discarded here, and has ended elsewhere, is gone as it should be.
      const isGone = this.discardPending && current?.sessionId !== unfinished?.sessionId
      if (isGone) {
        this.takeEndingBack()
        this.ended = unfinished
      }
      if (!unfinished || isGone) this.show(current)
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
    if (this.conflict) this.takeEndingBack()
    else if (isUnheard(this.ending)) await this.dispatch()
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

  /** For a failure beside the commands, such as that of the catalogue. */
  setFailed(failed: boolean): void {
    this.failed = failed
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
  remember(choice: Partial<DeviceChoices & Pick<Controller, 'timedSet'>>): void {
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

  // Starting and ending

  async start(source: WorkoutStartSource): Promise<boolean> {
    this.soundEnabled = true
    // An earlier start that was called off is settled first.
    if (this.isCalledOff) await this.running
    this.forgetRefusedFinish()
    const sessionId = this.uuid()
    awaitStartHere(sessionId)
    const isSent = await this.send({ action: 'start', requestId: this.uuid(), sessionId, source })
    return isSent && !this.isCalledOff
  }

  async startWorkout(source: WorkoutStartSource): Promise<boolean> {
    this.failed = false
    const started = await this.start(source)
    if (!started && !this.errorCode && !this.isCalledOff) this.failed = true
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

  /**
   * For a page that is left while it waits: an answer that is on its way still counts, and shows on other pages. So does
   * a start that has not gone out because the workout before it is being read (`unsent`).
   */
  async leaveStart(unsent?: WorkoutStartSource): Promise<void> {
    const ticket = this.leaves.take()
    const isLate = new Promise<boolean>((resolve) => setTimeout(resolve, startPatience, true))
    if (unsent) {
      if ((await Promise.race([this.loading, isLate])) || !ticket.current) return
      if (this.idle && !(this.session && isLiveWorkout(this.session))) void this.startWorkout(unsent)
    }
    if (this.isMereStart && this.running) await Promise.race([this.running, isLate])
    if (ticket.current) this.cancelStart()
  }

  async close(
    kind: 'finish' | 'discard',
    detachPlan = false,
    endurance?: AskedFinish['endurance'],
    visibility?: RecordingVisibility,
    leftOut: readonly string[] = [],
  ): Promise<boolean> {
    this.follow()
    const { session } = this
    if (!session || this.conflict || this.closing) return false
    const wanted = kind === 'finish' ? WorkoutStatus.Finished : WorkoutStatus.Discarded
    if (!isLiveWorkout(session)) return session.status === wanted
    const hasEnded = () =>
      this.session?.status === wanted || (kind === 'discard' && !(this.session && isLiveWorkout(this.session)))
    this.closing = true
    this.failed = false
    try {
      this.together(() => {
        if (kind === 'discard') this.ending = { action: 'discard' }
        else if (!this.finishing)
          this.askToFinish({ ...(detachPlan && { detachPlan }), endurance, visibility, leftOut })
      })
      // The delivery that is under way takes the ending along.
      await this.running
      if (!hasEnded()) await this.dispatch()
      return hasEnded()
    } finally {
      this.failed = !hasEnded() && !this.errorCode
      this.closing = false
    }
  }

  private askToFinish(asked: Omit<AskedFinish, 'action' | 'at'>): void {
    const refused = this.ending?.action === 'finish' ? this.ending : undefined
    const finishing: AskedFinish = { action: 'finish', at: refused?.at ?? instantOf(this.serverNow()), ...asked }
    this.ending = finishing
    // Behind any other command, the last edits are built on its answer.
    if (this.pending ? this.pending.action !== 'update' : this.busy) return
    try {
      this.tellBeforeFinish(finishing)
    } catch (error) {
      this.ending = refused ?? null
      throw error
    }
  }

  /** Whoever takes it deals with it. */
  takeEnded(): WorkoutSession | null {
    const { ended } = this
    this.ended = null
    return ended
  }

  async discard(): Promise<boolean> {
    return !this.discardPending && this.close('discard')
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

  /** Takes back a result that has not got through. Should it have arrived all the same, the workout shows it. */
  withdrawGuided(): void {
    this.follow()
    if (this.pending?.action !== 'mutate' || this.pending.mutation.kind !== 'complete_guided') return
    this.cancelRetry()
    this.dropCommands()
    this.clearFailures()
    this.persist()
    void this.save()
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
