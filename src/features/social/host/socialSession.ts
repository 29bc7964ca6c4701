import { shallowReactive } from 'vue'
import { ScopeMode } from '@/contract/social/scopeMode'
import type { ShareScope } from '@/contract/social/shareScope'
import type { SocialInvitation } from '@/contract/social/social'
import type { SharedRoutine, SharedSession, SocialPerson, SocialReadResponse } from '@/contract/social/socialReads'
import { Latest, type Ticket } from '@/foundation/async/latest'
import { isRefusal } from '@/foundation/async/refusal'
import type { MessageKey } from '@/messages/messageKey'
import { socialErrorKey } from './socialErrorKey'

export type SocialAnswer<Kind extends SocialReadResponse['kind']> = Extract<SocialReadResponse, { kind: Kind }>

export const isAnswer = <Kind extends SocialReadResponse['kind']>(
  answer: SocialReadResponse,
  kind: Kind,
): answer is SocialAnswer<Kind> => answer.kind === kind

/** Reads further pages while `cursor` names one that hasn't been asked for yet. */
export async function readOn(
  cursor: () => string | false | null | undefined,
  readPage: () => Promise<void>,
): Promise<void> {
  for (let asked: unknown; cursor() && cursor() !== asked;) {
    asked = cursor()
    await readPage()
  }
}

const list = <Item>(): readonly Item[] => []
const none = <Value>(): Value | null => null

const sharedContent = () => ({
  person: none<SocialPerson>(),
  data: none<SocialAnswer<'nutrition'> | SocialAnswer<'activity'>>(),
  feed: list<SharedSession>(),
  session: none<SharedSession>(),
  sessionOwn: false,
  routine: none<SocialAnswer<'routine'>>(),
  publication: none<SocialAnswer<'routine_publication'>>(),
})

const initialState = () => ({
  ...sharedContent(),
  loading: false,
  busy: false,
  error: false,
  errorKey: 'social.error' as MessageKey,
  /** Message key of the last command's confirmation. */
  notice: '' as MessageKey | '',
  people: list<SocialPerson>(),
  routines: list<SharedRoutine>(),
  ownRoutines: false,
  /** Of whatever list the open view shows. */
  nextCursor: none<string>(),
  settings: none<SocialAnswer<'settings'>>(),
  catalogue: none<SocialAnswer<'catalogue'>>(),
  invitations: list<SocialInvitation>(),
  invitationsNextCursor: none<string>(),
  invitationsLoading: false,
  invitationsLoaded: false,
  invitation: none<SocialInvitation>(),
  invitationUrl: '',
  /** The people search as it applies, as it is typed, and as the shown list answers it. */
  query: '',
  queryDraft: '',
  displayedQuery: '',
  domain: '',
  scopeMode: ScopeMode.Following as ScopeMode,
  activityExercise: '',
  activityCategory: '',
  /** A command waits for the person's social profile. */
  setupRequired: false,
  /** Occurrences whose further entries are being read. */
  entryBusy: new Set<string>() as ReadonlySet<string>,
})
export type SocialState = ReturnType<typeof initialState>

const readFields = [
  'person',
  'data',
  'feed',
  'session',
  'sessionOwn',
  'routine',
  'publication',
  'people',
  'routines',
  'nextCursor',
  'invitations',
  'invitationsNextCursor',
  'invitationsLoaded',
  'invitation',
  'displayedQuery',
  'domain',
  'activityExercise',
  'activityCategory',
] as const

/** What a read of the view decides, as opposed to what the person types and what commands report. */
export const readContent = (state: SocialState): Partial<SocialState> =>
  Object.fromEntries(readFields.map((field) => [field, state[field]]))

export const sameContent = (one: SocialState, other: SocialState): boolean =>
  readFields.every((field) => one[field] === other[field])

export function holdsNothing(state: SocialState): boolean {
  const { person, settings, routine, publication, session, invitation, people, routines, feed, invitations } = state
  return ![
    person,
    settings,
    routine,
    publication,
    session,
    invitation,
    people[0],
    routines[0],
    feed[0],
    invitations[0],
  ].some(Boolean)
}

/** A comment may be half written under any of them. */
export const holdsWorkouts = ({ feed, session }: SocialState): boolean => feed.length > 0 || session !== null

/** The state of one social screen. Values are replaced as a whole, never changed in place. */
export class SocialSession {
  readonly state: SocialState = shallowReactive(initialState())
  /** A scope that the person tries out before saving it. */
  previewScope: ShareScope | undefined
  /** Of the reads of the open view. */
  readonly reads = new Latest()

  fail(error: unknown): void {
    this.state.error = true
    this.state.errorKey = socialErrorKey(error)
  }

  failRead(error: unknown): void {
    this.fail(error)
    if (holdsWorkouts(this.state) && !isRefusal(error)) return
    const isGone = error instanceof Error && 'code' in error && error.code === 'not_found'
    if (isGone && this.state.errorKey === 'social.error') this.state.errorKey = 'social.errors.unavailable'
    this.clearShared()
    Object.assign(this.state, { people: [], routines: [], nextCursor: null })
  }

  clearShared(): void {
    Object.assign(this.state, sharedContent())
  }

  clear(): void {
    this.reads.cancel()
    this.previewScope = undefined
    Object.assign(this.state, initialState())
  }

  cancelRead(): void {
    this.reads.cancel()
    Object.assign(this.state, { loading: false, invitationsLoading: false, entryBusy: new Set() })
  }

  /** Reads what the view shows; a later read, or a clear, takes its place. */
  async read(task: (ticket: Ticket) => Promise<unknown>): Promise<void> {
    const { state } = this
    this.cancelRead()
    const ticket = this.reads.join()
    state.loading = true
    state.error = false
    try {
      await task(ticket)
    } catch (error) {
      if (!ticket.current) return
      this.failRead(error)
    }
    if (ticket.current) state.loading = false
  }
}
