/*
 * Joins the app's state with the controllers that change it and gives views one object to call.
 * The constructor hands every controller the same state or messages, and closures lead back into
 * the store where one controller needs another. Writes that affect the snapshot pass through
 * `mutate`, so the session controller can order them against reads and refresh afterwards as their
 * policy says. Removals show their effect first and take it back on failure. What has to outlast
 * the app goes through `persist` to the snapshot writer, and at the end of a session through
 * `persistLast`.
 */
import type { NoticeKind } from '@/core/store/companionStoreKey'
import { shallowReactive } from 'vue'
import type { RouteLocationRaw } from 'vue-router'
import type { RecordedEditResult } from '@/contract/reads/recordedEdits'
import type { RecordRemovalResult, RecordRemovalTarget } from '@/contract/records/recordRemoval'
import { PlanItemKind, PlanItemStatus } from '@/contract/records/vocabulary'
import type { NotificationPreferences } from '@/contract/sync/notifications'
import type { CompanionSnapshot } from '@/contract/sync/snapshot'
import type { PlanDeleteCommand } from '@/contract/workouts/planCommand'
import type { PlanItemRecording } from '@/contract/workouts/setEntry'
import type { WorkoutSessionAppCommand } from '@/contract/workouts/workoutCommand'
import type { SnapshotCache } from '@/core/cache/snapshotCache'
import { SnapshotWriter } from '@/core/cache/snapshotWriter'
import { type CompanionRepository, CompanionRepositoryError } from '@/core/client/companionRepository'
import { appBetaErrorReports } from '@/core/diagnostics/betaErrorReports'
import { text } from '@/core/locale/textAccess'
import type { NetworkStatus } from '@/core/store/networkStatus'
import { type ConfirmationState, PlanItemConfirmations } from '@/core/store/planItemConfirmations'
import type { RefreshPolicy } from '@/core/store/refreshMutationQueue'
import { RoutinesCache } from '@/core/store/routinesCache'
import { SessionController } from '@/core/store/sessionController'
import { ConnectionsController } from '@/features/connections/sources/connectionsController'
import { HealthController } from '@/features/connections/sources/healthController'
import type { HealthSource } from '@/features/connections/sources/healthSource'
import { FavoritesStore } from '@/features/library/browse/favoritesStore'
import { createRecordCelebration } from '@/features/recording/recorded/recordCelebration'
import type { RecordedEditCommand, RecordId } from '@/features/recording/recorded/recordedEditor'
import {
  createRecordedExerciseEditor,
  createRecordedMealEditor,
  createRecordedSessionEditor,
} from '@/features/recording/recorded/recordedEditors'
import { NotificationController } from '@/features/today/notifications/delivery/notificationController'
import type { NotificationGateway } from '@/features/today/notifications/delivery/notificationGateway'
import type { PlannerOpening } from '@/features/today/planner/plannerSetup'
import { RemovalController, removalNeedsConfirmation } from '@/foundation/kit/feedback/removalController'
import { removePlanItems, removeTarget, type SnapshotRemoval } from './snapshotRemoval'
import { StoreWrites } from './storeWrites'

/**
 * Cache and network are cut down to the members in use, so a test can pass a plain object for the
 * network. Without `now`, the constructor takes the system clock.
 */
export interface CompanionStoreDependencies {
  repository: CompanionRepository
  notifications: NotificationGateway
  cache: Pick<SnapshotCache, 'load' | 'restorePending' | 'save' | 'saveLast'>
  network: Pick<NetworkStatus, 'currentStatus' | 'subscribe'>
  health: HealthSource
  now?: () => Date
  createMutationId?: () => string
}

/** The app's single store: the state that every view reads, and everything that changes it. */
export class CompanionStore extends StoreWrites {
  /** The training item whose completion waits for the person's choice of a recorded session. */
  readonly trainingCompletion = shallowReactive<{ itemId: string | null; differently?: boolean }>({ itemId: null })

  /**
   * Shallow, so views notice a new `opening` but no change inside it; replace the whole object.
   */
  readonly sessionPlanner = shallowReactive<{ opening: PlannerOpening | null }>({ opening: null })

  /**
   * Field initialisers such as this one run right after `super`, before the controllers exist.
   * They hold closures that look up `this` when called, so nothing here may call into a controller
   * straight away.
   */
  readonly favorites = new FavoritesStore({
    list: () => this.repository.loadFavorites(),
    set: async (change) => {
      try {
        return await this.client.saveFavorite(change)
      } catch (error) {
        // The star is taken back, on pages that say nothing of it.
        this.messages.showFailure(text('favorites.failed'))
        // Passed on so that the favourites store learns of the failure; the message alone would
        // not tell it.
        throw error
      }
    },
  })

  readonly routines = new RoutinesCache(
    {
      loadRoutines: (query) => this.repository.loadRoutines(query),
      // A saved routine goes through `mutate` with a refresh in the background, so the caller
      // doesn't wait for the new snapshot.
      saveRoutine: (command) => this.mutate(() => this.client.saveRoutine(command), 'background'),
    },
    () => this.snapshotVersion,
  )

  readonly workouts = {
    read: (sessionId?: string) => this.repository.loadWorkoutSession(sessionId),
    execute: async (command: WorkoutSessionAppCommand) => {
      const session = await this.client.executeWorkoutSession(command)
      // A command that leaves the session unfinished keeps the evidence already read; a finished
      // one makes it out of date.
      if (session.status === 'finished') this.reads.exerciseEvidence.invalidate()
      return session
    },
    loadCatalogue: () => this.routines.loadCatalogue(),
    // Turns null into undefined, the one empty value that this member's users have to handle.
    exercise: (exerciseCode: string) => this.exercise(exerciseCode) ?? undefined,
  }

  /**
   * The three editors differ in how they load and save. Undo and the handling around a save come
   * from `editing`, so a change there reaches all of them.
   */
  readonly exerciseEditor = createRecordedExerciseEditor({
    load: (recordId, instanceId) => this.repository.loadExerciseEdit(recordId, instanceId),
    ...this.editing((command) => this.client.saveExerciseEdit(command)),
  })
  readonly sessionEditor = createRecordedSessionEditor({
    load: (recordId) => this.repository.loadSessionEdit(recordId),
    ...this.editing((command) => this.client.saveSessionEdit(command)),
  })
  readonly mealEditor = createRecordedMealEditor({
    load: (recordId) => this.repository.loadMealEdit(recordId),
    ...this.editing((command) => this.client.saveMealEdit(command)),
  })
  readonly recordCelebration = createRecordCelebration((recordId) => this.repository.loadSessionRecords(recordId))

  readonly removals = new RemovalController<RecordRemovalTarget, RecordRemovalResult>(
    {
      // The same request as the removal, but with `preview: true`: the snapshot on screen stays as
      // it is until the person has agreed.
      plan: (target) => this.client.removeRecord({ target, preview: true }),
      remove: (target) => {
        // Receipts of earlier edits go before the request is sent, whether or not the server then
        // accepts the removal.
        this.endEditReceipts()
        return this.removeAtOnce(
          (snapshot) => removeTarget(snapshot, target),
          () => this.client.removeRecord({ target, preview: false }),
        )
      },
      // Only a refusal with `not_eligible` carries a sentence meant for the person. Any other
      // failure, such as `temporarily_unavailable`, gives null.
      describeFailure: (error) =>
        error instanceof CompanionRepositoryError && error.code === 'not_eligible' ? error.detail : null,
    },
    removalNeedsConfirmation,
  )

  /**
   * Set in the constructor, since field initialisers cannot see its parameters.
   */
  readonly connections: ConnectionsController
  readonly snapshotWriter: SnapshotWriter
  readonly confirmations: PlanItemConfirmations
  readonly notificationController: NotificationController
  readonly healthController: HealthController
  readonly sessionController: SessionController

  /** Clears the last refresh error, and no other. */
  private clearRefreshError: () => void = () => undefined

  constructor(dependencies: CompanionStoreDependencies) {
    const { repository, cache, network, health, now = () => new Date() } = dependencies
    super(repository, now)
    // The controllers keep references to these two objects. Change their properties; a new object
    // in their place would leave the controllers with the old one.
    const { state, messages } = this
    const persist = () => this.persist()

    this.connections = new ConnectionsController(repository, health, () => this.refresh(), text)
    this.snapshotWriter = new SnapshotWriter(cache)
    this.confirmations = new PlanItemConfirmations({
      repository,
      state,
      messages,
      persist,
      now,
      createMutationId: dependencies.createMutationId,
      // A confirmation that moved something is followed by a refresh in the background, any other
      // by none. The closure needs `sessionController`, which is built last, so it must not run
      // during construction.
      mutate: (write) => this.mutate(write, (moved) => (moved ? 'background' : 'none')),
    })
    this.notificationController = new NotificationController({
      gateway: dependencies.notifications,
      repository: {
        loadBootstrap: () => repository.loadBootstrap(),
        markNotificationsRead: (command) => repository.markNotificationsRead(command),
        // As a write of the store, so that a read under way starts again instead of undoing the choice.
        saveNotificationPreferences: (preferences, replaces) =>
          this.mutate(() => repository.saveNotificationPreferences(preferences, replaces), 'none'),
      },
      state,
      messages,
      // A choice still counts when the device cannot store it, so a failed save must not turn into
      // a failed choice.
      persist: () => this.persistIfPossible(),
      now,
    })
    this.healthController = new HealthController({ source: health, state, messages })
    // Comes last because it takes the finished confirmations and notification controllers.
    this.sessionController = new SessionController({
      repository,
      cache,
      network,
      state,
      confirmations: this.confirmations,
      notifications: this.notificationController,
      persist,
      reportRefreshError: (error) => this.reportRefreshError(error),
      // Looks the field up on each call. `reportRefreshError` replaces the function with every
      // error, and handing over the function itself would keep the first one, which does nothing.
      clearRefreshError: () => this.clearRefreshError(),
    })
  }

  /** Never fails: a start that failed is told to the person, and can be tried again. */
  async initialize(): Promise<void> {
    // A message from an earlier attempt would otherwise stay on screen after a start that
    // succeeds.
    this.messages.clearError()
    try {
      await this.sessionController.initialize()
    } catch (error) {
      const details = appBetaErrorReports.detailsFor(error)
      this.messages.showError(text('mobile.feedback.loadFailed'), { retry: null, details })
    }
  }

  resume(): Promise<void> {
    return this.sessionController.resume()
  }

  pause(): void {
    this.sessionController.pause()
  }

  /**
   * Saves nothing. `endSession` calls this first and then writes what is left, which works because
   * the snapshot writer is not disposed of here.
   */
  dispose(): void {
    this.connections.dispose()
    this.confirmations.dispose()
    this.sessionController.dispose()
    this.messages.dispose()
  }

  /** Never fails. Only what could not be sent stays on the device, where it waits for the account's next sign-in. */
  async endSession(): Promise<void> {
    this.dispose()
    this.confirmations.forgetTaps()
    // Settling both together lets the last save go ahead even when the connections fail to end,
    // and the other way round.
    await Promise.allSettled([this.connections.endSession(), this.persistLast()])
  }

  refresh(): Promise<void> {
    return this.sessionController.refresh()
  }

  retryRead(): Promise<void> {
    return this.sessionController.retryRead()
  }

  /** Everything is read anew; never fails. */
  async refreshFromUser(): Promise<void> {
    // The caches are dropped before the refresh, so a view that asks in the meantime doesn't get
    // an old read.
    this.routines.invalidate()
    this.invalidateReads()
    this.messages.clearError()
    try {
      await this.sessionController.refreshFromUser()
    } catch {
      this.messages.showFailure(text('app.refreshFailed'))
    }
  }

  async persist(): Promise<void> {
    // Before the first snapshot there is nothing worth keeping, and a save would put an empty
    // state over the stored one.
    if (!this.state.bootstrap) return
    // If the device's data could not be read at the start, changes queued there are still unknown
    // to the state. They are taken in first, because the save would otherwise overwrite them. The
    // state is read only after this wait, so it includes them.
    if (this.sessionController.hasUnreadChanges) await this.sessionController.takeUnreadChanges()
    const { bootstrap, pendingCommands, confirmationIssues } = this.state
    await this.snapshotWriter.save({ cacheVersion: 2, bootstrap, pendingCommands, confirmationIssues })
  }

  showNotice(notice: string, kind?: NoticeKind, link?: RouteLocationRaw): void {
    this.messages.showNotice(notice, kind, link)
  }

  dismissError(): void {
    this.messages.clearError()
  }

  /** For the views that record or plan something. */
  guidedSessionInstant(): string {
    return this.now().toISOString()
  }

  /** A training item is completed by a recorded session, which the person chooses first. */
  async completePlanItem(itemId: string): Promise<void> {
    const item = this.item(itemId)
    // A planned training item without recorded outcomes gives true. One that is completed, or that
    // already has an outcome record, gives false, and so does an id that matches no item.
    const needsSession =
      item?.kind === PlanItemKind.Training && item.status !== PlanItemStatus.Completed && !item.outcomeRecordIds?.length
    // The other branch sends nothing: it names the item for the choice of a session, and without a
    // connection it does not even do that.
    if (!needsSession) await this.confirmations.complete(itemId)
    else if (!this.messages.needsConnection()) this.trainingCompletion.itemId = itemId
  }

  /** Tells whether the item now stands as the recording says. */
  confirmTrainingSession(itemId: string, recordId?: string, recording?: PlanItemRecording): Promise<boolean> {
    return this.confirmations.complete(itemId, recordId, recording)
  }

  /**
   * This and the three methods after it drop whatever the confirmations return; a view reads the
   * outcome from `confirmationState`.
   */
  async reopenPlanItem(itemId: string): Promise<void> {
    await this.confirmations.reopen(itemId)
  }

  async skipPlanItem(itemId: string): Promise<void> {
    await this.confirmations.skip(itemId)
  }

  async cancelPlanItem(itemId: string): Promise<void> {
    await this.confirmations.cancel(itemId)
  }

  async restorePlanItem(itemId: string): Promise<void> {
    await this.confirmations.restore(itemId)
  }

  confirmationState(itemId: string): ConfirmationState {
    return this.confirmations.displayState(itemId)
  }

  async removeExerciseSessionPlan(command: PlanDeleteCommand): Promise<unknown> {
    const { scope, planId, planItemId } = command
    // The command has numbers and the snapshot has strings, so `planItemId: 2` has to become `'2'`
    // to match. A series is matched by its plan and takes every item of that plan with it.
    const isRemoved = (item: { id: string; planId: string }) =>
      scope === 'series' ? item.planId === String(planId) : item.id === String(planItemId)
    // Asked before the removal, since the items are gone from the state once it has begun.
    const showsItems = this.state.bootstrap?.items.some(isRemoved)
    try {
      return await this.removeAtOnce(
        (snapshot) => removePlanItems(snapshot, isRemoved),
        () => this.client.removeExerciseSessionPlan(command),
      )
    } catch (error) {
      // The message appears only if something visible came back. The caller gets the error in
      // either case.
      if (showsItems) this.messages.showFailure(text('removal.failed'))
      throw error
    }
  }

  requestNotificationPermission(): Promise<void> {
    return this.notificationController.requestPermission()
  }

  turnOnNotifications(): Promise<void> {
    return this.notificationController.turnOn()
  }

  get canOpenNotificationSettings(): boolean {
    return this.notificationController.canOpenSettings
  }

  scheduleTestReminder(): Promise<void> {
    return this.notificationController.scheduleTestReminder()
  }

  /**
   * The whole call counts as a write here, so a read under way cannot undo the marks.
   */
  markNotificationsRead(ids: readonly string[]): Promise<void> {
    return this.mutate(() => this.notificationController.markRead(ids), 'none')
  }

  /**
   * Not wrapped in `mutate` at this point, because the constructor already wraps the request that
   * the controller sends.
   */
  saveNotificationPreferences(
    preferences: NotificationPreferences,
    replaces?: NotificationPreferences,
  ): Promise<boolean> {
    return this.notificationController.savePreferences(preferences, replaces)
  }

  setDeviceShowsDetails(show: boolean): Promise<void> {
    return this.notificationController.setDeviceShowsDetails(show)
  }

  checkHealthStatus(): Promise<void> {
    return this.healthController.checkStatus()
  }

  requestHealthPermissions(): Promise<void> {
    return this.healthController.requestPermissions()
  }

  loadHealthPreview(): Promise<void> {
    return this.healthController.loadPreview()
  }

  openHealthConnectSettings(): Promise<void> {
    return this.healthController.openSettings()
  }

  /**
   * The policy is either a fixed word or a function of the write's result, for writes that know
   * only afterwards whether a refresh is due.
   */
  protected mutate<Result>(write: () => Promise<Result>, refresh: RefreshPolicy<Result>): Promise<Result> {
    return this.sessionController.mutate(write, { refresh })
  }

  /**
   * Lists the editors by hand, so a further editor has to be added here or its receipt stays open.
   */
  protected endEditReceipts(): void {
    for (const editor of [this.exerciseEditor, this.sessionEditor, this.mealEditor]) editor.dismissReceipt()
  }

  private async persistLast(): Promise<void> {
    const account = this.state.bootstrap?.account
    if (!account) return
    // As in `persist`, changes not yet read from the device come first, or the last save would
    // lose them.
    if (this.sessionController.hasUnreadChanges) await this.sessionController.takeUnreadChanges()
    await this.snapshotWriter.saveLast(account.id, this.state)
  }

  private reportRefreshError(error?: unknown): void {
    const details = appBetaErrorReports.detailsFor(error)
    // `showError` returns a function that clears this one message. Keeping it lets a later
    // successful refresh remove its own error while a newer one, such as a failed goal change,
    // stays.
    this.clearRefreshError = this.messages.showError(text('app.refreshFailed'), { retry: 'refresh', details })
  }

  /** The entries go before the server has answered, and come back when it refuses or cannot be reached. */
  private removeAtOnce<Result>(
    remove: (snapshot: CompanionSnapshot) => SnapshotRemoval | null,
    write: () => Promise<Result>,
  ): Promise<Result> {
    // Declared outside the write because the refresh policy below reads it too: `background` when
    // the entries have already gone from view, `await` when there was nothing to take away.
    let removal: SnapshotRemoval | null = null
    return this.mutate(
      async () => {
        // Worked out when the write runs, from the state at that moment. It stays null without a
        // snapshot or when the target is not in it, and then nothing is shown or restored.
        removal = this.state.bootstrap && remove(this.state.bootstrap)
        if (removal) this.showVariant(removal.snapshot)
        try {
          // The `await` matters: without it a rejected request would leave the block before
          // `catch` could restore the entries.
          return await write()
        } catch (error) {
          // Restores into the current snapshot, not the one from before, so anything that changed
          // during the request is kept.
          if (removal && this.state.bootstrap) {
            this.showVariant(removal.restore(this.state.bootstrap))
            // The shortened snapshot may have been saved in the meantime. Saving again brings the
            // entries back on the device too, so they don't vanish at the next start.
            await this.persistIfPossible()
          }
          throw error
        }
      },
      () => (removal ? 'background' : 'await'),
    )
  }

  /** Saving a recorded entry, and undoing it by removing the change that the save has made. */
  private editing<Edit>(save: (command: RecordedEditCommand<Edit>) => Promise<RecordedEditResult>) {
    // Spread into each editor's options beside its own `load`.
    return {
      save: (command: RecordedEditCommand<Edit>) => this.recording(save)(command),
      undo: (activityId: RecordId) => {
        // `as const` keeps the kind as the literal `activity`, which the target's type needs. The
        // id becomes a string, as the removal contract expects.
        const target = { kind: 'activity', activityId: String(activityId) } as const
        // Does not go through `removeAtOnce`: the snapshot keeps the saved values until the
        // background refresh brings the earlier ones.
        return this.mutate(() => this.client.removeRecord({ target, preview: false }), 'background')
      },
    }
  }
}
