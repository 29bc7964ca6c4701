/*
 * Checks on fake timers, with the default delay of 400 ms, that rescheduling restarts the wait and
 * cancelling drops the callback.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { Debouncer } from './debouncer'

beforeEach(() => vi.useFakeTimers())
afterEach(() => vi.useRealTimers())

it('calls only the last callback, once, after the delay', () => {
  const debouncer = new Debouncer()
  const calls: string[] = []
  debouncer.schedule(() => calls.push('first'))
  vi.advanceTimersByTime(399)
  debouncer.schedule(() => calls.push(`second, pending ${debouncer.pending}`))
  // The second callback is 1 ms short of its own delay, though 798 ms have passed in all.
  vi.advanceTimersByTime(399)
  expect([calls, debouncer.pending]).toEqual([[], true])
  vi.advanceTimersByTime(1)
  expect(calls).toEqual(['second, pending false'])

  debouncer.schedule(() => calls.push('dropped'))
  debouncer.cancel()
  vi.runAllTimers()
  expect([calls.length, debouncer.pending]).toEqual([1, false])
})
