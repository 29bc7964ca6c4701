import { z } from 'zod'

/** Milliseconds on which server and client agree. */
export const realtimeTimings = Object.freeze({
  heartbeat: 15_000,
  readyTimeout: 20_000,
  snapshotStaleAfter: 1_800_000,
  heartbeatTimeout: 45_000,
  ticketLifetime: 60_000,
  connectionLifetime: 300_000,
  recoverySweep: 30_000,
  retryMinimum: 30_000,
  retryMaximum: 300_000,
})

/** The short-lived address of the event stream; null while the server offers none. */
export const RealtimeTicketSchema = z.object({ url: z.string().min(1).nullable() })
export type RealtimeTicket = z.infer<typeof RealtimeTicketSchema>

export const RealtimeChangeSchema = z.object({ workspace: z.boolean(), social: z.boolean() })
export type RealtimeChange = z.infer<typeof RealtimeChangeSchema>

export const RealtimeEventSchemas = Object.freeze({
  ready: z.object({ marker: z.int().min(0), revision: z.string().min(1).optional() }),
  change: RealtimeChangeSchema,
  ping: z.object({}),
  renew: z.object({}),
})
