/*
 * Plays a short hangboard plan on a fake clock and checks where pauses, skips and restores leave
 * the timer. The clock moves in steps of 100 ms with a tick after each, so every phase boundary is
 * met exactly. A meditation gets a clock set by hand instead, which can jump behind its start or
 * past its deadline.
 */
import { expect, it } from 'vitest'
import { guidedDefaults, uniformRestSeconds } from '@/foundation/timing/guidedDefaults'
import { buildGuidedPlan } from './guidedPlan'
import { GuidedSessionTimer, MeditationTimer } from './guidedTimers'

/** Get ready 10, hang 7, rest 3, hang 7, set rest 20, hang 7, rest 3, hang 7. */
const plan = buildGuidedPlan('hangboard_repeaters', {
  ...guidedDefaults('hangboard_repeaters'),
  sets: 2,
  repetitions: 2,
  setRest: 20,
})

function timerAfter(milliseconds: number) {
  let now = 0
  const timer = new GuidedSessionTimer(plan, () => now)
  // Starts or resumes the timer. The clock is shared between calls, so a second run goes on from
  // where the first one ended.
  function run(duration: number): void {
    timer.start()
    for (const end = now + duration; now < end; timer.tick()) now += 100
  }
  run(milliseconds)
  return { timer, run }
}

// At 13.4 s, 10 s of getting ready and 3.4 s of the hang at index 1 are over; the pause drops the
// rest of that hang and waits at the full rest, index 2. The pause at 32 s falls into a set rest,
// which is not recorded as interrupted.
it.each([
  ['while getting ready', 4000, { index: 0, remaining: 6, elapsedSeconds: 0 }, 3],
  ['within a hang', 13_400, { index: 2, remaining: 3, elapsedSeconds: 3.4 }, undefined],
  ['within a rest', 18_000, { index: 2, remaining: 2, elapsedSeconds: 8 }, undefined],
  ['at the very start of the hang after a rest', 20_000, { index: 3, remaining: 7, elapsedSeconds: 10 }, undefined],
  ['between two sets', 32_000, { index: 4, remaining: 15, elapsedSeconds: 22 }, 3],
])('goes on rightly after a pause %s, and knows whether the rests still count', (_, at, waiting, restSeconds) => {
  const { timer, run } = timerAfter(at)
  timer.pause()
  expect(timer).toMatchObject({ state: 'paused', ...waiting })
  // The plan lasts 64 s, so 60 s more finish it even from the earliest pause, at 4 s.
  run(60_000)
  expect(timer.finished).toBe(true)
  expect(uniformRestSeconds(plan, timer.observed, timer.interruptedRests)).toBe(restSeconds)
})

it('skips nothing but a rest, and stays paused over it', () => {
  const { timer } = timerAfter(12_000)
  timer.skipRest()
  expect(timer.index).toBe(1)
  timer.pause()
  timer.skipRest()
  expect(timer).toMatchObject({ state: 'paused', index: 3 })
})

it('restores a running timer as if it had paused, and refuses a hang as an interrupted rest', () => {
  const snapshot = timerAfter(12_000).timer.snapshot()
  const restored = new GuidedSessionTimer(plan, () => 0)
  // Index 1 is a hang.
  expect(() => restored.restore({ ...snapshot, interruptedRests: [1] })).toThrow('interrupted observations')
  restored.restore(snapshot)
  expect(restored.snapshot()).toMatchObject({ state: 'paused', index: 2, interrupted: true, interruptedRests: [2] })
})

it('holds a meditation between its start and its deadline, whatever the clock does', () => {
  let now = 100_000
  const timer = new MeditationTimer(60, () => now)
  timer.start()
  now = 50_000
  expect(timer.elapsedSeconds).toBe(0)
  now = 200_000
  timer.tick()
  expect(timer).toMatchObject({ finished: true, overdueMs: 40_000, elapsedSeconds: 60 })
  expect(() => new MeditationTimer(0, () => now)).toThrow('positive length')
})
