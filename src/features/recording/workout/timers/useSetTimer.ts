/*
 * Drives a timed set's clock from mounting to its end and tells a listener about cues, snapshots
 * to keep, and the outcome. An interval advances the clock; comparing its position with the
 * previous one decides which cue sounds and when a snapshot is due. Hiding the page or unmounting
 * ends a countdown or paced set but lets a stopwatch go on, while the interrupt event ends any of
 * them.
 */
import { until, useEventListener, useIntervalFn } from '@vueuse/core'
import { onBeforeUnmount, onMounted, shallowRef, triggerRef } from 'vue'
import { sum } from '@/foundation/numbers/statistics'
import type { GuidedCue } from '@/foundation/timing/guidedCuePlayer'
import { guidedSessionInterruptEvent } from '@/foundation/timing/guidedSessionInterrupt'
import { ScreenWakeLock } from '@/foundation/timing/screenWakeLock'
import { pacedRepCount } from './repPace'
import type { TimedSet } from './timedSet'
import { TimedSetClock } from './timedSetClock'

export interface SetTimerListener {
  /** A completion waits while this holds. */
  isDisabled(): boolean
  snapshot(timer: TimedSet): void
  complete(workSeconds: number): void
  cancel(): void
  cue(cue: GuidedCue): void
}

const tickMilliseconds = 100
const lastSteps = 3

/** The number on the dial: repetitions during paced work, otherwise the seconds left. */
export const shownCount = (clock: TimedSetClock): number =>
  clock.spec.reps && !clock.preparing ? clock.repDisplay : Math.ceil(clock.remaining)

/**
 * The last three steps tick, be they seconds or repetitions. With an open count the number rises,
 * so there are no last steps and each one is a 'rep'. A stopwatch is silent once its work begins.
 */
function countingCue(clock: TimedSetClock): GuidedCue | undefined {
  const { reps, elapsed } = clock.spec
  const count = shownCount(clock)
  if (count < 1 || (elapsed && !clock.preparing)) return undefined
  if (clock.preparing || !reps) return count <= lastSteps ? 'tick' : undefined
  return reps.count !== null && count <= lastSteps ? 'tick' : 'rep'
}

/** Runs one timed set while its component lives. It ends exactly once, by completing or by cancelling. */
export function useSetTimer(initial: TimedSet, listener: SetTimerListener) {
  const isStopwatch = initial.elapsed === true
  // A stopwatch is measured from a stored start moment, which only the wall clock can still be
  // compared with after a reload. The others use the monotonic clock, which changes of the system
  // time do not move.
  const clock = new TimedSetClock(initial, () => (isStopwatch ? Date.now() : performance.now()), initial.startedAtMs)
  // The clock changes in place, so Vue notices nothing until triggerRef is called.
  const observed = shallowRef(clock)
  const wakeLock = new ScreenWakeLock(() => clock.running)
  if (initial.clock.state !== 'ready') clock.restore(initial.clock)

  const position = () => ({
    phase: clock.index,
    count: shownCount(clock),
    second: Math.floor(sum(clock.observed) / 1000),
  })
  let last = position()
  let stopped = false

  function report(): void {
    triggerRef(observed)
    listener.snapshot({ ...initial, startedAtMs: clock.startedAtMs, clock: clock.snapshot() })
  }

  function stop(): void {
    if (stopped) return
    // Set before anything else, so that a later tick, event or unmount cannot end the timer twice.
    stopped = true
    clock.pause()
    wakeLock.release()
    report()
    const { workSeconds } = clock
    if ((initial.reps ? pacedRepCount(initial, workSeconds) : workSeconds) < 1) return listener.cancel()
    if (!listener.isDisabled()) return listener.complete(workSeconds)
    void until(listener.isDisabled)
      .toBe(false)
      .then(() => listener.complete(workSeconds))
  }

  function tick(): void {
    if (!clock.running) return
    clock.tick()
    // Loading the movement can stall a slow phone. While the person gets ready, no work is miscounted by going on.
    if (clock.interrupted && clock.preparing) clock.start()
    if (!clock.running) return stop()
    const now = position()
    const cue = now.phase !== last.phase ? 'work' : now.count !== last.count && countingCue(clock)
    if (cue) listener.cue(cue)
    // Ticks come ten times a second, but a snapshot is handed out only when a whole second has
    // passed.
    if (now.second !== last.second) report()
    last = now
    triggerRef(observed)
  }

  // A stopwatch is brought up to date and reported but not marked as stopped, so it can resume
  // when the page shows again.
  function leave(): void {
    if (!isStopwatch) return stop()
    if (stopped) return
    clock.tick()
    report()
    wakeLock.release()
  }

  onMounted(() => {
    if (clock.state === 'ready') {
      clock.start()
      report()
    }
    if (clock.running) void wakeLock.acquire()
    else stop()
  })
  onBeforeUnmount(leave)
  useIntervalFn(tick, tickMilliseconds)
  useEventListener(document, 'visibilitychange', () => (document.hidden ? leave() : void wakeLock.acquire()))
  useEventListener('pagehide', leave)
  useEventListener(window, guidedSessionInterruptEvent, stop)

  return { clock: observed, tick, stop }
}
