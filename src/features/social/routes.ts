/*
 * Ties the places of the social area to URLs in both directions: one function builds the path of a
 * location, and a route table registers the paths that the router accepts. Every route loads the
 * same view.
 */
import type { RouteRecordRaw } from 'vue-router'
import type { ScopeMode } from '@/contract/social/scopeMode'
import { socialSessionPath } from '@/contract/sync/notificationVocabulary'
import { paths, socialInvitationPath } from '@/contract/sync/paths'

/** What the social area shows. */
export type SocialLocation =
  | { view: 'feed' | 'following' | 'followers' | 'invitations' }
  | { view: 'session'; profileRef: string; occurrenceRef: string }
  | { view: 'routines'; routineId?: number; publisherHandle?: string }
  | { view: 'routine'; publicationRef: string }
  | { view: 'profile'; handle: string; domain?: string; scopeMode?: Extract<ScopeMode, 'available'> }
  | { view: 'sharing'; recipientHandle?: string }
  | { view: 'invitation'; invitationRef: string; token?: string }

/**
 * Leaves out undefined, empty strings and 0, and adds no question mark when nothing remains. A
 * routineId of 5 without a publisher gives `?routineId=5`.
 */
function withQuery(path: string, values: Readonly<Record<string, string | number | undefined>>): string {
  const given = Object.entries(values).flatMap(([name, value]) => (value ? [[name, String(value)]] : []))
  return given.length > 0 ? `${path}?${new URLSearchParams(given)}` : path
}

/** A shared workout opens among the person's own sessions, everything else in the social area. */
export function socialLocationPath(location: SocialLocation): string {
  switch (location.view) {
    case 'feed':
      return paths.social
    case 'session':
      return socialSessionPath(`${location.profileRef}:${location.occurrenceRef}`)
    case 'routine':
      // Encoding keeps a slash in the reference from splitting it into further segments, which
      // `routine/:publicationRef` would not match.
      return `${paths.social}/routine/${encodeURIComponent(location.publicationRef)}`
    case 'routines':
      return withQuery(`${paths.social}/routines`, {
        routineId: location.routineId,
        publisher: location.publisherHandle,
      })
    case 'profile': {
      const { handle, domain, scopeMode } = location
      return withQuery(`${paths.social}/profile/${encodeURIComponent(handle)}`, { domain, scopeMode })
    }
    case 'invitation': {
      const { invitationRef, token } = location
      return withQuery(socialInvitationPath(invitationRef), { token })
    }
    case 'sharing':
      return withQuery(`${paths.social}/sharing`, { recipient: location.recipientHandle })
    // Following, followers and invitations end up here, where the view name is also the last path
    // segment. A new view with parameters needs its own case, or they are dropped silently.
    default:
      return `${paths.social}/${location.view}`
  }
}

/**
 * Being a function, the import runs only when a route first needs the view.
 */
const view = () => import('./workspace/SocialView.vue')
const subPages = [
  'following',
  'followers',
  'discover',
  'routines',
  'routine/:publicationRef',
  'sharing',
  'invitations',
  'invitation/:invitationRef',
  'profile/:handle',
  'session/:profileRef/:occurrenceRef',
]

/**
 * The parent of the area's root is the More page, while each sub-page has the root as its parent.
 */
export const socialRoutes: readonly RouteRecordRaw[] = [
  { path: paths.social, component: view, meta: { tab: 'more', parent: paths.more } },
  ...subPages.map((page) => ({
    path: `${paths.social}/${page}`,
    component: view,
    meta: { tab: 'more', parent: paths.social },
  })),
]
