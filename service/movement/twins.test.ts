/*
 * Records sessions as if from the app, a watch or a ring and checks which of them count once twins
 * are set aside. Each test gets a fresh service with a fixed clock, and `record` puts
 * single-exercise sessions on one day through `recordSession`. The first test compares
 * `withoutTwins` with a table of cases and holds the indexed count of `sessionsWith` against it.
 * The others check that summaries built on these rules don't change when devices add their own
 * recordings, and that counts of old sessions stay right.
 */
import { afterEach, beforeEach, expect, it } from 'vitest'
import { sessionDomains } from '@/contract/records/timelineEntity'
import { sum } from '@/foundation/numbers/statistics'
import { recentSessions, weeklyProgress } from '../assistant/trainingEvidence'
import { exerciseOf } from '../connections/importedRecords'
import { demoSources } from '../demo/demoSources'
import { demoPeople } from '../demo/people'
import { enduranceHistory } from '../endurance/enduranceActivities'
import { enduranceProgress } from '../endurance/enduranceProgress'
import { Service } from '../service'
import { companionSnapshot } from '../snapshot/companionSnapshot'
import { Workspace } from '../storage/workspace'
import { weekReview } from '../week/weekReview'
import { recordSession } from '../workouts/recordSession'
import { exerciseEvidence } from './exerciseEvidence'
import { mindfulnessProgress } from './mindfulnessProgress'
import { movementProgress } from './movementProgress'
import { trainings, trainingsByExercise } from './trainings'
import { sessionsWith, withoutTwins } from './twins'

let service: Service
let workspace: Workspace
beforeEach(() => {
  // The clock stands still on Wednesday 13 March, and `record` dates sessions to Friday 8 March.
  // They are past, and inside the four weeks that the progress reads ask for.
  service = new Service({ database: ':memory:', now: () => new Date('2024-03-13T12:00:00Z') })
  const person = demoPeople[0] ?? expect.fail('There is nobody to train.')
  // With UTC as the person's time zone, the day of a session is the one written in its timestamp,
  // wherever the tests run.
  workspace = service.workspace(service.accounts.create({ ...person, timezone: 'UTC' }))
})
afterEach(() => service.close())

/**
 * The minutes may be 0 for a session whose length is unknown. The values are the fields of the
 * single entry that `record` makes, and without them the recording only says that the exercise
 * took place.
 */
type Told = readonly [
  source: 'app' | 'watch' | 'ring',
  time: string,
  minutes: number,
  exercise: string,
  values?: object,
]

/**
 * The source becomes the title, so that an expected text such as "watch 31" shows which recording
 * was chosen. Without a source, as for the app, a session is the person's own, and two of those
 * are never twins.
 */
function record([source, time, minutes, exerciseCode, values = {}]: Told): number {
  const exercises = [exerciseOf(exerciseCode, [{ ...values }])]
  const session = { startedAt: `2024-03-08T${time}:00Z`, title: source, durationSeconds: minutes * 60, exercises }
  return recordSession(workspace, session, { source: source === 'app' ? null : demoSources[source] })
}

const km = (distance: number) => ({ distance: distance * 1000 })
const set = { weight: 60, repetitions: 5 }
/**
 * What the devices call a strength workout here. The cases need `kindOf` to give it the same kind
 * as the squat and the bench press.
 */
const strength = 'hiit'

// Each case starts with the titles and minutes that must be left. The run given up early: 20
// minutes are less than three quarters of 60, so the watch counts although the app's recording is
// the person's own. The way home: the two share one minute, less than half of 30, so both count.
// Strength training: 50 is less than three quarters of 70 too, but only the app tells what was
// done, so the watch is out before lengths are compared. Sets of unknown length take their 70
// minutes from the watch.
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
  ['app 10', 'a practice', ['app', '07:00', 10, 'box_breathing'], ['ring', '07:00', 11, 'meditation_session']],
])('counts %s of %s', (counted, _, ...told) => {
  for (const one of told) record(one)
  const shown = withoutTwins(trainings.list(workspace)).map(({ body }) => body.data)
  expect(shown.map(({ title, durationMinutes }) => `${title} ${durationMinutes}`).join(', ')).toBe(counted)
  // `sessionsWith` reads the index and sees one exercise code at a time. It has to agree with the
  // full rule applied to the recordings of that code alone, not to the whole list.
  for (const [, , , code] of told) {
    const recorded = trainings.list(workspace, { where: [trainingsByExercise.is(code)] })
    expect(sessionsWith(workspace, code), code).toBe(withoutTwins(recorded).length)
  }
})

it('counts a run, a workout and a practice once in every sum, and lists all recordings', () => {
  const own: Told[] = [
    ['app', '07:00', 30, 'tempo_run', km(5)],
    ['app', '17:00', 50, 'back_squat', set],
    ['app', '21:00', 10, 'box_breathing'],
  ]
  for (const one of own) record(one)
  const counts = () => {
    const { workspace: read } = companionSnapshot(workspace, undefined)
    const running = enduranceProgress(workspace, 'running', 4).progress
    const movement = movementProgress(workspace, { weeks: 4, includeRecords: true })
    // Running is narrowed to `tempo_run` in the exercise history, as that counts by exact code:
    // the devices' `running_session` is another exercise there, though a twin elsewhere.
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
  // Taken before the devices add anything, as the measure for the comparison below.
  const alone = counts()
  record(['watch', '07:00', 30, 'running_session', km(5.1)])
  record(['ring', '07:01', 28, 'running_session', km(4.9)])
  record(['watch', '17:01', 55, strength])
  record(['ring', '21:00', 11, 'meditation_session'])
  expect(counts()).toEqual(alone)
  // Three of the person's own and four from devices: twins are left out of sums, not deleted.
  expect(trainings.list(workspace)).toHaveLength(7)
  expect(enduranceHistory(workspace, 'running', {}).items.map(({ title, isLeftOut }) => [title, isLeftOut])).toEqual([
    ['ring', true],
    ['watch', true],
    ['app', undefined],
  ])
})

it('counts the sessions of an exercise once, however old they are', () => {
  record(['app', '07:00', 30, 'running_session', km(5)])
  record(['watch', '07:00', 30, 'running_session', km(5.1)])
  record(['ring', '07:01', 28, 'running_session', km(4.9)])
  // Hours from the morning's three recordings, so it is a second session of the run.
  record(['watch', '12:00', 30, 'running_session', km(6)])
  record(['app', '17:00', 50, 'back_squat', set])
  // The same squats again, on purpose: neither is imported, so they stay two.
  record(['app', '17:00', 50, 'back_squat', set])
  for (const now of ['2024-03-13', '2034-03-13']) {
    // The same database and account read with another clock. Ten years later the counts must still
    // be 2 and 2, which a count over recent weeks would miss.
    const read = new Workspace(workspace.database, workspace.account, new Date(now))
    const { exerciseHistory } = companionSnapshot(read, undefined).workspace ?? {}
    const sessions = (code: string) => exerciseHistory?.find((entry) => entry.code === code)?.sessions
    expect([sessions('running_session'), sessions('back_squat')], now).toEqual([2, 2])
  }
})
