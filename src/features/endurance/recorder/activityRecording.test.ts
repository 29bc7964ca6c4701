/*
 * Drives a recording through starts, pauses, reloads, failures and its result, against a made-up
 * phone. The phone holds a clock in milliseconds, a storage map, a list of events and a source
 * that hands out fixes up to the clock. Setting the clock moves nothing by itself: a test sets it
 * and then calls a method such as poll, pause or finish. Reopening builds another recording on the
 * same storage and source, which is how a reload is played.
 */
import { afterEach, describe, expect, it, vi } from 'vitest'
import type { EnduranceStep } from '@/contract/endurance/endurancePrescription'
import { expandEnduranceSteps } from '@/contract/endurance/enduranceSteps'
import type { LocationFix } from '@/foundation/tracking/track'
import { englishFormatting } from '@tests/support/exerciseHistories'
import { eachSecond, fixAt, sportOf, straightRun } from '@tests/support/madeUpTracks'
import { ActivityRecording } from './activityRecording'
import { type ActivityRecorderSource, LocationIssueError, type Reading } from './recorderPort'
import { readRecordingPreferences } from './recordingPreferences'
import { voiceCoachingConfig } from './voiceCoachingConfig'

const sport = sportOf('running')
const minute = (id: string, activity: EnduranceStep['activity'] = 'move'): EnduranceStep => ({
  id,
  kind: 'work',
  activity,
  durationSeconds: { lower: 60, upper: 60 },
})

const fiveKilometres: EnduranceStep = {
  id: 'race',
  kind: 'work',
  activity: 'move',
  distanceMetres: { lower: 5000, upper: 5000 },
}

function phone(steps?: EnduranceStep[], fixes: LocationFix[] = straightRun(0, 2000)) {
  const kept = new Map<string, string>()
  const storage = {
    getItem: (key: string) => kept.get(key) ?? null,
    setItem: vi.fn((key: string, value: string) => void kept.set(key, value)),
    removeItem: (key: string) => void kept.delete(key),
  }
  const events: Reading['events'][number][] = []
  let now = 0
  const source = {
    coaches: true,
    start: vi.fn<ActivityRecorderSource['start']>(async () => {}),
    read: vi.fn<ActivityRecorderSource['read']>(async (_, after) => {
      // Fixes later than the clock don't exist yet. The cursor is a count: with 51 known and 51
      // read, the next read gives none.
      const known = fixes.filter(({ at }) => at <= now)
      // The whole list of events comes back with each read, so the recording itself has to pass
      // over those it has taken.
      return { fixes: known.slice(after), next: known.length, events }
    }),
    stop: vi.fn(async () => {}),
    clear: vi.fn(async () => {}),
    area: vi.fn(async () => ' Lindenpark '),
  }
  const open = () =>
    new ActivityRecording({
      sport,
      source,
      storageKey: 'run',
      storage: () => storage,
      steps: steps && expandEnduranceSteps({ steps }),
      notification: { title: 'Run', text: 'Recording' },
      clock: () => now,
      uuid: () => crypto.randomUUID(),
      coaching: (loops) =>
        voiceCoachingConfig(
          sport,
          readRecordingPreferences(sport, () => undefined),
          englishFormatting,
          loops,
        ),
    })
  async function reopen() {
    const restored = open()
    await restored.restore()
    return restored
  }
  const lastStart = () => source.start.mock.lastCall?.[0]
  return {
    recording: open(),
    reopen,
    source,
    lastStart,
    kept,
    storage,
    events,
    at: (seconds: number) => (now = seconds * 1000),
  }
}

// The last test puts in fake timers, which must not stay on when it fails.
afterEach(() => vi.useRealTimers())

// Active time is 0 to 100 and 160 to 261 seconds, so 201 in all. The minute of the pause counts
// for nothing.
it('comes back after a reload in every state, and saves what was active', async () => {
  const { recording, reopen, at, lastStart, source, kept } = phone()
  recording.setBackpackWeight(8)
  await recording.begin()
  at(100)
  const running = await reopen()
  expect(running.status).toBe('recording')
  await running.pause()
  at(160)
  const paused = await reopen()
  expect([paused.status, lastStart()?.paused]).toEqual(['paused', true])
  await paused.resume()
  at(261)
  await paused.finish()
  // The review opens long after the finish, yet completedAt stays at second 261.
  at(999)
  const review = await reopen()
  expect(review.result('km', [{ fieldCode: 'perceived_exertion', value: 6 }])).toMatchObject({
    completedAt: new Date(261_000).toISOString(),
    values: [
      { fieldCode: 'duration', value: 201 },
      { fieldCode: 'weight', value: 8 },
      { fieldCode: 'distance', value: 800 },
      { fieldCode: 'perceived_exertion', value: 6 },
    ],
  })
  // The fixes stay with the source until the review is closed, as a reload has to read them again.
  expect(source.clear).not.toHaveBeenCalled()
  await review.close()
  expect([kept.size, source.clear.mock.calls.length, review.summary.distanceMetres]).toEqual([0, 1, 0])
})

// The read during the restore fails, so the distance is 0 while the source still holds 600 seconds
// at four metres each. The next poll asks from the same place and gets 2400 metres.
it('calls no stretch missing that it only couldn’t read yet', async () => {
  const { recording, reopen, at, source } = phone()
  await recording.begin()
  at(600)
  source.read.mockRejectedValueOnce(new Error('unavailable'))
  const restored = await reopen()
  expect(restored.summary).toMatchObject({ distanceMetres: 0, lostSignal: false })
  await restored.poll()
  expect(restored.summary).toMatchObject({ distanceMetres: expect.closeTo(2400), lostSignal: false })
})

it('adds the laps of a loop to the splits', async () => {
  // The circumference is 400 metres, so a lap at four metres a second takes 100 seconds. After 230
  // seconds there are two full laps and 120 metres of a third.
  const radius = 200 / Math.PI
  const { recording, at } = phone(
    undefined,
    eachSecond(0, 230, (second) =>
      fixAt(second, radius * Math.sin((4 * second) / radius), radius * Math.cos((4 * second) / radius)),
    ),
  )
  await recording.begin()
  at(230)
  await recording.finish()
  expect(recording.completedLoops).toBe(2)
  expect(recording.result('km').endurance?.splits.map(({ kind }) => kind)).toEqual(['kilometer', 'lap', 'lap'])
})

describe('automatic pauses', () => {
  it('begin in the past, end by themselves, and are taken once', async () => {
    const { recording, reopen, at, events, lastStart } = phone()
    await recording.begin()
    at(50)
    await recording.poll()
    // The event lies 20 seconds before what was already read, so the active time shrinks from 50
    // seconds to 30 and the distance from 200 metres to 120.
    events.push({ kind: 'auto_pause', at: 30_000 })
    await recording.poll()
    expect(recording.summary).toMatchObject({ activeMilliseconds: 30_000, distanceMetres: expect.closeTo(120) })
    const restored = await reopen()
    // An automatic pause isn't passed to the source as one made by the person, so paused stays
    // undefined.
    expect([restored.autoPaused, lastStart()?.paused]).toEqual([true, undefined])
    await restored.resume()
    // The source sends the pause at second 30 again, and it must not take hold twice.
    await restored.poll()
    expect(restored.status).toBe('recording')

    // Active are 0 to 30, 50 to 60 and 70 to 80 seconds, which makes 50.
    events.push({ kind: 'auto_pause', at: 60_000 }, { kind: 'auto_resume', at: 70_000 })
    at(80)
    await restored.poll()
    expect([restored.status, restored.summary.activeMilliseconds]).toEqual(['recording', 50_000])
  })

  it('never end a pause that the person made', async () => {
    const { recording, events } = phone()
    await recording.begin()
    await recording.pause()
    events.push({ kind: 'auto_resume', at: 1000 })
    await recording.poll()
    expect(recording.status).toBe('paused')
  })

  // Standing is the point of a resting step, so there the source is told not to pause by itself,
  // and an event that comes anyway is passed over.
  it.each([
    ['walk', true],
    ['rest', false],
  ] as const)('with a %s step: %s', async (activity, pauses) => {
    const { recording, lastStart, events, at } = phone([minute('work'), minute('recover', activity)])
    await recording.begin()
    events.push({ kind: 'auto_pause', at: 61_000 })
    at(70)
    await recording.poll()
    expect([lastStart()?.coaching?.autoPause !== null, recording.autoPaused]).toEqual([pauses, pauses])
  })
})

// The first minute ends by itself at second 60, and the second step is cut off at second 100 after
// 40 of its 60 seconds, hence partial. The 500 seconds after it, with their distance and climb,
// must not reach the result.
it('ends a guided result with its last step, without the way home', async () => {
  const climbing = eachSecond(0, 600, (second) => fixAt(second, 4 * second, 0, { altitude: second }))
  const { recording, at } = phone([minute('first'), minute('last')], climbing)
  await recording.begin()
  at(100)
  recording.advanceStep()
  at(600)
  await recording.finish()
  const { activeSeconds, distanceMetres, endurance, values, guide } = recording.result('km')
  expect([activeSeconds, distanceMetres]).toEqual([100, 400])
  expect(guide?.steps.map(({ outcome }) => outcome)).toEqual(['completed', 'partial'])
  expect(endurance?.splits).toMatchObject([{ distanceMeters: 400, elapsedSeconds: 100 }])
  expect(endurance?.samples.at(-1)).toMatchObject({ elapsedMilliseconds: 100_000, distanceMeters: 400 })
  expect(values.find(({ fieldCode }) => fieldCode === 'elevation_gain')?.value).toBeLessThanOrEqual(100)
})

// The one step asks for 5000 metres and gets 5250. Two timed steps can't share out one total, so
// their distances stay undefined.
it.each<[string, EnduranceStep[], (number | undefined)[], string[]]>([
  ['goes to a single step, and decides whether its goal was reached', [fiveKilometres], [5250], ['completed']],
  [
    'is left out of several steps, of which nobody knows it',
    [minute('a'), minute('b')],
    [undefined, undefined],
    ['completed', 'completed'],
  ],
])('a distance that a treadmill shows %s', async (_, steps, distances, outcomes) => {
  const { recording, reopen, at } = phone(steps)
  await recording.begin(true)
  at(1500)
  await recording.finish()
  // Told in the review and read from a reopened recording, so it has to have been stored.
  recording.tellDistance(5250)
  const { guide } = (await reopen()).result('km')
  expect(guide?.steps.map(({ distanceMetres }) => distanceMetres)).toEqual(distances)
  expect(guide?.steps.map(({ outcome }) => outcome)).toEqual(outcomes)
})

describe('trouble', () => {
  it.each([
    [new LocationIssueError('location_denied'), { locationIssue: 'location_denied', screenOffGpsRestricted: false }],
    [new LocationIssueError('screen_off_gps'), { locationIssue: null, screenOffGpsRestricted: true }],
    [new Error('crash'), { locationIssue: 'unavailable' }],
  ])('at the start (%s) keeps nothing, and leaves recording the time', async (error, shown) => {
    const { recording, source, kept, at } = phone()
    source.start.mockRejectedValue(error)
    await recording.begin()
    expect(recording).toMatchObject({ status: 'ready', ...shown })
    expect(kept.size).toBe(0)
    await recording.begin(true)
    at(30)
    await recording.finish()
    expect(recording.result('km')).toEqual({
      activeSeconds: 30,
      distanceMetres: null,
      completedAt: expect.any(String),
      values: [{ fieldCode: 'duration', value: 30 }],
    })
  })

  it('on the way pauses, and keeps the route so far when the person goes on without', async () => {
    const { recording, source, at } = phone(undefined, straightRun(0, 50))
    await recording.begin()
    at(50)
    source.start.mockRejectedValue(new LocationIssueError('location_disabled'))
    // The failure pauses at second 50. The clock stands still until the person goes on without the
    // route, so the pause has no length and all 90 seconds count, while the distance stays at the
    // 200 metres covered before.
    await recording.syncLocation()
    await recording.resume()
    expect(recording).toMatchObject({ status: 'paused', locationIssue: 'location_disabled' })
    await recording.resume(true)
    at(90)
    await recording.finish()
    expect(recording.result('km')).toMatchObject({ activeSeconds: 90, distanceMetres: 200 })
  })

  it('with the last read is not passed over', async () => {
    const { recording, source, at } = phone()
    await recording.begin()
    at(100)
    // The first failure meets finish and the second the first catchUp, so the second catchUp is
    // the one that reads.
    source.read.mockRejectedValueOnce(new Error('busy')).mockRejectedValueOnce(new Error('busy'))
    await recording.finish()
    expect(await recording.catchUp()).toBe(false)
    expect(await recording.catchUp()).toBe(true)
    expect(recording.result('km').distanceMetres).toBe(400)
  })

  it('with the storage is told, and stops nothing', async () => {
    const { recording, storage } = phone()
    storage.setItem.mockImplementation(() => {
      throw new Error('full')
    })
    await recording.begin()
    expect(recording).toMatchObject({ status: 'recording', storageUnavailable: true })
  })

  it.each(['{"version":2}', '{"version":1,"recordingId":"a","gps":true,"events":[]}'])(
    'leaves %s alone',
    async (stored) => {
      const { reopen, kept } = phone()
      // Neither text is restored, and neither is overwritten or removed.
      kept.set('run', stored)
      expect([(await reopen()).status, kept.get('run')]).toEqual(['ready', stored])
    },
  )
})

it('calls off a start whose screen has gone', async () => {
  const { recording, source, kept } = phone()
  // begin runs up to its wait for the source before dispose is called, so the source has been
  // asked to start but nothing is stored yet.
  const starting = recording.begin()
  recording.dispose()
  await starting
  expect([kept.size, source.stop.mock.calls.length]).toEqual([0, 1])
})

it('reads once at a time, and drops an answer for a recording that was closed', async () => {
  const { recording, source, at, kept, events } = phone()
  await recording.begin()
  at(50)
  events.push({ kind: 'auto_pause', at: 9000 })
  // The second poll joins the read of the first, and close makes that read's answer void before it
  // arrives.
  await Promise.all([recording.poll(), recording.poll(), recording.close()])
  await recording.begin()
  expect(source.read).toHaveBeenCalledOnce()
  expect(recording.summary.points).toEqual([])
  expect(kept.get('run')).not.toContain('pause')
})

it('names the area around the middle of the route, unless that takes too long', async () => {
  const { recording, source, at } = phone()
  await recording.begin()
  // Fixes at seconds 0 to 6 make seven, and the middle one has index 3, 12 metres along.
  at(6)
  await recording.poll()
  expect(await recording.area('de')).toBe('Lindenpark')
  expect(source.area).toHaveBeenCalledWith(fixAt(3, 12).latitude, 0, 'de')
  vi.useFakeTimers()
  source.area.mockReturnValue(new Promise(() => {}))
  const late = recording.area('de')
  await vi.advanceTimersByTimeAsync(4000)
  expect(await late).toBeUndefined()
})
