/*
 * Checks the sign-in with an outside identity from the first step to a device credential, against
 * a running service. `ExternalSignIn` asks the provider for a credential bound to a nonce, hands
 * it to the transport and keeps in `state` whether the person still has to register or link an
 * account. The tests share one service and its database, so their order matters: the account
 * registered in one test has to give up its email address in a later one.
 */
import { afterAll, beforeAll, beforeEach, expect, it, vi } from 'vitest'
import { ExternalSignInError } from '@/core/account/externalSignInError'
import { demoIdentity, demoIdentityCredential } from '../../service/demo/demoIdentity'
import { TestService } from '../support/testService'
import type { DeviceCredential } from '@/core/account/deviceCredential'
import { ExternalAuthTransport } from '@/core/account/externalAuthTransport'
import { ExternalSignIn } from '@/core/account/externalSignIn'
import { DeviceSignInError } from '@/core/account/signInError'

let running: TestService
let transport: ExternalAuthTransport
let signedIn: DeviceCredential | null
/**
 * Takes the place of the provider's own sign-in window. What `credential` resolves to decides
 * whether the service accepts the identity.
 */
const provider = { id: 'google', available: true, credential: vi.fn(async (_client: string, nonce: string) => nonce) }

beforeAll(async () => {
  running = await TestService.start()
  transport = new ExternalAuthTransport(`${running.address}/api/`, () => 'de')
})
afterAll(() => running.close())
beforeEach(() => {
  signedIn = null
  // Set again before each test, because a test may replace the answer for good with
  // `mockResolvedValue`.
  provider.credential.mockImplementation(async (_client, nonce) => demoIdentityCredential(nonce))
})

/**
 * Begins a fresh flow whose last argument runs the authentication and keeps the credential in
 * `signedIn` for the checks.
 */
const start = () =>
  new ExternalSignIn(provider, transport, async (authenticate) => {
    signedIn = await authenticate()
  })

it('refuses an identity that nobody vouches for', async () => {
  // Overrides the signed demo identity with text that the service can't verify.
  provider.credential.mockResolvedValue('made up')
  const external = start()
  await external.begin()
  expect(external.state).toEqual({ pending: null, busy: false, error: 'unavailable' })
})

it('neither registers nor links anybody before the identity has been proven', async () => {
  const step = async (body: object) => (await running.call('external_auth.php', body)).body
  // Only `begin` is called and no credential follows, so the request exists while its identity is
  // still unproven.
  const { request } = (await step({ action: 'begin', provider: 'google' })).data as { request: string }
  const { database } = running.service
  // The address is remembered so that it can be put back at the end, since later tests use the
  // same database.
  const { id, email } = database.get("SELECT id, email FROM account WHERE username = 'nora'") ?? {}
  const unproven = { ok: false, code: 'restart' }
  // Names and consent are complete, which leaves the missing proof as the reason for the refusal.
  const person = { firstName: 'Kim', lastName: 'Sol', consented: true }
  expect(await step({ action: 'register', request, ...person })).toMatchObject(unproven)
  // Whoever knows the password of an account must not make it theirs for good.
  database.run('UPDATE account SET email = ? WHERE id = ?', demoIdentity.email, id ?? null)
  // Here the email matches and the password is right, and even so the service has to refuse.
  expect(await step({ action: 'link', request, password: 'nora-demo' })).toMatchObject(unproven)
  database.run('UPDATE account SET email = ? WHERE id = ?', email ?? null, id ?? null)
})

it('registers a new person, whom it knows from then on', async () => {
  const external = start()
  await external.begin()
  expect(external.state.pending).toMatchObject({ status: 'register', ...demoIdentity })

  // Without consent the request stays pending, so the same flow can go on with a second call to
  // `register`.
  await external.register('Kim', 'Sol', false)
  expect(external.state).toMatchObject({ error: 'incomplete', pending: { status: 'register' } })
  await external.register('Kim', 'Sol', true)
  expect(external.state).toEqual({ pending: null, busy: false, error: null })
  expect((await running.call('account-profile.php', undefined, signedIn?.token)).body.data).toMatchObject(demoIdentity)

  // A new flow with the same identity needs no `register` call any more.
  await start().begin()
  expect(signedIn).toMatchObject({ apiBase: `${running.address}/api`, label: 'Phone' })
})

it('links an account that exists already, with its password only', async () => {
  const { database } = running.service
  // The account from the registration test holds the demo address. It is taken away there first
  // and then given to Jonas, so that the identity meets an account that has not been linked to it.
  database.run('UPDATE account SET email = NULL WHERE email = ?', demoIdentity.email)
  database.run('UPDATE account SET email = ? WHERE username = ?', demoIdentity.email, 'jonas')
  const external = start()
  await external.begin()
  expect(external.state.pending).toMatchObject({ status: 'link', canLinkWithPassword: true })
  // A wrong password leaves the request pending, and the next call can try again on the same
  // request.
  await external.link('guess')
  expect(external.state).toMatchObject({ error: 'wrong_credentials', pending: { status: 'link' } })
  await external.link('jonas-demo')
  expect(signedIn).not.toBeNull()
})

it('gives up the request on the server when the person goes back or closes the account list', async () => {
  const cancel = vi.spyOn(transport, 'cancel')
  const external = new ExternalSignIn(provider, transport, async (authenticate) => void (await authenticate()))
  // Applies to one call only. Going back is no failure, so `error` stays null, but the request
  // that was already begun on the server has to be cancelled.
  provider.credential.mockRejectedValueOnce(new ExternalSignInError('cancelled'))
  await external.begin()
  expect(external.state).toEqual({ pending: null, busy: false, error: null })
  expect(cancel).toHaveBeenCalledTimes(1)

  // A pending request is put in by hand with an identifier that the service did not give out. The
  // link attempt then ends as expired, clears `pending` and cancels exactly that request.
  external.state.pending = { status: 'link', request: 'old', email: '', canLinkWithPassword: true }
  await external.link('anything')
  expect(external.state).toMatchObject({ pending: null, error: 'expired' })
  expect(cancel).toHaveBeenLastCalledWith('old')
})

it('does not start while changes of the current account wait', async () => {
  // This callback rejects without ever calling `authenticate`, and the code of its error has to
  // arrive in `state.error`.
  const external = new ExternalSignIn(provider, transport, () =>
    Promise.reject(new DeviceSignInError('pending_changes')),
  )
  await external.begin()
  expect(external.state.error).toBe('pending_changes')
})
