/*
 * Finds people and shows what they share with the reader, from search and follow lists to a single
 * profile and the choices open to a follower. Members are first narrowed by visibility, name and
 * connection; `accessTo` then settles what the reader may see of each, and `shownPerson` turns
 * that into the common outward form. The catalogue and the follow options share `catalogueOf`,
 * which gets either the reader's own exercises or those that the other person offers.
 */
import type { ExerciseDefinition } from '@/contract/exercises/exerciseDefinition'
import { sessionDomains } from '@/contract/records/timelineEntity'
import { ScopeMode } from '@/contract/social/scopeMode'
import { FollowComponent, isShared, sharedDomains, type ShareScope } from '@/contract/social/shareScope'
import type { SocialDomain } from '@/contract/social/social'
import type { SocialPerson } from '@/contract/social/socialReads'
import { personCatalogue } from '../catalogue/personExercises'
import { sha256 } from '../storage/sha256'
import { type Access, accessTo } from './access'
import { type Answer, type Asked, type Circle, type Member, unavailable } from './circle'
import { invitationFor, isOpen, ownInvitations } from './invitations'
import { matches, pageOf } from './paging'
import { componentOf, groupLabel, groupOf, groupsOf, lists, union } from './scopes'
import { sharedWeek, weekSummary } from './sharedWeek'

const sharesPublicly = ({ profile }: Member) => sharedDomains(profile.publicScope).length > 0
/**
 * Without a query everybody matches, since every text contains the empty one. The lists can
 * therefore use the same filter with or without a search.
 */
const isNamed = ({ profile }: Member, query?: string) => matches(query, profile.handle, profile.displayName)

export function shownPerson(circle: Circle, access: Access): SocialPerson {
  const { owner, follow, available, seen, isPrivate } = access
  const week = sharedWeek(access)
  const scope = union(seen.history, seen.targets)
  // The union says what is shared by history or targets; its history flag is then set anew from
  // the week, domain by domain, so that it agrees with what `sharedWeek` shows.
  for (const domain of sessionDomains) scope[domain].history = week.showsHistory(domain)
  // `scopeRevision` is a short digest of the three scopes below. It changes when any of them does,
  // so two answers can be compared without going through the scopes.
  return {
    profile: circle.shown(owner),
    connectionRef: follow?.ref ?? null,
    following: follow !== undefined,
    outgoingInvitationPending: ownInvitations(circle, { openOnly: true }).some(
      ({ publisher, recipient }) => publisher === circle.account && recipient === owner.account,
    ),
    scope,
    historyScope: seen.history,
    targetScope: seen.targets,
    availableHistoryScope: available.history,
    availableTargetScope: available.targets,
    followSelection: follow?.selection ?? null,
    selectionRevision: follow?.revision ?? null,
    privateAccess: isPrivate,
    publiclyShared: sharesPublicly(owner),
    scopeRevision: sha256(JSON.stringify({ available, seen, scope })).slice(0, 16),
    isSelf: owner.account === circle.account,
  }
}

/** A private profile is found by its whole handle only, unless the two people are connected. */
function search(circle: Circle, query: string): Member[] {
  const { account } = circle
  const named = circle.find({ handle: query.trim().replace(/^@/, '') })
  // A follow or a private share in either direction is enough, so someone also finds a private
  // follower whom they don't follow back.
  const isConnected = (other: number) =>
    circle.follow(account, other) ??
    circle.follow(other, account) ??
    circle.privateShare(account, other) ??
    circle.privateShare(other, account)
  // The sort only moves the member with exactly this handle to the front: if `a` is that one, 0 -
  // 1 puts it first. The others compare as 0 and keep their order.
  return circle
    .visible()
    .filter((member) => member.account !== account && isNamed(member, query))
    .filter((member) => member === named || sharesPublicly(member) || isConnected(member.account))
    .sort((a, b) => Number(b === named) - Number(a === named))
}

export const searchPeople = (
  circle: Circle,
  { query, limit = 8 }: Asked<'people_search'>,
): Answer<'people_search'> => ({
  kind: 'people_search',
  profiles: search(circle, query)
    .slice(0, limit)
    .map((member) => circle.shown(member)),
})

export function readPeople(circle: Circle, request: Asked<'following' | 'followers' | 'discover'>): Answer<'people'> {
  const { op, query } = request
  const domain: SocialDomain | undefined = 'domain' in request ? request.domain : undefined
  const isListed = {
    following: ({ account }: Member) => circle.follow(circle.account, account),
    followers: ({ account }: Member) => circle.follow(account, circle.account),
    discover: (member: Member) => member.account !== circle.account && sharesPublicly(member),
  }[op]
  // A query in the list of those followed goes through `search`, so it also finds people who
  // aren't followed yet. Without a query, and in the other two lists, membership of the list
  // decides.
  const members =
    op === 'following' && query
      ? search(circle, query)
      : circle.visible().filter((member) => isListed(member) && isNamed(member, query))
  const shares = ({ seen }: Access, asked: SocialDomain) => isShared(union(seen.history, seen.targets)[asked])
  // The domain is tested before the page is cut, since the cursor is a position in the filtered
  // list. This needs the access of every member, which is why it is skipped when no domain is
  // asked for.
  const listed = members.filter((member) => !domain || shares(accessTo(circle, member), domain))
  const { items, nextCursor } = pageOf(listed, request)
  const people = items
    .map((member) => accessTo(circle, member))
    .map((access) => ({ ...shownPerson(circle, access), summary: weekSummary(access) }))
  return { kind: 'people', people, nextCursor }
}

export const readProfile = (circle: Circle, request: Omit<Asked<'profile'>, 'op'>): Answer<'profile'> => ({
  kind: 'profile',
  person: shownPerson(circle, accessTo(circle, circle.member(request.source), request)),
})

export function resolveProfile(circle: Circle, { handleOrUrl }: Asked<'resolve'>): Answer<'profile'> {
  // Takes a bare handle, one with `@`, or a link with `profile/` or `profile=` before it:
  // "app/profile/runner_7?x=1" gives "runner_7". A handle must have 3 to 30 word characters and be
  // followed by the end or by `?`, `&` or `#`; "ab" is too short and is refused.
  const handle = /(?:^@?|profile[=/])(\w{3,30})(?:$|[?&#])/.exec(handleOrUrl.trim())?.[1]
  if (!handle) throw unavailable()
  return readProfile(circle, { source: { handle } })
}

function catalogueOf(
  circle: Circle,
  exercises: Iterable<ExerciseDefinition>,
  request: Asked<'catalogue' | 'follow_options'>,
) {
  const { locale } = circle.workspace.person()
  const isAsked = (domain: string) => !request.domain || domain === request.domain
  const found = [...exercises].filter((exercise) => isAsked(exercise.domain) && matches(request.query, exercise.label))
  const { items, nextCursor } = pageOf(found, request)
  // The query and the page apply to the exercises only. The categories of the domains asked for
  // come whole with every page.
  return {
    categories: sessionDomains
      .filter(isAsked)
      .flatMap((domain) => groupsOf(domain).map((code) => ({ code, label: groupLabel(locale, code), domain }))),
    exercises: items.map(({ code, label, domain, categoryCode }) => ({
      code,
      label,
      domain,
      categoryCode: groupOf(categoryCode),
    })),
    nextCursor,
  }
}

export const readCatalogue = (circle: Circle, request: Asked<'catalogue'>): Answer<'catalogue'> => ({
  kind: 'catalogue',
  ...catalogueOf(circle, personCatalogue(circle.workspace).exercises, request),
})

/** With an open invitation the options are those that accepting it would give. */
export function readFollowOptions(circle: Circle, request: Asked<'follow_options'>): Answer<'follow_options'> {
  const access = accessTo(circle, circle.member(request.source), { scopeMode: ScopeMode.Available })
  const { owner, exercises } = access
  const invitation = request.invitationRef
    ? invitationFor(circle, request.invitationRef, request.invitationToken)
    : null
  // The invitation counts only if it is open and comes from the very person asked about. Otherwise
  // the options fall back to what is available to the reader without it.
  const isOffered = invitation?.publisher === owner.account && isOpen(invitation)
  // Public sharing is added because accepting doesn't take it away: if running is public and the
  // invitation covers strength, both can be chosen.
  const offered = (component: FollowComponent) =>
    isOffered
      ? union(componentOf(owner.profile.publicScope, component), componentOf(invitation.scope, component))
      : access.available[component]
  const available = { history: offered(FollowComponent.History), targets: offered(FollowComponent.Targets) }
  const flags = (has: (scope: ShareScope) => boolean) => ({
    history: has(available.history),
    targets: has(available.targets),
  })
  // The names of someone's own exercises are their data, which a group gives away only once it is really shared.
  const isNameable = ({ custom, code, domain }: ExerciseDefinition) =>
    !custom || !isOffered || invitation.scope[domain].exerciseCodes.includes(code)
  // An exercise is listed as soon as history or targets cover it; the flags added below tell which
  // of the two can really be followed.
  const followable = [...exercises.values()].filter(
    (exercise) =>
      isNameable(exercise) && Object.values(available).some((scope) => lists(scope[exercise.domain], exercise)),
  )
  const page = catalogueOf(circle, followable, request)
  // The person is shown with the same `available` as the options, so that the scopes and
  // `scopeRevision` reflect an open invitation too. What is already seen stays as the access has
  // it.
  return {
    kind: 'follow_options',
    person: shownPerson(circle, { ...access, available }),
    categories: page.categories.map((category) => ({
      ...category,
      ...flags((scope) => scope[category.domain].categoryCodes.includes(category.code)),
    })),
    exercises: page.exercises.map((exercise) => ({
      ...exercise,
      ...flags((scope) => lists(scope[exercise.domain], exercises.get(exercise.code))),
    })),
    nextCursor: page.nextCursor,
  }
}
