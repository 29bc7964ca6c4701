/*
 * Obtains a device credential from the server by login code or by password, and revokes it or ends
 * a cookie session. The calls share one path: signInRequest posts the content, the methods that
 * sign in turn certain statuses into specific errors, and credentialOf or requireSignedOut judges
 * the rest. Failures found in an answer carry its HTTP status for diagnostics. Nothing is stored
 * here; the caller receives the credential and has to keep it.
 */
import {
  CompanionRepository,
  cookieHeaders,
  type CookieSession,
  deviceAuthHeaders,
  isAccountChanged,
  isSessionEnded,
} from '@/core/client/companionRepository'
import { tagTransportError } from '@/core/diagnostics/failureDetails'
import { isPlainObject, type PlainObject } from '@/foundation/storage/json'
import { type DeviceCredential, parseDeviceCredential } from './deviceCredential'
import { DeviceSignInError, type SignInErrorKind } from './signInError'
import { type SignInAnswer, signInRequest, withoutTrailingSlashes } from './signInRequest'

export interface PasswordSignIn {
  apiBase: string
  username: string
  password: string
  deviceLabel: string
}

const timeoutMs = 15_000

const failure = (kind: SignInErrorKind, { status }: SignInAnswer) =>
  tagTransportError(new DeviceSignInError(kind), { httpStatus: status })

/**
 * An HTTP success alone is not enough: the body must be an object whose ok is exactly true,
 * otherwise the result is undefined.
 */
const successOf = ({ ok, body }: SignInAnswer): PlainObject | undefined =>
  ok && isPlainObject(body) && body.ok === true ? body : undefined

/**
 * The server's label wins and sentLabel fills in when it gives none. A login code exchange sends
 * no label, so there an answer without one fails. Data of the wrong shape becomes an empty object,
 * which the parser then turns down.
 */
function credentialOf(answer: SignInAnswer, apiBase: string, sentLabel?: string): DeviceCredential {
  const data = successOf(answer)?.data
  const { token, deviceId, label } = isPlainObject(data) ? data : {}
  const credential = parseDeviceCredential({
    apiBase: withoutTrailingSlashes(apiBase),
    token,
    deviceId,
    label: typeof label === 'string' ? label : sentLabel,
  })
  if (!credential) throw failure('failed', answer)
  return credential
}

function requireSignedOut(answer: SignInAnswer): void {
  // A session that is void already is what was asked for.
  if (isSessionEnded(answer.status, answer.body) || isAccountChanged(answer.body)) return
  // Any other unsuccessful answer throws, so the caller learns that the server did not confirm the
  // sign-out.
  if (!successOf(answer)) throw failure('failed', answer)
}

/** Gives this device a credential, or takes it back. */
export class DeviceSignInTransport {
  async exchangeLoginCode(apiBase: string, code: string): Promise<DeviceCredential> {
    const answer = await this.post(apiBase, 'device_login_exchange.php', { code })
    // Has to come before credentialOf, which would report the 401 as a general failure.
    if (answer.status === 401) throw failure('invalid_link', answer)
    return credentialOf(answer, apiBase)
  }

  /** Names the account that a credential opens. */
  async accountOf({ apiBase, token }: DeviceCredential): Promise<string> {
    const client = new CompanionRepository({ apiBase, token: async () => token })
    const { AccountProfileSchema } = await import('@/contract/sync/accountProfileSchema')
    const { displayName, email } = AccountProfileSchema.parse(await client.request('account-profile.php', 'GET'))
    return email ? `${displayName} (${email})` : displayName
  }

  async signIn({ apiBase, username, password, deviceLabel }: PasswordSignIn): Promise<DeviceCredential> {
    const answer = await this.post(apiBase, 'device_token.php', { username, password, deviceLabel })
    if (answer.status === 401) throw failure('wrong_credentials', answer)
    if (answer.status === 429) throw failure('too_many_attempts', answer)
    return credentialOf(answer, apiBase, deviceLabel)
  }

  async signOut({ apiBase, token, deviceId }: DeviceCredential): Promise<void> {
    // The credential both authorises the request and names, by its deviceId, the device to revoke.
    const revocation = { deviceId, action: 'revoke' }
    requireSignedOut(await this.post(apiBase, 'devices.php', revocation, deviceAuthHeaders(token)))
  }

  async endCookieSession(cookie: CookieSession): Promise<void> {
    const address = `${cookie.apiBase}/devices.php`
    // No deviceId is sent: the cookie identifies the session, so the request must include cookies.
    requireSignedOut(await signInRequest(address, { action: 'revoke' }, timeoutMs, cookieHeaders(cookie), 'include'))
  }

  private post(apiBase: string, file: string, content: unknown, headers?: Record<string, string>) {
    return signInRequest(`${withoutTrailingSlashes(apiBase)}/${file}`, content, timeoutMs, headers)
  }
}
