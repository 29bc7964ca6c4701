/*
 * Keeps the state of one cloud connection and sends its commands one at a time. The server's view
 * comes in through `follow`, and answers to commands come in through `send`; both replace the
 * connection in the shared state. Connecting either leaves an address where access must be
 * approved or goes straight on to a first sync.
 */
import { shallowReactive } from 'vue'
import type { ConnectedService } from '@/contract/records/vocabulary'
import type { CloudAccountChoice, CloudCommand, IntegrationConnection } from '@/contract/sync/integrations'
import { openableAddress } from '@/foundation/webAddress'
import type { SendCommand } from './connectionOf'

interface CloudState {
  busy: boolean
  failed: boolean
  /** Where the person approves access; empty when nobody is waiting for that. */
  authorizationUrl: string
  connection: IntegrationConnection | null
}

/** A source whose data the server fetches from the source's cloud. */
export class CloudConnection {
  /**
   * Shallow: replacing a property is noticed, but a change inside `connection` is not, so the
   * connection has to be replaced as a whole.
   */
  readonly state = shallowReactive<CloudState>({ busy: false, failed: false, authorizationUrl: '', connection: null })

  constructor(
    private readonly service: ConnectedService,
    private readonly command: SendCommand,
  ) {}

  /** Takes the server's view, unless a command of its own is under way. */
  follow(connection: IntegrationConnection | null): void {
    const { state } = this
    if (state.busy) return
    // A connected entry with a new revision ends the wait for approval. If revision 1 was not
    // connected and revision 2 is, the address is cleared; the same revision arriving again leaves
    // it.
    const wasApproved = connection?.connected && connection.revision !== state.connection?.revision
    if (wasApproved) state.authorizationUrl = ''
    state.connection = connection
  }

  async connect(apiKey?: string, account?: CloudAccountChoice, weightUnit?: 'kg' | 'lb'): Promise<void> {
    const { state, service } = this
    if (state.busy) return
    state.authorizationUrl = ''
    // Values that were not given leave out their key altogether instead of sending it empty.
    const given = { ...(account && { account }), ...(weightUnit && { weightUnit }), ...(apiKey && { apiKey }) }
    await this.send({ action: 'cloud_connect', service, ...given })
    // An address means that the approval is still to come, so a sync would be too early. `send`
    // has already cleared `busy`, without which `sync` would return at once.
    if (!state.failed && !state.authorizationUrl) await this.sync()
  }

  async sync(): Promise<void> {
    const { busy, connection } = this.state
    if (busy || !connection?.connected) return
    await this.send({ action: 'cloud_sync', service: this.service, revision: connection.revision })
  }

  async disconnect(): Promise<void> {
    const { busy, connection } = this.state
    if (busy || !connection) return
    await this.send({ action: 'cloud_disconnect', service: this.service, revision: connection.revision })
    // After a failure the address stays, so an approval under way can still be finished.
    if (!this.state.failed) this.state.authorizationUrl = ''
  }

  private async send(command: CloudCommand): Promise<void> {
    const { state } = this
    state.busy = true
    state.failed = false
    try {
      const { connection, authorizationUrl } = await this.command(command)
      state.connection = connection
      // No address means no approval is needed. The `finally` block still runs on this return and
      // clears `busy`.
      if (authorizationUrl === undefined) return
      state.authorizationUrl = openableAddress(authorizationUrl) ?? ''
      // An address that may not be opened has become empty, and counts as a failed command.
      state.failed = !state.authorizationUrl
    } catch {
      state.failed = true
    } finally {
      state.busy = false
    }
  }
}
