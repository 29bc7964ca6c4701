/*
 * Gives one owner a set of workouts, meals, targets and a routine, and relates six other people to
 * that owner in different ways. Each person then sends the listed social reads, and the answers
 * are searched as text for numbers and words that occur in one piece of data only. Further tests
 * cover counts, refusals, commands, photos and routes. All of them share the people, workouts and
 * references that the setup fills in, and its steps depend on their order.
 */
import sharp from 'sharp'
import { afterAll, beforeAll, describe, expect, it } from 'vitest'
import { ActivityDetailsSchema } from '@/contract/endurance/activityDetail'
import { ActivityTargetRuleSchema } from '@/contract/records/activityTargets'
import { ScopeMode } from '@/contract/social/scopeMode'
import { emptyShareScope, type ShareScope } from '@/contract/social/shareScope'
import { ActivityShareView, type ReactionKind, type SocialSource } from '@/contract/social/social'
import type { SocialReadRequest } from '@/contract/social/socialReadRequest'
import type { SocialCommandDraft } from '@/features/social/host/socialCommandDraft'
import { haversineMetres } from '@/foundation/training/routeGeometry'
import { cookedMeal } from '../../service/demo/demoDishes'
import { demoMeals } from '../../service/demo/demoMeals'
import { exercise } from '../../service/demo/demoSessions'
import { saveActivitySeries } from '../../service/endurance/activity/activitySeries'
import { activityTargetKind } from '../../service/movement/activityRules'
import { instanceIdOf } from '../../service/movement/trainings'
import { meals } from '../../service/nutrition/meals'
import { importRoutine } from '../../service/routines/savedRoutines'
import { historyOf, SocialTester } from '../support/socialPeople'
import { pngHeader } from '../support/pngHeader'
import { TestService } from '../support/testService'

/**
 * Narrow is granted running only, stranger nothing, and invited holds an invitation that stays
 * open. Revoked and blocked are first given everything and lose it at the end of the setup, so
 * that what they did and learnt before exists.
 */
const roles = ['owner', 'trusted', 'narrow', 'stranger', 'invited', 'revoked', 'blocked'] as const
type Role = (typeof roles)[number]

const whole = (...categoryCodes: string[]) => ({ history: true, targets: true, categoryCodes, exerciseCodes: [] })
const everything: ShareScope = {
  nutrition: { history: true, targets: true },
  movement: whole('running', 'strength', 'calisthenics', 'cycling'),
  mindfulness: whole('breathwork'),
}
/** Two kilometres northwards. */
const track = Array.from({ length: 101 }, (_, step) => ({ latitude: 47.1 + step * 0.00018, longitude: 8.123 }))

let running: TestService
/**
 * Empty until the setup has run, which is why the tests look people and workouts up inside
 * functions.
 */
const people = {} as Record<Role, SocialTester>
const workouts = {} as Record<'ride' | 'run' | 'mixed' | 'lifting' | 'hidden' | 'breathing' | 'old', number>
const refs = { profile: '', connection: '', invitation: '', publication: '', routine: 0, comments: [] as string[] }

beforeAll(async () => {
  // The clock stands still, so whatever is recorded without a date falls on the same day.
  running = await TestService.start({ now: () => new Date('2026-03-11T15:00:00Z') })
  for (const role of roles) people[role] = await SocialTester.withProfile(running, role)
  const { owner, trusted, narrow, invited, revoked, blocked } = people
  const { source, workspace } = owner
  const sets = (weight: number) => [{ weight, repetitions: 5 }]
  // Odd values such as 7002.5 and 151.25 serve as markers that can be found in the text of an
  // answer. The exercise has a name because the instance id for the route is looked up with it
  // below.
  const run = { ...exercise(1, 'easy_run', [{ distance: 7002.5, duration: 2400, average_heart_rate: 151.25 }]) }
  // The order of these names matters: comments are collected in the same order, and a test finds
  // the one about lifting by its position.
  Object.assign(workouts, {
    ride: owner.train(exercise(1, 'road_ride', [{ distance: 7001.5, duration: 1200 }])),
    run: owner.train({ ...run, description: 'Own words' }),
    mixed: owner.train(exercise(1, 'bench_press', sets(73.25)), exercise(2, 'easy_run', [{ distance: 7003.5 }])),
    lifting: owner.train(exercise(1, 'back_squat', sets(74.25))),
    hidden: owner.train(exercise(1, 'easy_run', [{ distance: 7005.5, duration: 2400 }])),
    old: owner.trainDaysAgo(30, exercise(1, 'road_ride', [{ distance: 7006.5, duration: 1200 }])),
    breathing: owner.train(exercise(1, 'box_breathing', [], { practice_duration: 16.25 })),
  })
  // One sample every 10 seconds for 101 places, with the longitude 8.123 as the marker by which a
  // shown route is recognised.
  const samples = track.map((place, step) => ({ ...place, elapsedMilliseconds: step * 10_000 }))
  saveActivitySeries(workspace, instanceIdOf(workouts.run, run), ActivityDetailsSchema.parse({ samples }))
  meals.add(workspace, workspace.now, cookedMeal(demoMeals.chili, 'en'))
  const rule = ActivityTargetRuleSchema.parse({
    period: 'week',
    evidence: { measure: 'sessions', exercises: [{ exerciseCode: 'easy_run' }] },
    threshold: { operator: 'minimum', value: 3 },
  })
  workspace.add(activityTargetKind, workspace.now, { label: 'Thrice a week', rule })

  // Shared with no particular person, and so the reason why even a stranger sees the ride.
  await owner.share(historyOf('cycling'))
  await owner.act({ op: 'route_sharing', shareRoutes: true, expectedRevision: 2 })
  await owner.grant(narrow, historyOf('running'))
  // Revoked and blocked get the same full access as trusted, so any difference found later comes
  // from what is withdrawn below.
  for (const person of [trusted, revoked, blocked]) await owner.grant(person, everything)
  for (const person of [trusted, revoked, blocked]) await owner.follow(person)
  refs.invitation = await owner.invite(invited, everything)
  await invited.follow(owner)

  // A different reaction for each of these workouts, so that its kind alone shows which workout an
  // answer gives away. The others are sent without a kind.
  const cheers: Record<string, ReactionKind> = { ride: 'bike', run: 'runner', lifting: 'muscle', hidden: 'sparkles' }
  for (const [name, id] of Object.entries(workouts)) {
    // The old ride gets no comment, so from there on the comments are one position behind the
    // workouts. Lifting comes before it and is at index 3 in both.
    if (name === 'old') continue
    const target = { source, occurrenceRef: String(id) }
    refs.comments.push((await trusted.act({ op: 'comment', target, body: `About ${name}` })).commentRef ?? '')
    await trusted.act({ op: 'react', ...target, nice: true, kind: cheers[name] })
  }
  const ride = { source, occurrenceRef: String(workouts.ride) }
  // Has to happen before the block below. It leaves a comment and a reaction on a ride that others
  // can see, which must then vanish for them as well.
  await blocked.act({ op: 'comment', target: ride, body: 'Rude words' })
  await blocked.act({ op: 'react', ...ride, nice: true, kind: 'trophy' })

  const profileRefOf = async (person: SocialTester) => (await person.settings()).profile?.profileRef ?? ''
  refs.routine = importRoutine(
    workspace,
    { title: 'For two', exercises: [{ exerciseCode: 'push_up', prescription: {} }] },
    null,
  )
  // The blocked person is named as a recipient too, so the later block has to outweigh having been
  // chosen.
  const { publicationRef = '' } = await owner.act({
    op: 'publish_routine',
    routineId: refs.routine,
    expectedRoutineVersion: 1,
    expectedRevision: 0,
    audience: 'private',
    recipientProfileRefs: [await profileRefOf(trusted), await profileRefOf(blocked)],
  })
  refs.publication = publicationRef
  refs.profile = await profileRefOf(owner)
  // The reference under which trusted knows the connection. The other people use it as well, to
  // show that knowing it is not enough.
  refs.connection = (await trusted.read('profile', { op: 'profile', source })).person.connectionRef ?? ''

  // Made private only now, because trusted had to see the run in order to comment on it and react
  // to it.
  await owner.act({ op: 'recording_visibility', recordId: workouts.hidden, visibility: 'private', expectedRevision: 0 })
  // An empty scope takes back what revoked was granted, while their following of the owner is left
  // as it is.
  await owner.share(emptyShareScope(), revoked)
  await owner.act({ op: 'connection', action: 'block', source: blocked.source })
})
afterAll(() => running.close())

/** Every read there is, with every reference that leads to the owner's data, however the reader came by it. */
function everyRead(): SocialReadRequest[] {
  // The same owner, addressed by their usual source, by profile and by connection.
  const sources: SocialSource[] = [
    people.owner.source,
    { profileRef: refs.profile },
    { connectionRef: refs.connection },
  ]
  // Readers also pass a preview scope that claims everything, which must not widen what they get.
  const views = sources.map((source) => ({ source, scopeMode: ScopeMode.Available, previewScope: everything }))
  const { source } = people.owner
  const recordIds = Object.values(workouts)
  // References to a single exercise within a workout are tried too. The last one names an exercise
  // that the lifting workout does not contain.
  const occurrenceRefs = [...recordIds.map(String), `${workouts.mixed}-0-bench_press`, `${workouts.lifting}-0-easy_run`]
  const shared = occurrenceRefs.map((occurrenceRef) => ({ source, occurrenceRef }))
  // Each workout is also addressed by its bare record id, without saying whose it is.
  const targets = [...shared, ...recordIds.map((recordId) => ({ recordId }))]
  const invitation = { invitationRef: refs.invitation }
  // The mapped type demands an entry for each kind of read, so a newly added one does not compile
  // until it is listed here and thereby tested.
  const reads: { [Op in SocialReadRequest['op']]: Omit<Extract<SocialReadRequest, { op: Op }>, 'op'>[] } = {
    feed: [{}],
    settings: [{}],
    catalogue: [{}],
    inbox: [{}],
    following: [{}, { query: 'owner' }],
    followers: [{}],
    discover: [{}],
    people_search: [{ query: 'owner' }],
    resolve: [{ handleOrUrl: '@owner' }],
    profile: views,
    nutrition: views,
    activity: views.flatMap((view) => [
      { ...view, domain: 'mindfulness', view: 'sessions' },
      ...Object.values(ActivityShareView).map((part) => ({ ...view, domain: 'movement' as const, view: part })),
      { ...view, domain: 'movement', view: 'exercise_detail', occurrenceRef: `${workouts.mixed}-0-bench_press` },
    ]),
    follow_options: [{ source }, { source, ...invitation, invitationToken: 'guessed' }],
    invitation: [invitation, { ...invitation, token: 'guessed' }],
    session: shared,
    comments: [
      ...targets.map((target) => ({ target })),
      ...refs.comments.map((parentRef) => ({ target: { source, occurrenceRef: String(workouts.ride) }, parentRef })),
    ],
    kudos_people: [...targets, ...refs.comments.map((commentRef) => ({ commentRef }))].map((target) => ({ target })),
    kudos_summaries: [{ recordIds }],
    recording_visibility: recordIds.map((recordId) => ({ subject: { recordId } })),
    routines: [{}, { publisherHandle: 'owner' }],
    routine: [{ publicationRef: refs.publication }],
    routine_publication: [{ routineId: refs.routine }],
  }
  return Object.entries(reads).flatMap(([op, all]) => all.map((fields) => ({ op, ...fields }) as SocialReadRequest))
}

/**
 * Includes the owner. Someone who is blocked loses even what is public.
 */
const anyone = roles.filter((role) => role !== 'blocked')
/** What gives each piece of the owner's data away in an answer, and who may see it. */
const pieces: Record<string, [traces: string[], seenBy: readonly Role[]]> = {
  'the profile': [['"handle":"owner"'], anyone],
  'a public ride': [['7001.5', 'About ride', '"bike"'], anyone],
  'a run': [
    ['7002.5', 'About run', '"runner"', '8.123]'],
    ['owner', 'trusted', 'narrow'],
  ],
  'the run in a mixed workout': [
    ['7003.5', 'About mixed'],
    ['owner', 'trusted', 'narrow'],
  ],
  'the rest of that workout': [
    ['73.25', '-bench_press'],
    ['owner', 'trusted'],
  ],
  lifting: [
    ['74.25', 'About lifting', '"muscle"'],
    ['owner', 'trusted'],
  ],
  breathing: [
    ['16.25', 'About breathing'],
    ['owner', 'trusted'],
  ],
  'a run made private': [['7005.5', 'About hidden', '"sparkles"'], ['owner']],
  'a ride of more than 30 days ago': [['7006.5'], ['owner']],
  'daily totals': [
    ['"coverageProbability"', '"recordedDays":1'],
    ['owner', 'trusted'],
  ],
  'a target': [['Thrice a week'], ['owner', 'trusted']],
  'a routine for chosen people': [['For two'], ['owner', 'trusted']],
  'what only the owner is told': [['"kind":"recording_visibility"', '"routineVersion"', '"summaries":[{'], ['owner']],
  'an invitation': [['"state":"pending"'], ['owner', 'invited']],
  'what a blocked person left': [['Rude words', '"trophy"'], []],
  'titles, notes, the pulse and meals': [['Own title', 'Own notes', 'Own words', '151.25', 'Chili'], []],
}

describe('what a person sees of another', () => {
  it.each(roles)('as %s, through every read', async (role) => {
    const answers = await Promise.all(everyRead().map((request) => people[role].ask(request)))
    // A read may succeed or be refused as not found. Any other status would mean that the request
    // itself failed, and its answer would then wrongly seem to hide everything.
    expect(answers.filter(({ status }) => status !== 200 && status !== 404)).toEqual([])
    const text = JSON.stringify(answers)
    // Owners get their list of people without themselves, and so without the summary of their own week.
    const isDue = (trace: string) => role !== 'owner' || !trace.includes('recordedDays')
    for (const [name, [traces, seenBy]] of Object.entries(pieces)) {
      const found = traces.filter((trace) => text.includes(trace))
      // Works in both directions: those who may see a piece must find all its traces, the others
      // none. Narrow has to find 7003.5 from the mixed workout, but neither 73.25 nor its bench
      // press.
      expect(found, name).toEqual(seenBy.includes(role) ? traces.filter(isDue) : [])
    }
  })

  // Trusted sees the ride, the run, both exercises of the mixed workout and the lifting, which
  // makes 5. Narrow sees the ride and the two runs, and the others only the ride. The private run
  // and the old ride count for none of them.
  it.each([
    ['trusted', 5],
    ['narrow', 3],
    ['invited', 1],
    ['revoked', 1],
  ] as const)('counts for %s only what they see', async (role, recordings) => {
    const { source } = people.owner
    const { days } = await people[role].read('activity', { op: 'activity', source, domain: 'movement' })
    expect(days.at(-1)?.exerciseCount).toBe(recordings)
    const following = await people[role].read('people', { op: 'following' })
    // The summary in the list of followed people has to agree with the activity page, or the
    // difference would tell of something hidden.
    expect(following.people[0]?.summary?.movement.recordings).toBe(recordings)
    const ride = await people[role].read('session', { op: 'session', source, occurrenceRef: String(workouts.ride) })
    // Both trusted and blocked commented on the ride and reacted to it, but only what trusted left
    // is counted.
    expect(ride.item).toMatchObject({ commentCount: 1, nice: { count: 1 } })
  })

  it('is the same refusal for what is hidden as for what does not exist', async () => {
    const session = (occurrenceRef: string, handle = 'owner') => ({
      op: 'session' as const,
      source: { handle },
      occurrenceRef,
    })
    // The answer for an id that no workout has is the measure. Comparing whole answers means that
    // neither status nor wording may hint at a hidden workout.
    const nothing = await people.narrow.ask(session('999999'))
    for (const ref of [workouts.hidden, workouts.lifting, `${workouts.mixed}-0-bench_press`]) {
      expect(await people.narrow.ask(session(String(ref)))).toEqual(nothing)
    }
    // The run is visible to narrow, but is asked for here under narrow's own name, so a reference
    // must not work with the wrong person.
    expect(await people.narrow.ask(session(String(workouts.run), 'narrow'))).toEqual(nothing)
    expect(await people.blocked.ask(session(String(workouts.ride)))).toEqual(nothing)
  })

  it.each(['narrow', 'stranger', 'invited', 'revoked', 'blocked'] as const)(
    'is all that %s can touch',
    async (role) => {
      const target = { source: people.owner.source, occurrenceRef: String(workouts.lifting) }
      // Finds the comment about lifting by the position of the workout, which works because the
      // skipped old ride comes later in the list.
      const commentRef = refs.comments[Object.keys(workouts).indexOf('lifting')] ?? ''
      // Most of these aim at the lifting workout, which none of these people may see. The first
      // comment is on the public ride instead: they can read it, but it was written by trusted and
      // is not theirs to delete.
      const commands: SocialCommandDraft[] = [
        { op: 'react', ...target, nice: true },
        { op: 'comment', target, body: 'Hello' },
        { op: 'comment', target: { recordId: workouts.lifting }, body: 'Hello' },
        { op: 'edit_comment', commentRef, body: 'Hello' },
        { op: 'react_comment', commentRef, nice: true },
        { op: 'report_comment', commentRef },
        { op: 'delete_comment', commentRef },
        { op: 'delete_comment', commentRef: refs.comments[0] ?? '' },
        { op: 'recording_visibility', recordId: workouts.lifting, visibility: 'public', expectedRevision: 0 },
        { op: 'import_routine', publicationRef: refs.publication, expectedRevision: 1 },
        { op: 'withdraw_routine', routineId: refs.routine, expectedRevision: 1 },
      ]
      // The invitation is meant for invited, who could accept it and would then no longer fit the
      // other tests.
      if (role !== 'invited') commands.push({ op: 'invitation', action: 'accept', invitationRef: refs.invitation })
      // Sent one after another, and each must fail with the same words, whatever the reason for
      // the refusal.
      for (const command of commands) await expect(people[role].act(command)).rejects.toThrow('This is not available.')
    },
  )

  // The default is looked up at each call, when the setup has already filled in the owner.
  const savePhoto = (change: object, { token } = people.owner) => running.call('social-photo.php', change, token)
  // Read as the stranger, so the address is one that somebody without any grant is given.
  const photoAddress = async ({ source } = people.owner) =>
    (await people.stranger.read('profile', { op: 'profile', source })).person.profile.avatarUrl ?? ''

  it.each(['jpeg', 'png', 'webp'] as const)(
    'of a photo in %s is the picture, not where it was taken',
    async (format) => {
      // Noise gives the picture detail in each pixel, so that the comparison below would notice
      // lossy compression.
      const noise = { type: 'gaussian', mean: 128, sigma: 60 } as const
      const photo = await sharp({ create: { width: 64, height: 48, channels: 3, background: 'teal', noise } })
        .withMetadata({ orientation: 6 })
        .withExifMerge({ IFD0: { ImageDescription: 'At home' }, IFD3: { GPSLatitude: '47/1 6/1 0/1' } })
        .toFormat(format, { progressive: true })
        .toBuffer()
      await savePhoto({ imageBase64: photo.toString('base64') })
      const shown = Buffer.from(await (await fetch(await photoAddress())).arrayBuffer())
      // The first value proves that the uploaded file did contain the description, without which
      // its absence from the shown one would mean nothing.
      expect([photo.includes('At home'), shown.includes('At home')]).toEqual([true, false])
      // Compares decoded pixels, so the metadata has to go without the picture being compressed
      // anew.
      expect((await sharp(shown).raw().toBuffer()).equals(await sharp(photo).raw().toBuffer())).toBe(true)
      // The rotation is the one piece of metadata that stays, and only in a JPEG; PNG and WebP are
      // served without it.
      expect((await sharp(shown).metadata()).orientation).toBe(format === 'jpeg' ? 6 : undefined)
    },
  )

  it('of a photo needs no token, and ends with a new photo, a block, its removal or the profile', async () => {
    // A separate person, because the last ending switches the profile off and the other tests
    // still need the owner's.
    const owner = await SocialTester.withProfile(running, 'pictured')
    const photo = { imageBase64: pngHeader().toString('base64') }
    // Each ending gets a new photo and address first. Saving the same picture again must also end
    // the old address, so an address cannot follow from the content alone. Switching off the
    // profile comes last, as each round reads the address from it.
    const endings = [
      () => savePhoto(photo, owner),
      () => owner.act({ op: 'connection', action: 'block', source: people.blocked.source }),
      () => savePhoto({ remove: true }, owner),
      () => owner.act({ op: 'profile', handle: 'pictured', displayName: 'P', enabled: false, expectedRevision: 1 }),
    ]
    for (const end of endings) {
      await savePhoto(photo, owner)
      const address = await photoAddress(owner)
      expect((await fetch(address)).status).toBe(200)
      await end()
      expect((await fetch(address)).status).toBe(404)
    }
    for (const guess of ['', 'null', refs.profile])
      expect((await fetch(`${running.address}/api/social-photo.php?key=${guess}`)).status).toBe(404)
  })

  it('of a route leaves out 250 m at both ends', async () => {
    const request = { op: 'session', source: people.owner.source, occurrenceRef: String(workouts.run) } as const
    const route = (await people.narrow.read('session', request)).item.exercises[0]?.activity?.route ?? []
    // The shortest distance from each end of the track to what is left of the route. An empty
    // route gives Infinity and fails the upper limit below, so a missing route does not pass as a
    // well-hidden one.
    const gaps = [track[0], track[100]].map((end) =>
      Math.min(...route.map(([latitude, longitude]) => (end ? haversineMetres(end, { latitude, longitude }) : 0))),
    )
    // The places lie about 20 metres apart. Twelve steps make some 240 metres, which is too near,
    // so the first one shown should be the thirteenth, at about 260.
    for (const gap of gaps) expect(gap).toSatisfy((metres: number) => metres >= 250 && metres < 300)
    // Turns route sharing off for the rest of the file. The search for traces above expects to
    // find the route and so has to run before this.
    await people.owner.act({ op: 'route_sharing', shareRoutes: false, expectedRevision: 4 })
    expect((await people.narrow.read('session', request)).item.exercises[0]?.activity?.route).toBeNull()
  })
})
