// @vitest-environment happy-dom
import { flushPromises } from '@vue/test-utils'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { CorvaneActivityRecorder, recorderScript } from '@/core/native/simulatedPhone/activityRecorder'
import { NativeActivityRecorder } from '@/features/endurance/recorder/recorderSources'
import { englishFormatting } from '@tests/support/exerciseHistories'
import { sportOf } from '@tests/support/madeUpTracks'
import { mountWithApp } from '@tests/support/mountWithApp'
import type { RecordingResult } from '../recordingResult'
import ActivityRecorder from './ActivityRecorder.vue'

// The screen is mounted without the map renderer, which these tests don't need.
vi.mock('@/features/endurance/maps/mapRenderer', () => ({}))

const source = new NativeActivityRecorder(CorvaneActivityRecorder)
const button = (name: string) => document.querySelector<HTMLButtonElement>(`button[aria-label="${name}"]`)
const shown = () => document.body.textContent

async function press(name: string): Promise<void> {
  // Without this check the optional call below would silently press nothing; the name tells which
  // button was absent.
  expect(button(name), name).not.toBeNull()
  // Vue ignores a click that is no younger than its listener.
  vi.advanceTimersByTime(1)
  button(name)?.click()
  await flushPromises()
}

async function open(sport = 'running') {
  // Saving succeeds unless a test queues another answer.
  const save = vi.fn<(result: RecordingResult) => Promise<boolean>>(async () => true)
  const view = mountWithApp(ActivityRecorder, {
    props: { sport: sportOf(sport), title: 'Run', storageKey: 'run', formatting: englishFormatting, source, save },
  })
  await flushPromises()
  return { save, view }
}

beforeEach(() => {
  localStorage.clear()
  // Timeouts stay real; just the date and the intervals follow the test's clock.
  vi.useFakeTimers({ toFake: ['Date', 'setInterval', 'clearInterval'] })
})
afterEach(async () => {
  // The tests share one source, so a recording left running must end before the next test.
  await source.stop()
  vi.useRealTimers()
})

it('neither saves nor clears while the route can’t be read, and keeps it after a failed save', async () => {
  const { save, view } = await open()
  await press('Start recording')
  // Only reading fails from here on. The phone goes on collecting, so the positions can still be
  // fetched later.
  recorderScript.setTrouble({ readsFail: true })
  await vi.advanceTimersByTimeAsync(60_000)
  await press('Pause')
  await press('Finish')
  await press('Save activity')
  expect(shown()).toContain('The route could not be read')
  // Saving now would lose the part of the route that wasn't read, so it doesn't even begin.
  expect(save).not.toHaveBeenCalled()

  recorderScript.setTrouble()
  save.mockResolvedValueOnce(false)
  await press('Save activity')
  expect(shown()).toContain('Your recording is still here. Try saving it again.')
  await press('Save activity')
  // The seconds 0 to 60 make 61 samples: neither the failed reads nor the failed save lost any.
  expect(save.mock.lastCall?.[0].endurance?.samples).toHaveLength(61)
  expect(view.emitted('saved')).toHaveLength(1)
  // The stored session goes only after a save that succeeded; until then it is what makes another
  // try possible.
  expect(localStorage.getItem('run:recording')).toBeNull()
})

it('shows a rider the speed first, then the countdown and the automatic pause', async () => {
  await open('cycling')
  await press('Start recording')
  await vi.advanceTimersByTimeAsync(20_000)
  expect(document.querySelector('dl')?.textContent).toMatch(/Current speed\s*10\.8\s*km\/h/)
  recorderScript.standStill(60)
  await vi.advanceTimersByTimeAsync(4000)
  expect(shown()).toContain('Pausing in 3 s')
  await vi.advanceTimersByTimeAsync(9000)
  expect(shown()).toContain('Paused automatically')
  // By now 33 s have passed, but the pause counts from the beginning of the standstill at 21 s and
  // not from the end of the countdown.
  expect(document.querySelector('dl')?.textContent).toMatch(/Time\s*0:21/)
})

it('says that a stretch is missing once GPS was lost, but not after a pause', async () => {
  const missing = 'A stretch without GPS is missing'
  await open()
  await press('Start recording')
  await vi.advanceTimersByTimeAsync(20_000)
  await press('Pause')
  // Two minutes lie between the positions before and after this pause, longer than the loss of
  // signal below, and still must not count as a gap.
  await vi.advanceTimersByTimeAsync(120_000)
  await press('Resume')
  await vi.advanceTimersByTimeAsync(20_000)
  expect(shown()).not.toContain(missing)
  recorderScript.loseSignal(60)
  // The signal is away for 60 s and back for the remaining 30 s, so the gap has positions on both
  // sides.
  await vi.advanceTimersByTimeAsync(90_000)
  expect(shown()).toContain(missing)
  await press('Pause')
  await press('Finish')
  // The notice has to stay in the review after finishing, too.
  expect(shown()).toContain(missing)
})

it('offers to record the time alone while the battery saver limits GPS', async () => {
  // Set before the screen opens, because the start button must be disabled without anyone pressing
  // it first.
  recorderScript.setTrouble({ refusal: 'screen_off_gps' })
  await open()
  expect(button('Start recording')?.disabled).toBe(true)
  // The time alone needs no positions, so the refusal doesn't hinder it. The distance is then left
  // out and not shown as zero.
  await press('Record without route')
  await vi.advanceTimersByTimeAsync(6000)
  expect(shown()).toMatch(/Time\s*0:05/)
  expect(shown()).not.toContain('Distance')
})
