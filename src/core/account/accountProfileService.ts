/*
 * Reads and changes the signed-in person's profile through a single endpoint. The factory takes
 * the credential, the cookie and the address once, so a service keeps speaking for the sign-in it
 * was made for. Data runs from request, which turns an HTTP answer into data or an error, through
 * profile, which checks its shape, to the returned methods, which wrap the whole in the
 * controller's guard.
 */
import type { InjectionKey } from 'vue'
import { AccountError, AccountField, type AccountProfile } from '@/contract/sync/accountProfile'
import {
  AccountChangedError,
  CompanionRepositoryError,
  cookieHeaders,
  deviceAuthHeaders,
  isAccountChanged,
  isSessionEnded,
} from '@/core/client/companionRepository'
import type { AccountController } from './accountController'
import { withoutTrailingSlashes } from './signInRequest'

/** The person's name, e-mail address and password. */
export interface AccountProfileService {
  load(): Promise<AccountProfile>
  saveName(firstName: string, lastName: string): Promise<AccountProfile>
  changePassword(password: string, passwordCheck: string): Promise<void>
}

export const profileManagement: InjectionKey<AccountProfileService> = Symbol('profile-management')

interface Envelope {
  ok?: unknown
  data?: unknown
}

const timeoutMs = 20_000

export function accountProfileService(account: AccountController): AccountProfileService {
  const guarded = account.guardRequest()
  const { credential, cookie } = account
  // A device credential's base wins over the cookie's, and the controller is asked only when
  // neither gives one.
  const address = `${withoutTrailingSlashes(credential?.apiBase ?? cookie?.apiBase ?? account.apiBase())}/account-profile.php`

  async function request(change?: object): Promise<unknown> {
    const response = await fetch(address, {
      method: change ? 'POST' : 'GET',
      headers: {
        'Content-Type': 'application/json',
        ...(credential ? deviceAuthHeaders(credential.token) : cookieHeaders(cookie)),
      },
      credentials: credential ? 'omit' : 'include',
      signal: AbortSignal.timeout(timeoutMs),
      ...(change && { body: JSON.stringify(change) }),
    })
    const body = (await response.json()) as Envelope | null
    // These two checks must precede the general one, which would report an ended session or a
    // changed account as a profile error or as temporarily unavailable.
    if (isSessionEnded(response.status, body)) throw new CompanionRepositoryError('unauthenticated')
    if (isAccountChanged(body)) throw new AccountChangedError()
    // Success needs both an HTTP success and ok being exactly true, so a 200 whose body is null
    // fails here.
    if (!response.ok || body?.ok !== true) {
      throw AccountError.fromResponse(body) ?? new CompanionRepositoryError('temporarily_unavailable')
    }
    return body.data
  }
  async function profile(change?: object): Promise<AccountProfile> {
    // First, so that nothing is changed whose answer could not be read.
    const { AccountProfileSchema } = await import('@/contract/sync/accountProfileSchema')
    return AccountProfileSchema.parse(await request(change))
  }

  return {
    load: () => guarded(profile()),
    saveName: (firstName, lastName) => guarded(profile({ action: AccountField.Name, firstName, lastName })),
    // The answer's data is dropped, so no profile schema is loaded or applied.
    changePassword: async (password, passwordCheck) => {
      await guarded(request({ action: AccountField.Password, password, passwordCheck }))
    },
  }
}
