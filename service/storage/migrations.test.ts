/*
 * Brings files of older versions up to date and checks what has become of their records. Such
 * files come about in two ways: from the SQL of the first version, or by letting today's code
 * write a file and then turning it back through a raw connection. Turning back means restoring the
 * older shape and usually lowering `user_version`, so that the next open runs the later migrations
 * again. The first tests share one running service on a migrated file; the others make files of
 * their own, and close them before they change them from outside.
 */
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import Sqlite from 'libsql'
import { afterAll, beforeAll, expect, it } from 'vitest'
import { CompanionSnapshotSchema } from '@/contract/sync/snapshot'
import { northwards, recordActivity } from '@tests/support/recordedActivities'
import { TestService } from '@tests/support/testService'
import { demoPeople } from '../demo/people'
import { demoSources } from '../demo/demoSources'
import { observations } from '../health/observations'
import { listSessions, sessionOf } from '../movement/sessions'
import { recordOfInstance, trainings } from '../movement/trainings'
import { meals } from '../nutrition/meals'
import { removeRecord } from '../records/recordRemoval'
import { Service } from '../service'
import { visibilityOf } from '../social/access'
import { timelinePage } from '../timeline/timelinePage'
import { Database } from './database'
import firstVersion from './firstVersion.sql?raw'

/**
 * Fixed, so that an instant filled in by a migration can be compared exactly.
 */
const now = () => new Date('2026-03-04T18:00:00Z')
let folder: string
let running: TestService

/** Up to its eighth version a file had comments, kudos and visibility with a recording. */
const withRecordings = ['social_visibility', 'social_comment', 'social_kudos']
  .map((table) => `ALTER TABLE ${table} RENAME COLUMN session TO record;`)
  .join('')

/**
 * `more` runs after the tables of the first version are made, so it can add to them or get in the
 * way of a migration.
 */
function fileOfFirstVersion(name: string, more = ''): string {
  const path = join(folder, name)
  const connection = new Sqlite(path)
  connection.exec(firstVersion + more)
  connection.close()
  return path
}

beforeAll(async () => {
  folder = mkdtempSync(join(tmpdir(), 'zorvel-'))
  const database = fileOfFirstVersion('first.sqlite')
  // The first start migrates the file, and the second finds it migrated. What the tests below see
  // has therefore also survived a restart.
  await (await TestService.start({ database, now })).close()
  running = await TestService.start({ database, now })
}, 60_000)
afterAll(async () => {
  await running.close()
  rmSync(folder, { recursive: true, force: true })
})

const call = async (file: string, body?: object) => (await running.call(file, body, 'kims-phone')).body.data

// `roomForYears` replaces a `completedAt` that is not between '1900' and '3000' with the present
// instant. These are compared as text, so a year 9999 falls outside.
it('shows what a person recorded in a file of the first version, to the device that was signed in', async () => {
  const { workspace, items } = CompanionSnapshotSchema.parse(await call('companion.php'))
  expect(workspace?.nutrition.meals).toMatchObject([{ id: '1' }])
  expect(workspace?.body.weight).toMatchObject([{ value: { value: 71.5 } }])
  expect(workspace?.exerciseHistory).toMatchObject([{ sessions: 1 }])
  // It was ticked by a device that believed in the year 9999.
  expect(items).toMatchObject([{ id: '6', status: 'completed', completedAt: now().toISOString() }])
  expect(await call('favorites.php')).toEqual([{ scope: 'exercise', code: 'back_squat' }])
})

it('finds the old records by their words', async () => {
  expect(await call('companion-meal-history.php?q=grandmother&includeOlder=true')).toMatchObject({ total: 1 })
  expect(await call('companion_timeline.php?q=soup')).toMatchObject({ entries: [{ id: '7', undoable: true }] })
})

// `roomForYears` moves the old answers into a new table without knowing their endpoint. Sending
// the request again must still give the old answer, not record a second meal.
it('still knows a command that the first version answered', async () => {
  const food = { provider: 'swiss_food_composition', foodId: '1', version: '1' }
  const again = {
    requestId: '6f1c1f0e-5b0a-4c55-9d43-0d6a1c1b7a11',
    title: 'Soup',
    notes: '',
    occurredAt: { date: '2026-03-03', time: '12:00' },
    items: [{ food, name: 'Soup', quantity: 300, unit: 'g', nutrients: [] }],
  }
  expect(await call('meal-recording.php', again)).toEqual({ recordId: 1 })
})

// `roomForYears` lists 'meals' among the chapters in the `demo_diary` setting, which marks it as
// already written.
it('doesn’t write a demo person’s old chapters a second time', () => {
  expect(meals.list(running.service.workspace(2))).toEqual([])
})

// From version 3 the fourth and all later migrations run again, from version 7 only the last
// three. None of them measures anything, so the measures have to be renewed by the service,
// because they are missing or carry no version.
it.each([
  ['before it was kept', "UPDATE record SET body = json_remove(body, '$.measured'); PRAGMA user_version = 3"],
  [
    'where an earlier version had measured it otherwise',
    `UPDATE record SET body = json_remove(json_set(body, '$.measured.1.bestEfforts[0].elapsedSeconds', 900), '$.measured.1.version') WHERE body ->> '$.measured' IS NOT NULL;
     UPDATE record_key SET key = 'distance 1000' || char(9) || '000000009999100.00' WHERE key LIKE 'distance 1000' || char(9) || '%';
     PRAGMA user_version = 7`,
  ],
])('tells the record of an old run how fast it was, %s', (state, change) => {
  const path = join(folder, `${state}.sqlite`)
  const service = new Service({ database: path, now })
  const [person] = demoPeople
  if (!person) throw new Error('There is nobody to run.')
  const workspace = service.workspace(service.accounts.create({ ...person, timezone: 'UTC' }))
  const recordId = recordOfInstance(
    recordActivity(workspace, { startedAt: '2026-03-01T07:00:00Z', seconds: 850, samples: northwards(850) }),
  )
  const before = trainings.find(workspace, recordId)?.body
  const results = (database: Database) =>
    database.all("SELECT key FROM record_key WHERE name LIKE '% by best result' AND id = ?", recordId)
  // Read now, since the connection is closed on the next line and the keys are then changed.
  const resultsBefore = results(service.database)
  service.close()
  const connection = new Sqlite(path)
  // The columns have to get their old name back, because the last migration renames `record` to
  // `session` and would fail on a column already renamed.
  connection.exec(withRecordings + change)
  connection.close()

  const again = new Service({ database: path, now })
  // Makes sure that there was something to compare: without it, two recordings that were never
  // measured would also be equal. The empty object stands for a second effort of any content, as
  // the lengths of the arrays must agree.
  expect(before?.measured?.[1]?.bestEfforts).toMatchObject([{ distanceMeters: 1000, elapsedSeconds: 333 }, {}])
  expect(trainings.find(again.workspace(workspace.account), recordId)?.body).toEqual(before)
  expect(results(again.database)).toEqual(resultsBefore)
  again.close()
})

it('takes the words of comments out of notifications, and those of deleted comments away', () => {
  const path = join(folder, 'comments.sqlite')
  const before = Database.open(path)
  const notification = (id: number, at: string, kind: string) =>
    `(${id}, 1, 'notification', '${at}', '{"kind":"${kind}","body":"Private"}')`
  // The migration matches a comment to its notification by the instant. Notification 2 shares '2'
  // with the comment and gets its `ref`; 3 finds no comment at '3' and is deleted; 4 also has '2',
  // but is of another kind and keeps its words. The columns are renamed first, because the insert
  // below them names `record`.
  before.execute(`
    ${withRecordings}
    INSERT INTO account VALUES (1, 'a', '', '', '', NULL, 'en', 'UTC', 0, 0, 0, 0, 0);
    INSERT INTO record (id, account, kind, at, body) VALUES (1, 1, 'training', '1', '{}'),
      ${notification(2, '2', 'social_comment')}, ${notification(3, '3', 'social_reply')}, ${notification(4, '2', 'fact')};
    INSERT INTO social_comment (ref, record, author, body, created_at) VALUES ('kept', 1, 1, 'Private', '2');
    PRAGMA user_version = 3`)
  before.close()
  const database = Database.open(path)
  expect(database.all("SELECT id, body FROM record WHERE kind = 'notification'")).toEqual([
    { id: 2, body: '{"kind":"social_comment","body":"","comment":"kept"}' },
    { id: 4, body: '{"kind":"fact","body":"Private"}' },
  ])
  database.close()
})

it('lets a weight be taken back that was imported before weights had an entry in the timeline', () => {
  const path = join(folder, 'weights.sqlite')
  const service = new Service({ database: path, now })
  const [person] = demoPeople
  if (!person) throw new Error('There is nobody to weigh.')
  const workspace = service.workspace(service.accounts.create({ ...person, timezone: 'UTC' }))
  const weigh = (value: number, metricCode = 'body_weight') => ({ metricCode, value, unit: 'kg' })
  const at = '2026-03-01T07:00:00Z'
  const source = demoSources.watch
  // Added straight to the workspace, not through `observations.add`, to stand for an import that
  // has no entry in the timeline.
  const guest = workspace.add(observations.kind, at, { data: weigh(95), source })
  // The migration makes entries for `body_weight` only, so this one must not turn up among the two
  // entries below.
  workspace.add(observations.kind, at, { data: weigh(9, 'bone_mass'), source })
  // This one has its entry already, and the migration must not give it a second.
  const own = observations.add(workspace, at, weigh(60), { source })
  service.close()
  const connection = new Sqlite(path)
  // At version 5 the next migration to run is `importedWeightsInTimeline`.
  connection.exec(`${withRecordings} PRAGMA user_version = 5`)
  connection.close()

  const again = new Service({ database: path, now })
  const opened = again.workspace(workspace.account)
  const { entries } = timelinePage(opened, { category: 'measurements' })
  expect(entries.map(({ recordId, undoable }) => [Number(recordId), undoable])).toEqual(
    expect.arrayContaining([
      [guest, true],
      [own, true],
    ]),
  )
  expect(entries).toHaveLength(2)
  const [entry] = timelinePage(opened, { record: String(guest) }).entries
  // The removal goes by the id of the timeline entry, not by that of the weight. That is why a
  // weight without an entry could not be taken back.
  removeRecord(opened, { target: { kind: 'activity', activityId: Number(entry?.id) } })
  expect(observations.find(opened, guest)).toBeUndefined()
  again.close()
})

it('puts an imported weight on its own day in the timeline, and leaves what the person told late', () => {
  const path = join(folder, 'late.sqlite')
  const service = new Service({ database: path, now })
  const [person] = demoPeople
  if (!person) throw new Error('There is nobody to weigh.')
  const workspace = service.workspace(service.accounts.create({ ...person, timezone: 'UTC' }))
  const at = '2024-03-01T07:00:00.000Z'
  const weight = { metricCode: 'body_weight', value: 60, unit: 'kg' }
  const imported = observations.add(workspace, at, weight, { source: demoSources.watch })
  const told = observations.add(workspace, at, weight)
  service.close()
  const connection = new Sqlite(path)
  // At version 8 the next migration is `importsOnTheirDays`. It moves only entries whose source is
  // an integration, so the weight that the person told stays at the instant of telling.
  connection.exec(`${withRecordings} PRAGMA user_version = 8`)
  connection.close()

  const again = new Service({ database: path, now })
  // Both ways of listing them, by time and by an index.
  for (const query of [{}, { category: 'measurements' } as const]) {
    // The order counts here: the newest comes first, so the told weight of 2026 precedes the
    // imported one of 2024. The migration has to change `at` in `record_key` as well as in
    // `record`, or the two queries would disagree.
    expect(timelinePage(again.workspace(workspace.account), query).entries).toMatchObject([
      { recordId: String(told), occurredAt: now().toISOString(), recordOccurredAt: at },
      { recordId: String(imported), occurredAt: at },
    ])
  }
  again.close()
})

it('joins what was recorded before there were sessions, with its comments and its privacy', () => {
  const path = join(folder, 'sessions.sqlite')
  const service = new Service({ database: path, now })
  const [person] = demoPeople
  if (!person) throw new Error('There is nobody to run.')
  const workspace = service.workspace(service.accounts.create({ ...person, timezone: 'UTC' }))
  // Both recordings have the same start and length, so that they count as one session.
  const run = (imported: boolean) =>
    recordOfInstance(recordActivity(workspace, { startedAt: '2026-03-01T07:00:00Z', seconds: 850, imported }))
  const [own, imported] = [run(false), run(true)]
  service.close()
  const connection = new Sqlite(path)
  // Takes away the sessions together with their keys and the marks of their built indexes, so that
  // nothing of the joining is left. The privacy is then put on the imported recording and the
  // comment on the person's own.
  connection.exec(`${withRecordings}
    UPDATE record SET body = json_remove(body, '$.isLeftOut');
    DELETE FROM record WHERE kind = 'session';
    DELETE FROM record_key WHERE name LIKE 'session by %';
    DELETE FROM built_index WHERE name LIKE 'session by %';
    INSERT INTO social_visibility (record, visibility, revision) VALUES (${imported}, 'private', 1);
    INSERT INTO social_comment (ref, record, author, body, created_at) VALUES ('old', ${own}, 1, 'Well done', '');
    PRAGMA user_version = 8`)
  connection.close()

  const again = new Service({ database: path, now })
  const opened = again.workspace(workspace.account)
  expect([listSessions(opened).length, trainings.list(opened).length]).toEqual([1, 2])
  // Asked through the other recording than the one that was made private, so this holds only if
  // the two share a session.
  expect(visibilityOf(opened, own).visibility).toBe('private')
  expect(again.database.all('SELECT session FROM social_comment')).toEqual([{ session: sessionOf(opened, imported) }])
  again.close()
})

it('joins the recordings of a session that earlier rules took for two', () => {
  const path = join(folder, 'rules.sqlite')
  const service = new Service({ database: path, now })
  const [person] = demoPeople
  if (!person) throw new Error('There is nobody to run.')
  const workspace = service.workspace(service.accounts.create({ ...person, timezone: 'UTC' }))
  for (const imported of [false, true])
    recordActivity(workspace, { startedAt: '2026-03-01T07:00:00Z', seconds: 850, imported })
  // Shows that today's rules do join the two, which the file is about to forget.
  expect(listSessions(workspace)).toHaveLength(1)
  service.close()
  const connection = new Sqlite(path)
  // Splits the session in two. The copy loses `recordings[0]` and keeps the second recording,
  // which thereby moves to index 0. The update then removes `recordings[1]` from both: the
  // original keeps its first, and the copy has nothing at that index to lose. The version stays as
  // it is, so no migration runs, and the joining is left to the service.
  connection.exec(`
    INSERT INTO record (account, kind, at, body) SELECT account, kind, at, json_remove(body, '$.recordings[0]')
    FROM record WHERE kind = 'session';
    UPDATE record SET body = json_remove(body, '$.recordings[1]') WHERE kind = 'session';
    UPDATE record SET body = json_remove(body, '$.isLeftOut');
    DELETE FROM setting WHERE name = 'session_rules';
    DELETE FROM record_key;
    DELETE FROM built_index`)
  connection.close()

  const again = new Service({ database: path, now })
  expect(listSessions(again.workspace(workspace.account))).toHaveLength(1)
  again.close()
})

it('leaves a file at its version when a migration fails halfway', () => {
  // The second migration makes `record_key` before `series`, so the name already taken stops it
  // when part of its work is done.
  const path = fileOfFirstVersion('blocked.sqlite', 'CREATE TABLE series (taken)')
  expect(() => Database.open(path)).toThrow('Nothing was changed')
  // A raw connection, since `Database.open` would try the migration again and throw.
  const connection = new Sqlite(path)
  expect(connection.prepare('PRAGMA user_version').all()).toEqual([{ user_version: 1 }])
  // `record_key` had been made before the failure, so its absence shows that the whole transaction
  // was rolled back.
  expect(connection.prepare("SELECT name FROM sqlite_master WHERE name = 'record_key'").all()).toEqual([])
  connection.close()
})
