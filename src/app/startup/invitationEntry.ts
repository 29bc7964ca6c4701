import { paths } from '@/contract/sync/paths'
import { appRouteLink } from '@/core/navigation/launchLink'
import type { LaunchLinkQueue } from '@/core/navigation/launchLinkQueue'

const pathOf = (hash: string) => hash.split('?')[0]

/**
 * For the end of the session. A browser that came by an invitation's link and has to sign in there, or signs in as
 * someone else, returns to it afterwards. The token is taken now: the invitation's page drops it from the address.
 */
export function keepInvitationEntry(links: Pick<LaunchLinkQueue, 'queue'>): () => void {
  const entry = location.hash
  return () => {
    const isStillOpen = entry.startsWith(`#${paths.social}/invitation/`) && pathOf(location.hash) === pathOf(entry)
    if (isStillOpen) links.queue(appRouteLink(entry))
  }
}
