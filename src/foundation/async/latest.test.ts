/*
 * Checks which tickets stay current after `take`, `join`, `cancel` and `dispose`.
 */
import { expect, it } from 'vitest'
import { Latest } from './latest'

it('lets a taken ticket outdate all before it, and a joined one none', () => {
  const latest = new Latest()
  const first = latest.take()
  const page = latest.join()
  expect([first.current, page.current]).toEqual([true, true])
  const second = latest.take()
  expect([first.current, page.current, first.signal.aborted, second.current]).toEqual([false, false, true, true])
})

it('goes on after a cancel, but not after its disposal', () => {
  const latest = new Latest()
  const cancelled = latest.take()
  latest.cancel()
  const next = latest.join()
  expect([cancelled.current, next.current]).toEqual([false, true])
  latest.dispose()
  // Disposal keeps the aborted round where a cancel would start a new one, so tickets handed out
  // afterwards are outdated from the start.
  expect([next.current, latest.take().current, latest.join().current]).toEqual([false, false, false])
})
