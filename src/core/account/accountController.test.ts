import { beforeEach, describe, expect, it, vi } from 'vitest'
import { AccountChangedError, CompanionRepositoryError } from '@/core/client/companionRepository'
import { type AccountDependencies, AccountController } from './accountController'
import type { DeviceCredential } from './deviceCredential'
import { DeviceSignInTransport } from './deviceSignIn'
import { DeviceSignInError } from './signInError'

const mara: DeviceCredential = { apiBase: 'https://a.example/api', token: 'm', deviceId: 1, label: 'Phone' }
/**
 * The device numbers tell the accounts apart in the steps: `revoke 1` drops the former sign-in,
 * `revoke 2` the new one.
 */
const jonas: DeviceCredential = { ...mara, token: 'j', deviceId: 2 }
const request = { apiBase: mara.apiBase, username: 'jonas', password: 'x', deviceLabel: 'Phone' }
const ended = () => new CompanionRepositoryError('unauthenticated')

/** What happened, in order. */
let steps: string[]
const step = (name: string) => async () => void steps.push(name)

function accountOf(change: Partial<AccountDependencies> = {}): AccountController {
  const signIn = new DeviceSignInTransport()
  signIn.signIn = async () => jonas
  signIn.exchangeLoginCode = async () => jonas
  signIn.accountOf = async () => 'Jonas'
  signIn.signOut = async ({ deviceId }) => void steps.push(`revoke ${deviceId}`)
  return new AccountController({
    credential: mara,
    credentials: {
      load: async () => mara,
      // The version is recorded because the controller adds it: the credential from the transport
      // has none, yet `save 2 1` is expected.
      save: async ({ deviceId, cacheScopeVersion }) => void steps.push(`save ${deviceId} ${cacheScopeVersion}`),
      clear: step('forget credential'),
    },
    cache: {
      load: async () => {
        steps.push('read cache')
        return null
      },
      clear: step('clear cache'),
    },
    signIn,
    clearExternalSession: step('clear provider'),
    hasPendingChanges: () => false,
    sendPendingChanges: step('send changes'),
    endSession: step('end session'),
    restart: (route) => void steps.push(`restart ${route}`),
    ...change,
  })
}

const session = new Map<string, string>()
// Backed by a map, so that a test can read the stored sign-in reason directly.
vi.stubGlobal('sessionStorage', {
  getItem: (key: string) => session.get(key) ?? null,
  setItem: (key: string, value: string) => void session.set(key, value),
  removeItem: (key: string) => void session.delete(key),
})
vi.stubGlobal('location', new URL('https://app.example/'))

beforeEach(() => {
  steps = []
  session.clear()
})

describe('signing in', () => {
  it('replaces the account and leaves nothing of the former one, whatever fails on the way', async () => {
    // The failing step replaces the one that records `end session`, which is why that is missing
    // from the list while all later steps still run.
    const account = accountOf({ endSession: () => Promise.reject(new Error('stuck')) })
    await account.signIn(request)
    expect(steps).toEqual(['read cache', 'save 2 1', 'clear cache', 'revoke 1', 'restart /current'])
    // The controller stays busy after success, since a reload is due and nothing may start before
    // it.
    expect(account.changing).toBe(true)
  })

  it('keeps the former account when the new credential cannot be stored', async () => {
    const credentials = { load: async () => mara, save: () => Promise.reject(new Error('full')), clear: step('clear') }
    const account = accountOf({ credentials })
    await expect(account.signIn(request)).rejects.toThrow('full')
    // The server has already issued device 2 by the time saving fails, so that sign-in is revoked
    // and device 1 is left alone.
    expect(steps).toEqual(['read cache', 'revoke 2'])
    expect(account).toMatchObject({ credential: mara, changing: false })
  })

  it('waits for unsent changes of the signed-in account, wherever they are', async () => {
    const unsent = { pendingCommands: [{}], confirmationIssues: [] }
    const cache = { load: async () => unsent as never, clear: step('clear cache') }
    // Unsent changes count whether the running app reports them or they only lie in the cache;
    // either one blocks the switch.
    for (const change of [{ hasPendingChanges: () => true }, { cache }]) {
      await expect(accountOf(change).signIn(request)).rejects.toMatchObject({ kind: 'pending_changes' })
    }
    // Without a credential the check returns before it reads the cache, so the same unsent command
    // no longer stands in the way.
    await accountOf({ cache, credential: null }).signIn(request)
    expect(steps).toContain('restart /current')
  })

  it('ends without a reload when the other provider needs more from the person', async () => {
    const account = accountOf()
    await account.signInWithExternal(async () => null)
    expect(steps).toEqual(['read cache'])
    expect(account.changing).toBe(false)
  })

  it('refuses a second change while one runs', async () => {
    const account = accountOf()
    // Not awaited on purpose: the controller marks itself busy before its first pause, so the
    // sign-out below meets a change in progress.
    const first = account.signIn(request)
    await expect(account.signOut()).rejects.toThrow(DeviceSignInError)
    await first
    expect(steps.filter((name) => name.startsWith('restart'))).toEqual(['restart /current'])
  })
})

describe('signing out', () => {
  it('sends what waits, then revokes, then forgets, and says so once', async () => {
    const account = accountOf()
    await account.signOut()
    // Changes are sent while the credential still works, and revoking comes before forgetting
    // because it needs that credential and may still fail.
    expect(steps).toEqual([
      'send changes',
      'revoke 1',
      'clear provider',
      'forget credential',
      'end session',
      'clear cache',
      'restart /sign-in',
    ])
    // Reading the reason also removes it, so the second call finds null.
    expect([account.takeSignInReason(), account.takeSignInReason()]).toEqual(['signed_out', null])
  })

  it('clears nothing when the device could not be revoked', async () => {
    const signIn = new DeviceSignInTransport()
    signIn.signOut = () => Promise.reject(new DeviceSignInError('unreachable'))
    const account = accountOf({ signIn })
    await expect(account.signOut()).rejects.toMatchObject({ kind: 'unreachable' })
    expect(steps).toEqual(['send changes'])
    expect(account).toMatchObject({ credential: mara, changing: false })
  })
})

describe('an ended session', () => {
  const read = vi.fn(() => Promise.reject<string>(ended()))
  // `seed` answers without a promise, to show that the guard hands such results through unchanged.
  const client = { read, seed: () => 'now' }

  it('signs out once, however many calls notice it', async () => {
    const guarded = accountOf().guard(client)
    expect(guarded.seed()).toBe('now')
    // The first failure marks the controller busy at once. The other nine find it so and only pass
    // their error on.
    const results = await Promise.allSettled(Array.from({ length: 10 }, () => guarded.read()))
    expect(results.every(({ status }) => status === 'rejected')).toBe(true)
    // The guard rejects without waiting for the sign-out it sets off, so the test lets pending
    // work finish first.
    await new Promise(setImmediate)
    // An expired session reads the cache, which puts unsent changes aside, and doesn't clear it as
    // a chosen sign-out does.
    expect(steps).toEqual(['read cache', 'forget credential', 'end session', 'restart /sign-in'])
    expect(session.get('corvane-sign-in-reason')).toBe('expired')
  })

  it('is forgotten, and followed by a sign-in, though the database cannot be opened', async () => {
    const locked = () => Promise.reject(new Error('locked'))
    const cache = { load: locked, clear: locked }
    await expect(accountOf({ cache }).guard(client).read()).rejects.toThrow('unauthenticated')
    await new Promise(setImmediate)
    expect(steps).toEqual(['forget credential', 'end session', 'restart /sign-in'])
    // A cache that can't be read counts as having nothing unsent, so it can't block the next
    // sign-in.
    await accountOf({ cache }).signIn(request)
    expect(steps.at(-1)).toBe('restart /current')
  })

  it('does not sign out somebody else, nor for another failure', async () => {
    const account = accountOf()
    const guarded = account.guard(client)
    const change = account.signIn(request)
    // This call fails while the sign-in is still running, so the guard leaves the session alone.
    await expect(guarded.read()).rejects.toThrow('unauthenticated')
    await change
    // By now the guard's remembered credential is no longer the current one, and the controller is
    // still busy until the reload.
    await expect(guarded.read()).rejects.toThrow('unauthenticated')
    const offline = accountOf().guard({ read: () => Promise.reject(new CompanionRepositoryError('not_found')) })
    await expect(offline.read()).rejects.toThrow('not_found')
    expect(steps.filter((name) => name.startsWith('restart'))).toEqual(['restart /current'])
  })
})

describe('a sign-in link', () => {
  // With nobody signed in there is no `read cache` and no `revoke 1`. A refusal revokes device 2,
  // whose credential was obtained before the question was asked.
  it.each([
    { signedIn: null, agreed: false, steps: ['revoke 2'] },
    { signedIn: null, agreed: true, steps: ['queue', 'save 2 1', 'clear cache', 'restart /current'] },
    { signedIn: mara, agreed: false, steps: ['read cache', 'revoke 2'] },
    {
      signedIn: mara,
      agreed: true,
      steps: ['read cache', 'queue', 'save 2 1', 'clear cache', 'revoke 1', 'restart /current'],
    },
  ])('names its account and waits: $agreed for $signedIn.label', async ({ signedIn, agreed, steps: expected }) => {
    const account = accountOf({ credential: signedIn, endSession: async () => undefined })
    const opened = account.signInFromBrowser('code', () => steps.push('queue'))
    await vi.waitUntil(() => account.linkQuestion)
    expect(account.linkQuestion).toMatchObject({ account: 'Jonas', isSwitch: signedIn !== null })
    // While the question is open, the former credential stays in place and the controller isn't
    // busy.
    expect([account.credential, account.changing]).toEqual([signedIn, false])
    account.linkQuestion?.answer(agreed)
    expect(await opened).toBe(agreed)
    expect(steps).toEqual(expected)
    expect(account.linkQuestion).toBeNull()
  })

  it('signs nobody in when its account can’t be named', async () => {
    const signIn = new DeviceSignInTransport()
    signIn.exchangeLoginCode = async () => jonas
    // The failure comes before any question, so the person hasn't agreed and the new device is
    // revoked just as after a refusal.
    signIn.accountOf = () => Promise.reject(new DeviceSignInError('unreachable'))
    signIn.signOut = async ({ deviceId }) => void steps.push(`revoke ${deviceId}`)
    await expect(accountOf({ signIn }).signInFromBrowser('code')).rejects.toThrow('unreachable')
    expect(steps).toEqual(['read cache', 'revoke 2'])
  })
})

describe('the other windows', () => {
  const listeners: ((event: MessageEvent) => void)[] = []
  /** A window of the same browser, whose page shows `shown`. */
  function openWindow(shown: string | undefined, change: Partial<AccountDependencies> = {}): AccountController {
    // Remembers this window's own listeners, because a broadcast channel doesn't deliver a message
    // to the object that posted it.
    const own: typeof listeners = []
    const otherWindows = {
      addEventListener: (_type: string, listener: (event: MessageEvent) => void) => {
        own.push(listener)
        listeners.push(listener)
      },
      postMessage: (data: unknown) => {
        for (const listener of listeners) if (!own.includes(listener)) listener(new MessageEvent('message', { data }))
      },
    } as never
    const cookie = { apiBase: mara.apiBase, shownAccount: () => shown }
    // No credential, so the window counts as signed in only if its cookie shows an account.
    return accountOf({ credential: null, cookie, otherWindows, ...change })
  }
  const signIn = new DeviceSignInTransport()
  signIn.endCookieSession = async () => undefined
  const failing = (error: Error) => ({ read: () => Promise.reject<string>(error) })

  it.each<[string, (account: AccountController) => Promise<unknown>, string]>([
    ['a sign-out', (account) => account.signOut(), '/sign-in'],
    ['an ended session', (account) => account.guard(failing(ended())).read(), '/sign-in'],
    ['another person’s cookie', (account) => account.guard(failing(new AccountChangedError())).read(), '/current'],
  ])('follow %s at once, unless they show somebody else', async (_name, end, next) => {
    // The list outlives a single test, so windows opened earlier would otherwise still receive
    // messages.
    listeners.length = 0
    const restarts: string[] = []
    const restart = (name: string) => (route: string) => void restarts.push(`${name} ${route}`)
    const first = openWindow('mara', { signIn, restart: restart('first') })
    const second = openWindow('mara', { restart: restart('second') })
    const somebodyElse = openWindow('jonas', { restart: restart('somebody else') })
    // A guarded read passes its error on while a sign-out resolves; only the effect on the windows
    // matters here.
    await end(first).catch(() => undefined)
    // The other window follows in the background, hence the polling. Sorting makes the result
    // independent of which one restarts first.
    await expect.poll(() => restarts.sort()).toEqual([`first ${next}`, `second ${next}`])
    expect(second.restarting).toBe(true)
    expect(somebodyElse.changing).toBe(false)
  })

  it('leave a sign-in form alone when one more window finds nobody signed in', async () => {
    listeners.length = 0
    const form = openWindow(undefined)
    // Both windows show undefined, so comparing accounts would match them. The form is spared only
    // because it isn't signed in.
    await openWindow(undefined)
      .guard(failing(ended()))
      .read()
      .catch(() => undefined)
    await expect.poll(() => steps).toContain('restart /sign-in')
    expect(form.changing).toBe(false)
  })
})
