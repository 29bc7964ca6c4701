/*
 * Holds the choice of what to follow from another person's shared data and turns it into a
 * command. Opening clears the former state and loads options, and the first answer sets the
 * starting ticks; later searches and pages add to the options known by name. Edits replace the
 * selection in the shared state. Serializing brings it into one normal form, on which both the
 * comparison with the start and the command rest.
 */
import { shallowReactive } from 'vue'
import { type SessionDomain, sessionDomains } from '@/contract/records/timelineEntity'
import {
  emptyShareScope,
  type FollowComponent,
  type FollowSelection,
  FollowSelectionSchema,
  isShared,
  sameShareScope,
  type ShareScopeComponent,
} from '@/contract/social/shareScope'
import type { SocialDomain, SocialSource } from '@/contract/social/social'
import type { SocialPerson } from '@/contract/social/socialReads'
import { Latest } from '@/foundation/async/latest'
import { jsonClone } from '@/foundation/storage/json'
import type { MessageKey } from '@/messages/messageKey'
import type { SocialCommandDraft } from '../host/socialCommandDraft'
import { socialErrorKey } from '../host/socialErrorKey'
import type { SocialPort } from '../host/socialHost'
import { isAnswer, type SocialAnswer } from '../host/socialSession'

/** Whom to follow, and the invitation that is answered by it. */
export interface FollowSubject {
  readonly person: SocialPerson
  readonly invitationRef?: string
  readonly invitationToken?: string
}

type Options = SocialAnswer<'follow_options'>
type Option = Options['categories'][number]

/**
 * The component picks the scope and then the flag of the same name in it: "history" reads
 * historyScope, then its history flag.
 */
const scopeKeys = { history: 'historyScope', targets: 'targetScope' } as const
const availableKeys = { history: 'availableHistoryScope', targets: 'availableTargetScope' } as const

/** Each code once, in the place of its first copy. */
const joined = <Item extends Option>(earlier: readonly Item[], later: readonly Item[]): Item[] => [
  ...new Map([...earlier, ...later].map((item) => [item.code, item])).values(),
]

const noneKnown = () => ({ knownCategories: [] as readonly Option[], knownExercises: [] as readonly Option[] })
const initialState = () => ({
  /** From every page and search since the person's sharing last changed. */
  ...noneKnown(),
  person: null as SocialPerson | null,
  options: null as Options | null,
  selection: { historyScope: emptyShareScope(), targetScope: emptyShareScope() } as FollowSelection,
  loading: false,
  errorKey: '' as MessageKey | '',
  expectedSelectionRevision: 0,
  source: null as SocialSource | null,
})

/** What of another person's shared data to follow. */
export class FollowChooser {
  /**
   * Shallow, so a new value in a field is noticed but a change inside the selection is not.
   */
  readonly state = shallowReactive(initialState())
  private readonly reads = new Latest()
  /**
   * The starting choice in its serialized form. Null also tells load that no answer has set the
   * ticks yet.
   */
  private original: FollowSelection | null = null
  private invitation: Omit<FollowSubject, 'person'> = {}

  constructor(private readonly port: Pick<SocialPort, 'read'>) {}

  clear(): void {
    // Comes first, so that an answer still under way can't land in the state of the next person.
    this.reads.cancel()
    this.original = null
    this.invitation = {}
    Object.assign(this.state, initialState())
  }

  open(person: SocialPerson, invitationRef?: string, invitationToken?: string): Promise<void> {
    this.clear()
    this.state.person = person
    // Has to stand between clear, which empties it, and load, which sends it with the request.
    this.invitation = { invitationRef, invitationToken }
    return this.load('')
  }

  /** Searches and further pages keep what is ticked. */
  async load(query: string, more = false): Promise<void> {
    const { state } = this
    const { person } = state
    if (!person) return
    const ticket = this.reads.take()
    // A further page builds on the held list and its cursor. A new search starts without them, so
    // its results replace those shown.
    const earlier = more ? state.options : null
    Object.assign(state, { loading: true, errorKey: '' })
    try {
      const page = { query: query || undefined, limit: 25, cursor: earlier?.nextCursor ?? undefined }
      const source = { profileRef: person.profile.profileRef }
      const answer = await this.port.read({ op: 'follow_options', source, ...this.invitation, ...page })
      if (!ticket.current || !isAnswer(answer, 'follow_options')) return
      // Known options count for the sharing revision under which they were read. When it has
      // changed, they go before this answer's are added, and ticks that are no longer offered turn
      // up as unknown.
      if (answer.person.scopeRevision !== person.scopeRevision) Object.assign(state, noneKnown())
      state.person = answer.person
      // Gathered across searches, because a ticked option outside the current results would
      // otherwise have no label.
      state.knownCategories = joined(state.knownCategories, answer.categories)
      state.knownExercises = joined(state.knownExercises, answer.exercises)
      state.options = {
        ...answer,
        categories: joined(earlier?.categories ?? [], answer.categories),
        exercises: joined(earlier?.exercises ?? [], answer.exercises),
      }
      // Once per opening: doing it again after a search would undo the person's edits.
      if (!this.original) this.initialize(answer.person)
    } catch (error) {
      // Nothing is offered after a failure, but the selection and its starting form stay, so
      // another load goes on with the same ticks.
      if (ticket.current) Object.assign(state, noneKnown(), { errorKey: socialErrorKey(error), options: null })
    } finally {
      if (ticket.current) state.loading = false
    }
  }

  isAvailable(domain: SocialDomain, component: FollowComponent): boolean {
    return this.state.person?.[availableKeys[component]][domain][component] === true
  }

  isTicked(domain: SocialDomain, component: FollowComponent): boolean {
    return this.state.selection[scopeKeys[component]][domain][component]
  }

  componentVisible(domain: SocialDomain, component: FollowComponent): boolean {
    const isSaved = this.state.person?.followSelection?.[scopeKeys[component]][domain][component]
    // A saved part stays in view when it is no longer shared or ticked, so that it doesn't vanish
    // under the person's hands.
    return isSaved || this.isAvailable(domain, component) || this.isTicked(domain, component)
  }

  edit(domain: SocialDomain, component: FollowComponent, change: Partial<ShareScopeComponent>): void {
    // Cloned because the state notices a new selection, not a change within the old one.
    const selection = jsonClone(this.state.selection)
    Object.assign(selection[scopeKeys[component]][domain], change)
    this.state.selection = selection
  }

  removeComponent(domain: SocialDomain, component: FollowComponent): void {
    // The codes stay, so that switching the part on again brings them back.
    this.edit(domain, component, { [component]: false })
  }

  /** The groups and exercises that one component offers, and how many chosen ones it doesn't know. */
  selectors(domain: SessionDomain, component: FollowComponent) {
    const { selection, options, knownCategories, knownExercises } = this.state
    const part = selection[scopeKeys[component]][domain]
    const offered = (list: readonly Option[] = []) =>
      list.filter((option) => option.domain === domain && option[component])
    // Looks in everything known, not just in the current results, so a search doesn't hide what is
    // ticked.
    const chosenCategories = offered(knownCategories).filter(({ code }) => part.categoryCodes.includes(code))
    const chosenExercises = offered(knownExercises).filter(({ code }) => part.exerciseCodes.includes(code))
    // Ticked categories join the offered ones, while exercises follow the search alone. With 3
    // categories and 2 exercises ticked, of which 2 and 1 are known, 3 + 2 - 2 - 1 leaves 2
    // unknown.
    return {
      part,
      chosenCategories,
      chosenExercises,
      categories: joined(offered(options?.categories), chosenCategories),
      exercises: offered(options?.exercises),
      unknownCount:
        part.categoryCodes.length + part.exerciseCodes.length - chosenCategories.length - chosenExercises.length,
    }
  }

  /**
   * Switches the part off when no known code is left, as it would otherwise be on with nothing
   * chosen.
   */
  dropUnknown(domain: SessionDomain, component: FollowComponent): void {
    const { chosenCategories, chosenExercises } = this.selectors(domain, component)
    this.edit(domain, component, {
      [component]: chosenCategories.length + chosenExercises.length > 0,
      categoryCodes: chosenCategories.map(({ code }) => code),
      exerciseCodes: chosenExercises.map(({ code }) => code),
    })
  }

  serialize(): FollowSelection {
    const selection = jsonClone(this.state.selection)
    for (const scope of Object.values(selection)) {
      // Codes left under a part that is switched off are emptied here, so they are neither sent
      // nor taken for a change. The clone keeps them in the state.
      for (const domain of sessionDomains) if (!isShared(scope[domain])) scope[domain] = emptyShareScope()[domain]
    }
    return FollowSelectionSchema.parse(selection)
  }

  get lacksSelectors(): boolean {
    // Looks for parts that are switched on without a single code.
    return Object.values(this.state.selection)
      .flatMap((scope) => sessionDomains.map((domain) => scope[domain]))
      .some((part) => isShared(part) && part.categoryCodes.length + part.exerciseCodes.length === 0)
  }

  get changed(): boolean {
    const [chosen, { original }] = [this.serialize(), this]
    // False until the first answer has come, since there is nothing to compare with before.
    return original !== null && Object.values(scopeKeys).some((key) => !sameShareScope(original[key], chosen[key]))
  }

  /** What saves the choice; null until the options have come. */
  command(): SocialCommandDraft | null {
    const { source, expectedSelectionRevision } = this.state
    const { invitationRef, invitationToken: token } = this.invitation
    if (!source) return null
    // The revision is the one read when the ticks were set, not that of a later search, so it
    // matches the state from which the person began.
    const choice = { selection: this.serialize(), expectedSelectionRevision }
    if (!invitationRef) return { op: 'connection', action: 'follow', source, ...choice }
    const expectedConnectionRef = 'connectionRef' in source ? source.connectionRef : undefined
    // With a token the invitation is claimed, without one it is accepted. The connection is
    // undefined when there was none at the start.
    return {
      op: 'invitation',
      action: token ? 'claim' : 'accept',
      invitationRef,
      token,
      expectedConnectionRef,
      ...choice,
    }
  }

  /** Without a saved selection, everything that the person shares is ticked. */
  private initialize(person: SocialPerson): void {
    const { state } = this
    const { connectionRef, followSelection, availableHistoryScope, availableTargetScope } = person
    state.selection = FollowSelectionSchema.parse(
      followSelection ?? { historyScope: availableHistoryScope, targetScope: availableTargetScope },
    )
    state.expectedSelectionRevision = person.selectionRevision ?? 0
    // An existing connection is named by its own reference, and a person without one by the
    // profile.
    state.source = connectionRef ? { connectionRef } : { profileRef: person.profile.profileRef }
    // Has to follow the new selection, which it reads. Both sides of the later comparison thus go
    // through the same steps.
    this.original = this.serialize()
  }
}
