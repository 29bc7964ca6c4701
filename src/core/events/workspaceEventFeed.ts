import { type RealtimeChange, realtimeTimings } from '@/contract/sync/realtime'
import { isPlainObject, type PlainObject } from '@/foundation/storage/json'

/** What the feed needs of the platform's client for server-sent events. */
export interface EventStream {
  addEventListener(name: string, listener: (event: MessageEvent<unknown>) => void): void
  close(): void
}

export interface WorkspaceEventFeedOptions {
  /** Asks the server for the short-lived address of the stream. */
  ticket: (signal: AbortSignal) => Promise<{ url: string | null }>
  ready: (marker: number, revision?: string) => void
  changed: (change: RealtimeChange) => void
  /** Brings the snapshot up to date without the stream, and fails when it cannot. */
  fallback: (signal: AbortSignal) => Promise<unknown>
  source?: (url: string) => EventStream
}

type Timer = ReturnType<typeof setTimeout>

interface Session {
  readonly controller: AbortController
  retryDelay: number
  connecting: boolean
  stream?: EventStream | undefined
  isReady: boolean
  watchdog?: Timer
  retry?: Timer
}

/** The server's push channel: stays connected from `start` to `stop`, and backs off while the server is away. */
export class WorkspaceEventFeed {
  private session: Session | null = null

  constructor(private readonly options: WorkspaceEventFeedOptions) {}

  start(): void {
    if (this.session) return
    this.session = {
      controller: new AbortController(),
      retryDelay: realtimeTimings.retryMinimum,
      connecting: false,
      isReady: false,
    }
    void this.connect(this.session)
  }

  stop(): void {
    const { session } = this
    if (!session) return
    this.session = null
    session.controller.abort()
    closeStream(session)
    clearTimeout(session.retry)
  }

  private isCurrent(session: Session): boolean {
    return this.session === session && !session.controller.signal.aborted
  }

  private async connect(session: Session): Promise<void> {
    if (!this.isCurrent(session) || session.connecting || session.stream) return
    session.connecting = true
    try {
      const { url } = await this.options.ticket(session.controller.signal)
      if (!this.isCurrent(session)) return
      if (url === null) throw new Error('Event feed unavailable')
      this.open(session, url)
    } catch {
      // However the attempt failed, a later one may succeed.
      if (this.isCurrent(session)) this.scheduleRetry(session)
    } finally {
      session.connecting = false
    }
  }

  private open(session: Session, url: string): void {
    const stream = this.options.source?.(url) ?? new EventSource(url)
    session.stream = stream
    session.isReady = false

    const listen = (name: string, react: (told: PlainObject) => void) =>
      stream.addEventListener(name, ({ data }: MessageEvent<unknown>) => {
        if (!this.isCurrent(session) || session.stream !== stream) return
        try {
          const told: unknown = JSON.parse(String(data))
          expectForm(isPlainObject(told))
          react(told)
        } catch {
          // A stream that cannot be understood is as good as a lost one.
          this.fail(session, stream)
        }
      })

    listen('ready', ({ marker, revision }) => {
      expectForm(typeof marker === 'number' && Number.isInteger(marker) && marker >= 0)
      expectForm(revision === undefined || (typeof revision === 'string' && revision !== ''))
      session.isReady = true
      session.retryDelay = realtimeTimings.retryMinimum
      this.options.ready(marker, revision)
      this.watch(session, stream, realtimeTimings.heartbeatTimeout)
    })
    listen('change', ({ workspace, social }) => {
      expectForm(typeof workspace === 'boolean' && typeof social === 'boolean')
      this.options.changed({ workspace, social })
    })
    listen('ping', () => {
      // A ping before `ready` proves only that the socket is open, not that changes will arrive.
      if (session.isReady) this.watch(session, stream, realtimeTimings.heartbeatTimeout)
    })
    listen('renew', () => {
      closeStream(session)
      void this.connect(session)
    })
    stream.addEventListener('error', () => this.fail(session, stream))
    this.watch(session, stream, realtimeTimings.readyTimeout)
  }

  private watch(session: Session, stream: EventStream, milliseconds: number): void {
    clearTimeout(session.watchdog)
    if (!this.isCurrent(session) || session.stream !== stream) return
    session.watchdog = setTimeout(() => this.fail(session, stream), milliseconds)
  }

  private fail(session: Session, stream: EventStream): void {
    if (!this.isCurrent(session) || session.stream !== stream) return
    closeStream(session)
    this.scheduleRetry(session)
  }

  private scheduleRetry(session: Session): void {
    clearTimeout(session.retry)
    const { retryDelay } = session
    const { retryMinimum, retryMaximum } = realtimeTimings
    // The jitter keeps a thousand phones from coming back in the same second.
    const delay = Math.min(retryMaximum, retryDelay + Math.floor(Math.random() * retryDelay * 0.2))
    session.retryDelay = Math.min(retryMaximum, retryDelay * 2)
    session.retry = setTimeout(async () => {
      try {
        await this.options.fallback(session.controller.signal)
        session.retryDelay = retryMinimum
      } catch {
        // The server is still away: the longer delay stands.
      }
      await this.connect(session)
    }, delay)
  }
}

function expectForm(holds: boolean): asserts holds {
  if (!holds) throw new Error('The event stream cannot be understood.')
}

function closeStream(session: Session): void {
  session.stream?.close()
  session.stream = undefined
  clearTimeout(session.watchdog)
}
