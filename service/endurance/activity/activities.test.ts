/*
 * Runs one test service with a fixed clock, fills a workspace with recordings and phone syncs, and
 * checks what the detail, the list, the progress and the timeline say of them. Expected figures
 * follow from made-up tracks of known speed, mostly 3 m/s, so they can be worked out by hand.
 * Recordings are written straight to the workspace, while syncs, edits and merges mostly pass
 * through the client. The workspace is not emptied between tests: those that need a day take a
 * fresh one from a counter, and best efforts can still reach back to earlier runs.
 */
import { randomUUID } from 'node:crypto'
import { afterAll, beforeAll, describe, expect, it } from 'vitest'
import { validateXML } from 'xmllint-wasm'
import { SplitKind } from '@/contract/endurance/activityDetail'
import type { EnduranceMergeRoute } from '@/contract/exercises/exerciseRecords'
import type { WorkoutRecord } from '@/contract/sync/workoutRecord'
import { CompanionRepository } from '@/core/client/companionRepository'
import { sum } from '@/foundation/numbers/statistics'
import { northwards, recordActivity } from '@tests/support/recordedActivities'
import { TestService } from '@tests/support/testService'
import { exerciseOf } from '../../connections/importedRecords'
import { recordOfInstance, trainings } from '../../movement/trainings'
import { planItemKind } from '../../plans/plans'
import { removeRecord } from '../../records/recordRemoval'
import { correctRecord } from '../../records/records'
import { visibilityOf } from '../../social/access'
import { applyChosenVisibility } from '../../social/recordingVisibility'
import type { Workspace } from '../../storage/workspace'
import { changeKind, changesByRecord } from '../../timeline/changes'
import { activitiesOf } from '../enduranceActivities'
import { recordSession } from '../../workouts/recordSession'
import { enduranceProgress } from '../enduranceProgress'
import { enduranceWorkout } from './activityDetail'
import { activitySeries, hasRoute, idOfActivity, saveActivitySeries } from './activitySeries'
import { plainLap } from './activitySplits'
import { emptySample } from './sampleChannels'

/**
 * The client and the workspace belong to the same account, so a test can write through one and
 * read through the other.
 */
let running: TestService
let client: CompanionRepository
let workspace: Workspace
const workspaceOf = (username: string) => running.service.workspace(running.service.accounts.idOf(username) ?? 0)

beforeAll(async () => {
  // With the clock at 11:00 on 12 March, the counter can hand out 71 mornings from 1 January
  // before one lies in the future.
  running = await TestService.start({ now: () => new Date('2026-03-12T11:00:00Z') })
  const token = await running.signIn('nora')
  client = new CompanionRepository({ apiBase: `${running.address}/api`, token: async () => token })
  workspace = workspaceOf('nora')
})
afterAll(() => running.close())

const required = <Value>(value: Value | undefined): Value => value ?? expect.fail('The answer lacks a value.')

let days = 0
/** Each test has a day of its own. */
function nextMorning() {
  // The counter rises before use, so the first day is 1 January, and Date.UTC carries day 32 over
  // to 1 February. The call takes the day and the returned function gives instants on it: at(600)
  // is 07:10.
  const start = Date.UTC(2026, 0, ++days, 7)
  return (seconds = 0) => new Date(start + seconds * 1000).toISOString()
}

/**
 * Plays a whole sync, with one run id and the revision that connecting returned. The result is the
 * head of the running list, so it names the imported record only if that is a run and comes first
 * there; callers that sync a walk ignore it. An empty list gives 0.
 */
async function syncFromPhone(record: Partial<WorkoutRecord> & Pick<WorkoutRecord, 'startedAt' | 'endedAt'>) {
  const phone = { service: 'garmin', deviceId: 'phone' } as const
  const { connection } = await client.connectionCommand({ action: 'connect', ...phone, categories: ['exercise'] })
  const run = { service: phone.service, revision: connection.revision, runId: randomUUID() }
  // The start serves as external id, so a second sync with the same start speaks of the same
  // record. The given fields are spread last and override the defaults.
  const workout: WorkoutRecord = {
    recordType: 'exercise',
    exerciseType: 'running',
    activity: 'running',
    externalRecordId: record.startedAt,
    dataOriginPackageName: 'app',
    observedAt: record.endedAt,
    lastModifiedAt: record.endedAt,
    ...record,
  }
  await client.connectionCommand({ action: 'begin', ...run, deviceId: phone.deviceId })
  await client.connectionCommand({ action: 'import', ...run, batchId: randomUUID(), records: [workout] })
  await client.connectionCommand({ action: 'finish', ...run })
  return (await client.loadEnduranceActivities('running')).activities[0]?.instanceId ?? 0
}

/**
 * A reading every 10 s with both ends included: pulse(300) has 31 readings, from 0 to 300,000 ms.
 */
const pulse = (seconds: number, rateAt: (second: number) => number = () => 150) =>
  Array.from({ length: seconds / 10 + 1 }, (_, index) => ({
    elapsedMilliseconds: index * 10_000,
    heartRate: rateAt(index * 10),
  }))
const seriesOf = async (instanceId: number) =>
  (await client.loadEnduranceWorkout(instanceId)).chart?.series.map(({ metric }) => metric)

describe('the detail', () => {
  it('has splits, best efforts and pace from the distances, and the earlier run on the same route', async () => {
    const earlier = recordActivity(workspace, { startedAt: nextMorning()(), seconds: 850, samples: northwards(850) })
    // Both earlier runs are as long as the one below, 850 s at 3 m/s or 2550 m, but this one heads
    // south and must not count as a similar route.
    const opposite = northwards(850, (second) => ({ latitude: 47 - second / 37_065 }))
    recordActivity(workspace, { startedAt: nextMorning()(), seconds: 850, samples: opposite })
    // A minute's wait, 1200 m at 4 m/s, then 3 m/s.
    const metresAt = (second: number) => 4 * Math.max(0, Math.min(300, second - 60)) + 3 * Math.max(0, second - 360)
    const samples = northwards(810, (second) => ({
      distanceMeters: metresAt(second),
      latitude: 47 + metresAt(second) / 111_195,
      heartRate: second <= 310 ? 140 : 160,
    }))
    const detail = await client.loadEnduranceWorkout(
      recordActivity(workspace, { startedAt: nextMorning()(), seconds: 810, samples }),
    )

    // The first kilometre holds the wait: 60 + 250 s. The second has 200 m at 4 m/s and 800 m at 3
    // m/s, so 50 + 266.7 s, and the last 550 m take 183.3 s. The pulse changes right where the
    // first split ends.
    expect(detail.splits.map((split) => [split.distanceMeters, split.elapsedSeconds, split.averageHeartRate])).toEqual([
      [1000, 310, 140],
      [1000, 317, 160],
      [550, 183, 160],
    ])
    // The fastest kilometre leaves out the wait that the first split includes: 1000 m at 4 m/s are
    // 250 s, from 60,000 ms on.
    expect(detail.bestEfforts).toMatchObject([
      { distanceMeters: 1000, elapsedSeconds: 250, basis: 'sample_interpolation', startsAtMilliseconds: 60_000 },
      { distanceMeters: 1609.344, elapsedSeconds: 437 },
    ])
    expect(detail.chart?.series[0]?.points.at(-1)).toMatchObject({ value: 1000 / 3, paceBasis: 'distance_time' })
    // 850 - 810 = 40 s. The array has to match in length, so the southward run would show up here.
    expect(detail.history?.similarRoutes).toMatchObject([{ instanceId: earlier, elapsedDifferenceSeconds: 40 }])
    expect(detail.history?.bestEfforts[0]).toMatchObject({ instanceId: detail.instanceId, elapsedSeconds: 250 })
  })

  // No samples stand behind these values. 5020 m is near enough to count as 5000 m, 5400 m is not,
  // and 5000 m in 25 s would be 200 m/s.
  it('takes a typed distance as a best effort only when it is the whole distance, and possible', async () => {
    const effortsOf = async (distance: number, duration: number) => {
      const exercise = exerciseOf('running_session', [{ distance, duration }])
      const instanceId = recordActivity(workspace, { startedAt: nextMorning()(), seconds: duration, exercise })
      return (await client.loadEnduranceWorkout(instanceId)).bestEfforts
    }
    expect(await effortsOf(5020, 1500)).toMatchObject([{ distanceMeters: 5000, basis: 'recorded_entry' }])
    expect(await effortsOf(5400, 1500)).toEqual([])
    expect(await effortsOf(5000, 25)).toEqual([])
  })

  const timesOf = (measured: readonly { distanceMeters: number | null; elapsedSeconds: number }[]) =>
    measured.map(({ distanceMeters, elapsedSeconds }) => [distanceMeters, elapsedSeconds])

  // 3600 m in 20 minutes with a stop in the middle, during which the recording's own clock stands still.
  it.each([
    { stop: 0, splits: [333, 333, 333, 200], efforts: [333, 536, 1000] },
    { stop: 40, splits: [333, 373, 333, 200], efforts: [333, 536, 1040] },
    // No best effort goes on after a rest.
    { stop: 1800, splits: [333, 2133, 333, 200], efforts: [333, 536] },
  ])('counts a stop of $stop s', async ({ stop, splits, efforts }) => {
    const at = nextMorning()
    // The index is the recorder's own clock, while recordedAt jumps by the stop after second 600.
    // That is at 1800 m, within the second kilometre, so a stop of 40 s turns its 333 s into 373
    // s. The fastest 1000 m and mile fit on one side of the stop; 3000 m cannot, and take 1000 +
    // 40 s.
    const samples = northwards(1200, (second) => ({
      recordedAt: at(second <= 600 ? second : second + stop),
      breakBefore: stop > 0 && second === 601,
    }))
    const id = recordActivity(workspace, { startedAt: at(), seconds: 1200, samples })
    const detail = await client.loadEnduranceWorkout(id)
    // The whole time and the pace over 3.6 km include the stop. Moving time is null, not 1200,
    // when nothing was paused.
    const elapsedSeconds = 1200 + stop
    expect(detail.summary).toMatchObject({
      elapsedSeconds,
      elapsedPaceSecondsPerKm: expect.closeTo(elapsedSeconds / 3.6),
      movingSeconds: stop > 0 ? 1200 : null,
      lacksStretch: false,
    })
    expect(detail.route?.lostSignal).toBe(false)
    expect(detail.splits.map((split) => split.elapsedSeconds)).toEqual(splits)
    expect(detail.splits[1]?.movingSeconds).toBe(stop > 0 ? 333 : null)
    expect(timesOf(detail.bestEfforts)).toEqual(
      efforts.map((seconds, index) => [[1000, 1609.344, 3000][index], seconds]),
    )
    const row = (await client.loadEnduranceActivities('running')).activities.find(({ instanceId }) => instanceId === id)
    expect(row).toMatchObject({ elapsedSeconds, movingSeconds: stop > 0 ? 1200 : null })
  })

  // Unlike in a stop, the elapsed clock runs on. Samples come once a second, so the index is the
  // second: silentBetween(100, 300) keeps 0 to 100 and 301 to 600, and marks 301 as following a
  // break.
  const silentBetween = (from: number, to: number) =>
    northwards(600, (second) => ({ breakBefore: second === to + 1 })).filter(
      (_, second) => second <= from || second > to,
    )

  // A gap of 20 s is let pass, one of 200 s is not. The sliced tracks have no break mark, so a
  // late first fix or an early last one has to be noticed from the 600 s that the recording lasts.
  it.each([
    ['nowhere', northwards(600), false],
    ['for a moment', silentBetween(100, 120), false],
    ['on the way', silentBetween(100, 300), true],
    ['at the start', northwards(600).slice(100), true],
    ['at the end', northwards(600).slice(0, 500), true],
  ])('says that a stretch is missing when GPS was lost %s', async (_, samples, isLost) => {
    const id = recordActivity(workspace, { startedAt: nextMorning()(), seconds: 600, samples })
    const { summary, route } = await client.loadEnduranceWorkout(id)
    expect([summary?.lacksStretch, route?.lostSignal]).toEqual([isLost, isLost])
    const { activities } = await client.loadEnduranceActivities('running')
    expect(activities.find(({ instanceId }) => instanceId === id)?.lacksStretch ?? false).toBe(isLost)
    const { progress } = enduranceProgress(workspace, 'running', 12)
    const summarised = progress.activities.find(({ instanceIds }) => instanceIds.includes(id))
    expect(summarised?.incompleteFields).toEqual(isLost ? ['distance'] : [])
    if (!isLost) return
    // A distance entered by hand stands for the whole run, so no stretch of it is lacking any
    // more.
    const change = { instanceId: id, changes: [{ entry: 0, fieldCode: 'distance', value: 1900 }] }
    const edit = { exercises: [change] }
    await client.saveSessionEdit({ recordId: recordOfInstance(id), mutationId: randomUUID(), edit })
    expect((await client.loadEnduranceWorkout(id)).summary?.lacksStretch, 'once the distance is corrected').toBe(false)
  })

  // With 200 s before the loss and 190 s after it, 600 m and 570 m are measured, so there is no
  // unbroken kilometre. With 400 s before it there are 1200 m, and a kilometre at 3 m/s takes 333
  // s.
  it.each([
    ['that lacks a stretch', 200, undefined, []],
    ['that lacks a stretch in which the pulse was measured', 200, undefined, [], 150],
    // The metres that were added lie where the signal was lost, and make nobody faster elsewhere.
    ['of an uncorrected speed', 400, 1900, [[1000, 333]]],
  ])('takes no time over a distance for a best effort %s', async (_, before, corrected, efforts, heartRate?) => {
    const [lost, after] = [600, 190]
    // The distance stands still while the signal is lost: with 200 s before, second 801 has 3 *
    // 201 = 603 m.
    const samples = northwards(before + lost + after, (second) => ({
      distanceMeters: 3 * (second <= before ? second : second - lost),
      breakBefore: second === before + lost + 1,
    })).flatMap((sample, second) => {
      // The index is still the second here. Samples of the lost stretch are dropped, or replaced
      // by ones with just a pulse, which must not make the stretch look measured.
      if (second <= before || second > before + lost) return [sample]
      return heartRate ? [{ ...emptySample(second * 1000), heartRate }] : []
    })
    const values = { duration: before + lost + after, distance: 3 * (before + after) }
    const exercise = exerciseOf('running_session', [values])
    const id = recordActivity(workspace, { startedAt: nextMorning()(), seconds: values.duration, samples, exercise })
    // A stored kilometre split must not be taken over as a best effort: the rows expect none, or
    // one of 333 s.
    const splits = [{ ...plainLap(817, 1000), kind: SplitKind.Kilometer }]
    saveActivitySeries(workspace, id, { splits, samples })
    // Here 1770 measured metres become 1900. Spreading the added 130 m over the whole track would
    // shorten the kilometre to about 310 s, which the expected 333 s rule out.
    if (corrected) {
      const changes = [{ entry: 0, fieldCode: 'distance', value: corrected }]
      const edit = { exercises: [{ instanceId: id, changes }] }
      await client.saveSessionEdit({ recordId: recordOfInstance(id), mutationId: randomUUID(), edit })
    }
    expect(timesOf((await client.loadEnduranceWorkout(id)).bestEfforts)).toEqual(efforts)
  })

  it.each([
    // 2 km of 3 m/s were 2.1 km.
    {
      corrected: 2100,
      splits: [
        [1000, 317],
        [1000, 317],
        [100, 32],
      ],
      efforts: [
        [1000, 317],
        [1609.344, 510],
      ],
    },
    // Too far from what the receiver saw for it to tell where the kilometres ended.
    { corrected: 1000, splits: [[1000, 666]], efforts: [[1000, 666]] },
  ])('goes by a distance corrected to $corrected m, until that is undone', async ({ corrected, splits, efforts }) => {
    // 666 s at 3 m/s are 1998 m. Corrected to 2100 m, the speed is 3.153 m/s, so 317 s for a
    // kilometre and 32 s for the last 100 m. Corrected to 1000 m, about half, the whole 666 s
    // stand for the one kilometre.
    const id = recordActivity(workspace, { startedAt: nextMorning()(), seconds: 666, samples: northwards(666) })
    const recordId = recordOfInstance(id)
    const before = await client.loadEnduranceWorkout(id)
    const change = { instanceId: id, changes: [{ entry: 0, fieldCode: 'distance', value: corrected }] }
    const edit = { exercises: [change] }
    const { activityId } = await client.saveSessionEdit({ recordId, mutationId: randomUUID(), edit })

    const detail = await client.loadEnduranceWorkout(id)
    expect(timesOf(detail.splits)).toEqual(splits)
    expect(timesOf(detail.bestEfforts)).toEqual(efforts)
    removeRecord(workspace, { target: { kind: 'activity', activityId: Number(activityId) } })
    // Compares the whole detail, so a derived figure left at its corrected value would fail here.
    expect(await client.loadEnduranceWorkout(id)).toEqual(before)
  })

  it('tells of the demo person what their totals say, and offers one twin', () => {
    const mara = workspaceOf('mara')
    const list = trainings.list(mara)
    const details = (['running', 'cycling'] as const)
      .flatMap((sport) => activitiesOf(list, sport))
      .map((activity) => enduranceWorkout(mara, idOfActivity(activity)))
    expect(details.filter(({ exerciseCode }) => exerciseCode === 'road_ride').length).toBeGreaterThan(2)
    // Tests that add recordings to this workspace have to remove them again, or the number of
    // twins could change.
    expect(details.filter(({ canMergeWithImported }) => canMergeWithImported)).toHaveLength(1)
    for (const { summary, samples, route, heartRate, bestEfforts } of details) {
      expect(route?.pointCount).toBeGreaterThan(40)
      expect(bestEfforts).not.toEqual([])
      // The answer keeps samples whose index is a multiple of the stride, so the last one is there
      // only if its index is such a multiple.
      expect(samples.at(-1)).toMatchObject({
        distanceMeters: summary?.distanceMeters,
        elapsedMilliseconds: (summary?.elapsedSeconds ?? 0) * 1000,
      })
      const inZones = sum(heartRate?.zones?.map(({ durationSeconds }) => durationSeconds) ?? [])
      expect(inZones).toBeLessThanOrEqual((summary?.elapsedSeconds ?? 0) + 2)
    }
    expect(details.some(({ zones }) => zones[0]?.metric === 'pace')).toBe(true)
  })
})

/**
 * Describes just the document expected below: the fixed name, two segments and two points in each.
 * The type decimal refuses exponents such as 1e-7, and a longitude must be below 180. Elevation
 * may be absent.
 */
const gpxSchema = `<schema xmlns="http://www.w3.org/2001/XMLSchema" targetNamespace="http://www.topografix.com/GPX/1/1" elementFormDefault="qualified">
  <element name="gpx"><complexType>
    <sequence><element name="trk"><complexType><sequence>
      <element name="name" type="string" fixed="Tom &amp; &lt;Jerry&gt; ../"/>
      <element name="trkseg" minOccurs="2" maxOccurs="2"><complexType><sequence>
        <element name="trkpt" minOccurs="2" maxOccurs="2"><complexType>
          <sequence><element name="ele" type="decimal" minOccurs="0"/><element name="time" type="dateTime"/></sequence>
          <attribute name="lat" type="decimal" use="required"/>
          <attribute name="lon" use="required"><simpleType><restriction base="decimal"><maxExclusive value="180"/></restriction></simpleType></attribute>
        </complexType></element>
      </sequence></complexType></element>
    </sequence></complexType></element></sequence>
    <attribute name="version" fixed="1.1" use="required"/><attribute name="creator" use="required"/>
  </complexType></element>
</schema>`

it('names the earlier of two equally fast runs, on the page of the later one too', async () => {
  const exercises = [
    {
      exerciseCode: 'easy_run',
      values: [],
      entries: [
        {
          values: [
            { fieldCode: 'distance', value: 3000 },
            { fieldCode: 'duration', value: 372 },
          ],
        },
      ],
    },
  ]
  // 3000 m in 372 s is about 8 m/s, well above the 3 or 4 m/s of the sampled tracks, so those
  // cannot take the first place. Of the two equal runs, the earlier has to keep it.
  const [first = 0, second = 0] = ['2025-06-01', '2025-06-08'].map((date) =>
    recordSession(workspace, { startedAt: `${date}T07:00:00Z`, exercises }),
  )
  // An instance id is built from the record id times 1000; adding 1 gives the first exercise of
  // the second run.
  const { history } = await client.loadEnduranceWorkout(second * 1000 + 1)
  expect(history?.bestEfforts).toMatchObject([{ distanceMeters: 3000, recordId: first }])
})

it('exports a route as GPX that an XML parser accepts, with a segment for each break', async () => {
  const at = nextMorning()
  // JavaScript prints 1e-7 and 1e30 with an exponent, and the schema excludes a longitude of 180.
  // The third sample has a break but no position, so the new segment has to begin with the fix
  // after it: 4 points in 2 segments.
  const samples = [
    { ...emptySample(0), latitude: 1e-7, longitude: -2e-9, elevationMeters: 1e-8, recordedAt: at() },
    { ...emptySample(1000), latitude: 0, longitude: 180, elevationMeters: 1e30, recordedAt: at(1) },
    { ...emptySample(2000), heartRate: 120, breakBefore: true },
    { ...emptySample(3000), latitude: 1, longitude: 1, recordedAt: at(603) },
    { ...emptySample(4000), latitude: 1, longitude: 2, elevationMeters: -3, recordedAt: at(604) },
  ]
  // XML 1.0 does not allow the control character even when escaped, so it has to go, while & and <
  // are escaped. The file name keeps neither the markup nor the path.
  const title = 'Tom &\u0001<Jerry> ../'
  const file = await client.loadRunningRouteExport(
    recordActivity(workspace, { startedAt: at(), seconds: 4, samples, title }),
  )
  expect(file).toMatchObject({ filename: `tom-jerry-${at().slice(0, 10)}.gpx`, pointCount: 4, segmentCount: 2 })
  expect((await validateXML({ xml: file.content, schema: gpxSchema })).errors).toEqual([])
  // The time is that of the wall clock, 604 s in, not the 4 s of elapsed time.
  expect(file.content).toContain(`<ele>-3.0</ele><time>${at(604)}</time>`)

  const withoutRoute = recordActivity(workspace, { startedAt: nextMorning()(), seconds: 60 })
  await expect(client.loadRunningRouteExport(withoutRoute)).rejects.toThrow('no route')
})

it('has a lap for every interval of an entry', async () => {
  const exercise = exerciseOf('running_session', [
    { duration: 600, distance: 1500 },
    { duration: 240, distance: 1000, intervals: 3 },
  ])
  // Duration and distance count for one interval: 600 + 3 * 240 = 1320 s and 1500 + 3 * 1000 =
  // 4500 m.
  const id = recordActivity(workspace, { startedAt: nextMorning()(), seconds: 1320, exercise })
  const { splits, summary } = await client.loadEnduranceWorkout(id)
  expect(splits.map(({ distanceMeters }) => distanceMeters)).toEqual([1500, 1000, 1000, 1000])
  expect(summary?.distanceMeters).toBe(4500)
})

it('counts the rests between intervals as pauses', async () => {
  // Five intervals have four rests between them: 5 * 90 = 450 s moving and 4 * 60 = 240 s of rest
  // make 690 s. Over 2000 m that is 345 s per km.
  const exercise = exerciseOf('running_interval', [{ duration: 90, distance: 400, intervals: 5, rest_duration: 60 }])
  const id = recordActivity(workspace, { startedAt: nextMorning()(), seconds: 690, exercise })
  const { summary } = await client.loadEnduranceWorkout(id)
  expect(summary).toMatchObject({ elapsedSeconds: 690, movingSeconds: 450, elapsedPaceSecondsPerKm: 345 })
})

it('keeps the readings and laps of an import, takes its route, and keeps that through a later sync', async () => {
  const at = nextMorning()
  const period = { startedAt: at(), endedAt: at(600) }
  const laps = [{ startedAt: at(), endedAt: at(300), distanceMeters: 900 }]
  // The pulse covers 300 of 600 s, hence 50 percent. The source's lap stays a lap and is not
  // replaced by kilometre splits.
  const instanceId = await syncFromPhone({ ...period, distanceMeters: 1800, sensorSamples: pulse(300), laps })
  const { routeImportSource, heartRate, splits } = await client.loadEnduranceWorkout(instanceId)
  expect(heartRate).toMatchObject({ averageBpm: 150, recordedPercent: 50 })
  expect(splits).toMatchObject([{ kind: 'lap', distanceMeters: 900, elapsedSeconds: 300 }])

  // Between 30 s and 500 s there is no point, so the route has to show a break at the fourth.
  const points = [0, 15, 30, 500, 515].map((second) => ({
    time: at(second),
    latitude: 47 + second / 37_065,
    longitude: 8,
  }))
  // The values that name the source go back along with the points; with another external id the
  // route is refused.
  const route = { ...required(routeImportSource), ...period, dataOriginPackageName: 'app', points }
  await expect(client.importExerciseRoute({ ...route, externalRecordId: 'other' })).rejects.toThrow('no longer exists')
  await client.importExerciseRoute(route)
  // This sync brings a full pulse and no route. The readings have to be replaced, 50 percent
  // becoming 100, without losing the imported route.
  await syncFromPhone({ ...period, distanceMeters: 1800, sensorSamples: pulse(600), lastModifiedAt: at(900) })

  const detail = await client.loadEnduranceWorkout(instanceId)
  expect(detail.route?.points.map(({ breakBefore }) => breakBefore)).toEqual([false, false, false, true, false])
  // The distance is the source's own, and lacks nothing.
  expect([detail.route?.lostSignal, detail.summary?.lacksStretch]).toEqual([true, false])
  expect(detail.heartRate?.recordedPercent).toBe(100)
  expect(detail.routeImportSource).toBeUndefined()
})

it.each([
  ['that brings totals only', {}, undefined, 1800],
  ['with its pulse', { sensorSamples: pulse(1800) }, undefined, 1800],
  ['whose route goes on throughout', {}, 0, 1800],
  // As in an own recording, no best effort goes on after a rest.
  ['whose route shows a rest', {}, 300, undefined],
])('counts the pauses into the best time over the distance of an import %s', async (_, more, rest, seconds) => {
  const at = nextMorning()
  const period = { startedAt: at(), endedAt: at(1800) }
  // Of the 1800 s, 1500 s are active, yet the time for the 5000 m has to be 1800 s.
  const instanceId = await syncFromPhone({ ...period, distanceMeters: 5000, activeSeconds: 1500, ...more })
  // Undefined means no route and 0 a route without a gap, so a check for truthiness would skip the
  // third row.
  if (rest !== undefined) {
    const { routeImportSource } = await client.loadEnduranceWorkout(instanceId)
    // A step of 1 / 4003 degree is about 27.8 m, and 180 of them make 5000 m. For a rest of 300 s,
    // the points from 910 to 1200 s are dropped.
    const points = Array.from({ length: 181 }, (__, index) => ({
      time: at(index * 10),
      latitude: 47 + index / 4003,
      longitude: 8,
    })).filter((__, index) => index <= 90 || index * 10 > 900 + rest)
    const route = { ...required(routeImportSource), ...period, dataOriginPackageName: 'app', points }
    await client.importExerciseRoute(route)
  }
  const { bestEfforts } = await client.loadEnduranceWorkout(instanceId)
  expect(bestEfforts.find(({ distanceMeters }) => distanceMeters === 5000)?.elapsedSeconds).toBe(seconds)
})

it('takes no pause that a source tells of for a loss of the signal', async () => {
  const at = nextMorning()
  const period = { startedAt: at(), endedAt: at(600) }
  const instanceId = await syncFromPhone({ ...period, distanceMeters: 900, activeSeconds: 300 })
  const { routeImportSource } = await client.loadEnduranceWorkout(instanceId)
  // The source tells of 600 - 300 = 300 s of pause, and the points are silent for 305 s, from 150
  // to 455 s. The break stays in the route but is not called a loss.
  const points = [0, 50, 100, 150, 455, 500, 550, 600].map((second) => ({
    time: at(second),
    latitude: 47 + second / 1e5,
    longitude: 8,
  }))
  await client.importExerciseRoute({ ...required(routeImportSource), ...period, dataOriginPackageName: 'app', points })
  const { route } = await client.loadEnduranceWorkout(instanceId)
  expect(route?.points.some(({ breakBefore }) => breakBefore)).toBe(true)
  expect(route?.lostSignal).toBe(false)
})

it('estimates a run by its distance, and counts a backpack', () => {
  const mara = workspaceOf('mara')
  // Removes the activity again once its estimate is read, so that the demo data stays as other
  // tests expect it.
  const kcal = (code: string, values: Record<string, number>) => {
    const id = recordActivity(mara, { startedAt: nextMorning()(), seconds: 0, exercise: exerciseOf(code, [values]) })
    const { summary } = enduranceWorkout(mara, id)
    removeRecord(mara, { target: { kind: 'record', recordId: recordOfInstance(id) } })
    return required(summary?.activeEnergy?.kcal)
  }
  const run = { duration: 3600, distance: 10_000 }
  expect(kcal('running_session', { ...run, duration: 2400 })).toBe(kcal('running_session', run))
  // With -1 digits, toBeCloseTo accepts a difference below 5. The weight costs a run about twice
  // what it costs a hike of the same 10 km.
  expect(kcal('running_session', { ...run, weight: 10 }) - kcal('running_session', run)).toBeCloseTo(90, -1)
  expect(kcal('hiking', { ...run, weight: 10 }) - kcal('hiking', run)).toBeCloseTo(45, -1)
  // A weight beyond belief is ignored, not cut to a maximum: the result equals that without one.
  expect(kcal('hiking', { ...run, weight: 10_000 })).toBe(kcal('hiking', run))
})

describe('merging', () => {
  // Takes the first candidate as the target and fails when there is none. The preview token comes
  // from the same answer. Spreading false adds no key, so addSensorReadings is sent only when it
  // is true.
  async function commandFor(sourceInstanceId: number, route: EnduranceMergeRoute) {
    const [candidate] = (await client.loadEnduranceMergeCandidates(sourceInstanceId)).candidates
    const { recording, previewToken, addSensorReadings } = required(candidate)
    const command = { sourceInstanceId, targetInstanceId: recording.instanceId, previewToken, route }
    return { candidate, command: { ...command, ...(addSensorReadings && { addSensorReadings }) } }
  }

  it('leaves the import with the own route, notes, plan item and privacy, once and for good', async () => {
    const at = nextMorning()
    const [planned] = workspaceOf('mara').list(planItemKind, { limit: 1 })
    // An item of the demo account serves as template. It starts without outcomes, so the one found
    // later comes from this recording.
    const item = { ...required(planned).body, status: 'pending' as const, outcomeRecordIds: [] }
    const planItemId = workspace.add(planItemKind, at(), item)
    const own = recordActivity(workspace, {
      startedAt: at(),
      seconds: 600,
      samples: northwards(600),
      notes: 'Windy',
      planItemId,
    })
    applyChosenVisibility(workspace, recordOfInstance(own), 'private')
    // The watch starts 100 s after the own recording, so the first 100 points of the own route
    // have no place in the import.
    const watch = { startedAt: at(100), endedAt: at(600), distanceMeters: 1490, sensorSamples: pulse(500) }
    const imported = await syncFromPhone(watch)

    const { candidate, command } = await commandFor(own, 'lithmore')
    expect(candidate).toMatchObject({ omittedRoutePoints: true, addSensorReadings: false })
    // The own recording has a route here, so giving it up by 'none' is refused; recordings without
    // one are merged that way below.
    await expect(client.mergeEndurance({ ...command, route: 'none' })).rejects.toThrow('Choose a route')
    // The second time as after an answer that was lost.
    for (const sent of [command, command]) expect(await client.mergeEndurance(sent)).toEqual({ instanceId: imported })
    // After the merge a later sync must not overwrite the import: 1490 m remain, not 9999.
    await syncFromPhone({ ...watch, distanceMeters: 9999, lastModifiedAt: at(5000) })

    const detail = await client.loadEnduranceWorkout(imported)
    expect(detail).toMatchObject({
      mergedFromLithmore: true,
      summary: { distanceMeters: 1490 },
      route: { pointCount: 501 },
    })
    // Time zero is now the start of the import, so the first sample has the position of second 100
    // of the own route, a distance counted from there, and the watch's pulse. Of 601 points, 501
    // are left.
    expect(detail.samples[0]).toMatchObject({
      distanceMeters: 0,
      heartRate: 150,
      latitude: northwards(100)[100]?.latitude,
    })
    expect(trainings.list(workspace, { from: at() })).toMatchObject([
      { body: { data: { notes: 'Windy', details: { planItemId } } } },
    ])
    expect(workspace.get(planItemKind, planItemId)?.body.outcomeRecordIds).toEqual([String(detail.recordId)])
    expect(visibilityOf(workspace, detail.recordId).visibility).toBe('private')
  })

  // The newest change of the record, as text because undoing takes it as an activity id.
  const latestChangeOf = (instanceId: number) =>
    String(required(workspace.latestIds(changesByRecord, [recordOfInstance(instanceId)])[0]))
  const undo = (activityId: string) => client.removeRecord({ target: { kind: 'activity', activityId }, preview: false })

  it('gives the earlier series back when added readings are undone', async () => {
    const at = nextMorning()
    const own = recordActivity(workspace, { startedAt: at(), seconds: 600, samples: northwards(600) })
    // A walk is no twin of a run, so the merge adds its pulse to the own recording and leaves both
    // in place.
    await syncFromPhone({ startedAt: at(), endedAt: at(600), activity: 'walking', sensorSamples: pulse(600) })
    const before = activitySeries(workspace, own)

    await client.mergeEndurance((await commandFor(own, 'lithmore')).command)
    // Without this check, a merge that changed nothing would pass the comparison after the undo.
    expect(activitySeries(workspace, own)).not.toEqual(before)
    await undo(latestChangeOf(own))
    expect(activitySeries(workspace, own)).toEqual(before)
  })

  it.each(['import', 'own recording'])('is one entry, and is undone as a whole from its %s', async (part) => {
    const at = nextMorning()
    const [planned] = workspaceOf('mara').list(planItemKind, { limit: 1 })
    const planItemId = workspace.add(planItemKind, at(), { ...required(planned).body, outcomeRecordIds: [] })
    const own = recordActivity(workspace, { startedAt: at(), seconds: 600, samples: northwards(600), planItemId })
    applyChosenVisibility(workspace, recordOfInstance(own), 'private')
    const watch = { startedAt: at(), endedAt: at(600), sensorSamples: pulse(600) }
    const imported = await syncFromPhone(watch)
    // Gathers what the merge touches: samples, routes, trainings, the plan item's outcomes and the
    // visibilities. Comparing it before and after shows whether the undo is complete.
    const state = () => ({
      series: [own, imported].map((id) => [activitySeries(workspace, id), hasRoute(workspace, id)]),
      trainings: trainings.list(workspace, { from: at() }).map(({ id, body }) => [id, body.data]),
      outcomes: workspace.get(planItemKind, planItemId)?.body.outcomeRecordIds,
      visibility: [own, imported].map((id) => visibilityOf(workspace, recordOfInstance(id)).visibility),
    })
    const before = state()

    await client.mergeEndurance((await commandFor(own, 'lithmore')).command)
    const records = [own, imported].map((id) => recordOfInstance(id))
    const entriesOf = async (record: number) => (await client.loadTimeline({ record: String(record) })).entries
    // One change belongs to both records, so the page of either shows the same entry.
    const [merge] = await entriesOf(required(records[1]))
    expect(merge).toMatchObject({ entityType: 'endurance_merge', undoable: true })
    expect((await entriesOf(required(records[0])))[0]).toEqual(merge)
    const { entries } = await client.loadTimeline({})
    // The merge appears once although it touches two records: its correction first, then the two
    // creations.
    expect(entries.filter(({ recordId }) => records.includes(Number(recordId))).map(({ action }) => action)).toEqual([
      'correct',
      'create',
      'create',
    ])

    await undo(latestChangeOf(part === 'import' ? imported : own))
    expect(state()).toEqual(before)
    expect((await commandFor(own, 'lithmore')).candidate).toBeDefined()
  })

  it('can still be undone where only the own recording had come back', async () => {
    const at = nextMorning()
    const own = recordActivity(workspace, { startedAt: at(), seconds: 600 })
    const imported = recordActivity(workspace, { startedAt: at(), seconds: 600, imported: true })
    const recorded = () => trainings.list(workspace, { from: at() }).map(({ body }) => body.data)
    const before = recorded()
    await client.mergeEndurance((await commandFor(own, 'none')).command)
    // As earlier versions left it.
    const { retracted: _, ...body } = required(workspace.get(trainings.kind, recordOfInstance(own))).body
    // Saves the own recording without its retracted mark and removes its change, so the undo has
    // to start from the import's change.
    workspace.save(trainings.kind, recordOfInstance(own), body)
    workspace.remove(changeKind, Number(latestChangeOf(own)))

    const [entry] = (await client.loadTimeline({ record: String(recordOfInstance(imported)) })).entries
    expect(entry).toMatchObject({ entityType: 'training', action: 'correct', undoable: true })
    await undo(latestChangeOf(imported))
    // The import gives back what it was given, and the own recording, already there, is neither
    // doubled nor dropped.
    expect(recorded()).toEqual(before)
  })

  it('refuses a token from before one of the recordings changed', async () => {
    const at = nextMorning()
    const own = recordActivity(workspace, { startedAt: at(), seconds: 600 })
    recordActivity(workspace, { startedAt: at(5), seconds: 600, imported: true })
    const { command } = await commandFor(own, 'none')
    // The token was issued with the candidates, and an added note is enough to make it stale. Both
    // recordings are still listed afterwards.
    const data = trainings.find(workspace, recordOfInstance(own))?.body.data
    correctRecord(workspace, recordOfInstance(own), { ...data, notes: 'Added since' })
    await expect(client.mergeEndurance(command)).rejects.toThrow('has changed')
    expect(trainings.list(workspace, { from: at() })).toHaveLength(2)
  })

  it('adds only the readings of another kind of recording, leaving out those of a pause', async () => {
    const at = nextMorning()
    // Paused for 300 s after the first 100.
    const samples = northwards(200, (second) => ({ recordedAt: at(second <= 100 ? second : second + 300) }))
    const own = recordActivity(workspace, { startedAt: at(), seconds: 200, samples })
    // The pulse is 80 during the pause, from 110 to 400 s, and 150 otherwise. An average of 150
    // shows that no reading of the pause was taken in.
    const sensorSamples = pulse(500, (second) => (second > 100 && second <= 400 ? 80 : 150))
    await syncFromPhone({ startedAt: at(), endedAt: at(500), activity: 'walking', sensorSamples })

    expect(await client.mergeEndurance((await commandFor(own, 'lithmore')).command)).toEqual({ instanceId: own })
    const detail = await client.loadEnduranceWorkout(own)
    expect(detail).toMatchObject({
      heartRate: { averageBpm: 150 },
      route: { pointCount: 201 },
      canMergeWithImported: false,
    })
    expect(trainings.list(workspace, { from: at() })).toHaveLength(2)
  })

  it.each([
    ['a clear twin, where it is allowed', true, 1800, 1],
    ['nothing where it is not', false, 1800, 2],
    ['no run of another length', true, 1400, 2],
  ])('merges by itself %s', async (_, enabled, distanceMeters, left) => {
    const at = nextMorning()
    // The setting is kept in the workspace, so each row sets it, and the last leaves it switched
    // on for whatever follows.
    await client.saveEnduranceMergePreferences({ enabled })
    recordActivity(workspace, { startedAt: at(), seconds: 600, samples: northwards(600) })
    // Starts 5 s later. The own 600 s at 3 m/s are 1800 m, so a sync with that distance is merged
    // without a command, and one with 1400 m is not.
    const imported = await syncFromPhone({
      startedAt: at(5),
      endedAt: at(605),
      distanceMeters,
      sensorSamples: pulse(600),
    })
    expect(trainings.list(workspace, { from: at() })).toHaveLength(left)
    // The phone sends no elevation, so finding it on the import shows that the own samples moved
    // there.
    expect((await seriesOf(imported))?.includes('elevation')).toBe(left === 1)
  })
})
