/*
 * Reads people, invitations and one person's shared data through the port into the session's
 * state, page by page. `readProfile` stores the person and goes on to `loadDomain`, which settles
 * on a shared domain and fills `data`. `moreInvitations`, `moreEntries` and `moreTargets` append
 * to what is held, and `catchUpWith` repeats such reads to regain an earlier extent. Answers are
 * stored only while their ticket is current; the appending three take theirs from `session.reads`,
 * the others are handed one.
 */
import { sharedDomains } from '@/contract/social/shareScope'
import { SocialDomain } from '@/contract/social/social'
import type { SocialReadRequest } from '@/contract/social/socialReadRequest'
import type { Ticket } from '@/foundation/async/latest'
import type { SocialPort } from '../host/socialHost'
import type { SocialLocation } from '../routes'
import { isAnswer, readOn, type SocialAnswer, type SocialSession, type SocialState } from '../host/socialSession'

type ActivityRequest = Extract<SocialReadRequest, { op: 'activity' }>
type Activity = SocialAnswer<'activity'>

const peoplePage = 12
const invitationsPage = 25

/**
 * Text that names no domain gives undefined: `readPeople` then sends no domain, and `loadDomain`
 * ends without a read.
 */
const domainOf = (text: string): SocialDomain | undefined => Object.values(SocialDomain).find((name) => name === text)

/**
 * Measures for `catchUpWith` how far the data reaches; missing data counts as 0.
 */
const rowCount = (data: SocialState['data']): number =>
  data?.kind === 'nutrition' ? data.metrics.length + data.targets.length : (data?.occurrences.length ?? 0)

/** A further page holds new occurrences, and repeats the week's summary only when it was asked for. */
function joinActivity(earlier: Activity, page: Activity): Activity {
  const { summaryIncluded, days, targets, targetsNextCursor } = earlier
  // An exercise found on both pages is kept once, at its earlier place but with the later page's
  // entry.
  const exercises = new Map([...earlier.exercises, ...page.exercises].map((entry) => [entry.exerciseCode, entry]))
  // The new page goes first so that its cursor replaces the old one; a page without a summary then
  // gets the earlier summary fields back.
  return {
    ...page,
    ...(!page.summaryIncluded && { summaryIncluded, days, targets, targetsNextCursor }),
    exercises: [...exercises.values()],
    occurrences: [...earlier.occurrences, ...page.occurrences],
  }
}

/** Following, followers, the invitations above them, and what one person shares. */
export class SocialPeopleReader {
  constructor(
    private readonly port: SocialPort,
    private readonly session: SocialSession,
  ) {}

  async readPeople(view: 'following' | 'followers', ticket: Ticket, more = false, keepInbox = false) {
    const { state } = this.session
    const query = state.query.trim()
    // Ask for more only while `nextCursor` is set: without a cursor the first page is requested,
    // and it would be appended to the list.
    const page = { query: query || undefined, limit: peoplePage, cursor: (more && state.nextCursor) || undefined }
    // Invitations come with the first page of "following" alone, and `keepInbox` spares that read
    // once they have been loaded.
    const needsInbox = view === 'following' && !more && !(keepInbox && state.invitationsLoaded)
    // Both reads run side by side, and if either fails, neither answer is stored.
    const [people, inbox] = await Promise.all([
      this.port.read(
        view === 'following' ? { op: view, domain: domainOf(state.domain), ...page } : { op: view, ...page },
      ),
      needsInbox ? this.port.read({ op: 'inbox', pendingOnly: true, limit: invitationsPage }) : undefined,
    ])
    if (!ticket.current) return
    if (isAnswer(people, 'people')) {
      state.people = more ? [...state.people, ...people.people] : people.people
      state.nextCursor = people.nextCursor
      // Remembers which query the list belongs to, since `query` may change while the next read is
      // under way.
      if (!more) state.displayedQuery = query
    }
    if (inbox && isAnswer(inbox, 'inbox')) {
      state.invitations = inbox.invitations
      state.invitationsNextCursor = inbox.nextCursor
      state.invitationsLoaded = true
    }
  }

  async moreInvitations(): Promise<void> {
    const { state } = this.session
    const ticket = this.session.reads.join()
    const cursor = state.invitationsNextCursor
    if (!cursor || state.invitationsLoading || state.loading) return
    state.invitationsLoading = true
    try {
      const answer = await this.port.read({ op: 'inbox', pendingOnly: true, limit: invitationsPage, cursor })
      if (!isAnswer(answer, 'inbox') || !ticket.current) return
      state.invitations = [...state.invitations, ...answer.invitations]
      state.invitationsNextCursor = answer.nextCursor
    } catch (error) {
      if (ticket.current) this.session.fail(error)
    } finally {
      // An outdated read leaves the flag alone, as it may by then belong to a newer one.
      if (ticket.current) state.invitationsLoading = false
    }
  }

  async readProfile({ handle }: Extract<SocialLocation, { view: 'profile' }>, ticket: Ticket): Promise<void> {
    const { state } = this.session
    const answer = await this.port.read({ op: 'profile', source: { handle }, ...this.viewedAs() })
    if (!isAnswer(answer, 'profile') || !ticket.current) return
    // Under another scope revision the held data may no longer be shared, so it goes along with
    // its filters. This also happens when no data is held, and it has to come before `loadDomain`,
    // which sends the filters.
    if (state.data?.person.scopeRevision !== answer.person.scopeRevision) {
      Object.assign(state, { data: null, activityExercise: '', activityCategory: '' })
    }
    state.person = answer.person
    await this.loadDomain(ticket)
  }

  async loadDomain(ticket: Ticket, more = false): Promise<void> {
    const { state } = this.session
    const { person } = state
    if (!person) return
    const domains = sharedDomains(person.scope)
    // A domain this person does not share gives way to the first shared one, and the filters
    // chosen for the old domain go with it.
    if (!domains.some((domain) => domain === state.domain)) {
      Object.assign(state, { domain: domains[0] ?? '', activityExercise: '', activityCategory: '' })
    }
    const domain = domainOf(state.domain)
    // Activity data names its domain, while for nutrition the kind itself is compared. Data of
    // another domain is dropped before the read, so it never shows under the new one.
    const held = state.data?.kind === 'activity' ? state.data.domain : state.data?.kind
    if (held !== domain) state.data = null
    if (!domain) return

    // Only a further page builds on the data held now, which supplies the cursor and the rows to
    // append to; otherwise the answer replaces everything.
    const earlier = more ? state.data : null
    const page = { limit: peoplePage, cursor: earlier?.nextCursor ?? undefined, ...this.viewedAs() }
    const source = { profileRef: person.profile.profileRef }
    // A further page leaves the summary out, which is why `joinActivity` carries the earlier one
    // over. A domain shared without its history is read as a summary instead of sessions.
    const answer = await this.port.read(
      domain === SocialDomain.Nutrition
        ? { op: 'nutrition', source, ...page }
        : {
            op: 'activity',
            source,
            domain,
            view: person.scope[domain].history ? 'sessions' : 'summary',
            includeSummary: more ? false : undefined,
            ...this.activityFilter(),
            ...page,
          },
    )
    if (!ticket.current) return
    if (isAnswer(answer, 'nutrition')) {
      const before = earlier?.kind === 'nutrition' ? earlier : undefined
      state.data = {
        ...answer,
        metrics: [...(before?.metrics ?? []), ...answer.metrics],
        targets: [...(before?.targets ?? []), ...answer.targets],
      }
    } else if (isAnswer(answer, 'activity')) {
      state.data = earlier?.kind === 'activity' ? joinActivity(earlier, answer) : answer
    } else return
    state.person = answer.person
  }

  /** Reads on until the invitations and the person's data reach as far as they did in `shown`. */
  async catchUpWith(shown: SocialState, ticket: Ticket): Promise<void> {
    const { state } = this.session
    // With 40 invitations shown before and 25 read so far, one more page gives up to 50 and ends
    // the reading; a missing cursor ends it too.
    await readOn(
      () => state.invitations.length < shown.invitations.length && state.invitationsNextCursor,
      () => this.moreInvitations(),
    )
    await readOn(
      () => rowCount(state.data) < rowCount(shown.data) && state.data?.nextCursor,
      () => this.loadDomain(ticket, true),
    )
    // Nutrition is finished here, because `rowCount` has already counted its targets.
    if (shown.data?.kind !== 'activity') return
    const { targets, occurrences } = shown.data
    const activity = () => (state.data?.kind === 'activity' ? state.data : undefined)
    await readOn(
      () => (activity()?.targets.length ?? 0) < targets.length && activity()?.targetsNextCursor,
      () => this.moreTargets(),
    )
    // Comes after the occurrences have been read, since `moreEntries` works only on those held. An
    // occurrence that is no longer there yields no cursor and is passed over.
    for (const { occurrenceRef, entries } of occurrences) {
      const cursor = () => {
        const read = activity()?.occurrences.find((one) => one.occurrenceRef === occurrenceRef)
        return read && read.entries.length < entries.length && read.entriesNextCursor
      }
      await readOn(cursor, () => this.moreEntries(occurrenceRef))
    }
  }

  /** Further entries of one shared occurrence. */
  async moreEntries(occurrenceRef: string): Promise<void> {
    const { state } = this.session
    const ticket = this.session.reads.join()
    const { data } = state
    // Falsy for other data, for an occurrence not held and after its last entry, so each of these
    // ends the call before a request.
    const cursor =
      data?.kind === 'activity' &&
      data.occurrences.find((held) => held.occurrenceRef === occurrenceRef)?.entriesNextCursor
    if (!cursor || state.entryBusy.has(occurrenceRef)) return
    // Marked per occurrence: a second call for the same one returns, while others can be read at
    // the same time.
    state.entryBusy = new Set([...state.entryBusy, occurrenceRef])
    try {
      const answer = await this.port.read({
        ...this.activityRequest(data),
        view: 'exercise_detail',
        includeSummary: false,
        occurrenceRef,
        cursor,
        limit: 25,
      })
      if (!isAnswer(answer, 'activity') || !ticket.current) return
      const further = answer.occurrences.find((read) => read.occurrenceRef === occurrenceRef)
      // Looks at the state again after the wait and builds on that rather than on `data`, so that
      // entries added meanwhile for other occurrences are not lost.
      if (!further || state.data?.kind !== 'activity') return
      state.data = {
        ...state.data,
        occurrences: state.data.occurrences.map((held) =>
          held.occurrenceRef === occurrenceRef
            ? { ...held, entries: [...held.entries, ...further.entries], entriesNextCursor: further.entriesNextCursor }
            : held,
        ),
      }
    } catch (error) {
      this.failShared(error, ticket)
    } finally {
      if (ticket.current) {
        state.entryBusy = new Set([...state.entryBusy].filter((busy) => busy !== occurrenceRef))
      }
    }
  }

  async moreTargets(): Promise<void> {
    const { state } = this.session
    const ticket = this.session.reads.join()
    const { data } = state
    // Shares `loading` with the rest of the session's state, so `moreInvitations` does not start
    // while targets are being read.
    if (data?.kind !== 'activity' || !data.targetsNextCursor || state.loading) return
    state.loading = true
    try {
      const answer = await this.port.read({
        ...this.activityRequest(data),
        view: 'targets',
        cursor: data.targetsNextCursor,
      })
      if (!isAnswer(answer, 'activity') || !ticket.current) return
      const { targets, targetsNextCursor } = answer
      if (state.data?.kind === 'activity') {
        state.data = { ...state.data, targets: [...state.data.targets, ...targets], targetsNextCursor }
      }
    } catch (error) {
      this.failShared(error, ticket)
    } finally {
      if (ticket.current) state.loading = false
    }
  }

  /**
   * After a failed read of entries or targets the shared data is cleared as well, whereas
   * `moreInvitations` reports the error and keeps its list.
   */
  private failShared(error: unknown, ticket: Ticket): void {
    if (!ticket.current) return
    this.session.fail(error)
    this.session.clearShared()
  }

  /**
   * Person and domain come from the data held, not from `state.domain`, so a cursor goes back with
   * the domain it was given for.
   */
  private activityRequest({ person, domain }: Activity): ActivityRequest {
    const source = { profileRef: person.profile.profileRef }
    return { op: 'activity', source, domain, ...this.activityFilter(), ...this.viewedAs() }
  }

  /**
   * Goes along with each read of a profile or its data, so further pages are seen under the same
   * scope as the first.
   */
  private viewedAs() {
    return { previewScope: this.session.previewScope, scopeMode: this.session.state.scopeMode }
  }

  /**
   * A filter that is not set is sent as undefined, a chosen one as a list of one code.
   */
  private activityFilter() {
    const { activityCategory, activityExercise } = this.session.state
    return {
      categoryCodes: activityCategory ? [activityCategory] : undefined,
      exerciseCodes: activityExercise ? [activityExercise] : undefined,
    }
  }
}
