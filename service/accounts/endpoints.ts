/*
 * Turns requests about signing in and devices into calls on `service.accounts`, and gathers the
 * account endpoints in one list. Signing in by password or by code needs no device yet and answers
 * with the same three fields. Listing and revoking work on the account of the caller's workspace.
 */
import { z } from 'zod'
import { type Endpoint, open, read, write } from '../http/endpoint'
import { accountProfile } from './accountProfile'
import { externalAuth } from './externalAuth'
import { website } from './website'

/**
 * A missing, blank or overlong label becomes 'Phone' instead of failing the sign-in, while a bad
 * name or password length is refused.
 */
const Credentials = z.object({
  username: z.string().min(1).max(255),
  password: z.string().min(1).max(1000),
  deviceLabel: z.string().trim().min(1).max(120).catch('Phone'),
})

const deviceToken: Endpoint = {
  file: 'device_token.php',
  post: open(Credentials, ({ username, password, deviceLabel }, service) => {
    const { token, device } = service.accounts.signIn(username, password, deviceLabel)
    return { token, deviceId: device.id, label: device.label }
  }),
}

const deviceLoginExchange: Endpoint = {
  file: 'device_login_exchange.php',
  post: open(z.object({ code: z.string().min(1).max(200) }), ({ code }, service) => {
    const { token, device } = service.accounts.exchangeCode(code, 'Phone')
    return { token, deviceId: device.id, label: device.label }
  }),
}

const revokeDevice = write({
  request: z.object({ deviceId: z.int().positive(), action: z.literal('revoke') }),
  answer: z.null(),
  domains: [],
  // The last argument tells the caller's own sign-out from that of another device: device 3
  // revoking 5 passes true, 3 revoking 3 passes false.
  run: (workspace, { deviceId }, service, _alsoChanges, device) => {
    service.accounts.revoke(workspace.account, deviceId, deviceId !== device.id)
    return null
  },
})

const devices: Endpoint = {
  file: 'devices.php',
  get: read({
    answer: z.object({ devices: z.array(z.object({ id: z.int(), label: z.string() })) }),
    // Only id and label go out; the account number stays behind.
    run: (workspace, _query, service) => ({
      devices: service.accounts.devices(workspace.account).map(({ id, label }) => ({ id, label })),
    }),
  }),
  // A page that a cookie signs in does not know its device: without an id, the caller's own is meant.
  post: (call) => revokeDevice({ ...call, body: { deviceId: call.device?.id, ...Object(call.body) } }),
}

/** Nothing is collected here, and so nobody is asked for consent. */
const usageAnalytics: Endpoint = {
  file: 'usage_analytics.php',
  get: read({
    answer: z.object({ available: z.boolean(), consent: z.boolean() }),
    run: () => ({ available: false, consent: false }),
  }),
}

export const accountEndpoints: readonly Endpoint[] = [
  deviceToken,
  deviceLoginExchange,
  devices,
  usageAnalytics,
  accountProfile,
  externalAuth,
  website,
]
