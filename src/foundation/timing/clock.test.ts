// @vitest-environment happy-dom
import { afterEach, expect, it, vi } from 'vitest'
import { effectScope } from 'vue'
import { snapshotFresh, useNow } from './clock'

afterEach(() => {
  vi.useRealTimers()
  vi.restoreAllMocks()
})

/**
 * Replaces the getter of `document.hidden` before the event goes out, since the listener reads it
 * while the event is dispatched.
 */
function show(isShown: boolean): void {
  vi.spyOn(document, 'hidden', 'get').mockReturnValue(!isShown)
  document.dispatchEvent(new Event('visibilitychange'))
}

it('moves on every minute while the page is shown, until its scope ends', () => {
  vi.useFakeTimers({ now: 0 })
  const scope = effectScope()
  const now = scope.run(() => useNow())
  vi.advanceTimersByTime(59_999)
  expect(now?.value).toBe(0)
  vi.advanceTimersByTime(1)
  expect(now?.value).toBe(60_000)
  show(false)
  expect(vi.getTimerCount()).toBe(0)
  vi.advanceTimersByTime(90_000)
  // Showing the page reads the clock at once: 60,000 plus the 90,000 spent hidden gives 150,000.
  // The next minute counts from here.
  show(true)
  expect(now?.value).toBe(150_000)
  vi.advanceTimersByTime(60_000)
  expect(now?.value).toBe(210_000)
  scope.stop()
  expect(vi.getTimerCount()).toBe(0)
})

it('trusts a snapshot for half an hour of the same day', () => {
  const accepted = Date.parse('2024-03-05T22:50:00Z')
  const fresh = (age: number, zone = 'UTC', serverTime?: number) =>
    snapshotFresh(accepted, zone, accepted + age, serverTime)
  expect([fresh(0), fresh(1_799_999), fresh(1_800_000), fresh(-1)]).toEqual([true, true, false, false])
  // Fifteen minutes on it is 23:05 in UTC but already 00:05 of the next day in Berlin.
  expect(fresh(900_000, 'Europe/Berlin')).toBe(false)
  // The day is taken from the server time, the age from the acceptance.
  expect(fresh(60_000, 'UTC', accepted - 86_400_000)).toBe(false)
})
