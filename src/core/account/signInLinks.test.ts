/*
 * Checks which texts count as a sign-in link, and that the handler uses each code at most once.
 * The handler tests share a storage made of a `Map` and a fake account, both reset before each
 * test. A second handler over the same storage plays the page after a reload.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest'
import type { MessageKey } from '@/messages/messageKey'
import { DeviceSignInError } from './signInError'
import { parseSignInLink, SignInLinkHandler, usedSignInLinksKey } from './signInLinks'

/**
 * 16 characters four times make 64, exactly the length that the pattern asks for.
 */
const code = '0123456789abcdef'.repeat(4)
const link = `corvane://sign-in/${code}`

describe('a sign-in link', () => {
  it.each([link, `${link}?route=/plans`, `${link}?route=%2Fplans%3Fday%3D2026-01-02`])('is %s', (text) => {
    expect(parseSignInLink(text)).toBe(code)
  })

  // The first two codes have 63 and 65 digits. The pattern ignores case, so the link in capitals
  // is turned down by the separate check of the code.
  it.each([
    link.slice(0, -1),
    `${link}0`,
    link.toUpperCase(),
    `${link}?route=/plans&next=1`,
    `${link}?next=/plans`,
    `${link}?route=https://elsewhere.example`,
    `${link}#top`,
    `corvane://someone@sign-in/${code}`,
    `corvane://open/${code}`,
    `https://sign-in/${code}`,
    'no address',
  ])('is not %s', (text) => {
    expect(parseSignInLink(text)).toBeUndefined()
  })
})

describe('opening a link', () => {
  const stored = new Map<string, string>()
  const storage = {
    getItem: (key: string) => stored.get(key) ?? null,
    setItem: (key: string, value: string) => void stored.set(key, value),
    removeItem: (key: string) => void stored.delete(key),
  }
  // Agrees by default: it runs the callback, which queues the route, and then reports success.
  const account = {
    browserSignInError: null as MessageKey | null,
    signInFromBrowser: vi.fn(async (_code: string, onAgreed?: () => void) => {
      onAgreed?.()
      return true
    }),
  }
  const queued = vi.fn()
  // Each handler starts with an empty `seen` set, so only the storage can tell it about earlier
  // codes.
  const handler = () => new SignInLinkHandler(account, queued, storage)

  beforeEach(() => {
    stored.clear()
    vi.clearAllMocks()
    account.browserSignInError = null
  })

  it('signs in with each code once, also after a reload, and opens its route afterwards', async () => {
    const page = handler()
    expect(await page.open(`${link}?route=/plans`)).toBe(true)
    // The page's own memory refuses this one; the new handler on the next line has only the stored
    // digest to go by.
    expect(await page.open(link)).toBe(false)
    expect(await handler().open(link)).toBe(false)
    expect(account.signInFromBrowser).toHaveBeenCalledExactlyOnceWith(code, expect.any(Function))
    expect(queued).toHaveBeenCalledExactlyOnceWith('/plans')
    expect(stored.get(usedSignInLinksKey)).not.toContain(code)
  })

  it('asks once, also after a reload, and opens no route when the person declines', async () => {
    // Answers false without running `onAgreed`, so the route has no way into the queue.
    account.signInFromBrowser.mockResolvedValueOnce(false)
    const page = handler()
    const route = `${link}?route=/plans`
    expect([await page.open(route), await page.open(route), await handler().open(route)]).toEqual([false, false, false])
    expect(account.signInFromBrowser).toHaveBeenCalledOnce()
    expect(queued).not.toHaveBeenCalled()
  })

  it('drops a link that arrives while another is open', async () => {
    const page = handler()
    const other = `corvane://sign-in/${'f'.repeat(64)}`
    // The first call sets `running` before its first await, so the second finds it set and gives
    // up at once.
    expect(await Promise.all([page.open(link), page.open(other)])).toEqual([true, false])
  })

  it('tells what went wrong', async () => {
    account.signInFromBrowser.mockRejectedValueOnce(new DeviceSignInError('invalid_link'))
    expect(await handler().open(link)).toBe(false)
    expect(account.browserSignInError).toBe('mobile.signIn.errors.invalidLink')
    // Not JSON, so parsing throws. The attempt must fail rather than treat the list as empty.
    stored.set(usedSignInLinksKey, 'broken')
    expect(await handler().open(link)).toBe(false)
    expect(account.browserSignInError).toBe('mobile.signIn.errors.failed')
  })
})
