/*
 * Reads shared workouts into the session's state and keeps the reactions and comment counts shown
 * there up to date. Reads take a ticket from the caller and drop their answer when it is outdated.
 * Reactions go through the sharing actions, and after a success the held copies are patched in
 * place of another read.
 */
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
    // Checked after the wait: by now the person may have gone elsewhere, and a late answer must
    // not overwrite what is shown there.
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

  async react(
    { source, occurrenceRef }: Pick<SharedSession, 'source' | 'occurrenceRef'>,
    kind: ReactionKind | null,
  ): Promise<boolean> {
    // Null takes the reaction back: it sends nice as false and leaves the kind out altogether.
    const reaction = { op: 'react', source, occurrenceRef, nice: kind !== null, ...(kind && { kind }) } as const
    // The refresh is turned off because toggleKudos patches the counts itself. A null from the
    // action counts as not done, so nothing is patched then.
    return (await this.actions.act(reaction, { refresh: false })) !== null
  }

  /** Reacts to a workout, or takes the reaction back; the shown counts follow without another read. */
  async toggleKudos(item: SharedSession, kind: ReactionKind | null): Promise<void> {
    if (await this.react(item, kind)) this.update(item, ({ nice }) => ({ nice: updateKudos(nice, kind) }))
  }

  countComments(item: SharedSession, delta: number): void {
    // Never falls below zero: a held count of 3 with a delta of -4 gives 0.
    if (delta !== 0) this.update(item, ({ commentCount }) => ({ commentCount: Math.max(0, commentCount + delta) }))
  }

  /**
   * The same workout may stand in the feed and be open by itself, so both copies are changed. The
   * change gets each held copy, not the caller's item, which may be older.
   */
  private update({ occurrenceRef }: SharedSession, change: (held: SharedSession) => Partial<SharedSession>): void {
    const { state } = this.session
    const updated = (held: SharedSession) =>
      held.occurrenceRef === occurrenceRef ? { ...held, ...change(held) } : held
    state.feed = state.feed.map(updated)
    state.session = state.session && updated(state.session)
  }
}
