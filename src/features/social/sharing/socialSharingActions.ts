/*
 * Reads settings, the inbox, single invitations and the catalogue into the session's state, and
 * sends commands one at a time. A read writes its answer only while its ticket is current, and
 * joins it to the earlier pages when more was asked for. `act` gives a command its idempotency
 * key, checks the ops in `profileCommands` for an enabled profile, sends the command and refreshes
 * the view. A command that lacks a profile waits in `pendingAction` until a `profile` command has
 * enabled one, and `act` then sends it.
 */
import type { SocialCommand, SocialMutationResult } from '@/contract/social/socialCommand'
import { Latest, type Ticket } from '@/foundation/async/latest'
import { RequestIds } from '@/foundation/async/requestIds'
import type { SocialCommandDraft } from '../host/socialCommandDraft'
import type { SocialPort } from '../host/socialHost'
import { socialNoticeKey } from '../host/socialNoticeKey'
import { isAnswer, type SocialSession } from '../host/socialSession'

export interface SocialControllerOptions {
  /** Reads only the person's own profile. */
  identityOnly: boolean
}

/** These show the person to others, who need to see by whom. */
const profileCommands: ReadonlySet<SocialCommand['op']> = new Set([
  'connection',
  'invitation',
  'publish_routine',
  'react',
  'comment',
])

/** What the person shares, and every command of the social screens. */
export class SocialSharingActions {
  private readonly commands = new Latest()
  private readonly catalogueSearches = new Latest()
  /**
   * Once true, the profile gate reads nothing more. It changes only with a current settings
   * answer, a `profile` receipt or `clear`.
   */
  private profileReady = false
  private readonly requestIds = new RequestIds()
  /** Sent as soon as the person has a profile. */
  private pendingAction: SocialCommandDraft | null = null

  constructor(
    private readonly port: SocialPort,
    private readonly session: SocialSession,
    private readonly options: SocialControllerOptions,
    private readonly refreshView: () => Promise<void>,
  ) {}

  clear(): void {
    this.commands.cancel()
    this.catalogueSearches.cancel()
    this.profileReady = false
    this.requestIds.forget()
    this.pendingAction = null
  }

  async readSettings(ticket: Ticket, more: boolean): Promise<void> {
    const { state } = this.session
    const { identityOnly } = this.options
    // The catalogue is fetched alongside only while none is loaded. `searchCatalogue` catches its
    // own failed read, so that does not cost the person the settings.
    const [answer] = await Promise.all([
      this.port.read({
        op: 'settings',
        limit: identityOnly ? 1 : undefined,
        cursor: (more && state.nextCursor) || undefined,
      }),
      identityOnly || state.catalogue ? undefined : this.searchCatalogue(''),
    ])
    if (!isAnswer(answer, 'settings') || !ticket.current) return
    const earlier = more ? state.settings : null
    this.profileReady = answer.profile?.enabled === true
    // Only the three lists grow: two private shares and a further page of three make five.
    // Everything else, the revision included, comes from the newest answer.
    state.settings = earlier
      ? {
          ...answer,
          privateShares: [...earlier.privateShares, ...answer.privateShares],
          invitations: [...earlier.invitations, ...answer.invitations],
          blockedProfiles: [...earlier.blockedProfiles, ...answer.blockedProfiles],
        }
      : answer
    state.nextCursor = answer.nextCursor
  }

  async readInvitations(ticket: Ticket, more: boolean): Promise<void> {
    const { state } = this.session
    const answer = await this.port.read({ op: 'inbox', cursor: (more && state.nextCursor) || undefined })
    if (!isAnswer(answer, 'inbox') || !ticket.current) return
    state.invitations = more ? [...state.invitations, ...answer.invitations] : answer.invitations
    state.nextCursor = answer.nextCursor
  }

  async readInvitation(ticket: Ticket, invitationRef: string, token: string | undefined): Promise<void> {
    const answer = await this.port.read({ op: 'invitation', invitationRef, token })
    if (!isAnswer(answer, 'invitation') || !ticket.current) return
    this.session.state.invitation = answer.invitation
  }

  async searchCatalogue(query: string, more = false): Promise<void> {
    const { state } = this.session
    const ticket = this.session.reads.join()
    const search = this.catalogueSearches.take()
    // Both tickets must hold: one belongs to this search, the other to the session's reads. A
    // failure is also reported only while both do.
    const isWanted = () => search.current && ticket.current
    const earlier = more ? state.catalogue : null
    try {
      const answer = await this.port.read({
        op: 'catalogue',
        query: query || undefined,
        limit: 25,
        cursor: earlier?.nextCursor ?? undefined,
      })
      if (!isAnswer(answer, 'catalogue') || !isWanted()) return
      state.catalogue = { ...answer, exercises: [...(earlier?.exercises ?? []), ...answer.exercises] }
    } catch (error) {
      if (isWanted()) this.session.fail(error)
    }
  }

  /** Resolves with null when the command failed, waits for a profile, or came while another one ran. */
  async act(command: SocialCommandDraft, { refresh = true } = {}): Promise<SocialMutationResult | null> {
    const { state } = this.session
    if (state.busy) return null
    const ticket = this.commands.take()
    // `busy` is set before the first await, so a second call in the meantime finds it and returns
    // null.
    Object.assign(state, { busy: true, error: false, notice: '' })
    try {
      // The key is drawn from the draft before the gate. It is forgotten only after a receipt, so
      // a failed command that is sent again unchanged keeps its key.
      const keyed: SocialCommand = { ...command, idempotencyKey: this.requestIds.idFor(command) }
      if (profileCommands.has(command.op) && !(await this.passesProfileGate(keyed, ticket))) return null
      const receipt = await this.port.command(keyed)
      if (!ticket.current) return null
      if (command.op === 'profile') {
        this.profileReady = receipt.profile?.enabled === true
        state.setupRequired = false
      }
      this.requestIds.forget()
      // Reading again may take long, and the person may have gone on by then.
      state.notice = socialNoticeKey(command, receipt)
      if (refresh) await this.refreshView()
      if (!ticket.current) return null

      if (receipt.invitationUrl) state.invitationUrl = receipt.invitationUrl
      const held = this.pendingAction
      if (held && command.op === 'profile' && this.profileReady) {
        this.pendingAction = null
        // The nested `act` would return null at once if `busy` were still set. The caller gets the
        // receipt of the `profile` command, not that of the held one.
        state.busy = false
        await this.act(held)
      }
      return receipt
    } catch (error) {
      if (ticket.current) this.session.fail(error)
      return null
    } finally {
      // A run whose ticket has been replaced or cancelled leaves `busy` alone, as it may by then
      // belong to another command.
      if (ticket.current) state.busy = false
    }
  }

  /** Without an enabled profile the command is held back, and the screens ask for the profile. */
  private async passesProfileGate(command: SocialCommand, ticket: Ticket): Promise<boolean> {
    if (this.profileReady) return true
    const answer = await this.port.read({ op: 'settings', limit: 1 })
    if (!ticket.current) return false
    // Thrown inside the `try` of `act`, so it reaches `session.fail` and the command resolves with
    // null.
    if (!isAnswer(answer, 'settings')) throw new Error('Social profile unavailable.')
    this.profileReady = answer.profile?.enabled === true
    if (this.profileReady) return true

    const { SocialCommandSchema } = await import('@/contract/social/socialCommand')
    // Loading the schema is another wait, so the ticket is checked again before anything is held
    // back.
    if (!ticket.current) return false
    // The held draft carries no key, because `act` assigns one when it sends the draft.
    const { idempotencyKey: _used, ...held } = SocialCommandSchema.parse(command)
    this.pendingAction = held
    this.session.state.settings = answer
    this.session.state.setupRequired = true
    return false
  }
}
