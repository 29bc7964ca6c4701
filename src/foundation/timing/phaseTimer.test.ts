/*
 * Drives the phase timer with a clock that the tests set by hand, so gaps, jumps and broken
 * readings can be produced exactly. Most tests start a timer, move the clock through `tickAt` or
 * directly, and compare the public fields. The remaining ones cover input that is refused and
 * timers restored from a snapshot.
 */
import { describe, expect, it, vi } from 'vitest'
import { GuidedPhaseTimer, type PhaseTimerSnapshot } from './phaseTimer'

/**
 * Builds a timer with one phase per given length in seconds. The clock stands at 0 until a test
 * moves it; setting `clock.time` alone does not tick, which leaves the reading to `pause`, `start`
 * or `skipCurrentPhase`.
 */
function timerOf(...seconds: number[]) {
  const clock = { time: 0 }
  const timer = new GuidedPhaseTimer(
    seconds.map((length) => ({ seconds: length })),
    () => clock.time,
  )
  const onPause = vi.spyOn(timer, 'onPause')
  const tickAt = (...times: number[]) => {
    for (const time of times) {
      clock.time = time
      timer.tick()
    }
  }
  return { clock, timer, onPause, tickAt }
}

it('carries a tick over into the phases that follow', () => {
  const { timer, tickAt } = timerOf(0, 2, 0, 3)
  timer.start()
  // Starting passes over phases of zero length, so the timer begins in the second one.
  expect(timer.index).toBe(1)
  // The second tick brings 1500 ms, but the phase has room for only 1000. The other 500 pass over
  // the empty phase and land in the last one, leaving 2.5 of its 3 seconds.
  tickAt(1000, 2500)
  expect(timer).toMatchObject({ observed: [0, 2000, 0, 500], index: 3, remaining: 2.5 })
  expect(timer.progress).toBeCloseTo(1 / 6)
  tickAt(4000, 5500)
  expect(timer).toMatchObject({ state: 'finished', observed: [0, 2000, 0, 3000], remaining: 0, progress: 1 })
})

// Sums of 16.6667 do not meet 700 exactly. The tick that fills the phase sets the full length
// instead of adding to it, so the comparison can be strict.
it('observes a full phase exactly, whatever the steps of the clock', () => {
  const { timer, tickAt } = timerOf(0.7, 100)
  timer.start()
  for (let frame = 1; frame < 60; frame++) tickAt(frame * 16.6667)
  expect(timer.observed[0]).toBe(0.7 * 1000)
})

// The limit of 1500 ms is inclusive. A refused gap is dropped whole and not cut to the limit, so
// `observed` stays at 0. NaN fails both comparisons and is treated like a gap that is too long.
it.each([
  ['a gap at the limit', 1500, { state: 'running', interrupted: false, observed: [1500] }],
  ['a sleeping phone', 1501, { state: 'paused', interrupted: true, observed: [0] }],
  ['a clock set back', -1, { state: 'paused', interrupted: true, observed: [0] }],
  ['a broken clock', Number.NaN, { state: 'paused', interrupted: true, observed: [0] }],
])('counts time only while it ticks: %s', (_, time, expected) => {
  const { timer, tickAt, onPause } = timerOf(10)
  timer.start()
  tickAt(time)
  expect(timer).toMatchObject(expected)
  expect(onPause).toHaveBeenCalledTimes(timer.running ? 0 : 1)
})

it('counts nothing of the time away, and goes on from there', () => {
  const { clock, timer, tickAt } = timerOf(10)
  timer.start()
  // The first second counts; the jump of 599,000 ms pauses the timer and adds nothing.
  tickAt(1000, 600_000)
  // Starting reads the clock anew at 600,000, so the pause at 600,500 adds 500 to the 1000 from
  // before.
  timer.start()
  expect(timer.interrupted).toBe(false)
  clock.time = 600_500
  timer.pause()
  expect(timer).toMatchObject({ state: 'paused', observed: [1500], interrupted: false })
})

describe('ends', () => {
  it('at once without phases, and does not read the clock', () => {
    const now = vi.fn(() => 0)
    const timer = new GuidedPhaseTimer([], now)
    timer.start()
    expect(timer).toMatchObject({ state: 'finished', remaining: 0, progress: 1 })
    // The missing phase is noticed before the first reading.
    expect(now).not.toHaveBeenCalled()
  })

  it('when the last tick of a pause completes it, and is not paused then', () => {
    const { clock, timer, onPause } = timerOf(1)
    timer.start()
    clock.time = 1000
    // Pausing ticks first. That tick fills the phase and finishes the timer, so `pause` returns
    // before it calls `onPause`.
    timer.pause()
    expect(timer.state).toBe('finished')
    expect(onPause).not.toHaveBeenCalled()
  })

  it('by a skip of the last phase, which keeps the time up to then', () => {
    const { clock, timer } = timerOf(5, 5)
    timer.start()
    clock.time = 1200
    timer.skipCurrentPhase()
    expect(timer).toMatchObject({ state: 'running', index: 1, observed: [1200, 0] })
    // This is 7800 ms after the last reading, more than a tick may bring, so the skip moves on
    // without crediting the second phase.
    clock.time = 9000
    timer.skipCurrentPhase()
    expect(timer).toMatchObject({ state: 'finished', index: 2, observed: [1200, 0] })
  })
})

it('refuses phases and clocks that cannot be measured with', () => {
  expect(() => timerOf(1, -1)).toThrow('Phase durations must be finite and nonnegative.')
  expect(() => timerOf(Number.POSITIVE_INFINITY)).toThrow(RangeError)
  const { clock, timer } = timerOf(1)
  clock.time = Number.NaN
  expect(() => timer.start()).toThrow('The timer requires a finite monotonic clock.')
  // The reading is checked before any state is set, so a failed start can be tried again.
  expect(timer.state).toBe('ready')
})

describe('a stored timer', () => {
  const stored: PhaseTimerSnapshot = { state: 'running', index: 1, observed: [2000, 700], interrupted: false }

  // Only a timer stored while running was cut off, so only that one is marked as interrupted and
  // calls `onPause`. Even `ready` comes back as paused, from where `start` goes on.
  it.each([
    ['running', { state: 'paused', interrupted: true }, 1],
    ['ready', { state: 'paused', interrupted: false }, 0],
    ['paused', { state: 'paused', interrupted: false }, 0],
    ['finished', { state: 'finished', interrupted: false }, 0],
  ] as const)('that was %s comes back standing', (state, expected, pauses) => {
    const { timer, onPause } = timerOf(2, 3)
    timer.restore({ ...stored, state })
    expect(timer).toMatchObject({ ...expected, index: 1, observed: [2000, 700] })
    expect(onPause).toHaveBeenCalledTimes(pauses)
  })

  it('is a copy', () => {
    const { timer, tickAt } = timerOf(2, 3)
    timer.restore(stored)
    timer.start()
    const copy = timer.snapshot()
    tickAt(1000)
    // The tick adds 1000 to the timer's own list; neither the snapshot it was restored from nor
    // the one taken from it may change along.
    expect([stored.observed[1], copy.observed[1], timer.observed[1]]).toEqual([700, 700, 1700])
  })

  // Each case breaks one rule of the stored form. With two phases an index of 2 is still valid and
  // means that all are done, so 3 is the first one too far.
  it.each([
    ['one phase too many', { observed: [2000, 700, 0] }],
    ['more than a phase lasts', { observed: [2001, 0] }],
    ['time after the current phase', { index: 0 }],
    ['an index beyond the end', { index: 3 }],
    ['texts', { observed: ['2000', '700'] }],
    ['no list', { observed: null }],
    ['an unknown state', { state: 'asleep' }],
    ['no mark', { interrupted: undefined }],
  ])('is refused with %s and changes nothing', (_, damage) => {
    const { timer } = timerOf(2, 3)
    // The round trip through JSON drops a key whose value is undefined, so the last case lacks the
    // mark altogether.
    const damaged: PhaseTimerSnapshot = JSON.parse(JSON.stringify({ ...stored, ...damage }))
    expect(() => timer.restore(damaged)).toThrow('Timer observations must match their original phases.')
    // Validation comes before the first assignment, so a refused snapshot leaves no half-restored
    // timer.
    expect(timer).toMatchObject({ state: 'ready', observed: [0, 0] })
  })
})
