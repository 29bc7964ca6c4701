/*
 * Reads a person's social settings and carries out the commands that change the profile, the
 * sharing of routes and the scopes shared with others. Each of these commands passes through
 * revise, which guards against stale edits, saves the profile and tells the audience. Public
 * sharing is part of the profile itself, while private shares are kept apart for each recipient
 * and grow only through invitations.
 */
import { randomUUID } from 'node:crypto'
import { emptyShareScope, sameShareScope, sharedDomains } from '@/contract/social/shareScope'
import { personExercises } from '../catalogue/personExercises'
import { Refusal } from '../http/refusal'
import {
  type Answer,
  type Asked,
  type Circle,
  type Command,
  type Member,
  profileKind,
  type Receipt,
  sharingChanged,
  unavailable,
} from './circle'
import { endPrivateShare, grantPrivateShare } from './connections'
import { invite, ownInvitations, revokeInvitations, shownInvitation } from './invitations'
import { pageOf } from './paging'
import { checkedScope, intersection, union } from './scopes'

/** They would be taken for pages of the social area. */
const reservedHandles = ['routines', 'following', 'followers']

export function readSocialSettings(circle: Circle, { cursor, limit = 25 }: Asked<'settings'>): Answer<'settings'> {
  const { me, account } = circle
  const members = [...circle.members.values()]
  const blocked = circle.accounts('SELECT blocked FROM social_block WHERE blocker = ?', account)
  // The three lists are paged with the same cursor and limit. The answer has room for one next
  // cursor, taken from the first list that has one.
  const page = <Item>(all: readonly Item[]) => pageOf(all, { cursor, limit })
  const shares = page(
    members.flatMap((member) => {
      const scope = circle.privateShare(account, member.account)
      return scope ? { recipient: circle.shown(member), scope } : []
    }),
  )
  const invitations = page(ownInvitations(circle, { openOnly: true }).filter(({ publisher }) => publisher === account))
  const blocks = page(members.filter((member) => blocked.includes(member.account)))
  return {
    kind: 'settings',
    profile: me ? circle.shown(me) : null,
    revision: me?.profile.revision ?? 0,
    publicScope: me?.profile.publicScope ?? emptyShareScope(),
    privateShares: shares.items,
    invitations: invitations.items.map((invitation) => shownInvitation(circle, invitation)),
    blockedProfiles: blocks.items.map((member) => circle.shown(member)),
    shareRoutes: me?.profile.shareRoutes ?? false,
    nextCursor: shares.nextCursor ?? invitations.nextCursor ?? blocks.nextCursor,
  }
}

/**
 * The caller must name the revision it last saw. If two commands both expect revision 4, the first
 * saves revision 5 and the second is refused before anything is written.
 */
function revise(circle: Circle, held: Member['profile'], expected: number, change: Partial<Member['profile']>) {
  if (held.revision !== expected) throw sharingChanged()
  // The revision is spread last, so that a change cannot set it.
  const profile = { ...held, ...change, revision: expected + 1 }
  circle.workspace.saveSetting(profileKind, profile)
  circle.tellAudience()
  return { profile: circle.shown({ account: circle.account, profile }), revision: profile.revision }
}

/**
 * Starts at revision 0, so the first save has to expect 0 and leaves the profile at 1. Nothing is
 * stored here; that is left to revise.
 */
function newProfile(circle: Circle, { handle, displayName }: Command<'profile'>): Member['profile'] {
  if (reservedHandles.includes(handle.toLowerCase())) {
    throw new Refusal(422, 'Choose a handle of 3–30 letters, numbers or underscores, starting with a letter.')
  }
  if (circle.find({ handle })) throw new Refusal(409, 'This handle is already taken.')
  const identity = { profileRef: randomUUID(), handle: handle.toLowerCase(), displayName, description: null }
  return { ...identity, enabled: true, revision: 0, publicScope: emptyShareScope(), shareRoutes: false }
}

/**
 * Shares are deleted, but publications stay as rows with published set to 0, so their references
 * remain.
 */
function withdrawEverything(circle: Circle): void {
  const { database, account } = circle
  revokeInvitations(circle, account)
  database.run('DELETE FROM social_share WHERE owner = ?', account)
  database.run('UPDATE social_publication SET published = 0 WHERE owner = ?', account)
  database.run(
    `UPDATE social_visibility SET visibility = 'inherit', revision = revision + 1
     WHERE visibility = 'public' AND (SELECT account FROM record WHERE id = social_visibility.session) = ?`,
    account,
  )
}

/** A handle is chosen once: links to the person carry it. */
export function saveSocialProfile(circle: Circle, command: Command<'profile'>): Receipt {
  // A description that is left out becomes null and so clears an earlier one.
  const { displayName, description = null, enabled, expectedRevision } = command
  // A new profile is built only when there is none, so the handle in a later command has no
  // effect. While the profile is enabled, the last spread adds nothing and the held scope stays;
  // switching off empties it, so that switching on again begins with nothing public.
  const receipt = revise(circle, circle.me?.profile ?? newProfile(circle, command), expectedRevision, {
    displayName,
    description,
    enabled,
    ...(!enabled && { publicScope: emptyShareScope(), shareRoutes: false }),
  })
  // Comes after revise, so that a command with a stale revision withdraws nothing.
  if (!enabled) withdrawEverything(circle)
  return receipt
}

export const saveRouteSharing = (circle: Circle, { shareRoutes, expectedRevision }: Command<'route_sharing'>) =>
  revise(circle, circle.enabledMe().profile, expectedRevision, { shareRoutes })

/** What is taken out of a private share is hidden at once; what is added waits for the recipient to accept it. */
export function saveSharing(circle: Circle, { audience, expectedRevision, ...command }: Command<'sharing'>): Receipt {
  const { profile } = circle.enabledMe()
  const exercises = personExercises(circle.workspace)
  const scope = checkedScope(command.scope, exercises)
  // A public scope has no recipient who must accept it, so it holds from this save on.
  if (audience === 'public') return { ...revise(circle, profile, expectedRevision, { publicScope: scope }), scope }

  // Nothing in the profile changes, but the revision still moves on, so that a second edit made
  // from the same old state is refused.
  const receipt = revise(circle, profile, expectedRevision, {})
  const recipient = circle.find({ profileRef: audience.recipientProfileRef })
  const held = recipient && circle.privateShare(circle.account, recipient.account)
  if (!recipient || !held) throw unavailable()
  // If the recipient holds nutrition history and the new scope names nutrition and movement
  // history, nutrition stays shared and movement has to wait. If the new scope names only movement
  // history, nothing is kept.
  const kept = intersection(held, scope, exercises)
  // The old share always ends first; a new one is granted only if something of it is left.
  endPrivateShare(circle, circle.account, recipient.account)
  if (sharedDomains(kept).length > 0) grantPrivateShare(circle, circle.account, recipient.account, kept)
  // When adding the new scope to what was kept changes nothing, there is nothing to accept and no
  // invitation is made. Otherwise the invitation carries the whole new scope, not just the
  // difference.
  const addsNothing = sameShareScope(union(kept, scope), kept)
  return { ...receipt, scope: kept, ...(!addsNothing && { invitation: invite(circle, scope, recipient) }) }
}
