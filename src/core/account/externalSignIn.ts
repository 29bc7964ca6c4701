/*
 * Drives an external sign-in from the provider's credential to a signed-in device and exposes its
 * progress as reactive state. Each step passes through run, which lets one step work at a time and
 * hands the result to the controller's authenticate function. If the server wants a registration
 * or a link first, the step waits in pending, and register or link continues it with the same
 * request id.
 */
import { shallowReactive } from 'vue'
import type { AccountController } from './accountController'
import type {
  ExternalAuthTransport,
  ExternalSignInErrorKind,
  ExternalSignInResult,
  PendingSignIn,
} from './externalAuthTransport'
import { ExternalSignInError } from './externalSignInError'
import type { ExternalProvider } from './googleSignInProvider'
import { type SignInErrorKind, signInErrorKind } from './signInError'

export type ShownExternalError = Exclude<ExternalSignInErrorKind | SignInErrorKind, 'cancelled' | 'invalid_link'>

/** Signs in with an account elsewhere: at once, or after the person has registered or linked that account. */
export class ExternalSignIn {
  /** Reactive. */
  readonly state = shallowReactive<{
    pending: PendingSignIn | null
    busy: boolean
    error: ShownExternalError | null
  }>({ pending: null, busy: false, error: null })

  constructor(
    private readonly provider: ExternalProvider,
    private readonly transport: Pick<ExternalAuthTransport, 'begin' | 'verify' | 'register' | 'link' | 'cancel'>,
    private readonly authenticate: AccountController['signInWithExternal'],
  ) {}

  begin(): Promise<void> {
    return this.run(async () => {
      // A new attempt gives up the step that still waits, so its request is not left open beside
      // the new one.
      this.cancelPending()
      const { request, clientId, nonce } = await this.transport.begin(this.provider.id)
      try {
        const credential = await this.provider.credential(clientId, nonce)
        return await this.transport.verify(request, credential)
      } catch (error) {
        // Nothing is pending yet at this point, so the request must be given up here by its own
        // id.
        this.abandon(request)
        throw error
      }
    })
  }

  async register(firstName: string, lastName: string, consented: boolean): Promise<void> {
    const { pending } = this.state
    // Does nothing unless a registration is waiting, which also ensures that the request id
    // belongs to this kind of step.
    if (pending?.status !== 'register') return
    await this.run(() => this.transport.register(pending.request, firstName, lastName, consented))
  }

  async link(password: string): Promise<void> {
    const { pending } = this.state
    if (pending?.status === 'link') await this.run(() => this.transport.link(pending.request, password))
  }

  cancel(): void {
    if (this.state.busy) return
    this.state.error = null
    this.cancelPending()
  }

  /**
   * Has no check for busy, unlike cancel, because run and begin call it while a step is working.
   */
  cancelPending(): void {
    const { pending } = this.state
    this.state.pending = null
    if (pending) this.abandon(pending.request)
  }

  /** The server forgets an abandoned request by itself too. */
  private abandon(request: string): void {
    // Not awaited, and a failure is swallowed, so giving up never delays or fails the caller.
    this.transport.cancel(request).catch(() => {})
  }

  private async run(step: () => Promise<ExternalSignInResult>): Promise<void> {
    const { state } = this
    if (state.busy) return
    state.busy = true
    state.error = null
    try {
      await this.authenticate(async () => {
        const result = await step()
        state.pending = result.status === 'authenticated' ? null : result
        // Null tells the controller that there is no credential yet because the person still has
        // something to do.
        return result.status === 'authenticated' ? result.credential : null
      })
    } catch (error) {
      const kind = error instanceof ExternalSignInError ? error.kind : signInErrorKind(error)
      // Such a request cannot be continued. After other errors, such as wrong_credentials, pending
      // stays and the person can try again.
      if (kind === 'expired' || kind === 'restart') this.cancelPending()
      // A cancelled sign-in ends silently, and invalid_link, which the state's type excludes, is
      // shown as restart.
      if (kind !== 'cancelled') state.error = kind === 'invalid_link' ? 'restart' : kind
    } finally {
      state.busy = false
    }
  }
}
