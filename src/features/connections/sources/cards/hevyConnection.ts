/*
 * Runs Hevy's commands one at a time and imports page after page until the server reports nothing
 * pending. `perform` wraps each action with a ticket, the busy flag and the error message, and
 * `send` stores an answer only while that ticket is current. `pause` withdraws the ticket, so a
 * run that was overtaken can no longer touch the shared state.
 */
import { shallowReactive } from 'vue'
import { ConnectedService } from '@/contract/records/vocabulary'
import type { HevyCommand, IntegrationConnection, IntegrationResult } from '@/contract/sync/integrations'
import { Latest, type Ticket } from '@/foundation/async/latest'
import type { MessageKey } from '@/messages/messageKey'
import type { SendCommand } from './connectionOf'

interface HevyState {
  busy: boolean
  /**
   * The key of a message, not its text; empty when the last action has not failed.
   */
  error: MessageKey | ''
  connection: IntegrationConnection | null
}

const service = ConnectedService.Hevy

/** Hevy's direct connection, which imports a page for each command. */
export class HevyConnection {
  readonly state = shallowReactive<HevyState>({ busy: false, error: '', connection: null })
  private readonly latest = new Latest()

  constructor(private readonly command: SendCommand) {}

  /** Takes the server's view, unless a command of its own is under way. */
  follow(connection: IntegrationConnection | null): void {
    if (!this.state.busy) this.state.connection = connection
  }

  /** A page that is on its way is still imported, but no further one. */
  pause(): void {
    // Both steps are needed: once its ticket is withdrawn, the running action no longer clears
    // `busy` itself, and a new sync would be turned away.
    this.latest.cancel()
    this.state.busy = false
  }

  connect(apiKey: string): Promise<void> {
    return this.perform('connections.connectFailed', async (ticket) => {
      // An answer that came too late is undefined, so no import starts after a pause.
      if (await this.send({ action: 'hevy_connect', service, apiKey }, ticket)) await this.importPages(ticket)
    })
  }

  sync(): Promise<void> {
    return this.perform('connections.syncFailed', (ticket) => this.importPages(ticket))
  }

  disconnect(): Promise<void> {
    return this.perform('connections.disconnectFailed', async (ticket) => {
      const { connection } = this.state
      if (connection) await this.send({ action: 'hevy_disconnect', service, revision: connection.revision }, ticket)
    })
  }

  private async importPages(ticket: Ticket): Promise<void> {
    if (!this.state.connection?.connected) return
    // Read once before the loop: every page of a run is asked for with the revision it began with,
    // even though each answer replaces the stored connection.
    const { revision } = this.state.connection
    let answer: IntegrationResult | undefined
    // The first request has no checkpoint, and each later one passes on that of the answer before.
    // The loop also ends when `send` returns nothing after a pause.
    do {
      const checkpoint = answer?.checkpoint
      answer = await this.send({ action: 'hevy_sync', service, revision, ...(checkpoint && { checkpoint }) }, ticket)
    } while (answer?.connection.cloudSync?.pending)
  }

  /** Nothing when the answer is no longer wanted. */
  private async send(command: HevyCommand, ticket: Ticket): Promise<IntegrationResult | undefined> {
    // A rejection is not caught here but goes up to `perform`, which turns it into the error
    // message.
    const answer = await this.command(command)
    if (!ticket.current) return undefined
    this.state.connection = answer.connection
    return answer
  }

  private async perform(failure: MessageKey, work: (ticket: Ticket) => Promise<void>): Promise<void> {
    const { state } = this
    // A second action during a running one is dropped without an error, not queued.
    if (state.busy) return
    const ticket = this.latest.take()
    state.busy = true
    state.error = ''
    try {
      await work(ticket)
    } catch {
      // The failure of an action that was paused stays silent, as it may belong to a run that
      // another has replaced.
      if (ticket.current) state.error = failure
    } finally {
      if (ticket.current) state.busy = false
    }
  }
}
