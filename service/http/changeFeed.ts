/*
 * Holds the open event streams and writes to them when an account changes. A device first gets a
 * short-lived ticket, then trades it for a stream, which stays registered until its connection
 * closes or its device is ended. Tickets and listeners live in memory only, so a restart forgets
 * both.
 */
import { randomBytes } from 'node:crypto'
import type { ServerResponse } from 'node:http'
import { type RealtimeChange, realtimeTimings } from '@/contract/sync/realtime'
import type { Device } from '../accounts/accounts'

interface Listener {
  device: Device
  response: ServerResponse
  timers: NodeJS.Timeout[]
}

/** Tells every open window of an account that something changed. */
export class ChangeFeed {
  private readonly tickets = new Map<string, { device: Device; expires: number }>()
  private readonly listeners = new Set<Listener>()

  constructor(private readonly now: () => Date) {}

  ticket(device: Device): string {
    const now = this.now().getTime()
    // Unused tickets are cleared out whenever a new one is issued; nothing else removes those that
    // merely expired.
    for (const [ticket, { expires }] of this.tickets) if (expires < now) this.tickets.delete(ticket)
    const ticket = randomBytes(24).toString('base64url')
    this.tickets.set(ticket, { device, expires: now + realtimeTimings.ticketLifetime })
    return ticket
  }

  /** Opens the stream that a ticket stands for; a ticket opens one stream. */
  open(ticket: string, response: ServerResponse, versionOf: (account: number) => number): boolean {
    const held = this.tickets.get(ticket)
    // Removed before the expiry is checked, so even a late attempt spends the ticket.
    this.tickets.delete(ticket)
    if (!held || held.expires < this.now().getTime()) return false
    response.writeHead(200, { 'Content-Type': 'text/event-stream', 'Cache-Control': 'no-store' })
    const listener: Listener = { device: held.device, response, timers: [] }
    this.listeners.add(listener)
    const marker = versionOf(held.device.account)
    // Nothing is awaited since the listener was added, so `ready` comes before any change.
    this.send(listener, 'ready', { marker, revision: String(marker) })
    listener.timers.push(
      setInterval(() => this.send(listener, 'ping', {}), realtimeTimings.heartbeat),
      setTimeout(() => this.send(listener, 'renew', {}), realtimeTimings.connectionLifetime),
    )
    response.on('close', () => this.drop(listener))
    return true
  }

  announce(account: number, change: RealtimeChange): void {
    for (const listener of this.listeners)
      if (listener.device.account === account) this.send(listener, 'change', change)
  }

  /** A revoked device hears nothing more. `isNews`: its windows try to connect anew, and so learn of it at once. */
  end(account: number, deviceId: number, isNews: boolean): void {
    const isOwn = ({ device }: { device: Device }) => device.id === deviceId && device.account === account
    // A ticket not yet used has to go as well, or it would still open a stream after the device
    // was ended.
    for (const [ticket, held] of this.tickets) if (isOwn(held)) this.tickets.delete(ticket)
    for (const listener of this.listeners) {
      if (!isOwn(listener)) continue
      // Must come before hanging up, which ends the response.
      if (isNews) this.send(listener, 'renew', {})
      this.hangUp(listener)
    }
  }

  close(): void {
    for (const listener of this.listeners) this.hangUp(listener)
  }

  private hangUp(listener: Listener): void {
    // The response's `close` event drops the listener once more, which does nothing then.
    this.drop(listener)
    listener.response.end()
  }

  private send(listener: Listener, event: string, data: object): void {
    // The blank line ends an event. JSON escapes line breaks, so the data stays on one line.
    listener.response.write(`event: ${event}\ndata: ${JSON.stringify(data)}\n\n`)
  }

  private drop(listener: Listener): void {
    // In Node `clearTimeout` stops the heartbeat's interval too.
    for (const timer of listener.timers) clearTimeout(timer)
    this.listeners.delete(listener)
  }
}
