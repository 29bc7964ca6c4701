/*
 * Checks the workout and activity clocks against fixed times, so the results don't depend on when
 * the tests run.
 */
import { expect, it } from 'vitest'
import { activityElapsedSeconds, workoutElapsedSeconds } from './workoutClocks'

const started = Date.UTC(2026, 2, 1, 10)
const at = (minutes: number) => new Date(started + minutes * 60_000).toISOString()
/**
 * “Now” is ten minutes after the start, and the last update came at minute four.
 */
const clock = (change: Partial<Parameters<typeof workoutElapsedSeconds>[0]>) =>
  workoutElapsedSeconds(
    { startedAt: at(0), updatedAt: at(4), pausedAt: null, status: 'active', ...change },
    started + 600_000,
  )

// In the first case 600 s less 120 paused and 60 reset leaves 420. A paused session without
// `pausedAt` stops at its last update, 240.
it.each([
  { session: { pausedMilliseconds: 120_000, elapsedResetSeconds: 60 }, seconds: 420 },
  { session: { elapsedResetSeconds: 9000 }, seconds: 0 },
  { session: { status: 'paused', pausedAt: at(5) }, seconds: 300 },
  { session: { status: 'paused' }, seconds: 240 },
  { session: { status: 'finished', finishedAt: at(7) }, seconds: 420 },
] as const)('shows $seconds s of training for $session', ({ session, seconds }) => {
  expect(clock(session)).toBe(seconds)
})

// 1500 ms plus a running second makes 2500, shown as 2.
it('adds the running stretch to an activity, and never counts backwards', () => {
  const activity = { elapsedMilliseconds: 1500, runningSince: at(1), stoppedAt: null }
  expect(activityElapsedSeconds({ activity }, started + 61_000)).toBe(2)
  expect(activityElapsedSeconds({ activity }, started)).toBe(1)
  expect(activityElapsedSeconds({}, started)).toBe(0)
})
