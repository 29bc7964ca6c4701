/*
 * Sends a running service requests that its own app would hardly make: from other sites, with odd
 * targets, dates, characters and nesting, or for a device that has been revoked. The service, its
 * folder of pages and one signed-in token are shared by the tests, so what one leaves behind, such
 * as a device, a meal or a locale, is there for the next. Requests go through raw where the target
 * or the headers matter, and through statusOf where the status of a signed-in call is enough.
 */
import { randomUUID } from 'node:crypto'
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { type IncomingMessage, request } from 'node:http'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterAll, beforeAll, describe, expect, it } from 'vitest'
import { TestService } from '@tests/support/testService'

let running: TestService
let token: string
let pages: string

beforeAll(async () => {
  pages = mkdtempSync(join(tmpdir(), 'zorvel-'))
  writeFileSync(join(pages, 'index.html'), 'The page')
  running = await TestService.start({ pages })
  token = await running.signIn()
})
afterAll(async () => {
  await running.close()
  rmSync(pages, { recursive: true })
})

const raw = (path: string, headers: Record<string, string> = {}, body?: object) =>
  new Promise<IncomingMessage>((resolve, reject) => {
    // The path goes out as it stands, so that a target such as * can be sent, which fetch would
    // first resolve as a URL. Nobody reads the body; resume() drains it, so that the connection is
    // let go.
    request(running.address, { path, headers, method: body ? 'POST' : 'GET' }, (response) => resolve(response.resume()))
      .on('error', reject)
      .end(body && JSON.stringify(body))
  })

const statusOf = async (file: string, body?: object) => (await running.call(file, body, token)).status

describe('another site', () => {
  it.each([
    ['image', 'cross-site', false],
    ['iframe', 'same-site', false],
    ['document', 'cross-site', false],
    ['document', 'none', true],
  ])('the page, asked for as %s from %s, makes a device: %s', async (destination, site, isGreeted) => {
    const { accounts } = running.service
    const devices = () => accounts.devices(accounts.idOf('mara') ?? 0).length
    const before = devices()
    // The page is served with 200 in each row. What differs is the cookie and the growth of mara's
    // devices: Number(isGreeted) makes it 1 for a document from none, and 0 for the other rows.
    const { statusCode, headers } = await raw('/', { 'sec-fetch-dest': destination, 'sec-fetch-site': site })
    expect([statusCode, 'set-cookie' in headers, devices() - before]).toEqual([200, isGreeted, Number(isGreeted)])
  })

  it('can’t use up a person’s attempts to sign in', async () => {
    const signIn = async (origin: string, password: string) =>
      (await raw('/api/device_token.php', { origin }, { username: 'jonas', password })).statusCode
    // Were these nine guesses counted against jonas up to a limit, the right password from the
    // service's own address would fail below instead of getting 200.
    for (let attempt = 0; attempt < 9; attempt++) expect(await signIn('https://elsewhere.example', 'guess')).toBe(403)
    expect(await signIn(running.address, 'jonas-demo')).toBe(200)
  })
})

describe('a browser that visits several services on this machine', () => {
  const visit = async (at: TestService, cookies: Map<string, string>) => {
    // Browsers keep cookies by host and not by port, so services on one machine receive each
    // other's. The map plays such a jar: it sends what it holds to whichever address is visited
    // and takes over the cookie that comes back. The result tells whether one was set.
    const cookie = [...cookies].map((parts) => parts.join('=')).join('; ')
    const { headers } = await fetch(at.address, { headers: { cookie } })
    const [, name, value] = /^(\w+)=([^;]+)/.exec(headers.get('set-cookie') ?? '') ?? []
    if (name && value) cookies.set(name, value)
    return name !== undefined
  }

  it('keeps its session with each of them', async () => {
    const other = await TestService.start({ pages })
    const cookies = new Map<string, string>()
    const greeted = []
    // The second round is the test: if both services used one cookie name, the other's session
    // would overwrite the first's, and the third visit would be greeted anew.
    for (const service of [running, other, running, other]) greeted.push(await visit(service, cookies))
    await other.close()
    expect(greeted).toEqual([true, true, false, false])
  })

  it('goes on with the session that it had before they were told apart', async () => {
    const { accounts } = running.service
    const { token: held, device } = accounts.addDevice(accounts.idOf('jonas') ?? 0, 'Browser')
    const cookies = new Map([['zorvel_session', held]])
    // The token, made directly through accounts, is sent under the bare name zorvel_session, and
    // an API call has to accept it there.
    const { status } = await fetch(`${running.address}/api/write_marker.php`, {
      headers: { cookie: `zorvel_session=${held}` },
    })
    expect(status).toBe(200)
    accounts.revoke(device.account, device.id)
    expect([await visit(running, cookies), await visit(running, cookies)]).toEqual([true, false])
    expect([...cookies.values()]).toEqual([held, held])
  })
})

// HTTP knows both forms: the asterisk, and a whole address as a proxy gets it. The second ends in
// the path of an API file and must be refused all the same.
it.each(['*', 'http://elsewhere.example/api/write_marker.php'])('refuses the request target %s', async (target) => {
  expect((await raw(target)).statusCode).toBe(400)
})

it.each([
  ['0001-01-01', 422, 422],
  ['1899-12-31', 422, 422],
  ['1900-01-01', 200, 200],
  ['2999-12-31', 422, 200],
  ['3000-01-01', 422, 422],
  ['9999-12-31', 422, 422],
])('answers a meal of %s with %i and a history with %i', async (date, mealStatus, status) => {
  const food = { provider: 'swiss_food_composition', foodId: '1', version: '1' }
  const items = [{ food, name: 'Soup', quantity: 300, unit: 'g', nutrients: [] }]
  const meal = { requestId: randomUUID(), title: 'Soup', notes: '', occurredAt: { date, time: '00:00' }, items }
  // A meal has a nearer upper bound than a history: 2999-12-31 is refused here, yet answered as
  // the limit of a history.
  expect(await statusOf('meal-recording.php', meal)).toBe(mealStatus)
  const statuses = []
  const histories = [
    'companion-meal-history.php?',
    'companion-training-history.php?',
    'sleep-archive.php?',
    'endurance-history.php?sport=running&',
  ]
  for (const history of histories) {
    statuses.push(await statusOf(`${history}from=${date}`), await statusOf(`${history}through=${date}`))
  }
  // The set folds eight statuses, from and through for each of four histories, into one; a single
  // differing status makes it larger and fails the row.
  expect(new Set(statuses)).toEqual(new Set([status]))
  // By now the meal of 1900-01-01 may be stored, and the snapshot must still be answered with it.
  expect(await statusOf('companion.php')).toBe(200)
})

// A browser would read the two slashes as the start of another host, and the line break could
// begin a header of its own. Both lead to the current page instead, while a plain route is kept.
it.each([
  ['/goals?goal=7', '/#/goals?goal=7'],
  ['//elsewhere.example', '/#/current'],
  ['/goals\r\nSet-Cookie: a=b', '/#/current'],
])('sends a browser that opens the link to %j on to %s', async (route, location) => {
  const { statusCode, headers } = await raw(`/open.php?route=${encodeURIComponent(route)}`)
  expect([statusCode, headers.location]).toEqual([302, location])
})

it('refuses a NUL, and takes a text that only spells one', async () => {
  const rename = (firstName: string) => statusOf('account-profile.php', { action: 'name', firstName, lastName: 'K' })
  expect([await rename('Ma\0ra'), await rename('Ma\\\0ra'), await rename('Ma\\u0000ra')]).toEqual([422, 422, 200])
  expect(await statusOf('companion_timeline.php?q=a%00b')).toBe(422)
})

// JSON.stringify writes a lone surrogate as an escape, so the half character arrives as it is.
// 5e-324 is the smallest number above zero that a double holds and falls under the limit of 1e-100
// in senselessValue; 1e-9 lies far above it.
it.each([
  ['half a character', '\ud800', 300, 422],
  ['the other half', 'Soup \udc00', 300, 422],
  ['a whole one', 'Soup \ud83e\udd63', 300, 200],
  ['a quantity that is nearly nothing', 'Soup', 5e-324, 422],
  ['a small quantity', 'Soup', 1e-9, 200],
])('answers a meal with %s (%j, %d g) with %i', async (_name, title, quantity, status) => {
  const food = { provider: 'swiss_food_composition', foodId: '1', version: '1' }
  const items = [{ food, name: 'Soup', quantity, unit: 'g', nutrients: [] }]
  const occurredAt = { date: '2026-03-04', time: '00:00' }
  expect(await statusOf('meal-recording.php', { requestId: randomUUID(), title, notes: '', occurredAt, items })).toBe(
    status,
  )
})

it('refuses what is nested without end', async () => {
  // Put together as text, because JSON.stringify calls itself for each level and would run out of
  // stack at this depth.
  const body = `{"kind":"read","request":${'['.repeat(100_000)}${']'.repeat(100_000)}}`
  const headers = { Authorization: `Bearer ${token}` }
  expect((await fetch(`${running.address}/api/social.php`, { method: 'POST', headers, body })).status).toBe(422)
})

it('ends the event stream and the tickets of a device that its own account revokes', async () => {
  const phone = await running.signIn()
  const revocation = { deviceId: running.service.accounts.deviceOf(phone)?.id, action: 'revoke' }
  const ticket = async () =>
    new URL(Object((await running.call('events_ticket.php', undefined, phone)).body.data).url, running.address)
  // One ticket is spent on the stream and the other kept back, so that the revocation can be seen
  // to end both.
  const [stream, unused] = [await fetch(await ticket()), await ticket()]
  // Nora's attempt on a device that isn't hers comes first. Had it worked, the stream would have
  // ended before the change of locale that follows.
  await running.call('devices.php', revocation, await running.signIn('nora'))
  await running.call('locale.php', { locale: 'de' }, token)
  await running.call('devices.php', revocation, token)
  // text() resolves once the stream has ended, so a stream that outlived the revocation would
  // leave the test waiting until it times out.
  expect((await stream.text()).match(/(?<=event: )\w+/g)).toEqual(['ready', 'change', 'renew'])
  expect((await fetch(unused)).status).toBe(403)
})
