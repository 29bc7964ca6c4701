import type { SocialCommand, SocialMutationResult } from '@/contract/social/socialCommand'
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
  private mutationGeneration = 0
  private catalogueGeneration = 0
  private profileReady = false
  /** The last command that has not succeeded: given again, it goes out under the same key. */
  private retryCommand: { readonly signature: string; readonly command: SocialCommand } | null = null
  /** Sent as soon as the person has a profile. */
  private pendingAction: SocialCommandDraft | null = null

  constructor(
    private readonly port: SocialPort,
    private readonly session: SocialSession,
    private readonly options: SocialControllerOptions,
    private readonly refreshView: () => Promise<void>,
  ) {}

  clear(): void {
    this.mutationGeneration += 1
    this.catalogueGeneration += 1
    this.profileReady = false
    this.retryCommand = null
    this.pendingAction = null
  }

  async readSettings(generation: number, more: boolean): Promise<void> {
    const { state } = this.session
    const { identityOnly } = this.options
    const [answer] = await Promise.all([
      this.port.read({
        op: 'settings',
        limit: identityOnly ? 1 : undefined,
        cursor: (more && state.nextCursor) || undefined,
      }),
      identityOnly || state.catalogue ? undefined : this.searchCatalogue(''),
    ])
    if (!isAnswer(answer, 'settings') || !this.session.isCurrent(generation)) return
    const earlier = more ? state.settings : null
    this.profileReady = answer.profile?.enabled === true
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

  async readInvitations(generation: number, more: boolean): Promise<void> {
    const { state } = this.session
    const answer = await this.port.read({ op: 'inbox', cursor: (more && state.nextCursor) || undefined })
    if (!isAnswer(answer, 'inbox') || !this.session.isCurrent(generation)) return
    state.invitations = more ? [...state.invitations, ...answer.invitations] : answer.invitations
    state.nextCursor = answer.nextCursor
  }

  async readInvitation(generation: number, invitationRef: string, token: string | undefined): Promise<void> {
    const answer = await this.port.read({ op: 'invitation', invitationRef, token })
    if (!isAnswer(answer, 'invitation') || !this.session.isCurrent(generation)) return
    this.session.state.invitation = answer.invitation
  }

  async searchCatalogue(query: string, more = false): Promise<void> {
    const { state, generation } = this.session
    const search = ++this.catalogueGeneration
    const isWanted = () => search === this.catalogueGeneration && this.session.isCurrent(generation)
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
    const mutation = ++this.mutationGeneration
    const isLatest = () => mutation === this.mutationGeneration
    Object.assign(state, { busy: true, error: false, notice: '' })
    try {
      const keyed = this.keyed(command)
      if (profileCommands.has(command.op) && !(await this.passesProfileGate(keyed, isLatest))) return null
      const receipt = await this.port.command(keyed)
      if (!isLatest()) return null
      if (command.op === 'profile') {
        this.profileReady = receipt.profile?.enabled === true
        state.setupRequired = false
      }
      this.retryCommand = null
      if (refresh) await this.refreshView()
      if (!isLatest()) return null

      state.notice = socialNoticeKey(command, receipt)
      if (receipt.invitationUrl) state.invitationUrl = receipt.invitationUrl
      const held = this.pendingAction
      if (held && command.op === 'profile' && this.profileReady) {
        this.pendingAction = null
        state.busy = false
        await this.act(held)
      }
      return receipt
    } catch (error) {
      if (isLatest()) this.session.fail(error)
      return null
    } finally {
      if (isLatest()) state.busy = false
    }
  }

  private keyed(command: SocialCommandDraft): SocialCommand {
    const signature = JSON.stringify(command)
    if (this.retryCommand?.signature !== signature) {
      this.retryCommand = { signature, command: { ...command, idempotencyKey: crypto.randomUUID() } }
    }
    return this.retryCommand.command
  }

  /** Without an enabled profile the command is held back, and the screens ask for the profile. */
  private async passesProfileGate(command: SocialCommand, isLatest: () => boolean): Promise<boolean> {
    if (this.profileReady) return true
    const answer = await this.port.read({ op: 'settings', limit: 1 })
    if (!isLatest()) return false
    if (!isAnswer(answer, 'settings')) throw new Error('Social profile unavailable.')
    this.profileReady = answer.profile?.enabled === true
    if (this.profileReady) return true

    const { SocialCommandSchema } = await import('@/contract/social/socialCommand')
    if (!isLatest()) return false
    const { idempotencyKey: _used, ...held } = SocialCommandSchema.parse(command)
    this.pendingAction = held
    this.session.state.settings = answer
    this.session.state.setupRequired = true
    return false
  }
}
