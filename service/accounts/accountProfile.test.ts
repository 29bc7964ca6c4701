/*
 * Tests an account's name, password, welcome facts and photo through requests to a running
 * service. One service and one sign-in of nora serve the whole file, so her changes carry over
 * from test to test; the test of signing out devices uses jonas, to keep her token valid.
 */
import { afterAll, beforeAll, expect, it } from 'vitest'
import { CompanionSnapshotSchema } from '@/contract/sync/snapshot'
import { pngHeader } from '@tests/support/pngHeader'
import { TestService } from '@tests/support/testService'

let running: TestService
let token: string
beforeAll(async () => {
  running = await TestService.start()
  token = await running.signIn('nora')
})
afterAll(() => running.close())

/**
 * Parses the answer with the contract's schema, so a snapshot of the wrong shape fails the test
 * too.
 */
const snapshot = async () =>
  CompanionSnapshotSchema.parse((await running.call('companion.php', undefined, token)).body.data)

it('changes the name and the password, and says what is wrong with a change', async () => {
  const change = async (body: object) => (await running.call('account-profile.php', body, token)).body
  expect(await change({ action: 'name', firstName: ' ', lastName: 'Lind' })).toMatchObject({ code: 'invalid_name' })
  // The spaces around the first name are dropped, while the name of a single space above counts as
  // empty.
  expect((await change({ action: 'name', firstName: ' Nora ', lastName: 'Berg' })).data).toEqual({
    firstName: 'Nora',
    lastName: 'Berg',
    displayName: 'Nora Berg',
    email: null,
  })
  const password = (text: string, repeated = text) =>
    change({ action: 'password', password: text, passwordCheck: repeated })
  expect(await password('short')).toMatchObject({ code: 'invalid_password' })
  expect(await password('long enough', 'different')).toMatchObject({ code: 'password_mismatch' })
  expect(await password('long enough')).toMatchObject({ ok: true })
  // A new sign-in proves that the password was really stored, and not just accepted.
  const signIn = { username: 'nora', password: 'long enough', deviceLabel: 'Phone' }
  expect((await running.call('device_token.php', signIn)).status).toBe(200)
})

it('leaves only the device that sets a new password signed in', async () => {
  const { accounts } = running.service
  // Two devices of one account, and one of another that the change must leave alone.
  const [own, other, friend] = [await running.signIn('jonas'), await running.signIn('jonas'), await running.signIn()]
  // Created before the change, to show below that an unused code ends with the old password.
  const code = accounts.createSignInCode(accounts.idOf('jonas') ?? 0)
  const change = { action: 'password', password: 'something new', passwordCheck: 'something new' }
  expect((await running.call('account-profile.php', change, own)).status).toBe(200)
  const statusOf = async (of: string) => (await running.call('write_marker.php', undefined, of)).status
  // In the order of the tokens: the device that made the change stays, the account's other device
  // is out, the other account is untouched.
  expect(await Promise.all([own, other, friend].map(statusOf))).toEqual([200, 401, 200])
  expect((await running.call('device_login_exchange.php', { code })).status).toBe(401)
})

it('keeps the facts of the welcome, with their earlier values, and ends the welcome', async () => {
  const save = (requestId: string, factCode: string, value: unknown) =>
    running.call('profile-facts.php', { requestId, facts: [{ factCode, value }] }, token)
  // The same request is sent twice, as after a lost answer. It must count once: a second entry
  // would show up in the history below.
  const first = crypto.randomUUID()
  await save(first, 'baseline_weight', 64)
  await save(first, 'baseline_weight', 64)
  await save(crypto.randomUUID(), 'baseline_weight', 63.5)
  await save(crypto.randomUUID(), 'sex_at_birth', 'female')
  // A height that is no number is refused, and the list of facts below shows that nothing of it
  // was kept.
  expect((await save(crypto.randomUUID(), 'height', 'tall')).status).toBe(422)
  await running.call('onboarding.php', { step: 'welcome' }, token)

  const { account, workspace } = await snapshot()
  const facts = workspace?.profile.sections.flatMap((section) => section.facts)
  // Each fact comes as text to show and as the input it was made from. The weight is the latest
  // one, 63.5.
  expect(facts?.map(({ code, value, input }) => [code, value, input])).toEqual([
    ['sex_at_birth', 'Female', 'female'],
    ['baseline_weight', '63.5 kg', 63.5],
  ])
  // Only the replaced value is history: 64 gave way to 63.5, and the repeated request left no
  // second 64.
  expect(workspace?.profile.history.map(({ value }) => value)).toEqual(['64 kg'])
  expect(account.firstRun).toBeUndefined()

  // Sending null takes the fact out of the profile's sections.
  await save(crypto.randomUUID(), 'baseline_weight', null)
  expect(JSON.stringify((await snapshot()).workspace?.profile.sections)).not.toContain('baseline_weight')
})

it('keeps a profile photo, and nothing that is none', async () => {
  const png = pngHeader()
  const post = (body: object) => running.call('social-photo.php', body, token)
  // The request names no file type, so the refusal has to come from the content.
  expect((await post({ imageBase64: Buffer.from('<svg onload>').toString('base64') })).status).toBe(422)
  // A proper PNG header can still claim too much: 20,000 by 20,000 are 400 million pixels.
  expect((await post({ imageBase64: pngHeader(20_000, 20_000).toString('base64') })).status).toBe(422)
  await post({ imageBase64: png.toString('base64') })
  // Fetched directly, because the answer is the image's bytes and not JSON.
  const photo = await fetch(`${running.address}/api/social-photo.php?self=1`, {
    headers: { Authorization: `Bearer ${token}` },
  })
  expect(photo.headers.get('content-type')).toBe('image/png')
  expect(Buffer.from(await photo.arrayBuffer())).toEqual(png)
  // After the removal the account has no photo address at all, rather than one that leads nowhere.
  await post({ remove: true })
  expect((await running.call('social-photo.php?info=1', undefined, token)).body.data).toEqual({ avatarUrl: null })
})
