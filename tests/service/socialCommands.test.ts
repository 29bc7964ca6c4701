/*
 * Runs the social features end to end against a real TestService: people act through commands and
 * reads, and the checks look at what others then find in feeds, threads, notifications and stream
 * announcements. Small helpers near the top set up a pair of friends and reduce those answers to
 * short lists that can be compared whole. The service, its clock and the counter for handles are
 * shared, so tests make fresh people for themselves instead of relying on an empty database. The
 * clock moves forward in some tests and is not set back. The last group closes the service and
 * starts another, whose signed-in account already has social content to page through.
 */
import { randomUUID } from 'node:crypto'
import { afterAll, beforeAll, describe, expect, it, vi } from 'vitest'
import { emptyShareScope, type ShareScope } from '@/contract/social/shareScope'
import type { SocialReadRequest } from '@/contract/social/socialReadRequest'
import type { SharedSession, SocialPerson } from '@/contract/social/socialReads'
import type { DeliveryIntent } from '@/contract/sync/notifications'
import type { CompanionSnapshot } from '@/contract/sync/snapshot'
import { resolveSharedLink } from '@/contract/sync/sharedLinks'
import type { WorkoutSession } from '@/contract/workouts/workoutSession'
import type { SocialCommandDraft } from '@/features/social/host/socialCommandDraft'
import { fullShareScope } from '@/features/social/sharing/shareScopes'
import { exercise } from '../../service/demo/demoSessions'
import { mergePreview } from '../../service/endurance/activity/mergeCandidates'
import { mergeRecordings } from '../../service/endurance/activity/mergeRecordings'
import { recordOfInstance } from '../../service/movement/trainings'
import { removeRecord } from '../../service/records/recordRemoval'
import { importRoutine, savedRoutines, saveRoutine } from '../../service/routines/savedRoutines'
import { changesByRecord } from '../../service/timeline/changes'
import { recordActivity } from '../support/recordedActivities'
import { historyOf, SocialTester } from '../support/socialPeople'
import { TestService } from '../support/testService'

/**
 * Replaced by the last group, so helpers have to read this variable when they are called and not
 * keep a copy of the service. The closing hook then closes whichever service is current.
 */
let running: TestService
/**
 * The service gets a function that reads this variable, so assigning a new date moves its clock at
 * once. Between assignments time stands still, which is why a test can compare an edit time with
 * `now` exactly.
 */
let now = new Date('2026-03-11T15:00:00Z')
beforeAll(async () => {
  running = await TestService.start({ now: () => now })
})
afterAll(() => running.close())

/**
 * Handles must be unique within the shared service, so each call counts up: person1, person2 and
 * so on. The increment happens before any waiting, so even overlapping calls would get different
 * numbers.
 */
let made = 0
const person = () => SocialTester.withProfile(running, `person${++made}`)
const run = exercise(1, 'easy_run', [{ distance: 5000, duration: 1800 }])
const ride = exercise(1, 'road_ride', [{ distance: 20_000, duration: 3000 }])

/**
 * Strips a link down to its route within the app, so that expectations need not know the address
 * on which the service happens to run. A link that does not resolve becomes an empty string and
 * then fails the comparison.
 */
const routeOf = (link: string) => resolveSharedLink(link, `${running.address}/api`) ?? ''

/** Two who follow each other; the friend sees the owner's runs. */
async function friends() {
  // The grant lets the friend see runs; the owner's follow in return is what lets the friend
  // comment, so tests about comments depend on both. The target names the recording as a reader
  // does, by source and reference, while the owner's own commands use the bare record id.
  const [owner, friend] = [await person(), await person()]
  await owner.grant(friend, historyOf('running'))
  await owner.follow(friend)
  const recordId = owner.train(run)
  return { owner, friend, recordId, target: { source: owner.source, occurrenceRef: String(recordId) } }
}

/**
 * Reduces each session to the code of its first exercise, in the order of the feed, so one
 * comparison checks content, order and number together.
 */
async function feedOf(reader: SocialTester): Promise<(string | undefined)[]> {
  return (await reader.read('feed', { op: 'feed' })).items.map(({ exercises }) => exercises[0]?.exerciseCode)
}

/**
 * Reads the notifications from the companion snapshot, the same answer that a device fetches.
 * Reversing gives the order in which things happened, which the expected lists rely on; it changes
 * only the new array made by the filter.
 */
async function socialIntents({ token }: SocialTester): Promise<DeliveryIntent[]> {
  const { data } = (await running.call('companion.php', undefined, token)).body
  const { deliveryIntents } = data as { deliveryIntents: DeliveryIntent[] }
  return deliveryIntents.filter(({ kind }) => kind.startsWith('social')).reverse()
}
const notificationsOf = async (person: SocialTester) => (await socialIntents(person)).map(({ kind }) => kind)

/** Who hears through their event stream that the social pages have changed. */
async function toldOf(action: () => Promise<unknown>): Promise<string[]> {
  // The spy still passes calls on to the real method, so the streams work as usual while it
  // listens. Names are not reduced to distinct ones: someone told twice appears twice and breaks
  // an exact comparison. Sorting makes the order of telling irrelevant.
  const announce = vi.spyOn(running.service.feed, 'announce')
  await action()
  const told = announce.mock.calls.filter(([, { social }]) => social)
  announce.mockRestore()
  return told.map(([account]) => running.service.workspace(account).person().username).sort()
}

describe('a handle', () => {
  // The last three handles have eight or nine letters and so satisfy the length that the message
  // asks for. They are refused as words, and the capital in Following makes no difference.
  it.each([
    ['MARA', 'This handle is already taken.'],
    ...['routines', 'Following', 'followers'].map((handle) => [handle, 'Choose a handle of 3–30 letters']),
  ])('%s is refused', async (handle, error) => {
    // Revision 0 fits someone who has no profile yet, so the handle is the only thing left to
    // refuse.
    const command = { op: 'profile', handle, displayName: 'X', enabled: true, expectedRevision: 0 } as const
    await expect(new SocialTester(running, randomUUID()).act(command)).rejects.toThrow(error)
  })

  it('of a private profile is found only whole', async () => {
    const seeker = await person()
    await SocialTester.withProfile(running, 'recluse')
    // A part of the handle finds nothing, while the whole one is found despite a leading @ and a
    // different case.
    const found = async (query: string) => (await seeker.read('people_search', { op: 'people_search', query })).profiles
    expect(await found('reclu')).toEqual([])
    expect(await found('@Recluse')).toMatchObject([{ handle: 'recluse' }])
  })
})

it('refuses stale and empty choices in the words that the app knows', async () => {
  const { owner, friend, recordId } = await friends()
  // Revision 1 is the current one here. With a stale number the command would stop at the reload
  // message, as the first case does with 0, and never reach the check of the scope. Since each
  // command is refused, the revision stays the same from case to case.
  const sharing = (scope: ShareScope, expectedRevision = 1) =>
    ({ op: 'sharing', audience: 'public', scope, expectedRevision }) as const
  // Built on a scope with no groups chosen, so the unknown code is the only choice. It counts as a
  // choice, which takes the command past the check for an empty scope and on to the one for
  // unavailable exercises.
  const unknownExercise = { ...historyOf(), movement: { ...historyOf().movement, exerciseCodes: ['flying'] } }
  const visibility = { op: 'recording_visibility', recordId, visibility: 'public' } as const
  const cases: [SocialCommandDraft, string][] = [
    [sharing(emptyShareScope(), 0), 'Sharing settings changed. Reload before saving.'],
    [sharing(historyOf()), 'Select at least one group or exercise for shared activity.'],
    [sharing(historyOf('breathwork')), 'A selected activity group is unavailable.'],
    [sharing(unknownExercise), 'A selected exercise is unavailable.'],
    [
      { op: 'invitation', action: 'create', scope: emptyShareScope() },
      'Choose at least one shared component for this invitation.',
    ],
    [
      { op: 'connection', action: 'follow', source: friend.source, expectedSelectionRevision: 0 },
      'Following preferences changed. Reload before saving.',
    ],
    [{ ...visibility, expectedRevision: 3 }, "This recording's audience changed. Reload before saving."],
  ]
  // Comparing with an Error checks the entire message, whereas toThrow with a string would accept
  // a part of it. The app recognises these words, so a small change in wording has to fail here.
  for (const [command, error] of cases) await expect(owner.act(command)).rejects.toEqual(new Error(error))

  // Only the tester is made, not a profile. Training works without one, so the refusal comes from
  // making the recording public.
  const nameless = new SocialTester(running, 'nameless')
  await expect(nameless.act({ ...visibility, recordId: nameless.train(run), expectedRevision: 0 })).rejects.toThrow(
    'Create or enable your social profile before making a recording public.',
  )
})

it('refuses an invitation that was answered with the choices of an earlier follow', async () => {
  const [owner, friend] = [await person(), await person()]
  // Reads what the friend would have on screen when answering: which connection it is and the
  // revision of the choices made for it. Without a connection these fall back to an empty
  // reference and 0.
  const choiceNow = async () => {
    const { person: seen } = await friend.read('profile', { op: 'profile', source: owner.source })
    return { expectedConnectionRef: seen.connectionRef ?? '', expectedSelectionRevision: seen.selectionRevision ?? 0 }
  }
  await friend.follow(owner)
  // Taken during the first follow. Unfollowing and following again starts a new connection, so
  // these values are out of date although the friend follows the owner once more.
  const earlier = await choiceNow()
  await friend.act({ op: 'connection', action: 'unfollow', source: owner.source })
  await friend.follow(owner)
  const sharing = { op: 'invitation', action: 'create', scope: historyOf('running') } as const
  const { invitation } = await owner.act({ ...sharing, recipientHandle: friend.source.handle })
  const accept = { op: 'invitation', action: 'accept', invitationRef: invitation?.invitationRef } as const

  // The refused answer must leave the invitation open, because the next line accepts the same one
  // with fresh values.
  await expect(friend.act({ ...accept, ...earlier })).rejects.toThrow('Following preferences changed.')
  expect(await friend.act({ ...accept, ...(await choiceNow()) })).toMatchObject({ invitation: { state: 'accepted' } })
})

/**
 * Naming no recipient makes this an invitation by link. The reference and token are cut out of the
 * route; if it had another form, both would be empty. The result can be sent as a read request as
 * it is, and becomes a command once an action is added.
 */
async function linkOf(owner: SocialTester) {
  const { invitationUrl = '' } = await owner.act({ op: 'invitation', action: 'create', scope: historyOf('running') })
  const [, invitationRef = '', token = ''] = /invitation\/(.+)\?token=(.+)$/.exec(routeOf(invitationUrl)) ?? []
  return { op: 'invitation', invitationRef, token } as const
}

it('lets nothing come back by itself once a block is lifted', async () => {
  const { owner, friend } = await friends()
  await friend.grant(owner, historyOf('running'))
  friend.train(run)
  // Both feeds have to be filled before the block, or finding them empty afterwards would prove
  // nothing.
  expect([await feedOf(owner), await feedOf(friend)]).toEqual([['easy_run'], ['easy_run']])
  const sent = await owner.invite(friend, historyOf('running'))
  const received = await friend.invite(owner, historyOf('running'))
  const link = await linkOf(owner)
  // Claimed but not yet approved. Together with the two invitations above, three offers are now
  // waiting for an answer when the block falls, and each of them has to be closed by it.
  await friend.act({ ...link, action: 'claim' })

  for (const action of ['block', 'unblock'] as const)
    await owner.act({ op: 'connection', action, source: friend.source })
  const answer = (invitationRef: string, action: 'accept' | 'approve') =>
    ({ op: 'invitation', invitationRef, action }) as const
  await expect(friend.act(answer(sent, 'accept'))).rejects.toThrow('answered')
  await expect(owner.act(answer(received, 'accept'))).rejects.toThrow('answered')
  await expect(owner.act(answer(link.invitationRef, 'approve'))).rejects.toThrow('answered')
  // Checked in both directions, since a block by one side ends what either had given the other.
  // First the follow itself has to be gone; then a new follow has to show an empty feed, which
  // proves that the old share did not survive behind it.
  for (const [one, other] of [
    [owner, friend],
    [friend, owner],
  ] as const) {
    expect((await one.read('people', { op: 'following' })).people).toEqual([])
    await one.follow(other)
    expect(await feedOf(one)).toEqual([])
  }
})

describe('an invitation by link', () => {
  it('gives access to the first who claims it, once its owner has confirmed them', async () => {
    const [owner, guest, late] = [await person(), await person(), await person()]
    owner.train(run)
    const link = await linkOf(owner)
    // Searching the serialised text finds the token at any depth and under any field name.
    expect(JSON.stringify(running.answers(owner.handle))).not.toContain(link.token)
    // A wrong token must not use up the link: the guest claims it successfully right after this.
    await expect(guest.act({ ...link, action: 'claim', token: 'guessed' })).rejects.toThrow('not available')
    await guest.act({ ...link, action: 'claim' })
    await expect(late.act({ ...link, action: 'claim' })).rejects.toThrow('already been answered')
    const { invitationRef } = link
    // Claiming only asks. The guest can neither approve nor accept on the owner's behalf, sees
    // nothing yet, and the owner gets a request. Access begins with the owner's approval.
    for (const action of ['approve', 'accept'] as const) {
      await expect(guest.act({ op: 'invitation', action, invitationRef })).rejects.toThrow('already been answered')
    }
    expect(await feedOf(guest)).toEqual([])
    expect(await notificationsOf(owner)).toEqual(['social_request'])
    await owner.act({ op: 'invitation', action: 'approve', invitationRef })
    expect(await feedOf(guest)).toEqual(['easy_run'])
  })

  it('expires after seven days', async () => {
    const [owner, guest] = [await person(), await person()]
    const link = await linkOf(owner)
    // Each call moves the shared clock further, so the steps add up. Seven days are 604,800,000
    // milliseconds: the first call stops one short of that and finds the invitation pending, the
    // second adds the last one and finds it expired. The exact end therefore counts as expired.
    const stateAfter = async (milliseconds: number) => {
      now = new Date(now.getTime() + milliseconds)
      return (await guest.read('invitation', link)).invitation.state
    }
    expect([await stateAfter(7 * 86_400_000 - 1), await stateAfter(1)]).toEqual(['pending', 'expired'])
    await expect(guest.act({ ...link, action: 'claim' })).rejects.toThrow(
      'This invitation has expired or has already been answered.',
    )
  })
})

describe('a private share', () => {
  it('narrows at once and widens only when that is accepted', async () => {
    const { owner, friend } = await friends()
    owner.train(ride)
    // Goes from running to cycling. The run leaves the feed at once, without an answer from the
    // friend, while the ride waits for the invitation to be accepted. After that only the ride is
    // there, so accepting does not bring the run back.
    const { invitation } = await owner.share(historyOf('cycling'), friend)
    expect(await feedOf(friend)).toEqual([])
    await friend.act({ op: 'invitation', action: 'accept', invitationRef: invitation?.invitationRef })
    expect(await feedOf(friend)).toEqual(['road_ride'])
  })

  it('that was ended does not come back through an invitation that was still open', async () => {
    const { owner, friend } = await friends()
    // This invitation would give more than the present share. Ending the share has to close it
    // too, otherwise accepting it later would restore access that the owner had taken away.
    const invitationRef = await owner.invite(friend, historyOf('running', 'cycling'))
    expect(await toldOf(() => owner.share(emptyShareScope(), friend))).toContain(friend.handle)
    await expect(friend.act({ op: 'invitation', action: 'accept', invitationRef })).rejects.toThrow('answered')
  })

  it('is narrowed by what the follower chooses, and never widened', async () => {
    const { owner, friend } = await friends()
    owner.train(ride)
    // The friend may see running and chooses cycling. What is shown is the overlap of the two,
    // here nothing: the run is not chosen, and choosing cycling does not open the ride.
    const selection = { historyScope: historyOf('cycling'), targetScope: emptyShareScope() }
    await friend.act({ op: 'connection', action: 'follow', source: owner.source, selection })
    expect(await feedOf(friend)).toEqual([])
  })

  it('ends for good with the profile, as do public recordings', async () => {
    const { owner, friend, recordId } = await friends()
    await owner.act({ op: 'recording_visibility', recordId, visibility: 'public', expectedRevision: 0 })
    // Creating the profile left it at revision 1 and switching it off makes that 2, hence the two
    // numbers below. The run was open to the friend twice, through the share and as a public
    // recording, and switching the profile on again must revive neither.
    const profile = { op: 'profile', handle: owner.handle, displayName: 'X' } as const
    await owner.act({ ...profile, enabled: false, expectedRevision: 1 })
    await expect(friend.read('profile', { op: 'profile', source: owner.source })).rejects.toThrow('not available')
    await owner.act({ ...profile, enabled: true, expectedRevision: 2 })
    expect(await feedOf(friend)).toEqual([])
  })
})

it('shows a public recording on a profile that shares nothing else, and only that one', async () => {
  const [owner, stranger] = [await person(), await person()]
  // Two equal runs, of which only the first is kept by id and made public. The expected list has
  // exactly one entry, so the second run would make it too long.
  const [recordId] = [owner.train(run), owner.train(run)]
  await owner.act({ op: 'recording_visibility', recordId, visibility: 'public', expectedRevision: 0 })
  const request = { op: 'activity', source: owner.source, domain: 'movement', view: 'sessions' } as const
  expect(await stranger.read('activity', request)).toMatchObject({
    person: { scope: { movement: { history: true }, mindfulness: { history: false } } },
    historyShared: true,
    occurrences: [{ occurrenceRef: `${recordId}-0-easy_run` }],
  })
})

it('lets everything be shared by one invitation', async () => {
  const [owner, friend] = [await person(), await person()]
  owner.train(exercise(1, 'kayaking', [{ distance: 3000, duration: 1800 }]))
  // The scope is built from the catalogue that the service itself offers, not from a list written
  // here. Kayaking belongs to none of the groups that the other tests name, so it shows that the
  // scope really covers more than those.
  await owner.grant(friend, fullShareScope(await owner.read('catalogue', { op: 'catalogue' })))
  expect(await feedOf(friend)).toEqual(['kayaking'])
})

it('calls a best only what beats the workouts that are shared', async () => {
  const [owner, friend, stranger] = [await person(), await person(), await person()]
  await owner.grant(friend, historyOf('strength'))
  // Each lift gets its visibility straight after it is recorded, at revision 0 because nothing has
  // been chosen for it before. Inherit leaves it to the share, so the friend sees it and the
  // stranger does not.
  async function lift(weight: number, visibility: 'inherit' | 'private' | 'public') {
    const recordId = owner.train(exercise(1, 'back_squat', [{ weight, repetitions: 1 }]))
    await owner.act({ op: 'recording_visibility', recordId, visibility, expectedRevision: 0 })
    return String(recordId)
  }
  const occurrenceRef = await lift(100, 'public')
  // Asks for the same lift of 100 in the name of different readers. The answer may depend only on
  // the workouts that the reader can see, as a best would otherwise give away hidden ones.
  async function isBestFor(reader: SocialTester) {
    const { item } = await reader.read('session', { op: 'session', source: owner.source, occurrenceRef })
    return item.exercises[0]?.bests?.some(({ kind }) => kind === 'heaviest')
  }
  const verdicts = () => Promise.all([owner, friend, stranger].map(isBestFor))
  await lift(80, 'private')
  // The owner sees 80 and 100, so 100 beats something. The other two see only the 100, and a lift
  // with nothing to compare it with is not called a best.
  expect(await verdicts()).toEqual([true, false, false])
  await lift(90, 'inherit')
  // The 90 is shared with the friend, for whom 100 now beats it. The stranger still sees a single
  // lift.
  expect(await verdicts()).toEqual([true, true, false])
  // Heavier lifts that stay private take the best away from the owner's view alone. If the
  // friend's verdict changed, it would reveal that they exist.
  for (const weight of [110, 120, 130]) await lift(weight, 'private')
  expect(await verdicts()).toEqual([false, true, false])
})

describe('kudos and comments', () => {
  it('give no signal to a follower who cannot see the workout, and neither does hiding it', async () => {
    const { owner, friend, recordId, target } = await friends()
    // A follower without a share. This person must be missing from both lists below, since even a
    // signal without content would tell that something happened on a hidden workout.
    await (await person()).follow(owner)
    const both = [owner.handle, friend.handle].sort()
    expect(await toldOf(() => friend.act({ op: 'comment', target, body: 'Fast!' }))).toEqual(both)
    const hide = () => owner.act({ op: 'recording_visibility', recordId, visibility: 'private', expectedRevision: 0 })
    expect(await toldOf(hide)).toEqual(both)
  })

  it('are made once however often they are sent, and reach the windows and notifications of those concerned', async () => {
    const { owner, friend, recordId, target } = await friends()
    // Sending nice as false takes the kudos back. The three calls in this test leave one kudos
    // and, as the list of notifications further down shows, one notification.
    const react = (nice: boolean) => friend.act({ op: 'react', ...target, nice, kind: 'fire' })
    expect(await toldOf(() => react(true))).toEqual([owner.handle, friend.handle].sort())
    await react(false)
    await react(true)
    // The fixed key marks both sends as the same command. The second returns the first answer with
    // only the replayed flag changed, and no second comment is made.
    const comment = () => friend.act({ op: 'comment', target, body: 'Fast!' }, 'the same key')
    const first = await comment()
    expect([first.replayed, await comment()]).toEqual([false, { ...first, replayed: true }])
    const { commentRef = '' } = first
    await owner.act({ op: 'comment', target: { recordId }, body: 'Thanks', parentRef: commentRef })
    await owner.act({ op: 'react_comment', commentRef, nice: true })
    await friend.act({ op: 'edit_comment', commentRef, body: 'Very fast!' })
    // Owning the workout does not allow rewriting what someone else said there, although the owner
    // may delete that comment, as happens further down.
    await expect(owner.act({ op: 'edit_comment', commentRef, body: 'Mine' })).rejects.toThrow('not available')

    expect((await owner.read('comments', { op: 'comments', target: { recordId } })).comments).toMatchObject([
      { body: 'Very fast!', editedAt: now.toISOString(), nice: { count: 1 }, replies: [{ body: 'Thanks' }] },
    ])
    expect(await notificationsOf(owner)).toEqual(['social_follower', 'social_reaction', 'social_comment'])
    // Only the last two are compared because the friend already has notifications from the way the
    // two became connected.
    expect((await notificationsOf(friend)).slice(-2)).toEqual(['social_reply', 'social_comment_reaction'])
    await owner.act({ op: 'delete_comment', commentRef })
    // Deleting the comment takes its reply along, so the count falls from 2 to 0, while the kudos
    // stays.
    const { item } = await friend.read('session', { op: 'session', ...target })
    expect(item).toMatchObject({ commentCount: 0, nice: { count: 1, mineKind: 'fire' } })
  })

  it('change and go in the notifications of others as well', async () => {
    const { owner, friend, recordId, target } = await friends()
    const { commentRef = '' } = await friend.act({ op: 'comment', target, body: 'My secret' })
    const reply = { op: 'comment', target: { recordId }, body: 'Your secret', parentRef: commentRef } as const
    const { commentRef: replyRef = '' } = await owner.act(reply)
    await owner.act({ op: 'react_comment', commentRef, nice: true })
    await friend.act({ op: 'react_comment', commentRef: replyRef, nice: true })
    // The marker tells a device that its snapshot is out of date. It is compared by difference, as
    // both people have reached some value of their own by then.
    const versions = () => [owner, friend].map(({ workspace }) => workspace.versions().marker)
    // Collects the quoted texts from both people's notifications. Followers and shares are left
    // out, because only comments, replies and reactions to comments quote what someone wrote.
    const texts = async () => {
      const intents = [...(await socialIntents(owner)), ...(await socialIntents(friend))]
      return intents.flatMap(({ kind, body }) => (/comment|reply/.test(kind) ? body : []))
    }
    const shown = await texts()
    // Each text is quoted twice: once to the person who received it and once to its writer, in the
    // notification that the other reacted to it.
    expect(shown.sort()).toEqual(['My secret', 'My secret', 'Your secret', 'Your secret'])

    const before = versions()
    await friend.act({ op: 'edit_comment', commentRef, body: 'Fast!' })
    expect((await texts()).sort()).toEqual(['Fast!', 'Fast!', 'Your secret', 'Your secret'])
    await friend.act({ op: 'delete_comment', commentRef })
    expect(await texts()).toEqual([])
    // The edit and the deletion each raise both markers by one, so both devices fetch again each
    // time.
    expect(versions().map((version, index) => version - (before[index] ?? 0))).toEqual([2, 2])
    // Looks at the stored rows directly, because a text could be missing from the snapshot and
    // still be kept in the database.
    const kept = running.service.database.all("SELECT body FROM record WHERE kind = 'notification'")
    expect(JSON.stringify(kept)).not.toContain('secret')
  })

  // Each row pairs the words for the test's title with one way of taking access back. The removal
  // goes through its own endpoint and needs the token, while the others are ordinary social
  // commands.
  it.each<[string, (owner: SocialTester, friend: SocialTester, recordId: number) => unknown]>([
    ['the share ends', (owner, friend) => owner.share(emptyShareScope(), friend)],
    ['they are blocked', (owner, { source }) => owner.act({ op: 'connection', action: 'block', source })],
    [
      'the workout is made private',
      (owner, _friend, recordId) =>
        owner.act({ op: 'recording_visibility', recordId, visibility: 'private', expectedRevision: 0 }),
    ],
    [
      'the workout is removed',
      ({ token }, _friend, recordId) =>
        running.call('record_removal.php', { target: { kind: 'record', recordId } }, token),
    ],
  ])('leave the notifications of whoever loses sight of them when %s', async (_how, takeBack) => {
    const { owner, friend, recordId, target } = await friends()
    const { commentRef } = await friend.act({ op: 'comment', target, body: 'Slow today?' })
    await owner.act({ op: 'comment', target: { recordId }, body: 'My knee hurts', parentRef: commentRef })
    expect(await notificationsOf(friend)).toContain('social_reply')
    // Read after the reply has arrived, so that a higher marker can only come from taking access
    // back.
    const { marker } = friend.workspace.versions()
    await takeBack(owner, friend, recordId)
    expect(await notificationsOf(friend)).not.toContain('social_reply')
    // Their device fetches the snapshot anew.
    expect(friend.workspace.versions().marker).toBeGreaterThan(marker)
  })

  it('are not offered for one’s own workout, and not taken', async () => {
    const { owner, target } = await friends()
    expect(await feedOf(owner)).toEqual([])
    await expect(owner.act({ op: 'react', ...target, nice: true })).rejects.toThrow('workouts of others')
  })

  it('go with a workout that is merged into its import, one kudos for each person, and come back with it', async () => {
    const [owner, first, second] = [await person(), await person(), await person()]
    for (const friend of [first, second]) await owner.grant(friend, historyOf('running'))
    // Only the first friend comments, and commenting needs the owner to follow back. The second
    // gives kudos alone and can do so without that.
    await owner.follow(first)
    const workspace = running.service.workspace(running.service.accounts.idOf(owner.handle) ?? 0)
    // Both recordings share start and length, which lets the preview offer one as a candidate for
    // the other.
    const twin = { startedAt: new Date(now.getTime() - 3_600_000).toISOString(), seconds: 600 }
    const sourceInstanceId = recordActivity(workspace, twin)
    const targetInstanceId = recordActivity(workspace, { ...twin, imported: true })
    const targetOf = (id: number) => ({ source: owner.source, occurrenceRef: String(recordOfInstance(id)) })
    const [own, imported] = [targetOf(sourceInstanceId), targetOf(targetInstanceId)]
    await first.act({ op: 'comment', target: own, body: 'Fast!' })
    for (const friend of [first, second]) await friend.act({ op: 'react', ...own, nice: true })
    // The second friend has now given kudos to both recordings. That makes three kudos from two
    // people, and the merged workout has to count 2.
    await second.act({ op: 'react', ...imported, nice: true })

    // Reduces the kudos notifications to the distinct recordings they open. A notification without
    // an id would leave false in the list and fail the comparison.
    const kudosLeadTo = async () => {
      const { deliveryIntents } = (await running.call('companion.php', undefined, owner.token)).body
        .data as CompanionSnapshot
      const kudos = deliveryIntents.filter(({ kind }) => kind === 'social_reaction')
      return [...new Set(kudos.map(({ destination }) => 'id' in destination && destination.id))]
    }
    // The merge is made with the token from a preview taken just before it, as the app would do
    // after showing the candidates.
    const previewToken = mergePreview(workspace, sourceInstanceId).candidates[0]?.previewToken ?? ''
    mergeRecordings(workspace, { sourceInstanceId, targetInstanceId, previewToken, route: 'none' })
    const seen = async (target: typeof own) => (await first.read('session', { op: 'session', ...target })).item
    expect(await seen(imported)).toMatchObject({ commentCount: 1, nice: { count: 2, mine: true } })
    // What was sent before names the recording that is gone.
    expect(await seen(own)).toMatchObject({ occurrenceRef: imported.occurrenceRef })
    expect(await kudosLeadTo()).toEqual([imported.occurrenceRef])

    // The latest change to the imported record is the merge, so removing that activity undoes it.
    // Afterwards the comment and both kudos are on the owner's recording again, and links made
    // with either reference lead there.
    const [activityId = 0] = workspace.latestIds(changesByRecord, [recordOfInstance(targetInstanceId)])
    removeRecord(workspace, { target: { kind: 'activity', activityId } })
    for (const target of [own, imported])
      expect(await seen(target)).toMatchObject({
        occurrenceRef: own.occurrenceRef,
        commentCount: 1,
        nice: { count: 2, mine: true },
      })
  })

  it('need the owner to follow whoever comments, and tell nothing to someone who lost access', async () => {
    const { owner, friend, recordId, target } = await friends()
    const { commentRef } = await friend.act({ op: 'comment', target, body: 'Fast!' })
    // Unfollowing stops new comments, although the friend can still see the run. Ending the share
    // two lines later is the separate step that takes sight away, after which the owner's reply
    // must not reach the friend.
    await owner.act({ op: 'connection', action: 'unfollow', source: friend.source })
    await expect(friend.act({ op: 'comment', target, body: 'Again' })).rejects.toThrow('Only people whom the owner')
    await owner.share(emptyShareScope(), friend)
    await owner.act({ op: 'comment', target: { recordId }, body: 'My knee hurts', parentRef: commentRef })
    expect(await notificationsOf(friend)).not.toContain('social_reply')
  })
})

it('tells of a finished workout only those who may see it', async () => {
  const { owner, friend } = await friends()
  // This replaces the share of runs, so the run made by friends() drops out. The feed can then be
  // empty after the private workout, and whatever appears later comes from a finished one.
  await owner.grant(friend, historyOf('strength'))
  const outsider = await person()
  await outsider.follow(owner)
  async function finish(visibility: string) {
    // Each step gets its own request id and is checked for an error at once, so a failure shows
    // where it happens. The session id is declared below, but before the first call. The version
    // from each answer has to be passed to the next step: start, update, finish.
    const send = async (command: object) => {
      const request = { requestId: randomUUID(), sessionId, ...command }
      const { body } = await running.call('workout-session.php', request, owner.token)
      expect(body.error).toBeUndefined()
      return body.data as WorkoutSession
    }
    const sessionId = randomUUID()
    const source = { kind: 'exercises', title: 'Legs', exercises: [{ exerciseCode: 'back_squat' }] }
    const { version, exercises } = await send({ action: 'start', source })
    const values = [
      { fieldCode: 'repetitions', value: 5 },
      { fieldCode: 'weight', value: 60 },
    ]
    const sets = [{ key: randomUUID(), values, completedAt: now.toISOString() }]
    const done = exercises.map((one) => ({ ...one, sets }))
    const updated = await send({
      action: 'update',
      expectedVersion: version,
      exercises: done,
      status: 'active',
      rest: null,
    })
    await send({ action: 'finish', expectedVersion: updated.version, visibility })
  }
  // The three visibilities widen the circle step by step: private tells nobody, inherit tells the
  // friend through the share, and public also reaches the outsider who merely follows.
  expect(await toldOf(() => finish('private'))).toEqual([])
  expect(await feedOf(friend)).toEqual([])
  expect(await toldOf(() => finish('inherit'))).toEqual([friend.handle])
  expect(await notificationsOf(friend)).toContain('social_activity')
  expect(await toldOf(() => finish('public'))).toEqual([friend.handle, outsider.handle].sort())
})

it('tells those who see a workout also when a correction or a removal is undone', async () => {
  const { owner, friend, recordId } = await friends()
  const call = (file: string, body: object) => running.call(file, body, owner.token)
  const changes = {
    // The correction comes first because undoing it leaves the record in place for the removal. In
    // the other order the test would depend on the undone removal.
    correct: () => call('session-edit.php', { recordId, mutationId: randomUUID(), edit: { durationSeconds: 1500 } }),
    remove: () => call('record_removal.php', { target: { kind: 'record', recordId } }),
  }
  for (const change of Object.values(changes)) {
    expect(await toldOf(change)).toEqual([friend.handle])
    // Has to be looked up after the change, since undoing means removing the latest activity of
    // this record.
    const [activityId] = owner.workspace.latestIds(changesByRecord, [recordId])
    const undo = () => call('record_removal.php', { target: { kind: 'activity', activityId } })
    expect(await toldOf(undo)).toEqual([friend.handle])
  }
})

it('offers a routine as it was published, and replaces a copy only when asked to', async () => {
  const [owner, reader] = [await person(), await person()]
  const content = { title: 'First', exercises: [{ exerciseCode: 'push_up', prescription: {} }] }
  const routineId = importRoutine(owner.workspace, content, null)
  // Publishing checks two counters: the version of the routine and the revision of its
  // publication, which is one behind. The first call expects 1 and 0, the second 2 and 1.
  const publish = (version: number) =>
    owner.act({
      op: 'publish_routine',
      routineId,
      expectedRoutineVersion: version,
      expectedRevision: version - 1,
      audience: 'public',
      recipientProfileRefs: [],
    })
  const { publicationRef = '' } = await publish(1)
  // Saved but not published, so the import below still has to bring the title First.
  saveRoutine(owner.workspace, { ...content, routineId, title: 'Second' })
  const copy = await reader.act({ op: 'import_routine', publicationRef, expectedRevision: 1 })
  expect(savedRoutines(reader.workspace)).toMatchObject([{ title: 'First', source: { publisherHandle: owner.handle } }])

  await publish(2)
  // The reader already has a copy, so an import that does not name it is refused. Naming the copy
  // and its version allows the replacement, and would protect changes that the reader had made in
  // between.
  const again = { op: 'import_routine', publicationRef, expectedRevision: 2 } as const
  await expect(reader.act(again)).rejects.toThrow('Sharing settings changed.')
  await reader.act({ ...again, localRoutineId: copy.routineId, expectedLocalVersion: copy.routineVersion })
  const { publication } = await reader.read('routine', { op: 'routine', publicationRef })
  expect([publication.url, publication.publisher.url].map(routeOf)).toEqual([
    `/social/routine/${publicationRef}`,
    `/social/profile/${owner.handle}`,
  ])
  // Two imports by one reader count as one. The copy was replaced in place, which raised its local
  // version to 2.
  expect(publication).toMatchObject({ importCount: 1, importedRevision: 2, localVersion: 2 })
  await owner.act({ op: 'withdraw_routine', routineId, expectedRevision: 2 })
  await expect(reader.read('routine', { op: 'routine', publicationRef })).rejects.toThrow('not available')
  // Withdrawing closes the publication to readers, but the copy they imported stays theirs.
  expect(savedRoutines(reader.workspace)).toMatchObject([{ title: 'Second' }])
})

describe('Mara', () => {
  let token: string
  // A fresh service keeps the people of the tests above out of these lists. The clock is not
  // reset, so it starts at the time those tests have reached.
  beforeAll(async () => {
    await running.close()
    running = await TestService.start({ now: () => now })
    token = await running.signIn()
  })

  async function read(request: object): Promise<Record<string, unknown>> {
    return (await running.call('social.php', { kind: 'read', request }, token)).body.data as Record<string, unknown>
  }

  /** The whole list, read in pages of three, which has to be the list in one page. */
  async function paged<Item>(request: SocialReadRequest, list: string): Promise<Item[]> {
    const items: Item[] = []
    let cursor: unknown
    // The first request has no cursor, and each later one continues from the page before, until an
    // answer brings no cursor. Twelve comments take four pages of three.
    do {
      const page = await read({ ...request, limit: 3, cursor })
      items.push(...(page[list] as Item[]))
      cursor = page['nextCursor']
    } while (cursor)
    // One page holds at most 25 here, so a longer list is compared only in its first 25. This
    // finds entries that paging repeats, skips or reorders.
    expect(items.slice(0, 25)).toEqual((await read({ ...request, limit: 25 }))[list])
    return items
  }

  it('has a circle, a feed, a long thread, routines and an invitation', async () => {
    const people = await paged<SocialPerson>({ op: 'following' }, 'people')
    expect(people.map(({ profile }) => profile.handle)).toEqual(['emil', 'jonas', 'lena', 'priya', 'tomas'])
    const feed = await paged<SharedSession>({ op: 'feed' }, 'items')
    expect(new Set(feed.map(({ person }) => person.handle)).size).toBe(5)
    const [target] = feed
      .filter(({ commentCount }) => commentCount > 10)
      .map(({ source, occurrenceRef }) => ({ source, occurrenceRef }))
    // Stops with a clear reason if no session has more than ten comments, and lets the compiler
    // treat the target as present below.
    if (!target) throw new Error('There is no long thread')
    // Without a limit in the request the thread still does not fit on one page, which the cursor
    // proves.
    expect(await read({ op: 'comments', target })).toMatchObject({ canComment: true, nextCursor: expect.any(String) })
    expect(await paged({ op: 'comments', target }, 'comments')).toHaveLength(12)
    expect(await paged({ op: 'kudos_people', target }, 'people')).toHaveLength(4)
    expect(await paged({ op: 'routines' }, 'routines')).toMatchObject([{ isOwner: true }, { isOwner: false }])
    expect(await paged({ op: 'inbox', pendingOnly: true }, 'invitations')).toMatchObject([{ canAccept: true }])
  })

  it('still has a feed a month later', async () => {
    // Moves 31 days on from wherever the clock stands. The snapshot is fetched under the new date
    // before the feed is read, and all five people must still appear in it.
    now = new Date(now.getTime() + 31 * 86_400_000)
    await running.call('companion.php', undefined, token)
    const feed = await paged<SharedSession>({ op: 'feed' }, 'items')
    expect(new Set(feed.map(({ person }) => person.handle)).size).toBe(5)
  })
})
