// @vitest-environment happy-dom
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { ref } from 'vue'
import { dispatchGuidedSessionInterrupt } from '@/foundation/timing/guidedSessionInterrupt'
import { setUpWithApp } from '@tests/support/mountWithApp'
import type { TimedSet } from './timedSet'
import { useSetTimer } from './useSetTimer'

beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

/**
 * Mounts the composable with a fresh 30-second countdown unless overridden. Every cue and ending
 * lands in one list, so the tests can check their order as well as their number.
 */
function running(timer: Partial<TimedSet>, disabled = ref(false)) {
  const heard: string[] = []
  const clock = { state: 'ready', index: 0, observed: [0, 0], interrupted: false } as const
  const initial: TimedSet = {
    id: 'a',
    sessionId: 's',
    exerciseKey: 'e',
    setKey: 'k',
    seconds: 30,
    unit: 's',
    continuous: false,
    clock,
    ...timer,
  }
  const { result, unmount } = setUpWithApp(() =>
    useSetTimer(initial, {
      isDisabled: () => disabled.value,
      snapshot: () => undefined,
      complete: (seconds) => heard.push(`complete ${seconds}`),
      cancel: () => heard.push('cancel'),
      cue: (cue) => heard.push(cue),
    }),
  )
  return { heard, stop: result.stop, unmount }
}

// The five seconds of preparation tick at 3, 2 and 1. Six paced repetitions then count down: 5 and
// 4 sound as 'rep', 3, 2 and 1 as 'tick', and the end brings only the completion.
it.each([
  ['a countdown', {}, 'tick tick tick work tick tick tick complete 30'],
  [
    'a paced set',
    { seconds: 18, reps: { count: 6, repSeconds: 3 } },
    'tick tick tick work rep rep tick tick tick complete 18',
  ],
])('cues %s and ends it once', (_name, timer, cues) => {
  const { heard, stop, unmount } = running(timer)
  vi.advanceTimersByTime(40_000)
  // Stopping and unmounting after the end must add nothing to the list.
  stop()
  unmount()
  expect(heard.join(' ')).toBe(cues)
})

it.each([
  ['goes on after a stall while the person gets ready', 1000, 'complete 30'],
  ['stops at a stall during the work', 8000, 'complete 3'],
])('%s', (_name, stalledAt, end) => {
  const { heard } = running({})
  vi.advanceTimersByTime(stalledAt)
  const now = performance.now.bind(performance)
  // The timer sees a jump of two seconds between two ticks. One second in, it is still preparing
  // and goes on; eight seconds in, three seconds of work are done and kept.
  const stalled = vi.spyOn(performance, 'now').mockImplementation(() => now() + 2000)
  vi.advanceTimersByTime(40_000)
  stalled.mockRestore()
  expect(heard.at(-1)).toBe(end)
})

// 7.9 seconds minus 5 of preparation leave 2.9, just short of one repetition of 3 seconds.
it('cancels a paced set before its first whole repetition', () => {
  const { heard, stop } = running({ reps: { count: 10, repSeconds: 3 } })
  vi.advanceTimersByTime(7900)
  stop()
  expect(heard.at(-1)).toBe('cancel')
})

it('lets a stopwatch run on when the page hides, and completes it once the workout can be edited', async () => {
  const disabled = ref(true)
  const { heard } = running({ seconds: 86_400, elapsed: true }, disabled)
  window.dispatchEvent(new Event('pagehide'))
  // Moves the wall clock without running the interval: 65 seconds minus 5 of preparation make the
  // 60 reported below.
  vi.setSystemTime(Date.now() + 65_000)
  dispatchGuidedSessionInterrupt()
  expect(heard).toEqual([])
  disabled.value = false
  await expect.poll(() => heard).toEqual(['complete 60'])
})

// A paused clock is not running when the component mounts, so the timer ends at once; 12,400 ms
// are floored to 12 seconds.
it('completes a restored countdown with the time that it had seen', () => {
  expect(running({ clock: { state: 'paused', index: 1, observed: [5000, 12_400], interrupted: true } }).heard).toEqual([
    'complete 12',
  ])
})
