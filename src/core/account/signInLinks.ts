import { z } from 'zod'
import { sanitiseAppRoute } from '@/contract/sync/sharedLinks'
import { type DeviceStorage, tabStorage } from '@/foundation/storage/deviceStorage'
import { storedText } from '@/foundation/storage/storedValue'
import type { AccountController } from './accountController'
import { signInErrorKeys, signInErrorKind } from './signInError'

export const usedSignInLinksKey = 'lithmore-consumed-login-links'
const formerUsedSignInLinkKey = 'lithmore-consumed-login-link'

interface SignInLink {
  code: string
  /** What the person wants to see once signed in. */
  route: string | null
}

// Read as text: older web views take the host of an unknown scheme for a part of its path.
const signInLink = /^corvane:\/\/sign-in\/([0-9a-f]{64})(?:\?([^#]*))?$/i

function readSignInLink(link: string): SignInLink | undefined {
  const [, code, query] = signInLink.exec(link) ?? []
  if (!code || code !== code.toLowerCase()) return undefined
  if (!query) return { code, route: null }
  const [[name, value] = [], ...others] = new URLSearchParams(query)
  const route = name === 'route' && others.length === 0 ? sanitiseAppRoute(value) : null
  return route === null ? undefined : { code, route }
}

/** The one-time code of a sign-in link. */
export const parseSignInLink = (link: string): string | undefined => readSignInLink(link)?.code

async function digestOf(code: string): Promise<string> {
  const bytes = new Uint8Array(await crypto.subtle.digest('SHA-256', new TextEncoder().encode(code)))
  return Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('')
}

/** Signs the device in with a link from the service's website, and with each link at most once. */
export class SignInLinkHandler {
  private running = false
  private readonly seen = new Set<string>()

  constructor(
    private readonly account: Pick<AccountController, 'confirmSwitch' | 'signInFromBrowser' | 'browserSignInError'>,
    private readonly queueDestination?: (route: string) => unknown,
    private readonly storage: DeviceStorage | undefined = tabStorage(),
  ) {}

  /** Tells whether the link signed the device in; the page is then about to reload. */
  async open(text: string): Promise<boolean> {
    const link = readSignInLink(text)
    if (!link || this.running || this.seen.has(link.code)) return false
    this.running = true
    this.seen.add(link.code)
    try {
      // First, since the phone hands over the link that started the app again after every reload: nobody is asked twice,
      // and a link that was declined does not sign in later, when the person has signed out.
      if (!(await this.markUsed(link.code))) return false
      // A link from a stranger must not put somebody's records into the stranger's account.
      if (!(await this.account.confirmSwitch())) return false
      if (link.route) this.queueDestination?.(link.route)
      await this.account.signInFromBrowser(link.code)
      return true
    } catch (error) {
      this.account.browserSignInError = signInErrorKeys[signInErrorKind(error)]
      return false
    } finally {
      this.running = false
    }
  }

  /** False when the code was used before in this browsing session; without storage only this page remembers. */
  private async markUsed(code: string): Promise<boolean> {
    const digest = await digestOf(code)
    const list = storedText(usedSignInLinksKey, () => this.storage)
    const former = storedText(formerUsedSignInLinkKey, () => this.storage)
    // A list that cannot be read fails the attempt: it may hold this very code.
    const used = z.array(z.string()).parse(JSON.parse(list.read() ?? '[]'))
    if (used.includes(digest) || former.read() === digest) return false
    list.write(JSON.stringify([...used, digest]))
    return true
  }
}
