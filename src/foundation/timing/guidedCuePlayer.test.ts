import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { GuidedCuePlayer } from './guidedCuePlayer'

/** Records the tones; `answer` is what the platform does when asked to start the sound. */
class FakeOutput {
  static answer: 'run' | 'refuse' | 'keep waiting' = 'run'
  static latest: FakeOutput
  state = 'suspended'
  currentTime = 10
  destination = {}
  readonly tones: number[] = []
  /**
   * Closing rejects, so `dispose` has to cope with that: an unhandled rejection would fail the
   * test run.
   */
  readonly close = vi.fn(() => Promise.reject(new Error('closed before')))

  constructor() {
    FakeOutput.latest = this
  }
  resume(): Promise<void> {
    if (FakeOutput.answer === 'keep waiting') return new Promise(() => {})
    if (FakeOutput.answer === 'refuse') return Promise.reject(new Error('not allowed'))
    this.state = 'running'
    return Promise.resolve()
  }
  createGain() {
    const gain = {
      setValueAtTime: vi.fn(),
      linearRampToValueAtTime: vi.fn(),
      exponentialRampToValueAtTime: vi.fn(),
    }
    return { gain, connect: vi.fn(), disconnect: vi.fn() }
  }
  createOscillator() {
    const frequency = { value: 0 }
    // The frequency is read at the start and not at creation, because it is set on the oscillator
    // in between.
    const start = () => this.tones.push(frequency.value)
    return { frequency, start, stop: vi.fn(), connect: (next: unknown) => next, disconnect: vi.fn() }
  }
}

const vibrate = vi.fn()

beforeEach(() => {
  vi.useFakeTimers()
  vi.stubGlobal('AudioContext', FakeOutput)
  vi.stubGlobal('navigator', { vibrate })
  FakeOutput.answer = 'run'
})
afterEach(() => {
  vi.useRealTimers()
  vi.unstubAllGlobals()
  vibrate.mockReset()
})

it('vibrates before it may sound, and does neither when switched off', async () => {
  const player = new GuidedCuePlayer()
  player.cue('rest')
  expect(vibrate).toHaveBeenLastCalledWith([120, 80, 120])
  expect(await player.unlock()).toBe(true)
  player.cue('restOver')
  // The 440 of the earlier `rest` is missing: a cue given before the unlock vibrates but is not
  // sounded later.
  expect(FakeOutput.latest.tones).toEqual([660, 880])
  player.enabled = false
  player.cue('finish')
  expect(vibrate).toHaveBeenCalledTimes(2)
  expect(FakeOutput.latest.tones).toHaveLength(2)
})

it.each(['refuse', 'keep waiting'] as const)('starts silently when the platform would %s', async (answer) => {
  FakeOutput.answer = answer
  const player = new GuidedCuePlayer()
  const unlocked = player.unlock()
  // Runs out whatever wait `unlock` has set, as a `resume` that stays pending would otherwise
  // never let it answer.
  await vi.runAllTimersAsync()
  expect(await unlocked).toBe(false)
  player.cue('work')
  expect(FakeOutput.latest.tones).toEqual([])
  expect(vibrate).toHaveBeenCalledOnce()
})

it('sounds again after the platform had stopped it', async () => {
  const player = new GuidedCuePlayer()
  await player.unlock()
  FakeOutput.latest.state = 'interrupted'
  // The fake gets back to running only through `resume`, so this cue has to ask for it. Its own
  // 660 is lost, and the 880 of the next cue sounds.
  player.cue('tick')
  player.cue('work')
  expect(FakeOutput.latest.tones).toEqual([880])
})

it('lives on without sound and vibration of the device', async () => {
  vi.stubGlobal('AudioContext', undefined)
  vi.stubGlobal('navigator', {})
  const player = new GuidedCuePlayer()
  expect(await player.unlock()).toBe(false)
  player.cue('tick')
  player.dispose()

  vi.stubGlobal('AudioContext', FakeOutput)
  await player.unlock()
  player.dispose()
  expect(player.context).toBeUndefined()
  expect(FakeOutput.latest.close).toHaveBeenCalledOnce()
})
