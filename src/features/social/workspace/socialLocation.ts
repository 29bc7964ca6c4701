import { type Ref, shallowRef, watch } from 'vue'
import type { RouteLocationNormalized } from 'vue-router'
import { paths } from '@/contract/sync/paths'
import { jsonEqual } from '@/foundation/storage/json'
import type { SocialLocation } from '../routes'

type Route = Pick<RouteLocationNormalized, 'path' | 'params' | 'query'>

const single = (value: unknown) => (typeof value === 'string' && value ? value : undefined)

/** Parameters come before the end of the path: a handle may read like the name of a page. */
export function socialLocationFromRoute({ path, params, query }: Route): SocialLocation {
  const [publicationRef, profileRef, occurrenceRef, handle, invitationRef] = [
    params.publicationRef,
    params.profileRef,
    params.occurrenceRef,
    params.handle,
    params.invitationRef,
  ].map(single)
  if (publicationRef) return { view: 'routine', publicationRef }
  if (profileRef && occurrenceRef) return { view: 'session', profileRef, occurrenceRef }
  if (invitationRef) return { view: 'invitation', invitationRef, token: single(query.token) }
  if (handle) {
    const scopeMode = query.scopeMode === 'available' ? query.scopeMode : undefined
    return { view: 'profile', handle, domain: single(query.domain), scopeMode }
  }
  const view = path.split('/').at(-1)
  switch (view) {
    case 'following':
    case 'followers':
    case 'invitations':
      return { view }
    case 'discover':
      return { view: 'following' }
    case 'sharing':
      return { view, recipientHandle: single(query.recipient) }
    case 'routines': {
      const id = Number(single(query.routineId))
      const routineId = Number.isSafeInteger(id) && id > 0 ? id : undefined
      return { view, routineId, publisherHandle: single(query.publisher) }
    }
    default:
      return { view: 'feed' }
  }
}

/**
 * An invitation's token leaves the address at once, and is remembered while that invitation stays open. The feed is
 * kept while another page is shown, and so are the others while the feed is: each follows its own addresses only.
 */
export function useSocialLocation(route: Route, dropToken: () => void): Readonly<Ref<SocialLocation>> {
  const location = shallowRef<SocialLocation>({ view: 'following' })
  const isFeed = route.path === paths.social
  watch(
    () => socialLocationFromRoute(route),
    (next) => {
      if (!route.path.startsWith(paths.social) || (route.path === paths.social) !== isFeed) return
      const open = location.value
      if (next.view === 'invitation') {
        if (next.token) dropToken()
        else if (open.view === 'invitation' && open.invitationRef === next.invitationRef) next.token = open.token
      }
      if (!jsonEqual(next, open)) location.value = next
    },
    { immediate: true },
  )
  return location
}
