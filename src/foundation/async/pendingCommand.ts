import { shallowReactive } from 'vue'
import { z } from 'zod'
import type { StorageSource } from '@/foundation/storage/deviceStorage'
import { type StoredValue, storedValue } from '@/foundation/storage/storedValue'
import { Latest } from './latest'

/**
 * A read model and at most one write that the server has not yet confirmed. The command is stored before it is sent
 * and goes out again unchanged, also after a reload, until the server accepts or refuses it. The fields are observable.
 */
export abstract class PendingCommand<Data, Command extends object> {
  data: Data | null = null
  pending: Command | null
  /** Lasts until the read that follows the command has settled. */
  busy = false
  loading = false
  /** The last read failed, or the last command's outcome is unknown. */
  failed = false
  /** Why the last command was refused. */
  rejection: string | null = null
  private readonly reads = new Latest()
  private readonly stored: StoredValue<Command>

  /** `shape` keeps out a stored command that could never be sent, and would lock the screen for good. */
  constructor(
    readonly storageKey: string,
    readonly storage: StorageSource,
    shape: z.ZodType<Command> = z.custom<Command>((value) => typeof value === 'object' && value !== null),
  ) {
    this.stored = storedValue(storageKey, shape, storage)
    this.pending = this.stored.read() ?? null
    return shallowReactive(this)
  }

  protected abstract read(): Promise<Data>
  /** Completes when the server has accepted the command. */
  protected abstract dispatch(command: Command): Promise<unknown>
  protected abstract isRejection(error: unknown): boolean

  protected describeRejection(error: unknown): string {
    return error instanceof Error ? error.message : String(error)
  }

  async refresh(): Promise<void> {
    const ticket = this.reads.take()
    this.loading = true
    try {
      const data = await this.read()
      if (!ticket.current) return
      this.data = data
      this.failed = false
    } catch {
      if (ticket.current) this.failed = true
    } finally {
      if (ticket.current) this.loading = false
    }
  }

  /** True when the server confirmed. A command that is still pending goes out in place of the given one. */
  async execute(command: Command | null = this.pending): Promise<boolean> {
    if (this.busy || !command) return false
    // Through JSON: it is what a reload would find, and `structuredClone` refuses a form's reactive draft.
    const pending = (this.pending ??= JSON.parse(JSON.stringify(command)) as Command)
    this.stored.write(pending)
    this.busy = true
    this.failed = false
    this.rejection = null
    try {
      await this.dispatch(pending)
      this.clearPending()
      await this.refresh()
      return true
    } catch (error) {
      if (this.isRejection(error)) {
        this.clearPending()
        this.rejection = this.describeRejection(error)
        await this.refresh()
      } else {
        this.failed = true
      }
      return false
    } finally {
      this.busy = false
    }
  }

  clearPending(): void {
    this.pending = null
    this.stored.remove()
  }
}
