/*
 * Checks the sign-in of a device against a running service, by password and by one-time code, and
 * the kinds of error that a failed attempt ends with. Both ways lead to the same form of
 * credential, whose token then authorises a repository until the sign-out. The service is shared
 * by both tests, so a fault set in one has to be removed again.
 */
import { afterAll, beforeAll, expect, it } from 'vitest'
import { CompanionRepository } from '@/core/client/companionRepository'
import { isTransportFailure } from '@/core/diagnostics/failureDetails'
import { TestService } from '../support/testService'
import { DeviceSignInTransport } from '@/core/account/deviceSignIn'

let running: TestService
let apiBase: string
const transport = new DeviceSignInTransport()
const password = { username: 'mara', password: 'mara-demo', deviceLabel: 'Phone' }

beforeAll(async () => {
  running = await TestService.start()
  apiBase = `${running.address}/api`
})
afterAll(() => running.close())

it('signs the device in with a password or a code, and out again, also when the token is void already', async () => {
  const code = running.service.accounts.createSignInCode(running.service.accounts.idOf('mara') ?? 0)
  // The first address ends in a slash, yet both credentials are expected with the plain `apiBase`,
  // so the transport has to normalise it.
  const credentials = [
    await transport.signIn({ ...password, apiBase: `${apiBase}/` }),
    await transport.exchangeLoginCode(apiBase, code),
  ]
  for (const credential of credentials) {
    expect(credential).toEqual({ apiBase, token: expect.any(String), deviceId: expect.any(Number), label: 'Phone' })
    expect(await transport.accountOf(credential)).toBe('Mara Keller (mara@example.org)')
    const client = new CompanionRepository({ apiBase, token: async () => credential.token })
    // Shows that the token works before the sign-out. Otherwise the refusal two steps later would
    // prove nothing.
    await client.request('write_marker.php', 'GET')
    await transport.signOut(credential)
    await expect(client.request('write_marker.php', 'GET')).rejects.toMatchObject({ code: 'unauthenticated' })
    // The token is void by now, and this second sign-out must still resolve without an error.
    await transport.signOut(credential)
  }
})

it('says why a sign-in failed', async () => {
  const signIn = () => transport.signIn({ ...password, apiBase })
  await expect(transport.signIn({ ...password, apiBase, password: 'guess' })).rejects.toMatchObject({
    kind: 'wrong_credentials',
  })
  await expect(transport.exchangeLoginCode(apiBase, 'unknown')).rejects.toMatchObject({ kind: 'invalid_link' })

  // From here on the password is right, so the expected kind comes from the injected fault alone.
  running.fault = () => ({ kind: 'refuse', status: 429 })
  await expect(signIn()).rejects.toMatchObject({ kind: 'too_many_attempts' })
  running.fault = () => ({ kind: 'break-body' })
  await expect(signIn()).rejects.toMatchObject({ kind: 'failed' })
  running.fault = () => ({ kind: 'lose-answer' })
  // The error is caught as a value because two separate checks look at the same failure.
  const lost = await signIn().catch((error: unknown) => error)
  expect(lost).toMatchObject({ kind: 'unreachable' })
  // A lost answer counts as a failure of the connection too, besides having its own kind for the
  // sign-in.
  expect(isTransportFailure(lost)).toBe(true)
  running.fault = undefined
})
