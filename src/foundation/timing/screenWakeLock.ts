import { Latest } from '@/foundation/async/latest'

interface WakeLockHandle {
  readonly released: boolean
  release(): Promise<unknown>
  addEventListener(type: 'release', listener: () => void, options: { once: true }): void
}

export interface WakeLockStatus {
  readonly held: boolean
  /** The screen may go dark although the session wants it lit. */
  readonly failed: boolean
}

const requestScreenWakeLock = (): Promise<WakeLockHandle> | undefined =>
  'wakeLock' in navigator ? navigator.wakeLock.request('screen') : undefined

// At worst the screen stays on until the page is hidden.
const drop = (handle: WakeLockHandle) => void handle.release().catch(() => {})

/**
 * Keeps the screen lit while a session runs. The platform takes the lock away whenever the page is hidden; the owner
 * acquires it again when the page is back.
 */
export class ScreenWakeLock {
  private handle: WakeLockHandle | undefined
  private readonly latest = new Latest()
  private unavailable = false

  constructor(
    private readonly isActive: () => boolean,
    private readonly onChange: (status: WakeLockStatus) => void = () => {},
    private readonly request: () => Promise<WakeLockHandle> | undefined = requestScreenWakeLock,
  ) {}

  get held(): boolean {
    return this.handle !== undefined && !this.handle.released
  }
  get failed(): boolean {
    return this.unavailable
  }

  async acquire(): Promise<void> {
    if (!this.isActive()) return this.release()
    if (this.held) return
    const ticket = this.latest.take()
    const isWanted = () => ticket.current && this.isActive()
    try {
      const request = this.request()
      if (!request) return this.settle(undefined, true)
      const handle = await request
      if (!isWanted()) return drop(handle)
      handle.addEventListener(
        'release',
        () => {
          if (ticket.current && handle === this.handle) this.settle(undefined, this.isActive())
        },
        { once: true },
      )
      this.settle(handle, handle.released)
    } catch {
      if (isWanted()) this.settle(undefined, true)
    }
  }

  release(): void {
    this.latest.cancel()
    const { handle } = this
    this.settle(undefined, false)
    if (handle) drop(handle)
  }

  private settle(handle: WakeLockHandle | undefined, unavailable: boolean): void {
    this.handle = handle
    this.unavailable = unavailable
    this.onChange({ held: this.held, failed: this.failed })
  }
}
