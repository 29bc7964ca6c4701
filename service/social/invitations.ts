/*
 * Keeps the invitations by which one person offers another a private share, from creation to their
 * end. A bound invitation names its recipient, who accepts or declines it; an unbound one travels
 * as a link, is claimed by whoever holds it, and then waits for the publisher's approval. Rows are
 * read through `toInvitation`, which works out the state that holds now, and `shownInvitation`
 * derives from it what the reader may do. `answerInvitation` goes by those same flags, so what is
 * offered and what is carried out can't drift apart. Acceptance by either route ends in a granted
 * share and a saved follow.
 */
import { randomBytes, randomUUID } from 'node:crypto'
import { sessionDomains } from '@/contract/records/timelineEntity'
import { type FollowSelection, sharedDomains, type ShareScope } from '@/contract/social/shareScope'
import { InvitationAction, InvitationMode, InvitationState, type SocialInvitation } from '@/contract/social/social'
import { dayMilliseconds } from '@/foundation/dates/instants'
import { personExercises } from '../catalogue/personExercises'
import { Refusal } from '../http/refusal'
import type { Row } from '../storage/database'
import { sha256 } from '../storage/sha256'
import {
  type Answer,
  type Asked,
  type Circle,
  type Command,
  type Member,
  parsed,
  type Receipt,
  unavailable,
} from './circle'
import { checkFollowUnchanged, grantPrivateShare, saveFollow } from './connections'
import { nextPage, numberInCursor, pageSize } from './paging'
import { checkedScope, groupLabel, union } from './scopes'

const lifetime = 7 * dayMilliseconds

/**
 * Looks at the state alone. It takes expiry into account when given the result of `toInvitation`,
 * where a lapsed invitation already reads as expired, but not when given the state stored in a
 * row.
 */
export const isOpen = ({ state }: { state: InvitationState }): boolean =>
  state === InvitationState.Pending || state === InvitationState.Claimed

function toInvitation(circle: Circle, row: Row) {
  const state = row['state'] as InvitationState
  // A missing recipient must stay null: `Number(null)` would make it account 0, and an unclaimed
  // link would look as if someone had claimed it.
  const [publisher, recipient] = [Number(row['publisher']), row['recipient'] === null ? null : Number(row['recipient'])]
  // What was accepted says what holds now: the share may have been narrowed since, or ended.
  const share = state === InvitationState.Accepted ? circle.privateShare(publisher, recipient ?? 0) : undefined
  const expiresAt = String(row['expires_at'])
  // Expiry is worked out on reading and not written back, so a lapsed row still says 'pending' or
  // 'claimed' in the table. The bound itself counts as expired: an invitation that ends at
  // 12:00:00.000 is no longer open at that instant.
  const hasExpired = isOpen({ state }) && Date.parse(expiresAt) <= circle.workspace.now.getTime()
  // `share` has three meanings here. Undefined means not accepted, so the stored scope applies;
  // null means accepted but without a share any more, which reads as revoked, again with the
  // stored scope; otherwise the present share replaces what was once offered.
  return {
    id: Number(row['id']),
    ref: String(row['ref']),
    publisher,
    recipient,
    mode: row['mode'] as InvitationMode,
    state: hasExpired ? InvitationState.Expired : share === null ? InvitationState.Revoked : state,
    scope: share ?? (JSON.parse(String(row['scope'])) as ShareScope),
    /** What the person who claimed the link wants to follow once they are confirmed. */
    selection: parsed<FollowSelection>(row['selection']),
    expiresAt,
  }
}
type Invitation = ReturnType<typeof toInvitation>

const visibleParties = (circle: Circle) => [circle.account, ...circle.visible().map(({ account }) => account)]

/**
 * An unclaimed invitation has no second party yet, so its publisher's visibility decides alone.
 */
function isBetweenVisible(circle: Circle, { publisher, recipient }: Invitation): boolean {
  const visible = visibleParties(circle)
  return visible.includes(publisher) && (recipient === null || visible.includes(recipient))
}

/** Sent and received, the newest first. */
export function ownInvitations(circle: Circle, { openOnly = false, before = 0, most = -1 }): Invitation[] {
  // The defaults switch their conditions off: `before` 0 means no cursor, and a `LIMIT` of -1
  // means no limit in SQLite. `ifnull` puts the reader in place of a missing recipient, so that
  // the publisher's unclaimed links are listed too. Expiry is tested here because the stored state
  // doesn't show it; comparing text works as the dates come from `toISOString`, in UTC and of
  // equal length.
  const sql = `WITH party AS (SELECT value FROM json_each(?2)) SELECT * FROM social_invitation
    WHERE ?1 IN (publisher, recipient) AND publisher IN party AND ifnull(recipient, ?1) IN party
    AND (?3 IS NULL OR state IN ('pending', 'claimed') AND expires_at > ?3) AND (?4 = 0 OR id < ?4)
    ORDER BY id DESC LIMIT ?5`
  const openAt = openOnly ? circle.workspace.now.toISOString() : null
  return circle.database
    .all(sql, circle.account, JSON.stringify(visibleParties(circle)), openAt, before, most)
    .map((row) => toInvitation(circle, row))
}

/** For its two parties, and for the holder of its link until someone has claimed it. */
export function invitationFor(circle: Circle, ref: string | undefined, token?: string): Invitation {
  const row = circle.database.get('SELECT * FROM social_invitation WHERE ref = ?', ref ?? '')
  if (!row) throw unavailable()
  const invitation = toInvitation(circle, row)
  const isParty = [invitation.publisher, invitation.recipient].includes(circle.account)
  const holdsLink = token !== undefined && row['token'] === sha256(token)
  // An unknown ref, a party who can't be seen and a caller without a claim get the same refusal,
  // so the answer doesn't tell whether the invitation exists. The next check speaks more plainly,
  // but only to someone who has proved to hold the link.
  if (!(isParty || holdsLink) || !isBetweenVisible(circle, invitation)) throw unavailable()
  if (!isParty && invitation.recipient !== null) throw answeredAlready()
  return invitation
}

const answeredAlready = () => new Refusal(409, 'This invitation has expired or has already been answered.')

export function shownInvitation(circle: Circle, invitation: Invitation): SocialInvitation {
  const { ref, state, mode, scope, expiresAt } = invitation
  const publisher = circle.members.get(invitation.publisher)
  if (!publisher) throw unavailable()
  const recipient = circle.members.get(invitation.recipient ?? 0)
  const isPublisher = publisher.account === circle.account
  // The labels are looked up in the publisher's exercises, since the scope speaks of those, while
  // the group names follow the reader's language. An exercise that is no longer found is shown by
  // its code.
  const exercises = personExercises(circle.workspace.of(publisher.account))
  const { locale } = circle.workspace.person()
  const labels = (field: 'exerciseCodes' | 'categoryCodes', labelOf: (code: string) => string) =>
    Object.fromEntries(sessionDomains.flatMap((domain) => scope[domain][field]).map((code) => [code, labelOf(code)]))
  // An unbound invitation never gets `canAccept`: its recipient has claimed it, and the next step
  // is the publisher's approval. `state` already allows for expiry, so a lapsed invitation has all
  // three flags false.
  return {
    invitationRef: ref,
    publisher: circle.shown(publisher),
    recipient: recipient ? circle.shown(recipient) : null,
    state,
    mode,
    scope,
    availableScope: union(scope, publisher.profile.publicScope),
    exerciseLabels: labels('exerciseCodes', (code) => exercises.get(code)?.label ?? code),
    categoryLabels: labels('categoryCodes', (code) => groupLabel(locale, code)),
    expiresAt,
    isPublisher,
    canAccept: !isPublisher && mode === InvitationMode.Bound && state === InvitationState.Pending,
    canApprove: isPublisher && state === InvitationState.Claimed,
    canRevoke: isPublisher && isOpen(invitation),
  }
}

export function readInbox(circle: Circle, request: Asked<'inbox'>): Answer<'inbox'> {
  const { pendingOnly, cursor, limit = pageSize } = request
  // One row more than the page holds is read, since `nextPage` gives a cursor only if something is
  // left over: with a limit of 10, an eleventh row proves that there is another page.
  const rest = ownInvitations(circle, { openOnly: pendingOnly, before: numberInCursor(cursor), most: limit + 1 })
  const { items, nextCursor } = nextPage(rest, limit, ({ id }) => String(id))
  return { kind: 'inbox', invitations: items.map((invitation) => shownInvitation(circle, invitation)), nextCursor }
}

/** All that a person has open, or those to one recipient. */
export function revokeInvitations(circle: Circle, publisher: number, recipient: number | null = null): void {
  // Lapsed rows are caught as well, for their stored state is still open. `RETURNING` gives the
  // recipients to be told; a link that nobody has claimed yields null and is passed over.
  const sql = `UPDATE social_invitation SET state = 'revoked'
    WHERE publisher = ?1 AND (?2 IS NULL OR recipient = ?2) AND state IN ('pending', 'claimed') RETURNING recipient`
  for (const account of circle.accounts(sql, publisher, recipient)) if (account) circle.tell(account)
}

function tellOf(circle: Circle, account: number, kind: 'social_invitation' | 'social_request', id: string): void {
  const body = `@${circle.enabledMe().profile.handle}`
  circle.tell(account, { kind, body, destination: { kind: 'social-invitation', id } })
}

/** Its scope is the whole private share: once accepted, it takes the place of an earlier one. */
export function invite(circle: Circle, scope: ShareScope, recipient?: Member): SocialInvitation {
  const ref = randomUUID()
  if (recipient) {
    // This must come before the insert: the new row is pending and for the same recipient, so it
    // would otherwise be revoked along with the older ones.
    revokeInvitations(circle, circle.account, recipient.account)
    tellOf(circle, recipient.account, 'social_invitation', ref)
  }
  circle.database.run(
    `INSERT INTO social_invitation (ref, publisher, recipient, mode, state, scope, expires_at)
     VALUES (?, ?, ?, ?, 'pending', ?, ?)`,
    ref,
    circle.account,
    recipient?.account ?? null,
    recipient ? InvitationMode.Bound : InvitationMode.Unbound,
    JSON.stringify(scope),
    new Date(circle.workspace.now.getTime() + lifetime).toISOString(),
  )
  return shownInvitation(circle, invitationFor(circle, ref))
}

/** Only the token's hash is kept, so each call makes a new link and ends the one before. */
export function invitationLink(circle: Circle, ref: string): string {
  // The token stands after the `#`, a part of the address that browsers don't send to the server.
  // The update also names the publisher, so nobody can replace the link of another person's
  // invitation.
  const token = randomBytes(32).toString('base64url')
  const sql = 'UPDATE social_invitation SET token = ? WHERE ref = ? AND publisher = ?'
  circle.database.run(sql, sha256(token), ref, circle.account)
  return `${circle.link('invitation', ref)}#token=${token}`
}

function create(circle: Circle, { scope: asked, recipientHandle }: Command<'invitation'>): Receipt {
  if (!asked) throw new Refusal(422, 'Choose what this invitation shares.')
  const scope = checkedScope(asked, personExercises(circle.workspace))
  // A scope may be given and still share nothing, so it is tested again after `checkedScope`.
  if (sharedDomains(scope).length === 0) {
    throw new Refusal(422, 'Choose at least one shared component for this invitation.')
  }
  const recipient = recipientHandle === undefined ? undefined : circle.member({ handle: recipientHandle })
  if (recipient?.account === circle.account) throw unavailable()
  return { invitation: invite(circle, scope, recipient) }
}

export function answerInvitation(circle: Circle, command: Command<'invitation'>): Receipt {
  circle.enabledMe()
  const { action } = command
  if (action === InvitationAction.Create) return create(circle, command)

  const invitation = invitationFor(circle, command.invitationRef, command.token)
  const { ref, publisher, scope } = invitation
  const { canAccept, canApprove, canRevoke, isPublisher } = shownInvitation(circle, invitation)
  // Claiming is open to whoever got past `invitationFor` without being the publisher, as long as
  // no recipient is set. The claim sets one, so a second holder of the link is turned away there.
  const canClaim = !isPublisher && invitation.recipient === null && isOpen(invitation)
  // For each action, whether it is possible now and the state it leads to. Accept and approve both
  // end in `Accepted`, and the code below goes by that state, so the two routes have the same
  // effects.
  const steps = {
    accept: [canAccept, InvitationState.Accepted],
    decline: [canAccept, InvitationState.Declined],
    claim: [canClaim, InvitationState.Claimed],
    approve: [canApprove, InvitationState.Accepted],
    revoke: [canRevoke, InvitationState.Revoked],
  } as const
  const [isPossible, state] = steps[action]
  if (!isPossible) throw answeredAlready()
  checkFollowUnchanged(circle, publisher, command)

  const recipient = action === InvitationAction.Claim ? circle.account : invitation.recipient
  // A choice made when claiming is stored with the row. When the publisher approves later without
  // a selection in the command, the stored one is used for the recipient's follow.
  const selection = command.selection ?? invitation.selection
  if (state === InvitationState.Accepted) {
    // Only one accepted invitation may remain for a pair, because each accepted row is shown with
    // the present share. The earlier ones are revoked before this row becomes accepted, or the
    // update would hit this one too.
    const earlier = "publisher = ? AND recipient = ? AND state = 'accepted'"
    circle.database.run(`UPDATE social_invitation SET state = 'revoked' WHERE ${earlier}`, publisher, recipient)
  }
  const sql = 'UPDATE social_invitation SET state = ?, recipient = ?, selection = ? WHERE ref = ?'
  circle.database.run(sql, state, recipient, selection && JSON.stringify(selection), ref)
  for (const party of [publisher, recipient]) if (party !== null) circle.tell(party)
  if (state === InvitationState.Claimed) tellOf(circle, publisher, 'social_request', ref)
  // Built from the values at hand and not read again: `toInvitation` would look up the private
  // share of an accepted row, and that is granted only below.
  const receipt = { invitation: shownInvitation(circle, { ...invitation, state, recipient }) }
  if (state !== InvitationState.Accepted || recipient === null) return receipt
  grantPrivateShare(circle, publisher, recipient, scope)
  const { selectionRevision } = saveFollow(circle, recipient, publisher, selection)
  // The revision belongs to the recipient's follow, so a publisher who approves doesn't receive
  // it.
  return isPublisher ? receipt : { ...receipt, selectionRevision }
}
