/*
 * Reads shared routines through the port and puts the answers into the session's state. Each read
 * carries a ticket that is checked after the wait, so an answer that has been overtaken changes
 * nothing.
 */
import type { Ticket } from '@/foundation/async/latest'
import type { SocialPort } from '../host/socialHost'
import type { SocialLocation } from '../routes'
import { isAnswer, type SocialSession } from '../host/socialSession'

/** Routines that people share. */
export class SocialRoutineReader {
  constructor(
    private readonly port: SocialPort,
    private readonly session: SocialSession,
  ) {}

  async readRoutine(publicationRef: string, ticket: Ticket): Promise<void> {
    const answer = await this.port.read({ op: 'routine', publicationRef })
    if (isAnswer(answer, 'routine') && ticket.current) this.session.state.routine = answer
  }

  async readRoutines(
    { routineId, publisherHandle }: Extract<SocialLocation, { view: 'routines' }>,
    ticket: Ticket,
    more: boolean,
  ): Promise<void> {
    const { state } = this.session
    // With a routine id only the publication of that routine is read, and the list and its cursor
    // stay as they are.
    if (routineId !== undefined) {
      const answer = await this.port.read({ op: 'routine_publication', routineId })
      if (isAnswer(answer, 'routine_publication') && ticket.current) state.publication = answer
      return
    }
    // An empty search and a false flag are sent as undefined, and the cursor goes along only when
    // more is asked for.
    const answer = await this.port.read({
      op: 'routines',
      query: state.query || undefined,
      publisherHandle,
      own: state.ownRoutines || undefined,
      limit: 12,
      cursor: (more && state.nextCursor) || undefined,
    })
    if (!isAnswer(answer, 'routines') || !ticket.current) return
    // A further page is appended; a fresh read replaces the list.
    state.routines = more ? [...state.routines, ...answer.routines] : answer.routines
    state.nextCursor = answer.nextCursor
  }
}
