/*
 * Wraps the server client's operations as store writes, so that screens call one method and the
 * matching read follows. Most writes go through `mutate`, which the subclass supplies, with a
 * refresh mode: 'await', 'background' or 'none'. Writes of records also end the pending edit
 * receipts, and some writes mark a separately held read as stale with `invalidate`. Account
 * choices skip the snapshot and instead patch the account inside `state.bootstrap`, then try to
 * persist it. Operations that throw pass the error to the caller, except the goal and locale
 * writes, which turn it into a message.
 */
import type { ContentLanguage } from '@/contract/exercises/contentLanguage'
import type { MeasurementPreferences, MeasurementPreferencesUpdate } from '@/contract/exercises/measurementPreferences'
import type {
  ExerciseProjectAnswer,
  ExerciseProjectCommand,
  ExerciseRecording,
} from '@/contract/exercises/exerciseRecords'
import type { ProgramEnrollmentUpdate, Programs } from '@/contract/programmes/enrolment'
import type { GoalAction } from '@/contract/records/goal'
import type { MovementPreferences, MovementPreferencesPatch } from '@/contract/records/movementPreferences'
import type { CompanionAccount } from '@/contract/sync/account'
import { supportedLocale } from '@/core/locale/localisation'
import { text } from '@/core/locale/textAccess'
import type { RefreshMode, RefreshPolicy } from '@/core/store/refreshMutationQueue'
import { StoreMessages } from '@/core/store/storeMessages'
import { StoreReads } from './storeReads'

/** What the screens write to the server. Each write is followed by the snapshot read that it needs. */
export abstract class StoreWrites extends StoreReads {
  /**
   * The initialisers from here on read `this.state` and `this.client`, so the base class must have
   * set both by the time its constructor returns.
   */
  readonly messages = new StoreMessages(this.state)

  /**
   * The operation is handed over detached and later called without a receiver, so the client's
   * functions must not depend on `this`.
   */
  readonly mergeEndurance = this.writing(this.client.mergeEndurance, 'await')
  readonly importExerciseRoute = this.writing(this.client.importExerciseRoute, 'await')
  readonly changeEnduranceProgramme = this.writing(this.client.changeEnduranceProgramme, 'await')
  readonly saveHangboardPreferences = this.writing(this.client.saveHangboardPreferences, 'background')
  readonly changeHangboardProgramme = this.writing(this.client.changeHangboardProgramme, 'await')
  readonly saveNutrientTracking = this.writing(this.client.saveNutrientTracking, 'await')
  readonly saveNutritionTarget = this.writing(this.client.saveNutritionTarget, 'await')
  readonly saveClimbingSession = this.writing(this.client.saveClimbingSession, 'background')
  readonly recordGuidedSession = this.recording(this.client.recordGuidedSession)
  readonly saveCustomExercise = this.writing(this.client.saveCustomExercise, 'await')
  readonly recordMeal = this.recording(this.client.recordMeal)
  readonly planExerciseSession = this.writing(this.client.planExerciseSession, 'await')
  readonly reviewTrainingProgramme = this.writing(this.client.reviewTrainingProgramme, 'await')
  readonly saveDailyActivityTarget = this.writing(this.client.saveDailyActivityTarget, 'await')
  readonly saveProfileFacts = this.writing(this.client.saveProfileFacts, 'await')
  readonly saveCycle = this.writing(this.client.saveCycle, 'await')
  /**
   * Passed through as it is: it skips `mutate`, so no refresh mode applies to it.
   */
  readonly saveTutorial = this.client.saveTutorial

  /**
   * The evidence is marked stale inside the operation, hence before `recording` ends the edit
   * receipts and before `mutate` sees the write as done.
   */
  readonly recordExercise = this.recording(async (recording: ExerciseRecording) => {
    const receipt = await this.client.recordExercise(recording)
    this.reads.exerciseEvidence.invalidate()
    return receipt
  })

  /**
   * The `finally` runs on success and on failure, and an error still reaches the caller. Unlike
   * `recordExercise`, this leaves the edit receipts alone.
   */
  changeExerciseProject(command: ExerciseProjectCommand): Promise<ExerciseProjectAnswer> {
    return this.mutate(async () => {
      try {
        return await this.client.changeExerciseProject(command)
      } finally {
        // A change whose answer was lost may have arrived.
        this.reads.exerciseEvidence.invalidate()
      }
    }, 'background')
  }

  /**
   * The programmes are invalidated once the whole `mutate` promise has settled, whether or not it
   * succeeded, and a failure is still thrown on.
   */
  async setProgram(update: ProgramEnrollmentUpdate): Promise<Programs> {
    try {
      return await this.mutate(() => this.client.setProgram(update), 'await')
    } finally {
      this.reads.programs.invalidate()
    }
  }

  /**
   * Resolves even when the write fails: the caller learns of it only through the message. The
   * earlier error is cleared first, so that it does not outlast a new attempt. The id goes out as
   * text, so 12 and '12' name the same goal.
   */
  async setGoalStatus(goalId: string | number, action: GoalAction): Promise<void> {
    this.messages.clearError()
    try {
      await this.mutate(() => this.client.setGoalStatus({ goalId: String(goalId), action }), 'await')
    } catch {
      this.messages.showFailure(text('mobile.feedback.goalFailed'))
    }
  }

  /**
   * The account changes only after the server has accepted, so a failed call leaves `firstRun` in
   * place. The spread in `changeAccount` copies an explicit undefined over the old value, which is
   * what clears it.
   */
  completeWelcome(): Promise<void> {
    return this.mutate(async () => {
      await this.client.completeWelcome()
      await this.changeAccount({ firstRun: undefined })
    }, 'none')
  }

  /**
   * Goes to the client directly, not through `mutate`; only the movement read is marked stale, and
   * only after the save has succeeded.
   */
  async saveMovementPreferences(preferences: MovementPreferencesPatch): Promise<MovementPreferences> {
    const saved = await this.client.saveMovementPreferences(preferences)
    this.reads.movement.invalidate()
    return saved
  }

  // The next two need no read of their own; as writes they make a read under way start again, whose older answer would
  // undo the choice.

  saveMeasurementPreferences(preferences: MeasurementPreferencesUpdate): Promise<MeasurementPreferences> {
    // The account takes the preferences that the server returned, not the partial update that was
    // sent.
    return this.mutate(async () => {
      const measurementPreferences = await this.client.saveMeasurementPreferences(preferences)
      await this.changeAccount({ measurementPreferences })
      return measurementPreferences
    }, 'none')
  }

  /**
   * Like `setGoalStatus`, it reports failure by message and does not reject.
   */
  async saveLocale(locale: ContentLanguage): Promise<void> {
    this.messages.clearError()
    try {
      await this.mutate(async () => {
        const saved = await this.client.saveLocale(locale)
        // The server's answer wins; the requested locale stands in only when `supportedLocale`
        // gives null or undefined for that answer.
        await this.changeAccount({ locale: supportedLocale(saved) ?? locale })
      }, 'none')
    } catch {
      this.messages.showFailure(text('mobile.feedback.localeFailed'))
    }
  }

  /**
   * Takes a function, not a running promise, so the implementation decides when the write starts.
   */
  protected abstract mutate<Result>(write: () => Promise<Result>, refresh: RefreshPolicy<Result>): Promise<Result>

  abstract persist(): Promise<void>

  /** The "Undo" of an earlier edit would pass for that of whatever is done next to a record. */
  protected abstract endEditReceipts(): void

  /** For what the server has as well, and sends with the next snapshot. */
  protected async persistIfPossible(): Promise<void> {
    // A rejected save is dropped, so that a write the server has accepted does not fail for the
    // caller because of local storage.
    await this.persist().catch(() => undefined)
  }

  /** The client's operation as a write of the store. */
  private writing<Parameters extends unknown[], Result>(
    operation: (...parameters: Parameters) => Promise<Result>,
    refresh: RefreshMode,
  ) {
    return (...parameters: Parameters) => this.mutate(() => operation(...parameters), refresh)
  }

  /** A write that adds or corrects a record. */
  protected recording<Parameters extends unknown[], Result>(operation: (...parameters: Parameters) => Promise<Result>) {
    // The receipts end only after the operation has succeeded; if it throws, that line is skipped
    // and an earlier "Undo" stays available.
    return (...parameters: Parameters) =>
      this.mutate(async () => {
        const result = await operation(...parameters)
        this.endEditReceipts()
        return result
      }, 'background')
  }

  /**
   * Without a bootstrap there is no account to patch, and nothing is persisted. The state is read
   * at the time of the call, after the server's answer, so a snapshot that arrived meanwhile is
   * the base. Both levels are replaced by new objects; the merge is shallow, so a nested value
   * such as `measurementPreferences` is exchanged whole.
   */
  private async changeAccount(change: Partial<CompanionAccount>): Promise<void> {
    const { bootstrap } = this.state
    if (!bootstrap) return
    this.state.bootstrap = { ...bootstrap, account: { ...bootstrap.account, ...change } }
    await this.persistIfPossible()
  }
}
