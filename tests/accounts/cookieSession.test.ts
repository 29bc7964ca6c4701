/*
 * Checks what happens when the browser's cookie stands for another account than the one the page
 * shows. Each test gets its own service, a stubbed `fetch` that plays the browser by adding origin
 * and cookie, and an `AccountController` that guards the repository. The tests change
 * `cookieToken` and then look at three things: the error a request ends with, the path handed to
 * `restart`, and whether anything was written or reported.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { sessionCookieOf } from '../../service/http/apiServer'
import { AccountController } from '@/core/account/accountController'
import { accountProfileService } from '@/core/account/accountProfileService'
import { CompanionRepository } from '@/core/client/companionRepository'
import { BetaErrorReports } from '@/core/diagnostics/betaErrorReports'
import { commandFixture } from '../support/commandFixture'
import { TestService } from '../support/testService'

const done = async () => {}
let running: TestService
/** The browser's cookie, which stands for Jonas while the page shows Mara. */
let cookieToken: string
/**
 * Resolves with the path that the controller passes to `restart`, so that a test can await where
 * the page would go.
 */
let restarted: Promise<string>
let reports: BetaErrorReports
let account: AccountController
let client: CompanionRepository

beforeEach(async () => {
  running = await TestService.start()
  const { accounts } = running.service
  cookieToken = await running.signIn('jonas')
  // The real `fetch` has to be kept before the stub takes its place, or the stub would call
  // itself.
  const send = fetch
  vi.stubGlobal('fetch', (address: string, request: RequestInit) => {
    const headers = new Headers(request.headers)
    headers.set('Origin', running.address)
    // `cookieToken` is read anew for each request, so a test can swap the cookie after the setup.
    // Requests that don't ask for credentials go out without it, as in a browser.
    if (request.credentials === 'include') headers.set('Cookie', `${sessionCookieOf(running.address)}=${cookieToken}`)
    return send(address, { ...request, headers })
  })
  const cookie = { apiBase: `${running.address}/api`, shownAccount: () => String(accounts.idOf('mara')) }
  // The function given to `Promise` runs at once, so `account` is set before it is used to guard
  // the client further down.
  restarted = new Promise((restart) => {
    account = new AccountController({
      credential: null,
      cookie,
      credentials: { load: async () => null, save: done, clear: done },
      cache: { load: async () => null, clear: done },
      clearExternalSession: done,
      hasPendingChanges: () => false,
      sendPendingChanges: done,
      endSession: done,
      restart,
    })
  })
  reports = new BetaErrorReports(undefined)
  const repository = new CompanionRepository({ apiBase: cookie.apiBase, cookie, token: async () => null })
  // The observer sits inside the guard and sees the repository's own calls, while the tests call
  // through both.
  client = account.guard(reports.observe(repository, 'api'))
})
afterEach(() => {
  // Without this, the next setup would take the old stub for the real `fetch` and wrap it once
  // more.
  vi.unstubAllGlobals()
  return running.close()
})

it.each<[string, () => Promise<unknown>]>([
  ['a tick', () => client.appendPlanItemEvent(commandFixture)],
  ['a setting', () => client.saveLocale('en')],
  ['a social change', () => client.saveSocialPhoto({ remove: true })],
  ['a new password', () => accountProfileService(account).changePassword('not for Jonas', 'not for Jonas')],
  ['a read', () => client.loadBootstrap()],
])('holds back %s while the cookie stands for somebody else, and follows the cookie', async (_name, request) => {
  // Counted before the request, so that any row the service wrote for the wrong person would show
  // up as a difference.
  const written = running.service.database.writtenRows()
  await expect(request()).rejects.toMatchObject({ code: 'temporarily_unavailable' })
  expect(await restarted).toBe('/current')
  // Both are compared in one go: the number of written rows is unchanged and no error report has
  // been made.
  expect([running.service.database.writtenRows(), reports.reports]).toEqual([written, []])
})

it('leads to the sign-in, and gives up no tick, when the cookie has ended', async () => {
  // No sign-in gave out this token, so the service knows no account for it.
  cookieToken = 'ended'
  await expect(client.appendPlanItemEvent(commandFixture)).rejects.toMatchObject({ code: 'unauthenticated' })
  expect(await restarted).toBe('/sign-in')
  expect(reports.reports).toEqual([])
})

it.each([
  ['mara', false],
  ['jonas', true],
])('signs out the shown account and no other (cookie of %s)', async (username, staysSignedIn) => {
  cookieToken = await running.signIn(username)
  await account.signOut()
  expect(await restarted).toBe('/sign-in')
  // With Mara's cookie the signed-out session is the cookie's own and its device is gone. With
  // Jonas's cookie his device must still be found, although the page showed Mara.
  expect(running.service.accounts.deviceOf(cookieToken) !== undefined).toBe(staysSignedIn)
})

it('says nothing of a sign-out that the service did not hear of', async () => {
  running.fault = () => ({ kind: 'lose-request' })
  await expect(account.signOut()).rejects.toMatchObject({ kind: 'unreachable' })
  // `changing` has to fall back to false after the failure, otherwise the account would seem to be
  // in the middle of a change for good.
  expect(account.changing).toBe(false)
})
