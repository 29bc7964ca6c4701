import { z } from 'zod'
import { AccountProfileSchema } from '@/contract/sync/accountProfile'
import {
  CompanionRepository,
  cookieHeaders,
  type CookieSession,
  deviceAuthHeaders,
  isAccountChanged,
  isSessionEnded,
} from '@/core/client/companionRepository'
import { tagTransportError } from '@/core/diagnostics/failureDetails'
import type { DeviceCredential } from './deviceCredential'
import { DeviceSignInError, type SignInErrorKind } from './signInError'
import { type SignInAnswer, signInRequest, withoutTrailingSlashes } from './signInRequest'

export interface PasswordSignIn {
  apiBase: string
  username: string
  password: string
  deviceLabel: string
}

const SuccessSchema = z.object({ ok: z.literal(true) })
const DeviceSchema = SuccessSchema.extend({
  data: z.object({ token: z.string(), deviceId: z.number(), label: z.string().optional().catch(undefined) }),
})

const timeoutMs = 15_000

const failure = (kind: SignInErrorKind, { status }: SignInAnswer) =>
  tagTransportError(new DeviceSignInError(kind), { httpStatus: status })

function credentialOf(answer: SignInAnswer, apiBase: string, sentLabel?: string): DeviceCredential {
  const device = answer.ok ? DeviceSchema.safeParse(answer.body).data?.data : undefined
  const label = device?.label ?? sentLabel
  if (!device || label === undefined) throw failure('failed', answer)
  return { apiBase: withoutTrailingSlashes(apiBase), token: device.token, deviceId: device.deviceId, label }
}

function requireSignedOut(answer: SignInAnswer): void {
  // A session that is void already is what was asked for.
  if (isSessionEnded(answer.status, answer.body) || isAccountChanged(answer.body)) return
  if (!answer.ok || !SuccessSchema.safeParse(answer.body).success) throw failure('failed', answer)
}

/** Gives this device a credential, or takes it back. */
export class DeviceSignInTransport {
  async exchangeLoginCode(apiBase: string, code: string): Promise<DeviceCredential> {
    const answer = await this.post(apiBase, 'device_login_exchange.php', { code })
    if (answer.status === 401) throw failure('invalid_link', answer)
    return credentialOf(answer, apiBase)
  }

  /** Names the account that a credential opens. */
  async accountOf({ apiBase, token }: DeviceCredential): Promise<string> {
    const client = new CompanionRepository({ apiBase, token: async () => token })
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
    const revocation = { deviceId, action: 'revoke' }
    requireSignedOut(await this.post(apiBase, 'devices.php', revocation, deviceAuthHeaders(token)))
  }

  async endCookieSession(cookie: CookieSession): Promise<void> {
    const address = `${cookie.apiBase}/devices.php`
    requireSignedOut(await signInRequest(address, { action: 'revoke' }, timeoutMs, cookieHeaders(cookie), 'include'))
  }

  private post(apiBase: string, file: string, content: unknown, headers?: Record<string, string>) {
    return signInRequest(`${withoutTrailingSlashes(apiBase)}/${file}`, content, timeoutMs, headers)
  }
}
