/*
 * Checks that a session recorded by several sources is counted once, in the session list and in
 * the sums built on it. Most cases store recordings of one morning through record, then compare
 * listSessions, which holds what counts, with trainings.list, which also holds the duplicates.
 * Others remove, move, correct or replace a recording and check that the choice between the
 * sources still holds. Each test starts with an empty in-memory service whose clock stands still,
 * and the order in which recordings are stored is part of many cases.
 */
import { randomUUID } from 'node:crypto'
import fc from 'fast-check'
import { afterEach, beforeEach, expect, it } from 'vitest'
import { sessionDomains } from '@/contract/records/timelineEntity'
import { sum } from '@/foundation/numbers/statistics'
import { recentSessions, weeklyProgress } from '../assistant/trainingEvidence'
import { addCustomExercise } from '../catalogue/customExercises'
import { exerciseOf } from '../connections/importedRecords'
import { demoSources } from '../demo/demoSources'
import { demoPeople } from '../demo/people'
import { mergePreview } from '../endurance/activity/mergeCandidates'
import { enduranceHistory } from '../endurance/enduranceActivities'
import { enduranceProgress } from '../endurance/enduranceProgress'
import { removeRecord } from '../records/recordRemoval'
import { correctRecord } from '../records/records'
import { Service } from '../service'
import { companionSnapshot } from '../snapshot/companionSnapshot'
import { Workspace } from '../storage/workspace'
import { changesByRecord } from '../timeline/changes'
import { weekReview } from '../week/weekReview'
import { recordSession } from '../workouts/recordSession'
import { exerciseEvidence } from './exerciseEvidence'
import { mindfulnessProgress } from './mindfulnessProgress'
import { movementProgress } from './movementProgress'
import { listSessions } from './sessions'
import { instanceIdOf, trainings } from './trainings'

let service: Service
let workspace: Workspace
beforeEach(() => {
  // The clock stands on a Wednesday, so 8 March, the day that record uses, lies in the week
  // before, and the four weeks that the progress reads ask for include it.
  service = new Service({ database: ':memory:', now: () => new Date('2024-03-13T12:00:00Z') })
  workspace = newWorkspace()
})
afterEach(() => service.close())

/**
 * A random username keeps repeated calls apart, as the property test creates many accounts in one
 * service. UTC makes the times in the tests the person's local times too, which decides the day
 * and week that a session falls in.
 */
function newWorkspace(): Workspace {
  const [person] = demoPeople
  if (!person) throw new Error('There is nobody to train.')
  const account = { ...person, username: randomUUID(), email: null, password: null, timezone: 'UTC' }
  return service.workspace(service.accounts.create(account))
}

/**
 * One recording in short form. The time is a UTC clock time on 8 March 2024, and values are the
 * fields of the exercise's single entry.
 */
type Told = readonly [
  source: 'app' | 'watch' | 'ring',
  time: string,
  minutes: number,
  exercise: string,
  values?: object,
]

/**
 * Stores one recording and returns its id. The source doubles as the title, so that a test can
 * tell from a listed session whose recording was chosen. The app stands for the person's own entry
 * and is stored with a null source. Without kcal the exercise has no activeEnergy at all, rather
 * than one of zero.
 */
function record([source, time, minutes, exerciseCode, values = {}]: Told, kcal?: number): number {
  const exercise = exerciseOf(exerciseCode, [{ ...values }])
  const exercises = [{ ...exercise, ...(kcal && { activeEnergy: { value: kcal } }) }]
  const session = { startedAt: `2024-03-08T${time}:00Z`, title: source, durationSeconds: minutes * 60, exercises }
  return recordSession(workspace, session, { source: source === 'app' ? null : demoSources[source] })
}

const km = (distance: number) => ({ distance: distance * 1000 })
/**
 * The set tells no duration, so the length of such a session comes from the minutes given to
 * record alone.
 */
const set = { weight: 60, repetitions: 5 }
/**
 * The devices' gym recordings use this code while the app's name the lifts, so the two can't be
 * matched by equal exercise codes.
 */
const strength = 'hiit'

// The first text lists what must be left, as title and minutes, the earlier start first; the
// recordings follow in the order in which they are stored. How much of the time is covered decides
// between one long recording and several short ones: two runs of 20 minutes stand in for the
// watch's 50, whereas 10 + 5 + 10 minutes of notes give way to its 60. Overlap alone isn't enough:
// a run that starts in the last minute of another counts beside it, and so does a run within a
// ride.
it.each<[counted: string, name: string, ...Told[]]>([
  ['app 30', 'a run', ['app', '07:00', 30, 'easy_run', km(5)], ['watch', '07:01', 31, 'running_session', km(5.2)]],
  [
    'app 30',
    'a run from three sources',
    ['ring', '07:02', 27, 'running_session'],
    ['watch', '07:01', 31, 'running_session', km(5.2)],
    ['app', '07:00', 30, 'running_session', km(5)],
  ],
  [
    'app 20, app 20',
    'two runs that the watch has recorded as one',
    ['app', '07:00', 20, 'easy_run', km(4)],
    ['watch', '07:00', 50, 'running_session', km(8)],
    ['app', '07:30', 20, 'easy_run', km(4)],
  ],
  [
    'app 20, app 20',
    'two runs and the hour between them, which the watch has recorded as one',
    ['watch', '07:00', 100, 'running_session', km(8.2)],
    ['app', '07:00', 20, 'easy_run', km(4)],
    ['app', '08:20', 20, 'easy_run', km(4)],
  ],
  [
    'watch 60',
    'a run of which the warm-up, some strides and the cool-down were noted too',
    ['app', '07:00', 10, 'easy_run', km(1.5)],
    ['app', '07:45', 5, 'easy_run', km(1)],
    ['app', '07:50', 10, 'easy_run', km(1.5)],
    ['watch', '07:00', 60, 'running_session', km(11)],
  ],
  [
    'watch 31',
    'a run that two devices recorded, one of them without its distance',
    ['ring', '07:00', 33, 'running_session'],
    ['watch', '07:01', 31, 'running_session', km(5.2)],
  ],
  [
    'watch 60',
    'a run that the phone gave up early',
    ['app', '07:00', 20, 'running_session', km(4)],
    ['watch', '07:00', 60, 'running_session', km(12)],
  ],
  [
    'app 60',
    'a run that the watch has cut in two',
    ['app', '07:00', 60, 'running_session', km(12)],
    ['watch', '07:00', 25, 'running_session', km(5)],
    ['watch', '07:30', 30, 'running_session', km(6)],
  ],
  [
    'watch 30, app 30',
    'a run and the way home',
    ['watch', '07:00', 30, 'running_session', km(6)],
    ['app', '07:29', 30, 'running_session', km(5)],
  ],
  [
    'app 60, watch 15',
    'a ride and a run in it',
    ['app', '07:00', 60, 'road_ride', km(20)],
    ['watch', '07:20', 15, 'running_session', km(2)],
  ],
  ['app 90', 'a hike', ['app', '07:00', 90, 'hiking', km(6)], ['watch', '07:10', 80, 'walking_session', km(6)]],
  ['app 50', 'strength training', ['watch', '07:00', 70, strength], ['app', '07:05', 50, 'back_squat', set]],
  ['app 70', 'sets of unknown length', ['watch', '07:00', 70, strength], ['app', '07:05', 0, 'back_squat', set]],
  [
    'app 20, app 20',
    'two exercises that were noted apart',
    ['app', '07:00', 20, 'back_squat', set],
    ['app', '07:00', 20, 'bench_press', set],
    ['watch', '07:00', 45, strength],
  ],
  [
    'app 90, watch 30',
    'climbing, and strength training in between',
    ['app', '07:00', 90, 'bouldering', { boulder_grade: 12 }],
    ['watch', '07:30', 30, 'back_squat', set],
  ],
  ['app 110', 'climbing', ['app', '07:00', 110, 'climbing'], ['watch', '07:05', 110, 'climbing']],
  [
    'app 45',
    'a run after which the watch was left running',
    ['app', '07:00', 45, 'running_session', km(8)],
    ['watch', '07:00', 170, 'running_session', km(8.4)],
  ],
  [
    'watch 240',
    'a hike of which the ring has noticed a part',
    ['ring', '08:00', 14, 'walking_session', km(1.1)],
    ['watch', '07:00', 240, 'hiking'],
  ],
  [
    'app 90',
    'bouldering that the watch calls something else',
    ['watch', '07:03', 92, strength],
    ['app', '07:00', 90, 'bouldering', { boulder_grade: 12 }],
  ],
  [
    'watch 25, app 90',
    'climbing and the ride to it',
    ['app', '07:30', 90, 'bouldering', { boulder_grade: 12 }],
    ['watch', '07:00', 25, 'cycling_session', km(8)],
  ],
  ['app 10', 'a practice', ['app', '07:00', 10, 'box_breathing'], ['ring', '07:00', 11, 'meditation_session']],
])('counts %s of %s', (counted, _, ...told) => {
  // One at a time, as they would arrive: a later recording has to be able to take the place of one
  // that already counts.
  for (const one of told) record(one)
  const shown = listSessions(workspace).map(({ body }) => body.data)
  expect(shown.map(({ title, durationMinutes }) => `${title} ${durationMinutes}`).join(', ')).toBe(counted)
})

it('counts a run, a workout and a practice once in every sum, and lists all recordings', () => {
  const own: Told[] = [
    ['app', '07:00', 30, 'tempo_run', km(5)],
    ['app', '17:00', 50, 'back_squat', set],
    ['app', '21:00', 10, 'box_breathing'],
  ]
  for (const one of own) record(one)
  // Reads every sum afresh on each call, so the same function serves before and after the devices'
  // recordings arrive. A read that adds up sessions in a new way belongs in here too.
  const counts = () => {
    const { workspace: read } = companionSnapshot(workspace, undefined)
    const running = enduranceProgress(workspace, 'running', 4).progress
    const movement = movementProgress(workspace, { weeks: 4, includeRecords: true })
    return {
      month: read?.movement.summary,
      energy: read?.current?.energy?.history?.map(({ active }) => active?.value),
      load: read?.current?.trainingStatus?.statuses.map(({ recent, activity }) => [recent, activity]),
      runs: read?.exerciseHistory?.filter(({ code }) => code === 'tempo_run'),
      metres: running.totals?.recordedDistanceMeters,
      sessions: sum(movement.activity?.weeks.map(({ sessions }) => sessions) ?? []),
      records: movement.records?.records,
      squats: exerciseEvidence(workspace, 'back_squat').occurrences.length,
      practices: sum(mindfulnessProgress(workspace, 4).activity.days.map(({ sessions }) => sessions)),
      week: weekReview(workspace)?.activities.map(({ minutes }) => minutes?.value),
      assistant: sessionDomains.map((domain) => [
        recentSessions(workspace, domain).data,
        weeklyProgress(workspace, domain).data,
      ]),
    }
  }
  // Has to be taken before the devices' recordings are stored, as it is the measure for what
  // follows.
  const alone = counts()
  record(['watch', '07:00', 30, 'running_session', km(5.1)])
  record(['ring', '07:01', 28, 'running_session', km(4.9)])
  record(['watch', '17:01', 55, strength])
  record(['ring', '21:00', 11, 'meditation_session'])
  // The devices differ slightly in length and distance, such as 5.1 and 4.9 km against 5, so a sum
  // that took a device's figure instead of the person's would show here as well as one that
  // counted twice.
  expect(counts()).toEqual(alone)
  // Nothing is deleted: the three own sessions and the four duplicates are all still stored.
  expect(trainings.list(workspace)).toHaveLength(7)
  // The history runs from the latest start to the earliest and marks the duplicates; the run that
  // counts has no mark, rather than a false one.
  expect(enduranceHistory(workspace, 'running', {}).items.map(({ title, isLeftOut }) => [title, isLeftOut])).toEqual([
    ['ring', true],
    ['watch', true],
    ['app', undefined],
  ])
})

// The ring saw 14 of 240 minutes, so its 62 kcal would pass for the energy of the whole hike. The
// watch saw 238 of them, so its 1170 fill the gap, while the session keeps the id of the person's
// own recording.
it('takes over what only a device has measured, but not from one that has a part of the session', () => {
  const energy = () => listSessions(workspace).map(({ id, body }) => [id, body.data.energyKcal])
  const hike = record(['app', '07:00', 240, 'hiking', km(14)])
  record(['ring', '08:00', 14, 'walking_session', km(1.1)], 62)
  expect(energy()).toEqual([[hike, null]])
  record(['watch', '07:01', 238, 'hiking', km(14.1)], 1170)
  expect(energy()).toEqual([[hike, 1170]])
})

it('counts what was measured rather than what a tick has written down, and neither in two weeks', () => {
  const exercises = [exerciseOf('running_session', [{ duration: 3600, distance: 10_000 }])]
  // Begins on Sunday at 23:30 and lasts until 00:30 by its exercise's duration, while the watch
  // starts on Monday at 00:00. The two overlap across the boundary between two weeks.
  recordSession(workspace, { startedAt: '2024-03-10T23:30:00Z', title: 'ticked', exercises, asPlanned: true })
  const measured = [exerciseOf('running_session', [{ duration: 2400, distance: 6200 }])]
  const watched = { startedAt: '2024-03-11T00:00:00Z', title: 'watch', exercises: measured }
  recordSession(workspace, watched, { source: demoSources.watch })
  const { weeks } = enduranceProgress(workspace, 'running', 4).progress
  // The last entry is the current week, with the 6200 metres measured. The week before must be
  // null: 10,000 there would mean that the ticked run was still counted in the week it began.
  expect(weeks.map(({ recordedDistanceMeters }) => recordedDistanceMeters)).toEqual([null, null, null, 6200])
})

// A mix of both: the session and its title stay the ticked one's, but the 45 planned minutes give
// way to the 60 measured ones, and the energy comes from the watch.
it('counts the sets that were ticked, for as long as the watch has measured', () => {
  const exercises = [exerciseOf('back_squat', [set])]
  const startedAt = '2024-03-08T07:00:00Z'
  recordSession(workspace, { startedAt, title: 'ticked', durationSeconds: 2700, exercises, asPlanned: true })
  record(['watch', '07:00', 60, strength], 400)
  const sessions = listSessions(workspace).map(({ body: { data } }) => [
    data.title,
    data.durationMinutes,
    data.energyKcal,
  ])
  expect(sessions).toEqual([['ticked', 60, 400]])
})

it('keeps a removed run away when a watch has recorded it together with the next one', () => {
  const [first, second] = ['07:00', '07:30'].map((time) => record(['app', time, 20, 'easy_run', km(4)]))
  // The default only satisfies the type, since an element taken from an array may be undefined.
  const remove = (recordId = 0) => removeRecord(workspace, { target: { kind: 'record', recordId } })
  remove(first)
  // Covers the removed run and the one still there. It must neither bring back the first nor take
  // the place of the second.
  record(['watch', '07:00', 50, 'running_session', km(8)])
  expect(listSessions(workspace).map(({ id }) => id)).toEqual([second])
  remove(second)
  // Now both runs that this recording spans are removed, so nothing of it may be listed.
  record(['ring', '07:01', 48, 'running_session', km(8)])
  expect(listSessions(workspace)).toEqual([])
})

it('keeps a removed run away after another one was moved there by mistake, and back', () => {
  record(['watch', '07:00', 20, 'running_session', km(4)])
  const whole = record(['ring', '07:00', 50, 'running_session', km(9)])
  // Takes the shorter watch recording of the same run away with it; the last line would otherwise
  // list that one too.
  removeRecord(workspace, { target: { kind: 'record', recordId: whole } })
  const another = record(['watch', '17:00', 45, 'running_session', km(8)])
  // The correction returns the id of the change it made. Removing that activity undoes the move
  // and leaves the recording itself in place.
  const activityId = correctRecord(workspace, another, dataOf(another), { movedTo: '2024-03-08T07:00:00.000Z' })
  removeRecord(workspace, { target: { kind: 'activity', activityId } })
  // Reads all recordings rather than only those that count, so a removed one that had come back as
  // a duplicate would be seen as well.
  expect(trainings.list(workspace).map(({ id }) => id)).toEqual([another])
})

// Tries random sets of notes beside a watch and a ring that both recorded the whole run, stored in
// random order.
it('counts each minute of a run once, whatever the person has noted of it, and in whichever order that arrives', () => {
  // Turns minutes after midnight into a clock time: 420 gives 07:00. The longest run ends at 520,
  // or 08:40, well within the day.
  const time = (minutes: number) => new Date(minutes * 60_000).toISOString().slice(11, 16)
  const run = (source: Told[0], start: number, end: number): Told => {
    const exercise = source === 'app' ? 'easy_run' : 'running_session'
    // Six minutes to the kilometre throughout, so the distances of the pieces agree with that of
    // the whole. The ring tells no distance, which makes it the poorer of the two whole
    // recordings.
    return [source, time(420 + start), end - start, exercise, source === 'ring' ? {} : km((end - start) / 6)]
  }
  const recordings = fc
    .record({ minutes: fc.integer({ min: 30, max: 100 }), cuts: fc.uniqueArray(fc.nat(19), { maxLength: 5 }) })
    .chain(({ minutes, cuts }) => {
      // Cuts are nineteenths of the run: with 38 minutes, the cuts 0, 5 and 19 fall at 0, 10 and
      // 38. As a run has at least 30 minutes, different cuts lie more than a minute and a half
      // apart, so rounding never makes a piece of no length.
      const times = cuts.sort((one, other) => one - other).map((cut) => Math.round((minutes * cut) / 19))
      // Neighbouring cuts bound a piece, here 0 to 10 and 10 to 38. Fewer than two cuts leave no
      // notes at all.
      const noted = times.slice(1).map((end, index) => run('app', times[index] ?? 0, end))
      // The first shuffle may drop pieces, which leaves gaps between the notes; the second keeps
      // every recording and changes only the order.
      return fc.record({
        minutes: fc.constant(minutes),
        told: fc.shuffledSubarray(noted).chain((some) => {
          const all = [...some, run('watch', 0, minutes), run('ring', 0, minutes)]
          return fc.shuffledSubarray(all, { minLength: all.length })
        }),
      })
    })
  fc.assert(
    fc.property(recordings, ({ minutes, told }) => {
      // beforeEach runs once for the whole property, so each example needs a workspace of its own,
      // or the runs of earlier ones would be counted too.
      workspace = newWorkspace()
      for (const one of told) record(one)
      const counted = sum(listSessions(workspace).map(({ body }) => body.data.durationMinutes ?? 0))
      // Notes that cover most of the run may stand for it, and the minutes between them are then
      // lost: 20 + 20 of 50 would be 0.8. Below 0.7 the whole recording should have been chosen.
      expect(counted).toBeGreaterThanOrEqual(0.7 * minutes)
      // More than the whole would mean that some minutes were counted twice.
      expect(counted).toBeLessThanOrEqual(minutes)
    }),
    { seed: 7, numRuns: 100 },
  )
})

it('removes with a run what was noted of it, and brings all of it back', () => {
  const watch = record(['watch', '07:00', 60, 'running_session', km(11)])
  for (const time of ['07:00', '07:50']) record(['app', time, 10, 'easy_run', km(1.5)])
  const listed = () => [listSessions(workspace), trainings.list(workspace)].map(({ length }) => length)
  // One session counts, the watch's, as the notes cover only 20 of its 60 minutes; all three
  // recordings are stored.
  expect(listed()).toEqual([1, 3])
  removeRecord(workspace, { target: { kind: 'record', recordId: watch } })
  expect(listed()).toEqual([0, 0])
  // The removal is itself a change to the record, and removing that change undoes it. The default
  // is there for the type alone.
  const [activityId = 0] = workspace.latestIds(changesByRecord, [watch])
  removeRecord(workspace, { target: { kind: 'activity', activityId } })
  expect(listed()).toEqual([1, 3])
})

it('offers to merge a run with what a watch has of it, not with what it has of two', () => {
  const candidates = (recordId: number) => mergePreview(workspace, instanceIdOf(recordId, { number: 1 })).candidates
  const first = record(['app', '07:00', 30, 'easy_run', km(6)])
  record(['watch', '07:00', 50, 'running_session', km(9.5)])
  // So far the watch's 50 minutes overlap with a single run of 30, so it can be merged with that.
  expect(candidates(first)).toHaveLength(1)
  record(['app', '07:32', 18, 'easy_run', km(3.5)])
  // With the second run from 07:32 to 07:50 the watch's recording spans both, and merging it into
  // the first would give that one the distance of two.
  expect(candidates(first)).toEqual([])
})

/**
 * Fails the test at once where the recording is gone, so that callers needn't deal with undefined.
 */
const dataOf = (recordId: number) =>
  trainings.find(workspace, recordId)?.body.data ?? expect.fail('There is no such recording.')

// Both cards belong to one run, so the correction has to win whether or not it was made on the one
// that counts.
it.each(['app', 'watch'] as const)('counts a distance as it was corrected, on the card of the %s', (corrected) => {
  const cards = {
    app: record(['app', '07:00', 50, 'long_run_session', km(9.07)]),
    watch: record(['watch', '07:00', 51, 'running_session', km(9)]),
  }
  const data = dataOf(cards[corrected])
  // Replaces all entries by one that holds just the distance; the length of the session stays in
  // the data around it.
  const exercises = data.details.exercises.map((exercise) => ({
    ...exercise,
    entries: [{ values: [{ fieldCode: 'distance', value: 10_500 }] }],
  }))
  correctRecord(workspace, cards[corrected], { ...data, details: { ...data.details, exercises } })
  // Arrives after the correction, with a distance of its own that must not displace the corrected
  // one.
  record(['ring', '07:02', 49, 'running_session', km(9.2)])
  // Exactly 10,500 also rules out that the other card's 9 km or so were added.
  expect(enduranceProgress(workspace, 'running', 4).progress.totals?.recordedDistanceMeters).toBe(10_500)
})

it('counts a session once when whatever is stored of a recording is replaced', () => {
  const own = record(['app', '07:00', 30, 'running_session', km(5)])
  const imported = record(['watch', '07:00', 30, 'running_session', km(5)])
  const body = { data: { ...dataOf(imported), title: 'Renamed by its source' }, source: demoSources.watch }
  // Writes the stored body directly instead of recording a new session. The id stays the same, and
  // the replaced recording must still be known as a duplicate of the person's own.
  workspace.save(trainings.kind, imported, body)
  expect(listSessions(workspace).map(({ id }) => id)).toEqual([own])
})

it('knows the sport of an exercise of the person’s own', () => {
  // The category is all that tells that this is a run: the code is new, and neither recording has
  // a distance.
  const loop = { name: 'Canal loop', description: '', categoryCode: 'running', schemaCode: 'timed_activity' }
  record(['app', '07:00', 60, addCustomExercise(workspace, { ...loop, entryKind: 'observation' })])
  record(['watch', '07:20', 35, 'running_session'])
  expect(listSessions(workspace)).toHaveLength(1)
})

// The first three are one run and the one at noon is another, which makes two. The squats were
// noted twice by the same source with the same start and length, and both count.
it('counts the sessions of an exercise once, however old they are', () => {
  record(['app', '07:00', 30, 'running_session', km(5)])
  record(['watch', '07:00', 30, 'running_session', km(5.1)])
  record(['ring', '07:01', 28, 'running_session', km(4.9)])
  record(['watch', '12:00', 30, 'running_session', km(6)])
  record(['app', '17:00', 50, 'back_squat', set])
  record(['app', '17:00', 50, 'back_squat', set])
  for (const now of ['2024-03-13', '2034-03-13']) {
    // The same stored data read under another clock. Ten years on, the sessions are far outside
    // any recent weeks, and the counts must not change.
    const read = new Workspace(workspace.database, workspace.account, new Date(now))
    const { exerciseHistory } = companionSnapshot(read, undefined).workspace ?? {}
    const sessions = (code: string) => exerciseHistory?.find((entry) => entry.code === code)?.sessions
    expect([sessions('running_session'), sessions('back_squat')], now).toEqual([2, 2])
  }
})
