/*
 * Hands out the address of the event stream, with a ticket made for the reader's account.
 */
import { RealtimeTicketSchema } from '@/contract/sync/realtime'
import { type Endpoint, read } from '../http/endpoint'

export const eventsTicket: Endpoint = {
  file: 'events_ticket.php',
  get: read({
    answer: RealtimeTicketSchema,
    run: (workspace, _query, service) => ({ url: `/api/events.php?ticket=${service.feed.ticket(workspace.account)}` }),
  }),
}
