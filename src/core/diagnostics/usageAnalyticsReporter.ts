import type { DeviceCredential } from '@/core/account/deviceCredential'
import { deviceAuthHeaders } from '@/core/client/companionRepository'
import type { BetaErrorReport } from './betaErrorReport'
import type { BetaErrorReports } from './betaErrorReports'
import { isPlainObject } from '@/foundation/storage/json'

const callTimeoutMs = 3_000

const isConsent = (answer: unknown): boolean =>
  isPlainObject(answer) &&
  answer.ok === true &&
  isPlainObject(answer.data) &&
  answer.data.available === true &&
  answer.data.consent === true

/** With the person's consent, tells the service which kinds of errors happen. */
export class UsageAnalyticsReporter {
  private readonly controller = new AbortController()
  private unsubscribe: (() => void) | null = null

  constructor(
    private readonly credential: Pick<DeviceCredential, 'apiBase' | 'token'>,
    private readonly reports: Pick<BetaErrorReports, 'subscribe'>,
    private readonly http: typeof fetch = (...request) => fetch(...request),
  ) {}

  start(): void {
    if (this.unsubscribe || this.controller.signal.aborted) return
    const consent = this.readConsent()
    this.unsubscribe = this.reports.subscribe((report) => void this.send(report, consent))
  }

  stop(): void {
    this.controller.abort()
    this.unsubscribe?.()
    this.unsubscribe = null
  }

  private async readConsent(): Promise<boolean> {
    try {
      return isConsent(await this.call('GET'))
    } catch {
      // Who cannot be asked has not consented.
      return false
    }
  }

  private async send(report: BetaErrorReport, consent: Promise<boolean>): Promise<void> {
    if (!(await consent) || this.controller.signal.aborted) return
    try {
      const { mobileErrorProperties } = await import('./mobileErrorProperties')
      await this.call('POST', { event: 'mobile_error', properties: mobileErrorProperties(report) })
    } catch {
      // One event fewer; nobody waits for it.
    }
  }

  private async call(method: 'GET' | 'POST', body?: unknown): Promise<unknown> {
    const { apiBase, token } = this.credential
    const call = new AbortController()
    const abort = () => call.abort()
    const { signal } = this.controller
    signal.throwIfAborted()
    signal.addEventListener('abort', abort)
    const timer = setTimeout(abort, callTimeoutMs)
    try {
      const response = await this.http(`${apiBase.replace(/\/$/, '')}/usage_analytics.php`, {
        method,
        headers: { 'Content-Type': 'application/json', ...deviceAuthHeaders(token) },
        credentials: 'omit',
        redirect: 'error',
        signal: call.signal,
        ...(body !== undefined && { body: JSON.stringify(body) }),
      })
      return response.ok ? await response.json() : undefined
    } finally {
      clearTimeout(timer)
      signal.removeEventListener('abort', abort)
    }
  }
}
