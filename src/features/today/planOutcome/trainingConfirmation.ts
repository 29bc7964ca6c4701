import { shallowReactive } from 'vue'
import type { PlanTrainingSessions } from '@/contract/sync/planItemEvent'
import type { PlanItemRecording } from '@/contract/workouts/setEntry'
import { Latest } from '@/foundation/async/latest'
import { isRefusal } from '@/foundation/async/refusal'
import { jsonClone } from '@/foundation/storage/json'

export interface ConfirmationPort {
  load(wholeDay: boolean): Promise<PlanTrainingSessions>
  /** Both answer whether the item now stands as it should. */
  confirm(recordId: string): Promise<boolean>
  record(recording: PlanItemRecording): Promise<boolean>
}

/** Finds out how one planned training was done. Where the server knows already, the person is not asked. */
export class TrainingConfirmation {
  answer: PlanTrainingSessions | undefined = undefined
  /** There is something to ask or to tell. */
  shown = false
  loading = false
  busy = false
  failed = false
  reviewing = false
  /** A recording whose fate is unknown. It alone may be sent, so that nothing is recorded twice. */
  locked: PlanItemRecording | undefined = undefined
  private wholeDay = false
  private readonly latest = new Latest()

  constructor(
    private readonly port: ConfirmationPort,
    private readonly done: () => void,
    /** The person has said that it was not as planned. */
    private readonly differently = false,
  ) {
    return shallowReactive(this)
  }

  async load(wholeDay = this.wholeDay): Promise<void> {
    const ticket = this.latest.take()
    Object.assign(this, { wholeDay, loading: true, failed: false, answer: undefined })
    try {
      const answer = await this.port.load(wholeDay)
      if (!ticket.current) return
      const hasNothing = answer.sessions.length === 0 && answer.linkedRecordId === null
      if (hasNothing && answer.canExpand && !wholeDay) return await this.load(true)
      Object.assign(this, { answer, reviewing: false, locked: undefined })
      if (answer.linkedRecordId) await this.confirm(answer.linkedRecordId)
      else if (hasNothing && answer.asPlanned && !this.differently) {
        const { stateVersion: expectedStateVersion, occurredAt } = answer.asPlanned
        const utc = new Date(occurredAt).toISOString()
        await this.save({
          mode: 'as_planned',
          confirmationId: crypto.randomUUID(),
          expectedStateVersion,
          occurredAt: utc,
        })
      } else this.shown = true
    } catch {
      if (ticket.current) Object.assign(this, { failed: true, shown: true })
    } finally {
      if (ticket.current) this.loading = false
    }
  }

  confirm(recordId: string): Promise<void> {
    return this.send(() => this.port.confirm(recordId).catch(() => false))
  }

  save(recording: PlanItemRecording): Promise<void> {
    return this.send(async () => {
      const locked = (this.locked ??= jsonClone(recording))
      try {
        if (await this.port.record(locked)) return true
      } catch (error) {
        if (!isRefusal(error)) return false
      }
      this.locked = undefined
      // The item may have a new version, and with the old one every further try would be refused as well.
      this.answer = await this.port.load(this.wholeDay).catch(() => this.answer)
      return false
    })
  }

  review(reviewing: boolean): void {
    Object.assign(this, { reviewing, failed: false })
  }

  dispose(): void {
    this.latest.dispose()
  }

  private async send(write: () => Promise<boolean>): Promise<void> {
    if (this.busy) return
    Object.assign(this, { busy: true, failed: false })
    const succeeded = await write()
    this.busy = false
    if (this.latest.disposed) return
    if (succeeded) this.done()
    else Object.assign(this, { failed: true, shown: true })
  }
}
