import { inject, type InjectionKey, shallowReactive } from 'vue'
import { paths } from '@/contract/sync/paths'
import type { SnapshotCache } from '@/core/cache/snapshotCache'
import {
  AccountChangedError,
  type CookieSession,
  isUnauthenticated,
  type SocialClient,
} from '@/core/client/companionRepository'
import { tabStorage } from '@/foundation/storage/deviceStorage'
import { storedText } from '@/foundation/storage/storedValue'
import type { MessageKey } from '@/messages/messageKey'
import type { CredentialStore, DeviceCredential } from './deviceCredential'
import { DeviceSignInTransport, type PasswordSignIn } from './deviceSignIn'
import type { LoginAutofill } from './loginAutofill'
import { defaultApiBase } from './serviceAddresses'
import { DeviceSignInError } from './signInError'

export const signInReasonKey = 'corvane-sign-in-reason'
export type SignInReason = 'signed_out' | 'expired'

const signInReason = storedText(signInReasonKey, tabStorage)

/** What the person is asked before a link signs the phone in. */
export interface LinkQuestion {
  /** The name and address of the link's account. */
  readonly account: string
  /** Whether another account is signed in, which would be left. */
  readonly isSwitch: boolean
  answer(agreed: boolean): void
}

/** What a window tells the others that are signed in with it. `changed`: the cookie stands for somebody else now. */
interface SessionEnd {
  readonly account: string | undefined
  readonly how: 'signed_out' | 'expired' | 'changed'
}

export interface AccountDependencies {
  credentials: CredentialStore
  /** What the device was signed in with when the page loaded. */
  credential: DeviceCredential | null
  /** What signs the page in when it has no credential. */
  cookie?: CookieSession | undefined
  /** Reaches the browser's other windows that have the same credential or cookie. */
  otherWindows?: Pick<BroadcastChannel, 'postMessage' | 'addEventListener'> | undefined
  /** Keeps the unsent changes of every account that it is cleared of. */
  cache: Pick<SnapshotCache, 'load' | 'clear'>
  signIn?: DeviceSignInTransport
  autofill?: LoginAutofill
  /** Forgets the external provider's session on this device. */
  clearExternalSession: () => Promise<void>
  hasPendingChanges: () => boolean
  /** Sends the changes that still wait, as far as the server can be reached. */
  sendPendingChanges: () => Promise<unknown>
  /** Stops every service that belongs to the account. */
  endSession: (how?: SignInReason) => Promise<void>
  /** Starts the page afresh at an in-app route. */
  restart?: (route: string) => void
}

function restartPage(route: string): void {
  history.replaceState(null, '', `#${route}`)
  location.reload()
}

/** For steps whose failure must not stop an account change that has already been decided. */
async function whateverHappens(step: () => unknown): Promise<void> {
  try {
    await step()
  } catch {
    // The reload that follows leaves nothing of the former session running.
  }
}

/**
 * Holds the device's sign-in. Every change of the account ends with a reload of the page, so that no service of one
 * account ever works with the data of another.
 */
export class AccountController {
  credential: DeviceCredential | null
  /** The session ended without the person's doing, whatever they were at. */
  cutOff = false
  readonly cookie: CookieSession | undefined
  private readonly transport: DeviceSignInTransport
  private readonly restart: (route: string) => void
  private readonly state = shallowReactive<{
    changing: boolean
    restarting: boolean
    browserSignInError: MessageKey | null
    linkQuestion: LinkQuestion | null
  }>({ changing: false, restarting: false, browserSignInError: null, linkQuestion: null })

  constructor(private readonly dependencies: AccountDependencies) {
    this.credential = dependencies.credential
    this.cookie = dependencies.cookie
    this.transport = dependencies.signIn ?? new DeviceSignInTransport()
    this.restart = dependencies.restart ?? restartPage
    dependencies.otherWindows?.addEventListener('message', ({ data }: MessageEvent<SessionEnd>) => {
      if (!this.changing) void whateverHappens(() => this.followWindow(data))
    })
  }

  /** Reactive, like the other three. */
  get changing(): boolean {
    return this.state.changing
  }

  /** A reload has been decided. Until it comes the controller stays busy, and nothing of the account is to be seen. */
  get restarting(): boolean {
    return this.state.restarting
  }

  /** The message key of what kept a sign-in link from working. */
  get browserSignInError(): MessageKey | null {
    return this.state.browserSignInError
  }
  set browserSignInError(key: MessageKey | null) {
    this.state.browserSignInError = key
  }

  /** Null unless a sign-in link waits for the person's answer. */
  get linkQuestion(): LinkQuestion | null {
    return this.state.linkQuestion
  }

  async load(): Promise<DeviceCredential | null> {
    this.credential = await this.dependencies.credentials.load()
    return this.credential
  }

  apiBase(): string {
    return defaultApiBase()
  }

  sessionKey(name: string): string {
    return `${this.credential?.apiBase ?? this.apiBase()}|${name}`
  }

  /** Tells once why the device was signed out. */
  takeSignInReason(): SignInReason | null {
    const reason = signInReason.read()
    signInReason.remove()
    return reason === 'signed_out' || reason === 'expired' ? reason : null
  }

  beginLoginAutofill(): Promise<void> {
    return whateverHappens(() => this.dependencies.autofill?.begin(this.apiBase()))
  }

  cancelLoginAutofill(): Promise<void> {
    return whateverHappens(() => this.dependencies.autofill?.cancel())
  }

  signIn(request: PasswordSignIn): Promise<void> {
    return this.change(async () => {
      await this.requireSyncedAccount()
      await this.remember(await this.transport.signIn(request), true)
    })
  }

  /** Tells whether the person agreed to the link's account; what they wanted to see there is then kept by `onAgreed`. */
  async signInFromBrowser(code: string, onAgreed?: () => void): Promise<boolean> {
    const credential = await this.change(async () => {
      await this.requireSyncedAccount()
      return this.transport.exchangeLoginCode(this.apiBase(), code)
    })
    if (!(await this.confirmLink(credential))) return false
    onAgreed?.()
    await this.change(() => this.remember(credential))
    return true
  }

  /** The server may first ask for a registration or a link; then there is no credential and nothing changes. */
  signInWithExternal(authenticate: () => Promise<DeviceCredential | null>): Promise<void> {
    return this.change(async () => {
      await this.requireSyncedAccount()
      const credential = await authenticate()
      if (credential) await this.remember(credential)
    })
  }

  signOut(): Promise<void> {
    return this.change(async () => {
      await whateverHappens(this.dependencies.sendPendingChanges)
      if (this.credential) await this.transport.signOut(this.credential)
      else if (this.cookie) await this.transport.endCookieSession(this.cookie)
      this.tellOtherWindows('signed_out')
      await whateverHappens(this.dependencies.clearExternalSession)
      await this.forget('signed_out')
    })
  }

  /** Passes results and failures on; an ended session also signs this device out, and the page follows a changed cookie. */
  guardRequest(): <Result>(pending: Promise<Result>) => Promise<Result> {
    const { credential } = this
    return async (pending) => {
      try {
        return await pending
      } catch (error) {
        if (credential === this.credential && !this.changing) void whateverHappens(() => this.follow(error))
        throw error
      }
    }
  }

  /** The same client, each of whose requests is guarded. */
  guard<Client extends object>(client: Client): Client {
    const guarded = this.guardRequest()
    return new Proxy(client, {
      get: (target, name) => {
        const operation: unknown = Reflect.get(target, name)
        if (typeof operation !== 'function') return operation
        return (...parameters: unknown[]): unknown => {
          const result: unknown = Reflect.apply(operation, target, parameters)
          return result instanceof Promise ? guarded(result) : result
        }
      },
    })
  }

  guardSocial(client: SocialClient): SocialClient {
    return this.guard(client)
  }

  /** A stranger's link would put whatever the person records into the stranger's account, so they are asked. */
  private async confirmLink(credential: DeviceCredential): Promise<boolean> {
    let agreed = false
    try {
      const account = await this.transport.accountOf(credential)
      agreed = await new Promise<boolean>((answer) => {
        this.state.linkQuestion = { account, isSwitch: this.credential !== null, answer }
      })
    } finally {
      this.state.linkQuestion = null
      if (!agreed) await whateverHappens(() => this.transport.signOut(credential))
    }
    return agreed
  }

  private async follow(failure: unknown): Promise<void> {
    if (isUnauthenticated(failure)) {
      this.tellOtherWindows('expired')
      await this.change(() => this.forget('expired'))
    } else if (failure instanceof AccountChangedError) {
      this.tellOtherWindows('changed')
      this.cutOff = true
      await this.change(() => this.startAfresh())
    }
  }

  private tellOtherWindows(how: SessionEnd['how']): void {
    const end: SessionEnd = { account: this.cookie?.shownAccount(), how }
    this.dependencies.otherWindows?.postMessage(end)
  }

  private get isSignedIn(): boolean {
    return this.credential !== null || this.cookie?.shownAccount() !== undefined
  }

  /** A window that already shows whoever the cookie stands for now is not meant, nor one with the sign-in form. */
  private async followWindow({ account, how }: SessionEnd): Promise<void> {
    if (!this.isSignedIn || account !== this.cookie?.shownAccount()) return
    await this.change(() => (how === 'changed' ? this.startAfresh() : this.forget(how)))
  }

  /** One at a time. */
  private async change<Result>(step: () => Promise<Result>): Promise<Result> {
    if (this.state.changing) throw new DeviceSignInError('failed')
    this.state.changing = true
    this.state.browserSignInError = null
    try {
      return await step()
    } finally {
      this.state.changing = this.state.restarting
    }
  }

  private async requireSyncedAccount(): Promise<void> {
    if (!this.credential) return
    const { hasPendingChanges, cache } = this.dependencies
    // What a failing database holds stays there for its account.
    if (hasPendingChanges() || (await cache.load().catch(() => null))?.pendingCommands.length) {
      throw new DeviceSignInError('pending_changes')
    }
  }

  private async remember(signedIn: DeviceCredential, commitAutofill = false): Promise<void> {
    const { credentials, autofill } = this.dependencies
    const credential: DeviceCredential = { ...signedIn, cacheScopeVersion: 1 }
    const previous = this.credential
    try {
      await credentials.save(credential)
    } catch (error) {
      await whateverHappens(() => this.transport.signOut(credential))
      throw error
    }
    this.credential = credential
    if (previous) this.tellOtherWindows('signed_out')
    if (commitAutofill) await whateverHappens(() => autofill?.commit())
    await this.startAfresh(previous)
  }

  /** For the account that is signed in now. */
  private async startAfresh(previous: DeviceCredential | null = null): Promise<void> {
    const { endSession, cache } = this.dependencies
    this.state.restarting = true
    await whateverHappens(() => endSession())
    await whateverHappens(() => cache.clear())
    if (previous) await whateverHappens(() => this.transport.signOut(previous))
    this.restart(paths.current)
  }

  private async forget(reason: SignInReason): Promise<void> {
    this.cutOff = reason === 'expired'
    const { credentials, endSession, cache } = this.dependencies
    // Reading the cache puts the unsent changes aside for the account's next sign-in.
    if (reason === 'expired') await whateverHappens(() => cache.load())
    // Whoever opens the app in a browser that was signed out before has lost nothing that needs explaining.
    const wasSignedIn = this.isSignedIn
    await credentials.clear()
    this.credential = null
    this.state.restarting = true
    await whateverHappens(() => endSession(reason))
    if (reason === 'signed_out') await whateverHappens(() => cache.clear())
    if (wasSignedIn) signInReason.write(reason)
    this.restart(paths.signIn)
  }
}

export const AccountControllerKey: InjectionKey<AccountController> = Symbol('AccountController')

export function useAccountController(): AccountController {
  const account = inject(AccountControllerKey, null)
  if (!account) throw new Error('AccountController is not available.')
  return account
}
