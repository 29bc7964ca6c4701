/*
 * Checks which readings count when several devices measure the same metric, from the plain reads
 * up to the week review, the training status and the assistant's context. Each test runs against a
 * freshly started service with a fixed clock, imports readings under the demo's ring and watch
 * sources, and then compares what the reads return. The first tests add a ring to mara's existing
 * demo history; the later ones build the whole history of nora by hand. Time passes only by making
 * another `Workspace` on the same database and account with a later date.
 */
import { beforeEach, describe, expect, it, onTestFinished } from 'vitest'
import { SleepStage } from '@/contract/reads/sleepVocabulary'
import type { RecordSource } from '@/contract/records/recordSource'
import { ConnectedService } from '@/contract/records/vocabulary'
import { IntegrationTransport } from '@/contract/sync/connectedServices'
import { heartBaseline } from '@/foundation/health/heartBaseline'
import { sleepStageSweep, stageMinutes } from '@/foundation/health/sleepSweep'
import { TestService } from '@tests/support/testService'
import { readAssistantContext } from '../assistant/assistantContext'
import { disconnect, renewed, saveConnection } from '../connections/storedConnections'
import { recordNight } from '../demo/demoNight'
import { demoSources } from '../demo/demoSources'
import { trainingStatus } from '../movement/trainingStatus'
import { muscleLoad } from '../movement/muscleLoad'
import { personContext } from '../movement/personContext'
import { Workspace } from '../storage/workspace'
import { weekReview } from '../week/weekReview'
import { comparableReadings, countedReadings, latestReadings } from './countedReadings'
import { heartHistory } from './heartHistory'
import { observations, readingsOf } from './observations'
import { sleepOverview, sleepTimeline } from './sleepReads'

/**
 * The day offsets below count from this date, and the readings of today are timed before 11:00 UTC
 * so that they already lie in the past.
 */
const now = new Date('2026-03-12T11:00:00Z')
let running: TestService
let workspace: Workspace

beforeEach(async () => {
  running = await TestService.start({ now: () => now })
  // Registered for each test from within the hook, so that the service is closed also when the
  // test fails.
  onTestFinished(() => running.close())
  workspace = running.service.workspace(running.service.accounts.idOf('mara') ?? 0)
})

/** One reading a day, the last of them today; each an hour after the watch has measured. */
function wearRing(metricCode: string, value: number, days: number, unit = 'ms') {
  // Runs from the oldest day to today: with 30 days, from 29 days ago down to 0. Each reading gets
  // its own import name from metric and day.
  for (let daysAgo = days - 1; daysAgo >= 0; daysAgo--) {
    const at = new Date(Date.parse('2026-03-12T08:00:00Z') - daysAgo * 86_400_000)
    observations.import(workspace, at, { metricCode, value, unit }, demoSources.ring, `ring ${metricCode} ${daysAgo}`)
  }
}
const values = (readings: ReturnType<typeof readingsOf>) => readings.map(({ body }) => body.data.value)

it('averages and compares what the usual device measures, also once another one measures later on each day', () => {
  const metric = 'heart_rate_variability'
  // Gathers four separate consumers of the same metric, so that one comparison shows whether any
  // of them lets the second device in.
  const read = () => {
    const context = personContext(workspace)
    const status = trainingStatus(workspace, [], muscleLoad(workspace, [], context), context)
    return {
      average: status?.statuses.map(({ hrv }) => hrv),
      baseline: heartBaseline(heartHistory(workspace, metric), now.toISOString(), 'Europe/Zurich'),
      latest: latestReadings(workspace).find(({ body }) => body.data.metricCode === metric),
      told: readAssistantContext(workspace, { kind: 'target', metricCode: metric }).evidence,
    }
  }
  const before = read()
  // Without this, two baselines that are both unavailable would compare as equal and prove
  // nothing.
  expect(before.baseline.reason).toBe('available')
  wearRing(metric, 20, 30)
  expect(read()).toEqual(before)
  // The thirty readings of the ring are stored nonetheless: they are passed over when reading, not
  // when importing.
  expect(readingsOf(workspace, metric).filter(({ body }) => body.data.value === 20)).toHaveLength(30)
})

it('shows another device’s reading on a day without the usual one, and goes over to it when that is no longer worn', () => {
  const metric = 'resting_heart_rate'
  for (const { id, at, body } of readingsOf(workspace, metric)) {
    // Timestamps compare as text here. One with a time on 10 March is longer than the bare day and
    // so sorts after it, which retracts the 10th, 11th and 12th: the three days on which the ring
    // then measures.
    if (at > '2026-03-10') workspace.save(observations.kind, id, { ...body, retracted: true })
  }
  wearRing(metric, 70, 3, 'bpm')
  // The three days of the ring come first, then 9 March, the last day that the usual device still
  // has.
  expect(
    values(countedReadings(workspace, metric, { newestFirst: true, limit: 4 })).map((value) => value === 70),
  ).toEqual([true, true, true, false])
  // A gap of three days doesn't yet change the usual device, so the values to compare reach
  // further back instead of mixing in the ring's.
  expect(values(comparableReadings(workspace, metric, { newestFirst: true, limit: 3 }))).not.toContain(70)
  // The same stored readings seen a week later: the former device has been silent since 9 March,
  // and the ring has become the one to compare with.
  const nextWeek = new Workspace(workspace.database, workspace.account, new Date('2026-03-19T11:00:00Z'))
  expect(values(comparableReadings(nextWeek, metric, { newestFirst: true, limit: 3 }))).toEqual([70, 70, 70])
})

it('counts the fuller of two counts of a day', () => {
  const steps = () => weekReview(workspace)?.days.map((day) => day.steps?.value)
  const before = steps()
  // Lower than the demo's own counts on the days of the review, so nothing may change; the 5000
  // below is higher than the demo's and must win on each day. One reading a day remains, so a
  // limit of 14 covers 14 days.
  wearRing('step_count', 2001, 30, 'steps')
  expect(steps()).toEqual(before)
  wearRing('active_energy', 5000, 30, 'kcal')
  expect(values(countedReadings(workspace, 'active_energy', { newestFirst: true, limit: 14 }))).toEqual(
    Array.from({ length: 14 }, () => 5000),
  )
})

describe('of a person with two devices', () => {
  const { ring, watch } = demoSources
  const units: Readonly<Record<string, string>> = { body_temperature: 'celsius', oxygen_saturation: 'percent' }
  let nora: Workspace
  beforeEach(() => {
    // This hook runs after the outer one, whose service it needs. The tests list some results in
    // full, so they rely on nora starting without readings of these metrics.
    nora = workspace.of(running.service.accounts.idOf('nora') ?? 0)
  })

  // Times are in UTC, and a negative number of days lies in the future: -18 is 30 March.
  const on = (daysAgo: number, time: string) =>
    new Date(Date.parse(`2026-03-12T${time}:00Z`) - daysAgo * 86_400_000).toISOString()
  // The name is made of source, metric and time, so that two devices measuring at the same moment
  // remain two readings.
  const measure = (source: RecordSource, metricCode: string, daysAgo: number, time: string, value: number) => {
    const at = on(daysAgo, time)
    const name = [source.label, metricCode, at].join(' ')
    observations.import(nora, at, { metricCode, value, unit: units[metricCode] ?? 'ms' }, source, name)
  }
  // Counts down and includes both ends: `days(39, 12)` has 28 entries, `days(-4, -18)` has 15.
  const days = (first: number, last: number) => Array.from({ length: first - last + 1 }, (_, index) => first - index)

  it('counts the one with the longer habit also at the end of March, with all of February', () => {
    const metric = 'heart_rate_variability'
    const march30 = -18
    // The watch measures from 1 to 28 February and again from 16 to 30 March, 43 days in all.
    for (const daysAgo of [...days(39, 12), ...days(-4, march30)]) measure(watch, metric, daysAgo, '05:00', 60)
    // The ring measures on the 30 days from 1 March on, twice as many as the watch in that month,
    // and an hour later each day. Still the watch must count.
    for (const daysAgo of days(11, march30)) measure(ring, metric, daysAgo, '06:00', 20)
    const read = new Workspace(nora.database, nora.account, new Date(on(march30, '12:00')))
    expect(values(countedReadings(read, metric, { newestFirst: true, limit: 5 }))).toEqual([60, 60, 60, 60, 60])
  })

  it.each([
    ['after', '09:00'],
    ['before', '05:00'],
  ])('never hides a fever or a lack of oxygen that another one measures %s the usual one', (_, time) => {
    for (const daysAgo of days(20, 0)) {
      measure(ring, 'body_temperature', daysAgo, '07:00', 36.5)
      measure(ring, 'oxygen_saturation', daysAgo, '07:00', 96)
    }
    // A fever today, and 36.9 yesterday as the counterpart: an ordinary value of the other device
    // gets no exception.
    measure(watch, 'body_temperature', 0, time, 39.4)
    measure(watch, 'oxygen_saturation', 0, time, 86)
    measure(watch, 'body_temperature', 1, time, 36.9)
    // Temperature was measured first, hence this order.
    expect(values(latestReadings(nora))).toEqual([39.4, 86])
    const compared = { newestFirst: true, limit: 3 }
    expect(values(comparableReadings(nora, 'body_temperature', compared))).toContain(39.4)
    expect(values(comparableReadings(nora, 'oxygen_saturation', compared))).toContain(86)
    // Today the fever takes the place of the ring's 36.5 instead of standing beside it; yesterday
    // the ring's 36.5 counts and not the watch's 36.9.
    expect(values(countedReadings(nora, 'body_temperature', compared))).toEqual([39.4, 36.5, 36.5])
  })

  it('goes on with the new device after a single night with the former one', () => {
    const metric = 'heart_rate_variability'
    for (const daysAgo of days(100, 15)) measure(watch, metric, daysAgo, '06:00', 40)
    for (const daysAgo of days(14, 0)) measure(ring, metric, daysAgo, '06:00', 60)
    // It sends each of its samples.
    for (const minute of days(49, 10)) measure(watch, metric, 1, `05:${minute}`, 40)
    // Seven days, from 6 March up to the start of 13 March, among them the night with both
    // devices.
    const week = { from: on(6, '00:00'), before: on(-1, '00:00') }
    expect(values(comparableReadings(nora, metric, week))).toEqual(days(6, 0).map(() => 60))
    // Fifteen days of the ring, one value each, and then the watch's last day before the change.
    expect(values(countedReadings(nora, metric, { newestFirst: true, limit: 16 }))).toEqual([
      ...days(14, 0).map(() => 60),
      40,
    ])
  })

  it('leaves the past as it was when a source is disconnected, and counts the other one from then on', () => {
    const metric = 'heart_rate_variability'
    const polar = { service: ConnectedService.Polar, transport: IntegrationTransport.HealthConnect }
    const sleepOf = (source: RecordSource, daysAgo: number, minutes: number) => {
      const endedAt = on(daysAgo, '06:00')
      const service = source.connectedService ?? ConnectedService.Oura
      recordNight(nora, { service, device: service, source, endedAt, minutes, minutesToSleep: 5, pulse: 50 })
    }
    saveConnection(nora, renewed(nora, polar, ['sleep', 'heart_rate_variability']))
    for (const daysAgo of days(40, 0)) {
      measure(watch, metric, daysAgo, '06:00', 40)
      sleepOf(watch, daysAgo, 480)
      // The ring joins twenty days ago. From then on both devices tell of each day, with values
      // that differ so that the result shows which one was chosen.
      if (daysAgo > 20) continue
      measure(ring, metric, daysAgo, '06:10', 60)
      sleepOf(ring, daysAgo, 450)
    }
    // Reads `nora` anew at each call, so it follows the variable when that is set to another
    // workspace.
    const read = () => ({
      nights: sleepOverview(nora).nights.map(({ main }) => main.recordedMinutes),
      variability: values(countedReadings(nora, metric)),
    })
    const before = read()
    expect(before.variability).toEqual(days(40, 0).map(() => 40))
    disconnect(nora, polar, 1)
    // Disconnecting must not hand the past days to the ring, neither for the nights nor for the
    // variability.
    expect(read()).toEqual(before)
    nora = new Workspace(nora.database, nora.account, new Date(on(-1, '11:00')))
    measure(ring, metric, -1, '06:10', 60)
    // The device to compare with is chosen at the end of the span and then holds for all of it. So
    // 12 and 11 March yield the ring's 60 here, although the watch's 40 counted on those days.
    expect(values(comparableReadings(nora, metric, { newestFirst: true, limit: 3 }))).toEqual([60, 60, 60])
  })

  it('draws the stages of the watch up to when its battery died, and then what the phone tells', () => {
    const polar = { service: ConnectedService.Polar, device: 'Watch', source: watch, pulse: 50, minutesToSleep: 5 }
    recordNight(nora, { ...polar, endedAt: on(0, '03:00'), minutes: 300 })
    const phone = { ...watch, label: 'Samsung Health', connectedService: ConnectedService.SamsungHealth }
    const [startedAt, endedAt] = [on(1, '21:50'), on(0, '06:00')]
    const offsets = { startZoneOffsetSeconds: 3600, endZoneOffsetSeconds: 3600 }
    // From 21:50 to 06:00 are 490 minutes, which the phone tells as sleep without finer stages.
    const stages: [SleepStage, number][] = [[SleepStage.Sleeping, 490]]
    const sleep = {
      startedAt,
      endedAt,
      ...offsets,
      service: phone.connectedService,
      device: 'Phone',
      stages,
      heartRate: null,
    }
    const data = { metricCode: 'sleep_duration', value: 490, unit: 'min', details: { sleep } }
    observations.import(nora, endedAt, data, phone, 'night of the phone')

    const [night] = sleepOverview(nora).nights
    const ids = night?.main.sessions.map(({ recordId }) => recordId) ?? []
    const { sessions } = sleepTimeline(nora, ids)
    expect(sessions.map(({ recordId }) => recordId)).toEqual(ids)
    // The watch has 300 minutes up to 03:00, and the phone adds the 180 from there to 06:00. The
    // ten minutes that the phone began earlier don't count.
    expect(night?.main.recordedMinutes).toBe(480)
    // Adding up the stages of the timeline's sessions must give the overview's figures, so the two
    // reads have to cut the overlap in the same way.
    expect(stageMinutes(sleepStageSweep(sessions.map(({ session }) => session)))).toEqual(night?.main.stages)
  })

  it('takes the night for the latest sleep, in one piece and without the nap after it', () => {
    const { service, ...of } = { service: ConnectedService.Polar, device: 'Watch', source: watch, pulse: 50 }
    const sleep = (endedAt: string, minutes: number) =>
      recordNight(nora, { ...of, service, endedAt, minutes, minutesToSleep: 5 })
    sleep(on(1, '06:00'), 480)
    sleep(on(0, '02:00'), 240)
    // Begins 40 minutes after the part that ended at 02:00; the two are to count as one night.
    sleep(on(0, '06:00'), 200)
    // Read before the nap is stored, so that the expected minutes can't contain it.
    const night = sleepOverview(nora).nights[0]?.main
    sleep(on(0, '10:30'), 28)
    const [latest] = latestReadings(nora)
    expect(latest).toMatchObject({ at: on(0, '06:00'), body: { data: { value: night?.asleepMinutes } } })
    // Four recordings make two readings: the night before, and last night in one piece.
    expect(countedReadings(nora, 'sleep_duration')).toHaveLength(2)
  })
})
