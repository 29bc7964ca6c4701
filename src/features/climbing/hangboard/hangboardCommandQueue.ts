/*
 * Sends changes to the person's hangboarding data through `PendingCommand`, which keeps the busy
 * flag and the pending command. The subclass supplies what differs here: how the state is read,
 * which repository method takes a command, and which errors count as a refusal. Finished guided
 * sessions are no command; they have `record` on the repository.
 */
import type { HangboardHistoryPage, HangboardingState } from '@/contract/hangboard/hangboardingState'
import type { HangboardPreferencesSave, HangboardProgrammeCommand } from '@/contract/hangboard/programmes'
import type { HangboardPlanSession } from '@/contract/hangboard/routine'
import type { TrainingHistoryQuery } from '@/contract/reads/historyQuery'
import type { GuidedSessionResult, GuidedSessionSubmission } from '@/contract/workouts/guidedSession'
import type { PlanCommand } from '@/contract/workouts/planCommand'
import { PendingCommand } from '@/foundation/async/pendingCommand'
import { isRefusal } from '@/foundation/async/refusal'
import type { StorageSource } from '@/foundation/storage/deviceStorage'

export interface HangboardingRepository {
  read(): Promise<HangboardingState>
  history(query: TrainingHistoryQuery): Promise<HangboardHistoryPage>
  preferences(input: HangboardPreferencesSave): Promise<unknown>
  programme(input: HangboardProgrammeCommand): Promise<unknown>
  saveRoutine(routine: HangboardPlanSession, requestId: string): Promise<unknown>
  record(input: GuidedSessionSubmission): Promise<GuidedSessionResult>
  schedule(input: PlanCommand): Promise<unknown>
}

/**
 * A routine carries its request id beside the input because `saveRoutine` takes the two apart. The
 * id is part of the command, so sending a pending one again repeats the same id.
 */
export type HangboardCommand =
  | { kind: 'routine'; input: HangboardPlanSession; requestId: string }
  | { kind: 'programme'; input: HangboardProgrammeCommand }
  | { kind: 'schedule'; input: PlanCommand }
  | { kind: 'boards'; input: HangboardPreferencesSave }

export class HangboardCommandQueue extends PendingCommand<HangboardingState, HangboardCommand> {
  constructor(
    private readonly repository: HangboardingRepository,
    storageKey: string,
    storage: StorageSource,
  ) {
    super(storageKey, storage)
  }

  get blocked(): boolean {
    // A command whose answer was lost is still pending after `busy` has ended, so both have to be
    // checked.
    return this.busy || this.pending !== null
  }

  protected read(): Promise<HangboardingState> {
    return this.repository.read()
  }

  /**
   * The repository's answers are discarded; a failure reaches the caller as a rejected promise.
   */
  protected async dispatch(command: HangboardCommand): Promise<void> {
    if (command.kind === 'routine') await this.repository.saveRoutine(command.input, command.requestId)
    else if (command.kind === 'programme') await this.repository.programme(command.input)
    else if (command.kind === 'schedule') await this.repository.schedule(command.input)
    else if (command.kind === 'boards') await this.repository.preferences(command.input)
  }

  /**
   * A refusal lets the pending command be dropped, while another error, such as a failed fetch,
   * keeps it for a further try.
   */
  protected isRejection(error: unknown): boolean {
    return isRefusal(error)
  }
}
