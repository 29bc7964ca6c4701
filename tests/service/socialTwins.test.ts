/*
 * Checks what followers and strangers see of a workout that is held as several recordings, such as
 * the person's own and the watch's. The tests share one service with a fixed clock, but each makes
 * new people, so earlier recordings don't reach their feeds. Recordings are written straight into
 * the owner's workspace, while visibility and reading go through the service as the owner or the
 * reader. Where an own and an imported recording cover the same workout, friends get it once,
 * under the own id, and not at all once either is private. Sharing or following comes before the
 * first recording in each test.
 */
import { afterAll, beforeAll, describe, expect, it } from 'vitest'
import { emptyShareScope } from '@/contract/social/shareScope'
import type { CompanionSnapshot } from '@/contract/sync/snapshot'
import { exerciseOf, ownSession } from '../../service/connections/importedRecords'
import { RecordImport } from '../../service/connections/recordImport'
import { renewed } from '../../service/connections/storedConnections'
import { recordOfInstance, trainings } from '../../service/movement/trainings'
import { watchWorkouts } from '../../service/social/followers'
import type { Workspace } from '../../service/storage/workspace'
import { changesByRecord } from '../../service/timeline/changes'
import { editSession } from '../../service/workouts/recordedEdits'
import { recordActivity } from '../support/recordedActivities'
import { historyOf, SocialTester } from '../support/socialPeople'
import { TestService } from '../support/testService'

const now = new Date('2026-03-11T15:00:00Z')
let running: TestService
beforeAll(async () => {
  running = await TestService.start({ now: () => now })
})
afterAll(() => running.close())

let made = 0
const person = () => SocialTester.withProfile(running, `runner${++made}`)
/**
 * Names a single exercise code and no category. Of the pair that `recordBoth` makes, it names only
 * the own `easy_run`; the imported one has the code `running_session`.
 */
const onlyEasyRuns = {
  ...emptyShareScope(),
  movement: { history: true, targets: false, categoryCodes: [], exerciseCodes: ['easy_run'] },
}

/** One run, or workout, as the app and the watch know it; the followers hear of each. */
function recordBoth({ workspace }: SocialTester, exerciseCode = 'easy_run') {
  // The two runs differ slightly: 1800 s and 5000 m for the own one, 1860 s and 5100 m for the
  // imported one, so a total shows which was counted. For another code both hold the same squats,
  // and only the length of the recording differs.
  const record = (imported: boolean) => {
    // Taken before the activity is recorded and called after it, so that the new workout lies
    // between the two. Each recording has its own pair of calls, which gives followers two
    // occasions to hear of one workout.
    const tellFollowers = watchWorkouts(workspace)
    const [code, seconds, distance] = imported ? ['running_session', 1860, 5100] : [exerciseCode, 1800, 5000]
    const exercise = exerciseCode === 'easy_run' ? exerciseOf(code, [{ duration: seconds, distance }]) : strength
    const startedAt = new Date(now.getTime() - 3_600_000).toISOString()
    const instanceId = recordActivity(workspace, { startedAt, seconds, exercise, imported })
    tellFollowers(() => undefined)
    return recordOfInstance(instanceId)
  }
  const strength = exerciseOf('back_squat', [{ duration: 1800, weight: 60, repetitions: 5 }])
  return { own: record(false), imported: record(true) }
}

/**
 * Reads the same sharing in three ways that have to agree. Missing days or people count as 0, so
 * an owner who shows nothing gives zeros and no error. It suits a reader who follows one person,
 * as `people[0]` isn't looked up by source.
 */
async function seenBy(friend: SocialTester, { source }: SocialTester) {
  const { items } = await friend.read('feed', { op: 'feed' })
  const { days } = await friend.read('activity', { op: 'activity', source, domain: 'movement' })
  const { people } = await friend.read('people', { op: 'following' })
  return {
    feed: items.map(({ occurrenceRef }) => Number(occurrenceRef)),
    metres: days.at(-1)?.distanceMeters ?? 0,
    recordings: people[0]?.summary?.movement.recordings ?? 0,
  }
}

async function notificationsOf({ token }: SocialTester) {
  const { data } = (await running.call('companion.php', undefined, token)).body
  return (data as CompanionSnapshot).deliveryIntents.filter(({ kind }) => kind === 'social_activity').length
}

const importInto = (workspace: Workspace) =>
  new RecordImport(workspace, renewed(workspace, { service: 'garmin', transport: 'health_connect' }, ['exercise']))

/** The same run, as a source has it that can take it back. */
function importRun(workspace: Workspace): number {
  const startedAt = new Date(now.getTime() - 3_600_000).toISOString()
  const exercises = [exerciseOf('running_session', [{ duration: 1830, distance: 5050 }])]
  const run = ownSession(workspace, { startedAt, title: 'Run', minutes: 31, exercises })
  importInto(workspace).take('exercise run', run, startedAt, 'watch')
  // The highest id in the list is taken to be the run just imported, which holds while new records
  // get higher ids. An empty list gives 0.
  return trainings.list(workspace, { newestFirst: true }).reduce((latest, { id }) => Math.max(latest, id), 0)
}

const hide = (owner: SocialTester, recordId: number) =>
  owner.act({ op: 'recording_visibility', recordId, visibility: 'private', expectedRevision: 0 })

it.each(['easy_run', 'back_squat'])(
  'shows friends one %s of two recordings, and none once either is private',
  async (code) => {
    for (const hidden of ['own', 'imported'] as const) {
      const [owner, friend] = [await person(), await person()]
      await owner.grant(friend, historyOf('running', 'strength'))
      const records = recordBoth(owner, code)
      // The friend gets the own 5000 m, neither the watch's 5100 nor the sum of 10100. Squats have
      // no distance, so their total is 0.
      const metres = code === 'easy_run' ? 5000 : 0
      expect(await seenBy(friend, owner)).toEqual({ feed: [records.own], metres, recordings: 1 })
      expect(await notificationsOf(friend)).toBe(1)
      for (const id of Object.values(records)) {
        const session = { op: 'session', source: owner.source, occurrenceRef: String(id) } as const
        expect((await friend.read('session', session)).item.occurrenceRef).toBe(String(records.own))
      }

      await hide(owner, records[hidden])
      expect(await seenBy(friend, owner)).toEqual({ feed: [], metres: 0, recordings: 0 })
      expect(await notificationsOf(friend)).toBe(0)
      // Privacy holds for the pair: the recording that wasn't touched reads as private to its
      // owner too.
      const other = hidden === 'own' ? records.imported : records.own
      const visibility = { op: 'recording_visibility', subject: { recordId: other } } as const
      expect(await owner.read('recording_visibility', visibility)).toMatchObject({ visibility: 'private' })
      // Removing the private recording leaves the other one by itself, and that must not bring it
      // into view.
      const target = { kind: 'record', recordId: records[hidden] }
      await running.call('record_removal.php', { target }, owner.token)
      expect((await seenBy(friend, owner)).feed).toEqual([])
    }
  },
)

it.each<[string, (workspace: Workspace, recordId: number) => void]>([
  [
    'its source deletes it',
    (workspace) => importInto(workspace).remove({ category: 'exercise', externalRecordId: 'run' }),
  ],
  [
    'it is moved to another day',
    (workspace, recordId) =>
      editSession(workspace, { recordId, edit: { occurredAt: { date: '2026-03-10', time: '07:00' } } }),
  ],
])('shows friends nothing of a session with a private recording when %s', async (_, change) => {
  const [owner, friend] = [await person(), await person()]
  await owner.grant(friend, historyOf('running'))
  recordBoth(owner)
  const imported = importRun(owner.workspace)
  await hide(owner, imported)
  change(owner.workspace, imported)
  expect((await seenBy(friend, owner)).feed).toEqual([])
})

describe('of two runs that a watch has recorded as one', () => {
  // The distance is 170 m for each minute, and the start is in UTC. The first run lasts from 07:00
  // to 07:21 and the second from 07:30 to 07:50; the watch's, from 07:00 to 07:50, spans both and
  // the pause between them.
  const run = ({ workspace }: SocialTester, time: string, minutes: number, imported = false) => {
    const exercise = exerciseOf('running_session', [{ duration: minutes * 60, distance: minutes * 170 }])
    const startedAt = `2026-03-11T${time}:00Z`
    return recordOfInstance(recordActivity(workspace, { startedAt, seconds: minutes * 60, exercise, imported }))
  }
  const first = (owner: SocialTester) => run(owner, '07:00', 21)
  const second = (owner: SocialTester) => run(owner, '07:30', 20)
  const both = (owner: SocialTester) => run(owner, '07:00', 50, true)
  const toAnotherDay = ({ workspace }: SocialTester, recordId: number) =>
    editSession(workspace, { recordId, edit: { occurredAt: { date: '2026-03-10', time: '07:00' } } })

  it.each<[string, (owner: SocialTester) => Promise<unknown>]>([
    [
      'the watch told of them first, in private',
      async (owner) => {
        await hide(owner, both(owner))
        return [first(owner), second(owner)]
      },
    ],
    [
      'what the watch tells is made private later',
      async (owner) => {
        const recordings = [first, second, both].map((record) => record(owner))
        await hide(owner, recordings[2] ?? 0)
      },
    ],
    [
      'the private one is moved to another day, and the watch stands for the other',
      async (owner) => {
        // The first run is hidden before the watch's recording arrives. Moving it away afterwards
        // leaves the second run and the watch's on the day, and neither may show, although neither
        // was made private itself.
        const hidden = first(owner)
        await hide(owner, hidden)
        second(owner)
        both(owner)
        toAnotherDay(owner, hidden)
      },
    ],
  ])('shows friends none when %s', async (_, happens) => {
    const [owner, friend] = [await person(), await person()]
    await owner.grant(friend, historyOf('running'))
    await happens(owner)
    expect((await seenBy(friend, owner)).feed).toEqual([])
  })

  it('shows strangers only what was made public', async () => {
    const [owner, stranger] = [await person(), await person()]
    await stranger.follow(owner)
    const publish = (recordId: number) =>
      owner.act({ op: 'recording_visibility', recordId, visibility: 'public', expectedRevision: 0 })
    const takenBack = first(owner)
    await publish(takenBack)
    // Removal by activity needs the id of the change behind the record, not the record's own id.
    const [activityId] = owner.workspace.latestIds(changesByRecord, [takenBack])
    await running.call('record_removal.php', { target: { kind: 'activity', activityId } }, owner.token)
    const recordId = both(owner)
    expect((await seenBy(stranger, owner)).feed).toEqual([])

    await publish(recordId)
    // This run isn't made public, and at first it leaves the feed as it is. Moving it to another
    // time on the same day is enough to take the public run out of view.
    const elsewhere = run(owner, '10:00', 50)
    expect((await seenBy(stranger, owner)).feed).toEqual([recordId])
    editSession(owner.workspace, { recordId: elsewhere, edit: { occurredAt: { date: '2026-03-11', time: '08:00' } } })
    expect((await seenBy(stranger, owner)).feed).toEqual([])
  })
})

it('shows a session by the recording that counts, also where another one was made public', async () => {
  const [owner, friend] = [await person(), await person()]
  await owner.grant(friend, onlyEasyRuns)
  const { own } = recordBoth(owner)
  expect((await seenBy(friend, owner)).feed).toEqual([own])

  const [runner, stranger] = [await person(), await person()]
  await stranger.follow(runner)
  const records = recordBoth(runner)
  // Only the watch's recording is made public, yet the feed names the own one: publishing decides
  // whether the session shows, not which recording stands for it.
  await runner.act({
    op: 'recording_visibility',
    recordId: records.imported,
    visibility: 'public',
    expectedRevision: 0,
  })
  expect((await seenBy(stranger, runner)).feed).toEqual([records.own])
})

it('takes back with a share what told of it', async () => {
  const [owner, friend] = [await person(), await person()]
  await owner.grant(friend, historyOf('running', 'cycling'))
  recordBoth(owner)
  const invitation = async (reader: SocialTester) => {
    const { invitations } = await reader.read('inbox', { op: 'inbox' })
    return invitations.map(({ state, scope }) => [state, ...scope.movement.categoryCodes])
  }
  // Narrows the first grant: cycling goes, while the invitation stays accepted and the run's
  // notification remains, since running is still shared.
  await owner.share(historyOf('running'), friend)
  expect(await invitation(friend)).toEqual([['accepted', 'running']])
  expect(await notificationsOf(friend)).toBe(1)
  await owner.share(emptyShareScope(), friend)
  for (const reader of [owner, friend]) expect((await invitation(reader))[0]?.[0]).toBe('revoked')
  expect(await notificationsOf(friend)).toBe(0)
})
