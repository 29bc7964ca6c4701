import { randomBytes } from 'node:crypto'
import type { ServerResponse } from 'node:http'
import { type RealtimeChange, realtimeTimings } from '@/contract/sync/realtime'

interface Listener {
  account: number
  response: ServerResponse
  timers: NodeJS.Timeout[]
}

/** Tells every open window of an account that something changed. */
export class ChangeFeed {
  private readonly tickets = new Map<string, { account: number; expires: number }>()
  private readonly listeners = new Set<Listener>()

  constructor(private readonly now: () => Date) {}

  ticket(account: number): string {
    const now = this.now().getTime()
    for (const [ticket, { expires }] of this.tickets) if (expires < now) this.tickets.delete(ticket)
    const ticket = randomBytes(24).toString('base64url')
    this.tickets.set(ticket, { account, expires: now + realtimeTimings.ticketLifetime })
    return ticket
  }

  /** Opens the stream that a ticket stands for; a ticket opens one stream. */
  open(ticket: string, response: ServerResponse, versionOf: (account: number) => number): boolean {
    const held = this.tickets.get(ticket)
    this.tickets.delete(ticket)
    if (!held || held.expires < this.now().getTime()) return false
    response.writeHead(200, { 'Content-Type': 'text/event-stream', 'Cache-Control': 'no-store' })
    const listener: Listener = { account: held.account, response, timers: [] }
    this.listeners.add(listener)
    const marker = versionOf(held.account)
    this.send(listener, 'ready', { marker, revision: String(marker) })
    listener.timers.push(
      setInterval(() => this.send(listener, 'ping', {}), realtimeTimings.heartbeat),
      setTimeout(() => this.send(listener, 'renew', {}), realtimeTimings.connectionLifetime),
    )
    response.on('close', () => this.drop(listener))
    return true
  }

  announce(account: number, change: RealtimeChange): void {
    for (const listener of this.listeners) if (listener.account === account) this.send(listener, 'change', change)
  }

  close(): void {
    for (const listener of this.listeners) {
      this.drop(listener)
      listener.response.end()
    }
  }

  private send(listener: Listener, event: string, data: object): void {
    listener.response.write(`event: ${event}\ndata: ${JSON.stringify(data)}\n\n`)
  }

  private drop(listener: Listener): void {
    for (const timer of listener.timers) clearTimeout(timer)
    this.listeners.delete(listener)
  }
}
