import type { ReactionKind } from '@/contract/social/social'
import type { SharedSession } from '@/contract/social/socialReads'
import type { Ticket } from '@/foundation/async/latest'
import { updateKudos } from '../kudos/kudosSummary'
import type { SocialPort } from '../host/socialHost'
import type { SocialLocation } from '../routes'
import { isAnswer, type SocialSession } from '../host/socialSession'
import type { SocialSharingActions } from '../sharing/socialSharingActions'

/** Shared workouts and the kudos on them. */
export class SocialFeedReader {
  constructor(
    private readonly port: SocialPort,
    private readonly session: SocialSession,
    private readonly actions: SocialSharingActions,
  ) {}

  async readFeed(ticket: Ticket, more: boolean): Promise<void> {
    const { state } = this.session
    const answer = await this.port.read({ op: 'feed', cursor: (more && state.nextCursor) || undefined })
    if (!isAnswer(answer, 'feed') || !ticket.current) return
    state.feed = more ? [...state.feed, ...answer.items] : answer.items
    state.nextCursor = answer.nextCursor
  }

  async readSession(
    { profileRef, occurrenceRef }: Extract<SocialLocation, { view: 'session' }>,
    ticket: Ticket,
  ): Promise<void> {
    const answer = await this.port.read({ op: 'session', source: { profileRef }, occurrenceRef })
    if (!isAnswer(answer, 'session') || !ticket.current) return
    this.session.state.session = answer.item
    this.session.state.sessionOwn = answer.own
  }

  /** Reacts to a workout, or takes the reaction back; the shown counts follow without another read. */
  async toggleKudos({ source, occurrenceRef }: SharedSession, kind: ReactionKind | null): Promise<void> {
    const reaction = { op: 'react', source, occurrenceRef, nice: kind !== null, ...(kind && { kind }) } as const
    if (!(await this.actions.act(reaction, { refresh: false }))) return
    const { state } = this.session
    const updated = (item: SharedSession): SharedSession =>
      item.occurrenceRef === occurrenceRef ? { ...item, nice: updateKudos(item.nice, kind) } : item
    state.feed = state.feed.map(updated)
    state.session = state.session && updated(state.session)
  }
}
