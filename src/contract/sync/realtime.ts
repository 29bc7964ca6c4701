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

export interface RealtimeChange {
  readonly workspace: boolean
  readonly social: boolean
}
