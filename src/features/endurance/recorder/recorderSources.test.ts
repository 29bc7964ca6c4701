// @vitest-environment happy-dom
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { appBetaErrorReports } from '@/core/diagnostics/betaErrorReports'
import { CorvaneActivityRecorder, recorderScript } from '@/core/native/simulatedPhone/activityRecorder'
import { englishFormatting } from '@tests/support/exerciseHistories'
import { sportOf } from '@tests/support/madeUpTracks'
import {
  activityRecorderSource,
  currentPositionLocator,
  NativeActivityRecorder,
  SimulatedActivityRecorder,
} from './recorderSources'
import { type IntervalTrigger, readRecordingPreferences } from './recordingPreferences'
import { voiceCoachingConfig } from './voiceCoachingConfig'

const options = { recordingId: 'run', title: 'Run', text: 'Recording' }
/**
 * Moves the clock alone: timers that fall due within the span don't run, unlike with
 * `advanceTimersByTime`.
 */
const pass = (seconds: number) => vi.setSystemTime(Date.now() + 1000 * seconds)

beforeEach(() => {
  localStorage.clear()
  // The clock starts at 0, so the `at` of a fix or event below reads directly as milliseconds
  // since the test began.
  vi.useFakeTimers({ now: 0 })
})
afterEach(() => vi.useRealTimers())

it('offers neither a route nor, once cancelled, a position in a plain browser', async () => {
  // Neither a native platform nor `recorder=simulated` in the address, so the module chose no
  // source when it loaded.
  expect(activityRecorderSource).toBeUndefined()
  await expect(currentPositionLocator.current(AbortSignal.abort())).rejects.toThrow('cancelled')
})

it('simulates one fix a second from the first start on', async () => {
  const source = new SimulatedActivityRecorder()
  await source.start(options)
  pass(9)
  // A second start continues the recording. If it moved the origin to 9 s, second 8 would be dated
  // 17000 instead of 8000.
  await source.start(options)
  expect(await source.read('run', 8)).toMatchObject({ fixes: [{ at: 8000 }, { at: 9000 }], next: 10 })
  // A cursor ahead of the clock is kept as it is: `next` stays 30 and doesn't fall back to 10.
  expect(await source.read('run', 30)).toMatchObject({ fixes: [], next: 30 })
  await source.clear('run')
  await source.start(options)
  expect((await source.read('run', 0)).fixes).toMatchObject([{ at: 9000, latitude: 52.5145 }])
})

it('tells of a GPS that won’t stop and tries until it does, but never stops the next recording', async () => {
  // Rejects by default, so every call fails except the one given a result with
  // `mockResolvedValueOnce`.
  const stop = vi.fn<() => Promise<void>>().mockRejectedValue(new Error('busy'))
  const source = new NativeActivityRecorder({ ...CorvaneActivityRecorder, stop, start: async () => {} })
  await source.stop()
  expect(appBetaErrorReports.reports).toMatchObject([{ operation: 'activityRecorder.stop' }])
  // Runs the first repeat, the second call in all. It fails as well and sets the timer for the
  // third, which is the one that succeeds. The rest of the minute then brings no fourth call.
  await vi.advanceTimersToNextTimerAsync()
  stop.mockResolvedValueOnce()
  await vi.advanceTimersByTimeAsync(60_000)
  expect(stop).toHaveBeenCalledTimes(3)

  await source.stop()
  // The fourth call has just failed and left a timer behind. This start makes that repeat void, so
  // the count stays at 4; otherwise the repeat would end the new recording.
  await source.start(options)
  await vi.advanceTimersByTimeAsync(60_000)
  expect(stop).toHaveBeenCalledTimes(4)
})

describe('the phone’s recorder', () => {
  const source = new NativeActivityRecorder(CorvaneActivityRecorder)
  // Storage is empty here, so the sport's defaults apply except for the trigger. The last argument
  // of `voiceCoachingConfig` is true because `lap` would otherwise be replaced by `distance`.
  function start(trigger: IntervalTrigger = 'distance', paused?: boolean, sport = sportOf('running')) {
    const preferences = readRecordingPreferences(sport)
    preferences.interval.trigger = trigger
    return source.start({
      ...options,
      paused,
      coaching: voiceCoachingConfig(sport, preferences, englishFormatting, true),
    })
  }
  // The tests of this block share one source and the id `run`, so each ends its recording and
  // clears it for the next.
  afterEach(async () => {
    await source.stop()
    await source.clear('run')
  })

  it.each(['location_denied', 'location_disabled', 'screen_off_gps', 'unavailable'] as const)(
    'refuses with %s',
    async (refusal) => {
      recorderScript.setTrouble({ refusal })
      await expect(start()).rejects.toMatchObject({ issue: refusal })
    },
  )

  it('counts down at a standstill, pauses from its beginning, and resumes', async () => {
    await start()
    pass(10)
    recorderScript.standStill(20)
    pass(3)
    // At 13 s the standstill that began at 11 s has lasted 2 s, and 3 s of the countdown remain.
    // No event exists yet.
    expect(await source.read('run', 0)).toMatchObject({ events: [], autoPauseCountdown: 3 })
    pass(30)
    // The pause is dated to the beginning of the standstill, not to the end of the countdown.
    // Reading from 0 again returns the events whatever was read before.
    expect((await source.read('run', 0)).events).toEqual([
      { kind: 'auto_pause', at: 11_000 },
      { kind: 'auto_resume', at: 31_000 },
    ])
    expect(recorderScript.announcements()).toEqual(['Paused', 'Resumed'])
  })

  it('makes no automatic pause out of the person’s, and no fixes in a gap or after the stop', async () => {
    await start('distance', true)
    recorderScript.loseSignal(10)
    pass(30)
    await source.stop()
    pass(30)
    // The seconds 0 to 30 would give 31 fixes; the gap takes 10 of them, and the 30 s after the
    // stop add none, which leaves the cursor at 21.
    expect(await source.read('run', 0)).toMatchObject({ events: [], next: 21 })
  })

  // Each duration is long enough for exactly one announcement: the runner needs over four minutes
  // for a kilometre, so 300 s hold one and not two, and 310 s just pass the default interval of
  // five minutes.
  it.each([
    [
      'running',
      'distance',
      300,
      /^1 kilometre\. Time 4 minutes \d+ seconds\. Pace 4 minutes \d+ seconds per kilometre\.$/,
    ],
    ['running', 'lap', 900, /^Lap 1 complete\. 3\.3 kilometres\. Time 13 minutes/],
    ['cycling', 'time', 310, /Time 5 minutes\. Average 15\.1 kilometres per hour\.$/],
  ] as const)('announces %s by %s', async (sport, trigger, seconds, sentence) => {
    await start(trigger, undefined, sportOf(sport))
    pass(seconds)
    expect(recorderScript.announcements()).toEqual([expect.stringMatching(sentence)])
  })
})
