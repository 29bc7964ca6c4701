/*
 * Runs the whole service over real HTTP and checks what a client sees: sign-in, changes to plan
 * items, the event stream, and requests that carry a cookie instead of a token. One service and
 * one token are shared by all tests, so what a test changes is still there for the next. The
 * helpers fetch a snapshot, pick an open meal from it and build the event that completes it. The
 * service's clock stands still at the time in `now`.
 */
import { randomUUID } from 'node:crypto'
import { request } from 'node:http'
import { afterAll, beforeAll, describe, expect, it } from 'vitest'
import { CompanionSnapshotSchema, type CompanionSnapshot } from '@/contract/sync/snapshot'
import { TestService } from '@tests/support/testService'
import { sessionCookieOf } from './apiServer'

// Early enough for all of the day's meals to be ahead.
const now = new Date('2026-03-04T05:00:00Z')
/**
 * Set once before all tests, not anew for each: a test that revokes a device or ends a session
 * must use one of its own.
 */
let running: TestService
let token: string

beforeAll(async () => {
  running = await TestService.start({ now: () => now })
  token = await running.signIn()
})
afterAll(() => running.close())

/**
 * The default is evaluated at each call, so it reads the token that `beforeAll` has set by then.
 * Parsing also checks the contract: an answer that doesn't fit the schema fails the test here.
 */
async function snapshot(of = token): Promise<CompanionSnapshot> {
  const { body } = await running.call('companion.php', undefined, of)
  return CompanionSnapshotSchema.parse(body.data)
}

/**
 * A completed meal stays completed, so each test that succeeds uses one up. Take the item from a
 * fresh snapshot, or its state version may be out of date.
 */
function pendingItem({ items }: CompanionSnapshot): CompanionSnapshot['items'][number] {
  const item = items.find(({ status, kind }) => status === 'pending' && kind === 'meal')
  if (!item) throw new Error('The demo plan has nothing left to do')
  return item
}

/**
 * Each call makes a new mutation id, so two calls are two changes; to repeat a change, send the
 * same object again. `change` is spread last and can replace any of the fields.
 */
function completion(item: CompanionSnapshot['items'][number], change: object = {}) {
  return {
    contractVersion: 1,
    planItemId: item.id,
    eventType: 'completed',
    occurredAt: now.toISOString(),
    clientMutationId: randomUUID(),
    expectedStateVersion: item.stateVersion,
    channel: 'mobile',
    ...change,
  }
}

describe('signing in', () => {
  it('refuses a wrong password and an unknown name alike, and blocks guessing', async () => {
    const guess = (username: string) =>
      running.call('device_token.php', { username, password: 'guess', deviceLabel: 'Phone' })
    // Status and body must both match, or the answer would tell which names exist.
    expect(await guess('jonas')).toEqual(await guess('nobody'))
    // Nine more guesses go out at once, ten for this name with the one above. Just one of the
    // answers has to be a 429, so the test doesn't fix the exact limit.
    const statuses = await Promise.all(Array.from({ length: 9 }, async () => (await guess('jonas')).status))
    expect(statuses).toContain(429)
  })

  it('takes a sign-in code once', async () => {
    const account = running.service.accounts.idOf('jonas') ?? 0
    const code = running.service.accounts.createSignInCode(account)
    expect((await running.call('device_login_exchange.php', { code })).status).toBe(200)
    expect((await running.call('device_login_exchange.php', { code })).status).toBe(401)
  })

  it('ends a device’s session when the device is revoked', async () => {
    // A second session, so that revoking it leaves the shared token valid for the later tests.
    const other = await running.signIn()
    const device = running.service.accounts.deviceOf(other)
    await running.call('devices.php', { deviceId: device?.id, action: 'revoke' }, token)
    expect(await running.call('write_marker.php', undefined, other)).toEqual({
      status: 401,
      body: { ok: false, error: 'Sign in first.', code: 'invalid_device_token' },
    })
  })

  it('keeps neither passwords nor tokens', () => {
    // The rows are read straight from the database, because an endpoint might leave out a column
    // that holds such a text.
    const stored = JSON.stringify([
      running.service.database.all('SELECT * FROM account'),
      running.service.database.all('SELECT * FROM device'),
    ])
    expect(stored).not.toContain('mara-demo')
    expect(stored).not.toContain(token)
  })
})

describe('plan items', () => {
  it('applies a change once, however often it arrives, and raises every version', async () => {
    const before = await snapshot()
    const event = completion(pendingItem(before))
    // Both sends carry the same mutation id. The snapshot between them shows the one change; the
    // last one, taken after the repeat, must have the same cursor, which proves that the repeat
    // moved nothing.
    const first = await running.call('companion_plan_item_event.php', event, token)
    const after = await snapshot()
    expect(await running.call('companion_plan_item_event.php', event, token)).toEqual(first)
    expect(after.items.find(({ id }) => id === event.planItemId)?.status).toBe('completed')
    expect(after.syncCursor).not.toBe(before.syncCursor)
    expect(after.eventRevision).not.toBe(before.eventRevision)
    expect((await snapshot()).syncCursor).toBe(after.syncCursor)
  })

  it('refuses a change that was made against an older state', async () => {
    const item = pendingItem(await snapshot())
    // Apart from the version the event is the same as one that succeeds, so the 409 can only come
    // from the 9 that stands in for the item's own version.
    const answer = await running.call(
      'companion_plan_item_event.php',
      completion(item, { expectedStateVersion: 9 }),
      token,
    )
    expect(answer.status).toBe(409)
  })

  it('takes no training for an outcome that isn’t there, and no recording of what is no workout', async () => {
    // A refused completion leaves its meal pending, so both attempts find one. That the item is a
    // meal matters for the second: a recording belongs to a workout, hence the 422.
    const complete = async (change: object) =>
      running.call('companion_plan_item_event.php', completion(pendingItem(await snapshot()), change), token)
    const confirmation = { confirmationId: randomUUID(), expectedStateVersion: 0, occurredAt: now.toISOString() }
    expect((await complete({ trainingSessionRecordId: '999999' })).status).toBe(404)
    expect((await complete({ trainingRecording: { mode: 'as_planned', ...confirmation } })).status).toBe(422)
  })

  it('says what is wrong with a request that it can’t read', async () => {
    const answer = await running.call('companion_plan_item_event.php', { contractVersion: 1 }, token)
    // The message has to name a missing field, so that the sender can tell what to add.
    expect(answer).toMatchObject({ status: 422, body: { ok: false, error: expect.stringContaining('planItemId') } })
  })
})

describe('the event stream', () => {
  it('tells another window of the account that something changed', async () => {
    const { body } = await running.call('events_ticket.php', undefined, token)
    const { url } = body.data as { url: string }
    // No token is sent along: the ticket in the address is what opens the stream.
    const stream = await fetch(new URL(url, running.address))
    const reader = stream.body?.pipeThrough(new TextDecoderStream()).getReader()
    // Waiting for the first event makes sure that the stream is listening before the change is
    // sent; otherwise the change could be announced to nobody and the next read would wait in
    // vain.
    expect((await reader?.read())?.value).toContain('event: ready')
    await running.call('companion_plan_item_event.php', completion(pendingItem(await snapshot())), token)
    expect((await reader?.read())?.value).toContain('event: change\ndata: {"workspace":true,"social":false}')
    await reader?.cancel()
    // The ticket was spent by the first stream, so the same address is refused.
    expect((await fetch(new URL(url, running.address))).status).toBe(403)
  })
})

describe('a browser without a token', () => {
  // Uses `node:http` directly so that the test itself decides what Host, Origin and Cookie say.
  // Only the status is of interest.
  const raw = (path: string, headers: Record<string, string>, method = 'GET') =>
    new Promise<number | undefined>((resolve, reject) => {
      const call = request(`${running.address}${path}`, { method, headers }, (response) => {
        // Drains the body unread; a response that nobody consumes would keep its connection busy.
        response.resume()
        resolve(response.statusCode)
      })
      call.on('error', reject)
      call.end()
    })

  it('gets nothing without the page’s cookie, under another name, or from another page', async () => {
    // The session is made without a sign-in request. The cookie's name contains the port, so it
    // has to be built from the running address.
    const { token: session } = running.service.accounts.addDevice(running.service.accounts.idOf('mara') ?? 0, 'Browser')
    const cookie = `${sessionCookieOf(running.address)}=${session}`
    // The first request shows that the cookie works. Each of the others changes one thing: no
    // cookie gives 401, a foreign Host is turned away with 421 before any session is looked up,
    // and a POST from another origin without a token gets 403.
    expect(await raw('/api/write_marker.php', { cookie })).toBe(200)
    expect(await raw('/api/write_marker.php', {})).toBe(401)
    expect(await raw('/api/write_marker.php', { cookie, host: 'health.example' })).toBe(421)
    expect(await raw('/api/devices.php', { cookie, origin: 'http://localhost:1' }, 'POST')).toBe(403)
  })

  it('serves no file outside the page’s folder', async () => {
    // Parsing the URL resolves the first two to `/etc/passwd`, which is then looked up below the
    // page's folder. `..%2f` keeps its escaped slashes and so is one odd file name, and the double
    // slash is joined below the folder too. The last is a broken escape: as the path is never
    // decoded, it is a missing page and no failure.
    const paths = ['/../etc/passwd', '/%2e%2e/etc/passwd', '/..%2fetc%2fpasswd', '//etc/passwd', '/%E0%A4%A']
    expect(await Promise.all(paths.map((path) => raw(path, {})))).toEqual(paths.map(() => 404))
  })
})
