import { paths, socialInvitationPath } from './paths'

const allowedPath =
  /^\/(?:current|goals|profile|nutrition|movement|recovery|workout|mindfulness|labs|timeline|plans|sources|exercises|routines|exercise-categories|nutrients|supplements|connect|about|social)(?:\/[A-Za-z0-9_-]+){0,2}$/
const allowedQuery = /^[A-Za-z][A-Za-z0-9]*=[A-Za-z0-9._~%:+,-]*(?:&[A-Za-z][A-Za-z0-9]*=[A-Za-z0-9._~%:+,-]*)*$/

/** The in-app route that a text from outside names, or null when the app must not open it. */
export function sanitiseAppRoute(value: unknown): string | null {
  if (typeof value !== 'string' || value.length > 1000) return null
  const route = value.replace(/^#/, '')
  const [path = '', query, ...rest] = route.split('?')
  const allowed = rest.length === 0 && allowedPath.test(path) && (query === undefined || allowedQuery.test(query))
  return allowed ? route : null
}

// Read as text: older web views take the host of an unknown scheme for a part of its path.
const deepLink = /^corvane:\/\/open(?:\?([^#]*))?#?$/i

/**
 * The in-app route that a link from outside opens, or null when it opens none.
 * A relative API base counts from the page.
 */
export function resolveSharedLink(
  link: string,
  apiBase: string,
  page: string | undefined = globalThis.location?.href,
): string | null {
  const appLink = deepLink.exec(link)
  if (appLink) return sanitiseAppRoute(new URLSearchParams(appLink[1]).get('route'))
  try {
    const url = new URL(link)
    const base = new URL(apiBase, page)
    const openPage = new URL('../open.php', base.href.replace(/\/*$/, '/'))
    if (url.username || url.password) return null
    if (isSamePage(url, new URL('social.php', openPage))) return sharedContentRoute(url)
    return isSamePage(url, openPage) && !url.hash ? sanitiseAppRoute(url.searchParams.get('route')) : null
  } catch {
    return null // not an address
  }
}

const isSamePage = (url: URL, page: URL) => url.origin === page.origin && url.pathname === page.pathname

function sharedContentRoute({ searchParams, hash }: URL): string | null {
  const matching = (value: string | null, pattern: RegExp) => (value !== null && pattern.test(value) ? value : null)

  const routine = matching(searchParams.get('routine'), /^[0-9a-f-]{36}$/i)
  if (routine && !hash) return `${paths.social}/routine/${routine}`

  const profile = matching(searchParams.get('profile'), /^[a-z][a-z0-9_]{2,29}$/)
  if (profile && !hash) {
    const domain = matching(searchParams.get('domain'), /^(?:nutrition|movement|mindfulness)$/)
    return `${paths.social}/profile/${profile}${domain ? `?domain=${domain}` : ''}`
  }

  const invitation = matching(searchParams.get('invitation'), /^[A-Za-z0-9_-]{1,80}$/)
  const token = matching(new URLSearchParams(hash.slice(1)).get('token'), /^[A-Za-z0-9_-]{16,200}$/)
  return invitation && token ? `${socialInvitationPath(invitation)}?token=${token}` : null
}
