/*
 * Turns the open location into reads, and the person's actions into commands, for one social
 * screen. The four helpers are built on the same SocialSession, so the screen has a single
 * reactive state to watch. Opening clears that state, stores the location and refreshes, and
 * readLocation picks the helper by view. Reads carry a ticket that goes stale once a later read or
 * a clear takes over. A refresh in place instead fills a second controller and copies its content
 * over only if nothing changed here meanwhile.
 */
import { ScopeMode } from '@/contract/social/scopeMode'
import type { ShareScope } from '@/contract/social/shareScope'
import type { ReactionKind, SocialDomain } from '@/contract/social/social'
import type { SocialMutationResult } from '@/contract/social/socialCommand'
import type { SharedSession } from '@/contract/social/socialReads'
import type { Ticket } from '@/foundation/async/latest'
import { isRefusal } from '@/foundation/async/refusal'
import type { SocialCommandDraft } from './socialCommandDraft'
import { SocialFeedReader } from '../feed/socialFeedReader'
import type { SocialPort } from './socialHost'
import type { SocialLocation } from '../routes'
import { SocialPeopleReader } from '../people/socialPeopleReader'
import { SocialRoutineReader } from '../routines/socialRoutineReader'
import {
  holdsNothing,
  holdsWorkouts,
  readContent,
  readOn,
  sameContent,
  SocialSession,
  type SocialState,
} from './socialSession'
import { type SocialControllerOptions, SocialSharingActions } from '../sharing/socialSharingActions'

/** New workouts push the shown ones down, so the feed is measured by its last workout, not by its length. */
function isShorter(read: SocialState, shown: SocialState): boolean {
  const [last, lastShown] = [read.feed.at(-1), shown.feed.at(-1)]
  if (last && lastShown) {
    const isReached = read.feed.some(({ occurrenceRef }) => occurrenceRef === lastShown.occurrenceRef)
    // With the shown feed ending at 10:00, a read that has come down to 12:00 is still shorter,
    // and one at 09:00 has passed the spot, even if that last workout no longer exists. Equal
    // times count as shorter, so workouts of the same moment aren't cut off.
    return !isReached && Date.parse(last.occurredAt) >= Date.parse(lastShown.occurredAt)
  }
  // Also reached when either feed is empty, so a feed that comes back empty doesn't ask for more
  // on its own account.
  return (['people', 'routines', 'invitations'] as const).some((list) => read[list].length < shown[list].length)
}

/** What a social screen talks to: it knows the open location, reads what it shows and runs its commands. */
export class SocialController {
  readonly session = new SocialSession()
  /**
   * The same object as the session's state for the controller's whole life. Updates assign into
   * it; replacing it would cut off the screens and helpers that hold it.
   */
  readonly state: SocialState = this.session.state
  location: SocialLocation = { view: 'following' }
  private readonly actions: SocialSharingActions
  private readonly people: SocialPeopleReader
  private readonly routines: SocialRoutineReader
  private readonly feeds: SocialFeedReader

  constructor(
    readonly port: SocialPort,
    options: SocialControllerOptions = { identityOnly: false },
  ) {
    // The actions come before the feeds, which are given them. The arrow function keeps `this`
    // bound when the actions ask for a reload.
    this.actions = new SocialSharingActions(port, this.session, options, () => this.reload())
    this.people = new SocialPeopleReader(port, this.session)
    this.routines = new SocialRoutineReader(port, this.session)
    this.feeds = new SocialFeedReader(port, this.session, this.actions)
  }

  clear(): void {
    this.session.clear()
    this.actions.clear()
    this.location = { view: 'following' }
  }

  open(location: SocialLocation, previewScope?: ShareScope): Promise<void> {
    // Clearing comes first because it also resets the location and the preview scope, which are
    // set right after. It makes a read of the former location stale.
    this.clear()
    this.location = location
    this.session.previewScope = previewScope
    if (location.view === 'profile') {
      this.state.domain = location.domain ?? ''
      this.state.scopeMode = location.scopeMode ?? ScopeMode.Following
    }
    return this.refresh()
  }

  refresh(more = false): Promise<void> {
    // Taken once at the start, so the read stays with this location even if another is opened
    // meanwhile. Views without pages ignore `more`.
    const { location } = this
    return this.session.read((ticket) => this.readLocation(location, ticket, more))
  }

  /**
   * A refresh that nobody asked for: it reads all loaded pages aside and swaps them in at once. When it fails, what is
   * shown stays, unless the server says that it may no longer be seen. Resolves with whether the view is fresh.
   */
  async refreshInPlace({ showFailure = false } = {}): Promise<boolean> {
    // Unlike session.read, this neither cancels a running read nor raises loading, so the view
    // stays as it is while the answer is fetched.
    const ticket = this.session.reads.join()
    // A shallow copy is enough to notice changes later: values are replaced as a whole, so a
    // changed list is a different object.
    const shown = { ...this.state }
    const aside = new SocialController(this.port)
    // The second controller starts from what is shown, so its reads see the same query, domain and
    // filters. Error and busy marks are reset so that an error found there afterwards comes from
    // this read.
    Object.assign(aside.state, shown, { error: false, invitationsLoading: false, entryBusy: new Set() })
    try {
      await aside.readAsFarAs(shown, this.location, ticket)
    } catch (error) {
      // A stale ticket means that the view was left or read anew, and its failure is dropped. A
      // refusal is shown even when the caller asked for silence, and failRead then removes the
      // content.
      if (ticket.current && (showFailure || isRefusal(error))) this.session.failRead(error)
      return false
    }
    // A helper may record a failure in the state instead of throwing, so the error flag is checked
    // as well.
    if (!ticket.current || aside.state.error) return false
    // Kudos, a comment or a further page came meanwhile, and the answer may not know of them.
    if (!sameContent(this.state, shown)) return this.refreshInPlace({ showFailure })
    // On an empty view the standing error is taken to be about the missing content, which has now
    // arrived. Above existing content the error stays.
    if (holdsNothing(shown)) this.dismissError()
    // Copies just the fields that a read decides. Text being typed, the notice and the settings
    // are left alone.
    Object.assign(this.state, readContent(aside.state))
    return true
  }

  /** A refresh that the person asked for. Workouts keep their pages, and with them a half-written comment. */
  async reload(): Promise<void> {
    if (!holdsWorkouts(this.state)) await this.refresh()
    else if (await this.refreshInPlace({ showFailure: true })) this.dismissError()
  }

  /** Reads the list of people again for the current search. */
  async refreshPeopleSearch(): Promise<void> {
    const { view } = this.location
    // Other views have no people search, so the call does nothing there.
    if (view !== 'following' && view !== 'followers') return
    await this.session.read((ticket) => this.people.readPeople(view, ticket, false, true))
  }

  cancelPeopleRead(): void {
    this.session.cancelRead()
    // Cancelling the read leaves the cursor standing, so it is dropped here and the old list can't
    // be continued.
    this.state.nextCursor = null
  }

  dismissError(): void {
    this.state.error = false
    this.state.errorKey = 'social.error'
  }

  async setScopeMode(scopeMode: ScopeMode): Promise<void> {
    // Without this return, choosing the current mode again would empty the view and read it anew.
    if (scopeMode === this.state.scopeMode) return
    Object.assign(this.state, { scopeMode, activityExercise: '', activityCategory: '' })
    // Drops the person, data and feed at once, so nothing from the former mode stays visible
    // during the read.
    this.session.clearShared()
    await this.refresh()
  }

  selectDomain(domain: SocialDomain): Promise<void> {
    // The data goes because it belongs to the former domain; the person stays, unlike after a
    // change of scope mode.
    Object.assign(this.state, { domain, activityExercise: '', activityCategory: '', data: null })
    return this.filterActivity()
  }

  /**
   * Bypasses session.read: loading isn't raised here and a failure isn't caught here. A caller
   * already inside a read passes its own ticket; otherwise a new one is taken.
   */
  loadDomain(ticket = this.session.reads.take(), more = false): Promise<void> {
    return this.people.loadDomain(ticket, more)
  }

  moreDomain(): Promise<void> {
    return this.session.read((ticket) => this.people.loadDomain(ticket, true))
  }

  /** Reads the first page again, after the filters have changed. */
  filterActivity(): Promise<void> {
    return this.session.read((ticket) => this.people.loadDomain(ticket))
  }

  moreEntries(occurrenceRef: string): Promise<void> {
    return this.people.moreEntries(occurrenceRef)
  }

  moreTargets(): Promise<void> {
    return this.people.moreTargets()
  }

  moreInvitations(): Promise<void> {
    return this.people.moreInvitations()
  }

  searchCatalogue(query: string, more = false): Promise<void> {
    return this.actions.searchCatalogue(query, more)
  }

  act(command: SocialCommandDraft, options?: { refresh: boolean }): Promise<SocialMutationResult | null> {
    return this.actions.act(command, options)
  }

  toggleKudos(item: SharedSession, kind: ReactionKind | null): Promise<void> {
    return this.feeds.toggleKudos(item, kind)
  }

  /** Kudos on a recording of the open profile, which keeps its loaded pages. */
  async reactTo(occurrenceRef: string, kind: ReactionKind | null): Promise<void> {
    const profileRef = this.state.person?.profile.profileRef
    // Only a reaction that went through is followed by a read, which brings the new counts.
    if (profileRef && (await this.feeds.react({ source: { profileRef }, occurrenceRef }, kind)))
      await this.refreshInPlace()
  }

  countComments(item: SharedSession, delta: number | null): void {
    // Null means that the change in number isn't known, so the counts are read again; a number is
    // passed on as the difference. The promise can be left alone because refreshInPlace handles
    // failed reads itself.
    if (delta === null) void this.refreshInPlace()
    else this.feeds.countComments(item, delta)
  }

  private async readAsFarAs(shown: SocialState, location: SocialLocation, ticket: Ticket): Promise<void> {
    await this.readLocation(location, ticket, false)
    // Reading on ends when enough is loaded, when no cursor is left or when a page returns the
    // cursor just asked for. With 40 people shown and pages of 20, one further page is read.
    await readOn(
      () => isShorter(this.state, shown) && this.state.nextCursor,
      () => this.readLocation(location, ticket, true),
    )
    await this.people.catchUpWith(shown, ticket)
  }

  private readLocation(location: SocialLocation, ticket: Ticket, more: boolean): Promise<void> {
    // There is no default case, so under strict null checks a new view without a case fails to
    // compile.
    switch (location.view) {
      case 'feed':
        return this.feeds.readFeed(ticket, more)
      case 'session':
        return this.feeds.readSession(location, ticket)
      case 'routine':
        return this.routines.readRoutine(location.publicationRef, ticket)
      case 'routines':
        return this.routines.readRoutines(location, ticket, more)
      case 'following':
      case 'followers':
        return this.people.readPeople(location.view, ticket, more)
      case 'profile':
        return this.people.readProfile(location, ticket)
      case 'sharing':
        return this.actions.readSettings(ticket, more)
      case 'invitations':
        return this.actions.readInvitations(ticket, more)
      case 'invitation':
        return this.actions.readInvitation(ticket, location.invitationRef, location.token)
    }
  }
}
