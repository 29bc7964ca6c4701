/*
 * Sends the writes of a training workspace one at a time and keeps its read model. The base class
 * runs the course of a command, and this class tells it how to read, where each kind is sent and
 * which errors are refusals. That last answer matters most: a refused command is dropped, while
 * after other errors it stays pending to be sent again. Loading more routines runs beside this and
 * shares the `data`, `loading` and `failed` fields.
 */
import { z } from 'zod'
import type { EnduranceProgrammeCommand } from '@/contract/endurance/programmes'
import type { EnduranceTrainingRead } from '@/contract/endurance/trainingRead'
import type { PlanCommand } from '@/contract/workouts/planCommand'
import type { RoutineSave, SavedRoutine } from '@/contract/workouts/routine'
import { text } from '@/core/locale/textAccess'
import { PendingCommand } from '@/foundation/async/pendingCommand'
import { isRefusal, refusalReason } from '@/foundation/async/refusal'
import type { StorageSource } from '@/foundation/storage/deviceStorage'

/**
 * A routine carries its request id within the stored command, so sending it again after a reload
 * uses the same id.
 */
export type EnduranceTrainingCommand =
  | { readonly kind: 'routine'; readonly requestId: string; readonly input: RoutineSave }
  | { readonly kind: 'programme'; readonly input: EnduranceProgrammeCommand }
  | { readonly kind: 'schedule'; readonly input: PlanCommand }

export interface EnduranceTrainingRepository {
  read(cursor?: string): Promise<EnduranceTrainingRead>
  programme(command: EnduranceProgrammeCommand): Promise<unknown>
  saveRoutine(input: RoutineSave, requestId: string): Promise<SavedRoutine>
  schedule(input: PlanCommand): Promise<unknown>
}

// Only the envelope is checked: the input goes out exactly as it did before, and the server judges it.
const EnvelopeSchema = z.object({ kind: z.enum(['routine', 'programme', 'schedule']), input: z.object({}) })
/**
 * A custom schema passes the stored value on as it is; the object schema alone would strip the
 * keys it does not name, such as `requestId` and all that `input` holds.
 */
const StoredCommandSchema = z.custom<EnduranceTrainingCommand>((stored) => EnvelopeSchema.safeParse(stored).success)

/** The read model and the writes of one sport's training workspace. */
export class EnduranceTrainingCommands extends PendingCommand<EnduranceTrainingRead, EnduranceTrainingCommand> {
  /** What the last confirmed `routine` command has saved. */
  savedRoutine: SavedRoutine | null = null

  constructor(
    readonly repository: EnduranceTrainingRepository,
    storageKey: string,
    storage: StorageSource,
  ) {
    super(storageKey, storage, StoredCommandSchema)
  }

  /** Nothing new may be written. */
  get locked(): boolean {
    // A pending command locks even when nothing is under way, because it goes out in place of a
    // new one.
    return this.busy || this.pending !== null
  }

  /** Adds the next page of saved routines to the read, unless a newer read has come meanwhile. */
  async loadMoreRoutines(): Promise<void> {
    const { data } = this
    // Ends early on the last page and during another load, so the same page is not added twice.
    if (!data?.nextRoutineCursor || this.loading) return
    this.loading = true
    try {
      const { routines, nextRoutineCursor } = await this.repository.read(data.nextRoutineCursor)
      // The same object means that no newer read has replaced the data during the wait. Otherwise
      // this page is dropped, since its cursor belongs to the former list.
      if (this.data === data) this.data = { ...data, routines: [...data.routines, ...routines], nextRoutineCursor }
      this.failed = false
    } catch {
      // The routines and the cursor are left as they were, so the same page can be asked for
      // again.
      this.failed = true
    } finally {
      this.loading = false
    }
  }

  protected read(): Promise<EnduranceTrainingRead> {
    return this.repository.read()
  }

  protected async dispatch(command: EnduranceTrainingCommand): Promise<void> {
    // Only a routine's answer is kept; what the other two return is ignored.
    if (command.kind === 'routine')
      this.savedRoutine = await this.repository.saveRoutine(command.input, command.requestId)
    else if (command.kind === 'programme') await this.repository.programme(command.input)
    else await this.repository.schedule(command.input)
  }

  protected isRejection(error: unknown): boolean {
    return isRefusal(error)
  }

  protected override describeRejection(error: unknown): string {
    // A refusal without a reason of its own gets the general text.
    return refusalReason(error) ?? text('common.saveRefused')
  }
}
