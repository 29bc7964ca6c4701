// @vitest-environment happy-dom
import { mountWithApp } from '@tests/support/mountWithApp'
import { commentOf, pageOf, personOf, profileOf, receipt, workoutOfDay } from '@tests/support/socialAnswers'
import { flushPromises } from '@vue/test-utils'
import { describe, expect, it, onTestFinished, vi } from 'vitest'
import { emptyShareScope } from '@/contract/social/shareScope'
import type { SocialInvitation } from '@/contract/social/social'
import type { SocialReadRequest } from '@/contract/social/socialReadRequest'
import type { SocialReadResponse } from '@/contract/social/socialReads'
import { CompanionRepositoryError } from '@/core/client/companionRepository'
import { text } from '@/core/locale/textAccess'
import { socialChangedEvent } from '@/core/store/sessionController'
import type { SocialPort } from '../host/socialHost'
import type { SocialLocation } from '../routes'
import SocialWorkspace from './SocialWorkspace.vue'

/**
 * Mounts the workspace on a fake server that a test can alter while the page is open. Each read
 * first waits for `delay`, then throws `failure` if one is set, and only then looks at the lists,
 * so changes made in between count. `command` always resolves with the receipt, so `failure`
 * touches reads alone.
 */
async function open(location: SocialLocation, anonymous = false) {
  const server = {
    workouts: [9, 8, 7, 6, 5].map(workoutOfDay),
    comments: ['one', 'two', 'three'].map((body) => commentOf(body)),
    failure: undefined as Error | undefined,
    delay: undefined as Promise<void> | undefined,
  }
  const read = vi.fn<SocialPort['read']>(async (request) => {
    await server.delay
    if (server.failure) throw server.failure
    switch (request.op) {
      case 'feed':
        // Cloned so that the page never holds the server's own workout objects, and a change on
        // one side cannot show up on the other.
        return { kind: 'feed', generatedAt: '', ...pageOf(structuredClone(server.workouts), request.cursor) }
      case 'comments': {
        const { items, nextCursor } = pageOf(server.comments, request.cursor)
        return { kind: 'comments', canComment: true, comments: items, nextCursor }
      }
      case 'following':
        return { kind: 'people', people: [personOf(request.query ?? 'lena')], nextCursor: null }
      default:
        return { kind: 'inbox', invitations: [], nextCursor: null }
    }
  })
  const port = { read, command: async () => receipt }
  const page = mountWithApp(SocialWorkspace, { props: { port, location, locale: 'en', text, live: true, anonymous } })
  await flushPromises()
  const press = async (label: string) => {
    await page.get(`button[aria-label="${label}"]`).trigger('click')
    await flushPromises()
  }
  return { page, server, read, press }
}

/**
 * A window event is the only signal, so the refresh is tested without calling the component.
 */
async function announceChange(): Promise<void> {
  window.dispatchEvent(new Event(socialChangedEvent))
  await flushPromises()
}

describe('an automatic refresh', () => {
  /** Two pages of the feed, and under its last workout two pages of comments and a half-written one. */
  async function halfWritten() {
    const opened = await open({ view: 'feed' })
    const { page, press } = opened
    await press('Show more')
    const comments = page.get<HTMLDetailsElement>('article:last-of-type details')
    // The element is opened and `toggle` is triggered by hand, so that the comments load without
    // relying on the test DOM to send the event.
    comments.element.open = true
    await comments.trigger('toggle')
    await flushPromises()
    // `press` takes the first button with this label. The comments sit inside the last article, so
    // theirs comes before the feed's, and the feed stays at four workouts.
    await press('Show more')
    await page.get('textarea').setValue('Well do')
    const shown = () => ({
      workouts: page
        .findAll('article h2')
        .map((heading) => heading.text().slice(-1))
        .join(),
      comments: page.findAll('li').length,
      typed: page.findAll('textarea').map(({ element }) => element.value),
      hasError: page.find('[role=alert]').exists(),
    })
    return { ...opened, shown }
  }
  // Pages hold two entries: two pages of the five workouts give 9,8,7,6, and two pages of the
  // three comments give all three.
  const before = { workouts: '9,8,7,6', comments: 3, typed: ['Well do'], hasError: false }

  // A failed fetch during an automatic refresh changes nothing, and does not even show an alert.
  it('removes nothing when it fails for the moment', async () => {
    const { server, shown } = await halfWritten()
    server.failure = new TypeError('Failed to fetch')
    await announceChange()
    expect(shown()).toEqual(before)
  })

  // Here the person has pressed something, so the failure is shown. The first retry fails as well
  // and must keep both pages and the typed text. The second succeeds and only the alert goes.
  it('loses nothing either when kudos fail, and the retry after them', async () => {
    const { server, shown, press } = await halfWritten()
    server.failure = new TypeError('Failed to fetch')
    await press('Kudos, 0')
    await press('Try again')
    expect(shown()).toEqual({ ...before, hasError: true })
    server.failure = undefined
    await press('Try again')
    expect(shown()).toEqual(before)
  })

  it('loses nothing to a further page that fails, nor to a refresh by hand', async () => {
    const { server, shown, page, press } = await halfWritten()
    server.failure = new TypeError('Failed to fetch')
    // All comments are loaded by now, so this button is the feed's, and the page it asks for
    // fails.
    await press('Show more')
    expect(shown()).toEqual({ ...before, hasError: true })
    // The array is built before the loop starts, so its second entry is still the TypeError
    // although the first round clears `server.failure`. The refresh by hand thus succeeds once and
    // then fails.
    for (const failure of [undefined, server.failure]) {
      server.failure = failure
      await page.vm.refresh()
      await flushPromises()
      expect(shown()).toEqual({ ...before, hasError: failure !== undefined })
    }
  })

  // With workout 10 in front the pages are 10,9 then 8,7 then 6,5. Reading only two pages again
  // would lose workout 6, whose comments are open, so a third is needed and brings 5 along. The
  // comments become two pages of two.
  it('keeps the loaded pages and what is typed, also when a new workout pushes the last one a page down', async () => {
    const { server, shown } = await halfWritten()
    server.workouts.unshift(workoutOfDay(10))
    server.comments.push(commentOf('four'))
    await announceChange()
    expect(shown()).toEqual({ ...before, workouts: '0,9,8,7,6,5', comments: 4 })
  })

  // Unlike a failed fetch, `not_found` is an answer about access, so the workouts that were loaded
  // must disappear.
  it('hides what the server no longer lets the person see', async () => {
    const { server, shown, page } = await halfWritten()
    server.failure = new CompanionRepositoryError('not_found')
    await announceChange()
    expect(shown().workouts).toBe('')
    expect(page.get('[role=alert]').text()).toContain('not shared with you')
  })

  // The failure is set only after the first view has loaded, so the feed has nothing to fall back
  // on and shows the alert. The next announcement loads its first page, which is two articles.
  it('brings back a view whose first read failed', async () => {
    const { server, page } = await open({ view: 'following' })
    server.failure = new TypeError('Failed to fetch')
    await page.setProps({ location: { view: 'feed' } })
    await flushPromises()
    expect(page.find('[role=alert]').exists()).toBe(true)
    server.failure = undefined
    await announceChange()
    expect([page.findAll('article').length, page.find('[role=alert]').exists()]).toEqual([2, false])
  })

  // The first of four announcements starts a read that hangs on `delay`. The other three arrive
  // during it and share one further run, so there are two reads, not four.
  it('runs once more for all that was announced while it ran', async () => {
    const { server, read } = await open({ view: 'feed' })
    let answer = () => {}
    // The promise constructor runs its callback at once, so `answer` is already the real resolver
    // on the next line.
    server.delay = new Promise((resolve) => (answer = resolve))
    read.mockClear()
    for (let count = 0; count < 4; count++) await announceChange()
    answer()
    await flushPromises()
    expect(read).toHaveBeenCalledTimes(2)
  })

  // These views hold a form, which a read in the background could overwrite, so an announcement
  // must not cause one.
  it.each<SocialLocation>([{ view: 'sharing' }, { view: 'routines', routineId: 3 }])(
    'leaves the form %j alone',
    async (location) => {
      const { read } = await open(location)
      read.mockClear()
      await announceChange()
      expect(read).not.toHaveBeenCalled()
    },
  )
})

it('searches people once the typing has paused, and not for blanks', async () => {
  const { page, read } = await open({ view: 'following' })
  vi.useFakeTimers()
  // Registered right away, so the real timers return even when an expectation fails.
  onTestFinished(() => void vi.useRealTimers())
  read.mockClear()
  // `jo` is replaced after 299 ms, before its search starts. `jon` rests for 300 ms and is
  // searched. The blanks around ` jon ` make no new query, so exactly one read remains.
  for (const [typed, pause] of [
    ['jo', 299],
    ['jon', 300],
    [' jon ', 300],
  ] as const) {
    await page.get('input[type=search]').setValue(typed)
    await vi.advanceTimersByTimeAsync(pause)
  }
  expect(read.mock.calls).toMatchObject([[{ op: 'following', query: 'jon' }]])
  expect(page.get('article').text()).toContain('@jon · Not following')
})

// The person is still shown. Only the headings, the navigation and the buttons in the article are
// absent.
it('offers a visitor without an account neither navigation nor following', async () => {
  const { page } = await open({ view: 'following' }, true)
  expect(page.get('article').text()).toContain('@lena')
  expect(page.findAll('h1, nav, article button')).toEqual([])
})

// Both sides are tested with one set of answers: Lena already shares nutrition with Nora, and the
// new invitation has an empty scope. Taking it would replace that share, so the friend must learn
// this before asking and Lena before confirming.
it('tells both what an invitation by link replaces, before the one asks and the other confirms', async () => {
  const scope = { ...emptyShareScope(), nutrition: { history: true, targets: false } }
  const invitation: SocialInvitation = {
    invitationRef: 'link',
    publisher: profileOf('lena'),
    recipient: null,
    state: 'pending',
    mode: 'unbound',
    scope: emptyShareScope(),
    exerciseLabels: {},
    categoryLabels: {},
    expiresAt: '2026-03-11T08:00:00Z',
    canAccept: false,
    canApprove: false,
    canRevoke: false,
  }
  const person = personOf('lena', { privateAccess: true })
  const visit = async (shown: SocialInvitation) => {
    const read = async (request: SocialReadRequest): Promise<SocialReadResponse> => {
      if (request.op === 'invitation') return { kind: 'invitation', invitation: shown }
      if (request.op === 'profile') return { kind: 'profile', person }
      if (request.op === 'follow_options')
        return { kind: 'follow_options', person, categories: [], exercises: [], nextCursor: null }
      // The friend is on the second page.
      const recipient = profileOf('cursor' in request && request.cursor ? 'nora' : 'other')
      // The first page holds only `other` and points on with cursor 1, and the second holds Nora
      // and ends the list. Her share is found only by following the cursor.
      const nextCursor = recipient.handle === 'nora' ? null : '1'
      return {
        kind: 'settings',
        profile: profileOf('lena'),
        revision: 1,
        publicScope: emptyShareScope(),
        privateShares: [{ recipient, scope }],
        invitations: [],
        blockedProfiles: [],
        shareRoutes: false,
        nextCursor,
      }
    }
    const location = { view: 'invitation', invitationRef: 'link', token: 'secret' } as const
    const port = { read, command: async () => receipt }
    const page = mountWithApp(SocialWorkspace, { props: { port, location, locale: 'en', text } })
    await flushPromises()
    return page
  }

  const friend = await visit(invitation)
  await friend.get('button[aria-label="Choose what to follow"]').trigger('click')
  await flushPromises()
  expect(friend.get('dialog').text()).toContain('This invitation takes the place of that.')

  // Seen from the publisher's side: the link has been claimed, so the recipient is now known and
  // can be matched with the existing shares.
  const owner = await visit({
    ...invitation,
    state: 'claimed',
    recipient: profileOf('nora'),
    isPublisher: true,
    canApprove: true,
  })
  expect(owner.text()).toContain('You already share with this person: Nutrition. Once you confirm')
})
