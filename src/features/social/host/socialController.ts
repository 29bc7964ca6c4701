import type { ShareScope } from '@/contract/social/shareScope'
import { type ReactionKind, ScopeMode, type SocialDomain } from '@/contract/social/social'
import type { SocialMutationResult } from '@/contract/social/socialCommand'
import type { SharedSession } from '@/contract/social/socialReads'
import type { Ticket } from '@/foundation/async/latest'
import type { SocialCommandDraft } from './socialCommandDraft'
import { SocialFeedReader } from '../feed/socialFeedReader'
import type { SocialPort } from './socialHost'
import type { SocialLocation } from '../routes'
import { SocialPeopleReader } from '../people/socialPeopleReader'
import { SocialRoutineReader } from '../feed/socialRoutineReader'
import { SocialSession, type SocialState } from './socialSession'
import { type SocialControllerOptions, SocialSharingActions } from '../sharing/socialSharingActions'

/** What a social screen talks to: it knows the open location, reads what it shows and runs its commands. */
export class SocialController {
  readonly session = new SocialSession()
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
    this.actions = new SocialSharingActions(port, this.session, options, () => this.refresh())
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
    const { location } = this
    return this.session.read((ticket) => this.readLocation(location, ticket, more))
  }

  /** Reads the list of people again for the current search. */
  async refreshPeopleSearch(): Promise<void> {
    const { view } = this.location
    if (view !== 'following' && view !== 'followers') return
    await this.session.read((ticket) => this.people.readPeople(view, ticket, false, true))
  }

  cancelPeopleRead(): void {
    this.session.cancelRead()
    this.state.nextCursor = null
  }

  dismissError(): void {
    this.state.error = false
    this.state.errorKey = 'social.error'
  }

  async setScopeMode(scopeMode: ScopeMode): Promise<void> {
    if (scopeMode === this.state.scopeMode) return
    Object.assign(this.state, { scopeMode, activityExercise: '', activityCategory: '' })
    this.session.clearShared()
    await this.refresh()
  }

  selectDomain(domain: SocialDomain): Promise<void> {
    Object.assign(this.state, { domain, activityExercise: '', activityCategory: '', data: null })
    return this.filterActivity()
  }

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

  act(command: SocialCommandDraft): Promise<SocialMutationResult | null> {
    return this.actions.act(command)
  }

  toggleKudos(item: SharedSession, kind: ReactionKind | null): Promise<void> {
    return this.feeds.toggleKudos(item, kind)
  }

  private readLocation(location: SocialLocation, ticket: Ticket, more: boolean): Promise<void> {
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
