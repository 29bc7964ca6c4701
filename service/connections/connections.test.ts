/*
 * Checks imports from the phone and from clouds against a service that is started anew for each
 * test. Commands go through the client as an app would send them, while results are mostly read
 * from the same account's workspace inside the service. Sample records are made for a fixed noon,
 * so their dates and ids are known. The tests turn on what happens when records come twice, late,
 * changed, deleted or by two routes, and on the person's own corrections and removals outlasting
 * all of that.
 */
import { randomUUID } from 'node:crypto'
import { afterEach, beforeEach, describe, expect, it } from 'vitest'
import { broadHealthCategories, connectedServices } from '@/contract/sync/connectedServices'
import { Confidence } from '@/contract/records/vocabulary'
import type { HealthConnectCategory } from '@/contract/sync/healthImport'
import type { HealthRecord } from '@/contract/sync/healthRecord'
import type { IntegrationResult } from '@/contract/sync/integrations'
import { CompanionRepository } from '@/core/client/companionRepository'
import { formatZonedDate } from '@/foundation/dates/dayKeys'
import { instantAt } from '@/foundation/dates/wallClock'
import { sampleHealthRecords } from '@/foundation/health/sampleHealthRecords'
import { TestService } from '@tests/support/testService'
import { customExercises } from '../catalogue/customExercises'
import { cycleDayKind, cycleDaysUntil, periodsUntil } from '../cycle/cycleRecords'
import { readingsOf } from '../health/observations'
import { itemisedMeal } from '../nutrition/composedMeal'
import { meals } from '../nutrition/meals'
import { trainings } from '../movement/trainings'
import { currentBasics } from '../profile/currentBasics'
import { removeRecord } from '../records/recordRemoval'
import { correctRecord, retractRecord } from '../records/records'
import { savedRoutines } from '../routines/savedRoutines'
import type { Workspace } from '../storage/workspace'
import { timelinePage } from '../timeline/timelinePage'
import type { ImportableService } from '@/features/connections/sources/connectionsController'

/**
 * 11:00 UTC is 12:00 in Zurich, which is still on winter time on this date.
 */
const noon = new Date('2026-03-12T11:00:00Z')
let now: Date
let running: TestService
let client: CompanionRepository
let workspace: Workspace

async function signIn(username: string): Promise<void> {
  const token = await running.signIn(username)
  client = new CompanionRepository({ apiBase: `${running.address}/api`, token: async () => token })
  // Opens the account directly in the service, so that a test can read and change records without
  // a request.
  workspace = running.service.workspace(running.service.accounts.idOf(username) ?? 0)
}
beforeEach(async () => {
  now = noon
  running = await TestService.start({ now: () => now })
  await signIn('nora')
})
afterEach(() => running.close())

/**
 * Samples end at `noon` even when a test has moved `now`, so the same call gives the same records
 * throughout a test.
 */
const samples = (categories: readonly HealthConnectCategory[], days: number) =>
  sampleHealthRecords({ packageName: 'app', timezone: 'Europe/Zurich' }, categories, days, noon)
const values = (metric: string) => readingsOf(workspace, metric).map(({ body }) => body.data.value)

/**
 * Connects a source and answers a function that carries out one whole import run and returns its
 * result. That function keeps the revision of this connection, so it is refused once the
 * connection has changed.
 */
async function connectPhone(service: ImportableService, categories: readonly HealthConnectCategory[]) {
  const deviceId = 'phone'
  const { connection } = await client.connectionCommand({
    action: 'connect',
    service,
    categories: [...categories],
    deviceId,
  })
  return async (
    records: HealthRecord[],
    deleted: readonly { externalRecordId: string; modifiedAt?: string }[] = [],
    category: 'weight' | 'menstrual_flow' = 'weight',
  ) => {
    const run = { service, revision: connection.revision, runId: randomUUID() }
    await client.connectionCommand({ action: 'begin', ...run, deviceId })
    // The batch keeps one id for both sends. If the second were counted again, the expected
    // numbers of unchanged records would be too high.
    const batch = { action: 'import', ...run, batchId: randomUUID(), records } as const
    // As after an answer that was lost.
    for (const command of records.length > 0 ? [batch, batch] : []) await client.connectionCommand(command)
    // Deletions follow the imports within the same run, so one result counts both.
    for (const deletion of deleted) {
      const references = [{ category, ...deletion }]
      await client.connectionCommand({ action: 'delete', ...run, batchId: randomUUID(), records: references })
    }
    return (await client.connectionCommand({ action: 'finish', ...run })).connection.lastResult
  }
}

describe('through the phone', () => {
  it('takes every kind of record once, says what it skipped, and leaves the snapshot readable', async () => {
    const sync = await connectPhone('fitbit', broadHealthCategories)
    const records = samples(broadHealthCategories, 7)
    // All records but one are taken; the Frisbee session has no counterpart here and is reported
    // by its title.
    const taken = records.length - 1
    const skippedRecords = [{ title: 'Frisbee', sourceType: 'frisbee_disc' }]
    expect(await sync(records)).toMatchObject({ imported: taken, skipped: 1, skippedRecords })
    expect(await sync(records)).toMatchObject({ imported: 0, updated: 0, unchanged: taken })
    expect(values('sleep_duration')).toHaveLength(7)
    // The client has to read the whole snapshot for this, so an imported record that breaks it
    // would fail here.
    const read = (await client.loadBootstrap()).workspace
    expect(read?.movement.sessions).toHaveLength(1)
    expect(read?.nutrition.meals.map(({ title }) => title)).toContain('Banana')
  })

  it('takes other sports with the measures that they have, and all strength workouts as one exercise', async () => {
    const sync = await connectPhone('fitbit', ['exercise'])
    // `WEIGHTLIFTING` tests that the case of letters doesn't matter. `constructor` is a name that
    // every plain object inherits, so a careless lookup would find something for it; it must be
    // skipped like any unknown type.
    const types = ['hiking', 'yoga', 'rock_climbing', 'strength_training', 'WEIGHTLIFTING', 'constructor']
    // The sample holds one ride, which becomes six records that differ only in type and id. Five
    // are taken and one is skipped.
    const records = samples(['exercise'], 2).flatMap((ride) =>
      types.map((exerciseType) => ({
        ...ride,
        externalRecordId: exerciseType,
        exerciseType,
        activity: 'other' as const,
      })),
    )
    expect(await sync(records)).toMatchObject({ imported: 5, skipped: 1 })
    expect(await sync(records)).toMatchObject({ imported: 0, unchanged: 5 })

    const sessions = trainings.list(workspace).map(({ body }) => body.data)
    const fieldsOf = ({ values }: { values: readonly { fieldCode: string }[] }) =>
      values.map(({ fieldCode }) => fieldCode)
    const timed = ['duration', 'average_heart_rate', 'maximum_heart_rate']
    // Each row has the title, then for each exercise the fields of its own and those of its
    // entries. Climbing therefore has its duration on the exercise itself, while hiking has an
    // empty list first and its measures in an entry.
    expect(
      sessions.map(({ title, details }) => [
        title,
        ...details.exercises.flatMap((own) => [own, ...own.entries].map(fieldsOf)),
      ]),
    ).toEqual([
      ['Hiking', [], ['duration', 'distance', 'average_heart_rate', 'maximum_heart_rate']],
      ['Yoga', [], timed],
      ['Climbing', ['duration']],
      ['Strength training', [], timed],
      ['Strength training', [], timed],
    ])
    // Two strength workouts came in, yet they share a single custom exercise.
    expect(customExercises(workspace, 'en')).toHaveLength(1)
    expect((await client.loadBootstrap()).workspace?.movement.sessions).toHaveLength(5)
  })

  it.each([
    ['Zurich', 'Europe/Zurich', '21:30'],
    // The source may date them by when the day ended there, or by when it began.
    ['Los Angeles', 'America/Los_Angeles', '23:59'],
    ['Tokyo', 'Asia/Tokyo', '00:00'],
  ])('keeps the steps of a day in %s on that day, wherever the person lives', async (_city, timezone, time) => {
    const sync = await connectPhone('fitbit', ['steps'])
    const dates = ['2026-03-09', '2026-03-10', '2026-03-11']
    const records = sampleHealthRecords({ packageName: 'app', timezone }, ['steps'], 4, noon).slice(0, 3)
    // The instants alone would mislead. Midnight in Tokyo on 9 March is 16:00 on 8 March in
    // Zurich, and 23:59 in Los Angeles on 9 March is 07:59 on 10 March there. The day has to come
    // from the record's own date.
    await sync(
      records.map((record, index) => ({ ...record, observedAt: instantAt(dates[index] ?? '', time, timezone) })),
    )
    expect(readingsOf(workspace, 'step_count').map(({ at }) => formatZonedDate(at, 'Europe/Zurich'))).toEqual(dates)
  })

  it('shows no steps of tomorrow when that has begun where the person is, but not at home', async () => {
    // It is 23:30 on 11 March in Zurich and already 07:30 on 12 March in Tokyo.
    now = new Date('2026-03-11T22:30:00Z')
    const sync = await connectPhone('fitbit', ['steps'])
    const [steps] = samples(['steps'], 2)
    const instant = now.toISOString()
    const early = { date: '2026-03-12', timezone: 'Asia/Tokyo', observedAt: instant, lastModifiedAt: instant }
    await sync(steps ? [{ ...steps, ...early }] : [])
    // The reading stands at the moment it was observed and not at a time on 12 March, which would
    // still lie ahead.
    expect(readingsOf(workspace, 'step_count').map(({ at }) => at)).toEqual([instant])
  })

  it('follows changes at the source, but not over what the person corrected or removed', async () => {
    const sync = await connectPhone('withings', ['weight'])
    const records = samples(['weight'], 5)
    await sync(records)
    // Readings come oldest first, so these are the weights of 8 March and 9 March.
    const [corrected, removed] = readingsOf(workspace, 'body_weight')
    correctRecord(workspace, corrected?.id ?? 0, { metricCode: 'body_weight', value: 60, unit: 'kg' })
    retractRecord(workspace, removed?.id ?? 0)

    const changed = records
      .slice(0, 4)
      .map((record) => ({ ...record, kilograms: 70, lastModifiedAt: noon.toISOString() }))
    const deleted = ['weight-2026-03-08', 'weight-2026-03-12'].map((externalRecordId) => ({ externalRecordId }))
    // Of the four changed weights, those of 8 and 9 March are preserved and those of 10 and 11
    // March updated. The deletion of 8 March is the third one preserved, because that weight was
    // corrected; 12 March is removed.
    expect(await sync(changed, deleted)).toMatchObject({ imported: 0, updated: 2, preserved: 3, removed: 1 })
    // These are the first versions of 10 and 11 March again. Their modification dates are older
    // than what is stored, so the 70 kg stay.
    expect(await sync(records.slice(2, 4))).toMatchObject({ updated: 0, unchanged: 2 })
    expect(values('body_weight')).toEqual([60, 70, 70])
  })

  it('keeps what the source has written anew since the deletion that it tells of late', async () => {
    const sync = await connectPhone('withings', ['weight'])
    await sync(samples(['weight'], 1).map((weight) => ({ ...weight, lastModifiedAt: '2026-03-12T10:00:00Z' })))
    const externalRecordId = 'weight-2026-03-12'
    // The deletion dates from 09:00, but the source wrote the weight at 10:00, so it stays. The
    // next deletion, from 10:30, is later than that and takes effect.
    await sync([], [{ externalRecordId, modifiedAt: '2026-03-12T09:00:00Z' }])
    expect(values('body_weight')).toHaveLength(1)
    expect(await sync([], [{ externalRecordId, modifiedAt: '2026-03-12T10:30:00Z' }])).toMatchObject({ removed: 1 })
    expect(values('body_weight')).toEqual([])
  })

  it('lets a guest’s weight be undone in the timeline, and doesn’t bring it back', async () => {
    const sync = await connectPhone('withings', ['weight'])
    const [guest] = samples(['weight'], 1).map((record) => ({ ...record, externalRecordId: 'guest', kilograms: 95 }))
    // Two ordinary weights of the days before and then the guest's, which as the latest becomes
    // the current weight.
    const records = [...samples(['weight'], 3).slice(0, 2), ...(guest ? [guest] : [])]
    await sync(records)
    expect(currentBasics(workspace).weight).toBe(95)

    const { entries } = timelinePage(workspace, {})
    const entry = entries.find(({ afterData }) => afterData?.['value'] === 95)
    expect(entry?.undoable).toBe(true)
    // The entry is undone through its activity, as from the timeline, and not by naming the
    // record.
    removeRecord(workspace, { target: { kind: 'activity', activityId: Number(entry?.id) } })
    const changed = records.map((record) => ({ ...record, kilograms: 96, lastModifiedAt: noon.toISOString() }))
    expect(await sync(records)).toMatchObject({ imported: 0, unchanged: 2, preserved: 1 })
    // Only the guest's record is sent, now changed at the source to 96 kg. A newer version must
    // not bring back what the person has undone.
    expect(await sync(changed.slice(2))).toMatchObject({ imported: 0, updated: 0, preserved: 1 })
    expect(currentBasics(workspace).weight).toBeLessThan(70)
  })

  it('puts years of weights on their own days in the timeline, and says in one entry that they came', async () => {
    const latest = meals.add(workspace, noon, itemisedMeal('Soup', [], { spread: 0, confidence: Confidence.High }))
    const sync = await connectPhone('withings', ['weight'])
    const records = samples(['weight'], 730)
    // 730 weights go in as three runs of 250, 250 and 230, and the timeline still has to tell of
    // them in one entry.
    for (let done = 0; done < records.length; done += 250) await sync(records.slice(done, done + 250))
    const entries = timelinePage(workspace, {}).entries
    const days = entries.flatMap(({ afterData, occurredAt }) => (afterData?.['value'] ? occurredAt.slice(0, 10) : []))
    // No two weights share a day, which would happen if they were placed at the time of the
    // import.
    expect(new Set(days).size).toBe(days.length)
    // The one entry speaks of 700 of the 730 weights, which leaves the latest 30 out of its count.
    // It stands above the meal of today, and the newest single weight follows the meal.
    expect(entries.slice(0, 3)).toMatchObject([
      {
        entityType: 'source_material',
        afterData: { title: 'Withings: 700 earlier records', description: '2024–2026' },
      },
      { recordId: String(latest) },
      { afterData: { metricCode: 'body_weight' }, undoable: true },
    ])
  })

  // The offsets push these instants over the edge in UTC: the first falls into the year before
  // 0001, and the second into the year 10000, which no longer fits four digits.
  it.each([
    ['0001', '0001-01-01T00:00:00+13:00', 'America/Los_Angeles'],
    ['9999', '9999-12-31T23:59:59-13:00', 'Pacific/Kiritimati'],
  ])('takes nothing that is dated in the year %s, in whole or in part', async (year, instant, timezone) => {
    // Cycle apps can only be connected by a person for whom cycle tracking is available, and one
    // of the three services is such an app.
    await client.saveProfileFacts({ requestId: randomUUID(), facts: [{ factCode: 'sex_at_birth', value: 'female' }] })
    workspace.savePerson({ timezone })
    const token = await running.signIn('nora')
    // Laps put further dates inside the exercise record, so that nested ones are tried as well.
    const laps = [{ startedAt: '2026-03-11T07:00:00Z', endedAt: '2026-03-11T07:10:00Z' }]
    for (const service of ['fitbit', 'mindfulness_apps', 'cycle_apps'] as const) {
      const categories = [...connectedServices[service].categories]
      const deviceId = 'phone'
      const { connection } = await client.connectionCommand({ action: 'connect', service, categories, deviceId })
      const run = { service, revision: connection.revision, runId: randomUUID() }
      await client.connectionCommand({ action: 'begin', ...run, deviceId })
      const answerTo = async (action: 'import' | 'delete', record: string) => {
        const command = { action, ...run, batchId: randomUUID(), records: [JSON.parse(record)] }
        // The record is answered with its status, so a failing comparison shows which record
        // caused it.
        return [record, (await running.call('connections.php', command, token)).status]
      }
      // A map by record type keeps one record of each kind, the last in the samples.
      const ofEachKind = new Map(samples(categories, 28).map((record) => [record.recordType, record]))
      for (const record of ofEachKind.values()) {
        const sound = JSON.stringify({ ...record, ...(record.recordType === 'exercise' && { laps }) })
        // Here every date of the record moves to the odd year together, so the record agrees with
        // itself and the batch must be accepted.
        const old = sound.replaceAll('"2026-', `"${year}-`)
        expect(await answerTo('import', old)).toEqual([old, 200])
        // Now one date at a time is replaced, up to six for each record. The match includes the
        // quotation marks, and `join` puts them back around the new value. A plain date gets only
        // the first ten characters of the instant.
        for (const { 0: date, index } of [...sound.matchAll(/"\d{4}-\d\d-\d\d(T[^"]*)?"/g)].slice(0, 6)) {
          const odd = [
            sound.slice(0, index),
            date.includes('T') ? instant : instant.slice(0, 10),
            sound.slice(index + date.length),
          ].join('"')
          // What contradicts itself is refused.
          expect(await answerTo('import', odd)).toEqual([odd, expect.toBeOneOf([200, 422])])
        }
      }
      const gone = JSON.stringify({ category: 'steps', date: instant.slice(0, 10), timezone, modifiedAt: instant })
      expect(await answerTo('delete', gone)).toEqual([gone, 200])
    }
    // Both pages must still load after all these records.
    await client.loadBootstrap()
    await client.loadConnections()
    // Looks into the table itself, since a page might leave out a record that was stored after
    // all.
    const kept = running.service.database.all('SELECT DISTINCT substr(at, 1, 4) AS year FROM record')
    expect(kept.map((row) => row['year'])).not.toContain(year)
  })

  it('takes a cycle only of a person who tracks one, and each period and day once', async () => {
    const categories = ['menstrual_period', 'menstrual_flow'] as const
    await expect(connectPhone('cycle_apps', categories)).rejects.toThrow('Cycle tracking is not available')
    await client.saveProfileFacts({ requestId: randomUUID(), facts: [{ factCode: 'sex_at_birth', value: 'female' }] })
    const sync = await connectPhone('cycle_apps', categories)
    const records = samples(categories, 28)
    // The 28 days hold one period and five days of flow, six records in all.
    expect(await sync(records)).toMatchObject({ imported: 6 })
    const ofAnotherApp = records.map((record) => ({ ...record, externalRecordId: `other ${record.externalRecordId}` }))
    // The other app's records describe the same period and days under other ids. They add nothing
    // and count as preserved, next to the six that are unchanged.
    expect(await sync([...records, ...ofAnotherApp])).toMatchObject({ imported: 0, unchanged: 6, preserved: 6 })
    // The days come latest first; reversed, the first is the start of the period and the fifth its
    // end.
    const days = cycleDaysUntil(workspace, '2026-03-12').reverse()
    expect(days.map(({ flow }) => flow)).toEqual(['moderate', 'heavy', 'moderate', 'light', 'light'])
    expect(periodsUntil(workspace, '2026-03-12')).toMatchObject([{ startedOn: days[0]?.date, endedOn: days[4]?.date }])
  })

  it('follows a day’s flow until the person has changed that day', async () => {
    await client.saveProfileFacts({ requestId: randomUUID(), facts: [{ factCode: 'sex_at_birth', value: 'female' }] })
    const sync = await connectPhone('cycle_apps', ['menstrual_flow'])
    const records = samples(['menstrual_flow'], 28)
    await sync(records)
    // Changes the first two of the five days by hand. Only a note is added, yet the whole day then
    // counts as the person's.
    for (const { id, body } of workspace.list(cycleDayKind, { limit: 2 })) {
      workspace.save(cycleDayKind, id, { ...body, notes: 'Cramps' })
    }

    const heavier = records.slice(1, 4).map((record) => ({ ...record, flow: 3, lastModifiedAt: noon.toISOString() }))
    const deleted = records
      .filter((_, day) => day === 0 || day === 4)
      .map(({ externalRecordId }) => ({ externalRecordId }))
    // Of the days 0 to 4, the person has changed 0 and 1. The heavier flow reaches 2 and 3 but not
    // 1, and the deletion takes 4 but not 0: two updated, one removed, two preserved.
    expect(await sync(heavier, deleted, 'menstrual_flow')).toMatchObject({ updated: 2, removed: 1, preserved: 2 })
    expect(workspace.list(cycleDayKind).map(({ body }) => body.flow)).toEqual(['moderate', 'heavy', 'heavy', 'heavy'])
  })

  it('takes nothing that was not chosen or lies in the future, and nothing after a disconnect', async () => {
    const sync = await connectPhone('withings', ['weight'])
    // Has the id of the valid weight sent after it, so skipping the future one must not block the
    // other.
    const future = samples(['weight'], 1).map((record) => ({ ...record, observedAt: '2031-01-01T00:00:00Z' }))
    expect(await sync([...samples(['sleep'], 1), ...future, ...samples(['weight'], 1)])).toMatchObject({
      imported: 1,
      skipped: 2,
    })

    await client.connectionCommand({ action: 'disconnect', service: 'withings', revision: 1 })
    // `sync` still holds the revision from before the disconnect. What was imported earlier stays,
    // and the source is still named among the recent imports.
    await expect(sync(samples(['weight'], 3))).rejects.toThrow('This connection has changed.')
    expect(values('body_weight')).toHaveLength(1)
    expect((await client.loadConnections()).recentImports).toEqual([{ service: 'withings', categories: ['weight'] }])
  })
})

describe('a cloud', () => {
  const ask = async () =>
    (await client.connectionCommand({ action: 'cloud_connect', service: 'oura' })).authorizationUrl
  // Posts the choice to the address of the request, as the person's answer to the approval page.
  const answer = async (url: string | undefined, choice: string) =>
    (await fetch(`${url}&answer=${choice}`, { method: 'POST' })).text()

  it('is connected by one approval in time, and adds no night that the phone has brought', async () => {
    await (
      await connectPhone('oura', ['sleep'])
    )(samples(['sleep'], 3))
    const denied = await ask()
    expect(await answer(denied, 'deny')).toContain('Nothing was shared')
    // A denial ends the request, so the same address can't be used to allow it afterwards.
    expect(await answer(denied, 'allow')).toContain('This request has ended')
    const late = await ask()
    // After 16 minutes the request can no longer be answered. The clock stays there for the rest
    // of the test, so the next request is made at this later time.
    now = new Date(noon.getTime() + 16 * 60_000)
    expect(await answer(late, 'allow')).toContain('This request has ended')
    const url = await ask()
    // An altered ticket is refused without using up the request, because the untouched address
    // still works below.
    expect(await answer(url?.replace(/ticket=(\d+)\./, 'ticket=$1.x'), 'allow')).toContain('This request has ended')
    expect(values('sleep_duration')).toHaveLength(3)

    expect(await answer(url, 'allow')).toContain('Access approved')
    // The cloud brings 30 nights, three of which the phone had already brought. The total is 30
    // and not 33.
    expect(values('sleep_duration')).toHaveLength(30)
    expect(await answer(url, 'allow')).toContain('This request has ended')
  })

  it('does not bring back a night of the phone that the person has removed', async () => {
    const syncPhone = await connectPhone('oura', ['sleep'])
    await syncPhone(samples(['sleep'], 1))
    await answer(await ask(), 'allow')
    // The last reading is the latest night, the one that came from the phone.
    retractRecord(workspace, readingsOf(workspace, 'sleep_duration').at(-1)?.id ?? 0)

    // The approval has raised the connection to revision 2. The cloud offers 30 nights again, and
    // the removed one stays away, which leaves 29.
    await client.connectionCommand({ action: 'cloud_sync', service: 'oura', revision: 2 })
    expect(values('sleep_duration')).toHaveLength(29)
  })

  it('refuses an unknown key, and neither keeps nor repeats one that it takes', async () => {
    const connect = (apiKey: string) =>
      client.connectionCommand({ action: 'cloud_connect', service: 'lyfta', apiKey, weightUnit: 'lb' })
    await expect(connect('short')).rejects.toThrow('The provider does not know this key.')
    const apiKey = 'very-secret-key'
    // Collects the answers to connecting, syncing and loading, so that the key is searched for in
    // all of them as well as in the stored rows.
    const answers = [
      await connect(apiKey),
      await client.connectionCommand({ action: 'hevy_connect', service: 'hevy', apiKey }),
      await client.connectionCommand({ action: 'cloud_sync', service: 'lyfta', revision: 1 }),
      await client.loadConnections(),
    ]
    const { database } = running.service
    const stored = ['setting', 'record', 'answered'].map((table) =>
      database.all(`SELECT * FROM ${table} WHERE account = ?`, workspace.account),
    )
    expect(JSON.stringify([answers, stored])).not.toContain(apiKey)
    const [squats] = trainings.list(workspace).at(-1)?.body.data.details.exercises ?? []
    // The weights were declared as pounds and are kept in kilograms: 40 lb are about 18.14 kg.
    expect(squats?.entries[0]?.values).toContainEqual({ fieldCode: 'weight', value: expect.closeTo(18.14, 2) })
  })
})

it('imports Hevy in three pages, goes on where it was paused, and adds nothing the second time', async () => {
  await client.connectionCommand({ action: 'hevy_connect', service: 'hevy', apiKey: 'a-key-of-hevy' })
  // Without an earlier result the import goes on from the place that the service has kept; with
  // one it goes on from that result's checkpoint.
  const page = (before?: IntegrationResult) =>
    client.connectionCommand({ action: 'hevy_sync', service: 'hevy', revision: 1, checkpoint: before?.checkpoint })
  const first = await page()
  const resumed = await page()
  expect(resumed.connection.cloudSync).toMatchObject({ pending: true, phase: 'workouts', page: 2 })
  // Sends the first checkpoint again after that step is done. The state stays as it was, so a
  // repeated request neither skips a page nor counts one twice.
  expect((await page(first)).connection).toEqual(resumed.connection)
  // The ten are eight workouts and two routines, as the lengths at the end show.
  expect((await page(resumed)).connection).toMatchObject({
    cloudSync: { pending: false },
    lastResult: { imported: 10 },
  })

  expect((await page(await page(await page()))).connection.lastResult).toMatchObject({ imported: 0, unchanged: 10 })
  expect([trainings.list(workspace).length, savedRoutines(workspace).length]).toEqual([8, 2])
})

it('gives the workouts that came through the phone their sets from Hevy, unless the person has corrected them', async () => {
  const syncPhone = await connectPhone('hevy', ['exercise'])
  const records = sampleHealthRecords({ packageName: 'com.hevy', timezone: 'Europe/Zurich' }, ['exercise'], 30, noon)
  await syncPhone(records)
  // One workout is corrected before Hevy is connected, so its details are the person's and must
  // not be replaced.
  for (const { id, body } of trainings.list(workspace).slice(0, 1)) {
    correctRecord(workspace, id, { ...body.data, notes: 'Heavy' })
  }

  await client.connectionCommand({ action: 'hevy_connect', service: 'hevy', apiKey: 'a-key-of-hevy' })
  for (let page = 0; page < 3; page++)
    await client.connectionCommand({ action: 'hevy_sync', service: 'hevy', revision: 1 })
  expect(await syncPhone(records)).toMatchObject({ imported: 0, updated: 0, unchanged: 7, preserved: 1 })
  // More than one exercise serves as the sign that the details came from Hevy. The corrected
  // workout is the only one without it.
  const hasSets = trainings.list(workspace).map(({ body }) => body.data.details.exercises.length > 1)
  expect(hasSets).toEqual([false, ...Array.from({ length: 7 }, () => true)])
})

it.each(['taken back', 'removed'])('brings a workout that was %s by no other route of its source', async (how) => {
  const syncPhone = await connectPhone('hevy', ['exercise'])
  await syncPhone(sampleHealthRecords({ packageName: 'com.hevy', timezone: 'Europe/Zurich' }, ['exercise'], 30, noon))
  const [unwanted, ...others] = trainings.list(workspace)
  const recordId = unwanted?.id ?? 0
  const [entry] = timelinePage(workspace, { record: String(recordId) }).entries
  const activity = { kind: 'activity', activityId: Number(entry?.id) } as const
  // The two cases take different ways: one undoes the entry in the timeline, the other removes the
  // record itself. Neither may let the workout return through the cloud.
  removeRecord(workspace, { target: how === 'removed' ? { kind: 'record', recordId } : activity })

  await client.connectionCommand({ action: 'hevy_connect', service: 'hevy', apiKey: 'a-key-of-hevy' })
  for (let page = 0; page < 3; page++)
    await client.connectionCommand({ action: 'hevy_sync', service: 'hevy', revision: 1 })
  // Comparing ids rules out both the old record and a new copy of the same workout.
  expect(trainings.list(workspace).map(({ id }) => id)).toEqual(others.map(({ id }) => id))
})

it('takes a second sleep and a second workout of a day by whichever route they come', async () => {
  // Makes a further sleep or workout from each record by shifting its times and giving it an id of
  // its own. Other kinds are dropped, since they lack the start and end that are shifted.
  const later = (records: HealthRecord[], hours: number) =>
    records.flatMap((record): HealthRecord[] => {
      if (record.recordType !== 'sleep' && record.recordType !== 'exercise') return []
      const shifted = (instant: string) => new Date(Date.parse(instant) + hours * 3_600_000).toISOString()
      // Leaves `session` out of the copy. The undefined default lets it be taken apart even from a
      // record that has no such field.
      const { session: _, ...rest } = { session: undefined, ...record }
      const times = { observedAt: shifted(record.observedAt), startedAt: shifted(record.startedAt) }
      const externalRecordId = `${record.externalRecordId} later`
      return [{ ...rest, ...times, endedAt: shifted(record.endedAt), externalRecordId }]
    })
  const syncSleep = await connectPhone('oura', ['sleep'])
  const naps = later(samples(['sleep'], 3), -12)
  await syncSleep(naps)
  const cloud = await client.connectionCommand({ action: 'cloud_connect', service: 'oura' })
  await fetch(`${cloud.authorizationUrl}&answer=allow`, { method: 'POST' })
  // The cloud's 30 nights stand beside the three shifted sleeps, which don't count as the same
  // nights although they lie only 12 hours away.
  expect(values('sleep_duration')).toHaveLength(33)
  // The phone now sends the three ordinary nights for the first time. They are recognised as the
  // cloud's, and with the three shifted ones they make six unchanged.
  expect(await syncSleep([...samples(['sleep'], 3), ...naps])).toMatchObject({ imported: 0, unchanged: 6 })

  const syncWorkouts = await connectPhone('hevy', ['exercise'])
  const lifting = sampleHealthRecords({ packageName: 'com.hevy', timezone: 'Europe/Zurich' }, ['exercise'], 30, noon)
  const evenings = later(lifting.slice(0, 4), 6)
  await syncWorkouts(evenings)
  await client.connectionCommand({ action: 'hevy_connect', service: 'hevy', apiKey: 'a-key-of-hevy' })
  for (let page = 0; page < 3; page++)
    await client.connectionCommand({ action: 'hevy_sync', service: 'hevy', revision: 1 })
  // Eight workouts from the cloud and four that lie six hours later make twelve, the number that
  // the phone then finds unchanged.
  expect(trainings.list(workspace)).toHaveLength(lifting.length + evenings.length)
  expect(await syncWorkouts([...lifting, ...evenings])).toMatchObject({ imported: 0, updated: 0, unchanged: 12 })
})

it.each(['mara', 'jonas'])(
  'has %s connected to the sources of their records, and to an assistant',
  async (username) => {
    await signIn(username)
    const { services, recentImports, sessions } = await client.loadConnections()
    expect(recentImports).not.toEqual([])
    // Each source named among the recent imports must also be listed as a service, though there
    // may be more services than imports.
    expect(services.map(({ service }) => service)).toEqual(
      expect.arrayContaining(recentImports.map(({ service }) => service)),
    )
    expect(sessions).not.toEqual([])
  },
)
