import { sanitiseAppRoute } from '@/contract/sync/sharedLinks'
import { type DeviceStorage, tabStorage } from '@/foundation/storage/deviceStorage'
import { isTextList } from '@/foundation/storage/json'
import { storedText } from '@/foundation/storage/storedValue'
import type { AccountController } from './accountController'
import { signInErrorKeys, signInErrorKind } from './signInError'

export const usedSignInLinksKey = 'lithmore-consumed-login-links'
const formerUsedSignInLinkKey = 'lithmore-consumed-login-link'

// Read as text: older web views take the host of an unknown scheme for a part of its path.
const signInLink = /^corvane:\/\/sign-in\/([0-9a-f]{64})(?:\?([^#]*))?$/i

/** What the person wants to see once signed in. */
function destinationOf(link: string): string | null {
  const [[name, value] = [], ...others] = new URLSearchParams(signInLink.exec(link)?.[2])
  return name === 'route' && others.length === 0 ? sanitiseAppRoute(value) : null
}

/** The one-time code of a sign-in link. A link with any query but a route of the app is none. */
export function parseSignInLink(link: string): string | undefined {
  const [, code, query] = signInLink.exec(link) ?? []
  if (!code || code !== code.toLowerCase()) return undefined
  return query && destinationOf(link) === null ? undefined : code
}

async function digestOf(code: string): Promise<string> {
  const bytes = new Uint8Array(await crypto.subtle.digest('SHA-256', new TextEncoder().encode(code)))
  return Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('')
}

/** Signs the device in with a link from the service's website, and with each link at most once. */
export class SignInLinkHandler {
  private running = false
  private readonly seen = new Set<string>()

  constructor(
    private readonly account: Pick<AccountController, 'signInFromBrowser' | 'browserSignInError'>,
    private readonly queueDestination?: (route: string) => unknown,
    private readonly storage: DeviceStorage | undefined = tabStorage(),
  ) {}

  /** Tells whether the link signed the device in; the page is then about to reload. */
  async open(link: string): Promise<boolean> {
    const code = parseSignInLink(link)
    if (!code || this.running || this.seen.has(code)) return false
    this.running = true
    this.seen.add(code)
    try {
      // First, since the phone hands over the link that started the app again after every reload: nobody is asked twice,
      // and a link that was declined does not sign in later, when the person has signed out.
      if (!(await this.markUsed(code))) return false
      const route = destinationOf(link)
      return await this.account.signInFromBrowser(code, () => route && this.queueDestination?.(route))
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
    const used: unknown = JSON.parse(list.read() ?? '[]')
    if (!isTextList(used)) throw new Error('The list of used sign-in links cannot be read.')
    if (used.includes(digest) || former.read() === digest) return false
    list.write(JSON.stringify([...used, digest]))
    return true
  }
}
