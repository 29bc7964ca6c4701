/*
 * Changes how two people stand to each other: following, private shares and blocks. A follow
 * belongs to the follower and narrows what they see, while a private share belongs to the owner
 * and widens it, so ending one leaves the other in place. Connection commands find the other
 * person, signal them if they are visible, and then carry out the one action. Each saved follow
 * raises a revision, against which a later change can be checked.
 */
import { randomUUID } from 'node:crypto'
import { type FollowSelection, sharedDomains, type ShareScope } from '@/contract/social/shareScope'
import { ConnectionAction } from '@/contract/social/social'
import { Refusal } from '../http/refusal'
import { accessTo } from './access'
import { type Circle, type Command, type Receipt, renewPhotoKey, unavailable } from './circle'
import { union } from './scopes'

/**
 * The scope given is the whole new share; nothing of an earlier one is merged into it.
 */
export function grantPrivateShare(circle: Circle, owner: number, viewer: number, scope: ShareScope): void {
  const sql = 'INSERT OR REPLACE INTO social_share (owner, viewer, scope) VALUES (?, ?, ?)'
  circle.database.run(sql, owner, viewer, JSON.stringify(scope))
}

/** An invitation that is still open would bring the share back. */
export function endPrivateShare({ database }: Circle, owner: number, viewer: number): void {
  database.run('DELETE FROM social_share WHERE owner = ? AND viewer = ?', owner, viewer)
  database.run(
    `UPDATE social_invitation SET state = 'revoked'
     WHERE publisher = ? AND recipient = ? AND state IN ('pending', 'claimed')`,
    owner,
    viewer,
  )
}

/** Following someone anew counts the revisions from the start, so only the reference tells two follows apart. */
export function checkFollowUnchanged(
  circle: Circle,
  owner: number,
  seen: Pick<Command<'invitation'>, 'expectedSelectionRevision' | 'expectedConnectionRef'>,
): void {
  // Without a follow the reference is undefined and the revision 0, so a client that expects 0
  // passes. An expectation that is left out falls back to the current value and checks nothing.
  // Expecting 2 when the revision is 3 is refused.
  const { ref, revision = 0 } = circle.follow(circle.account, owner) ?? {}
  const { expectedSelectionRevision = revision, expectedConnectionRef = ref } = seen
  if (expectedSelectionRevision !== revision || expectedConnectionRef !== ref) {
    throw new Refusal(409, 'Following preferences changed. Reload before saving.')
  }
}

export function saveFollow(
  circle: Circle,
  follower: number,
  owner: number,
  selection: FollowSelection | null,
): Receipt {
  const selectionRevision = (circle.follow(follower, owner)?.revision ?? 0) + 1
  // The fresh reference is stored only with a new row. On a conflict just the selection and the
  // revision change, so a follow keeps its reference until it is ended.
  circle.database.run(
    `INSERT INTO social_follow (follower, owner, ref, selection, revision) VALUES (?, ?, ?, ?, ?)
     ON CONFLICT (follower, owner) DO UPDATE SET selection = excluded.selection, revision = excluded.revision`,
    follower,
    owner,
    randomUUID(),
    selection && JSON.stringify(selection),
    selectionRevision,
  )
  const handle = circle.members.get(follower)?.profile.handle
  // Revision 1 means that there was no follow before, so a changed selection doesn't announce the
  // follower again.
  if (selectionRevision === 1) {
    const destination = { kind: 'social-followers', id: null } as const
    circle.tell(owner, { kind: 'social_follower', body: `@${handle}`, destination, once: `${follower} follows` })
  }
  return { selectionRevision, ...(selection && { followSelection: selection }) }
}

const unfollow = ({ database }: Circle, follower: number, owner: number) =>
  database.run('DELETE FROM social_follow WHERE follower = ? AND owner = ?', follower, owner)

export function changeConnection(circle: Circle, command: Command<'connection'>): Receipt {
  const { account, database } = circle
  // Looks among all members, not just the visible ones, since a block hides both people from each
  // other and it must still be possible to unblock, leave or unfollow.
  const member = circle.find(command.source)
  if (!member || member.account === account) throw unavailable()
  const other = member.account
  // Comes before the action, because after a block the other person would no longer count as
  // visible.
  if (circle.visible().includes(member)) circle.tell(other)
  switch (command.action) {
    case ConnectionAction.Follow: {
      circle.enabledMe()
      const { available } = accessTo(circle, member)
      checkFollowUnchanged(circle, other, command)
      // Whoever had nothing to choose from sees what comes later.
      const hadChoice = sharedDomains(union(available.history, available.targets)).length > 0
      // With nothing shared yet, even a selection that was sent is stored as null, which follows
      // everything. An empty choice made then would otherwise hide what is shared later.
      return saveFollow(circle, account, other, (hadChoice && command.selection) || null)
    }
    case ConnectionAction.Unfollow:
      unfollow(circle, account, other)
      return {}
    case ConnectionAction.Leave:
      // The other person is the owner here and this account the viewer. The follow stays and goes
      // on showing what is public.
      endPrivateShare(circle, other, account)
      return {}
    case ConnectionAction.Block:
      // The list of blocked people shows their profiles.
      if (!circle.visible().includes(member)) throw unavailable()
      database.run('INSERT OR IGNORE INTO social_block (blocker, blocked) VALUES (?, ?)', account, other)
      // A block ends follows and shares in both directions. The photo gets a new address too, as
      // the old one would still open for whoever has it.
      unfollow(circle, account, other)
      unfollow(circle, other, account)
      renewPhotoKey(circle.workspace)
      endPrivateShare(circle, account, other)
      endPrivateShare(circle, other, account)
      return {}
    case ConnectionAction.Unblock:
      database.run('DELETE FROM social_block WHERE blocker = ? AND blocked = ?', account, other)
      // Asked again, because the signal above was skipped while the block stood. If the other
      // person has a block of their own, they stay hidden and hear nothing.
      if (circle.visible().includes(member)) circle.tell(other)
      return {}
  }
}
