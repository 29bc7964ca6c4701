/*
 * Checks when a cookie-based client may send a waiting command and when it may pass on the
 * server's refusal. The stubbed fetch answers snapshot reads with signedIn and every other request
 * with the status in refusal, so a test changes these two variables to play another sign-in or a
 * failing server.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { parseCompanionSnapshot } from '@/contract/sync/snapshot'
import { snapshotFixture } from '@tests/support/snapshotFixture'
import { commandFixture as command } from '@tests/support/commandFixture'
import { CookieClient } from './cookieClient'

const mine = parseCompanionSnapshot(snapshotFixture())
const another = { ...mine, account: { ...mine.account, id: 'another' } }

const leaveAccount = vi.fn()
const sent = vi.fn()
const read = vi.fn()
let signedIn: object
let refusal: number
let client: CookieClient

beforeEach(() => {
  vi.clearAllMocks()
  signedIn = mine
  refusal = 404
  vi.stubGlobal('fetch', async (url: string, { body }: RequestInit) => {
    if (url.includes('companion.php')) {
      read()
      return Response.json({ ok: true, data: signedIn })
    }
    sent(body)
    return Response.json({ ok: false, error: 'No.' }, { status: refusal })
  })
  client = new CookieClient('https://health.example/api', leaveAccount)
  // Seeding ties the client to this account but confirms nothing, so a first command still
  // triggers a snapshot read.
  client.seedExerciseCatalogue(mine)
})
afterEach(() => vi.unstubAllGlobals())

it('sends nothing that waited when somebody else is signed in by now', async () => {
  signedIn = another
  await expect(client.appendPlanItemEvent(command)).rejects.toMatchObject({ code: 'temporarily_unavailable' })
  expect(sent).not.toHaveBeenCalled()
  expect(leaveAccount).toHaveBeenCalledOnce()
})

it('believes a refusal only from the account that the command belongs to', async () => {
  await expect(client.appendPlanItemEvent(command)).rejects.toMatchObject({ code: 'not_found' })
  expect(leaveAccount).not.toHaveBeenCalled()
  // The client is confirmed by now, so the command does go out; the read after the 404 finds the
  // other account and replaces not_found.
  signedIn = another
  await expect(client.appendPlanItemEvent(command)).rejects.toMatchObject({ code: 'temporarily_unavailable' })
  expect(leaveAccount).toHaveBeenCalledOnce()
})

it('does not give up a command because the session has ended', async () => {
  await client.loadBootstrap()
  // An empty object has no account to compare, so the check after the 401 fails and the command
  // stays retryable.
  signedIn = {}
  refusal = 401
  await expect(client.appendPlanItemEvent(command)).rejects.toMatchObject({ code: 'temporarily_unavailable' })
})

it('does not keep the person waiting for another answer from a server that gives none', async () => {
  await client.loadBootstrap()
  refusal = 503
  await expect(client.appendPlanItemEvent(command)).rejects.toMatchObject({ code: 'temporarily_unavailable' })
  // The one read is loadBootstrap's own: a 503 is no refusal, so no second snapshot is fetched.
  expect(read).toHaveBeenCalledOnce()
})
