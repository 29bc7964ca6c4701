import { PlanItemStatus } from '@/contract/records/vocabulary'
import {
  ConfirmationChannel,
  type PlanItemEvent,
  PlanItemEventType,
  type PlanItemState,
  planItemStatusFromEvent,
} from '@/contract/sync/planItemEvent'
import type { CompanionSnapshot } from '@/contract/sync/snapshot'
import type { PlanItemRecording } from '@/contract/workouts/setEntry'
import { type CompanionRepository, CompanionRepositoryError } from '@/core/client/companionRepository'
import { text } from '@/core/locale/textAccess'
import { dayMilliseconds } from '@/foundation/dates/instants'
import { isPlainObject } from '@/foundation/storage/json'
import { type StoredValue, storedValue } from '@/foundation/storage/storedValue'
import type { CompanionStoreState } from './companionStoreKey'
import { applyPendingCommands, applyPlanItemCommand, applyPlanItemState } from './planItemCommands'
import type { StoreMessages } from './storeMessages'

/** A command that the server refused. */
export interface ConfirmationIssue {
  readonly command: PlanItemEvent
  readonly kind: 'conflict' | 'rejected'
}

export type ConfirmationState = ConfirmationIssue['kind'] | 'queued' | 'synced'

export interface ConfirmationDependencies {
  repository: Pick<CompanionRepository, 'appendPlanItemEvent' | 'loadBootstrap'>
  state: CompanionStoreState
  messages: Pick<StoreMessages, 'showError' | 'clearError'>
  persist: () => Promise<void>
  now: () => Date
  createMutationId?: (() => string) | undefined
  /** Runs a write among the store's other writes; its result tells whether the snapshot has to be read again. */
  mutate: (write: () => Promise<boolean>) => Promise<unknown>
}

const firstRetryDelay = 2000
const longestRetryDelay = 60_000

/** When each item was last tapped in any window of this device, for a day. */
type Taps = Readonly<Record<string, string>>
const tapsShape = {
  parse: (stored: unknown): Taps =>
    Object.fromEntries(
      Object.entries(isPlainObject(stored) ? stored : {}).flatMap(([id, at]) =>
        typeof at === 'string' ? [[id, at]] : [],
      ),
    ),
}

/** Any other failure may pass: the command stays queued, and its id keeps the server from applying it twice. */
function refusalOf(error: unknown): ConfirmationIssue['kind'] | null {
  if (!(error instanceof CompanionRepositoryError && error.refused)) return null
  return error.code === 'conflict' ? 'conflict' : 'rejected'
}

/** The queue of plan-item commands: applied at once, kept until the server has answered, sent one after another. */
export class PlanItemConfirmations {
  private flushing: Promise<void> | null = null
  /** Settles once the newest command is on the device, or cannot be put there. */
  private storing: Promise<unknown> = Promise.resolve()
  private clearUnstoredError: (() => void) | undefined
  private retries = 0
  private retryTimer: ReturnType<typeof setTimeout> | undefined
  private disposed = false

  constructor(private readonly dependencies: ConfirmationDependencies) {}

  /** Like the other commands, tells whether the item now stands as wished and without an issue. */
  complete(itemId: string, recordId?: string, recording?: PlanItemRecording): Promise<boolean> {
    return this.append(itemId, PlanItemEventType.Completed, recordId, recording)
  }

  reopen(itemId: string): Promise<boolean> {
    return this.append(itemId, PlanItemEventType.Reopened)
  }

  skip(itemId: string): Promise<boolean> {
    return this.append(itemId, PlanItemEventType.Skipped)
  }

  cancel(itemId: string): Promise<boolean> {
    return this.append(itemId, PlanItemEventType.Cancelled)
  }

  restore(itemId: string): Promise<boolean> {
    return this.append(itemId, PlanItemEventType.Restored)
  }

  displayState(itemId: string): ConfirmationState {
    const { confirmationIssues, pendingCommands } = this.dependencies.state
    const issue = confirmationIssues.find(({ command }) => command.planItemId === itemId)
    return issue?.kind ?? (pendingCommands.some((command) => command.planItemId === itemId) ? 'queued' : 'synced')
  }

  /** Sends what is queued; ends early when the server cannot be reached, and then tries again by itself. */
  flush(): Promise<void> {
    if (!this.canSend()) return this.flushing ?? Promise.resolve()
    clearTimeout(this.retryTimer)
    this.flushing ??= this.flushQueue()
    return this.flushing
  }

  /** Nothing is left to say of a tap that no longer counts, or whose item has come to stand as wished. */
  dropSettledIssues(server: CompanionSnapshot): void {
    const { state } = this.dependencies
    const standing = state.confirmationIssues.filter(({ command }) => !this.isSettled(command, server))
    if (standing.length < state.confirmationIssues.length) state.confirmationIssues = standing
  }

  /** Nothing is sent any more unless it is asked for. */
  dispose(): void {
    this.disposed = true
    clearTimeout(this.retryTimer)
  }

  /** For the end of a session, which leaves nothing of the account on the device but what it could not send. */
  forgetTaps(): void {
    this.taps.remove()
  }

  private async append(
    itemId: string,
    eventType: PlanItemEventType,
    recordId?: string,
    recording?: PlanItemRecording,
  ): Promise<boolean> {
    const { state, messages, now, createMutationId = () => crypto.randomUUID() } = this.dependencies
    const item = this.findItem(itemId)
    const changesPlan = eventType === PlanItemEventType.Cancelled || eventType === PlanItemEventType.Restored
    const confirmable = item?.confirmationEligible && item.status !== PlanItemStatus.Cancelled
    if (!item || !state.bootstrap || (!changesPlan && !confirmable)) {
      messages.showError(text('mobile.feedback.planUnavailable'))
      return false
    }

    const command: PlanItemEvent = {
      contractVersion: 1,
      planItemId: itemId,
      eventType,
      occurredAt: now().toISOString(),
      clientMutationId: createMutationId(),
      expectedStateVersion: recording?.expectedStateVersion ?? item.stateVersion,
      channel: ConfirmationChannel.Mobile,
      ...(recordId !== undefined && { trainingSessionRecordId: recordId }),
      ...(recording && { trainingRecording: recording }),
    }
    const wanted = planItemStatusFromEvent(command).status

    if (recordId !== undefined && item.status === PlanItemStatus.Completed) {
      // The server links a record only while it completes the item: all that is left is to see what it holds.
      this.dropIssue(itemId)
      messages.clearError()
      await this.reconcileCommand(command, 'conflict')
      return this.standsAs(itemId, wanted)
    }

    const isDone =
      eventType === PlanItemEventType.Restored
        ? item.status !== PlanItemStatus.Cancelled
        : item.status === wanted && !recording
    if (isDone) return this.standsAs(itemId, item.status)

    this.dropIssue(itemId)
    state.bootstrap = applyPlanItemCommand(state.bootstrap, command)
    state.pendingCommands = [...state.pendingCommands, command]
    const storing = this.dependencies.persist().then(
      () => null,
      (error: unknown) => ({ error }),
    )
    this.storing = storing
    const unsaved = await storing
    if (!unsaved) this.noteTap(command)
    if (state.connected) await this.flush()
    // Once the server has the command, nothing hangs on what the device could not store.
    if (unsaved && this.isQueued(command)) {
      this.clearUnstoredError = messages.showError(text('mobile.feedback.changeNotStored'))
      throw unsaved.error
    }
    if (!unsaved) this.clearUnstoredError?.()
    return this.standsAs(itemId, wanted)
  }

  private canSend(): boolean {
    const { connected, pendingCommands } = this.dependencies.state
    return connected && pendingCommands.length > 0
  }

  private get taps(): StoredValue<Taps> {
    const account = this.dependencies.state.bootstrap?.account.id
    return storedValue(account && `lithmore:plan-taps:${account}`, tapsShape)
  }

  private noteTap({ planItemId, occurredAt }: PlanItemEvent): void {
    const since = Date.parse(occurredAt) - dayMilliseconds
    const recent = Object.entries(this.taps.read() ?? {}).filter(([, at]) => Date.parse(at) > since)
    this.taps.write({ ...Object.fromEntries(recent), [planItemId]: occurredAt })
  }

  /** Whether a refused command needs no word: the item stands as wished, or another window's later tap counts. */
  private isSettled(command: PlanItemEvent, server: CompanionSnapshot | null): boolean {
    const { planItemId, occurredAt, trainingRecording, trainingSessionRecordId: recordId } = command
    // What the person recorded with it would be lost without one.
    if (trainingRecording) return false
    const item = server?.items.find(({ id }) => id === planItemId)
    const isAsWanted =
      item?.status === planItemStatusFromEvent(command).status &&
      (recordId === undefined || item.outcomeRecordIds?.includes(recordId) === true)
    const latest = this.taps.read()?.[planItemId]
    const isOvertaken = recordId === undefined && latest !== undefined && Date.parse(latest) > Date.parse(occurredAt)
    return isAsWanted || isOvertaken
  }

  private async flushQueue(): Promise<void> {
    let held = false
    try {
      while (!held && this.canSend()) {
        await this.dependencies.mutate(async () => {
          const outcome = await this.sendQueue()
          held = outcome.held
          return outcome.moved
        })
      }
    } finally {
      this.flushing = null
    }
    if (!held || this.disposed) return
    const delay = Math.min(longestRetryDelay, firstRetryDelay * 2 ** this.retries++)
    this.retryTimer = setTimeout(() => void this.flush().catch(() => undefined), delay)
  }

  private async sendQueue(): Promise<{ moved: boolean; held: boolean }> {
    const { repository, state } = this.dependencies
    let moved = false
    while (state.connected) {
      // An app that is killed now must still know of what the server may have carried out.
      await this.storing
      const [command] = state.pendingCommands
      if (!command) break
      try {
        const answer = await repository.appendPlanItemEvent(command)
        moved ||= answer.stateVersion !== command.expectedStateVersion
        this.accept(command, answer)
      } catch (error) {
        const refusal = refusalOf(error)
        // The first failure has asked for the snapshot already.
        if (!refusal) return { moved: moved || this.retries === 0, held: true }
        moved = true
        this.retries = 0
        await this.reconcileCommand(command, refusal)
        continue
      }
      this.retries = 0
      await this.persistAnswer()
    }
    if (state.pendingCommands.length === 0) this.clearUnstoredError?.()
    return { moved, held: false }
  }

  private accept(command: PlanItemEvent, answer: PlanItemState): void {
    const { state } = this.dependencies
    const isSameItem = (other: PlanItemEvent) => other.planItemId === command.planItemId
    state.pendingCommands = state.pendingCommands
      .filter((queued) => queued.clientMutationId !== command.clientMutationId)
      .map((queued) => (isSameItem(queued) ? { ...queued, expectedStateVersion: answer.stateVersion } : queued))
    if (!state.bootstrap) return
    const merged = applyPlanItemState(state.bootstrap, answer)
    state.bootstrap = applyPendingCommands(merged, state.pendingCommands.filter(isSameItem))
  }

  /** Drops a refused command and keeps an issue, unless the server already shows what the person wanted. */
  private async reconcileCommand(command: PlanItemEvent, kind: ConfirmationIssue['kind']): Promise<void> {
    const { repository, state, messages } = this.dependencies
    const shown = state.bootstrap
    // The refusal is shown either way; the next read brings the snapshot.
    const server = await repository.loadBootstrap().catch(() => null)
    // Not before the read: a page closed during it would have stored neither the command nor its issue.
    state.pendingCommands = state.pendingCommands.filter(
      (queued) => queued.clientMutationId !== command.clientMutationId,
    )
    // What was changed during the read must not be undone by it; the refresh after the flush brings the rest.
    if (server && state.bootstrap === shown) state.bootstrap = applyPendingCommands(server, state.pendingCommands)

    if (!this.isSettled(command, server)) {
      this.dropIssue(command.planItemId)
      state.confirmationIssues = [...state.confirmationIssues, { command, kind }]
      messages.showError(text(`mobile.feedback.${kind === 'conflict' ? 'planChanged' : 'planUnavailable'}`))
    }
    await this.persistAnswer()
  }

  private async persistAnswer(): Promise<void> {
    try {
      await this.dependencies.persist()
    } catch {
      // An older stored queue only sends an answered command once more, under the same id.
    }
  }

  private findItem(itemId: string) {
    return this.dependencies.state.bootstrap?.items.find((item) => item.id === itemId)
  }

  private isQueued(command: PlanItemEvent): boolean {
    return this.dependencies.state.pendingCommands.some(
      (queued) => queued.clientMutationId === command.clientMutationId,
    )
  }

  private dropIssue(itemId: string): void {
    const { state } = this.dependencies
    state.confirmationIssues = state.confirmationIssues.filter(({ command }) => command.planItemId !== itemId)
  }

  private standsAs(itemId: string, status: PlanItemStatus): boolean {
    const { confirmationIssues } = this.dependencies.state
    const hasIssue = confirmationIssues.some(({ command }) => command.planItemId === itemId)
    return !hasIssue && this.findItem(itemId)?.status === status
  }
}
